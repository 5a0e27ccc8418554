/*
 * Shows four places for music boxes and sends the requests that fill, speed up and empty them or
 * change the bonus. The player's data leads: when it changes, updateBx works out `slots` anew and
 * draws every place from them, while the tick of each second mostly moves the countdown. A press
 * sends a request or opens another page, and its result shows when the data changes or, for a
 * collected box, when the operation result arrives. The countdown, the colours and the presses all
 * read `slots`, which initUI fills on opening.
 */
import { app } from '../../../../core/app';
import { EffectTable } from '../../../../core/assets/EffectTable';
import { ratio } from '../../../../core/math/rounding';
import { TextHelper } from '../../../../core/text/TextHelper';
import { MINUTE } from '../../../../core/time';
import { tween, type ViewOf } from '../../../../engine';
import type { OperationResult } from '../../../../net/protocol/OperationResult';
import { Sync } from '../../../../net/Sync';
import { itemIds } from '../../../../objects/player/itemIds';
import { PlayerData } from '../../../../objects/player/PlayerData';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { EffectSprite } from '../../../../ui/effects/EffectSprite';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { SocialMgr } from '../../../social/friends/SocialMgr';
import { boxPicture, bxQuickCost, type ChestSlot, chanceOf, chestSlots, PLACES } from '../musicBoxes';

const { ITEM_DIAMOND } = itemIds;
const MOST_BLESSINGS = 4;
/** The server answers a speed-up only by the time that it changes. */
const PATIENCE = 5000;
const DROP = 70;
const FILL = 1000;

/** The places where music boxes open, one after the other, and what makes that better. */
export class PvemqMusicbxPage extends PageBase {
  override readonly viewName = 'HuanQiuXHS_YYJBXUI';
  protected override _asset = [`${AssetPath.atlas_ui}huanqiuxunhuisai_mq.atlas`];

  private readonly refresh = new EffectSprite(EffectTable.EFFECT_REFRESH);
  /**
   * Remembers the place that was asked to speed up. updateBx settles it once that place is no
   * longer the one that opens.
   */
  private readonly speeding = this.scope.asking<number>(this.updateBx, PATIENCE);
  private readonly collecting = this.scope.asking<number>();
  private readonly changing = this.scope.redrawing();
  private slots: readonly ChestSlot[] = [];
  /** The place for which the player chooses a music box, −1 for none. */
  private placing = -1;
  /**
   * `app.now` counts seconds, while getDays is given milliseconds.
   */
  private day = Sync.getDays(app.now * 1000);

  protected override onOpen(): void {
    const { view, scope } = this;
    scope.tap(view.btn_buff, this.showBonuses);
    scope.tap(view.btn_change, this.changeBonus);
    scope.tap(view.btn_detail, this.openBlessings);
    for (const place of PLACES) {
      const box = this.placeOf(place);
      scope.tap(box.btn_finish, this.speedUp, [place]);
      scope.tap(box.btn_finish_free, this.speedUp, [place]);
      scope.tap(box.view_reward, this.collect, [place]);
      scope.tap(box.box_empty, this.fillPlace, [place]);
    }
    scope.result('OPRATE_HQXH_MINGQU_BOX_AWARD', this.onCollected);
    scope.watch(app.player, ['MingQuBoxBuff', 'MingQuZuFuCount'], this.initUI);
    scope.watch(app.player, ['MingQuBoxPosId', 'MingQuBoxPosTime'], this.updateBx);
    scope.watch(app.player, 'Diamond', this.updateColor);
    scope.watch(
      app.player,
      ['MingQuBoxSendInviteList', 'MingQuBoxGetInviteList', 'MingQuBoxSendZhuFuList'],
      this.showDot,
    );
    // The dot depends on the friends as well as on the player's own data.
    scope.listen(app.socialMgr, SocialMgr.FRIEND_COUNT_CHANGED, this.showDot);
    this.refresh.blendMode = 'add';
    this.refresh.scale.set(0.8, 1);
    this.refresh.position.set(100, 370);
    view.addChild(this.refresh);
    scope.add(() => this.refresh.clear());
    this.initUI();
    this.showDot();
    this.scope.everySecond(this.tick);
  }

