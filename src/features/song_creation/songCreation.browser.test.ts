/*
 * Drives the song creation pages in a simulated game and checks what they show and what they ask
 * of the server. Each test begins with openSongs, which opens the feature, replaces the item
 * counts and hands out helpers. Player data is told through place, own and tell, fragments are set
 * through hold, and show then opens a page and returns its view. Several tests tell more data once
 * the page is open, to see it react. Since requests empties the log, the order of its calls
 * matters.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { EngineEvent, type List } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { openFeature } from '../../testing/openFeature';
import { pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { itemTypes } from '../../ui/page/cells/ItemGridBase';
import { PageId } from '../../ui/registry/PageId';
import { singleSongs } from '../publishing/catalogue/collection';
import { GetRepeatRecordPage } from '../recording/repeated/GetRepeatRecordPage';
import { BOX, fragmentsOf, MADE, RECORD } from './creationRules';
import { GequSjsUnlockPage } from './designers/GequSjsUnlockPage';
import { pages } from './pages';

/** A song of the first quality, one of the third, and a treasure box. */
const [SIMPLE, GOOD, CHEST] = [33, 18, 2];
/** An album with its songs, and a song that can be adapted. */
const ALBUM = 4;

/** Taps a cell of a list. */
const choose = (list: List, index: number) => list.mouseHandler!.runWith({ type: 'click' }, index);

async function openSongs() {
  const game = await openFeature(
    pages,
    {
      clientDataRemoteMgr: {
        on: () => {},
        off: () => {},
        getNewGQGBRecord: () => true,
        setNewGQGBRecord: () => {},
        getNewRecordState: () => true,
      },
    },
    { GetRepeatRecordPage, GequSjsUnlockPage },
  );
  // Item counts come from this map, so an item that was not given through hold counts as 0.
  const held = new Map<number, number>();
  vi.spyOn(app.itemMgr, 'getMaterialCount').mockImplementation((item) => held.get(item) ?? 0);
  vi.spyOn(app.uiRoot, 'gotoRechage').mockReturnValue();
  // splice takes everything out of the log, so a call reports what was sent since the one before.
  // Requests with other prefixes are thrown away with it.
  const requests = () => game.sent.splice(0).filter(([name]) => /^(gqcz|music)_/.test(`${name}`));
  const hold = (fragments: readonly number[]) => {
    // The list is flat, an item followed by its count: [7, 2, 9, 1] holds two of item 7 and one of
    // item 9.
    for (let i = 0; i < fragments.length; i += 2) held.set(fragments[i], fragments[i + 1]);
  };
  const own = (songs: readonly number[], stars = 1) =>
    game.tell(({ music }) => {
      for (const song of songs) {
        // Songs count from 1 and their fields from 0, so song 33 is written at index 32.
        music.SetMusicId(song - 1, song);
        music.SetMusicStar(song - 1, stars);
      }
    });
  /** What is in the places of the music box, each with whether it is made. */
  const place = (things: readonly (readonly [id: number, type: number, isMade?: boolean])[]) =>
    game.tell(({ player }) => {
      things.forEach(([id, type, isMade], i) => {
        // The index in the list is the place. Places beyond the list keep what they had.
        player.SetGqczChangPianId(i, id);
        player.SetGqczChangPianType(i, type);
        player.SetGqczChangPianState(i, isMade ? MADE : 0);
      });
    });
  const show = async (id: number, ...data: unknown[]) => {
    // Without data the length is 0 and setData is not called at all.
    const page = await game.open<number>(id, (opened) => data.length && opened.setData(...data));
    pass(64);
    return page.view;
  };
  return { ...game, hold, own, place, requests, show };
}

