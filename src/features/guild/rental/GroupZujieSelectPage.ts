/*
 * Lists the player's artists for lending, sorted by hourly income at the guild's present level.
 * The rows show them and do the lending; the page keeps only the index of the chosen one. onTap()
 * updates the cells that exist at once, and onRow() sets the mark again whenever a cell is filled.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { popIn } from '../../../ui/page/services/popIn';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';
import { type Candidate, GroupRentStarRow } from './GroupRentStarRow';
import { hourlyIncome } from './income';

/** The player chooses whom he lends: who earns most comes first. */
export class GroupZujieSelectPage extends PageBase {
  override readonly viewName = 'JiTuanYiRenZuJie_ZJSZUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan_yrzj.atlas`];
  private chosen = -1;

  protected override onOpen(): void {
    const { list, box_empty } = this.view;
    followGuild(this, this.scope);
    const candidates = this.candidates();
    box_empty.visible = candidates.length === 0;
    list.itemRender = GroupRentStarRow;
    list.selectEnable = false;
    // The false keeps the handler for repeated use; one that runs once would be spent after the
    // first row.
    list.renderHandler = Handler.create(this, this.onRow, undefined, false);
    list.mouseHandler = Handler.create(this, this.onTap, undefined, false);
    list.array = candidates;
    this.scope.add(popIn(list, 0.9, 200));
  }

  private candidates(): Candidate[] {
    const level = app.groupMgr.GetLevel();
    // Artists without a template row are dropped. At equal income the greater force wins, then the
    // higher quality, then the lower id: of two with 60 an hour, force 800 comes before force 500.
    return app.starMgr.starListUnsort
      .flatMap((star) => {
        const row = star.starTemp;
        return row ? [{ star, row, perHour: hourlyIncome(row, level) }] : [];
      })
      .sort(
        (a, b) =>
          b.perHour - a.perHour ||
          b.star.starForce - a.star.starForce ||
          b.row.quality - a.row.quality ||
          a.row.id - b.row.id,
      );
  }

  private onRow(cell: unknown, index: number): void {
    (cell as GroupRentStarRow).isChosen = index === this.chosen;
  }

  private onTap({ type }: { readonly type: string }, index: number): void {
    // Other mouse events arrive here too and must not move the choice.
    if (type !== EngineEvent.CLICK) return;
    this.chosen = index;
    const { list } = this.view;
    // Compares the cells themselves, since a cell's position in this array need not be its index
    // in the data.
    for (const cell of list.cells) (cell as GroupRentStarRow).isChosen = cell === list.getCell(index);
  }
}
