import { app } from '../../../core/base/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { DiskWayRow, diskWays } from './DiskWayRow';

const TOP = 52;
const ROW = 130;
const EDGE = 30;
const INNER = 65;
const SCREEN = 1280;

/** All ways to get disks. */
export class DiskTjPage extends PageBase {
  override readonly viewName = 'T_HQTJ3UI';
  protected override _asset = [`${AssetPath.atlas_ui}huoqulujing.atlas`];

  protected override onOpen(): void {
    const { view, scope } = this;
    const { list, box_root, image_bg0, image_bg1 } = view;
    const rows = ROW * diskWays.length;
    const height = TOP + EDGE + rows;
    view.view_1.visible = false;
    list.itemRender = DiskWayRow;
    list.y = TOP;
    list.height = rows;
    image_bg0.height = height;
    image_bg1.height = height - INNER;
    box_root.y = (SCREEN - height) / 2;
    const player = app.objectMgr.mainPlayerData;
    scope.watch(
      player,
      ['RecordReplyTime', 'RecordReplyCount', 'RecordBuyCount', 'Diamond', 'Disk'],
      this.showWays,
    );
    this.showWays();
  }

  private showWays(): void {
    this.view.list.array = diskWays;
  }
}
