/*
 * Offers a disk for sale next to the state of the disk machine. The offer is drawn once on
 * opening, whereas the machine's labels follow both the player's data and a timer. Buying goes
 * through the shared offer rules, and the page stays open until the result arrives, then shows its
 * sentence and closes.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { Sync } from '../../../net/Sync';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { buyDisk, DISK_ROOM, diskMachineLimit, showDiskOffer } from './diskOffer';

const TICK = 500;

/** Sells a disk, and tells when the machine has made the next one. */
export class MusicBuyDiskPage extends PageBase {
  override readonly viewName = 'T_GMGPUI';
  protected override _asset = [`${AssetPath.atlas_ui}huoqulujing.atlas`];
  private readonly buying = this.scope.asking<number>();

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    showDiskOffer(view.label_limit, view.label_price);
    scope.tap(view.btn_buy, () => buyDisk(this.buying));
    scope.tap(view.label_tj, this.openSources);
    scope.watch(player, ['RecordReplyTime', 'RecordReplyCount'], this.showMachine);
    scope.result('OPRATE_RECORD_BUY_CARD', this.onBought);
    // The countdown depends on the clock, which changes no player data, so watching the player
    // alone would leave the text standing still.
    timer.loop(TICK, this, this.showMachine);
    this.showMachine();
  }

  /** Takes a disk as soon as it is made. */
  private showMachine(): void {
    const { view } = this;
    const player = app.player;
    const made = player.GetRecordReplyCount();
    // With a limit of 4 and none made, the labels read 4 left and 0 made. At 4 made nothing is
    // left, and the finished text wins over any countdown.
    const left = diskMachineLimit() - made;
    // Zero or less means that the disk is due.
    const seconds = player.GetRecordReplyTime() - app.now;
    view.label_sc.text = `${left}张`;
    view.label_yl.text = `${made}张`;
    if (left <= 0) view.label_tips.text = '今日光盘已全部制造完毕';
    else if (seconds <= 0) {
      app.network.call_get_record_card();
      if (player.GetDisk() >= DISK_ROOM) view.label_tips.text = '当前光盘已满，机器停工';
    } else view.label_tips.text = `${Sync.getTimeShortStr10(seconds)}后可制造出一张光盘`;
  }

  private openSources(): void {
    app.uiRoot.general.open(PageId.DISK_TJ, null, null, this.view);
  }

  private onBought({ sentence }: OperationResult): void {
    app.showTip(sentence);
    this.close();
  }
}
