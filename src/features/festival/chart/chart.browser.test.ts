/*
 * Plays the album chart through its real page in a browser: the tests set the player's and the
 * global data, move a finger or tap, and read what the views show. `openChart` prepares a running
 * event with a chosen number of sung songs and returns the page with two helpers: `centre` reads
 * the middle of the wheel and `swipe` turns it. Time is moved on with `pass`, and animations need
 * enough of it before a check.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { point } from '../../../engine/display/testStage';
import { Protocol } from '../../../net/protocol/Protocol';
import { EventType } from '../../../objects/global/timedEvents';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openGame } from '../../../testing/openGame';
import { loaded, pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { MusicMgr } from '../../recording/MusicMgr';
import { pages } from '../pages';

const { BIT_IS_ZHUANJIDABANG } = PlayerData;
/** The first week sings the first album. */
const songs = () => TemplateStore.getHy_zjdbzjTempById(1)!.contain_record;
const nameOf = (song: number) => TemplateStore.getChangpianTempById(song)!.name;

/** The chart runs for another hour, and the company has sung so many songs of its album. */
async function openChart(sung = 0) {
  const game = await openGame(pages);
  const now = app.sync.serverTimeBys;
  // Week 1 counts as introduced already, so the introduction does not open over the page.
  app.localStorageMgr.setOpenZjdb('1');
  game.tell(({ player, global }) => {
    player.SetActiveQiShu(EventType.ZJDB, 1);
    player.SetBackStageStartTime(6, now - HOUR);
    player.SetBackStageEndTime(6, now + HOUR);
    global.SetZhuanJiDaBangLimit('{"star":[2,3,4]}');
    for (const [i, id] of songs().slice(0, sung).entries())
      player.SetZhuanJiDaBangInfo(i, JSON.stringify({ id, name: `我的${i}`, sale: 123_456 }));
  });
  // The manager has to take in the new times before the page asks whether the event runs.
  app.activityMgr.updateYYSDData();
  const page = await game.open(PageId.ZHUANJI_DABANG_PAGE);
  // Five rows enter 100 ms apart and take 200 ms each, so the last one stands after 600 ms.
  pass(1000);
  const { view } = page;
  const centre = () => {
    const { box_unlock, txt_name, btn_luzhi, txt_prv } = view.view_center;
    // An open song gives its name and whether it can be recorded, a locked one just the text on
    // what it waits for.
    return box_unlock.visible ? [txt_name.text, btn_luzhi.visible] : [txt_prv.text];
  };
  /** Moves a finger over the wheel, by so much. */
  const swipe = (way: number) => {
    const { x, y } = view.c_panel.localToGlobal({ x: 300, y: 300 });
    point('pointerdown', x, y);
    point('pointermove', x, y + way);
    point('pointerup', x, y + way);
    // Longer than the 300 ms of a turn, during which the wheel ignores the finger.
    pass(400);
  };
  return { ...game, page, view, centre, swipe };
}

test('the wheel begins with the next song and turns round', async () => {
  const { centre, swipe, view } = await openChart(1);
  const [, second] = songs();
  expect([view.txt_zj_num.text, centre()]).toEqual(['已完成曲目：1/5', [nameOf(second), true]]);
  // Upwards brings the third song, which waits for the second.
  swipe(-30);
  expect(centre()).toEqual([`翻唱 ${nameOf(second)} 后解锁`]);
  swipe(30);
  swipe(30);
  expect(centre()).toEqual(['我的0', false]);
  // From the first song, four rows back in an album of five lead round to the second.
  for (let i = 0; i < 4; i++) swipe(30);
  expect(centre()).toEqual([nameOf(second), true]);
  // Less than the 5 that a swipe has to exceed.
  swipe(3);
  expect(centre()).toEqual([nameOf(second), true]);
});

test('a song is recorded once a day', async () => {
  const game = await openChart(1);
  const choose = vi.spyOn(app.musicMgr, 'openRecordDetail').mockReturnValue();
  await game.tap('view_center.btn_luzhi');
  const [[{ index, id }, mode]] = choose.mock.calls;
  expect([index, id, mode]).toEqual([1, songs()[1], MusicMgr.TYPE_ZJDB]);
  game.tell(({ player }) => player.SetPlayerBit(BIT_IS_ZHUANJIDABANG, true));
  await game.tap('view_center.btn_luzhi');
  expect([game.view.txt_zj_times.text, game.tips]).toEqual(['0/1', ['今天次数已用完哦！']]);
});

test('a finished album offers no song', async () => {
  const { centre, swipe, view } = await openChart(5);
  // The place stays on the last song, min(5, 4) = 4, which has a cover and so no button.
  expect([view.txt_zj_num.text, centre()]).toEqual(['已完成曲目：5/5', ['我的4', false]]);
  swipe(30);
  expect(centre()).toEqual(['我的3', false]);
});

test('only the answer about this chart tells the place', async () => {
  const { view } = await openChart();
  const answer = (typ: number, data: object) =>
    app.network.disptchHanlder(Protocol.SMSG_GET_RANK_INFO_RESULT, { typ, data: JSON.stringify(data) });
  answer(35, { my_rank: 7 });
  // Type 11 is another ranking; its place 2 must not replace the 7.
  answer(11, { my_rank: 2 });
  expect(view.txt_zj_top.text).toBe('7');
  answer(35, { rank: [] });
  expect(view.txt_zj_top.text).toBe('未上榜');
});

test('the page closes with the end of the week, and does not open after it', async () => {
  const { page, open, tips, tell } = await openChart();
  pass(1000);
  expect(page.isOpened).toBe(true);
  // The end lies in the past now, so the page's next tick closes it.
  tell(({ player }) => player.SetBackStageEndTime(6, app.sync.serverTimeBys - 1));
  app.activityMgr.updateYYSDData();
  pass(1000);
  expect(page.isOpened).toBe(false);
  await open(PageId.ZHUANJI_DABANG_PAGE);
  expect(tips).toEqual(['活动未开启~']);
});

test('tasks that are done call the player until he has their reward', async () => {
  const game = await openChart();
  const { activityMgr } = app;
  expect([activityMgr.getZhuanJiDaBangState(), activityMgr.getZhuanJiDaBangTask()]).toEqual([true, false]);
  game.tell(({ player }) => {
    // The day's song and these sales are enough for two tasks, whose rewards are taken one by one
    // below.
    player.SetPlayerBit(BIT_IS_ZHUANJIDABANG, true);
    player.SetZhuanJiDaBangMaxSale(12_000);
  });
  expect([activityMgr.getZhuanJiDaBangState(), game.view.img_task_red.visible]).toEqual([false, true]);
  await game.tap('btn_task');
  await loaded();
  await game.tap('list_zjdb.1.btn_get');
  expect(game.sent.at(-1)).toEqual(['zhuanji_dabang_task', 2]);
  game.tell(({ player }) => player.SetZhuanJiDaBangTaskBit(1, true));
  // What was taken stands first.
  expect([game.sees('list_zjdb.0.img_flag'), game.sees('list_zjdb.1.btn_get')]).toEqual([true, true]);
  // With this reward taken too, no reached task is left, and the red mark goes.
  game.tell(({ player }) => player.SetZhuanJiDaBangTaskBit(0, true));
  expect(game.view.img_task_red.visible).toBe(false);
});
