/*
 * Drives GuideRun with small handmade guides, without a screen or a timer. Steps name only the
 * fields that matter to a test; the rest defaults to page 0 and no control. The tests report pages
 * that open or close, move the guide on or set its index by hand, and compare what comes back. The
 * order of calls within a test counts, because hear and next change the index from which later
 * calls start.
 */
import { expect, test } from 'vitest';
import type { GuideStep } from './GuideConfig';
import { GuideRun } from './GuideRun';

const [SHOP, TALK, POPUP] = [1, 2, 3];
const step = (rest: Partial<GuideStep>): GuideStep => ({ page_id: 0, btn: '', ...rest });

function run(...steps: GuideStep[]): GuideRun {
  const guide = new GuideRun();
  guide.begin(5, { steps, max_step: steps.length });
  return guide;
}

test('a page completes a step by opening or by closing, never by both', () => {
  // With open_check the closing of TALK means nothing, although the step names it as
  // close_page_id.
  const opens = run(step({ open_check: true, open_page_id: SHOP, close_page_id: TALK }));
  expect([opens.hear(SHOP, false), opens.hear(TALK, false), opens.hear(SHOP, true)]).toEqual([
    undefined,
    undefined,
    'complete',
  ]);
  // Without open_check the opening of SHOP is ignored. Closing the page in check_page does not
  // complete the step, but lets it go on.
  const closes = run(step({ open_page_id: SHOP, close_page_id: SHOP, check_page: POPUP }));
  expect([closes.hear(SHOP, true), closes.hear(POPUP, false), closes.hear(SHOP, false)]).toEqual([
    undefined,
    'goOn',
    'complete',
  ]);
});

test('a step that belongs to a quest does not end with its page', () => {
  const steps = run(
    step({ quest_id: 55, close_page_id: SHOP }),
    step({ quest_id: 55, open_check: true, open_page_id: SHOP }),
  );
  expect(steps.hear(SHOP, false)).toBeUndefined();
  steps.next();
  expect(steps.hear(SHOP, true)).toBe('complete');
});

test('whoever closes a page on the way chooses there anew', () => {
  const at = (page_id: number, rest: Partial<GuideStep> = {}) => step({ page_id, btn: 'btn', ...rest });
  // Steps 1 and 2 are plain taps on the page of step 3, so they are the choice that step 3
  // confirms. Closing that page goes back to 1 and stops there, since step 0 lies on another page.
  const guide = run(at(SHOP), at(TALK), at(TALK), at(TALK, { quest_id: 22, open_check: true }), at(TALK));
  guide.index = 3;
  guide.hear(SHOP, false);
  expect(guide.index).toBe(3);
  guide.hear(TALK, false);
  expect(guide.index).toBe(1);
  // The same if he comes back to it when he is further on.
  guide.index = 4;
  // Only step 3 is possible here, so it is taken itself; when all are, the search goes back to
  // where its choice begins, at 1.
  expect(guide.stepOn(TALK, false, ({ quest_id }) => !!quest_id)).toBe(3);
  expect(guide.stepOn(TALK, false, () => true)).toBe(1);
  // What has been done stays done.
  guide.hear(TALK, false);
  // Step 4 is a plain tap and confirms nothing, so closing its page moves nothing back.
  expect(guide.index).toBe(4);
});

test('a step ends with a tap only if it waits for nothing else', () => {
  const of = (rest: Partial<GuideStep>) => run(step({ page_id: SHOP, btn: 'btn_buy', ...rest })).wantsTap;
  expect([of({}), of({ done: () => false })]).toEqual([true, true]);
  expect([
    of({ quest_id: 7 }),
    of({ close_page_id: SHOP }),
    of({ open_check: true, open_page_id: TALK }),
  ]).toEqual([false, false, false]);
  expect(of({ page_id: 0 })).toBe(false);
});

test('a step is over as soon as there is nothing to do, whoever has seen to it', () => {
  let isBought = false;
  const guide = run(step({ page_id: SHOP, done: () => isBought }), step({}));
  expect(guide.isOver(false)).toBe(false);
  isBought = true;
  expect(guide.isOver(false)).toBe(true);
  guide.next();
  expect(guide.isOver(false)).toBe(false);
});

test('once the quest is done, however that came, its guide only leads out', () => {
  const out = step({ page_id: SHOP, btn: 'btn_close', close_page_id: SHOP });
  // No step has a quest_id, so the goal is the last step that does not lead out, which is 1. From
  // 0, next(true) jumps behind it to 2.
  const guide = run(step({ page_id: SHOP, btn: 'a' }), step({ page_id: SHOP, btn: 'b' }), out);
  expect([guide.isOver(false), guide.isOver(true)]).toEqual([false, true]);
  guide.next(true);
  expect([guide.step, guide.isOver(true)]).toEqual([out, false]);

  // Where a step says that it fulfils the quest the player sees more of what comes of it.
  const longer = run(step({ page_id: SHOP, quest_id: 7 }), step({ page_id: SHOP, btn: 'b' }), out);
  // The quest_id makes step 0 the goal, so the guide goes on at 1 and does not skip "b".
  longer.next(true);
  expect([longer.index, longer.isOver(true)]).toEqual([1, false]);
});

test('whoever has left the way goes on with what is possible where he is', () => {
  const at = (page_id: number, btn: string) => step({ page_id, btn });
  const close = step({ page_id: SHOP, btn: 'btn_close', close_page_id: SHOP });
  const guide = run(at(SHOP, 'a'), at(TALK, 'b'), at(SHOP, 'c'), at(POPUP, 'd'), at(SHOP, 'e'), close);
  const goesTo = (page: number, isDone = false, hidden = '') =>
    guide.stepOn(page, isDone, ({ btn }) => btn !== hidden);
  // From another page the nearest earlier step there comes first: 2 for SHOP, or 0 if "c" is
  // hidden.
  guide.index = 3;
  expect([goesTo(SHOP), goesTo(SHOP, false, 'c'), goesTo(TALK), goesTo(POPUP, false, 'd')]).toEqual([
    2, 0, 1, -1,
  ]);
  // On the page of his own step a later one comes first, so 4 wins over 0.
  guide.index = 2;
  expect(goesTo(SHOP, false, 'c')).toBe(4);
  // The goal is 4, so with the quest done only step 5 is left, and TALK has none.
  expect([goesTo(SHOP, true), goesTo(TALK, true)]).toEqual([5, -1]);
});

test('each completion goes one step on, and the guide keeps its id behind the last one', () => {
  const guide = run(step({ click_delay: 300 }), step({}));
  // The second step names no click_delay and gets the default of 50.
  expect([guide.next(), guide.next()]).toEqual([300, 50]);
  expect([guide.id, guide.index, guide.step, guide.isRunning]).toEqual([5, 2, undefined, true]);
  guide.end();
  expect([guide.id, guide.index, guide.isRunning]).toEqual([5, 0, false]);
});
