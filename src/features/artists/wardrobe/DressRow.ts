/*
 * Draws one outfit of the wardrobe list, with its frame, grade, and marks for being tried on,
 * owned or ready to activate. All of it is worked out again from the entry each time the setter
 * runs, except the animation, which depends on what the row showed before.
 */
import { ArtistQuality } from '../../../objects/qualities';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../StarData';
import { type Outfit, RARE } from './outfits';
import { canActivate, isOwned, isWorn } from './ownOutfits';

const { ui, icon } = AssetPath;

interface Entry {
  outfit: Outfit;
  star: StarData;
  /** The artist is trying it on. */
  isSelected: boolean;
}

/** An outfit in the wardrobe. */
export class DressRow extends ItemViewBase {
  override readonly viewName = 'component.YiGui_TUI';

  override set dataSource({ outfit, star, isSelected }: Entry) {
    const { view } = this;
    const isUr = outfit.model === RARE && star.starTemp!.quality === ArtistQuality.UR;
    // A rare outfit has frame 2, or frame 3 and grade 4 if its artist is UR. Others have frame 1
    // and a grade one above their model.
    const rank = isUr ? 3 : outfit.model === RARE ? 2 : 1;
    const grade = isUr ? 4 : outfit.model + 1;
    view.image_icon.skin = `${icon}${outfit.show}.png`;
    view.txt_name.text = outfit.name;
    view.image_bg.skin = `${ui}yigui/tu_ygk_${rank}.png`;
    view.image_grade.skin = `${ui}yigui/tu_pfdj${grade}.png`;
    // The box still holds the state of the last drawing here, so these two lines must come before
    // it is set. The animation starts when the box appears and runs on undisturbed when a UR row
    // is redrawn.
    if (view.box_ur_only.visible !== isUr || !isUr) view.ani1.stop();
    if (isUr && !view.box_ur_only.visible) view.ani1.play(0, true);
    view.box_ur_only.visible = isUr;
    view.image_dressing.visible = isSelected;
    view.txt_dressing.text = isWorn(outfit, star) ? '当前穿搭' : '试穿中';
    view.image_have.visible = isOwned(outfit);
    view.image_rp.visible = canActivate(outfit);
  }
}
