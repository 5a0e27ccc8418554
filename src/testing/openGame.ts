import { vi } from 'vitest';
import { startManagers } from '../app/managers';
import { app } from '../core/app';
import { type Node, stage } from '../engine';
import { tap } from '../engine/display/testStage';
import type { MessageRecord } from '../net/protocol/codec';
import { OprateCode, type OprateName, oprateName } from '../net/protocol/OprateCode';
import { Protocol } from '../net/protocol/Protocol';
import { PageClass, type PageOf, type PageTable } from '../ui/registry/PageClass';
import { connect } from './connect';
import { findShown } from './findShown';
import { loaded, openUi, pass } from './openUi';
import { useSampleGame } from './sampleGame';

/** What a player needs to reach for a control: pages have opened by then, and no tap counts as a double one. */
const REACH = 300;
const FRAME = 16;

/**
 * The game with its own managers and the tables of the sample game, on a line whose other end is the test: `tell` changes
 * what the server has, `answer` ends an operation, `sent` is what the game has asked for. `services` stand in for
 * managers. They start as in the game: when the server has sent what it has, which is the first that a test tells, or with
 * the first page.
 */
export async function openGame(pages: PageTable, services: object = {}) {
  await useSampleGame();
  PageClass.init([pages]);
  const root = await openUi(services);
  const { network } = app;
  const player = app.objectMgr.mainPlayerData;
  player.guid ||= 'playerdata.7';

  /** Requests that went out, each with its name in front. */
  const sent: unknown[][] = [];
  vi.spyOn(network as any, 'write').mockImplementation((...[opcode, fields]) => {
    const name = network.getFuncName(opcode as number);
    // The award show asks by itself, whenever a flag of the player changes.
    if (name !== 'pingjiang') sent.push([name, ...(fields as unknown[])]);
  });
  const connected = connect();
  let hasEntered = false;
  const enter = () => {
    if (hasEntered) return;
    hasEntered = true;
    // What stands in for a manager has nothing to start.
    for (const service of Object.values(services)) if (service instanceof Object) service.init ??= () => {};
    startManagers();
    sent.length = 0;
  };
  const tips: (string | undefined)[] = [];
  vi.spyOn(root.topUnder, 'showTip').mockImplementation((text) => void tips.push(text));

  return {
    root,
    player,
    sent,
    tips,
    tell(change: Parameters<typeof connected>[0]): void {
      connected(change);
      enter();
    },
    /** Opens a page, with its resources loaded. */
    async open<Id extends number>(
      id: Id,
      fill?: (page: PageOf<Id>) => void,
      layer: 'general' | 'topUnder' | 'HUD' = 'general',
    ): Promise<PageOf<Id>> {
      enter();
      const page = root[layer].open(id, fill);
      if (!page) throw new Error(`page ${id} is not among those of the test`);
      await loaded();
      return page;
    },
    /** Ends an operation the way the server reports it. */
    answer(name: OprateName, data: unknown = ''): void {
      const words = name.split('_');
      const types = words.map((_, i) => OprateCode[words.slice(0, i).join('_') as OprateName]);
      const result: MessageRecord<'operation_failed'> = {
        // The names of some types begin with that of another one.
        type: types.find((code) => code !== undefined && oprateName(code, OprateCode[name]) === name)!,
        reason: OprateCode[name],
        data: typeof data === 'string' ? data : JSON.stringify(data),
      };
      network.disptchHanlder(Protocol.SMSG_OPERATION_FAILED, result);
    },
    /** Whether the player sees a control, by its name or path ("list.0.btn_buy"), or a text. */
    sees: (what: string): boolean => findShown(stage, what) !== undefined,
    /** Puts a finger on what the player sees there, whatever lies on top of it. */
    async tap(what: string): Promise<void> {
      pass(REACH);
      const node: Node | undefined = findShown(stage, what);
      if (!node) throw new Error(`the player sees no "${what}"`);
      const { x, y } = node.localToGlobal({ x: node.width / 2, y: node.height / 2 });
      tap(x, y);
      await loaded();
      pass(FRAME);
    },
  };
}
