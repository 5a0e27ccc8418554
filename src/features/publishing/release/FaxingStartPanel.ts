/*
 * Lets the player choose a record of the library and release it in the ordinary or the advanced
 * way. refresh rebuilds places from app.faxingMgr and calls show, which goes on through
 * showChannel and showDetails to showPrice. selectPos, type and price are the shared state: the
 * taps change the first two, the details are drawn from them, and the release buttons read them.
 * The panel sends requests but does not alter the library itself; the view follows when KU_CHANGED
 * arrives.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler, type PointerInput, tween } from '../../../engine';
import { extensionOf } from '../../../objects/company/extensionOf';
import { Help, scaleHelp } from '../../../objects/company/scaleHelp';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { UIColor } from '../../../ui/registry/UIColor';
import { isOpen } from '../../../ui/root/gates';
import { StaffMgr } from '../../staff/StaffMgr';
import { FaxingMgr } from '../FaxingMgr';
import type { LibraryRecord } from '../records';
import { recordTitle } from '../recordTitle';
import { ReleaseType, rateOf, rewardOf } from '../releaseRules';
import { FaxingUnlockCell, type LibraryPlace } from './FaxingUnlockCell';

const { BM_TYPE_FXB } = PlayerData;
const { ORDINARY, ADVANCED } = ReleaseType;
const { ui } = AssetPath;
/**
 * The values are part of the view's names, view_type_0 and view_type_1, so they cannot be
 * renumbered alone.
 */
const types = [ORDINARY, ADVANCED] as const;
const NAME_WIDTH = 20;
const REWARDS = 4;
/** The row of rewards: where it begins with all of them, and what each one that is missing moves it by. */
const ROW = { x: 113, half: 51 };
/** The parts of the details come one after the other, and then the button. */
const SLIDE = { ms: 250, step: 120 };
/**
 * The last of three parts starts at 2 * 120 = 240 ms and rests at 490, so the button, growing from
 * 610 to 810, comes after them.
 */
const GROW = { delay: 610, ms: 200 };

/** The library, and the two ways to release the record that is chosen there. */
export class FaxingStartPanel extends TabPanelBase<'FaXingBu1UI'> {
  /** The chosen place of the library. */
  selectPos = -1;
  private type: number = ORDINARY;
  private price = 0;
  /**
   * Indexed by selectPos and by the list alike; refresh replaces the whole array.
   */
  private places: readonly LibraryPlace[] = [];
  private cover!: RecordIcon;
  private rewards!: RewardRow;
  /**
   * Does nothing until the first slide, so stopMotion can be called at any time.
   */
  private endSlide = () => {};

  private get start() {
    return this.view.view_xf;
  }

  protected override onOpen(): void {
    const { scope, start: view } = this;
    view.visible = true;
    this.cover = new RecordIcon(view.view_cp);
    this.rewards = new RewardRow(view, 'grid_qm{0}', 0, REWARDS);
    // Icon and row are made anew at each opening, so the scope of that opening has to clear them.
    scope.add(() => {
      this.cover.clear();
      this.rewards.clear();
    });
    view.list.itemRender = FaxingUnlockCell;
    view.list.mouseHandler = Handler.create(this, this.onPlace);
    view.txt_count.text = `业务能力：${TextHelper.sampleNum(app.player.GetBuMenFight(BM_TYPE_FXB - 1))}`;
    // Comes before the taps are bound, as they read places and selectPos.
    this.refresh();
    scope.watch(app.player, ['Vip', 'JieQu'], this.refresh);
    scope.watch(app.player, 'Diamond', this.showPrice);
    scope.listen(app.faxingMgr.handel, FaxingMgr.KU_CHANGED, this.onLibrary);
    for (const type of types) scope.tap(view[`view_type_${type}`], this.choose, [type]);
    scope.tap(view.btn_start, this.release);
    scope.tap(view.btn_grade, this.releaseAdvanced);
    scope.tap(view.image_tip, this.showForce);
    scope.tap(view.box_go, this.record);
  }

  protected override onClose(): void {
    this.stopMotion();
    this.start.visible = false;
  }

  // The library.

