/*
 * Tests the award window in a running game, with server answers fed in by hand. openWindow opens
 * the main page on a given tab and returns a told function that delivers an answer as JSON through
 * the network dispatcher. The tests cover the two rankings, the group display, the layout of a
 * nominee card and the single draw of a prize. Time moves through pass, so countdowns and
 * animations are stepped explicitly.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../../core/app';
import { Protocol } from '../../../../net/protocol/Protocol';
import { openGame } from '../../../../testing/openGame';
import { pass } from '../../../../testing/openUi';
import { PageId } from '../../../../ui/registry/PageId';
import { pages } from './pages';
import { SingerNomineeCard } from './prizes/SingerNomineeCard';

const company = (guid: string, total_sale: number) => ({ guid, name: guid, head: 'head_3', total_sale });
/**
 * Builds 40 companies with sales falling from 1000, and puts the player's guid '7' at the given
 * place. A rank of 0 matches no place, so the player is missing from the list.
 */
const ranks = (rank: number) => ({
  rank,
  jiequ: 1,
  ranks: Array.from({ length: 40 }, (_, i) => company(i + 1 === rank ? '7' : `robot${i + 1}`, 1000 - i)),
});

async function openWindow(tab: number) {
  const game = await openGame(pages);
  const page = await game.open(PageId.SINGER_MAIN, (opened) => {
    opened.curTab = tab;
  });
  pass(50);
  const told = (name: 'MSG_PINGJIANG_RANKS' | 'MSG_GET_SINGLE_RANK', data: unknown) =>
    app.network.disptchHanlder(Protocol[name], { data: JSON.stringify(data) });
  return { ...game, page, view: page.view, told };
}

test('the rankings ask for what they show, and leave other answers alone', async () => {
  const { view, sent, told, tap } = await openWindow(0);
  expect(sent.at(-1)).toEqual(['pingjiang_ranks', '']);
  told('MSG_PINGJIANG_RANKS', ranks(12));
  expect([view.list_rank.array.length, view.label_my_rank.text]).toEqual([40, '12']);
  await tap('单曲榜');
  expect([sent.at(-1), view.box_my.visible]).toEqual([['get_single_rank', ''], false]);
  told('MSG_GET_SINGLE_RANK', [{ ...company('7', 0), id: 1, music_name: 'A', sale: 5 }]);
  // A company ranking that arrives while the records are shown must not replace the single row.
  told('MSG_PINGJIANG_RANKS', ranks(0));
  expect(view.list_rank.array.length).toBe(1);
  await tap('销量榜');
  // An empty ranking also has to remove the place 12 shown earlier.
  told('MSG_PINGJIANG_RANKS', { rank: 0, ranks: [] });
  expect([view.box_empty.visible, view.label_my_rank.text]).toEqual([true, '未上榜']);
});

test('whoever is in the show sees his group, the others see their records', async () => {
  const { view, told } = await openWindow(1);
  expect([view.box_pm.visible, view.box_pj.visible]).toEqual([false, true]);
  const shown = (rank: number) => {
    told('MSG_PINGJIANG_RANKS', ranks(rank));
    return [view.lab_rank.text, view.lab_pool.text, view.box_fz.visible, view.box_BGame.visible];
  };
  // Places 6 and 5 are both in the show but differ in box_BGame; 33 lies just past the last
  // rewarded place, 32.
  expect(shown(6)).toEqual(['排名：6', '排名奖励预览', true, true]);
  expect(shown(5)).toEqual(['排名：5', '排名奖励预览', true, false]);
  expect(shown(33).slice(0, 3)).toEqual(['排名：33', '前32名可得奖励', false]);
  expect(shown(0)[0]).toBe('未上榜');
});

test('the artist of a nominee has his own line under the company', async () => {
  const { view } = await openWindow(2);
  const card = new SingerNomineeCard(view.view_1);
  const line = (starName: string) => {
    card.setData({ ...company('robot1', 0), starName, cpID: 1, cpName: 'A', cpSale: 5 } as never);
    return view.view_1.label_name.y;
  };
  const above = line('洛依依');
  expect(line('')).toBeGreaterThan(above);
  // Going back to a nominee with an artist shows that a reused card keeps no offset from the one
  // before.
  expect(line('洛依依')).toBe(above);
  expect(above + view.view_1.label_name.height).toBeLessThanOrEqual(view.view_1.label_starName.y);
});

test('a prize is drawn once: the tabs are hidden until the winner is there', async () => {
  const { page, view, sent } = await openWindow(0);
  // Stands in for the stored watched marks, so that the second visit finds what the first one
  // left.
  const watched = new Set<number>();
  // The values are state, end time, theme, event and index. The end lies 900 ahead, so the state
  // does not run out during the test.
  vi.spyOn(app.singerMgr, 'getSingerAwardState').mockReturnValue([2, app.sync.serverTimeBys + 900, 1, 3, 1]);
  vi.spyOn(app.singerMgr, 'getWatchedPJ').mockImplementation((index) => watched.has(index));
  vi.spyOn(app.singerMgr, 'setWatchedPJ').mockImplementation((index) => void watched.add(index));
  const visit = () => {
    // Leaving the tab and coming back closes and reopens the panel, which makes it ask for the
    // nominees again.
    page.selectTab(0);
    pass(50);
    page.selectTab(2);
    pass(50);
    expect(sent.at(-1)).toEqual(['pingjiang_timing', 3, '']);
    const one = (i: number) => ({
      ...company(`robot${i}`, 0),
      id: 1,
      music_name: 'A',
      win_flag: i === 2 ? 1 : 0,
    });
    const str = JSON.stringify({ nominates: [0, 1, 2].map(one) });
    // An answer with id 0 belongs to the timeline, and the panel waits for event 3, so the card
    // has to stay hidden.
    app.network.disptchHanlder(Protocol.MSG_PINGJIANG_TIMING, { id: 0, str });
    expect(view.view_1.box_root.visible).toBe(false);
    app.network.disptchHanlder(Protocol.MSG_PINGJIANG_TIMING, { id: 3, str });
    return [view.box_bottom.visible, view.box_rw.visible, view.box_bj.visible];
  };
  expect(visit()).toEqual([false, true, false]);
  // The winner is the third card, reached at step 38: 38 * 80 = 3040, and 1500 more until the
  // result. The rest leaves time for the entrance to bring back the bottom bar.
  pass(6500, 80);
  expect([view.box_bottom.visible, view.box_bj.visible, watched.has(1)]).toEqual([true, true, true]);
  // The second visit shows the winner at once, and the bar is never hidden.
  expect(visit()).toEqual([true, false, true]);
});
