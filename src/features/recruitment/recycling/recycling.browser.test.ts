/*
 * Plays through the recycling window, its shop and its reset tab in a browser, against a local
 * server whose data the tests write directly. Each test fills that server through the small
 * helpers, opens the page with openWindow, then presses buttons and compares the messages sent,
 * the tips and the questions with what is expected. Time moves by explicit calls to pass, so the
 * order of presses, waits and server changes is part of what is tested. Expected fees and refunds
 * are mostly worked out with the functions in refunds, so they follow the tables.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { Server } from '../../../testing/connect';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { pages } from '../pages';
import { RecycleMgr } from './RecycleMgr';
import { equipmentExchange, partsExchange, resetFee } from './refunds';

const [RECYCLE, SHOP, RESET] = [0, 1, 2];
const [SR_ARTIST, FAMOUS, SIMPLE] = [9, 15, 4];
/**
 * The item id of an artist's contract parts, the same key that partsHeld uses.
 */
const part = (artist: number) => TemplateStore.getArtistTempById(artist)!.contract;

/**
 * Ids start at 1 and the server's places at 0, hence artist - 1. An empty `spent` means nothing
 * was invested, which keeps the artist out of the reset list.
 */
const own = ({ stars }: Server, artist: number, parts = 0, spent = '') => {
  stars.SetStarId(artist - 1, artist);
  stars.SetStarLv(artist - 1, 5);
  stars.SetStarSuiPian(artist - 1, parts);
  stars.SetStarSubItem(artist - 1, spent);
};
/**
 * Study level and star level stay at 1, so `lv` alone decides whether the tutor has anything to
 * reset. An `artist` of 0 means he supports nobody.
 */
const engage = ({ tutors }: Server, tutor: number, lv: number, artist = 0) => {
  tutors.SetTutorId(tutor - 1, tutor);
  tutors.SetTutorLv(tutor - 1, lv);
  tutors.SetTutorStudyLevel(tutor - 1, 1);
  tutors.SetTutorStarLv(tutor - 1, 1);
  tutors.SetTutorSupportStarId(tutor - 1, artist);
};
const hire = ({ staff }: Server, member: number, lv = 1, job = 0) => {
  staff.SetStaffId(member - 1, member);
  staff.SetStaffLevel(member - 1, lv);
  staff.SetStaffStar(member - 1, 1);
  staff.SetStaffJobs(member - 1, job);
};
/**
 * Unlike the other helpers, this one takes the place itself: `record` is where the piece lies and
 * `id` is which piece it is. Messages to the server name the record.
 */
const addPiece = ({ equips }: Server, record: number, id: number, lv = 1, artist = 0) => {
  equips.SetStarEquipId(record, id);
  equips.SetStarEquipLv(record, lv);
  equips.SetOwnerId(record, artist);
};

async function openWindow(set: (server: Server) => void, tab = RECYCLE, subTab?: number) {
  const game = await openFeature(pages, { recycleMgr: new RecycleMgr() });
  const alerts: { text: string; confirm?: (() => void) | null }[] = [];
  // The question is only written down, so nothing is confirmed until a test calls `confirm`
  // itself.
  vi.spyOn(game.root, 'alert').mockImplementation((text, confirm) => void alerts.push({ text, confirm }));
  vi.spyOn(game.root, 'gotoRechage').mockReturnValue();
  const rewards = vi.spyOn(game.root.topUnder, 'showReward').mockReturnValue();
  game.tell((server) => {
    // Comes before `set`, so a test can still replace the diamonds with an amount of its own.
    server.player.SetDiamond(1000);
    set(server);
  });
  const page = await game.open(PageId.RECYCLE_MAIN_PAGE, (opened) => opened.setData(tab, subTab));
  pass(500, 50);
  const { view } = page;
  // Empties the list of sent messages as it reads, so each call returns just what was sent since
  // the last one. An expected empty list therefore speaks of the latest steps alone.
  const asked = () => game.sent.splice(0).filter(([name]) => name !== 'cost_push_gift');
  const slots = () =>
    [0, 1, 2, 3, 4].map((i) => view[`view_cell_${i}`]).filter(({ box_item }) => box_item.visible);
  return { ...game, page, view, alerts, rewards, asked, slots };
}

