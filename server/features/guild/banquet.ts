import { banquetPhase, drawByWeight, isOpeningTime, tierOf } from '../../../src/features/guild/rules/banquet';
import { allows } from '../../../src/features/guild/rules/posts';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { MINUTE, now } from '../../game/clock';
import { followGuild, type Guild } from '../../game/Guild';
import { countOf, give, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { membersOf, postOf } from './members';

const { BIT_IS_GET_JT_HDL } = PlayerData;
const [ADDITIONS, FINDS] = [0, 1];
/** Seconds from the end of a banquet until there can be another, and until a vice chairman opens that himself. */
const PAUSE = 60;
const PATIENCE = 120;
/** Seconds from one addition of a member whom the server plays to the next. */
const EVERY = 6;
/** What they bring, in turn: rows of the materials. */
const taste = [1, 2, 1, 3, 2, 1, 4, 2, 3, 1, 5];
/** Among the daily tasks of the guild. */
const TASK = 5;
/** So many things are told. */
const LOG = 50;

interface Addition {
  readonly name: string;
  readonly food_id: number;
  readonly add_exp: number;
  readonly time: number;
}
interface Find {
  readonly name: string;
  readonly item_id: number;
}

const config = () => TemplateStore.getJt_configTempById(1)!;
const materialOf = (id: number) => TemplateStore.getJt_materialTempById(id);
const tierAt = ({ data }: Guild) => tierOf(TemplateStore.data.tb_jt_preparation, data.GetJiTuanHdlLv())!;
const phaseAt = (start: number) => banquetPhase(start, now(), config());
const phaseOf = ({ data }: Guild) => phaseAt(data.GetJiTuanHdlTime());

/** The player has neither brought nor eaten anything yet. */
function comeHungry({ data }: Player): void {
  data.SetJtHdlCount(0);
  data.SetPlayerBit(BIT_IS_GET_JT_HDL, false);
}

/** Whoever comes from another guild can join in, unless the banquet goes on there that had begun when he left. */
export function joinTable(player: Player, lastBanquet: number): void {
  if (['none', 'over'].includes(phaseAt(lastBanquet))) comeHungry(player);
}

/** Members whom the server plays. */
const robotsOf = (guild: Guild): number[] =>
  membersOf(guild).filter((place) => guild.data.GetMemberGuid(place).startsWith('robot'));

function begin(guild: Guild): void {
  const { data, memory, players } = guild;
  data.SetJiTuanHdlTime(now());
  data.SetJiTuanHdlLv(0);
  data.SetJiTuanHdlExp(0);
  memory.banquet = { freeSince: 0, brought: 0, additions: [], finds: undefined };
  for (const player of players) comeHungry(player);
}

/** Something goes into the pot. What is too much for a level counts for the next. */
function add(guild: Guild, name: string, id: number): void {
  const { data, memory } = guild;
  const { item_id, add_exp } = materialOf(id)!;
  let value = data.GetJiTuanHdlExp() + add_exp;
  for (let { exp } = tierAt(guild); exp > 0 && value >= exp; { exp } = tierAt(guild)) {
    value -= exp;
    data.SetJiTuanHdlLv(data.GetJiTuanHdlLv() + 1);
  }
  data.SetJiTuanHdlExp(value);
  const addition: Addition = { name, food_id: item_id, add_exp, time: now() };
  memory.banquet!.additions = [addition, ...memory.banquet!.additions].slice(0, LOG);
}

/** What somebody finds in his bowl, if he is lucky: item and count. */
function search(guild: Guild): [item: number, count: number] | undefined {
  const { roll, award2 } = tierAt(guild);
  if (100 * Math.random() >= roll) return undefined;
  const at =
    3 *
    drawByWeight(
      award2.filter((_, i) => i % 3 === 2),
      Math.random,
    );
  return [award2[at], award2[at + 1]];
}

/** The server's members bring something one after the other. */
function bring(guild: Guild): void {
  const { data, memory } = guild;
  const robots = robotsOf(guild);
  const due = Math.floor((now() - data.GetJiTuanHdlTime()) / EVERY);
  const most = robots.length * config().add_times;
  const banquet = memory.banquet!;
  for (; banquet.brought < Math.min(due, most); banquet.brought++) {
    const place = robots[banquet.brought % robots.length];
    add(guild, data.GetMemberName(place), taste[banquet.brought % taste.length]);
  }
}

/** And all of them sit down to the meal at once. */
const eat = (guild: Guild): Find[] =>
  robotsOf(guild).flatMap((place) => {
    const find = search(guild);
    return find ? [{ name: guild.data.GetMemberName(place), item_id: find[0] }] : [];
  });

followGuild((guild) => {
  const { data, memory } = guild;
  memory.banquet ??= { freeSince: now(), brought: 0, additions: [], finds: undefined };
  const { banquet } = memory;
  const { preparation_time, receive_time } = config();
  const phase = phaseOf(guild);
  if (phase === 'none') {
    const hosts = robotsOf(guild).some((place) => allows(data.GetMemberZhiWei(place), 'manage'));
    const isOpen = isOpeningTime(now(), config().open_time);
    if (hosts && isOpen && now() - banquet.freeSince >= PATIENCE) begin(guild);
    return;
  }
  if (phase !== 'over') bring(guild);
  if (phase === 'meal') banquet.finds ??= eat(guild);
  const end = data.GetJiTuanHdlTime() + MINUTE * (preparation_time + receive_time);
  if (now() < end + PAUSE) return;
  data.SetJiTuanHdlTime(0);
  banquet.freeSince = now();
});

on('jituan_atc_open_hdl', ({ guild, id }) => {
  if (!guild || phaseOf(guild) !== 'none' || !allows(postOf(guild, `${id}`), 'manage')) return;
  const { open_cost, open_time } = config();
  const left = guild.data.GetFund() - open_cost[1];
  if (left < 0 || !isOpeningTime(now(), open_time)) return;
  guild.data.SetFund(left);
  begin(guild);
});

on('jituan_atc_hdl_add', (player, { id }) => {
  const { guild, data } = player;
  const material = materialOf(id);
  if (!guild || !material || phaseOf(guild) !== 'preparation') return;
  if (data.GetJtHdlCount() >= config().add_times) return;
  const { item_id, buy_cost } = material;
  if (!pay(player, countOf(player, item_id) > 0 ? [item_id, 1] : buy_cost)) return;
  data.SetJtHdlCount(data.GetJtHdlCount() + 1);
  add(guild, data.GetName(), id);
});

on('jituan_atc_hdl_reward', (player) => {
  const { guild, data } = player;
  if (!guild || phaseOf(guild) !== 'meal' || data.GetPlayerBit(BIT_IS_GET_JT_HDL)) return;
  const find = search(guild);
  const rewards = [...tierAt(guild).award1, ...(find ?? [])];
  data.SetPlayerBit(BIT_IS_GET_JT_HDL, true);
  data.SetJtDailyTaskVal(TASK, data.GetJtDailyTaskVal(TASK) + 1);
  give(player, rewards);
  if (find) {
    const { banquet } = guild.memory;
    banquet!.finds = [{ name: data.GetName(), item_id: find[0] }, ...(banquet!.finds ?? [])];
  }
  player.tell(OprateCode.OPRATE_JITUAN, OprateCode.OPRATE_JITUAN_ACT_HDL_REWARD, JSON.stringify(rewards));
});

on('jituan_atc_hdl_log', (player, { type }) => {
  const { guild } = player;
  if (!guild || (type !== ADDITIONS && type !== FINDS)) return;
  guild.update();
  const { additions = [], finds = [] } = guild.memory.banquet ?? {};
  player.send('jituan_atc_hdl_log', type, JSON.stringify(type === ADDITIONS ? additions : finds));
  // Who looks on sees it go on.
  if (phaseOf(guild) === 'preparation') setTimeout(() => world.update(), 1000 * EVERY).unref();
});

declare module '../../game/Guild' {
  interface GuildMemory {
    banquet: {
      /** Since when there is none. */
      freeSince: number;
      /** How often the server's members have brought something. */
      brought: number;
      additions: readonly Addition[];
      /** Nobody has eaten yet without them. */
      finds: readonly Find[] | undefined;
    };
  }
}
