/*
 * Runs the market, in which a company sells its records stage by stage and has to beat a leader
 * between groups of stages. The daily task begins a new period when the old one is over; after
 * that, requests sell records or buy sales, fight the leader and take milestone rewards. The
 * progress is kept in the player's data, while memory holds the list last shown, the records
 * already used and the force by which leaders are measured. What is allowed at a moment depends on
 * the mode that marketOf works out from that data.
 */
import { itemIds } from '../../../content/tables/ids';
import { STORES } from '../../../src/features/competitions/abilities';
import {
  fillPrice,
  genreAdd,
  leaderReward,
  marketConfig,
  marketOf,
  milestoneReward,
  stageReward,
  targetOf,
} from '../../../src/features/competitions/draft/marketStages';
import { raised } from '../../../src/features/store/shelves';
import { midnight, now, WEEK } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { fight, forceOf } from '../../game/fight';
import { give, pay, showReward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { postChests } from '../../game/post';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { fightersOf, strongest, teamOf } from '../competitions/contenders';
import { rivals } from '../song_creation/lineups';

declare module '../../game/Player' {
  interface Memory {
    /** The records that have been offered for the current stage, and those that sell there already. */
    marketList: number[];
    /**
     * Filled by mark_hold_add and emptied with each new stage, so a record can sell again on the
     * next one.
     */
    marketUsed: number[];
    /** What the best artists could do when the period began: the leaders of the market are up to that. */
    marketForce: number;
  }
}

const [RECORDS, LEADER] = [0, 1];
const TEAM = 8;
/** The first leader has this part of the player's force, and each other one so much more. */
const [WEAKEST, STRONGER] = [0.6, 0.12];
const VERSATILE = 4;
const GENRES = 8;

const bestSale = (music: Player['music']): number =>
  Math.max(...TemplateStore.data.tb_changpian.map(({ id }) => music.GetMusicMaxSale(id - 1)));

/** What the milestones bring that the player has reached and not taken yet, by their numbers from 1 on. */
function milestonesOf({ data }: Player): Map<number, readonly number[]> {
  const period = data.GetMarkHoldQiShu();
  const times = TemplateStore.getSczl_timesawardTempById(period)?.times ?? [];
  const ids = times.map((_, i) => i + 1);
  // A milestone counts once its stage is behind the player: one at stage 5 waits from stage 6 on,
  // until its bit is set.
  const isWaiting = (id: number) =>
    times[id - 1] > 0 && times[id - 1] < data.GetMarkHoldId() && !data.GetMarkHoldAwardBit(id - 1);
  return new Map(ids.filter(isWaiting).map((id) => [id, milestoneReward(period, id)]));
}

/** A market that is as hard as the company sells well, with another genre and other artists in favour. */
function begin(player: Player): void {
  const { data, music, memory } = player;
  // The number of rows within reach is the level: with difficulties of 1000, 5000 and 20000, a
  // best sale of 6000 gives 2. Below the first row it is raised to 1.
  const level = TemplateStore.data.tb_sczl_hard.filter(
    ({ standard_difficulty }) => standard_difficulty <= bestSale(music),
  ).length;
  const week = Math.floor(now() / WEEK);
  data.SetMarkHoldQiShu(Math.max(level, 1));
  data.SetMarkHoldId(1);
  data.SetMarkHoldBoss(1);
  // Both favours follow the number of the week: in week 10 the genre is 1 + 10 % 8 = 3 and the
  // identity 1 + 10 % 4 = 3.
  data.SetMarkHoldQuFeng(1 + (week % GENRES));
  data.SetMarkHoldShenFen(1 + (week % VERSATILE));
  data.SetMarkHoldTime(midnight() + WEEK);
  data.SetMarkHoldSale(0);
  data.SetMarkHoldMoneyCount(0);
  for (let i = 0; i < 32; i++) data.SetMarkHoldAwardBit(i, false);
  // Both fields point to the same empty array, so new lists have to be assigned to them, not
  // pushed into them.
  memory.marketUsed = memory.marketList = [];
  memory.marketForce = forceOf(fightersOf(player, strongest(player, TEAM), STORES));
}

everyDay((player) => {
  // An end time of 0 counts as over too, so a company without a market gets its first one here.
  if (player.data.GetMarkHoldTime() > now()) return;
  // The letters go out before begin, which resets the stage and the bits that milestonesOf reads.
  postChests(player, '市场占领', [...milestonesOf(player).values()]);
  begin(player);
});

/** More has been sold. With the target the next stage begins. */
function sell(player: Player, sales: number): void {
  const { data, memory } = player;
  // The callers have checked that a stage is open, so there is a market here.
  const market = marketOf(data)!;
  const total = data.GetMarkHoldSale() + sales;
  if (total < targetOf(market.period, market.stage)) {
    data.SetMarkHoldSale(total);
    return;
  }
  // What exceeds the target is lost: 900 sold and 300 more at a target of 1000 begin the next
  // stage at 0, not at 200. One sale therefore ends at most one stage.
  const reward = stageReward(market.period, market.stage);
  data.SetMarkHoldId(market.stage + 1);
  data.SetMarkHoldSale(0);
  data.SetMarkHoldMoneyCount(0);
  memory.marketUsed = memory.marketList = [];
  reveal(player, reward);
}

function reveal(player: Player, reward: readonly number[]): void {
  give(player, reward);
  showReward(player, reward);
}

function listRecords({ music, memory }: Player): object[] {
  const records = TemplateStore.data.tb_changpian
    .filter(({ id }) => music.GetMusicMaxSale(id - 1) > 0 && !memory.marketUsed?.includes(id))
    .sort((one, other) => music.GetMusicMaxSale(other.id - 1) - music.GetMusicMaxSale(one.id - 1));
  // The order is remembered because mark_hold_add names a record by its place in this list.
  memory.marketList = records.map(({ id }) => id);
  return records.map(({ id, name, label }) => ({
    id,
    state: music.GetMusicMaxState(id - 1),
    sale: music.GetMusicMaxSale(id - 1),
    name,
    qufeng: label[0],
  }));
}

/** Who leads the market before the next group of stages. */
function leaderOf({ data, memory }: Player) {
  const fight = data.GetMarkHoldBoss();
  // With a marketForce of 1000 the first leader has 600 and the second about 720. Without any
  // force the leader gets 100.
  const force = Math.floor((memory.marketForce ?? 0) * (WEAKEST + STRONGER * (fight - 1))) || 100;
  return { star_list: teamOf(TEAM, data.GetMarkHoldQiShu(), fight), force };
}

on('mark_hold_query', (player, { type }) => {
  const isLeader = marketOf(player.data)?.mode === 'leader';
  // A leader is told only while one has to be beaten; otherwise the answer is empty text. A list
  // without records still goes out as a list.
  const answer = type === RECORDS ? listRecords(player) : type === LEADER && isLeader && leaderOf(player);
  player.send('mark_hold_query', type, answer ? JSON.stringify(answer) : '');
});

on('mark_hold_add', (player, { index }) => {
  const { data, memory, music } = player;
  // The index counts from 1 in the list of the last query. That list keeps its order after a sale,
  // so the check for used records below is what stops a second one.
  const record = memory.marketList?.[index - 1];
  if (!record || marketOf(data)?.mode !== 'stage' || memory.marketUsed?.includes(record)) return;
  memory.marketUsed = [...(memory.marketUsed ?? []), record];
  const genre = TemplateStore.getChangpianTempById(record)?.label[0] ?? 0;
  sell(player, raised(music.GetMusicMaxSale(record - 1), genreAdd(data, genre)));
});

on('mark_hold_money', (player) => {
  const { data } = player;
  const market = marketOf(data);
  const { add, add_times } = marketConfig()!;
  if (market?.mode !== 'stage' || data.GetMarkHoldMoneyCount() >= add_times) return;
  const target = targetOf(market.period, market.stage);
  // Payment comes last of the checks, so a refused request costs nothing.
  if (!pay(player, [itemIds.banknote, fillPrice(target)])) return;
  data.SetMarkHoldMoneyCount(data.GetMarkHoldMoneyCount() + 1);
  // With an add of 20, a target of 1000 brings 200 sales.
  sell(player, Math.floor((target * add) / 100));
});

on('mark_hold_fight', (player, { star_list }) => {
  const { data } = player;
  const market = marketOf(data);
  // Doubles and empty places are dropped before the team is cut to eight.
  const team = [...new Set(readIds(star_list).filter((id) => id > 0))].slice(0, TEAM);
  if (market?.mode !== 'leader' || team.length === 0) return;
  const row = TemplateStore.getSczl_identityaddTempById(data.GetMarkHoldShenFen());
  const mine = fightersOf(player, team, STORES, (id) => {
    const identity = TemplateStore.getArtistTempById(id)?.identity;
    // Versatile artists get the bonus whichever identity is in favour, provided there is a row for
    // it.
    return row && (identity === VERSATILE || identity === row.identity) ? row.identity_percentage : 0;
  });
  const { force, star_list: artists } = leaderOf(player);
  const record = fight(mine, rivals(force, artists));
  // After a defeat nothing is stored, so the player may try the same leader again.
  if (record.result === 1) {
    record.award = [...leaderReward(market.period, market.leader)];
    give(player, record.award);
    data.SetMarkHoldBoss(market.leader + 1);
  }
  player.send('mark_hold_fight', star_list, JSON.stringify(record));
});

on('mark_hold_award', (player, { id }) => {
  const reward = milestonesOf(player).get(id);
  if (!reward) return;
  // With the bit set, milestonesOf leaves this one out, and asking again brings nothing.
  player.data.SetMarkHoldAwardBit(id - 1, true);
  reveal(player, reward);
});
