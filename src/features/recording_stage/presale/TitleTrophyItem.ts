/*
 * Shows one trophy that starts out empty and may later be filled with a title. The owner calls
 * appear to let it grow in, setData when a title has been won, and clear at the end, which also
 * stops whatever is still pending.
 */
import { EffectTable } from '../../../core/assets/EffectTable';
import { StringUtil } from '../../../core/text/StringUtil';
import { timer, tween, type ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { AssetPath } from '../../../ui/registry/AssetPath';

const TROPHY = `${AssetPath.ui}luzhi_cpys/tu_chjb{0}.png`;
/**
 * Seven frames at 12 per second, about 583 ms: the shine runs for this long before the title takes
 * the place of the empty trophy.
 */
const SHINE = (1000 / 12) * 7;

/** The place for a title that the record may win. */
export class TitleTrophyItem {
  private readonly effect = new EffectSprite(EffectTable.EFFECT_JIANGBEI);

  constructor(private readonly view: ViewOf<'kit.TrophyUI'>) {
    const { box_root, image_jb } = view;
    this.effect.position.set(-16.5, -25);
    this.effect.blendMode = 'add';
    box_root.addChild(this.effect);
    image_jb.skin = StringUtil.substitute(TROPHY, 0);
    this.showsTitle = false;
  }

  appear(delay: number): void {
    const { box_root } = this.view;
    box_root.scaleBoth(0);
    tween.to(box_root, { scaleX: 1, scaleY: 1 }, 200, 'sineOut', undefined, delay);
  }

  setData(title: Row<'tb_title'>): void {
    this.effect.play();
    timer.once(SHINE, this, this.show, [title]);
  }

  clear(): void {
    // A title still waiting for its shine would otherwise be written into the view after the end.
    timer.clearAll(this);
    tween.clearAll(this.view.box_root);
    this.effect.destroy();
  }

  private set showsTitle(isShown: boolean) {
    const { label_title, image_bg, image_effect } = this.view;
    for (const control of [label_title, image_bg, image_effect]) control.visible = isShown;
  }

  private show({ quality, name, premiere_present }: Row<'tb_title'>): void {
    const { view } = this;
    this.showsTitle = true;
    // Picture 0 is the empty trophy, so the qualities are shifted by one: a title of quality 0
    // gets picture 1.
    view.image_jb.skin = StringUtil.substitute(TROPHY, quality + 1);
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_ch${quality + 1}.png`;
    view.label_effect.text = `预售销量+${premiere_present}%`;
    view.label_title.text = name;
  }
}
