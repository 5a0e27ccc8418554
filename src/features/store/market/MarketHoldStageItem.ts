/*
 * Draws one stage of the market as done, current or locked, by comparing its number with the
 * current one.
 */
import { ownHead } from '../../../ui/display/headPicture';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** A stage on the way through the market. */
export class MarketHoldStageItem extends ItemViewBase {
  override readonly viewName = 'component.ShiChangZhanLingT_GKUI';

  setData(current: number, stage: number): void {
    const { view } = this;
    const isCurrent = stage === current;
    view.image_head.visible = isCurrent;
    // The player's own picture marks where he is, so other stages need none.
    if (isCurrent) view.image_head.skin = ownHead();
    view.image_bg.skin = `${AssetPath.ui}shichangzhanling/tu_gk3${isCurrent ? '_1' : ''}.png`;
    // With 3 as the current stage, 1 and 2 are grey and done, and 4 is locked.
    view.image_bg.gray = view.image_done.visible = stage < current;
    view.image_lock.visible = stage > current;
    view.font_num.value = `${stage}`;
  }
}
