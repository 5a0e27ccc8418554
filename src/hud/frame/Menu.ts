import { app } from '../../core/app';
import { tween } from '../../engine';
import { PageId } from '../../ui/registry/PageId';
import { UIEvent } from '../../ui/registry/UIEvent';
import { openPage } from '../../ui/root/openPage';
import { HudPart } from '../HudPart';
import { hasMail, hasWeekPaper } from '../live/dots';

const UNFOLDED = -390;
const SLIDE = 500;

/** Buttons that are not needed all the time: they slide out of the right edge. A mark tells of new mail meanwhile. */
export class Menu extends HudPart {
  /** Where the menu stands while it is folded. */
  static readonly FOLDED = 150;
  private _is_show_more = false;

  override open(): void {
    this.scope.listen(app.mainScene, UIEvent.SCENR_CLICK, this.fold);
  }

  get isFolded(): boolean {
    return !this._is_show_more;
  }

  /** Folds or unfolds the menu. */
  showMore(): void {
    this.hud.clearGuideEffect();
    this.slide(this.isFolded);
    this.updataMail();
  }

  unfold(): void {
    if (this.isFolded) this.showMore();
  }

  fold(): void {
    if (!this.isFolded) this.slide(false);
  }

  private slide(isOut: boolean): void {
    const { box_right2 } = this.view;
    this._is_show_more = isOut;
    tween.clearAll(box_right2);
    tween.to(box_right2, { x: isOut ? UNFOLDED : Menu.FOLDED }, SLIDE, 'sineOut');
    this.hud.dots.check('btn_more');
  }

  updataMail(): void {
    const { image_mail_red } = this.view;
    const isNewMail = hasMail(app);
    const isShown = this.isFolded && (isNewMail || hasWeekPaper());
    image_mail_red.visible = isShown;
    image_mail_red.img_tu.skin = isNewMail ? 'ui/hud/tu_youjian2.png' : 'ui/hud/tu_ribao2.png';
    const { ani1 } = image_mail_red;
    if (!isShown) ani1.stop();
    else if (!ani1.isPlaying) ani1.play();
  }

  /** Opens what the mark tells of. */
  openMail(): void {
    if (hasMail(app)) openPage(PageId.MAIL_ENTRANCE_PAGE);
    else openPage<number>(PageId.NEWSPAPER_WEEK, (page) => page.setData(1));
  }
}
