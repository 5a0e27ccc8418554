/*
 * Runs the auditions of the world competition. A player gets a list of six rivals, kept in memory,
 * and sets a team; a challenge then fights one of them, moves scores, writes records and gives a
 * reward. Scores feed the ranking, where companies of the server stand among robots whose scores
 * are computed and not stored. The best score opens target awards, and the number of fights in a
 * week opens boxes. Handlers register themselves on import, and the daily one resets the counts.
 */
import { itemIds } from '../../../../content/tables/ids';
import { OprateCode } from '../../../../src/net/protocol/OprateCode';
import { SharedDefs } from '../../../../src/objects/SharedDefs';
import { HOUR, midnight, now } from '../../../game/clock';
import { everyDay } from '../../../game/everyDay';
import { fight } from '../../../game/fight';
import { give, pay, showReward } from '../../../game/goods';
import { pick } from '../../../game/luck';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { postChests } from '../../../game/post';
import { byAge } from '../../../game/rankings';
import { readIds } from '../../../game/readList';
import { TemplateStore } from '../../../game/tables';
import { world } from '../../../game/world';
import { chance } from '../award/day';
import { seatsOf } from '../contenders';
import { type Company, companyOf, defendersOf, LINEUP, robotCompany, strengthOf } from './company';
import { type Season, seasonAt } from './season';

declare module '../../../game/Player' {
  interface Memory {
    /** Whom the player can challenge in the auditions, with their scores. */
    auditionRivals: Rival[];
  }
}

/**
 * The score is a copy from when the rival was drawn or last refreshed. For a robot it is the only
 * one there is.
 */
interface Rival extends Company {
  score: number;
}

const { WORLD_DRAFT_STATE_AUDITIONS: AUDITIONS } = SharedDefs;
const { OPRATE_WORLD_DRAFT, OPRATE_WORLD_DRAFT_NOT_TARGET } = OprateCode;
/** Seconds from midnight until nobody can challenge any more on that day. */
const CLOSING = 23.5 * HOUR;
/**
 * Rivals use this seed as it stands, while the ranking adds the season's number to it.
 */
const SEED = 23;
/** What the winner gains, and the loser loses. */
const [GAIN, LOSS] = [20, 10];
/**
 * Item ids and amounts take turns in these lists: a win gives 20 draft coins and 800 coins, a
 * defeat 6 draft coins.
 */
const awards = { won: [itemIds.worldDraftCoin, 20, itemIds.coin, 800], lost: [itemIds.worldDraftCoin, 6] };
const NEW_LIST = 2;
const RECORDS = 10;
const [ATTACK, DEFENCE] = [1, 2];

const config = () => TemplateStore.getPvpconfigTempById(1)!;
/**
 * Both must hold: the season is in its auditions, and it is before half past eleven at night.
 * Fights and purchases ask this; looking at the list does not.
 */
const isOpen = () => seasonAt(now()).stage === AUDITIONS && now() < midnight() + CLOSING;

/** What a company has in a season. Whoever has not been there since still has the score of an older one. */
export const scoreIn = ({ data, memory }: Player, season: number): number =>
  (memory.worldSeason?.number ?? season) === season ? data.GetWorldDraftRank() : 0;

// Whom to challenge.

/** How able they are beside the player, and by how much their scores differ from his. */
const offers = [
  [0.7, -20],
  [0.85, -10],
  [0.95, 0],
  [1.05, 20],
  [1.15, 40],
  [1.3, 60],
] as const;

/**
 * Makes a robot for one offer. A player with strength 1000 and score 10 who gets the offer [0.7,
 * -20] meets one of strength about 700, whose score is 0 because scores do not go below it.
 */
function newRival(player: Player, [strength, lead]: (typeof offers)[number]): Rival {
  const place = Math.floor(Math.random() * 5000);
  return {
    ...robotCompany(SEED, place, strengthOf(player) * strength),
    score: Math.max(player.data.GetWorldDraftRank() + lead, 0),
  };
}

/** One of them is a company of the player's own server, if there is one that takes part. */
function drawRivals(player: Player): Rival[] {
  const { number } = seasonAt(now());
  // A score left from an older season counts as 0 here, so companies that have not been back since
  // are not drawn.
  const neighbours = world.others(player).filter((one) => scoreIn(one, number) > 0);
  const neighbour = pick(neighbours);
  const drawn = offers.map((offer) => newRival(player, offer));
  // The neighbour takes the place of the third offer as he is, however strong he may be.
  if (neighbour) drawn[2] = asRival(neighbour);
  return drawn;
}

const asRival = (company: Player): Rival => ({
  ...companyOf(company),
  score: scoreIn(company, seasonAt(now()).number),
});

/** Companies of the player's server have a life of their own. */
function refresh(player: Player, rivals: readonly Rival[]): Rival[] {
  // Matches by guid, which is text, while the id of a player is a number. A robot finds no match
  // and stays as it was, with any score that it has gained; a company gets its present team and
  // score.
  const others = world.others(player);
  return rivals.map((rival) => {
    const company = others.find(({ id }) => `${id}` === rival.guid);
    return company ? asRival(company) : rival;
  });
}

