/*
 * Plays through the battle pages in a running game and checks what is sent to the server, which
 * tips appear and what the views show. Each test starts with open, which prepares a guild, the
 * player's artists and a phase under a fixed server clock. The tests then tap, let time pass and
 * hand in server messages themselves, so requests and answers come in a known order.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { Protocol } from '../../../net/protocol/Protocol';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from './pages';

const NOW = 1_000_000;

/** A guild of two, led by the player, number 7. `rest` are the seconds that the phase still lasts. */
async function open(state: number, rest: number, post = 1) {
  const game = await openGame(pages);
  // The clock stands still, so exactly `rest` seconds remain however much time a test lets pass.
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(NOW);
  game.tell(({ player, guild, global, stars }) => {
    global.SetJiTuanFightTime(NOW + rest);
    global.SetJiTuanFightState(state);
    player.SetJiTuanGuid('jituanmain.5');
    guild.SetName('星河商会');
    guild.SetMemberGuid(0, '7');
    // The default post 1 may arrange; post 0 is refused.
    guild.SetMemberZhiWei(0, post);
    // Entries are divided by bars. The second field is the name, the fourth the force and the last
    // the place in the guild's line-up, so artist 6 has force 300 and stands in place 2.
    guild.SetMemberFightStarInfo(0, '5,甲,0,100,0|0,,0,0,0|6,乙,0,300,2');
    guild.SetMemberGuid(1, '8');
    guild.SetMemberFightStarInfo(1, '5,丙,0,200,0');
    // The player's own artists differ from what the guild knows of them: artist 6 has force 900
    // here and 300 in the guild's record.
    for (const [id, force] of [
      [5, 100],
      [6, 900],
      [9, 500],
    ]) {
      stars.SetStarId(id - 1, id);
      stars.SetStarForce(id - 1, force);
      stars.SetStarStars(id - 1, 1);
    }
  });
  app.groupMgr.guid = 'jituanmain.5';
  return game;
}

/**
 * Hands in a ranking answer as if it came from the server; `type` tells which question it belongs
 * to.
 */
const answer = (type: number, data: unknown) =>
  app.network.disptchHanlder(Protocol.MSG_JITUAN_FIGHT_RANK, { type, data: JSON.stringify(data) });

test('whoever leads places all artists at once, or one where he is missing', async () => {
  const game = await open(1, 2 * HOUR);
  const page = await game.open(PageId.GROUP_BATTLE_MAIN_PAGE);
  pass(50);
  const { view_shz: view } = page.view;
  expect([view.label_star.text, view.label_time.text, view.btn_own.label]).toEqual([
    '参战艺人：1/12',
    '将在02时00分后开始',
    '个人阵容',
  ]);
  await game.tap('btn_onekey');
  // Ordered by force: artist 6 of player 7 with 300, artist 5 of player 8 with 200, artist 5 of
  // player 7 with 100, then nine empty places.
  expect(game.sent.at(-1)).toEqual(['jituan_fight_buzhen', `7,6,8,5,7,5,${',,'.repeat(9)}`]);
  game.answer('OPRATE_JITUAN_FIGHT_BZ_FAILURE');
  expect(game.tips).toEqual(['安排成功！~', '安排失败！~']);
  // The arrangement sent above has not come back as guild data, so this starts from the first
  // line-up with artist 6 in place 2.
  await game.tap('list_slot.0');
  pass(1000);
  await game.tap('box_check');
  pass(1000);
  await game.tap('list.0');
  await game.tap('btn_sure');
  // He stood in the second place.
  expect(game.sent.at(-1)).toEqual(['jituan_fight_buzhen', `7,6,${',,'.repeat(11)}`]);
});

test('a plain member cannot place anybody', async () => {
  const game = await open(1, 2 * HOUR, 0);
  await game.open(PageId.GROUP_BATTLE_MAIN_PAGE);
  pass(50);
  expect([game.sees('btn_onekey'), game.sees('list_slot.0.image_add')]).toEqual([false, false]);
  await game.tap('list_slot.0');
  expect(game.tips).toEqual(['只有董事长或者副会长可以布阵！~']);
});

