/*
 * Tests the rules that turn a line-up into attributes, targets and grades, on small tables made
 * for this purpose. `song` and `artist` build table rows, `star` and `stage` build the line-up
 * from them, and `company` answers what would otherwise be asked of the player. Each case changes
 * one or two of these, so that its expected numbers can be worked out by hand from the tables.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { enterGame } from '../../../testing/enterGame';
import { StarData } from '../../artists/StarData';
import { type RecordStageSlot, stageOf } from '../data/RecordStageSlot';
import type { Company } from './Company';
import {
  getDCAllAttr,
  getLockPosState,
  getMusicAttr,
  getRecordAttrTarget,
  getScoreIDByScore,
  isArriveAttrTarget,
} from './formulas';
import { StarEffectCalculator as Effects } from './StarEffectCalculator';

/**
 * `rest` comes last and replaces the defaults: a plain artist is good at genre 5, has type 1 and
 * brings neither skills nor outfits.
 */
const artist = (id: number, rest: object = {}) => ({
  id,
  name: `${id}`,
  best: [5],
  style: 1,
  attr_type: [0, 4],
  physical: 100,
  skill: [],
  clothe: [],
  npc_attribute: [10, 20, 30, 40, 50],
  ...rest,
});
const song = (id: number, rest: object = {}) => ({
  id,
  quality: 2,
  label: [5],
  attr: [0, 4, 0, 3],
  star_number: 2,
  star_pos: [0, 0],
  position_style: [5, 1],
  only_stars: 0,
  only_stars_val: 0,
  is_boom: 0,
  ...rest,
});
/**
 * Many results below are worked out from these numbers, so a change here moves several tests at
 * once.
 */
const tables = {
  tb_changpian: [
    song(1),
    song(2, { only_stars: 2, only_stars_val: 30 }),
    song(3, { attr: [2, 2, 3, 1, 3, 2] }),
  ],
  tb_artist: [
    artist(1),
    artist(2, { skill: [1, 2, 3, 4], clothe: [1, 2] }),
    artist(3, { style: 4, best: [1, 6] }),
    artist(4, { style: 2, best: [2, 5] }),
  ],
  tb_artist_skill: [
    { id: 1, skill_type: 2, extra: [5], skill_add: [7, 9] },
    { id: 2, skill_type: 3, extra: [5], skill_add: [10, 20] },
    { id: 3, skill_type: 4, skill_add: [100, 200] },
    { id: 4, skill_type: 5, skill_add: [5, 6] },
  ],
  tb_clothe: [
    { id: 1, skill: 4 },
    { id: 2, skill: 8 },
  ],
  tb_album: [{ id: 1, contain_record: [1, 2], zhuanshu_add: [3, 6] }],
  tb_style_add: [
    { id: 1, type: 0, num: 2, eff_type: 1, effect: 1 },
    { id: 2, type: 1, num: 2, eff_type: 3, effect: 8 },
    { id: 3, type: 3, num: 1, eff_type: 6, effect: 1 },
  ],
  tb_record_genre: [1, 2, 3, 4, 5, 6].map((id) => ({
    id,
    restrain: [(id % 6) + 1],
    qufeng_add: 10,
    qufeng_sub: 5,
  })),
  tb_event: [
    { id: 1, type: 1, effect: 20 },
    { id: 2, type: 2, effect: 5 },
    { id: 3, type: 3, effect: 50 },
  ],
  tb_lz_config: [{ id: 1, condition_physical: [0, 50, 60, 100, 100, 120], gold_target: 80 }],
  tb_lz2_guochang: [
    {
      id: 1,
      shuxing_ability: [1, 2, 100, 80],
      record_base_score: [0, 260, 480, 900, 1700, 3000],
      record_gold_score: [0, 500, 1000, 2000, 3000, 4000],
    },
  ],
  tb_model_max: [
    { id: 1, model_1: 6, model_2: 6, model_3: 4 },
    { id: 2, model_1: 5, model_2: 5, model_3: 5 },
  ],
};

/**
 * Everything is switched off or zero, and a case spreads its own values over it. Functions that
 * fall back on `ownCompany` need it passed in, or they would ask the player.
 */
const company: Company = {
  scale: 1,
  hasTypes: false,
  hasPlaceGenres: false,
  hasCounters: false,
  hasEnergy: false,
  events: [],
  charted: [],
  groups: [],
  albumLevel: () => 0,
  ownsOutfit: () => false,
  titleOf: () => 0,
  policyAdd: () => 0,
};

