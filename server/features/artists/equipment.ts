import { pairsOf } from '../../../src/core/pairs';
import { gradeStep, levelStep, type Step } from '../../../src/features/artists/equipment/growth';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { ItemData } from '../../../src/objects/player/ItemData';
import { hasArtist, updateArtist } from '../../game/artists';
import {
  addPiece,
  type Piece,
  pieceAt,
  piecesOf,
  removePiece,
  shape,
  valueFor,
  wornBy,
} from '../../game/equipment';
import { found } from '../../game/found';
import { countOf, keep, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';

/** What a company was offered for the pieces of an artist. */
interface Plan {
  artist: number;
  dj_lv: Record<string, [from: number, to: number]>;
  jj_lv: Record<string, [from: number, to: number]>;
  all_cost: number[];
}

declare module '../../game/Player' {
  interface Memory {
    strengthening: Plan;
  }
}

const { OPRATE_STAR, OPRATE_STAR_EQUIP_ALL_QH, OPRATE_STAR_EQUIP_ALL_QH_SUCCESS } = OprateCode;

const isIdle = ({ artist }: Piece) => artist === 0;
const growing = ({ row, level, grade }: Piece) => ({
  _lv: level,
  _grade: grade,
  _quality: row.equip_quality,
});

keep(ItemData.ITEM_TYPE_EQUIP, {
  count: (player, { pos }) =>
    piecesOf(player).filter((piece) => isIdle(piece) && piece.row.id === pos).length,
  add(player, { pos }, count) {
    for (let i = 0; i < count; i++) addPiece(player, pos);
    if (count >= 0) return;
    const idle = piecesOf(player).filter((piece) => isIdle(piece) && piece.row.id === pos);
    for (const { record } of idle.slice(0, -count)) removePiece(player, record);
  },
});

// Wearing.

/** The place of an artist for a piece, -1 if he is not there or cannot wear it. */
const placeFor = (player: Player, artist: number, { row }: Piece): number =>
  hasArtist(player, artist)
    ? (TemplateStore.getArtistTempById(artist)?.attr_type.indexOf(row.pos) ?? -1)
    : -1;

function takeOff(player: Player, piece: Piece): void {
  const { equips, stars } = player;
  const place = wornBy(player, piece.artist).findIndex((worn) => worn?.record === piece.record);
  equips.SetOwnerId(piece.record, 0);
  equips.SetOwnerName(piece.record, '');
  if (place >= 0) stars.SetStarEquipIndex(piece.artist - 1, place, 0);
}

/** Puts a piece on an artist, whoever wore it before. */
function putOn(player: Player, piece: Piece, artist: number): void {
  const { equips, stars } = player;
  const place = placeFor(player, artist, piece);
  if (place < 0 || piece.artist === artist) return;
  const before = wornBy(player, artist)[place];
  if (before) takeOff(player, before);
  if (!isIdle(piece)) takeOff(player, piece);
  equips.SetOwnerId(piece.record, artist);
  equips.SetOwnerName(piece.record, stars.GetStarName(artist - 1));
  stars.SetStarEquipIndex(artist - 1, place, piece.record);
  for (const id of [artist, piece.artist]) updateArtist(player, id);
}

/**
 * The best idle piece for each place, if it is better than the worn one. Quality and level come first, as the client
 * tells of better pieces by them.
 */
function wearBest(player: Player, artist: number): void {
  const row = TemplateStore.getArtistTempById(artist)!;
  const worth = (piece: Piece) => 1e9 * piece.row.equip_quality + 1e6 * piece.level + valueFor(piece, row);
  row.attr_type.forEach((type, place) => {
    const [best] = piecesOf(player)
      .filter((piece) => isIdle(piece) && piece.row.pos === type)
      .sort((a, b) => worth(b) - worth(a));
    const worn = wornBy(player, artist)[place];
    if (best && (!worn || worth(best) > worth(worn))) putOn(player, best, artist);
  });
}

const OFF = 1;

on('star_equip_wear', (player, { type, index, star_id }) => {
  const piece = pieceAt(player, index);
  if (!piece) return;
  if (type !== OFF) putOn(player, piece, star_id);
  else if (piece.artist === star_id) {
    takeOff(player, piece);
    updateArtist(player, star_id);
  }
});

// Strengthening.

/** Keeps what went into a piece: it is given back when the piece is recycled. */
function spend({ equips }: Player, { record }: Piece, cost: readonly number[]): void {
  const spent: Record<string, number> = JSON.parse(equips.GetEquipSubItem(record) || '{}');
  for (const [item, count] of pairsOf(cost)) spent[item] = (spent[item] ?? 0) + count;
  equips.SetEquipSubItem(record, JSON.stringify(spent));
}

/** Raises a piece at the price of each step, which is paid already. */
function raiseTo(player: Player, piece: Piece, toLevel: number, toGrade: number): void {
  for (let { level } = piece; level < toLevel; level++)
    spend(player, piece, levelStep(growing({ ...piece, level }))?.cost ?? []);
  for (let { grade } = piece; grade < toGrade; grade++)
    spend(player, piece, gradeStep(growing({ ...piece, grade }))?.cost ?? []);
  shape(player, piece, toLevel, toGrade);
}

const isAllowed = ({ data }: Player, step: Step | null): step is Step =>
  !!step && data.GetJieQu() >= step.limit;

function raiseLevel(player: Player, piece: Piece): void {
  const step = levelStep(growing(piece));
  if (!isAllowed(player, step) || !pay(player, step.cost)) return;
  spend(player, piece, step.cost);
  shape(player, piece, piece.level + 1, piece.grade);
  updateArtist(player, piece.artist);
}

/** `list` names the idle pieces of the same kind that the advance consumes. */
function raiseGrade(player: Player, piece: Piece, list: string): void {
  const step = gradeStep(growing(piece));
  if (!isAllowed(player, step)) return;
  const twins = [...new Set(readIds(list))]
    .map((record) => pieceAt(player, record))
    .filter((twin) => twin && isIdle(twin) && twin.row.id === piece.row.id && twin.record !== piece.record)
    .slice(0, step.twins);
  if (twins.length < step.twins || !pay(player, step.cost)) return;
  for (const twin of twins) removePiece(player, twin!.record);
  spend(player, piece, step.cost);
  shape(player, piece, piece.level, piece.grade + 1);
  updateArtist(player, piece.artist);
}

/** Raises the worn pieces in turn as far as the player can pay, first their levels and then their grades. */
function makePlan(player: Player, artist: number): Plan | undefined {
  const worn = wornBy(player, artist).filter((piece) => !!piece);
  const raised = worn.map((piece) => ({ ...piece }));
  const spent = new Map<number, number>();
  const buys = (step: Step | null): boolean => {
    if (!isAllowed(player, step) || step.twins > 0) return false;
    const { cost } = step;
    const items = pairsOf(cost).map(([item, count]) => [item, (spent.get(item) ?? 0) + count]);
    if (items.some(([item, count]) => countOf(player, item) < count)) return false;
    for (const [item, count] of items) spent.set(item, count);
    return true;
  };
  const raiseAll = (key: 'level' | 'grade', next: (piece: Piece) => Step | null) => {
    let isRaised = true;
    while (isRaised) {
      isRaised = false;
      for (const piece of raised)
        if (buys(next(piece))) {
          piece[key]++;
          isRaised = true;
        }
    }
  };
  raiseAll('level', (piece) => levelStep(growing(piece)));
  raiseAll('grade', (piece) => gradeStep(growing(piece)));
  if (spent.size === 0) return undefined;
  const changes = (key: 'level' | 'grade') =>
    Object.fromEntries(
      worn.map((piece, i): [number, [number, number]] => [piece.row.id, [piece[key], raised[i][key]]]),
    );
  return { artist, dj_lv: changes('level'), jj_lv: changes('grade'), all_cost: [...spent].flat() };
}

/** Does what the player was shown, if nothing has changed since. */
function carryOut(player: Player, artist: number): void {
  const plan = player.memory.strengthening;
  if (plan?.artist !== artist) return;
  const worn = wornBy(player, artist).filter((piece) => !!piece);
  const isSame = worn.every(
    ({ row, level, grade }) => plan.dj_lv[row.id]?.[0] === level && plan.jj_lv[row.id]?.[0] === grade,
  );
  player.memory.strengthening = undefined;
  if (!isSame || !pay(player, plan.all_cost)) return;
  for (const piece of worn) raiseTo(player, piece, plan.dj_lv[piece.row.id][1], plan.jj_lv[piece.row.id][1]);
  updateArtist(player, artist);
  player.tell(OPRATE_STAR, OPRATE_STAR_EQUIP_ALL_QH_SUCCESS);
}

/** What is asked for about the pieces of an artist, by type. Types 0 and 1 raise a single piece. */
const requests: Readonly<Record<number, (player: Player, artist: number) => void>> = {
  2(player, artist) {
    const plan = makePlan(player, artist);
    player.memory.strengthening = plan;
    const { artist: _, ...offer } = plan ?? { artist: 0 };
    player.tell(OPRATE_STAR, OPRATE_STAR_EQUIP_ALL_QH, plan ? JSON.stringify(offer) : '');
  },
  3: carryOut,
  4(player) {
    player.memory.strengthening = undefined;
  },
  5: wearBest,
};

on('star_equip_qh', (player, { type, index, material_list }) => {
  if (type > 1) {
    if (hasArtist(player, index)) requests[type]?.(player, index);
    return;
  }
  const piece = pieceAt(player, index);
  if (!piece) return;
  if (type === 0) raiseLevel(player, piece);
  else raiseGrade(player, piece, material_list);
});

/** Artists whom a grown company has dressed; the last one lacks a piece. */
const DRESSED = [15, 16, 19, 23, 10];
/** How many pieces of each quality lie ready, from N to UR. */
const SPARE = [1, 3, 2, 2, 1, 1];

found((player, isGrown) => {
  if (!isGrown) return;
  const { tb_equip } = TemplateStore.data;
  for (const { id, equip_quality } of tb_equip)
    for (let i = 0; i < SPARE[equip_quality - 2]; i++) addPiece(player, id);
  DRESSED.forEach((artist, i) => {
    const types = TemplateStore.getArtistTempById(artist)!.attr_type.slice(
      0,
      artist === DRESSED.at(-1) ? 3 : 4,
    );
    for (const type of types) {
      const { id } = tb_equip.find((row) => row.pos === type && row.equip_quality === 4 + (i % 2))!;
      const piece = pieceAt(player, addPiece(player, id));
      if (!piece) continue;
      raiseTo(player, piece, 5 + i + type, (i + type) % 4);
      putOn(player, piece, artist);
    }
  });
});