test('dots show what is cheap and idle, once the company has enough of its kind', async () => {
  const { tell, view } = await openWindow((server) => {
    for (let artist = 2; artist < 10; artist++) own(server, artist, 0, '{"2":100}');
    for (let tutor = 1; tutor < 7; tutor++) engage(server, tutor, 1, 0);
    // Replaces the first tutor from the loop: he is at level 3 but supports an artist, so he is
    // not idle and his dot stays off.
    engage(server, 1, 3, SIMPLE);
    for (let member = 1; member < 10; member++) hire(server, member);
    addPiece(server, 1, 1);
  });
  const { recycleMgr } = app;
  const dots = () => [
    recycleMgr.checkStarReset(),
    recycleMgr.checkTutorReset(),
    recycleMgr.checkStaffReset(),
    recycleMgr.checkEquipRecycle(),
  ];
  expect([dots(), view.image_1.visible]).toEqual([[false, false, false, false], false]);
  // A ninth artist joins the eight, the tutor is set free and the piece rises to level 2, which
  // lights three dots. The staff member reaches level 2 but has job 3, so his dot has to wait
  // until the job is 0.
  tell((server) => {
    own(server, 10);
    engage(server, 1, 3, 0);
    hire(server, 1, 2, 3);
    addPiece(server, 1, 1, 2);
  });
  expect([dots(), view.image_1.visible, view.image_equip_red.visible]).toEqual([
    [true, true, false, true],
    true,
    true,
  ]);
  tell((server) => hire(server, 1, 2, 0));
  expect(dots()[2]).toBe(true);
});

test('the hand of the quest leads to what there is to give away, and nowhere behind other tabs', async () => {
  const quest = TemplateStore.data.tb_task.find((row) => row?.type === QuestType.RECYCLING)!;
  const { page, view, tell } = await openWindow(({ player }) => player.SetZhuXianId(quest.id));
  // The spies start after the page is open, so whatever the hand did during opening is not
  // counted.
  const pointed = vi.spyOn(page, 'addGuideEffect');
  const cleared = vi.spyOn(page, 'clearGuideEffect');
  view.tab_recycle.selectedIndex = 1;
  tell((server) => addPiece(server, 0, 1));
  view.tab_recycle.selectedIndex = 0;
  view.tab_recycle.selectedIndex = 1;
  expect(pointed.mock.calls.flat()).toEqual(['btn_tab,2', 'tab_recycle,1', 'btn_oneKey']);
  cleared.mockClear();
  view.btn_tab.selectedIndex = RESET;
  // Still three calls, so the reset tab added no hand, while the one shown before was cleared.
  expect([pointed.mock.calls.length, cleared.mock.calls.length > 0]).toEqual([3, true]);
});

test('contracts are given away once, at what the page has shown', async () => {
  const { view, tell, asked, answer, rewards, tips, slots, alerts } = await openWindow((server) => {
    own(server, SR_ARTIST, 12);
    own(server, SIMPLE, 5);
  });
  press(view.btn_oneKey);
  // A double tap gives nothing away.
  press(view.btn_receive);
  pass(700, 50);
  // The simple artist's parts come first because the slots list the simplest ones first.
  const { fee } = partsExchange([part(SIMPLE), 5, part(SR_ARTIST), 12]);
  expect([slots().map(({ txt_num }) => txt_num.text), view.txt_recycle_cost.text]).toEqual([
    ['5', '12'],
    `${fee}`,
  ]);
  // Somebody uses some of them meanwhile.
  tell((server) => own(server, SR_ARTIST, 7));
  expect(slots().map(({ txt_num }) => txt_num.text)).toEqual(['5', '7']);
  for (let i = 0; i < 3; i++) press(view.btn_receive);
  // Three presses make one message, and it carries 7, the count now on show, not the 12 that was
  // there at first. The early tap would show up here too, as the messages had not been read
  // before.
  expect([asked(), alerts]).toEqual([
    [['star_recycle', JSON.stringify([part(SIMPLE), 5, part(SR_ARTIST), 7])]],
    [],
  ]);
  // The rewards on show are the ones the server answers with, not the page's own estimate.
  answer('OPRATE_RECYCLE_STAR_RECYCLE_SUCCESS', [8, 10]);
  expect([rewards.mock.lastCall![0], slots(), tips, view.btn_oneKey.visible]).toEqual([
    [8, 10],
    [],
    ['回收成功'],
    true,
  ]);
});

test('precious things go only after a question, and not if they were put on meanwhile', async () => {
  const GREAT = 5;
  const { view, tell, asked, alerts, slots } = await openWindow((server) => {
    // Record 3 holds a piece of quality 6, above the PRECIOUS limit of 5, so it calls for a
    // question. Record 7 holds one of quality 2 at level 4.
    addPiece(server, 3, GREAT);
    addPiece(server, 7, 1, 4);
    server.equips.SetEquipSubItem(7, '{"105":9}');
  });
  view.tab_recycle.selectedIndex = 1;
  press(view.btn_oneKey);
  pass(700, 50);
  const { rewards } = equipmentExchange([
    { quality: 2, spent: '{"105":9}' },
    { quality: 6, spent: '' },
  ]);
  // The fee is 10 for both pieces together, as equipmentExchange charges once per exchange.
  // Rewards are [item, count …], so rewards[1] is the first count.
  expect([view.txt_recycle_cost.text, slots().length, view.view_item_0.label_count.text]).toEqual([
    '10',
    2,
    `${rewards[1]}`,
  ]);
  press(view.btn_receive);
  expect([asked(), alerts.length]).toEqual([[], 1]);
  tell((server) => addPiece(server, 3, GREAT, 1, SIMPLE));
  // The piece was put on while the question stood open. Confirming must send nothing, and its slot
  // is gone.
  alerts[0].confirm!();
  expect([asked(), slots().length]).toEqual([[], 1]);
  // What remains is not precious, so it goes at once without a second question.
  press(view.btn_receive);
  expect(asked()).toEqual([['equip_recycle', '[7]']]);
});

