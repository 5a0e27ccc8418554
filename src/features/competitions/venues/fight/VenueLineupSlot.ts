import { app } from '../../../../core/base/app';
import { readList } from '../../../../core/base/readJson';
import type { AnyView } from '../../../../engine';
import type { Scope } from '../../../../ui/page/Scope';
import type { StarData } from '../../../artists/StarData';
import { SkillNotice } from '../../lineup/SkillNotice';
import { showPlaced } from '../../lineup/sides';
import { pickArtist } from '../../selector/pickArtist';

const PLACES = 5;
/** Nobody who is out on a show. */
const FREE_ARTISTS = 5;
const SKILLS = 6;

/** The artists whom the player sends to a venue, in the places `view_star0` … `4` of a page. */
export class VenueLineupSlot {
  private lineup: readonly number[] = Array(PLACES).fill(0);
  /** The place that the player has tapped last. */
  private slot = 0;
  private readonly notice = new SkillNotice(SKILLS, (id) => app.pvpMgr.getStarPvpSkillAdd(id));

  constructor(
    scope: Scope<any>,
    private readonly view: AnyView,
    /** Hears of each other line-up. */
    private readonly onChanged: () => void,
  ) {
    this.lineup.forEach((_, i) => {
      scope.tap(this.place(i), () => this.pick(i));
    });
    this.show();
  }

  get starList(): (StarData | null)[] {
    return this.lineup.map((id) => (id ? app.starMgr.getStarById(id) : null));
  }

  /** Those who are there, in the order of their places. */
  get artists(): number[] {
    return this.lineup.filter((id) => id > 0);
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
    const [first] = ids;
    this.lineup =
      ids.length > 1
        ? this.lineup.map((_, i) => (app.starMgr.getStarById(ids[i] ?? 0) ? ids[i] : 0))
        : this.lineup.map((id, i) => (i === this.slot ? first : id === first ? 0 : id));
    this.show();
    this.onChanged();
    this.notice.update(this.artists);
  }

  private place(i: number): AnyView {
    return this.view[`view_star${i}`];
  }

  private pick(slot: number): void {
    this.slot = slot;
    pickArtist(
      (picker) => picker.setData(FREE_ARTISTS, 1, this.artists, slot),
      // The page may have closed meanwhile.
      (artist) => !this.view.destroyed && this.updateStars(JSON.stringify([artist])),
    );
  }

  private show(): void {
    this.starList.forEach((star, i) => {
      const picture = star ? app.starMgr.getStarIcon(star.starId) : '';
      showPlaced(this.place(i), star?.starId ?? 0, picture, Math.max(star?.starXing ?? 0, 1));
    });
  }
}
