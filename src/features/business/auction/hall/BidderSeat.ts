/*
 * Draws one bidder at the table and animates the bubble with his latest move. show resets the seat
 * for a new lot, and updateBid then fills the bubble for each move. Whether the seat is the
 * player's own is remembered from show, because the bubble's picture depends on it.
 */
import { StringUtil } from '../../../../core/text/StringUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { type Box, type Image, type Label, tween, type View } from '../../../../engine';
import { headPicture } from '../../../../ui/display/headPicture';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { Bidder } from '../../AuctionGoods';
import { chipPicture } from './pictures';

type SeatView = View & {
  box_bubble: Box;
  image_lead: Image;
  image_bg: Image;
  image_head: Image;
  image_bubble: Image;
  image_icon: Image;
  txt_name: Label;
  txt_chips: Label;
  txt_bid: Label;
};

const { ui, head, icon } = AssetPath;
const POP = 300;
const NAME = 10;
const UNKNOWN = `${icon}lead_1.png`;

/** Somebody who bids: his face, his chips, and what he has just said. */
export class BidderSeat {
  private isOwn = false;

  constructor(private readonly view: SeatView) {}

  show({ name, head: picture, total_price }: Bidder, isOwn: boolean): void {
    const { view } = this;
    this.isOwn = isOwn;
    view.image_bg.skin = `${ui}shangwubu_jp/tu_wjd${isOwn ? 2 : 1}.png`;
    view.txt_name.text = TextHelper.getLimitStr(TextHelper.getPlayerName(name), NAME);
    view.txt_name.color = isOwn ? UIColor.COLOR_ORANGE : UIColor.COLOR_WHITE;
    // The player's own picture goes to headPicture as it is, while for others it is first made
    // into the path of a jpg. An empty result falls back to the default face.
    view.image_head.skin =
      headPicture(isOwn ? picture : StringUtil.substitute(`${head}{0}.jpg`, picture)) || UNKNOWN;
    this.showChips(total_price);
    this.leads(false);
    // A bubble still moving from the last lot is stopped, and being hidden makes the next one grow
    // from nothing.
    tween.clearAll(view.box_bubble);
    view.box_bubble.visible = false;
  }

  showChips(count: number): void {
    this.view.txt_chips.text = TextHelper.sampleNum(count);
  }

  leads(does: boolean): void {
    this.view.image_lead.visible = does;
  }

  /** Names a price, or says that he does not want the lot. */
  updateBid(price?: number): void {
    const { image_bubble, image_icon, txt_bid } = this.view;
    const isOut = price === undefined;
    // Suffix _2 is for somebody who is out, _1 for the player's own price, none for a price of
    // others. Only undefined means out; a price of 0 would still be shown.
    image_bubble.skin = `${ui}shangwubu_jp/tu_wjd3${isOut ? '_2' : this.isOwn ? '_1' : ''}.png`;
    image_icon.visible = txt_bid.visible = !isOut;
    image_icon.skin = chipPicture();
    if (!isOut) txt_bid.text = TextHelper.sampleNum(price);
    this.animaAct();
  }

  private animaAct(): void {
    const { box_bubble: bubble } = this.view;
    const grow = () => tween.to(bubble, { scaleX: 1, scaleY: 1 }, POP, 'backOut');
    // Old tweens go first, so two quick moves cannot pull at the scale together or start a
    // leftover grow.
    tween.clearAll(bubble);
    const wasShown = bubble.visible;
    bubble.visible = true;
    bubble.scaleBoth(wasShown ? 1 : 0);
    // A bubble already on show shrinks for 300 ms and then grows for another 300, so that a new
    // move is noticed even if it looks the same.
    if (wasShown) tween.to(bubble, { scaleX: 0, scaleY: 0 }, POP, 'backIn', grow);
    else grow();
  }
}
