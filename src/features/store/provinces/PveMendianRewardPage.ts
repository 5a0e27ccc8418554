/*
 * Lists the cities of a province with their goals and keeps the list in step with app.pveMgr. Each
 * change runs refresh, which settles an open claim, updates the texts and the guide, forgets all
 * folds and, a moment later, unfolds the current city and moves to the next goal. Taps on a head
 * go through fold, which lays out the same list without moving it. Rows get this page as their
 * window and call back into it for claims and guidance.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { isConquering } from '../conquest';
import { goalsOf } from '../journey';
import { PveMgr } from '../PveMgr';
import { FoldingList } from './FoldingList';
import { PveCityHeaderRow } from './PveCityHeaderRow';
import { PveCityTargetRow } from './PveCityTargetRow';

const UNFOLD_DELAY = 200;

/** What the company has to reach in the cities of its province. */
export class PveMendianRewardPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_JLYLUI';
  protected override _asset = ['mendianjingying', 'xiangpian'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );

  private province = 0;
  /** The cities whose goals can be seen, from 0. */
  private readonly unfolded = new Set<number>();
  private list!: FoldingList<PveCityHeaderRow, PveCityTargetRow>;
  /**
   * Passed on inverted as the last argument of lay, so only the first layout is marked as such.
   */
  private hasSlid = false;
  /** The row of what comes next. */
  private next: PveCityTargetRow | undefined;
  private readonly claiming = this.scope.asking<number>();

  protected override onOpen(): void {
    const { view, scope } = this;
    // Fixed for as long as the page is open: the texts, the photo and the city details all go by
    // this id.
    this.province = app.pveMgr.proviceId;
    this.list = new FoldingList(
      view.panel_list,
      () => new PveCityHeaderRow(),
      () => new PveCityTargetRow(),
    );
    scope.add(() => this.list.end());
    scope.listen(app.pveMgr.handel, PveMgr.MENDIAN_HEAD_CLICK, this.fold);
    scope.listen(app.pveMgr, PveMgr.CHANGED, this.refresh);
    scope.tap(view.view_photo, this.showPhoto);
    this.refresh();
  }

  private get photo(): number {
    return TemplateStore.getMdjy_provinceTempById(this.province)?.province_award[0] ?? 0;
  }

  private refresh(): void {
    const { view } = this;
    const { pveMgr } = app;
    // A claim counts as answered when the bit of its goal is set, or when there is no current city
    // left. This comes before the check for completion, so that it also happens when the page
    // closes.
    this.claiming.answered((index) => pveMgr.GetStorePveTargetBit(index) || pveMgr.pveId === 0);
    if (pveMgr.isComplete) {
      this.close();
      return;
    }
    const province = TemplateStore.getMdjy_provinceTempById(this.province);
    view.txt_province.text = province?.name ?? '';
    view.txt_desc.text = province?.describe ?? '';
    this.showPrize();
    // The way to the next goal leads back to the shelves.
    if (isConquering() && !pveMgr.canGetTargetReward) this.addGuideEffect('btn_close');
    else this.clearGuideEffect();
    this.unfolded.clear();
    // With no cities there is nothing to unfold, and no layout is started.
    if (pveMgr.cityGuanKaAllInfo.length > 0) timer.once(UNFOLD_DELAY, this, this.unfoldCurrent);
  }

  private showPrize(): void {
    const { view_photo } = this.view;
    const photo = TemplateStore.getAlbum_fragmentTempById(this.photo);
    view_photo.visible = !!photo;
    // A province without a photo, or with an unknown one, hides the whole view, and its pictures
    // are left alone.
    if (!photo) return;
    view_photo.image_photo.skin = `${AssetPath.ui}xiangpian/${photo.picture}.jpg`;
    view_photo.image_quality.skin = getArtistRateImg(photo.quality + 1);
    view_photo.txt_name.text = photo.name;
  }

  private showPhoto(): void {
    const { photo } = this;
    if (photo > 0) app.open(PageId.XIANG_CHE_GET, photo, false);
  }

  /** Several changes may come at once: the city is open after each of them. */
  private unfoldCurrent(): void {
    // cityIndexId counts from 1 and the set from 0: for city 3 the entry is 2.
    this.unfolded.add(app.pveMgr.cityIndexId - 1);
    this.layCities();
    if (this.next) this.list.reveal(this.next);
  }

  private fold(city: number): void {
    this.clearGuideEffect();
    if (city < 0) return;
    // delete tells whether the city was unfolded; if it was not, it is added, so each tap flips
    // it.
    if (!this.unfolded.delete(city)) this.unfolded.add(city);
    this.layCities();
  }

  private layCities(): void {
    const { pveMgr } = app;
    const details = pveMgr.getCityInfoByID(this.province);
    // The rows are laid out anew, so the row found last time no longer counts. It stays undefined
    // when the current city is folded.
    this.next = undefined;
    this.list.lay((head, row) => {
      for (const [i, level] of pveMgr.cityGuanKaAllInfo.entries()) {
        // Levels and details are paired by position; a level without details is skipped, head and
        // goals alike.
        if (!details[i]) continue;
        const city = {
          city_id: details[i].id,
          name: details[i].city_name,
          is_show: this.unfolded.has(i),
          is_cur_city: pveMgr.cityIndexId === level.pass_city,
          is_complete: pveMgr.cityIndexId > level.pass_city,
        };
        head().setData(i, city);
        if (!city.is_show) continue;
        for (const goal of goalsOf(level.id)) {
          const target = row();
          // The page goes along with the goal, so that the row can claim and show the guide
          // through it.
          target.setData(city, { ...goal, window: this });
          if (city.is_cur_city && goal.award.id === pveMgr.cityTargetId) this.next = target;
        }
      }
    }, !this.hasSlid);
    this.hasSlid = true;
  }

  /** Asks for the reward of a goal. */
  claim(index: number): void {
    // The index serves twice: as the key that refresh later checks, and as the argument of the
    // request.
    this.claiming.ask(index, () => app.network.call_store_complete(index));
  }
}
