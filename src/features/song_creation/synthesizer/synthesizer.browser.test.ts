/*
 * Plays the mixing through its pages, from choosing the songs to selling the record. Each test
 * opens its own game, writes the player's data with tell, opens a page, lets time go by with pass
 * and then compares the texts and the requests. The data of the mix travels as JSON text, as the
 * readers of the feature expect it.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { DAY } from '../../../core/time';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { StarMgr } from '../../artists/StarMgr';
import { pages as recordingPages } from '../../recording_stage/result/pages';
import { pages } from './pages';

const NOW = 1_700_000_000;
/** Songs of pop, dance and ballads, of which the first ones go together. */
const [POP, RAP, ROCK] = [24, 16, 22];
const SALE = 'OPRATE_CHANGPIAN_HECHENG_SALE_SUCCESS';

/**
 * The time is an offset from NOW, so a negative one lies in the past.
 */
const stored = (time: number, state: number, id = POP) =>
  JSON.stringify({
    time: NOW + time,
    id,
    name: `R${id}`,
    state,
    gold_state: 0,
    total_sale: 9000,
    music_star: 2,
  });
const info = {
  ...{
    id: 59,
    name: 'M',
    gold_state: 0,
    force_add: 20,
    compound_info: [POP, RAP],
    min_state: 3,
    max_state: 4,
  },
  ...{ max_sale: 6000, music_star: 1 },
};

async function openSynthesizer() {
  // None of these methods moves the server time, so it stays at NOW.
  const sync = { serverTimeBys: NOW, init() {}, dispose() {}, update() {} };
  const seen = new Set<number>();
  const clientDataRemoteMgr = {
    getCommonBit: (bit: number) => seen.has(bit),
    setCommonBit: (bit: number, isSet: boolean) => void (isSet ? seen.add(bit) : seen.delete(bit)),
  };
  const game = await openGame({ ...pages, ...recordingPages }, { sync, clientDataRemoteMgr });
  app.localStorageMgr.setItem('IS_FIRST_HCQ', 1);
  game.tell(({ player, music }) => {
    player.SetVip(1);
    player.SetDisk(3);
    player.SetCompanyScale(1);
    // Songs count from 1 and their places from 0, hence song - 1.
    for (const song of [POP, RAP, ROCK]) {
      music.SetMusicId(song - 1, song);
      music.SetMusicStar(song - 1, 3);
    }
  });
  // Reading empties the list, so each call gives only what was sent since the last one.
  return { ...game, sync, requests: () => game.sent.splice(0).filter(([name]) => /^cphc/.test(`${name}`)) };
}

test('the record that is lost first is mixed, and changes of others leave the chosen songs alone', async () => {
  const game = await openSynthesizer();
  game.tell(({ player }) => {
    // Place 5 is expected on the page, although place 7 has an earlier time and place 8 one before
    // NOW; place 2 ties with it.
    player.SetCphcRecordList(2, stored(500, 3));
    player.SetCphcRecordList(5, stored(500, 3, ROCK));
    player.SetCphcRecordList(7, stored(100, 2));
    player.SetCphcRecordList(8, stored(-1, 4));
  });
  const page = await game.open(PageId.COMPOSE_MAIN_PAGE);
  pass(1000);
  const { view } = page;
  expect([view.txt_desc.text, view.box_type_3.visible, view.txt_cost.text]).toEqual([
    `R${ROCK}`,
    true,
    '3/1',
  ]);
  await game.tap('btn_compose');
  expect(game.tips).toEqual(['未设置曲风结果卡~']);
  page.selectMatriCp(RAP);
  press(view.view_type_3_1);
  // The same song is now chosen for the second place and must leave the first. Its 6 per cent
  // count once; POP later brings the other 13 of the 19.
  page.selectMatriCp(RAP);
  expect([view.image_type_1.visible, view.txt_add.text]).toEqual([false, '+6%']);
  press(view.view_type_3_0);
  page.selectMatriCp(POP);
  game.tell(({ player }) => player.SetCphcRecordList(2, ''));
  expect(view.txt_add.text).toBe('+19%');
  press(view.btn_compose);
  // The one request also shows that the refused press above sent nothing. 5 is the record's place
  // in the player's list, and the 0 a place without a song.
  expect(game.requests()).toEqual([['cphc_compound', 5, `[${POP},${RAP},0]`]]);
  // Places 7 and 8 still hold records, yet the page has none to offer.
  game.tell(({ player }) => player.SetCphcRecordList(5, ''));
  expect([view.box_cp_info.visible, view.btn_add.visible, view.box_type_3.visible]).toEqual([
    false,
    true,
    false,
  ]);
  game.tell(({ player }) => player.SetCphcRecordList(0, stored(DAY, 4)));
  expect(view.txt_desc.text).toBe(`R${POP}`);
});