  private placeOf(place: number): ViewOf<'HuanQiuXHS_YYJBXUI'>['view_bx_0'] {
    const { view_bx_0, view_bx_1, view_bx_2, view_bx_3 } = this.view;
    return [view_bx_0, view_bx_1, view_bx_2, view_bx_3][place];
  }

  // What is shown.

  private initUI(): void {
    const { view } = this;
    const bonus = TemplateStore.getMusci_buffTempById(app.player.GetMingQuBoxBuff());
    const blessings = app.player.GetMingQuZuFuCount();
    // A new bonus arrives as changed player data, so this redraw is also the answer to
    // changeBonus.
    this.changing.answered();
    if (bonus) {
      view.lab_name.text = bonus.name;
      view.img_buff.skin = `${AssetPath.ui}huanqiuxunhuisai_mq/${bonus.icon}.png`;
      HtmlTextHelper.setHtmlText(view.lab_desc, bonus.describe);
    }
    view.lab_cost.text = TextHelper.sampleNum(this.bonusPrice);
    view.lab_help.text = `好友祝福(${blessings}/${MOST_BLESSINGS}):`;
    view.lab_add.text = `额外获得一件相同装备的概率+${chanceOf(blessings)}%`;
    this.updateBx();
  }

  private get bonusPrice(): number {
    return TemplateStore.getMusic_configTempById(1)?.music_replace_cost ?? 0;
  }

  private priceOf({ bxtemp }: ChestSlot): number {
    return bxtemp ? bxQuickCost(app.player, bxtemp.star) : 0;
  }

  /**
   * The order matters: `slots` must be new before the waiting request is judged by them, and the
   * places must be drawn before an animation changes one of them.
   */
  private updateBx(): void {
    this.slots = chestSlots(app.player, app.now);
    const opened = this.speeding.answered((place) => !this.slots[place].now);
    this.view.lab_tip.visible = this.slots.some(({ bxId }) => bxId === 0);
    for (const slot of this.slots) this.showPlace(slot);
    // With no place being filled, `slots[-1]` is undefined and nothing falls.
    if (this.slots[this.placing]?.bxId) this.drop(this.placing);
    // Only a box that the speed-up has opened gets the filling bar; one whose time simply ran out
    // is drawn as open at once.
    if (opened !== undefined && this.slots[opened].isget) this.fillUp(opened);
    this.countDown();
    this.updateColor();
  }

  private showPlace(slot: ChestSlot): void {
    const box = this.placeOf(slot.pos);
    const { wei, image_icon } = box.view_reward;
    const price = this.priceOf(slot);
    // The free button stays until the first free speed-up is used, and also shows when a bonus
    // brings the price down to 0.
    const isPaid = app.player.GetPlayerBit(PlayerData.BIT_MQTZ_FIRST_FAST_FREE) && price > 0;
    box.box_empty.visible = slot.bxId === 0;
    box.box_bx.visible = slot.bxId > 0;
    // An empty place has no box row, so the rest of its view is left as it was, hidden with
    // `box_bx`.
    if (slot.bxId === 0) return;
    image_icon.skin = boxPicture(slot.bxtemp);
    box.lab_cost.text = TextHelper.sampleNum(price);
    box.box_no_finish.visible = slot.now;
    box.box_cost.visible = box.btn_finish.visible = isPaid;
    box.btn_finish_free.visible = !isPaid;
    box.btn_finish.disabled = box.btn_finish_free.disabled = this.speeding.isWaiting;
    box.lab_state.visible = !slot.now;
    box.lab_state.text = slot.isget ? '点击领取' : '等待中';
    // This runs on every update, so an animation that is already playing is not started again.
    if (!slot.isget) wei.gotoAndStop(0);
    else if (!wei.isPlaying) wei.play();
  }

  /** A music box falls into its place. */
  private drop(place: number): void {
    // The resting height is read before the picture is lifted, because the fall ends there.
    // `placing` is cleared as well, so that the next update does not start a second fall from a
    // height in between.
    const { image_icon: picture } = this.placeOf(place).view_reward;
    const { y } = picture;
    this.placing = -1;
    picture.y = y + DROP;
    tween.to(picture, { y }, 500, 'elasticOut');
    this.scope.add(() => tween.clearAll(picture));
  }

