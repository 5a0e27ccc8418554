/*
 * Hands answers straight to onQueryInfo and looks at which page opens and with what data. The
 * small tables hold just the template columns that the expected records draw on. Each call of ask
 * enters a game anew and returns the first general page, or undefined if none has opened.
 */
import { expect, test, vi } from 'vitest';
import { enterGame } from '../../testing/enterGame';
import { PageId } from '../../ui/registry/PageId';
import { QueryInfoMgr } from './QueryInfoMgr';

const tables = {
  tb_artist: [{ id: 1, physical: 80 }],
  tb_staff: [{ id: 1, quality: 2, max_action: 5 }],
  tb_daoshi: [{ id: 1, icon: 'tutor' }],
};

function ask(type: number, info: unknown) {
  const { uiRoot } = enterGame(tables);
  // A string is passed on as it is, so that broken JSON can be tried too. The handler does not use
  // the opcode.
  new QueryInfoMgr().onQueryInfo(24, { type, info: typeof info === 'string' ? info : JSON.stringify(info) });
  const [page] = uiRoot.general.pages;
  return page && { pageId: page.pageId, data: page.data };
}

test('each answer opens its page with a record of what the other player has', () => {
  expect(ask(0, { name: 'Bob' })).toEqual({ pageId: PageId.LOOK_INFORMATION, data: ['{"name":"Bob"}'] });
  expect(ask(5, { id: 3 })).toEqual({ pageId: PageId.TARGET_CP_SALE, data: ['{"id":3}'] });
  // The answer tells the energy spent: 100 - 30 leaves 70. The fifth number of hash_attr becomes
  // attrCaihua.
  expect(ask(1, { id: 1, lv: 9, energy: 30, hash_attr: [1, 2, 3, 4, 5] })).toMatchObject({
    pageId: PageId.TUJIAN_YIREN_XQ_PAGE,
    data: [{ starId: 1, starLv: 9, energy: 70, maxEnergy: 100, attrCaihua: 5 }],
  });
  // A list that is too short fills up with zeros.
  expect(ask(2, { id: 1, lv: 4, hash_attr: [7] })).toMatchObject({
    data: [{ id: 1, attrScene: 7, attrLaugh: 0 }],
  });
  // The template row gives a max_action of 5, and the 2 spent leave an action of 3.
  expect(ask(3, { id: 1, energy: 2, jobs: 4 })).toMatchObject({
    pageId: PageId.STAFF_INFO_PAGE,
    data: [{ id: 1, action: 3, max_action: 5, job: 4, quality: 2 }, 1, false],
  });
});

test('nothing opens for an answer that makes no sense', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // In order: no text, broken JSON, a list instead of an object, a staff id without a template
  // row, and a type that no case handles.
  expect([ask(0, ''), ask(1, '{'), ask(2, [1]), ask(3, { id: 9 }), ask(4, { id: 1 })]).toEqual(
    Array(5).fill(undefined),
  );
});
