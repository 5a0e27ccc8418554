/*
 * Shows the daily tasks above a chest that fills with the guild's points. The points belong to the
 * guild, while task progress and taken rewards belong to the player, so the page watches both and
 * redraws only the part concerned. A tap on the chest claims it when it is ready and otherwise
 * shows what is in it. `currentChest` is asked anew each time, so no chest is kept between calls.
 */
import { app } from '../../../core/app';
import { EngineEvent, tween } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';
import { currentChest, dailyTasks } from './daily';
import { GroupDailyTaskRow } from './GroupDailyTaskRow';

const CHEST = 1;
const ITEMS = 3;
const preview = { width: 240, step: 74, from: 60, to: 120 } as const;

/** What the members do for the guild today, and the next chest that opens for it. */
export class GroupHybxPage extends PageBase {
  override readonly viewName = 'JiTuan_HYBXUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan.atlas`];

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    followGuild(this, scope);
    scope.watch(app.groupMgr, 'JtDailyTask', this.showChest);
    scope.watch(player, 'JtDailyTaskReward', this.showChest);
    scope.watch(player, ['JtDailyTaskFlag', 'JtDailyTaskVal'], this.showTasks);
    scope.tap(view.view_box, this.openChest);
    scope.listen(view.box_click, EngineEvent.CLICK, this.hidePreview);
    this.initGridView('view_item{0}', 0, ITEMS);
    view.list.itemRender = GroupDailyTaskRow;
    // The preview starts hidden and comes up only through a tap on the chest.
    this.hidePreview();
    this.showTasks();
    this.showChest();
  }

  private showTasks(): void {
    const tasks = dailyTasks();
    this.view.list.array = tasks;
    this.view.box_empty.visible = tasks.length === 0;
  }

  private get isReady(): boolean {
    const chest = currentChest();
    // When all chests are taken, `currentChest` still gives the last one, hence the test of
    // `isTaken`. Reaching the target exactly is enough: 100 points open a chest at 100.
    return !!chest && !chest.isTaken && app.groupMgr.GetJtDailyTask() >= chest.row.target_activity;
  }

  private showChest(): void {
    const { label_point, label_target, pro_point, view_box } = this.view;
    const points = app.groupMgr.GetJtDailyTask();
    const chest = currentChest();
    label_point.text = `${points}`;
    view_box.visible = !!chest;
    if (!chest) return;
    const { icon, target_activity: target } = chest.row;
    view_box.image_box.skin = `${AssetPath.ui}baoxiang/${icon}${chest.isTaken ? '_1' : ''}.png`;
    label_target.text = `${target}`;
    // 30 of 40 points give 0.75; more than the target stays at 1, and a target of 0 is kept out of
    // the division.
    pro_point.value = target > 0 ? Math.min(points / target, 1) : 0;
    if (this.isReady) view_box.wei.play(0, true);
    else view_box.wei.gotoAndStop(0);
  }

  private openChest(): void {
    const chest = currentChest();
    if (!chest) return;
    if (this.isReady) app.network.call_jituan_daily(chest.row.id, CHEST);
    else this.showPreview(chest.row.award);
  }

  private showPreview(award: readonly number[]): void {
    const { box_preview, box_click, image_bg } = this.view;
    // The award is a flat list with two numbers for an item. Four numbers make 2 items, so the
    // background is 240 - 74 * 1 = 166 wide; `ITEMS` is the upper limit.
    const shown = Math.min(award.length / 2, ITEMS);
    this.updateGridView(award);
    image_bg.width = preview.width - preview.step * (ITEMS - shown);
    box_preview.visible = box_click.visible = true;
    // Position and alpha are set back first, so the box glides in from the same spot at each
    // showing.
    box_preview.y = preview.from;
    box_preview.alpha = 0.2;
    tween.to(box_preview, { y: preview.to, alpha: 1 }, 200, 'sineOut');
    this.scope.add(() => tween.clearAll(box_preview));
  }

  private hidePreview(): void {
    this.view.box_preview.visible = this.view.box_click.visible = false;
  }
}
