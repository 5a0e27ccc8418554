/*
 * Runs the auction room as a loop of events and effects. Taps, frames, server results and changed
 * lots go through happen to react, which returns the next room and a list of effects, and the
 * answers table carries these out by drawing, sending or asking. The page replaces its room but
 * leaves the rules to react. Deadlines are measured on the page's own clock, which starts with the
 * start button and stands still without a connection. Giving up also runs as an event, so that the
 * server hears of it before the page closes.
 */
import { app } from '../../../../core/app';
import { SoundMgr } from '../../../../core/assets/SoundMgr';
import { logd } from '../../../../core/log';
import { TextHelper } from '../../../../core/text/TextHelper';
import { type Label, timer } from '../../../../engine';
import { type OperationResult, readPairs } from '../../../../net/protocol/OperationResult';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { showRules } from '../../../../ui/root/showRules';
import { BusinessMgr } from '../../BusinessMgr';
import { CommonExchangeItemPage } from '../entry/CommonExchangeItemPage';
import { AUCTION_RULES } from '../entry/invitation';
import {
  buyOutPrice,
  type Effect,
  isDue,
  type LotResult,
  lotOf,
  Move,
  nextBid,
  openRoom,
  type Room,
  type RoomEvent,
  react,
  seatOf,
  timeOf,
} from '../room';
import { Auctioneer } from './Auctioneer';
import { AuctionGoodsCell, type LotCell, LotState } from './AuctionGoodsCell';
import { BidderSeat } from './BidderSeat';
import { LotShowcase, showLot } from './LotShowcase';
import { chipPicture } from './pictures';

/**
 * Stands in for the length of a frame, in milliseconds, when updateTime is called without one.
 */
const FRAME = 16;
/** After a pause the auction goes on where it was. */
const LONGEST_FRAME = 100;
/** The first bid is offered where the player has just tapped to begin: a second tap of his is none. */
const DOUBLE_TAP = 400;

/** The auction room. What happens in it follows from the rules of the room; this draws it and passes on what is asked. */
export class BusinessAuctionPage extends PageBase {
  override readonly viewName = 'JingPaiUI';
  protected override _asset = ['shangwubu_jp', 'shangwubu_jpwp'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  private room: Room | undefined;
  /**
   * The clock counts milliseconds of auction time from 0, not the time of day. Together with the
   * random source it is handed to react, so the rules need no globals.
   */
  private readonly world = { now: 0, random: Math.random };
  /**
   * Timer reading at the last frame, from which onFrame gets the time passed.
   */
  private seen = 0;
  /**
   * Timer reading when the auction was started, used only to tell a double tap from a bid.
   */
  private began = 0;
  private seats: readonly BidderSeat[] = [];
  private auctioneer!: Auctioneer;
  private showcase!: LotShowcase;
  /**
   * True while the question about leaving is up, so that further taps on close do not stack
   * another one.
   */
  private isAsked = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    this.room = openRoom(player.guid, app.businessMgr.goodsList);
    this.seats = [view.view_seat0, view.view_seat1, view.view_seat2, view.view_seat3].map(
      (seat) => new BidderSeat(seat),
    );
    this.auctioneer = new Auctioneer(view);
    // Takes a function and not the list, because each event may put another room in place of this
    // one.
    this.showcase = new LotShowcase(view.view_show, () => this.room!.lots);
    scope.add(() => this.showcase.stop());
    view.list.itemRender = AuctionGoodsCell;
    // The marked lot is the one being sold, taken from the room, so a tap must not select another.
    view.list.selectEnable = false;
    this.showPhase(false);
    this.updateMoney();

    scope.tap(view.btn_left, () => this.showcase.turn(-1));
    scope.tap(view.btn_right, () => this.showcase.turn(1));
    scope.tap(view.btn_start, this.start);
    scope.tap(view.btn_rule, showRules, [AUCTION_RULES]);
    scope.tap(view.btn_skip, () => this.happen({ type: 'skip' }));
    scope.tap(view.btn_bid, this.bid);
    scope.tap(view.btn_buy, () => this.happen({ type: 'buyOut', chips: player.GetJetton() }));
    scope.watch(player, ['Jetton', 'Dollar', 'Diamond'], this.updateMoney);
    scope.listen(app.businessMgr.handel, BusinessMgr.BUSINESS_CHANGED, this.updateGoods);
    scope.result('OPRATE_SWB_AUCTION', this.onOptHandler);
  }

