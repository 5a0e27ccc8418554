/*
 * Plays the strategy game through its real pages, with the test changing the player's data as the
 * server would. The open helper prepares the player, opens the main page and adds helpers that
 * deal a board and tear its papers. Each test then compares the requests in sent, the tips and the
 * state of the page.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { pages as popups } from '../../../ui/popups/pages';
import { PageId } from '../../../ui/registry/PageId';
import type { StrategyGame } from './board';
import { pages } from './pages';

const ARTIST = 5;
const [SMALL, LARGE] = [1, 4];
const [NOTES, CHEST] = [100, 5521];

async function open(change: (server: Server) => void = () => {}) {
  const game = await openFeature(
    { ...popups, ...pages },
    {
      clientDataRemoteMgr: {
        getIntFieldData: () => 3,
        getCommonBit: (bit: number) => bit === ClientData.GUID_YRGL,
        setCommonBit() {},
      },
    },
  );
  // The player is filled in before the page opens, so a change passed by a test is already there
  // when the page first reads it.
  game.tell((server) => {
    server.player.SetMingRenTzId(40);
    server.player.SetStarGongLueDoubleCount(1);
    server.player.SetStarGongLueID(ARTIST);
    change(server);
  });
  const page = await game.open(PageId.PVE_STAR_STRATE_PAGE);
  // Reads the page's private game afresh on each call, so a game that begins later is seen too.
  const play = () => (page as unknown as { game: StrategyGame }).game;
  // Deals a chest as the first prize and notes as the second, so the report names them 1 and 2.
  const board = () =>
    game.tell(({ player }) => {
      player.SetStarGongLueRewardId(1);
      player.SetStarGongLueReward(
        JSON.stringify([
          [CHEST, 1, LARGE],
          [NOTES, 4, SMALL],
        ]),
      );
    });
  /** Tears the papers of these cells, and then any others until the game is over. */
  const tear = async (cells: readonly number[]) => {
    // The wanted cells go first, before the tears run out. Cell 8 is tapped as gird_1_2, and a
    // second tap on a bare cell costs nothing.
    for (const cell of [...cells, ...Array.from({ length: 30 }, (_, i) => i)])
      if (!play().isOver) await game.tap(`gird_${Math.floor(cell / 6)}_${cell % 6}`);
  };
  return { ...game, page, play, board, tear };
}

test('a game begins with the board of the server, and tells once what was found', async () => {
  const game = await open();
  // Two taps must yield a single request, since the board has not come yet.
  await game.tap('btn_again');
  await game.tap('btn_again');
  expect(game.sent).toEqual([['star_gonglue', 1, '1']]);
  game.board();
  await game.tear(game.play().pieces.find(({ isSmall }) => isSmall)!.cells);
  // Emptied so that the next check sees only what is sent while the time passes.
  game.sent.length = 0;
  pass(1000);
  expect(game.sent).toEqual([['star_gonglue', 3, game.play().report]]);
  expect(JSON.parse(game.play().report)).toContain(2);
  game.tell(({ player }) => player.SetStarGongLueReward(''));
  // The length of 1 expected below shows that going back does not send the result again.
  await game.tap('btn_back');
  expect([game.sent.length, game.page.view.btn_again.label]).toEqual([1, '开 始']);
});

test('what was found is not lost when the player leaves at once', async () => {
  const game = await open();
  game.board();
  await game.tear(game.play().pieces[0].cells);
  const { report } = game.play();
  // No time passes between the last tear and the closing, so the report has to be sent by the
  // closing itself.
  game.sent.length = 0;
  await game.tap('btn_close');
  expect([game.page.isOpened, game.sent]).toEqual([false, [['star_gonglue', 3, report]]]);
});

test('a game that was left is given up, and leaving asks first', async () => {
  // Prizes already present at opening mean an unfinished game, which the page ends with an empty
  // report.
  const game = await open(({ player }) => player.SetStarGongLueReward('[[100,1,1]]'));
  expect(game.sent).toEqual([['star_gonglue', 3, '']]);
  game.board();
  await game.tap('btn_close');
  expect([game.page.isOpened, game.sees('现在退出将无法获得奖励，是否确定退出？')]).toEqual([true, true]);
});

test('an artist has his own limit, whatever tab shows him', async () => {
  const game = await open();
  // The use count is stored by the artist's place in starStrateList, not by his id.
  game.tell(({ player }) => player.SetStarGongLueUseCount(app.pveMgr.starStrateList.indexOf(ARTIST), 2));
  await game.tap('btn_again');
  expect([game.tips.pop(), game.sent]).toEqual(['该艺人今日次数已用完', []]);
  await game.tap('btn_chose_star');
  const list = game.root.general.getPage(PageId.PVE_STAR_STRATE_LIST)!;
  const rows = list.view.list.array as { artist: number; played: number }[];
  await game.tap(`list.${rows.findIndex(({ artist }) => artist === ARTIST)}`);
  await game.tap('btn_add');
  expect([game.tips.pop(), list.isOpened]).toEqual(['该艺人今日次数已用完', true]);
  await game.tap(`list.${rows.findIndex(({ played }) => played === 0)}`);
  await game.tap('btn_add');
  // Only the first two fields are compared, because the third depends on which artist was picked.
  expect([game.sent[0]?.slice(0, 2), list.isOpened]).toEqual([['star_gonglue', 0], false]);
});
