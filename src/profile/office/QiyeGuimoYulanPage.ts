/*
 * Shows one scale at a time, beginning with the player's own, and lets two buttons step through
 * the others in a ring. Each step changes `shown` and redraws the page from the templates, so
 * nothing is left over from the scale before.
 */
import { app } from '../../core/app';
import { TemplateStore } from '../../templates/TemplateStore';
import { showJieQu } from '../../ui/display/composites';
import { PageBase } from '../../ui/page/PageBase';
import { RewardRow } from '../../ui/page/services/RewardRow';
import { QiyeMgr } from '../company/QiyeMgr';
import { bonusLines } from './bonuses';

const CELLS = 4;
/** The scales that bring the company to another place. */
const moves: readonly number[] = [3, 7, 14, 30];

/** What each scale gives; it turns like a wheel. */
export class QiyeGuimoYulanPage extends PageBase {
  override readonly viewName = 'LaoBanShi_TSYLUI';
  private shown = 0;
  private rows: readonly RewardRow[] = [];

  protected override onOpen(): void {
    const { view, scope } = this;
    // The daily row comes first and the single award second; update takes them apart in this
    // order.
    this.rows = ['view_daily{0}', 'view_item{0}'].map((name) => new RewardRow(view, name, 0, CELLS, true));
    this.shown = app.player.GetCompanyScale();
    scope.tap(view.btn_left, this.turn, [-1]);
    scope.tap(view.btn_right, this.turn, [1]);
    scope.add(() => {
      for (const row of this.rows) row.clear();
    });
    this.update();
  }

  private turn(step: number): void {
    const { MAX_LV } = QiyeMgr;
    // Scales count from 1 but the remainder from 0, hence the 1 taken off and added again. Adding
    // MAX_LV keeps the left side from going negative: from 1 a step of -1 gives MAX_LV, and from
    // MAX_LV a step of 1 gives 1.
    this.shown = ((this.shown - 1 + step + MAX_LV) % MAX_LV) + 1;
    this.update();
  }

  private update(): void {
    const { view, shown: scale } = this;
    const row = TemplateStore.getQiyeTempById(scale);
    const bonuses = bonusLines(row);
    const [daily, once] = this.rows;
    showJieQu(view.view_dw, scale);
    view.lab_name.text = row?.name ?? '';
    view.img_cur.visible = scale === app.player.GetCompanyScale();
    // A scale with fewer than three bonuses blanks the remaining labels, which would otherwise
    // keep the text of the scale shown before.
    for (const i of [0, 1, 2]) view[`lab_add${i}`].text = bonuses[i] ?? '';
    view.lab_scene.text = moves.includes(scale) ? `场景区域解锁：${row?.scene ?? ''}` : '';
    daily.update(TemplateStore.getQiye_zongheTempById(scale)?.daily_award ?? []);
    once.update(row?.award ?? []);
  }
}
