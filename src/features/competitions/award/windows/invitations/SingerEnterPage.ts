/*
 * Tells the player whether he takes part in the ceremony and leads him on to the battle page. The
 * presence of battle records decides between two layouts: an invitation with the icons of his
 * records, or a shortened window with the condition for taking part. Both buttons end in the same
 * method and differ only in the flag that the battle page receives.
 */
import { app } from '../../../../../core/app';
import { StringUtil } from '../../../../../core/text/StringUtil';
import { TextHelper } from '../../../../../core/text/TextHelper';
import { HtmlTextHelper } from '../../../../../ui/display/HtmlTextHelper';
import { RecordIcon } from '../../../../../ui/page/cells/RecordIcon';
import { PageId } from '../../../../../ui/registry/PageId';
import { UIColor } from '../../../../../ui/registry/UIColor';
import { InvitationBase } from './InvitationBase';

const INVITED =
  "恭喜您今日销量排名<font style='color:#fa7c00;fontSize:30'>第{0}名</font>！我们诚挚的邀请您前往参加格莱美，希望您能夺得大奖！";
const MISSED = '由于销量不大理想，本次您与格莱美颁奖失之交臂，希望您能再接再厉！';
const SHORT = 512;
const MARGIN = 44;
const ICON = 108;

/** Calls the player to the ceremony, which he may also skip. */
export class SingerEnterPage extends InvitationBase {
  protected override onOpen(): void {
    const { view, scope } = this;
    const { myBattleRecords, myPJRank } = app.singerMgr;
    const isInvited = myBattleRecords.length > 0;
    view.label_name.text = TextHelper.getPlayerName(app.player.GetName(), true);
    view.btn_go.label = '观看比赛';
    view.btn_tz.label = '跳过\n比赛';
    view.label_tips.visible = view.box_cp.visible = isInvited;
    view.label_empty.visible = !isInvited;
    HtmlTextHelper.setHtmlText(
      view.lb_neirong,
      isInvited ? StringUtil.substitute(INVITED, myPJRank) : MISSED,
    );
    if (isInvited) this.showRecords();
    else {
      view.label_empty.text = '参与条件：销量排名前32名即可参与格莱美大赛。';
      view.label_empty.color = UIColor.COLOR_ORANGE;
      this.shorten(SHORT);
      // The picture has to shrink with the window: its height is what remains of 512 below the top
      // of box_rw, less a margin of 44.
      view.image_rw.height = SHORT - view.box_rw.y - MARGIN;
    }
    scope.tap(view.btn_tz, this.accept, [true]);
    scope.tap(view.btn_go, this.accept, [false]);
  }

  private showRecords(): void {
    const { view_1, view_2, view_3, view_4, view_5, box_cp } = this.view;
    const places = [view_1, view_2, view_3, view_4, view_5];
    // The cut to five comes before the filter, so a record without sales among the first five
    // leaves a place empty and no sixth record moves up.
    const sold = app.singerMgr.myBattleRecords.slice(0, places.length).filter(({ sale }) => sale > 0);
    places.forEach((place, i) => {
      const record = sold[i];
      place.visible = !!record;
      if (record) new RecordIcon(place).setData(record.id, 0, false, false, record.compound_info);
    });
    // The width follows the icons shown, so that centring works for fewer than five: three records
    // give 3 * 108 = 324.
    box_cp.width = ICON * sold.length;
    box_cp.centerX = 0;
  }

  private accept(skips: boolean): void {
    app.open(PageId.SINGER_BATTLE, skips);
    this.close();
  }
}
