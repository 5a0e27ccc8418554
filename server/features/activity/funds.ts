import { reward } from '../../game/goods';
import { on } from '../../game/on';
import { sellFor } from '../../game/sellers';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';

/** The price of the diamond fund, and the mark of who has bought it. */
const [FUND, BOUGHT] = [10, 0];
/** Other players have bought it before. */
const SOLD = 168;

const { global } = world;
global.SetJiJinBuyTatalCount(SOLD);

sellFor([FUND], ({ activity }) =>
  activity.GetActJiJinFlag(BOUGHT)
    ? undefined
    : () => {
        activity.SetActJiJinFlag(BOUGHT, true);
        global.SetJiJinBuyTatalCount(global.GetJiJinBuyTatalCount() + 1);
        return [];
      },
);

on('jijin_num', (player, { id }) => {
  const { activity } = player;
  const row = TemplateStore.getJijin_flTempById(id);
  if (!row || activity.GetActJiJinCountFlag(id - 1) || global.GetJiJinBuyTatalCount() < row.num) return;
  activity.SetActJiJinCountFlag(id - 1, true);
  reward(player, row.reward);
});
