/*
 * Checks the manager of releases, at home and abroad, against small tables and a clock the tests
 * move themselves. `open` builds a fresh manager for each test, records its events in `heard` and
 * offers helpers that write records as the server would, as JSON texts in numbered places. Most
 * checks follow one pattern: write a record or move the clock, then compare lists, states and
 * events. Some tests empty `heard` or `requests` on the way, so that only what follows counts.
 */
import { expect, test } from 'vitest';
import { DAY, HOUR } from '../../core/time';
import { TemplateStore } from '../../templates/TemplateStore';
import { enterGame } from '../../testing/enterGame';
import { SystemId } from '../../ui/registry/SystemId';
import { StaffMgr } from '../staff/StaffMgr';
import { FaxingMgr } from './FaxingMgr';
import { OverseaBagSlot } from './overseas/OverseaBagSlot';
import { OverseaPublishSlot } from './overseas/OverseaPublishSlot';

const { STATE_SELECT_MARKET, STATE_SELECT_TYPE, STATE_SELECT_WORKER } = OverseaBagSlot;
const BANKNOTE = 19;

/**
 * Shared by all four markets. The fields ending in _1 belong to type 0 and those in _2 to the
 * other type.
 */
const market = {
  time_1: 60,
  time_2: 40,
  reward_money_1: 12,
  reward_money_2: 20,
  reward_1: [2, 100],
  reward_2: [2, 300],
  name_1: 'West',
  name_2: 'East',
};
/**
 * Holds only the rows and columns these tests touch, with small numbers, so that the results below
 * can be worked out by hand.
 */
const tables = {
  tb_faxing_config: [
    {
      id: 1,
      scb_bag: 4,
      hwfx_bag: 2,
      hwfx_list: 2,
      hwfx_renqi: [0, 100, 300],
      hwfx_renqi_add: [0, 20, 50],
      hwfx_worker_add: [10, 20, 35, 50],
    },
  ],
  tb_vip: [
    { id: 1, bb_changpian: 2, hwfx_time: 1 },
    { id: 2, bb_changpian: 50, hwfx_time: 1 },
  ],
  tb_changpian: [{ id: 1 }, { id: 2 }],
  tb_faxing: [{ id: 1, time: 10 }],
  tb_hwfx_market: [1, 2, 3, 4].map((id) => ({ id, ...market })),
  tb_jiequ: [{ id: 1, hwfx_worker_add: [100, 200, 300, 400] }],
  tb_staff: [{ id: 1, ability: 50, title: [3], skill: [1] }],
  tb_staff_skill: [{ id: 1, type: StaffMgr.STAFF_SKILL_SC_PQ, effect: 100 }],
  tb_bumen_build: [{ id: 1, add_3: [1, 1500] }],
  tb_artist: [{ id: 1, icon: 'a' }],
  tb_daoshi: [{ id: 1, icon: 'd' }],
  tb_item: [],
};

function open() {
  // Gives each market another style, so a mix-up of markets shows: the call for 1 yields 6, the
  // call for 2 yields 7.
  const globalMgr = { globalObj: { GetHaiWaiFaXingQuFeng: (market: number) => 5 + market } };
  const game = enterGame(tables, { globalMgr });
  const faxing = new FaxingMgr();
  const heard: unknown[] = [];
  // The manager has to be part of the game before `init` runs.
  Object.assign(game.game, { faxingMgr: faxing });
  for (const event of ['ku_changed', 'faxing_changed', 'oversea_bag_changed', 'oversea_publish_changed'])
    faxing.handel.on(event, null, (slot: unknown) => void heard.push(slot ? `${event} ${slot}` : event));
  game.tell(({ player }) => player.SetJieQu(1));
  faxing.init();
  // Forgets what setting up has told, so that tests see only their own events.
  heard.length = 0;
  const release = (place: number, mark: number, sign_time: number) =>
    game.tell(({ player }) =>
      player.SetFaXingRecordList(place, JSON.stringify({ id: 1, faxing_id: 1, mark, sign_time })),
    );
  // The marks of the releases still listed, followed by those that can be fetched.
  const marks = () => [faxing.recordList, faxing.can_getList].map((list) => list.map(({ mark }) => mark));
  const pass = (seconds: number) => {
    for (let i = 0; i < seconds; i++) {
      // The clock moves before the frames, so they already see the new second. Ten frames of 110
      // make 1100 milliseconds, so work that is due once a second comes up in each round.
      game.now.serverTimeBys++;
      // A second of frames.
      for (let k = 0; k < 10; k++) faxing.update(110);
    }
  };
  return { ...game, faxing, heard, release, marks, pass };
}

