/*
 * Plays the shooting page in a browser against a server that the tests act out. They change the
 * player's data with tell, send results with answer, tap what is on the page, and compare the
 * requests gathered in sent, the tips and what can be seen. openGallery opens the page, and play
 * goes on from there to a running game. Server time comes from the engine's clock, so passing time
 * also brings a game to its end.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { clock } from '../../../engine';
import { tap } from '../../../engine/display/testStage';
import { Protocol } from '../../../net/protocol/Protocol';
import type { PlayerData } from '../../../objects/player/PlayerData';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const SHOOTING = 2;
const now = () => Math.floor(app.sync.serverTimeBys);
/** What happens of itself when bullets touch nothing. */
const asked = (sent: readonly unknown[][]) =>
  sent.filter(
    ([name, row]) => `${name}`.startsWith('shooting') && (name !== 'shooting_fire_at' || row !== 0),
  );

async function openGallery(change: (player: PlayerData) => void = () => {}) {
  const game = await openGame(pages);
  // Without this the end of a game, which is reckoned in server time, would not follow the clock
  // that the tests move.
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockImplementation(() => clock.now / 1000);
  // Told before the page opens, so that it already finds the type of game, the diamonds and
  // whatever the test changes.
  game.tell(({ player }) => {
    player.SetCurGameType(SHOOTING);
    player.SetDiamond(100);
    change(player);
  });
  const page = await game.open(PageId.GAME_CENTER_MAIN);
  pass(1500);
  return { ...game, page };
}

/** The server lets a game begin. */
const begin = (player: PlayerData, bullets = 40) => {
  player.SetYxzxBullet(bullets);
  player.SetYxzxScoreID(1);
  player.SetYxzxJiFenReward('[2,1000]');
  // The time of beginning marks a game as running; the test of the time sets it back to 0 when the
  // game has ended.
  player.SetYxzxBeginTm(now());
};

async function play(bullets?: number) {
  const game = await openGallery((player) => begin(player, bullets));
  pass(2000);
  // Forgets the requests made while opening. The array is emptied and not replaced, so a test that
  // has taken it out of the game still sees the new ones.
  game.sent.length = 0;
  const shoot = async (x = 360, y = 300) => {
    tap(x, y);
    await loaded();
    // Outlasts both the reload of 250 milliseconds and the recoil of 83, so the next shot is free
    // to go.
    pass(300);
  };
  return { ...game, shoot };
}

test('a game begins with the answer to the start, also when its first target is the one of the game before', async () => {
  // The target equals the one that begin sets later, so a page that waited for it to change would
  // miss the beginning.
  const game = await openGallery((player) => player.SetYxzxJiFenReward('[2,1000]'));
  for (let time = 0; time < 2; time++) await game.tap('btn_Open');
  pass(600);
  // Two taps, one request: the button rests while the answer is awaited.
  expect(asked(game.sent)).toEqual([['shooting_join_game', 1]]);
  game.tell(({ player }) => begin(player));
  pass(2000);
  expect([game.sees('btn_Open'), game.sees('btn_ChangeRate'), game.page.view.label_Bullet.text]).toEqual([
    false,
    true,
    '40',
  ]);
});

test('whoever cannot play is told why, and the button works again when nobody answers', async () => {
  // Three games played leave none for today's count; the other type of game, set next, brings the
  // second tip.
  const game = await openGallery((player) => player.SetGameCenterCount(1, 3));
  await game.tap('btn_Open');
  game.tell(({ player }) => player.SetCurGameType(1));
  await game.tap('btn_Open');
  expect(game.tips).toEqual(['游戏次数不足！~', '游戏未开启！~']);
  game.tell(({ player }) => {
    player.SetCurGameType(SHOOTING);
    player.SetGameCenterCount(1, 0);
  });
  await game.tap('btn_Open');
  // Long enough for the page to give up waiting, so the second tap sends a request of its own.
  pass(6000);
  await game.tap('btn_Open');
  pass(6000);
  expect(asked(game.sent)).toHaveLength(2);
  // The answer comes after all.
  game.tell(({ player }) => begin(player));
  pass(2000);
  expect(game.sees('btn_Open')).toBe(false);
});

test('a shot costs what its cannon takes; taps that come too fast or during a change fire nothing', async () => {
  const { shoot, sent, tap: press } = await play();
  await shoot();
  // Of these two taps, 30 milliseconds apart, the second falls into the reload and is dropped.
  tap(360, 300);
  pass(30);
  tap(360, 300);
  pass(300);
  await press('btn_ChangeRate');
  // Comes while the cannon is still changing and fires nothing. Five taps thus make three shots,
  // the last at the rate of 3.
  await shoot();
  pass(1000);
  await shoot();
  expect(asked(sent)).toEqual([
    ['shooting_fire', 1],
    ['shooting_fire', 1],
    ['shooting_fire', 3],
  ]);
});

test('without bullets the player can buy some, and the clock waits for him', async () => {
  const game = await play(0);
  const end = app.objectMgr.mainPlayerData.getGameCenterEndTime();
  // With 0 bullets not even the smallest cannon can fire, so the tap opens the purchase.
  await game.shoot();
  pass(3000);
  await game.tap('view_pd2');
  for (let time = 0; time < 2; time++) await game.tap('btn_buy');
  expect(asked(game.sent)).toEqual([['shooting_buy_bullet', 2]]);
  game.tell(({ player }) => player.SetYxzxBullet(80));
  pass(300);
  expect(game.sees('view_pd2')).toBe(false);
  // The three seconds passed with the purchase open are added to the end; the steps around them
  // may add a little more.
  expect(app.objectMgr.mainPlayerData.getGameCenterEndTime() - end).toBeGreaterThanOrEqual(3);
});

