import { pairsOf } from '../../src/core/pairs';
import { assistantBonus, assistantsOf } from '../../src/features/artists/assistants/assistants';
import { learnedPoints } from '../../src/features/artists/courses/course';
import { recordBonuses } from '../../src/features/artists/records/recordBonuses';
import { bonusOf, outfitsOf } from '../../src/features/artists/wardrobe/outfits';
import { bonusOf as bondsOf } from '../../src/features/careers/groups/rules';
import { percentOf, pointsOf } from '../../src/features/guild/skills/skills';
import { totalBonus } from '../../src/features/planes/growth';
import { hangarOf } from '../../src/features/planes/PlaneRecord';
import { CEREMONY } from '../../src/features/stocks/listing/Certification';
import { genreBonus } from '../../src/features/tutors/growth';
import { OprateCode } from '../../src/net/protocol/OprateCode';
import { GRASSROOTS } from '../../src/objects/artists';
import { StarRosterData } from '../../src/objects/company/StarRosterData';
import { ItemData } from '../../src/objects/player/ItemData';
import { piecesBonus } from '../../src/profile/album/photos';
import type { Row } from '../../src/templates/rows';
import { wornBonuses } from './equipment';
import { countOf, give } from './goods';
import type { Player } from './Player';
import { TemplateStore } from './tables';

const ATTRIBUTES = 5;
/** A kind of bonus beside those of single attributes. */
const ALL_ATTRIBUTES = 5;
/** Bits that each photo has for its pieces. */
const PIECES = 10;
const { MAX_STAR_INI, STAR_INT_STAR_ATTR } = StarRosterData;

/** Works out the attributes and the force of an artist, after something about him has changed. */
export function updateArtist(player: Player, id: number): void {
  const { stars, data } = player;
  const place = id - 1;
  const row = TemplateStore.getArtistTempById(id);
  if (!row || stars.GetStarId(place) !== id) return;
  // Each has a value for every attribute of the artist, in their order.
  const bonuses = [
    row.attr_val,
    TemplateStore.getTrainTempById(stars.GetStarLv(place))?.[`quality_${row.quality}`],
    TemplateStore.getTrain_limitTempById(stars.GetStarStage(place))?.[`attr${row.quality}`],
    TemplateStore.getStarUpgradeTemp(id, stars.GetStarStars(place))?.add_attr,
  ];
  const values = Array<number>(ATTRIBUTES).fill(0);
  row.attr_type.forEach((type, i) => {
    for (const bonus of bonuses) values[type] += bonus?.[i] ?? 0;
  });
  learnedPoints(row, stars.GetStarCoursesId(place)).forEach((points, type) => {
    values[type] += points;
  });
  for (const [type, value] of helpOf(player, row)) values[type] += value;
  for (const [type, value] of wornBonuses(player, row)) values[type] += value;
  const car = stars.GetStarMountIndex(place);
  if (car) for (const type of row.attr_type) values[type] += player.cars.GetMountAttr(car, type);
  const skillLevel = (skill: number) => data.GetJiTuanSkillLv(skill);
  const lessons = pointsOf(skillLevel);
  const planes = totalBonus(hangarOf(player.planes));
  const pride = data.GetListedTaskFlag(CEREMONY) ? TemplateStore.getShangshi_configTempById(1)!.attr_add : 0;
  const fame = fameOf(player);
  for (const type of row.attr_type) values[type] += lessons[type] + planes + pride + fame[type];
  const wardrobe = bonusOf(outfitsOf(row).filter((outfit) => data.GetStarClotheBit(outfit.id)));
  const guidance = genreBonus(TemplateStore.getDaoshiTempById(stars.GetStarAsstTutor(place)), row);
  for (const type of row.attr_type) {
    const percent = wardrobe.percent + guidance + percentOf(skillLevel, type);
    values[type] = values[type] * (1 + percent / 100) + wardrobe.points;
  }

  const force = Math.floor(values.reduce((sum, value) => sum + value));
  data.SetForce(data.GetForce() + force - stars.GetStarForce(place));
  stars.SetStarForce(place, force);
  values.forEach((value, type) => {
    stars.SetFloat(place * MAX_STAR_INI + STAR_INT_STAR_ATTR + type, value);
  });
}

