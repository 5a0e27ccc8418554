import type { Player } from '../../game/Player';
import { robot } from '../../game/rankings';
import { world } from '../../game/world';

/** What friends see of each other. */
export interface Person {
  readonly guid: string;
  readonly name: string;
  /** As the client keeps it: a path, percent-encoded. */
  readonly head: string;
  readonly sex: number;
  readonly vip: number;
  readonly jiequ: number;
  readonly force: number;
  readonly titles: number;
}

export const NPC = 'npc';
/** Those who look for friends. The others are only met in guilds. */
const ROBOTS = 24;
const CROWD = 120;
const SEED = 3;

const npc: Person = {
  guid: NPC,
  name: '音乐精灵',
  head: 'npc_1',
  sex: 2,
  vip: 1,
  jiequ: 1,
  force: 0,
  titles: 0,
};

/** The companies that the server itself plays are the same for everybody. */
export const crowd: readonly Person[] = Array.from({ length: CROWD }, (_, i) => {
  const { guid, name, head, sex } = robot(SEED, i);
  return {
    guid,
    name,
    head: encodeURIComponent(`ui/q_head/${head}.jpg`),
    sex,
    vip: 1 + (i % 8),
    jiequ: 1 + (i % 5),
    force: Math.round(1500 * 1.2 ** (i % ROBOTS)),
    titles: 0,
  };
});

export const robots = crowd.slice(0, ROBOTS);

export const describe = ({ id, data }: Player): Person => ({
  guid: `${id}`,
  name: data.GetName(),
  head: data.GetHead(),
  sex: data.GetSex(),
  vip: data.GetVip(),
  jiequ: data.GetJieQu(),
  force: data.GetForce(),
  titles: data.GetTitlesId(),
});

/** Another player of the same server. */
export const neighbour = (player: Player, guid: string): Player | undefined =>
  world.others(player).find(({ id }) => `${id}` === guid);

export function personOf(player: Player, guid: string): Person | undefined {
  const other = neighbour(player, guid);
  return other ? describe(other) : [npc, ...crowd].find((one) => one.guid === guid);
}