function star(id: number, rest: Partial<StarData> = {}): StarData {
  // `StarData` is made with a position counted from 0, while ids count from 1.
  const made = new StarData(id - 1);
  made.starId = id;
  return Object.assign(made, { attrTianFu: 100, attrYiShu: 50, attrCaihua: 40, energy: 80, ...rest });
}

/**
 * Seats the artists in order. Places without an artist in the list stay as `stageOf` made them,
 * and there must not be more artists than places.
 */
function stage(record: number, stars: readonly (StarData | null)[], isGold = false): RecordStageSlot[] {
  const slots = stageOf(record, isGold);
  stars.forEach((one, i) => {
    slots[i].star = one;
  });
  return slots;
}
const row = (id: number) => TemplateStore.getChangpianTempById(id)!;
/**
 * Two decimals hide the noise of products such as 40 × 1.44.
 */
const round = (values: readonly number[]) => values.map((value) => Math.round(100 * value) / 100);

enterGame(tables);

// The five numbers are sums by attribute, with talent at 0, art at 3 and gift at 4. Good news
// gives 100 × 1.2 = 120, and the news of type 3 adds nothing to it; a tired artist shows 50 %.
// With the bond, 1000 counts as 10 %: 100 × 1.05 + 100 × 1.1 = 215. The lead has his third skill
// at level 2 and his fourth at level 1: 100 × 1.05 + 200 = 305. Of the policies only kind 2 may
// count, hence the 99 for the others.
test.each<[string, number, StarData[], Partial<Company>, number[]]>([
  // Two attributes for each place: talent and gift for the first, talent and art for the second.
  ['nothing else', 1, [star(1), star(1)], {}, [200, 0, 0, 50, 40]],
  [
    'good news',
    1,
    [star(1)],
    {
      events: [
        { id: 1, star_id: 1 },
        { id: 3, star_id: 1 },
      ] as any,
    },
    [120, 0, 0, 0, 48],
  ],
  ['a tired artist', 1, [star(1, { energy: 0 })], { hasEnergy: true }, [50, 0, 0, 0, 20]],
  ['a policy', 1, [star(1)], { policyAdd: (kind) => (kind === 2 ? 10 : 99) }, [110, 0, 0, 0, 44]],
  // Of four artists in two groups only those of one stand here; without a group of his own, half of the bond counts.
  [
    'a bond',
    1,
    [star(1), star(3, { teamId: 2 })],
    {
      groups: [
        { id: 2, members: [1, 3], bond: 1000 },
        { id: 4, members: [1, 4], bond: 9 },
      ],
    },
    [215, 0, 0, 55, 42],
  ],
  // 100 × 1.1 + 7 with skills of the first level; a locked one that helps the lead counts like the first level, too.
  ['skills', 1, [star(2, { starSpellLv: [1, 1, 0, 0] })], {}, [117, 0, 0, 0, 44]],
  [
    'the skills of the lead',
    1,
    [star(2, { starForce: 9, starSpellLv: [0, 0, 2, 1] })],
    {},
    [305, 0, 0, 0, 42],
  ],
  // 30 % for his own song, 6 % for its album, 8 % for an outfit.
  [
    'an own song',
    2,
    [star(2, { starSpellLv: [] })],
    { albumLevel: () => 2, ownsOutfit: (outfit) => outfit === 2 },
    [144, 0, 0, 0, 57.6],
  ],
])('what a line-up brings to a song: %s', (_, record, stars, more, expected) => {
  const slots = stage(record, stars);
  expect(round(getMusicAttr(row(record), slots, { ...company, ...more }))).toEqual(expected);
  // What the places hold must add up to the same total as the attributes.
  const forces = slots.reduce((sum, { force }) => sum + force, 0);
  expect(forces).toBeCloseTo(expected.reduce((sum, value) => sum + value));
});

// The places of the gold stage have genres 5 and 1. Each artist is good at his own, which brings
// 10. Afterwards the third artist stands on genre 5 as well: he gains nothing there and loses 5.
test('the genre of a place suits some, and is countered by others, as far as the game has such things', () => {
  const slots = stage(1, [star(2), star(3)], true);
  const effect = (more: Partial<Company>) =>
    slots.map((slot, i) => Effects.getMusicStyleEffect(slot.star!, slots, i, { ...company, ...more }));
  expect(effect({})).toEqual([0, 0]);
  expect(effect({ hasPlaceGenres: true })).toEqual([10, 10]);
  // The third artist is good at genre 1, and at 6, which genre 5 counters.
  slots[0].star = star(3);
  expect(effect({ hasPlaceGenres: true, hasCounters: true })).toEqual([-5, 10]);
  // Without gold a place has no genre.
  expect(stage(1, [star(2)])[0].posStyle).toBe(0);
});

