/*
 * Runs a game that a company can play for points once a day, and ranks companies by their best
 * score. The handlers pass the state along from NEW to LINEUP, CARD, GAME and OVER, and a message
 * that comes in the wrong state is dropped. Keeping a card stores the starting time in
 * `centreOpen`, against which the final score is checked before anything is given. The change of
 * day puts the state back to NEW, except for a game that is still running, which `c_end` then
 * resets itself.
 */
import { withCounts } from '../../../src/core/pairs';
import { STORES } from '../../../src/features/competitions/abilities';
import { bandsOf, holds, State } from '../../../src/features/competitions/avenue/centre/bands';
import {
  gameTime,
  luckOf,
  mostPoints,
  performersOf,
} from '../../../src/features/competitions/avenue/centre/CarryFight';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { SharedDefs } from '../../../src/objects/SharedDefs';
import { today } from '../../game/clock';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { give, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { entryOf, rankAmong, ranking, robots } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { abilityBy } from './contenders';
import { readTeam } from './draft/ladder';

declare module '../../game/Player' {
  interface Memory {
    /** When the player could begin his game, in milliseconds. */
    centreOpen: number;
    /** The best score that a company has ever made. */
    centreBest: number;
  }
}

const [REDRAW, KEEP, REVEAL] = [0, 1, 2];

/** Who plays at midnight may end his game so many milliseconds later. */
const GRACE = 60_000;

/** Everybody plays by the same attribute; another one each day. */
function theme(time?: number): number {
  // The remainder is below the number of rows, so the ids run from 1 to that number: with 7 rows,
  // day 14 gives 1 and day 20 gives 7.
  const count = TemplateStore.data.tb_carry_debut_theme.length;
  return 1 + (today(time) % count);
}

const opened = ({ memory }: Player): number => memory.centreOpen ?? 0;

function beginDay({ data }: Player): void {
  data.SetCState(State.NEW);
  data.SetCBuffId(0);
  data.SetTodayCWeiScore(0);
}

on('c_challenge', ({ data }) => {
  if (data.GetCState() !== State.NEW) return;
  data.SetCBuffId(0);
  data.SetCState(State.LINEUP);
});

on('c_select_team', (player, { star_list }) => {
  const { data } = player;
  const team = readTeam(player, star_list);
  // A 0 is an empty seat, so an incomplete team stays in LINEUP and can be sent again.
  if (data.GetCState() !== State.LINEUP || team.includes(0)) return;
  data.SetCStarList(JSON.stringify(team));
  data.SetCState(State.CARD);
});

on('c_buff', (player, { opt_type, buff_id }) => {
  const { data, memory } = player;
  const card = data.GetCBuffId();
  if (data.GetCState() !== State.CARD || !TemplateStore.getCarry_debut_cardTempById(buff_id)) return;
  if (opt_type === REVEAL && card === 0) data.SetCBuffId(buff_id);
  else if (opt_type === REDRAW && card > 0 && card !== buff_id) {
    // The payment comes last, after the checks that a card is held and that the new one differs,
    // so a refused redraw costs nothing.
    if (pay(player, TemplateStore.getConfigTempById(1)!.carry_debut_card_cost)) data.SetCBuffId(buff_id);
  } else if (opt_type === KEEP && card > 0) {
    // The time has to be set before the game counts as running: both the score check and the
    // change of day measure from it.
    memory.centreOpen = Date.now();
    data.SetCState(State.GAME);
  }
});

/** Whether anybody could have made so many points since the player drew his card. */
function isPossible(player: Player, score: number): boolean {
  const { data } = player;
  const luck = luckOf(data.GetCBuffId());
  // Takes the theme of the day on which the game began, as one that runs past midnight was played
  // by the old attribute.
  const { attr_type } = TemplateStore.getCarry_debut_themeTempById(theme(opened(player) / 1000))!;
  const team: number[] = JSON.parse(data.GetCStarList());
  // Whoever is best in his rhythm throws most.
  const performers = performersOf(
    team.map((id) => abilityBy(player, id, attr_type, STORES)),
    (_, max) => max,
  );
  // The full length of the game must have passed, and the estimate is allowed twice over: with
  // 1000 points as the most, 2000 still count and 2001 don't.
  return Date.now() - opened(player) >= gameTime(luck) && score <= 2 * mostPoints(performers, luck);
}

on('c_end', (player, { pop }) => {
  const { data, memory } = player;
  // Both ways out below leave GAME, so a repeated message ends here and gives no second award.
  if (data.GetCState() !== State.GAME || !isPossible(player, pop)) return;
  const vip = TemplateStore.getVipTempById(data.GetVip())?.cw_cost_add ?? 0;
  // The share is rounded down: 7 of an item with 15 per cent more are 8.05, hence 8. A score in no
  // band gives an empty award.
  const award = withCounts(bandsOf().find((band) => holds(band, pop))?.award ?? [], (count) =>
    Math.floor((count * (100 + vip)) / 100),
  );
  // Yesterday's game must not use up today's: the state goes back to NEW and today's score stays
  // 0, while the best score and the award still count.
  if (today(opened(player) / 1000) < today()) beginDay(player);
  else {
    data.SetTodayCWeiScore(pop);
    data.SetCState(State.OVER);
  }
  memory.centreBest = Math.max(memory.centreBest ?? 0, pop);
  give(player, award);
  count(player, 'debuting');
  player.tell(OprateCode.OPRATE_AOS, OprateCode.OPRATE_AOS_C_END, JSON.stringify({ pop, award }));
});

/** The server may have started anew since the players' day began. */
const announce = () => world.global.SetCZhuTiId(theme());
announce();

everyDay((player) => {
  announce();
  const { data } = player;
  // Someone who began at 23:59:00 a game of 40 seconds keeps it until 00:00:40; after that an
  // unfinished game is given up.
  const isPlaying =
    data.GetCState() === State.GAME &&
    Date.now() < opened(player) + gameTime(luckOf(data.GetCBuffId())) + GRACE;
  if (!isPlaying) beginDay(player);
});

const ROBOTS = 99;
const SEED = 43;
const BEST = 60_000;

ranking(SharedDefs.RANK_TYPE_CWEI, (player) => {
  // The scores fall ever more slowly: 60000 for the first, 30000 for the tenth (i = 9) and 20000
  // for the nineteenth.
  const rivals = robots(SEED, ROBOTS, (i) => Math.floor(BEST / (1 + i / 9)));
  return rankAmong(player, rivals, (one) => entryOf(one, one.memory.centreBest ?? 0));
});
