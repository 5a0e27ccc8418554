/*
 * Draws one line of the analysis: a bar and a number that grow together, then a verdict, and a
 * button that leads to the place where this part can be improved. Assigning dataSource starts it
 * all, and the same row can be given another item later. The share behind bar, number and verdict
 * is capped at 1.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { RecordAnalyzeItem } from '../../recording/data/choices';

const FOLDER = `${AssetPath.ui}luzhi3/`;
const verdicts = [
  { below: 0.5, skin: 'tu_xl1' },
  { below: 0.7, skin: 'tu_xl2' },
  { below: Number.POSITIVE_INFINITY, skin: 'tu_xl3' },
];

/** What one part of the company has given to a record, and the way to better it. */
export class MusicFenxiRow extends ItemViewBase {
  override readonly viewName = 'component.LuZhi2T_LZFXUI';
  private item: RecordAnalyzeItem | undefined;
  /**
   * A plain object as the target of the tween: it carries the running number and is the key by
   * which that tween is stopped.
   */
  private readonly count = { value: 0 };

  override get dataSource(): RecordAnalyzeItem | undefined {
    return this.item;
  }
  override set dataSource(item: RecordAnalyzeItem | undefined) {
    // Setting the same item again does not restart the animation, and an empty one leaves the row
    // as it is.
    if (!item || item === this.item) return;
    this.item = item;
    const { view, count } = this;
    // A row that gets a new item may still be counting for the old one, whose verdict would then
    // land on the new item.
    tween.clearAll(count);
    tween.clearAll(view.progress_jd);
    view.image_icon.skin = item.icon;
    view.txt_name.text = item.name;
    view.image_type.visible = false;
    // The badge stands 10 to the right of the name. Its x marks its pivot, so the pivot is added
    // to bring the left edge there.
    view.image_type.x = view.txt_name.x + view.txt_name.textWidth + 10 + view.image_type.pivot.x;
    view.progress_jd.value = 0;
    view.label_jd.text = `0/${TextHelper.sampleNum(item.maxValue)}`;
    view.btn_ts.visible = canImprove(item);
    count.value = 0;
    tween.to(view.progress_jd, { value: shareOf(item) }, 800, 'linear', undefined, 200);
    const judge = () => this.judge(item);
    // showCount runs while the number grows, judge once it has arrived.
    tween.to(count, { value: item.curValue }, 800, 'linear', judge, 200, () => this.showCount(item));
  }

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_ts, this.improve);
    // The counter is no part of the view, so its tween is stopped here when the row ends.
    this.scope.add(() => tween.clearAll(this.count));
  }

  private showCount({ isBQ, maxValue }: RecordAnalyzeItem): void {
    const { value } = this.count;
    const share = maxValue > 0 ? Math.min(value / maxValue, 1) : 1;
    // With 35 of 50, an item with isBQ reads 35/50 and any other reads 70%.
    this.view.label_jd.text = isBQ ? `${Math.floor(value)}/${maxValue}` : `${Math.floor(100 * share)}%`;
  }

  private judge(item: RecordAnalyzeItem): void {
    const { image_type } = this.view;
    const share = shareOf(item);
    image_type.visible = true;
    // The first limit above the share wins, and a limit itself belongs to the next verdict: 0.5
    // gives tu_xl2, 0.7 gives tu_xl3.
    image_type.skin = `${FOLDER}${verdicts.find(({ below }) => share < below)!.skin}.png`;
    image_type.scaleBoth(1.2);
    tween.to(image_type, { scaleX: 1, scaleY: 1 }, 200, 'backOut');
  }

  private improve(): void {
    const { pageID, tabID } = this.item!;
    const { general } = app.uiRoot;
    // A department page that is already open is closed first, so that it opens anew for the wanted
    // tab. A negative tabID means that the page gets no tab.
    if (pageID === PageId.BUMEN_MAIN_PAGE) general.close(pageID);
    general.open(pageID, (page) => tabID >= 0 && page.setData(tabID));
  }
}

/**
 * A part with no maximum counts as full.
 */
const shareOf = ({ curValue, maxValue }: RecordAnalyzeItem) =>
  maxValue > 0 ? Math.min(curValue / maxValue, 1) : 1;

/** A department that has not been built cannot be shown. */
const canImprove = ({ pageID, tabID }: RecordAnalyzeItem) =>
  pageID >= 0 && (pageID !== PageId.BUMEN_MAIN_PAGE || app.player.GetbuildLv(tabID - 1) > 0);
