import { app } from '../../../core/base/app';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { mayStart, parkGames, showPlays } from '../park/games';
import { QuickChallenge } from '../park/QuickChallenge';
import { showPreview } from '../park/showPreview';
import { showBeaten } from './leaveQuiz';
import { drawBeaten, drawRival } from './questions';

const RULES = 116;
const TIP_SHOWN = 2500;

/** Where the quiz begins: songs to guess against one rival after the other. */
export class ParkRespondMainPage extends PageBase {
  override readonly viewName = 'QuWeiDaTiUI';
  protected override _asset = [`${AssetPath.atlas_ui}quweidati.atlas`, `${AssetPath.ui}quweidati/bg_tv.jpg`];
  protected override _isTweenOpen = false;
  private quick!: QuickChallenge;
  /** Rivals whom the last quick challenge has beaten. */
  private beaten = 0;
  private readonly starting = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    const { grid0, grid1, grid2, grid3, grid4 } = view;
    const items = TemplateStore.getGame_configTempById(1)?.dt_showreward ?? [];
    scope.add(showPreview([grid0, grid1, grid2, grid3, grid4], items, view.box_reward));
    this.quick = new QuickChallenge(scope, view, TIP_SHOWN);
    scope.tap(view.btn_back, this.close);
    scope.tap(view.btn_Start, this.start);
    scope.tap(view.image_doubt, this.showRules);
    scope.watch(app.player, 'GameCenterCount', this.updateTimes);
    scope.result('OPRATE_YXZX_START_TNWZ', this.onStarted);
    scope.result('OPRATE_YXZX_END_TNWZ', this.onEnded);
    this.updateTimes();
  }

  private updateTimes(): void {
    showPlays(this.view.label_times, parkGames.quiz, '剩余次数：{0}');
  }

  private showRules(): void {
    app.uiRoot.general.open(PageId.TONGYONG_TIPS, (page) => page.setDataId(RULES));
  }

  private start(): void {
    if (mayStart(parkGames.quiz)) this.starting.ask(true, () => app.network.call_game_tnwz_start());
  }

  private onStarted({ object }: OperationResult): void {
    this.starting.answered();
    if (this.quick.isChosen) {
      this.beaten = drawBeaten(TemplateStore.data.tb_dt_reward);
      app.network.call_game_tnwz_end(1, this.beaten);
      return;
    }
    const rival = drawRival(object.round ?? 1, TemplateStore.data.tb_name);
    app.open(PageId.PARK_RESPOND_RIVAL, rival);
  }

  private onEnded({ object }: OperationResult): void {
    const award = readPairs(object.reward);
    if (this.quick.isChosen && this.beaten > 0 && award.length > 0) showBeaten(this.beaten, award);
  }
}
