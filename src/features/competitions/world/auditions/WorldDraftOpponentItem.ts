/*
 * Draws one opponent as a list row and passes a tap on its button to the callback that came with
 * him. The list hands the row an offer, made of the opponent and that callback, and the row keeps
 * the latest one. The tap handler is bound once, on creation, and looks the offer up at the moment
 * of the tap, so a row given new data challenges the opponent it shows now.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import { headOf } from '../../../../ui/display/headPicture';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';

/** Somebody to challenge, as the server tells of him. */
export interface WorldDraftOpponent {
  readonly name: string;
  /** His score. */
  readonly rank: number;
  readonly force: number;
  readonly guid?: string;
  readonly head: string;
  /** 1 for a man. */
  readonly sex: number;
  readonly star_list: readonly { readonly id: number; readonly stars: number }[];
}

interface Offer {
  readonly opponent: WorldDraftOpponent;
  readonly challenge: () => void;
}

export class WorldDraftOpponentItem extends ItemViewBase {
  override readonly viewName = 'component.DingLiuZhiZhanT_DLZZUI';
  private offer: Offer | undefined;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_go, () => this.offer?.challenge());
  }

  override set dataSource(offer: Offer | null) {
    // Without an offer the row stays as it was, and so does the offer kept for the tap.
    if (!offer) return;
    this.offer = offer;
    const { txt_name, txt_score, txt_force, image_head } = this.view;
    const { name, rank, force, guid, head } = offer.opponent;
    txt_name.text = TextHelper.getPlayerName(name, true);
    txt_score.text = `积分：${TextHelper.sampleNum(rank)}`;
    txt_force.text = `能力：${TextHelper.sampleNum(force)}`;
    image_head.skin = headOf(guid, head);
  }
}
