import { ClientData } from '../../../src/core/platform/ClientData';
import { readList, readObject } from '../../../src/core/readJson';
import { fillStar } from '../../../src/features/artists/roster/fillStar';
import { StarData } from '../../../src/features/artists/StarData';
import type { Company, MarketEvent } from '../../../src/features/recording/rules/Company';
import { GRASSROOTS } from '../../../src/objects/artists';
import { StarRosterData } from '../../../src/objects/company/StarRosterData';
import { SystemId } from '../../../src/ui/registry/SystemId';
import { hasArtist } from '../../game/artists';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { groupsOf } from '../careers/groups';

const SYSTEMS_PER_SLOT = 31;
const POLICY_PLACES = [0, 1, 2, 3, 4];
const { MAX_STAR_INI, STAR_INT_STAR_ATTR } = StarRosterData;

/** The client opens systems, and keeps here which. */
export function isOpen({ clientData }: Player, system: number): boolean {
  const slot = ClientData.CLIENTDATA_FINISH_SYS_BIT_STAR + Math.floor(system / SYSTEMS_PER_SLOT);
  return clientData.GetBit(slot, system % SYSTEMS_PER_SLOT);
}

export const vipOf = ({ data }: Player) => TemplateStore.getVipTempById(data.GetVip());

/** What the policies in force add to something, by its kind. */
export const policyAdd = ({ data }: Player, kind: number): number =>
  POLICY_PLACES.map((place) => TemplateStore.getQiye_policyTempById(data.GetCompanyPolicyPos(place)))
    .filter((row) => row?.policy === kind)
    .reduce((sum, row) => sum + row!.number, 0);

export const eventsOf = ({ data }: Player): MarketEvent[] => readList(data.GetRecordEventList());

/** What the rules of a recording ask of a player's company. */
export const companyOf = (player: Player): Company => ({
  scale: player.data.GetCompanyScale(),
  hasTypes: isOpen(player, SystemId.SYS_YRLX),
  hasPlaceGenres: isOpen(player, SystemId.SYS_QFQH),
  hasCounters: isOpen(player, SystemId.SYS_SXHC),
  hasEnergy: isOpen(player, SystemId.SYS_TL),
  events: eventsOf(player),
  charted:
    (player.data.GetZhuanJiDaBangState() > 0 && readObject(world.global.GetZhuanJiDaBangLimit())?.star) || [],
  groups: groupsOf(player),
  albumLevel: (album) => player.data.GetAlbumLevel(album - 1),
  ownsOutfit: (outfit) => player.data.GetStarClotheBit(outfit),
  titleOf: (artist) => player.stars.GetStarTitleId(artist - 1),
  policyAdd: (kind) => policyAdd(player, kind),
});

/** An artist of the company, or the boss himself; none if the company does not have him. */
export function starOf(player: Player, id: number): StarData | null {
  if (id !== GRASSROOTS && !hasArtist(player, id)) return null;
  const star = new StarData(id - 1);
  fillStar(star, player.stars);
  return star;
}

/** The boss helps out wherever an artist is missing, as well as he can. */
export function trainBoss({ stars }: Player): void {
  const row = TemplateStore.getArtistTempById(GRASSROOTS)!;
  row.attr_type.forEach((type, i) => {
    stars.SetFloat((GRASSROOTS - 1) * MAX_STAR_INI + STAR_INT_STAR_ATTR + type, row.attr_val[i]);
  });
}
