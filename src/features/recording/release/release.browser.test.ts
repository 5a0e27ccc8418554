/*
 * Checks three pages of the recording feature: the choice of a way for a good record, the list of
 * new songs, and the music box. Each case puts its values into the player with `tell`, opens the
 * page afterwards, and then compares the view, the messages in `sent` or the tips. Where a delay
 * or an animation has to end, `pass` moves the time on.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { pages as popups } from '../../../ui/popups/pages';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { MusicCzylPage } from './MusicCzylPage';
import { MusicRecordResultPage } from './MusicRecordResultPage';
import { MusicSelectModePage } from './MusicSelectModePage';

/**
 * Closed systems and the player's values go in before the page opens, so that its first choice
 * already rests on them.
 */
async function openModes(vip: number, abroad: number, closed: readonly number[] = []) {
  const game = await openFeature({ MusicSelectModePage }, {}, popups);
  for (const system of closed) game.closed.add(system);
  game.tell(({ player }) => {
    player.SetVip(vip);
    player.SetFHaiWaiFxCount(abroad);
  });
  const page = await game.open(PageId.MUSIC_SELECT_MODE, (opened) => opened.setData('<b>歌', 4));
  pass(600);
  return { ...game, page, view: page.view };
}

// The first way is chosen from the start, so no card is tapped here. Both presses come before any
// time passes, yet just one message may go out, and after 400 the page is gone.
test('a good record goes abroad once, however often the player taps', async () => {
  const { view, sent, page, root } = await openModes(8, 0);
  expect([view.view_1.image_select.visible, view.view_2.image_select.visible]).toEqual([true, false]);
  press(view.btn_sure);
  press(view.btn_sure);
  pass(400);
  expect([sent, page.is_click, root.general.getPage(PageId.MUSIC_SELECT_MODE)]).toEqual([
    [['select_hwfx_cphc', 1]],
    true,
    undefined,
  ]);
});

test('whoever has no room for another record abroad reads it, and is led there', async () => {
  const { tap, tell, tips } = await openModes(8, 0);
  app.faxingMgr.init();
  const record = JSON.stringify({ id: 1, time: app.now + HOUR, market_id_temp: [1, 2] });
  tell(({ player }) => {
    // Places 1 up to `maxOverseaBag` - 1 are filled while place 0 is left alone: that many records
    // already count as full.
    for (let place = 1; place < app.faxingMgr.maxOverseaBag; place++)
      player.SetHwFaXingRecordBag(place, record);
  });
  await tap('btn_sure');
  expect(tips).toEqual(['海外发行列表已满,请前往发行！']);
});

test('whoever has no room for another record to mix reads it too', async () => {
  const { tap, tell, tips } = await openModes(8, 0);
  tell(({ player }) => {
    // `isLibraryFull` compares the records it can read with the number of places, so a single gap
    // would let the record through.
    for (let place = 0; place < 20; place++)
      player.SetCphcRecordList(place, JSON.stringify({ id: 1, time: app.now + 3600, state: 3 }));
  });
  // The first way is preselected, so the second card has to be tapped before the button.
  await tap('view_2');
  await tap('btn_sure');
  expect(tips).toEqual(['歌曲合成列表已满,请前往合成！']);
});

// One tap on the button, but the tip is expected twice, and no message may leave.
test('a closed way cannot be taken', async () => {
  const { tap, sent, tips } = await openModes(8, 0, [SystemId.SYS_HWFX]);
  await tap('btn_sure');
  expect([sent, tips]).toEqual([[], ['系统未解锁！~', '系统未解锁！~']]);
});

// The text on the used-up card depends on `nextVip`: above 0 it names that level, otherwise it
// says that today's chances are gone. The pattern accepts both.
test('whoever has gone abroad often enough is shown the other way', async () => {
  const { view } = await openModes(8, 99);
  expect([view.view_2.image_select.visible, view.view_1.label_count.innerHTML]).toEqual([
    true,
    expect.stringMatching(/VIP\d+后可提升次数|今日次数已用尽/),
  ]);
});

test('the new songs are shown for two seconds, the best first', async () => {
  const game = await openFeature({ MusicRecordResultPage });
  game.tell(({ player }) => {
    player.SetVip(8);
    for (const [i, id] of [11, 14, 18, 1].entries())
      player.SetRecordRandomInfo(i, JSON.stringify({ id, name: 'x', studio_score: 2000 }));
  });
  const page = await game.open(PageId.MUSIC_RECORD_RESULT);
  expect(page.view.list_show.array.map(({ quality }) => quality)).toEqual([5, 3, 2, 1]);
  expect([page.view.list_show.repeatX, page.view.txt_desc.text]).toEqual([4, '这几首歌很有潜力！']);
  // Nothing is tapped: the page has to close by itself once the two seconds are over.
  pass(2100);
  expect(page.isOpened).toBe(false);
});

test.each([
  [0, 0, '音乐盒：LV.0', '0/0', 0],
  [2, 15, '音乐盒：LV.2', '15/24', 0.18],
  [99, 999, '音乐盒：LV.20', 'MAX', 1],
])('the music box of level %i', async (level, total, title, progress, bar) => {
  const game = await openFeature({ MusicCzylPage });
  game.tell(({ player }) => {
    player.SetMusicBoxLevelId(level);
    player.SetMusicTotal(total);
  });
  const { view } = await game.open(PageId.MUSIC_CZYL);
  pass(300);
  expect([view.label_lv.text, view.txt_zj_desc.text, view.pro.value]).toEqual([
    title,
    progress,
    expect.closeTo(bar),
  ]);
});