test('artists of every type count for each, and bonuses come as soon as there are enough', () => {
  const slots = stage(1, [star(2), star(3)]);
  // One good at the genre; two of the first type and one more for it, one of the second, one of the third.
  expect(Effects.getStarTypeCountArr(slots)).toEqual([1, 3, 1, 1]);
  // Three of type 1 are more than the two that the bonus of 8 asks for. The same line-up brings
  // nothing while the company has no types.
  expect(Effects.getAllStarEffect(slots, { ...company, hasTypes: true })).toBe(8);
  expect(Effects.getAllStarEffect(slots, company)).toBe(0);
  // Both artists are good at genre 5, which meets the row that switches counters off.
  expect(Effects.getStarTypeEffect(1, stage(1, [star(2), star(4)]), { ...company, hasTypes: true })).toBe(1);
});

test('a song of an album wants two attributes, and more of them for gold', () => {
  // Attribute 2 occurs three times in song 3 and attribute 3 twice: 3 × 100 = 300 and 2 × 80 =
  // 160. Gold asks for 80 % more, so song 1 needs 200 × 1.8 = 360 and 80 × 1.8 = 144.
  expect(getRecordAttrTarget(row(3), false, company)).toEqual([2, 300, 3, 160]);
  expect(getRecordAttrTarget(row(1), true, company)).toEqual([0, 360, 3, 144]);
  const strong = stage(1, [star(1), star(1, { attrYiShu: 80 })]);
  // The line-up brings exactly 200 and 80, so reaching the target is enough. With an art of 50
  // instead of 80 it falls short.
  expect(isArriveAttrTarget(row(1), strong, false, company)).toBe(true);
  expect(isArriveAttrTarget(row(1), stage(1, [star(1), star(1)]), false, company)).toBe(false);
  expect(isArriveAttrTarget(row(3), strong, false, company)).toBe(false);
});

// The grade is the place, from 1, of the last threshold that the score reaches: 259 stays at 1,
// 260 gives 2. `tb_model_max` then sets a limit, which is why a huge score ends at 4 in mode 2 and
// at 5 with gold.
test.each<[score: number, isGold: boolean, mode: 0 | 1 | 2, grade: number]>([
  [0, false, 0, 1],
  [259, false, 0, 1],
  [260, false, 0, 2],
  [3000, false, 0, 6],
  [1e9, false, 2, 4],
  [1000, true, 0, 3],
  [1e9, true, 0, 5],
])('a score of %s (gold %s, mode %s) sells like grade %s', (score, isGold, mode, grade) => {
  expect(getScoreIDByScore(score, isGold, mode, company)).toBe(grade);
});

test('news about a line-up add up', () => {
  // The events themselves carry an effect of 0, so the numbers must come from `tb_event`: 20 - 5 +
  // 0 = 15, as type 3 concerns no artist.
  const events = [1, 2, 3].map((id) => ({ id, star_id: id, des_id: 0, effect: 0, style: 0 }));
  expect([
    getDCAllAttr([1, 2, 3], { ...company, events }),
    getDCAllAttr([2], { ...company, events }),
  ]).toEqual([15, -5]);
});

test('a closed place opens when enough of the others are good at its genre, and is then shown once', () => {
  const slots = stage(1, [star(2), null]);
  expect(getLockPosState(slots)).toEqual([]);
  const [, closed] = slots;
  closed.isNeedLock = true;
  // Conditions come in threes: the genre, how many are good at it, and how many are needed. The
  // first one still counts 0 of 1, so the check leaves the place closed.
  closed.openCondition = [5, 0, 1, 6, 0, 0];
  closed.checkLockState();
  expect([closed.isOpen, getLockPosState(slots)]).toEqual([false, [5, 1, 1, 6, 0, 0]]);
  // The new count of 1 is handed back, and `changeLockArr` names the condition that changed, by
  // its position.
  closed.openCondition = getLockPosState(slots);
  expect(closed.changeLockArr).toEqual([0]);
  closed.checkLockState();
  // A second check must neither close the place again nor reset `isPlayLock`.
  closed.checkLockState();
  expect([closed.isOpen, closed.isPlayLock]).toEqual([true, true]);
});
