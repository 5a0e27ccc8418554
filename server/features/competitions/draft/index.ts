import { DRAFT } from '../../../../src/features/competitions/abilities';
import { OprateCode } from '../../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../../src/objects/player/PlayerData';
import { SharedDefs } from '../../../../src/objects/SharedDefs';
import { DAY, HOUR, midnight, now } from '../../../game/clock';
import { count } from '../../../game/deeds';
import { everyDay } from '../../../game/everyDay';
import { type Fighter, fight, forceOf } from '../../../game/fight';
import { follow } from '../../../game/follow';
import { found } from '../../../game/found';
import { countOf, give, pay } from '../../../game/goods';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { post } from '../../../game/post';
import { type Ranked, ranking } from '../../../game/rankings';
import { TemplateStore } from '../../../game/tables';
import { world } from '../../../game/world';
import { fightersOf, strongest } from '../contenders';
import {
  bestForce,
  defendersOf,
  drawRivals,
  highest,
  holderOf,
  LINEUP,
  PLACES,
  type Rival,
  readTeam,
  rivalAt,
  sideOf,
} from './ladder';

declare module '../../../game/Player' {
  interface Memory {
    /** Whom the player can challenge. */
    draftRivals: Rival[];
    /** When the places of a day were last rewarded. */
    draftRewarded: number;
  }
}

const { BIT_DRAFT_SHUAXIN: REFRESHED } = PlayerData;
const { OPRATE_DRAFT, OPRATE_DRAFT_SUCCESS, OPRATE_DRAFT_SUCCESS_FIVE, OPRATE_DRAFT_ERROR_OWNGUID } =
  OprateCode;
const FIVE = 5;
const RECORDS = 10;
const [ATTACK, DEFENCE] = [1, 2];
/** Seconds from midnight until the places of the day are rewarded, and nobody can challenge any more. */
const CLOSING = 23.5 * HOUR;
/** What a challenge brings, won or lost, as items. */
const awards = { won: [12, 20, 2, 500], lost: [12, 5, 2, 100] };

const config = () => TemplateStore.getConfigTempById(1)!;
const isClosed = () => now() > midnight() + CLOSING;

// Whom to challenge.

function offer(player: Player): void {
  player.memory.draftRivals = drawRivals(player);
  player.send('draft_query', JSON.stringify(player.memory.draftRivals));
}

on('draft_query', (player) => {
  const { draftRivals: known } = player.memory;
  const own = player.data.GetDraftRank();
  // Companies may be called otherwise by now, or have others to defend them.
  const rivals = known?.map(({ rank }) => rivalAt(player, rank));
  const isCurrent = rivals?.every(({ rank, own_guid }, i) => rank !== own && own_guid === known![i].own_guid);
  const isBeatable = rivals?.some(({ force }) => force < bestForce(player));
  if (!isCurrent || !isBeatable) return offer(player);
  player.memory.draftRivals = rivals;
  player.send('draft_query', JSON.stringify(rivals));
});

on('draft_shuaxin', (player) => {
  const { data } = player;
  if (data.GetPlayerBit(REFRESHED) && !pay(player, config().allstar_refresh_cost)) return;
  data.SetPlayerBit(REFRESHED, true);
  offer(player);
});

function keepTeam(player: Player, stars: string): void {
  player.data.SetDraftStarList(JSON.stringify(readTeam(player, stars)));
  player.data.SetDraftTutorList('[]');
}

on('draft_select_team', (player, { star_list }) => keepTeam(player, star_list));

// Challenges.

const chancesLeft = ({ data }: Player) =>
  config().allstar_draft_challenge_top +
  data.GetDraftFightBuyCount() * config().allstar_draft_challenge_reply -
  data.GetDraftFightCount();

/** How many challenges the player can still pay for. */
function affordable(player: Player): number {
  const [ticket, price] = config().jjc_itemcost;
  return Math.floor(countOf(player, ticket) / price) + Math.max(chancesLeft(player), 0);
}

