/*
 * Draws one entry of the achievements list in one of two layouts, chosen by its `kind`, and
 * handles its buttons. Setting `dataSource` stores the entry, fills the matching layout and then
 * sets the state that both layouts share. The best sale comes from the open tab, because progress
 * and readiness may depend on it. Taps act on the entry stored last, either claiming it or leading
 * to where it can be advanced.
 */
import { app } from '../../core/app';
import { HtmlUtil } from '../../core/text/HtmlUtil';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import type { View } from '../../engine';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { HtmlTextHelper } from '../../ui/display/HtmlTextHelper';
import { getJiequName } from '../../ui/display/texts';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { UIColor } from '../../ui/registry/UIColor';
import type { DailyTaskPage } from '../tasks/DailyTaskPage';
import { progressText } from '../tasks/tasks';
import { type Entry, HONOUR, isClaimed, isReached, progressOf } from './achievements';
import { achievementWays, withoutWay } from './achievementWays';

/**
 * Achievements of this type have a district as their target, so its name is shown instead of a
 * number.
 */
const DISTRICT = 1;
const AWARD = 0;
const GAP = 10;

/** An achievement with its next step, or an honour. */
export class AchievementRow extends ItemViewBase {
  override readonly viewName = 'component.RenWuT_CJUI';
  private entry!: Entry;

  override get dataSource(): Entry {
    return this.entry;
  }
  override set dataSource(entry: Entry | undefined) {
    if (!entry) return;
    this.entry = entry;
    this.view.box_cj.visible = entry.kind !== HONOUR;
    this.view.box_ch.visible = entry.kind === HONOUR;
    // `kind` also tells the type of `row`, so each method gets the row it expects.
    if (entry.kind === HONOUR) this.showHonour(entry.row);
    else this.showAchievement(entry.row);
    this.showState();
  }

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_get, this.claim);
    this.scope.tap(this.view.btn_go, this.go);
  }

  /** The best sale is found once, by the tab. */
  private get best(): number {
    // The page may be closed or show a tab without `getMaxSale`; the best sale then counts as 0.
    const page: DailyTaskPage | undefined = app.uiRoot.general.getPage(PageId.DAILY_TASK_PAGE);
    const tab = page?.curTab as { getMaxSale?: number } | undefined;
    return tab?.getMaxSale ?? 0;
  }

  private showAchievement(row: Row<'tb_achievement_task'>): void {
    const { txt_title, txt_desc, txt_target, box_cj_jl_0, box_cj_jl_1 } = this.view;
    const goal = row.type === DISTRICT ? getJiequName(row.target) : TextHelper.sampleNum(row.target);
    txt_title.text = row.title;
    txt_desc.text = StringUtil.substitute(row.describe, goal);
    // The progress follows the drawn text, so the description must be set before its width is
    // read. With x 20, text width 100 and a field 300 wide, it starts at 130 and gets 190, ending
    // at the field's right edge.
    txt_target.x = txt_desc.x + txt_desc.textWidth + GAP;
    txt_target.width = txt_desc.x + txt_desc.width - txt_target.x;
    const progress = progressText(progressOf(this.entry, this.best), row.target);
    // Puts the brackets inside the markup so that they share its colour: `<b>3/5</b>` becomes
    // `<b>(3/5)</b>`. The match runs from the first `>` to the last `<`, and text without tags
    // stays as it is.
    HtmlTextHelper.setHtmlText(txt_target, progress.replace(/>(.*)</, '>($1)<'));
    showRewards([box_cj_jl_0, box_cj_jl_1], row.reward, 'X ');
  }

  private showHonour(row: Row<'tb_guanghui'>): void {
    const { txt_ch_title, txt_ch_desc, image_icon, image_quality } = this.view;
    const { box_ch_jl_0, box_ch_jl_1, box_ch_jl_2 } = this.view;
    const count = progressOf(this.entry, 0);
    // Reaching the target exactly is enough for green: 4 of 5 is red, 5 of 5 green.
    const color = count >= row.target ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    const progress = HtmlUtil.addHtmlColor(`(${count}/${row.target})`, color);
    txt_ch_title.text = row.name;
    HtmlTextHelper.setHtmlText(
      txt_ch_desc,
      StringUtil.substitute(row.describe, TextHelper.sampleNum(row.target)) + progress,
    );
    image_icon.skin = `${AssetPath.ui}renwu_hz/${row.picture}.png`;
    image_quality.skin = `${AssetPath.ui}renwu_hz/${row.base}.png`;
    showRewards([box_ch_jl_0, box_ch_jl_1, box_ch_jl_2], row.reward, 'X');
  }

  private showState(): void {
    const { entry } = this;
    const { image_get, btn_get, btn_go, txt_limit } = this.view;
    const isDone = isClaimed(entry);
    const isReady = !isDone && isReached(entry, this.best);
    // An honour leads nowhere, and testing its kind first means that `type` is read only from
    // achievements.
    const hasWay = entry.kind !== HONOUR && !withoutWay.includes(entry.row.type);
    image_get.visible = isDone;
    btn_get.visible = isReady;
    btn_go.visible = !isDone && !isReady && hasWay;
    // The four conditions exclude each other, so exactly one of mark, claim button, go button and
    // limit text shows. A new state has to keep this.
    txt_limit.visible = !isDone && !isReady && !hasWay;
  }

  private claim(): void {
    const { kind, row } = this.entry;
    // Honours and achievements have separate calls, and both send the id of the row.
    if (kind === HONOUR) app.network.call_show_time_award(row.id);
    else app.network.call_achievement_award(AWARD, row.id);
  }

  private go(): void {
    // Only an answer of `false` keeps the page open. A type without an entry in the table gives
    // undefined and closes it too.
    if (achievementWays[this.entry.row.type]?.() !== false) app.uiRoot.general.close(PageId.DAILY_TASK_PAGE);
  }
}

/**
 * Fills one box for each pair of item and count. With [5, 10, 8, 2] and 'X ', the boxes read "X
 * 10" and "X 2"; a box whose item is not found is hidden.
 */
function showRewards(boxes: readonly View[], reward: readonly number[], times: string): void {
  boxes.forEach((box, i) => {
    const item = TemplateStore.getItemTempById(reward[2 * i]);
    box.visible = !!item;
    if (item)
      box.dataSource = {
        img_icon: `${AssetPath.icon}${item.icon}.png`,
        txt_count: `${times}${reward[2 * i + 1]}`,
      };
  });
}
