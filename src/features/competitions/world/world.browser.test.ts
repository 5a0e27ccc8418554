/*
 * Tests the world draft in a browser, from the tips and dots of the auditions through challenges
 * to the rounds, playback and standings of the knock-out. The helper open builds a game at a given
 * stage with a standing server clock; tell changes the server's data, reply delivers an answer,
 * and sent, tips and told show what the client did in return. Timed steps move on through pass, so
 * its amounts are tied to the delays in the pages, and loaded waits for pages that open.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { DAY, HOUR } from '../../../core/time';
import { Protocol } from '../../../net/protocol/Protocol';
import { SharedDefs } from '../../../objects/SharedDefs';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { Told, toldTo } from '../../../testing/Told';
import { PageId } from '../../../ui/registry/PageId';
import { pages as selectors } from '../pages';
import { progressOf } from './auditions/ChallengeChests';
import { pages } from './pages';

/**
 * Pages that belong to other features are replaced by Told classes, so a test can check what they
 * were opened with instead of running them.
 */
const others = {
  ...selectors,
  ShangyeyanchuBattlePage: class extends Told {},
  SkillAddEffPage: class extends Told {},
  TongyongBuyTimesPage: class extends Told {},
  YirenshangzhenPage: class extends Told {},
  StarMainPage: class extends Told {},
};

const {
  WORLD_DRAFT_STATE_ONE_READY: READY,
  WORLD_DRAFT_STATE_TWO_START: FIGHTS,
  WORLD_DRAFT_STATE_FOUR_START: SEMI_FINALS,
  WORLD_DRAFT_STATE_END: END,
} = SharedDefs;
/**
 * Eight ids, as many as a challenge demands; a 0 in such a list is an empty place.
 */
const TEAM = [15, 16, 5, 7, 8, 9, 10, 11];
/**
 * Far from midnight, and 11.5 hours before the time of day when challenges close.
 */
const noon = () => new Date().setHours(12, 0, 0, 0);

/** A game at an hour of the day; the server's clock stands. */
async function open(stage = 0, time = noon()) {
  const marks = new Set<number>();
  // Held in an object so that the setter below changes what the getter returns later in the same
  // test.
  const kept = { flag: '' };
  const clientDataRemoteMgr = {
    getNewPolicyState: () => true,
    getCommonBit: (mark: number) => marks.has(mark),
    setCommonBit: (mark: number, isSet: boolean) => void (isSet ? marks.add(mark) : marks.delete(mark)),
  };
  const localStorageMgr = {
    getDingliuFlag: () => kept.flag,
    setDingliuFlag: (flag: string) => {
      kept.flag = flag;
    },
  };
  // The server counts in seconds, Date in milliseconds.
  const sync = { serverTimeBys: time / 1000 };
  const game = await openFeature(pages, { clientDataRemoteMgr, localStorageMgr, sync }, others);
  game.tell((server) => {
    for (const id of TEAM) sign(server, id);
    server.player.SetWorldDraftTeamInfo(JSON.stringify(TEAM));
    // 90 seconds ahead is read as "01分" in the stage tip, and the 7200 of the season's end as
    // "02时".
    server.global.SetWorldDraftTime(time / 1000 + 90);
    server.global.SetWorldDraftEndTime(time / 1000 + 7200);
    server.global.SetWorldDraftState(stage);
  });
  // Hands the message to the client's own dispatcher, so the receivers of the pages run as they do
  // for a real answer.
  const answer = (opcode: number, message: object) => app.network.disptchHanlder(opcode, message);
  const told = (id: number) => toldTo(game.root.general, id);
  return { ...game, sync, reply: answer, told };
}

function sign({ stars }: Server, id: number): void {
  // Slots count from 0 and ids from 1, so id 15 lies in slot 14.
  stars.SetStarId(id - 1, id);
  // Force rises with the id, which makes the strongest team order the ids from high to low.
  stars.SetStarForce(id - 1, 100 * id);
  stars.SetStarStars(id - 1, 1);
  stars.SetStarName(id - 1, '甲');
}

