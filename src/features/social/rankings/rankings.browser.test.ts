import { expect, test } from 'vitest';
import { app } from '../../../core/base/app';
import { Protocol } from '../../../net/protocol/Protocol';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const entry = (guid: string, val: number) => ({ guid, name: guid, head: 'head_3', val });

test('each ranking is asked for once, and late answers stay in theirs', async () => {
  const game = await openGame(pages);
  const page = await game.open(PageId.HUD_RANKS);
  const { list, txt_rank, txt_val } = page.view;
  const answer = (typ: number, data: object) =>
    app.network.disptchHanlder(Protocol.SMSG_GET_RANK_INFO_RESULT, { typ, data: JSON.stringify(data) });
  answer(10, { rank: [entry('robot1', 9000), entry('robot2', 500)], my_rank: 0, my_val: 0 });
  expect([list.array.length, txt_rank.text, txt_val.text]).toEqual([2, '未上榜', '']);
  await game.tap('list_tab.1');
  expect(list.array.length).toBe(0);
  answer(31, { rank: [entry('robot1', 1)], my_rank: 5, my_val: 5 });
  answer(11, { rank: [entry('robot1', 70)], my_rank: 3, my_val: 12_000 });
  expect([list.array.length, txt_rank.text, txt_val.text]).toEqual([1, '3', '能力:12000']);
  await game.tap('list_tab.0');
  expect(list.array.length).toBe(2);
  expect(game.sent.map(([, type]) => type)).toEqual([10, 11]);
});
