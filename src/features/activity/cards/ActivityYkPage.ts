/*
 * Shows two cards side by side, with their artist, price, rewards and remaining time. Opening
 * walks monthlyCards, and a card's index there picks its widgets by name, so 0 is silver and 1 is
 * gold throughout. Artist, rewards, glows and slide-in are set up once per opening, while
 * updatestate and updateTime run again as player bits, end times and seconds change. What is
 * created along the way registers its cleanup in the page's scope.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { tween } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { buyForMoney } from '../../../ui/root/buyForMoney';
import { isBought, type MonthlyCard, monthlyCards, offerOf } from './cards';

const REWARDS = 2;
const GENRES = 2;
const PLACE = 9;
const [SLIDE, LATER] = [250, 150];
/** Where the glow of each card stands. */
const glows = [
  { effect: EffectTable.EFFECT_YUEKA_ONE, x: 206, y: -36 },
  { effect: EffectTable.EFFECT_YUEKA_TWO, x: 67, y: -28.5 },
];
const BUTTON_GLOW = { x: -38, y: -26 };

/** Two cards that pay every day for a month, each with an artist. */
export class ActivityYkPage extends PageBase {
  override readonly viewName = 'activity.YueKaUI';
  protected override _asset = [`${AssetPath.atlas_ui}yueka.atlas`];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    const { activityMgr } = app;
    monthlyCards.forEach((card, i) => {
      scope.tap(view[`btn_${i}`], this.buy, [card]);
      scope.tap(view[`btn_get_${i}`], () => app.network.call_yueka_award(card.id));
      // The index is typed as the literal 0, yet the gold card passes 1, so the called methods
      // must not treat it as a constant.
      this.showOffer(card, i as 0);
      this.addGlows(i as 0);
      this.slideIn(i as 0);
    });
    scope.watch(app.player, 'PlayerBit', this.updatestate);
    scope.result('OPRATE_RECHARGE_YUEKA_SUCCESS', this.onOptHandler);
    scope.watch(activityMgr, ['ActYuekaSilverTime', 'ActYuekaGoldTime'], this.updateTime);
    scope.everySecond(this.updateTime);
    this.updatestate();
  }

  private showOffer(card: MonthlyCard, i: 0): void {
    const { view, scope } = this;
    const offer = offerOf(card);
    // The price is written before the early return below, so it shows even without an offer or
    // artist; a missing price row gives ￥0.
    view[`lab_cost${i}`].text = `￥${TemplateStore.getRechargeTempById(card.price)?.cost ?? 0}`;
    // show_star is the id of an item, and that item's pos is the id of the artist.
    const artist = TemplateStore.getArtistTempById(
      TemplateStore.getItemTempById(offer?.show_star ?? 0)?.pos ?? 0,
    );
    if (!offer || !artist) return;
    const rewards = new RewardRow(view, `view_reward${i}_{0}`, 0, REWARDS);
    rewards.update(offer.privilege_2);
    scope.add(() => rewards.clear());
    view[`img_quality_${i}`].skin = `ui/tongyong/pzk_yr${artist.quality}.png`;
    view[`img_type_${i}`].skin = `ui/tongyong/tu_sf${artist.identity}.png`;
    view[`lab_name_${i}`].text = artist.name;
    for (let genre = 0; genre < GENRES; genre++) {
      const tag = view[`img_qf${i}_${genre}`];
      // An artist with one genre shows tag 0 and hides tag 1; a third genre would have no tag.
      tag.visible = genre < artist.best.length;
      if (tag.visible) tag.skin = getMusicLabelSkin2(artist.best[genre]);
    }
    const figure = view[`image_ava${i}`].addChild(new ArtistFigure());
    figure.isPlaySount = false;
    figure.loadSkeleton(artist.id, 100, 230, false, ArtistFigure.POSE);
    scope.add(() => figure.clear());
  }

  private addGlows(i: 0): void {
    const { view, scope } = this;
    const { effect, x, y } = glows[i];
    const around = view[`box_yk${i}`].addChild(new EffectSprite(effect));
    around.position.set(x, y);
    // Being a child of the buy button, this glow vanishes with it when updatestate hides the
    // button.
    const inviting = view[`btn_${i}`].addChild(new EffectSprite(EffectTable.EFFECT_GOTO_RECHARGE));
    inviting.position.copyFrom(BUTTON_GLOW);
    for (const glow of [around, inviting]) {
      glow.blendMode = 'add';
      glow.play(true);
      scope.add(() => glow.destroy());
    }
  }

  private slideIn(i: 0): void {
    const box = this.view[`box_yk${i}`];
    // Silver starts left of its place and gold right of it; both end at x 9, gold with a delay of
    // 150 and silver with none.
    box.x = i === 0 ? -box.width : box.width;
    box.alpha = 0;
    tween.to(box, { x: PLACE, alpha: 1 }, SLIDE, 'sineOut', undefined, LATER * i);
    // A tween still running when the page closes would go on moving the box.
    this.scope.add(() => tween.clearAll(box));
  }

  private updatestate(): void {
    monthlyCards.forEach((card, i) => {
      const [buy, get] = [this.view[`btn_${i}`], this.view[`btn_get_${i}`]];
      // An unbought card shows the buy button and its image; a bought one shows the claim button
      // instead, disabled while the taken bit is set.
      buy.visible = !isBought(card);
      this.view[`img_btn_${i}`].visible = buy.visible;
      get.visible = !buy.visible;
      get.disabled = app.player.GetPlayerBit(card.taken);
    });
  }

  private updateTime(): void {
    monthlyCards.forEach(({ kind }, i) => {
      // The added second keeps the label up at the very moment of the end: 90 seconds ahead gives
      // 91, the end itself gives 1, and a second later the text is empty. A time of 0 leaves it
      // empty too.
      const left = app.activityMgr[`GetActYueka${kind}Time`]() - app.now + 1;
      this.view[`lab_time${i}`].text = left > 0 ? `剩余时间：${Sync.getTimeShortStr10(left)}` : '';
    });
  }

  private buy(card: MonthlyCard): void {
    // The offer is looked up again at the tap, so the id matches the player's current stage.
    const offer = offerOf(card);
    if (offer) buyForMoney(card.price, offer.id);
  }

  private onOptHandler({ object }: OperationResult): void {
    if (object.id) app.uiRoot.clearItem(readPairs(object.award));
  }
}
