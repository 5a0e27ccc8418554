/*
 * Shows the last look at a release before it is sent: the record, its market, company and speaker,
 * the worker who goes with it, and the rewards. show fills what belongs to the record and leaves
 * the rest to showWorker, which can run alone after another worker is chosen and redraws the
 * rewards too. Two motions have to be stopped: the slide started by moveIn, which stopMotion ends,
 * and the looping animation that showStaff starts.
 */
import { app } from '../../../../core/app';
import { tween, type ViewOf } from '../../../../engine';
import { PlayerData } from '../../../../objects/player/PlayerData';
import { getArtistRateImg } from '../../../../ui/display/pictures';
import { coverOf } from '../../../../ui/page/cells/RecordIcon';
import { RewardRow } from '../../../../ui/page/services/RewardRow';
import { slideInCells } from '../../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { errandAbility } from '../../../staff/errands';
import type { StaffMember } from '../../../staff/StaffMember';
import { recordTitle } from '../../recordTitle';
import { GoldCover } from '../GoldCover';
import type { OverseaBagSlot } from '../OverseaBagSlot';
import { workerGrade } from '../overseaRules';

const { ui, icon } = AssetPath;
const parts = [0, 1, 2, 3] as const;
const energy = [0, 1, 2] as const;
const REWARDS = 4;
const CELL = { width: 81, gap: 22 };
/** Where the head stands: beside what is told of somebody, or in the middle. */
const HEAD = { known: 216, unknown: 308 };
const SLIDE = { ms: 250, step: 80 };
/**
 * Equal to four steps of 80, one for each entry of parts; a change to either calls for a new value
 * here.
 */
const GROW = 320;
const NAME_WIDTH = 20;

/** Who goes abroad with a record, and what that will bring. */
export class WorkerCard {
  private readonly gold: GoldCover;
  private readonly rewards: RewardRow;
  private endSlide = () => {};

  constructor(private readonly view: ViewOf<'FaXingHaiWaiUI'>['view_tab1']) {
    this.gold = new GoldCover(view.box_cp1, -19, -25, 1.5);
    this.rewards = new RewardRow(view, 'grid_qm{0}', 0, REWARDS);
  }

  show(slot: OverseaBagSlot): void {
    const { view } = this;
    const { cpTemp, cpName, isGold } = slot;
    if (cpTemp) {
      view.image_cp.skin = coverOf(cpTemp);
      view.image_cpQuality.skin = getArtistRateImg(cpTemp.quality + 1);
    }
    view.label_cpName.innerHTML = recordTitle(cpName, NAME_WIDTH);
    view.label_target.text = `目标市场：${slot.getMarketTemp()?.name ?? ''}`;
    view.label_comp.text = `合作公司：${slot.getPublishCompName()}`;
    view.label_spokeMan.text = `代言人：${slot.getSpokeMan()?.name ?? ''}`;
    view.txt_xf_time.text = `宣发周期：${slot.getFaxingTime()}分钟`;
    this.gold.show(isGold);
    this.showWorker(slot);
  }

  showWorker(slot: OverseaBagSlot): void {
    const { view } = this;
    // A workerID of 0 means nobody and skips the lookup. A worker who is not found is treated the
    // same way, as everything below asks only for staff.
    const staff = slot.workerID ? app.staffMgr.getStaffById(slot.workerID) : null;
    // These two groups are opposites: what is told of a worker, or the invitation to choose one. A
    // part added to one group must not be in the other.
    for (const part of [view.box_workerInfo, view.btn_xf2, view.box_syTs]) part.visible = !!staff;
    for (const part of [view.btn_xf1, view.label_syTips, view.image_workerAdd]) part.visible = !staff;
    view.view_worker.x = staff ? HEAD.known : HEAD.unknown;
    view.view_worker.img_head.skin = staff?.temp ? `${icon}${staff.temp.head}.png` : '';
    if (staff) this.showStaff(staff, slot.getWorkerAttr());
    else view.view_syUp.ani1.stop();
    const award = slot.getPublishAward();
    // The award list holds two entries for each reward: six entries make 3 rewards, and ten make
    // 5, cut to the 4 that have a cell.
    const count = Math.min(award.length / 2, REWARDS);
    this.rewards.update(award.slice(0, 2 * REWARDS));
    // Gaps lie only between cells, so 3 rewards take 81 * 3 + 22 * 2 = 287.
    view.box_qm.width = CELL.width * count + CELL.gap * (count - 1);
    view.box_qm.centerX = 0;
  }

  private showStaff(staff: StaffMember, add: number): void {
    const { view } = this;
    const ability = errandAbility(staff, PlayerData.BM_TYPE_FXB);
    const grade = workerGrade(ability, app.player.GetCompanyScale());
    view.label_workerName.text = staff.temp?.name ?? '';
    // max_action decides how many sparks are seen and action which picture they get: with 1 of 2
    // left, the first has picture 3, the second picture 1, and the third is hidden.
    for (const i of energy) {
      const spark = view[`image_workerX${i}`];
      spark.visible = i < staff.max_action;
      spark.skin = `${ui}faxinghaiwai/tu_ygtl${i < staff.action ? 3 : 1}.png`;
    }
    if (grade !== undefined) view.image_workerEff.skin = `${ui}faxinghaiwai/tu_xg${grade}.png`;
    view.label_syEff.text = `钞票收益提升${add}%`;
    // This repeats without end, so showWorker stops it when nobody is chosen, and clear when the
    // card is left.
    view.view_syUp.ani1.play(0, true);
  }

  moveIn(): void {
    const { view } = this;
    // It must precede the scaling below, because stopMotion sets the button back to full size.
    this.stopMotion();
    this.endSlide = slideInCells({ cells: parts.map((i) => view[`box_3_${i}`]) }, 0, SLIDE.step, SLIDE.ms);
    view.btn_xf1.scaleBoth(0);
    tween.to(view.btn_xf1, { scaleX: 1, scaleY: 1 }, SLIDE.ms, 'sineOut', undefined, GROW);
  }

  clear(): void {
    this.stopMotion();
    this.gold.clear();
    this.rewards.clear();
    this.view.view_syUp.ani1.stop();
  }

  private stopMotion(): void {
    const { view } = this;
    this.endSlide();
    tween.clearAll(view.btn_xf1);
    // A tween cut short would leave the button at some size between 0 and 1.
    view.btn_xf1.scaleBoth(1);
  }
}
