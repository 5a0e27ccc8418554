/*
 * Shows a reward in up to four cells with a line of text, amid fireworks. setData only stores its
 * values and onOpen reads them once, so the data has to be there before the page opens.
 */
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const CELLS = 4;

/** A step of the listing has been taken: what it has brought. */
export class ZhengjiaohuiResultPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui_SQCGUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhengjiaohui.atlas`];
  private reward: readonly number[] = [];
  private text = '';

  setData(reward: readonly number[], text: string): void {
    this.reward = reward;
    this.text = text;
  }

  protected override onOpen(): void {
    const fireworks = this.view.addChild(new FireworksEffect());
    // Ties the effect to the page's scope, so its clearing does not depend on how the page ends.
    this.scope.add(() => fireworks.clear());
    fireworks.Play();
    this.view.ani1.play(0, false);
    this.initGridView('view_item{0}', 0, CELLS, true);
    this.updateGridView(this.reward);
    this.view.label_tip.text = this.text;
  }
}
