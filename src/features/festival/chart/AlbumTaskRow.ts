/*
 * Draws one task of the album chart in a list and asks the server for its reward. The list hands a
 * `ChartTask` to `dataSource`, which keeps it and fills the view; a tap on the button then reads
 * the kept task in `claim`.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { UIColor } from '../../../ui/registry/UIColor';
import type { ChartTask } from './chart';

const REWARDS = 4;
const { sampleNum } = TextHelper;

/** What there is to reach on the album chart, how far the player is, and what it brings. */
export class AlbumTaskRow extends ItemViewBase {
  override readonly viewName = 'component.ZhuanJiDaBangT_TZRWUI';
  private task: ChartTask | undefined;

  protected override onCreate(): void {
    this.initGridView('item{0}', 0, REWARDS);
    this.scope.tap(this.view.btn_get, this.claim);
  }

  override set dataSource(task: ChartTask | null) {
    // A cleared row forgets its task, so that a later tap cannot claim what it showed before.
    this.task = task ?? undefined;
    if (!task) return;
    const { view } = this;
    const { row, count, isDone, isTaken } = task;
    const target = HtmlUtil.addHtmlColor(sampleNum(row.target), UIColor.COLOR_GREEN);
    const progress = `(${sampleNum(count)}/${sampleNum(row.target)})`;
    view.lab_title.text = row.title;
    HtmlTextHelper.setHtmlText(view.lab_desc, StringUtil.substitute(row.word, target) + progress);
    // Exactly one of these three shows: with a target of 10000, a count of 12000 gives the button
    // until the reward is taken, and then the flag.
    view.img_flag.visible = isTaken;
    view.btn_get.visible = isDone && !isTaken;
    view.lab_limit.visible = !isDone && !isTaken;
    this.updateGridView(row.award);
  }

  private claim(): void {
    if (this.task) app.network.call_zhuanji_dabang_task(this.task.row.id);
  }
}
