/*
 * One row of the contract picker, with its buttons and number field. The row never sets the count
 * itself: a tap or a typed number goes to the choice's change, which may cut or refuse it, and
 * showNumber then reads back what the choice holds.
 */
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { PartsChoice } from './RecycleChosePage';

const { ui, icon } = AssetPath;

/** A contract, and how many parts of it are given away. */
export class RecycleChoseCell extends ItemViewBase {
  override readonly viewName = 'component.HuiShouT_XZSPUI';
  private choice: PartsChoice | undefined;

  protected override onCreate(): void {
    const { view, scope } = this;
    // Going below 0 or above the total needs no check here, since the page's change clamps the
    // number: at 0 this asks for -1 and gets 0.
    scope.tap(view.btn_less, () => this.choose((this.choice?.num ?? 0) - 1));
    scope.tap(view.btn_add, () => this.choose((this.choice?.num ?? 0) + 1));
    scope.tap(view.btn_max, () => this.choose(this.choice?.total ?? 0));
    scope.listen(view.txt_input, EngineEvent.FOCUS, this.beginTyping);
    scope.listen(view.txt_input, EngineEvent.BLUR, this.endTyping);
  }

  override get dataSource(): PartsChoice | undefined {
    return this.choice;
  }
  override set dataSource(choice: PartsChoice) {
    const { view } = this;
    const row = TemplateStore.getItemTempById(choice.id);
    this.choice = choice;
    if (!row) return;
    view.img_item.skin = `${icon}${row.icon}.png`;
    view.image_quality.skin = `${ui}tongyong/pzk_yr${row.quality}.png`;
    view.image_frame.skin = `${ui}tongyong/pzk_${row.quality}.png`;
    view.txt_name.text = row.name;
    view.txt_desc.text = `拥有：${choice.total}`;
    this.showNumber();
  }

  private showNumber(): void {
    const { view, choice } = this;
    if (!choice) return;
    view.txt_input.text = `${choice.num}`;
    view.btn_less.disabled = choice.num <= 0;
    view.btn_add.disabled = view.btn_max.disabled = choice.num >= choice.total;
  }

  private choose(num: number): void {
    // The page may refuse; showNumber then puts the old number back into the field.
    this.choice?.change(this.choice, num);
    this.showNumber();
  }

  private beginTyping(): void {
    const { txt_input } = this.view;
    // An untouched number is cleared so that typing starts in an empty field; leaving it empty
    // brings the number back in endTyping.
    if (txt_input.text === `${this.choice?.num}`) txt_input.text = '';
  }

  /** Whatever is no number leaves the count as it was. */
  private endTyping(): void {
    const text = this.view.txt_input.text.trim();
    const num = Number(text);
    // Number('') is 0, so an empty field is ruled out first, or leaving it would set the count to
    // 0.
    if (text !== '' && Number.isFinite(num)) this.choose(num);
    else this.showNumber();
  }
}
