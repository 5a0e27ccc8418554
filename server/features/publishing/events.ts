import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { give } from '../../game/goods';
import { shuffled } from '../../game/luck';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { keep, releaseAt } from './queue';

/** One release in so many gives the staff ideas, and one idea in so many is a great success. */
const IDEAS_IN = 3;
const SUCCESS_IN = 3;
const SAFE = 2;
const IDEAS = 2;

const isOneIn = (count: number) => Math.random() * count < 1;

export function drawIdeas(): { id: number }[] {
  if (!isOneIn(IDEAS_IN)) return [];
  return shuffled(TemplateStore.data.tb_scb_event)
    .slice(0, IDEAS)
    .map(({ id }) => ({ id }));
}

/** The player takes one of the ideas for a release; the others are gone. */
on('faxing_event', (player, { index, offset }) => {
  const release = releaseAt(player, index);
  const row = TemplateStore.getScb_eventTempById(release?.events[offset - 1]?.id ?? 0);
  if (!release || !row) return;
  const flag = row.type === SAFE || isOneIn(SUCCESS_IN);
  const reward = flag ? row.award : row.award.slice(0, 2);
  keep(player, index, { ...release, events: [] });
  give(player, reward);
  player.tell(OprateCode.OPRATE_FAXING, OprateCode.OPRATE_FAXING_EVENT, JSON.stringify({ flag, reward }));
});
