/*
 * Plays the server against the client's stored data: `arrive` delivers a whole object, and the
 * `save` mock records what is sent back. Writes made before delivery, or while `connected` is
 * false, are queued and run again on the delivered values. The tests therefore depend on the order
 * of writing and arriving.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { type AppServices, setApp } from '../core/app';
import { ClientData } from '../core/platform/ClientData';
import { EngineEvent } from '../engine/events/EngineEvent';
import { ClientDataRemoteMgr } from './ClientDataRemoteMgr';

const { CLIENTDATA_COMMON_BIT_0, CLIENTDATA_GROUP_NOTICE_READ, CLIENTDATA_PLANE_NEW } = ClientData;
const save = vi.fn();
const network = { connected: true, call_save_clientdata: save };
let data: ClientDataRemoteMgr;

beforeEach(() => {
  save.mockClear();
  setApp({ network } as unknown as AppServices);
  data = new ClientDataRemoteMgr();
});

/** The server sends the object whole. */
const arrive = (common = 0) => {
  // Old values go first, as in a full delivery. `SetUInt32` fills the slot without saving, and the
  // flag 1 then starts the replay of waiting writes.
  data.resetValues();
  data.SetUInt32(CLIENTDATA_COMMON_BIT_0, common);
  (data as unknown as { _after_update(flags: number): void })._after_update(1);
};

test('a write is read back at once and saved', () => {
  arrive();
  data.setCommonBit(23);
  data.setStrFieldData(CLIENTDATA_GROUP_NOTICE_READ, '公告');
  // The slot keeps whole numbers, so the fraction is lost on reading, while the text sent to the
  // server still has it.
  data.setIntFieldData(216, 1700000000.25);
  expect(data.getCommonBit(23)).toBe(true);
  expect([data.getIntFieldData(216), data.getStringFieldData(122)]).toEqual([1700000000, '公告']);
  expect(save.mock.calls).toEqual([
    [0, 1, '8388608'],
    [6, 122, '公告'],
    [0, 216, '1700000000.25'],
  ]);
});

test('a mark set before the data has come joins those of the server', () => {
  data.setCommonBit(23);
  data.setCommonBit(1, false);
  data.setStrFieldData(122, 'a');
  expect([data.getCommonBit(23), save.mock.calls.length]).toEqual([true, 0]);
  const hear = vi.fn();
  data.on(EngineEvent.CHANGE, undefined, hear);
  // Changes are replayed, not finished words: 0b111 gains bit 23 and loses bit 1, which leaves
  // 8388608 + 5.
  arrive(0b111);
  expect(data.getIntFieldData(CLIENTDATA_COMMON_BIT_0)).toBe(8388608 + 0b101);
  expect(save.mock.lastCall).toEqual([6, 122, 'a']);
  // The queue was emptied by the first delivery, so a second one sends nothing more but still
  // fires `CHANGE`.
  arrive();
  expect([save.mock.calls.length, hear.mock.calls.length]).toEqual([3, 2]);
  // So does one that is set while the line is lost.
  network.connected = false;
  // This write is sent and also queued, since the line may have lost it; replayed on 0b100 it
  // gives 6.
  data.setCommonBit(1);
  network.connected = true;
  arrive(0b100);
  expect(data.getIntFieldData(CLIENTDATA_COMMON_BIT_0)).toBe(0b110);
  expect(save.mock.lastCall).toEqual([0, CLIENTDATA_COMMON_BIT_0, '6']);
});

test('marks have 31 places in each slot, and those beyond a field are set already', () => {
  arrive();
  const hear = vi.fn();
  data.on(ClientData.EVENT_UPDATE_FLAG, undefined, hear);
  // Mark 31 is bit 0 of the second slot, 309 is 9 * 31 + 30 and so bit 30 of the tenth, and 310 is
  // past the limit: no save, no event.
  for (const record of [31, 309, 310]) data.setNewRecordShowState(record);
  expect(save.mock.calls).toEqual([
    [0, 125, '1'],
    [0, 133, `${2 ** 30}`],
  ]);
  expect([30, 31, 309, 310].map((record) => data.getNewRecordShowState(record))).toEqual([
    false,
    true,
    true,
    true,
  ]);
  expect(hear).toHaveBeenCalledTimes(2);
  // Bit 31 would make a signed word negative; the unsigned shift in `setBit` keeps it at 2 ** 31.
  data.setPlaneNewBit(31);
  expect(data.getIntFieldData(CLIENTDATA_PLANE_NEW)).toBe(2 ** 31);
});
