/*
 * Plays its animation and fills a grid with the award from setData, which must come before onOpen
 * or the grid stays empty.
 */
import { PageBase } from '../../../../ui/page/PageBase';

const CELLS = 5;

/** What the score of the day has brought. */
export class AvenueCarryRewardPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_TZJLUI';
  private award: readonly number[] = [];

  setData(award: readonly number[]): void {
    this.award = award;
  }

  protected override onOpen(): void {
    this.view.ani1.play(0, false);
    this.initGridView('view_item{0}', 0, CELLS, true);
    this.updateGridView(this.award);
  }
}
