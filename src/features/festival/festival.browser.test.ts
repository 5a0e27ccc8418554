/*
 * Plays days at the music festival through the real pages, with the server's part told by the
 * tests. `openFestival` readies a player, opens the main page and returns helpers; `joined` and
 * `sung` prepare the states that later steps begin from, and `answerDay` delivers the day's rivals
 * and songs. The tests tap, compare the requests in `sent`, change the player as the server would,
 * and check what is shown. `sent.splice(0)` reads and empties the list, so that the next check
 * sees just the new requests.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { Protocol } from '../../net/protocol/Protocol';
import { PlayerData } from '../../objects/player/PlayerData';
import type { Server } from '../../testing/connect';
import { openGame } from '../../testing/openGame';
import { loaded, pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import type { PageOf } from '../../ui/registry/PageClass';
import { PageId } from '../../ui/registry/PageId';
import { CommonItemPage } from '../../ui/rewards/CommonItemPage';
import { MusicDetails2Page } from '../recording/details/MusicDetails2Page';
import { pages } from './pages';
import type { FestivalRankRow } from './ranking/FestivalRankRow';

const { BIT_IS_QUANMIN_K_GE, BIT_IS_QUANMIN_K_GE_STAR, BIT_IS_K_GE_COUNT } = PlayerData;
const {
  MUSIC_FESTIVAL_MAIN_PAGE: MAIN,
  MUSIC_FESTIVAL_RIVAL_PAGE: RIVALS,
  MUSIC_FESTIVAL_THEME_PAGE: THEME,
  MUSIC_FESTIVAL_TOP_PAGE: RANKING,
  MUSIC_FESTIVAL_COVERXQ_PAGE: RECORDED,
} = PageId;
const OWN = '7';
/** One of the artists of the first theme, who has an album, and one whom anybody can have. */
const [STAR, OTHER] = [21, 6];
const SONGS = [17, 47, 12];

const member = (guid: string, sale: number, jiequ = 3) => ({
  guid,
  sale,
  jiequ,
  name: `${guid}号公司`,
  head: guid.startsWith('robot') ? 'head_3' : '',
  force: 1000,
  vip: 1,
});
/**
 * What the server tells of a day. Two scores for three songs leave the last song without one,
 * which the first test checks.
 */
const day = {
  // The number of the first one holds that of the player.
  player_info: [member('robot7', 100), member(OWN, 300), member('robot1', 500, 5)],
  music: SONGS,
  music_score: [2000, 3000],
};

/**
 * `prepare` runs before the main page opens, so a test can choose the state that the page meets
 * first.
 */
async function openFestival(prepare: (server: Server) => void = () => {}) {
  const game = await openGame({ ...pages, CommonItemPage, MusicDetails2Page });
  game.player.guid = `playerdata.${OWN}`;
  game.tell((server) => {
    // Puts the company in the band of levels 21 to 40, with which the rewards of the ranking
    // begin.
    server.player.SetCompanyLv(30);
    server.player.SetRecordMusicState(PlayerData.MUSIC_STATE_REST);
    for (const id of [STAR, OTHER]) server.stars.SetStarId(id - 1, id);
    prepare(server);
  });
  app.globalMgr.globalObj.SetQuanMinKGeZhuTi(1);
  const page = await game.open(MAIN);
  const { general } = game.root;
  return {
    ...game,
    page,
    view: page.view,
    // Gives undefined for a page that is not open, by which tests also check that it has closed.
    viewOf: <Id extends number>(id: Id) => general.getPage(id)?.view as PageOf<Id>['view'] | undefined,
    async answerDay(what: object = day) {
      app.network.disptchHanlder(Protocol.MSG_QUANMING_K_GE_DATA, { data: JSON.stringify(what) });
      await loaded();
    },
  };
}

/**
 * Past both steps of the entry: the player has joined and has chosen an artist.
 */
const joined = ({ player }: Server) => {
  for (const bit of [BIT_IS_QUANMIN_K_GE, BIT_IS_QUANMIN_K_GE_STAR]) player.SetPlayerBit(bit, true);
};
/**
 * Makes a step that works as `prepare` and later with `tell`. Songs fill the slots from 0, so a
 * longer list overwrites a shorter one, while a shorter one would leave the rest standing.
 */