test('only songs of other genres that have not been mixed today can be taken', async () => {
  const game = await openSynthesizer();
  game.tell(({ player }) => player.SetCphcUseMaterialId(`[${RAP}]`));
  const filter = { quality: 1, type: 2, val: 3 } as const;
  const page = await game.open(PageId.COMPOSE_SEL_RECORD_PAGE, (one) => one.setData(filter, 5));
  pass(500);
  // RAP is used up but still listed; it just cannot be chosen, which the next taps check.
  expect(page.view.list.array.map(({ id }: { id: number }) => id).sort()).toEqual([RAP, ROCK]);
  const place = page.view.list.array.findIndex(({ id }: { id: number }) => id === RAP);
  await game.tap(`list.${place}`);
  await game.tap('btn_use');
  expect([page.selpos, game.tips]).toEqual([-1, ['请选择唱片~']]);
  // With two songs in the list, 1 - place is the other one.
  await game.tap(`list.${1 - place}`);
  expect(page.selpos).toBe(1 - place);
  // A new day begins.
  game.tell(({ player }) => player.SetCphcUseMaterialId(''));
  await game.tap(`list.${place}`);
  expect(page.selpos).toBe(place);
});

test('an artist who gets another place leaves the first, and the better the singers the more turns', async () => {
  const game = await openSynthesizer();
  game.tell(({ player, stars }) => {
    player.SetCphcInfo(JSON.stringify(info));
    for (const id of [4, 15]) {
      stars.SetStarId(id - 1, id);
      stars.SetStarForce(id - 1, 1000);
    }
  });
  const page = await game.open(PageId.COMPOSE_SEL_STAR_PAGE);
  pass(1500);
  const { view } = page;
  const seat = (place: number, artist: number) => {
    press(view[`view_star_${place}`]);
    // The choice of an artist arrives as an event with a JSON list of ids, so no page for picking
    // has to be operated here.
    app.starMgr.event(StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, `[${artist}]`);
  };
  expect(view.txt_times.text).toBe('混音次数：1');
  seat(3, 4);
  seat(4, 4);
  pass(2000);
  // The artist counts once: 1000 and the 20 per cent of force_add make 1200. That reaches three
  // marks, which with the first turn gives four.
  expect([view.view_star_3.box_detail.visible, view.txt_total.text]).toEqual([false, '总能力：1200']);
  expect(view.txt_times.text).toBe('混音次数：4');
  press(view.btn_recommend);
  // The first press only fills the empty places. They go out as artist 1 below, and the two later
  // presses send a single request.
  expect(game.requests()).toEqual([]);
  pass(500);
  seat(3, 15);
  expect(game.tips.slice(-1)).toEqual(['其他位置没有可以上阵的艺人，已自动填充草根艺人！']);
  press(view.btn_recommend);
  press(view.btn_recommend);
  expect(game.requests()).toEqual([['cphc_record', '[1,1,1,15,4]', '[2]']]);
});

