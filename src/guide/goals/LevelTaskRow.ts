/*
 * Draws one entry of the level task list, either a way to earn points or a task with a reward, and
 * handles its two buttons. Setting `dataSource` stores the entry and redraws the whole row from
 * it. The tap handlers read the stored entry, so a row that is given another task acts on that
 * one. Claims go to the server, while the other button looks for a destination by type first.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { TemplateStore } from '../../templates/TemplateStore';
import { HtmlTextHelper } from '../../ui/display/HtmlTextHelper';
import { gotoOrderPageByPath } from '../../ui/display/ways';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { GuidePlace } from '../../ui/registry/GuidePlace';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { page, place, type Way } from '../ways';
import type { LevelTask } from './levelTasks';

const RANKS_TAB = 1;
const income = page(PageId.HUD_XIAOYI_GET_PAGE);
/** One of the ways to get an item. */
const way = (id: number): Way => {
  // The id is bound here and the jump waits for the call, so building the table below opens
  // nothing.
  return () => {
    gotoOrderPageByPath(id);
    return true;
  };
};

/** Where the points of each type are earned. */
const ways: Readonly<Record<number, Way>> = {
  0: place(GuidePlace.STUDIO),
  1: income,
  2: income,
  3: page<number>(PageId.SINGER_MAIN, [], (singers) => singers.onTabSelect(RANKS_TAB)),
  4: page(PageId.MUSIC_FESTIVAL_MAIN_PAGE, [SystemId.SYS_FESTIVAL]),
  5: way(61),
  6: way(20),
  7: way(55),
  8: way(42),
  9: way(17),
  10: way(66),
};

export class LevelTaskRow extends ItemViewBase {
  override readonly viewName = 'component.RenWuT_JQUI';
  private task!: LevelTask;

  override get dataSource(): LevelTask {
    return this.task;
  }
  override set dataSource(task: LevelTask | undefined) {
    // Undefined is ignored: the row keeps its last task and its drawing.
    if (!task) return;
    this.task = task;
    const { view } = this;
    const { isWay, isDone, isReached } = task;
    // Type 0 also occurs among tasks with a reward. Without `isWay` such a task would get the
    // recording picture and lose its description.
    const isRecording = isWay && task.type === 0;
    view.img_finish.visible = isDone;
    // Done outranks reached, since a finished task may still have its value at the goal. It then
    // shows neither button.
    view.btn_get.visible = isReached && !isDone;
    view.btn_go.visible = !isReached && !isDone;
    view.btn_go.label = isRecording ? '前往录制' : '前往';
    view.img_bg.skin = `${AssetPath.ui}renwu/${isRecording ? 'tu_jq2' : 'tu_jq2_1'}.png`;
    view.lab_name.text = task.name;
    HtmlTextHelper.setHtmlText(view.lab_des, task.description);
    view.lab_des.visible = !isRecording;
    view.lab_con.text = task.condition;
    view.lab_con.visible = isWay && !isRecording;
    view.box_luzhi.visible = isRecording;
    view.lab_finish.text = task.completion;
    view.lab_finish.visible = !isWay;
    view.box_reward.visible = !isWay;
    [view.box_0, view.box_1].forEach((box, i) => {
      // The reward is a flat list of item and count. With [5, 10] the first box shows item 5 and
      // its count 10; the second box reads indexes 2 and 3.
      const item = TemplateStore.getItemTempById(task.reward[2 * i]);
      box.visible = !!item;
      if (!item) return;
      box.img_icon.skin = `${AssetPath.icon}${item.icon}.png`;
      box.txt_count.text = `x${TextHelper.sampleNum(task.reward[2 * i + 1])}`;
    });
  }

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_get, this.claim);
    this.scope.tap(this.view.btn_go, this.go);
  }

  private claim(): void {
    app.network.call_complete_jiequ(this.task.slot);
  }

  private go(): void {
    // `way` is renamed to `id` so that it does not hide the function of that name used below.
    const { type, way: id } = this.task;
    // Where no type of task leads, its own way does.
    (ways[type] ?? way(id))();
  }
}
