/*
 * Presents one policy with its name, text and pictures, and lets fireworks go off over it. The id
 * has to be set before the page opens, because onOpen reads it once.
 */
import { timer } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { FireworksEffect } from '../../ui/effects/FireworksEffect';
import { PageBase } from '../../ui/page/PageBase';
import { frameOf, pictureOf, textOf } from './policies';

/** Shows a policy that the company has just got. */
export class QiyeNewPolicyPage extends PageBase {
  override readonly viewName = 'LaoBanShi_XDZCUI';
  /**
   * Ids count from 1, so 0 finds no row and the page closes at once.
   */
  private policy = 0;

  setData(policy: number): void {
    this.policy = policy;
  }

  protected override onOpen(): void {
    const { view } = this;
    const row = TemplateStore.getQiye_policyTempById(this.policy);
    if (!row) {
      this.close();
      return;
    }
    view.lab_name.text = row.name;
    view.txt_desc.text = textOf(row);
    view.image_quality.skin = frameOf(row);
    view.image_icon.skin = pictureOf(row);
    const fireworks = view.addChild(new FireworksEffect());
    timer.once(200, this, () => fireworks.Play());
  }
}
