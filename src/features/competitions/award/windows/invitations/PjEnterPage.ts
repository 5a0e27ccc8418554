/*
 * Fills the shared letter with an invitation to the prize that getSingerAwardState reports, and
 * leads to the prize tab of the main page once accepted.
 */
import { app } from '../../../../../core/app';
import { HtmlUtil } from '../../../../../core/text/HtmlUtil';
import { TextHelper } from '../../../../../core/text/TextHelper';
import { TemplateStore } from '../../../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../../../ui/display/HtmlTextHelper';
import { PageId } from '../../../../../ui/registry/PageId';
import { UIColor } from '../../../../../ui/registry/UIColor';
import { SingerMainPage } from '../SingerMainPage';
import { InvitationBase } from './InvitationBase';

const SHORT = 410;

/** Calls the player to a prize that is just being given. */
export class PjEnterPage extends InvitationBase {
  protected override onOpen(): void {
    const { view } = this;
    // Only the third entry is used, the id of the prize theme; an unknown theme leaves the name in
    // the letter empty.
    const [, , theme] = app.singerMgr.getSingerAwardState();
    const name = HtmlUtil.addHtmlColor(
      TemplateStore.getPrize_themeTempById(theme)?.name ?? '',
      UIColor.COLOR_ORANGE,
    );
    view.box_rw.visible = view.label_tips.visible = view.btn_tz.visible = false;
    view.btn_go.label = '进入比赛';
    // Centred in the box, now that btn_tz no longer shows beside it.
    view.btn_go.x = (view.box_buttons.width - view.btn_go.width) / 2;
    this.shorten(SHORT);
    view.label_name.text = TextHelper.getPlayerName(app.player.GetName());
    HtmlTextHelper.setHtmlText(
      view.lb_neirong,
      `由于您近期的优秀表现，诚挚地邀请您前往参加${name}，希望您能夺得大奖！`,
    );
    this.scope.tap(view.btn_go, this.accept);
  }

  private accept(): void {
    app.uiRoot.general.open(PageId.SINGER_MAIN, (page) => {
      // Setting curTab goes through selectTab, which also changes the title and the place of the
      // rules button.
      page.curTab = SingerMainPage.TAB_XJ;
    });
    this.close();
  }
}
