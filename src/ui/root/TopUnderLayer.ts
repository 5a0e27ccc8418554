import type { PointData } from 'pixi.js';
import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { EngineEvent, type Node } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageClass, type PageOf } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import { isGuided } from './gates';
import { PageLayer } from './PageLayer';
import { isMoney, isOwnedOutfit, isRecord, isTutor, numberOf, type Reward, readRewards } from './rewards';

type Done = (() => void) | null;

/** Guides that show rewards in their own way. */
const GUIDES_WITH_REWARDS: readonly number[] = [96, 132];
const GET_MONEY = 0;
/** Where rewards fly from when their popup has closed. */
const POPUP: PointData = { x: 357, y: 600 };

/** Holds tips, rewards and what the player has just gained. */
export class TopUnderLayer extends PageLayer {
  /** The oldest first. */
  private readonly _tipQueue: string[] = [];
  /** What the open popup shows, and flies when it closes. */
  private _reward: readonly Reward[] = [];
  /** Who waits for the popup to close: it may have been filled several times. */
  private waiting: (() => void)[] = [];

  /** Whether a page here would cover one that opens on the general layer. */
  get isCovering(): boolean {
    return this.modalPages.length > 0;
  }

  /** Makes room for a page of the general layer. */
  clearWay(): void {
    for (const page of this.modalPages) page.close();
  }

  private get modalPages() {
    return [...this._pages.values()].filter(({ isModal }) => isModal);
  }

  // Tips.

  showTip(text?: string): void {
    if (text) this._tipQueue.push(text);
  }

  /** A tip out of the table of texts, with values in its gaps. */
  showTipById(id: number, ...values: unknown[]): void {
    this.showTip(StringUtil.substitute(TemplateStore.getPhb_goodTempById(id)?.word, ...values));
  }

  /** Shows the next tip, on another layer where this one is covered, and in place of the one before. */
  checkQueue(layer: PageLayer = this): void {
    const text = this._tipQueue.shift();
    if (!text) return;
    const held = layer.getPage(PageId.TIPS);
    if (held) held.setText(text);
    else layer.open(PageId.TIPS, (page) => page.setText(text), null, null, true);
  }

  // Rewards.

  /**
   * Shows [id, count, id, count …]: records, tutors and outfits on pages of their own, all else in one popup. `onDone`
   * runs when the last of them has closed. Without `keepMoney` the money flies at once, from `x` and `y`.
   */
  showReward(
    list?: readonly number[] | null,
    prevView?: Node | null,
    fly = true,
    onDone?: Done,
    keepMoney = true,
    type = 0,
    x = 322,
    y = 640,
    extra?: readonly number[] | null,
    fansBefore = 0,
    fansAdded = 0,
    merge = true,
  ): void {
    if (!list) return;
    const rewards = readRewards(list, merge);
    const flies = !keepMoney || app.guideMgr.is_show_zhangjie;
    if (flies) for (const money of rewards.filter(isMoney)) this.flyMoney([money], { x, y });
    const shown = flies ? rewards.filter((reward) => !isMoney(reward)) : rewards;

    const records = this.showRecords(shown.filter(isRecord));
    const rest = shown.filter((reward) => !isRecord(reward));
    const tutors = rest.filter(isTutor);
    if (rest.length === 0) after(records, onDone);
    else if (tutors.length > 0) {
      const others = rest.filter((reward) => !isTutor(reward));
      this.showTutor(
        tutors.flatMap((tutor) => [numberOf(tutor), tutor[1]]),
        others.flat(),
        fly,
        onDone,
      );
    } else if (rewards.length === 1 && isOwnedOutfit(rest[0])) {
      const fill = (page: PageOf<typeof PageId.STAR_DRESS_REPEAT_PAGE>) => page.setData(rest[0][0]);
      openThen(app.uiRoot.general, PageId.STAR_DRESS_REPEAT_PAGE, fill, onDone);
    } else this.showPopup(rest, fly, onDone, prevView, [type, extra, false, fansBefore, fansAdded]);
  }

