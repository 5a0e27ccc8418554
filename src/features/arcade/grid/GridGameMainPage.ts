/*
 * Readies the start of a grid game and hands over to the page where its difficulty is picked.
 * prepareStart gets the view and returns the quick challenge, whose isChosen goes along as that
 * page's isQuick.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { mayStart, parkGames } from '../park/games';
import { prepareStart } from '../park/prepareStart';
import type { QuickChallenge } from '../park/QuickChallenge';

/** Where a game on the grid begins: what it can bring, and how many are left today. */
export class GridGameMainPage extends PageBase {
  override readonly viewName = 'JieZouDaShiUI';
  protected override _asset = [
    `${AssetPath.atlas_ui}jiezoudashi.atlas`,
    `${AssetPath.ui}jiezoudashi/bg_night.jpg`,
  ];
  protected override _isTweenOpen = false;
  private quick!: QuickChallenge;

  protected override onOpen(): void {
    const { view, scope } = this;
    const { label_times: plays, btn_tip: help } = view;
    this.quick = prepareStart(scope, view, parkGames.grid, { plays, help });
    scope.tap(view.btn_go, this.start);
  }

  private start(): void {
    // Checked and read at the tap, not on opening, since the plays left and the choice can change
    // meanwhile.
    if (mayStart(parkGames.grid)) app.open(PageId.GRID_GAME_MODE, this.quick.isChosen);
  }
}
