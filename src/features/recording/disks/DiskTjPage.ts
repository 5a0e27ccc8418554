/*
 * Lists the ways to get disks under an optional privilege pack and sizes the window to fit both.
 * Opening first places the pack, because the room it takes decides where the list starts and how
 * tall the backgrounds are. The rows then read the player's data themselves, so a change in that
 * data only needs the list to be filled again.
 */
import { app } from '../../../core/app';
import { WXTool } from '../../../net/WXTool';
import { ActivityData } from '../../../objects/player/ActivityData';
import type { Row } from '../../../templates/rows';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PrivilegePackRow } from '../../items/gifts/PrivilegePackRow';
import { showPurchase } from '../../items/purchase/showPurchase';
import { DiskWayRow, diskWays } from './DiskWayRow';

const TOP = 52;
const ROW = 130;
const EDGE = 30;
const INNER = 65;
const SCREEN = 1280;
/** The privilege that brings more disks: its place among all, and how large it is shown here. */
const STUDIO_PACK = 1;
const PACK_SIZE = 0.88;

/** All ways to get disks. */
export class DiskTjPage extends PageBase {
  override readonly viewName = 'T_HQTJ3UI';
  protected override _asset = ['huoqulujing', 'tequanlibao', 'tongyong_huodong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );

  protected override onOpen(): void {
    const { view, scope } = this;
    const { list, box_root, image_bg0, image_bg1 } = view;
    // Four ways make 520. Without a pack the list starts at 52, the window is 52 + 30 + 520 = 602
    // high, and it is centred at (1280 − 602) / 2 = 339.
    const rows = ROW * diskWays.length;
    const top = TOP + this.showPack();
    const height = top + EDGE + rows;
    list.itemRender = DiskWayRow;
    list.y = top;
    list.height = rows;
    image_bg0.height = height;
    image_bg1.height = height - INNER;
    box_root.y = (SCREEN - height) / 2;
    const player = app.player;
    scope.watch(
      player,
      ['RecordReplyTime', 'RecordReplyCount', 'RecordBuyCount', 'Diamond', 'Disk'],
      this.showWays,
    );
    this.showWays();
  }

  /** Returns the room that the privilege takes above the list. */
  private showPack(): number {
    const { view, scope } = this;
    const packs = app.activityMgr.getActivityInfoByType(ActivityData.ACT_TYPE_TQLB)?.temp;
    view.view_1.visible = false;
    // The place counts from 0, so this is the second pack. Without it the method takes no room and
    // adds no listeners.
    const pack = packs?.[STUDIO_PACK] as Row<'tb_lb_tqlb'> | undefined;
    if (!pack) return 0;
    const row = new PrivilegePackRow();
    row.init(view.view_1);
    row.scaleBoth(PACK_SIZE);
    const show = () => {
      // Setting the same pack again makes the row redraw itself after the gift time has changed.
      row.dataSource = pack;
    };
    show();
    scope.watch(app.player, 'PrivilegeGiftTime', show);
    scope.listen(app.wxTool.handel, WXTool.EVENT_RECHARGE_SUCCESS, showPurchase);
    // The height has to be scaled like the row itself, or the list would start too low: a row 100
    // high takes 88.
    return PACK_SIZE * row.view.height;
  }

  private showWays(): void {
    // The array stays the same, but assigning it runs the dataSource setter of the rows again,
    // which reads the current counts.
    this.view.list.array = diskWays;
  }
}
