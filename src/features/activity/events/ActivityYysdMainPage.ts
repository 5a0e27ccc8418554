import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { EngineEvent, timer, tween } from '../../../engine';
import { EventType } from '../../../objects/global/timedEvents';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ActivityMgr } from '../ActivityMgr';
import { ActivityBannerItem } from './ActivityBannerItem';
import { eventPages } from './eventPages';

/** Where banners begin, and how far below them the next one does; the wishes have a larger one. */
const LARGE = { x: 19, step: 437 };
const USUAL = { x: 14, step: 292 };
const OUTSIDE = -740;
/** When the first banner comes in, how long after it the next one does, and how long that takes. */
const [FIRST, NEXT, SLIDE] = [150, 80, 300];

/** All events that go on or are announced. */
export class ActivityYysdMainPage extends PageBase {
  override readonly viewName = 'activity.YinYueShengDian1UI';
  protected override _asset = ['yinyueshengdian1', 'tongyong_huodong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private banners: readonly ActivityBannerItem[] = [];

  protected override onOpen(): void {
    const { scope } = this;
    const { activityMgr, clientDataRemoteMgr, itemMgr } = app;
    this.banners = eventPages.map((event) => new ActivityBannerItem(event, this.view));
    // Those that do not lie in the panel go too.
    scope.add(() => {
      for (const banner of this.banners) banner.destroy();
    });
    scope.listen(itemMgr, EngineEvent.CHANGE, this.updateActInfo);
    scope.listen(activityMgr, ActivityMgr.ACTIVITY_KSZD_CHECK, this.updateActInfo);
    scope.listen(activityMgr, ActivityMgr.ACTIVITY_YYSD_CHANGED, this.updateActInfo);
    scope.listen(clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, this.updateActInfo);
    scope.watch(
      app.player,
      [
        'ActiveDjzy35',
        'ZdzmFreeCount',
        'ActivePiFuBit',
        'ChiefListReward0',
        'ChiefListReward1',
        'PlayerBit',
        'ZhuanJiDaBangTaskBit',
        'ActiveZdzmCount',
        'GameCenterCount',
      ],
      this.updateActInfo,
    );
    this.initMoneyView();
    this.updateActInfo();
    this.animation();
  }

  /** Every event has its banner, in their fixed order and without gaps. */
  private updateActInfo(): void {
    let y = 0;
    for (const banner of this.banners) {
      const event = app.activityMgr.getYysdDataByType(banner.type);
      if (!event) {
        banner.removeSelf();
        continue;
      }
      const { x, step } = banner.type === EventType.XYZM ? LARGE : USUAL;
      if (!banner.parent) {
        banner.x = x;
        this.view.panel.addChild(banner);
      }
      banner.y = y;
      banner.dataSource = event;
      y += step;
    }
  }

  private animation(): void {
    this.banners.forEach((banner, i) => {
      if (!banner.parent) return;
      const { x } = banner;
      banner.x = OUTSIDE;
      timer.once(FIRST + NEXT * i, banner, () => tween.to(banner, { x }, SLIDE, 'sineOut'));
    });
  }
}
