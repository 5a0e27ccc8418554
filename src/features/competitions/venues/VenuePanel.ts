/*
 * Shows up to ten venues of one map and a strip of numbers to change the map. `select_index` is
 * the shared state: the cells compare themselves with it, `refreshData` asks the server for that
 * map, and `updataChangGuan` accepts only answers that belong to it. An accepted answer replaces
 * `venues`, refills the places and starts their entrance one after another. The position of a
 * venue in `venues` is also the number of its place, which taps and the guide rely on. The rest
 * keeps the day's count of shows, the gift and the guild's bonus up to date.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, type Node, timer, tween, type ViewOf } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { isMe } from '../../../objects/player/isMe';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Sequence } from '../../../ui/page/Sequence';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { BuyTimes } from '../../../ui/popups/purchase/buyTypes';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { isGuided } from '../../../ui/root/gates';
import { openPage } from '../../../ui/root/openPage';
import { GroupMgr } from '../../guild/GroupMgr';
import { PvpMgr } from '../PvpMgr';
import { addText, type Venue, venuePicture, venueRow } from './Venue';
import { VenueMapNumberCell } from './VenueMapNumberCell';

/**
 * The numbers of the places, matching the view's `cg_0` to `cg_9`.
 */
const PLACES = Array.from({ length: 10 }, (_, i) => i);
const RISE = { delay: 100, step: 50, ms: 200 };
/** So many numbers of maps are seen at once; when the game itself shows a map, one less. */
const STRIP = 6;
const TIP = { ms: 200, shown: 2000 };
const PAUSE = 100;
/** The map on which a newcomer finds a free venue, counted from 0. */
const FIRST_SHOW = 29;
const GIFT = 1;
const RANKING = 3;
/** Larger venues are counted apart. */
const LARGE = 7;
/** Only venues that add exactly this, in tenths of a per cent, tell it on the map. */
const TOLD_ADD = 100;

const green = (percent: number) => HtmlUtil.addHtmlColor(`${percent}%`, UIColor.COLOR_GREEN);

/** The venues of one map, and the way to all others. */
export class VenuePanel extends TabPanelBase<'ShangYeYanChuUI'> {
  /** The map that is shown, counted from 0. */
  select_index = 0;
  private venues: readonly Venue[] = [];
  /**
   * Until `timer.elapsed` reaches this value, taps on the buttons are ignored.
   */
  private nextTap = 0;
  /**
   * The entrance that is under way, kept so that a new answer or closing can cancel it.
   */
  private rising: Sequence | undefined;

  private get mapCount(): number {
    return TemplateStore.data.tb_business_map.length;
  }

  private place(i: number) {
    return this.view[`cg_${i}`];
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_venue.visible = true;
    view.box_tip.visible = view.box_name.visible = false;
    for (const i of PLACES) {
      this.place(i).visible = false;
      // Binds the number of the place and not a venue, because the venues change with each
      // accepted answer while the binding stays.
      scope.tap(this.place(i), this.onChangGuanClick, [i]);
    }
    // The handlers are bound before `refreshData` asks at the end, so the answer finds its
    // receiver.
    scope.receive(Protocol.MSG_BUSINESS_QUERY, this.updataChangGuan);
    scope.watch(app.player, ['BusinessFightCount', 'BusinessFightBuyCount'], this.updataCount);
    scope.watch(app.player, 'PlayerBit', this.updateTimesReward);
    scope.listen(app.pvpMgr.handel, PvpMgr.UPDATA_HOT, this.refreshData);
    scope.listen(app.pvpMgr.handel, PvpMgr.UPDATA_GOTO, this.gotoMap);
    this.addButtons();
    // Set before `showMaps` and `refreshData`, which both start from this index. With fewer than
    // 30 maps the last one is taken.
    if (isGuided(GuideId.QUEST_SHANGYEYANCHU)) this.select_index = Math.min(FIRST_SHOW, this.mapCount - 1);
    this.updataCount();
    this.showMaps();
    this.refreshData();
  }

  protected override onClose(): void {
    const { view } = this;
    // Without this, places could still be made visible and grow after the panel has closed.
    this.stopRising();
    tween.clearAll(view.box_tip);
    view.box_venue.visible = false;
  }

  private addButtons(): void {
    const { view, scope } = this;
    const buttons = [
      [view.btn_pre, () => this.turn(-1)],
      [view.btn_next, () => this.turn(1)],
      [view.btn_my, () => openPage(PageId.SHANGYEYANCHU_MY_VENUE)],
      [view.btn_quick, () => openPage(PageId.SHANGYEYANCHU_QUICK)],
      [view.btn_gift, () => app.open(PageId.SMALL_GAME_TIMES_REWARD, GIFT)],
      [view.btn_rank, () => app.open(PageId.COMMON_RANK_PAGE, RANKING)],
      [view.btn_buy, () => app.open(PageId.TONGYONG_BUY_TIMES, BuyTimes.TYPE_SYYC)],
      [view.btn_add, () => this.showTip()],
    ] as const;
    for (const [button, act] of buttons) scope.tap(button, this.onButton, [act]);
  }

