/*
 * Manages a company's collections: storing them, letting tutors wear them, and using up idle ones
 * to raise others. Wearing is written twice, as the tutor on the piece and as the record at the
 * tutor's place, and putOn and takeOff keep the two in step. Lists sent by the player go through
 * foodOf, which lets only idle pieces be eaten. When a worn piece changes, grow is called for its
 * tutor afterwards.
 */
import { itemIds } from '../../../content/tables/ids';
import {
  BABY,
  babyExp,
  chooseCopies,
  feedExp,
  lastLevel,
  lastStage,
  levelAfter,
  levelGate,
  PRECIOUS,
  stageAfter,
  stageGate,
} from '../../../src/features/tutors/collections/growth';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { ItemData } from '../../../src/objects/player/ItemData';
import { keep } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { grow, tutorOf } from './tutors';
import { type Piece, pieceAt, piecesOf, RECORDS, wornBy } from './wearing';

const { OPRATE_TUTOR, OPRATE_TUTOR_CP_LV, OPRATE_TUTOR_TUTOR_CP_FAST } = OprateCode;
/** Places that tutors can wear something in. The fifth one is not used. */
const PLACES = 4;
/** Simpler ones cannot be worn. */
const WEARABLE = 3;

const isIdle = ({ tutor }: Piece) => tutor === 0;

/** Puts a new collection into the first empty record, and returns that; 0 if there is none. */
function addCollection({ collection }: Player, id: number, lv = 1, stage = 0): number {
  // An id of 0 marks a record as empty.
  const record = RECORDS.find((one) => collection.GetCangpinId(one) === 0) ?? 0;
  // Neither exp is set here, as consume zeroes both when it empties a record.
  if (record) {
    collection.SetCangpinId(record, id);
    collection.SetCangpinLv(record, lv);
    collection.SetCangpinJieJi(record, stage);
  }
  return record;
}

/**
 * The wearer is not cleared, so the piece has to be idle; otherwise a tutor's place would go on
 * pointing to an empty record.
 */
function consume({ collection }: Player, record: number): void {
  collection.SetCangpinId(record, 0);
  collection.SetCangpinLv(record, 0);
  collection.SetCangpinExp(record, 0);
  collection.SetCangpinJieJi(record, 0);
  collection.SetCangpinJieJiExp(record, 0);
}

// Babies are a plain number, while every other collection has a record of its own. Worn pieces are
// not counted, so they are not available for paying.
keep(ItemData.ITEM_TYPE_CANGPIN, {
  count: (player, { id, pos }) =>
    id === itemIds.collectionBaby
      ? player.collection.GetCangPinBaby()
      : piecesOf(player).filter((piece) => isIdle(piece) && piece.row.id === pos).length,
  add(player, { id, pos }, count) {
    const { collection } = player;
    if (id === itemIds.collectionBaby) {
      collection.SetCangPinBaby(collection.GetCangPinBaby() + count);
      return;
    }
    // A negative count skips this loop and leads to the removal below.
    for (let i = 0; i < count; i++) addCollection(player, pos);
    if (count >= 0) return;
    const idle = piecesOf(player).filter((piece) => isIdle(piece) && piece.row.id === pos);
    // The lowest levels go first: of levels 1, 4 and 2, a count of -2 takes 1 and 2 and leaves the
    // 4.
    idle.sort((a, b) => a.lv - b.lv);
    for (const { record } of idle.slice(0, -count)) consume(player, record);
  },
});

// Wearing.

function takeOff(player: Player, tutor: number, place: number): void {
  // A search for the place that finds nothing gives -1.
  if (place < 0) return;
  const piece = wornBy(player, tutor)[place];
  if (piece) player.collection.SetCangpinTuorId(piece.record, 0);
  player.tutors.SetTutorWearCangPin(tutor - 1, place, 0);
  grow(player, tutor, {});
}

/** A tutor keeps only what he can wear at his level. */
export function takeOffClosed(player: Player, tutor: number): void {
  // The limits are listed by place, and each is the tutor level that the place needs. A tutor
  // exactly at the limit keeps his piece.
  const limits = tutorOf(player, tutor)?.cp_limt ?? [];
  for (const [place, limit] of limits.entries())
    if (player.tutors.GetTutorLv(tutor - 1) < limit) takeOff(player, tutor, place);
}

