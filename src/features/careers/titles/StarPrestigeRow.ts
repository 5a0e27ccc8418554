/*
 * Shows one kind of prestige of one artist: its level, its effect and the price of raising it.
 * `dataSource` takes in the kind and reads the level from the manager, while a change of items
 * runs only `showCost` again. `raise` sends the request and marks it in `question`, which is
 * settled when later data show another level.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getItemIcon } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { allowsRaise } from './titles';

/** A kind of prestige of an artist. */
export interface PrestigeKind {
  readonly artist: number;
  readonly type: number;
}

/** How well an artist is thought of somewhere, and what more of it costs. */
export class StarPrestigeRow extends ItemViewBase {
  override readonly viewName = 'component.YiRenDongTaiT_CH2UI';
  private kind: PrestigeKind | null = null;
  private level = 0;
  private readonly question = this.scope.asking<PrestigeKind & { level: number }>();

  protected override onCreate(): void {
    this.scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showCost);
    this.scope.tap(this.view.btn_up, this.raise);
  }

  /**
   * The row of the present level also holds the price of leaving it.
   */
  private get step() {
    return this.kind && TemplateStore.getStar_prestige_sort(this.kind.type, this.level);
  }
  /**
   * The top is reached when no row follows. Having no kind counts as the top as well, which hides
   * the button and the cost.
   */
  private get isTop(): boolean {
    return !this.kind || !TemplateStore.getStar_prestige_sort(this.kind.type, this.level + 1);
  }
  private get isAllowed(): boolean {
    const star = this.kind && app.starMgr.getStarById(this.kind.artist);
    const title = star && TemplateStore.getStar_titleTempById(star.titleId);
    return !!title && allowsRaise(title, this.kind!.type, this.level);
  }

  override set dataSource(kind: PrestigeKind | null) {
    const { view } = this;
    const star = kind && app.starMgr.getStarById(kind.artist);
    // An artist the manager does not know clears the kind, so `showCost` and `raise` find nothing
    // to act on.
    this.kind = star ? kind : null;
    view.visible = !!star;
    if (!kind || !star) return;
    this.level = app.pubrelMgr.prestigeOf(star)(kind.type);
    // Asked at level 3, the question stays open while the row still shows level 3 of the same
    // artist and kind. Level 4, or a row reused for another artist or kind, settles it.
    this.question.answered(
      ({ artist, type, level }) => artist !== kind.artist || type !== kind.type || level !== this.level,
    );
    const { step } = this;
    if (step) {
      view.image_icon.skin = `${AssetPath.ui}yirendongtai/${step.icon}.png`;
      view.label_name.text = `${step.title} lv.${this.level}`;
      // The second number of the effect is the percentage: [7, 12] fills in 12%, and a missing one
      // 0%.
      view.label_desc.text = StringUtil.substitute(step.desc, `${step.effect[1] ?? 0}%`);
    }
    this.showCost();
  }

  private showCost(): void {
    const { view, step, isTop } = this;
    const [item, count] = step?.cost ?? [];
    view.btn_up.visible = view.box_cost.visible = !isTop;
    view.image_max.visible = isTop;
    if (isTop || !item) return;
    const held = app.itemMgr.getMaterialCount(item);
    view.image_cost.skin = `${AssetPath.icon}${getItemIcon(item)}.png`;
    view.label_cost.text = `${TextHelper.sampleNum(held)}/${TextHelper.sampleNum(count)}`;
    view.label_cost.color = held >= count ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
    // The gray button is a hint only; `raise` checks the limit itself and answers with the reason.
    view.btn_up.gray = !this.isAllowed;
  }

  private raise(): void {
    const { kind, level, step, isTop, question } = this;
    if (!kind || !step || isTop) return;
    if (!this.isAllowed) app.showTip('已达等级上限，升级成就后可继续提升');
    else if (!question.isWaiting && app.itemMgr.checkItemCount(step.cost))
      question.ask({ ...kind, level }, () => app.network.call_star_prestige(kind.type, kind.artist));
  }
}
