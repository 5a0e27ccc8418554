/*
 * Draws one moment by weight, shows its picture and types out its text. The close button stays
 * hidden at first and comes back either after two seconds through offerToClose or on a tap through
 * showAll, whichever is earlier.
 */
import { timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TypewriterPageBase } from '../../../ui/popups/TypewriterPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { drawByWeight } from '../rules/banquet';

/** A moment at the table, told letter by letter. */
export class GroupActivityBanquetResultPage extends TypewriterPageBase {
  override readonly viewName = 'JiTuanyanxi_YCJGUI';

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    const moments = TemplateStore.data.tb_jt_preparation_eat ?? [];
    const place = drawByWeight(
      moments.map(({ weight }) => weight),
      Math.random,
    );
    // The drawn place counts from 0 and the ids from 1, so place 2 reads id 3; this relies on ids
    // that follow the table's order without gaps.
    const moment = TemplateStore.getJt_preparation_eatTempById(place + 1);
    view.btn_close.visible = false;
    scope.tap(view.box_click, this.showAll);
    // Started before the check below, so the page can be closed even when no moment was found.
    timer.once(2000, this, this.offerToClose);
    if (!moment) return;
    view.image_bg.skin = `${AssetPath.ui}jituan_yx/${moment.picture}.png`;
    this.typerTxt(moment.word);
  }

  private offerToClose(): void {
    const { btn_close, box_click } = this.view;
    box_click.visible = false;
    btn_close.visible = true;
    btn_close.alpha = 0;
    tween.to(btn_close, { alpha: 1 }, 400, 'sineOut');
  }

  private showAll(): void {
    const { btn_close, box_click } = this.view;
    this.showTextAll();
    // Without this the pending call would set the button's alpha back to 0 and fade it in a second
    // time.
    timer.clear(this, this.offerToClose);
    box_click.visible = false;
    btn_close.visible = true;
  }
}