const opponent = (rank: number) => ({
  ...{ name: `公司${rank}`, rank, force: 1000, guid: `robot${rank}`, head: 'head_3', sex: 1 },
  star_list: [{ id: 15, stars: 2 }],
});

const result = {
  ...{ result: 1, my_old_rank: 60, my_new_rank: 80, target_old_rank: 70, target_new_rank: 60 },
  ...{ old_top: 0, new_top: 120, reward: [] as number[] },
  fightData: {
    my_info: { name: '甲', head: '' },
    target_info: { name: '乙', head: 'head_3', guid: 'robot1' },
  },
};

test('a stage is announced once, and the tip of a round comes back with the next day', async () => {
  const { tell, sync } = await open(FIGHTS);
  const { dingliuMgr } = app;
  const heard: number[] = [];
  dingliuMgr.info.on('STAGE_CHANGE', heard, () => heard.push(dingliuMgr.info.stage));
  expect([dingliuMgr.getHudTipsType(), dingliuMgr.info.getJSTimeTips()]).toEqual([2, '01分后开始4强准备']);
  // Marks the tip as seen, so the type falls to -1 until the day changes.
  dingliuMgr.updateHudTipsType();
  expect(dingliuMgr.getHudTipsType()).toBe(-1);
  sync.serverTimeBys += DAY;
  expect(dingliuMgr.getHudTipsType()).toBe(2);
  // Setting the same stage again must not raise the event; heard therefore holds just READY at the
  // end.
  tell(({ global }) => global.SetWorldDraftState(FIGHTS));
  tell(({ global }) => global.SetWorldDraftState(READY));
  expect([heard, dingliuMgr.getHudTipsType()]).toEqual([[READY], -1]);
});

test('dots tell of challenges, of chests that are open, and of the next reward alone', async () => {
  const { tell, closed } = await open();
  const { dingliuMgr } = app;
  expect([dingliuMgr.getHxRed(), dingliuMgr.getJfJlRed()]).toEqual([true, false]);
  // Five fights use up the challenges of the day, and the dot goes out.
  tell(({ player }) => player.SetWorldDraftFightCount(5));
  expect(dingliuMgr.getHxRed()).toBe(false);
  // The weekly count reaches the first chest at 5, so the dot returns although no challenge is
  // left.
  tell(({ player }) => player.SetWorldDraftWeekFightCount(5));
  expect(dingliuMgr.getHxRed()).toBe(true);
  // With the chest taken, the first dot goes out; the best rank of 60 now opens a reward beyond
  // the one already collected.
  tell(({ player }) => {
    player.SetWorldDraftBoxBit(0, true);
    player.SetWorldDraftMaxRank(60);
    player.SetWorldDraftAwardBit(0, true);
  });
  expect([dingliuMgr.getHxRed(), dingliuMgr.getJfJlRed()]).toEqual([false, true]);
  // A closed feature shows no dot, even with a reward waiting.
  closed.add(85);
  expect(dingliuMgr.getJfJlRed()).toBe(false);
  // Five thresholds make steps of 0.2: the first is full, and 7 lies 2/5 of the way from 5 to 10,
  // so 0.2 + 0.08 = 0.28.
  expect(progressOf(7, [5, 10, 20, 30, 45])).toBeCloseTo(0.28);
});

