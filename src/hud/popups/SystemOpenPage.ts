/*
 * Looks up one system by its id and shows its icon, name and description, while onOpen lays a
 * glowing effect over the view. The two halves share no state, so neither depends on the other
 * having run.
 */
import { EffectTable } from '../../core/assets/EffectTable';
import { TemplateStore } from '../../templates/TemplateStore';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/** Tells the player that he can use another part of the game. */
export class SystemOpenPage extends PageBase {
  override readonly viewName = 'XiTongKaiQiUI';
  protected override _asset = [`${AssetPath.atlas_ui}xitongkaiqi.atlas`];

  setData(system = 1): void {
    const row = TemplateStore.getOpenTempById(system);
    // An unknown id leaves the picture and the texts as they are in the view.
    if (!row) return;
    const { image_system, txt_system, txt_desc } = this.view;
    image_system.skin = `${AssetPath.ui}xitongkaiqi/${row.icon}.png`;
    txt_system.text = row.name;
    txt_desc.text = row.describe;
  }

  protected override onOpen(): void {
    const light = this.view.addChild(new EffectSprite(EffectTable.EFFECT_XTKQ, true));
    // Additive blending brightens what lies beneath the effect instead of covering it.
    light.blendMode = 'add';
    light.scale.set(1.5);
    light.position.set(360, 592);
    light.play();
  }
}
