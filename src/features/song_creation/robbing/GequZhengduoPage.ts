/*
 * Asks the server for companies to rob, lists them and sends the robbery that the player chooses.
 * setData keeps the numbers that query and rob send, so it has to come before the first query. The
 * answer arrives as a message and fills the list through showTargets, whose rows call back into
 * rob. The result of the operation then shows the fight or the five outcomes, and the page closes
 * shortly after.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, timer } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { Protocol } from '../../../net/protocol/Protocol';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { BuyTimes } from '../../../ui/popups/purchase/buyTypes';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { isWanted } from '../../../ui/root/gates';
import { ROB_TICKET } from '../creationRules';
import { type RobTarget, RobTargetRow } from './RobTargetRow';
import { robsLeftText, robTickets, showRobbery } from './robs';

/**
 * Milliseconds between opening and the first query.
 */
const FIRST_QUERY = 200;
/**
 * Milliseconds for which btn_change stays disabled after a tap, however soon the answer comes.
 */
const CHANGE_PAUSE = 3000;
/**
 * Milliseconds the page stays once its robbery is answered, so that what the result has opened
 * comes first.
 */
const CLOSE = 300;
/** The best chance with somebody whom the player surely beats. */
const BEATABLE = 'player_list,1,btn_zd';

/** The companies that have a fragment, to be robbed once or five times. */
export class GequZhengduoPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_CYZDUI';
  protected override _asset = [`${AssetPath.atlas_ui}gequchuangzuo.atlas`];
  protected override _isTweenOpen = false;

  private place = 0;
  private fragment = 0;
  private kind = 0;
  private id = 0;
  private endSlide: (() => void) | undefined;
  /** A second tap would cost another robbery. */
  private readonly robbing = this.scope.asking();

  /** The place of the music box, the fragment that is wanted, and what is created there: a record or a box. */
  setData(slot: number, fragment: number, kind: number, id: number): void {
    this.place = slot;
    this.fragment = fragment;
    this.kind = kind;
    this.id = id;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    view.player_list.itemRender = RobTargetRow;
    view.image_zd.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(ROB_TICKET)?.icon}.png`;
    scope.watch(player, ['CurGqczFightCount', 'GqczFightBuyCount'], this.showCount);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showTickets);
    // The data is JSON text, which showTargets parses.
    scope.receive(Protocol.MSG_GQCZ_QUERY_TARGET, (_, { data }) => this.showTargets(data));
    scope.result('OPRATE_GQCZ', this.onResult);
    scope.tap(view.btn_add_count, () => app.open(PageId.TONGYONG_BUY_TIMES, BuyTimes.TYPE_GEQU));
    scope.tap(view.box_zd, () =>
      app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(ROB_TICKET)),
    );
    scope.tap(view.btn_change, this.change);
    this.showCount();
    this.showTickets();
    timer.once(FIRST_QUERY, this, this.query);
  }

  private showCount(): void {
    this.view.txt_count.text = robsLeftText();
  }

  private showTickets(): void {
    this.view.txt_zd.text = TextHelper.sampleNum(robTickets());
  }

  private query(): void {
    // The order differs from that of setData: after setData(3, 2, 1, 40) this sends 1, 40, 2, and
    // the place 3 is used by rob alone.
    app.network.call_gqcz_query_target(this.kind, this.id, this.fragment, '');
  }

  private change(): void {
    const { btn_change } = this.view;
    btn_change.disabled = true;
    timer.once(CHANGE_PAUSE, this, () => {
      btn_change.disabled = false;
    });
    this.query();
  }

  /** The first is the easiest to find: he stands last. */
  private showTargets(text: string): void {
    // An empty answer leaves the list as it is.
    if (!text) return;
    const list = this.view.player_list;
    const rob = (index: number, count: number) => this.rob(index, count);
    // The index is given before the list is turned round, so it remains the place in the server's
    // answer. With three targets the rows carry 2, 1, 0, and a tap on the top row robs target 2.
    list.array = readList<RobTarget>(text)
      .map((target, index) => ({ target, index, rob }))
      .reverse();
    list.scrollTo(0);
    // After a change of targets the former slide may still run on the same cells; it is ended
    // first.
    this.endSlide?.();
    this.endSlide = slideInCells(list, 50, 80);
    this.scope.add(this.endSlide);
    if (isWanted(QuestType.CREATING)) this.addGuideEffect(BEATABLE);
  }

  private rob(target: number, count: number): void {
    // The target is a place in the server's answer, not the id of a company. After setData(3, 2,
    // 1, 40), five robberies of target 1 go out as 3, 5, 2, 1.
    this.robbing.ask(true, () => app.network.call_gqcz_fight(this.place, count, this.fragment, target));
  }

  private onResult(result: OperationResult): void {
    // A single robbery brings an object to be played, five bring text that gequMgr turns into
    // results.
    if (result.is('OPRATE_GQCZ_FIGHT')) showRobbery(result);
    if (result.is('OPRATE_GQCZ_FIGHT_FIVE')) app.gequMgr.showRobResult(result.text);
    if (this.robbing.answered()) timer.once(CLOSE, this, this.close);
  }
}
