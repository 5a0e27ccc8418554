/*
 * Draws one level of the stock exchange against the player's present level and value. The list
 * hands over a level id; the template row gives the goal, icon and effects, and the player object
 * gives the rest. Nothing is watched here, so a row shows the state of the moment its id was set.
 */
import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import { exact } from '../../../core/math/rounding';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { effectLines } from './effects';
import { rewardsOf } from './levels';

const CELLS = 4;
/**
 * These match `label_eff0` to `label_eff3` in the view.
 */
const LINES = [0, 1, 2, 3];
const [OWN_COLOR, COLOR] = ['#fffbbe', '#bcc7ff'];
const picture = (name: string) => `${AssetPath.ui}zhengjiaohui2/${name}.png`;

/** A level of the stock exchange, and how the company stands to it. */
export class ListedLevelRow extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHui2T_BKYLUI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
  }

  override set dataSource(id: number | null) {
    // Null, 0 and an id without a template leave the row as it was.
    const row = id && TemplateStore.getShangshi_runTempById(id);
    if (!row) return;
    const { view } = this;
    const player = app.player;
    const level = player.GetListedId();
    // With the company at level 3, row 3 is own and reached, row 2 is reached, and row 4 is
    // neither and shows its goal.
    const [isOwn, isReached] = [row.id === level, row.id <= level];
    view.image_bg.skin = picture(`tu_di${isOwn ? 2 : 1}`);
    view.image_icon.skin = picture(row.icon);
    view.label_lv.text = `${row.id}级`;
    view.image_select.skin = picture(`tu_xx${isReached ? 1 : 2}`);
    view.image_state.visible = isReached;
    view.image_state.skin = picture(`tu_zt${isOwn ? 1 : 2}`);
    view.box_target.visible = !isReached;
    view.label_target.text = `市值达到${TextHelper.sampleNum(row.condition)}`;
    view.box_pro.visible = isOwn;
    this.showProgress(player.GetListedValue(), row.condition);
    this.showRewards(row.id);
    effectLines(row, true).forEach((line, i) => {
      const label = view[`label_eff${i}`];
      HtmlTextHelper.setHtmlText(label, HtmlUtil.addHtmlColor(line, isOwn ? OWN_COLOR : COLOR));
    });
    // Visibility follows the lines counted without the second argument: if there are two, labels 0
    // and 1 show, 2 and 3 stay hidden.
    for (const i of LINES) view[`label_eff${i}`].visible = i < effectLines(row).length;
  }

  /** Here a company can be beyond the goal. */
  private showProgress(value: number, condition: number): void {
    const { label_pro, pro, image_star } = this.view;
    const progress = condition > 0 ? value / condition : 0;
    // A value of 150 against a goal of 100 reads 150%, while the bar stops at 1.
    label_pro.text = `${TextHelper.sampleNum(exact((100 * value) / Math.max(condition, 1)))}%`;
    pro.value = Math.min(progress, 1);
    image_star.skin = picture(`tu_xx${value >= condition ? 1 : 2}`);
  }

  private showRewards(level: number): void {
    const own = rewardsOf(level);
    const player = app.player;
    this.updateGridView(MathUtil.clearUpReward(own.flatMap(({ reward }) => reward)));
    // `every` also holds for an empty list, so a level without rewards shows the mark.
    this.view.image_got.visible = own.every(({ id }) => player.GetListedRewardFlag(id));
  }
}
