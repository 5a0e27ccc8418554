/*
 * Drives a real GroupMgr with no server behind it. Setters write raw fields first, and nothing
 * reaches the member and packet records until the update hook is called with a flag and two masks,
 * so a test writes, updates and then reads. The guild and the player are built anew before a test,
 * while the clock stands still at NOW. The banquet phases and the order of members are tested as
 * plain functions with values of their own.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { setApp } from '../../core/app';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { JituanMainData } from '../../objects/guild/JituanMainData';
import { PlayerData } from '../../objects/player/PlayerData';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import { UpdateMask } from '../../objects/sync/UpdateMask';
import { TemplateStore } from '../../templates/TemplateStore';
import { GroupMgr } from './GroupMgr';
import { memberOrder } from './hall/memberOrder';
import { banquetPhase } from './rules/banquet';

const { JITUANMAIN_INT_BYTE1, JITUANMAIN_STR_JI_TUAN_RED_PACKE_INFO: PACKET, JITUAN_CEO } = JituanMainData;
const NOW = 10_000;
let guild: GroupMgr;
let player: PlayerData & { getGuid?: () => string };

/**
 * Builds the mask of numbers first and that of texts second, the order in which the hook takes
 * them. The hook is a field of the guild, so it is called with the guild as `this`. With
 * OBJ_OPT_NEW both masks may stay empty, since every record is read then.
 */
const update = (flags: number, ints: number[] = [], texts: number[] = []) => {
  const masks = [ints, texts].map((slots) => {
    const mask = new UpdateMask();
    for (const slot of slots) mask.SetBit(slot);
    return mask;
  });
  (guild._after_update as (...args: unknown[]) => void).call(guild, flags, ...masks);
};

beforeEach(() => {
  player = Object.assign(new PlayerData(), { getGuid: () => '1' });
  player.SetJiTuanGuid('jituanmain.9');
  guild = new GroupMgr();
  setApp({ objectMgr: { mainPlayerData: player }, groupMgr: guild, sync: { serverTimeBys: NOW } } as never);
  TemplateStore.setData({ tb_jt_config: [{ id: 1, award_number_times: 2 }], tb_jt_develop: [] } as never);
  // Guid 11 stands before 1 on purpose: a loose comparison would stop at place 0, while the player
  // belongs at place 1. The join time of 50 is what the start of a red packet is measured against.
  ['11', '1', '3'].forEach((guid, i) => {
    guild.SetMemberGuid(i, guid);
    guild.SetMemberName(i, `1_1,${guid}`);
    guild.SetMemberJoinTime(i, 50);
  });
});

test('only what has changed is told, and the player is not mistaken for number 11', () => {
  const arrived = vi.fn();
  const changed = vi.fn();
  guild.on(GroupMgr.GROUP_INFO_CHANGE, null, arrived);
  guild.on(EngineEvent.CHANGE, null, changed);
  update(SyncEvent.OBJ_OPT_NEW);
  expect([arrived.mock.calls.length, changed.mock.calls.length]).toEqual([1, 0]);
  // The table of levels is empty, so no row replaces the initial 12 artists.
  expect([guild.myIndex, guild.memberNum, guild.maxFightStarCount]).toEqual([1, 3, 12]);
  guild.SetMemberZhiWei(2, JITUAN_CEO);
  // This slot lies among the numbers of place 2, so CHANGE names that place alone.
  update(SyncEvent.OBJ_OPT_UPDATE, [JITUANMAIN_INT_BYTE1 + 2 * 50]);
  update(SyncEvent.OBJ_OPT_UPDATE, [], [PACKET + 4]);
  // Two calls with one list each: [2] for the post, and an empty list for the packet, which
  // touches no member but is still told.
  expect(changed.mock.calls).toEqual([[[2]], [[]]]);
  expect(guild.getCeoInfo()?.name).toBe('3');
});

test('nothing of a guild stays when the player has left it', () => {
  // The lender is member 3 and not the player, so the offer counts among those of other members.
  guild.SetJiTuanStarRentInfo(0, '{"id":5,"player_guid":"3"}');
  update(SyncEvent.OBJ_OPT_NEW);
  guild.init();
  expect(guild.memberRentInfo.length).toBe(1);
  const seen: number[] = [];
  guild.on(EngineEvent.CHANGE, null, () => seen.push(guild.memberNum));
  player.SetJiTuanGuid('');
  guild.onBaseDeleted();
  // A single 0 shows that CHANGE is heard once, and that the members are already empty by then.
  expect(seen).toEqual([0]);
  expect([guild.memberNum, guild.getMyMemberInfo(), guild.memberRentInfo, guild.is_creat]).toEqual([
    0,
    null,
    [],
    false,
  ]);
});

