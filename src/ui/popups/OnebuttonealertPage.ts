import { timer } from '../../engine';
import { PageBase } from '../page/PageBase';
import { AssetPath } from '../registry/AssetPath';

type Confirm = ((page: OnebuttonealertPage) => void) | null;

const RECHARGE = '前往充值';
/** The tap that opened the alert must not close it. */
const CLOSABLE_AFTER = 500;

/** Tells the player something, and does something if he agrees. */
export class OnebuttonealertPage extends PageBase {
  override readonly viewName = 'Tips_1UI';
  protected override _asset = [`${AssetPath.atlas_ui}tongyong.atlas`];
  private _sureFun: Confirm | undefined;
  private _isRecharge = false;

  /** The text may hold markup. Without a label the button keeps its own. */
  setInfo(text: string, confirm?: Confirm, _unused?: unknown, label = '确 定', showClose = true): void {
    const { lb_content, btn_sure, btn_close } = this.view;
    lb_content.innerHTML = text;
    this._sureFun = confirm;
    this._isRecharge = label === RECHARGE;
    if (label) btn_sure.label = label;
    if (!showClose) btn_close.visible = false;
  }

  protected override onOpen(): void {
    const { btn_sure, btn_next, btn_close, btn_receive, label_limit } = this.view;
    for (const button of [btn_sure, btn_next]) this.scope.tap(button, this.confirm);
    btn_receive.visible = false;
    label_limit.visible = false;
    btn_next.visible = this._isRecharge;
    btn_sure.visible = !this._isRecharge;
    btn_close.mouseEnabled = false;
    timer.once(CLOSABLE_AFTER, this, this.allowClose);
  }

  private allowClose(): void {
    this.view.btn_close.mouseEnabled = true;
  }

  private confirm(): void {
    this._sureFun?.(this);
    this.close();
  }
}
