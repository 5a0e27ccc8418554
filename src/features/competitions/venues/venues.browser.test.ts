/*
 * Plays the venue pages through in a browser with a simulated server: each test opens a page, taps
 * its parts by name and compares the calls that were sent. `open` prepares the same player for all
 * of them, with five artists and some diamonds, and hands out helpers on top of the game. Data
 * reaches the pages in two ways: as fields of the player through `tell`, and as messages given
 * straight to the network handler. `sent` and `tips` pile up during a test, so `splice(0)` empties
 * them wherever the next check should see only what is new.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { Protocol } from '../../../net/protocol/Protocol';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { Told, toldTo } from '../../../testing/Told';
import { pages as popups } from '../../../ui/popups/pages';
import { PageId } from '../../../ui/registry/PageId';
import { pages as selector } from '../pages';
import { pages } from './pages';
import type { Venue } from './Venue';

const others = {
  ...selector,
  OnebuttonealertPage: popups.OnebuttonealertPage,
  SkillAddEffPage: class extends Told {},
  VipPage: class extends Told {},
};

/**
 * A venue without an owner unless `more` says otherwise, since `own_guid` is empty. The first of
 * its three artists has id 0 and stands for an empty place.
 */
const venue = (id: number, more: Partial<Venue> = {}): Venue => ({
  id,
  own_guid: '',
  own_name: '乐队',
  own_head: 'head_3',
  own_sex: 1,
  jituan_guid: '',
  jituan_name: '',
  hp: 3000,
  star_list: [
    { id: 0, stars: 0 },
    { id: 7, stars: 2 },
    { id: 9, stars: 3 },
  ],
  own_award: [28, 1500],
  ...more,
});
/**
 * A show as the player's own fields hold it: JSON text, with an end one hour after the server's
 * time. `app.sync` is read at the call, so this works only once `open` has started the game.
 */
const held = (id: number, more: Partial<Venue> = {}) =>
  JSON.stringify(venue(id, { own_end_time: app.sync.serverTimeBys + HOUR, buff_count: 0, ...more }));

/**
 * Artists are stored by id less one, so artist 15 fills index 14. All five fields must use the
 * same index to describe one artist.
 */
const sign = ({ stars }: Server, id: number, force: number) => {
  stars.SetStarId(id - 1, id);
  stars.SetStarForce(id - 1, force);
  stars.SetStarStars(id - 1, 1);
  stars.SetStarName(id - 1, '甲');
};

async function open() {
  const game = await openFeature(pages, {}, others);
  game.tell((server) => {
    // Artists 15 to 19 get falling forces, so 15 is the strongest and all five together have 3500.
    [900, 800, 700, 600, 500].forEach((force, i) => {
      sign(server, 15 + i, force);
    });
    server.player.SetDiamond(100);
  });
  // Hands the venues over as if the server had answered the query, without a call having to come
  // first.
  const answer = (venues: readonly Venue[], type = 100) =>
    app.network.disptchHanlder(Protocol.MSG_BUSINESS_QUERY, { type, data: JSON.stringify(venues) });
  const told = (id: number) => toldTo(game.root.general, id);
  return { ...game, answer, told };
}

test('the map shows the venues of the chosen map only, and a tap leads to the fight or to the show', async () => {
  const game = await open();
  const { sent, answer, root } = game;
  const { view } = await game.open(PageId.SHANGYEYANCHU_MAIN_PAGE);
  pass(50);
  // Opening asks for map 1 by itself.
  expect(sent.splice(0)).toEqual([['business_query', 1, '']]);
  await game.tap('list_map.2');
  // The list counts from 0 and the server from 1, so the cell at index 2 asks for map 3.
  expect(sent.splice(0)).toEqual([['business_query', 3, '']]);
  answer([venue(1)]);
  // Venue 1 is not on map 3. Such an answer can arrive late, after the player has switched maps,
  // and must leave the view as it was.
  expect(view.box_name.visible).toBe(false);
  answer([venue(21), venue(22, { own_guid: '99', own_name: '乙' })]);
  pass(1000);
  // Venues 21 and 22 take the first two places of map 3, and the third stays hidden because the
  // answer holds no venue for it.
  expect([view.cg_0, view.cg_1, view.cg_2].map(({ visible }) => visible)).toEqual([true, true, false]);
  expect([view.cg_1.txt_name.text, view.cg_1.txt_group.text, view.cg_0.txt_group.visible]).toEqual([
    '乙',
    '暂未加入商会',
    false,
  ]);
  expect(view.txt_count.text).toBe('剩余演出次数：5/5');
  await game.tap('cg_0');
  expect(root.general.isOpened(PageId.SHANGYEYANCHU_ZD_PAGE)).toBe(true);
});

