/*
 * Shows the items that a sale brought and lets the guild's bar run from its old value to the new
 * one. The sale must be handed over with `setData` before the page opens, since `onOpen` reads it
 * once and closes the page if there is none.
 */
import { ratio } from '../../../core/math/rounding';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';

const CELLS = 5;
const POLICY = 12;

interface Sale {
  /** Item, count, item, count … */
  readonly reward: readonly number[];
  /** What the guild had sold of its goal, the goal, and what has come to it. */
  readonly old_exp: number;
  readonly target: number;
  readonly exp: number;
}

/** What a sale has brought, to the player and to his guild. */
export class GroupPveDonateRewardPage extends PageBase {
  override readonly viewName = 'JiTuanXiaoShouZhan_JS1UI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`];
  private sale: Sale | undefined;

  setData(sale: Sale): void {
    this.sale = sale;
  }

  protected override onOpen(): void {
    const { view, sale, scope } = this;
    followGuild(this, scope);
    if (!sale) {
      this.close();
      return;
    }
    const { reward, old_exp, target, exp } = sale;
    // Sales beyond the goal are cut off: 900 and 300 towards 1000 show 1000. This also makes the
    // comparison with `target` below enough to tell that the goal is reached.
    const sold = Math.min(old_exp + exp, target);
    this.initGridView('view_item{0}', 0, CELLS, true);
    this.updateGridView(reward);
    view.label_sale.text = `${TextHelper.sampleNum(sold)}/${TextHelper.sampleNum(target)}`;
    view.image_over.visible = sold === target;
    view.pro_sale.value = ratio(old_exp, target);
    tween.to(view.pro_sale, { value: ratio(sold, target) }, 1000, 'sineOut');
    const badge = new PolicyBadge(view.view_zc);
    badge.init(POLICY);
    // The badge and the tween are not left running when the page closes.
    scope.add(() => {
      badge.clear();
      tween.clearAll(view.pro_sale);
    });
  }
}
