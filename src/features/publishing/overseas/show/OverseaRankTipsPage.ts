/*
 * Sums up last week's places in three markets and tells whether they earned a reward. Only the
 * first three ranks are read, and the fourth view is hidden.
 */
import { TemplateStore } from '../../../../templates/TemplateStore';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { SHOWN } from '../MarketStandings';
import { photoOf } from '../publish/RecordCard';

const MEDALS = 3;
const markets = [1, 2, 3] as const;

/** How well the player has sold abroad in the last week. */
export class OverseaRankTipsPage extends PageBase {
  override readonly viewName = 'FaXingHaiWai_SCCZUI';
  protected override _isClick_black = true;

  /** The places in markets 1 to 4, 0 for none. */
  setData(ranks: readonly number[]): void {
    const { view } = this;
    view.view_top4.visible = false;
    for (const market of markets) {
      const { image_icon, image_top, label_top } = view[`view_top${market}`];
      const rank = ranks[market - 1];
      image_icon.skin = photoOf(TemplateStore.getHwfx_marketTempById(market));
      label_top.text = rank ? `第${rank}名` : '未上榜';
      // Medal pictures exist in the code's path for ranks 1 to 3; the picture is set only when it
      // will be seen.
      image_top.visible = rank >= 1 && rank <= MEDALS;
      if (image_top.visible) image_top.skin = `${AssetPath.ui}tongyong/tu_top${rank}.png`;
    }
    // One market within the first SHOWN places is enough for the reward text.
    const isPaid = markets.some((market) => ranks[market - 1] >= 1 && ranks[market - 1] <= SHOWN);
    view.label_awardTips.text = isPaid ? '(奖励已下发至您的邮箱)' : '(由于您的排名不足，本次没有得到奖励)';
  }
}
