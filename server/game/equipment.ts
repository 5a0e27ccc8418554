import { gradeValue, levelValue, masterOf } from '../../src/features/artists/equipment/growth';
import { ALL_ROUNDER } from '../../src/objects/artists';
import { StarEquipData } from '../../src/objects/company/StarEquipData';
import type { Row } from '../../src/templates/rows';
import type { Player } from './Player';
import { TemplateStore } from './tables';

const PLACES = [0, 1, 2, 3];

/** A piece that somebody has. The place 0 stays empty: artists have that number for nothing. */
export interface Piece {
  record: number;
  row: Row<'tb_equip'>;
  level: number;
  grade: number;
  /** The artist who wears it, 0 for nobody. */
  artist: number;
}

export function pieceAt({ equips }: Player, record: number): Piece | undefined {
  if (record <= 0 || record >= StarEquipData.MAX_STAR_EQUIP) return undefined;
  const row = TemplateStore.getEquipTempById(equips.GetStarEquipId(record));
  if (!row) return undefined;
  const [level, grade] = [equips.GetStarEquipLv(record), equips.GetStarEquipJj(record)];
  return { record, row, level, grade, artist: equips.GetOwnerId(record) };
}

export function piecesOf(player: Player): Piece[] {
  const last = player.data.GetStarEquipMaxIndex();
  return Array.from({ length: last }, (_, i) => pieceAt(player, i + 1)).filter((piece) => !!piece);
}

/** What an artist wears, by place. */
export const wornBy = (player: Player, artist: number): (Piece | undefined)[] =>
  PLACES.map((place) => pieceAt(player, player.stars.GetStarEquipIndex(artist - 1, place)));

/** Raises a piece to a level and a grade, or makes it. */
export function shape({ equips }: Player, { record, row }: Piece, level: number, grade: number): void {
  const { pos, equip_quality: quality } = row;
  equips.SetStarEquipLv(record, level);
  equips.SetStarEquipJj(record, grade);
  equips.SetStarEquipLvAttrKey(record, 0, pos);
  equips.SetStarEquipLvAttrVal(record, 0, levelValue(quality, level));
  equips.SetStarEquipJjAttrKey(record, 0, pos);
  equips.SetStarEquipJjAttrVal(record, 0, gradeValue(quality, grade));
}

/** Returns the number of the new piece, 0 if there is no room for it. */
export function addPiece(player: Player, id: number, level = 1, grade = 0): number {
  const { equips, data } = player;
  const row = TemplateStore.getEquipTempById(id);
  let record = 1;
  while (record < StarEquipData.MAX_STAR_EQUIP && equips.GetStarEquipId(record) > 0) record++;
  if (!row || record === StarEquipData.MAX_STAR_EQUIP) return 0;
  equips.SetStarEquipId(record, id);
  shape(player, { record, row, level, grade, artist: 0 }, level, grade);
  data.SetStarEquipMaxIndex(Math.max(data.GetStarEquipMaxIndex(), record));
  return record;
}

export function removePiece({ equips }: Player, record: number): void {
  equips.SetStarEquipId(record, 0);
  equips.SetEquipSubItem(record, '');
}

/** What a piece adds to its attribute for an artist: more if it suits him. */
export function valueFor({ row, level, grade }: Piece, { identity }: Row<'tb_artist'>): number {
  const { equip_quality: quality, special_need: need, special_attr: special } = row;
  const suits = need > 0 && (need === identity || identity === ALL_ROUNDER);
  return levelValue(quality, level) + gradeValue(quality, grade) + (suits ? special : 0);
}

/** What the worn pieces add to the attributes of an artist. */
export function wornBonuses(player: Player, artist: Row<'tb_artist'>): [type: number, value: number][] {
  const pieces = wornBy(player, artist.id);
  const worn = pieces.filter((piece) => !!piece);
  const bonuses = worn.map((piece): [number, number] => [piece.row.pos, valueFor(piece, artist)]);
  const master = worn.length === PLACES.length && masterOf(Math.min(...worn.map(({ level }) => level)));
  if (master) for (const type of artist.attr_type) bonuses.push([type, master.add_attr]);
  return bonuses;
}
