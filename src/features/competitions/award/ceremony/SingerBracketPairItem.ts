/*
 * Fills one seat of the tree with head, name and outcome, the player's own company in another
 * colour; SingerBracketPanel makes, places and destroys these items.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import type { SingerPlayer } from '../contest';

const NAME_WIDTH = 8;
const [OWN, OTHER] = ['#fedd53', '#ffffff'];

/** A company on the right side of the tree. */
export class SingerBracketPairItem extends ItemViewBase {
  override readonly viewName = 'component.PingJiangT_PJ6_2UI';

  setData(player: SingerPlayer, hasResult = false): void {
    const { img_head, label_name, image_fail, image_win } = this.view;
    img_head.skin = player.head;
    label_name.text = TextHelper.getPlayerName(player.name, false, NAME_WIDTH);
    label_name.color = player.isMain() ? OWN : OTHER;
    // Before the result neither mark shows and nothing is gray.
    image_win.visible = hasResult && player.isWinner;
    image_fail.visible = this.gray = hasResult && !player.isWinner;
  }

  /** Nothing here moves. */
  clear(): void {}
}
