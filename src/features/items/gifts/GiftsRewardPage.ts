/*
 * Shows a group of gifts behind tabs, either limited packs or rewards for payments. setData stores
 * the group and the wanted tab; onOpen turns the activity records into tabs and selects one a
 * little later. From then on the selected position leads to the record that feeds the rows, the
 * countdown and the free present. Changed counters renew the rows and the red dots, while the tabs
 * stay as they were made on opening.
 */
import { app } from '../../../core/app';
import { EngineEvent, timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { WXTool } from '../../../net/WXTool';
import { ActivityData } from '../../../objects/player/ActivityData';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { ActivityTimeRecord } from '../../activity/ActivityTimeRecord';
import { showPurchase } from '../purchase/showPurchase';
import { CumulativeRechargeRow } from './CumulativeRechargeRow';
import { GiftTab } from './GiftTab';
import { bannerPictures, restOf, titlePictures } from './giftLooks';
import { giftRows } from './giftRows';
import { LimitedGiftRow } from './LimitedGiftRow';

const { ACT_TYPE_STAR_LIMIT_GIFT, ACT_TYPE_TUTOR_LIMIT_GIFT, ACT_TYPE_ZY_LIMIT_GIFT } = ActivityData;
const { ACT_TYPE_MOUNT_LIMIT_GIFT, ACT_TYPE_TIAN_TIAN, ACT_TYPE_LEI_JI } = ActivityData;

/** Where the tabs stand, from the right edge of their strip. */
const [RIGHT, GAP, TOP] = [20, 15, 10];
/** Of the simple gifts, the one that consecutive payments begin with. */
const BASE_GIFT = 1;

/** A group of gifts as tabs: limited packs, or rewards for payments. */
export class GiftsRewardPage extends PageBase {
  static readonly TYPE_LIMIT = 0;
  static readonly TYPE_RECHARGE = 1;

  override readonly viewName = 'activity.LiBaoRuKou_TYXQUI';
  protected override _asset = ['houtailibao', 'tongyong_huodong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private mode = GiftsRewardPage.TYPE_LIMIT;
  private first = 0;
  /**
   * No tab yet. The record is undefined until selectFirst has run, and select recognises the first
   * choice by this value.
   */
  private selected = -1;
  /**
   * Records and tabs correspond by position: tabs[i] is made from records[i].
   */
  private records: readonly ActivityTimeRecord[] = [];
  private tabs: readonly GiftTab[] = [];

  /** Which group to show, and the type of the tab to begin with. */
  setData(mode: number, type: number): void {
    this.mode = mode;
    this.first = type;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { activityMgr } = app;
    this.initMoneyView();
    // A type without an entry in the activity list adds no tab. The table types stands below the
    // class and is read when the page opens, long after the module has loaded.
    this.records = types[this.mode].flatMap((type) => activityMgr.activityList.get(type) ?? []);
    this.makeTabs();
    view.list.itemRender = this.mode === GiftsRewardPage.TYPE_LIMIT ? LimitedGiftRow : CumulativeRechargeRow;
    // Deferred, so the rest of the opening is done before the first tab is chosen.
    timer.callLater(this, this.selectFirst);
    scope.everySecond(this.countDown);
    scope.watch(activityMgr, [...counters], this.refreshSoon);
    scope.watch(app.player, 'HdSimpleGiftBase', this.showFree);
    scope.listen(app.wxTool.handel, WXTool.EVENT_RECHARGE_SUCCESS, showPurchase);
    scope.tap(view.box_free, this.takeFree);
    this.showFree();
  }

  private get record(): ActivityTimeRecord | undefined {
    return this.records[this.selected];
  }

  private makeTabs(): void {
    const { panel_tab, image_sel } = this.view;
    // Places the tabs from right to left. In a strip 600 wide the first has its right edge at 580
    // and its left at 488.3; the next ends 15 further left, at 473.3.
    let right = panel_tab.width - RIGHT;
    this.tabs = this.records.map(({ type }, i) => {
      const tab = panel_tab.addChild(new GiftTab(type));
      tab.position.set(right - tab.width, TOP);
      right = tab.x - GAP;
      tab.listen(EngineEvent.CLICK, this, this.select, [i]);
      return tab;
    });
    // Adding it again moves the marker to the end of the children, in front of the new tabs.
    panel_tab.addChild(image_sel);
  }

  private selectFirst(): void {
    // If no record has the wanted type, findIndex gives -1 and the first tab is taken.
    this.select(
      Math.max(
        this.records.findIndex(({ type }) => type === this.first),
        0,
      ),
    );
  }

  private select(index: number): void {
    const { list, panel_tab, image_sel, image_title, image_banner } = this.view;
    const tab = this.tabs[index];
    // Covers a group without any tabs, and a tap on the tab that is already selected.
    if (!tab || index === this.selected) return;
    // Has to be asked before the next line overwrites the selection.
    const isFirst = this.selected < 0;
    this.selected = index;
    image_sel.position.set(
      tab.x + (tab.width - image_sel.width) / 2,
      tab.y + (tab.height - image_sel.height) / 2,
    );
    ButtonTween.BtnTween(tab.button);
    image_title.skin = titlePictures[tab.type];
    image_banner.skin = bannerPictures[tab.type];
    this.showRows();
    // Filled at once; otherwise the time of the former tab would stay until the next second.
    this.countDown();
    this.showFree();
    // At first the rows come in with their effect and the strip scrolls to the chosen tab. Later
    // the list just returns to the top, as it may have been scrolled under the former tab.
    if (isFirst) {
      this.openEffList(list);
      panel_tab.scrollTo(tab.x);
    } else list.scrollTo(0);
  }

  private showRows(): void {
    if (this.record) this.view.list.array = giftRows(this.record);
  }

  private refreshSoon(): void {
    timer.callLater(this, this.refresh);
  }
  private refresh(): void {
    this.showRows();
    this.showDots();
  }

  private showDots(): void {
    for (const tab of this.tabs) tab.isDue = app.activityMgr.checkGiftRed(tab.type);
  }

  private countDown(): void {
    // Without a record or an end time the text stays empty.
    const end = this.record?.endTime;
    this.view.txt_time.text = end ? restOf(end, Sync.getTimeShortStr8) : '';
  }

  // The present that consecutive payments begin with.

  private get isFreeTaken(): boolean {
    return app.player.GetHdSimpleGiftBase(BASE_GIFT);
  }

  private showFree(): void {
    const { box_free } = this.view;
    const { isFreeTaken } = this;
    // The present belongs to the tab of consecutive payments alone, so it is also hidden while no
    // tab is selected.
    box_free.visible = this.record?.type === ACT_TYPE_TIAN_TIAN;
    box_free.gray = isFreeTaken;
    box_free.image_get.visible = box_free.txt_free.visible = !isFreeTaken;
    // Started only when it stands still: showFree runs on every change of tab and would otherwise
    // set the animation back to its beginning.
    if (isFreeTaken) box_free.ani1.stop();
    else if (!box_free.ani1.isPlaying) box_free.ani1.play(0, true);
    // The counter of the present is watched by this method and not by refresh, so the dots are
    // renewed here too.
    this.showDots();
  }

  private takeFree(): void {
    // Nothing is sent once the activity is no longer open, nor while no tab is selected.
    if (!this.record?.isOpen) return;
    if (this.isFreeTaken) app.showTip('已领取过奖励！~');
    else app.network.call_hd_simple_gift_base(BASE_GIFT);
  }
}

/** The tabs of each group, from the right. */
const types: Readonly<Record<number, readonly number[]>> = {
  [GiftsRewardPage.TYPE_LIMIT]: [
    ACT_TYPE_STAR_LIMIT_GIFT,
    ACT_TYPE_TUTOR_LIMIT_GIFT,
    ACT_TYPE_MOUNT_LIMIT_GIFT,
    ACT_TYPE_ZY_LIMIT_GIFT,
  ],
  [GiftsRewardPage.TYPE_RECHARGE]: [ACT_TYPE_TIAN_TIAN, ACT_TYPE_LEI_JI],
};

/** What the player has bought, paid and claimed. */
const counters = [
  'ActStarLimitLiBao',
  'ActTutorLimitLiBao',
  'ActZyLimitLiBao',
  'ActMountLimitLiBao',
  'ActTianTian',
  'ActTianTianFlag',
  'ActTianTianDay',
  'ActLeiJi',
  'ActLeiJiFlag',
] as const;
