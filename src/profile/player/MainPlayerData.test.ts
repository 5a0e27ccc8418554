/*
 * Checks what the player object works out from raw server fields and the tables. Inside `tell` the
 * name `player` means the server's side, which is written to; outside it is the object under test,
 * which is read. The small tables below are shared by the tests, so changing a row can move the
 * expected numbers of several. Some reads use up what they report, so the order of calls matters.
 */
import { expect, test, vi } from 'vitest';
import { enterGame } from '../../testing/enterGame';
import { SystemId } from '../../ui/registry/SystemId';
import { MainPlayerData } from './MainPlayerData';

/**
 * Levels 1 and 2 lie in the first district and 3 and 4 in the second. The VIP values 3, 3, 5, 4
 * include a repeat and a drop on purpose, and the thresholds in `bumen_nengli` set the grades of a
 * department.
 */
const tables = {
  tb_lv: [1, 1, 2, 2].map((jiequ, i) => ({ id: i + 1, jiequ })),
  tb_vip: [3, 3, 5, 4].map((hwfx_time, i) => ({ id: i + 1, hwfx_time, record_random_num: i + 2 })),
  tb_qiye_zonghe: [
    { id: 1, bumen_nengli: [0, 100, 300, 600, 1000], scb_reward_add: 2, ggb_cost_decrease: 0.5 },
  ],
  tb_qiye_config: [{ id: 1, work_number: [10, 20, 30, 40, 50], swb_reward_add: 10 }],
  tb_lz2_guochang: [{ id: 1, record_score_coefficient: 3 }],
  tb_bumen_lv: [{ id: 1, limit: 2, cost: [19, 500] }],
  tb_zhuangxiu: [
    { id: 1, build_type: 1, open: [3, 0], cost: [19, 10] },
    { id: 2, build_type: 2, open: [1, 0], cost: [19, 10] },
  ],
  tb_game_config: [
    {
      id: 1,
      give_times: [3, 2, 1],
      game_time: 60,
      stop_bufftime: 5,
    },
  ],
  tb_head: [
    { id: 1, type: 0, picture_3: 'lead_3' },
    { id: 2, type: 1, target: 9 },
  ],
  tb_sczl_hard: [{ id: 1, difficulty_section: Array(20).fill(100), standard_difficulty: 50 }],
  tb_sczl_timesaward: [{ id: 1, times: [10] }],
  tb_sczlconfig: [{ id: 1, add_times: 2, add: 200, ratio: [1, 2] }],
};

test('banknotes are kept for a minute and read for an hour', () => {
  const { player, tell } = enterGame(tables);
  const read = (perMinute: number) => {
    tell(({ player }) => player.SetBanknoteBenefit(perMinute));
    return player.GetBanknoteBenefit();
  };
  // 0.5 a minute makes 30 an hour. 1.99 makes 119.4, of which 119 remains, as only whole banknotes
  // are read.
  expect([0.5, 1.99, 0].map(read)).toEqual([30, 119, 0]);
});

test('an absence is worth telling of after ten minutes, if the company earned anything', () => {
  const { player, tell, now } = enterGame(tables);
  const away = (seconds: number, perMinute = 10) => {
    tell((server) => {
      server.player.SetOffLineTime(now.serverTimeBys - seconds);
      server.player.SetBanknoteBenefit(perMinute);
    });
    return player.checkShowOffline();
  };
  // Exactly 600 seconds are not enough, 601 are. Without income nothing is told, and 0.001 a
  // minute is less than one banknote an hour, which counts as none however long he was away.
  expect([away(600), away(601), away(601, 0), away(1e6, 0.001)]).toEqual([false, true, false, false]);
  // He came back soon, and has played since.
  tell((server) => server.player.SetOnLineTime(now.serverTimeBys - 3500));
  // The absence ends when he came online, 3500 seconds ago: leaving 3600 seconds ago makes only
  // 100 seconds away, leaving 7200 ago makes 3700.
  expect([away(3600), away(7200)]).toEqual([false, true]);
});

test('a new district is told of at its first company level, and a new level once', () => {
  const { player, tell, game } = enterGame(tables);
  const rise = (level: number) => tell(({ player }) => player.SetCompanyLv(level));
  rise(1);
  expect([player.checkJieQu(), player.checkQiYeLv()]).toEqual([false, false]);
  rise(3);
  // Level 3 is the first of the second district. checkQiYeLv is called twice because its first
  // call uses up the news.
  expect([player.checkJieQu(), player.checkQiYeLv(), player.checkQiYeLv()]).toEqual([true, true, false]);
  expect(game.wxTool.senMsgToPlatform.mock.calls).toEqual([[5], [3]]);
});

test('the next VIP level is the first that allows more', () => {
  const { player } = enterGame(tables);
  // Levels 1 and 2 allow 3, so the next gain is the 5 of level 3. From level 3 the following row
  // offers only 4, which is less, and levels 4 and 9 have nothing after them: -1.
  expect([1, 2, 3, 4, 9].map((level) => player.getNextVip(level, 'hwfx_time'))).toEqual([3, 3, -1, -1, -1]);
  // Level 3 is the row with 4 recordings. No row reaches 9, which gives 0 here and not -1.
  expect([player.getMusicRecordVip(4), player.getMusicRecordVip(9)]).toEqual([3, 0]);
  expect(player.getOverseaRemainCount()).toBeUndefined();
});

