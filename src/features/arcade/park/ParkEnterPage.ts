/*
 * Lists the games of the park, opens the rules and sorts the rows anew when GameCenterCount
 * changes. The entries are made once with the page, while isOpen is asked at each update, so the
 * order follows what is open at that time.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { showRules } from '../../../ui/root/showRules';
import { type ParkGameEntry, parkEntries } from './ParkGameEntry';
import { ParkGameRow } from './ParkGameRow';

const RULES = 135;
const [FIRST, NEXT] = [200, 80];
/** The place behind the games, and their banners. */
const pictures = ['youxizhongxin/tu_di3', 'youleyuan/tu_1', 'youleyuan/tu_2', 'youleyuan/tu_3'];

/** The amusement park: its games, those first that are open today. */
export class ParkEnterPage extends PageBase {
  override readonly viewName = 'YouLeYuanUI';
  protected override _asset = [
    `${AssetPath.atlas_ui}youleyuan.atlas`,
    ...pictures.map((name) => `${AssetPath.ui}${name}.jpg`),
  ];
  protected override _isTweenOpen = false;
  private readonly entries: readonly ParkGameEntry[] = parkEntries();
  private endSlide = () => {};

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = ParkGameRow;
    this.initMoneyView();
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.watch(app.player, 'GameCenterCount', this.updateList);
    scope.result('OPRATE_DT_MAX_COUNT', () => app.showTip('次数用尽~'));
    // Wrapped, since endSlide is replaced at each update and the latest one has to be called.
    scope.add(() => this.endSlide());
    this.updateList();
  }

  private updateList(): void {
    const { list } = this.view;
    const isOpen = (entry: ParkGameEntry) => entry.isOpen();
    // Two filters keep the given order within both groups: with just the grid open, quiz,
    // shooting, grid becomes grid, quiz, shooting.
    list.array = [...this.entries.filter(isOpen), ...this.entries.filter((entry) => !isOpen(entry))];
    // The former slide is ended first, so that two do not move the same cells.
    this.endSlide();
    this.endSlide = slideInCells(list, FIRST, NEXT);
  }
}
