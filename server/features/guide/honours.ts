/*
 * Counts what a company has reached and pays the rewards for achievements and honours. After
 * changes, `follow` writes the counted values into the player's data, and the claims compare these
 * with the targets of the tables. Sales and force are the exception for achievements: they are
 * worked out only when one is claimed. Each claim sets a bit before it gives anything, so a reward
 * is paid once. Achievements also bring experience, which opens rewards of its own.
 */
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { artistsOf } from '../../game/artists';
import { timesDone } from '../../game/deeds';
import { piecesOf } from '../../game/equipment';
import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { give } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { ownsSong } from '../recording/ownSongs';
import { piecesOf as collectionsOf, type Piece } from '../tutors/wearing';

/** What `achievement_award` claims. */
const Award = { ONE: 0, LEVEL: 1, ALL: 2 } as const;
/**
 * Ids up to 160 have their bit in the first field, later ones in the second: 160 is bit 159 of the
 * first, 161 is bit 0 of the second.
 */
const FIRST_FIELD = 160;
const { OPRATE_ACHIEVEMENT } = OprateCode;

type Count = (player: Player) => number;

const artists: Count = (player) => artistsOf(player).length;
/**
 * Goes through the whole table of artists, hired or not. Ids begin at 1 and places at 0, hence `id
 * - 1`.
 */
const sumOfArtists =
  (value: (player: Player, place: number) => number): Count =>
  (player) =>
    TemplateStore.data.tb_artist.reduce((sum, { id }) => sum + value(player, id - 1), 0);
/**
 * A tutor counts only if his place holds his own id. With a value of 1 for each, the sum is the
 * number of tutors.
 */
const sumOfTutors =
  (value: (player: Player, place: number) => number): Count =>
  (player) =>
    TemplateStore.data.tb_daoshi.reduce(
      (sum, { id }) => sum + (player.tutors.GetTutorId(id - 1) === id ? value(player, id - 1) : 0),
      0,
    );
/**
 * Types begin at 1 and levels are stored from 0, so department 3 is read at place 2.
 */
const department =
  (type: number): Count =>
  ({ data }) =>
    data.GetbuildLv(type - 1);

/** What is counted for achievements, by category. The client counts sales and force itself. */
const categories: Readonly<Record<number, (player: Player, collections: readonly Piece[]) => number>> = {
  1: ({ data }) => data.GetJieQu(),
  2: artists,
  3: ({ data }) => data.GetTotalRecord(),
  6: ({ stores }) => stores.GetStorePveId(),
  8: sumOfArtists(({ stars }, place) => stars.GetStarLv(place)),
  9: sumOfArtists(({ stars }, place) => stars.GetStarStars(place)),
  10: (player) => piecesOf(player).reduce((sum, { level }) => sum + level, 0),
  11: (player) => piecesOf(player).reduce((sum, { grade }) => sum + grade, 0),
  12: sumOfTutors(() => 1),
  13: sumOfTutors(({ tutors }, place) => tutors.GetTutorLv(place)),
  14: sumOfTutors(({ tutors }, place) => tutors.GetTutorStudyLevel(place)),
  15: (_, collections) => collections.reduce((sum, { lv }) => sum + lv, 0),
  16: (_, collections) => collections.reduce((sum, { stage }) => sum + stage, 0),
  17: (player) => TemplateStore.data.tb_changpian.filter(({ id }) => ownsSong(player, id)).length,
  18: department(1),
  19: department(3),
  20: department(4),
  21: department(2),
  22: ({ staff }) => TemplateStore.data.tb_staff.filter(({ id }) => staff.GetStaffId(id - 1) > 0).length,
  23: (player) => timesDone(player, 'performing'),
  24: (player) => timesDone(player, 'covering'),
  25: (player) => timesDone(player, 'travelling'),
  26: (player) => timesDone(player, 'challenging'),
  27: (player) => timesDone(player, 'contending'),
  28: (player) => timesDone(player, 'festival'),
  29: (player) => timesDone(player, 'charting'),
  // One less than the id and never below 0: ids 0 and 1 both count as 0, id 5 as 4.
  30: ({ data }) => Math.max(data.GetAosId() - 1, 0),
  31: (player) => timesDone(player, 'debuting'),
  32: (player) => timesDone(player, 'touring'),
  33: (player) => timesDone(player, 'hyping'),
  34: ({ data }) => data.GetSwbTotalCount(),
};
const totals: Readonly<Record<number, Count>> = {
  // The best sale of a single record. The leading 0 keeps the maximum at 0 even for an empty list,
  // where it would be minus infinity.
  4: ({ music }) =>
    Math.max(0, ...TemplateStore.data.tb_changpian.map(({ id }) => music.GetMusicTotalSale(id - 1))),
  5: ({ data }) => data.GetTotalSale(),
  7: ({ data }) => data.GetForce(),
};

/** What is counted for honours, by kind. */
const honours: Readonly<Record<number, Count>> = {
  1: ({ data }) => data.GetTotalRecord(),
  2: artists,
  3: ({ data }) => data.GetTotalSale(),
  4: ({ data }) => data.GetAppraisalFirstCount(),
  5: ({ stores }) => stores.GetStorePveId(),
  6: (player) => timesDone(player, 'gifting'),
};

