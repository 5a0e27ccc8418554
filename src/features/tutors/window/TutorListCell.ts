/*
 * Draws one row of the tutor list and sends a tap to one of two pages: the artist's head opens the
 * choice of an artist, the rest of the row the tutor's own page. The setter keeps the row, since
 * both taps read it later.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { PointerInput } from '../../../engine';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import { cardOf, showGenres, showPortrait } from '../display';
import { showGuided } from '../guidance/showGuided';
import type { Tutor } from '../Tutor';

/**
 * The index here counts within the tab, while tutor.index is the place that the manager knows him
 * by.
 */
interface TutorRow {
  readonly tutor: Tutor;
  /** His place in the list, and the tab that shows it. */
  readonly index: number;
  readonly type: number;
}

/** A tutor of the player, with the artist whom he guides. */
export class TutorListCell extends ItemViewBase {
  override readonly viewName = 'component.DaoShiT_LBUI';
  private row!: TutorRow;

  protected override onCreate(): void {
    this.scope.tap(this.view.box_star, this.chooseArtist);
    this.scope.tap(this, this.openInfo);
  }

  override set dataSource(row: TutorRow) {
    const { view } = this;
    const { tutor } = row;
    this.row = row;
    view.image_bg.skin = cardOf(tutor.quality);
    view.image_attr.skin = getSkinByAttrType(tutor.major_attr);
    showPortrait(view, tutor);
    view.txt_name.text = `LV.${tutor.lv} ${TextHelper.getPlayerName(tutor.name)}`;
    showArtistStars(view.view_stars, tutor.stars);
    showGenres(view, tutor.qufeng);
    view.txt_ability.text = `能力：${TextHelper.sampleNum(tutor.force)}`;
    showGuided(view, tutor);
    view.image_red.visible = hasWork(tutor.index);
  }

  private openInfo(): void {
    const { type, index } = this.row;
    const { general } = app.uiRoot;
    // If the list page is not open there is no view, and undefined is passed on.
    const window = general.getPage(PageId.TUTOR_LIST_PAGE)?.view;
    general.open(PageId.TUTOR_INFO_PAGE, (page) => page.setData(type, index), null, window);
  }

  /** While a guide runs, the head is a part of the row. */
  private chooseArtist(event: PointerInput): void {
    // Returning before the tap is stopped lets it reach the row, which then opens the tutor's
    // page.
    if (isGuided()) return;
    event.stopPropagation();
    app.open(PageId.TUTOR_GUIDE_STAR_PAGE, this.row.tutor.id);
  }
}

/**
 * Takes tutor.index, not the row's index. One kind of work is enough, and the checks after it are
 * skipped.
 */
function hasWork(place: number): boolean {
  const { tutorMgr } = app;
  return (
    tutorMgr.getUpLvByIndex(place) ||
    tutorMgr.getUpShenZaoByIndex(place) ||
    tutorMgr.getStarUpByIndex(place) ||
    tutorMgr.getCpWorkByIndex(place) ||
    tutorMgr.checkGridStarByIndex(place)
  );
}
