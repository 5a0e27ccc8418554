/*
 * Leads to the papers of the day and of the week, and answers a tap with a tip as long as the
 * wanted one cannot be read. The red mark is worked out on opening and again when the weekly
 * target changes.
 */
import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';

const hasWeekPaper = () => app.clientDataRemoteMgr.getCommonBit(ClientData.WEEK_PAPER);

/** The papers of the company. */
export class NewspaperPage extends PageBase {
  override readonly viewName = 'RiBaoZhouBaoUI';
  protected override _asset = [`${AssetPath.atlas_ui}ribaozhoubao.atlas`];

  protected override onOpen(): void {
    const { view, scope } = this;
    scope.watch(app.player, 'WeekTaskType', this.showRed);
    scope.tap(view.btn_day, this.openDay);
    scope.tap(view.btn_week, this.openWeek);
    this.showRed();
  }

  private showRed(): void {
    this.view.image_red.visible = app.player.GetWeekTaskType() === 0 && hasWeekPaper();
  }

  private openDay(): void {
    if (!app.player.GetQiYeRiBao()) {
      app.showTip('还不能查看哟');
      return;
    }
    app.open(PageId.NEWSPAPER_DAY);
  }

  private openWeek(): void {
    // The bit is asked before the report, so a locked paper gets the tip about unlocking even when
    // its report is already there.
    if (!hasWeekPaper()) {
      app.showTip('周报暂未解锁~');
      return;
    }
    if (!app.player.GetQiYeZhouBao()) {
      app.showTip('还不能查看哟');
      return;
    }
    app.open(PageId.NEWSPAPER_WEEK);
  }
}
