/*
 * Drives the trip window in a browser against made-up server state. `openWindow` prepares the
 * player, artists and items, opens the window on a tab, and returns helpers that read the places
 * and the requests sent. The tests then alternate between presses, state told as if by the server,
 * and passing time. They cover a whole trip from line-up to result, the choice of an artist by
 * hand, and the way from prestige to a title.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { Protocol } from '../../../net/protocol/Protocol';
import { ItemData } from '../../../objects/player/ItemData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { StarMgr } from '../../artists/StarMgr';
import { pages as store } from '../../store/pages';
import { pages as titlePages } from '../titles/pages';
import type { StarPrestigeRow } from '../titles/StarPrestigeRow';
import { CERTIFICATE } from '../titles/titles';
import { pages } from './pages';
import { LETTER } from './trips';

/**
 * These are artist ids. They also serve as the artists' strength below, so the order by strength
 * is STAR 23, DANCER 20, SINGER 15, ROOKIE 5.
 */
const [SINGER, DANCER, STAR, ROOKIE] = [15, 20, 23, 5];
const BAG = 1000 * ItemData.BAG_TYPE_CAILIAO;
const { PUBLIC_RELATION_TRAVELINVEST: WINDOW, PUBLIC_RELATION_MUSICDAY: FESTIVAL } = PageId;

/**
 * A trip as the server's text, which `readTrip` parses. SINGER and DANCER sing the record, so
 * places 0 and 1 are open to them alone, while STAR can go just as the guest.
 */
const trip = (rest: object = {}) =>
  JSON.stringify({
    id: 7,
    music_id: 24,
    state: 5,
    create_time: 1,
    pos: 1,
    artist_list: [SINGER, DANCER],
    star_list: [],
    close: 0,
    event: 0,
    ...rest,
  });

/**
 * `letters` sets the count of both the invitations and the certificates; `tab` goes to the page
 * through `setData` before it opens.
 */
async function openWindow(letters: number, tab = 0) {
  const game = await openFeature(pages, {}, { ...titlePages, ...store });
  game.tell(({ player, stars, items }) => {
    player.SetCompanyScale(5);
    player.SetTripList(0, trip());
    [LETTER, CERTIFICATE].forEach((item, i) => {
      items.SetEntry(BAG + i, item);
      items.SetItemCount(BAG + i, letters);
    });
    // An artist's slot is his id less one, so later changes to ROOKIE must use slot 4.
    for (const id of [SINGER, DANCER, STAR, ROOKIE]) {
      stars.SetStarId(id - 1, id);
      stars.SetStarForce(id - 1, id);
      stars.SetStarTotalFans(id - 1, 600);
      stars.SetStarTitleId(id - 1, 1);
    }
  });
  const { view } = await game.open(WINDOW, (page) => page.setData(tab));
  pass(100);
  // Reads the artist's id out of the picture's name; an empty place gives undefined.
  const slots = () => [0, 1, 2].map((i) => /star_(\d+)/.exec(view.view_guest[`img_star_${i}`].skin)?.[1]);
  // `splice(0)` empties the log, so a call reports just what was sent since the last one, and an
  // expectation of `[]` means that nothing new went out.
  const requests = () => game.sent.splice(0).filter(([name]) => /trip|title|prestige/.test(`${name}`));
  return { ...game, view, slots, requests };
}

