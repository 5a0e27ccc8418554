/*
 * Takes an account name from the input field and hands it to `app.accountLogin.loadTemplate`. The
 * name confirmed last is read from local storage when the page is set up, and both the button and
 * the Enter key lead to `confirm`.
 */
import { app } from '../../../core/app';
import { LocalStorageMgr } from '../../../core/platform/LocalStorageMgr';
import { EngineEvent } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Asks for the account; only debug builds know accounts by their bare name. */
export class LogincPage extends PageBase {
  override readonly viewName = 'DengLu_2UI';
  protected override _asset = [`${AssetPath.atlas_ui}denglu.atlas`];
  protected override _isModal = false;
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;
  protected override _isShowLoad = false;

  setInfo(text: string): void {
    this.view.input_ZhangHao.text = text;
  }

  protected override init(): void {
    const { input_ZhangHao, btn_QueDing } = this.view;
    this.setInfo(LocalStorageMgr.getItem(LocalStorageMgr.ACCOUNT));
    input_ZhangHao.restrict = 'a-zA-Z0-9_';
    this.scope.tap(btn_QueDing, this.confirm);
    this.scope.listen(input_ZhangHao, EngineEvent.ENTER, this.confirm);
  }

  private confirm(): void {
    const { input_ZhangHao } = this.view;
    const account = input_ZhangHao.text.trim();
    // Nothing is stored or loaded for a blank name; the cursor goes back to the field instead.
    if (!account) {
      input_ZhangHao.focus = true;
      return;
    }
    input_ZhangHao.focus = false;
    // Stored before the login goes on, so the name is filled in next time even if the login fails.
    LocalStorageMgr.setItem(LocalStorageMgr.ACCOUNT, account);
    app.accountLogin.loadTemplate(account);
  }
}