test('nobody stands in two places of a personal line-up, and it is only told when it has changed', async () => {
  const game = await open(1, 2 * HOUR);
  await game.open(PageId.GROUP_BATTLE_GRZR);
  pass(400);
  await game.tap('btn_save');
  // Saving an unchanged line-up sends nothing and still reports success.
  expect([game.sent, game.tips]).toEqual([[], ['保存成功！~']]);
  const page = await game.open(PageId.GROUP_BATTLE_GRZR);
  pass(400);
  // The page's type does not offer `pick`, hence the cast. Places count from 0 here.
  (page as unknown as { pick(place: number): void }).pick(0);
  pass(1000);
  await game.tap('box_check');
  pass(1000);
  await game.tap('list.0');
  await game.tap('btn_sure');
  pass(400);
  await game.tap('btn_save');
  // The player's record held artist 5 first and artist 6 third. Artist 6 replaces 5 and leaves the
  // third place, which gives 6, 0, 0.
  expect(game.sent).toEqual([['jituan_fight_shangzhen', '6,0,0,']]);
});

test('after the deadline a changed line-up stays open and is not told', async () => {
  // Exactly 3600 seconds already count as closed.
  const game = await open(1, HOUR);
  const page = await game.open(PageId.GROUP_BATTLE_GRZR);
  pass(400);
  await game.tap('btn_onekey');
  await game.tap('btn_save');
  expect([game.sent, game.tips.at(-1), page.isOpened]).toEqual([[], '已截止', true]);
});

test('who has not watched the battle does so first, once; then comes the result', async () => {
  const game = await open(2, HOUR);
  const page = await game.open(PageId.GROUP_BATTLE_MAIN_PAGE);
  pass(50);
  await loaded();
  expect(game.root.general.isOpened(PageId.GROUP_BATTLE_MATCH)).toBe(true);
  // Type 1 belongs to the match page. The result, type 0, must not be asked for yet.
  expect(game.sent).toEqual([
    ['buy_add_timer', 2, 0],
    ['jituan_fight_rank', 1, ''],
  ]);
  await game.tap('btn_skip');
  pass(400);
  expect(game.root.general.isOpened(PageId.GROUP_BATTLE_MATCH)).toBe(false);
  // Closing the match page lets the panel run applyState again, and only then does it ask for the
  // result.
  expect(game.sent.slice(2)).toEqual([['jituan_fight_rank', 0, '']]);
  // An answer to another question, which the panel has to pass over.
  answer(2, [{ guid: 'x' }]);
  // Rank 0 reads as unranked and still shows a reward, because the template row for unranked
  // guilds is used.
  answer(0, { ranks: [{ name: '金唱片', total_hp: 500, icon_id: 2 }], my_rank: 0 });
  const { view_shz: view } = page.view;
  expect([view.view_top1.label_name.text, view.label_rank.text, view.grid0.visible]).toEqual([
    '金唱片',
    '未上榜',
    true,
  ]);
  await game.tap('btn_get');
  game.tell(({ guild }) => guild.SetBit0(0, 1, true));
  // The button has to stay disabled after the guild data has changed too, not only right after the
  // tap.
  expect([game.sent.at(-1), view.btn_get.disabled]).toEqual([['jituan_fight_award'], true]);
});

test('the bracket asks for the fights of the own guild and goes on after a bad answer', async () => {
  const game = await open(2, HOUR);
  await game.open(PageId.GROUP_BATTLE_MATCH);
  const side = (id: number) => ({ guid: `jituanmain.${id}`, icon_id: 1, level: 1, name: `${id}` });
  const pair = (one: number, other: number) => ({ jituan1: side(one), jituan2: side(other) });
  // Guild 5 meets guild 1 in the first round and guild 3 in the second; the third round is empty.
  answer(1, {
    round_list: [[pair(1, 5), pair(2, 3)], [pair(5, 3)], []],
    ranks: { 'jituanmain.5': { round: 5 }, 'jituanmain.3': { round: 2 } },
  });
  pass(2600);
  expect(game.sent.at(-1)).toEqual(['jituan_fight_info', 1, 'jituanmain.1', 'jituanmain.5', '']);
  // The empty result is the bad answer: it holds no fight that could be played.
  const tell = (round: number) =>
    app.network.disptchHanlder(Protocol.MSG_JITUAN_FIGHT_INFO, { round, guid1: '', guid2: '', result: '' });
  tell(1);
  pass(3400);
  // The second fight is requested although the first one brought nothing to show.
  expect(game.sent.at(-1)).toEqual(['jituan_fight_info', 2, 'jituanmain.5', 'jituanmain.3', '']);
  tell(2);
  pass(3400);
  const match = game.root.general.getPage(PageId.GROUP_BATTLE_MATCH)!;
  // Guild 5, whose round is the highest in `ranks`, ends up in player_gj.
  expect(match.view.player_gj.label_name.text).toBe('5');
});
