/*
 * Runs the weekly contest in which guilds sell their players' records. A sale goes from the
 * player's list through the theme bonus into sell, which adds it to the member, the week's total
 * and the progress towards the current goal; reached goals are then claimed one at a time. Guilds
 * with players store their totals, while those of the others are worked out from ability and time.
 * When a new week is noticed, followGuild ranks the guilds, sends rewards and unopened chests, and
 * only then clears the week.
 */
import { itemIds } from '../../../content/tables/ids';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PolicyKind } from '../../../src/objects/company/policyKinds';
import { JituanMainData } from '../../../src/objects/guild/JituanMainData';
import { DAY, MINUTE, midnight, now, WEEK } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { followGuild, type Guild } from '../../game/Guild';
import { give } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { post, postChests } from '../../game/post';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { policyAdd } from '../recording/company';
import { guildsOf } from './companies';
import { buildingOf, membersOf, placeOf } from './members';

const {
  OPRATE_JITUAN,
  OPRATE_JITUAN_PVE_LZ_REWARD,
  OPRATE_JITUAN_PVE_LV_REWARD,
  OPRATE_JITUAN_PVE_LZ_FAILURE,
} = OprateCode;
const { JT_BUILD_TYPE_RECORD } = JituanMainData;
/** The first Monday of 1970. */
const MONDAY = 4 * DAY;
/**
 * Written to the world by announce and read back by goals, which picks the rows of this
 * difficulty.
 */
const DIFFICULTY = 1;
/** The daily tasks of guilds count sales under this number. */
const TASK = 1;
const LOGGED = 30;
/** What a guild that nobody plays sells a day, for all that its members can do. */
const DAILY = 12;
/** So many members have sold something before the first player does. */
const EARLY = 4;
/**
 * Marks the rows of the rank table that award uses.
 */
const GUILDS = 2;

interface Sale {
  readonly name: string;
  readonly num: number;
  readonly time: number;
}

declare module '../../game/Guild' {
  interface GuildMemory {
    /** The week of its sales, and the last of them. */
    salesWeek: number;
    sales: Sale[];
  }
}

declare module '../../game/Player' {
  interface Memory {
    /** Songs whose records the guild has bought today. */
    soldToGuild: number[];
  }
}

/**
 * Seconds from local time to UTC, negative east of Greenwich: UTC+8 gives -28800. Subtracting it
 * turns a time into local time, so that weeks change at local midnight.
 */
const offset = (): number => new Date().getTimezoneOffset() * MINUTE;
/**
 * Counts weeks from that Monday: local day 4 gives 0, day 10 still 0 and day 11 gives 1.
 */
const weekAt = (time: number): number => Math.floor((time - offset() - MONDAY) / WEEK);

function announce(): void {
  const { global } = world;
  // Themes count from 1 and change daily: with 7 of them, day 20000 leaves 1 and gives theme 2.
  // Rounding absorbs a midnight that is some hours off a whole UTC day.
  const theme = 1 + (Math.round(midnight() / DAY) % TemplateStore.data.tb_jt_pve_title.length);
  if (global.GetJiTuanPveGenre() !== theme) global.SetJiTuanPveGenre(theme);
  if (global.GetJiTuanPveDifficulty() !== DIFFICULTY) global.SetJiTuanPveDifficulty(DIFFICULTY);
}
// Sets the theme on loading, before a player's new day does so.
announce();

// Calling announce for several players does no harm, as it writes only what differs.
everyDay((player) => {
  announce();
  player.data.SetJtPveCount(0);
  player.memory.soldToGuild = [];
});

// The guilds.

const isPlayed = ({ players }: Guild): boolean => players.size > 0;

/** What a guild has sold this week. Those whom nobody plays sell all the time. */
function totalOf(guild: Guild, time = now()): number {
  const { data } = guild;
  if (isPlayed(guild)) return data.GetPveTotalExp();
  // Seconds since Monday, local time. With an ability of 100, half a day gives 100 * 12 / 2 = 600.
  const passed = time - offset() - MONDAY - weekAt(time) * WEEK;
  return Math.round((data.GetTotalAbility() * DAILY * passed) / DAY);
}

/**
 * Best first. The time matters only for guilds without players, whose totals grow with it.
 */
const ranked = (sid: number, time?: number): Guild[] =>
  guildsOf(sid).sort((a, b) => totalOf(b, time) - totalOf(a, time));