on('world_draft_select', (player, { type }) => {
  const { memory } = player;
  // Asking for a new list drops the old one. Any other type keeps it, unless it is empty, as on
  // the first visit.
  const known = type === NEW_LIST ? [] : refresh(player, memory.auditionRivals ?? []);
  memory.auditionRivals = known.length > 0 ? known : drawRivals(player);
  // The client gets the score under the name rank, and of each artist just the id and the stars;
  // the full fighters stay in memory for the fight.
  const list = memory.auditionRivals.map(({ team, score, ...rival }) => ({
    ...rival,
    rank: score,
    star_list: team.map(({ id, stars }) => ({ id, stars })),
  }));
  player.send('world_draft_select', type, JSON.stringify(list));
});

on('world_draft_team', (player, { team_info }) => {
  // Once this text is stored, takesPart holds for the company, and defendersOf sends these artists
  // both when it challenges and when it is challenged.
  const team = seatsOf(player, readIds(team_info), LINEUP);
  player.data.SetWorldDraftTeamInfo(JSON.stringify(team));
});

// The ranking.

/** Companies of other servers; their scores grow as the auditions go on. */
const ROBOTS = 150;
const BEST = 600;

interface Standing extends Pick<Company, 'guid' | 'name' | 'body'> {
  readonly rank: number;
}

export function standings(
  player: Player,
  { number, progress }: Pick<Season, 'number' | 'progress'> = seasonAt(now()),
): Standing[] {
  const robots = Array.from({ length: ROBOTS }, (_, i) => {
    // Strength 0 will do, since only the guid, the name and the body are used.
    const { guid, name, body } = robotCompany(SEED + number, i, 0);
    // Falls with the square of the place, so a few robots lead and many trail. With chance and
    // progress both at 0.5, the first has 600 * 0.95 * 0.5 = 285, cut to 280, and the one at 80
    // has 71.25, cut to 70. The last ones are cut to 0 and drop out below.
    const share = (1 - i / (ROBOTS + 10)) ** 2 * (0.9 + 0.1 * chance(number, i));
    return { guid, name, body, rank: 10 * Math.floor((BEST * share * progress) / 10) };
  });
  const companies = [player, ...world.others(player)].map((company) => {
    const { id, data } = company;
    return { guid: `${id}`, name: data.GetName(), body: data.GetHeadId(), rank: scoreIn(company, number) };
  });
  return [...companies, ...robots]
    .filter(({ rank }) => rank > 0)
    .sort((one, other) => other.rank - one.rank || byAge(one, other));
}

/** 0 for whoever has no score. */
export const placeOf = (player: Player, season?: Pick<Season, 'number' | 'progress'>): number =>
  standings(player, season).findIndex(({ guid }) => guid === `${player.id}`) + 1;

// Challenges.

const chancesLeft = ({ data }: Player) =>
  config().times + data.GetWorldDraftBuyCount() * config().givenumeber - data.GetWorldDraftFightCount();

/**
 * Stops at 0, so a loss of 10 at score 0 changes nothing. The best score only rises here, and
 * targetsOf goes by that one: a later defeat takes no award away.
 */
function score({ data }: Player, change: number): void {
  const score = Math.max(data.GetWorldDraftRank() + change, 0);
  data.SetWorldDraftRank(score);
  data.SetWorldDraftMaxRank(Math.max(data.GetWorldDraftMaxRank(), score));
}

/**
 * In this module the name hides TypeScript's built-in Record. The rank fields hold scores and the
 * top fields hold places in the ranking, where 0 means not in it.
 */
interface Record {
  fight_type: number;
  result: number;
  target_name: string;
  old_rank: number;
  new_rank: number;
  old_top: number;
  new_top: number;
}

/** The newest comes first; the oldest makes room. */
function remember({ data }: Player, record: Record): void {
  // Runs from the last slot down, so that each record is copied before it is overwritten. The
  // other way round, the newest would fill every slot.
  for (let place = RECORDS - 1; place > 0; place--)
    data.SetWorldDraftFightInfo(place, data.GetWorldDraftFightInfo(place - 1));
  data.SetWorldDraftFightInfo(0, JSON.stringify({ time: now(), ...record }));
}

/** A fight changes scores; whoever it happens to reads of it later. */
function rescore(
  player: Player,
  change: number,
  record: Pick<Record, 'fight_type' | 'result' | 'target_name'>,
) {
  // Must be read before the score changes, because placeOf works the ranking out anew from the
  // scores as they stand.
  const [old_rank, old_top] = [player.data.GetWorldDraftRank(), placeOf(player)];
  score(player, change);
  const told = { old_rank, old_top, new_rank: player.data.GetWorldDraftRank(), new_top: placeOf(player) };
  remember(player, { ...record, ...told });
  return told;
}

