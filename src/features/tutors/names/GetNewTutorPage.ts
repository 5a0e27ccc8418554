/*
 * Shows a tutor who has just joined, lets the parts of the page slide and fade in, and offers to
 * name him. setData has to come before the page opens, because onOpen looks the tutor up by the
 * stored place and closes at once if there is no row for him. What comes from the row is drawn
 * once, while showTutor runs again on each change of the tutors, so a new name appears behind the
 * rename page.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, timer, tween } from '../../../engine';
import { showArtistStars } from '../../../ui/display/stars';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { showGenres, showPortrait } from '../display';
import { mostStars } from '../growth';

const NAME_WIDTH = 12;
const OUTSIDE = 720;

/** Welcomes a tutor, also one who has come a second time. */
export class GetNewTutorPage extends PageBase {
  override readonly viewName = 'DaoShi_HDDSUI';
  protected override _asset = ['daoshi', 'xiangqing'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;
  private place = 0;
  private isNew = true;
  private readonly fireworks = new FireworksEffect();

  /** The place of the tutor counts from 0. */
  setData(place: number, isNew = true): void {
    this.place = place;
    this.isNew = isNew;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const row = app.tutorMgr.getTutorByIndex(this.place)?.row;
    // The button stays hidden until appear brings it back after two seconds, so the welcome cannot
    // be closed with it before that.
    view.btn_close.visible = false;
    if (!row) {
      this.close();
      return;
    }
    showArtistStars(view.view_stars, 1, false);
    showGenres(view, row.qufeng);
    view.txt_max.text = `最高星级：${mostStars(row.stars)}`;
    view.txt_desc.text = row.tips;
    view.box_yhd.visible = !this.isNew;
    scope.tap(view.box_name, this.rename);
    scope.listen(app.tutorMgr, EngineEvent.CHANGE, this.showTutor);
    this.showTutor();
    this.appear();
  }

  protected override onClose(): void {
    this.fireworks.clear();
  }

  /** The player may have given him another name. */
  private showTutor(): void {
    // The tutor is sure to exist here, since onOpen returns before it registers this listener if
    // he has no row.
    const tutor = app.tutorMgr.getTutorByIndex(this.place)!;
    showPortrait(this.view, tutor);
    // An empty name falls back to the one in his row.
    const name = TextHelper.getPlayerName(tutor.name) || tutor.row!.name;
    this.view.txt_name.text = TextHelper.getLimitStr(name, NAME_WIDTH);
  }

  private appear(): void {
    const { image_bg, box_attr, box_desc, btn_close } = this.view;
    this.view.addChild(this.fireworks);
    this.fireworks.Play();
    image_bg.x = OUTSIDE;
    box_attr.x = -OUTSIDE;
    box_desc.alpha = 0;
    tween.to(image_bg, { x: 0 }, 300, 'quadIn');
    // The last number is a delay: the background moves from 0 to 300 ms, the attributes from 200
    // to 500, and the text fades in from 500 to 800.
    tween.to(box_attr, { x: 0 }, 300, 'backOut', undefined, 200);
    tween.to(box_desc, { alpha: 1 }, 300, 'quadIn', undefined, 500);
    timer.once(2000, this, () => {
      btn_close.visible = true;
      btn_close.alpha = 0;
      tween.to(btn_close, { alpha: 1 }, 300);
    });
  }

  private rename(): void {
    // Places count from 0 and ids from 1, so place 2 is the tutor with id 3.
    this.openOtherPage(PageId.TUTOR_CHANGE_NAME_PAGE, undefined, (page) => page.setData(this.place + 1));
  }
}
