/*
 * Shows one fan club at a time and sends its artist on journeys. A request remembers what was
 * asked; the answer comes as a result event or as a change of app.starMgr, where onArtists
 * compares old values with new ones to tell what has happened. Choosing a club sets shown and goes
 * through slideTo to updateStarInfo, which refills the info, the cards and both prices.
 * JourneyCards holds the chosen journey, from which updateCost gets the price that canLeave checks
 * later.
 */
import { app } from '../../../core/app';
import { whole } from '../../../core/math/rounding';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, type Node, timer, tween } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getItemIcon } from '../../../ui/display/pictures';
import { getJiequName } from '../../../ui/display/texts';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { BuyTimes } from '../../../ui/popups/purchase/buyTypes';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import {
  clubLevel,
  hasGift,
  journeyPrice,
  mostCoreFans,
  mostJourneys,
  ownCompany,
  PUBLIC_RELATIONS,
} from '../../artists/clubs';
import type { StarData } from '../../artists/StarData';
import { ClubInfo, giftOf } from './ClubInfo';
import { showRules } from './clubLook';
import { FansEffect } from './FansEffect';
import { JourneyCards } from './JourneyCards';

const { ITEM_DIAMOND: DIAMOND, ITEM_BANKNOTE: BANKNOTE } = itemIds;
const { sampleNum } = TextHelper;

/** Where the artist stands, and where he comes from and goes to. */
const PLACE = { x: 80, y: 250 };
const OUTSIDE = 560;
const SLIDE = 200;
const FADE_STEP = 50;
/**
 * In milliseconds, the length of both halves of the slide: 200 out and 200 in. A change of SLIDE
 * needs one here too.
 */
const SETTLED = 400;
const CHEER = 800;
const GIFT_TIME = 3000;
const TIP_TIME = 2000;

/**
 * The sign is used in slideTo as a factor for the distance.
 */
const Side = { LEFT: -1, RIGHT: 1 } as const;
type Side = (typeof Side)[keyof typeof Side];

