/*
 * Gives each player a theme that moves on to the next one when its time is over, and lets him pay
 * for another. The renewal runs before a switch as well, so the switch starts from a current
 * theme.
 */
import { themesOf } from '../../../src/features/recruitment/rules/pools';
import { now } from '../../game/clock';
import { follow } from '../../game/follow';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const themes = () => themesOf(TemplateStore.data).map(({ id }) => id);
/**
 * Hour 24 rolls over into 0:00 of the next day, in the server's own time zone.
 */
const nextMidnight = () => Math.floor(new Date().setHours(24, 0, 0, 0) / 1000);

/** Each day has another theme. */
function renew({ data }: Player): void {
  if (data.GetZhuTiChouKaEndTime() > now()) return;
  const ids = themes();
  // Of [3, 5, 8], 5 is followed by 8 and 8 by 3. An id that is not in the list has index -1 and
  // leads to the first.
  data.SetZhuTiChouKaId(ids[(ids.indexOf(data.GetZhuTiChouKaId()) + 1) % ids.length]);
  data.SetZhuTiChouKaEndTime(nextMidnight());
}
follow(renew);

on('star_zhaomu_zhuti', (player, { type: theme }) => {
  const { data } = player;
  // What is paid for must not end at once.
  renew(player);
  const { open_pool, switch_cost } = TemplateStore.getConfigTempById(1)!;
  const isOther = themes().includes(theme) && theme !== data.GetZhuTiChouKaId();
  if (isOther && data.GetJieQu() >= open_pool && pay(player, switch_cost)) data.SetZhuTiChouKaId(theme);
});
