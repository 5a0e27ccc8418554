/*
 * Runs the market pages in a browser against a test server: player fields are set through
 * game.tell, answers are fed in through `receive`, and taps are checked by the requests in
 * game.sent and the tips in game.tips. Both lists are emptied step by step, so each expectation
 * sees only what happened since the one before. The first test checks just the rules of
 * marketStages, without opening a page.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { Protocol } from '../../../net/protocol/Protocol';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { marketOf, nextMilestone, targetOf } from '../../competitions/draft/marketStages';
import { pages } from './pages';

/**
 * Takes the place of the real fight page and keeps the arguments of setData, so that a test can
 * compare what it was told.
 */
class FightPage extends PageBase {
  override readonly viewName = 'LaoBanShi_XinUI';
  told: unknown[] = [];
  setData(...told: unknown[]): void {
    this.told = told;
  }
}

/**
 * Starts every test in period 1 at stage 1 with leader 1. `change` runs last and so can override
 * these values.
 */
async function open(change: (server: Server) => void = () => {}) {
  const game = await openFeature(pages, {}, { DingliuDraftFightPrePage: FightPage });
  game.tell((server) => {
    const { player } = server;
    player.SetMarkHoldQiShu(1);
    player.SetMarkHoldId(1);
    player.SetMarkHoldBoss(1);
    player.SetMarkHoldQuFeng(2);
    player.SetMarkHoldShenFen(1);
    change(server);
  });
  return game;
}
/**
 * Hands a message straight to the network's dispatcher, as if the server had answered.
 */
const receive = (message: { type: number; data: string }) =>
  app.network.disptchHanlder(Protocol.MSG_MARK_HOLD_QUERY, message);
const RECORDS = [
  { id: 1, state: 3, sale: 1000, name: '<b>甲</b>', qufeng: 2 },
  { id: 2, state: 2, sale: 500, name: '乙', qufeng: 1 },
];

test('stages and leaders take turns, and the last leader clears the market', async () => {
  const game = await open();
  // Pairs of stage and leader. At stage 6 leader 1 is due, and once the leader field is 2 the
  // stage itself can be played; at stage 26 the step from leader 5 to 6 clears the market.
  const modes = [
    [1, 1],
    [5, 1],
    [6, 1],
    [6, 2],
    [26, 5],
    [26, 6],
  ].map(([stage, leader]) => {
    game.tell(({ player }) => {
      player.SetMarkHoldId(stage);
      player.SetMarkHoldBoss(leader);
    });
    return marketOf(game.player)?.mode;
  });
  expect(modes).toEqual(['stage', 'stage', 'leader', 'stage', 'leader', 'cleared']);
  // At stage 11 ten stages are done. With award bit 0 already set, the next goal is expected to be
  // 10, and reached.
  game.tell(({ player }) => {
    player.SetMarkHoldId(11);
    player.SetMarkHoldAwardBit(0, true);
  });
  expect(nextMilestone(game.player)).toMatchObject({ needed: 10, isReached: true });
});

test('a record is placed by its place in the list, and a new stage closes the rack', async () => {
  const game = await open();
  // The target is taken from the rules, so that the expected percentage below follows them: 100 *
  // 1250 / target, rounded down.
  const target = targetOf(marketOf(game.player)!.period, 1);
  await game.open(PageId.SHICHANGZHANLING_PAGE);
  await game.tap('btn_sure');
  expect(game.sent.splice(0)).toEqual([['mark_hold_query', 0, '']]);
  receive({ type: 0, data: JSON.stringify(RECORDS) });
  // Nothing has been picked yet, so this tap may bring only a tip.
  await game.tap('btn_pass');
  expect(game.tips.pop()).toBe('请选择唱片');
  await game.tap('cp_list.0');
  pass(300);
  const rack = game.root.general.getPage(PageId.SHICHANGZHANLING_CPK_PAGE)!;
  expect([rack.view.txt_sale.innerHTML, rack.view.txt_rate.text]).toEqual([
    expect.stringContaining('(+1250)'),
    `${Math.floor(125_000 / target)}%`,
  ]);
  // Two taps in a row must send a single request.
  await game.tap('btn_pass');
  await game.tap('btn_pass');
  expect(game.sent.splice(0)).toEqual([['mark_hold_add', 1]]);
  // The rise in sales is what tells the page of success: it brings the tip and a new query for the
  // records.
  game.tell(({ player }) => player.SetMarkHoldSale(1250));
  expect([game.tips.pop(), game.sent.splice(0)]).toEqual([
    '成功增加了1250的唱片销售量',
    [['mark_hold_query', 0, '']],
  ]);
  // The sales fall back to 0 as the stage moves on. That must bring no tip, and the rack has to
  // close.
  game.tell(({ player }) => {
    player.SetMarkHoldSale(0);
    player.SetMarkHoldId(2);
  });
  expect([game.tips, rack.isOpened]).toEqual([[], false]);
});

test('whoever has no record left for the stage is led to the studio', async () => {
  const game = await open();
  // Replaced by a mock that does nothing, so the test counts the call without starting a
  // recording.
  const record = vi.spyOn(app.musicMgr, 'updateMusicProcess').mockReturnValue(undefined);
  await game.open(PageId.SHICHANGZHANLING_PAGE);
  await game.tap('btn_sure');
  receive({ type: 0, data: '[]' });
  await game.tap('快去录制吧');
  expect([record.mock.calls.length, game.root.general.isOpened(PageId.SHICHANGZHANLING_CPK_PAGE)]).toEqual([
    1,
    false,
  ]);
});

test('a leader is asked for once, and only his answer leads to the fight', async () => {
  const game = await open(({ player }) => player.SetMarkHoldId(6));
  await game.open(PageId.SHICHANGZHANLING_PAGE);
  await game.tap('btn_sure');
  await game.tap('btn_sure');
  expect(game.sent).toEqual([['mark_hold_query', 1, '']]);
  const isFighting = () => game.root.general.isOpened(PageId.DINGLIU_DRAFT_FIGHT_PRE_PAGE);
  // An answer of type 0 belongs to the records and must not open a fight, even while the leader's
  // answer is awaited.
  receive({ type: 0, data: '[]' });
  expect(isFighting()).toBe(false);
  receive({ type: 1, data: '{"star_list":[{"id":4,"stars":2}],"force":900}' });
  const page = game.root.general.getPage(PageId.DINGLIU_DRAFT_FIGHT_PRE_PAGE) as unknown as FightPage;
  // The last two values are the player's MarkHoldShenFen, set to 1 in `open`, and the kind of
  // fight.
  expect(page.told).toMatchObject([{ guid: 'sczl_boss', force: 900 }, 1, 1]);
});