  /** The rest of the time passes in a second. */
  private fillUp(place: number): void {
    const box = this.placeOf(place);
    const { wei } = box.view_reward;
    // The place was just drawn as open. It goes back to the look of an opening box until the bar
    // is full, and then updateBx draws the open state again.
    box.box_no_finish.visible = true;
    box.lab_state.visible = false;
    wei.gotoAndStop(0);
    tween.to(box.pro, { value: 1 }, FILL);
    this.scope.add(() => tween.clearAll(box.pro));
    this.scope.play([[FILL, this.updateBx]]);
  }

  private tick(): void {
    const today = Sync.getDays(app.now * 1000);
    // The dot is checked again when the day changes, even if no data of the player does.
    if (today !== this.day) this.showDot();
    this.day = today;
    this.countDown();
  }

  private countDown(): void {
    const slot = this.slots.find(({ now }) => now);
    if (!slot) return;
    // Rounded up, so that 0 is reached only when the end has really come.
    const left = Math.ceil(slot.bx_endtime - app.now);
    if (left <= 0) {
      // chestSlots counts a box as open from its end time on, so after this redraw `now` passes to
      // the next waiting box, if there is one.
      this.updateBx();
      return;
    }
    const box = this.placeOf(slot.pos);
    const time = slot.bxtemp?.time ?? 0;
    box.lab_time.text = `用时:${Sync.getTimeShortStr2(left)}`;
    // Works in whole minutes: with 2 full minutes left of a box of 10, the bar stands at 8 of 10.
    // It is full during the last minute, and stays at 0 if more time is left than the box takes.
    box.pro.value = time > 0 ? ratio(Math.max(time - Math.floor(left / MINUTE), 0), time) : 1;
  }

  private updateColor(): void {
    // Rounds down as speedUp does: a price of 7.5 is shown, but 7 diamonds are enough for white.
    const colorOf = (price: number) =>
      app.player.GetDiamond() >= Math.floor(price) ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
    this.view.lab_cost.color = colorOf(this.bonusPrice);
    for (const slot of this.slots) this.placeOf(slot.pos).lab_cost.color = colorOf(this.priceOf(slot));
  }

  private showDot(): void {
    const { activityMgr } = app;
    this.view.img_red.visible = activityMgr.updateRed_sendinvest() || activityMgr.updateRed_friendinvest();
  }

  // What the player does.

  private speedUp(place: number): void {
    const slot = this.slots[place];
    // Only the box that opens now can be sped up, and only one request runs at a time.
    if (!slot.now || this.speeding.isWaiting) return;
    const price = Math.floor(this.priceOf(slot));
    const isFree = !app.player.GetPlayerBit(PlayerData.BIT_MQTZ_FIRST_FAST_FREE);
    if (!isFree && !app.itemMgr.checkItemCount([ITEM_DIAMOND, price])) return;
    this.speeding.ask(place, () => app.network.call_mingqu_fast_box(place));
    // Draws the places again so that the speed-up buttons are disabled while the request waits.
    this.updateBx();
  }

  private collect(place: number): void {
    const { isget, bxId } = this.slots[place];
    // The kind of the box is kept with the request, as the place may be empty by the time the
    // rewards are shown.
    if (isget) this.collecting.ask(bxId, () => app.network.call_mingqu_get_box(place));
  }

  private onCollected({ rewards }: OperationResult): void {
    const box = this.collecting.answered() ?? 0;
    app.open(PageId.COMMON_ITEM_PAGE, 0, rewards, 0, 0, 0, box);
  }

  private fillPlace(place: number): void {
    // Kept until a box appears in this place, which updateBx then lets fall; choosing for another
    // place overwrites it.
    this.placing = place;
    app.uiRoot.general.open(PageId.PVEMQ_BXK, (page) => page.setdata(place));
  }

  private showBonuses(): void {
    app.uiRoot.general.open(PageId.PVEMQ_BUFFINFO);
  }

  private changeBonus(): void {
    if (this.changing.isWaiting || !app.itemMgr.checkItemCount([ITEM_DIAMOND, this.bonusPrice])) return;
    this.refresh.play();
    this.changing.ask(true, () => app.network.call_mingqu_buff());
  }

  private openBlessings(): void {
    app.uiRoot.general.open(PageId.PVEMQ_INVEST, null, null, this.view);
  }
}
