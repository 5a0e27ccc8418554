/*
 * Wraps a seller and a rank for display, so that the podium and the rows below it get picture,
 * name and sales in the same form.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import { isMe } from '../../../../objects/player/isMe';
import { headPicture } from '../../../../ui/display/headPicture';
import type { Seller } from '../MarketStandings';

const NAME_WIDTH = 8;

/** Somebody in the ranking of a market. */
export class OverseaRankEntry {
  constructor(
    private readonly seller: Seller,
    readonly rank: number,
  ) {}

  get sale(): number {
    return this.seller.val;
  }
  isMine(): boolean {
    return isMe(this.seller.guid);
  }
  getHeadStr(): string {
    const { guid, head } = this.seller;
    // A guid containing "robot" has a bare picture name as head, so 12 becomes ui/q_head/12.jpg;
    // other heads go on unchanged.
    return headPicture(guid.includes('robot') ? `ui/q_head/${head}.jpg` : head);
  }
  getName(): string {
    return TextHelper.getPlayerName(this.seller.name, false, NAME_WIDTH);
  }
}
