/*
 * Lets the player take two free disks and shows whether each can be had now. The position of a
 * button is the number of its disk throughout: in the request, in the list from freeDisks and in
 * the preview. The state is drawn again each second as well as on a change of the player's flag,
 * because time alone can open a disk. The server's answer leads to the reward popup.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import type { Button } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { Sync } from '../../../net/Sync';
import { SharedDefs } from '../../../objects/SharedDefs';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { freeDisks } from './freeDisks';

const { GLOBAL_ACT_GPLQ } = SharedDefs;
const [WITH_BONUS, PLAIN] = ['tu_gpsl5', 'tu_lb2'];
/** The preview of a disk that brings nothing else. */
const WITHOUT_BONUS = 2;

/** Disks for the studio, at noon and in the evening. */
export class FreeDiskPanel extends InsertedPanel<'activity.HuoDongDaTingUI'> {
  /**
   * Disk 0 comes first; swapping the two would request the wrong disk.
   */
  private get buttons(): Button[] {
    return [this.view.btn_get_disk, this.view.btn_gift_get];
  }

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    this.buttons.forEach((button, i) => {
      scope.tap(button, () => app.network.call_get_disk(i));
    });
    [view.img_gp, view.img_gift].forEach((disk, i) => {
      scope.tap(disk, this.preview, [i]);
    });
    scope.watch(app.player, 'ReceiveDiskFlag', this.update);
    scope.result('OPRATE_HUODONG_DISK', this.onDisk);
    scope.everySecond(this.update);
  }

  private get hasBonus(): boolean {
    return app.globalMgr.globalObj.GetActOpenFlag(GLOBAL_ACT_GPLQ);
  }

  private update(): void {
    const { lab_tip, img_gp, img_gift } = this.view;
    const { globalObj } = app.globalMgr;
    const disks = freeDisks();
    this.buttons.forEach((button, i) => {
      // A disk that freeDisks does not list counts as closed, so its button is disabled.
      const { isOpen = false, isTaken = false } = disks[i] ?? {};
      button.disabled = !isOpen || isTaken;
      // A disk that is taken while still open keeps the label of an open one and is only disabled.
      button.label = isOpen ? '领 取' : '未到时间';
    });
    const times = [globalObj.GetActReadyTime(GLOBAL_ACT_GPLQ), globalObj.GetActOpenTime(GLOBAL_ACT_GPLQ)];
    lab_tip.text = this.hasBonus
      ? StringUtil.substitute('{0}-{1}将额外赠送超值奖励!', ...times.map(Sync.getTimeStr7))
      : '';
    const picture = `${AssetPath.ui}meiriqiandao/${this.hasBonus ? WITH_BONUS : PLAIN}.png`;
    for (const disk of [img_gp, img_gift]) disk.skin = picture;
  }

  private preview(disk: number): void {
    // Without the bonus both disks lead to kind 2, which HuodongdatingXsjlPage shows with the
    // common rewards alone. With it, disk 1 opens kind 1.
    const kind = this.hasBonus ? disk : WITHOUT_BONUS;
    app.open(PageId.HUODONGDATING_XSJL, kind);
  }

  /** The popup tells too that the studio can record again. */
  private onDisk({ rewards }: OperationResult): void {
    const { general, topUnder } = app.uiRoot;
    general.open(
      PageId.COMMON_REWARD_PAGE,
      (page) => page.setData(rewards, true, undefined, 0, null, true),
      () => topUnder.flyIcon(rewards),
    );
  }
}
