/*
 * Puts a MatchView into a list cell: the list assigns a row, the cell passes it on, and the panel
 * starts the entrance and the timed result from outside.
 */
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import type { DraftMatchPair } from '../DraftMatch';
import { MatchView } from './MatchView';

export interface ListedMatch {
  readonly match: DraftMatchPair;
  readonly hasWinner: boolean;
  readonly watch: (match: DraftMatchPair) => void;
}

const MEETING = 500;

/** A match in the list of a zone. */
export class WorldDraftMatchItem extends ItemViewBase {
  override readonly viewName = 'component.DingLiuZhiZhanT_DLZZ2UI';
  private row: ListedMatch | undefined;
  private match!: MatchView;

  protected override onCreate(): void {
    // Reads the row when the button is tapped, so a reused cell watches the match it shows now.
    this.match = new MatchView(this.view, this.scope, (match) => this.row?.watch(match));
  }

  override set dataSource(row: ListedMatch | null) {
    if (!row || !this.view) return;
    this.row = row;
    this.match.setData(row.match, row.hasWinner);
  }

  show(isFromLeft: boolean): void {
    this.match.show(isFromLeft);
  }

  /**
   * Both times count from the start: a delay of 250 lets the sides meet at 250 and stamps the
   * result at 750.
   */
  showResultTween(delay: number): void {
    this.scope.play([
      [delay, () => this.match.showBattle()],
      [delay + MEETING, () => this.match.showResult()],
    ]);
  }
}