test('a running game that is entered again has not forgotten the pauses; the next one begins without them', async () => {
  const { player } = app;
  const game = await openGallery((data) => {
    begin(data);
    player.setGameCenterPauseTime(30);
  });
  expect(player.getGameCenterPauseTime()).toBe(30);
  // The 30 seconds of pause put off the end, so this waits longer than the 66 seconds that do
  // without one.
  pass(92_000);
  expect(asked(game.sent).map(([name]) => name)).toContain('shooting_out_game');
  expect(player.getGameCenterPauseTime()).toBe(0);
});

test('help is paid once, only during a game, and then needs a rest', async () => {
  const game = await play();
  for (let time = 0; time < 2; time++) await game.tap('box_Prop1');
  expect(asked(game.sent)).toEqual([['shooting_pause_game']]);
  game.answer('OPRATE_YXZX_BUY_BINGDONG_SUCCESS');
  await game.tap('box_Prop1');
  // Three diamonds do not pay for the second help, so it sends nothing, and the count of requests
  // stays at one.
  game.tell(({ player }) => player.SetDiamond(3));
  await game.tap('box_Prop2');
  expect([asked(game.sent).length, game.tips]).toEqual([1, ['道具CD中...', '钻石不足~']]);
});

test('the time ends the game, its rewards are shown once, and the start comes back', async () => {
  const game = await play();
  const reward = vi.spyOn(game.root.topUnder, 'showReward').mockReturnValue();
  // Arrives while the game still runs and must not show any reward.
  game.answer('OPRATE_YXZX_OUT_SUCCESS', [2, 5]);
  expect(reward).not.toHaveBeenCalled();
  pass(66_000);
  // The request is repeated as long as the game has not been ended by the server.
  expect(asked(game.sent)).toEqual([['shooting_out_game'], ['shooting_out_game']]);
  game.tell(({ player }) => player.SetYxzxBeginTm(0));
  game.answer('OPRATE_YXZX_OUT_SUCCESS', [2, 5]);
  pass(3000);
  expect([reward.mock.calls.map(([list]) => list), game.sees('btn_Open')]).toEqual([[[2, 5]], true]);
});

test('the quick challenge asks for five favourites and pays for more bullets', async () => {
  const game = await openGame(pages);
  game.tell(({ player }) => player.SetDiamond(25));
  await game.open(PageId.GAME_CENTER_FASTSET_PAGE);
  await game.tap('btn_start');
  expect(game.tips).toEqual(['需设置5个心仪艺人才可进行快速挑战']);
  await game.tap('view_star0');
  await game.tap('btn_sure');
  // The sixth tap goes beyond the five places and brings a tip instead of a favourite.
  for (let place = 0; place < 6; place++) await game.tap(`list.${place}`);
  expect(game.tips.slice(1)).toEqual(['未选择心仪艺人~', '每局最多只可设置5个心仪艺人']);
  await game.tap('btn_sure');
  await game.tap('btn_add');
  await game.tap('btn_buy');
  // The favourites keep the order of the list, which has the best quality first and then the lower
  // id; so 20 to 22 stand before 15 and 16.
  expect(game.sent.at(-1)).toEqual(['buyu_fast_game', 70, '[20,21,22,15,16]']);
  game.answer('OPRATE_YXZX_OUT_SUCCESS');
  pass(100);
  expect(game.sees('btn_add')).toBe(false);
});

test('the ranking ends with the first entry without a player, and yesterday pays once', async () => {
  // Granted an hour ago and not taken, so it is within its day and still waits.
  const record = { tm: now() - HOUR, is_get: 0, reward: [1, 40] };
  const game = await openGallery((player) => player.SetYxzxRankReward(JSON.stringify(record)));
  const reward = vi.spyOn(game.root.topUnder, 'showReward').mockReturnValue();
  game.page.selectTab(1);
  pass(50);
  const rank = [
    { guid: '8', name: '1_1,安安', val: 900 },
    { guid: '7', name: '1_1,我', val: 800 },
    { val: 1 },
  ];
  app.network.disptchHanlder(Protocol.SMSG_GET_RANK_INFO_RESULT, {
    typ: 1,
    data: JSON.stringify({ rank, my_rank: 2 }),
  });
  pass(1000);
  const { view } = game.page;
  // The third entry has no guid and ends the list at two. The best score of 800 is that of the
  // second place, the player's own.
  expect([view.list_rank.array.length, view.lb_maxScore.text, view.lb_title_award.text]).toEqual([
    2,
    '最高分：800',
    '昨日奖励：',
  ]);
  await game.tap('btn_receive');
  expect(game.sent.at(-1)).toEqual(['shooting_rank_get_reward']);
  // A time of taking later than the grant turns the reward from waiting to taken: the button goes
  // and the mark appears.
  game.tell(({ player }) => player.SetYxzxRankReward(JSON.stringify({ ...record, is_get: now() })));
  expect([reward.mock.calls[0][0], view.btn_receive.visible, view.img_ylq.visible]).toEqual([
    [1, 40],
    false,
    true,
  ]);
});
