import { GlobalObjectData } from '../../src/objects/global/GlobalObjectData';
import { GlobalWorldMsgData } from '../../src/objects/global/GlobalWorldMsgData';
import { GROWN_COMPANIES, type Session, servers } from '../adapter/sessions';
import { followAll } from './follow';
import { foundCompany } from './found';
import { Guild, type GuildMemory } from './Guild';
import type { Line } from './Line';
import { type Memory, Player } from './Player';
import { SharedObjects } from './SharedObjects';

/** Guilds are found by their number, which begins after this one. */
const FIRST_GUILD = 1000;

/** A company as it is kept while the server rests. */
export interface SavedCompany {
  id: number;
  sid: number;
  account: string;
  name: string;
  memory: Partial<Memory>;
  objects: string;
}

export interface SavedGuild {
  id: number;
  sid: number;
  memory: Partial<GuildMemory>;
  objects: string;
}

/** What is said on one of the servers. */
class Chat {
  readonly objects = new SharedObjects();
  readonly messages = this.objects.add('globalworldmsg.global', new GlobalWorldMsgData());
}

/** What all players share. */
class World {
  readonly objects = new SharedObjects();
  readonly global = this.objects.add('globalobject.global', new GlobalObjectData());
  /** By the numbers of the servers. */
  readonly chats: ReadonlyMap<number, Chat> = new Map(servers.map(({ sid }) => [sid, new Chat()]));
  /** The connections of all clients, also of those who have not entered yet. */
  readonly lines = new Set<Line>();
  readonly guilds = new Set<Guild>();
  /** Every company by its account; it stays while nobody plays it. */
  private readonly players = new Map<string, Player>();
  private readonly saved = new Map<string, SavedCompany>();

  find({ sid, account }: Pick<Session, 'sid' | 'account'>): Player | undefined {
    return this.players.get(`${sid} ${account}`);
  }

  get(id: number): Player | undefined {
    return [...this.players.values()].find((player) => player.id === id);
  }

  /** The other companies on the player's server. */
  others({ id, sid }: Player): Player[] {
    return [...this.players.values()].filter((player) => player.sid === sid && player.id !== id);
  }

  foundGuild(sid: number): Guild {
    const newest = Math.max(FIRST_GUILD, ...[...this.guilds].map(({ id }) => id));
    const guild = new Guild(sid, newest + 1);
    this.guilds.add(guild);
    return guild;
  }

  found({ sid, account }: Session, name: string): Player {
    const player = new Player(sid, name);
    foundCompany(player, sid === GROWN_COMPANIES);
    this.players.set(`${sid} ${account}`, player);
    return player;
  }

  hasName(sid: number, name: string): boolean {
    return [...this.players.values()].some((player) => player.sid === sid && player.name === name);
  }

  /** A company that cannot be saved stays as it was the last time. */
  save(): SavedCompany[] {
    each([...this.players], ([key, { id, sid, name, memory, objects, line }]) => {
      const account = key.slice(key.indexOf(' ') + 1);
      this.saved.set(key, { id, sid, account, name, memory, objects: objects.save(!!line) });
    });
    return [...this.saved.values()];
  }

  saveGuilds(): SavedGuild[] {
    return [...this.guilds].map(({ id, sid, memory, objects }) => ({
      id,
      sid,
      memory,
      objects: objects.save(),
    }));
  }

  /** Adds all of them or, if one makes no sense, none. */
  restore(companies: readonly SavedCompany[], saved: readonly SavedGuild[] = []): void {
    const guilds = saved.map(({ id, sid, memory, objects }) => {
      const guild = new Guild(sid, id);
      guild.objects.restore(objects);
      Object.assign(guild.memory, memory);
      return guild;
    });
    const players = companies.map(({ id, sid, account, name, memory, objects }) => {
      Player.newest = id - 1;
      const player = new Player(sid, name);
      player.objects.restore(objects);
      Object.assign(player.memory, memory);
      // Older files do not tell: there each company's contests had ended with its last day.
      player.memory.settled ??= player.memory.day;
      return [`${sid} ${account}`, player] as const;
    });
    for (const guild of guilds) this.guilds.add(guild);
    for (const [key, player] of players) {
      this.players.set(key, player);
      guilds.find(({ guid }) => guid === player.data.GetJiTuanGuid())?.enter(player);
    }
  }

  /** Sends what has changed to everyone who plays. */
  update(): void {
    const playing = [...this.players.values()].filter(({ line }) => line);
    // What follows may change what all share.
    each(playing, followAll);
    const changes = this.objects.takeChanges();
    const said = new Map([...this.chats].map(([sid, { objects }]) => [sid, objects.takeChanges()]));
    each(playing, ({ line, sid }) => {
      for (const packet of [changes, said.get(sid)]) if (packet) line?.sendPacket(packet);
    });
    each(new Set(playing.map((player) => player.guild)), (guild) => guild?.update());
    each(playing, (player) => player.sendChanges());
  }
}

/** A fault in one company keeps none of the others from theirs. */
export function each<T>(all: Iterable<T>, act: (one: T) => void): void {
  for (const one of all) {
    try {
      act(one);
    } catch (error) {
      console.error('A company is left out:', error);
    }
  }
}

export const world = new World();
