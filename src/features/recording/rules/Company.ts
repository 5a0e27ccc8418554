import { app } from '../../../core/app';
import { readList, readObject } from '../../../core/readJson';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import { gates } from '../gates';

/** Something that the papers write about an artist or a genre. It changes how records sell. */
export interface MarketEvent {
  /** Its row in `tb_event`. */
  id: number;
  /** The row of `tb_phb_good` that holds the text. */
  des_id: number;
  star_id: number;
  /** In per cent, as the market page shows it. */
  effect: number;
  style: number;
}

/** What the rules of a recording ask of the company that records. The server has its own answers. */
export interface Company {
  /** The row of all that grows with the company. */
  readonly scale: number;
  /** Whether artists have types, places have genres, and genres counter each other. */
  readonly hasTypes: boolean;
  readonly hasPlaceGenres: boolean;
  readonly hasCounters: boolean;
  readonly hasEnergy: boolean;
  readonly events: readonly MarketEvent[];
  /** The artists whom the album chart favours. */
  readonly charted: readonly number[];
  /** The members of the artist groups, and what their bond brings. */
  readonly groups: readonly ArtistGroup[];
  albumLevel(album: number): number;
  ownsOutfit(outfit: number): boolean;
  titleOf(artist: number): number;
  policyAdd(kind: number): number;
}

export interface ArtistGroup {
  /** From 1 to 4. */
  readonly id: number;
  readonly members: readonly number[];
  readonly bond: number;
}

const GROUPS = [1, 2, 3, 4];
/** Both say whom the chart favours: whether it runs, and the list that all players share. */
function charted(): readonly number[] {
  const { player } = app;
  const isRunning = player.GetZhuanJiDaBangState() > 0;
  return (isRunning && readObject(app.globalMgr.globalObj.GetZhuanJiDaBangLimit())?.star) || [];
}

/** The company of the player. */
export const ownCompany: Company = {
  get scale() {
    return app.player.GetCompanyScale();
  },
  get hasTypes() {
    return gates.isOpenStarType;
  },
  get hasPlaceGenres() {
    return gates.isOpenQFQH;
  },
  get hasCounters() {
    return gates.isOpenQFHC;
  },
  get hasEnergy() {
    return isOpen(SystemId.SYS_TL);
  },
  get events() {
    return readList<MarketEvent>(app.player.GetRecordEventList());
  },
  get charted() {
    return charted();
  },
  get groups() {
    const { teamMgr } = app;
    if (!teamMgr) return [];
    return GROUPS.filter((id) => teamMgr.getTeamById(id)?.id).map((id) => ({
      id,
      members: teamMgr.getTeamAllMemberId(id),
      bond: teamMgr.getTeamYokeAddById(id),
    }));
  },
  albumLevel: (album) => app.player.GetAlbumLevel(album - 1),
  ownsOutfit: (outfit) => app.player.GetStarClotheBit(outfit),
  titleOf: (artist) => app.starMgr.GetStarTitleId(artist - 1),
  policyAdd: (kind) => app.qiyeMgr.getPolicyAdd(kind),
};
