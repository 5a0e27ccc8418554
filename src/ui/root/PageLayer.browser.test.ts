/*
 * Opens and closes pages on the layers of a `UIRoot` and checks in what order things happen. The
 * small page classes write their hooks into `steps`; callbacks made by `log` and the root's open
 * and close events add to the same list, so one comparison covers them together. `loaded` waits
 * for files and code, while `timer.flush` brings on a close that was put off. Some tests empty
 * `steps` midway to look at one phase.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loader, sceneMap, timer, tween } from '../../engine';
import { loaded, openUi, pass } from '../../testing/openUi';
import { PageBase } from '../page/PageBase';
import { PageClass } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import { UIEvent } from '../registry/UIEvent';
import type { PageLayer } from './PageLayer';
import type { UIRoot } from './UIRoot';

/** What happened, in its order. */
let steps: string[] = [];
/**
 * Looks up `steps` when the callback runs, so one made before a test replaces the list still
 * writes into the new one.
 */
const log = (step: string) => () => void steps.push(step);

class Page extends PageBase {
  /**
   * Typed as `string`, since the literal type it would get otherwise forbids the empty name of
   * `MusicGoldPage`.
   */
  override readonly viewName: string = 'PopupUI';
  protected override init() {
    steps.push('init');
  }
  protected override onOpen() {
    steps.push('open');
  }
  protected override onClose() {
    steps.push('close');
  }
  protected override onClosed() {
    steps.push('gone');
  }
}
class TipsPage extends Page {}
let files = 0;
class MailPage extends Page {
  /**
   * Evaluated anew for each instance, so each has a file to wait for that no earlier one has asked
   * for.
   */
  protected override _asset = [`res/atlas/ui/new${files++}.atlas`];
}
/** The guide's mask: it goes at once, even if it has not come yet. */
class LockMaskPage extends MailPage {
  protected override _isCloseLoading = true;
}
class CommonItemPage extends Page {
  protected override onOpen() {
    super.onOpen();
    this.close();
    // Closing from within `onOpen` must leave the view in place until the opening is over.
    expect(this.view.destroyed).toBe(false);
  }
}
class MusicGoldPage extends Page {
  override readonly viewName = '';
}
class SystemOpenPage extends Page {
  protected override onOpen() {
    throw new Error('broken');
  }
}
class RecordRackPage {}

let root: UIRoot;

beforeEach(async () => {
  sceneMap.set({ Popup: { type: 'View', props: { width: 600, height: 800 } } });
  PageClass.init([
    { TipsPage, MailPage, LockMaskPage, CommonItemPage, MusicGoldPage, SystemOpenPage, RecordRackPage },
  ]);
  root = await openUi();
  steps = [];
  root.listen(UIEvent.PAGE_OPEN_CLOSE, null, (layer: PageLayer, pageId: number, state: number) => {
    // State 1 is open and 2 is closed. The suffix tells whether the layer finds a page under that
    // ID at the moment the event goes out.
    steps.push(`event ${state}${layer.getPage(pageId) ? ' held' : ''}`);
  });
});

test('a page with nothing to load is open, with its data, before `open` returns', () => {
  const page = root.general.open(PageId.TIPS, log('opener'), log('closer'));
  expect(steps).toEqual(['init', 'opener', 'open', 'event 1 held']);
  steps = [];
  root.general.close(PageId.TIPS);
  expect(steps).toEqual(['close', 'event 2', 'closer', 'gone']);
  expect([page?.isOpened, page?.view, root.general.numChildren]).toEqual([false, undefined, 0]);
});

test('a page that loads cannot be closed, unless it asks for that, and opens when its files have come', async () => {
  const page = root.general.open(PageId.MAIL_PAGE, log('opener'))!;
  root.general.open(PageId.LOCK_MASK);
  root.general.closeAll();
  // Both pages are told as opened while they load. The mask has never come to `onOpen`, so it ends
  // without `close`, and the mail page stays.
  expect(steps).toEqual(['event 1 held', 'event 1 held', 'event 2', 'gone']);
  expect([page.isOpened, page.view]).toEqual([true, undefined]);
  steps = [];
  await loaded();
  expect(steps).toEqual(['init', 'opener', 'open']);
});

test.each([
  ['that closes itself while it opens', PageId.COMMON_ITEM_PAGE, ['init', 'opener', 'open']],
  ['without a view', PageId.MUSIC_GOLD, ['init', 'opener', 'open']],
  ['that fails', PageId.SYSTEM_OPEN_PAGE, ['init', 'opener']],
])('a page %s is told as opened, then as closed, and is never drawn', (_, pageId, opening) => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  root.general.open(pageId, log('opener'), log('closer'));
  // Closing is put off until the timer runs, so the opening is told in full first.
  expect(steps).toEqual([...opening, 'event 1 held']);
  steps = [];
  timer.flush();
  expect(steps).toEqual(['close', 'event 2', 'closer', 'gone']);
  expect(root.general.numChildren).toBe(0);
  // Zero for the other two also means that the check within `onOpen` of `CommonItemPage` held,
  // since an error thrown there would be reported too.
  expect(error).toHaveBeenCalledTimes(pageId === PageId.SYSTEM_OPEN_PAGE ? 1 : 0);
});