test('what is made comes first, then what can be made; the first open place is chosen', async () => {
  const { hold, place, requests, show, tips, tell } = await openSongs();
  tell(({ player }) => player.SetJieQu(24));
  place([
    [CHEST, BOX],
    [GOOD, RECORD],
    [SIMPLE, RECORD],
    [12, RECORD, true],
  ]);
  // Of the things in the box, the fragments are held for SIMPLE alone.
  hold(fragmentsOf(SIMPLE, RECORD)!);
  const view = await show(PageId.GEQU_CREATE);
  // The places hold 2, 18, 33, 12, and the list shows 33, 12, 18, 2: the song that can be made
  // leads, the made one follows, and the chest goes from first to last.
  expect(view.list_slot.array.map(({ id }: { id: number }) => id)).toEqual([SIMPLE, 12, GOOD, CHEST]);
  // Gives the x of a visible button and false for a hidden one, so one comparison covers both.
  const buttons = () =>
    ['btn_quick_chuanzuo', 'btn_chuangzuo', 'btn_hecheng'].map((name) => view[name].visible && view[name].x);
  expect([view.txt_cp_name.text, view.btn_chuangzuo.label, ...buttons()]).toEqual([
    TemplateStore.getChangpianTempById(SIMPLE)!.name,
    '合 成',
    false,
    232,
    false,
  ]);

  // Index 1 of the sorted list is song 12, which is made already, so the tap brings a tip.
  choose(view.list_slot, 1);
  expect(tips).toEqual(['这张唱片已经创作过啦~']);
  // This passes over the made song and arrives at GOOD, as the fragments asked for below confirm.
  press(view.btn_next);
  pass(400);
  expect([view.btn_chuangzuo.label, ...buttons()]).toEqual(['创 作', 94, 368, false]);
  expect([0, 1, 2, 3].map((i) => [view[`view${i}`].visible, view[`view${i}`].x])).toEqual([
    [true, 83],
    [true, 323],
    [true, 549],
    [false, view.view3.x],
  ]);
  // The first missing fragment leads to where it is found, and nothing is asked of the server.
  press(view.btn_chuangzuo);
  // The first two numbers are the first pair of the list, an item and its count.
  expect(vi.mocked(app.uiRoot.gotoRechage).mock.calls).toEqual([fragmentsOf(GOOD, RECORD)!.slice(0, 2)]);
  expect(requests()).toEqual([]);
  // Two steps lead past the chest and round to SIMPLE at the head of the list.
  press(view.btn_next);
  press(view.btn_next);
  press(view.btn_chuangzuo);
  press(view.btn_chuangzuo);
  // SIMPLE is first in the list, but the request carries 2, its place in the box. The second press
  // adds no request.
  expect(requests()).toEqual([['gqcz_make', 2]]);
});

test('a song that the company has sung since it was drawn up is shown as what it has become', async () => {
  const { answer, hold, place, root, show } = await openSongs();
  place([[SIMPLE, RECORD]]);
  hold(fragmentsOf(SIMPLE, RECORD)!);
  press((await show(PageId.GEQU_CREATE)).btn_chuangzuo);
  // The answer names an item, so the record item that stands for the song is looked up by its pos.
  const item = TemplateStore.data.tb_item.find(
    (row) => row?.type === itemTypes.record && row.pos === SIMPLE,
  )!;
  // The transformation is told before the success, so the song is known to have changed when the
  // made item arrives.
  answer('OPRATE_ITEM_MUSIC_TRANSFORM', [SIMPLE]);
  answer('OPRATE_GQCZ_MAKE_SUCCESS', [item.id, 1]);
  expect(root.general.isOpened(PageId.GET_REPEAT_RECORD_PAGE)).toBe(true);
});

test('what was made while the line was cut makes room for the next thing', async () => {
  const { hold, place, show } = await openSongs();
  place([
    [SIMPLE, RECORD],
    [GOOD, RECORD],
  ]);
  hold(fragmentsOf(SIMPLE, RECORD)!);
  const view = await show(PageId.GEQU_CREATE);
  press(view.btn_chuangzuo);
  // The song turns out to be made although no answer came. The change of items that follows gives
  // the page its occasion to notice.
  place([[SIMPLE, RECORD, true]]);
  app.itemMgr.event(EngineEvent.CHANGE);
  // The finished song stays on view at first and gives way to GOOD after the wait.
  expect(view.txt_cp_name.text).toBe(TemplateStore.getChangpianTempById(SIMPLE)!.name);
  pass(3000);
  expect(view.txt_cp_name.text).toBe(TemplateStore.getChangpianTempById(GOOD)!.name);
});

