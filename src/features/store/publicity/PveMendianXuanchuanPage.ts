/*
 * Runs the street before one store, where artists on posters raise its income, passers-by get
 * flyers, and enough flyers open a paid promotion. setData() supplies the store before onOpen()
 * binds the events and starts a frame loop for the street. Taps send requests, and the views are
 * redrawn when the manager or the player reports new values. Flyers and promotion taps are
 * compared with the last known counts, to settle what was given and add up what was sold. Rewards
 * and sales are collected meanwhile and shown at the latest on closing.
 */
import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import { ratio, whole } from '../../../core/math/rounding';
import { readList } from '../../../core/readJson';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { clock, EngineEvent, type PointerInput, timer, tween } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { Sync } from '../../../net/Sync';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { rewardThen } from '../../../ui/page/services/rewardThen';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { UIColor } from '../../../ui/registry/UIColor';
import { PageState, UIEvent } from '../../../ui/registry/UIEvent';
import { isGuided } from '../../../ui/root/gates';
import type { PageLayer } from '../../../ui/root/PageLayer';
import { StarMgr } from '../../artists/StarMgr';
import { wishPicture } from '../../competitions/selector/posters';
import type { PveCustomerAvatar } from '../floor/PveCustomerAvatar';
import { publicistsOf, suits } from '../income';
import { PveMgr } from '../PveMgr';
import type { StoreEntry } from '../stores';
import { flyerCount, hasAllFlyers, nextFlyer } from './flyers';
import { PublicityStreet } from './PublicityStreet';

const { ui } = AssetPath;
const POSTERS = [0, 1, 2, 3] as const;
const NOWHERE = -1;
/** What a poster asks for stands at its foot: the seal of a kind of artists, or the tag of a genre. */
const IDENTITY = 1;
const [SEAL, TAG, TAG_FOOT] = [[52, 52], [84, 42], 138] as const;
const CELLS = 3;
const BONUS_TIME = 2000;
const PROMOTION_PAUSE = 500;
/** A flyer that the server has not heard of by then has not been given. */
const PATIENCE = 3000;
/** Where the guide shows somebody who could have a flyer. */
const SHOWN = { from: 100, to: 500, below: 100 } as const;
/** The sign of the guide ends below the count of the flyers. */
const FLAG = { pop: 300, stay: 2000, y: 245 } as const;

