/*
 * Plays an animation with the number of fans gained, which setData takes from the server's result,
 * and shows the fans policy badge until the page's scope ends.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { FANS_POLICY } from '../../artists/clubs';

/** An itinerary has brought an artist more fans. */
export class PublicRelationsFansAddPage extends PageBase {
  override readonly viewName = 'HouYuanHui_FSZJUI';
  private fans = 0;

  /** What the server tells of an itinerary. */
  setData(result: { readonly fans?: number } | null | undefined): void {
    // A missing result or a count that is not a number shows as +0.
    this.fans = Number(result?.fans) || 0;
  }

  protected override onOpen(): void {
    const { ani1, txt_diff_num, view_zc } = this.view;
    ani1.play(0, false);
    txt_diff_num.text = `+${TextHelper.sampleNum(this.fans)}`;
    const policy = new PolicyBadge(view_zc);
    policy.init(FANS_POLICY, false);
    this.scope.add(() => policy.clear());
  }
}