test('what a designer draws up after his time takes the place of what is shown', async () => {
  const { place, show, tell } = await openSongs();
  place([[SIMPLE, RECORD]]);
  const view = await show(PageId.GEQU_CREATE);
  place([[GOOD, RECORD]]);
  // The new song is told before the time, so it is in its place when the time changes.
  tell(({ player }) => player.SetGqczTime(1));
  expect(view.txt_cp_name.text).toBe(TemplateStore.getChangpianTempById(GOOD)!.name);
});

test('a designer who comes for diamonds introduces himself', async () => {
  const { root, show, tell } = await openSongs();
  // The first designer is there before the page opens, so the second arrives as a change that the
  // open page can see.
  tell(({ player }) => player.SetCurDesignerId(1));
  await show(PageId.GEQU_CREATE);
  tell(({ player }) => {
    player.SetDiamond(1);
    player.SetCurDesignerId(2);
  });
  pass(500);
  expect(root.general.isOpened(PageId.GEQU_SJS_UNLOCK)).toBe(true);
});

test('other songs are paid for once, however long the designer takes', async () => {
  const { place, requests, show, tell } = await openSongs();
  tell(({ player }) => player.SetCurDesignerId(1));
  place([[SIMPLE, RECORD]]);
  // The price is taken as affordable, so the number of requests depends on the presses alone.
  vi.spyOn(app.itemMgr, 'checkItemCount').mockReturnValue(true);
  const view = await show(PageId.GEQU_CREATE);
  press(view.btn_again);
  pass(1000);
  // A good while has passed and no answer has come, yet the second press must not pay again.
  press(view.btn_again);
  expect(requests()).toEqual([['gqcz_designer']]);
});

test('an empty music box shows nothing to make, and its buttons do nothing', async () => {
  const { requests, show } = await openSongs();
  const view = await show(PageId.GEQU_CREATE);
  expect([view.box_stage.visible, view.btn_chuangzuo.visible, view.btn_hecheng.visible]).toEqual([
    false,
    false,
    false,
  ]);
  press(view.btn_next);
  press(view.btn_quick_chuanzuo);
  expect(requests()).toEqual([]);
});

test('when everything is made, the player hears so from each control', async () => {
  const { place, show, tell, tips } = await openSongs();
  tell(({ player }) => player.SetJieQu(24));
  place([[SIMPLE, RECORD, true]]);
  const { view0, box_bh_add, btn_quick_chuanzuo, btn_chuangzuo } = await show(PageId.GEQU_CREATE);
  const controls = [view0, box_bh_add, btn_quick_chuanzuo, btn_chuangzuo];
  // Four presses must give four equal tips, so a silent control or one that speaks twice fails the
  // comparison.
  controls.forEach(press);
  expect(tips).toEqual(controls.map(() => '这张唱片已经创作过啦~'));
});

