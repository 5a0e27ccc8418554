/*
 * Checks the page for a single ranking in a running game, once with the board it starts with and
 * once with a chosen one. Answers are fed to the network handler as the server would send them,
 * and the texts on the page and in its rows are compared.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { Protocol } from '../../../net/protocol/Protocol';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const entry = (rank: number, rank_type: number, val: number) => ({
  ...{ rank, rank_type, val, duanwei: 1, jifen: 12_000 },
  ...{ guid: `robot${rank}`, name: `n${rank}`, head: 'head_3' },
});
const [SALES, CELEBRITY, RACING] = [36, 37, 40];
/**
 * Writes a challenge value of 1500 as `2-1500`, which shows that the row asks the manager and
 * doesn't format the number itself.
 */
const celebrities = { getChanllengeRateById: (id: number) => `2-${id}` };

test.each([
  [undefined, SALES, { my_rank: 123_456, my_val: 200_000 }, '我的排名：123456', '门店总销量:20万', '1500'],
  [1, CELEBRITY, { my_rank: 0, my_val: 0 }, '我的排名：未上榜', '挑战进度:暂无数据', '2-1500'],
])(
  'ranking %s shows its own answer only, and values as it writes them',
  async (index, type, own, rank, value, written) => {
    const game = await openGame(pages, { pveMgr: celebrities });
    // Without an index `setData` is left out, so the page has to start with its first board.
    const { view } = await game.open(PageId.COMMON_RANK_PAGE, (page) => index && page.setData(index));
    const answer = (typ: number, data: object) =>
      app.network.disptchHanlder(Protocol.SMSG_GET_RANK_INFO_RESULT, { typ, data: JSON.stringify(data) });
    expect(game.sent).toEqual([['get_rank_info', type, 1, 500]]);
    // An answer for another type must be ignored; its empty list would otherwise bring up the sign
    // for an empty ranking.
    answer(RACING, { rank: [] });
    expect(view.box_empty.visible).toBe(false);
    // The third entry carries a type by division inside this ranking, so its row alone has to show
    // the division and hide the value.
    answer(type, { rank: [entry(1, type, 1500), entry(99_999, type, 1500), entry(3, RACING, 5)], ...own });
    const texts = (i: number) => {
      const { txt_rank, txt_val, box_dw } = view.list.getCell(i).view;
      return [txt_rank.text, txt_val.visible && txt_val.text, box_dw.visible];
    };
    expect([view.txt_rank.text, view.txt_val.text]).toEqual([rank, value]);
    expect([0, 1, 2].map(texts)).toEqual([
      ['', written, false],
      ['99999', written, false],
      ['', false, true],
    ]);
    // The same type answered again, now without places, has to reach the open page as well.
    answer(type, { rank: [], ...own });
    expect([view.box_empty.visible, view.label_tips2.text]).toEqual([true, '快去冲榜吧']);
  },
);
