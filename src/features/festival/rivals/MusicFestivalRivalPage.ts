/*
 * Lists the rivals given to setData, slides them in and shows which range of jiequ they cover. The
 * btn_close button is hidden at first and comes back when the time in LOOK has passed.
 */
import { StringUtil } from '../../../core/text/StringUtil';
import { getJiequName } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import type { Member } from '../festivalDay';
import { FestivalRivalCell } from './FestivalRivalCell';

const [FIRST, NEXT] = [150, 80];
/** The player is to see his rivals before he closes the page. */
const LOOK = 1000;

/** Whom the player competes with today. */
export class MusicFestivalRivalPage extends PageBase {
  override readonly viewName = 'YinYueJie_BCJZDSUI';
  private rivals: readonly Member[] = [];

  setData(rivals: readonly Member[]): void {
    this.rivals = rivals;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = FestivalRivalCell;
    view.list.array = [...this.rivals];
    scope.add(slideInCells(view.list, FIRST, NEXT));
    scope.play([
      [0, () => this.allowClose(false)],
      [LOOK, () => this.allowClose(true)],
    ]);
    scope.tap(view.btn_sure, this.close);
    this.showRange();
  }

  private allowClose(isAllowed: boolean): void {
    this.view.btn_close.visible = isAllowed;
  }

  private showRange(): void {
    // Drops 0, which would otherwise count as the lowest.
    const districts = this.rivals.map(({ jiequ }) => jiequ).filter(Boolean);
    // With nothing left, min gives Infinity and max gives -Infinity, and both become 0 before the
    // name is looked up.
    const [lowest, highest] = [Math.min(...districts), Math.max(...districts)].map((district) =>
      getJiequName(Number.isFinite(district) ? district : 0),
    );
    // Names are compared, not numbers. Two rivals of jiequ 3 give one name, without the second
    // half of the range.
    this.view.label_range.text = StringUtil.substitute(
      lowest === highest ? '(匹配区间：{0})' : '(匹配区间：{0}~{1})',
      lowest,
      highest,
    );
  }
}