test('a page opens once its code has come, however often it was asked for, and can be asked for again after a lost line', async () => {
  const line = vi.spyOn(console, 'error').mockReturnValue();
  const tip = vi.spyOn(root.topUnder, 'showTip').mockReturnValue();
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('lost'));
  const bring = vi.fn().mockResolvedValue({ MailPage });
  const others = vi.fn().mockResolvedValue({});
  // One rejection more than there are retries: the first try and its repeats fail, and the next
  // request is the first to succeed.
  for (let i = 0; i <= loader.retries; i++) bring.mockRejectedValueOnce(new Error('lost'));
  PageClass.init(
    [{ TipsPage }],
    [
      { names: ['SocialMainPage'], load: others },
      { names: ['MailPage'], load: bring },
    ],
  );
  const { general } = root;
  const ask = async () => {
    for (let i = 0; i < 2; i++) expect(general.open(PageId.MAIL_PAGE, log('opener'))).toBeUndefined();
    // While the code is on its way the ID counts as opened, though there is no page to hand out.
    expect([general.isOpened(PageId.MAIL_PAGE), general.getPage(PageId.MAIL_PAGE)]).toEqual([
      true,
      undefined,
    ]);
    await loaded();
  };
  await ask();
  await vi.waitFor(() => expect(tip).toHaveBeenCalledOnce());
  expect([general.numChildren, line.mock.calls.length]).toEqual([0, 1]);
  steps = [];
  await ask();
  expect(steps).toEqual(['event 1 held', 'init', 'opener', 'open']);
  expect(others).not.toHaveBeenCalled();
  // Once it knows all of its pages, the game knows which ones there are not.
  general.open(PageId.SOCIAL_MAIN);
  await loaded();
  expect(tip).toHaveBeenLastCalledWith('敬请期待！');
});

test('nothing opens for an ID without a page, or whose class is a mere panel', () => {
  const line = vi.spyOn(console, 'log').mockReturnValue();
  for (const pageId of [19, PageId.RECORD_RACK_PAGE]) expect(root.top.open(pageId)).toBeUndefined();
  expect([line.mock.calls.length, root.top.numChildren, steps.length]).toEqual([2, 0, 0]);
});

test('a page that is open comes to the front and keeps its first callbacks; a forced one is a second page', () => {
  const first = root.top.open(PageId.TIPS, null, log('first'));
  root.top.open(PageId.MAIL_PAGE);
  // `getBottomKey` gives the page itself, while `getTopKey` below gives an ID.
  expect(root.top.getBottomKey()).toBe(first);
  expect(root.top.open(PageId.TIPS, log('late'), log('late'))).toBe(first);
  expect(root.top.getTopKey()).toBe(PageId.TIPS);
  const second = root.top.open(PageId.TIPS, null, log('second'), null, true);
  expect(second).not.toBe(first);
  steps = [];
  first?.close();
  second?.close();
  // `late` is in the pattern so that a callback which should have been dropped would show.
  expect(steps.filter((step) => /first|second|late/.test(step))).toEqual(['first', 'second']);
});

test('what a closing page opens under its own ID is a new page', () => {
  const next = vi.fn();
  const page = root.top.open(PageId.TIPS)!;
  // The ID has to be free before `onClose` runs, or this call would get the closing page back.
  vi.spyOn(page as any, 'onClose').mockImplementation(() => next(root.top.open(PageId.TIPS)));
  page.close();
  expect(next.mock.calls[0][0]).not.toBe(page);
  expect(root.top.isOpened(PageId.TIPS)).toBe(true);
});

test('steps of a chain wait for each page to close, and pass an ID without one', async () => {
  const chain = (async () => {
    await root.top.openAndWait(PageId.TIPS, log('tips'));
    await root.top.openAndWait(19);
    await root.top.openAndWait(PageId.COMMON_ITEM_PAGE, log('item'));
    steps.push('end');
  })();
  await Promise.resolve();
  expect(steps.filter((step) => /tips|item/.test(step))).toEqual(['tips']);
  root.top.close(PageId.TIPS);
  // Gives the chain turns to pass ID 19 and open the next page; that one closes itself, which
  // takes the flush.
  for (let i = 0; i < 5; i++) await Promise.resolve();
  timer.flush();
  await chain;
  expect(steps.at(-1)).toBe('end');
});

test('when the player leaves the game, pages that load end too, and no popup opens the next one', async () => {
  const next = vi.fn(() => root.general.open(PageId.TIPS));
  root.general.open(PageId.TIPS, null, next);
  root.top.open(PageId.MAIL_PAGE, log('opener'));
  // The layer finds only the second of these, and that no more when the first has closed.
  const [first] = [false, true].map((forced) => root.top.open(PageId.TIPS, null, null, null, forced));
  first?.close();
  root.closeAllPages();
  // The callback did run, but the layer refuses to open anything while the pages are being closed.
  // The last line of the test shows that it accepts pages again afterwards.
  expect(next).toHaveReturnedWith(undefined);
  await loaded();
  expect([root.general.numChildren, root.top.numChildren]).toEqual([0, 0]);
  expect(steps).not.toContain('opener');
  expect(root.general.open(PageId.TIPS)).toBeDefined();
});

test('the general layer asks whether a system is open, at every call; the others do not', async () => {
  const getSysopen = vi.fn((system: number) => system !== 64);
  root = await openUi({ guideMgr: { getSysopen } } as any);
  PageClass.init([{ SocialMainPage: class extends Page {} }]);
  expect(root.general.open(PageId.SOCIAL_MAIN)).toBeUndefined();
  expect(root.top.open(PageId.SOCIAL_MAIN)).toBeDefined();
  // One call in all: the top layer opened the same page without asking.
  expect(getSysopen.mock.calls).toEqual([[64]]);
});

test('pages leave no task and no motion behind', () => {
  const before = [timer.size, tween.size];
  for (let i = 0; i < 3; i++) {
    root.general.open(PageId.TIPS);
    // Closes after 0, 100 and 200 ms, so that an opening motion would be cut off at different
    // points.
    pass(i * 100);
    root.general.close(PageId.TIPS);
  }
  pass(16);
  expect([timer.size, tween.size]).toEqual(before);
});
