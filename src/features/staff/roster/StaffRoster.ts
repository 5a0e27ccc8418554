/*
 * Keeps one StaffMember for each row of tb_staff at a fixed index and copies the synchronised
 * fields into it when an update arrives. A full update refreshes all records and fires one plain
 * change. A partial one refreshes just the records touched, fires on each of them and then once on
 * the roster with their indexes. Whoever becomes active in a partial update goes to `newcomers`,
 * so staff present in a full load are not announced. The lookups and filters read these records.
 */
import { EngineEvent } from '../../../engine/events/EngineEvent';
import { StaffData } from '../../../objects/company/StaffData';
import { SyncEvent } from '../../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../../objects/sync/UpdateMask';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Newcomers } from '../Newcomers';
import { StaffMember } from '../StaffMember';

const { STAFF_INT_MAX, STAFF_STR_MAX, STAFF_INT_STAFF_FLAG, STAFF_ENUM_DISMISSAL } = StaffData;

/** A record for everybody who can work for the company, with what the server keeps of him. */
export class StaffRoster extends StaffData {
  static STAFF_MAX_NUM = 0;

  protected readonly newcomers = new Newcomers();
  private records: StaffMember[];

  constructor() {
    super();
    // The templates must be loaded before a roster is made: the number of records is fixed here,
    // and without the table there are none.
    StaffRoster.STAFF_MAX_NUM = TemplateStore.data.tb_staff?.length ?? 0;
    this.records = Array.from({ length: StaffRoster.STAFF_MAX_NUM }, (_, i) => new StaffMember(i));
    this._after_update = this.onUpdate;
  }

  get staffList(): readonly StaffMember[] {
    return this.records;
  }

  getStaffByIndex(index: number): StaffMember | null {
    return this.records[index] ?? null;
  }
  getStaffById(id: number): StaffMember | null {
    // An id of 0 finds nobody, even if a record without an id holds 0 as well.
    return id > 0 ? (this.records.find((staff) => staff.id === id) ?? null) : null;
  }

  /** Whom the company has. */
  getStaffList(withDismissed = false): StaffMember[] {
    // Somebody dismissed is still owned but no longer active.
    return this.records.filter(({ isOwned, isActive }) => (withDismissed ? isOwned : isActive));
  }
  /** Who can be set back to the beginning. */
  getStaffListRecycle(): StaffMember[] {
    // At level 1 and star 1 there is nothing to set back.
    return this.getStaffList().filter(({ lv, star }) => lv > 1 || star > 1);
  }
  getStaffCountByLevel(level = 1): number {
    // Those dismissed count too.
    return this.getStaffList(true).filter(({ lv }) => lv >= level).length;
  }
  /** Everybody of a quality, or of any (0), hired or not. */
  getStaffByQualityTujian(quality: number): StaffMember[] {
    return this.records.filter(
      ({ tempID }) => quality <= 0 || TemplateStore.getStaffTempById(tempID)?.quality === quality,
    );
  }

  // A post is a department that somebody can serve; 0 stands for any.

  /** Everybody who can serve there, hired or not. */
  getStaffIdsByPost(post: number): number[] {
    // Reads the templates instead of the records, so it does not depend on what the server has
    // sent.
    return (TemplateStore.data.tb_staff ?? []).filter(({ title }) => serves(title, post)).map(({ id }) => id);
  }
  getStaffsByPost(post: number, onlyFree = false, withDismissed = false): StaffMember[] {
    return this.getStaffList(withDismissed).filter(
      ({ temp, job }) => serves(temp?.title, post) && !(onlyFree && job > 0),
    );
  }
  getStaffsIndexsByPost(post: number, _job = 0, onlyFree = false): number[] {
    // Here 0 gives an empty list, unlike in getStaffsByPost, where it stands for any department.
    return post > 0 ? this.getStaffsByPost(post, onlyFree).map(({ index }) => index) : [];
  }

  override dispose(): void {
    this.records = [];
    this.newcomers.clear();
    super.dispose();
  }

  private onUpdate(flags: number, ints: UpdateMask, texts: UpdateMask): void {
    // A full update ends here, without events on single records and without newcomers.
    if (flags & SyncEvent.OBJ_OPT_NEW) {
      for (const staff of this.records) this.refresh(staff);
      this.event(EngineEvent.CHANGE);
      return;
    }
    // Each person has a block of STAFF_INT_MAX numbers and one of STAFF_STR_MAX texts. The block
    // of index 2 begins two lengths after the first; one changed bit in either is enough.
    const changed = this.records.filter(
      ({ index }) =>
        ints.GetBits(STAFF_INT_STAFF_FLAG + index * STAFF_INT_MAX, STAFF_INT_MAX) ||
        texts.GetBits(index * STAFF_STR_MAX, STAFF_STR_MAX),
    );
    const hired: StaffMember[] = [];
    for (const staff of changed) {
      // Must be read before refresh overwrites the fields it rests on.
      const wasActive = staff.isActive;
      this.refresh(staff);
      staff.event(EngineEvent.CHANGE, staff);
      if (staff.isActive && !wasActive) hired.push(staff);
    }
    this.event(EngineEvent.CHANGE, [changed.map(({ index }) => index)]);
    // Comes last, when all changed records are up to date and the listeners have been told.
    for (const { index } of hired) this.newcomers.add(index);
  }

  private refresh(staff: StaffMember): void {
    const i = staff.index;
    // showOnMap gets the state from before the update, so it has to be read ahead of the
    // assignments.
    const wasActive = staff.isActive;
    staff.id = this.GetStaffId(i);
    staff.job = this.GetStaffJobs(i);
    staff.star = this.GetStaffStar(i);
    staff.lv = this.GetStaffLevel(i);
    staff.state = this.GetStaffState(i);
    staff.isflag = this.GetStaffFlag(i, STAFF_ENUM_DISMISSAL);
    if (staff.isOwned && staff.temp) {
      staff.max_action = staff.temp.max_action;
      // The server counts what has been used up: with a maximum of 5 and 2 used, 3 are left.
      staff.action = staff.max_action - this.GetStaffConcentration(i);
    }
    staff.showOnMap(wasActive);
  }
}

/**
 * A title of [1, 3] serves post 3 and, like any title that is not empty, post 0; a missing title
 * serves none.
 */
const serves = (title: readonly number[] | undefined, post: number): boolean =>
  post > 0 ? (title?.includes(post) ?? false) : (title?.length ?? 0) > 0;
