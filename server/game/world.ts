import { GlobalConfigData } from '../../src/objects/global/GlobalConfigData';
import { GlobalObjectData } from '../../src/objects/global/GlobalObjectData';
import { GlobalWorldMsgData } from '../../src/objects/global/GlobalWorldMsgData';
import { GROWN_COMPANIES, type Session } from '../adapter/sessions';
import { foundCompany } from './found';
import type { Line } from './Line';
import { type Memory, Player } from './Player';
import { SharedObjects } from './SharedObjects';

/** A company as it is kept while the server rests. */
export interface SavedCompany {
  id: number;
  sid: number;
  account: string;
  name: string;
  memory: Partial<Memory>;
  objects: string;
}

/** What all players of the server share. */
class World {
  readonly objects = new SharedObjects();
  readonly global = this.objects.add('globalobject.global', new GlobalObjectData());
  readonly config = this.objects.add('globalconfig.global', new GlobalConfigData());
  readonly messages = this.objects.add('globalworldmsg.global', new GlobalWorldMsgData());
  /** The connections of all clients, also of those who have not entered yet. */
  readonly lines = new Set<Line>();
  /** Every company by its account; it stays while nobody plays it. */
  private readonly players = new Map<string, Player>();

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

  /** All members of the player's guild, himself included. */
  guildOf({ data }: Player): Player[] {
    const guild = data.GetJiTuanGuid();
    return guild ? [...this.players.values()].filter((other) => other.data.GetJiTuanGuid() === guild) : [];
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

  save(): SavedCompany[] {
    return [...this.players].map(([key, { id, sid, name, memory, objects }]) => {
      return { id, sid, account: key.slice(key.indexOf(' ') + 1), name, memory, objects: objects.save() };
    });
  }

  /** Adds all of them or, if one makes no sense, none. */
  restore(companies: readonly SavedCompany[]): void {
    const players = companies.map(({ id, sid, account, name, memory, objects }) => {
      Player.newest = id - 1;
      const player = new Player(sid, name);
      player.objects.restore(objects);
      Object.assign(player.memory, memory);
      return [`${sid} ${account}`, player] as const;
    });
    for (const [key, player] of players) this.players.set(key, player);
  }

  /** Sends what has changed to everyone who plays. */
  update(): void {
    const changes = this.objects.takeChanges();
    for (const player of this.players.values()) {
      if (!player.line) continue;
      if (changes) player.line.sendPacket(changes);
      player.update();
    }
  }
}

export const world = new World();
