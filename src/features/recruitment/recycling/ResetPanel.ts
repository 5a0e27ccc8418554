import { app } from '../../../core/base/app';
import { EngineEvent, Handler, timer, tween } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { UIColor } from '../../../ui/registry/UIColor';
import type { StarData } from '../../artists/StarData';
import { affordable } from '../../items/affordable';
import { askToDismiss } from '../../staff/askToDismiss';
import type { StaffMember } from '../../staff/StaffMember';
import { StaffSpineEffect } from '../../staff/widgets/StaffSpineEffect';
import type { Tutor } from '../../tutors/Tutor';
import { ResetStaffCell, ResetStarCell, ResetTutorCell } from './ResetCells';
import {
  artistRefund,
  artistsFor,
  type Candidate,
  feeOf,
  Kind,
  qualityOf,
  refundOfStaff,
  staffFee,
  staffFor,
  texts,
  tutorsFor,
} from './resetKinds';

const KINDS = [Kind.ARTIST, Kind.TUTOR, Kind.STAFF];
const SLIDE = 200;
const RISE = 60;
const [BREATH, FADE] = [2500, 1000];
const [PREVIEW, RESET] = [0, 1];
const STAFF_FIGURE = { x: -130, y: -345, scale: 1.4 };
/** Where nobody is left to begin anew, others can be found. */
const BEHIND = [
  PageId.STAR_MAIN_PAGE,
  PageId.STAR_INFO_PAGE,
  PageId.RECYCLE_MAIN_PAGE,
  PageId.TUTOR_LIST_PAGE,
  PageId.TUTOR_INFO_PAGE,
];

/** Whom the player has chosen. */
interface Chosen {
  readonly kind: number;
  readonly id: number;
  /** As [item, count]. */
  readonly fee: readonly number[];
}

