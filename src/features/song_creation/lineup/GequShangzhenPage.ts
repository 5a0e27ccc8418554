/*
 * Lets the player seat artists and staff, shows the strength of the lineup and sends it to the
 * server. Both arrays hold ids by seat, with 0 for an empty one, and are filled from the stored
 * lineup on opening. A tap on a seat notes its number and opens a picker, whose answer comes back
 * as an event; seated then works the ids into the array, and draw shows the result. The one-key
 * button fills both arrays and saves them together.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getStaffAttrIcon } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import type { PageOf } from '../../../ui/registry/PageClass';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import { StarMgr } from '../../artists/StarMgr';
import { STAFF_SELECT, staffChoice } from '../../staff/staffChoice';
import { StaffTask } from '../../staff/staffRows';
import { settings } from '../creationRules';
import { bestStaff, seated } from './seats';

const ARTISTS = [0, 1, 2, 3, 4];
const STAFF = [0, 1, 2, 3];
const FIGURE = { x: 88, y: 261 };
/** The number under which robberies ask for an artist. */
const ROBBERY = 5;
const HINT = 300;
const ONE_KEY_PAUSE = 1000;
/**
 * A 0 asks for no attribute. It stands in for each staff seat when there are no settings.
 */
const ANYBODY = [0, 0, 0, 0];