/** The street before a store, where artists advertise it and passers-by get flyers. */
export class PveMendianXuanchuanPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_MDXCUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying_xc.atlas`];
  protected override _isTweenOpen = false;

  private store: StoreEntry | undefined;
  private street!: PublicityStreet;
  /**
   * The artist ids by place, as last read from the manager, with 0 for an empty place. advertise()
   * builds its request from this list.
   */
  private artists: number[] = [];
  /** The poster that the selector has been opened for. */
  private place = NOWHERE;
  /**
   * Undefined until the posters have been shown once, so opening the page does not announce the
   * existing bonus as a rise.
   */
  private bonus: number | undefined;
  private tier: Row<'tb_mdjy_chuandan'> | undefined;
  private flyers = 0;
  /** Flyers that have been given, and that the server has not taken yet. */
  private given = 0;
  /**
   * A flat list of item and count pairs, gathered for as long as the page is open.
   */
  private rewards: number[] = [];
  /** What the promotion has sold since its result was last shown. */
  private sold = 0;
  /** The taps on the promotion that the server has counted. */
  private taps = 0;
  private promoted = Number.NEGATIVE_INFINITY;
  private readonly promoting = this.scope.asking();
  /** The guide wants a flyer to be given, and to whom it points. */
  private isLesson = false;
  private canPoint = false;
  private pointed: PveCustomerAvatar | undefined;

  setData(store: StoreEntry): void {
    this.store = store;
  }

  protected override onOpen(): void {
    const { view, scope, store } = this;
    if (!store) {
      this.close();
      return;
    }
    const { pveMgr, uiRoot, starMgr } = app;
    // Not every count of provinces needs to have a row. Without one the promotion stays hidden,
    // while posters and flyers work as usual.
    this.tier = TemplateStore.data.tb_mdjy_chuandan?.find(
      ({ province }) => province === pveMgr.completeProviceCount,
    );
    view.txt_name.text = store.shop_temp?.name ?? '';
    view.image_sign.skin = `${ui}mendianjingying/${store.shop_temp?.show_2}.png`;
    this.initGridView('view_item{0}', 0, CELLS);
    for (const place of POSTERS) scope.tap(view[`view${place}`], this.choose, [place]);
    scope.tap(view.box_flyer, this.print);
    scope.tap(view.btn_tg, this.promote);
    scope.listen(view.ava_sp, EngineEvent.CLICK, this.onStreet);
    scope.listen(pveMgr, PveMgr.CHANGED, this.onStores);
    scope.listen(starMgr, StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, this.advertise);
    scope.result('OPRATE_STORE_CHUANDAN_SUCCESS', this.onReward);
    // The last tap pays, counts and ends the promotion at once.
    scope.watch(app.player, ['StoreSendFlyerCount', 'StoreTuiGuangCount', 'Banknote'], this.onPromotion);
    scope.listen(uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.onPage);
    this.isLesson = isGuided(GuideId.QUEST_MEN_DIAN4);

    // The street has to exist before showPromotion(), which sets its isQuiet.
    this.street = new PublicityStreet(view.ava_sp);
    this.flyers = pveMgr.GetChuanDanCount();
    // The current count is the starting point. If it stayed at 0 with 4 taps already made, the
    // next change would count those 4 again as sales.
    this.taps = app.player.GetStoreTuiGuangCount();
    this.showPosters();
    this.showFlyers();
    this.showPromotion();
    timer.frameLoop(1, this, this.live);
  }

  protected override onClose(): void {
    // The street is missing when onOpen() gave up for want of a store, hence the optional call.
    this.street?.clear();
    if (this.pointed) app.uiRoot.top.close(PageId.LOCK_MASK);
    const { rewards } = this;
    // The result of the promotion is passed on as the step after the rewards, so the two do not
    // compete for the screen.
    if (!app.uiRoot.general.isShut) rewardThen(rewards, () => this.showSold());
  }

  private onStores(): void {
    const count = app.pveMgr.GetChuanDanCount();
    // A fall in the count means that the server has taken flyers: with 2 given and a count going
    // from 5 to 4, 1 remains given. A rise, from printing, leaves the number alone. This has to
    // run before `flyers` takes the new count.
    this.given = Math.max(this.given - Math.max(this.flyers - count, 0), 0);
    this.flyers = count;
    this.showPosters();
    this.showFlyers();
    this.onPromotion();
  }

  // The artists on the posters.

  private showPosters(): void {
    const { view, store } = this;
    const { id, shop_temp } = store!;
    const requirement = shop_temp?.requirement ?? [];
    this.artists = publicistsOf(app.pveMgr, id);
    const hint = app.pveMgr.getStarXuanChuanPos(id);
    for (const place of POSTERS) {
      const poster = view[`view${place}`];
      const artist = this.artists[place];
      // Requirements are stored as pairs, so place 2 reads the entries 4 and 5. A place beyond the
      // end of the list gets an empty slice, and its poster is hidden.
      const wish = requirement.slice(2 * place, 2 * place + 2);
      poster.visible = wish.length > 0;
      poster.image_head.visible = artist > 0;
      poster.image_add.visible = artist === 0;
      if (artist > 0) poster.image_head.skin = app.starMgr.getStarIcon(artist);
      poster.image_type.visible = wish[0] > 0;
      poster.image_type.skin = wishPicture(wish);
      const [width, height] = wish[0] === IDENTITY ? SEAL : TAG;
      poster.image_type.setSize(width, height);
      // Seal and tag differ in height but share the foot at 138: the seal starts at 138 - 52 = 86,
      // the tag at 138 - 42 = 96.
      poster.image_type.position.set((poster.width - width) / 2, TAG_FOOT - height);
      // Grey marks an artist who is on the poster but does not meet its requirement.
      poster.image_type.gray = artist > 0 && !suits(requirement, place, artist);
      poster.image_red.visible = place === hint;
    }
    const bonus = app.pveMgr.getXuanChuanStarAdd(id);
    view.txt_add.text = `+${bonus}%`;
    // Only a rise is announced, as the difference: from 12 to 15 it shows 3. A fall just changes
    // the number.
    if (this.bonus !== undefined && bonus > this.bonus) this.showRise(bonus - this.bonus);
    this.bonus = bonus;
  }

  private showRise(rise: number): void {
    const { box_up, txt_up } = this.view;
    txt_up.text = `门店效益+${rise}%`;
    // A rise may follow another one closely, so the running animation is ended before the box
    // starts again from nothing.
    tween.clearAll(box_up);
    box_up.visible = true;
    box_up.scaleBoth(0);
    tween.to(box_up, { scaleX: 1, scaleY: 1 }, 200, 'sineOut');
    timer.once(BONUS_TIME, this, this.hideRise);
  }
  private hideRise(): void {
    this.view.box_up.visible = false;
  }

  private choose(place: number): void {
    this.place = place;
    app.uiRoot.general.open(
      PageId.PVE_EDIT_SEL_STAR_PAGE,
      (page) => page.setDataStore({ id: this.store!.id, pos: place, star: this.artists }),
      () => {
        // From here on advertise() ignores confirmations, so the choice has to arrive before this
        // runs.
        this.place = NOWHERE;
      },
    );
  }

  /** Nobody is on two posters. */
  private advertise(chosen: string): void {
    // The event comes from a manager that other pages can use too. Without a chosen artist or an
    // open place it is not meant for a poster here.
    const [id] = readList<number>(chosen);
    const { place, artists, store } = this;
    if (!id || place === NOWHERE) return;
    // The chosen artist takes the place and leaves the one he had. With [7, 0, 9, 0], place 1 and
    // artist 9, the request holds [7, 9, 0, 0].
    const list = artists.map((artist, i) => (i === place ? id : artist === id ? 0 : artist));
    app.network.call_store_xuanchuan(store!.id, JSON.stringify(list));
  }

  // Flyers.

  private showFlyers(): void {
    const { view } = this;
    view.txt_count.text = flyerCount();
    view.box_time.visible = !hasAllFlyers();
    // Each redraw clears the old timer first, and a new one starts only while flyers are missing.
    timer.clear(this, this.waitForFlyer);
    if (hasAllFlyers()) {
      view.txt_time.text = '';
      return;
    }
    this.scope.everySecond(this.waitForFlyer);
  }

  private waitForFlyer(): void {
    const { view } = this;
    const next = nextFlyer();
    // Without a next flyer the text is emptied, and the bar keeps its last value.
    view.txt_time.text = next ? `${Sync.getTimeShortStr2(next.left)}后+1张` : '';
    if (next) view.pro_time.value = next.part;
  }

  private print(): void {
    if (hasAllFlyers()) app.showTip('当前传单已经足够~');
    else app.uiRoot.general.open(PageId.PVE_MENDIAN_CHUANDAN_BUY);
  }

  private onStreet({ stageX, stageY }: PointerInput): void {
    const { street, view } = this;
    const { x, y } = view.ava_sp.globalToLocal({ x: stageX, y: stageY });
    // Whatever is tapped beside the mask is meant for whom it shows.
    const person = this.pointed ?? street.at(x, y);
    if (!person) return;
    if (this.pointed) {
      // The lesson ends with this one tap. `pointed` is cleared so that later taps look for
      // whoever is really under them, and the street moves again before the flyer is given.
      this.pointed = undefined;
      this.isLesson = false;
      street.goOn();
      app.uiRoot.top.close(PageId.LOCK_MASK);
    }
    this.giveFlyer(person);
  }

  private giveFlyer(person: PveCustomerAvatar): void {
    if (!app.guideMgr.getSysopen(SystemId.SYS_MENDIAN_CD)) return;
    const { pveMgr, uiRoot, network } = app;
    // Flyers on their way to the server are still in its count, so they are set against it: with a
    // count of 3 and 3 given, there is none left for a quick fourth tap.
    if (pveMgr.GetChuanDanCount() <= this.given) {
      app.showTip('当前传单数量不足~~');
      uiRoot.general.open(PageId.PVE_MENDIAN_CHUANDAN_BUY);
      return;
    }
    this.given += 1;
    // Without this, a request that never lowers the count would keep its flyer reserved and block
    // later ones.
    timer.once(PATIENCE, this, this.forgetGiven);
    this.street.invite(person);
    network.call_store_chuandan(0, pveMgr.maxMenDianId);
    pveMgr.mendian_yuangong.push(person.asset);
  }
  private forgetGiven(): void {
    this.given = 0;
  }

  private onReward({ text }: OperationResult): void {
    const reward = readPairs(readList(text));
    // A reward takes at least two numbers, an item and its count. Anything shorter changes
    // nothing.
    if (reward.length < 2) return;
    this.rewards = MathUtil.clearUpReward([...this.rewards, ...reward]);
    this.view.box_reward.visible = true;
    // The grid has room for three pairs, which are six numbers. The full list is kept for
    // onClose().
    this.updateGridView(this.rewards.slice(0, 2 * CELLS));
  }

  // The promotion, which many flyers lead to.

  /** The count rises with each tap, and falls back to nothing with the last one. */
  private onPromotion(): void {
    const { tier, taps } = this;
    const count = app.player.GetStoreTuiGuangCount();
    this.taps = count;
    if (tier && count !== taps) {
      this.promoting.answered();
      // A rising count adds the taps since the last one: from 3 to 5 with an `add` of 50 gives
      // 100. A fall means that the round was completed, so the rest up to tier.time is added: from
      // 9 of 10 down to 0 gives one more 50.
      this.sold += tier.add * ((count > taps ? count : tier.time) - taps);
    }
    this.showPromotion();
  }

  private showPromotion(): void {
    const { view, tier } = this;
    const sent = app.player.GetStoreSendFlyerCount();
    // With a demand of 20, 19 flyers still show the progress of sending and 20 open the promotion.
    // Without a tier neither box is shown.
    const isOpen = !!tier && sent >= tier.chuandan_number;
    view.box_cover.visible = view.box_tg.visible = isOpen;
    view.box_send.visible = !!tier && !isOpen;
    // No new passers-by come while the promotion is open. Those already on the street go on
    // walking.
    this.street.isQuiet = isOpen;
    if (!tier) return;
    view.txt_send.text = `${sent}/${tier.chuandan_number}`;
    view.pro_send.value = ratio(sent, tier.chuandan_number);
    if (!isOpen) {
      // The promotion is not open, so what it has sold until now is reported. After its last tap
      // this is where the result appears.
      this.showSold();
      return;
    }
    const done = ratio(app.player.GetStoreTuiGuangCount(), tier.time);
    view.txt_tg.text = `${whole(100 * done)}%`;
    // Quick taps would leave several animations on the same bar, so the earlier one is ended
    // first.
    tween.clearAll(view.pro_tg);
    tween.to(view.pro_tg, { value: done }, 200, 'sineOut');
    const add = HtmlUtil.addHtmlColor(TextHelper.sampleNum(tier.add), UIColor.COLOR_DARK_GREEN);
    const sales = TextHelper.sampleNum(app.pveMgr.GetStoreSale());
    view.txt_tg_sale.innerHTML = `门店总销量${sales}（+${add}）`;
    const [item, count] = tier.cost_node;
    view.image_cost.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png`;
    view.txt_cost.text = TextHelper.sampleNum(count);
    view.txt_cost.color = this.canPromote ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private get canPromote(): boolean {
    // The tier has to be present here. Both callers return or leave before this when it is
    // missing.
    const [item, count] = this.tier!.cost_node;
    return app.itemMgr.getMaterialCount(item) >= count;
  }

  private promote(): void {
    const { tier } = this;
    // `promoted` starts at minus infinity, so the first tap always passes. Later ones have to come
    // at least 500 ms after the last one that was paid for.
    if (!tier || clock.now - this.promoted < PROMOTION_PAUSE) return;
    if (!this.canPromote) {
      app.uiRoot.gotoRechage(tier.cost_node[0], tier.cost_node[1]);
      return;
    }
    // The pause starts only after the cost check, so a tap that leads to the recharge does not
    // delay the next one.
    this.promoted = clock.now;
    this.promoting.ask(true, () => app.network.call_store_tuiguang());
  }

  private showSold(): void {
    const { sold } = this;
    if (sold === 0) return;
    // The sum is reset before the result opens. This method is called from the promotion and from
    // closing, and the same sales must not be reported twice.
    this.sold = 0;
    app.open(PageId.MENDIAN_TG_RESULT, sold);
  }

  // The street.

  private live(): void {
    const { street } = this;
    street.update();
    // Somebody is picked only in a lesson, after the talk has closed, and only once. Until a
    // person stands between 100 and 500, the search is repeated each frame.
    if (!this.isLesson || !this.canPoint || this.pointed) return;
    this.pointed = street.people.find(({ x }) => x >= SHOWN.from && x <= SHOWN.to);
    if (!this.pointed) return;
    // The mask is placed by the position of the person at this moment, so the street has to stand
    // still or he would walk out from under it.
    street.stop();
    const { x, y } = this.pointed;
    app.uiRoot.top.open(PageId.LOCK_MASK, (mask) => mask.setData({ x, y: y + SHOWN.below }));
  }

  /** The guide has explained the flyers: its sign pops in, and then makes room. */
  private onPage(_layer: PageLayer, page: number, state: number): void {
    // Other pages and other states pass through this event as well. Only the closing of the talk
    // during a lesson counts.
    if (page !== PageId.NPC_TALK_PAGE || state !== PageState.CLOSED || !this.isLesson) return;
    const { image_guide } = this.view;
    image_guide.visible = true;
    image_guide.scaleBoth(0);
    tween.to(image_guide, { scaleX: 1, scaleY: 1 }, FLAG.pop, 'sineOut');
    tween.to(image_guide, { y: FLAG.y }, FLAG.pop, 'sineOut', undefined, FLAG.stay);
    this.canPoint = true;
  }
}