/** Lets an artist, a tutor or one of the staff begin anew, and gives back what has gone into him. */
export class ResetPanel extends TabPanelBase<'HuiShouUI'> {
  private kind: number = Kind.ARTIST;
  private quality = 0;
  private chosen: Chosen | undefined;
  private refund: RewardRow | undefined;
  private artist: ArtistFigure | undefined;
  private worker: StaffSpineEffect | undefined;
  /** Only what was asked for here counts as done. */
  private readonly resetting = this.scope.asking<Chosen>();

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_trans.visible = true;
    view.box_item.visible = false;
    view.box_empty.label_tips2.visible = false;
    this.refund = new RewardRow(view, 'view_star_trans_cost_{0}', 0, 7, true);
    scope.add(() => this.refund?.clear());
    view.list_trans_star.itemRender = ResetStarCell;
    view.list_trans_tutor.itemRender = ResetTutorCell;
    view.list_trans_staff.itemRender = ResetStaffCell;
    scope.tap(view.view_trans_star_0, this.openChoice);
    scope.tap(view.btn_star_trans, this.openChoice);
    scope.tap(view.btn_reset, this.reset);
    scope.tap(view.box_showing_sel_touch, this.closeChoice);
    scope.tap(view.box_empty.label_chat, this.findOthers);
    for (const tabs of this.qualityTabs) tabs.selectHandler = Handler.create(this, this.filter);
    scope.result('OPRATE_RECYCLE', this.onResult);
    scope.watch(app.objectMgr.mainPlayerData, 'Diamond', this.showFee);
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.onArtists);
    scope.listen(app.tutorMgr, EngineEvent.CHANGE, this.showDots);
    scope.listen(app.staffMgr, EngineEvent.CHANGE, this.onStaff);
    this.quality = 0;
    view.tab_trans.selectedIndex = Kind.ARTIST;
    view.tab_trans.selectHandler = Handler.create(this, this.changeKind);
    this.changeKind(Kind.ARTIST);
    this.showDots();
    timer.loop(BREATH, this, this.breathe);
  }

  protected override onClose(): void {
    const { view } = this;
    view.tab_trans.selectHandler = undefined;
    for (const tabs of this.qualityTabs) tabs.selectHandler = undefined;
    for (const list of this.lists) list.array = [];
    for (const part of [view.box_trans_star_sel, view.box_star_info, view.box_trans_star_tip])
      tween.clearAll(part);
    this.clearFigures();
    this.chosen = undefined;
    view.box_star_info.y = 0;
    view.box_trans.visible = false;
  }

  /** Shows a kind, as whoever opens the window asks for it. */
  select(kind: number): void {
    if (kind < 0) return;
    if (this.view.tab_trans.selectedIndex === kind) this.changeKind(kind);
    else this.view.tab_trans.selectedIndex = kind;
  }

  private get lists() {
    const { view } = this;
    return [view.list_trans_star, view.list_trans_tutor, view.list_trans_staff];
  }
  private get qualityTabs() {
    const { view } = this;
    return [view.tab_star_quality, view.tb_totur_quality, view.tb_staff_quality];
  }

  // What is shown.

  private changeKind(kind: number): void {
    const { view } = this;
    const { name } = texts[kind];
    this.kind = kind;
    for (const i of KINDS) this.lists[i].visible = this.qualityTabs[i].visible = i === kind;
    view.view_trans_star_0.box_star.visible = kind !== Kind.TUTOR;
    view.view_trans_star_0.box_tutor.visible = kind === Kind.TUTOR;
    view.box_empty.label_tips1.text = `暂无${name}`;
    view.btn_star_trans.label = `选择${name}`;
    this.clearSlot();
    view.box_trans_star_sel.visible = false;
    view.box_star_info.y = 0;
  }

  private clearSlot(): void {
    const { view, kind } = this;
    const { name, hint } = texts[kind];
    const slot = view.view_trans_star_0;
    this.chosen = undefined;
    this.clearFigures();
    slot.image_add.visible = slot.image_add_tutor.visible = true;
    slot.image_tutor.skin = `${AssetPath.icon}daoshi_0.png`;
    view.box_trans_star_tip.visible = true;
    view.box_trans_star_cost.visible = view.box_showing_sel_touch.visible = false;
    view.label_trans_star_tip0.text = `请先添加${name}`;
    view.label_trans_star_tip1.text = hint;
    view.label_sel_star_tip.text = `选择${name}进行重置`;
  }

  private clearFigures(): void {
    this.artist?.destroy();
    this.worker?.destroy();
    this.artist = undefined;
    this.worker = undefined;
  }

  private showDots(): void {
    const { view } = this;
    view.image_trans_red_0.visible = app.recycleMgr.checkStarReset();
    view.image_trans_red_1.visible = app.recycleMgr.checkTutorReset();
    view.image_trans_red_2.visible = app.recycleMgr.checkStaffReset();
  }

  private showRefund(list: readonly number[]): void {
    const { view } = this;
    view.box_trans_star_tip.visible = false;
    view.box_trans_star_cost.visible = true;
    this.refund?.update(list);
  }

  private showFee(): void {
    const { chosen, view } = this;
    const fee = chosen?.fee ?? [];
    view.label_price.text = fee.length > 0 ? `${fee[1]}` : '';
    view.label_price.color = affordable(fee) ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private breathe(): void {
    const { box_trans_star_tip: tip } = this.view;
    tween.to(tip, { alpha: 0.5 }, FADE, 'sineInOut', () => tween.to(tip, { alpha: 1 }, FADE, 'sineInOut'));
  }

  // Choosing somebody.

  private openChoice(): void {
    const { view } = this;
    const { box_trans_star_sel: sheet, box_star_info: info } = view;
    if (sheet.visible) return;
    const tabs = this.qualityTabs[this.kind];
    view.box_showing_sel_touch.visible = sheet.visible = true;
    tween.clearAll(sheet);
    const { y } = sheet;
    sheet.y = y + sheet.height;
    tween.to(sheet, { y }, SLIDE, 'sineOut');
    tween.to(info, { y: -RISE }, SLIDE);
    if (tabs.selectedIndex === 0) this.filter(0);
    else tabs.selectedIndex = 0;
  }

  private closeChoice(): void {
    const { view } = this;
    const { box_trans_star_sel: sheet, box_star_info: info } = view;
    view.box_showing_sel_touch.visible = false;
    tween.to(info, { y: 0 }, SLIDE);
    sheet.visible = false;
  }

  private filter(tab: number): void {
    this.quality = qualityOf(this.kind, tab);
    this.showCandidates();
    this.lists[this.kind].scrollTo(0);
  }

  private showCandidates(): void {
    const { kind, quality } = this;
    const people: readonly Candidate[] = [
      () => artistsFor(quality, this.chosen?.id ?? 0),
      () => tutorsFor(quality),
      () => staffFor(quality),
    ][kind]();
    this.lists[kind].array = people.map((person) => ({
      person,
      choose: (one: Candidate) => this.choose(one),
    }));
    this.view.box_empty.visible = people.length === 0;
  }

  private choose(person: Candidate): void {
    this.closeChoice();
    this.clearSlot();
    if (this.kind === Kind.ARTIST) this.chooseArtist(person as StarData);
    else if (this.kind === Kind.TUTOR) this.chooseTutor(person as Tutor);
    else this.chooseStaff(person as StaffMember);
    this.showFee();
  }

  private chooseArtist(star: StarData): void {
    const { view_trans_star_0: slot } = this.view;
    slot.image_add.visible = false;
    this.artist = slot.image_avacom.addChild(new ArtistFigure());
    this.artist.loadSkeleton(star.starId, 0, 0);
    this.chosen = { kind: Kind.ARTIST, id: star.starId, fee: feeOf(star.starTemp!.quality) };
    this.showRefund(artistRefund(star));
    app.itemMgr.checkItemCount(this.chosen.fee);
  }

  private chooseTutor(tutor: Tutor): void {
    const { view_trans_star_0: slot } = this.view;
    slot.image_add_tutor.visible = false;
    slot.image_tutor.skin = `${AssetPath.icon}${tutor.temp?.icon}.png`;
    this.chosen = { kind: Kind.TUTOR, id: tutor.id, fee: feeOf(tutor.quality) };
    // The server knows what he has learned with.
    app.network.call_tutor_recycle(tutor.id, PREVIEW);
    app.itemMgr.checkItemCount(this.chosen.fee);
  }

  private chooseStaff(staff: StaffMember): void {
    const { view_trans_star_0: slot } = this.view;
    slot.image_add.visible = false;
    this.worker = new StaffSpineEffect();
    this.worker.standIn(
      slot.image_avacom,
      STAFF_FIGURE.x,
      STAFF_FIGURE.y,
      staff.temp?.asset ?? '',
      STAFF_FIGURE.scale,
    );
    this.chosen = { kind: Kind.STAFF, id: staff.tempID, fee: staffFee(staff) };
    this.showRefund(refundOfStaff(staff));
  }

  private findOthers(): void {
    const { general } = app.uiRoot;
    const { kind } = this;
    if (kind !== Kind.ARTIST && !app.guideMgr.getSysopen(SystemId.SYS_DSTX)) return;
    for (const page of BEHIND) general.close(page);
    general.open<number>(kind === Kind.ARTIST ? PageId.SELECT_CARD : PageId.SELECT_TUTOR_PAGE);
  }

  // Beginning anew.

  private reset(): void {
    const { chosen } = this;
    if (!chosen || this.resetting.isWaiting || !app.itemMgr.checkItemCount(chosen.fee)) return;
    const { kind, id } = chosen;
    const { network, staffMgr } = app;
    if (kind === Kind.ARTIST) this.resetting.ask(chosen, () => network.call_star_transter(id, id));
    else if (kind === Kind.TUTOR) this.resetting.ask(chosen, () => network.call_tutor_recycle(id, RESET));
    else
      askToDismiss(staffMgr.getStaffByIndex(id - 1), null, () => {
        if (this.chosen === chosen) this.resetting.ask(chosen, () => network.call_staff_dismissal(id));
      });
  }

  private onResult({ name, rewards, text }: OperationResult): void {
    if (name === 'OPRATE_RECYCLE_TUTOR_RECYCLE') {
      // It may come when the player has gone on to somebody else.
      if (text && this.kind === Kind.TUTOR && this.chosen) this.showRefund(rewards);
    } else if (name === 'OPRATE_RECYCLE_STAR_TRANSTER_SUCCESS')
      this.finish(Kind.ARTIST, '明星重置成功', rewards);
    else if (name === 'OPRATE_RECYCLE_TUTOR_RECYCLE_SUCCESS')
      this.finish(Kind.TUTOR, '导师重置成功', rewards);
    else if (name === 'OPRATE_RECYCLE_CAILIAO_TRANSTER_SUCCESS') app.showTip('材料转化成功');
  }

  private finish(kind: number, tip: string, rewards: readonly number[]): void {
    this.resetting.answered();
    app.showTip(tip);
    if (this.kind === kind) this.clearSlot();
    if (rewards.length > 0) app.uiRoot.topUnder.showReward(rewards);
    this.showDots();
  }

  private onArtists(): void {
    if (this.kind === Kind.ARTIST) this.showCandidates();
    this.showDots();
  }

  /** The staff changes for many reasons; this one asked for it. */
  private onStaff(): void {
    const isDone = ({ kind, id }: Chosen) =>
      kind === Kind.STAFF && !app.staffMgr.getStaffByIndex(id - 1)?.isActive;
    if (this.resetting.answered(isDone)) {
      if (this.kind === Kind.STAFF) this.clearSlot();
      app.showTip('员工重置成功');
    }
    this.showDots();
  }
}