test('artists of a member who sends fewer are gone from the pool, and the later one has a place', () => {
  // The last part of an artist is the place in battle. Artists 5 and 8 both claim place 1 and the
  // later one, 8, gets it; 0 and the unreadable x leave 6 and 7 in the pool.
  guild.SetMemberFightStarInfo(0, '5,甲,0,100,1|6,乙,0,300,0|7,丙,0,200,x');
  guild.SetMemberFightStarInfo(1, '8,丁,0,50,1');
  update(SyncEvent.OBJ_OPT_NEW);
  expect(guild.getGroupFightStarsPool().map(({ starID }) => starID)).toEqual([6, 7]);
  expect(guild.getGroupFightStars()[1]).toMatchObject({ starID: 8, playerGuid: '1' });
  // Sending 5 alone must drop 6 and 7. With placed artists included, 5 is listed although 8 holds
  // its place.
  guild.SetMemberFightStarInfo(0, '5,甲,0,100,1');
  update(SyncEvent.OBJ_OPT_NEW);
  expect(guild.getGroupFightStarsPool(true).map(({ starID }) => starID)).toEqual([5, 8]);
});

/**
 * Can be taken as it stands: it started at 100, after the player joined at 50, it ends exactly at
 * NOW, and one of its two shares is gone.
 */
const packet = {
  index: 1,
  start_time: 100,
  end_time: NOW,
  list: [{ guid: '11' }],
  reward: [
    [1, 5],
    [1, 6],
  ],
  type: 0,
};
// The columns are the content, the shares taken today and the packets expected. The limit is 2 a
// day, so a count of 2 closes type 0 but not type 1.
test.each([
  ['with a share left', packet, 0, 1],
  ['that another has emptied', { ...packet, list: [{}, {}] }, 0, 0],
  ['from before the player was there', { ...packet, start_time: 49 }, 0, 0],
  ['of which he has had enough today', packet, 2, 0],
  ['of another kind, which counts by itself', { ...packet, type: 1 }, 2, 1],
  ['that is too old', { ...packet, end_time: NOW - 1 }, 0, 0],
  ['of which he has his share', { ...packet, list: [{ guid: '1' }] }, 0, 0],
  ['that makes no sense', 'x', 0, 0],
])('a red packet %s', (_, content, taken, count) => {
  guild.SetJiTuanRedPackeInfo(3, typeof content === 'string' ? content : JSON.stringify(content));
  player.SetJtGrabCount(taken);
  update(SyncEvent.OBJ_OPT_NEW);
  expect(guild.getRedPacketList().length).toBe(count);
});

test.each([
  [0, 'none'],
  [1000, 'preparation'],
  [1600, 'preparation'],
  [1601, 'meal'],
  [3399, 'meal'],
  [3400, 'over'],
])('a banquet at %d', (now, phase) => {
  // The lengths are minutes and the clock runs in seconds: from 1000 the preparation lasts 600, up
  // to and including 1600, and the meal 1800 more, so that 3400 is already over.
  const config = { preparation_time: 10, receive_time: 30 };
  expect(banquetPhase(now === 0 ? 0 : 1000, now, config)).toBe(phase);
});

test('members stand by their post; of the same one the player, those who are online, and who does more', () => {
  update(SyncEvent.OBJ_OPT_NEW);
  const of = (guid: string, post: number, isOnline: boolean, totalStock: number) =>
    ({ guid, post, isOnline, totalStock }) as never;
  const members = [
    of('a', 0, true, 5),
    of('b', 0, true, 9),
    of('c', 0, false, 99),
    of('1', 0, false, 0),
    of('d', 3, false, 0),
  ];
  // The post decides first, so d leads. The player comes next though he is offline with no stock,
  // then b before a by 9 to 5, and c last in spite of his 99.
  expect(memberOrder(members, '1').map(({ guid }) => guid)).toEqual(['d', '1', 'b', 'a', 'c']);
});
