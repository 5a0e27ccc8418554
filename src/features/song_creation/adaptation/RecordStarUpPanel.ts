/*
 * Shows a song beside what its next star makes of it, with the cost, and asks the server for that
 * star. A tap on the button only sends the request; the manager's change event then leads to draw,
 * which compares the stars with those shown last. If they differ, it marks the request as
 * answered, opens the celebration and slides the two boxes in again.
 */
import { app } from '../../../core/app';
import { EngineEvent, type ViewOf } from '../../../engine';
import { showRecordStars } from '../../../ui/display/stars';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import type { OwnedRecord } from '../../recording/records/OwnedRecord';
import { starCost, starTexts } from './stars';

/** Where the song stands that is there now, alone and beside what it becomes. */
const OLD = { alone: 170, beside: -10 } as const;
const SLIDE = 250;

type Version = ViewOf<'GeQuGaiBianUI'>['view_old'];

/** Raises a song by a star. That it has risen is seen by the song itself. */
export class RecordStarUpPanel extends TabPanelBase<'GeQuGaiBianUI'> {
  /** The stars that were shown last, 0 before the first time. */
  private stars = 0;
  /**
   * Kept from the last drawing, so that raise checks the same cost the player sees. It is empty
   * when there is no next star to pay for.
   */
  private cost: readonly number[] = [];
  private costCells: readonly CostItemGrid[] = [];
  private covers: readonly RecordIcon[] = [];
  /**
   * Does nothing until the first slide has begun, so it can be called without a check.
   */
  private endSlide = () => {};
  private readonly raising = this.scope.asking();

  private get record(): OwnedRecord | undefined {
    // Asked anew each time instead of being stored; it is undefined once the page has gone or
    // given up its record.
    return app.uiRoot.general.getPage(PageId.RECORD_RECOM)?.getData();
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_2.visible = true;
    // Has to be 0 before the first draw, or a song opened after one with other stars would be
    // celebrated at once.
    this.stars = 0;
    this.costCells = [0, 1, 2, 3].map((i) => new CostItemGrid(view[`item_${i}`]));
    this.covers = [view.view_old, view.view_new].map(({ view_cp }) => new RecordIcon(view_cp));
    view.view_new.label_name.text = '改编后';
    scope.listen(app.musicRecordMgr, EngineEvent.CHANGE, this.draw);
    scope.tap(view.btn_upgrade, this.raise);
    // The cells and covers are looked up when the scope ends, so it is the current ones that are
    // released.
    scope.add(() => {
      for (const cell of this.costCells) cell.destroy();
      for (const cover of this.covers) cover.clear();
      this.endSlide();
    });
    this.draw();
    this.slideIn();
  }

  protected override onClose(): void {
    this.view.box_2.visible = false;
  }

  private slideIn(): void {
    const { box_act_0, box_act_1 } = this.view;
    // Ends a slide that is still running before a second one moves the same boxes.
    this.endSlide();
    this.endSlide = slideInCells({ cells: [box_act_0, box_act_1] }, 0, SLIDE, SLIDE);
  }

  private draw(): void {
    const { view, record } = this;
    if (!record?.temp) return;
    const { id, temp, starLv } = record;
    // Shown with 2 stars and now at 3, the song has risen. A change event that leaves the stars
    // alone only redraws.
    const hasRisen = this.stars !== 0 && this.stars !== starLv;
    this.stars = starLv;
    if (hasRisen) {
      this.raising.answered();
      app.open(PageId.RECORD_RECOM_STAR_UP, record);
      this.slideIn();
    }
    for (const cover of this.covers) cover.setData(id);
    // At 6 stars there is no cost, and the panel then shows one version in the middle without a
    // price.
    const cost = starCost(temp, starLv);
    const isLast = !cost;
    this.cost = cost ?? [];
    view.view_old.x = isLast ? OLD.alone : OLD.beside;
    view.view_old.label_name.text = isLast ? '改编后' : '改编前';
    view.box_new.visible = view.box_cost.visible = !isLast;
    view.image_upgrade_max.visible = isLast;
    showVersion(view.view_old, starLv, starTexts(temp, starLv));
    if (isLast) return;
    showVersion(view.view_new, starLv + 1, starTexts(temp, starLv + 1));
    this.costCells.forEach((cell, i) => {
      // The cost runs in pairs, so cell 1 reads the item at position 2 and its count at 3. Cells
      // beyond the last pair are hidden.
      const item = this.cost[2 * i];
      cell.viewUI.visible = item !== undefined;
      if (item !== undefined) cell.setData(item, this.cost[2 * i + 1]);
    });
  }

  private raise(): void {
    const { record, cost } = this;
    // An empty cost means that nothing can be bought, so no request goes out.
    if (!record || !cost.length || !app.itemMgr.checkItemCount(cost)) return;
    this.raising.ask(true, () => app.network.call_music_star(record.id));
  }
}

function showVersion(version: Version, stars: number, texts: readonly (string | undefined)[]): void {
  showRecordStars(version.view_upgrade_star_0, stars);
  [version.txt_upgrade_add_old_0, version.txt_upgrade_add_old_1].forEach((label, i) => {
    label.visible = texts[i] !== undefined;
    label.text = texts[i] ?? '';
  });
}