/** Who robs and defends fragments: five artists, and four of the staff who help them. */
export class GequShangzhenPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_MXSZUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequchuangzuo.atlas`];

  private artists = [0, 0, 0, 0, 0];
  private staff = [0, 0, 0, 0];
  private seat = 0;
  private staffSeat = 0;
  /** Other pages ask the same pickers. */
  private isPicking = false;
  private nextOneKey = 0;
  /**
   * Made once with the page; onOpen hangs them into the view and onClose takes them out again.
   */
  private readonly figures = ARTISTS.map(() => new ArtistFigure());

  private get attributes(): readonly number[] {
    return settings()?.zhenrong ?? ANYBODY;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { lineup } = app.gequMgr;
    // Goes by the seats, not by the stored list, so the array has five entries even if the lineup
    // is missing or shorter.
    this.artists = ARTISTS.map((i) => lineup?.star[i] ?? 0);
    this.staff = STAFF.map((i) => lineup?.staff[i] ?? 0);
    for (const i of ARTISTS) {
      const { image_Avatar, image_add, image_Type } = view[`view${i}`];
      image_Type.visible = false;
      image_Avatar.addChild(this.figures[i]);
      for (const place of [image_Avatar, image_add]) scope.tap(place, this.pickArtist, [i]);
    }
    for (const i of STAFF) {
      const { view_head, image_add, image_type } = view[`view_yg${i}`];
      const wanted = this.attributes[i] ?? 0;
      // A seat that asks for nothing shows no icon, and its picker gets the filter 0.
      image_type.visible = wanted > 0;
      if (wanted > 0) image_type.skin = getStaffAttrIcon(wanted);
      for (const place of [view_head, image_add]) scope.tap(place, this.pickStaff, [i]);
    }
    scope.tap(view.btn_one, this.fill);
    scope.listen(app.starMgr, StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, this.onArtist);
    scope.listen(staffChoice, STAFF_SELECT, this.onStaff);
    this.draw();
  }

  protected override onClose(): void {
    for (const figure of this.figures) {
      figure.clear();
      figure.removeSelf();
    }
  }

  private draw(): void {
    for (const i of ARTISTS) this.showArtist(i);
    for (const i of STAFF) this.showStaff(i);
    this.updateTexts();
  }

  private showArtist(i: number): void {
    const id = this.artists[i];
    const figure = this.figures[i];
    const { image_Avatar, image_add } = this.view[`view${i}`];
    // Artists are looked up at one less than their id. An id that finds nobody is shown like an
    // empty seat.
    const isThere = id > 0 && !!app.starMgr.getStarByIndex(id - 1);
    if (isThere) figure.loadSkeleton(id, FIGURE.x, FIGURE.y, false, ArtistFigure.STAND, false);
    else figure.clear();
    image_Avatar.visible = isThere;
    image_add.visible = !isThere;
  }

  private showStaff(i: number): void {
    const { view_head, image_add } = this.view[`view_yg${i}`];
    const row = TemplateStore.getStaffTempById(this.staff[i]);
    view_head.img_head.skin = row ? `${AssetPath.icon}${row.head}.png` : '';
    image_add.visible = !row;
  }

  private updateTexts(): void {
    const { view, artists } = this;
    const sum = artists.reduce((all, id) => all + (app.starMgr.getStarByIndex(id - 1)?.starForce ?? 0), 0);
    const bonus = app.gequMgr.ygAdd(this.staff);
    // The bonus is in percent and the result is rounded down: a sum of 333 with 15% gives 333 *
    // 115 / 100 = 382.95, shown as 382.
    const force = Math.floor((sum * (100 + bonus)) / 100);
    const count = artists.filter((id) => id > 0).length;
    view.txt_count.text = `人数：${count}/5`;
    view.txt_force.text = `阵容能力:${TextHelper.sampleNum(force)}`;
    view.txt_s_force.text = `上阵艺人总能力:${TextHelper.sampleNum(sum)}`;
    view.txt_yg_desc.text = `员工加成阵容${bonus}%的能力值`;
    if (count > 0) this.clearGuideEffect();
    // The hint looks at the seats again when its time comes, so an artist seated meanwhile keeps
    // it away. Staff don't count for it.
    timer.once(HINT, this, this.hint);
  }

  private hint(): void {
    if (this.artists.every((id) => id === 0)) this.addGuideEffect('btn_one');
  }

  // Choosing.

  private pickArtist(i: number): void {
    // Remembered here because the event that brings the choice carries ids but no seat.
    this.seat = i;
    const chosen = this.artists.filter((id) => id > 0);
    this.pick(PageId.PVE_EDIT_SEL_STAR_PAGE, (page) => page.setData(ROBBERY, 1, chosen, i));
  }

  private pickStaff(i: number): void {
    this.staffSeat = i;
    const filter = { tfB_limit: this.attributes[i] ?? 0 };
    this.pick(PageId.PVE_STAFF_EDIT, (page) => page.setData(filter, StaffTask.ANY, this.staff));
  }

  private pick<Id extends number>(picker: Id, fill: (page: PageOf<Id>) => void): void {
    // Stays set until the callback given to open runs. Choices that arrive outside that span are
    // ignored by onArtist and onStaff.
    this.isPicking = true;
    app.uiRoot.general.open(picker, fill, () => {
      this.isPicking = false;
    });
  }

  private onArtist(chosen: string): void {
    if (this.isPicking) this.takeArtists(readList<number>(chosen));
  }

  private onStaff(chosen: string): void {
    if (this.isPicking) this.takeStaff(readList<number>(chosen));
  }

  private takeArtists(ids: readonly number[]): void {
    // One id moves to the chosen seat and leaves its old one: seats 3, 7, 0, 0, 0 with seat 2 and
    // id 3 become 0, 7, 3, 0, 0.
    this.artists = seated(this.artists, this.seat, ids);
    // One picked person is sent to the server at once, while a list of several only changes the
    // page here.
    if (ids.length === 1) this.save();
    this.draw();
  }

  private takeStaff(ids: readonly number[]): void {
    this.staff = seated(this.staff, this.staffSeat, ids);
    if (ids.length === 1) this.save();
    this.draw();
  }

  /** The best who are there. */
  private fill(): void {
    if (timer.elapsed < this.nextOneKey) return;
    // Further taps within 1000 do nothing, which limits how often the lineup is sent.
    this.nextOneKey = timer.elapsed + ONE_KEY_PAUSE;
    // Several ids replace the whole row, with 0 where there are too few. A single id goes to the
    // seat tapped last, or to the first if none was tapped.
    this.artists = seated(
      this.artists,
      this.seat,
      readList<number>(app.starMgr.getStarSortByForce(ARTISTS.length)),
    );
    // Also draws the artists set above. It doesn't save a list of several, so the save below sends
    // artists and staff in one call.
    this.takeStaff(bestStaff(app.staffMgr.getStaffList(), this.attributes));
    this.save();
    if (isGuided(GuideId.QUEST_GQ_CREAT)) this.addGuideEffect('txt_close');
  }

  private save(): void {
    // The keys star and staff match the fields that onOpen reads from the lineup.
    app.network.call_gqcz_sz(JSON.stringify({ star: this.artists, staff: this.staff }));
  }
}
