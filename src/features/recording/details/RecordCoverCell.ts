/*
 * Draws one stage slot as a lock, a question mark or a seated artist, one at a time. The slot is
 * kept in posInfo, so whoever handles a tap on the cell can read what the place needs; it stays
 * undefined until setData has run.
 */
import type { ViewOf } from '../../../engine';
import { getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { getProfessionByPos } from '../../../ui/display/texts';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { RecordStageSlot } from '../data/RecordStageSlot';

/** A place in the line-up of a record: whom it needs, or who would stand there. */
export class RecordCoverCell {
  posInfo: RecordStageSlot | undefined;

  constructor(readonly view: ViewOf<'kit.RecordSeatUI'>) {
    this.showOnly();
    view.image_zs.visible = false;
  }

  set visible(isVisible: boolean) {
    this.view.visible = isVisible;
  }

  setData(slot: RecordStageSlot): void {
    this.posInfo = slot;
    const { view } = this;
    const { posType, posStyle, star, isNeedLock, isSpecial } = slot;
    view.txt_name.text = getProfessionByPos(posType);
    view.image_style.visible = posStyle > 0;
    view.image_style.skin = getMusicLabelSkin2(posStyle);
    view.image_zs.visible = isSpecial && !isNeedLock;
    // The lock comes first, so an artist seated in a locked place is not drawn.
    if (isNeedLock) this.showOnly('image_lock');
    else if (!star) this.showOnly('box_wenhao');
    else {
      this.showOnly('panel_star');
      view.image_star.skin = `${AssetPath.icon}${star.starTemp?.icon}.png`;
      // Replaces the profession written above, which stays for locked and empty places.
      view.txt_name.text = `Lv.${star.starLv}`;
      showArtistStars(view.view_star, star.starXing);
    }
  }

  private showOnly(part?: 'panel_star' | 'box_wenhao' | 'image_lock'): void {
    const { view } = this;
    for (const name of ['panel_star', 'box_wenhao', 'image_lock'] as const)
      view[name].visible = name === part;
    // The stars are switched apart from the panel, so they must follow it by hand.
    view.view_star.visible = part === 'panel_star';
  }
}
