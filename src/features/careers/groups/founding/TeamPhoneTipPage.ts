/*
 * Shows the debut of the group in one slot as a piece of news, with its picture and a text that
 * names the group and the company. The slot has to be set before the page opens. The close button
 * starts hidden and fades in after a second, so the news cannot be closed by it at once.
 */
import { app } from '../../../../core/app';
import { StringUtil } from '../../../../core/text/StringUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { escapeMarkup, tween } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { groupPicture } from '../showMember';

const DEBUT = 156;
const READING_TIME = 1000;

/** The news tell of a new group. */
export class TeamPhoneTipPage extends PageBase {
  override readonly viewName = 'XinWen_GTGZUI';
  protected override _asset = [`${AssetPath.atlas_ui}xinwen.atlas`];
  private index = 0;

  setData(index: number): void {
    this.index = index;
  }

  protected override init(): void {
    const { btn_close } = this.view;
    btn_close.visible = false;
    btn_close.alpha = 0;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const team = app.teamMgr.getTeamByIndex(this.index);
    const news = TemplateStore.getPhb_goodTempById(DEBUT)?.word;
    scope.play([[READING_TIME, this.letClose]]);
    // The page can go while the button still fades in; the fade must not outlive it.
    scope.add(() => tween.clearAll(view.btn_close));
    view.box_news.visible = view.image_cppj.visible = false;
    view.box_record.visible = true;
    view.image_record.visible = false;
    view.image_topic.visible = true;
    view.label_topic.text = '新团出道';
    if (team?.temp) view.image_topic.skin = groupPicture(team.temp.photo_2, 'jpg');
    if (news) {
      const company = TextHelper.getPlayerName(app.player.GetName());
      // Both names are put into text that is read as markup. Escaped, a group called <b>星</b>
      // shows just these characters instead of bold type.
      const text = StringUtil.substitute(news, escapeMarkup(team?.name ?? ''), escapeMarkup(company));
      HtmlTextHelper.setHtmlText(view.lab_typer1, text);
    }
    view.sj?.play(0, false);
  }

  private letClose(): void {
    const { btn_close } = this.view;
    btn_close.visible = true;
    tween.to(btn_close, { alpha: 1 }, 300);
  }
}