test('a challenge names the place in the answer, and is refused for what is missing', async () => {
  const { tell, tips, sent, tap, reply, told, root, sync, ...game } = await open();
  await game.open(PageId.DINGLIU_DRAFT_MAIN_PAGE);
  pass(50);
  // The first row shows the second of these entries, so the challenge below must send place 2 and
  // not the number of the row.
  reply(Protocol.MSG_WORLD_DRAFT_SELECT, { type: 1, data: JSON.stringify([50, 90, 90].map(opponent)) });
  pass(1000);
  await tap('btn_check');
  const challenge = () => tap('list_rank.0.btn_go');
  const times = sync.serverTimeBys;
  // Noon plus 11.5 hours is exactly 23:30, the first moment at which a challenge is refused.
  sync.serverTimeBys = times + 11.5 * HOUR;
  await challenge();
  sync.serverTimeBys = times;
  // Seven artists and an empty place: the challenge is refused and the team page opens instead.
  tell(({ player }) => player.SetWorldDraftTeamInfo('[15,16,5,7,8,9,10,0]'));
  await challenge();
  // splice(0) reads the tips and empties the list, so the next check sees new ones alone.
  expect([tips.splice(0), told(PageId.YIRENSHANGZHEN_PAGE)]).toEqual([
    ['每天23:30后不能挑战', '海选之战必须上阵8个艺人'],
    [1, 8],
  ]);
  root.general.close(PageId.YIRENSHANGZHEN_PAGE);
  tell(({ player }) => {
    player.SetWorldDraftTeamInfo(JSON.stringify(TEAM));
    // 35 fights with 10 purchases leave nothing to use or buy, while 34 below leaves one
    // challenge.
    player.SetWorldDraftFightCount(35);
    player.SetWorldDraftBuyCount(10);
  });
  await challenge();
  expect(tips.splice(0)).toEqual(['购买次数不足']);
  tell(({ player }) => player.SetWorldDraftFightCount(34));
  // Drops earlier requests, so the check covers the two taps that follow.
  sent.length = 0;
  await challenge();
  await challenge();
  // Two taps give one request, because the first is still without an answer.
  expect(sent.splice(0)).toEqual([['world_draft_fight', 2, '']]);
  reply(Protocol.MSG_WORLD_DRAFT_FIGHT, { pos: 2, result: JSON.stringify(result) });
  await loaded();
  pass(500);
  expect(root.general.isOpened(PageId.DINGLIU_DRAFT_RESULT_PAGE)).toBe(true);
  root.general.close(PageId.DINGLIU_DRAFT_RESULT_PAGE);
  pass(500);
  // Closing the result asks for new opponents; sent was emptied above, so nothing else may have
  // gone out.
  expect(sent).toEqual([['world_draft_select', 1, '']]);
});

test('before a fight the team can change; a second tap does not use up another challenge', async () => {
  const { sent, tips, tap, tell, reply, told, root, ...game } = await open();
  // The position 3 counts from 0, and the request further down names it as place 4.
  const { view } = await game.open(PageId.DINGLIU_DRAFT_FIGHT_PRE_PAGE, (page) =>
    page.setData(opponent(50), 3),
  );
  // Whoever is moved leaves his place empty.
  tell(({ player }) => player.SetWorldDraftTeamInfo('[15,16,5,7,8,9,10,0]'));
  await tap('btn_challenge');
  expect([sent, tips, told(PageId.YIRENSHANGZHEN_PAGE)]).toEqual([[], ['海选之战必须上阵8个艺人'], [1, 8]]);
  root.general.close(PageId.YIRENSHANGZHEN_PAGE);
  tell(({ player }) => player.SetWorldDraftTeamInfo(JSON.stringify(TEAM)));
  expect([view.txt_count.text, view.view_my.label_force.text]).toEqual(['今日剩余挑战次数：5', '能力:8748']);
  await tap('btn_onekey');
  await tap('btn_onekey');
  // The strongest come first, and the second tap sends nothing more.
  expect(sent.splice(0)).toEqual([['world_draft_team', '[16,15,11,10,9,8,7,5]']]);
  await tap('btn_challenge');
  await tap('btn_challenge');
  expect(sent.splice(0)).toEqual([['world_draft_fight', 4, '']]);
  // An empty result must leave the page open; the full one after it leads to the battle.
  reply(Protocol.MSG_WORLD_DRAFT_FIGHT, { pos: 4, result: '' });
  expect(root.general.isOpened(PageId.DINGLIU_DRAFT_FIGHT_PRE_PAGE)).toBe(true);
  reply(Protocol.MSG_WORLD_DRAFT_FIGHT, { pos: 4, result: JSON.stringify(result) });
  await loaded();
  expect(told(PageId.SHANGYEYANCHU_BATTLE_PAGE)).toEqual([result, 6]);
});

