/*
 * Drives the overseas window through its buttons: the tests write player data as the server would,
 * press what the player would, and compare the requests sent and what the view shows. The clock
 * stands at `NOW` until a test raises `serverTimeBys`, while `pass` lets the timers run, so an
 * expiry needs both. `requests` empties the list of sent messages, so each check sees what came
 * since the one before.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { stage } from '../../../engine';
import { Protocol } from '../../../net/protocol/Protocol';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { PageId } from '../../../ui/registry/PageId';
import { pages as pickers } from '../../store/pages';
import { rushPrice } from './overseaRules';
import { pages } from './pages';

const NOW = 1_700_000_000;
const SELLER = 3;
const QUEST = 263;

/**
 * A `type` of null is read as -1 and a market of 0 as not chosen, so the record waits at the first
 * step. The first box offers market 2 and the second market 1.
 */
const record = (id: number, hours: number, more: object = {}) => ({
  id,
  name: `R${id}`,
  type: null,
  market_id: 0,
  market_id_temp: [2, 1],
  sale: 1000,
  state: 4,
  time: NOW + hours * HOUR,
  reward: [19, 1000],
  star_info: { max: { star_id: 15, star_name: 'A', star_quality: 5, star_force: 1 } },
  ...more,
});

/** The window with two records to sell, of which the second one expires first. */
async function openOverseas() {
  const sync = { serverTimeBys: NOW, init() {}, dispose() {}, update() {} };
  const clientDataRemoteMgr = { getCommonBit: () => true, setCommonBit() {}, getNewPolicyState: () => true };
  const game = await openFeature(pages, { sync, clientDataRemoteMgr }, pickers);
  stage.setSize(90, 160);
  game.root.scaleBoth(1 / 8);
  // `current` is the place whose release is under way, 0 for none.
  const keep = (place: number, one: object | undefined, current = 0) =>
    game.tell(({ player }) => {
      player.SetHwFaXingCurIndex(current);
      player.SetHwFaXingRecordBag(place, one ? JSON.stringify(one) : '');
    });
  game.tell(({ player }) => {
    player.SetVip(1);
    player.SetDisk(5);
    player.SetDiamond(1000);
  });
  keep(2, record(5, 9));
  keep(4, record(7, 3));
  const page = await game.open(PageId.OVERSEA_PUBLISH);
  pass(1000);
  // Keeps just the requests for releases and rankings.
  const requests = () => game.sent.splice(0).filter(([name]) => /^(haiwai|get_rank)/.test(`${name}`));
  const { view_tab1, view_tab2 } = page.view;
  return { ...game, sync, page, keep, requests, view: view_tab1, queue: view_tab2 };
}

test('a record is sent abroad step by step, as far as the server has come, and the hand of its quest goes ahead', async () => {
  const { view, requests, tips, keep, tell, root, page } = await openOverseas();
  const hand = vi.spyOn(page, 'addGuideEffect');
  tell(({ player }) => player.SetZhuXianId(QUEST));
  expect(requests()).toEqual([31, 33, 32].map((type) => ['get_rank_info', type, 1, 500]));
  // R7 is shown although R5 comes first in the bag, because it has 3 hours left and not 9.
  expect([view.label_name.innerHTML, view.label_kfx.text]).toEqual(['R7', '发行库：2/9']);
  // Room, count and disks suffice here, so the missing market is the one thing left to complain
  // about.
  press(view.btn_fx);
  expect([requests(), tips]).toEqual([[], ['请选择一个发行市场！~']]);
  press(view.btn_change);
  // The second press sends nothing, since the refresh count has not moved yet.
  press(view.btn_change);
  expect(requests()).toEqual([['haiwaifx_start', 1, 4, 0]]);
  press(view.box_market2);
  press(view.btn_fx);
  expect(requests()).toEqual([['haiwaifx_start', 0, 4, 1]]);

  const chosen = record(7, 3, { market_id: 1 });
  keep(4, chosen, 4);
  expect([view.box_1.visible, view.box_2.visible, view.label_name1.text]).toEqual([false, true, 'A']);
  press(view.btn_2);
  expect(requests()).toEqual([['haiwaifx_select', 1]]);
  keep(4, { ...chosen, type: 1 }, 4);
  expect([view.box_2.visible, view.box_3.visible, view.btn_xf2.visible]).toEqual([false, true, false]);

  // Staff member 3 stands at index 2, where `getWorkerAttr` looks for him.
  tell(({ staff }) => staff.SetStaffId(SELLER - 1, SELLER));
  press(view.btn_xf1);
  await loaded();
  const picker = root.general.getPage(PageId.PVE_STAFF_EDIT)!;
  picker.view.list.mouseHandler!.runWith({ type: 'click' }, 0);
  press(picker.view.btn_use);
  press(view.btn_xf2);
  expect(requests()).toEqual([['haiwaifx_staff', SELLER]]);
  const steps = ['box_market1', 'btn_fx', 'btn_1', 'btn_xf1', 'btn_xf2'];
  // The set drops repeated hints; btn_1 is there although btn_2 was pressed, as `wanted` names the
  // ordinary release for that step.
  expect([...new Set(hand.mock.calls.flat())]).toEqual(steps.map((step) => `view_tab1,${step}`));
  keep(4, undefined);
  expect([view.box_1.visible, view.label_name.innerHTML, page.selectIdx]).toEqual([true, 'R5', 0]);
});

