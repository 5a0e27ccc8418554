/*
 * Shows the tour on offer, with its two ways to go, their rewards, their tickets and the chest of
 * the day, and sends the company off. The offer is looked up by the player's TourId each time it
 * is needed, and changes to the player, the server-wide count or the bag redraw the parts that
 * depend on them. A tap on a way checks the tickets, then asks the server; onAward shows what
 * comes back. Without an offer the page says so, and the taps on it lead nowhere.
 */
import { app } from '../../../core/app';
import { EngineEvent, tween } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { ItemData } from '../../../objects/player/ItemData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { getProfessionByPos } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import type { Sequence } from '../../../ui/page/Sequence';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { offerOf } from '../../../ui/popups/sources/itemWays';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { costOf, rewardOf, stopOf, type Tour } from './offer';

/**
 * The templates name their fields by these numbers, the view by the index from 0: tour 1 reads
 * quality1 and fills txt_travel_0.
 */
const TOURS: readonly Tour[] = [1, 2];
const RULES = 46;
/** The bar of the day is full with so many. */
const FULL = 10;
/** The best picture that there is of a quality. */
const BEST = 6;
/**
 * From this quality on the badge for double shows, while the picture stays at that of BEST.
 */
const DOUBLE = 7;
const SHOWN = 2000;
const FADE = 200;
const CELL = 74;
const CHEST_ROW = { x: 155, width: 371 };

/** Sends the company on tour. */
export class SelectXhycPage extends PageBase {
  override readonly viewName = 'HuanQiuXHSUI';
  protected override _asset = [`${AssetPath.atlas_ui}huanqiuxunhuisai.atlas`];
  protected override _isTweenOpen = false;