  private onButton(act: () => unknown): void {
    // The pause is shared by the buttons: after a tap at 5000, another one on any of them does
    // nothing before 5100.
    if (timer.elapsed < this.nextTap) return;
    this.nextTap = timer.elapsed + PAUSE;
    act();
  }

  // The maps.

  private showMaps(): void {
    const { list_map } = this.view;
    list_map.itemRender = VenueMapNumberCell;
    list_map.selectEnable = false;
    // Ids count from 1, while `select_index` counts from 0. Each row carries the panel, so that
    // its cell can compare itself and call back.
    list_map.array = Array.from({ length: this.mapCount }, (_, i) => ({ id: i + 1, panel: this }));
    this.scope.listen(list_map, EngineEvent.CHANGE, this.showArrows);
    // Stops early enough to fill the strip at the end: with 40 maps it never scrolls beyond 35,
    // even if map 38 is shown.
    list_map.scrollTo(Math.min(this.select_index, this.mapCount - STRIP + 1));
    this.showArrows();
  }

  private showArrows(): void {
    const { list_map, btn_pre, btn_next } = this.view;
    // An arrow disappears when there is nothing left to scroll to on its side.
    btn_pre.visible = list_map.scrollValue > 0;
    btn_next.visible = list_map.scrollValue < list_map.maxScroll;
  }

  private turn(by: 1 | -1): void {
    const { list_map } = this.view;
    // Moves by a full strip and is then limited. With 40 maps, 30 + 6 = 36 becomes 34, and 0 − 6
    // becomes 0. Only the strip moves; the map shown stays the same.
    const first = list_map.startIndex + by * STRIP;
    list_map.tweenTo(Math.max(Math.min(first, this.mapCount - STRIP), 0));
  }

  /** Goes to a map, counted from 0. */
  updataSelect(index: number): void {
    // A tap on the number of the map that is shown sends no new request.
    if (index === this.select_index) return;
    // Must come first: the refreshed cells find their mark by this index, and the request is made
    // from it.
    this.select_index = index;
    this.view.list_map.refresh();
    this.refreshData();
  }

  /** Asks for the venues again. */
  refreshData(): void {
    // The server counts maps from 1.
    app.network.call_business_query(this.select_index + 1, '');
  }

  /** Goes to the map of a venue. */
  gotoMap(id: number): void {
    // A venue without a row gives −1 and is ignored; a `map_id` of 12 gives index 11.
    const map = (venueRow({ id })?.map_id ?? 0) - 1;
    if (map < 0 || map === this.select_index) return;
    this.updataSelect(map);
    this.view.list_map.tweenTo(Math.min(map, this.mapCount - STRIP + 1));
  }

  // Its venues.

  private updataChangGuan(_: number, { type, data }: MessageRecord<'business_query'>): void {
    // An empty answer names no map, so it is dropped as well and the former venues stay.
    const venues = readList<Venue>(data);
    // Whoever looks through the maps quickly still gets the answers for those that he has left.
    if (venues.length === 0 || venueRow(venues[0])?.map_id !== this.select_index + 1) return;
    const { view } = this;
    this.venues = venues;
    // Has to happen before the places are refilled. Steps left over from the former entrance could
    // otherwise show a place for which the new map has no venue.
    this.stopRising();
    for (const i of PLACES) {
      this.place(i).visible = false;
      if (venues[i]) this.singleChangGuan(this.place(i), venues[i]);
    }
    // Place 0 gets the time 100 and place 3 gets 100 + 3 × 50 = 250, so they appear one after
    // another.
    this.rising = this.scope.play(
      PLACES.filter((i) => venues[i]).map((i) => [
        RISE.delay + RISE.step * i,
        () => this.rise(this.place(i)),
      ]),
    );
    const map = TemplateStore.getBusiness_mapTempById(this.select_index + 1);
    view.box_name.visible = true;
    view.txt_map.text = map?.map_name ?? '没模板';
    if (map) view.image_bg.skin = `${AssetPath.ui}shangyeyanchu1/${map.map_asset}.jpg`;
    // `type` carries a bonus in tenths of a per cent here: 125 becomes 12, to which the player's
    // own bonus in whole per cent is added.
    const add = Math.floor(type / 10) + app.pvpMgr.syycAdd;
    view.txt_add.innerHTML = `收益加成：${green(add)}`;
    this.updataTips();
  }

  /** Grows from its middle. */
  private rise(place: Node): void {
    place.visible = true;
    // Visible but without size at first, so the place does not flash at full size before it grows.
    place.scaleBoth(0);
    tween.to(place, { scaleX: 1, scaleY: 1 }, RISE.ms, 'sineOut');
  }

  private stopRising(): void {
    this.rising?.cancel();
    for (const i of PLACES) {
      tween.clearAll(this.place(i));
      // Clearing a tween leaves the place at whatever size it had reached, so the full size is set
      // again.
      this.place(i).scaleBoth(1);
    }
  }

