/*
 * Builds the two halves of a stage's tree, one on each page, and draws its lines by hand. setData
 * empties the panel, makes a cell for each seat, draws the lines once and, when there is a result,
 * keeps drawing each frame until the winners' light has run its way. A stage without a layout gets
 * just the two fighters of the first fight of each half. PagePair turns the pages and opens on the
 * half of the player.
 */
import { app } from '../../../../core/app';
import { Image, Sprite, timer } from '../../../../engine';
import type { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import type { SingerFight, SingerPlayer } from '../contest';
import { PagePair } from './PagePair';
import { SingerBracketPairItem } from './SingerBracketPairItem';
import { SingerBracketPlayerItem } from './SingerBracketPlayerItem';
import { SingerResultItem, SingerResultItem2 } from './SingerResultItem';
import { SingerStepPanel } from './SingerStepPanel';
import { CELL_WIDTH, layouts, linesOf, type Seat, seatsOf, type TreeLayout } from './tree';

/** The titles of the halves are numbered by these. */
const titles = [1, 2, 3, 7];
const colors = ['#6aa8e8', '#de7f79'];
const WINNING = '#fedd53';
/** So long the light runs to the middle. */
const RUN = 1667;
const LIGHT_MARGIN = 8;

/**
 * What the kinds of cell share, so that add and clear need not tell them apart.
 */
type Cell = ItemViewBase & { setData(player: SingerPlayer, hasResult: boolean): void; clear(): void };

/** The tree of a stage, a half on each of two pages. */
export class SingerBracketPanel extends SingerStepPanel {
  override readonly viewName = 'PingJiang_PJ6UI';
  private pages!: PagePair;
  private cells: Cell[] = [];
  private readonly lines: Sprite[] = [];
  private seats: Seat[][] = [];
  private readonly light = new Image();
  private hasResult = false;
  private begun = 0;

  protected override onCreate(): void {
    this.pages = new PagePair(this.view);
    this.light.skin = `${AssetPath.ui}pingjiang_tongyong/tu_fz.png`;
    // One sprite for each page, added before the cells, so that the cells lie above the lines.
    for (const i of [0, 1]) this.lines.push(this.pageAt(i).addChild(new Sprite()));
  }

  setData(
    stage: number,
    left: readonly SingerFight[],
    right: readonly SingerFight[],
    hasResult: boolean,
  ): void {
    const halves = [left, right];
    // This is -1 when the player fights in neither half: the hint is shown, no light is placed and
    // the first page opens.
    const own = halves.findIndex((fights) => fights.some(({ isMain }) => isMain));
    const layout: TreeLayout | undefined = layouts[stage];
    this.clear();
    this.hasResult = hasResult;
    this.view.label_tips.visible = own < 0;
    halves.forEach((_, i) => {
      const title = this.view[`image_title${i}`];
      title.skin = `${AssetPath.ui}pingjiang/tu_fz${i + 1}_${titles[stage]}.png`;
    });
    if (layout) {
      if (own >= 0) this.showLight(own, layout);
      this.seats = halves.map((fights) => seatsOf(fights, layout));
      this.seats.forEach((seats, page) => {
        for (const { player, x, y, isRight } of seats)
          this.add(page, isRight ? new SingerBracketPairItem() : new SingerBracketPlayerItem(), player, x, y);
      });
      // The first draw follows right away, at part 0, so the plain lines are there before the
      // light moves.
      this.begun = timer.elapsed;
      this.draw();
      if (hasResult) {
        timer.frameLoop(1, this, this.draw);
        this.scope.add(() => timer.clear(this, this.draw));
      }
    } else
      halves.forEach(([fight], page) => {
        if (!fight) return;
        this.add(page, new SingerResultItem(), fight.player1, 0, 49);
        this.add(page, new SingerResultItem2(), fight.player2, 200, 521);
      });
    this.pages.open(this.scope, Math.max(own, 0));
  }

  override close(): void {
    this.clear();
    super.close();
  }

  private pageAt(i: number) {
    return this.view[`box_page${i}`];
  }

  private add(page: number, cell: Cell, player: SingerPlayer, x: number, y: number): void {
    this.pageAt(page).addChild(cell);
    cell.position.set(x, y);
    cell.setData(player, this.hasResult);
    this.cells.push(cell);
  }

  /** The player's own pair is the first of its half. */
  private showLight(page: number, { top, light: height }: TreeLayout): void {
    const { light } = this;
    light.setSize(CELL_WIDTH + 2 * LIGHT_MARGIN, height);
    light.position.set(-LIGHT_MARGIN, top - LIGHT_MARGIN);
    // Index 0 puts the light behind the lines and cells of the page.
    this.pageAt(page).addChildAt(light, 0);
  }

  private draw(): void {
    // At 500 of 1667 ms part is about 0.3; it stops at 1, and then the loop ends itself below.
    const part = this.hasResult ? Math.min((timer.elapsed - this.begun) / RUN, 1) : 0;
    this.seats.forEach((seats, page) => {
      const { graphics } = this.lines[page];
      graphics.clear();
      for (const { way } of seats) for (const line of linesOf(way)) graphics.drawRect(...line, colors[page]);
      if (part === 0) return;
      // A second pass, so that the winners' colour lies over the plain lines, also where ways
      // share a stretch.
      for (const { way, player } of seats)
        if (player.isWinner) for (const line of linesOf(way, part)) graphics.drawRect(...line, WINNING);
    });
    if (part === 1) timer.clear(this, this.draw);
  }

  private clear(): void {
    // splice empties the list while handing out the cells, and clear stops what still runs in them
    // before destroy.
    for (const cell of this.cells.splice(0)) {
      cell.clear();
      cell.destroy();
    }
    for (const { graphics } of this.lines) graphics.clear();
    this.seats = [];
    this.light.removeSelf();
    // Nothing may still be drawn of the stage before.
    if (app.uiRoot) timer.clear(this, this.draw);
  }
}
