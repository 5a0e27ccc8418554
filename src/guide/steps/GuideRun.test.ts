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
  const opens = run(step({ open_check: true, open_page_id: SHOP, close_page_id: TALK }));
  expect([opens.hear(SHOP, false), opens.hear(TALK, false), opens.hear(SHOP, true)]).toEqual([
    undefined,
    undefined,
    'complete',
  ]);
  const closes = run(step({ open_page_id: SHOP, close_page_id: SHOP, check_page: POPUP }));
  expect([closes.hear(SHOP, true), closes.hear(POPUP, false), closes.hear(SHOP, false)]).toEqual([
    undefined,
    'goOn',
    'complete',
  ]);
});

test('the hand goes as soon as a result hides what it points at, and comes back after it', () => {
  const leaves = run(step({ page_id: SHOP, btn: 'btn_close', close_page_id: SHOP, check_page: POPUP }));
  expect([leaves.hear(TALK, true), leaves.hear(POPUP, true), leaves.hear(POPUP, false)]).toEqual([
    undefined,
    'wait',
    'goOn',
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
  // Its hand must not stay where the page was.
  expect(run(step({ page_id: SHOP, quest_id: 55, close_page_id: SHOP })).hear(SHOP, false)).toBe('wait');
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
  const guide = run(step({ page_id: SHOP, done: () => isBought }), step({ quest_id: 7 }), step({}));
  expect([guide.isOver(true), guide.isOver(false)]).toEqual([false, false]);
  isBought = true;
  expect(guide.isOver(false)).toBe(true);
  guide.next();
  expect([guide.isOver(false), guide.isOver(true)]).toEqual([false, true]);
  guide.next();
  expect(guide.isOver(true)).toBe(false);
});

test('whoever has left the way goes on where he is: back to it, and out once the quest is done', () => {
  const at = (page_id: number, btn = 'btn') => step({ page_id, btn });
  const guide = run(at(SHOP), at(TALK), at(SHOP), at(POPUP), at(POPUP, ''), at(SHOP, 'btn_close'));
  guide.index = 3;
  expect([guide.stepOn(SHOP, false), guide.stepOn(TALK, false), guide.stepOn(POPUP, false)]).toEqual([
    2, 1, -1,
  ]);
  expect([guide.stepOn(SHOP, true), guide.stepOn(TALK, true), guide.stepOn(POPUP, true)]).toEqual([
    5, -1, -1,
  ]);
});

test('each completion goes one step on, and the guide keeps its id behind the last one', () => {
  const guide = run(step({ click_delay: 300 }), step({}));
  expect([guide.next(), guide.next()]).toEqual([300, 50]);
  expect([guide.id, guide.index, guide.step, guide.isRunning]).toEqual([5, 2, undefined, true]);
  guide.end();
  expect([guide.id, guide.index, guide.isRunning]).toEqual([5, 0, false]);
});

test('a result that comes late leads on, though the guide has gone back by then', () => {
  const guide = run(
    step({ page_id: SHOP, btn: 'btn_go', open_check: true, open_page_id: TALK }),
    step({ page_id: POPUP, close_page_id: POPUP }),
    step({ page_id: SHOP, btn: 'btn_close' }),
  );
  guide.next();
  guide.awaited = guide.index;
  guide.index = guide.stepOn(SHOP, false);
  expect([guide.hear(POPUP, true, true), guide.hear(POPUP, false)]).toEqual(['wait', 'complete']);
  guide.next();
  expect(guide.step?.btn).toBe('btn_close');
});
