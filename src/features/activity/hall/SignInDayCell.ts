/*
 * Draws one day of the sign-in list and turns a press on it into the step that fits: sign in, sign
 * in again, make up for a missed day or be told to wait. Setting dataSource stores the reward for
 * the press and redraws the cell. Drawing and pressing both read the signed state and the current
 * day afresh, so the cell keeps no copy that could go stale.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { ItemGrid } from '../../../ui/page/cells/ItemGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { openRecharge } from '../../../ui/root/openPage';
import { canSignTwice, isSigned, isSignedTwice, makeUps, type SignReward } from './signIn';

const [TODAY, OTHER] = ['tu_mrqddi_3', 'tu_mrqddi_4'];
const WAYS = 1;

/** A day of the monthly sign-in. */
export class SignInDayCell extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.HuoDongDaTingT_MRQDUI';
  private reward: SignReward | undefined;
  private grid: ItemGrid | undefined;

  protected override onCreate(): void {
    const { view, scope } = this;
    this.grid = new ItemGrid(view.view_item);
    scope.add(() => this.grid?.destroy());
    scope.tap(view.box_sign, this.press);
  }

  override set dataSource(reward: SignReward | null) {
    this.reward = reward ?? undefined;
    // An empty source leaves the last drawing in place, but a press then does nothing.
    if (reward) this.updataUI(reward);
  }

  private updataUI({ day, item, count }: SignReward): void {
    const { img_bu, img_twice, img_mask, img_already, img_bg, lab_day } = this.view;
    const today = app.activityMgr.getcurday();
    const isDone = isSigned(day);
    const isToday = day === today;
    this.grid?.setData(item, count, true);
    // On day 5, an unsigned day 3 gets the make-up mark, while a signed day 3 gets the mask and an
    // unsigned day 7 neither.
    img_bu.visible = !isDone && day < today;
    // After the first sign-in of today the second is on offer; the mask waits until that is taken
    // too.
    img_twice.visible = isToday && isDone && !isSignedTwice();
    lab_day.text = `第 ${day} 天`;
    lab_day.visible = !img_bu.visible && !img_twice.visible;
    img_already.visible = isDone && (!isToday || isSignedTwice());
    img_mask.visible = img_already.visible;
    img_bg.skin = `${AssetPath.ui}meiriqiandao/${isToday ? TODAY : OTHER}.png`;
  }

  private press(): void {
    const { reward } = this;
    if (!reward) return;
    const { day, item } = reward;
    const today = app.activityMgr.getcurday();
    if (isSigned(day)) this.askAgain(day, day === today);
    else if (day === today) app.network.call_hd_sign(day);
    else if (day < today) makeUp(day);
    else {
      app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(item, null, null, WAYS));
      app.showTip('别急~还未到领取时候呢~');
    }
  }

  private askAgain(day: number, isToday: boolean): void {
    const { uiRoot, network } = app;
    // A signed day before today passes both conditions by and ends at the last message.
    if (isToday && !canSignTwice())
      uiRoot.alert('再次领取签到奖励需当天完成过一次充值喔！', () => openRecharge(), '前往');
    else if (isToday && !isSignedTwice()) network.call_hd_sign(day);
    else app.showTip('您已领取过了哟~');
  }
}

function makeUp(day: number): void {
  const { done, most } = makeUps();
  // The page counts days from 0, so day 3 is handed over as 2.
  if (done < most) app.open(PageId.ACTIVITY_MRQD_BQ, day - 1);
  else
    app.uiRoot.alertRecharge(
      `${HtmlUtil.addHtmlColor('提升VIP等级', UIColor.COLOR_ORANGE)}可增加每月补签次数上限`,
    );
}
