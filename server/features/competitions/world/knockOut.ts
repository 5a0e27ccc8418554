import { roundOf, showsWinners } from '../../../../src/features/competitions/world/stages';
import { SharedDefs } from '../../../../src/objects/SharedDefs';
import { now } from '../../../game/clock';
import { fight } from '../../../game/fight';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { world } from '../../../game/world';
import { standings } from './auditions';
import { type Company, companyOf } from './company';
import { playCup, type Round, standingsOf } from './cup';
import { drawEntrants } from './entrants';
import { seasonAt } from './season';

declare module '../../../game/Player' {
  interface Memory {
    worldCup: WorldCup | undefined;
  }
}

interface WorldCup {
  readonly season: number;
  /** In milliseconds. */
  readonly drawn: number;
  readonly entrants: Company[];
  /** What the companies of players could do in each round that is over. */
  readonly sung: Company[][];
}

const { WORLD_DRAFT_STATE_AUDITIONS: AUDITIONS, WORLD_DRAFT_STATE_END: END } = SharedDefs;

const playersIn = ({ entrants }: Pick<WorldCup, 'entrants'>): Player[] =>
  entrants.flatMap(({ guid }) => world.get(Number(guid)) ?? []);

/**
 * The players of a server are in the same cup: it is drawn for the first who comes, and each company keeps it. Whoever
 * is too late for it looks on.
 */
function cupFor(player: Player, season: number): WorldCup {
  // Older files do not tell what the others have sung.
  const cups = [player, ...world.others(player)]
    .flatMap(({ memory: { worldCup } }) => (worldCup?.season === season && worldCup.sung ? [worldCup] : []))
    // After a rest of the server some may know fewer rounds of it than others.
    .sort((one, other) => one.drawn - other.drawn || other.sung.length - one.sung.length);
  const [first = cups[0]] = cups.filter(({ entrants }) =>
    entrants.some(({ guid }) => guid === `${player.id}`),
  );
  const cup = first ?? { season, drawn: Date.now(), entrants: drawEntrants(player, season), sung: [] };
  player.memory.worldCup = cup;
  // Whoever is away may only come back when the others are in the next one; since a rest of the server he has had his own.
  for (const { memory } of playersIn(cup))
    if ((memory.worldCup?.season ?? 0) <= season) memory.worldCup = cup;
  return cup;
}

/** The knock-out of a season with so many rounds over. */
export function cupOf(player: Player, season: number, drawn: number, fought: number): Round[] {
  const { entrants, sung } = cupFor(player, season);
  const played = playersIn({ entrants }).map(companyOf);
  while (sung.length < fought) sung.push(played);
  return playCup(
    entrants,
    drawn,
    fought,
    (company, round) => (sung[round] ?? played).find(({ guid }) => guid === company.guid) ?? company,
  );
}

const foughtAt = (stage: number) => (showsWinners(stage) ? roundOf(stage) + 1 : roundOf(stage));

/** The same at this moment; nothing before the auditions are over. */
function currentCup(player: Player): Round[] {
  const { number, stage } = seasonAt(now());
  return stage === AUDITIONS ? [] : cupOf(player, number, roundOf(stage) + 1, foughtAt(stage));
}

/** Lets a company that is there sing each round with what its artists can do by then. */
export function keepUp(player: Player): void {
  const { number, stage } = seasonAt(now());
  const { season, sung = [] } = player.memory.worldCup ?? {};
  if (season !== number || sung.length < foughtAt(stage)) currentCup(player);
}

const told = ({ guid, head, name, force }: Company) => ({ guid, head, name, force });

on('world_draft_query_player', (player, { state }) => {
  const rounds = currentCup(player).map((groups) =>
    groups.map((group) =>
      group.map(({ one, other, winner }) => ({ player_1: told(one), player_2: told(other), winner })),
    ),
  );
  player.send('world_draft_query_player', state, JSON.stringify(rounds));
});

/** A match is named by its stage, its group and its place there. */
on('world_draft_query_fight', (player, { state, type, changci }) => {
  const match = currentCup(player)[state / 2 - 1]?.[type - 1]?.[changci - 1];
  if (!match?.winner) return;
  const { one, other } = match;
  const { fightData, result } = fight(one.team, other.team);
  const { my_info, target_info } = fightData;
  const data = {
    result,
    award: [],
    fightData: {
      ...fightData,
      my_info: { ...my_info, ...told(one) },
      target_info: { ...target_info, ...told(other) },
    },
  };
  player.send('world_draft_query_fight', state, type, changci, JSON.stringify(data));
});

const [OF_AUDITIONS, TOP] = [1, 100];

on('world_draft_rank', (player, { type }) => {
  if (type === OF_AUDITIONS) {
    const all = standings(player);
    const my_top = all.findIndex(({ guid }) => guid === `${player.id}`) + 1;
    player.send('world_draft_rank', type, JSON.stringify({ top: all.slice(0, TOP), my_top }));
  } else if (seasonAt(now()).stage === END) {
    const places = standingsOf(currentCup(player)).map(({ sex, body, ...company }) => {
      return { ...told(company as Company), sex, body };
    });
    player.send('world_draft_rank', type, JSON.stringify(places));
  }
});
