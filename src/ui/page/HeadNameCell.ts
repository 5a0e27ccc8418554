import { TextHelper } from '../../core/text/TextHelper';
import type { Image, Label, View } from '../../engine';

export type HeadView = View & { img_head: Image; label_name: Label };

/** Shows a head, and a player's name if there is one, in a view with `img_head` and `label_name`. */
export class HeadNameCell {
  private view!: HeadView;

  constructor(view?: HeadView) {
    if (view) this.init(view);
  }

  init(view: HeadView): void {
    this.view = view;
  }

  setData(head: string, name = ''): void {
    const { img_head, label_name } = this.view;
    img_head.skin = head;
    label_name.visible = name !== '';
    label_name.text = TextHelper.getPlayerName(name);
  }

  set visible(value: boolean) {
    this.view.visible = value;
  }
}
