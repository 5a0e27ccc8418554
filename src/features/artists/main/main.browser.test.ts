import { expect, test, vi } from 'vitest';
import { EventDispatcher } from '../../../engine';
import { LockMaskPage } from '../../../guide/mask/LockMaskPage';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Tell } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageBase } from '../../../ui/page/PageBase';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { StarMainPage } from './StarMainPage';
import type { StarRosterItem } from './StarRosterItem';

class StarInfoPage extends PageBase {
  override readonly viewName = 'Tips_2UI';
  /**
   * A spy in place of the real method, so that a test can see which tab and index the page was
   * given.
   */
  readonly setData = vi.fn();
}
class SelectCardPage extends StarInfoPage {}

const clientDataRemoteMgr = Object.assign(new EventDispatcher(), {
  // Every artist counts as already seen, so a mark in the gallery can only come from `qian`.
  getNewYirenState: () => true,
  setNewYirenState: vi.fn(),
});

/** Artists with their force, each at level 10. */
const sign = (tell: Tell, artists: Record<number, number>) =>
  tell(({ stars }) => {
    for (const [id, force] of Object.entries(artists)) {
      // Object keys arrive as strings; the plus makes them numbers, and the index is the id less
      // one.
      stars.SetStarId(+id - 1, +id);
      stars.SetStarLv(+id - 1, 10);
      stars.SetStarStars(+id - 1, 1);
      stars.SetStarForce(+id - 1, force);
    }
  });

async function openMain(artists: Record<number, number>, prepare?: (game: Game) => void) {
  const game = await openFeature(
    { StarMainPage },
    { clientDataRemoteMgr },
    { StarInfoPage, SelectCardPage, LockMaskPage },
  );
  sign(game.tell, artists);
  // Runs before the page opens, so its money or quest is there when the page is first drawn.
  prepare?.(game);
  const page = await game.open(PageId.STAR_MAIN_PAGE);
  // The page puts its tabs to use after 300, so the lists are ready only after that.
  pass(320);
  const { view } = page;
  const cells = () => (view.list.cells as readonly StarRosterItem[]).map((cell) => cell.view);
  return { ...game, page, view, cells, names: () => view.list.array.map(({ starId }) => starId) };
}
type Game = Awaited<ReturnType<typeof openFeature>>;

test('the strongest artist comes first and the way to new ones last', async () => {
  const { cells, names, root } = await openMain({ 5: 100, 15: 900 });
  // The 0 belongs to the extra entry at the end, which is no artist.
  expect(names()).toEqual([15, 5, 0]);
  const [first, , last] = cells();
  expect([first.txt_ability.text, first.box_go.visible]).toEqual(['能力值:900', false]);
  expect([last.box_base.visible, last.box_go.visible]).toEqual([false, true]);
  press(first.box_base);
  await vi.waitFor(() => expect(root.general.getPage(PageId.STAR_INFO_PAGE)!.setData).toBeCalledWith(0, 14));
  press(last.btn_go);
  expect(root.general.isOpened(PageId.SELECT_CARD)).toBe(true);
});

test('the attributes of an artist stand in the order of their values, and the table stays as it is', async () => {
  const { cells, tell } = await openMain({ 5: 100 });
  const row = TemplateStore.getArtistTempById(5)!;
  row.attr_type = [0, 1, 2];
  row.attr_val = [10, 30, 10];
  // The row was changed behind the page's back; a new force makes the list draw its cells again
  // with it.
  tell(({ stars }) => stars.SetStarForce(4, 101));
  const [view] = cells();
  const shown = [0, 1, 2].map((i) => view[`img_attr${i}`].skin.replace(/.*_/, ''));
  expect([shown, view.box_attr3.visible]).toEqual([['2.png', '3.png', '4.png'], false]);
  expect(row.attr_type).toEqual([0, 1, 2]);
});

test('a common artist has no dot before the player has spent something on him', async () => {
  const { cells, tell } = await openMain({ 5: 100, 15: 90 }, ({ tell }) =>
    tell(({ player }) => player.SetDollar(1e6)),
  );
  const dots = () => cells().map(({ image_0 }) => image_0.visible);
  // Artist 5 stands in front with 100 against 90. There is money for both, yet only 15 has a dot
  // until something is spent on 5.
  expect(dots().slice(0, 2)).toEqual([false, true]);
  tell(({ stars }) => stars.SetStarSubItem(4, '{"2":100}'));
  expect(dots().slice(0, 2)).toEqual([true, true]);
});

test('a guide about the first artist finds him in front', async () => {
  const guideMgr = { guid_id: GuideId.QUEST_YIREN_SHENGXING as number, getSysopen: () => true };
  const game = await openFeature({ StarMainPage }, { clientDataRemoteMgr, guideMgr });
  sign(game.tell, { 5: 100, 6: 200, 15: 900 });
  game.tell(({ player }) => player.SetFirstStarId(5));
  const { view } = await game.open(PageId.STAR_MAIN_PAGE);
  pass(320);
  // By force alone the order would be 15, 6, 5; the guide brings 5 to the front and leaves the
  // rest.
  expect(view.list.array.map(({ starId }) => starId)).toEqual([5, 15, 6, 0]);
});

test('the hand points at an artist below the level of the quest, until the window closes', async () => {
  const { root, page } = await openMain({ 5: 100 }, ({ tell }) => {
    const quest = TemplateStore.data.tb_task.find(Boolean)!;
    Object.assign(quest, { type: 2, target: 1, extra: 20 });
    tell(({ player }) => player.SetZhuXianId(quest.id));
  });
  // Together with the 320 from `openMain` this passes the 300 for the tabs and the 500 before the
  // hand is looked for.
  pass(600);
  await vi.waitFor(() => expect(root.top.isOpened(PageId.LOCK_MASK)).toBe(true));
  page.close();
  expect(root.top.isOpened(PageId.LOCK_MASK)).toBe(false);
});

test('the gallery shows every artist of a quality and marks who can be signed', async () => {
  const { view, tell, root } = await openMain({ 5: 100 });
  const row = TemplateStore.data.tb_artist.find(({ quality }) => quality === 7)!;
  // Exactly as many fragments as the row asks for, so the artist can be signed but is not yet
  // owned: his cell is dark and marked at once.
  tell(({ stars }) => stars.SetStarSuiPian(row.id - 1, row.syn_num));
  view.btn_tab.selectedIndex = 1;
  pass(32);
  expect([view.box_star.visible, view.view_tujian.visible, view.image_title.skin]).toEqual([
    false,
    true,
    'ui/yiren1/bt_tujian.png',
  ]);
  // Index 1 of the filter stands for quality 7.
  view.btn_yr_tab.selectedIndex = 1;
  expect(new Set(view.list_yr.array.map(({ temp }) => temp.quality))).toEqual(new Set([7]));
  const { image_black, image_new, label_name } = view.list_yr.getCell(0).view;
  expect([label_name.text, image_black.visible, image_new.visible]).toEqual([row.name, true, true]);
  root.general.close(PageId.STAR_MAIN_PAGE);
});