// The steps depend on each other: a line-up, the server's confirmation, the festival, the end of
// the trip, and then the result.
test('artists are sent, the festival plays, and the end tells what it has brought', async () => {
  const { view, slots, requests, tell } = await openWindow(6);
  const { btn_sz, btn_cost_go, btn_get, txt_cost, img_star_1, lab_reward_0, img_finish } = view.view_guest;
  // Nobody has been chosen yet, so this press must send nothing; the first call of `requests`
  // below would show it.
  press(btn_cost_go);
  press(btn_sz);
  // Those who sing, and the strongest of the others whom six letters invite.
  expect([slots(), txt_cost.text]).toEqual([[`${DANCER}`, `${SINGER}`, `${STAR}`], '8']);
  // `lineUp` compares the letters with the guest's price alone, so six were enough to choose STAR.
  // All three together cost 8, so this press must not send them.
  press(btn_cost_go);
  await loaded();
  expect([requests(), app.uiRoot.general.isOpened(PageId.ITEM_TIPS_SY)]).toEqual([[], false]);
  tell(({ items }) => items.SetItemCount(BAG, 8));
  // Eight letters cover the price exactly. The second press comes before the server has answered
  // and must not send the trip again.
  for (let i = 0; i < 2; i++) press(btn_cost_go);
  expect(requests()).toEqual([['gongguan_trip_star', `[${DANCER},${SINGER},${STAR}]`]]);
  expect(lab_reward_0.text).not.toBe('x 0');

  // The server confirms the trip by filling `star_list`, which opens the festival and swaps the
  // button for sending with the one for the reward.
  const star_list = [DANCER, SINGER, STAR];
  tell(({ player }) => player.SetTripList(0, trip({ star_list })));
  pass(20);
  await loaded();
  expect([app.uiRoot.general.isOpened(FESTIVAL), btn_get.visible, btn_cost_go.visible]).toEqual([
    true,
    true,
    false,
  ]);
  // Nobody presses anything here: the request to end the trip goes out by itself once enough time
  // has passed.
  pass(2100);
  expect(requests()).toEqual([['gongguan_trip_end', 0, JSON.stringify(star_list)]]);

  // The finished trip leaves its place in the list and comes back as the old trip with `close` 1,
  // before the message with its results arrives.
  tell(({ player }) => {
    player.SetTripList(0, '');
    player.SetOldTripInfo(trip({ star_list, close: 1 }));
  });
  // One artist and one reward are told, so the second artist's view and the second reward box must
  // stay hidden. The fans shown are the sum 600 + 400 = 1000.
  const told = { star_list: [{ star_id: STAR, old_fans: 600, add_fans: 400 }], reward: [CERTIFICATE, 9] };
  app.network.disptchHanlder(Protocol.MSG_GONGGUAN_TRIP_END, { staff_id: 0, data: JSON.stringify(told) });
  pass(20);
  await loaded();
  pass(1100);
  const result = app.uiRoot.general.getPage(PageId.PUBLIC_RELATION_RESULT)!.view;
  const { view_star_0, view_star_1, lab_0, box_1 } = result;
  expect([view_star_0.lab_fans.text, view_star_0.lab_fans_add.text, view_star_1.visible]).toEqual([
    '1000',
    '+400',
    false,
  ]);
  expect([lab_0.text, box_1.visible, img_finish.visible]).toEqual(['x9', false, true]);
  press(img_star_1);
});

test('only the choice for a place of the trip counts, and another trip empties the places', async () => {
  const { view, slots, tell, root } = await openWindow(20);
  const choose = (id: number) => app.starMgr.event(StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, `[${id}]`);
  // No place has been pressed yet, so a confirmed choice must be ignored, as the event may belong
  // to another page.
  choose(STAR);
  expect(slots()).toEqual([undefined, undefined, undefined]);
  press(view.view_guest.img_star_0);
  await loaded();
  const picker = root.general.getPage(PageId.PUBLIC_RELATION_YRCX)!;
  // Place 0 is not the guest's, so STAR and ROOKIE are left out although the company has them. Row
  // 1 is therefore SINGER.
  expect(picker.view.list.array.map(({ star }) => star.starId)).toEqual([DANCER, SINGER]);
  picker.view.list.mouseHandler!.runWith({ type: 'click' }, 1);
  press(picker.view.btn_sure);
  expect([slots()[0], picker.isOpened]).toEqual([`${SINGER}`, false]);

  // The new trip takes the same position 0 but has another id and creation time, so the earlier
  // choice of SINGER must not carry over.
  tell(({ player }) => player.SetTripList(0, trip({ id: 1, create_time: 2 })));
  pass(20);
  expect([slots(), view.view_guest.lab_name.text]).toEqual([
    [undefined, undefined, undefined],
    TemplateStore.getTrip_baseTempById(1)!.theme,
  ]);
});

test('prestige leads to a title; the close button leads back to the list first', async () => {
  const { view, tell, requests, answer, tips, root } = await openWindow(20, 1);
  const { list_star, list, box_0, box_up, btn_equip_streng } = view.view_nick;
  // The list runs from the strongest down, so index 3 is ROOKIE.
  list_star.selectHandler!.runWith(3);
  const [first, second] = list.cells as StarPrestigeRow[];
  // Three presses may give one request and one tip: the second row is not yet due, and the first
  // must not be asked for twice.
  press(second.view.btn_up);
  press(first.view.btn_up);
  press(first.view.btn_up);
  expect([requests(), tips.length]).toEqual([[['star_prestige', 1, ROOKIE]], 1]);
  tell(({ stars }) => {
    stars.SetStarPrestigeLv(ROOKIE - 1, 0, 1);
    // The title needs 500 fans here. With 499 the press brings a second tip and no request; with
    // exactly 500 it is sent.
    stars.SetStarTotalFans(ROOKIE - 1, 499);
  });
  press(btn_equip_streng);
  expect([box_up.visible, requests(), tips.length]).toEqual([true, [], 2]);
  tell(({ stars }) => stars.SetStarTotalFans(ROOKIE - 1, 500));
  press(btn_equip_streng);
  expect(requests()).toEqual([['star_title', ROOKIE]]);
  answer('OPRATE_GONGGUAN_TITLE', '2');
  await loaded();
  expect(root.general.isOpened(PageId.PUBLIC_RELATION_TITLE_UP)).toBe(true);
  // The first press goes back from the artist to the list and keeps the window open; the second
  // closes it.
  press(view.btn_close);
  expect([box_0.visible, root.general.isOpened(WINDOW)]).toEqual([true, true]);
  press(view.btn_close);
  expect(root.general.isOpened(WINDOW)).toBe(false);
});