  /** A second tap would pay for another tour. */
  private readonly tour = this.scope.asking<Tour>();
  private rewards: RewardRow[] = [];
  private chest: RewardRow | undefined;
  /**
   * Kept from the moment of the request, because the offer may have moved on by the time the award
   * is shown.
   */
  private chestQuality = 0;
  /**
   * The running timer of each tip, by index, so that another tap can restart it.
   */
  private tips: (Sequence | undefined)[] = [];

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    this.initMoneyView();
    this.rewards = TOURS.map((_, r) => new RewardRow(view, `view_item_travel_${r}_{0}`, 0, 3));
    this.chest = new RewardRow(view, 'view_reward{0}', 0, 5);
    scope.add(() => {
      for (const row of [...this.rewards, this.chest]) row?.clear();
    });
    for (const box of [view.box_tip_0, view.box_tip_1, view.box_reward_info]) box.visible = false;
    TOURS.forEach((tour, r) => {
      scope.tap([view.btn_travel_0, view.btn_travel_1][r], this.onTourGo, [tour]);
      scope.tap([view.btn_tip_0, view.btn_tip_1][r], this.showTip, [r]);
    });
    scope.tap(view.image_tip, this.showRules);
    scope.tap(view.box_baoxiang, this.showChest);
    scope.watch(app.globalMgr.globalObj, ['AllPlayerTourCount', 'AllPlayerTourType'], this.showRemaining);
    scope.watch(player, ['TourId', 'TourType', 'TourCount', 'TourTime', 'PlayerBit'], this.showOffer);
    // A change in the bag touches the costs alone; the whole offer would fade in again.
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showCosts);
    scope.result('OPRATE_TOUR_AWARD_SUCCESS', this.onAward);
    this.showRemaining();
    this.showOffer();
  }

  private get offer(): Row<'tb_tour_show'> | null {
    return TemplateStore.getTour_showTempById(app.player.GetTourId());
  }

  // What is shown.

  private showRemaining(): void {
    const { globalObj } = app.globalMgr;
    const all = TemplateStore.getMusic_configTempById(1)?.all_tour_count ?? 0;
    const profession = getProfessionByPos(globalObj.GetAllPlayerTourType());
    // What everybody together has left: the total from the template less the tours already made.
    this.view.txt_remain.text = `剩余次数:${all - globalObj.GetAllPlayerTourCount()}`;
    this.view.txt_indentify.text = `奖励:SP${profession}艺人装备`;
  }

  private showOffer(): void {
    const { offer, view } = this;
    const tours = app.player.GetTourCount();
    view.view_baoxiang.wei.gotoAndStop(0);
    // Seven tours fill 0.7 of the bar; from ten on it stays full.
    view.pro_box.value = Math.min(tours / FULL, 1);
    view.box_empty.visible = !offer;
    // The rest of the page keeps what it showed last; box_empty stands for the missing offer.
    if (!offer) return;
    view.view_baoxiang.image_icon.skin = `${AssetPath.ui}baoxiang/tu_bx${Math.min(offer.quality2, BEST)}.png`;
    TOURS.forEach((tour, r) => {
      const quality = offer[`quality${tour}`];
      const frame = getArtistRateImg(Math.min(quality, BEST));
      // Six numbers are three pairs of item and count, as many as the row has cells.
      const reward = rewardOf(offer, tour).slice(0, 6);
      view[`txt_travel_${r}`].text = `巡演地点：${stopOf(offer, tours)}`;
      view[`image_double_${r}`].visible = quality >= DOUBLE;
      view[`image_travel_q_${r}`].skin = view[`image_equip_q_${r}`].skin = frame;
      this.rewards[r].update(reward);
      // Moves a shorter row to the right to keep it centred: three pairs give -6, one pair gives
      // 32 * 2 - 6 = 58.
      view[`box_reward_${r}`].x = 32 * (3 - reward.length / 2) - 6;
    });
    const content = offer.show_award.slice(0, 10);
    this.chest?.update(content);
    // Each pair takes 74, hence the half. Two pairs, four numbers, are 148 wide and leave 223 of
    // 371; half of that puts the box at 155 + 111.5 = 266.5.
    view.box_reward.x = CHEST_ROW.x + (CHEST_ROW.width - (CELL * content.length) / 2) / 2;
    this.showCosts();
    this.fadeIn();
  }

  private showCosts(): void {
    const { offer, view } = this;
    if (!offer) return;
    TOURS.forEach((tour, r) => {
      const [ticket, need] = costOf(offer, tour);
      const held = this.ticketsOf(ticket);
      view[`image_cost_${r}`].skin = `${AssetPath.icon}${TemplateStore.getItemTempById(ticket)?.icon}.png`;
      view[`txt_cost_${r}`].text = `${held}/${need}`;
      // Red as soon as a single ticket is missing, the same limit at which onTourGo refuses.
      view[`txt_cost_${r}`].color = held >= need ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
    });
  }

  private fadeIn(): void {
    const { view } = this;
    const parts = [view.box_act_top, view.box_0, view.box_1, view.box_go_0, view.box_go_1];
    parts.forEach((part, i) => {
      // The offer may be shown again during a fade; the old one has to end, or two would work on
      // the same alpha.
      tween.clearAll(part);
      part.alpha = 0;
      // The top comes first, then the boxes in pairs: the delays are 0, 200, 200, 400 and 400.
      tween.to(part, { alpha: 1 }, FADE, 'linear', undefined, FADE * Math.ceil(i / 2));
    });
    this.scope.add(() => {
      for (const part of parts) tween.clearAll(part);
    });
  }

  private ticketsOf(ticket: number): number {
    return app.itemMgr.getItemCount(ItemData.BAG_TYPE_CAILIAO, ticket);
  }

  // What the player does.

  private showTip(r: number): void {
    const box = [this.view.box_tip_0, this.view.box_tip_1][r];
    if (!this.offer) return;
    // Another tap starts the time anew; the old timer would close the tip too early.
    this.tips[r]?.cancel();
    // A tip that is already open just stays longer, without growing again.
    if (!box.visible) ButtonTween.openBox(box);
    box.visible = true;
    this.tips[r] = this.scope.play([[SHOWN, () => (box.visible = false)]]);
  }

  private showChest(): void {
    const { box_reward_info: box } = this.view;
    // Unlike the tips, an open chest ignores further taps and closes 2000 after the first.
    if (!this.offer || box.visible) return;
    box.visible = true;
    box.scale.set(0);
    tween.to(box, { scaleX: 1, scaleY: 1 }, FADE);
    this.scope.add(() => tween.clearAll(box));
    this.scope.play([[SHOWN, () => (box.visible = false)]]);
  }

  private showRules(): void {
    const rules = TemplateStore.getPhb_goodTempById(RULES);
    if (this.offer && rules) app.open(PageId.TONGYONG_TIPS, rules.word);
  }

  private onTourGo(tour: Tour): void {
    const { offer } = this;
    // The buttons stay visible during a request, so a second tap has to be stopped here.
    if (!offer || this.tour.isWaiting) return;
    const [ticket, need] = costOf(offer, tour);
    // With 3 tickets of 5 the shop page opens for the 2 that are missing. If nothing sells the
    // ticket, the tap ends here.
    const missing = need - this.ticketsOf(ticket);
    if (missing > 0) {
      const sale = offerOf(ticket);
      if (sale)
        app.uiRoot.general.open(PageId.ITEM_TIPS_SY, (page) =>
          page.setMusicData(ticket, sale.id, sale.cost[1], missing),
        );
      return;
    }
    this.chestQuality = offer.quality2;
    this.tour.ask(tour, () => app.network.call_tour_go(tour));
  }

  private onAward({ object }: OperationResult): void {
    // Frees the page for the next tour before any window opens.
    this.tour.answered();
    const [base, chest] = [object.base_award, object.bx_award].map(readPairs);
    // Comes last: with a chest, its page opens first and the base award follows when that closes;
    // without one, the base award is shown at once.
    const showBase = () => app.uiRoot.topUnder.showReward(base);
    if (chest.length === 0) showBase();
    else
      app.uiRoot.general.open(
        PageId.COMMON_ITEM_PAGE,
        (page) => page.setData(0, chest, Math.min(this.chestQuality, BEST)),
        showBase,
      );
  }
}
