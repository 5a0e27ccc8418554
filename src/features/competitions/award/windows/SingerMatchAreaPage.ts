/*
 * Pages through the contest areas one at a time, starting with the player's own. The list is read
 * once on opening; both buttons move the index through showArea, which redraws the page.
 */
import { app } from '../../../../core/app';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import type { SingerArea } from '../contest';
import { areaNames, ownAreaId } from './areas';

const CELLS = 5;
const folder = `${AssetPath.ui}pingjiang2/`;

/** The contest areas: who competes in each, and what its winner gets. */
export class SingerMatchAreaPage extends PageBase {
  override readonly viewName = 'PingJiang_SQXQUI';
  protected override _asset = [`${AssetPath.atlas_ui}pingjiang2.atlas`];
  private areas: readonly SingerArea[] = [];
  private index = 0;

  protected override onOpen(): void {
    const { btn_left, btn_right } = this.view;
    this.areas = app.singerMgr.getPjAreaArr();
    this.initGridView('grid{0}', 0, CELLS);
    this.scope.tap(btn_left, this.turnBy, [-1]);
    this.scope.tap(btn_right, this.turnBy, [1]);
    // Area numbers start at 1, indices at 0. A player without an area has number 0 and sees the
    // first one.
    this.showArea(Math.max(ownAreaId() - 1, 0));
  }

  private turnBy(areas: number): void {
    this.showArea(this.index + areas);
  }

  private showArea(index: number): void {
    const { btn_left, btn_right, image_sq, label_fw, image_cur, box_grid } = this.view;
    const area = this.areas[index];
    // A step past either end finds no area and leaves page and index as they are.
    if (!area) return;
    const own = ownAreaId() - 1;
    this.index = index;
    btn_left.visible = index > 0;
    btn_right.visible = index < this.areas.length - 1;
    image_sq.skin = `${folder}tu_sqm${area.id}.png`;
    label_fw.text = areaNames(area);
    box_grid.width = this.updateGridView(area.showAward) ?? 0;
    box_grid.centerX = 0;
    // Marks the areas up to the player's own, with another picture for those below it. Without an
    // own area, own is -1 and the mark stays hidden.
    image_cur.visible = index <= own;
    image_cur.skin = `${folder}${index < own ? 'tu_ywsq1' : 'tu_ywsq2'}.png`;
  }
}