test('an album of the rack rises, and the close button leads back from it first', async () => {
  const { own, requests, root, show, tell, tips } = await openSongs();
  tell(({ player }) => TemplateStore.data.tb_album.forEach((_, i) => void player.SetAlbumLevel(i, 1)));
  const songs = TemplateStore.getAlbumTempById(ALBUM)!.contain_record;
  // The 1 goes to setData and opens the page on its rack.
  const { view_cp: rack, btn_close } = await show(PageId.GEQU_CREATE, 1);
  const { view_album } = rack;
  const index = rack.list_zj.array.findIndex(({ id }: { id: number }) => id === ALBUM);
  choose(rack.list_zj, index);
  press(view_album.btn_up);
  // None of the album's songs is owned yet, so the press brings a tip and no request.
  expect([tips, requests()]).toEqual([['未达到升级条件，还不能提升评级哦~'], []]);
  // Two of the songs are enough for the request to go out.
  own(songs.slice(0, 2));
  press(view_album.btn_up);
  expect([view_album.visible, requests()]).toEqual([true, [['music_album_up', ALBUM]]]);
  // Album 4 is kept at index 3. Level 6 is the top, so the button gives way to the picture.
  tell(({ player }) => player.SetAlbumLevel(ALBUM - 1, 6));
  expect([view_album.image_max.visible, view_album.btn_up.visible]).toEqual([true, false]);
  press(btn_close);
  expect([view_album.visible, rack.box_album_info.visible]).toEqual([false, true]);
  press(btn_close);
  expect(root.general.isOpened(PageId.GEQU_CREATE)).toBe(false);
});

test('singles stand by their genre, and a number of them is rewarded', async () => {
  const { own, requests, show, tell } = await openSongs();
  const { view_cp: rack } = await show(PageId.GEQU_CREATE, 1);
  // Without singles the button shows what there is to win and asks for nothing.
  press(rack.btn_reward);
  expect([rack.view_reward.visible, requests()]).toEqual([true, []]);
  rack.btn_tab_album.selectedIndex = 1;
  rack.tab_style.selectedIndex = 1;
  const singles: number[] = rack.list_record.array;
  expect(singles.map((song) => TemplateStore.getChangpianTempById(song)!.label)).toEqual(
    singles.map(() => [2]),
  );
  // Exactly the number that the first reward row demands.
  own(singleSongs().slice(0, TemplateStore.data.tb_danqu[0].shouji));
  press(rack.btn_reward);
  // The second press comes before any answer and must not send the request again.
  press(rack.btn_reward);
  expect(requests()).toEqual([['music_count_reward']]);
  // A count equal to the number of rows means that each reward has been taken, so the button goes.
  tell(({ player }) => player.SetMusicCountReward(TemplateStore.data.tb_danqu.length));
  expect([rack.btn_reward.visible, rack.view_box.image_icon.skin]).toEqual([
    false,
    'ui/baoxiang/tu_bx2_1.png',
  ]);
});

test('a song that has risen by a star is celebrated, and the last star has no price', async () => {
  const { hold, own, requests, root, show } = await openSongs();
  // Both songs have 3 stars, yet the list offers just GOOD.
  own([GOOD, SIMPLE], 3);
  const list = await show(PageId.RECORD_LIST);
  expect(list.list.array.map(({ id }: { id: number }) => id)).toEqual([GOOD]);
  press(list.list.getCell(0).view.box_cp);
  // The page opens asynchronously, so the test has to wait for it before taking its view.
  await vi.waitFor(() => expect(root.general.isOpened(PageId.RECORD_RECOM)).toBe(true));
  pass(64);
  const view = root.general.getPage(PageId.RECORD_RECOM)!.view;
  press(view.btn_upgrade);
  expect(requests()).toEqual([]);
  // GOOD is of the third quality, hence cost_3 in the row for its 3 stars.
  hold(TemplateStore.getStar_costTempById(3)!.cost_3);
  press(view.btn_upgrade);
  press(view.btn_upgrade);
  // Asking is not enough for the celebration. It comes when the player's data shows the fourth
  // star.
  expect([requests(), root.general.isOpened(PageId.RECORD_RECOM_STAR_UP)]).toEqual([
    [['music_star', GOOD]],
    false,
  ]);
  own([GOOD], 4);
  expect(root.general.isOpened(PageId.RECORD_RECOM_STAR_UP)).toBe(true);
  own([GOOD], 6);
  expect([view.box_cost.visible, view.image_upgrade_max.visible, view.view_old.x]).toEqual([
    false,
    true,
    170,
  ]);
});
