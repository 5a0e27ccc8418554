import { app } from '../../../core/app';
import type { SkillNotice } from './SkillNotice';
import { type PlaceView, showPlaced } from './sides';

/** A line-up in which an artist has taken a place; he leaves the one that he had. */
export const withArtist = (lineup: readonly number[], artist: number, at: number): number[] =>
  lineup.map((id, i) => (i === at ? artist : id === artist ? 0 : id));

/** The artists whom the player sends into a fight, as they stand in its places. */
export class Team {
  /** By place, 0 for a free one. */
  lineup: readonly number[];

  constructor(
    private readonly places: readonly PlaceView[],
    private readonly notice: SkillNotice,
  ) {
    this.lineup = places.map(() => 0);
  }

  /** Shows a line-up from before. Whoever has left the company since then leaves his place empty. */
  keep(stored: readonly number[]): void {
    this.set(stored);
    this.notice.keep(this.lineup);
  }

  /** Shows another line-up, and what its skills add. */
  choose(ids: readonly number[]): void {
    this.set(ids);
    this.notice.update(this.lineup);
  }

  private set(ids: readonly number[]): void {
    const { starMgr } = app;
    this.lineup = this.places.map((_, i) => (starMgr.getStarById(ids[i] ?? 0) ? ids[i] : 0));
    this.lineup.forEach((id, i) => {
      const stars = starMgr.getStarById(id)?.starXing ?? 0;
      showPlaced(this.places[i], id, id ? starMgr.getStarIcon(id) : '', Math.max(stars, 1));
    });
  }
}
