/*
 * Sets up the page of the gallery with two tabs, play and ranking, whose panels work on the same
 * view. The tab bar itself is hidden once the tabs are in use. The game panel is kept in a field
 * because a reconnect has to reach it.
 */
import { app } from '../../../core/app';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ShootingGamePanel } from './ShootingGamePanel';
import { ShootingRankPanel } from './ShootingRankPanel';

const OUTSIDE = 720;
const backgrounds = ['tu_di1', 'tu_di3'].map((name) => `${AssetPath.ui}youxizhongxin/${name}.jpg`);

/** The shooting gallery of the park, and the best of the day. */
export class GameCenterMainPage extends TabbedPageBase {
  static readonly TAB_YX = 0;
  static readonly TAB_PH = 1;

  override readonly viewName = 'YouXiZhongXinUI';
  protected override _asset = [
    `${AssetPath.atlas_ui}youxizhongxin.atlas`,
    `${AssetPath.atlas_scene}common.atlas`,
    ...backgrounds,
  ];
  protected override _isTweenOpen = false;
  private play: ShootingGamePanel | undefined;

  protected override initTab(): void {
    const { view } = this;
    this.play = new ShootingGamePanel(view, () => this.close());
    this.addTabPage(GameCenterMainPage.TAB_YX, this.play);
    this.addTabPage(GameCenterMainPage.TAB_PH, new ShootingRankPanel(view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.image_BG1.x = view.image_BG2.x = OUTSIDE;
    // Shown only if no game is running when the page opens: with an end time of 160 it is hidden
    // at 100 and visible from 160 on.
    view.box_bottom.visible = app.now >= app.player.getGameCenterEndTime();
    scope.tap(view.btn_Close, this.close);
    this.initMoneyView();
    this.useTabs(view.tab_Type);
    view.tab_Type.visible = false;
  }

  override onReconnect(): void {
    // The field is empty until initTab has run, hence the optional access.
    if (this.play?.isTabOpen) this.play.refresh();
  }
}
