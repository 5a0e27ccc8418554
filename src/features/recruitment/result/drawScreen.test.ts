/*
 * Checks the rules of drawScreen without a page or real timers, by handing react its events
 * together with a made-up clock. finish plays a draw to its end as a patient player would; the
 * plain run compares its effects, and the search uses it to show that a draw can still end from
 * each state it has found.
 */
import { expect, test } from 'vitest';
import { begin, type Card, type DrawEvent, type DrawScreen, type Effect, react } from './drawScreen';

const taps = (['hall', 'reveal', 'cells', 'skip'] as const).map((on): DrawEvent => ({ type: 'tap', on }));
/**
 * Matched with includes, so 'artist|item' accepts either face, while 'hidden' fails for every
 * kind.
 */
const lasting: Record<Card, string> = { new: 'artist', owned: 'item', part: 'artist|item', item: 'item' };

/** Plays on by itself: the clock runs, animations end, and whoever is new is greeted. */
function finish(state: DrawScreen, now: number): { state: DrawScreen; effects: Effect[] } {
  const all: Effect[] = [];
  const go = (event: DrawEvent) => {
    const [next, effects] = react(state, event, now);
    state = next;
    all.push(...effects);
    // Each flip is answered at once with its flipped event, which puts a convert right behind its
    // flip in the list.
    for (const effect of effects) if (effect.do === 'flip') go({ type: 'flipped', card: effect.card });
  };
  // The bound of 200 steps makes rules that never reach the end fail a test instead of hanging it.
  for (let i = 0; state.stage !== 'end' && i < 200; i++) {
    now = state.alarm?.at ?? now;
    go({ type: 'time' });
    if (state.stage === 'ticket') go({ type: 'tap', on: 'hall' });
    else if (!state.alarm) go({ type: 'tap', on: 'reveal' });
  }
  return { state, effects: all };
}

test('a draw goes from the ticket over each reveal to its cells', () => {
  const { state, effects } = finish(begin(['item', 'new', 'owned'], true, 0), 0);
  expect(effects.map((effect) => ('card' in effect ? `${effect.do} ${effect.card}` : effect.do))).toEqual([
    'wait',
    'tear',
    'flip 0',
    'pose 1',
    'reveal 1',
    'flip 1',
    'pose 2',
    'reveal 2',
    'flip 2',
    'convert 2',
    'end',
  ]);
  expect(state.faces).toEqual(['item', 'artist', 'item']);
});

test('somebody new waits for the player, all others go on by themselves', () => {
  const at = (card: Card) => {
    let state = begin([card], true, 0);
    for (const [event, now] of [
      [{ type: 'time' }, 1500],
      [{ type: 'tap', on: 'hall' }, 1500],
      [{ type: 'time' }, 2500],
      [{ type: 'time' }, 7000],
    ] as [DrawEvent, number][])
      [state] = react(state, event, now);
    // The entrance ends at 1500, the tearing at 2500 and the pose at 7000. No card follows the
    // only one, so canSkip has become false.
    expect([state.stage, state.canSkip]).toEqual(['reveal', false]);
    return react(state, { type: 'time' }, 60_000)[0].stage;
  };
  // Somebody new has no alarm and is still there at 60 000; for the other two a flip was due at 10
  // 000.
  expect([at('new'), at('owned'), at('part')]).toEqual(['reveal', 'turning', 'turning']);
});

test.each<[string, Card[]]>([
  ['artists and things', ['new', 'item', 'owned', 'part']],
  ['only things', ['item', 'part', 'item']],
  ['nothing', []],
])('whatever the player taps and when, the draw ends with every cell shown: %s', (_, cards) => {
  /** States that differ only in their time are the same. */
  const keyOf = ({ alarm, ...rest }: DrawScreen, now: number) =>
    JSON.stringify([rest, alarm && [alarm.at - now, alarm.step]]);
  const seen = new Set<string>();
  const open: [DrawScreen, number, number[]][] = [[begin(cards, true, 0), 0, []]];
  while (open.length) {
    const [state, now, revealed] = open.pop()!;
    // Alarm times count from now, so the same situation at a later time isn't searched again and
    // the search comes to an end. The revealed cards belong to the key because another way to the
    // same state may have shown others.
    const key = keyOf(state, now) + revealed;
    if (seen.has(key)) continue;
    seen.add(key);
    const events: [DrawEvent, number][] = [
      ...taps.map((tap): [DrawEvent, number] => [tap, now]),
      [{ type: 'time' }, state.alarm?.at ?? now],
      ...cards.flatMap((__, card): [DrawEvent, number][] => [
        [{ type: 'flipped', card }, now],
        [{ type: 'shone', card }, now],
      ]),
    ];
    for (const [event, time] of events) {
      const [next, effects] = react(state, event, time);
      // An empty arrayContaining would match any list, so the check below looks for -1, which is
      // no card index, when nothing was revealed.
      const shown = effects.flatMap((effect) => (effect.do === 'reveal' ? [effect.card] : []));
      // Nobody comes twice, and a draw ends once.
      expect(revealed).not.toEqual(expect.arrayContaining(shown.length ? shown : [-1]));
      if (state.stage === 'end') expect(effects.some((effect) => effect.do === 'end')).toBe(false);
      open.push([next, time, [...revealed, ...shown]]);
    }
    const { state: last } = finish(state, now);
    expect(last.stage).toBe('end');
    const calm = react(last, { type: 'tap', on: 'cells' }, now)[0];
    expect(calm.faces.every((face, i) => lasting[cards[i]].includes(face))).toBe(true);
  }
  // A search that hardly left its start could pass the checks above, so a minimum number of states
  // is asked for.
  expect(seen.size).toBeGreaterThan(cards.length);
});
