/*
 * Shows the level handed over by setData and plays fireworks over it as the page opens; setData
 * must run before onOpen, the only place that reads the level, or 0 appears.
 */
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Celebrates a new level of the strengthen master. */
export class StarEquipMasterUpPage extends PageBase {
  override readonly viewName = 'YiRen_DJTSUI';
  protected override _asset = [`${AssetPath.atlas_ui}yiren.atlas`];
  private level = 0;

  setData(level: number): void {
    this.level = level;
  }

  protected override onOpen(): void {
    this.view.font_lv.value = this.level;
    this.view.addChild(new FireworksEffect()).Play();
  }
}
