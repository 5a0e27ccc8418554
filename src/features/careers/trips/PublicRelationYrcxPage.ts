/*
 * Lists the artists who may take a place on a trip and lets the player pick one. setData has to
 * filter them before the page opens, or it closes at once. A click changes the selected id and
 * rebuilds the list; confirming sends that id as an event on the artists' manager, which
 * TravelPanel listens to.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../../artists/StarData';
import { StarMgr } from '../../artists/StarMgr';
import { type TravelPick, TravelStarRow } from './TravelStarRow';
import { GUEST } from './trips';

/** Lets the player choose an artist for a place of a trip. Whoever asks hears it from the artists' manager. */
export class PublicRelationYrcxPage extends PageBase {
  override readonly viewName = 'YiRenDongTai_YRCXUI';
  protected override _asset = [`${AssetPath.atlas_ui}gongguan.atlas`];
  private stars: readonly StarData[] | undefined;
  private selected = 0;

  /** Guests need not sing the record. */
  setData(place: number, singers: readonly number[], chosen: readonly number[]): void {
    // Whoever already has a place is left out, even the artist in the place being filled. For a
    // place other than GUEST, singers 3 and 5 with 5 already chosen leave 3.
    this.stars = app.starMgr.starList.filter(
      ({ starId }) => !chosen.includes(starId) && (place === GUEST || singers.includes(starId)),
    );
  }

  protected override onOpen(): void {
    const { view, scope, stars } = this;
    if (!stars) {
      this.close();
      return;
    }
    view.list.itemRender = TravelStarRow;
    // The selection is kept here by artist id and handed to the rows as data, so the list's own
    // selection stays off.
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.select);
    view.view_empty.visible = stars.length === 0;
    scope.tap(view.btn_sure, this.confirm);
    this.showStars();
  }

  private showStars(): void {
    this.view.list.array = (this.stars ?? []).map(
      (star): TravelPick => ({ star, isSelected: star.starId === this.selected }),
    );
  }

  private select({ type }: PointerInput, index: number): void {
    const star = this.stars?.[index];
    // The handler hears other pointer events as well, and just a click may choose. Clicking the
    // selected artist again does not deselect him.
    if (type !== EngineEvent.CLICK || !star || star.starId === this.selected) return;
    this.selected = star.starId;
    this.showStars();
  }

  private confirm(): void {
    if (!this.selected) {
      app.showTip('请选择艺人~');
      return;
    }
    // Has to come before closing: TravelPanel forgets which place it is filling in the callback it
    // gave when opening this page, and would then ignore the choice.
    app.starMgr.event(StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, JSON.stringify([this.selected]));
    this.close();
  }
}