test('the force of a department has a grade, which sets what it brings', () => {
  const { player, tell } = enterGame(tables);
  const grade = (force: number) => {
    tell((server) => {
      server.player.SetCompanyScale(1);
      for (const type of [0, 1, 2, 3]) server.player.SetBuMenFight(type, force);
    });
    return player.getBumenForceIdx(1);
  };
  // A threshold counts as soon as it is reached: 99 stays in grade 0, 300 is already grade 2, 650
  // lies between 600 and 1000, and 2000 stops at the last grade, 4.
  expect([0, 99, 300, 650, 2000].map(grade)).toEqual([0, 0, 2, 3, 4]);
  // Type 5 is outside the four departments and brings 0.
  expect([1, 2, 3, 4, 5].map((type) => player.getBumenForceAward(type, 1))).toEqual([1200, 200, 800, 40, 0]);
  expect([1, 2, 3].map((type) => player.getBumenForceStr(type, 4))).toEqual([
    '评分爆棚',
    '消耗微小',
    '奖励爆棚',
  ]);
});

test('furniture is worth a look when its department stands and the company is large enough', () => {
  const building = { level: 1, furnituresDic: [undefined, 5] };
  // Only a building of type 1 stands. The second piece of furniture needs just scale 1 but belongs
  // to type 2, so it must not count.
  const gameMgr = { getBuildingByType: (type: number) => (type === 1 ? building : undefined) };
  const { player, tell, closed } = enterGame(tables, { gameMgr });
  const grow = (scale: number) => tell(({ player }) => player.SetCompanyScale(scale));
  tell(({ player }) => player.SetBanknote(10));
  // The cheaper condition of the piece for type 2 is met here, yet the answer is no: the piece for
  // type 1 opens at scale 3.
  grow(2);
  expect(player.getCanBuyFurniture()).toBe(false);
  grow(3);
  expect(player.getCanBuyFurniture()).toBe(true);
  closed.add(SystemId.SYS_JIAJU);
  expect(player.getCanBuyFurniture()).toBe(false);
});

test('the amusement park is worth a visit while the game that is played now has a play left', () => {
  const { player, tell } = enterGame(tables);
  const play = (game: number) => {
    tell(({ player }) => player.SetCurGameType(game));
    return player.getGameCenterActive();
  };
  // Game 0 means that none is being played, so there is nothing to visit.
  expect([0, 1].map(play)).toEqual([false, true]);
  tell(({ player }) => player.SetGameCenterCount(0, 3));
  // All three plays of the first game are used, so game 1 is over while game 2 still has its own
  // two. Games count from 1, but their counters from 0.
  expect([play(1), play(2), player.getGameCenterState(0)]).toEqual([false, true, [0, 3]]);
});

test('counters of the assistance are halves of a slot, or come from what the player has', () => {
  const { player, tell } = enterGame(tables);
  // One slot holds two counters of 16 bits: type 10 reads the lower half of slot 5, which is 1,
  // and type 11 the upper half, which is 2.
  tell(({ player }) => {
    player.SetUInt32(MainPlayerData.PLAYERDATA_INT_NSD_QRRW_COUNT + 5, 0x0002_0001);
    player.SetForce(12.7);
    player.SetLoginBit(3, true);
  });
  const count = (type: number, day?: number) => player.GetNsdQrrwCount(type, 1, day);
  // Type 34 comes from the force, 12.7 without its fraction. Type 39 asks for the login of a given
  // day, so only day 3, whose bit is set, gives 1.
  expect([count(10), count(11), count(34), count(39, 3), count(39, 2)]).toEqual([1, 2, 12, 1, 0]);
});

test('the market occupation waits with a reward, a boss or an attempt that can be bought', () => {
  const { player, tell } = enterGame(tables, { activityMgr: { getSczlOpen: () => 0 } });
  const at = (stage: number, bosses: number, banknotes: number) => {
    tell((server) => {
      server.player.SetMarkHoldQiShu(1);
      server.player.SetMarkHoldId(stage);
      server.player.SetMarkHoldBoss(bosses);
      server.player.SetBanknote(banknotes);
    });
    return player.getSczlRed();
  };
  // The first pair differs only in the boss count, the second only in banknotes: 49 are too few
  // for another attempt, 50 are enough.
  expect([at(6, 1, 0), at(6, 2, 0), at(1, 9, 49), at(1, 9, 50)]).toEqual([true, false, false, true]);
  // Both stages lie beyond the 10 in `times`, so a reward waits even without banknotes.
  expect([at(11, 9, 0), at(21, 9, 99)]).toEqual([true, true]);
  tell(({ player }) => player.SetMarkHoldAwardBit(0, true));
  // With the reward taken, stage 11 needs banknotes again. Stage 21 lies past the 20 sections of
  // the table, and there even 99 banknotes give no dot.
  expect([at(11, 9, 0), at(21, 9, 99)]).toEqual([false, false]);
});

test('funds and the pass are told of when the server has changed them', () => {
  const { player, tell } = enterGame(tables);
  const changed = vi.fn();
  player.on(MainPlayerData.EVENT_JIJIN_CHANGED, null, changed);
  // Diamonds belong to neither the funds nor the pass, so the event must stay silent.
  tell(({ player }) => player.SetDiamond(5));
  expect(changed).not.toHaveBeenCalled();
  // Two separate updates from the server, so the listener is expected to hear of each one.
  tell(({ player }) => player.SetJiJinAwardBit(255, true));
  tell(({ player }) => player.SetZhanLingExp(5));
  expect(changed).toHaveBeenCalledTimes(2);
});

test('a head shows the picture of its kind', () => {
  const { player } = enterGame(tables);
  const skin = (head: number) => {
    const image = { skin: '' };
    player.showPlayerImage(head, image as any);
    return image.skin;
  };
  // Head 1 has a picture of its own. Head 2 points to target 9, for which the tables hold no row,
  // so its skin stays empty. Head 5 has no row at all and falls back to lead_2.
  expect([1, 2, 5].map(skin)).toEqual(['ui/icon/lead_3.png', '', 'ui/icon/lead_2.png']);
  expect(player.getGuid()).toBe('7');
});
