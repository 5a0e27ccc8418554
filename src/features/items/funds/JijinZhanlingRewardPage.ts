import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import type { List } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { RewardCell } from '../../../ui/rewards/RewardCell';
import { buyForMoney } from '../../../ui/root/buyForMoney';

/** The price of the pass, and the activity that it brings at once. */
const [PASS, POINTS] = [79, 700];

/** What the pass of the season brings, now and in all, and the way to buy it. */
export class JijinZhanlingRewardPage extends PageBase {
  override readonly viewName = 'activity.QiYePinPai_JPJLUI';
  protected override _asset = [`${AssetPath.atlas_ui}qiyepinpai.atlas`];

  protected override onOpen(): void {
    const { list_cur, list_total, btn_buy } = this.view;
    const rows = TemplateStore.data.tb_jj_qypp_reward.filter(Boolean);
    const points = app.player.GetZhanLingExp() + POINTS;
    show(
      list_cur,
      rows.filter(({ fraction }) => fraction <= points),
    );
    show(list_total, rows);
    this.scope.tap(btn_buy, this.buy);
  }

  private buy(): void {
    buyForMoney(PASS);
    this.close();
  }
}

function show(list: List, rows: readonly Row<'tb_jj_qypp_reward'>[]): void {
  const sum = MathUtil.clearUpReward(rows.flatMap(({ reward_2 }) => reward_2));
  list.itemRender = RewardCell;
  list.array = Array.from({ length: sum.length / 2 }, (_, i) => sum.slice(2 * i, 2 * i + 2));
}
