import { app } from '../../../../core/app';
import { readList } from '../../../../core/readJson';
import type { View } from '../../../../engine';
import type { Scope } from '../../../../ui/page/Scope';
import type { StarData } from '../../../artists/StarData';
import { SkillNotice } from '../../lineup/SkillNotice';
import type { PlaceView } from '../../lineup/sides';
import { Team, withArtist } from '../../lineup/Team';
import { pickArtist } from '../../selector/pickArtist';

const PLACES = 5;
/** Nobody who is out on a show. */
const FREE_ARTISTS = 5;
const SKILLS = 6;

/** The artists whom the player sends to a venue, in the places `view_star0` … `4` of a page. */
export class VenueLineupSlot {
  private readonly team: Team;
  /** The place that the player has tapped last. */
  private slot = 0;

  constructor(
    scope: Scope<object>,
    private readonly view: View & { readonly [name: `view_star${number}`]: PlaceView },
    /** Hears of each other line-up. */
    private readonly onChanged: () => void,
  ) {
    const places = Array.from({ length: PLACES }, (_, i) => view[`view_star${i}`]);
    this.team = new Team(places, new SkillNotice(SKILLS, (id) => app.pvpMgr.getStarPvpSkillAdd(id)));
    places.forEach((place, i) => void scope.tap(place, () => this.pick(i)));
    this.team.keep([]);
  }

  get starList(): (StarData | null)[] {
    return this.team.lineup.map((id) => (id ? app.starMgr.getStarById(id) : null));
  }

  /** Those who are there, in the order of their places. */
  get artists(): number[] {
    return this.team.lineup.filter((id) => id > 0);
  }

  get isFull(): boolean {
    return this.artists.length === PLACES;
  }

  /** What they can do together. */
  get force(): number {
    return Math.floor(app.pvpMgr.getPvpForce(this.artists));
  }

  /** Takes the strongest who are free. */
  fill(): void {
    this.updateStars(app.starMgr.getStarSortByForce(PLACES, true));
  }

  /** A list of ids: a single one comes to the chosen place, several replace all. */
  updateStars(text: string): void {
    const ids = readList<number>(text);
    if (ids.length === 0) {
      app.showTip('当前无可上阵艺人！');
      return;
    }
    this.team.choose(ids.length > 1 ? ids : withArtist(this.team.lineup, ids[0], this.slot));
    this.onChanged();
  }

  private pick(slot: number): void {
    this.slot = slot;
    pickArtist(
      (picker) => picker.setData(FREE_ARTISTS, 1, this.artists, slot),
      // The page may have closed meanwhile.
      (artist) => !this.view.destroyed && this.updateStars(JSON.stringify([artist])),
    );
  }
}