function spend(player: Player): void {
  const { data } = player;
  count(player, 'challenging');
  if (!pay(player, config().jjc_itemcost)) data.SetDraftFightCount(data.GetDraftFightCount() + 1);
  data.SetDailyDraftFightCount(Math.min(data.GetDailyDraftFightCount() + 1, 255));
}

interface Record {
  time: number;
  type: number;
  result: number;
  target_name: string;
  old_rank: number;
  new_rank: number;
}

/** The oldest makes room. */
function remember({ data }: Player, record: Omit<Record, 'time'>): void {
  const places = Array.from({ length: RECORDS }, (_, i) => i);
  const timeOf = (place: number): number => JSON.parse(data.GetDraftRecord(place) || '{"time":0}').time;
  const oldest = places.reduce((best, place) => (timeOf(place) < timeOf(best) ? place : best));
  data.SetDraftRecord(oldest, JSON.stringify({ time: now(), ...record }));
}

function climb({ data }: Player, rank: number): void {
  data.SetDraftRank(rank);
  data.SetDraftHistoryRank(Math.min(data.GetDraftHistoryRank() || PLACES, rank));
}

/** A beaten company changes places with the winner; one who had none leaves it the next that is free. */
function lose(loser: Player, rank: number): void {
  let place = rank || loser.data.GetDraftRank() + 1;
  if (!rank) while (place <= PLACES && holderOf(loser, place)) place++;
  loser.data.SetDraftRank(place <= PLACES ? place : 0);
}

function challenge(player: Player, team: readonly Fighter[], rival: Rival) {
  const own = player.data.GetDraftRank();
  const record = fight(team, sideOf(player, rival));
  const isWon = record.result === 1;
  const isHigher = isWon && (own === 0 || rival.rank < own);
  const holder = world.others(player).find(({ id }) => `${id}` === rival.own_guid);
  if (holder) {
    // He may be away since the last day closed: that one is still his.
    rewardPlace(holder);
    const old_rank = holder.data.GetDraftRank();
    if (isHigher) lose(holder, own);
    remember(holder, {
      type: DEFENCE,
      result: Number(!isWon),
      target_name: player.data.GetName(),
      old_rank,
      new_rank: holder.data.GetDraftRank(),
    });
  }
  if (isHigher) climb(player, rival.rank);
  remember(player, {
    type: ATTACK,
    result: record.result,
    target_name: rival.own_name,
    old_rank: own || PLACES + 1,
    new_rank: player.data.GetDraftRank() || PLACES + 1,
  });
  record.award = isWon ? awards.won : awards.lost;
  give(player, record.award);
  // The client tells of a rise.
  return { ...record, rank: isHigher ? rival.rank : 0 };
}

on('draft_fight', (player, { rank, own_guid, star_list, count }) => {
  const { data, memory } = player;
  const rival = memory.draftRivals?.find((one) => one.rank === rank && one.own_guid === own_guid);
  const team = fightersOf(player, readTeam(player, star_list), DRAFT);
  const isQuick = count === FIVE;
  if ((count !== 1 && !isQuick) || team.length === 0 || isClosed() || affordable(player) < count) return;
  if (isQuick && data.GetCompanyLv() < config().qmxx_quick_open) return;
  // What the player wins now is his when he reads of it: others come before.
  if (Math.random() < SUFFERS) suffer(player);
  if (!rival || rank === data.GetDraftRank() || rivalAt(player, rank).own_guid !== own_guid) {
    player.tell(OPRATE_DRAFT, OPRATE_DRAFT_ERROR_OWNGUID);
    return;
  }
  // The first line-up defends his place from now on.
  if (!data.GetDraftTutorList()) keepTeam(player, star_list);
  const fights = Array.from({ length: count }, () => {
    spend(player);
    return challenge(player, team, rival);
  });
  if (isQuick) {
    const result = Number(fights.some((one) => one.result === 1));
    const award = fights.flatMap((one) => one.award);
    const told = { award, result, rank: Math.max(...fights.map((one) => one.rank)) };
    player.tell(OPRATE_DRAFT, OPRATE_DRAFT_SUCCESS_FIVE, JSON.stringify(told));
  } else player.tell(OPRATE_DRAFT, OPRATE_DRAFT_SUCCESS, JSON.stringify(fights[0]));
  // Whoever has been beaten is no higher goal any more.
  if (fights.some(({ result }) => result === 1)) offer(player);
});

