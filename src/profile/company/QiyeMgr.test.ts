/*
 * Checks the company manager on small tables of its own: which pages follow a larger scale or a
 * fight, and what it answers about conditions, policies and district tasks. Each test starts from
 * `found`, changes the player through `tell`, and reads the open pages or the manager's answers.
 * Pages come one after another, so a test has to close the current one before it can expect the
 * next.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '../../engine/time/Clock';
import { timer } from '../../engine/time/Timer';
import { enterGame } from '../../testing/enterGame';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { QiyeMgr } from './QiyeMgr';

/**
 * Scales 1 and 2 share their premises and scale 3 has others, while the 6 of scale 4 lies above
 * the highest premises. Each scale asks for an income of 500 a minute and an ability of 100. Place
 * n for a policy opens at scale n. Policies 1 and 2 are of kind 7, policy 3 of kind 2.
 */
const tables = {
  tb_qiye: [1, 1, 2, 6].map((scene_lv, i) => ({
    id: i + 1,
    name: `scale ${i + 1}`,
    scene_lv,
    limit: 5,
    condition: [2, 500, 1, 100],
    phone: 40 + i,
  })),
  tb_qiye_pos: [1, 2, 3, 4, 5].map((id) => ({ id, open: [1, id] })),
  tb_qiye_policy: [5, 10, 7].map((number, i) => ({ id: i + 1, policy: i < 2 ? 7 : 2, number })),
  tb_head: [{ id: 1, type: 3, target: 3, gender: 1 }],
  tb_task_duanwei: [
    { id: 1, jiequ: 2, type: 3, number: [5], time: 1 },
    { id: 2, jiequ: 1, type: 3, number: 5, time: 1 },
    { id: 3, jiequ: 1, type: 2, number: 50, time: 2 },
  ],
};

function found(scale = 1) {
  clock.manual();
  const game = enterGame(tables);
  // The scale is set before the manager is made, so it counts as the starting state and no page
  // announces it.
  game.tell(({ player }) => {
    player.SetCompanyScale(scale);
    player.SetJieQu(1);
  });
  const qiyeMgr = new QiyeMgr();
  qiyeMgr.init();
  const { general } = game.uiRoot;
  const shown = () => general.pages.map(({ pageId }) => pageId);
  const close = async (pageId: number) => {
    general.getPage(pageId)!.close();
    // Lets the promise callbacks that wait for the close run, so that the next page is open when
    // the test looks.
    await Promise.resolve();
  };
  // The result of the fight comes in first; the pages that follow it are looked at once the battle
  // result has been closed.
  const fight = (kind: number, award: number[]) => {
    qiyeMgr.qiyeBossData(kind, award);
    game.uiRoot.topUnder.open(PageId.SHANGYEYANCHU_BATTLE_RESULT).close();
  };
  return { ...game, qiyeMgr, general, shown, close, fight };
}
// The clock is shared, so it has to run by itself again before another test uses it.
afterEach(() => clock.automatic());

test('a larger scale is announced', () => {
  const { tell, shown, general } = found();
  tell(({ player }) => player.SetCompanyScale(2));
  expect([shown(), general.pages[0].data]).toEqual([[PageId.STAGE_LEVELUP_PAGE], [true]]);
  // The same scale again is no growth, so no second page opens.
  tell(({ player }) => player.SetCompanyScale(2));
  expect(shown()).toHaveLength(1);
});

test('a scale with other premises moves the company, and somebody offers a new picture', async () => {
  const { tell, general, shown, close, qiyeMgr, game } = found(2);
  const moved = vi.fn();
  qiyeMgr.handel.on(QiyeMgr.SCENE_LV, null, moved);
  // This page is open when the scale grows, and it is gone once the talk begins.
  general.open(PageId.BEI_BAO);
  tell(({ player }) => player.SetCompanyScale(3));
  expect(shown()).toEqual([PageId.NPC_TALK_PAGE]);
  await close(PageId.NPC_TALK_PAGE);
  expect([shown(), moved.mock.calls.length]).toEqual([[PageId.FANG_CHAN_ZHENG], 0]);
  await close(PageId.FANG_CHAN_ZHENG);
  expect(moved).toHaveBeenCalledWith('');
  // With the manual clock, time has to be stepped and the timers updated by hand: the first 300
  // change the map, the next 300 bring the call, whose 42 is the `phone` of scale 3.
  clock.step(300);
  timer.update();
  expect([game.gameMgr.changeMap.mock.calls, shown()]).toEqual([[[1]], []]);
  clock.step(300);
  timer.update();
  expect([shown(), general.pages[0].data]).toEqual([[PageId.TELEPHONE_TALK], [42]]);
  await close(PageId.TELEPHONE_TALK);
  expect(shown()).toEqual([PageId.CHANGE_PHOTO]);
});