/** Lets a tutor wear a collection where it fits him, whoever wore it before. */
export function putOn(player: Player, tutor: number, place: number, record: number): void {
  const row = tutorOf(player, tutor);
  const piece = pieceAt(player, record);
  // A piece that he wears already is left where it is.
  if (!row || !piece || place >= PLACES || piece.tutor === tutor) return;
  // A limit of 0 keeps the place shut at every level.
  const limit = row.cp_limt[place];
  const isOpen = limit > 0 && player.tutors.GetTutorLv(tutor - 1) >= limit;
  // The table counts positions from 1 and the request counts places from 0, so a piece with pos 1
  // belongs at place 0.
  const fits = piece.star >= WEARABLE && piece.row.tips === row.major_attr && piece.row.pos === place + 1;
  if (!isOpen || !fits) return;
  // The former wearer has to let go first, or his place would still name this record.
  if (piece.tutor)
    takeOff(
      player,
      piece.tutor,
      wornBy(player, piece.tutor).findIndex((worn) => worn?.record === record),
    );
  // Frees the piece worn here so far. This has to come before the new record is written, because
  // takeOff sets the place to 0.
  takeOff(player, tutor, place);
  player.collection.SetCangpinTuorId(record, tutor);
  player.tutors.SetTutorWearCangPin(tutor - 1, place, record);
  grow(player, tutor, {});
}

on('cangpin_wear', (player, { owner_id, owner_pos, cangpin_index }) =>
  putOn(player, owner_id, owner_pos, cangpin_index),
);

on('cangpin_off', (player, { owner_id, owner_pos }) => {
  if (tutorOf(player, owner_id) && owner_pos < PLACES) takeOff(player, owner_id, owner_pos);
});

// The position in the list is the place, and 0 means no change there. Each entry is judged by
// putOn alone, so one that does not fit leaves the others unaffected.
on('cangpin_quick_wear', (player, { id, index }) => {
  for (const [place, record] of readIds(index).entries()) if (record) putOn(player, id, place, record);
});

// Feeding.

function setLevel(player: Player, { record }: Piece, { lv, exp }: { lv: number; exp: number }): void {
  player.collection.SetCangpinLv(record, lv);
  player.collection.SetCangpinExp(record, exp);
}
function setStage(player: Player, { record }: Piece, { stage, exp }: { stage: number; exp: number }): void {
  player.collection.SetCangpinJieJi(record, stage);
  player.collection.SetCangpinJieJiExp(record, exp);
}

/** The idle collections that a list of records names, unless it names anything else, or one twice. */
function foodOf(player: Player, list: string, target?: Piece): Piece[] | undefined {
  const records = readIds(list);
  // Empty records drop out here, which makes the list shorter than the request: [3,77] with
  // nothing in 77 gives one piece for two records and is refused.
  const food = records.flatMap((record) => pieceAt(player, record) ?? []);
  const isGood =
    new Set(records).size === records.length &&
    food.length === records.length &&
    food.every((piece) => isIdle(piece) && piece.record !== target?.record);
  // An empty list passes as an empty array, so callers that need at least one piece check that
  // themselves.
  return isGood ? food : undefined;
}

/**
 * Takes a bare level instead of a piece, so that planMeals can also ask about levels that are
 * merely planned.
 */
const canLevel = (player: Player, { lv }: { lv: number }): boolean =>
  lv < lastLevel() && player.data.GetJieQu() >= levelGate(lv);

on('cangpin_lvup', (player, { index, cl_index_list, baby_count }) => {
  const { collection, data } = player;
  const piece = pieceAt(player, index);
  const food = foodOf(player, cl_index_list, piece);
  if (!piece || !food || food.length + baby_count === 0 || !canLevel(player, piece)) return;
  if (baby_count > collection.GetCangPinBaby()) return;
  collection.SetCangPinBaby(collection.GetCangPinBaby() - baby_count);
  for (const { record } of food) consume(player, record);
  // The whole offer is used up even if the district ends the rise early: in the tests 90 of 100
  // babies lead to level 5 and 10 remain.
  setLevel(player, piece, levelAfter(piece, feedExp(food) + babyExp(baby_count), data.GetJieQu()));
  if (piece.tutor) grow(player, piece.tutor, {});
  player.tell(OPRATE_TUTOR, OPRATE_TUTOR_CP_LV);
});

on('cangpin_jinjie', (player, { index, cl_index_list }) => {
  const piece = pieceAt(player, index);
  const copies = foodOf(player, cl_index_list, piece);
  // Unlike levels, stages accept only pieces of the same row as the target.
  if (!piece || !copies?.length || copies.some(({ row }) => row.id !== piece.row.id)) return;
  const after = stageAfter(piece, copies.length);
  // The gate is that of the stage reached in the end. Two copies leading to a stage that is still
  // shut are refused, though one of them might be accepted.
  if (piece.stage >= lastStage() || player.data.GetJieQu() < stageGate(after.stage)) return;
  for (const { record } of copies) consume(player, record);
  setStage(player, piece, after);
  if (piece.tutor) grow(player, piece.tutor, {});
  player.tell(OPRATE_TUTOR, OPRATE_TUTOR_CP_LV);
});

// Everything that a tutor wears at once.

interface Meal {
  readonly place: number;
  readonly piece: Piece;
  babies: number;
  readonly food: Piece[];
  readonly copies: Piece[];
  /**
   * The level as planned so far; the piece itself keeps its old values until the plan is carried
   * out.
   */
  level: { lv: number; exp: number };
}