test('a result tells what has moved, and each way leads on, also without a reward', async () => {
  const { tap, root, ...game } = await open();
  const show = async (more: object) => {
    const { view } = await game.open(PageId.DINGLIU_DRAFT_RESULT_PAGE, (page) =>
      page.setData({ ...result, ...more }),
    );
    return [view.txt_top.text, view.txt_change.visible && view.txt_change.text, view.box_streng.visible];
  };
  // A first placing, from 0 to 120, shows both the rank and the change.
  expect(await show({})).toEqual(['当前排名：120', '879', false]);
  root.general.closeAll();
  pass(500);
  // A defeat with no rank before or after: the change is hidden and the ways to grow stronger
  // appear.
  expect(await show({ result: 0, old_top: 0, new_top: 0 })).toEqual(['当前排名：未上榜', false, true]);
  await tap('btn_1');
  expect(
    [PageId.DINGLIU_DRAFT_RESULT_PAGE, PageId.STAR_MAIN_PAGE].map((id) => root.general.isOpened(id)),
  ).toEqual([false, true]);
});

// The knock-out.

const company = (guid: string) => ({ guid, head: 'head_3', name: guid, force: 100 });
/**
 * Matches count from 1 for own, and 0 leaves the player out. group(8, 5) puts the player, whose
 * guid is "7", into the fifth match against robot54; the first side wins each match.
 */
const group = (count: number, own = 0) =>
  Array.from({ length: count }, (_, i) => ({
    player_1: company(i + 1 === own ? '7' : `robot${i}`),
    player_2: company(`robot${i + 50}`),
    winner: 1,
  }));

test('the windows of the auditions and of the knock-out take turns while the player is there', async () => {
  const { root, tell, ...game } = await open();
  const [auditions, knockOut] = [PageId.DINGLIU_DRAFT_MAIN_PAGE, PageId.DINGLIU_JS_MAIN_PAGE];
  await game.open(auditions);
  const shownAt = async (stage: number) => {
    // The stage changes while a window is open, so the windows have to replace each other without
    // a tap.
    tell(({ global }) => global.SetWorldDraftState(stage));
    await loaded();
    return [auditions, knockOut].filter((id) => root.general.isOpened(id));
  };
  expect([await shownAt(1), await shownAt(2), await shownAt(0)]).toEqual([
    [knockOut],
    [knockOut],
    [auditions],
  ]);
});

test('the own match comes first, and a fight can be watched', async () => {
  const { sent, tap, reply, told, root, ...game } = await open(FIGHTS);
  const { view } = await game.open(PageId.DINGLIU_JS_MAIN_PAGE);
  pass(50);
  // The null takes no round of its own: the groups of four are round 1, and one step left reaches
  // round 0.
  const rounds = [[group(8, 5), group(8)], null, [group(4, 3), group(4)]];
  reply(Protocol.MSG_WORLD_DRAFT_QUERY_PLAYER, { data: JSON.stringify(rounds) });
  const part = view.view_result;
  const shown = () => part.list1.array.map(({ match }) => match.index);
  // The player's match leads its group. There is no later round to turn to, and the team button is
  // missing because the ready page is not shown.
  expect([shown(), part.btn_right.visible, part.btn_tz.visible]).toEqual([[3, 4, 2, 1], false, false]);
  await tap('btn_left');
  expect([shown(), part.btn_left.visible]).toEqual([[5, 8, 7, 6, 4, 3, 2, 1], false]);
  sent.length = 0;
  await tap('list1.0.btn_cha');
  // The request names stage 2, group 1 and match 5, taken from the match itself and not from its
  // row.
  expect(sent).toEqual([['world_draft_query_fight', 2, 1, 5, '']]);
  const [my_info, target_info] = ['7', 'robot54'].map(company);
  const fight = [{ self_member: {}, rival_member: {} }];
  const data = JSON.stringify({ result: 1, fightData: { my_info, target_info, fight } });
  reply(Protocol.MSG_WORLD_DRAFT_QUERY_FIGHT, { data });
  await loaded();
  // The members were sent without names and must have got those of their companies.
  expect(told(PageId.SHANGYEYANCHU_BATTLE_PAGE)).toMatchObject([
    { fightData: { fight: [{ self_member: { p_name: '7' }, rival_member: { p_name: 'robot54' } }] } },
    7,
  ]);
  // Closing the battle opens the result page, whose title names the winner.
  root.general.close(PageId.SHANGYEYANCHU_BATTLE_PAGE);
  pass(500);
  await loaded();
  expect(root.general.getPage(PageId.DINGLIU_DRAFT_JS_RESULT_PAGE)?.view.txt_title.text).toBe('恭喜7胜出');
});

