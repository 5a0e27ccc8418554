/*
 * Draws one way to get disks and carries out what its buttons promise. An entry's type selects the
 * picture and the behaviour: the sale row buys a disk, the machine row counts down, and a row with
 * a page id leads to that page. The list hands an entry to the dataSource setter, which sets up
 * the whole row anew each time. The table of entries at the end supplies the rows in their order
 * on screen.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import { buyDisk, DISK_ROOM, diskMachineLimit, isDiskForSale, showDiskOffer } from './diskOffer';

/** A way to get disks. */
export interface DiskWayEntry {
  readonly type: number;
  readonly title: string;
  readonly content: string;
  /** Where the row leads, −1 for nowhere. */
  readonly pageID: number;
  readonly tabID: number;
}

const NOWHERE = { pageID: -1, tabID: -1 };
const TICK = 500;

export class DiskWayRow extends ItemViewBase {
  /**
   * These numbers are also indexes into the pictures, so both must keep the same order.
   */
  static readonly TYPE_BUY = 0;
  static readonly TYPE_SL = 1;
  static readonly TYPE_DAILY = 2;
  static readonly TYPE_REPLY = 3;

  override readonly viewName = 'component.HQTJ_TUI';
  private entry!: DiskWayEntry;
  private readonly buying = this.scope.asking<number>();

  protected override onCreate(): void {
    const { view, scope } = this;
    view.box_act.visible = false;
    // This button only marks a sold-out offer and stays disabled. Buying goes through btn_buy1,
    // and the setter shows one of the two at a time.
    view.btn_buy.label = '已购买';
    view.btn_buy.disabled = true;
    scope.tap(view.btn_buy1, () => buyDisk(this.buying));
    scope.tap(view.btn_go, this.go);
  }

  override set dataSource(entry: DiskWayEntry) {
    const { view } = this;
    const isSale = entry.type === DiskWayRow.TYPE_BUY;
    this.entry = entry;
    view.txt_name.text = entry.title;
    view.lab_content.text = entry.content;
    view.image_title.skin = pictures[entry.type];
    view.btn_go.visible = entry.pageID >= 0;
    view.label_limit.visible = view.lb_cost.visible = view.image_cost.visible = isSale;
    view.btn_buy1.visible = isSale && isDiskForSale();
    view.btn_buy.visible = isSale && !isDiskForSale();
    if (isSale) showDiskOffer(view.label_limit, view.lb_cost);
    // Clearing comes first, so a refilled row never runs two countdowns and a row given another
    // type stops its old one.
    timer.clear(this, this.showMachine);
    if (entry.type === DiskWayRow.TYPE_REPLY) {
      timer.loop(TICK, this, this.showMachine);
      this.showMachine();
    }
  }

  /** Takes a disk as soon as it is made. */
  private showMachine(): void {
    const player = app.player;
    const seconds = player.GetRecordReplyTime() - app.now;
    // The cases are ordered: the daily limit comes first, then a full store, then the time. A due
    // disk is therefore requested only while the machine still works and there is room.
    const isMaking = player.GetRecordReplyCount() < diskMachineLimit();
    const { lab_content } = this.view;
    if (!isMaking) lab_content.text = '今日光盘已全部制造完毕';
    else if (player.GetDisk() >= DISK_ROOM) lab_content.text = '当前光盘已满，机器停工';
    else if (seconds > 0) lab_content.text = `${Sync.getTimeShortStr10(seconds)}后可制造出一张光盘`;
    else app.network.call_get_record_card();
  }

  private go(): void {
    const { pageID, tabID } = this.entry;
    // Tab 0 is a real tab, so only negative values skip setData.
    app.uiRoot.general.open<number>(pageID, (page) => tabID >= 0 && page.setData(tabID));
  }
}

const pictures = ['wp_optical-disk', 'wp_office-building', 'wp_calendar', 'wp_gear'].map(
  (name) => `ui/icon/${name}.png`,
);

/**
 * The entries use the static numbers of DiskWayRow while the module loads, so this table has to
 * stand below the class.
 */
export const diskWays: readonly DiskWayEntry[] = [
  { ...NOWHERE, type: DiskWayRow.TYPE_BUY, title: '购买', content: '购买X1张光盘' },
  {
    type: DiskWayRow.TYPE_SL,
    title: '光盘申领',
    content: '前往申领处领取光盘',
    pageID: PageId.HUODONGDATING,
    tabID: 1,
  },
  {
    type: DiskWayRow.TYPE_DAILY,
    title: '每日安排',
    content: '公司日常每日安排',
    pageID: PageId.DAILY_TASK_PAGE,
    tabID: 0,
  },
  { ...NOWHERE, type: DiskWayRow.TYPE_REPLY, title: '时间回复', content: '' },
];