const sung =
  (...songs: number[]) =>
  (server: Server) => {
    joined(server);
    songs.forEach((id, i) => {
      const song = { id, sale: 12_000, star_lv: 3, name: '一号', star_list: [STAR, OTHER, 1] };
      server.player.SetQuanMinKGeInfo(i, JSON.stringify(song));
    });
  };

test('whoever joins meets his rivals, chooses an artist, and sees the songs of the day', async () => {
  const { view, viewOf, tap, tell, sent, answerDay } = await openFestival();
  expect([view.box_join.visible, view.view_join0.visible, sent]).toEqual([true, true, []]);
  expect(app.activityMgr.getQuanMinKGeState()).toBe(true);
  await tap('btn_join');
  // The second tap comes before the server has marked the player as joined, and must send nothing
  // more.
  await tap('btn_join');
  expect(sent.splice(0)).toEqual([['quanming_k_ge_data', '']]);

  tell(({ player }) => player.SetPlayerBit(BIT_IS_QUANMIN_K_GE, true));
  await answerDay();
  const rivals = viewOf(RIVALS)!;
  // The player himself is left out, and 500 sold comes before 100.
  expect(rivals.list.array.map(({ guid }: { guid: string }) => guid)).toEqual(['robot1', 'robot7']);
  expect(rivals.label_range.text).toMatch(/^\(匹配区间：.+~.+\)$/);
  expect(rivals.btn_close.visible).toBe(false);
  pass(1100);
  expect(rivals.btn_close.visible).toBe(true);
  await tap('btn_sure');

  const theme = viewOf(THEME)!;
  expect([theme.label_title.text, theme.btn_star.visible]).toEqual(['国风雅集', true]);
  const bonus = theme.label_add.text;
  const { x, width } = theme.view_star5;
  // The artist chosen at first brings 20%, this one none; the frame moves along to its middle.
  await tap('view_star5');
  expect([theme.label_add.text, theme.btn_normal.visible]).toEqual(['音乐节唱片初始评分+0%', true]);
  expect(theme.img_sel.x + theme.img_sel.width / 2).toBeCloseTo(x + width / 2);
  // An artist whom the company does not have.
  await tap('view_star2');
  expect(theme.btn_normal.visible).toBe(true);
  await tap('view_star0');
  expect([theme.label_add.text, bonus]).toEqual([bonus, '音乐节唱片初始评分+20%']);
  await tap('btn_star');
  expect(sent.splice(0)).toEqual([['quanming_k_ge_star', STAR]]);
  tell(({ player }) => {
    player.SetQuanMinKGeStarId(STAR);
    player.SetPlayerBit(BIT_IS_QUANMIN_K_GE_STAR, true);
  });
  // Once an artist is chosen the window closes and the day is asked for again, as the songs come
  // with the answer.
  expect([viewOf(THEME), sent]).toEqual([undefined, [['quanming_k_ge_data', '']]]);

  await answerDay();
  const { view_big0: first, view_big2: last } = view;
  expect([view.box_big.visible, view.label_pro.text]).toEqual([true, '0/3']);
  expect([first.label_name.text, first.label_score.text, last.box_score.visible]).toEqual([
    '青花',
    '2000',
    false,
  ]);
});

test('without a choice there is nothing to do at the festival', async () => {
  // Joined, but without an artist: the window of themes opens on its own, and closing it closes
  // the festival too.
  const { root, tap } = await openFestival(({ player }) => player.SetPlayerBit(BIT_IS_QUANMIN_K_GE, true));
  expect(root.general.isOpened(THEME)).toBe(true);
  await tap('btn_close');
  expect(root.general.isOpened(MAIN)).toBe(false);
});