  private refresh(): void {
    this.showGrade();
    this.places = readPlaces();
    const { length } = app.faxingMgr.record_kuList;
    // The first opening turns -1 into 0. Later the choice is kept while a record stands there:
    // with 3 records and position 2 chosen, releasing one leaves 2, and the choice moves to
    // position 1. An empty library leaves the position as it is.
    if (this.selectPos < 0 || this.selectPos >= this.places.length) this.selectPos = 0;
    else if (length > 0 && this.selectPos >= length) this.selectPos = length - 1;
    this.start.list.array = this.places;
    // show also puts the way of release back to ordinary, so a change of VIP level or district
    // does this too.
    this.show(this.selectPos);
  }

  private onLibrary(): void {
    // With the last record gone there is nothing to choose, and the page turns to the queue
    // without redrawing this tab.
    if (app.faxingMgr.record_kuList.length > 0) this.refresh();
    else this.showQueue();
  }

  private onPlace({ type }: PointerInput, position: number): void {
    // The list reports other pointer events here too. A click on the chosen place is dropped, so
    // it neither restarts the slide nor calls record again for an empty place.
    if (type !== EngineEvent.CLICK || position === this.selectPos) return;
    this.show(position);
    if (!this.places[position].record) this.record();
  }

  private show(position: number): void {
    const { start: view, places } = this;
    const { record } = places[position];
    // Position and type must be set before showChannel: showDetails finds the record through
    // chosen, which reads selectPos, and picks texts, rewards and button by type.
    this.selectPos = position;
    this.type = ORDINARY;
    view.list.selectedIndex = position;
    view.box_fx_detail.visible = !!record;
    view.box_btn.visible = !!record;
    view.box_non.visible = !record;
    this.moveIn();
    if (!record) return;
    view.txt_name.innerHTML = recordTitle(record.name, NAME_WIDTH);
    view.txt_sale.text = TextHelper.sampleNum(record.sale);
    view.image_grade.skin = getRecordQualitySkinByType(record.state);
    this.cover.setData(record.id, 0, record.gold_state === 1, false, record.compound_info);
    if (record.fx_temp) this.showChannel(record.fx_temp);
  }

  private moveIn(): void {
    const { box_act_0, box_act_1, box_act_2, box_btn } = this.start;
    // Ends the motion of the former choice first. It also sets the button to full size, so the
    // scale of 0 has to come after it.
    this.stopMotion();
    this.endSlide = slideInCells({ cells: [box_act_0, box_act_1, box_act_2] }, 0, SLIDE.step, SLIDE.ms);
    box_btn.scaleBoth(0);
    tween.to(box_btn, { scaleX: 1, scaleY: 1 }, GROW.ms, 'sineOut', undefined, GROW.delay);
  }

  private stopMotion(): void {
    this.endSlide();
    tween.clearAll(this.start.box_btn);
    // A tween cut off halfway would leave the button small, or at 0 and out of reach.
    this.start.box_btn.scaleBoth(1);
  }

  // The ways to release it.

  private get chosen(): LibraryRecord | undefined {
    return this.places[this.selectPos]?.record;
  }

  private showChannel({
    icon_1,
    name,
    high_name,
    enlarge,
    time,
  }: NonNullable<LibraryRecord['fx_temp']>): void {
    const { start: view } = this;
    for (const type of types) {
      const card = view[`view_type_${type}`];
      const isAdvanced = type === ADVANCED;
      card.image_icon.skin = `${ui}faxingbu/${icon_1}.png`;
      card.image_bg.skin = `${ui}faxingbu/tu_fx${isAdvanced ? 2 : ''}.png`;
      card.txt_name.text = isAdvanced ? high_name : name;
      card.txt_plus.visible = isAdvanced;
      // An enlarge of 50 gives 150 / 100 and reads as 1.5 times.
      card.txt_plus.text = `${(100 + enlarge) / 100}倍奖励`;
    }
    view.txt_xf_time.text = `宣发周期：${Math.ceil(time)}分钟`;
    this.showDetails();
  }

  private choose(type: number): void {
    if (type === this.type) return;
    this.type = type;
    this.showDetails();
  }

