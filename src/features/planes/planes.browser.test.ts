/*
 * Plays the airport through its pages: sending a plane, following its order, gaining a star and
 * buying a plane. `game.tell` changes the state that the server would send, `game.tap` presses a
 * part of the page, and `game.sent` collects the requests. Each test opens its own game, so none
 * depends on what another one left behind.
 */
import { expect, test } from 'vitest';
import { app } from '../../core/app';
import { HOUR } from '../../core/time';
import { openGame } from '../../testing/openGame';
import { pass } from '../../testing/openUi';
import { PageId } from '../../ui/registry/PageId';
import { pages } from './pages';

const goods = [2, 19, 4, 107, 100, 101].map((item) => ({ reward: [item, 5] }));
/**
 * An order with a plane holds only the two goods it carries; one without a plane still offers all
 * six.
 */
const order = (pos: number, plane_id: number) =>
  JSON.stringify({ pos, plane_id, item_list: plane_id ? goods.slice(0, 2) : goods });

/** Two planes: one that carries two things, and one that carries four. */
async function openAirport() {
  const game = await openGame(pages);
  game.tell(({ planes, player }) => {
    player.SetCompanyScale(4);
    player.SetCompanyLv(60);
    [1, 4].forEach((kind, place) => {
      planes.SetPlaneId(place, kind);
      planes.SetPlaneLv(place, 1);
    });
    // Fills all eight places with orders that no plane has taken yet.
    for (let place = 0; place < 8; place++) planes.SetPlaneMall(place, order(place, 0));
  });
  return game;
}

test('a plane is sent for as much as it carries', async () => {
  const game = await openAirport();
  const page = await game.open(PageId.PLANE_MAIN_PAGE);
  const { view_tour: view } = page.view;
  pass(1500);
  await game.tap('view_shop_3');
  expect(game.tips.at(-1)).toContain('开启');
  await game.tap('view_shop_0');
  await game.tap('前往派遣');
  pass(1000);
  await game.tap('view_tour.list.0.box_bg');
  // Goods cannot be chosen before a plane is, since the plane sets the limit.
  expect(game.tips.at(-1)).toBe('尚未派遣飞机');
  await game.tap('list.0');
  await game.tap('btn_sure');
  expect(view.txt_load.text).toBe('当前载重：0/4');
  // Three of four are taken, which is more than the other plane can carry.
  for (const place of [0, 2, 5]) await game.tap(`view_tour.list.${place}.box_bg`);
  expect(view.txt_load.text).toBe('当前载重：3/4');
  // The smaller plane leaves behind what was chosen last.
  await game.tap('box_add');
  await game.tap('list.1');
  await game.tap('btn_sure');
  // After the change goods 0 and 2 are left, which fills the plane for two, so a third is refused.
  await game.tap('view_tour.list.3.box_bg');
  expect(game.tips.at(-1)).toBe('已达到最大载重');
  await game.tap('view_tour.btn_sure');
  // The second tap comes before any answer and must not send the order again.
  await game.tap('view_tour.btn_sure');
  // Goods are sent counting from 1, so 0 and 2 become [1,3]; the dropped 5 is missing.
  expect(game.sent.filter(([name]) => name === 'aircraft_transport')).toEqual([
    ['aircraft_transport', 1, 1, '[1,3]'],
  ]);
  game.answer('OPRATE_PANEL_TRANSPORT', order(0, 1));
  // With the order under way this tap must open its page and not ask for new goods.
  await game.tap('view_tour.btn_refresh');
  pass(1100);
  expect([view.box_tab.visible, game.root.general.isOpened(PageId.PLANE_SHOPING_PAGE)]).toEqual([true, true]);
  expect(game.sent.some(([name]) => name === 'aircraft_mall_refresh')).toBe(false);
});

