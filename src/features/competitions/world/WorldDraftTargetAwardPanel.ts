/*
 * Lists the score targets of the season and counts down to its end. Each row reads the player's
 * progress by itself, so the panel only has to hand over the templates again when that progress
 * changes.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { WorldDraftTargetAwardRow } from './WorldDraftTargetAwardRow';

const SLIDE = 80;

/** What the best score of the season brings. */
export class WorldDraftTargetAwardPanel extends TabPanelBase<'kit.DraftTargetsUI'> {
  protected override onOpen(): void {
    const { view, scope } = this;
    view.visible = true;
    view.list.itemRender = WorldDraftTargetAwardRow;
    scope.watch(app.player, ['WorldDraftAwardBit', 'WorldDraftMaxRank'], this.showTargets);
    this.showTargets();
    // Only this first filling slides in; later updates replace the rows in place.
    this.openEffList(view.list, SLIDE, SLIDE);
    scope.everySecond(this.tick);
  }

  protected override onClose(): void {
    this.view.visible = false;
  }

  private showTargets(): void {
    this.view.list.array = TemplateStore.data.tb_targetaward ?? [];
  }

  private tick(): void {
    // Empty once the season is over, which leaves the label without a time.
    const left = app.dingliuMgr.info.getDingliuEndTime();
    this.view.txt_remain_time.text = `赛季重置倒计时：${left}`;
  }
}