  /** Shows new tutors, as [tutor, count …] with count 0 for one that the player has already, and then the rest. */
  showTutor(tutors: readonly number[], rest?: readonly number[] | null, fly = true, onDone?: Done): void {
    if (tutors.length === 0) {
      if (rest?.length) this.showPopup(readRewards(rest, false), fly, onDone);
      else onDone?.();
      return;
    }
    const [tutor, count, ...others] = tutors;
    const next = () => this.showTutor(others, rest, fly, onDone);
    const fill = (page: PageOf<typeof PageId.GET_NEW_TUTOR_PAGE>) => page.setData(tutor - 1, count !== 0);
    openThen(this, PageId.GET_NEW_TUTOR_PAGE, fill, () => {
      const change = count === 0 && TemplateStore.getDaoshiTempById(tutor)?.change;
      if (change) this.showReward(change, null, true, next);
      else next();
    });
  }

  /** Lets money fly to the money bar and everything else into the bag. */
  flyIcon(list: readonly number[]): void {
    const rewards = readRewards(list, false);
    const money = rewards.filter(isMoney);
    if (money.length > 0) this.flyMoney(money, POPUP);
    app.uiRoot.top.itemCommonEffect(rewards.filter((reward) => !isMoney(reward)).flat(), POPUP);
  }

  // Gains.

  showAbility(before: number, now: number): void {
    this.showGain(PageId.ABILITY_UP_PAGE, before, now);
  }

  showDollarSpeed(before: number, now: number): void {
    this.showGain(PageId.DOLLAR_SPEED_UP_PAGE, before, now);
  }

  private showGain(pageId: number, before: number, now: number): void {
    const held = this.getPage(pageId);
    if (held?.view) held.setData(before, now);
    else this.open(pageId, (page) => page.setData(before, now), null, null, true);
  }

  private flyMoney(money: readonly Reward[], from: PointData): void {
    app.uiRoot.top.moneyCommonEffect(money.flat(), GET_MONEY, from);
  }

  /** Records that the player has already come before new ones. */
  private showRecords(records: readonly Reward[]): Node | undefined {
    if (records.length === 0) return undefined;
    const repeated = records.filter(([, count]) => count === 0);
    const numbers = (repeated.length > 0 ? repeated : records).map(numberOf);
    const pageId = repeated.length > 0 ? PageId.GET_REPEAT_RECORD_PAGE : PageId.GET_RECORD_PAGE;
    return app.uiRoot.top.open<number>(pageId, (page) => page.setData(numbers));
  }

  private showPopup(
    rest: readonly Reward[],
    fly: boolean,
    onDone?: Done,
    prevView?: Node | null,
    more: [type?: number, extra?: readonly number[] | null, stamina?: boolean, ...fans: number[]] = [],
  ): void {
    this._reward = rest;
    if (app.guideMgr.is_show_zhangjie || isGuided(...GUIDES_WITH_REWARDS)) return;
    if (onDone) this.waiting.push(onDone);
    const fill = (page: PageOf<typeof PageId.COMMON_REWARD_PAGE>) =>
      page.setData(rest.flat(), fly, this.finishPopup, ...more);
    const held = this.getPage(PageId.COMMON_REWARD_PAGE);
    if (held) {
      fill(held);
      return;
    }
    const closed = () => fly && this.flyIcon(this._reward.flat());
    const page = this.open(PageId.COMMON_REWARD_PAGE, fill, closed, prevView);
    if (!page && !this.isShut) this.finishPopup();
  }

  /** Given to the popup, which runs it when it has closed. */
  private readonly finishPopup = () => {
    for (const done of this.waiting.splice(0)) done();
  };
}

/** Opens a page and goes on when it has closed, also if its code has to come first. */
function openThen<Id extends number>(
  layer: PageLayer,
  pageId: Id,
  fill: (page: PageOf<Id>) => void,
  next?: Done,
): void {
  if (PageClass.isComing(pageId)) layer.openAndWait(pageId, fill).then(next);
  else after(layer.open(pageId, fill), next);
}

/** Goes on once a page has closed, or at once without one. */
function after(page: Node | undefined, next: Done | undefined): void {
  if (!next) return;
  if (page) page.listenOnce(EngineEvent.CLOSE, null, next);
  else next();
}