test('an order can be followed, sped up and fetched', async () => {
  const game = await openAirport();
  // The flight began 1.5 hours ago and takes 6, so a quarter of the whole is over, which is half
  // of the way out.
  const start = Math.floor(app.sync.serverTimeBys) - 1.5 * HOUR;
  game.tell(({ planes, player }) => {
    player.SetDiamond(100);
    planes.SetPlaneMapId(0, 1);
    planes.SetPlaneStartTime(0, start);
    planes.SetPlaneEndTime(0, start + 6 * HOUR);
    planes.SetPlaneMall(0, order(0, 1));
  });
  const { view } = await game.open(PageId.PLANE_SHOPING_PAGE, (page) =>
    page.setData(app.planeMgr.getOrder(0)!),
  );
  // Half way between the second and the third point.
  expect([view.txt_state_0.text, Math.round(view.box_plane.x), Math.round(view.box_plane.y)]).toEqual([
    '正在前往购买',
    265,
    136,
  ]);
  await game.tap('btn_upgrade');
  // A second tap without an answer in between; the list of requests below allows only one.
  await game.tap('btn_upgrade');
  // Moves the end into the past, as an accelerated flight would. The page has to notice this from
  // the change alone, as no time is passed here.
  game.tell(({ planes }) => planes.SetPlaneEndTime(0, start));
  expect([view.txt_state_0.text, view.btn_upgrade.visible]).toEqual(['订单已送达', false]);
  await game.tap('btn_sure');
  // The first number is the kind of the plane, the second the place of the order counted from 1.
  expect(game.sent).toEqual([
    ['aircraft_accelerate', 1],
    ['aircraft_reward', 1],
  ]);
});

test('a plane that is due for a star gets that first, and celebrates it', async () => {
  const game = await openAirport();
  game.tell(({ planes, items }) => {
    // At this level the button has to offer the star before the next level.
    planes.SetPlaneLv(0, 5);
    items.SetEntry(1000, 173);
    items.SetItemCount(1000, 500);
  });
  const page = await game.open(PageId.PLANE_MAIN_PAGE, (opened) => opened.setData(1));
  const { view_manage: view } = page.view;
  pass(1000);
  await game.tap('view_manage.list.1');
  pass(1000);
  expect(view.btn_streng.label).toBe('升 阶');
  await game.tap('btn_streng');
  // Tapped twice, yet `aircraft_star` may appear only once below.
  await game.tap('btn_streng');
  // The new star is the answer: it opens the celebration and turns the button back to levels.
  game.tell(({ planes }) => planes.SetPlaneStar(0, 1));
  expect(game.root.general.isOpened(PageId.PLANE_UPGRADE_PAGE)).toBe(true);
  game.root.general.close(PageId.PLANE_UPGRADE_PAGE);
  expect(view.btn_streng.label).toBe('升 级');
  await game.tap('btn_streng');
  expect(game.sent.filter(([name]) => `${name}`.startsWith('aircraft'))).toEqual([
    ['aircraft_star', 1],
    ['aircraft_level', 1],
  ]);
  // The close button leads back to all planes first.
  await game.tap('btn_close');
  expect([page.isOpened, view.box_list.visible]).toEqual([true, true]);
  await game.tap('btn_close');
  expect(page.isOpened).toBe(false);
});

test('planes that the company does not have stand first, and are bought once they can be paid', async () => {
  const game = await openAirport();
  const page = await game.open(PageId.PLANE_MAIN_PAGE, (opened) => opened.setData(2));
  pass(500);
  // A function, so that each call reads the list as it is then. Its rows hold several planes each,
  // hence `flat`.
  const kinds = () => page.view.view_shop.list_shop.array.flat().map(({ id }: { id: number }) => id);
  // The owned kinds 4 and 1 come last.
  expect(kinds()).toEqual([8, 9, 6, 7, 5, 2, 3, 4, 1]);
  const buy = () => game.tap('list_shop.0.view_item_0.btn_buy');
  // The first try is not paid for: it sends nothing and leads to the VIP page, which is closed
  // before the next.
  await buy();
  expect(game.sent.some(([name]) => name === 'aircraft_buy')).toBe(false);
  game.root.general.close(PageId.VIP_PAGE);
  game.tell(({ player }) => player.SetDiamond(9999));
  await buy();
  expect(game.sent.at(-1)).toEqual(['aircraft_buy', 8, 0]);
  game.answer('OPRATE_PANEL_ADD', '8');
  game.tell(({ planes }) => planes.SetPlaneId(2, 8));
  // Kind 8 now belongs to the company, so 9 moves up to the front.
  expect([game.root.general.isOpened(PageId.PLANE_GOT_PAGE), kinds()[0]]).toEqual([true, 9]);
});
