/*
 * Drives both song detail pages through taps and changes of player data, then checks the requests
 * sent, the tips shown and the pages left open. Every test starts with openStudio, which supplies
 * the remote data manager and the player state before a page opens. A song and a mode go in
 * through setData, and the mode decides which buttons, costs and requests follow. Later changes go
 * through tell, after which the same view is read again.
 */
import { expect, test } from 'vitest';
import { EventDispatcher } from '../../../engine';
import { EventType } from '../../../objects/global/timedEvents';
import { PlayerData } from '../../../objects/player/PlayerData';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { OfferedRecord } from '../data/choices';
import { MusicMgr } from '../MusicMgr';
import { MusicDetails1Page } from './MusicDetails1Page';
import { MusicDetails2Page } from './MusicDetails2Page';

const ANYBODYS = 11;
const OWNERS = 1;
const OWNER = 15;
const OUTFITS = [1, 11];

class MusicSelectModePage extends PageBase {
  override readonly viewName = 'LuZhi_CFUI';
  setData(): void {}
}

class ZhuanjiDabangPage extends PageBase {
  override readonly viewName = 'ZhuanJiDaBangUI';
}

/**
 * The first argument and the id end up in different requests: ordinary recording and the album
 * chart send the 3, while the festival sends the id.
 */
const offer = (id: number) => new OfferedRecord(3, id, '早安', 1200);

async function openStudio() {
  // The dispatcher is a real one, so listeners can be attached to it, and the two added methods
  // give fixed answers.
  const clientDataRemoteMgr = Object.assign(new EventDispatcher(), {
    getCommonBit: () => false,
    getNewPolicyState: () => true,
  });
  const game = await openFeature(
    { MusicDetails1Page, MusicDetails2Page },
    { clientDataRemoteMgr },
    { MusicSelectModePage, ZhuanjiDabangPage },
  );
  game.tell(({ player }) => player.SetRecordMusicState(PlayerData.MUSIC_STATE_REST));
  return game;
}

// Each row holds the typed text, the name expected in the request and the first tip. Percent
// escapes are decoded before the name is sent, so %E6%97%A9 becomes 早, while a lone % or an
// escaped line break is refused. Sixteen characters pass and seventeen do not. Blank input is
// refused, yet spaces around a real name are kept.
test.each([
  ['早安', '早安', ''],
  ['  早安 ', '  早安 ', ''],
  ['%E6%97%A9', '早', ''],
  ['一二三四五六七八九十一二三四五六', '一二三四五六七八九十一二三四五六', ''],
  ['一二三四五六七八九十一二三四五六七', undefined, '唱片名字长度过长！'],
  ['   ', undefined, '歌曲名字不能为空！'],
  ['100%', undefined, '唱片名字含有非法字符请检查！'],
  ['早%0A安', undefined, '唱片名字含有非法字符请检查！'],
])('the song "%s" is recorded as "%s"', async (written, name, tip) => {
  const { open, tap, sent, tips } = await openStudio();
  const { view } = await open(PageId.MUSIC_DETAILS2, (page) =>
    page.setData(offer(ANYBODYS), MusicMgr.TYPE_LZ),
  );
  view.txt_input.text = written;
  await tap('btn_lz');
  // A second tap comes before the server has answered.
  await tap('btn_lz');
  // Two taps must leave exactly one request, or none where the name is refused.
  expect(sent).toEqual(name === undefined ? [] : [['record_select_mucic', 3, name, 0]]);
  if (tip) expect(tips[0]).toBe(tip);
});

