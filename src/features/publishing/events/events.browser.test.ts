/*
 * Follows the events of a release through their pages, with answers given by the test and time
 * moved on by pass. openEvents prepares the game and its staff and returns helpers for looking up
 * pages and reading the requests. The tests cover the choice between two ideas, a missing staff, a
 * missing answer, releases without ideas, and a company that skips the choice.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { stage } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const { FAXING_MAIN, MARKET_GC, MARKET_SUGGEST, MARKET_ZX, MARKET_RESULT } = PageId;
const [RISKY, SAFE] = [1, 2];
/**
 * Items and their counts in turn: 5 of item 1, 5 of item 2, and so on.
 */
const REWARD = [1, 5, 2, 5, 19, 5, 27, 5];

/** The first and the second of the staff, of whom the second can do more. */
async function openEvents(staff = 2) {
  const game = await openFeature(pages);
  // A small stage with a matching scale: 90 by 160 at one eighth still gives the pages 720 by 1280
  // units.
  stage.setSize(90, 160);
  game.root.scaleBoth(1 / 8);
  // Keeps the icons from really flying, and records which reward was handed over.
  const flying = vi.spyOn(game.root.topUnder, 'flyIcon').mockReturnValue();
  game.tell(({ staff: data }) => {
    for (let i = 0; i < staff; i++) data.SetStaffId(i, i + 1);
  });
  // Makes the ability equal to the index, so the last of the staff is the most able, whatever the
  // templates say.
  vi.spyOn(app.staffMgr, 'getStaffAbilityByIndex').mockImplementation(
    (staff) => (staff as { index: number }).index,
  );
  const page = <Id extends number>(id: Id) => game.root.general.getPage(id);
  // Empties the list of requests as it reads it, so each call returns just what was sent since the
  // one before.
  const chosen = () => game.sent.splice(0).filter(([name]) => name === 'faxing_event');
  const ideas = (...events: number[]) => ({ index: 3, events: events.map((id) => ({ id })) });
  return { ...game, flying, page, chosen, ideas };
}

test('two of the staff have ideas after a release; the one that is taken is carried out and told of', async () => {
  const { open, answer, page, chosen, ideas, flying } = await openEvents();
  const [first, second] = [1, 2].map((id) => TemplateStore.getStaffTempById(id)!);
  await open(FAXING_MAIN);
  answer('OPRATE_FAXING_START', ideas(RISKY, SAFE));
  await loaded();
  expect(page(MARKET_GC)).toBeDefined();
  // A little more than the one second for which MARKET_GC stays open.
  pass(1100);
  await loaded();
  expect(page(MARKET_GC)).toBeUndefined();
  const { view } = page(MARKET_SUGGEST)!;
  expect([0, 1].map((i) => [view[`view_${i}`].txt_staff.text, view[`view_${i}`].txt_type.text])).toEqual([
    [first.name, '可能获得'],
    [second.name, '必定获得'],
  ]);
  press(view.view_1.btn_sure);
  // The second press comes while the first choice is still waiting and must send nothing, hence
  // the single request for idea 2 of release 3.
  press(view.view_0.btn_sure);
  await loaded();
  expect([chosen(), page(MARKET_ZX) !== undefined]).toEqual([[['faxing_event', 3, 2]], true]);
  answer('OPRATE_FAXING_EVENT', { flag: true, reward: REWARD });
  // Passes the two seconds between the answer and its result, in which the page of the work ends
  // as well.
  pass(2100);
  await loaded();
  expect([MARKET_ZX, MARKET_SUGGEST].map(page)).toEqual([undefined, undefined]);
  const result = page(MARKET_RESULT)!;
  expect([result.view.txt_desc.text, result.view.box_fail.visible]).toEqual([
    `采用${second.name}的意见获得巨大成功,是时候庆功了!`,
    false,
  ]);
  result.close();
  expect(flying).toHaveBeenCalledWith(REWARD);
});

test('without staff the guard has the only idea, and without an answer the player is free again', async () => {
  const { open, page, chosen, ideas, answer } = await openEvents(0);
  await open(MARKET_SUGGEST, (opened) => opened.setData(ideas(SAFE)));
  const { view } = page(MARKET_SUGGEST)!;
  expect([view.view_0.txt_staff.text, view.view_1.visible, view.view_0.x]).toEqual(['保安', false, 193]);
  press(view.view_0.btn_sure);
  expect(view.btn_close.visible).toBe(false);
  // Just beyond the five seconds after which the player may leave or choose again.
  pass(5100);
  expect(view.btn_close.visible).toBe(true);
  press(view.view_0.btn_sure);
  // Both presses count here, because the first choice was given up before the second was made.
  expect(chosen()).toHaveLength(2);
  answer('OPRATE_FAXING_EVENT', { flag: false, reward: REWARD });
  pass(2100);
  await loaded();
  expect(page(MARKET_RESULT)!.view.txt_desc.text).toBe('执行很顺利呢，下次继续哦~');
});

test('a page without any idea is gone at once', async () => {
  const { open, page, ideas } = await openEvents();
  // Three ways to have no idea: no list, an empty list, and a list whose first event is unknown,
  // which also cuts off the known one after it.
  for (const release of [{ index: 1 }, ideas(), ideas(999, 1)]) {
    await open(MARKET_SUGGEST, (opened) => opened.setData(release as any));
    pass(50);
    expect(page(MARKET_SUGGEST)).toBeUndefined();
  }
});

test('a large company takes an idea by itself and hears of the result', async () => {
  const { open, answer, page, chosen, ideas, tell } = await openEvents();
  // Raises the player's value to the threshold in the templates, from which the choice is made
  // without asking.
  tell(({ player }) => player.SetJieQu(TemplateStore.getOpen_configTempById(1)!.open_ksfx));
  await open(FAXING_MAIN);
  answer('OPRATE_FAXING_START', ideas(RISKY));
  expect([chosen(), page(MARKET_GC)]).toEqual([[['faxing_event', 3, 1]], undefined]);
  answer('OPRATE_FAXING_EVENT', { reward: REWARD });
  await loaded();
  // The name is that of the second of the staff, although the idea is the risky one, for which the
  // page of suggestions would name the first.
  const { name } = TemplateStore.getStaffTempById(2)!;
  expect(page(MARKET_RESULT)!.view.txt_desc.text).toBe(`宣发过程中采用${name}的意见获得巨大成功！`);
});
