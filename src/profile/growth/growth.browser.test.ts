/*
 * Checks the level page in both its forms, the record pages that follow it, and the list of
 * department effects. `levelUp` prepares a player at level 11 and opens the page; the last test
 * sets the scale of the company and opens the department page directly.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../templates/TemplateStore';
import { openFeature } from '../../testing/openFeature';
import { PageBase } from '../../ui/page/PageBase';
import { PageId } from '../../ui/registry/PageId';
import { pages } from '../pages';

/**
 * Remembers the records it is given, so that a test can see which page got which.
 */
class RecordPage extends PageBase {
  override readonly viewName = 'LaoBanShi_XinUI';
  records: readonly number[] = [];
  setData(records: readonly number[]): void {
    this.records = records;
  }
}
const records = {
  GetRecordPage: class extends RecordPage {},
  GetRepeatRecordPage: class extends RecordPage {},
};

async function levelUp(isDistrict: boolean, repeated: readonly number[] = [], reward?: readonly number[]) {
  // Decides which records count as already owned: those in `repeated`.
  const musicRecordMgr = { checkRepeatRecord: (record: number) => repeated.includes(record) };
  const game = await openFeature(pages, { musicRecordMgr }, records);
  game.tell(({ player }) => {
    player.SetCompanyLv(11);
    player.SetJieQu(3);
  });
  // Goes into the row of level 10, because the page takes the reward from the level before the
  // player's 11.
  if (reward) Object.assign(TemplateStore.getLvTempById(10)!, { reward });
  const page = await game.open(PageId.QIYE_LEVEL_UP, (opened) => opened.setData(isDistrict));
  return { ...game, page, view: page.view };
}

test('a level tells of itself, and a district of what it brings', async () => {
  const { view } = await levelUp(false);
  expect([view.box_1.visible, view.txt_lv0.text, view.txt_lv1.text]).toEqual([
    false,
    '企业等级：LV10',
    '企业等级：LV11',
  ]);
  const district = (await levelUp(true)).view;
  expect([district.box_0.visible, district.txt_old1.text, district.txt_new1.text]).toEqual([
    false,
    '艺人等级上限：60',
    '艺人等级上限：80',
  ]);
  // Two comparisons and the unlocked systems need more room than the two level texts.
  expect(district.img_sheet.height).toBeGreaterThan(view.img_sheet.height);
});

test('records of the reward follow: first new ones, then those that the player had', async () => {
  // The reward is a flat list of item and amount: 2003, 2004, 1 and 2. That is four items for
  // three cells, so the last cell is filled too.
  const { page, view, root } = await levelUp(false, [4], [2003, 1, 2004, 1, 1, 5, 2, 5]);
  expect([view.grid0.visible, view.grid2.visible]).toEqual([true, true]);
  page.close();
  const first = root.top.getPage(PageId.GET_RECORD_PAGE) as any;
  // Items 2003 and 2004 carry records 3 and 4. The player has 4, so 3 alone is new.
  expect(first.records).toEqual([3]);
  // The page for repeated records opens only after the first one has closed.
  first.close();
  expect((root.top.getPage(PageId.GET_REPEAT_RECORD_PAGE) as any).records).toEqual([4]);
});

test('effects of the departments now and at the next scale', async () => {
  const { open, tell } = await openFeature(pages);
  tell(({ player }) => player.SetCompanyScale(34));
  const page = await open(PageId.QIYE_BUILD_DETAIL_PAGE);
  const row = (i: number) => page.view.list.getCell(i).view;
  // The second effect of this department is none, so its line must be hidden.
  expect([row(0).txt_desc_0.text, row(0).txt_desc_new_0.text, row(0).txt_desc_1.visible]).toEqual([
    '录制销量+34%',
    '录制销量+35%',
    false,
  ]);
  page.close();
  // No scale follows this one, so the text for the next must equal the present one.
  tell(({ player }) => player.SetCompanyScale(35));
  const last = await open(PageId.QIYE_BUILD_DETAIL_PAGE);
  const { txt_desc_0, txt_desc_new_0 } = last.view.list.getCell(0).view;
  expect(txt_desc_new_0.text).toBe(txt_desc_0.text);
});
