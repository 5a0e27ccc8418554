/*
 * Shows the text and rewards that the current company scale has for this occasion, with fireworks,
 * and sends the reward icons flying when it closes. The award is looked up once on opening and
 * kept for the closing.
 */
import { app } from '../../core/app';
import { timer } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { FireworksEffect } from '../../ui/effects/FireworksEffect';
import { PageBase } from '../../ui/page/PageBase';

/** What another boss brings after a lost fight. */
export class QiyeGuimoBossRewardPage extends PageBase {
  override readonly viewName = 'LaoBanShi_XinUI';
  private award: readonly number[] = [];

  protected override onOpen(): void {
    const { view } = this;
    const row = TemplateStore.getQiyeTempById(app.player.GetCompanyScale());
    // Kept in a field, so that the icons on closing match those shown even if the scale changes
    // meanwhile.
    this.award = row?.award_erye ?? [];
    view.txt_desc.text = row?.characters ?? '';
    // The four cells have to be set up before the next line can fill them.
    this.initGridView('view_item{0}', 0, 4, true);
    this.updateGridView(this.award);
    const fireworks = view.addChild(new FireworksEffect());
    // The effect is added at once but starts only after a short delay.
    timer.once(200, this, () => fireworks.Play());
  }

  protected override onClose(): void {
    app.uiRoot.topUnder.flyIcon(this.award);
  }
}