/** A fan club: how it grows, and which journey its artist makes next. */
export class PubHyhPubPage extends PageBase {
  override readonly viewName = 'HouYuanHui_HYHXQUI';
  protected override _asset = ['houyuanhui', 'gongguan', 'bumen_tips'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  /** In the order of the moment when the page was opened or a club was founded. */
  private clubs: readonly StarData[] = [];
  private shown = 0;
  private cards!: JourneyCards;
  private cheers!: FansEffect;
  private idol!: ArtistFigure;
  private info!: ClubInfo;
  private price = 0;
  private refreshPrice = 0;
  /** Who was sent on a journey, and how many core fans somebody had who left at once. */
  private readonly travelling = this.scope.asking<StarData>();
  private readonly leaving = this.scope.asking<{ readonly star: StarData; readonly fans: number }>();
  /** The journeys that were to be exchanged, and the gifts that were taken before. */
  private readonly refreshing = this.scope.redrawing<readonly number[]>();
  private readonly claiming = this.scope.asking<number>();

  /** The place of the club in the list of all clubs. */
  setData(position = 0): void {
    this.shown = position;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.clubs = app.starMgr.starListSortByHyh;
    // Without clubs the page closes before its helpers are built. The cleanup below is not yet
    // registered then, so it never meets an unset field.
    if (this.clubs.length === 0) {
      this.close();
      return;
    }
    // A position past the end, such as 5 in a list of three, falls back to the first club.
    if (!this.clubs[this.shown]) this.shown = 0;
    this.initMoneyView();
    this.cards = new JourneyCards(view);
    this.cheers = new FansEffect(view);
    this.idol = view.image_Avatar.addChild(new ArtistFigure());
    this.info = new ClubInfo(view);
    view.image_Avatar.skin = '';
    view.box_reward.visible = view.box_core_tip.visible = false;
    view.box_empty.label_tips1.text = '暂无行程';
    view.box_empty.label_tips2.text = '选择发展方向后可安排行程~';
    view.txt_tip.text = `核心粉丝占比最高至粉丝群体的${this.sharePercent}%。录制唱片和完成艺人动态可以提高粉丝群体。`;
    view.img_cost_1.skin = `${AssetPath.icon}${getItemIcon(BANKNOTE)}.png`;
    this.bind();
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.onArtists);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateCost);
    scope.watch(app.player, 'Banknote', this.updateCost);
    scope.watch(app.player, 'Diamond', this.showRefreshPrice);
    scope.result('OPRATE_GONGGUAN_JOURNEY', this.onJourney);
    scope.result('OPRATE_GONGGUAN_JOURNEY_FAIL', this.onFull);
    // The helpers have running effects of their own, which have to end together with the page's
    // listeners.
    scope.add(() => {
      this.info.end();
      this.cheers.destroy();
      this.idol.clear();
    });
    this.slideTo(Side.LEFT);
  }

  /**
   * The main page closes itself when it opens this one, so it has to be opened again on the way
   * back.
   */
  protected override onClose(): void {
    app.uiRoot.general.open(PageId.PUB_HYH_MAIN_PAGE);
  }

  private bind(): void {
    const { view, scope } = this;
    for (const place of [0, 1, 2]) scope.tap(this.cards.card(place) as Node, this.select, [place]);
    scope.tap(view.btn_pre, this.step, [-1]);
    scope.tap(view.btn_nex, this.step, [1]);
    scope.tap(view.btn_public, this.publish);
    scope.tap(view.btn_quick, this.publishAtOnce);
    scope.tap(view.btn_refresh, this.refresh);
    scope.tap(view.btn_star_list, () => app.uiRoot.general.open(PageId.PUB_HYH_STAR_LIST_PAGE));
    scope.tap(view.btn_rename, () => app.open(PageId.PUB_HYH_RENAME_PAGE, this.star));
    scope.tap(view.btn_tips, showRules);
    scope.tap(view.image_ability, () => app.open(PageId.FAXING_FORCE_TIP_PAGE, PUBLIC_RELATIONS));
    scope.tap(view.view_box, this.claim);
    scope.tap(view.image_core_tip, this.showCoreTip);
  }

  private get star(): StarData {
    return this.clubs[this.shown];
  }
  /**
   * The share is a fraction: 0.3 reads as 30 in the texts.
   */
  private get sharePercent(): number {
    return whole(100 * ownCompany.share);
  }

  // Which club is shown.

  /** Shows the club at a place of this page's own list; false if there is none. */
  changeToStar(position: number): boolean {
    // False tells the caller that there is no such place, which includes the -1 of a failed search
    // in changeToArtist. The club already shown gives true without sliding again.
    if (!this.clubs[position]) return false;
    if (position !== this.shown) {
      this.shown = position;
      this.slideTo(Side.LEFT);
    }
    return true;
  }

  /** Others order the clubs anew while this page keeps its order. */
  changeToArtist(artist: number): boolean {
    return this.changeToStar(this.clubs.findIndex(({ starId }) => starId === artist));
  }

  private step(by: number): void {
    const { clubs, shown, view } = this;
    // Adding the length keeps the sum from going negative. With three clubs, a step back from 0
    // gives (0 - 1 + 3) % 3 = 2, and a step on from 2 gives 6 % 3 = 0.
    this.shown = (shown + by + clubs.length) % clubs.length;
    // The open gift box belongs to the club that is being left.
    view.box_reward.visible = false;
    this.slideTo(by < 0 ? Side.LEFT : Side.RIGHT);
  }

  private onArtists(): void {
    const clubs = app.starMgr.starListSortByHyh;
    if (clubs.length === 0) {
      this.close();
      return;
    }
    // The list is replaced only when the number of clubs changes; otherwise a new ranking would
    // move the clubs under the player's steps.
    if (clubs.length !== this.clubs.length) {
      // This has to be read before the list is replaced, since star looks itself up in it. If the
      // shown club was at 1 and is at 0 in the new list, shown follows it to 0.
      const { starId } = this.star;
      const position = clubs.findIndex((club) => club.starId === starId);
      this.clubs = clubs;
      if (position >= 0) this.shown = position;
      if (!clubs[this.shown]) this.shown = 0;
    }
    this.claiming.answered((gifts) => this.star.hyhLvGift !== gifts);
    // The request keeps its own artist, so the hearts get the right colour even if the player has
    // stepped to another club meanwhile.
    const isBack = this.leaving.answered(({ star, fans }) => star.coreFans !== fans);
    if (isBack) this.cheers.sendHearts(isBack.star.starId);
    // The ids are compared as text, because two arrays with the same contents would still count as
    // different. "3,5,8" against "3,5,9" means that new journeys have come, and the cards then pop
    // in.
    const hasOthers = this.refreshing.answered((offers) => `${this.star.journeyIds}` !== `${offers}`);
    this.updateStarInfo(!!hasOthers);
  }

  /** The artist comes from a side while the one before leaves on the other. */
  private slideTo(from: Side): void {
    const { view, idol, star } = this;
    const groups = [view.box_star_base, view.box_direct_info, view.box_act_fans, view.box_jourTimes];
    // The cards cannot be tapped until settle, while the artists change places.
    view.box_active.mouseEnabled = false;
    timer.once(SETTLED, this, this.settle);
    // A quick second step would otherwise leave the earlier slide running, and its callback would
    // load the artist of that earlier call.
    tween.clearAll(idol);
    // From the left (-1) the old artist goes to 80 + 560 = 640, and the new one starts at 80 - 560
    // = -480. The figure is exchanged between the two halves, while it is out of place.
    tween.to(idol, { x: PLACE.x - from * OUTSIDE }, SLIDE, 'sineIn', () => {
      idol.loadSkeleton(star.starId, PLACE.x, PLACE.y);
      idol.x = PLACE.x + from * OUTSIDE;
      tween.to(idol, { x: PLACE.x }, SLIDE, 'sineOut');
    });
    groups.forEach((group, i) => {
      tween.clearAll(group);
      const fadeIn = () => tween.to(group, { alpha: 1 }, SLIDE);
      // Each group starts 50 ms after the one before, so the fourth waits 150 ms and is back in
      // full after 550.
      tween.to(group, { alpha: 0 }, SLIDE, 'linear', fadeIn, FADE_STEP * i);
    });
    this.updateStarInfo(true);
  }

  private settle(): void {
    this.view.box_active.mouseEnabled = true;
  }

  // What is shown of it.

  private updateStarInfo(popsIn = false): void {
    const { view, star } = this;
    // cheer may have planned a later update; this one makes it needless.
    timer.clear(this, this.updateStarInfo);
    if (!clubLevel(star)) return;
    this.info.show(star);
    view.btn_pre.visible = view.btn_nex.visible = this.clubs.length > 1;
    // The cards come before updateCost, because show may move the selection to another journey and
    // the price follows from it.
    view.box_empty.visible = !this.cards.show(star, popsIn);
    this.showRefreshPrice();
    this.updateCost();
  }

  private showRefreshPrice(): void {
    const { txt_refresh_cost: label } = this.view;
    const [, price] = TemplateStore.getDevelop_configTempById(1)?.public_refresh_cost ?? [0, 0];
    // The price is the second entry of the template's pair, and it counts only once pubrelRefresh
    // is set; until then the exchange is free.
    this.refreshPrice = this.star.pubrelRefresh ? price : 0;
    label.text = this.refreshPrice ? sampleNum(this.refreshPrice) : '免费';
    label.color =
      app.player.GetDiamond() < this.refreshPrice ? UIColor.COLOR_COST_RED : UIColor.COLOR_DEFAULT;
  }

  private updateCost(): void {
    const { txt_cost } = this.view;
    const { journey } = this.cards;
    // No chosen journey gives null here and so a price of 0, which is shown as free.
    this.price = (journey && journeyPrice(journey, ownCompany)) ?? 0;
    txt_cost.text = this.price ? sampleNum(this.price) : '免费';
    txt_cost.color = app.player.GetBanknote() < this.price ? UIColor.COLOR_COST_RED : UIColor.COLOR_DEFAULT;
  }

  // The journeys.

  private select(place: number): void {
    if (this.cards.select(place)) this.updateCost();
  }

  /**
   * Serves both as the server's refusal and as the page's own check in canLeave.
   */
  private onFull(): void {
    this.travelling.answered();
    app.showTip(`核心粉丝数量不能超过粉丝群体数量的${this.sharePercent}%`);
  }

  /** Whether the artist can leave now; the player reads why not. */
  private canLeave(offersMore: boolean): boolean {
    // The first obstacle is the one that the player reads: the limit of core fans, the number of
    // journeys, a missing journey, then the banknotes. Reaching a limit is enough, so 300 core
    // fans of at most 300 stop the artist.
    const { star } = this;
    if (star.coreFans >= mostCoreFans(star, ownCompany.share)) {
      this.onFull();
      return false;
    }
    if (star.jourTimes >= mostJourneys(star)) {
      app.showTip('次数不足');
      // Only the ordinary button offers more journeys for sale; the quick one stops at the tip.
      if (offersMore) app.open(PageId.TONGYONG_BUY_TIMES, BuyTimes.TYPE_HOUYUANHUI, star);
      return false;
    }
    if (this.cards.journey) return app.itemMgr.checkItemCount([BANKNOTE, this.price]);
    app.showTip('暂无行程');
    return false;
  }

  private publish(): void {
    if (this.canLeave(true)) this.travel();
  }

  private travel(): void {
    const { star, cards } = this;
    // The request names the place of the card, not the id of the journey.
    this.travelling.ask(star, () => app.network.call_gongguan_journey(star.starId, cards.selected));
  }

  private publishAtOnce(): void {
    const { star, cards } = this;
    // A missing template row gives district 0, which holds nobody back.
    const district = TemplateStore.getOpen_configTempById(1)?.open_ksxc ?? 0;
    if (app.player.GetJieQu() < district) {
      app.showTip(`达到${getJiequName(district)}后可快捷发布`);
      return;
    }
    if (!this.canLeave(false)) return;
    // This request names no journey: the server takes the first.
    if (cards.isFirst)
      this.leaving.ask({ star, fans: star.coreFans }, () =>
        app.network.call_gongguan_fast_journey(star.starId),
      );
    else this.travel();
  }

  private refresh(): void {
    const { star } = this;
    if (!app.itemMgr.checkItemCount([DIAMOND, this.refreshPrice])) return;
    // The old ids are kept for onArtists, which recognises the answer by their change.
    this.refreshing.ask(star.journeyIds, () => app.network.call_gongguan_refresh(star.starId));
  }

  private onJourney({ object }: OperationResult): void {
    // The artist who was sent may no longer be the one shown, so the remembered one comes first.
    const { starId } = this.travelling.answered() ?? this.star;
    app.uiRoot.general.open(
      PageId.PUBLIC_RELATIONS_FANS_ADD_PAGE,
      (page) => page.setData(object),
      () => this.cheer(starId, !!object.title),
    );
  }

  private cheer(artist: number, hasRisen: boolean): void {
    // This runs after another page is done, and this page may have lost its view by then.
    if (!this.view) return;
    this.cheers.cheer(artist, hasRisen);
    timer.once(CHEER, this, this.updateStarInfo);
  }

  // The presents of the levels, and what core fans are.

  private claim(): void {
    const { star, view } = this;
    // A gift that is ready is fetched. Otherwise the box shows for 3000 ms what is to come, if
    // there is anything.
    if (hasGift(star)) {
      this.claiming.ask(star.hyhLvGift, () => app.network.call_star_core_fans_gift(star.starId));
      return;
    }
    if (giftOf(star).length > 0) this.showFor(view.box_reward, GIFT_TIME, this.hideGifts);
  }
  private hideGifts(): void {
    this.view.box_reward.visible = false;
  }

  private showCoreTip(): void {
    this.showFor(this.view.box_core_tip, TIP_TIME, this.hideCoreTip);
  }
  private hideCoreTip(): void {
    this.view.box_core_tip.visible = false;
  }

  private showFor(box: Node, time: number, hide: () => void): void {
    // A box that is already open does not play its opening movement again.
    if (!box.visible) ButtonTween.openBox(box);
    box.visible = true;
    timer.once(time, this, hide);
  }
}
