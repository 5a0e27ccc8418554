import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { SoundMgr } from '../../core/assets/SoundMgr';
import type { ViewOf } from '../../engine';
import { EffectSprite } from '../effects/EffectSprite';
import { AssetPath } from '../registry/AssetPath';

const { ui } = AssetPath;

/** Where the light begins, by the quality of the chest. */
const lightTops = [-260, -260, -254, -294, -296, -327];

/** A chest, closed or open, and the one that waits beside it. */
export class ChestLook {
  quality = 2;
  /** The quality of the next chest, 0 for none. */
  nextQuality = 0;
  /** The picture of a chest that is no ordinary one. */
  icon = '';
  private isOpen = false;
  private readonly light: EffectSprite;

  constructor(private readonly view: ViewOf<'T_HDWP2UI'>) {
    this.light = view.box_chest.addChildAt(new EffectSprite(EffectTable.EFFECT_REWARD), 0);
    this.light.blendMode = 'add';
    this.light.setScale(2.5);
  }

  draw(isOpen: boolean): void {
    this.isOpen = isOpen;
    this.view.image_box.skin = this.icon
      ? `${ui}huanqiuxunhuisai_bx/${this.icon}${isOpen ? '_1' : ''}.png`
      : pictureOf(this.quality, isOpen);
  }

  drawNext(): void {
    if (this.nextQuality) this.view.image_nex_box.skin = pictureOf(this.nextQuality, false);
  }

  /** Light comes out of the chest. */
  open(): void {
    if (!this.isOpen) this.sound();
    this.draw(true);
    this.light.position.set(-240, lightTops[this.quality - 1]);
    if (!this.light.isPlaying) this.light.play(true);
  }

  close(): void {
    this.light.clear();
    this.draw(false);
  }

  sound(): void {
    app.soundMgr.playSound(SoundMgr.SOUND_6, 1, null, null, 0, 100);
  }
}

const pictureOf = (quality: number, isOpen: boolean) =>
  `${ui}baoxiang/tu_bx${quality}${isOpen ? '_1' : ''}.png`;