function award({ players }: Guild, place: number): void {
  // Both ends of the range belong to it, and places count from 1. A place outside all ranges gets
  // no letter.
  const row = TemplateStore.data.tb_jt_pve_rank.find(
    ({ type, rank: [first, last] }) => type === GUILDS && first <= place && place <= last,
  );
  if (!row) return;
  const text = `您的商会在上期的唱片销售战中获得第${place}名，请查收奖励！`;
  for (const player of players) post(player, '唱片销售战奖励', text, [...row.award, ...row.award1]);
}

/**
 * Sends what was reached but not opened: with 2 taken and 3 reached, the slice holds just the
 * third reward. It must run before the counters are cleared.
 */
function sendChests(guild: Guild): void {
  const rewards = goals().map(({ target_reward }) => target_reward);
  for (const player of guild.players) {
    const taken = guild.data.GetMemberPveJinDuReward(placeOf(guild, `${player.id}`));
    postChests(player, '唱片销售战', rewards.slice(taken, guild.data.GetPveJinDu()));
  }
}

/** On Mondays the guilds are rewarded, and all goals begin anew. */
followGuild(({ sid, memory: { salesWeek } }) => {
  const week = weekAt(now());
  // A guild seen for the first time has no week yet, so it also passes through the steps below and
  // gets its first sales.
  if (salesWeek === week) return;
  // The last second of the week before. Ranked by the present time, guilds without players would
  // have hardly any sales on a Monday.
  const end = offset() + MONDAY + week * WEEK - 1;
  // The order is settled before the loop clears totals, so resetting one guild does not move the
  // next.
  for (const [i, guild] of ranked(sid, end).entries()) {
    const { data, memory } = guild;
    // Skips a guild that has begun this week already, but it still holds its place in the ranking.
    if (memory.salesWeek === week) continue;
    if (data.GetPveTotalExp() > 0) award(guild, i + 1);
    sendChests(guild);
    memory.salesWeek = week;
    memory.sales = [];
    data.SetPveExp(0);
    data.SetPveTotalExp(0);
    data.SetPveJinDu(0);
    for (const member of membersOf(guild)) {
      data.SetMemberPveJinDuReward(member, 0);
      data.SetMemberPveSale(member, 0);
    }
    // Comes after the clearing, or these sales would be lost.
    if (isPlayed(guild)) for (let i = 0; i < EARLY; i++) joinIn(guild);
  }
});

const goals = () =>
  TemplateStore.data.tb_jt_pve.filter(({ hard }) => hard === world.global.GetJiTuanPveDifficulty());
/** What the guild has to sell now; once all is done, the last goal again. */
const goalOf = ({ data }: Guild) => goals()[data.GetPveJinDu()] ?? goals()[goals().length - 1];

function sell(guild: Guild, member: number, num: number): void {
  const { data, memory } = guild;
  const name = data.GetMemberName(member);
  // Newest first; the oldest drop out beyond the limit.
  memory.sales = [{ name, num, time: now() }, ...(memory.sales ?? [])].slice(0, LOGGED);
  data.SetMemberPveSale(member, data.GetMemberPveSale(member) + num);
  data.SetPveTotalExp(data.GetPveTotalExp() + num);
  let sales = data.GetPveExp() + num;
  // One sale can reach several goals. With targets 100 and 200, progress 50 and a sale of 300, 350
  // becomes 250, then 50, and two goals are done. The bound on the count is needed because goalOf
  // repeats the last goal, which would otherwise be reached again.
  while (data.GetPveJinDu() < goals().length && sales >= goalOf(guild).target) {
    // Subtract first: raising the count changes what goalOf returns.
    sales -= goalOf(guild).target;
    data.SetPveJinDu(data.GetPveJinDu() + 1);
  }
  data.SetPveExp(sales);
}

/** Whenever a player sells, one of those whom the server plays does, too. */
function joinIn(guild: Guild): void {
  const { data, memory } = guild;
  const mates = membersOf(guild).filter((member) => data.GetMemberGuid(member).startsWith('robot'));
  // The length of the log chooses the mate: 5 sales and 3 mates give index 2. Math.max avoids a
  // remainder by 0, so a guild without such members finds nobody and sells nothing.
  const mate = mates[(memory.sales?.length ?? 0) % Math.max(mates.length, 1)];
  if (mate !== undefined) sell(guild, mate, 60 * data.GetMemberAbility(mate));
}

