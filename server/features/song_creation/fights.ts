import { readObject } from '../../../src/core/readJson';
import { ROB_TICKET, robLimit, SLOTS, settings } from '../../../src/features/song_creation/creationRules';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { HOUR, now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { fight } from '../../game/fight';
import { found } from '../../game/found';
import { countOf, give, pay, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { robot } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { type Lineup, lineupOf, rivals, someArtists } from './lineups';
import { type Creation, creationAt, missingFragments } from './slots';

declare module '../../game/Player' {
  interface Memory {
    /** Whom the player can rob, and of what. */
    robTargets: { type: number; id: number; pos: number; list: Target[] };
  }
}

interface Target {
  own_vip: number;
  own_name: string;
  force: number;
  star_list: { id: number }[];
}

const { OPRATE_GQCZ, OPRATE_GQCZ_FIGHT, OPRATE_GQCZ_FIGHT_FIVE, OPRATE_GQCZ_AUTO_FIGHT } = OprateCode;
const FIVE = 5;
/**
 * How strong others are, measured by the player, and how often they have the fragment with them. The best chance is
 * with the strongest, who is beaten on a good day only; the last is easy.
 */
const chances = [
  { strength: 1.1, find: 0.7 },
  { strength: 0.96, find: 0.65 },
  { strength: 0.8, find: 0.6 },
  { strength: 0.6, find: 0.55 },
];
/** Against a company without a lineup anybody can fight. */
const LEAST = 100;
/** By how much each of them is stronger or weaker than that. */
const FORM = 0.15;
const ONE_KEY_FIND = 0.7;
const RECORDS = 15;
/** Those who can be met. */
const COMPANIES = 1000;

const fragmentOf = ({ fragments }: Creation, pos: number): number | undefined => fragments[2 * pos];

/** Takes one of the robberies of the day, or a ticket once they are used up. */
function spendRob(player: Player, withTickets = true): boolean {
  const { data } = player;
  const used = data.GetCurGqczFightCount();
  if (used >= robLimit(data.GetGqczFightBuyCount())) return withTickets && pay(player, [ROB_TICKET, 1]);
  data.SetCurGqczFightCount(used + 1);
  return true;
}

const battle = ({ fighters, support }: Lineup, force: number, artists: readonly { id: number }[]) =>
  fight(fighters, rivals(force, artists), support);

on('gqcz_query_target', (player, { type, id, pos }) => {
  const { force } = lineupOf(player);
  const company = Math.floor(Math.random() * COMPANIES);
  const list = chances.map(({ strength }, i) => ({
    own_vip: 1 + Math.floor(Math.random() * 8),
    own_name: robot(company, i).name,
    force: Math.max(Math.floor(force * strength * (1 - FORM + 2 * FORM * Math.random())), LEAST),
    star_list: someArtists(),
  }));
  player.memory.robTargets = { type, id, pos, list };
  player.send('gqcz_query_target', type, id, pos, JSON.stringify(list));
});

on('gqcz_fight', (player, { index, count, pos, target_index }) => {
  const { robTargets } = player.memory;
  const creation = creationAt(player, index);
  const target = robTargets?.list[target_index];
  const item = creation && fragmentOf(creation, pos);
  const lineup = lineupOf(player);
  const isAsked =
    robTargets?.id === creation?.id && robTargets?.type === creation?.type && robTargets?.pos === pos;
  if (!item || !target || !isAsked || lineup.fighters.length === 0) return;
  if (Math.random() < SUFFERS) suffer(player);
  const rob = () => {
    const record = battle(lineup, target.force, target.star_list);
    if (record.result && Math.random() < chances[target_index].find) record.award = [item, 1];
    give(player, record.award);
    return record;
  };
  if (count === 1 && spendRob(player)) player.tell(OPRATE_GQCZ, OPRATE_GQCZ_FIGHT, JSON.stringify(rob()));
  else if (count === FIVE && target_index > 0 && player.data.GetJieQu() >= settings()!.open_1) {
    const told: Record<string, unknown> = {};
    for (let i = 1; i <= FIVE && spendRob(player); i++) {
      const { result, award } = rob();
      told[`result${i}`] = result;
      told[`award${i}`] = award;
    }
    if (told.result1 !== undefined) player.tell(OPRATE_GQCZ, OPRATE_GQCZ_FIGHT_FIVE, JSON.stringify(told));
  }
});

/** Robs for all that a place still lacks, as long as there are robberies left. */
on('gqcz_auto_make', (player, { index }) => {
  const creation = creationAt(player, index);
  if (!creation || lineupOf(player).force === 0) return;
  const won = new Map<number, number>();
  for (;;) {
    const [missing] = missingFragments(player, creation);
    if (missing === undefined || !spendRob(player)) break;
    const item = fragmentOf(creation, missing)!;
    if (Math.random() >= ONE_KEY_FIND) continue;
    give(player, [item, 1]);
    won.set(item, (won.get(item) ?? 0) + 1);
  }
  player.tell(OPRATE_GQCZ, OPRATE_GQCZ_AUTO_FIGHT, JSON.stringify([...won].flat()));
});

// What others take.

/** How often somebody comes before the player robs himself: later he could take what has just been won. */
const SUFFERS = 0.2;

const itemsOf = ({ fragments }: Creation): number[] => fragments.filter((_, i) => i % 2 === 0);

/** Somebody robs a fragment. What a protected place needs is safe. */
export function suffer(player: Player): void {
  const { data } = player;
  const creations = Array.from({ length: SLOTS }, (_, place) => creationAt(player, place) ?? []).flat();
  const safe = creations
    .filter(({ place }) => place < SLOTS - 1 && data.GetGqczChangPianTime(place) > now())
    .flatMap(itemsOf);
  const item = creations.flatMap(itemsOf).find((one) => !safe.includes(one) && countOf(player, one) > 0);
  if (item && pay(player, [item, 1])) remember(player, item);
}

/** Of the lineup, or of the best whom the company could send. */
function usualForce(player: Player): number {
  const forces = TemplateStore.data.tb_artist.map(({ id }) => player.stars.GetStarForce(id - 1));
  const best = forces.sort((a, b) => b - a).slice(0, 5);
  return lineupOf(player).force || best.reduce((sum, force) => sum + force, 0);
}

function remember(player: Player, item: number): void {
  const { data } = player;
  const free = Array.from({ length: RECORDS }, (_, i) => i).find((i) => !data.GetGqczRecord(i));
  const thief = robot(Math.floor(Math.random() * COMPANIES), Math.floor(Math.random() * RECORDS));
  const loss = {
    item_id: item,
    item_count: 1,
    own_head: encodeURIComponent(`ui/q_head/${thief.head}.jpg`),
    own_vip: 1 + Math.floor(Math.random() * 8),
    own_name: thief.name,
    force: Math.max(Math.floor(usualForce(player) * (0.7 + 0.5 * Math.random())), LEAST),
  };
  data.SetGqczRecord(free ?? RECORDS - 1, JSON.stringify(loss));
}

/** The fragment comes back with a victory. Tickets do not help here. */
on('gqcz_fuchou', (player, { index }) => {
  const { data } = player;
  const loss = index < RECORDS ? readObject(data.GetGqczRecord(index)) : undefined;
  const lineup = lineupOf(player);
  if (!loss || lineup.fighters.length === 0 || !spendRob(player, false)) return;
  const record = battle(lineup, loss.force, someArtists());
  if (record.result) {
    record.award = [loss.item_id, loss.item_count];
    give(player, record.award);
    data.SetGqczRecord(index, '');
  }
  player.tell(OPRATE_GQCZ, OPRATE_GQCZ_FIGHT, JSON.stringify(record));
});

on('gqcz_baohu', (player, { index, type }) => {
  const { protect_time, protect_cost } = settings()!;
  const hours = protect_time[type - 1];
  // The last place has no room for the time.
  if (!hours || index >= SLOTS - 1 || !creationAt(player, index)) return;
  if (!pay(player, protect_cost.slice(2 * (type - 1), 2 * type))) return;
  const start = Math.max(player.data.GetGqczChangPianTime(index), now());
  player.data.SetGqczChangPianTime(index, start + HOUR * hours);
});

/** Everything of a designer is there. */
on('gqcz_award', (player, { id }) => {
  const { data, music } = player;
  const designer = TemplateStore.getDesignerTempById(id);
  const isFull = designer?.changpian_show.every((song) => music.GetMusicId(song - 1) === song);
  if (!designer || !isFull || data.GetGqczBit(id)) return;
  data.SetGqczBit(id, true);
  reward(player, designer.reward);
});

everyDay((player) => {
  player.data.SetCurGqczFightCount(0);
  player.data.SetGqczFightBuyCount(0);
});

found((player, isGrown) => {
  if (!isGrown) return;
  give(player, [ROB_TICKET, 5]);
  for (const item of TemplateStore.getGqcz_boxTempById(1)!.pos_info.filter((_, i) => i % 2 === 0))
    remember(player, item);
});
