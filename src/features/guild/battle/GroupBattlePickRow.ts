/*
 * Draws one selectable artist on the view inherited from GroupBattleLineupRow and adds two marks,
 * one from the artist's own isSZ and one from isSelected.
 */
import type { StarData } from '../../artists/StarData';
import { GroupBattleLineupRow } from './GroupBattleLineupRow';

interface PickStar {
  readonly star: StarData;
  readonly isSelected: boolean;
}

/** An artist whom the player can send into the battle. */
export class GroupBattlePickRow extends GroupBattleLineupRow {
  protected override onCreate(): void {
    this.view.scaleBoth(0.9);
  }

  override set dataSource(data: PickStar | null) {
    // Null leaves the row as it was.
    if (!data) return;
    this.show(data.star);
    this.view.image_in.visible = data.star.isSZ;
    this.view.image_select.visible = data.isSelected;
  }
}