// The players.

const soldBy = ({ memory }: Player): number[] => memory.soldToGuild ?? [];

/**
 * Records that have sold, are not yet sold to the guild today, best first. Listing and selling
 * both use it, so an unlisted record cannot be sold.
 */
function recordsOf(player: Player) {
  const { music } = player;
  return TemplateStore.data.tb_changpian
    .filter(({ id }) => music.GetMusicId(id - 1) === id && music.GetMusicMaxSale(id - 1) > 0)
    .filter(({ id }) => !soldBy(player).includes(id))
    .map(({ id, name }) => ({
      code_id: id,
      id,
      name,
      sale: music.GetMusicMaxSale(id - 1),
      state: music.GetMusicMaxState(id - 1),
    }))
    .sort((a, b) => b.sale - a.sale);
}

on('jituan_pve_record_list', (player) =>
  player.send('jituan_pve_record_list', JSON.stringify(player.guild ? recordsOf(player) : [])),
);

on('jituan_pve_record', (player, { code_id }) => {
  const { guild, data, memory, id } = player;
  const record = recordsOf(player).find((one) => one.code_id === code_id);
  const isLeft = data.GetJtPveCount() < TemplateStore.getJt_configTempById(1)!.pve_count;
  if (!guild || !record || !isLeft) {
    player.tell(OPRATE_JITUAN, OPRATE_JITUAN_PVE_LZ_FAILURE);
    return;
  }
  const theme = TemplateStore.getJt_pve_titleTempById(world.global.GetJiTuanPveGenre())!;
  const [genre] = TemplateStore.getChangpianTempById(record.id)!.label;
  const bonus = theme.song_id[0] === genre ? theme.add : 0;
  // A sale of 1001 with a bonus of 20 gives 1201.2, cut to 1201.
  const exp = Math.floor((record.sale * (100 + bonus)) / 100);
  // Both are read before sell, which may move on to another goal.
  const [old_exp, { target }] = [guild.data.GetPveExp(), goalOf(guild)];
  data.SetJtPveCount(data.GetJtPveCount() + 1);
  data.SetJtDailyTaskVal(TASK, data.GetJtDailyTaskVal(TASK) + 1);
  memory.soldToGuild = [...soldBy(player), record.id];
  sell(guild, placeOf(guild, `${id}`), exp);
  // A percentage: with state 2 and 110 in all, the player gets 66 contribution and 1100 coins.
  const more =
    100 + (buildingOf(guild, JT_BUILD_TYPE_RECORD)?.val ?? 0) + policyAdd(player, PolicyKind.GUILD_SALES);
  const reward = [
    ...[itemIds.contribution, Math.floor((30 * record.state * more) / 100)],
    ...[itemIds.coin, Math.floor((500 * record.state * more) / 100)],
    ...[itemIds.disk, 1],
  ];
  give(player, reward);
  const sale = { reward, old_exp, target, exp, level_reward: [] };
  player.tell(OPRATE_JITUAN, OPRATE_JITUAN_PVE_LZ_REWARD, JSON.stringify(sale));
  joinIn(guild);
});

on('jituan_pve_reward', (player) => {
  const { guild, id } = player;
  const member = guild ? placeOf(guild, `${id}`) : -1;
  if (!guild || member < 0) return;
  // The number of chests taken is also the index of the next one, so they open in order, one per
  // request.
  const taken = guild.data.GetMemberPveJinDuReward(member);
  const goal = goals()[taken];
  if (!goal || taken >= guild.data.GetPveJinDu()) return;
  guild.data.SetMemberPveJinDuReward(member, taken + 1);
  give(player, goal.target_reward);
  player.tell(OPRATE_JITUAN, OPRATE_JITUAN_PVE_LV_REWARD, JSON.stringify(goal.target_reward));
});

on('jituan_pve_log', (player, { id }) =>
  player.send('jituan_pve_log', id, JSON.stringify(player.guild?.memory.sales ?? [])),
);

on('jituan_pve_ranks', (player) => {
  const guilds = ranked(player.sid).map((guild) => ({
    guid: guild.guid,
    name: guild.data.GetName(),
    icon: guild.data.GetIconId(),
    total_exp: totalOf(guild),
  }));
  // Guilds that have sold nothing are left out.
  player.send('jituan_pve_ranks', JSON.stringify(guilds.filter(({ total_exp }) => total_exp > 0)));
});
