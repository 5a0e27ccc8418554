import { readObject } from '../../../src/core/readJson';
import { DAY, now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { followGuild, type Guild } from '../../game/Guild';
import { reward, sum } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { membersOf, placeOf } from './members';

// The trees of the members, whom the others help.

const [WATER, PICK] = [0, 1];
/** Among the daily tasks of the guild. */
const TASK = 3;
const RIPE = 100;
const WATERING = 20;
const QUALITIES = 3;
/** How far the trees of the server's members are when their guild is seen first, in turn. */
const growths = [100, 40, 80, 20, 100, 60];

/** As the client reads it: growth in percent, end, and by the guids of the others who has watered and picked it. */
interface Tree {
  readonly jindu: number;
  readonly quality: number;
  readonly time: number;
  readonly water: Readonly<Record<string, 1>>;
  readonly extracts: Readonly<Record<string, 1>>;
}

const treeAt = ({ data }: Guild, place: number) => readObject(data.GetMemberTree(place)) as Tree | undefined;

function setTree({ data }: Guild, place: number, tree: Tree | undefined): void {
  const text = tree ? JSON.stringify(tree) : '';
  if (data.GetMemberTree(place) !== text) data.SetMemberTree(place, text);
}

const seedling = (growth: number, quality: number): Tree => ({
  jindu: growth,
  quality,
  time: growth === RIPE ? now() + DAY : 0,
  water: {},
  extracts: {},
});

const isGone = ({ time }: Tree) => time > 0 && time <= now();

/** A player's tree is his own; the guild only adds who has helped. */
function treeOf({ data }: Player, known: Tree | undefined): Tree | undefined {
  const [jindu, quality, time] = [data.GetTreeExp(), data.GetTreeQuality(), data.GetTreeTime()];
  if (quality === 0 || (time > 0 && time <= now())) return undefined;
  return {
    jindu,
    quality,
    time,
    water: known?.water ?? {},
    extracts: jindu < RIPE ? {} : (known?.extracts ?? {}),
  };
}

followGuild((guild) => {
  const { data, memory, players } = guild;
  const day = new Date().toDateString();
  const isNewDay = memory.treeDay !== day;
  memory.treeDay = day;
  for (const place of membersOf(guild)) {
    const player = [...players].find(({ id }) => `${id}` === data.GetMemberGuid(place));
    const known = treeAt(guild, place);
    const quality = 1 + (place % QUALITIES);
    const tree = player
      ? treeOf(player, known)
      : !known
        ? seedling(growths[place % growths.length], quality)
        : isGone(known)
          ? seedling(0, quality)
          : known;
    setTree(guild, place, tree && isNewDay ? { ...tree, water: {} } : tree);
  }
});

everyDay(({ data }) => data.SetTreeExtract(0));

/** Waters a tree once a day, and says whether that has helped. */
function water(guild: Guild, place: number, guid: string): boolean {
  const tree = treeAt(guild, place);
  if (!tree || tree.jindu >= RIPE || tree.water[guid]) return false;
  const jindu = Math.min(tree.jindu + WATERING, RIPE);
  const time = jindu === RIPE ? now() + DAY : 0;
  const owner = [...guild.players].find(({ id }) => `${id}` === guild.data.GetMemberGuid(place));
  owner?.data.SetTreeExp(jindu);
  owner?.data.SetTreeTime(time);
  setTree(guild, place, { ...tree, jindu, time, water: { ...tree.water, [guid]: 1 } });
  return true;
}

/** Whoever invites the guild to his tree finds it watered by one of the server's members, once a day. */
export function answerInvitation({ guild, id }: Player): void {
  if (!guild) return;
  const place = placeOf(guild, `${id}`);
  const watered = treeAt(guild, place)?.water ?? {};
  const guids = membersOf(guild).map((member) => guild.data.GetMemberGuid(member));
  const mates = guids.filter((guid) => guid.startsWith('robot'));
  if (mates.length > 0 && !mates.some((guid) => watered[guid])) water(guild, place, mates[0]);
}

/** Takes a share of the ripe fruit, and gives what that is worth. */
function pick(guild: Guild, place: number, { data }: Player, guid: string): readonly number[] {
  const tree = treeAt(guild, place);
  const limit = TemplateStore.getVipTempById(data.GetVip())?.pluck_frequency ?? 0;
  if (!tree || tree.jindu < RIPE || isGone(tree) || tree.extracts[guid] || data.GetTreeExtract() >= limit)
    return [];
  data.SetTreeExtract(data.GetTreeExtract() + 1);
  setTree(guild, place, { ...tree, extracts: { ...tree.extracts, [guid]: 1 } });
  return (
    TemplateStore.data.tb_tree.filter(({ quality }) => quality === tree.quality).at(-1)?.pluck_reward_2 ?? []
  );
}

on('tree_targe_opt', (player, { type, guid }) => {
  const { guild, id, data } = player;
  if (!guild) return;
  const own = `${id}`;
  const wanted = guid ? [placeOf(guild, guid)] : membersOf(guild);
  const others = wanted.filter((place) => place >= 0 && guild.data.GetMemberGuid(place) !== own);
  if (type === WATER)
    for (const place of others)
      if (water(guild, place, own)) data.SetJtDailyTaskVal(TASK, data.GetJtDailyTaskVal(TASK) + 1);
  if (type !== PICK) return;
  const rewards = sum(others.flatMap((place) => pick(guild, place, player, own))).flat();
  if (rewards.length === 0) return;
  reward(player, rewards);
});

declare module '../../game/Guild' {
  interface GuildMemory {
    /** The day on which the trees were watered. */
    treeDay: string;
  }
}
