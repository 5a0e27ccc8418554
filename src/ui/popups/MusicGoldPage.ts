import { EffectTable } from '../../core/assets/EffectTable';
import { TemplateStore } from '../../templates/TemplateStore';
import { EffectSprite } from '../effects/EffectSprite';
import { PageBase } from '../page/PageBase';
import { AssetPath } from '../registry/AssetPath';

/** Celebrates that a record on offer is gold, before the player chooses. A tap anywhere goes on. */
export class MusicGoldPage extends PageBase {
  override readonly viewName = 'MusicGoldUI';
  protected override _asset = [`${AssetPath.atlas_ui}changpianjia.atlas`];

  /** Shows the cover of the record instead of a disc. */
  setData(record: number): void {
    const row = TemplateStore.getChangpianTempById(record);
    if (row) this.view.img_cover.skin = `${AssetPath.icon}${row.icon}.jpg`;
  }

  protected override onOpen(): void {
    const shine = this.view.box_gold.addChild(new EffectSprite(EffectTable.MUSIC_GOLD));
    shine.blendMode = 'add';
    // Made for a record in a list; this one is larger.
    shine.setScale(1.63);
    shine.play(true);
    this.view.ani1.play(0, false);
  }
}
