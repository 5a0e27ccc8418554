/*
 * Sends odd values in the fields of each message that the server answers, apart from those of a
 * session. After each message it checks that no currency has left its range, and at the end that
 * the server has logged no error.
 */
import { expect, vi } from 'vitest';
import { layouts, type MessageName } from '../../src/net/protocol/codec';
import { currencies } from '../../src/objects/player/currencies';
import { countOf } from '../game/goods';
import { answered } from '../game/on';
import type { TestClient } from '../game/TestClient';

/** They begin or end a session. */
const sessions: readonly MessageName[] = ['get_session', 'forced_into', 'create_char', 'login', 'logout'];
const numbers = [0, 1, 2, 7, 255, 65_535, 2 ** 31, 2 ** 32 - 1];
const texts = ['', '-1', 'null', '[]', '[0,-1,1e99]', '{"id":-5}', '__proto__'];
const LARGEST_FORTUNE = 1e9;

const fortune = ({ company }: TestClient) =>
  Object.keys(currencies).map((item) => countOf(company, Number(item)));

/** Asks the server for everything, with numbers and texts that no client sends: none may do harm. */
export async function pester(player: TestClient): Promise<void> {
  // The message being tried, so that an error in the log can be told with its name.
  let asked = '';
  const reports: string[] = [];
  vi.spyOn(console, 'error').mockImplementation((...texts) => {
    reports.push([asked, ...texts].join(' '));
  });
  for (const name of answered().filter((one) => !sessions.includes(one))) {
    asked = name;
    const { fields = [] } = layouts.find((layout) => layout.name === name)!;
    const hasText = fields.some(({ type }) => type === 's');
    // Each number in each field, next to itself and next to others.
    for (const text of hasText ? texts : [''])
      for (let step = 0; step < (hasText ? 2 : 3); step++)
        for (let first = 0; first < numbers.length; first++) {
          // Step 0 gives all number fields the same value, the others shift it from field to
          // field. With `first` 6 and step 1, three fields get 2 ** 31, 2 ** 32 - 1 and 0.
          const values = fields.map(({ type }, i) =>
            type === 's' ? text : numbers[(first + step * i) % numbers.length],
          );
          player.call(name, ...(values as unknown as []));
        }
    await player.ask('ping_pong');
    // Written as a negation so that NaN, which fails both comparisons, counts as bad too.
    const bad = fortune(player).filter((count) => !(count >= 0 && count < LARGEST_FORTUNE));
    expect([name, bad]).toEqual([name, []]);
  }
  expect(reports).toEqual([]);
}
