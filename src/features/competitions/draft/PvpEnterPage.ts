import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { QuestType } from '../../../ui/registry/QuestType';
import { isWanted } from '../../../ui/root/gates';
import { type PvpEntry, PvpEntryRow } from './PvpEntryRow';

/** The guide finds them by their places. */
const entries: readonly PvpEntry[] = [
  { key: 'jjc', id: 0 },
  { key: 'syyc', id: 1 },
  { key: 'dlzz', id: 2 },
];

/** Main quests that are done behind one of them. */
const quests: readonly (readonly [type: number, entry: number])[] = [
  [QuestType.DRAFTS, 0],
  [QuestType.DRAFT_SHOP, 0],
  [QuestType.SHOWS, 1],
  [QuestType.SHOW_SHOP, 1],
];
/** The entries have come in. */
const SETTLED = 600;

/** What the red dots depend on. */
const dots = [
  'DraftFightCount',
  'DraftFightBuyCount',
  'DailyDraftFightCount',
  'BusinessFightCount',
  'BusinessFightBuyCount',
  'PlayerBit',
  'WorldDraftFightCount',
  'WorldDraftBuyCount',
  'WorldDraftWeekFightCount',
  'WorldDraftBoxBit',
  'WorldDraftMaxRank',
  'WorldDraftAwardBit',
] as const;

/** Where players meet others. */
export class PvpEnterPage extends PageBase {
  override readonly viewName = 'PVPUI';
  protected override _asset = [`${AssetPath.atlas_ui}shangyeyanchu1.atlas`];
  protected override _isTweenOpen = false;
  private endSlide: (() => void) | undefined;

  protected override onOpen(): void {
    const { scope, view } = this;
    const player = app.player;
    view.list.itemRender = PvpEntryRow;
    this.initMoneyView();
    scope.watch(player, 'MyBusinessInfo', this.showEntries);
    scope.listen(app.dingliuMgr.info, 'STAGE_CHANGE', this.refresh);
    scope.watch(player, dots, () => timer.callLater(this, this.refresh));
    this.showEntries();
    const [type, entry] = quests.find(([one]) => isWanted(one)) ?? [];
    if (!type) return;
    this.addWeakGuide(type, false, `list,${entry}`);
    scope.play([[SETTLED, this.updateTask]]);
  }

  protected override onClose(): void {
    this.endSlide?.();
  }

  private showEntries(): void {
    const { list } = this.view;
    this.endSlide?.();
    list.array = entries;
    this.endSlide = slideInCells(list, 200, 80);
  }

  private refresh(): void {
    this.view?.list.refresh();
  }
}
