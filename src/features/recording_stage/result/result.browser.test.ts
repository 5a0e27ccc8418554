/*
 * Opens the result and tips pages in a running game and checks what they show, send and open. Most
 * tests go through openResult, which prepares the player, opens the result page and hands back its
 * view with the tools of the game. The counting runs on a clock that pass(4000) moves on, so a
 * test that needs the final values calls it before it looks or presses btn_next.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { MusicData } from '../../../objects/company/MusicData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import type { RecordResultData } from '../../recording/data/choices';
import { OTHER, openRecording, SONG, STAR } from '../testRecording';
import { pages } from './pages';

const { MUSIC_RESULT, MUSIC_TIPS } = PageId;

/**
 * Keeps the last type it was given, so a test can see which department the page was switched to.
 */
class BumenMainPage extends PageBase {
  override readonly viewName = 'Tips_1UI';
  type = 0;
  setData(type: number) {
    this.type = type;
  }
}

/**
 * The change overrides single fields of the default result. Level and exp are what the player
 * already has in the genre of the song, and they are set before the page opens.
 */
async function openResult(change: Partial<RecordResultData> = {}, [level, exp] = [1, 0]) {
  const game = await openRecording({ ...pages, BumenMainPage }, {}, (player) => {
    // Labels count from 1 and the style setters from 0, hence the minus one.
    const genre = TemplateStore.getChangpianTempById(SONG)!.label[0] - 1;
    player.SetRecordStyleLevel(genre, level);
    player.SetRecordStyleExp(genre, exp);
    player.SetWeekTaskType(1);
    player.SetWeekTaskCount(1);
    player.SetCompanyLv(1);
  });
  const data: RecordResultData = {
    type: 0,
    cpID: SONG,
    cpTemp: TemplateStore.getChangpianTempById(SONG),
    name: "<span style='color:#ff0000'>我们的歌</span><a href='event:x'>",
    posInfo: [STAR, OTHER],
    reward: [5, 100, 19, 300, 2, 50],
    jifen: 100,
    old_jifen: 0,
    gener_exp: 70,
    state: 3,
    total_sale: 5000,
    cpExp: 0,
    ...change,
  };
  const page = await game.open(MUSIC_RESULT, (opened) => opened.setData(data));
  return { ...game, page, view: page.view };
}

test('a recording ends when all has been counted', async () => {
  const { view, sent, page, sees } = await openResult();
  expect(view.btn_next.visible).toBe(false);
  pass(4000);
  // Level 1 of the company needs 81 points, level 1 of the genre 62.
  expect([
    view.clip_XL.value,
    view.label_ScoreJD.text,
    view.label_lv.text,
    view.label_styleExp1.text,
  ]).toEqual(['5000', '19/114', '2', '8/88']);
  expect([view.view_reward_0.visible, view.view_reward_1.visible, view.view_reward_2.visible]).toEqual([
    true,
    true,
    false,
  ]);
  expect([view.image_new.visible, sees('2/3')]).toEqual([true, true]);
  // The coloured span survives as markup, while the link is escaped and appears as plain text.
  expect(view.label_CPName.innerHTML).toBe(
    "<span style='color:#ff0000'>我们的歌</span>&lt;a href=&apos;event:x&apos;&gt;",
  );
  press(view.btn_next);
  expect([sent.at(-1), page.isOpened]).toEqual([['record_result'], false]);
});

test('a recording does not end before the library has room for it', async () => {
  const { view, sent, page, tell } = await openResult();
  const alert = vi.spyOn(app.uiRoot, 'alert').mockReturnValue(undefined as never);
  const store = (records: number) =>
    tell(({ player }) => {
      // All nine places are written on each call, so store(0) also takes away what store(9) put
      // there.
      for (let place = 0; place < 9; place++)
        player.SetFaXingRecordBag(place, place < records ? JSON.stringify({ id: SONG, state: 1 }) : '');
    });
  app.faxingMgr.init();
  store(9);
  pass(4000);
  press(view.btn_next);
  // The refused press leaves the page open and sends nothing, so the same button works once there
  // is room.
  expect([sent, page.isOpened, alert.mock.lastCall?.[0]]).toEqual([[], true, '唱片库列表已满,请前往发行！']);
  store(0);
  press(view.btn_next);
  expect(sent).toEqual([['record_result']]);
});

test('an unsold record brings advice, and the result of another sale asks nothing of the server', async () => {
  const { view, sent } = await openResult({ type: 1, state: MusicData.SALES_TYPE_ZHIXIAO, jifen: 0 });
  pass(4000);
  expect([view.box_JF.visible, view.box_TJ.visible]).toEqual([false, true]);
  press(view.btn_next);
  // Only record_result is looked for, so other messages would not fail this test.
  expect(sent.filter(([name]) => name === 'record_result')).toEqual([]);
});

test('an unsold record leads to the studio, also from above another department', async () => {
  const { view, open, root } = await openResult({ state: MusicData.SALES_TYPE_ZHIXIAO });
  // The department page is opened with type 3 first, so the type 1 found after the press must come
  // from btn_3.
  await open(PageId.BUMEN_MAIN_PAGE, (page) => page.setData(3));
  press(view.btn_3);
  expect(root.general.getPage(PageId.BUMEN_MAIN_PAGE)).toMatchObject({ type: 1 });
});

// The gain is counted backwards from the player's state: level 2 with 8 is 62 + 8 = 70 in all, and
// less the 70 gained the bar starts at level 1 with 0.
test('another sale ends at the genre experience that the player already has', async () => {
  const { view } = await openResult({ type: 1 }, [2, 8]);
  expect([view.label_styleLv1.text, view.label_styleExp1.text]).toEqual(['Lv.1', '0/62']);
  pass(4000);
  expect([view.label_styleLv1.text, view.label_styleExp1.text]).toEqual(['Lv.2', '8/88']);
});

// Type 1 is closed by updateMusicProcess, whereas type 0 stays open.
test.each([
  ['another sale makes room for', 1, false],
  ['a recording is not closed by', 0, true],
])('the result of %s the studio', async (_, type, remains) => {
  const { page } = await openResult({ type });
  app.musicMgr.updateMusicProcess();
  expect(page.isOpened).toBe(remains);
});

test('places without an artist are taken by the grassroots one, once the player agrees', async () => {
  const game = await openRecording(pages, {});
  const seats = [{ isOpen: true, star: { starId: STAR } }, { isOpen: true, star: null }, { isOpen: false }];
  const page = await game.open(MUSIC_TIPS, (opened) => opened.setData(seats));
  expect([page.view.view_2.visible, page.view.view_3.visible, page.starIds]).toEqual([true, false, []]);
  press(page.view.btn_sure);
  // The third seat is closed and its slot hidden, but it still yields the grassroots id 1.
  expect(page.starIds).toEqual([STAR, 1, 1]);
});