test('five kinds of contracts at most, none beyond what there is', async () => {
  const artists = [3, 4, 5, 6, 7, 8];
  const { open, tips, page, slots } = await openWindow((server) => {
    for (const artist of artists) own(server, artist, 10);
  });
  // Asks for 99 of a part of which there are 10; the chooser has to cut that down to 10.
  const chooser = await open(PageId.RECYCLE_CHOSE_PAGE, (opened) => opened.setData([part(3), 99]));
  pass(300, 50);
  const { list, btn_sure, txt_tip } = chooser.view;
  const cells = () => list.array.map((_: unknown, i: number) => list.getCell(i)?.view).filter(Boolean);
  const counts = () => list.array.map(({ num }: { num: number }) => num);
  expect(Math.max(...counts())).toBe(10);
  // Tries to set all six kinds to 4. One is refused with a tip, so five hold 4, wherever the kind
  // chosen beforehand stands in the list.
  for (const choice of list.array) choice.change(choice, 4);
  expect([counts().filter((num: number) => num === 4).length, tips]).toEqual([
    5,
    ['一次只能回收5种不同类型的资料~'],
  ]);
  const [first] = cells();
  // Too large a number falls back to the 10 that are held, and text that is no number leaves the
  // last valid count in place.
  first.txt_input.text = '250';
  first.txt_input.fire('blur');
  expect([first.txt_input.text, txt_tip.text]).toEqual(['10', '一次只能回收5种不同的资料（5/5)']);
  first.txt_input.text = 'abc';
  first.txt_input.fire('blur');
  expect(first.txt_input.text).toBe('10');
  press(btn_sure);
  expect([page.isOpened, slots().length]).toEqual([true, 5]);
});

test('the contract shop buys by place, and tells when new offers come', async () => {
  const offers = [0, 1, 0, 0, 0].map((state, i) => ({ id: 100 + i, count: 2, price: 30, state }));
  // In seconds, half a minute before the full hour by local time. The clock is frozen there so
  // that the countdown text is predictable.
  const noon = new Date(2026, 4, 5, 10, 59, 30).getTime() / 1000;
  const { view, tell, asked, tips } = await openWindow(({ player }) => {
    player.SetHeTongMoney(100);
    player.SetHeTongShop(JSON.stringify(offers));
    vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(noon);
  }, SHOP);
  expect([view.list_shop.array.map((row: unknown[]) => row.length), view.txt_refresh_timer.text]).toEqual([
    [3, 2],
    '下次刷新时间：29秒',
  ]);
  const cells = view.list_shop.getCell(0).view;
  // One of these two offers has state 1 and is sold out: it gives a tip and sends nothing, while
  // the other sends a single purchase.
  press(cells.view2.btn_buy);
  press(cells.view1.btn_buy);
  expect([asked(), tips]).toEqual([[['hetong_shop', 1, 2]], ['商品已售罄~']]);
  vi.spyOn(console, 'error').mockReturnValue();
  // Text that cannot be parsed must not empty the shop: the two rows stay. The console is silenced
  // beforehand.
  tell(({ player }) => player.SetHeTongShop('{oops'));
  expect(view.list_shop.array.length).toBe(2);
  // The second press comes at once and must not ask for another refresh.
  for (let i = 0; i < 2; i++) press(view.btn_refresh);
  expect(asked()).toEqual([['hetong_shop', 0, 0]]);
});

