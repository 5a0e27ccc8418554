import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { ItemData } from '../../../objects/player/ItemData';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import { searchPrice, searchTicket } from './costs';

/**
 * Items that stand for the tutors 1 and 3.
 */
const [WANG, DU] = [3001, 3003];
const NOTES = 180;
const [POSE, REVEAL] = [1500, 2000];

/** Welcomes nobody, but says who would have come. */
class GetNewTutorPage extends PageBase {
  static readonly seen: unknown[] = [];
  override readonly viewName = 'Tips_1UI';
  setData(place: number, isNew: boolean): void {
    GetNewTutorPage.seen.push([place + 1, isNew]);
  }
}

async function openSearch(tickets: number, diamonds: number) {
  const game = await openFeature(pages, {}, { GetNewTutorPage });
  // The list is static and outlives a game, so each test starts by emptying it.
  GetNewTutorPage.seen.length = 0;
  vi.spyOn(game.root, 'gotoRechage').mockReturnValue();
  const rewards = vi.spyOn(game.root.topUnder, 'showReward').mockReturnValue();
  game.tell(({ items, player }) => {
    // The first slot of the bag that the page counts its tickets in.
    const place = ItemData.BAG_TYPE_PACK * 1000;
    items.SetEntry(place, tickets ? searchTicket() : 0);
    items.SetItemCount(place, tickets);
    player.SetDiamond(diamonds);
  });
  const page = await game.open(PageId.SELECT_TUTOR_PAGE);
  pass(300, 50);
  const { view } = page;
  // Takes the messages out of the list as it reads them, so each call tells just what was sent
  // since the last.
  const asked = () => game.sent.splice(0).filter(([name]) => name === 'tonggao_tanxun');
  const welcome = () => game.root.general.getPage(PageId.GET_NEW_TUTOR_PAGE);
  return { ...game, page, view, asked, rewards, welcome };
}

test('tickets pay for one search and diamonds for five, and whoever has neither searches nobody', async () => {
  // Two tickets are enough for one search but not for five, and the diamonds are one short.
  const { view, asked, tell } = await openSearch(2, searchPrice(5)[1] - 1);
  const costs = () => [view.lab_cost_0.text, view.lab_cost_1.text];
  expect(costs()).toEqual(['2/1', `${searchPrice(5)[1]}`]);
  press(view.btn_five);
  expect([asked(), app.uiRoot.gotoRechage]).toEqual([[], expect.anything()]);
  tell(({ player }) => player.SetDiamond(searchPrice(5)[1]));
  // The second press, and the one on the other button, come while the first search waits, so one
  // request goes out.
  for (let i = 0; i < 2; i++) press(view.btn_five);
  press(view.btn_one);
  expect([asked(), view.btn_one.visible]).toEqual([[['tonggao_tanxun', 5]], false]);
  // The server keeps silent: the player can try again.
  pass(5000, 250);
  expect(view.btn_one.visible).toBe(true);
  press(view.btn_one);
  expect(asked()).toEqual([['tonggao_tanxun', 1]]);
});

test('tutors come in one by one; whoever is there already turns into something in his own place', async () => {
  const { view, answer, welcome } = await openSearch(5, 0);
  press(view.btn_five);
  // WANG lies second with the count 0, so he was there already and sits in view_item1; DU lies
  // fourth and is new.
  answer('OPRATE_STAR_TONGGAO_TANXUN_SUCCESS', [NOTES, 10, WANG, 0, NOTES, 10, DU, 1, NOTES, 10]);
  pass(POSE + REVEAL + 100, 50);
  expect([view.btn_five.visible, GetNewTutorPage.seen]).toEqual([true, [[1, false]]]);
  const picture = () => view.view_item1.image_item.skin;
  const before = picture();
  welcome()!.close();
  // 600 is past the pause of 500 after a new tutor but not past the 1000 after one already there:
  // the picture has changed, and nobody else has come yet.
  pass(600, 50);
  expect([picture() === before, GetNewTutorPage.seen.length]).toEqual([false, 1]);
  pass(600, 50);
  expect(GetNewTutorPage.seen).toEqual([
    [1, false],
    [3, true],
  ]);
});

test('finds that are not shown yet are told at once when the page closes, and when another search is answered', async () => {
  const { view, page, answer, rewards } = await openSearch(1, 0);
  press(view.btn_one);
  // The second answer arrives before the first is shown, so the first is told at once and the
  // second waits in its place.
  for (let i = 0; i < 2; i++) answer('OPRATE_STAR_TONGGAO_TANXUN_SUCCESS', [WANG, 0]);
  const told = () => rewards.mock.calls.map(([list]) => list);
  expect(told()).toEqual([[3101, 15]]);
  // Still before the reveal at 1500, so closing has to tell the second find.
  pass(500, 50);
  page.close();
  pass(500, 50);
  expect(told()).toEqual([
    [3101, 15],
    [3101, 15],
  ]);
  // Long enough for the whole show, had closing not ended it.
  pass(5000, 100);
  expect(GetNewTutorPage.seen).toEqual([]);
});
