import { STORES } from '../../../src/features/competitions/abilities';
import { canBeWon } from '../../../src/features/competitions/avenue/fight/StarFight';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { SharedDefs } from '../../../src/objects/SharedDefs';
import { isComplete, type Stage, stageAt } from '../../../src/templates/avenueStages';
import { HOUR, MINUTE, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { found } from '../../game/found';
import { give } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { entryOf, rankAmong, ranking, robots } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { abilityBy } from './contenders';
import { readTeam } from './draft/ladder';

declare module '../../game/Player' {
  interface Memory {
    /** When the fight has begun that the player is in, in milliseconds; 0 for none. */
    avenueFight: number;
    /** Until when the income of the star avenue has been paid. */
    avenuePaid: number;
  }
}

const { OPRATE_AOS, OPRATE_AOS_AOS_CHALLENGE, OPRATE_AOS_AOS_SUCCESS } = OprateCode;
const { OPRATE_AOS_AOS_FAIL, OPRATE_AOS_AOS_SHOUYI } = OprateCode;
const MOST_HOURS = 12;
/** Before that it is not worth a word. */
const SOON = 10 * MINUTE;

const readIds = (text: string): number[] => JSON.parse(text || '[]');

// The income.

const incomeOf = ({ data }: Player): number =>
  data.GetXingHuiBiShouYi() || TemplateStore.getConfigTempById(1)!.star_add_award;

on('goto_aos', (player) => {
  const { data, memory } = player;
  const time = Math.min(now() - (memory.avenuePaid ?? now()), MOST_HOURS * HOUR);
  const award = time < SOON ? 0 : Math.floor((incomeOf(player) * time) / HOUR);
  if (award > 0 || memory.avenuePaid === undefined) memory.avenuePaid = now();
  data.SetCurrencyXhb(data.GetCurrencyXhb() + award);
  player.tell(OPRATE_AOS, OPRATE_AOS_AOS_SHOUYI, JSON.stringify({ time, award }));
});

// The fights.

on('aos_select_team', (player, { star_list }) => {
  player.data.SetAosStarList(JSON.stringify(readTeam(player, star_list)));
  player.data.SetAosTutorList('');
});

const teamOf = ({ data }: Player) => readIds(data.GetAosStarList());

const abilityOf = (player: Player, { attribute }: Stage, isExact = false): number =>
  teamOf(player).reduce((sum, id) => sum + abilityBy(player, id, attribute, STORES, isExact), 0);

/** The next stage, if the player may try it with his line-up. */
function readyFor(player: Player): Stage | undefined {
  const stage = stageAt(player.data.GetAosId());
  const isOpen = stage && stage.row.limit <= player.data.GetJieQu() && isComplete(teamOf(player), stage);
  return isOpen && abilityOf(player, stage, true) >= stage.row.open_fight ? stage : undefined;
}

on('aos_challenge', (player) => {
  if (!readyFor(player)) return;
  player.memory.avenueFight = Date.now();
  player.tell(OPRATE_AOS, OPRATE_AOS_AOS_CHALLENGE);
});

/** The player says how it has ended; a victory that nobody can have had is none. */
function isWon(player: Player, stage: Stage, begun: number): boolean {
  const team = teamOf(player);
  const pairs = stage.rivals.map(({ value }, i) => ({
    own: Math.floor(abilityBy(player, team[i], stage.attribute, STORES)),
    rival: value,
  }));
  return canBeWon(pairs, abilityOf(player, stage), stage.ability, Date.now() - begun);
}

/** Whoever is strong enough need not fight. */
const canSkip = (player: Player, stage: Stage): boolean =>
  player.data.GetJieQu() >= TemplateStore.getOpen_configTempById(1)!.open_xgyj &&
  abilityOf(player, stage) >= stage.row.skip_bility;

on('aos_end', (player, { result }) => {
  const { memory } = player;
  const begun = memory.avenueFight ?? 0;
  const stage = readyFor(player);
  memory.avenueFight = 0;
  const isVictory = result === 1 && stage && (begun ? isWon(player, stage, begun) : canSkip(player, stage));
  if (isVictory) pass(player, stage);
  else if (begun) player.tell(OPRATE_AOS, OPRATE_AOS_AOS_FAIL);
});

function pass(player: Player, { row }: Stage): void {
  const { data } = player;
  const { id, award: award_1, stage_award: award_2, add_award } = row;
  data.SetXingHuiBiShouYi(incomeOf(player) + add_award);
  data.SetAosId(id + 1);
  give(player, [...award_1, ...award_2]);
  count(player, 'starring');
  player.tell(OPRATE_AOS, OPRATE_AOS_AOS_SUCCESS, JSON.stringify({ award_1, award_2, add_award }));
}

// The ranking.

const ROBOTS = 99;
const SEED = 17;

// The avenue has its own, and all companies are compared by it too.
for (const type of [SharedDefs.RANK_TYPE_AOS, SharedDefs.RANK_TYPE_XG101_ZS])
  ranking(type, (player) => {
    const stages = TemplateStore.data.tb_starlight.length;
    const rivals = robots(SEED, ROBOTS, (i) => Math.ceil((stages * 0.9) / (1 + i / 12)));
    return rankAmong(player, rivals, (one) => entryOf(one, one.data.GetAosId()));
  });

/** How far a grown company has come, and for how many hours nobody has looked after it. */
const GROWN = { stage: 33, hours: 5 };

found((player, isGrown) => {
  const { data, memory } = player;
  data.SetAosId(isGrown ? GROWN.stage : 1);
  memory.avenuePaid = now();
  if (!isGrown) return;
  const passed = TemplateStore.data.tb_starlight.filter(({ id }) => id < GROWN.stage);
  data.SetXingHuiBiShouYi(passed.reduce((sum, { add_award }) => sum + add_award, incomeOf(player)));
  memory.avenuePaid -= GROWN.hours * HOUR;
});
