/*
 * Presents up to four entrants with car, grade and driver, and opens the race after three seconds.
 * The entrants come from `entrants()`, so the page needs no data of its own.
 */
import { app } from '../../../core/app';
import { isMe } from '../../../objects/player/isMe';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { entrants, showDriver, showEntrant } from './league';

const PLACES = [0, 1, 2, 3];
const SHOWN = 3000;
const FIGURE = 0.36;

/** The four who race next. */
export class CarRacingRivalPage extends PageBase {
  override readonly viewName = 'QiangCheWei_SCDSUI';
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    const all = entrants();
    for (const i of PLACES) {
      const panel = view[`view_${i}`];
      const entrant = all[i];
      panel.visible = !!entrant;
      // With fewer than four entrants the remaining panels are hidden and left unfilled.
      if (!entrant) continue;
      const { mount, duanwei } = entrant;
      showEntrant(panel, entrant);
      // Background 5 marks the player, 4 the others.
      panel.image_bg.skin = `${AssetPath.ui}qiangchewei_scwf/tu_di${isMe(entrant.guid) ? 5 : 4}.png`;
      panel.image_car.skin = app.carMgr.getCarSkin(mount.id);
      const grade = TemplateStore.getRankTempById(duanwei);
      if (grade) panel.label_grade.text = grade.name;
      // Each panel has its own figure, and all of them go with the page.
      const figure = new ArtistFigure();
      showDriver(panel.image_ava, figure, mount.user_id, FIGURE);
      scope.add(() => figure.destroy());
    }
    view.ani1.play(0, false);
    scope.play([[SHOWN, this.race]]);
  }

  private race(): void {
    // The hub checks half a second after this page closes; it must find the race open, or it
    // reports the last place.
    openPage(PageId.CAR_RACING_GAME);
    this.close();
  }
}
