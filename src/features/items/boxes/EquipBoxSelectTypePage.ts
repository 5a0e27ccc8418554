import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { boxKinds } from './pieceBoxes';

/** From one option to the next, and how far the frame of the marked one stands out. */
const [STEP, EDGE] = [116, 4];

/** The values of a property of a piece. Whoever closes it without a choice takes the one that is marked. */
export class EquipBoxSelectTypePage extends PageBase {
  override readonly viewName = 'BeiBao_XZSXUI';
  private choose: (value: number) => void = () => {};

  setData(box: number, property: number, value: number, choose: (value: number) => void): void {
    const { txt_title, box_view, image_sel } = this.view;
    const kind = boxKinds[TemplateStore.getItemTempById(box)!.type];
    const { title, values, nameOf, pictureOf } = kind.properties[property];
    this.choose = choose;
    txt_title.text = title;
    this.options.forEach((option, i) => {
      option.visible = i < values.length;
      if (!option.visible) return;
      option.image_icon.skin = pictureOf(values[i]);
      option.txt_name.text = nameOf(values[i]);
      this.scope.tap(option, () => this.take(values[i], i));
    });
    box_view.x += (STEP * (this.options.length - values.length)) / 2;
    image_sel.mouseEnabled = false;
    this.mark(Math.max(values.indexOf(value), 0));
    choose(value === -1 ? values[0] : value);
  }

  private get options() {
    const { view_0, view_1, view_2, view_3, view_4 } = this.view;
    return [view_0, view_1, view_2, view_3, view_4];
  }

  private mark(i: number): void {
    this.view.image_sel.x = ButtonTween.placeOf(this.options[i]).x - EDGE;
  }

  private take(value: number, i: number): void {
    this.mark(i);
    this.choose(value);
    this.close();
  }
}
