/*
 * Draws the market from fields of the player, in one of three modes: a stage to occupy, a leader
 * to beat, or everything cleared. updateInfo asks marketOf for the state, keeps it in `market` and
 * chooses what is visible; the sales bar, the button and the leader's answer all read that kept
 * value later. Watches on the player redraw either the whole page or just the part that a field
 * touches. The button opens the page of records in stage mode, and in leader mode sends a query
 * whose answer opens the fight.
 */
import { app } from '../../../core/app';
import { ratio } from '../../../core/math/rounding';
import { readObject } from '../../../core/readJson';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { Image, timer } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabel, getProfessionByPos } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { UIEvent } from '../../../ui/registry/UIEvent';
import { openPage } from '../../../ui/root/openPage';
import { showRules } from '../../../ui/root/showRules';
import {
  leaderReward,
  leaderTitle,
  type Market,
  marketOf,
  nextMilestone,
  stageReward,
  stageTitle,
  targetOf,
} from '../../competitions/draft/marketStages';
import { MarketHoldStageItem } from './MarketHoldStageItem';

const folder = `${AssetPath.ui}shichangzhanling/`;
const RULES = 202;
const GIFT = 4;
const CELLS = 5;
/** Asks who leads the market. The fight against him is one of two kinds. */
const LEADER = 1;
const MARKET_FIGHT = 1;
const TIP_TIME = 2000;
/** Where the stages of a group stand: by turns low and high. */
const STRIP = [0, 1, 2, 3, 4];
/**
 * Odd places stand high and even ones low: place 3 is at x 12 + 141 * 3 = 435 and y 0, place 2 at
 * x 294 and y 110.
 */
const place = (i: number) => ({ x: 12 + 141 * i, y: i % 2 ? 0 : 110 });

const green = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_GREEN);

/** The market of the town: the company occupies it stage by stage, and beats those who lead it. */
export class ShichangzhanlingPage extends PageBase {
  override readonly viewName = 'ShiChangZhanLingUI';
  protected override _asset = [`${AssetPath.atlas_ui}shichangzhanling.atlas`];
  protected override _isTweenOpen = false;