test('the guide shows a venue in which the player can perform: not that of a guild mate, and a free one first', async () => {
  const game = await open();
  game.tell(({ player }) => player.SetJiTuanGuid('jituan.1'));
  const page = await game.open(PageId.SHANGYEYANCHU_MAIN_PAGE);
  pass(50);
  const shown = () => page.getGuideTarget('box_venue,suiting');
  const ofGuild = { own_guid: '98', jituan_guid: 'jituan.1' };
  // Venue 1 has an owner from the player's own guild and is passed over, so the guide points at
  // the second place although its owner is a stranger.
  game.answer([venue(1, ofGuild), venue(2, { own_guid: '99' })]);
  expect(shown()).toBe(page.view.cg_1);
  // Venue 3 has no owner and wins over venue 2, even though it comes later in the answer.
  game.answer([venue(1, ofGuild), venue(2, { own_guid: '99' }), venue(3)]);
  expect(shown()).toBe(page.view.cg_2);
  game.answer([venue(1, ofGuild)]);
  expect(shown()).toBeUndefined();
});

test('a venue is fought for with the artists in their places, once for two taps', async () => {
  const game = await open();
  const { sent, tips } = game;
  const { view } = await game.open(PageId.SHANGYEYANCHU_ZD_PAGE, (page) => page.setData(venue(21), 0));
  pass(2000);
  expect([view.btn_onekey.visible, view.btn_start.visible]).toEqual([true, false]);
  // Of the ids 0, 7 and 9 only two are artists. They move up to the first places, so the third one
  // is empty and not the first.
  expect([0, 1, 2].map((i) => view[`view_enemy${i}`].visible)).toEqual([true, true, false]);
  await game.tap('view_star3');
  await game.tap('list.0');
  await game.tap('btn_use');
  pass(500);
  // Tells for each of the five places whether an artist stands in it. Place 3 was tapped before
  // the choice, so only that one may be filled.
  const isThere = () => [0, 1, 2, 3, 4].map((i) => view[`view_star${i}`].image_star.visible);
  expect([isThere(), view.btn_start.visible]).toEqual([[false, false, false, true, false], true]);
  await game.tap('btn_start');
  await game.tap('btn_start');
  // Two taps bring a single call. It lists just the artist that was placed, without gaps for the
  // four empty places.
  expect(sent.splice(0)).toEqual([['business_fight', 0, '21', '', '[15]', '[]']]);
  // Five fights use up the daily 5/5, so the next tap must end in a tip and send nothing.
  game.tell(({ player }) => player.SetBusinessFightCount(5));
  pass(5000);
  await game.tap('btn_start');
  expect([sent, tips.at(-1)]).toEqual([[], '争夺次数不足']);
});

test('the quick show fills all places before it looks for a venue', async () => {
  const game = await open();
  const { view } = await game.open(PageId.SHANGYEYANCHU_QUICK);
  await game.tap('btn_sure');
  // The first tap only fills the places and changes the label. The force shown is 900 + 800 + 700
  // + 600 + 500 = 3500.
  expect([view.btn_sure.label, view.txt_force.text]).toEqual(['寻找场馆', '能力:3500']);
  await game.tap('btn_sure');
  // The second tap sends the team, strongest artist first, and names no venue.
  expect(game.sent).toEqual([['business_fight', 2, '', '', '[15,16,17,18,19]', '[]']]);
});