/** How often one of the server's companies attacks first: afterwards it could take what he has just won. */
const SUFFERS = 0.15;

/** The attacker is in good or in bad form. */
export function suffer(player: Player, form = 0.6 + 0.6 * Math.random()): void {
  const own = player.data.GetDraftRank();
  const defenders = defendersOf(player);
  const below = own + 1 + Math.floor(Math.random() * 5);
  if (!own || below > PLACES || defenders.length === 0 || holderOf(player, below)) return;
  const attacker = rivalAt(player, below);
  const { result } = fight(defenders, sideOf(player, { ...attacker, force: attacker.force * form }));
  if (!result) player.data.SetDraftRank(below);
  remember(player, {
    type: DEFENCE,
    result,
    target_name: attacker.own_name,
    old_rank: own,
    new_rank: player.data.GetDraftRank(),
  });
}

on('draft_buy', (player) => {
  const { data } = player;
  // They end with the day.
  if (isClosed()) return;
  const bought = data.GetDraftFightBuyCount();
  const limit = TemplateStore.getVipTempById(data.GetVip())?.allstar_draft_buy_num ?? 0;
  const price = TemplateStore.getVip_buyTempById(bought + 1)?.buy_xuanxiu_cost;
  if (bought < limit && price && pay(player, price)) data.SetDraftFightBuyCount(bought + 1);
});

// The places, and what they bring.

const TOP = 100;

ranking(SharedDefs.RANK_TYPE_DRAFT, (player) => {
  const rank = highest(player, TOP).map((rival) => {
    const { own_guid, own_name, own_head, own_body, own_sex, rank: place, force } = rival;
    const one = { guid: own_guid, name: own_name, head: own_head, val: force };
    return { ...one, rank: place, force, body: own_body, sex: own_sex } as Ranked;
  });
  const force = forceOf(defendersOf(player));
  return { rank, my_rank: player.data.GetDraftRank(), my_val: force, force };
});

/** Whoever was not there when a day closed finds one letter. */
function rewardPlace(player: Player): void {
  const { data, memory } = player;
  const closed = midnight() + CLOSING - (isClosed() ? 0 : DAY);
  const isDue = memory.draftRewarded !== undefined && memory.draftRewarded < closed;
  memory.draftRewarded = closed;
  const rank = data.GetDraftRank();
  const row = isDue && TemplateStore.getAllstar_draft_rankTempById(rank);
  if (row) post(player, '全民选秀每日奖励', `您在全民选秀中排名第${rank}，这是您的奖励！`, row.daily_award);
}
follow(rewardPlace);

everyDay(({ data }) => {
  data.SetDraftFightCount(0);
  data.SetDraftFightBuyCount(0);
  data.SetDailyDraftFightCount(0);
  data.SetPlayerBit(REFRESHED, false);
});

const GROWN_RANK = 12;

found((player, isGrown) => {
  if (!isGrown) return;
  const { data } = player;
  data.SetDraftStarList(JSON.stringify(strongest(player, LINEUP)));
  data.SetDraftTutorList('[]');
  let rank = GROWN_RANK;
  while (holderOf(player, rank)) rank++;
  climb(player, rank);
  give(player, [config().jjc_itemcost[0], 5]);
  // Usually only the first one beats him.
  suffer(player, 5);
  suffer(player, 1);
});
