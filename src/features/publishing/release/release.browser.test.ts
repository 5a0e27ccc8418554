/*
 * Runs the publishing page in a browser against a faked server clock and a log of sent requests.
 * openPublishing stores records and releases in the player, opens the page and hands back its
 * views with helpers. The tests then press buttons, change the player or move the clock, and
 * compare what is shown and sent. Two clocks are in play: pass runs timers and tweens, while
 * server time stands still unless a test raises serverTimeBys.
 */
import { expect, test } from 'vitest';
import { stage } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { CommonItemPage } from '../../../ui/rewards/CommonItemPage';
import { pages } from '../pages';
import { finishPrice } from '../releaseRules';
import type { FaxingQueueCell } from './FaxingQueueCell';
import type { FaxingUnlockCell } from './FaxingUnlockCell';

const BANKNOTE = 19;
const [RELEASE, QUEUE] = [0, 1];
const CHEST = PageId.COMMON_ITEM_PAGE;

interface Stored {
  readonly library?: readonly number[];
  /**
   * sign_time is given in seconds from the faked server time; 0 stands for a release that waits.
   */
  readonly releases?: readonly (readonly [place: number, sign_time: number])[];
}

/** The publishing department of a VIP 1, with records at some places of the library and with some releases. */
async function openPublishing({ library = [], releases = [] }: Stored, services: object = {}) {
  const sync = { serverTimeBys: 1_700_000_000, init() {}, dispose() {}, update() {} };
  // game is assigned one line below; this works because the function reads it when called, not
  // when made.
  const musicMgr = { updateMusicProcess: () => void game.sent.push(['record']) };
  const game = await openFeature(pages, { sync, musicMgr, ...services }, { CommonItemPage });
  stage.setSize(90, 160);
  game.root.scaleBoth(1 / 8);
  const record = (place: number) => ({
    id: place + 1,
    name: `R${place}`,
    faxing_id: 1,
    state: 2,
    sale: 1000,
  });
  const put = (place: number) =>
    game.tell(({ player }) => player.SetFaXingRecordBag(place, JSON.stringify(record(place))));
  const release = (place: number, sign_time: number) =>
    game.tell(({ player }) => {
      const stored = { ...record(place), sign_time, mark: place, reward: [BANKNOTE, 5] };
      player.SetFaXingRecordList(place, JSON.stringify(stored));
    });
  game.tell(({ player }) => {
    player.SetVip(1);
    player.SetDiamond(1000);
  });
  library.forEach(put);
  // A 0 must stay 0, as it marks a waiting release; 100 becomes 1_700_000_100, the second at which
  // the release ends.
  for (const [place, time] of releases) release(place, time && sync.serverTimeBys + time);
  const page = await game.open(PageId.FAXING_MAIN);
  pass(1000);
  // Empties the whole log, so each call gives what was sent since the last one, and entries with
  // other names are dropped. The call below discards what the opening sent.
  const requests = () => game.sent.splice(0).filter(([name]) => /^(faxing|record)/.test(`${name}`));
  requests();
  const { view_xf, view_list } = page.view;
  return { ...game, sync, page, view_xf, view_list, release, requests };
}

test('the chosen record is released in one of two ways, and the library shows what is left', async () => {
  const { view_xf: view, requests, tell, answer, tips, page } = await openPublishing({ library: [1, 4, 5] });
  const rows = view.list.cells as readonly FaxingUnlockCell[];
  // Places 1, 4 and 5 fill the first three cells. At VIP 1 the fourth is unlocked and free, the
  // fifth locked.
  const [first, , third, next, locked] = rows.map((cell) => cell.view);
  expect([first, third, next].map(({ box_info }) => box_info.visible)).toEqual([true, true, false]);
  expect([next.image_add.visible, locked.box_lock.visible, locked.txt_name.text]).toEqual([
    true,
    true,
    'VIP3解锁',
  ]);
  // Position 1 is the second cell and so R4, the record at place 4.
  view.list.mouseHandler!.runWith({ type: 'click' }, 1);
  pass(1000);
  expect([view.txt_name.innerHTML, view.box_act_2.x, view.box_btn.scaleX]).toEqual(['R4', -44, 1]);
  const channel = TemplateStore.getFaxingTempById(1)!;
  const money = () => view.grid_qm3.label_count.text;
  // 1000 sales at 150 banknotes per hundred make 1500. The advanced way below makes 2000, so
  // enlarge adds 50 per hundred.
  expect([money(), view.view_type_1.txt_plus.text]).toEqual(['1500', `${1 + channel.enlarge / 100}倍奖励`]);
  // Has to be pressed before the other card is chosen, which hides this button. Both requests name
  // place 4, and their last number is the way of release.
  press(view.btn_start);
  press(view.view_type_1);
  expect([money(), view.txt_num.text, view.btn_start.visible]).toEqual(['2000', `${channel.cost[1]}`, false]);
  press(view.btn_grade);
  expect(requests()).toEqual([
    ['faxing_start', 4, 0, 0],
    ['faxing_start', 4, 0, 1],
  ]);
  answer('OPRATE_FAXING_START', { index: 0, events: [] });
  expect(tips).toContain('发行成功~');
  tell(({ player }) => {
    player.SetDiamond(1);
    player.SetFaXingRecordBag(4, '');
  });
  // R1 and R5 are left, so position 1 still holds a record, and one diamond is less than its
  // price.
  expect([view.txt_num.color, view.list.array.filter(({ record }) => record).length]).toEqual([
    UIColor.COLOR_COST_RED,
    2,
  ]);
  tell(({ player }) => {
    for (const place of [1, 5]) player.SetFaXingRecordBag(place, '');
  });
  expect(page.selectIdx).toBe(QUEUE);
});

