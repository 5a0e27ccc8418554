import { expect, test, vi } from 'vitest';
import { built, grown, ids, leftovers, root, visitPages } from '../../testing/visitPages';
import { PageBase } from '../page/PageBase';
import { PageClass } from '../registry/PageClass';

visitPages(0, 4);

test('an ID without a page leaves one line in the log and blocks nothing', () => {
  const missing = ids.filter(({ id }) => !PageClass.getPageClass(id));
  const before = leftovers();
  const lines = vi.mocked(console.log).mockClear();
  // On a layer without gates: a closed one answers with its own tip.
  for (const { id } of missing) expect(root.top.open(id)).toBeUndefined();
  expect([lines.mock.calls.length, grown(before)]).toEqual([missing.length, {}]);
});

test('no page has ways of its own to open and to close', () => {
  const wrong = built.filter(({ id }) => {
    let level = PageClass.getPageClass(id)?.prototype;
    while (level && level !== PageBase.prototype) {
      if (['open', 'close', 'end'].some((method) => Object.hasOwn(level, method))) return true;
      level = Object.getPrototypeOf(level);
    }
    // What ends elsewhere is a panel, which only its own page opens.
    return false;
  });
  expect(wrong.map(({ name }) => name)).toEqual([]);
});
