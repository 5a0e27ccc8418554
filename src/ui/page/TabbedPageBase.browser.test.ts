/*
 * Checks when the panels of a tabbed page open and close, by the order in which they note it in
 * `steps`. A small page with three panels is built on a scene given here; panels close at once,
 * while opening is deferred until `timer.flush`. The last test follows a panel's countdown on a
 * server time that stands still.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { type SceneMap, sceneMap, timer } from '../../engine';
import { openUi, pass } from '../../testing/openUi';
import { PageClass } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import type { UIRoot } from '../root/UIRoot';
import { TabbedPageBase } from './TabbedPageBase';
import { TabPanelBase } from './TabPanelBase';

let steps: string[] = [];

class Panel extends TabPanelBase {
  constructor(
    view: any,
    private readonly name: string,
  ) {
    super(view);
  }
  protected override onOpen() {
    steps.push(`${this.name} opens`);
  }
  protected override onClose() {
    // Tells whether the page's view was gone already: a panel must close while it can still reach
    // its controls.
    steps.push(`${this.name} closes${this.view.destroyed ? ' too late' : ''}`);
  }
}

class BeiBaoPage extends TabbedPageBase {
  override readonly viewName: string = 'BagUI';
  protected override initTab() {
    for (const [i, name] of ['all', 'new', 'old'].entries()) this.addTabPage(i, new Panel(this.view, name));
  }
  protected override onOpen() {
    this.useTabs((this.view as any).btn_tab);
  }
}

let root: UIRoot;

beforeEach(async () => {
  const labels = ['全部', '新到', '旧的'];
  // The bar starts on tab 0, which is also the default of `useTabs`. That method must then select
  // the panel itself, as the index does not change.
  sceneMap.set({
    Bag: {
      type: 'View',
      props: { width: 600, height: 800 },
      children: [
        { type: 'Tab', name: 'btn_tab', props: { width: 300, height: 60, labels, selectedIndex: 0 } },
        { type: 'Label', name: 'txt_time' },
      ],
    },
  } as SceneMap);
  PageClass.init([{ BeiBaoPage }]);
  root = await openUi();
  steps = [];
});

const open = (tab?: number) => {
  const page = root.general.open(PageId.BEI_BAO, (opened) => {
    if (tab !== undefined) (opened as unknown as BeiBaoPage).onTabSelect(tab);
  })!;
  return page as unknown as BeiBaoPage;
};

test('the panel of the last chosen tab opens before the frame is drawn, and no other', () => {
  const page = open();
  const tabs = (page.view as any).btn_tab;
  // Each change defers the opening, which reads the index only when it runs, so tab 2 in between
  // never opens.
  for (const tab of [1, 2, 1]) tabs.selectedIndex = tab;
  expect(steps).toEqual([]);
  timer.flush();
  expect([steps, page.selectIdx]).toEqual([['new opens'], 1]);
  // `force` passes the check for the same index, but `open` returns early for a panel that is open
  // already.
  page.selectTab(1, true);
  timer.flush();
  expect(steps).toEqual(['new opens']);
  // The bar follows a choice made from outside. `new` closes at once, while `old` has to wait for
  // the next flush.
  page.onTabSelect(2);
  expect([tabs.selectedIndex, steps.at(-1)]).toEqual([2, 'new closes']);
});

test('whoever opens the page chooses its tab', () => {
  // The choice must win over the default of 0, without tab 0 opening first.
  const page = open(2);
  timer.flush();
  expect([steps, (page.view as any).btn_tab.selectedIndex]).toEqual([['old opens'], 2]);
});

test('an open panel closes with the page, and one that was to open never does', () => {
  const page = open();
  timer.flush();
  page.close();
  expect(steps).toEqual(['all opens', 'all closes']);
  const other = open();
  // Closing comes before the deferred opening. The panel has lost its view by then, so it neither
  // opens nor closes.
  other.close();
  timer.flush();
  expect(steps).toHaveLength(2);
});

test('a panel counts down to the second, from one more than is left, and says when it is over', () => {
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(1000);
  const page = open();
  timer.flush();
  const { txt_time: label } = page.view as any;
  // 1090 - 1000 + 1 leaves 91 seconds, shown as 01分31秒. The server time stays at 1000, so only the
  // engine's clock takes seconds off.
  page.curTab!.setTime(1090);
  expect(label.text).toBe('剩余时间：01分31秒');
  pass(1000);
  expect(label.text).toBe('剩余时间：01分30秒');
  // An end that is now still leaves 1 second; after 1000 ms the rest is 0, the text changes and
  // the loop stops.
  page.curTab!.setTime(1000, '');
  pass(1000);
  expect(label.text).toBe('活动已结束！');
  pass(2000);
  expect(label.text).toBe('活动已结束！');
  page.curTab!.setTime(1090);
  // Closing the panel must take its countdown along, and the one that opens starts none, so
  // exactly one timer is gone.
  const running = timer.size;
  page.onTabSelect(1);
  timer.flush();
  expect(timer.size).toBe(running - 1);
});
