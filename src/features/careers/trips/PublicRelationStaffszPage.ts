/*
 * Lets the player pick one staff member for the first waiting trip, estimates what the trip will
 * bring, and ends it with that choice. choose opens the staff page, and the answer comes back as
 * an event to onStaff. After each choice refresh redraws the page from the helper's id. The
 * figures are for display: confirm sends the id, not the estimate.
 */
import { app } from '../../../core/app';
import { whole } from '../../../core/math/rounding';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer, tween } from '../../../engine';
import { PolicyKind } from '../../../objects/company/policyKinds';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { errandAbility, ownSkill } from '../../staff/errands';
import type { StaffMember } from '../../staff/StaffMember';
import { StaffMgr } from '../../staff/StaffMgr';
import { STAFF_SELECT, staffChoice } from '../../staff/staffChoice';
import { pveStaffList, type StaffChoice, StaffTask } from '../../staff/staffRows';
import { CERTIFICATE } from '../titles/titles';
import { fansFrom, fillFactor, helpOf, luck, type TripRow, tripRow } from './trips';

const REWARDS = 2;
/**
 * Used both as the wait before the hint and as the length of its animation.
 */
const HINT = 250;

/** Somebody of the staff can help the artists on their trip. */
export class PublicRelationStaffszPage extends PageBase {
  override readonly viewName = 'YiRenDongTai_SJ2UI';
  protected override _asset = [`${AssetPath.atlas_ui}yirendongtai.atlas`];
  /**
   * The id of the chosen staff member; 0 stands for nobody.
   */
  private helper = 0;
  /**
   * The listener lives as long as the page, so this flag limits it to choices made after choose
   * has opened the staff page.
   */
  private isChoosing = false;
  private rewards!: RewardRow;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.label_tips.text = '点击上阵员工';
    // Has to exist before refresh runs, because showEstimate updates it.
    this.rewards = new RewardRow(view, 'view_reward_{0}', 0, REWARDS);
    scope.add(() => this.rewards.clear());
    scope.tap(view.btn_sure, this.confirm);
    scope.tap(view.view_head, this.choose);
    scope.listen(staffChoice, STAFF_SELECT, this.onStaff);
    this.refresh();
  }

  private choose(): void {
    this.isChoosing = true;
    app.uiRoot.general.open(
      PageId.PVE_STAFF_EDIT,
      (page) => page.setData(null, StaffTask.TRIP, [], true),
      () => {
        this.isChoosing = false;
      },
    );
  }

  private onStaff(choice: string): void {
    if (!this.isChoosing) return;
    // The choice is a list, of which the first id counts. An empty list gives 0 and so takes the
    // helper away.
    this.helper = readList<number>(choice)[0] || 0;
    this.refresh();
  }

  private refresh(): void {
    const { view, helper } = this;
    const row = TemplateStore.getStaffTempById(helper);
    const isChosen = helper > 0;
    view.view_head.image_mask.visible = false;
    view.view_head.img_head.skin = row ? `${AssetPath.icon}${row.head}.png` : '';
    view.image_add.visible = !isChosen;
    view.lab_tip.visible = !!row;
    // Jump entries are not staff choices and are dropped before pick.staff is read.
    const staff = pveStaffList(0, StaffTask.TRIP, [], false).filter(
      (pick): pick is StaffChoice => !('isJump' in pick),
    );
    view.box_staff.visible = staff.some((pick) => pick.staff.action > 0);
    view.box_no.visible = !view.box_staff.visible;
    view.box_effect.visible = isChosen;
    view.image_tips.visible = false;
    // A pending hint is dropped first, so choosing somebody within the 250 milliseconds keeps it
    // from popping up.
    timer.clear(this, this.hint);
    if (!isChosen) timer.once(HINT, this, this.hint);
    this.showEstimate(staff.find((pick) => pick.staff.id === helper)?.staff);
  }

  private hint(): void {
    const { image_tips } = this.view;
    image_tips.visible = true;
    // The tween grows the hint to full size, so it has to start from nothing each time.
    image_tips.scaleBoth(0);
    tween.to(image_tips, { scaleX: 1, scaleY: 1 }, HINT, 'backOut');
  }

  private showEstimate(chosen: StaffMember | undefined): void {
    const { view } = this;
    const { pubrelMgr } = app;
    const scale = app.player.GetCompanyScale();
    const [trip] = pubrelMgr.travelData;
    const row = tripRow(trip);
    // Without a trip, its template row or a template for the company's scale, the figures already
    // on the page stay as they are.
    if (!trip || !row || !TemplateStore.getQiye_zongheTempById(scale)) return;
    const artists = trip.star_list.filter((id) => id > 0);
    // Without a helper the ability and the skill count as 0, so the estimate then shows what the
    // trip brings unaided.
    const [grade, help] = helpOf(chosen ? errandAbility(chosen, PlayerData.BM_TYPE_GGB) : 0, scale);
    const skill = chosen ? ownSkill(chosen, StaffMgr.STAFF_SKILL_PQ_FS) : 0;
    // The policy and the skill are percentages that are added before they multiply: 10 and 5 make
    // 1.15, not 1.1 * 1.05.
    const more = 1 + (app.qiyeMgr.getPolicyAdd(PolicyKind.FANS) + skill) / 100;
    const fill = fillFactor(artists.length, row.star_num);
    // luck() is called for each artist separately, not once for the trip.
    const fans = artists.reduce((sum, id) => sum + fansFrom(row, scale, id, fill, help, more, luck()), 0);
    view.img_effect.skin = `${AssetPath.ui}yirendongtai/tu_xg${grade + 1}.png`;
    view.lab_fans.text = TextHelper.sampleNum(fans);
    // One artist below the fan limit is enough to show the fans. Otherwise lab_max_fans takes
    // their place.
    view.box_fans.visible = artists.some((id) => !pubrelMgr.isAtFansTop(id));
    view.lab_max_fans.visible = !view.box_fans.visible;
    const reward = rewardOf(row, help);
    view.box_reward.visible = reward.length > 0;
    this.rewards.update(reward);
  }

  private confirm(): void {
    // Without a helper this sends 0 and the trip ends unaided. TravelPanel listens for the end of
    // a trip and opens the result page.
    app.network.call_gongguan_trip_end(this.helper, '');
    this.close();
  }
}

/**
 * Gives a flat list of item and count pairs and leaves out those with a count of 0. Help
 * multiplies the certificates but not the contracts: a base of 10 with help of 1.5 gives 15. When
 * the contracts are at their maximum, just the certificate pair is left.
 */
function rewardOf({ reward, award1 }: TripRow, help: number): number[] {
  const contracts = app.businessMgr.isMaxContract() ? 0 : (award1[1] ?? 0);
  return [
    [CERTIFICATE, whole((reward[1] ?? 0) * help)],
    [itemIds.ITEM_CONTRACT, contracts],
  ]
    .filter(([, count]) => count > 0)
    .flat();
}
