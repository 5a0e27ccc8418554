/*
 * Shows a group of a city's celebrities on three cards and leads the player towards a fight with
 * one of them. The drawing asks ladderAt who stands where; it runs on opening, on PveMgr.CHANGED
 * and whenever MingRenTzId changes. What the last drawing showed is kept, to decide whether the
 * cards slide in again. A success told by the server starts a chain of windows: the settlement,
 * then the reward of the city, then the page of the celebrity.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { rewardThen } from '../../../ui/page/services/rewardThen';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIEvent } from '../../../ui/registry/UIEvent';
import { showRules } from '../../../ui/root/showRules';
import { PveMgr } from '../PveMgr';
import { CelebrityCard } from './CelebrityCard';
import { ladderAt } from './celebrities';

const RULES = 103;
/** The ranking of the celebrities that players have beaten. */
const RANKING = 1;
const CARDS = [0, 1, 2] as const;
const MIDDLE = 1;

/** The celebrities of the city that the player has come to, whom he beats one after another. */
export class PveMingrentiaozhanPage extends PageBase {
  override readonly viewName = 'MingRenTiaoZhanUI';
  protected override _asset = ['mingrentiaozhan', 'shichangzhanling_tm'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  /**
   * In the order of CARDS, so that a card number from ladderAt is also an index here.
   */
  private cards: readonly CelebrityCard[] = [];
  /** The first one of the group that was shown, and whether the next one was the last of his city. */
  private shown = 0;
  private wasLast = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    this.initMoneyView();
    this.cards = CARDS.map((i) => new CelebrityCard(view[`view_card${i}`], i === MIDDLE));
    for (const card of this.cards) {
      // The card is handed over and not its row, since a later draw may give it another one;
      // challenge reads the row at the tap.
      scope.tap(card.view.btn_challenge, this.challenge, [card]);
      scope.add(() => card.end());
    }
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.tap(view.btn_rank, this.showRanking);
    scope.listen(app.pveMgr, PveMgr.CHANGED, this.draw);
    scope.watch(player, 'MingRenTzId', this.draw);
    scope.listen(app.uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.hideForBattle);
    scope.result('OPRATE_PVE_MRTZ_SUCCESS', this.celebrate);
    this.draw();
  }

  private draw(): void {
    const { view } = this;
    const beaten = app.player.GetMingRenTzId();
    const ladder = ladderAt(beaten, app.pveMgr.pveId);
    // Without rows in the table there is nobody to show, and the view stays as it was.
    if (!ladder) return;
    const { cards, current, isLast } = ladder;
    [view.txt_province.text] = app.pveMgr.getProvinceIdAndCityId(current.city);
    view.image_city.skin = `${AssetPath.ui}shichangzhanling_tm/${current.city_photo}.png`;
    // A card without a celebrity is told so too: a group of two takes the places 0 and 2, and card
    // 1 gets undefined.
    for (const [i, card] of this.cards.entries())
      card.show(cards.find(([place]) => place === i)?.[1], beaten + 1);
    // A ladder has at least one card, so first exists. Beating the first of three keeps first.id,
    // and the cards stay still. They slide in for a new group, and also when the draw before had
    // the last of the city as the next one.
    const [[, first]] = cards;
    if (first.id !== this.shown || this.wasLast)
      for (const [i, [place]] of cards.entries()) this.cards[place].slideIn(i);
    this.shown = first.id;
    this.wasLast = isLast;
  }

  private challenge({ row }: CelebrityCard): void {
    const { pveMgr } = app;
    if (!row) return;
    // The stores must have come as far as his city; otherwise a tip names the province that is
    // needed.
    if (row.city <= pveMgr.pveId) {
      app.open(PageId.PVE_CHALLENGE_INFO_PAGE, row.id);
      return;
    }
    const province = pveMgr.getProvinceId(TemplateStore.getMdjy_cityTempById(row.city)?.pass_province ?? 0);
    const name = TemplateStore.getMdjy_provinceTempById(province)?.name ?? '';
    app.showTip(`需要首先达到${pveMgr.getProvinceCount(province)}.${name}市场`);
  }

  private showRanking(): void {
    app.uiRoot.general.open(PageId.COMMON_RANK_PAGE, (page) => page.setData(RANKING));
  }

  /** The ladder stays below the fight, so that it is there for its end. */
  private hideForBattle(_layer: unknown, page: number): void {
    // Asking isOpened serves both ways: the ladder hides when the fight opens and returns when it
    // closes.
    if (page === PageId.PVE_BOSS_BATTLE_PAGE)
      this.visible = !app.uiRoot.general.isOpened(PageId.PVE_BOSS_BATTLE_PAGE);
  }

  /** What the fight has brought, what the whole city brings, and whom the strategy game can be about now. */
  private celebrate({ text, object }: OperationResult): void {
    if (!text) return;
    const reward = readPairs(object.base_award);
    const page = app.open(PageId.PVE_CHALLENGE_SETTLE_PAGE, { isWin: true, reward });
    // A function, because it has to wait until the settlement is closed. If no page came up, it
    // runs at once, so that the city's reward is still shown.
    const next = () => rewardThen(readPairs(object.tg_award), () => this.showTarget(object.id));
    if (page) page.listenOnce(EngineEvent.CLOSE, this, next);
    else next();
  }

  private showTarget(celebrity: number): void {
    if (TemplateStore.getMrtzTempById(celebrity)?.mxgl_open)
      app.open(PageId.PVE_CHALLENGE_CGJS_PAGE, celebrity);
  }
}