test('the wheel turns for every outcome, doubles all of them, and the record is sold once', async () => {
  const game = await openSynthesizer();
  const mixed = {
    ...info,
    star_list: [4],
    hunyin_count: 2,
    hunyin_pool: 1,
    hunyin_data: [3, 6],
    min_sale: 6000,
  };
  game.tell(({ player }) => player.SetCphcInfo(JSON.stringify(mixed)));
  const page = await game.open(PageId.COMPOSE_HY_PAGE);
  const { view } = page;
  pass(900);
  expect([game.root.general.isOpened(PageId.COMPOSE_CREATE_PAGE), view.btn_recommend.visible]).toEqual([
    true,
    false,
  ]);
  game.root.general.close(PageId.COMPOSE_CREATE_PAGE);
  expect([view.txt_times.text, view.btn_recommend.label]).toEqual(['可混音2次', '开始混音']);
  // This one press starts both turns; the second follows by itself.
  press(view.btn_recommend);
  expect([view.txt_times.text, view.btn_recommend.visible, view.btn_close.disabled]).toEqual([
    '可混音1次',
    false,
    true,
  ]);
  // From cell 0 the light makes 26 steps, about 950 ms, and then blinks for 1150 ms, so the first
  // turn is over by now.
  pass(3900);
  expect([view.txt_sale.text, view.list.array.length]).toEqual(['销量：+1800', 1]);
  pass(6000);
  // The doubling comes second and still raises the earlier sales from 1800 to 3600, also in the
  // text of the cell.
  expect([view.txt_sale.text, view.image_double.visible, view.view_item_2.txt_item.text]).toEqual([
    '销量：+3600',
    true,
    '销量+3600',
  ]);
  expect([view.btn_recommend.label, view.btn_close.disabled]).toEqual(['下一步', false]);
  pass(3000);
  // Throws away what was sent so far, so that only the sale is compared below.
  game.requests();
  // The player came here from the result of another record.
  const former = { type: 1, name: '', posInfo: [], reward: [] };
  await game.open(PageId.MUSIC_RESULT, (opened) => opened.setData(former as never));
  press(view.btn_recommend);
  press(view.btn_recommend);
  expect(game.requests()).toEqual([['cphc_sale', 0]]);
  game.answer(SALE, { reward: [5, 40, 19, 700], gener_exp: 30, total_sale: 9600 });
  expect([page.isOpened, game.root.general.isOpened(PageId.MUSIC_RESULT)]).toEqual([false, true]);
  const result = game.root.general.getPage(PageId.MUSIC_RESULT)!;
  // The view may not be there at once after the page is opened, so it has to be awaited before it
  // is read.
  await vi.waitFor(() => expect(result.view).toBeTruthy());
  // The reward is a list of pairs, item and count. 700 belongs to item 19; item 5 gets neither of
  // these two grids.
  const { view_reward_0: gain, view_reward_1: none } = result.view;
  expect([gain.label_count.text, none.visible]).toEqual(['700', false]);
});

test('a wheel that was left in the middle of a turn begins anew, and presents nothing again', async () => {
  const game = await openSynthesizer();
  const turns = { star_list: [4], hunyin_count: 1, hunyin_pool: 1, hunyin_data: [3], min_sale: 6000 };
  game.tell(({ player }) => player.SetCphcInfo(JSON.stringify({ ...info, ...turns })));
  // With this bit set the start button is ready at once, whereas the test above had to close
  // another page first.
  app.clientDataRemoteMgr.setCommonBit(ClientData.COMPOSE_POP_SUCC, true);
  for (let visit = 0; visit < 2; visit++) {
    const page = await game.open(PageId.COMPOSE_HY_PAGE);
    pass(900);
    expect([page.view.btn_recommend.label, page.view.txt_times.text]).toEqual(['开始混音', '可混音1次']);
    press(page.view.btn_recommend);
    // Half a second is too short for the 26 steps to cell 3, so the page closes while the light
    // still runs. The second visit must find the turn unspent.
    pass(500);
    page.close();
  }
  expect(game.requests()).toEqual([]);
});

test('a wheel without anything to turn for can be left', async () => {
  const game = await openSynthesizer();
  const { view } = await game.open(PageId.COMPOSE_HY_PAGE);
  // No mix was stored for this player, so there is nothing to start, and the way out must stay
  // open.
  expect([view.btn_close.visible, view.btn_recommend.visible]).toEqual([true, false]);
});