test('a ranking that comes late leaves the player where he is, and in a new week all begins anew', async () => {
  const { view, tell, requests } = await openOverseas();
  press(view.btn_left);
  press(view.box_market1);
  // Sales of 3 and 1 make 4 in all, so the player's 1 gives a share of 25%.
  const rank = [3, 1].map((val) => ({ guid: `robot${val}`, name: 'x', head: 'head_2', val }));
  const hear = (typ: number, data: string) =>
    app.network.disptchHanlder(Protocol.SMSG_GET_RANK_INFO_RESULT, { typ, data });
  hear(32, JSON.stringify({ rank, my_rank: 2, my_val: 1 }));
  // Type 12 is no market's ranking, so this text is dropped before it is parsed.
  hear(12, 'no JSON');
  expect([
    view.label_name.innerHTML,
    view.image_select1.visible,
    view.label_zy1.text,
    view.image_top1.visible,
  ]).toEqual(['R5', true, '市场占有：25%', true]);

  requests();
  tell(({ global }) => [0, 1].map((market) => global.SetHaiWaiFaXingQuFeng(market, 4 + market)));
  // Two genres change, yet the three rankings are asked for once.
  expect(requests()).toHaveLength(3);
  hear(32, JSON.stringify({ rank, my_rank: 0, my_val: 0 }));
  expect([view.label_name.innerHTML, view.label_zy1.text, view.image_marketStyle1.skin]).toEqual([
    'R5',
    '市场占有：0%',
    getMusicLabelSkin(5),
  ]);
});

test('a record whose time runs out makes room for the next one, with a word', async () => {
  const { view, sync, tips } = await openOverseas();
  press(view.box_market1);
  // This reaches the end of R7 to the second, which already counts as expired.
  sync.serverTimeBys += 3 * HOUR;
  pass(500);
  expect([view.label_name.innerHTML, view.label_kfx.text, view.image_select1.visible, tips]).toEqual([
    'R5',
    '发行库：1/9',
    false,
    ['《R7》已过发行期限~'],
  ]);
});

test('a release counts down, can be ended for diamonds, and is collected once', async () => {
  const { queue: view, page, sync, tell, requests } = await openOverseas();
  requests();
  page.setTab(1);
  pass(16);
  expect([view.image_empty.visible, view.box_info.visible, view.label_count.text]).toEqual([
    true,
    false,
    '发行队列0/3',
  ]);
  const release = {
    ...record(5, 0),
    market_id: 1,
    type: 0,
    staff_id: SELLER,
    end_time: NOW + HOUR,
    award: [19, 500],
  };
  const sell = (place: number, end_time: number) =>
    tell(({ player }) => player.SetHwFaXingRecordList(place, JSON.stringify({ ...release, end_time })));
  sell(2, NOW + HOUR);
  sell(3, NOW + HOUR / 2);
  pass(600);
  // The view shows an hour, so it is on place 2, although place 3 ends sooner.
  expect([view.label_time.text, view.label_ksCost.text, view.btn_lq.visible]).toEqual([
    '01:00:00',
    `${rushPrice(HOUR)}`,
    false,
  ]);
  press(view.btn_ks);
  // It is the last of the list now, but the player stays with it.
  sell(2, NOW);
  pass(600);
  expect([view.label_time.text, view.btn_ks.visible]).toEqual(['发行完成', false]);
  press(view.btn_lq);
  tell(({ player }) => player.SetHwFaXingRecordList(2, ''));
  // Now place 3 has ended too, so the view has a finished release again.
  sync.serverTimeBys += HOUR / 2;
  pass(600);
  expect([view.label_time.text, view.btn_ks.visible]).toEqual(['发行完成', false]);
  // The request from btn_ks ends in 2 and the one from btn_lq in 1.
  expect(requests()).toEqual([
    ['haiwaifx_end', 2, 2],
    ['haiwaifx_end', 2, 1],
  ]);
});