  private showDetails(): void {
    const { start: view, type, chosen } = this;
    // An empty place has no record, and a record may come without fx_temp; neither has anything to
    // compute.
    const channel = chosen?.fx_temp;
    if (!channel) return;
    const isAdvanced = type === ADVANCED;
    const reward = rewardOf(channel, type, chosen.sale, {
      rate: rateOf(extensionOf(BM_TYPE_FXB)),
      skill: app.staffMgr.getBuildSkillAddByType(BM_TYPE_FXB, StaffMgr.STAFF_SKILL_FX_CP),
      help: scaleHelp(app.player.GetCompanyScale(), Help.RELEASES),
    });
    view.txt_fa_desc.text = isAdvanced ? channel.high_describe : channel.describe;
    // reward is a flat list of item and count, so half its length is the number of cells. Two
    // rewards start the row at 113 + 51 * 2 = 215, four or more at 113.
    view.box_qm.x = ROW.x + ROW.half * (REWARDS - Math.min(reward.length / 2, REWARDS));
    this.rewards.update(reward.slice(0, 2 * REWARDS));
    // Cost is a pair of item and count. The price is set for both ways, but just the advanced one
    // checks it.
    this.price = channel.cost[1];
    this.showPrice();
    view.btn_start.visible = !isAdvanced;
    view.btn_grade.visible = isAdvanced;
    for (const one of types) view[`view_type_${one}`].image_sel.visible = one === type;
  }

  private showGrade(): void {
    const { image_state, label_state, label_award } = this.start;
    const grade = app.player.getBumenForceIdx(BM_TYPE_FXB);
    image_state.skin = `${ui}bumen_tips/tu_dian2.png`;
    label_state.text = app.player.getBumenForceStr(BM_TYPE_FXB, grade);
    label_state.color = UIColor.COLOR_GRADES[grade];
    label_award.text = `+${TextHelper.sampleNum(app.player.getBumenForceAward(BM_TYPE_FXB, grade))}`;
  }

  private showPrice(): void {
    const { txt_num } = this.start;
    txt_num.text = this.price;
    txt_num.color = app.player.GetDiamond() >= this.price ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private release(): void {
    const { chosen } = this;
    // index is the place on the server, which can differ from the position in the list: the second
    // record shown may have index 4.
    if (chosen && this.hasRoom()) app.network.call_faxing_start(chosen.index, 0, ORDINARY);
  }

  private releaseAdvanced(): void {
    const { chosen } = this;
    if (!chosen || !this.hasRoom()) return;
    // Room is checked before money, so a player with a full queue is sent there and not asked for
    // diamonds.
    if (app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.price]))
      app.network.call_faxing_start(chosen.index, 0, ADVANCED);
  }

  /** Whether another release can wait, and what it may bring has room too. */
  private hasRoom(): boolean {
    // With a limit of 6, four releases in the queue and two with rewards to take leave no room.
    // This test comes first; the one for trips matters just while their system is open.
    const { faxingMgr, uiRoot, pubrelMgr } = app;
    // What has ended keeps its place until its reward is taken.
    if (faxingMgr.recordList.length + faxingMgr.can_getList.length >= faxingMgr.max_num) {
      app.showTip('发行队列已经满了~');
      this.showQueue();
      return false;
    }
    if (!isOpen(SystemId.SYS_GONGGUAN_DT) || !pubrelMgr.isReachTopTravelInvest()) return true;
    uiRoot.alert(
      '艺人动态存储已满，完成艺人动态才能继续发行唱片，是否前往处理？',
      () => void uiRoot.general.open(PageId.PUBLIC_RELATION_TRAVELINVEST),
      '确 定',
    );
    // Agreeing to the alert opens the other page but does not resume the release; the button has
    // to be pressed again.
    return false;
  }

  private showForce(): void {
    app.open(PageId.FAXING_FORCE_TIP_PAGE, BM_TYPE_FXB);
  }

  private record(): void {
    app.musicMgr.updateMusicProcess();
  }

  private showQueue(): void {
    // 1 is TYPE_TWO of FaxingMainPage. That page imports this panel, so importing it here would
    // make a circle.
    app.uiRoot.general.getPage(PageId.FAXING_MAIN)?.selectTabOut(1);
  }
}

/** All places of the library. The records stand in the first ones, wherever the server keeps them. */
function readPlaces(): LibraryPlace[] {
  const { record_kuList, MAX_KU, faXingCount } = app.faxingMgr;
  // Always MAX_KU entries, so each position the list can report exists, with record undefined
  // behind the last record.
  return Array.from({ length: MAX_KU }, (_, i) => ({
    position: i + 1,
    isUnlocked: i < faXingCount,
    vip: TemplateStore.data.tb_vip?.find(({ bb_changpian }) => bb_changpian > i)?.id ?? 0,
    record: record_kuList[i],
    isNext: i === record_kuList.length,
  }));
}
