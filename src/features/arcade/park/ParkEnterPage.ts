import { app } from '../../../core/base/app';
import { timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { type ParkGameEntry, parkEntries } from './ParkGameEntry';
import { ParkGameRow } from './ParkGameRow';

const RULES = 135;
const [OUTSIDE, FIRST, NEXT, SLIDE] = [-700, 200, 80, 300];

/** The amusement park: its games, those first that are open today. */
export class ParkEnterPage extends PageBase {
  override readonly viewName = 'YouLeYuanUI';
  protected override _asset = [`${AssetPath.atlas_ui}youleyuan.atlas`];
  protected override _isTweenOpen = false;
  private readonly entries: readonly ParkGameEntry[] = parkEntries();

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = ParkGameRow;
    this.initMoneyView();
    scope.tap(view.image_tip, this.showRules);
    scope.watch(app.objectMgr.mainPlayerData, 'GameCenterCount', this.updateList);
    scope.result('OPRATE_DT_MAX_COUNT', () => app.showTip('次数用尽~'));
    scope.add(() => timer.clearAll(view.list));
    this.updateList();
  }

  private updateList(): void {
    const { list } = this.view;
    const isOpen = (entry: ParkGameEntry) => entry.isOpen();
    list.array = [...this.entries.filter(isOpen), ...this.entries.filter((entry) => !isOpen(entry))];
    timer.clearAll(list);
    list.cells.forEach((cell, i) => {
      const { view } = cell as unknown as ParkGameRow;
      tween.clearAll(view);
      view.x = OUTSIDE;
      timer.once(FIRST + NEXT * i, list, () => tween.to(view, { x: 0 }, SLIDE, 'sineOut'), undefined, false);
    });
  }

  private showRules(): void {
    if (TemplateStore.getPhb_goodTempById(RULES))
      app.uiRoot.general.open(PageId.TONGYONG_TIPS, (page) => page.setDataId(RULES));
  }
}
