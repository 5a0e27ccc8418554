import type { Node, Panel } from '../../../engine';
import { tween } from '../../../engine';

const SLIDE = { from: -720, first: 200, step: 100 };

/** A list of heads, each with rows that a tap unfolds. Heads and rows are made once and used again. */
export class FoldingList<Head extends Node, Row extends Node> {
  private readonly heads: Head[] = [];
  private readonly rows: Row[] = [];
  private shown: Node[] = [];

  constructor(
    private readonly panel: Panel,
    private readonly makeHead: () => Head,
    private readonly makeRow: () => Row,
    private readonly gap = 8,
  ) {}

  /** `fill` places everything, one below the other, with the two functions that it gets. */
  lay(fill: (head: () => Head, row: () => Row) => void, slides = false): void {
    const { panel, heads, rows, gap } = this;
    const shown: Node[] = [];
    let [usedHeads, usedRows] = [0, 0];
    const place = <One extends Node>(node: One): One => {
      shown.push(node);
      return node;
    };
    fill(
      () => {
        heads[usedHeads] ??= this.makeHead();
        return place(heads[usedHeads++]);
      },
      () => {
        rows[usedRows] ??= this.makeRow();
        return place(rows[usedRows++]);
      },
    );
    for (const node of this.shown) {
      tween.clearAll(node);
      node.removeSelf();
    }
    let y = 0;
    for (const [i, node] of shown.entries()) {
      panel.addChild(node);
      node.position.set(0, y);
      y += heightOf(node) + gap;
      if (!slides) continue;
      node.x = SLIDE.from;
      tween.to(node, { x: 0 }, SLIDE.first + SLIDE.step * i, 'sineOut');
    }
    this.shown = shown;
    panel.refresh();
  }

  /** Scrolls as far as it takes to see a row whole. */
  reveal(row: Row): void {
    const { panel } = this;
    panel.scrollTo(Math.max(row.y + heightOf(row) - panel.height, 0));
  }

  end(): void {
    for (const node of [...this.heads, ...this.rows]) {
      tween.clearAll(node);
      node.destroy();
    }
  }
}

const heightOf = (node: Node): number => (node as { view_hight?: number }).view_hight ?? node.height;
