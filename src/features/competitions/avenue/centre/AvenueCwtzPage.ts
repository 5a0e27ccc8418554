/*
 * Leads through the day's challenge by following the player's CState. The table of steps ties each
 * state to an action: asking to begin, choosing the line-up, drawing a card or playing. The button
 * runs the step of the current state, and goOn runs it again whenever the state changes, so the
 * pages follow one another without further taps. A return to NEW is the exception, as it closes
 * what is open instead of beginning again.
 */
import { app } from '../../../../core/app';
import { withCounts } from '../../../../core/pairs';
import { ClientData } from '../../../../core/platform/ClientData';
import type { OperationResult } from '../../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../../ui/display/pictures';
import { getAttrLabel } from '../../../../ui/display/texts';
import { PageBase } from '../../../../ui/page/PageBase';
import { slideInCells } from '../../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { openPage } from '../../../../ui/root/openPage';
import { showRules } from '../../../../ui/root/showRules';
import { YirenshangzhenPage } from '../../lineup/YirenshangzhenPage';
import { showCoins } from '../showCoins';
import { State } from './bands';
import { todaysTheme } from './theme';

const CELLS = 5;
const PLACES = 5;
const RULES = 19;
const BOARD = 2;

/** The challenge of the day, from its line-up to its score. */
export class AvenueCwtzPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_CWTZUI';
  protected override _asset = [`${AssetPath.atlas_ui}xingguangdadao.atlas`];
  protected override _isTweenOpen = false;
  /**
   * Field initialisers run after the base constructor, which is why scope can be used here
   * already.
   */
  private readonly beginning = this.scope.asking();

  /** What the button does, by how far the challenge has come. */
  private readonly steps: Readonly<Record<number, () => void>> = {
    // The request stays open in beginning until goOn marks it as answered on a change of CState.
    [State.NEW]: () => this.beginning.ask(true, () => app.network.call_c_challenge()),
    [State.LINEUP]: () =>
      app.open(PageId.YIRENSHANGZHEN_PAGE, YirenshangzhenPage.TYPE_CWTZ, PLACES, todaysTheme()),
    [State.CARD]: () => {
      // The line-up page belongs to the step before, so it goes before the cards are opened.
      app.uiRoot.general.close(PageId.YIRENSHANGZHEN_PAGE);
      openPage(PageId.AVENUE_SEL_CARD_PAGE);
    },
    [State.GAME]: () => openPage(PageId.AVENUE_CARRY_FIGHT_PAGE),
  };

  protected override onOpen(): void {
    const { view, scope } = this;
    this.markSeen();
    showCoins(scope, view);
    this.initGridView('view_item{0}', 0, CELLS, true);
    const award: readonly number[] = TemplateStore.getCarry_debut_rankTempById(1)?.award ?? [];
    // Only the kinds of items are taken from the first row's award: the callback gives 0 for the
    // counts.
    this.updateGridView(withCounts(award, () => 0));
    const add = TemplateStore.getVipTempById(app.player.GetVip())?.cw_cost_add ?? 0;
    view.box_vip.visible = add > 0;
    view.txt_vip.text = `+${add}%`;
    scope.add(slideInCells({ cells: [view.box_0, view.box_1, view.box_2] }, 0, 80));
    // A new theme only redraws the page, whereas a new CState also runs the step that belongs to
    // it.
    scope.watch(app.globalMgr.globalObj, 'CZhuTiId', this.showState);
    scope.watch(app.player, 'CState', this.goOn);
    scope.result('OPRATE_AOS_C_END', this.onResult);
    scope.tap(view.btn_challenge, this.challenge);
    scope.tap(view.btn_band, () => openPage(PageId.AVENUE_CARRY_RANK_PAGE));
    scope.tap(view.btn_tips, showRules, [RULES]);
    scope.tap(view.btn_rank, () => app.open(PageId.COMMON_RANK_PAGE, BOARD));
    this.showState();
  }

  /** The red dot has done its work for today. */
  private markSeen(): void {
    if (!app.pvpMgr.checkCwtzRed()) return;
    const { clientDataRemoteMgr, sync } = app;
    clientDataRemoteMgr.setIntFieldData(ClientData.CLIENTDATA_CWTZ_TIME, sync.serverTimeBys);
    // The event follows the new time, so whoever reads the field on hearing it finds today's
    // value.
    clientDataRemoteMgr.event(ClientData.EVENT_UPDATE_FLAG);
  }

  private showState(): void {
    const { view } = this;
    const theme = todaysTheme();
    const isOver = app.player.GetCState() === State.OVER;
    view.btn_challenge.visible = !isOver;
    view.image_over.visible = isOver;
    // The button and the mark for a finished day are set before this, as they don't depend on the
    // theme. Without a theme the attribute keeps its last picture and text.
    if (theme === undefined) return;
    view.image_attr.skin = getSkinByAttrType(theme);
    view.txt_attr.text = getAttrLabel(theme);
  }

  private challenge(): void {
    // A state without an entry, such as OVER, does nothing.
    this.steps[app.player.GetCState()]?.();
  }

  /** Each step opens the next one by itself. */
  private goOn(): void {
    const state = app.player.GetCState();
    this.beginning.answered();
    this.showState();
    // NEW must not go through the steps here: its entry would ask for a new challenge at once,
    // without the player's tap.
    if (state === State.NEW) this.beginAnew();
    else this.steps[state]?.();
  }

  /** It is midnight: nothing comes of what has been begun. */
  private beginAnew(): void {
    const { general } = app.uiRoot;
    for (const page of [PageId.YIRENSHANGZHEN_PAGE, PageId.AVENUE_CARRY_FIGHT_PAGE]) general.close(page);
    app.showTip('新的一天开始了，请重新挑战~');
  }

  /** The game shows it itself, unless it has been left. */
  private onResult({ object }: OperationResult): void {
    if (!app.uiRoot.general.isOpened(PageId.AVENUE_CARRY_FIGHT_PAGE))
      app.open(PageId.AVENUE_CARRY_RESULT_PAGE, object ?? {});
  }
}
