/*
 * Draws the player's level points and the list of tasks and ways that bring more. Opening stores
 * the company level, sets up the watchers and draws once; a change in a watched field then puts
 * off a redraw through `updateLater`. Rows send their own claims, and the result comes back to
 * `onClaimed`, which compares levels to decide on a celebration.
 */
import { app } from '../../core/app';
import { timer, tween } from '../../engine';
import type { OperationResult } from '../../net/protocol/OperationResult';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { LevelTaskRow } from './LevelTaskRow';
import { listLevelTasks } from './levelTasks';

const OUTSIDE = -720;
/** What the page follows from. */
const sources = ['JieQuJiFen', 'CompanyLv', 'JieQuTaskId', 'JieQuTaskVal', 'JieQuTaskCount'] as const;

/** The company level, and what brings points for it. */
export class LevelTaskPage extends PageBase {
  override readonly viewName = 'RenWu_JQUI';
  protected override _asset = ['renwu', 'xitongkaiqi'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  /** The company level at the last claim. */
  private level = 0;

  protected override onOpen(): void {
    const player = app.player;
    const { list_task, img_jf } = this.view;
    this.level = player.GetCompanyLv();
    list_task.itemRender = LevelTaskRow;
    this.scope.watch(player, sources, this.updateLater);
    this.scope.tap(img_jf, this.showIncome);
    this.scope.result('OPRATE_ZHUXIAN_JIEQU_SUCCESS', this.onClaimed);
    this.update();
  }

  private showIncome(): void {
    app.uiRoot.general.open(PageId.HUD_XIAOYI_GET_PAGE);
  }

  private updateLater(): void {
    timer.callLater(this, this.update);
  }

  private update(): void {
    const player = app.player;
    const { lab_lv, pro, label_jd, list_task } = this.view;
    const level = TemplateStore.getLvTempById(player.GetCompanyLv());
    if (level) {
      const points = player.GetJieQuJiFen();
      lab_lv.text = `Lv.${level.id}/${level.upper}`;
      // A level that needs no points shows an empty bar instead of dividing by zero. Surplus
      // points stop at a full bar: 150 of 100 gives 1.
      pro.value = level.integral ? Math.min(points / level.integral, 1) : 0;
      label_jd.text = `${points}/${level.integral}`;
    }
    list_task.array = listLevelTasks();
    list_task.cells.forEach((cell, i) => {
      // A redraw may come while rows still slide, so the old tween goes before the new one starts.
      // Delays grow by row: 150, 230, 310.
      tween.clearAll(cell);
      cell.x = OUTSIDE;
      tween.to(cell, { x: 0 }, 300, 'sineOut', undefined, 150 + 80 * i);
    });
  }

  private onClaimed({ text, list }: OperationResult): void {
    // A result without text leaves the stored level alone, so a rise is still noticed at the next
    // claim.
    if (!text) return;
    // The old level must be read before the new one replaces it, or the callback would compare
    // equal numbers.
    const before = this.level;
    this.level = app.player.GetCompanyLv();
    const { level } = this;
    app.uiRoot.topUnder.showReward(list, null, true, () => {
      if (level > before) app.uiRoot.checkJieQu(false);
    });
  }
}