on('world_draft_fight', (player, { pos }) => {
  const { data, memory } = player;
  const team = readIds(data.GetWorldDraftTeamInfo());
  const isReady = team.length === LINEUP && team.every((id) => id > 0);
  if (!isOpen() || !isReady || chancesLeft(player) <= 0) return;
  // Companies of the server may have changed their team or score since the list was sent, so the
  // fight uses what they have now.
  memory.auditionRivals = refresh(player, memory.auditionRivals ?? []);
  // Positions count from 1. An empty list or a position outside it ends in the message below,
  // before a chance is used up.
  const rival = memory.auditionRivals[pos - 1];
  if (!rival) {
    player.tell(OPRATE_WORLD_DRAFT, OPRATE_WORLD_DRAFT_NOT_TARGET);
    return;
  }
  // A chance is spent whether the fight is won or lost. The count of the week grows too, and it
  // decides which boxes can be opened.
  data.SetWorldDraftFightCount(data.GetWorldDraftFightCount() + 1);
  data.SetWorldDraftWeekFightCount(data.GetWorldDraftWeekFightCount() + 1);
  // Undefined for a robot, which has no data of its own to change.
  const holder = world.others(player).find(({ id }) => `${id}` === rival.guid);
  const { fightData, result } = fight(defendersOf(player), rival.team);
  const isWon = result === 1;
  const own = rescore(player, isWon ? GAIN : -LOSS, { fight_type: ATTACK, result, target_name: rival.name });
  // The one who is challenged moves by 10 either way, not by the 20 that a winning challenger
  // gains. His result is the reverse of the player's.
  if (holder)
    rescore(holder, isWon ? -LOSS : LOSS, {
      fight_type: DEFENCE,
      result: Number(!isWon),
      target_name: data.GetName(),
    });
  // The same change for the copy in the list. It is kept after a defeat; after a win a new robot
  // from the offer of that position takes the place, even where a neighbour stood.
  const target = Math.max(rival.score + (isWon ? -LOSS : LOSS), 0);
  const reward = isWon ? awards.won : awards.lost;
  give(player, reward);
  // Put together before the list is updated, since target_old_rank reads the score that a defeat
  // overwrites below.
  const told = {
    result,
    my_old_rank: own.old_rank,
    my_new_rank: own.new_rank,
    target_old_rank: rival.score,
    target_new_rank: target,
    old_top: own.old_top,
    new_top: own.new_top,
    reward,
    fightData: {
      ...fightData,
      my_info: { ...fightData.my_info, name: data.GetName(), head: data.GetHead() },
      target_info: { ...fightData.target_info, guid: rival.guid, name: rival.name, head: rival.head },
    },
  };
  // Nobody is beaten twice.
  if (isWon) memory.auditionRivals[pos - 1] = newRival(player, offers[(pos - 1) % offers.length]);
  else rival.score = target;
  player.send('world_draft_fight', pos, JSON.stringify(told));
});

on('world_draft_buy', (player) => {
  const { data } = player;
  const { buy_times, buy_cost } = config();
  const bought = data.GetWorldDraftBuyCount();
  // Each purchase of the day has its own price; past the end of the list the last price stays.
  // Payment is the last condition below, so nothing is charged when the auditions are closed or
  // the limit is reached.
  const price = buy_cost[bought] ?? buy_cost.at(-1)!;
  // They end with the day.
  if (isOpen() && bought < buy_times && pay(player, [itemIds.diamond, price]))
    data.SetWorldDraftBuyCount(bought + 1);
});

// What is to be had for it.

function award(player: Player, reward: readonly number[]): void {
  give(player, reward);
  showReward(player, reward);
}

/** The boxes of the week that the player has reached and not opened yet. */
const boxesOf = ({ data }: Player) =>
  TemplateStore.data.tb_timesaward.filter(
    ({ id, times }) => !data.GetWorldDraftBoxBit(id - 1) && data.GetWorldDraftWeekFightCount() >= times,
  );

on('world_draft_box', (player, { id }) => {
  // The search covers only boxes that are reached and unopened, so a repeated request finds
  // nothing. Ids count from 1 and bits from 0.
  const row = boxesOf(player).find((one) => one.id === id);
  if (!row) return;
  player.data.SetWorldDraftBoxBit(id - 1, true);
  award(player, row.award);
});

/** What the best score of the season brings and the player has not taken yet. */
export const targetsOf = ({ data }: Player) =>
  TemplateStore.data.tb_targetaward.filter(
    ({ id, target }) => !data.GetWorldDraftAwardBit(id - 1) && data.GetWorldDraftMaxRank() >= target,
  );

on('world_draft_award', (player, { id }) => {
  const row = targetsOf(player).find((one) => one.id === id);
  if (!row) return;
  player.data.SetWorldDraftAwardBit(id - 1, true);
  award(player, row.award);
});

everyDay((player, isNewWeek) => {
  const { data } = player;
  data.SetWorldDraftFightCount(0);
  data.SetWorldDraftBuyCount(0);
  if (!isNewWeek) return;
  // Boxes reached but not opened are sent by post. This has to come before the count and the bits
  // are reset, as boxesOf reads both and would find none with the count at 0.
  postChests(
    player,
    '世界选秀',
    boxesOf(player).map((box) => box.award),
  );
  data.SetWorldDraftWeekFightCount(0);
  for (const { id } of TemplateStore.data.tb_timesaward) data.SetWorldDraftBoxBit(id - 1, false);
});
