/*
 * Fills one seat of the tree and crowns the winner after a short delay. setData stops what is
 * still running, shows the neutral or the lost state, and leaves a winner to a timer that calls
 * crown. clear stops both timer and tween, and runs again on destruction so that no crown falls on
 * an item that is gone.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import { timer, tween } from '../../../../engine';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import type { SingerPlayer } from '../contest';

const NAME_WIDTH = 8;
/** The crown falls on the winner, and becomes a mark on his seat. */
const [CROWNED_AFTER, CROWN_TIME, MARK] = [800, 200, 0.3];

/** A company on the left side of the tree. */
export class SingerBracketPlayerItem extends ItemViewBase {
  override readonly viewName = 'component.PingJiangT_PJ6_1UI';

  setData(player: SingerPlayer, hasResult = false): void {
    const { image_bg, img_head, label_name, image_fail, image_win } = this.view;
    this.clear();
    image_bg.skin = `${AssetPath.ui}pingjiang_tongyong/wpk5_${player.isMain() ? 4 : 3}.png`;
    img_head.skin = player.head;
    label_name.text = TextHelper.getPlayerName(player.name, false, NAME_WIDTH);
    const hasLost = hasResult && !player.isWinner;
    image_fail.visible = hasLost;
    // Even a winner starts without the crown: it appears after 800 ms, when the light of
    // SingerBracketPanel is about halfway along its 1667 ms.
    image_win.visible = false;
    this.gray = hasLost;
    if (hasResult && player.isWinner) timer.once(CROWNED_AFTER, this, this.crown);
  }

  clear(): void {
    timer.clearAll(this);
    tween.clearAll(this.view.image_win);
  }

  protected override onDestroy(): void {
    this.clear();
    super.onDestroy();
  }

  private crown(): void {
    const { image_win } = this.view;
    image_win.visible = true;
    image_win.scaleBoth(1);
    tween.to(image_win, { scaleX: MARK, scaleY: MARK }, CROWN_TIME, 'backOut');
  }
}
