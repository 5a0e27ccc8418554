import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Asks whom the player looks for. */
export class SocialFindPage extends PageBase {
  static readonly DEFAULT_TEXT = '可输入昵称或#id搜索';

  override readonly viewName = 'HaoYou_TIPSUI';
  protected override _asset = [`${AssetPath.atlas_ui}haoyou.atlas`];
  /** For whoever has opened the page; empty if the player has changed his mind. */
  inputStr = '';

  protected override onOpen(): void {
    this.view.input_name.prompt = SocialFindPage.DEFAULT_TEXT;
    this.scope.tap(this.view.btn_sure, this.find);
  }

  private find(): void {
    const { text } = this.view.input_name;
    if (!text || text === SocialFindPage.DEFAULT_TEXT) {
      app.showTip('请输入昵称或者#id搜索...');
      return;
    }
    this.inputStr = text;
    this.close();
  }
}
