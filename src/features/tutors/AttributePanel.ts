import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../core/design';
import { TextHelper } from '../../core/text/TextHelper';
import { Box, type Image, type Label, type Node } from '../../engine';
import { getSkinByAttrType } from '../../ui/display/pictures';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import type { Tutor } from './Tutor';

const TYPES = [0, 1, 2, 3, 4] as const;

interface AttributeView extends Node {
  readonly [name: `image_attr${number}`]: Image;
  readonly [name: `txt_attr${number}`]: Label;
  readonly [name: `txt_add${number}`]: Label;
}
/** Some pages name the attributes in a picture. */
type Names = { readonly [name in `txt_attr_name${(typeof TYPES)[number]}`]?: Label };

/** The attributes of a tutor on a page. They flash when one of them has changed. */
export class AttributePanel {
  private readonly flash: EffectSprite;
  private readonly layer = new Box();
  private values: readonly number[] = [];

  constructor(
    private readonly view: AttributeView & Names,
    flashY: number,
  ) {
    this.layer.setSize(DESIGN_WIDTH, DESIGN_HEIGHT);
    this.layer.mouseEnabled = false;
    this.flash = this.layer.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH_DS));
    this.flash.blendMode = 'add';
    this.flash.scaleBoth(1.6);
    this.flash.y = flashY;
    view.addChild(this.layer);
  }

  show(tutor: Tutor): void {
    const { view, values } = this;
    this.values = TYPES.map((type) => tutor.getAttrByType(type));
    for (const type of TYPES) {
      view[`image_attr${type}`].skin = getSkinByAttrType(type);
      view[`txt_attr${type}`].text = TextHelper.sampleNum(this.values[type]);
      const name = view[`txt_attr_name${type}`];
      if (name) name.text = app.tutorMgr.getAttrNameByType(type);
    }
    if (values.some((value, type) => value && value !== this.values[type])) this.flash.play();
  }

  /** What each attribute would gain. Without `showNone` one that gains nothing has no number. */
  showGains(gains: readonly number[], showNone = false): void {
    for (const type of TYPES) {
      const label = this.view[`txt_add${type}`];
      const gain = Math.floor(gains[type] ?? 0);
      label.visible = gain > 0 || showNone;
      label.text = `+${TextHelper.sampleNum(gain)}`;
    }
  }

  /** Another tutor comes: his attributes are no change. */
  forget(): void {
    this.values = [];
  }

  destroy(): void {
    this.layer.destroy();
  }
}
