import { RankRewardRow, type RewardedPlaces } from '../../social/rankings/RankRewardRow';

export interface RewardBand extends RewardedPlaces {
  /** The player stands there. */
  readonly isOwn: boolean;
}

/** The same, with light on the player's own places. */
export class RankRewardBandRow extends RankRewardRow {
  override set dataSource(row: RewardBand | null) {
    super.dataSource = row;
    this.view.img_liang.visible = !!row?.isOwn;
  }

  protected override hasMedal(first: number, last: number): boolean {
    return first === last && super.hasMedal(first, last);
  }
}
