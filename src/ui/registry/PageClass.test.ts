/*
 * Checks how page classes and IDs find each other, and which pages a chat link may open. The
 * registry is static and shared by all tests, so it is filled afresh before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { PageClass } from './PageClass';
import { PageId, type PageName } from './PageId';
import { classNameOf, idsByClassName } from './pageNames';

/**
 * Gives a new class each time: the registry skips the very same class quietly, but refuses a
 * different one for a taken ID.
 */
const make = () => class {};

beforeEach(() => {
  PageClass.init([
    { PveMendianRewardPage: make(), MusicOsuGamePage: make() },
    { LoadingPage: make(), OsuConfigPage: make(), NewOsuGamePage: make() },
  ]);
});

test('the class of a page follows from its ID, and every ID from its class', () => {
  const names: [PageName, string][] = [
    ['TUTOR_LIST_PAGE', 'TutorListPage'],
    ['BEI_BAO', 'BeiBaoPage'],
    ['LOGINC', 'LogincPage'],
    ['MUSIC_DETAILS1', 'MusicDetails1Page'],
    ['ZHENGJIAOHUI3_GJGM_PAGE', 'Zhengjiaohui3GjgmPage'],
    ['GET_XC_DEBRIS_PAGE2', 'GetXcDebrisPage2Page'],
  ];
  for (const [name, className] of names) expect(classNameOf(name)).toBe(className);
  // Two IDs with the same class name would share one entry and make the map smaller.
  expect(idsByClassName.size).toBe(Object.keys(PageId).length);
});

test('pages are found by number, also under the second name of a number', () => {
  const found = [PageId.PVE_NEWMAIN_PAGE, 88888888, 19, PageId.COMPOSE_GROUDING_PAGE].map(
    (id) => PageClass.getPageClass(id) !== undefined,
  );
  expect(found).toEqual([true, true, false, false]);
});

test('a class without an ID of its own is refused with a line in the log', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  // One line for the name without an ID, one for the second TipsPage; the first keeps its place.
  PageClass.init([{ NobodyPage: make(), TipsPage: make() }, { TipsPage: make() }]);
  expect(error).toHaveBeenCalledTimes(2);
  expect(PageClass.pageIds).toEqual([PageId.TIPS]);
});

test('a chat link opens a page by its number, but none of the login, the system or the workshop', () => {
  // Number() would read '0x6e', ' 110' and '1e2' as 110, 110 and 100, but only plain digits count.
  // 88888888 is registered, yet closed to links.
  const opened = ['245', '19', '0', '99999', '88888888', '0x6e', ' 110', '1e2', '-3', ''].filter(
    (text) => PageClass.linkedPage(text) !== undefined,
  );
  expect(opened).toEqual(['245']);
});
