/*
 * Tells the player that the company has dropped, naming the old and the new level in red.
 * `setData` has to come before `onOpen`, which builds the text once.
 */
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { UIColor } from '../../../ui/registry/UIColor';

const LOSS = '由于经营不当，您的公司市值猛降，导致您从{0}掉到了{1}';
/**
 * A level without a template gives an empty name.
 */
const nameOf = (level: number) =>
  HtmlUtil.addHtmlColor(TemplateStore.getShangshi_runTempById(level)?.name ?? '', UIColor.COLOR_RED);

/** The company has fallen to a lower level. */
export class Zhengjiaohui2DownPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui2_ZJHTZUI';
  private levels: readonly [before: number, level: number] = [0, 0];

  setData(before: number, level: number): void {
    this.levels = [before, level];
  }

  protected override onOpen(): void {
    const { view } = this;
    // The order of the pair counts: the old level fills {0}, the new one {1}.
    HtmlTextHelper.setHtmlText(view.label_desc, StringUtil.substitute(LOSS, ...this.levels.map(nameOf)));
    this.scope.tap(view.btn_sure, this.close);
  }
}
