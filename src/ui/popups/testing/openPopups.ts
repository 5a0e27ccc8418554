import { vi } from 'vitest';
import { app } from '../../../core/base/app';
import { ByteArray } from '../../../core/base/ByteArray';
import { EngineEvent, type Node } from '../../../engine';
import { OprateCode, type OprateName } from '../../../net/protocol/OprateCode';
import { Protocol } from '../../../net/protocol/Protocol';
import { PlayerData } from '../../../objects/player/PlayerData';
import { ChangeLog } from '../../../objects/sync/ChangeLog';
import { SyncEvent } from '../../../objects/sync/SyncEvent';
import { PageClass, type PageOf, type PageTable } from '../../registry/PageClass';
import { loaded, openUi } from '../../testing/openUi';
import { useSampleGame } from '../../testing/sampleGame';
import { pages } from '../pages';

/**
 * The popups in the sample game, with a player whom the test changes as the server would. `others` are pages that they
 * lead to.
 */
export async function openPopups(services: object = {}, others: PageTable = {}) {
  await useSampleGame();
  PageClass.init([pages, others]);
  const root = await openUi(services);
  const player = app.objectMgr.mainPlayerData;
  const server = new PlayerData();
  server.changeLog = new ChangeLog();

  /** Requests that went out, each with its name in front. */
  const sent: unknown[][] = [];
  const { network } = app;
  vi.spyOn(network as any, 'write').mockImplementation((...[opcode, fields]) => {
    sent.push([network.getFuncName(opcode as number), ...(fields as unknown[])]);
  });
  const tips: (string | undefined)[] = [];
  vi.spyOn(root.topUnder, 'showTip').mockImplementation((text) => void tips.push(text));
  return {
    root,
    player,
    sent,
    tips,
    /** Opens a page, with its resources loaded. */
    async open<Id extends number>(
      id: Id,
      fill?: (page: PageOf<Id>) => void,
      layer: 'general' | 'topUnder' = 'general',
    ): Promise<PageOf<Id>> {
      const page = root[layer].open(id, fill);
      await loaded();
      return page!;
    },
    /** Ends an operation the way the server reports it. */
    answer(name: OprateName, data: unknown): void {
      const type = OprateCode[name.split('_', 2).join('_') as OprateName];
      const result = { type, reason: OprateCode[name], data: JSON.stringify(data) };
      network.disptchHanlder(Protocol.SMSG_OPERATION_FAILED, result);
    },
    /** Everybody who listens to the player hears of the change. */
    tell(change: (server: PlayerData) => void): void {
      change(server);
      const stream = new ByteArray();
      server.WriteTo(SyncEvent.OBJ_OPT_UPDATE, stream);
      server.changeLog?.clear();
      stream.position = 0;
      player.ReadFrom(SyncEvent.OBJ_OPT_UPDATE, stream);
    },
  };
}

export const press = (node: Node) =>
  node.fire(EngineEvent.CLICK, { type: EngineEvent.CLICK, stopPropagation() {} });