  private singleChangGuan(place: ViewOf<'ShangYeYanChuUI'>['cg_0'], venue: Venue): void {
    const row = venueRow(venue);
    if (!row) return;
    const { own_guid, own_name, jituan_guid, jituan_name } = venue;
    const isOwn = isMe(own_guid);
    place.image_icon.skin = venuePicture(row);
    // With the required 100, `addText` gives "+10%". For other values the text is filled too but
    // stays hidden with its box.
    place.box_add.visible = row.add_award === TOLD_ADD;
    place.txt_add.text = addText(row.add_award);
    // Picture 2 is for a venue that somebody holds, picture 1 for a free one.
    place.image_state.skin = `${AssetPath.ui}shangyeyanchu1/tu_yc${own_guid ? 2 : 1}.png`;
    place.txt_group.visible = own_guid !== '';
    place.txt_group.text = jituan_guid ? GroupMgr.getGroupName(jituan_name) : '暂未加入商会';
    place.txt_name.text = own_guid ? TextHelper.getPlayerName(own_name) : `${row.name} ${row.lv}`;
    place.txt_name.color = isOwn ? UIColor.COLOR_GREEN : UIColor.COLOR_WHITE;
  }

  private isOfGuild({ jituan_guid }: Venue): boolean {
    const guild = app.player.GetJiTuanGuid();
    // A player without a guild has "", and so may a venue. Without the first test he would count
    // as a member of the same guild there.
    return guild !== '' && jituan_guid === guild;
  }

  /** Whether the player can fight for a venue. */
  private isFoe(venue: Venue): boolean {
    // A venue of his own guild is never a foe, nor is his own one. A free venue is, unless it
    // carries his guild.
    return !this.isOfGuild(venue) && (venue.own_guid === '' || venue.own_guid !== app.player.getGuid());
  }

  /** A venue for his first show, one without a holder if there is any. */
  get freePlace(): Node | undefined {
    const { venues } = this;
    // Takes the first venue without a holder, else the first that he can fight for.
    const venue = venues.find(({ own_guid }) => own_guid === '') ?? venues.find((one) => this.isFoe(one));
    // Undefined if no venue fits or none are loaded yet.
    return venue && this.place(venues.indexOf(venue));
  }

  private onChangGuanClick(i: number): void {
    const venue = this.venues[i];
    if (!venue) return;
    const { general } = app.uiRoot;
    // His own venue and those of his guild open the details, the others the page for the fight.
    if (!this.isFoe(venue)) {
      const entry = { info: JSON.stringify(venue), info_flag: 1, is_limit: 0, index: i, type: 0 } as const;
      app.open(PageId.SHANGYEYANCHU_XQ, entry, 0);
    } else general.open(PageId.SHANGYEYANCHU_ZD_PAGE, (page) => page.setData(venue, 0), null, this.view);
  }

  // What the guild adds to the income.

  private updataTips(): void {
    const ofGuild = this.venues.filter((venue) => this.isOfGuild(venue)).map((venue) => venueRow(venue)!);
    // Sums one class in tenths of a per cent and divides at the end: two large venues that add 100
    // and 50 give 15. A level of 7 is already large.
    const sum = (isLarge: boolean) =>
      ofGuild
        .filter(({ level }) => level >= LARGE === isLarge)
        .reduce((all, { add_award }) => all + add_award, 0) / 10;
    const [large, small] = [sum(true), sum(false)];
    this.view.txt_tip.innerHTML = [
      ['同商会成员场馆：{0}', large + small],
      ['高级场馆加成：{0}', large],
      ['普通场馆加成：{0}', small],
      ['月卡加成：{0}', app.pvpMgr.syycAdd],
    ]
      .map(([text, percent]) => StringUtil.substitute(text as string, green(percent as number)))
      .join('<br>');
  }

  private showTip(): void {
    const { box_tip } = this.view;
    // Further taps while the tip is seen are ignored, so a second timer cannot be started that
    // would hide a later tip too soon.
    if (box_tip.visible) return;
    box_tip.visible = true;
    box_tip.scaleBoth(0);
    tween.to(box_tip, { scaleX: 1, scaleY: 1 }, TIP.ms);
    this.scope.play([[TIP.shown, () => this.hideTip()]]);
  }

  private hideTip(): void {
    this.view.box_tip.visible = false;
  }

  // Shows of the day, and the gift for many of them.

  private updataCount(): void {
    const { total, left } = app.pvpMgr.syycChances;
    this.view.txt_count.text = `剩余演出次数：${left}/${total}`;
    // The progress of the gift uses the same count of shows, so it is redrawn along with it.
    this.updateTimesReward();
  }

  private updateTimesReward(): void {
    const { view } = this;
    // If the row of the configuration is missing, one show counts as the goal.
    const needed = TemplateStore.getBusiness_fight_configTempById(1)?.times_num ?? 1;
    view.txt_gift.text = `进度${app.player.GetBusinessFightCount()}/${needed}`;
    // Also redrawn through the watch on `PlayerBit`, which calls this method without a change in
    // the number of shows.
    view.image_red.visible = app.pvpMgr.isSyycGiftDue;
  }
}
