/*
 * Presents a rival for a moment and then hands him to the quiz page. setData stores him before
 * onOpen, which shows both sides and plays sounds and an animation. When the animation has ended
 * and a short pause has passed, begin starts the round and closes this page.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { QuizRivalInfo } from './questions';
import { showRivals } from './showRivals';

const PAUSE = 500;

/** The next rival comes in. */
export class ParkRespondRivalPage extends PageBase {
  override readonly viewName = 'QuWeiDaTi_PPUI';
  protected override _asset = [
    `${AssetPath.atlas_ui}quweidati.atlas`,
    `${AssetPath.ui}quweidati/bg_duel.jpg`,
  ];
  protected override _isTweenOpen = false;
  private rival: QuizRivalInfo | undefined;

  setData(rival: QuizRivalInfo): void {
    this.rival = rival;
  }

  protected override onOpen(): void {
    const { view, scope, rival } = this;
    if (!rival) {
      this.close();
      return;
    }
    showRivals(view, rival);
    view.font_turn.value = `${rival.round}`;
    app.soundMgr.playSound(SoundMgr.SOUND_73);
    scope.play([[PAUSE, () => app.soundMgr.playSound(SoundMgr.SOUND_74)]]);
    // The pause is counted from the end of the animation, not from the opening of the page.
    scope.playOnce(view.cg, () => scope.play([[PAUSE, () => this.begin(rival)]]));
  }

  private begin(rival: QuizRivalInfo): void {
    const { general } = app.uiRoot;
    // From the second round on the quiz page can still be open; setData then starts the round
    // there with the questions it has prepared. Otherwise the page is opened afresh.
    const held = general.getPage(PageId.PARK_RESPOND_PAGE);
    if (held) held.setData(rival);
    else app.open(PageId.PARK_RESPOND_PAGE, rival);
    general.close(PageId.PARK_RESPOND_MAIN_PAGE);
    this.close();
  }
}
