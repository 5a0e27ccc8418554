/*
 * Shows the points and the car force that the present grade demands for rising, with the reward,
 * and sends the request to rise. The request does not change the page: the new grade arrives as a
 * change of `MountDuanWei`, and `onLevelChange` then opens the upgrade page.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { openPage } from '../../../ui/root/openPage';
import { hasNextGrade, hasPoints, ownGrade } from './grades';
import { showProgress } from './league';

const CELLS = 4;
const RISE = 0;

/**
 * Called without its class, so `sampleNum` must not rely on `this`.
 */
const short = TextHelper.sampleNum;

/** What the next grade takes. */
export class CarRacingUpgradeInfoPage extends PageBase {
  override readonly viewName = 'QiangCheWei_DWSJUI';
  private readonly rising = this.scope.asking();
  private grade = 0;

  protected override onOpen(): void {
    const { view, scope } = this;
    const row = ownGrade();
    const cells = new RewardRow(view, 'view_item{0}', 0, CELLS, true);
    scope.add(() => cells.clear());
    // Stored before the watch begins, as `onLevelChange` compares with it; left at 0, any grade
    // would pass for a rise.
    this.grade = app.carMgr.GetMountDuanWei();
    scope.tap(view.btn_up, this.rise);
    scope.watch(app.carMgr, 'MountDuanWei', this.onLevelChange);
    showProgress(view);
    view.label_name.text = row?.name ?? '';
    view.box_reward.visible = !!row && row.reward.length > 0;
    cells.update(row?.reward ?? []);
    if (row) this.showConditions(row.integral, row.nedd_attr);
  }

  private showConditions(points: number, needed: number): void {
    const { label_con0, label_con1 } = this.view;
    const force = app.carMgr.calcCarForce();
    const colored = (text: string, isMet: boolean) =>
      HtmlUtil.addHtmlColor(text, isMet ? UIColor.COLOR_DARK_GREEN : UIColor.COLOR_COST_RED);
    // Reaching the exact number is enough, for points as for force: 50 of 50 is met.
    const hasAll = app.carMgr.GetMountRank() >= points;
    const isStrong = force >= needed;
    // Points show only as met or not, `1/1` or `0/1`, while the force below shows its real
    // figures.
    label_con0.innerHTML = `赛事积分达到：${points}(${colored(hasAll ? '1/1' : '0/1', hasAll)})`;
    label_con1.innerHTML = StringUtil.substitute(
      '座驾总能力达到{0}({1})',
      colored(short(needed), isStrong),
      colored(`${short(force)}/${short(needed)}`, isStrong),
    );
  }

  private rise(): void {
    // Worked out again at the tap, since the force may have changed after opening. Without a grade
    // row the demand is 0.
    const isStrong = app.carMgr.calcCarForce() >= (ownGrade()?.nedd_attr ?? 0);
    // The highest grade is tested first, so a team at the top reads that and not that it falls
    // short.
    if (!hasNextGrade()) app.showTip('已达到最高段位');
    else if (!hasPoints() || !isStrong) app.showTip('未达到升级条件');
    else this.rising.ask(true, () => app.network.call_mount_fight_award(RISE));
  }

  private onLevelChange(): void {
    // A change to the same or a lower grade leaves the page open.
    if (app.carMgr.GetMountDuanWei() <= this.grade) return;
    openPage(PageId.CAR_RACING_UPGRADE);
    this.close();
  }
}
