/*
 * Opens popups through a test harness, presses their buttons and moves time on by hand, then
 * compares what the views show and which callbacks ran. The harness is set up anew before each
 * test, with a stub `qiyeMgr` that knows only policy 2 and with `NewsNoticePage` as a small page
 * to try the typewriter base class. `complete` is shared by the whole file and collects the text
 * of each finished talk, so it has to be cleared before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { createView, stage, timer } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { openPopups } from '../../testing/openPopups';
import { pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageId } from '../registry/PageId';
import { PolicyBadge } from './PolicyBadge';
import { TypewriterPageBase } from './TypewriterPageBase';

let popups: Awaited<ReturnType<typeof openPopups>>;
const complete = vi.fn();

/** Types into the two labels of the news. */
class NewsNoticePage extends TypewriterPageBase {
  protected override createView() {
    const view = createView('Tips_GM2UI');
    // The base class looks up its labels by these two names, so two labels of this layout are put
    // under them.
    Object.assign(view, { lab_typer: view.label_tip, lab_typer1: view.label_num });
    return view as any;
  }
  /**
   * Reads `typerContent` when it is called, so the mock records which text was finished and not
   * only that one was.
   */
  protected override completeTalk = () => complete(this.typerContent);
}

beforeEach(async () => {
  complete.mockClear();
  popups = await openPopups(
    { qiyeMgr: { isHavePolicy: (policy: number) => policy === 2 } },
    { NewsNoticePage },
  );
});

test('an alert has the button that fits, and cannot be closed by the tap that opened it', async () => {
  const { open, root } = popups;
  const confirm = vi.fn();
  const show = async (label?: string, showClose?: boolean) => {
    const page = await open(PageId.ONEBUTTONEALERT, (opened) =>
      opened.setInfo('<b>好</b>', confirm, undefined, label, showClose),
    );
    const { btn_sure, btn_next, btn_close, btn_receive } = page.view;
    const seen = [btn_sure, btn_next, btn_close, btn_receive].map(({ visible }) => visible);
    return { page, seen, label: btn_sure.label };
  };
  const first = await show();
  const { btn_close, btn_sure } = first.page.view;
  // The close button can be seen from the start but takes no press until the 500 ms below are
  // over.
  expect([first.seen, first.label, btn_close.mouseEnabled]).toEqual([
    [true, false, true, false],
    '确 定',
    false,
  ]);
  pass(500);
  expect(btn_close.mouseEnabled).toBe(true);
  press(btn_sure);
  expect([confirm.mock.calls, first.page.isOpened]).toEqual([[[first.page]], false]);
  // This label brings `btn_next` in place of `btn_sure`, and the false hides the close button.
  expect((await show('前往充值', false)).seen).toEqual([false, true, false, false]);
  root.general.closeAll();
  // Still the one call from the press above: closing the second alert from outside does not
  // confirm it.
  expect(confirm).toHaveBeenCalledOnce();
});

test('a choice between two does what was chosen, and nothing when it is closed', async () => {
  const chosen: number[] = [];
  const open = () =>
    popups.open(PageId.TWO_BUTTON_ALERT, (page) =>
      page.setInfo(
        '？',
        '再想想',
        () => chosen.push(0),
        '确 认',
        () => chosen.push(1),
      ),
    );
  press((await open()).view.btn_1);
  press((await open()).view.btn_0);
  (await open()).close();
  // The third page was closed without a press, so it adds nothing to the two choices.
  expect([chosen, popups.root.general.isHavePage]).toEqual([[1, 0], false]);
});

test('a text appears letter by letter, is completed once, and stops with its page', async () => {
  const page: any = await popups.open(PageId.NEWS_NOTICE_PAGE as number);
  const { lab_typer, lab_typer1 } = page.view;
  page.typerTxt('一二三四五六七八九十');
  // Ten letters at 40 ms each all stand there after 400 ms. The talk is completed only by the next
  // tick, at 440 ms, which finds no letter left to write.
  pass(400, 40);
  expect([lab_typer.text, complete.mock.calls.length]).toEqual(['一二三四五六七八九十', 0]);
  pass(40, 40);
  // The talk has ended by now, so this returns early, and the empty text after it starts no timer.
  // Neither may complete anything a second time.
  page.showTextAll();
  page.typerTxt('');
  pass(80, 40);
  expect(complete.mock.calls).toEqual([['一二三四五六七八九十']]);
  page.typerTxt('下一条', 1);
  pass(40, 40);
  expect([lab_typer.text, lab_typer1.text]).toEqual(['', '下']);
  page.showTextAll();
  // This third text is cut off by closing the page. `complete` therefore stays at two calls,
  // although 400 ms would be enough for four letters.
  page.typerTxt('没有写完');
  page.close();
  pass(400, 40);
  expect([lab_typer1.text, complete.mock.calls.length]).toEqual(['下一条', 2]);
});

test('rules come whole or line by line, and the panel grows with them', async () => {
  const long = Array.from({ length: 30 }, (_, i) => `第${i + 1}条`);
  const page = await popups.open(PageId.TONGYONG_TIPS);
  const { lb_content, box_c } = page.view;
  page.setData(long.join('\r\n'), undefined, 1);
  const { height } = box_c;
  // The first line is written by `setData` itself, without waiting for a frame.
  expect(lb_content.text).toBe('第1条\n');
  pass(16 * 10);
  // Starts over while the first run is still adding lines. If the old timer or the old text
  // stayed, the result would not be exactly the thirty lines.
  page.setData(long.join('\n'), undefined, 1);
  pass(16 * 30);
  expect([lb_content.text, box_c.height > 10 * height]).toEqual([`${long.join('\n')}\n`, true]);
  page.setData(long.join('\n'), undefined, 1);
  // A whole text replaces a run in progress, and the line that was due in the next frame must not
  // be added to it.
  page.setDataId(33);
  pass(16);
  expect(lb_content.text).toBe(TemplateStore.getPhb_goodTempById(33)!.word);
  page.setDataId(9999);
  expect(lb_content.text).toBe('');
});

test('a policy that the company has shows its badge, and a tap tells for a while what it does', () => {
  const view = stage.addChild(createView('kit.PolicyBadgeUI'));
  const badge = new PolicyBadge(view);
  badge.init(1);
  expect(view.visible).toBe(false);
  badge.init(2, false);
  expect([view.visible, view.box_tips.visible, view.box_tips.x]).toEqual([true, false, 210]);
  // With the badge at the right edge of the stage, the tip has to move left until it ends 8 short
  // of that edge.
  view.x = stage.width - view.width;
  press(view.btn_zc);
  expect(view.x + view.box_tips.x + view.box_tips.width).toBe(stage.width - 8);
  pass(1900);
  expect([view.box_tips.visible, view.txt_name.text]).toEqual([
    true,
    TemplateStore.getQiye_policyTempById(2)!.name,
  ]);
  // Together with the 1900 ms before, 2100 ms have passed since the tap.
  pass(200);
  expect(view.box_tips.visible).toBe(false);
  badge.clear();
  press(view.btn_zc);
  expect([view.box_tips.visible, timer.size]).toEqual([false, 0]);
});