  /**
   * Filled once by buildStrip. The order matters, since showStage derives the stage of an item
   * from its index.
   */
  private items: readonly MarketHoldStageItem[] = [];
  /**
   * What marketOf gave at the last updateInfo, or undefined if it gave nothing. Whoever reads it
   * has to allow for that.
   */
  private market: Market | undefined;
  /**
   * Keeps a second tap from sending the leader query again while the first is unanswered; onLeader
   * reports the answer.
   */
  private readonly asking = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initMoneyView();
    this.initGridView('view_item{0}', 0, CELLS, true);
    // The strip has to exist before updateInfo runs below, because showStage fills its items.
    this.buildStrip();
    view.image_done.visible = view.box_time.visible = false;
    scope.tap(view.btn_sure, this.act);
    scope.tap(view.btn_time, this.showTime);
    scope.tap(view.btn_gift, this.openGift);
    scope.tap(view.btn_tips, showRules, [RULES]);
    // These four decide the stage, the leader and both bonuses, so a change to one of them redraws
    // everything. The two watches after this one refresh only the gift or the sales bar.
    scope.watch(
      app.player,
      ['MarkHoldId', 'MarkHoldBoss', 'MarkHoldQuFeng', 'MarkHoldShenFen'],
      this.onCharpterChange,
    );
    scope.watch(app.player, 'MarkHoldAwardBit', this.upadteGift);
    scope.watch(app.player, 'MarkHoldSale', this.updatePro);
    scope.receive(Protocol.MSG_MARK_HOLD_QUERY, this.onLeader);
    scope.listen(app.uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.hideForBattle);
    this.updateInfo();
    scope.everySecond(this.countDown);
  }

  /**
   * The four lines are added before the five items, so that the items are drawn over their ends.
   */
  private buildStrip(): void {
    const { box_strip } = this.view;
    for (const i of STRIP.slice(1)) {
      const line = box_strip.addChild(new Image(`${folder}tu_gk8.png`));
      const isFalling = i % 2 === 0;
      line.setSize(90, 90);
      line.position.set(place(i).x - 50 + (isFalling ? 90 : 0), 98);
      if (isFalling) line.scale.x = -1;
    }
    this.items = STRIP.map((i) => {
      const item = box_strip.addChild(new MarketHoldStageItem());
      item.position.set(place(i).x, place(i).y);
      return item;
    });
  }

  /**
   * The page of records belongs to the stage it was opened for, so it is closed as soon as the
   * stage, the leader or a bonus changes.
   */
  private onCharpterChange(): void {
    this.updateInfo();
    app.uiRoot.general.close(PageId.SHICHANGZHANLING_CPK_PAGE);
  }

  /**
   * Without a market the page takes the look of a stage but hides the sales box. Its button stays
   * visible, and act ignores the tap.
   */
  updateInfo(): void {
    const { view } = this;
    const market = marketOf(app.player);
    this.market = market;
    const isStage = !market || market.mode === 'stage';
    view.box_strip.visible = isStage;
    view.box_sale.visible = !!market && isStage;
    view.box_leader.visible = !isStage;
    view.image_done.visible = market?.mode === 'cleared';
    view.btn_sure.visible = market?.mode !== 'cleared';
    view.image_bg.skin = `${folder}ty_gk${isStage ? '' : '2'}.jpg`;
    if (!market) return;
    if (isStage) this.showStage(market);
    else this.showLeader(market);
    this.upadteGift();
  }

  private showStage(market: Market): void {
    const { view } = this;
    const { period, stage, groups } = market;
    // Each group before this one accounts for five stages: with `groups` at 1, the items stand for
    // stages 6 to 10.
    for (const [i, item] of this.items.entries()) item.setData(stage, STRIP.length * groups + i + 1);
    const bonus = TemplateStore.getSczl_bestaddTempById(app.player.GetMarkHoldQuFeng());
    view.txt_title.text = stageTitle(stage);
    view.txt_add.innerHTML = StringUtil.substitute(
      '本期加成：{0} 曲风唱片销量{1}',
      green(getMusicLabel(bonus?.best ?? 0)),
      green(`+${bonus?.best_percentage ?? 0}%`),
    );
    view.txt_reward.text = '完成奖励';
    view.btn_sure.label = '前往占领';
    this.updateGridView(stageReward(period, stage));
    // The target depends on the stage, so the bar has to be redrawn here even if the sales
    // themselves have not changed.
    this.updatePro();
  }

  /**
   * Serves both the leader mode and the cleared one, which differ here in the count: a red 0/1
   * before the win, a green 1/1 after it.
   */
  private showLeader(market: Market): void {
    const { view } = this;
    const { period, groups, mode } = market;
    const bonus = TemplateStore.getSczl_identityaddTempById(app.player.GetMarkHoldShenFen());
    view.txt_title.text = leaderTitle(market);
    view.txt_add.innerHTML = StringUtil.substitute(
      '本期加成：{0} 艺人上阵时能力{1}',
      green(getProfessionByPos(bonus?.identity ?? 0)),
      green(`+${bonus?.identity_percentage ?? 0}%`),
    );
    const count = mode === 'cleared' ? green('1/1') : HtmlUtil.addHtmlColor('0/1', UIColor.COLOR_RED);
    view.txt_leader.innerHTML = `与本地唱片销量龙头企业进行角逐（${count}）`;
    view.txt_reward.text = '胜出奖励';
    view.btn_sure.label = '挑 战';
    this.updateGridView(leaderReward(period, groups));
  }

  /**
   * Also called by the watch on the sales, so it relies on the market kept by the last updateInfo.
   */
  private updatePro(): void {
    const { view, market } = this;
    if (!market) return;
    const target = targetOf(market.period, market.stage);
    const sales = app.player.GetMarkHoldSale();
    view.txt_sale.text = `${TextHelper.sampleNum(sales)}/${TextHelper.sampleNum(target)}`;
    view.pro.value = ratio(sales, target);
  }

  private upadteGift(): void {
    const { view } = this;
    const { needed, isReached } = nextMilestone(app.player);
    view.image_red.visible = isReached;
    // The id names the stage being worked on, so one less is the number finished: id 11 shows 10.
    // The lower bound keeps an id of 0 from showing -1.
    view.txt_gift.text = `进度:${Math.max(app.player.GetMarkHoldId() - 1, 0)}/${needed}`;
  }

  private openGift(): void {
    if (nextMilestone(app.player).isOver) app.showTip('奖励已经全部领取');
    else app.open(PageId.SMALL_GAME_TIMES_REWARD, GIFT);
  }

  /**
   * In leader mode this only sends the question. The fight page opens later, from onLeader.
   */
  private act(): void {
    const { market } = this;
    if (!market) return;
    if (market.mode === 'stage') app.uiRoot.general.open(PageId.SHICHANGZHANLING_CPK_PAGE);
    else if (market.mode === 'leader')
      this.asking.ask(true, () => app.network.call_mark_hold_query(LEADER, ''));
    else app.showTip('已通关');
  }

  private onLeader(_: number, { type, data }: MessageRecord<'mark_hold_query'>): void {
    // The same message also answers the query for records, which has type 0. An answer that comes
    // when no leader is due any more is dropped too.
    if (type !== LEADER || this.market?.mode !== 'leader') return;
    const { star_list, force } = readObject(data) ?? {};
    if (!star_list) return;
    this.asking.answered();
    // Just the line-up and its force come from the server. The other fields are fixed, to give the
    // fight page an opponent of the shape it is handed.
    const enemy = { guid: 'sczl_boss', name: '', head: '', sex: 1, rank: 0, star_list, force };
    openPage(PageId.DINGLIU_DRAFT_FIGHT_PRE_PAGE, (page) =>
      page.setData(enemy, app.player.GetMarkHoldShenFen(), MARKET_FIGHT),
    );
  }

  private countDown(): void {
    // Stops at 0 once the time is over. An end of 1000 and a clock of 940.7 leave 1000 - 940 = 60.
    const left = Math.max(app.player.GetMarkHoldTime() - Math.floor(app.now), 0);
    this.view.txt_time.text = `挑战倒计时：${Sync.getTimeShortStr9(left)}`;
  }

  private showTime(): void {
    const { box_time } = this.view;
    // A tap while the box is open does not play the opening again, but it still asks the timer to
    // hide the box.
    if (!box_time.visible) {
      box_time.visible = true;
      ButtonTween.openBox(box_time);
    }
    timer.once(TIP_TIME, this, this.hideTime);
  }
  private hideTime(): void {
    this.view.box_time.visible = false;
  }

  /**
   * The event reports both opening and closing, so the page asks whether the battle is open now,
   * and is visible exactly when it is not.
   */
  private hideForBattle(_layer: unknown, page: number): void {
    if (page === PageId.SHANGYEYANCHU_BATTLE_PAGE)
      this.visible = !app.uiRoot.general.isOpened(PageId.SHANGYEYANCHU_BATTLE_PAGE);
  }
}
