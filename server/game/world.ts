import { GlobalConfigData } from '../../src/objects/global/GlobalConfigData';
import { GlobalObjectData } from '../../src/objects/global/GlobalObjectData';
import { GlobalWorldMsgData } from '../../src/objects/global/GlobalWorldMsgData';
import { GROWN_COMPANIES, type Session } from '../adapter/sessions';
import { foundCompany } from './found';
import type { Line } from './Line';
import { Player } from './Player';
import { SharedObjects } from './SharedObjects';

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

  find({ sid, account }: Session): Player | undefined {
    return this.players.get(`${sid} ${account}`);
  }

  get(id: number): Player | undefined {
    return [...this.players.values()].find((player) => player.id === id);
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

  /** Sends what has changed to everyone who plays. */
  update(): void {
    const changes = this.objects.takeChanges();
    for (const player of this.players.values()) {
      if (changes) player.line?.sendPacket(changes);
      player.update();
    }
  }
}

export const world = new World();