test('shows under way come first, and a lease goes to the chosen one wherever it stands', async () => {
  const game = await open();
  const { sent, tips, tell } = game;
  tell(({ player }) => {
    // The second place belongs to a VIP, the last to a higher district.
    player.SetVip(6);
    player.SetJieQu(2);
    player.SetMyBusinessInfo(1, held(21, { buff_count: 200 }));
  });
  const { view } = await game.open(PageId.SHANGYEYANCHU_MY_VENUE);
  pass(500);
  const places = () => view.list.array!.map(({ slot }) => [slot.index, slot.info_flag, slot.is_limit]);
  // Each triple is the place, whether a show runs there and whether the place is barred. Place 1
  // moves to the front because of its show, and place 2 stays barred for this player.
  expect(places()).toEqual([
    [1, 1, 0],
    [0, 0, 0],
    [2, 0, 1],
  ]);
  await game.tap('btn_buy2');
  // Without a chosen row the button must not fall back to the first show.
  expect(tips.splice(0)).toEqual(['请先选择要租赁的场馆！']);
  await game.tap('list.0');
  // The new show in place 0 pushes the chosen one from the first row to the second.
  tell(({ player }) => player.SetMyBusinessInfo(0, held(31)));
  expect(places()[0]).toEqual([0, 1, 0]);
  await game.tap('btn_buy2');
  await game.tap('btn_buy2');
  // The call still names place 1, so the choice follows the show and not the row. The second tap
  // adds no further call.
  expect(sent.splice(0)).toEqual([['business_add_time', 1, 2]]);
});

test('a show is ended by its place, wherever the player has come from', async () => {
  const game = await open();
  game.tell(({ player }) => player.SetMyBusinessInfo(2, held(25)));
  const own = venue(25, { own_guid: app.objectMgr.mainPlayerData.getGuid() });
  // The entry says index 7 while the show runs in place 2 of the player's fields. The call below
  // must carry 2, which proves that the place is looked up by the venue.
  const entry = { info: JSON.stringify(own), info_flag: 1, is_limit: 0, index: 7, type: 0 };
  const { view } = await game.open(PageId.SHANGYEYANCHU_XQ, (page) => page.setData(entry, 0));
  expect([view.btn_sure.label, view.view_venue.txt_total.text]).toEqual(['结束演出', '1500']);
  await game.tap('btn_sure');
  await game.tap('btn_sure');
  expect(game.sent).toEqual([['business_cancel', 2]]);
});

test('only whoever has attacked can be paid back', async () => {
  const game = await open();
  const record = { time: 10, result: 0, name: '歌剧院', target_name: '1_1,<b>乙', target_guid: '99' };
  game.tell(({ player }) => {
    // The two records lie in slots 0 and 4 with a gap between them, yet they must fill rows 0 and
    // 1.
    player.SetMyBusinessRecord(0, JSON.stringify({ ...record, type: 1, time: 20 }));
    player.SetMyBusinessRecord(4, JSON.stringify({ ...record, type: 2 }));
  });
  const { view } = await game.open(PageId.SHANGYEYANCHU_MY_RECORD);
  pass(2000);
  const rows = [0, 1].map((i) => view.list.getCell(i).view);
  // Only the record of type 2 offers the button.
  expect(rows.map(({ btn_revenge }) => btn_revenge.visible)).toEqual([false, true]);
  await game.tap('list.1.btn_revenge');
  // The tap merely asks for the venues of the other player. The page opens with the answer that is
  // handed over below.
  expect(game.sent).toEqual([['business_revenge', '99', '']]);
  const data = JSON.stringify([venue(30, { own_guid: '99' })]);
  app.network.disptchHanlder(Protocol.MSG_BUSINESS_REVENGE, { target_guid: '99', data });
  await game.root.general.getPage(PageId.SHANGYEYANCHU_MY_VENUE);
  pass(500);
  const page = game.root.general.getPage(PageId.SHANGYEYANCHU_MY_VENUE)!;
  // Here the page lists the single venue of the answer instead of the player's own places, and its
  // first buy button is disabled.
  expect([page.view.btn_buy1.disabled, page.view.list.array!.length]).toEqual([true, 1]);
});
