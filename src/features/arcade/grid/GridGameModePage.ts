/*
 * Turns a tap on one of three buttons into a game. A normal one is announced to the server and
 * goes on in the game page, while a quick one is drawn here by chance, and both its start and its
 * end are sent from here. The server's result then opens the result page with the record and score
 * kept in playing.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { CP_ID_ARR, drawGame, type GridScore } from './score';

const REPORT_AFTER = 100;

/** How difficult the next game is. A quick one is over at once. */
export class GridGameModePage extends PageBase {
  override readonly viewName = 'JieZouDaShi_NDXZUI';
  protected override _asset = [`${AssetPath.atlas_ui}jiezoudashi.atlas`];
  private isQuick = false;
  /** What a quick game has come to. */
  private readonly playing = this.scope.asking<{ record: number; score: GridScore }>();

  setData(isQuick: boolean): void {
    this.isQuick = isQuick;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    [view.btn_1, view.btn_2, view.btn_3].forEach((button, difficulty) => {
      scope.tap(button, this.choose, [difficulty]);
    });
    scope.result('OPRATE_YXZX_END_JZDS', this.onEnded);
  }

  private choose(difficulty: number): void {
    const { network } = app;
    if (this.isQuick) {
      this.playQuick(difficulty);
      return;
    }
    // Buttons count from 0, the server from 1: btn_3 gives difficulty 2 and sends 3.
    network.call_game_jzds_start(difficulty + 1);
    app.open(PageId.GRID_GAME, difficulty);
    this.close();
  }

  private playQuick(difficulty: number): void {
    const record = CP_ID_ARR[difficulty];
    const score = drawGame(record);
    // A second tap before the answer sends nothing, so the score kept here is the one the server
    // gets.
    this.playing.ask({ record, score }, () => {
      app.network.call_game_jzds_start(difficulty + 1);
      timer.once(REPORT_AFTER, this, () => app.network.call_game_jzds_end(difficulty + 1, score.points));
    });
  }

  private onEnded({ object, text }: OperationResult): void {
    // Without text, answered is not called at all, and the reward is shown without the result
    // page.
    const game = text && this.playing.answered();
    if (!game) {
      // It was played before the page was opened anew.
      app.uiRoot.topUnder.showReward(readPairs(object.reward));
      return;
    }
    const { record, score } = game;
    app.open(PageId.GRID_GAME_RESULT, record, score.points, score.best, readPairs(object.reward));
    this.close();
  }
}
