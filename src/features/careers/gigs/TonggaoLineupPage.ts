/*
 * Plays a short show of the tutor and the artists of the lineup with their common ability, which
 * `setData` has to bring in before opening. The faces come from `tonggaoMgr`, the number does not.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Shows who goes to the gigs of the period, and what they can do together. */
export class TonggaoLineupPage extends PageBase {
  override readonly viewName = 'TongGao_ZRBXUI';
  protected override _asset = [`${AssetPath.atlas_ui}tonggao.atlas`];
  protected override _isTweenOpen = false;
  private ability = 0;

  setData(ability: number): void {
    this.ability = ability;
  }

  protected override init(): void {
    this.view.btn_close.visible = false;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { tutorId, starIds } = app.tonggaoMgr;
    const icon = TemplateStore.getDaoshiTempById(tutorId)?.icon;
    // Without a tutor the picture is emptied, as a path built from a missing icon would lead
    // nowhere.
    view.image_tutor.skin = icon ? `${AssetPath.icon}${icon}.png` : '';
    for (const [seat, id] of starIds.entries()) view[`image_star${seat}`].skin = app.starMgr.getStarIcon(id);
    view.clip.value = TextHelper.sampleNum(this.ability);
    view.cx.play(0, false);
    // Stops the animation when the page is left before it has run out.
    scope.add(() => view.cx.stop());
    // The player can close the page after one second.
    scope.play([[1000, this.showClose]]);
  }

  private showClose(): void {
    this.view.btn_close.visible = true;
  }
}
