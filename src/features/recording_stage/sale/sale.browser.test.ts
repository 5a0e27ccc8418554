/*
 * Plays the sale of a record from the stage to the result by moving game time on and reading the
 * open pages. `open` starts a game with the `sold` record, of which a test may override single
 * fields. The times given to `pass` add up along a test, so a changed duration in one page shifts
 * the later checks.
 */
import { expect, test } from 'vitest';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { openRecording, STAR } from '../testRecording';
import { pages } from './pages';

/**
 * Keeps the data it was given, for the first test to compare.
 */
class MusicResultPage extends PageBase {
  override readonly viewName = 'Tips_2UI';
  data: any;
  setData(data: object): void {
    this.data = data;
  }
}
const sold = {
  show_score: 7.5,
  first_sale: 1000,
  total_sale: 5000,
  total_fans: 2000,
  fans_id: 1,
  add_fans: [1000, 30, 1000, 0],
  build_sale: 12,
};
const { MUSIC_SALE, MUSIC_NEW_SALE_DETAIL, MUSIC_FANS, MUSIC_FANS_TJ, MUSIC_RESULT } = PageId;
const open = (info: object = {}) => openRecording({ ...pages, MusicResultPage }, { ...sold, ...info });

test('the sale leads from the stage over the full house and the new fans to the result', async () => {
  const game = await open();
  const { general } = game.root;
  const show = await game.open(MUSIC_SALE);
  pass(5100);
  expect([show.isOpened, general.isOpened(MUSIC_FANS_TJ)]).toEqual([false, true]);
  const detail = general.getPage(MUSIC_NEW_SALE_DETAIL)!;
  // Everybody has a seat by then, and has paid.
  pass(2100 + 24 * 200 + 700);
  // The label ends at what the sale adds after the first sales: 5000 - 1000 = 4000.
  expect(detail.view.view_info.label_sale.text).toBe('4000');
  pass(2000);
  expect(game.sees('粉丝+0')).toBe(true);
  pass(2100);
  expect(game.sees('粉丝+30')).toBe(true);
  general.close(MUSIC_FANS);
  const result = general.getPage(MUSIC_RESULT) as any;
  expect([result.data.total_sale, result.data.type]).toEqual([5000, 0]);
  pass(50);
  expect(detail.isOpened).toBe(false);
});

test('whoever has seen enough reads all sales at once, also while a banner is shown', async () => {
  // Both artists win no fans here, and the skip leads straight to the result.
  const game = await open({ add_fans: [1000, 0, 1000, 0] });
  const page = await game.open(MUSIC_NEW_SALE_DETAIL);
  const { label_sale } = page.view.view_info;
  press(page.view.btn_skip);
  expect([label_sale.text, game.root.general.isOpened(MUSIC_RESULT)]).toEqual(['4000', true]);
  pass(5000);
  expect(page.isOpened).toBe(false);
});

test('of those who sang, only who is still with the company wins fans', async () => {
  const game = await open();
  game.tell(({ player }) => player.SetJieQu(1));
  // Neither id is among the stars that `openRecording` sets, which are 15 and 20.
  const [GONE, NOBODY] = [30, 1];
  // The numbers go in pairs, one pair for each entry of `posInfo`: 1000 and 30 belong to STAR, so
  // +30 lands in the first row and the second stays hidden.
  const fans = { fans_id: 1, add_fans: [0, 9, 1000, 30, 0, 0], posInfo: [GONE, STAR, NOBODY] };
  const { view } = await game.open(MUSIC_FANS, (page) => page.setData(1, fans));
  pass(2100);
  expect([view.view_1, view.view_2].map(({ visible }) => visible)).toEqual([true, false]);
  expect([view.view_1.label_fans.text, view.view_1.progress_jd.value > 0]).toEqual(['粉丝+30', true]);
});