test('the owner of a song shows what the company still lacks of him', async () => {
  const { open, tell } = await openStudio();
  const { view } = await open(PageId.MUSIC_DETAILS1, (page) => page.setData(offer(OWNERS), MusicMgr.TYPE_LZ));
  const state = () => [
    view.label_zsName.text,
    view.label_zsAdd.text,
    view.btn_hd.visible,
    view.btn_lz2.label,
  ];
  expect(state()).toEqual(['洛依依', '+30%', true, '普通录制']);
  // Places in the star list count from 0 and star ids from 1, so star 15 goes into place 14.
  tell(({ stars }) => stars.SetStarId(OWNER - 1, OWNER));
  tell(({ player }) => {
    for (const outfit of OUTFITS) player.SetStarClotheBit(outfit, true);
  });
  // Only the shape of the bonus is checked here, not its number, and the label of the second
  // button is left out.
  expect(state().slice(0, 3)).toEqual(['洛依依专属唱片', expect.stringMatching(/^\+\d+%$/), false]);
});

test('a song of the festival costs a disk and keeps its name', async () => {
  const { open, tap, sent, tell, tips, root } = await openStudio();
  const { view } = await open(PageId.MUSIC_DETAILS2, (page) =>
    page.setData(offer(ANYBODYS), MusicMgr.TYPE_YYJ),
  );
  expect([view.btn_lz.visible, view.btn_change.visible, view.label_cost.text]).toEqual([false, false, '1']);
  await tap('btn_buy');
  expect(sent).toEqual([]);
  tell(({ player }) => {
    player.SetDisk(1);
    player.SetJieQu(1);
  });
  await tap('box_kslz_checkBox');
  expect([view.checkBox_kslz.selected, tips.at(-1)]).toEqual([false, expect.stringContaining('后可开启')]);
  pass(1500);
  // The studio takes no other song as long as the last one has no way to the market.
  tell(({ player }) => player.SetHwfxOrCphcData('{"data":{"music":{"state":4,"name":"晚安"}}}'));
  await tap('btn_buy');
  expect([sent, root.general.isOpened(PageId.MUSIC_SELECT_MODE)]).toEqual([[], true]);
  root.general.close(PageId.MUSIC_SELECT_MODE);
  tell(({ player }) => player.SetHwfxOrCphcData(''));
  await tap('btn_buy');
  expect(sent).toEqual([['quanming_k_ge', ANYBODYS, '早安']]);
});

test('a song of the album chart is recorded in its week, and the chart stays until then', async () => {
  const { tap, sent, tell, tips, root, open } = await openStudio();
  const openSong = (song = offer(ANYBODYS)) =>
    open(PageId.MUSIC_DETAILS2, (page) => page.setData(song, MusicMgr.TYPE_ZJDB));
  const { view } = await openSong();
  const { general } = root;
  // Gives a pair, the chart first and the details second, read anew at each call.
  const isOpen = () => [PageId.ZHUANJI_DABANG_PAGE, PageId.MUSIC_DETAILS2].map((id) => general.isOpened(id));
  expect(view.label_cost.text).toBe('免费');
  await tap('btn_buy');
  await open(PageId.ZHUANJI_DABANG_PAGE);
  expect([sent, isOpen()]).toEqual([[['zhuanji_dabang', 3, '早安']], [true, true]]);
  // A new number for the chart's event closes the details with a tip but leaves the chart open.
  tell(({ player }) => player.SetActiveQiShu(EventType.ZJDB, 2));
  expect([isOpen(), tips]).toEqual([[true, false], ['请重新打开该界面']]);

  const song = new OfferedRecord(0, ANYBODYS, '早安', 0);
  // The order of the rounds matters. While song 12 is the one being recorded, the chart stays open
  // and is still there for the second round, in which the matching song 11 makes it close.
  for (const [id, stays] of [
    [ANYBODYS + 1, true],
    [ANYBODYS, false],
  ] as const) {
    await openSong(song);
    tell(({ player }) => {
      player.SetRecordMusicState(PlayerData.MUSIC_STATE_SELECT_STAR);
      player.SetRecordingMusicId(id);
    });
    general.close(PageId.MUSIC_DETAILS2);
    expect(isOpen()).toEqual([stays, false]);
  }
});
