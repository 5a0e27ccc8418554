import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import type { ViewOf } from '../../engine';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { kindSkin, pictureOf, scaleName, skinOf, textOf } from './policies';

type CardView = ViewOf<'LaoBanShiUI'>['view_policy_0'];

const EMPTY = 1;
/** The light round a card is drawn smaller than it is shown. */
const GLOW_SCALE = 1.64;

/** One of the places for policies. */
export class PolicyCard {
  /** Its row; undefined if the table has none. */
  readonly place: Row<'tb_qiye_pos'> | null;
  private readonly glow = new EffectSprite(EffectTable.EFFECT_POLICY_CHANGZHU, true);

  constructor(
    readonly view: CardView,
    readonly index: number,
  ) {
    this.place = TemplateStore.getQiye_posTempById(index + 1);
    this.glow.blendMode = 'add';
    this.glow.setScale(GLOW_SCALE);
    this.glow.alpha = 0.7;
    this.addEffect(this.glow);
  }

  /** The scale of the company that opens the place, if that is still to come. */
  get missingScale(): number {
    const scale: number = this.place?.open[1] ?? 0;
    return app.player.GetCompanyScale() < scale ? scale : 0;
  }

  addEffect(effect: EffectSprite): void {
    const { view } = this;
    effect.position.set(view.width / 2, view.height / 2);
    view.addChild(effect);
  }

  /** Shows a policy, 0 for none. */
  show(policy: number): void {
    const { view, place, missingScale } = this;
    const row = TemplateStore.getQiye_policyTempById(policy);
    const isLocked = missingScale > 0;
    view.image_type.visible = !isLocked;
    view.image_type.skin = place ? kindSkin(place.type) : '';
    view.image_lock.visible = isLocked;
    view.txt_lock.text = isLocked ? `企业规模等级至${scaleName(missingScale)}后解锁` : '';
    view.image_add.visible = !isLocked && policy === 0;
    const shown = isLocked ? undefined : row;
    view.image_bg.skin = skinOf(`tu_ka${shown?.quality ?? EMPTY}.png`);
    view.image_icon.skin = shown ? pictureOf(shown) : isLocked ? skinOf('tu_suo1.png') : '';
    view.txt_name.text = shown?.name ?? '';
    view.txt_desc.text = shown ? textOf(shown) : '';
  }

  set glows(value: boolean) {
    if (!value) this.glow.clear();
    else if (!this.glow.isPlaying) this.glow.play(true);
  }

  clear(): void {
    this.glow.destroy();
  }
}
