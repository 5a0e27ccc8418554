/*
 * Shows up to three rivals of the draft beside the player's own rank, chances and strength, and
 * sends refreshes and five fights in a row to the server; a single fight is handed to its own
 * page. onOpen subscribes to messages and player values and then asks for the rivals. The answer
 * reaches showRivals, which fills the list that challenge and fightFive read by place. The guards
 * refreshing and fighting tell answers to this panel's own requests from others of the same kind.
 * The rank stored on closing is what warn compares with at the next opening.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { readList } from '../../../core/readJson';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { escapeMarkup, timer, tween } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { Protocol } from '../../../net/protocol/Protocol';
import { isMe } from '../../../objects/player/isMe';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { openPage } from '../../../ui/root/openPage';
import { buyChances, canChallenge, editLineup } from './chances';
import { type DraftRival, DraftRivalView } from './DraftRivalView';
import { draftRecords, Side } from './records';

const PLACES = [0, 1, 2];
/** Whom five fights in a row are against. */
const QUICK_RIVAL = 2;
const QUICK_FIGHTS = 5;
const GIFT_OF_DRAFTS = 2;
/**
 * Milliseconds: the tip stands for 2000 and then fades for 500, so it is gone after two and a half
 * seconds.
 */
const TIP = { shown: 2000, fades: 500 };
const { BIT_DRAFT_SHUAXIN } = PlayerData;

const config = () => TemplateStore.getConfigTempById(1);

/** Whom the player can challenge, and how often. */
export class DraftChallengePanel extends TabPanelBase<'JingJiChangUI'> {
  /**
   * The last answer that was not empty. The index is the place on the screen, so a tap on place i
   * means rivals[i].
   */
  private rivals: readonly DraftRival[] = [];
  /**
   * Made once for the life of the panel: cleared at each opening and closing, and destroyed in
   * destory.
   */
  private readonly places = PLACES.map((i) => new DraftRivalView(this.placeAt(i)));
  /** Second taps would pay twice. */
  private readonly refreshing = this.scope.redrawing();
  /**
   * Set by fightFive and ended by onQuickEnd or onChanged. It also tells onChanged whether the
   * refused fight was started here.
   */
  private readonly fighting = this.scope.asking();

  private placeAt(i: number) {
    return this.view[`view_player${i}`];
  }

  /**
   * The subscriptions come before the query, so its answer finds a receiver. The show methods are
   * then called once by hand to draw the present state, and warn comes last, on top of a filled
   * panel.
   */
  protected override onOpen(): void {
    const { view, scope } = this;
    const data = app.player;
    view.box_qmxx.visible = true;
    view.box_tip.visible = false;
    for (const i of PLACES) {
      this.places[i].clear();
      scope.tap(this.placeAt(i), this.challenge, [i]);
    }
    scope.receive(Protocol.MSG_DRAFT_QUERY, (_, { data: text }) => this.showRivals(text));
    scope.result('OPRATE_DRAFT_SUCCESS_FIVE', this.onQuickEnd);
    scope.result('OPRATE_DRAFT_ERROR_OWNGUID', this.onChanged);
    scope.watch(
      data,
      ['DraftRank', 'DraftFightCount', 'DraftBuffCount', 'DraftFightBuyCount'],
      this.showStanding,
    );
    scope.watch(data, ['Diamond', 'PlayerBit'], this.showPrice);
    scope.watch(data, ['DailyDraftFightCount', 'PlayerBit'], this.showGift);
    scope.watch(data, ['DraftStarList', 'DraftTutorList'], this.showForce);
    scope.tap(view.btn_my, editLineup);
    scope.tap(view.btn_count_add, buyChances);
    scope.tap(view.btn_record, () => openPage(PageId.DRAFT_RECORD_PAGE));
    scope.tap(view.btn_times_gift, () => app.open(PageId.SMALL_GAME_TIMES_REWARD, GIFT_OF_DRAFTS));
    scope.tap(view.btn_draft_refresh, this.refresh);
    scope.tap(view.btn_quick, this.fightFive);
    scope.tap(view.btn_tip, this.showTip);
    app.network.call_draft_query('');
    this.showStanding();
    this.showPrice();
    this.showGift();
    this.showForce();
    this.warn();
  }

  protected override onClose(): void {
    const { view } = this;
    // Remembers the rank the player has seen. Without this, warn would report the same loss again
    // at the next opening.
    app.clientDataRemoteMgr.setIntFieldData(ClientData.CLIENTDATA_DRAFT_LAST_RANK, app.player.GetDraftRank());
    tween.clearAll(view.box_tip);
    for (const place of this.places) place.clear();
    view.box_qmxx.visible = false;
  }

  override destory(): void {
    super.destory();
    for (const place of this.places) place.destroy();
  }

  // What is shown.

  private showStanding(): void {
    const { view } = this;
    const rank = app.player.GetDraftRank();
    const free = config()?.allstar_draft_challenge_top ?? 0;
    // A rank of 0 means that the player is not on the list, and is shown as such.
    view.txt_rank.text = `我的排名:${rank || '未上榜'}`;
    view.txt_yc_count.text = `${app.pvpMgr.draftChances}/${free}`;
    const buffs = app.player.GetDraftBuffCount();
    view.label_add_num.text = buffs;
    view.btn_yc_add.gray = buffs === 0;
  }

  private showForce(): void {
    const force = app.pvpMgr.getPvpForce(readList<number>(app.player.GetDraftStarList()));
    this.view.txt_fight.text = `我的能力：${TextHelper.sampleNum(force)}`;
  }