/** What the scale of the company, the player's title and his photo album add to each attribute of all artists. */
function fameOf({ data }: Player): number[] {
  const album = TemplateStore.data.tb_album_fragment.map((photo) => {
    const first = ((TemplateStore.getItemTempById(photo.photo)?.pos ?? 1) - 1) * PIECES;
    const pieces = Array.from({ length: photo.suipian }, (_, i) => i);
    return [photo, pieces.filter((i) => data.GetPhotosBit(first + i))] as const;
  });
  const values = piecesBonus(album);
  const scale = pairsOf(TemplateStore.getQiyeTempById(data.GetCompanyScale())?.add_show ?? []);
  const title = pairsOf(TemplateStore.getRole_chenghaoTempById(data.GetTitlesId())?.add_attr ?? []);
  for (const [type, value] of [...scale, ...title])
    for (const i of values.keys()) if (type === i || type === ALL_ATTRIBUTES) values[i] += value;
  return values;
}

export function updateArtists(player: Player): void {
  for (const { id } of TemplateStore.data.tb_artist) updateArtist(player, id);
}

/** What an artist gains by his assistants, by the records that he loves, and by the friends of his group. */
function helpOf({ stars, data }: Player, row: Row<'tb_artist'>): [type: number, value: number][] {
  const place = row.id - 1;
  const assistants = assistantsOf(row).map(({ id, place: i, group }): [number, number] => {
    const level = stars.GetStarZhuShouLv(place, i);
    return [row.attr_type[group], assistantBonus(row.quality, level, TemplateStore.getArtistTempById(id)!)];
  });
  const records = row.only_collect.flatMap((id, i) => {
    const record = stars.GetStarExclusiveBit(place, i) && TemplateStore.getChangpianTempById(id);
    return record ? recordBonuses(record, row) : [];
  });
  const bonds = bondsOf(stars.GetStarTeamId(place), (id) => data.GetTeamArchiveCollect(id - 1));
  return [...assistants, ...records, ...pairsOf(bonds)];
}

/** Whether the company has an artist. The player himself is none. */
export const hasArtist = ({ stars }: Player, id: number): boolean =>
  id > GRASSROOTS && stars.GetStarId(id - 1) === id;

export const artistsOf = (player: Player): Row<'tb_artist'>[] =>
  TemplateStore.data.tb_artist.filter(({ id }) => hasArtist(player, id));

/** Signs an artist. Returns whether the player did not have him yet. */
export function signArtist(player: Player, id: number, level = 1): boolean {
  const row = TemplateStore.getArtistTempById(id);
  const [place, { stars }] = [id - 1, player];
  if (!row || stars.GetStarId(place) === id) return false;
  stars.SetStarId(place, id);
  stars.SetStarLv(place, level);
  stars.SetStarName(place, row.name);
  stars.SetStarSkillLv(place, 0, 1);
  stars.SetStarTotalFans(place, row.initial_fans);
  updateArtist(player, id);
  return true;
}

/** An artist joins the company, and brings his own record along. Returns whether the player did not have him yet. */
export function welcomeArtist(player: Player, id: number): boolean {
  if (!signArtist(player, id)) return false;
  const record = TemplateStore.getArtistTempById(id)?.record_reward;
  if (!record) return true;
  const isNew = countOf(player, record) === 0;
  give(player, [record, 1]);
  if (isNew) player.tell(OprateCode.OPRATE_ITEM, OprateCode.OPRATE_ITEM_MUSIC, JSON.stringify([record, 1]));
  return true;
}

/**
 * Gives what a draw has brought, and tells when a new artist's record was there before. Returns whether the player had
 * none of it yet.
 */
export function giveDrawn(player: Player, item: number, count: number): boolean {
  const { type, pos } = TemplateStore.getItemTempById(item)!;
  const isNew = countOf(player, item) === 0;
  const isArtist = type === ItemData.ITEM_TYPE_STAR;
  const record = isNew && isArtist && TemplateStore.getArtistTempById(pos)?.record_reward;
  const isRepeated = record && countOf(player, record) > 0;
  give(player, [item, count]);
  if (isRepeated)
    player.tell(OprateCode.OPRATE_ITEM, OprateCode.OPRATE_ITEM_MUSIC_TRANSFORM_CK, JSON.stringify([record]));
  return isNew;
}
