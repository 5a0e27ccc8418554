/*
 * Takes one assistant from his free start to the last level and checks the row, the total and the
 * requests sent. Presses only send requests; the levels change when `tell` alters the stars, and
 * the open page has to follow.
 */
import { expect, test } from 'vitest';
import { openFeature } from '../../../testing/openFeature';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { StarHelperPage } from './StarHelperPage';

const ARTIST = 15;
const PLACE = ARTIST - 1;
/** Assists him in the first place. */
const FRIEND = 5;

test('an assistant begins for nothing, and then rises for parts of his contract', async () => {
  const { starMgr, open, tell, sent, tips } = await openFeature({ StarHelperPage });
  tell(({ stars }) => {
    for (const id of [ARTIST, FRIEND]) stars.SetStarId(id - 1, id);
  });
  const page = await open(PageId.STAR_HELPER_PAGE, (opened) => opened.setData(starMgr.getStarById(ARTIST)!));
  const row = (i: number) => page.view.list.getCell(i).view;
  const asked = () => sent.filter(([name]) => name === 'star_zhushou_lv');
  // The assistant in the second row is not owned: a tip, and no request.
  press(row(1).btn_buy);
  expect([tips, asked()]).toEqual([['尚未获得该艺人'], []]);
  expect([row(0).txt_att.text, row(0).box_cost.visible, page.view.txt_att0.text]).toEqual([
    '+30',
    false,
    '+0',
  ]);
  // The next level costs more than the one that he sees.
  for (let i = 0; i < 2; i++) press(row(0).btn_buy);
  // Two presses, one request: the level did not change between them, so both had the same key.
  expect(asked()).toEqual([['star_zhushou_lv', ARTIST, 0]]);

  tell(({ stars }) => stars.SetStarZhuShouLv(PLACE, 0, 1));
  expect([row(0).txt_cost.text, row(0).txt_cost.color, page.view.txt_att0.text]).toEqual([
    '10',
    '#e32121',
    '+30',
  ]);
  // The red count means fewer than 10 parts are held, so this press sends nothing.
  press(row(0).btn_buy);
  expect(asked()).toHaveLength(1);
  // No row exists for level 6, so there is no cost and the button goes.
  tell(({ stars }) => stars.SetStarZhuShouLv(PLACE, 0, 5));
  expect([row(0).image_max.visible, row(0).btn_buy.visible]).toEqual([true, false]);
});