test('the automatic playback goes on when the server tells nothing, and ends with its stage', async () => {
  const { sent, tell, reply, ...game } = await open(SEMI_FINALS);
  // Set before the page opens; the flag stays until the first rounds arrive and starts the
  // playback then.
  app.dingliuMgr.isAutoPlayMatch = true;
  await game.open(PageId.DINGLIU_JS_MAIN_PAGE);
  pass(50);
  // One match in each group, so they stand in slots 1 and 3 and are played in that order, although
  // the player is in the second.
  const semiFinals = [group(1), group(1, 1)];
  const rounds = [[group(8), group(8)], [group(4), group(4)], [group(2), group(2)], semiFinals];
  reply(Protocol.MSG_WORLD_DRAFT_QUERY_PLAYER, { data: JSON.stringify(rounds) });
  sent.length = 0;
  // Goes past 650 ms, when the first fight is asked for.
  pass(700);
  // An empty answer does not end the wait, so the playback is still on and no second request has
  // gone out.
  reply(Protocol.MSG_WORLD_DRAFT_QUERY_FIGHT, { data: '' });
  expect([sent.splice(0), app.dingliuMgr.autoPlaying]).toEqual([
    [['world_draft_query_fight', 8, 1, 1, '']],
    true,
  ]);
  // The silence runs out and the next match begins; 700 ms more bring its request.
  pass(5000);
  pass(700);
  expect(sent.splice(0)).toEqual([['world_draft_query_fight', 8, 2, 1, '']]);
  // The season ends while the second fight is pending: the playback stops, and the standings are
  // asked for before the rounds.
  tell(({ global }) => global.SetWorldDraftState(END));
  expect([app.dingliuMgr.autoPlaying, sent.map(([name]) => name)]).toEqual([
    false,
    ['world_draft_rank', 'world_draft_query_player'],
  ]);
});

test('the player finds himself in the final standings', async () => {
  const { reply, ...game } = await open(END);
  const { view } = await game.open(PageId.DINGLIU_JS_MAIN_PAGE);
  pass(50);
  // Index 9 is tenth place, below the podium, so the list has to scroll to it.
  const places = Array.from({ length: 32 }, (_, i) => company(i === 9 ? '7' : `robot${i}`));
  reply(Protocol.MSG_WORLD_DRAFT_RANK, { type: 2, data: JSON.stringify(places) });
  // Gives the deferred scroll time to run.
  pass(50);
  const { list_rank, view_rank1, label_endTime } = view.view_result;
  // Three of the 32 companies stand on the podium, which leaves 29 rows.
  expect([view_rank1.visible, list_rank.array.length, label_endTime.text]).toEqual([
    true,
    29,
    '赛季结束倒计时：02时',
  ]);
  // Row 6 is the player's: index 9 less the three on the podium.
  expect(list_rank.startIndex).toBe(6);
});