test('an empty place leads to the studio, and a full queue to itself', async () => {
  // Six releases reach the limit of 6, so there is no room for another.
  const running = [0, 1, 2, 3, 4, 5].map((place) => [place, 900] as const);
  const { view_xf: view, requests, tips, page } = await openPublishing({ library: [0], releases: running });
  view.list.mouseHandler!.runWith({ type: 'click' }, 3);
  expect([requests(), view.box_non.visible, page.selectIdx]).toEqual([[['record']], true, RELEASE]);
  expect(view.box_btn.visible).toBe(false);
  // Goes back to the record, because the button is hidden while an empty place is chosen.
  view.list.mouseHandler!.runWith({ type: 'click' }, 0);
  press(view.btn_start);
  expect([requests(), tips, page.selectIdx]).toEqual([[], ['发行队列已经满了~'], QUEUE]);
});

test('the queue tells how long everything takes, and ends a release for diamonds', async () => {
  const {
    view_list: view,
    requests,
    tell,
    sync,
  } = await openPublishing({
    releases: [
      [0, 100],
      [3, 0],
    ],
  });
  const { time } = TemplateStore.getFaxingTempById(1)!;
  // No record is stored, so the page opens on the queue. The total counts both lengths in full,
  // though the first release has 100 seconds left.
  expect([view.visible, view.txt_faxing.text, view.txt_count.text]).toEqual([
    true,
    `${2 * time}m`,
    '发行上限2/6',
  ]);
  const rows = view.list.cells as readonly FaxingQueueCell[];
  const [running, waiting] = rows.map((cell) => cell.view);
  expect([running.txt_time.text, running.txt_num.text, waiting.txt_len.text]).toEqual([
    '00:01:40',
    '0',
    `时长：${time}m`,
  ]);
  // 100 - 10 = 90 seconds; the pass of 1000 ms is there to let the cell's loop run once more.
  sync.serverTimeBys += 10;
  pass(1000);
  expect(running.txt_time.text).toBe('00:01:30');
  // Sets the bit that ends the free finish: the price was 0 before and now follows the time left.
  tell(({ player }) => player.SetPlayerBit(17, true));
  expect(waiting.txt_num.text).toBe(`${finishPrice(60 * time)}`);
  press(waiting.btn_quick);
  expect(requests()).toEqual([['faxing_end', 3, 2]]);
  // 20 minutes still fall into the first step, one second more costs the second, and a very long
  // time stops at 60.
  expect([finishPrice(60 * 20), finishPrice(60 * 20 + 1), finishPrice(1e6)]).toEqual([15, 30, 60]);
});

test('what a release has earned is collected by itself; a refusal is not repeated until something changes', async () => {
  const game = await openPublishing({
    library: [0],
    releases: [
      [0, 2],
      [1, 0],
    ],
  });
  const { sync, requests, root, release, answer, tell } = game;
  const chest = () => root.topUnder.getPage(CHEST);
  // Moves past the end of release 0, which had 2 seconds left. Several checks run in the next 1600
  // ms, but the page waits 3000 ms for an answer, so one request is sent.
  sync.serverTimeBys += 3;
  pass(600);
  pass(1000);
  expect(requests()).toEqual([['faxing_end', 0, 3]]);
  tell(({ player }) => player.SetFaXingRecordList(0, ''));
  answer('OPRATE_FAXING_REWARD', { reward: [BANKNOTE, 5], is_trip: 0 });
  await loaded();
  // While this page is open every check returns early, so it must close before release 2 can be
  // noticed.
  chest()!.close();
  release(2, sync.serverTimeBys - 60);
  pass(600);
  await loaded();
  expect(requests()).toEqual([['faxing_end', 2, 3]]);
  // No answer was given for release 2, so this page was opened by collect, which also marks the
  // rewards as refused. Closing it therefore keeps it shut for the 3000 ms below.
  chest()!.close();
  pass(3000);
  expect([chest(), requests()]).toEqual([undefined, []]);
  // A new release raises FAXING_CHANGED, which lifts the refusal, and the next check opens the
  // rewards again.
  release(3, sync.serverTimeBys - 60);
  pass(600);
  expect(chest()).toBeDefined();
});
