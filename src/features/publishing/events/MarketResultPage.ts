/*
 * Tells whether an idea succeeded and shows its reward. SuccessData or FailData has to be called
 * before the page opens, since onOpen reads the stored fields just once. The reward icons fly only
 * when the page closes.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const REWARDS = 3;

/** How the idea has worked out, and what it has brought. */
export class MarketResultPage extends PageBase {
  override readonly viewName = 'FaXingBu_FXJSUI';
  protected override _asset = ['shengji', 'faxingbu'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  private reward: readonly number[] = [];
  private isSuccess = false;
  private adviser = '';
  private text = '';

  SuccessData(reward: readonly number[], adviser: string, text = ''): void {
    this.reward = reward;
    this.isSuccess = true;
    this.adviser = adviser;
    this.text = text;
  }

  /**
   * Leaves adviser and text untouched; onOpen reads them only after a success.
   */
  FailData(reward: readonly number[]): void {
    this.reward = reward;
    this.isSuccess = false;
  }

  protected override onOpen(): void {
    const { view, isSuccess, reward } = this;
    view.box_win.visible = isSuccess;
    view.box_fail.visible = !isSuccess;
    view.box_light.visible = isSuccess;
    view.image_title.skin = `${AssetPath.ui}faxingbu/tu_cg${isSuccess ? 2 : 1}.png`;
    // An empty text falls back to the standard sentence, and {0} becomes the adviser's name: with
    // 保安 it begins 采用保安的意见. A failure has one fixed sentence.
    view.txt_desc.text = isSuccess
      ? StringUtil.substitute(this.text || '采用{0}的意见获得巨大成功,是时候庆功了!', this.adviser)
      : '执行很顺利呢，下次继续哦~';
    view.box_reward.visible = reward.length > 0;
    this.initGridView('view_item{0}', 0, REWARDS, true);
    this.updateGridView(reward);
    if (isSuccess) this.celebrate();
  }

  protected override onClose(): void {
    app.uiRoot.topUnder.flyIcon(this.reward);
  }

  private celebrate(): void {
    const { view, scope } = this;
    const fireworks = new FireworksEffect();
    view.box_win.addChild(fireworks);
    fireworks.Play();
    view.ani_in.play(0, false);
    view.ani_star.play(0, true);
    view.ani_light.play(0, true);
    // The star and light animations loop and would not end by themselves, so the scope stops them
    // together with the fireworks.
    scope.add(() => {
      fireworks.clear();
      for (const animation of [view.ani_in, view.ani_star, view.ani_light]) animation.stop();
    });
  }
}