  /** While the auction goes on, the player is asked first. */
  protected override onCloseTap(): void {
    if (!this.room || this.room.phase === 'over') this.close();
    else if (!this.isAsked) {
      this.isAsked = true;
      app.uiRoot.alert(
        '退出后视为放弃本次竞拍，且未使用的筹码不返还，是否确认退出？',
        this.giveUp,
        '确认退出',
        null,
        true,
        () => {
          this.isAsked = false;
        },
      );
    }
  }

  protected override onClose(): void {
    const { general, topUnder } = app.uiRoot;
    // The player leaves the game: there is nothing to ask or to show.
    if (general.isShut) return;
    // Questions about an auction that is over.
    for (const id of [PageId.TWO_BUTTON_ALERT, PageId.COMMON_EXCHANGE_ITEM_PAGE]) general.close(id);
    if (this.isAsked) general.close(PageId.ONEBUTTONEALERT);
    // Rewards are read from the last state of the room and shown in a layer outside this page,
    // which is going away.
    const rewards = this.room?.rewards ?? [];
    if (rewards.length > 0) topUnder.showReward(rewards);
  }

  override onReconnect(): void {
    this.happen({ type: 'reconnected' });
  }

  // What happens, and what follows from it.

  private readonly giveUp = () => this.happen({ type: 'leave' });

  private happen(event: RoomEvent): void {
    // Popups may close after the page.
    if (!this.room || !this.view) return;
    // The new room is stored before the effects run, since answers such as initAuction and
    // updateBid draw from this.room and would otherwise show the state before the event.
    const [room, effects] = react(this.room, event, this.world);
    this.room = room;
    // The cast is needed because TypeScript cannot see that the answer looked up by effect.do
    // takes exactly that kind of effect.
    for (const effect of effects) (this.answers[effect.do] as (effect: Effect) => void)(effect);
  }

  /**
   * The mapped type demands an answer for each kind of effect, so a kind added to Effect does not
   * compile until it is handled here.
   */
  private readonly answers: { [Kind in Effect['do']]: (effect: Extract<Effect, { do: Kind }>) => void } = {
    tip: ({ text }) => app.showTip(text),
    log: ({ text }) => logd(text),
    // Without a guid the move is the player's own; with one it is sent on behalf of that other
    // bidder.
    ask: ({ guid, move, slot }) => {
      if (guid === undefined) app.network.call_auction_bid(move, slot);
      else app.network.call_auction_robot_bid(guid, move, slot);
    },
    lot: () => this.initAuction(),
    bubble: ({ seat, price }) => this.updateBid(seat, price),
    short: () => this.exitTip(),
    hammer: ({ isSold }) => {
      this.auctioneer.hammer(isSold);
      this.view.ani_stamp.play(0, false);
    },
    // The player sees the hammer fall first.
    won: ({ result }) => this.scope.playOnce(this.view.ani_stamp, () => this.showPrize(result)),
    exit: () => {
      app.network.call_auction_exit();
      this.close();
    },
  };

  private showPrize(result: LotResult): void {
    const goOn = () => this.happen({ type: 'seen' });
    const { general } = app.uiRoot;
    const page = general.open(PageId.BUSINESS_AUCTION_RESULT_PAGE, (opened) => opened.setData(result), goOn);
    // If no page opened, its closing callback would never come, so the room is told at once that
    // the prize was seen. Otherwise the auction would wait for it.
    if (!page) goOn();
  }

