/*
 * Opens the notice and setting pages in a test HUD and reads their views back. The notice cases
 * vary the number of notices; the settings case replaces the storage by a map and follows both
 * boxes from their first display to the stored values and mute flags.
 */
import { expect, test } from 'vitest';
import { app } from '../../core/app';
import { LocalStorageMgr } from '../../core/platform/LocalStorageMgr';
import { openHud } from '../../testing/openHud';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';

const notice = (send_time: number) => ({ title: `${send_time}`, detail: '<b>news</b>', send_time });

test.each([
  [0, false, '', []],
  [1, true, '', ['5']],
  [2, false, '', ['9', '5']],
  [3, false, 'ui/tongyong/vscroll.png', ['9', '7']],
])(
  '%d notices: a single one has the page for itself, others stand below each other, the latest first',
  async (count, isSingle, bar, titles) => {
    // Takes the first `count` of 5, 9, 7: two give 5 and 9, so the 9 on top proves the sorting.
    const { open } = await openHud({ managers: { notice_data: [5, 9, 7].slice(0, count).map(notice) } });
    const { view } = await open(PageId.NOTICE_PAGE);
    const { box_0, c_list, label_Title } = view;
    const shown = isSingle ? [label_Title.text] : c_list.cells.map((cell: any) => cell.view.label_Title.text);
    expect([box_0.visible, c_list.visible, c_list.scrollBar]).toEqual([isSingle, !isSingle, bar]);
    // Compares no more than the listed titles, so the third of three notices is not checked.
    expect(shown.slice(0, titles.length)).toEqual(titles);
  },
);

test('music and sounds are kept as the player has set them', async () => {
  const kept = new Map<string, string>();
  const localStorageMgr = { setItem: (key: string, value: string) => kept.set(key, value) };
  const { open } = await openHud({ managers: { localStorageMgr } });
  app.soundMgr.mutedSound = true;
  const { view } = await open(PageId.SETTING_PAGE);
  const { check_0, check_1, lab_version } = view;
  expect([check_0.selected, check_1.selected, lab_version.text]).toEqual([true, false, '版本号：1.0.0']);
  for (const box of [check_0, check_1]) {
    // Switched by hand before the press, because the page's handlers read `selected` and do not
    // change it.
    box.selected = !box.selected;
    press(box);
  }
  const { IS_MUTE_MUSIC, IS_MUTE_SOUND } = LocalStorageMgr;
  expect([...kept]).toEqual([
    [IS_MUTE_MUSIC, '1'],
    [IS_MUTE_SOUND, '0'],
  ]);
  expect([app.soundMgr.mutedMusic, app.soundMgr.mutedSound]).toEqual([true, false]);
});
