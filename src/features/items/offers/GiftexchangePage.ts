/*
 * Takes a typed code, refuses it if it is blank or cannot be decoded, and otherwise sends it to
 * the server. The answer arrives separately through the result handler: success shows the rewards,
 * if there are some, and closes the page, while a failure shows the server's sentence and leaves
 * the page open for another try.
 */
import { app } from '../../../core/app';
import { decoded } from '../../../core/text/decoded';
import { tween } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Takes codes that the makers of the game give away. */
export class GiftexchangePage extends PageBase {
  static readonly DEFAULT_TEXT = '请输入激活码';

  override readonly viewName = 'LiBaoDuiHuanUI';
  protected override _asset = [`${AssetPath.atlas_ui}libaoduihuan.atlas`];

  protected override onOpen(): void {
    const { btn_exchange, edit_code } = this.view;
    edit_code.prompt = GiftexchangePage.DEFAULT_TEXT;
    edit_code.restrict = '0-9a-zA-Z';
    btn_exchange.alpha = 0;
    tween.to(btn_exchange, { alpha: 1 }, 300, 'sineOut', undefined, 200);
    this.scope.tap(btn_exchange, this.exchange);
    this.scope.result('OPRATE_CD_KEY', this.onAnswer);
  }

  private onAnswer({ name, rewards, sentence }: OperationResult): void {
    const { topUnder } = app.uiRoot;
    if (name !== 'OPRATE_CD_KEY_SUCCESS') {
      app.showTip(sentence);
      return;
    }
    if (rewards.length > 0) topUnder.showReward(rewards);
    this.close();
  }

  private exchange(): void {
    const { btn_exchange, edit_code } = this.view;
    // A tap may have come while it faded in.
    btn_exchange.alpha = 1;
    const text = edit_code.text.replace('&', '');
    // Spaces alone count as empty.
    if (!text.trim()) {
      app.showTip('激活码不能为空');
      return;
    }
    const code = decoded(text);
    // Nothing is sent, and the field is emptied for a fresh start. After a blank entry it is left
    // as it was.
    if (code === undefined) {
      app.showTip('文字中含非法字符，请重新输入~');
      edit_code.text = '';
    } else app.network.call_cdkey_award(code);
  }
}