  private start(): void {
    this.showcase.stop();
    this.showPhase(true);
    this.happen({ type: 'start' });
    // Both readings start here, so the time spent looking at the lots beforehand is not counted in
    // the first frame.
    this.began = this.seen = timer.elapsed;
    timer.frameLoop(1, this, this.onFrame);
  }

  private bid(): void {
    // A tap 250 ms after the start is dropped, and so is one at exactly 400; from then on taps are
    // bids. The chips are read at the tap, so a purchase made meanwhile counts.
    if (timer.elapsed - this.began > DOUBLE_TAP) this.happen({ type: 'bid', chips: app.player.GetJetton() });
  }

  /** Without a line nothing moves: nobody would hear of it. */
  private onFrame(): void {
    const { elapsed } = timer;
    if (app.network.connected) this.updateTime(elapsed - this.seen);
    // Moves on even while disconnected. Otherwise the first frame after a reconnect would count
    // the whole outage as auction time.
    this.seen = elapsed;
  }

  updateTime(elapsed = FRAME): void {
    const { world } = this;
    // A frame that took 2500 ms moves the clock by 100 only, so a lot cannot run out while the
    // game was paused.
    world.now += Math.min(elapsed, LONGEST_FRAME);
    if (!this.room) return;
    if (isDue(this.room, world.now)) this.happen({ type: 'time' });
    // Read again, because the event above may have put a new room in place, moved to another lot
    // or closed the page.
    const { room } = this;
    const lot = lotOf(room);
    if (!lot || !this.view) return;
    // Outside the bidding no time is left, which makes the auctioneer draw a full bar while the
    // lot is being settled.
    const left = room.phase === 'bidding' ? Math.max(room.endsAt - world.now, 0) : 0;
    // After a skip the price is passed as 0, which keeps the auctioneer from calling out the last
    // seconds; the clock and the bar still run.
    if (room.phase === 'bidding' || room.phase === 'settling')
      this.auctioneer.showTime(left, timeOf(lot), room.hasSkipped ? 0 : room.price);
  }

  private onOptHandler({ object }: OperationResult): void {
    // The guid is turned into text below whatever type the message carries, and missing fields
    // become an empty text and 0.
    const { guid = '', id = 0 } = object;
    const [reward, temp_reward] = [object.reward, object.temp_reward].map(readPairs);
    this.happen({ type: 'result', result: { guid: `${guid}`, id, reward, temp_reward } });
  }

  private updateGoods(): void {
    // The room takes the new lots first, so that the drawing below and the chips at the seats come
    // from the updated list.
    this.happen({ type: 'lots', lots: app.businessMgr.goodsList });
    const lot = this.room && lotOf(this.room);
    if (!lot || !this.view) return;
    this.showLots();
    for (const [i, seat] of this.seats.entries()) seat.showChips(lot.members[i]?.total_price ?? 0);
  }

  private exitTip(): void {
    // While exchanges are left the player may buy chips or leave; after that leaving is the only
    // offer. Either way leaving goes through giveUp, so the rules of the room decide what follows.
    if (app.businessMgr.getExchangeCount() > 0)
      app.uiRoot.alertTwo(
        '当前筹码不足，您可前往兑换筹码或通过退出竞拍结束本次拍卖！',
        '退出竞拍',
        this.giveUp,
        '筹码兑换',
        () => app.open(PageId.COMMON_EXCHANGE_ITEM_PAGE, CommonExchangeItemPage.TYPE_JINGPAI),
      );
    else
      app.uiRoot.alert(
        '本次竞拍筹码兑换次数已用完，您可通过左下角返回按钮自行退出也可通过该提示界面退出，欢迎您的下次光临！',
        this.giveUp,
        '退出竞拍',
      );
  }

  // What is shown.

  private showPhase(isStarted: boolean): void {
    const { view } = this;
    view.box_show.visible = view.btn_start.visible = !isStarted;
    view.box_pm.visible = view.box_acts.visible = isStarted;
  }