/**
 * Copies go where they bring a whole stage. Babies and whatever cannot be worn go to the lowest level, one after the
 * other, as long as it can rise.
 */
function planMeals(player: Player, tutor: number, offered: readonly Piece[]): Meal[] {
  const district = player.data.GetJieQu();
  // Empty places yield no meal, but the others keep their place numbers.
  const meals = wornBy(player, tutor).flatMap((piece, place): Meal[] => {
    if (!piece) return [];
    const twins = offered.filter(({ row }) => row.id === piece.row.id);
    const chosen = chooseCopies(piece, twins, district);
    const isWhole = (count: number) => stageAfter(piece, count).stage > stageAfter(piece, count - 1).stage;
    // Drops copies from the end until the last one completes a stage. If the first copy completes
    // one stage and the third the next, two chosen copies shrink to one.
    while (chosen.length > 0 && !isWhole(chosen.length)) chosen.pop();
    return [{ place, piece, babies: 0, food: [], copies: chosen, level: { lv: piece.lv, exp: piece.exp } }];
  });
  // The meal with the lowest planned level that can still rise. On a tie the earlier place wins:
  // of levels 3, 2 and 2 it is the second.
  const hungry = () =>
    meals
      .filter(({ level }) => canLevel(player, level))
      .reduce<Meal | undefined>(
        (low, meal) => (low && low.level.lv <= meal.level.lv ? low : meal),
        undefined,
      );
  const feed = (meal: Meal, exp: number) => {
    // The planned level is spread last so that it replaces the old one, and each feeding builds on
    // the one before.
    meal.level = levelAfter({ ...meal.piece, ...meal.level }, exp, district);
  };
  // One baby at a time, since each may change which level is lowest. The loop ends as soon as
  // nothing can rise, so a large surplus costs no time and stays with the company.
  for (let left = player.collection.GetCangPinBaby(); left > 0; left--) {
    const meal = hungry();
    if (!meal) break;
    meal.babies++;
    feed(meal, babyExp(1));
  }
  // Pieces that can be worn are never fed for levels, even when offered.
  for (const piece of offered.filter(({ star }) => star < WEARABLE)) {
    const meal = hungry();
    if (!meal) break;
    meal.food.push(piece);
    feed(meal, feedExp([piece]));
  }
  return meals.filter(({ babies, food, copies }) => babies + food.length + copies.length > 0);
}

const ASK = 0;

on('cangpin_fast', (player, { tutor_id, cl_index_list, type }) => {
  const offered = foodOf(player, cl_index_list);
  if (!tutorOf(player, tutor_id) || !offered) return;
  // Asking and doing both plan from the current state, so the same offer gives the same result as
  // long as nothing changes in between.
  const meals = planMeals(player, tutor_id, offered);
  const babies = meals.reduce((sum, meal) => sum + meal.babies, 0);
  const eaten = meals.flatMap(({ food, copies }) => [...food, ...copies]);
  const stageOf = ({ piece, copies }: Meal) => stageAfter(piece, copies.length);
  if (type === ASK) {
    const plan = {
      wear_list: meals.map((meal) => ({
        tutor_pos: meal.place,
        lv: meal.level.lv,
        jieji: stageOf(meal).stage,
      })),
      baby_num: babies,
      index_list: eaten.map(({ record }) => record),
    };
    player.tell(OPRATE_TUTOR, OPRATE_TUTOR_TUTOR_CP_FAST, JSON.stringify(plan));
    return;
  }
  // The plan hands out at most the babies that are there, so this cannot fall below zero.
  player.collection.SetCangPinBaby(player.collection.GetCangPinBaby() - babies);
  for (const { record } of eaten) consume(player, record);
  for (const meal of meals) {
    setLevel(player, meal.piece, meal.level);
    setStage(player, meal.piece, stageOf(meal));
  }
  grow(player, tutor_id, {});
});

/** What a grown company has: much of it twice, so that its pieces can rise. The first tutors wear something. */
export function collect(player: Player): void {
  const { collection, tutors } = player;
  const { tb_daoshi_cangpin, tb_daoshi } = TemplateStore.data;
  collection.SetCangPinBaby(300);
  // The baby has a row here too, but it is held as a number and needs no record.
  for (const { id, star_level } of tb_daoshi_cangpin)
    if (id !== BABY) for (let i = 0; i < (star_level < PRECIOUS ? 3 : 1); i++) addCollection(player, id);
  for (const { id, major_attr } of tb_daoshi.slice(0, 3)) {
    if (tutors.GetTutorId(id - 1) !== id) continue;
    const simple = piecesOf(player).find(
      (piece) =>
        isIdle(piece) && piece.star === WEARABLE && piece.row.tips === major_attr && piece.row.pos === 1,
    );
    if (!simple) continue;
    // A tutor with id 2 gets a piece of level 6. The level is set before putOn, so that the grow
    // in there already finds it.
    setLevel(player, simple, { lv: 4 + id, exp: 0 });
    putOn(player, id, 0, simple.record);
  }
}