found(({ data }, isGrown) => {
  // Value 0 goes up by one each day. No category has the number 0, so the counting below leaves it
  // alone.
  data.SetAchievementVal(0, isGrown ? 39 : 0);
  data.SetAchievementExp(isGrown ? 260 : 0);
});

everyDay(({ data }) => data.SetAchievementVal(0, data.GetAchievementVal(0) + 1));

/** What had been written to a company when its achievements were last counted. */
const counted = new WeakMap<Player, number>();

follow((player) => {
  const { data, objects } = player;
  // What others do is no achievement, and counting takes its time.
  if (counted.get(player) === objects.written) return;
  // Read once: there is room for a thousand.
  const collections = collectionsOf(player);
  for (const [category, count] of Object.entries(categories)) {
    const value = Math.floor(count(player, collections));
    // Writes only what has changed. The keys of an object come as text, so they are turned back
    // into numbers.
    if (data.GetAchievementVal(Number(category)) !== value) data.SetAchievementVal(Number(category), value);
  }
  for (const [kind, count] of Object.entries(honours)) {
    const value = Math.floor(count(player));
    if (data.GetShowTimeVal(Number(kind)) !== value) data.SetShowTimeVal(Number(kind), value);
  }
  // Noted after the loops, so that the values written here do not cause another count by
  // themselves.
  counted.set(player, objects.written);
});

function isClaimed({ data }: Player, id: number): boolean {
  return id <= FIRST_FIELD
    ? data.GetAchievementBit(id - 1)
    : data.GetAchievementBitMore(id - 1 - FIRST_FIELD);
}

/** Claims an achievement and returns its reward, empty if there is nothing to claim. */
function claim(player: Player, id: number): number[] {
  const { data } = player;
  const row = TemplateStore.getAchievement_taskTempById(id);
  if (!row || isClaimed(player, id)) return [];
  // Types in `totals` are worked out now, the others read from what was stored. A total of 0 stays
  // 0, because `??` falls through only when there is no such type.
  const value = totals[row.type]?.(player) ?? data.GetAchievementVal(row.type);
  if (value < row.target) return [];
  if (id <= FIRST_FIELD) data.SetAchievementBit(id - 1, true);
  else data.SetAchievementBitMore(id - 1 - FIRST_FIELD, true);
  // This experience is what the level rewards of `achievement_award` are measured by.
  data.SetAchievementExp(data.GetAchievementExp() + row.add_exp);
  give(player, row.reward);
  return row.reward;
}

/**
 * Works like `claim`, but reads only stored values, and brings no experience. An empty list means
 * that nothing was claimed.
 */
function claimHonour(player: Player, id: number): number[] {
  const { data } = player;
  const row = TemplateStore.getGuanghuiTempById(id);
  if (!row || data.GetShowTimeBit(id - 1) || data.GetShowTimeVal(row.type) < row.target) return [];
  data.SetShowTimeBit(id - 1, true);
  give(player, row.reward);
  return row.reward;
}

on('achievement_award', (player, { type, id }) => {
  const { data } = player;
  const tell = (reason: number, answer: object) =>
    player.tell(OPRATE_ACHIEVEMENT, reason, JSON.stringify(answer));
  if (type === Award.ONE) {
    const reward = claim(player, id);
    if (reward.length > 0) tell(OprateCode.OPRATE_ACHIEVEMENT_SUCCESS, reward);
  } else if (type === Award.LEVEL) {
    const level = TemplateStore.getAchievement_targetTempById(id);
    // Experience is not used up. With 260 points each level with a target up to 260 can be
    // claimed, once each because of its bit.
    if (!level || data.GetAchievementExpBit(id - 1) || data.GetAchievementExp() < level.target) return;
    data.SetAchievementExpBit(id - 1, true);
    give(player, level.reward);
    tell(OprateCode.OPRATE_ACHIEVEMENT_SUCCESS, level.reward);
  } else if (type === Award.ALL) {
    // Tries each row; those that are claimed already or not reached add nothing. Level rewards are
    // not part of this and need their own request.
    const achievements = TemplateStore.data.tb_achievement_task.flatMap((row) => claim(player, row.id));
    const claimed = TemplateStore.data.tb_guanghui
      .map((row) => ({ id: row.id, reward: claimHonour(player, row.id) }))
      .filter(({ reward }) => reward.length > 0);
    // Joins the rewards end to end: [5, 1] and [7, 2] become [5, 1, 7, 2]. The ids of the honours
    // go along, so the client knows which were claimed.
    const reward = [...achievements, ...claimed.flatMap((honour) => honour.reward)];
    if (reward.length > 0)
      tell(OprateCode.OPRATE_ACHIEVEMENT_ALL_AWARD_SUCCESS, {
        id: claimed.map((honour) => honour.id),
        reward,
      });
  }
});

on('show_time_award', (player, { id }) => {
  const reward = claimHonour(player, id);
  if (reward.length === 0) return;
  const answer = JSON.stringify({ id, reward });
  player.tell(OPRATE_ACHIEVEMENT, OprateCode.OPRATE_ACHIEVEMENT_SHOW_TIME_SUCCESS, answer);
});