  /**
   * The bit tells that the free refresh is used up. Until then the price is 0; afterwards it is
   * the second entry of the cost list, or 0 if the template is missing.
   */
  private get refreshPrice(): number {
    return app.player.GetPlayerBit(BIT_DRAFT_SHUAXIN) ? (config()?.allstar_refresh_cost[1] ?? 0) : 0;
  }

  private showPrice(): void {
    const { txt_num } = this.view;
    const price = this.refreshPrice;
    // Asks for the bit and not for a price of 0, so the word for free appears just while the free
    // refresh is left.
    txt_num.text = app.player.GetPlayerBit(BIT_DRAFT_SHUAXIN) ? price : '免费';
    txt_num.color = app.player.GetDiamond() >= price ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private showGift(): void {
    // One fight is enough for the gift if the template gives no number.
    const needed = TemplateStore.getTimes_rewardTempById(1)?.times_num ?? 1;
    const { txt_pro, image_red_gift } = this.view;
    txt_pro.text = `进度${app.player.GetDailyDraftFightCount()}/${needed}`;
    image_red_gift.visible = app.pvpMgr.isDraftGiftDue;
  }

  /**
   * Receives the answers to the first query, to a refresh and to the query after a changed rival.
   * An empty list leaves the old rivals standing. With two rivals the third place is hidden, and
   * challenge ignores it because rivals[2] is undefined.
   */
  private showRivals(text: string): void {
    const rivals = readList<DraftRival>(text);
    if (rivals.length === 0) return;
    this.rivals = rivals;
    for (const i of PLACES) {
      this.placeAt(i).visible = i < rivals.length;
      if (rivals[i]) this.places[i].show(rivals[i]);
    }
    // The same message also answers plain queries, so success is announced just when a refresh was
    // waiting.
    if (this.refreshing.answered()) app.showTip('刷新成功');
  }

  /**
   * A tap while the tip stands starts its 2000 milliseconds anew: the pending hide is dropped
   * first, or it would cut the new time short. The opening movement is played just for a hidden
   * box.
   */
  private showTip(): void {
    const { box_tip } = this.view;
    timer.clear(this, this.hideTip);
    if (!box_tip.visible) ButtonTween.openBox(box_tip);
    box_tip.visible = true;
    box_tip.alpha = 1;
    timer.once(TIP.shown, this, this.hideTip);
  }

  private hideTip(): void {
    const { box_tip } = this.view;
    tween.to(box_tip, { alpha: 0 }, TIP.fades, 'linear', () => {
      box_tip.visible = false;
    });
  }

  /** Somebody has taken the player's place since he was here. */
  private warn(): void {
    const rank = app.player.GetDraftRank();
    const seen = app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_DRAFT_LAST_RANK);
    // A greater number is a worse rank: seen at 12 and now at 15 means three places lost. The
    // notice also needs a lost defence among the records, which supplies the name; a drop without
    // one stays silent.
    const lost =
      rank > seen && draftRecords().find(({ type, result }) => type === Side.DEFENCE && result !== 1);
    if (!lost) return;
    // The name was chosen by another player, so its characters are escaped before they enter the
    // text.
    const name = escapeMarkup(TextHelper.getPlayerName(lost.target_name));
    const text = '{0}在全民选秀中挑战了你并获得胜利，你的排名下降到第{1}位';
    app.uiRoot.alert(StringUtil.substitute(text, name, rank), null, '确定');
  }

  // What the player does.

  private challenge(i: number): void {
    // A place may have no rival yet, before the first answer or when fewer than three came. The
    // player himself can be among the rivals, hence the check by guid.
    const rival = this.rivals[i];
    if (!rival || !canChallenge(1)) return;
    if (isMe(rival.own_guid)) app.showTip('不能挑战自己哦~');
    else app.uiRoot.general.open(PageId.DRAFT_FIGHT_PRE_PAGE, (page) => page.setData(rival), null, this.view);
  }

  private refresh(): void {
    // While a refresh is free this checks for 0 diamonds. The waiting ends in showRivals, when the
    // new rivals arrive.
    if (!this.refreshing.isWaiting && app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.refreshPrice]))
      this.refreshing.ask(true, () => app.network.call_draft_shuaxin());
  }

  /**
   * Fights the rival in the third place with the lineup and tutor stored for the draft, without
   * opening the page for choosing artists. The company level is checked first, then whether five
   * chances are there. Rank and guid are sent together, and if they no longer match, onChanged
   * loads the rivals again.
   */
  private fightFive(): void {
    const needed = config()?.qmxx_quick_open ?? 0;
    const rival = this.rivals[QUICK_RIVAL];
    if (app.player.GetCompanyLv() < needed) app.showTip(`达到企业等级${needed}可开启此功能~`);
    else if (canChallenge(QUICK_FIGHTS) && rival)
      this.fighting.ask(true, () =>
        app.network.call_draft_fight(
          rival.rank,
          rival.own_guid ?? '',
          app.player.GetDraftStarList(),
          app.player.GetDraftTutorList(),
          QUICK_FIGHTS,
        ),
      );
  }

  /** Somebody else has the place of the rival by now. Of a single fight its own page tells. */
  private onChanged(): void {
    if (!this.fighting.answered()) return;
    app.network.call_draft_query('');
    app.showTip('对手信息已经变化');
  }

  /** What five fights have brought, each thing once. */
  private onQuickEnd({ object }: OperationResult): void {
    this.fighting.answered();
    const reward = app.itemMgr.dealPack(readPairs(object.award));
    app.open(PageId.DRAFT_FIGHT_RESULT_PAGE, { reward, win: object.result, rank: object.rank });
  }
}
