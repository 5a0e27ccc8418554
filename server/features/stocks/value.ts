import { ClientData } from '../../../src/core/platform/ClientData';
import {
  canRise,
  canTake,
  effectOf,
  gainOf,
  levelOf,
  worthOfAward,
  worthOfScale,
} from '../../../src/features/stocks/value/levels';
import { servers } from '../../adapter/sessions';
import { now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { entryOf, rankAmong, robots } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';

declare module '../../game/Player' {
  interface Memory {
    /** How many records the company had made when the day began. */
    recordsAtDawn: number;
  }
}

/** The rows of `tb_shangshi_word`; some things can be said in several ways. */
const Word = {
  HIT: [1, 7, 8],
  GOOD: [2, 9, 10],
  FLOP: [3, 11, 12],
  AWARD: [4, 13],
  SCALE: [5],
  QUIET: [6, 14],
  LISTED: [15],
  ROSE: [16],
  FELL: [17],
};
const NOTES = 20;
/** What a record does to the value by how it sells, in percent of the level's base. */
const byState = [0, -60, 40, 100, 150, 200, 300];
const HIT = 4;
/** What a day without a record costs, in percent of the level's base. */
const QUIET = -40;
const FIRST_VALUE = 10_000;
const RANKED_FROM = 2;
const RIVALS = 60;
const RICHEST = 520_000;
const LESS = 0.93;
/** What a listed level adds to. */
const [RECORDS, FANS] = [1, 6];
const ranks = ['', '三十二强', '十六强', '八强', '四强', '第三名', '第二名', '第一名'];

const nameOf = (server: number): string => servers.find(({ sid }) => sid === server)?.show_name ?? '';

/** Whether the company has entered the market after its listing. */
const isTraded = ({ data, clientData }: Player): boolean =>
  data.GetListedId() > 0 && clientData.GetUInt32(ClientData.CLIENTDATA_ZJH_STATE) === 1;

/** The player reads later what has changed the value. */
function note({ data }: Player, words: readonly number[], change: number, cause = ''): void {
  const word = words[Math.floor(words.length * Math.random())];
  const place = data.GetListedInfoIndex();
  const text = [word, data.GetListedId(), data.GetListedValue(), change, now(), cause.replaceAll('|', '')];
  data.SetListedInfo(place, text.join('|'));
  data.SetListedInfoIndex((place + 1) % NOTES);
}

function setValue(player: Player, value: number): void {
  const { data } = player;
  data.SetListedValue(value);
  // What the company owns is worth something, too.
  data.SetListedValuation(value + data.GetForce());
  data.SetListedRank(data.GetListedId() < RANKED_FROM ? 0 : rankingOf(player).my_rank);
}

/** Changes the market value as far as the level allows; a company that loses too much falls to the one below. */
function change(player: Player, base: number, words: readonly number[], cause?: string): number {
  const { data } = player;
  const level = isTraded(player) && levelOf(data);
  if (!level) return 0;
  const value = data.GetListedValue();
  const difference = base > 0 ? gainOf(data, base) : Math.max(Math.round(base), -value);
  if (difference === 0) return 0;
  setValue(player, value + difference);
  note(player, words, difference, cause);
  if (data.GetListedValue() < level.limit[0] && level.id > 1) setLevel(player, level.id - 1, Word.FELL);
  return difference;
}

function setLevel(player: Player, level: number, words: readonly number[]): void {
  player.data.SetListedId(level);
  setValue(player, player.data.GetListedValue());
  note(player, words, 0, levelOf(player.data)?.name);
}

/** The company has rung the bell. */
export function enterMarket(player: Player): void {
  player.data.SetListedId(1);
  setValue(player, FIRST_VALUE);
  drawLuck(player);
  note(player, Word.LISTED, 0);
}

/** What a record has done to the company's value, if it has one. */
export function valueRecord(player: Player, { name, state }: { name: string; state: number }): object {
  const base = ((levelOf(player.data)?.basis_gelaimei ?? 0) * byState[state]) / 100;
  const word = state >= HIT ? Word.HIT : base > 0 ? Word.GOOD : Word.FLOP;
  const listed_diff = change(player, base, word, name);
  return listed_diff ? { listed_val: player.data.GetListedValue(), listed_diff } : {};
}

/** The award show and a larger scale make investors curious. */
export function valueAward(player: Player, rank: number): void {
  change(player, worthOfAward(player.data, rank), Word.AWARD, ranks[rank]);
}
export function valueScale(player: Player): void {
  const scale = TemplateStore.getQiyeTempById(player.data.GetCompanyScale())?.name;
  change(player, worthOfScale(player.data), Word.SCALE, scale);
}

/** What the level adds to the money that records bring, and to the core fans of journeys, as fractions. */
export const recordBonus = ({ data }: Player): number => effectOf(data.GetListedId(), RECORDS) / 100;
export const fansBonus = ({ data }: Player): number => effectOf(data.GetListedId(), FANS) / 100;

const drawLuck = ({ data }: Player) => data.SetListedRandom(1, 80 + Math.floor(41 * Math.random()));

everyDay((player) => {
  const { data, memory } = player;
  const made = data.GetTotalRecord();
  drawLuck(player);
  if (memory.recordsAtDawn === made)
    change(player, ((levelOf(data)?.basis_gelaimei ?? 0) * QUIET) / 100, Word.QUIET);
  memory.recordsAtDawn = made;
});

found(({ config, sid }) => config.SetServerName(0, nameOf(sid)));

/** The listed companies, from the second level on. */
function rankingOf(player: Player) {
  const rivals = robots(11, RIVALS, (i) => Math.round(RICHEST * LESS ** i));
  return rankAmong(player, rivals, (one) =>
    entryOf(one, one.data.GetListedId() < RANKED_FROM ? 0 : one.data.GetListedValue()),
  );
}

on('listed_rank', (player) => {
  const { rank, my_rank } = rankingOf(player);
  player.data.SetListedRank(my_rank);
  player.update();
  player.send('listed_rank', JSON.stringify({ ranks: rank, sids: [player.sid, nameOf(player.sid)] }));
});

on('listed_reward', (player, { id }) => {
  const { data } = player;
  const row = TemplateStore.getShangshi_rewardTempById(id);
  if (!row || row.guban !== data.GetListedId() || !isTraded(player) || !canTake(data, row)) return;
  data.SetListedRewardFlag(id, true);
  reward(player, row.reward);
});

on('listed_up', (player) => {
  if (isTraded(player) && canRise(player.data)) setLevel(player, player.data.GetListedId() + 1, Word.ROSE);
});
