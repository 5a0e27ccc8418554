import { vi } from 'vitest';
import { app } from '../../core/base/app';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { MessageRecord } from '../../net/protocol/codec';
import { OprateCode, type OprateName } from '../../net/protocol/OprateCode';
import { Protocol } from '../../net/protocol/Protocol';
import { QiyeMgr } from '../../profile/company/QiyeMgr';
import { MainPlayerData } from '../../profile/player/MainPlayerData';
import { PageClass, type PageOf, type PageTable } from '../../ui/registry/PageClass';
import { loaded, openUi } from '../../ui/testing/openUi';
import { useSampleGame } from '../../ui/testing/sampleGame';
import { StarMgr } from '../artists/StarMgr';
import { ItemMgr } from '../items/ItemMgr';
import { StaffMgr } from '../staff/StaffMgr';
import { connect } from './connect';

/**
 * The pages of a feature in the sample game, with a player whom the test changes as the server would. `others` are pages
 * that they lead to.
 */
export async function openFeature(pages: PageTable, services: object = {}, others: PageTable = {}) {
  await useSampleGame();
  PageClass.init([pages, others]);
  const player = new MainPlayerData();
  player.guid = 'playerdata.7';
  const nobody = { readyToAddWorker() {}, readyToRemoveWorker() {} };
  // Systems count as open unless a test adds their number here; getSysopen looks at the set on
  // each call, so this works at any time.
  const closed = new Set<number>();
  // The given services are spread last and replace a default entry as a whole. A test that passes
  // its own clientDataRemoteMgr loses the event dispatcher and the methods given here.
  const root = await openUi({
    objectMgr: { mainPlayerData: player },
    gameMgr: nobody,
    wxTool: { senMsgToPlatform() {}, TADataInfo() {} },
    guideMgr: { guid_id: 0, getSysopen: (system: number) => !closed.has(system), clearMask: vi.fn() },
    clientDataRemoteMgr: Object.assign(new EventDispatcher(), {
      getNewPolicyState: () => true,
      setNewPolicyState: vi.fn(),
      getNewFragmentState: () => true,
    }),
    ...services,
  } as object);
  const managers = {
    starMgr: new StarMgr(),
    itemMgr: new ItemMgr(),
    staffMgr: new StaffMgr(),
    qiyeMgr: new QiyeMgr(),
  };
  Object.assign(app, managers);
  const tell = connect(player, managers);
  // An empty change still triggers the first, complete transfer, so the client objects are filled
  // before a test begins and later calls send updates only.
  tell(() => {});

  /** Requests that went out, each with its name in front. */
  const sent: unknown[][] = [];
  const { network } = app;
  // Replaces the write itself, so nothing leaves the test; each entry is the request's name
  // followed by its fields.
  vi.spyOn(network as any, 'write').mockImplementation((...[opcode, fields]) => {
    sent.push([network.getFuncName(opcode as number), ...(fields as unknown[])]);
  });
  const tips: (string | undefined)[] = [];
  // Tips can be shown through the root layer or through app, and both end up in the same array in
  // the order they come.
  vi.spyOn(root.topUnder, 'showTip').mockImplementation((text) => void tips.push(text));
  vi.spyOn(app, 'showTip').mockImplementation((text) => void tips.push(text));
  return {
    ...managers,
    root,
    player,
    tell,
    closed,
    sent,
    tips,
    /** Opens a page, with its resources loaded. */
    async open<Id extends number>(id: Id, fill?: (page: PageOf<Id>) => void): Promise<PageOf<Id>> {
      const page = root.general.open(id, fill);
      await loaded();
      return page!;
    },
    /** Ends an operation the way the server reports it. */
    answer(name: OprateName, data = ''): void {
      // Finds the operation from the name of its result. For a name of the form A_B_C it tries A
      // and then A_B, and the shortest one with a code becomes the type; the full name gives the
      // reason.
      const words = name.split('_');
      const types = words.map((_, i) => OprateCode[words.slice(0, i).join('_') as OprateName]);
      const type = types.find((code) => code !== undefined)!;
      const result: MessageRecord<'operation_failed'> = { type, reason: OprateCode[name], data };
      network.disptchHanlder(Protocol.SMSG_OPERATION_FAILED, result);
    },
  };
}
