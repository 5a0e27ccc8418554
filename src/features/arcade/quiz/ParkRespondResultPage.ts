/*
 * Shows how a round ended and offers one of two ways on. setData has to store the result before
 * onOpen, which fills in the scores, picks the button and plays the winning or losing effects.
 * From there goOn draws the next rival, while goHome ends the game, asking the server first unless
 * the first rival has already won.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { TemplateStore } from '../../../templates/TemplateStore';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { leaveQuiz } from './leaveQuiz';
import { drawRival, type QuizRivalInfo } from './questions';
import { showRivals } from './showRivals';

export interface QuizResult extends QuizRivalInfo {
  /** 1 or 0. */
  readonly win: number;
  readonly myScore: number;
  readonly robotScore: number;
  /** No other rival is left. */
  readonly isLast: boolean;
}

const PATIENCE = 5000;

/** How a round has ended: on to the next rival, or home with what was won. */
export class ParkRespondResultPage extends PageBase {
  override readonly viewName = 'QuWeiDaTi_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}quweidati.atlas`];
  private result: QuizResult | undefined;
  private readonly ending = this.scope.asking(() => leaveQuiz(), PATIENCE);

  setData(result: QuizResult): void {
    this.result = result;
  }

  protected override onOpen(): void {
    const { view, scope, result } = this;
    if (!result) {
      this.close();
      return;
    }
    const { win, isLast, myScore, robotScore } = result;
    // Going on takes both a win and a rival who is left. The other button shows in the remaining
    // cases, so exactly one of them is visible.
    view.btn_sure.visible = win !== 0 && !isLast;
    view.btn_end.visible = !view.btn_sure.visible;
    showRivals(view, result);
    view.label_score0.text = `分数：${myScore}`;
    view.label_score1.text = `分数：${robotScore}`;
    scope.tap(view.btn_sure, this.goOn);
    scope.tap(view.btn_end, this.goHome);
    if (win) this.celebrate();
    else {
      view.image_type.skin = `${AssetPath.ui}quweidati/tu_sb.png`;
      view.sb.play(0, false);
      app.soundMgr.playSound(SoundMgr.SOUND_25);
    }
  }

  private celebrate(): void {
    const { view, scope } = this;
    const fireworks = view.addChild(new FireworksEffect());
    // The fireworks are cleared with the page's scope, even if they are still running.
    scope.add(() => fireworks.clear());
    fireworks.Play();
    view.cg.play(0, false);
    app.soundMgr.playSound(SoundMgr.SOUND_42);
  }

  private goOn(): void {
    // The stored round is the one just played: after round 2 a rival for round 3 is drawn.
    const rival = drawRival(this.result!.round + 1, TemplateStore.data.tb_name);
    app.open(PageId.PARK_RESPOND_RIVAL, rival);
    this.close();
  }

  /** Whoever has beaten nobody gets nothing. */
  private goHome(): void {
    const { win, round } = this.result!;
    // A loss in round 1 leaves without a request. A loss in round 3 is sent as 0 and 3, since two
    // rivals were beaten before it.
    if (!win && round === 1) leaveQuiz();
    else this.ending.ask(true, () => app.network.call_game_tnwz_end(win, round));
  }
}