test('the library holds what the VIP level allows, and a text that makes no sense is left out', () => {
  const { faxing, tell, heard } = open();
  expect([faxing.faXingCount, faxing.isCanLuZhi, faxing.isCanFaxing]).toEqual([2, true, false]);
  tell(({ player }) => {
    // This text lacks its closing brace and cannot be parsed, so place 0 stays out of the list.
    player.SetFaXingRecordBag(0, '{"id": 1, "name": "A", "faxing_id": 1');
    player.SetFaXingRecordBag(2, '{"id": 1, "name": "B", "faxing_id": 1, "sale": 7}');
    player.SetFaXingRecordBag(8, '{"id": 2, "name": "C"}');
  });
  // The index is the place of the record and not its position in the list. C names no release, so
  // it has no template.
  expect(faxing.record_kuList.map(({ index, name, fx_temp }) => [index, name, fx_temp?.time])).toEqual([
    [2, 'B', 10],
    [8, 'C', undefined],
  ]);
  // Two records fill the two places of the library. The events go into a set, as their number does
  // not matter here.
  expect([faxing.isCanLuZhi, faxing.isCanFaxing, new Set(heard)]).toEqual([
    false,
    true,
    new Set(['ku_changed']),
  ]);
  tell(({ player }) => player.SetVip(2));
  // The table grants 50 at this level, yet 9 is expected, so the count has a limit of its own.
  expect([faxing.faXingCount, faxing.isCanLuZhi]).toEqual([9, true]);
});

test('a release is over when its time has come, also after a long pause', () => {
  const { release, marks, now, pass, heard, faxing } = open();
  const start = now.serverTimeBys;
  // A `sign_time` of 0 means that the release still waits. In the two others it is the moment when
  // they are over.
  release(0, 3, 0);
  release(1, 1, start + 5);
  release(3, 2, start + 900);
  expect(marks()).toEqual([[1, 2, 3], []]);
  // One second short of the end of mark 1; the next three seconds go past it.
  pass(4);
  heard.length = 0;
  pass(3);
  // The finished release changes lists with a single event.
  expect([marks(), heard, faxing.isHaveCanGet]).toEqual([[[2, 3], [1]], ['faxing_changed'], true]);
  // Jumps far past the end of mark 2 without frames in between. Mark 3 has no time yet and stays
  // where it is.
  now.serverTimeBys += 5000;
  pass(2);
  expect(marks()).toEqual([[3], [1, 2]]);
});

test('the server is reminded of releases that wait while none runs', () => {
  const { release, requests, pass, now } = open();
  // Counting also empties the list of requests, so each result covers only the time since the last
  // call.
  const reminders = () => requests.splice(0).filter(([name]) => name === 'faxing_update').length;
  pass(3);
  expect(reminders()).toBe(0);
  release(0, 1, 0);
  pass(2);
  expect(reminders()).toBe(1);
  // One reminder came within two seconds, but only two more within the next twelve, so they are
  // repeated at intervals and not every second.
  pass(12);
  expect(reminders()).toBe(2);
  // Writes over the same place, so the waiting release becomes a running one and the reminders
  // stop.
  release(0, 1, now.serverTimeBys + 100);
  pass(20);
  expect(reminders()).toBe(0);
  release(0, 1, 0);
  pass(2);
  expect(reminders()).toBe(1);
});

test('a record goes abroad step by step, and pays by market, popularity and staff', () => {
  const { faxing, tell, now, heard, closed } = open();
  // Nothing is chosen yet: `type` is null because 0 is a real type, and the 0 among the markets
  // must be skipped. The reward is a list of pairs, 19 of item 20 and 10,000 banknotes. The count
  // 19 equals the id of the banknotes, so a search that does not go pair by pair would find the
  // wrong number.
  const record = {
    id: 2,
    name: 'A',
    type: null,
    market_id: 0,
    market_id_temp: [3, 0, 2],
    time: now.serverTimeBys + 50,
    daoshi_info: { max: { tutor_id: 1, tutor_name: 'T', tutor_quality: 4 } },
    star_info: {
      max: { star_id: 1, star_name: 'S', star_quality: 4, star_force: 9 },
      min: { star_id: 1, star_name: 'W', star_quality: 2, star_force: 1 },
    },
    reward: [BANKNOTE + 1, BANKNOTE, BANKNOTE, 10_000],
  };
  // Each call writes the whole record again with the given fields replaced, so choices do not
  // carry over from one call to the next.
  const write = (more: object) =>
    tell(({ player }) => player.SetHwFaXingRecordBag(1, JSON.stringify({ ...record, ...more })));
  // The first slot belongs to place 1 of the player's records, which is where `write` puts them.
  const slot = faxing.getBagInfoByIndex(0)!;
  expect([slot.state, faxing.isCanLuZhi2, faxing.getOverseaRed()]).toEqual([0, true, false]);
  tell(({ player }) => {
    player.SetVip(1);
    // Popularity counts markets from 0, so this is market 2. With 101 it has passed the step at
    // 100 but not the one at 300, which gives level 1.
    player.SetHwFaXingRenQiVal(1, 101);
  });
  write({});
  expect([slot.state, heard, slot.baseMoney]).toEqual([
    STATE_SELECT_MARKET,
    ['oversea_bag_changed 1'],
    10_000,
  ]);
  // Styles are asked for by the id less one: market 3 asks for 2 and gets 7, market 2 asks for 1
  // and gets 6.
  expect(slot.marketInfoArr.map(({ id, style, fireLv }) => [id, style, fireLv])).toEqual([
    [3, 7, 0],
    [2, 6, 1],
  ]);
  // The artist is as well known as the tutor, and stronger.
  expect([slot.spokeMan2?.name, slot.spokeMan1?.name]).toEqual(['S', 'W']);
  expect(faxing.getOverseaRed()).toBe(true);
  closed.add(SystemId.SYS_HWFX);
  expect(faxing.getOverseaRed()).toBe(false);
  write({ market_id: 2 });
  // Without a type there is no column to read, so the time is 0 and the award empty.
  expect([slot.state, slot.getFaxingTime(), slot.getPublishAward()]).toEqual([STATE_SELECT_TYPE, 0, []]);
  write({ market_id: 2, type: 0 });
  expect([slot.state, slot.getFaxingTime(), slot.getPublishCompName()]).toEqual([
    STATE_SELECT_WORKER,
    60,
    'West',
  ]);
  expect(slot.getPublishAward()).toEqual([2, 100, BANKNOTE, 14_000]);
  // The extension raises the money by half, from 14,000 to 21,000, while the 100 of item 2 stay
  // the same.
  tell(({ player }) => player.SetBuildExtendLv(2, 1));
  expect(slot.getPublishAward()).toEqual([2, 100, BANKNOTE, 21_000]);
  tell(({ staff }) => staff.SetStaffId(0, 1));
  slot.workerID = 1;
  // His skill makes him twice as able abroad.
  const adds = [25, 50, 125, 200, 5000].map((ability) => {
    // Changes the template itself, so the bonus has to be worked out anew at each call.
    TemplateStore.getStaffTempById(1)!.ability = ability;
    return slot.getWorkerAttr();
  });
  // Doubled, the abilities are 50, 100, 250, 400 and 10,000, against steps at 100, 200, 300 and
  // 400. Below the first step the lowest bonus of 10 still holds, 250 reaches the second with 20,
  // and from 400 on it stays at 50.
  expect([adds, slot.state]).toEqual([[10, 10, 20, 50, 50], OverseaBagSlot.STATE_PUBLISH]);
  // The record was good for 50 seconds, so now its slot is free again.
  now.serverTimeBys += 60;
  expect([faxing.overseaBagList, faxing.isCanLuZhi2]).toEqual([[], true]);
});

