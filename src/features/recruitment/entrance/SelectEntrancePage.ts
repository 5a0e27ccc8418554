/*
 * Lists the kinds of ways as rows and refreshes them while the page is open. The rows watch
 * nothing themselves, so whatever can change a red dot or a lock has to be observed here.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { DrawEntranceRow } from './DrawEntranceRow';
import { kinds } from './ways';

/** The ways to new artists, to their equipment, and to tutors. */
export class SelectEntrancePage extends PageBase {
  override readonly viewName = 'ChouKaRuKouUI';
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.image_tip.visible = false;
    scope.tap(view.image_tip, () => {});
    view.list.itemRender = DrawEntranceRow;
    view.list.array = kinds;
    scope.watch(
      app.player,
      [
        'Diamond',
        'ZhaoMuCount',
        'ChouKaFreeTime',
        'ZhaoMuAwardBit',
        'TanXunCount',
        'TourId',
        'TourTime',
        'TourCount',
      ],
      this.refresh,
    );
    // Items are no field of the player, so a change in the bag needs its own listener.
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.refresh);
    this.openEffList(view.list);
  }

  private refresh(): void {
    this.view.list.refresh();
  }
}