test('an artist begins anew for what his quality costs; a late preview of a tutor changes nothing', async () => {
  const { view, asked, answer, tips, rewards, tell } = await openWindow((server) => {
    own(server, FAMOUS, 0, '{"2":500,"100":3}');
    own(server, SIMPLE);
    engage(server, 3, 4);
  }, RESET);
  press(view.btn_star_trans);
  pass(400, 50);
  // Just one of the two artists is listed, since nothing was ever spent on the other.
  expect(view.list_trans_star.array.length).toBe(1);
  view.list_trans_star.array[0].choose(view.list_trans_star.array[0].person);
  const counts = () =>
    [0, 1, 2, 3].map((i) => view[`view_star_trans_cost_${i}`]).filter(({ visible }) => visible).length;
  expect([counts(), view.label_price.text]).toEqual([2, `${resetFee(5)}`]);
  // An answer about a tutor while an artist is on show. Its single pair would leave one visible
  // refund cell, so a count of 2 proves it was ignored.
  answer('OPRATE_RECYCLE_TUTOR_RECYCLE', [180, 5]);
  expect(counts()).toBe(2);
  for (let i = 0; i < 2; i++) press(view.btn_reset);
  expect(asked()).toEqual([['star_transter', FAMOUS, FAMOUS]]);
  tell((server) => own(server, FAMOUS));
  answer('OPRATE_RECYCLE_STAR_TRANSTER_SUCCESS', [2, 500, 100, 3]);
  expect([tips, rewards.mock.lastCall![0], view.box_trans_star_tip.visible]).toEqual([
    ['明星重置成功'],
    [2, 500, 100, 3],
    true,
  ]);
  // After the reset nobody stands on the stage, so the button has nobody to send.
  press(view.btn_reset);
  expect(asked()).toEqual([]);
});

test('an artist can be chosen when the answer about the one before comes while the list is open', async () => {
  const { view, asked, answer } = await openWindow((server) => {
    own(server, FAMOUS, 0, '{"2":500}');
    own(server, SIMPLE, 0, '{"2":500}');
  }, RESET);
  // Takes the first candidate, resets him and returns the id that was sent, or undefined if no
  // message went out.
  const choose = () => {
    const [{ person, choose }] = view.list_trans_star.array;
    choose(person);
    pass(400, 50);
    press(view.btn_reset);
    return asked()[0]?.[1];
  };
  press(view.btn_star_trans);
  const first = choose();
  press(view.btn_star_trans);
  answer('OPRATE_RECYCLE_STAR_TRANSTER_SUCCESS', [2, 500]);
  // The set makes the order of the two irrelevant, yet fails if the same artist is sent twice or
  // no message goes out.
  expect(new Set([first, choose()])).toEqual(new Set([FAMOUS, SIMPLE]));
});

test('the candidates come back to their place, however quickly the player opens and closes them', async () => {
  const { view } = await openWindow(() => {}, RESET);
  const { box_trans_star_sel: sheet, box_showing_sel_touch: around, btn_star_trans } = view;
  // Read before the first opening. The 100 ms round may cut a movement short, and a sheet that
  // took its halfway place for its home would end up elsewhere.
  const rest = sheet.y;
  for (const ms of [300, 100, 300]) {
    press(btn_star_trans);
    pass(ms, 50);
    press(around);
    pass(ms, 50);
  }
  expect([sheet.y, sheet.visible]).toEqual([rest, false]);
});

test('whoever comes from a tutor finds tutors, and the staff leaves only after a question', async () => {
  const { view, asked, alerts, tell, tips, answer } = await openWindow(
    (server) => {
      engage(server, 3, 4);
      hire(server, 9, 3);
      hire(server, 10);
    },
    RESET,
    1,
  );
  pass(200, 50);
  expect([view.tab_trans.selectedIndex, view.btn_star_trans.label]).toEqual([1, '选择导师']);
  view.btn_tab.selectedIndex = SHOP;
  pass(100, 50);
  // Coming back from the shop must keep the tutor tab instead of falling back to artists.
  view.btn_tab.selectedIndex = RESET;
  pass(200, 50);
  expect(view.tab_trans.selectedIndex).toBe(1);
  press(view.btn_star_trans);
  view.list_trans_tutor.array[0].choose(view.list_trans_tutor.array[0].person);
  // termsOf has no refund for a tutor, so choosing him asks the server for a preview; the refund
  // cell appears once the answer is in.
  expect(asked()).toEqual([['tutor_recycle', 3, 0]]);
  answer('OPRATE_RECYCLE_TUTOR_RECYCLE', [180, 5]);
  expect(view.view_star_trans_cost_0.visible).toBe(true);
  view.tab_trans.selectedIndex = 2;
  press(view.btn_reset);
  // Reading the tips with splice empties them, so the later check for no tips covers the staff
  // steps alone.
  expect(tips.splice(0)).toEqual(['请先添加员工']);
  press(view.btn_star_trans);
  view.list_trans_staff.array[0].choose(view.list_trans_staff.array[0].person);
  // Any change of somebody else says nothing about this.
  tell((server) => hire(server, 10, 2));
  press(view.btn_reset);
  expect([asked(), tips, alerts[0].text]).toEqual([[], [], expect.stringContaining('确定要解雇')]);
  alerts[0].confirm!();
  expect(asked()).toEqual([['staff_dismissal', 9]]);
  // Place 8 is staff member 9. Here the success tip follows from the changed staff data, without
  // an answer to the message.
  tell(({ staff }) => staff.SetStaffFlag(8, 0, true));
  expect(tips).toEqual(['员工重置成功']);
  await loaded();
});
