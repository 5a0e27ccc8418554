import { tween, type ViewOf } from '../../engine';
import { AssetPath } from '../../ui/registry/AssetPath';

export const WAY = 615;
const GOLD_DOT = `${AssetPath.ui}luzhi2/tu_dian3.png`;

/** The bar of the song, with a mark for the end of each part. */
export class SongWay {
  constructor(
    private readonly view: ViewOf<'LuZhi2_LZ1UI'>,
    private readonly parts: number,
  ) {
    for (const i of [1, 2, 3, 4, 5]) {
      const [mark, flash] = [view[`image_stage${i}`], view[`image_showStage${i}`]];
      mark.visible = i <= parts;
      mark.x = view.image_way.x + (WAY / parts) * i - 22;
      flash.x = mark.x + 22;
      flash.alpha = 0;
    }
    view.image_way.mask = view.sprite_mask;
    this.show(0, 0);
  }

  /** `done` is what is over of a part. */
  show(part: number, done: number): void {
    const { sprite_mask } = this.view;
    sprite_mask.graphics.clear();
    sprite_mask.graphics.drawRect(0, 0, (WAY * (part + done)) / this.parts, sprite_mask.height, '#ffffff');
    if (done >= 1 - 0.01 * this.parts) this.mark(part);
  }

  /** A part of the song is over. */
  mark(part: number): void {
    const [mark, flash] = [this.view[`image_stage${part + 1}`], this.view[`image_showStage${part + 1}`]];
    if (mark.skin === GOLD_DOT) return;
    mark.skin = GOLD_DOT;
    flash.alpha = 1;
    tween.to(flash, { alpha: 0, scaleX: 1.5, scaleY: 1.5 }, 200);
  }
}
