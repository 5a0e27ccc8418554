/*
 * Plays the opening of a chest and lists the photos whose pieces were in it, together with what
 * they add to the attributes. setData keeps a flat list of photo and piece numbers, and onOpen
 * turns it into pairs, fills the view and starts the animation. Labels in that animation then
 * drive the chest's picture, glow and sound. The page can be left by the chest once letGo has
 * shown btn_close, which follows the end label or, failing that, the schedule.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { EngineEvent, timer, tween } from '../../../engine';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { DebrisRow } from './DebrisRow';
import { foundPhotos, foundPieces, showGains } from './gains';

const CHEST = `${AssetPath.ui}baoxiang/tu_bx2`;
const GLOW = { x: -240, y: -260, scale: 2.5 };
const [REWARD_AFTER, REWARD_TIME] = [1500, 300];
const CLOSE_AFTER = 500;
/** The chest has opened by then, whatever its animation has done. */
const LATEST = 6000;
/** Where the photos stand when there are only a few. */
const ONE = { x: 165, y: 202 };

/** A chest with pieces of photos. */
export class GetXcDebrisPage extends PageBase {
  override readonly viewName = 'T_HDXP1UI';
  protected override _asset = ['huodexiangpian', 'xiangpian'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private pieces: readonly number[] = [];
  private glow!: EffectSprite;

  setData(pieces: readonly number[]): void {
    this.pieces = pieces;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const found = foundPieces(this.pieces);
    if (found.length === 0) {
      this.close();
      return;
    }
    // It has to exist before closeChest runs below, which clears it.
    this.glow = view.image_box.addChild(new EffectSprite(EffectTable.EFFECT_REWARD));
    this.glow.blendMode = 'add';
    this.glow.setScale(GLOW.scale);
    this.glow.position.set(GLOW.x, GLOW.y);
    scope.add(() => {
      this.glow.destroy();
      tween.clearAll(view.box_reward);
    });
    showGains(view, found);
    this.showPhotos(found);
    view.btn_close.visible = false;
    scope.tap(view.box_bx, this.leave);
    this.closeChest();
    // Listening starts before play, so that a label at the very start of the animation is not
    // missed.
    view.xc.on(EngineEvent.LABEL, this, this.onLabel);
    view.xc.play(0, false);
    view.box_reward.scaleBoth(0);
    scope.play([
      [REWARD_AFTER, () => tween.to(view.box_reward, { scaleX: 1, scaleY: 1 }, REWARD_TIME, 'backOut')],
      [LATEST, this.letGo],
    ]);
  }

  private showPhotos(found: ReturnType<typeof foundPieces>): void {
    const { list, box_list } = this.view;
    // The list [1, 1, 1, 2, 2, 0] gives two rows: photo 1 up to piece 2 and photo 2 up to piece 0.
    const photos = [...foundPhotos(found)].map(([photo, last]) => ({ photo, last }));
    // One photo moves the box both ways, two move it only in height, and more leave it where the
    // layout has it.
    if (photos.length <= 2) box_list.y = ONE.y;
    if (photos.length === 1) box_list.x = ONE.x;
    list.itemRender = DebrisRow;
    list.array = photos;
  }

  private onLabel(label: string): void {
    if (label === 'box_close') this.closeChest();
    else if (label === 'box_open') this.openChest();
    else if (label === 'end') timer.once(CLOSE_AFTER, this, this.letGo);
  }

  private closeChest(): void {
    this.view.image_box.skin = `${CHEST}.png`;
    this.glow.clear();
  }
  private openChest(): void {
    this.view.image_box.skin = `${CHEST}_1.png`;
    this.glow.play(true);
    app.soundMgr.playSound(SoundMgr.SOUND_6);
  }
  private letGo(): void {
    this.view.btn_close.visible = true;
  }
  private leave(): void {
    // The button doubles as the flag: taps on box_bx do nothing while it is hidden.
    if (this.view.btn_close.visible) this.close();
  }
}