test('after a fight come its reward, the promotion and the new policy', async () => {
  const { tell, shown, close, fight, general } = found();
  fight(1, []);
  expect(shown()).toEqual([]);
  tell(({ player }) => player.SetPlayerBit(51, true));
  fight(1, [1, 50]);
  expect(shown()).toEqual([PageId.QIYE_GUIMO_BOSS_REWARD]);
  await close(PageId.QIYE_GUIMO_BOSS_REWARD);
  expect(shown()).toEqual([PageId.STAGE_LEVELUP_PAGE]);
  tell(({ player }) => {
    player.SetCompanyPolicyId(1, true);
    // Policy bits count from 0, so bit 98 is policy 99. Of the two policies gained together, the
    // page shows this one.
    player.SetCompanyPolicyId(98, true);
  });
  await close(PageId.STAGE_LEVELUP_PAGE);
  expect([shown(), general.pages[0].data]).toEqual([[PageId.QIYE_NEW_POLICY], [99]]);
  await close(PageId.QIYE_NEW_POLICY);
  // No policy is new this time, so the promotion is the last page.
  fight(2, []);
  await close(PageId.STAGE_LEVELUP_PAGE);
  expect(shown()).toEqual([]);
});

test('the next scale takes a company level, and an income in an hour', () => {
  const { tell, qiyeMgr } = found();
  const state = (level: number, perMinute: number, force: number) => {
    tell(({ player }) => {
      player.SetCompanyLv(level);
      player.SetBanknoteBenefit(perMinute);
      player.SetForce(force);
    });
    return [qiyeMgr.isCanUp, qiyeMgr.isAllComplete];
  };
  // In turn, the ability is one short, the company level is too low though the conditions are met,
  // and the income is one short.
  expect(state(5, 500, 99)).toEqual([false, false]);
  expect(state(4, 500, 100)).toEqual([true, false]);
  expect(state(5, 499, 100)).toEqual([false, false]);
  // The row's 500 a minute are told by the hour: 500 * 60 = 30,000.
  expect(qiyeMgr.missing).toEqual([2, 30_000]);
  expect(state(5, 500, 100)).toEqual([true, true]);
  expect([qiyeMgr.getConditionDesc(10, 3), qiyeMgr.getConditionDesc(3, 100_000)]).toEqual([
    '企业规模：scale 3',
    '能力值：100/10万',
  ]);
  // The row of scale 4 says 6, which is cut to the last premises, 4.
  tell(({ player }) => player.SetCompanyScale(4));
  expect(qiyeMgr.sceneLv).toBe(4);
});

test('policies of one kind add up, and a free place is told of while it costs nothing', () => {
  const { tell, qiyeMgr, now, closed } = found(3);
  const place = (...policies: number[]) =>
    tell(({ player }) => {
      policies.forEach((policy, i) => {
        player.SetCompanyPolicyPos(i, policy);
      });
    });
  expect([qiyeMgr.getPolicyAdd(7), qiyeMgr.checkPolicyEmpty()]).toEqual([0, true]);
  // Policies 1 and 2 add 5 + 10 = 15, and policy 3 is of another kind. At scale 3 only three
  // places are open and all of them are now taken.
  place(1, 3, 2);
  expect([qiyeMgr.getPolicyAdd(7), qiyeMgr.isHavePolicy(3), qiyeMgr.checkPolicyEmpty()]).toEqual([
    15,
    true,
    false,
  ]);
  place(1, 3, 0);
  expect(qiyeMgr.checkPolicyEmpty()).toBe(true);
  tell(({ player }) => player.SetCompanyPolicyFreeTime(now.serverTimeBys + 1));
  expect(qiyeMgr.checkPolicyEmpty()).toBe(false);
  // The free time is over again, so only the closed system can make the answer false.
  now.serverTimeBys += 2;
  closed.add(SystemId.SYS_QYGM_ZC);
  expect(qiyeMgr.checkPolicyEmpty()).toBe(false);
});

test('a district task can be claimed if it belongs to the district of the player', () => {
  const { tell, qiyeMgr } = found();
  const task = (id: number, value: number, claimed = 0) => {
    tell(({ player }) => {
      // Index 11 is the last of the twelve tasks, so the search has to reach the end of the list.
      player.SetJieQuTaskId(11, id);
      player.SetJieQuTaskVal(11, value);
      player.SetJieQuTaskCount(11, claimed);
    });
    return qiyeMgr.updateJiFenRed();
  };
  // Task 1 is of district 2. Task 2 needs a value of 5 and can be claimed once. Task 3 goes by the
  // player's ability, so its own value of 99 does not count.
  expect([task(1, 9), task(2, 4), task(2, 5), task(2, 5, 1), task(3, 99)]).toEqual([
    false,
    false,
    true,
    false,
    false,
  ]);
  tell(({ player }) => player.SetForce(50));
  expect(task(3, 0)).toBe(true);
});
