/*
 * Lets the player turn one of three cards, then keep the result or pay for another. Which card
 * comes is settled by drawCard and sent to the server, not by the place that was tapped. The page
 * waits for CBuffId to change, moves the cards in onDrawn and shows the face in showCard. Any
 * change of CState closes it.
 */
import { app } from '../../../../core/app';
import { MathUtil } from '../../../../core/math/MathUtil';
import { StringUtil } from '../../../../core/text/StringUtil';
import { tween } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';

const KEEP = 1;
const REDRAW = 0;
const REVEAL = 2;
const MIDDLE = { card: 1, x: 362 };
const MOVE = 200;
const cards = [0, 1, 2];

const cost = (): readonly number[] => TemplateStore.getConfigTempById(1)?.carry_debut_card_cost ?? [];

/** Draws a card by the weights. Nobody pays for the one that he has. */
function drawCard(without = 0, dice = MathUtil.randomRange): number {
  // The default 0 leaves out no card with a real id; a redraw passes the current id, so its weight
  // is missing from the sum as well.
  const rows = (TemplateStore.data.tb_carry_debut_card ?? []).filter(({ id }) => id !== without);
  let left = dice(
    1,
    rows.reduce((sum, { weight }) => sum + weight, 0),
  );
  // Walks through the rows and takes each weight off the roll until one covers it. With weights
  // 10, 30 and 60 a roll of 35 passes the first, leaving 25, and stops at the second.
  for (const { id, weight } of rows) {
    if (weight >= left) return id;
    left -= weight;
  }
  // Reached when there is no row to choose from, as a roll from 1 to the sum always ends in the
  // loop.
  return 1;
}

/** One of three cards tells the luck of the day. Another one costs something. */
export class AvenueSelCardPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_FP1UI';
  protected override _asset = [`${AssetPath.atlas_ui}xingguangdadao.atlas`];
  /**
   * The place tapped for the first reveal; undefined after a redraw, which tells onDrawn which
   * movement to play.
   */
  private tapped: number | undefined;
  private readonly drawing = this.scope.redrawing();

  protected override onOpen(): void {
    const { view, scope } = this;
    view.txt_title.text = '点击翻开一张卡牌查看今日运势加成';
    view.txt_desc.text = '';
    view.box_btn.visible = false;
    for (const i of cards) scope.tap(this.card(i), this.reveal, [i]);
    scope.tap(view.btn_change, this.redraw);
    scope.tap(view.btn_confirm, this.keep);
    scope.watch(app.player, 'CBuffId', this.onDrawn);
    scope.watch(app.player, 'CState', this.close);
    scope.watch(app.player, 'Diamond', this.showCost);
    // If a card was drawn before the page opened, its face is shown at once, without movement.
    if (app.player.GetCBuffId()) this.showCard();
  }

  protected override onClose(): void {
    for (const i of cards) tween.clearAll(this.card(i));
  }

  private card(i: number) {
    return this.view[`view_card_${i}`];
  }

  private reveal(i: number): void {
    // Once there is a card, a tap must not draw a free one; only redraw may replace it.
    if (app.player.GetCBuffId()) return;
    this.drawing.ask(true, () => {
      this.tapped = i;
      app.network.call_c_buff(REVEAL, drawCard());
    });
  }

  private redraw(): void {
    if (this.drawing.isWaiting || !app.itemMgr.checkItemCount(cost())) return;
    this.drawing.ask(true, () => {
      this.tapped = undefined;
      app.network.call_c_buff(REDRAW, drawCard(app.player.GetCBuffId()));
    });
  }

  private keep(): void {
    this.drawing.ask(true, () => app.network.call_c_buff(KEEP, app.player.GetCBuffId()));
  }

  private onDrawn(): void {
    const { tapped } = this;
    this.drawing.answered();
    // The request is marked as answered even if the id has gone back to 0, but then there is no
    // card to show.
    if (!app.player.GetCBuffId()) return;
    for (const i of cards) {
      const card = this.card(i);
      tween.clearAll(card);
      // After a redraw the cards grow from nothing, and only the middle one is seen because
      // showCard has hidden the others. After a reveal the tapped card slides to the middle and
      // the others vanish.
      if (tapped === undefined) {
        card.scaleBoth(0);
        tween.to(card, { scaleX: 1, scaleY: 1 }, MOVE, 'sineOut');
      } else {
        card.visible = i === tapped;
        if (i === tapped) tween.to(card, { x: MIDDLE.x }, MOVE, 'sineOut');
      }
    }
    // The face appears after 200 ms, just as long as the movement takes.
    this.scope.play([[MOVE, this.showCard]]);
  }

  private showCard(): void {
    const { view } = this;
    const row = TemplateStore.getCarry_debut_cardTempById(app.player.GetCBuffId());
    for (const i of cards) {
      // Whichever card was tapped, the middle one takes over here. Its tweens are stopped and its
      // scale and x set outright, so the end position doesn't depend on a finished movement.
      this.card(i).visible = i === MIDDLE.card;
      this.card(i).mouseEnabled = false;
    }
    const middle = this.card(MIDDLE.card);
    tween.clearAll(middle);
    middle.scaleBoth(1);
    middle.x = MIDDLE.x;
    middle.image_card.skin = `${AssetPath.ui}xingguangdadao/${row?.icon}.jpg`;
    view.txt_title.text = row?.name ?? '';
    // The second number of effect is the card's value, the same one that luckOf reads for the
    // game.
    view.txt_desc.text = StringUtil.substitute(row?.describe ?? '', row?.effect[1]);
    view.box_btn.visible = true;
    this.showCost();
  }

  private showCost(): void {
    const { txt_cost } = this.view;
    const [item, count] = cost();
    txt_cost.text = count;
    const isAffordable = app.itemMgr.getMaterialCount(item) >= count;
    txt_cost.color = isAffordable ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }
}
