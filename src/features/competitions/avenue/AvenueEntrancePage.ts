/*
 * Lists the three challenges and keeps their rows up to date. Changes of the player and of the
 * client flags lead to the same refresh, which is put off with callLater and does not run inside
 * the watcher. The order of the entries matters, because the guide points at a position in the
 * list.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { QuestType } from '../../../ui/registry/QuestType';
import { isWanted } from '../../../ui/root/gates';
import { AvenueEntranceItem, type AvenueEntry } from './AvenueEntranceItem';
import { SETTLED } from './lineup';

/** The guide finds the first. */
const entries: readonly AvenueEntry[] = [{ type: 'xgdd' }, { type: 'cwtz' }, { type: 'sczl' }];

/** The challenges of a line-up. */
export class AvenueEntrancePage extends PageBase {
  override readonly viewName = 'XingGuangDaDaoRuKouUI';
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    const refresh = () => timer.callLater(this, this.refresh);
    view.list.itemRender = AvenueEntranceItem;
    view.list.array = entries;
    this.initMoneyView();
    this.openEffList(view.list);
    scope.watch(
      app.player,
      ['AosId', 'CState', 'MarkHoldTime', 'MarkHoldAwardBit', 'MarkHoldSale', 'MarkHoldId', 'PlayerBit'],
      refresh,
    );
    scope.listen(app.clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, refresh);
    // From here on it is about the guide. Work that each opening needs has to stand above this
    // line.
    if (!isWanted(QuestType.AVENUE)) return;
    this.addWeakGuide(QuestType.AVENUE, false, 'list,0');
    scope.play([[SETTLED, this.updateTask]]);
  }

  private refresh(): void {
    // The call was put off, so the view may be gone by the time it runs.
    this.view?.list.refresh();
  }
}