  /** The next lot is up. */
  private initAuction(): void {
    const { view, room } = this;
    const lot = room && lotOf(room);
    if (!lot) return;
    const own = seatOf(room, lot);
    // Seats and members share their index, which is also how a bid finds its seat. A seat without
    // a member is left as it is.
    for (const [i, seat] of this.seats.entries()) if (lot.members[i]) seat.show(lot.members[i], i === own);
    // Forgets the last second shown, so the time is written anew even if the new lot begins at the
    // same number, and returns both animations to their start.
    this.auctioneer.rewind();
    this.auctioneer.say('请各位出价！');
    this.showLots();
    view.list.tweenTo(room.lots.indexOf(lot));
    // The bid that follows a price of 0 is the opening price.
    this.showPrice('起拍价', nextBid(lot, 0));
    this.updateBtn();
  }

  /** All lots, and the one that is up. */
  private showLots(): void {
    const { view, room } = this;
    const lot = room && lotOf(room);
    if (!lot) return;
    view.list.array = room.lots.map((goods): LotCell => {
      const isDone = room.done.includes(goods.index);
      // Says sold or passed from the winner's guid alone, so it holds only for lots in done; the
      // others get no stamp below.
      const state = goods.final_guid ? LotState.SOLD : LotState.PASSED;
      return { goods, state: isDone ? state : LotState.NONE, isSelected: goods === lot };
    });
    showLot(view.view_goods, lot);
    const value = app.businessMgr.getGoodsChangeById(lot.id);
    // Things that nobody buys have a value of 0, and their box is hidden instead of showing it.
    view.box_value.visible = value > 0;
    view.txt_value.text = TextHelper.sampleNum(value);
  }

  private showPrice(caption: string, price: number): void {
    this.view.txt_leader.text = caption;
    this.view.txt_price.text = TextHelper.sampleNum(price);
  }

  private updateBid(seat: number, price?: number): void {
    const { view, room } = this;
    const name = room && lotOf(room)?.members[seat]?.name;
    this.seats[seat]?.updateBid(price);
    // Somebody who passes gets his bubble and nothing else: the leader, the price and the
    // auctioneer's words stay with the last bid.
    if (price !== undefined) {
      // Goes through all seats so that the former leader loses his mark in the same step.
      for (const [i, other] of this.seats.entries()) other.leads(i === seat);
      this.showPrice(`${TextHelper.getPlayerName(name ?? '')} 出价`, price);
      this.auctioneer.say(`${price}！还有更高的吗？`);
      view.ani_raise.play(0, false);
      app.soundMgr.playSound(SoundMgr.SOUND_3);
    }
    this.updateBtn();
  }

  private updateMoney(): void {
    const player = app.player;
    this.view.txt_chips.text = TextHelper.sampleNum(player.GetJetton());
    this.view.txt_diamond.text = TextHelper.sampleNum(player.GetDiamond());
    this.updateBtn();
  }

  /** What the player's next move costs. */
  private updateBtn(): void {
    const { view, room } = this;
    const lot = room && lotOf(room);
    if (!lot) return;
    const chips = app.player.GetJetton();
    const show = (label: Label, price: number) => {
      label.text = TextHelper.sampleNum(price);
      // Having exactly the price is enough: 1000 chips against 1000 stay white, 999 turn red. The
      // colour only informs and does not block the tap.
      label.color = chips < price ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
    };
    // A price of 0 means that nobody has bid on this lot yet.
    view.btn_bid.label = room.price === 0 ? '出 价' : '加 价';
    // Once the player's own buy-out is the last bid, another would be pointless; a missing guid
    // marks the bid as his.
    view.btn_buy.disabled = room.lastBid?.move === Move.BUY_OUT && room.lastBid.guid === undefined;
    view.image_bid.skin = view.image_buy.skin = chipPicture();
    show(view.txt_bid, nextBid(lot, room.price));
    show(view.txt_buy, buyOutPrice(lot));
  }
}
