/*
 * Starts a quiz and reports what it brought. A tap on start passes mayStart and asks the server;
 * its answer leads either to the first rival's page or, with the quick challenge ticked, straight
 * to a request to end the game with a drawn number of beaten rivals. The answer to an ending comes
 * back to onEnded, which uses the beaten field to tell a quick game from a played one.
 */
import { app } from '../../../core/app';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { mayStart, parkGames } from '../park/games';
import { prepareStart } from '../park/prepareStart';
import type { QuickChallenge } from '../park/QuickChallenge';
import { showBeaten } from './leaveQuiz';
import { drawBeaten, drawRival } from './questions';

const TIP_SHOWN = 2500;

/** Where the quiz begins: songs to guess against one rival after the other. */
export class ParkRespondMainPage extends PageBase {
  override readonly viewName = 'QuWeiDaTiUI';
  protected override _asset = [`${AssetPath.atlas_ui}quweidati.atlas`, `${AssetPath.ui}quweidati/bg_tv.jpg`];
  protected override _isTweenOpen = false;
  private quick!: QuickChallenge;
  /** Rivals whom the quick challenge has beaten, until the server has answered. */
  private beaten: number | undefined;
  private readonly starting = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    const { label_times: plays, image_doubt: help } = view;
    const controls = { plays, text: '剩余次数：{0}', help, tipShown: TIP_SHOWN };
    this.quick = prepareStart(scope, view, parkGames.quiz, controls);
    scope.tap(view.btn_back, this.close);
    scope.tap(view.btn_Start, this.start);
    scope.result('OPRATE_YXZX_START_TNWZ', this.onStarted);
    scope.result('OPRATE_YXZX_END_TNWZ', this.onEnded);
  }

  private start(): void {
    // mayStart has already told the player the reason when it returns false, so nothing is asked
    // or shown here.
    if (mayStart(parkGames.quiz)) this.starting.ask(true, () => app.network.call_game_tnwz_start());
  }

  private onStarted({ object }: OperationResult): void {
    this.starting.answered();
    if (this.quick.isChosen) {
      // Stored before the request goes out, because onEnded recognises a quick game by it.
      this.beaten = drawBeaten(TemplateStore.data.tb_dt_reward);
      app.network.call_game_tnwz_end(1, this.beaten);
      return;
    }
    // An answer without a round counts as round 1.
    const rival = drawRival(object.round ?? 1, TemplateStore.data.tb_name);
    app.open(PageId.PARK_RESPOND_RIVAL, rival);
  }

  /**
   * For a played game the number of beaten rivals follows from the round: round 3 means three
   * after a win and two after a loss. A quick game shows the number that was drawn for it.
   */
  private onEnded({ object: { reward, win, round = 1 } }: OperationResult): void {
    const { beaten } = this;
    // Cleared at once, so that the next answer is not taken for that of a quick game.
    this.beaten = undefined;
    const award = readPairs(reward);
    if (beaten !== undefined) showBeaten(beaten, award);
    // A quiz tells of its end itself, unless the answer comes when it has been left.
    else if (award.length > 0 && !app.uiRoot.general.isOpened(PageId.PARK_RESPOND_PAGE))
      showBeaten(win ? round : round - 1, award);
  }
}
