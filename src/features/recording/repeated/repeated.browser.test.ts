/*
 * Opens the page for repeated records with one, two and four songs and checks how many records
 * show, how far they move, and which items they become.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { PageId } from '../../../ui/registry/PageId';
import { GetRepeatRecordPage } from './GetRepeatRecordPage';

// Missing records shift the box by 88 each: 176 for two, 88 for one. A single item stands at 143,
// two stand at 0 and 286. In the last case 8 + 2 make the ten.
test.each<[songs: number[], records: number, x: number, items: string[]]>([
  [[19], 1, 176, ['143 X4']],
  [[19, 20], 2, 88, ['143 X8']],
  // The fourth is neither shown nor counted.
  [[19, 24, 1, 2], 3, 0, ['0 X4', '286 X10']],
])('the records %s become something else', async (songs, records, x, items) => {
  const game = await openFeature({ GetRepeatRecordPage });
  // A song of the fifth quality brings an item of its own.
  const { transform } = TemplateStore.getChangpian_configTempById(1)!;
  // Six pairs of item and count, one for each quality from 1. They must be in place before the
  // page opens, as it reads them then.
  transform.splice(0, 12, 27, 1, 27, 2, 27, 4, 28, 8, 28, 2, 27, 30);
  const page = await game.open(PageId.GET_REPEAT_RECORD_PAGE, (opened) => opened.setData(songs));
  const { view } = page;
  const shown = ([0, 1, 2] as const).filter((i) => view[`view_record${i}`].visible).length;
  const texts = ([0, 1] as const)
    .filter((i) => view[`box_item_${i}`].visible)
    .map((i) => `${view[`box_item_${i}`].x} ${view[`txt_count_${i}`].text}`);
  expect([shown, view.box_records.x, texts]).toEqual([records, x, items]);
});
