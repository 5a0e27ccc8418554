/*
 * Draws a row of the list from which a job is filled: either a candidate or the way to the search
 * for new staff. A tap on a candidate only reports the choice through `StaffMgr`; the page then
 * builds new rows, and the chosen one shows its button. That button asks the server for the
 * appointment, and nothing changes here until the answer has updated the data.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { PointerInput } from '../../../engine';
import { ArtistQuality } from '../../../objects/qualities';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistQualityIcon } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { showQuality } from '../widgets/showStaff';

export interface CandidateRow {
  /** The place of somebody among the staff. */
  readonly index: number;
  /**
   * The id of the job to be filled, comparable with `job` of a staff member.
   */
  readonly job: number;
  readonly select: boolean;
}

/** Leads to the search for somebody new. */
export interface JumpRow {
  /**
   * Its mere presence tells this row from a candidate.
   */
  readonly isJump: true;
  readonly job: number;
  readonly type: number;
}

const { ui, icon } = AssetPath;
/**
 * The page passes the same size to `popIn` when it lets the rows appear, so the two stay in step.
 */
export const ROW_SIZE = 0.9;
const [INFO, HEADHUNT_TAB] = [1, 1];
/** The label of another job, alone and above the button; and the button below it or alone. */
const LABEL = { alone: 62, raised: 22 };
const BUTTON = { alone: 42, lowered: 70 };

/** Somebody who can do a job. */
export class AppointStaffCell extends ItemViewBase {
  override readonly viewName = 'component.YuanGongT_TGB1UI';
  private row: CandidateRow = { index: 0, job: 0, select: false };

  protected override onCreate(): void {
    const { view, scope } = this;
    view.scaleBoth(ROW_SIZE);
    scope.tap(view.box_view, this.select);
    scope.tap(view.btn_use, this.appoint);
    scope.tap(view.image_tip, this.showInfo);
    scope.tap(view.box_jump, this.headhunt);
  }

  override set dataSource(row: CandidateRow | JumpRow) {
    const isJump = 'isJump' in row;
    this.view.box_info.visible = !isJump;
    this.view.box_jump.visible = isJump;
    if (isJump) this.showJump(row);
    else {
      this.row = row;
      this.updateUI();
    }
  }

  updateUI(): void {
    const { view, row } = this;
    const { staffMgr } = app;
    const staff = staffMgr.getStaffByIndex(row.index);
    if (!staff?.temp) return;
    const isHere = staff.job === row.job;
    // For a row of job 2, somebody with job 2 is here, with job 5 elsewhere, and with 0 free.
    const isElsewhere = !isHere && staff.job !== 0;
    showQuality(view, staff.quality);
    view.image_icon.skin = `${icon}${staff.temp.icon}.png`;
    showArtistStars(view.view_stars, staff.star, false);
    view.txt_name.text = `${staff.temp.name} LV ${staff.lv}`;
    view.txt_state.text = `能力:${TextHelper.sampleNum(staffMgr.getStaffAbilityByIndex(staff))}`;
    // The second picture is for somebody whose template does not list this job. He can be
    // appointed all the same.
    view.image_flag.skin = `${ui}yuangong/tu_sc${staff.temp.job.includes(row.job) ? '' : '_1'}.png`;
    view.image_dqrm.visible = isHere;
    // Whoever works elsewhere always shows it, for the label; somebody free only once chosen; the
    // present holder never.
    view.box_appoint.visible = isElsewhere || (!isHere && row.select);
    view.btn_use.visible = row.select;
    // Button and label share the box. Chosen and elsewhere, the label is at 22 and the button at
    // 70; a button alone is at 42, a label alone at 62.
    view.btn_use.y = isElsewhere ? BUTTON.lowered : BUTTON.alone;
    view.label_yrz.visible = isElsewhere;
    view.label_yrz.text = `已任命${staffMgr.getJobByType(staff.job)}`;
    view.label_yrz.y = row.select ? LABEL.raised : LABEL.alone;
  }

  private showJump({ job, type }: JumpRow): void {
    const { view } = this;
    // The first in staff order who is SSR, not yet owned and made for the job. His template is
    // looked up by `tempID`, because `temp` stays null until a member has got an id.
    const best = app.staffMgr.staffList.find(({ isOwned, tempID }) => {
      const temp = TemplateStore.getStaffTempById(tempID);
      return !isOwned && temp?.quality === ArtistQuality.SSR && temp.job.includes(job);
    });
    const temp = best && TemplateStore.getStaffTempById(best.tempID);
    view.box_tj.visible = !!temp;
    view.box_qw.visible = !temp;
    if (temp) {
      view.image_tj_bg.skin = `${ui}tongyong/tu_di_fk${temp.quality}.png`;
      view.image_tj_icon.skin = `${icon}${temp.icon}.png`;
      view.image_tj_rank.skin = getArtistQualityIcon(temp.quality);
      view.txt_tj_name.text = temp.name;
    } else {
      const department = TemplateStore.data.tb_bumen.find((row) => row.type === type);
      view.label_buld_tip.text = `需要${department?.name ?? ''}员工`;
    }
  }

  /**
   * Asks the staff again at the time of the tap, as the job may have changed since the row was
   * drawn.
   */
  private get isHere(): boolean {
    return app.staffMgr.getStaffByIndex(this.row.index)?.job === this.row.job;
  }

  private select(): void {
    // A second tap takes the choice back. The present holder cannot be chosen.
    if (!this.isHere) app.staffMgr.selectStaff(this.row.index, !this.row.select);
  }

  private appoint(event: PointerInput): void {
    // Without this the tap would also reach the row and undo the choice.
    event.stopPropagation();
    if (this.isHere) return;
    // The server wants the id, which is one more than the place: place 4 is sent as 5.
    app.network.call_staff_nominate(this.row.index + 1, this.row.job);
  }

  private showInfo(event: PointerInput): void {
    event.stopPropagation();
    app.open(PageId.STAFF_INFO_PAGE, this.row.index, INFO, false);
  }

  private headhunt(): void {
    app.open(PageId.STAFF_MAIN_PAGE, HEADHUNT_TAB);
  }
}
