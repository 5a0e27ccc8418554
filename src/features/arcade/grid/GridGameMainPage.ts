import { app } from '../../../core/base/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { mayStart, parkGames, showPlays } from '../park/games';
import { QuickChallenge } from '../park/QuickChallenge';
import { showPreview } from '../park/showPreview';

const RULES = 136;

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
    const { grid0, grid1, grid2, grid3, grid4 } = view;
    const items = TemplateStore.getGame_configTempById(1)?.jz_showreward ?? [];
    scope.add(showPreview([grid0, grid1, grid2, grid3, grid4], items, view.box_reward));
    this.quick = new QuickChallenge(scope, view);
    scope.tap(view.btn_go, this.start);
    scope.tap(view.btn_tip, this.showRules);
    scope.watch(app.player, 'GameCenterCount', this.updateTimes);
    this.updateTimes();
  }

  private updateTimes(): void {
    showPlays(this.view.label_times, parkGames.grid);
  }

  private start(): void {
    if (mayStart(parkGames.grid)) app.open(PageId.GRID_GAME_MODE, this.quick.isChosen);
  }

  private showRules(): void {
    if (TemplateStore.getPhb_goodTempById(RULES))
      app.uiRoot.general.open(PageId.TONGYONG_TIPS, (page) => page.setDataId(RULES));
  }
}
