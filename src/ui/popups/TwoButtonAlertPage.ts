/*
 * Keeps two callbacks beside the two button labels. A tap on either button hands its number to one
 * shared handler, which runs the callback at that place and then closes the page.
 */
import { PageBase } from '../page/PageBase';
import { AssetPath } from '../registry/AssetPath';

type Action = ((page: TwoButtonAlertPage) => void) | null;

/** Lets the player choose between two things. */
export class TwoButtonAlertPage extends PageBase {
  override readonly viewName = 'Tips_2UI';
  protected override _asset = [`${AssetPath.atlas_ui}tongyong.atlas`];
  private actions: readonly (Action | undefined)[] = [];

  setInfo(text: string, label0: string, action0?: Action, label1 = '', action1?: Action): void {
    const { lb_content, btn_0, btn_1 } = this.view;
    lb_content.innerHTML = text;
    btn_0.label = label0;
    btn_1.label = label1;
    this.actions = [action0, action1];
  }

  protected override init(): void {
    const { btn_0, btn_1, btn_2, btn_3 } = this.view;
    btn_2.visible = false;
    btn_3.visible = false;
    this.scope.tap(btn_0, this.choose, [0]);
    this.scope.tap(btn_1, this.choose, [1]);
  }

  private choose(index: number): void {
    // A button without an action just closes the page. The action runs before the closing and gets
    // the page as its argument.
    this.actions[index]?.(this);
    this.close();
  }
}