test('a song is recorded once, three are recorded a day, and then the chest can be taken', async () => {
  const { view, viewOf, root, tap, tell, sent, tips, answerDay } = await openFestival(sung(SONGS[0]));
  await answerDay();
  expect([view.view_big0.label_sale.text, view.view_big1.box_sale.visible]).toEqual(['销量：12000', false]);
  await tap('view_big0');
  // `star_list` names three artists, so the place with index 2 is filled and the one after it
  // stays hidden.
  expect(viewOf(RECORDED)).toMatchObject({
    view_pos2: { visible: true },
    view_pos3: { visible: false },
    img_type1: { visible: true },
  });
  root.general.close(RECORDED);
  await tap('view_big2');
  expect(viewOf(PageId.MUSIC_DETAILS2)?.txt_input.text).toBe('末班地铁');
  root.general.close(PageId.MUSIC_DETAILS2);

  // An unfinished recording blocks the next one; the tap gives a tip instead of the window.
  tell(({ player }) => player.SetRecordMusicState(PlayerData.MUSIC_STATE_SELECT_STAR));
  await tap('view_big2');
  expect(tips.splice(0)).toEqual(['尚有未完成录制的曲目，请确认后再试']);
  tell(({ player }) => {
    player.SetQuanMinKGeState(1);
    player.SetRecordingMusicId(SONGS[2]);
  });
  expect([view.view_big1, view.view_big2].map((card) => card.img_recording.visible)).toEqual([false, true]);

  // The studio, which opens now, is no page of this test.
  expect(tips.splice(0)).toEqual(['敬请期待！']);

  // A song of another day does not count.
  sent.length = 0;
  // Song 44 is not among the day's three, so 17 and 12 alone make 2 of 3.
  tell(sung(SONGS[0], 44, SONGS[2]));
  expect([view.label_pro.text, view.box_claim.visible]).toEqual(['2/3', false]);
  tell(sung(...SONGS));
  await tap('view_big0');
  expect(tips.splice(0)).toEqual(['每日最多可录制3首音乐节曲目哦']);
  await tap('box_claim');
  expect(sent).toEqual([['quanming_k_ge_count_award']]);
  // The chest keeps calling the player until its bit is set, even with all songs recorded.
  expect(app.activityMgr.getQuanMinKGeState()).toBe(true);
  tell(({ player }) => player.SetPlayerBit(BIT_IS_K_GE_COUNT, true));
  expect(app.activityMgr.getQuanMinKGeState()).toBe(false);
  expect([view.view_box.image_icon.skin, view.box_claim.visible]).toEqual([
    'ui/baoxiang/tu_bx2_1.png',
    false,
  ]);
});

test('any other number of songs has small covers', async () => {
  const { view, answerDay } = await openFestival(joined);
  // The big cards are for exactly three songs. With four, the small card of index 3 shows and the
  // next stays hidden.
  await answerDay({ ...day, music: [17, 47, 12, 13] });
  const shown = [0, 3, 4].map((i) => view[`view_small${i}`].visible);
  expect([view.box_big.visible, shown]).toEqual([false, [true, true, false]]);
});

test("yesterday's place is paid before the player joins again", async () => {
  const { root, tap, sent, answer } = await openFestival(({ player }) =>
    player.SetQuanMinKGeRewardInfo('{}'),
  );
  await tap('btn_join');
  expect(sent.splice(0)).toEqual([['quanming_k_ge_award']]);
  const setData = vi.spyOn(CommonItemPage.prototype, 'setData');
  // Pairs of item and count: the two entries of item 16 add up to 10 before the window gets them.
  // The spy still runs the real `setData`.
  answer('OPRATE_MUSIC_FESTIVAL_AWARD', { rank: 2, reward: [16, 5, 1, 5, 16, 5] });
  await loaded();
  expect(setData.mock.calls).toEqual([[0, [16, 10, 1, 5], 5, 0, 2]]);
  expect(sent).toEqual([]);
  // The request to join waits until the window of the rewards is closed.
  root.general.close(PageId.COMMON_ITEM_PAGE);
  expect(sent).toEqual([['quanming_k_ge_data', '']]);
});

test('midnight ends the day of whoever is still there', async () => {
  const { view, viewOf, tap, tell, tips, answerDay, sent, answer } = await openFestival((server) => {
    joined(server);
    server.player.SetDisk(1);
  });
  await answerDay();
  await tap('view_big0');
  sent.length = 0;
  press(viewOf(PageId.MUSIC_DETAILS2)!.btn_buy);
  expect(sent.splice(0)).toEqual([['quanming_k_ge', SONGS[0], '青花']]);
  tell(({ player }) => {
    // The server takes both bits back for the new day, and its answer then closes the window of
    // the recording.
    for (const bit of [BIT_IS_QUANMIN_K_GE, BIT_IS_QUANMIN_K_GE_STAR]) player.SetPlayerBit(bit, false);
  });
  answer('OPRATE_MUSIC_FESTIVAL_NEED_REFRESH');
  expect([view.box_join.visible, view.box_songs.visible, sent]).toEqual([true, false, []]);
  expect([viewOf(PageId.MUSIC_DETAILS2), tips.at(-1)]).toEqual([undefined, '请重新打开该界面']);
});

