import { EventType } from '../../../src/objects/global/timedEvents';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import { sellFor } from '../../game/sellers';
import { TemplateStore } from '../../game/tables';
import { hold, inTurn, isHeld, periodOf } from './held';

const { PFLB } = EventType;
const [BOUGHT, TAKEN] = [0, 1];
const { tb_hy_pifu } = TemplateStore.data;

/** Another outfit in each period. */
hold(PFLB, inTurn(PFLB, tb_hy_pifu.length), ({ data }, isNew) => {
  if (isNew) for (const bit of [BOUGHT, TAKEN]) data.SetActivePiFuBit(bit, false);
});

sellFor(new Set(tb_hy_pifu.map(({ pay_id }) => pay_id)), (player, extra) => {
  const { data } = player;
  const isSold = isHeld(player, PFLB) && Number(extra) === periodOf(player, PFLB);
  if (!isSold || data.GetActivePiFuBit(BOUGHT)) return undefined;
  return () => {
    data.SetActivePiFuBit(BOUGHT, true);
    return [];
  };
});

on('acs_pflb', (player) => {
  const { data } = player;
  const gift = TemplateStore.getHy_pifuTempById(periodOf(player, PFLB));
  if (!gift || !data.GetActivePiFuBit(BOUGHT) || data.GetActivePiFuBit(TAKEN)) return;
  data.SetActivePiFuBit(TAKEN, true);
  reward(player, gift.reward);
});