test('what is published abroad waits for the player when it has ended', () => {
  const { faxing, tell, now, heard } = open();
  const end = now.serverTimeBys + 10;
  tell(({ player }) => {
    player.SetHwFaXingRecordList(1, JSON.stringify({ id: 1, staff_id: 4, end_time: end, award: [2, 5] }));
    player.SetHwFaXingRecordList(2, JSON.stringify({ id: 2, end_time: end + 10 }));
  });
  expect(heard).toEqual(['oversea_publish_changed 1', 'oversea_publish_changed 2']);
  // The one that ends later stands first, and a record without `staff_id` has worker 0.
  expect(faxing.overseaPublishList.map(({ index, workerID }) => [index, workerID])).toEqual([
    [2, 0],
    [1, 4],
  ]);
  expect([faxing.checkOverseaPublish(), faxing.canOverseaAward()]).toEqual([true, false]);
  // Exactly at the end counts as ended. The other one still has ten seconds to go.
  now.serverTimeBys = end;
  expect([faxing.canOverseaAward(), faxing.overseaPublishList[1].state]).toEqual([
    true,
    OverseaPublishSlot.STATE_AWARD,
  ]);
  tell(({ player }) => player.SetHwFaXingRecordList(1, ''));
  expect([faxing.canOverseaAward(), faxing.overseaPublishList.length]).toEqual([false, 1]);
});

test('the markets change at midnight after each Sunday', () => {
  const { faxing, now } = open();
  // Hours in local time, as seconds like those of the server clock.
  const at = (day: number, hour: number) => new Date(2024, 0, day, hour).getTime() / 1000;
  const [sunday, monday, saturday] = [at(7, 23), at(8, 0), at(13, 12)];
  const left = [sunday, monday, saturday].map((time) => {
    now.serverTimeBys = time;
    return faxing.getOverseaEndTime();
  });
  // One hour is left late on Sunday, a full week at the very start of Monday, and from Saturday
  // noon the 12 hours of that day and the 24 of Sunday.
  expect(left).toEqual([HOUR, 7 * DAY, 36 * HOUR]);
  const [before, after, later] = [sunday, monday, saturday].map((time) => faxing.getOverseaWeekStr(time));
  // Sunday still belongs to the week before, while Monday and Saturday share the same change.
  expect([before, after === later]).toEqual(['2024-1-8 00:00:00', true]);
});

test('after the player has left, nothing is heard of his records any more', () => {
  const { faxing, tell, heard, requests, release, pass } = open();
  // A waiting release would bring reminders within seconds, so the silence below shows that
  // `dispose` has stopped them too.
  release(0, 1, 0);
  faxing.dispose();
  heard.length = 0;
  requests.length = 0;
  tell(({ player }) => player.SetFaXingRecordBag(0, '{"id": 1}'));
  pass(5);
  expect([heard, requests, faxing.record_kuList]).toEqual([[], [], []]);
});