test('whoever looks at rivals or themes at midnight can join the new day', async () => {
  const joins = ({ player }: Server) => player.SetPlayerBit(BIT_IS_QUANMIN_K_GE, true);
  const leaves = ({ player }: Server) => player.SetPlayerBit(BIT_IS_QUANMIN_K_GE, false);
  const { root, view, tap, tell, answerDay } = await openFestival(joins);
  // The theme window had opened because no artist was chosen. Losing the bit has to close it.
  tell(leaves);
  expect([root.general.isOpened(THEME), view.box_join.visible]).toEqual([false, true]);
  tell(joins);
  await answerDay();
  tell(leaves);
  // The rivals are still open here; leaving them must not lead to the themes, since the player is
  // no longer joined.
  await tap('btn_sure');
  expect([root.general.isOpened(THEME), view.box_join.visible]).toEqual([false, true]);
});

test('the ranking shows the group, and what each level of companies can win', async () => {
  const { root, viewOf, answerDay, tap } = await openFestival(joined);
  await answerDay();
  await tap('btn_rank');
  // Comes again after the ranking has opened, which then shows all three members, the player among
  // them.
  await answerDay();
  const ranking = viewOf(RANKING)!;
  const rows = () =>
    (ranking.list_rank.cells as FestivalRankRow[]).map(({ view }) => [
      view.txt_value.text,
      view.image_my.visible,
    ]);
  expect(rows()).toEqual([
    ['500', false],
    ['300', true],
    ['100', false],
  ]);
  await tap('btn_tab.item1');
  const level = () => ranking.label_level.text;
  expect(level()).toBe('企业等级：21-40奖励');
  await tap('btn_left');
  expect([level(), ranking.btn_left.disabled]).toEqual(['企业等级：1-20奖励', true]);
  root.general.close(RANKING);
});

test('the same window shows the album chart, and no other ranking', async () => {
  const { open, sent, tap } = await openFestival(joined);
  sent.length = 0;
  // Mode 1 turns the window to the album chart, which asks for ranking 35 and not for the
  // festival's day.
  const { view } = await open(RANKING, (page) => page.setData(1));
  expect(sent).toEqual([['get_rank_info', 35, 1, 50]]);
  const answer = (typ: number, rank: object[]) =>
    app.network.disptchHanlder(Protocol.SMSG_GET_RANK_INFO_RESULT, { typ, data: JSON.stringify({ rank }) });
  answer(35, []);
  expect(view.view_empty.visible).toBe(true);
  const places = [{ rank: 1, val: 9000, guid: 'robot1', head: 'head_3', name: '甲' }];
  // An answer of type 12 belongs to another ranking and leaves the list empty.
  answer(12, places);
  expect(view.list_rank.array).toEqual([]);
  answer(35, places);
  expect([view.list_rank.array.length, view.view_empty.visible]).toEqual([1, false]);
  await tap('btn_tab.item1');
  expect([view.box_album.visible, view.list_album.array.length > 3]).toEqual([true, true]);
});

// Player and rival stand on neighbouring places: a rise to 4 pushes the rival down to 5, a fall to
// 4 lets him up to 3.
test.each([
  ['a rise', true, 4, 5],
  ['a fall', false, 4, 3],
])('%s names the place of the rival', async (_, hasRisen, own, rival) => {
  const { open } = await openFestival(joined);
  const members = [member(OWN, 1), member('robot1', 2)];
  const { view } = await open(PageId.MUSIC_FESTIVAL_RANK_CHANGE_PAGE, (page) =>
    page.setData(members[0], members[1], hasRisen, own),
  );
  expect([view.view_0.label_rank.text, view.view_1.label_rank.text]).toEqual([`${own}`, `${rival}`]);
});
