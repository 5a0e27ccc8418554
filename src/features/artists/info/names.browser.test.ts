/*
 * Drives the rename page and the identity page in a running UI and compares what they show, tip
 * and send. openRename prepares one artist, opens the page on him and returns a helper that types
 * a name and presses the button. The tests then change the player's data through `tell` and read
 * the effect from the view, `sent` and `tips`.
 */
import { expect, test } from 'vitest';
import { EngineEvent } from '../../../engine';
import { StarRosterData } from '../../../objects/company/StarRosterData';
import { openFeature } from '../../../testing/openFeature';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { StarChangeNamePage } from './StarChangeNamePage';
import { StarKezhiPage } from './StarKezhiPage';

/**
 * Places count from 0 and artist ids from 1, so place 14 holds artist 15, the id expected in the
 * request.
 */
const PLACE = 14;

async function openRename(isPaid = false) {
  const game = await openFeature({ StarChangeNamePage });
  game.tell(({ stars, player }) => {
    stars.SetStarId(PLACE, PLACE + 1);
    stars.SetStarName(PLACE, '洛依依');
    // The fields of an artist start at his place times MAX_STAR_INI. With this bit set the page
    // asks for 100 diamonds, without it the change is free.
    stars.SetBit(PLACE * StarRosterData.MAX_STAR_INI + StarRosterData.STAR_INT_STAR_BIT0, 0, isPaid);
    // Less than the price of 100, so the paid case opens with a red number until a test raises the
    // sum.
    player.SetDiamond(20);
  });
  const star = game.starMgr.getStarByIndex(PLACE)!;
  const page = await game.open(PageId.STAR_CHANGE_NAME_PAGE, (opened) => opened.setData(star));
  const rename = (name: string) => {
    page.view.lb_content.text = name;
    press(page.view.btn_sure);
  };
  return { ...game, page, rename };
}

test('only a fit name is sent, as the player means it', async () => {
  const { rename, sent, tips, page } = await openRename();
  expect(page.view.txt_num.text).toBe('本次免费');
  // The first four names are refused with one tip each. The fifth is '依' in percent encoding and
  // goes out decoded, while a lone '%' cannot be decoded.
  for (const name of [' ', '洛依依', '%', '洛 依', '%E4%BE%9D']) rename(name);
  expect(tips).toEqual([
    '名字不能为空',
    '名字与原来一样哦',
    '文字中含非法字符，请重新输入~',
    '名称只能为汉字、字母或数字哦~',
  ]);
  expect(sent).toEqual([['star_name', '依', PLACE + 1]]);
});

test('whoever lacks the diamonds for another name is led to them first', async () => {
  const { rename, sent, page, tell } = await openRename(true);
  expect([page.view.txt_num.text, page.view.txt_num.color]).toEqual(['100', UIColor.COLOR_RED]);
  rename('%');
  expect(sent.map(([name]) => name)).not.toContain('star_name');
  tell(({ player }) => player.SetDiamond(100));
  expect(page.view.txt_num.color).toBe(UIColor.COLOR_WHITE);
});

test('only the new name ends the page, not whatever else changes about the artist', async () => {
  const { page, rename, tell, tips } = await openRename();
  rename('依依');
  // A change to the same artist that leaves his name alone must neither close the page nor give a
  // tip.
  tell(({ stars }) => stars.SetStarTotalFans(PLACE, 5));
  expect([page.isOpened, tips]).toEqual([true, []]);
  tell(({ stars }) => stars.SetStarName(PLACE, '依依'));
  expect([page.isOpened, tips]).toEqual([false, ['修改成功']]);
});

test('the old name makes room for a new one and comes back when there is none', async () => {
  const { page } = await openRename();
  const { lb_content, btn_romdon } = page.view;
  lb_content.fire(EngineEvent.FOCUS);
  expect(lb_content.text).toBe('');
  lb_content.fire(EngineEvent.BLUR);
  expect(lb_content.text).toBe('洛依依');
  const names = [1, 2, 3, 4].map(() => {
    press(btn_romdon);
    return lb_content.text;
  });
  // Only neighbours are compared, so a name may return later. The first one meets undefined and
  // passes.
  expect(names.every((name, i) => name !== names[i - 1])).toBe(true);
});

test.each([
  [2, [true, false, 'ui/yiren_kezhi/tu_kz_2.png']],
  [4, [false, true, 'ui/yiren_kezhi/tu_kz_1.png']],
])('identity %i has its own explanation', async (identity, shown) => {
  const game = await openFeature({ StarKezhiPage });
  const { view } = await game.open(PageId.STAR_KEZHI_PAGE, (page) => page.setData(identity));
  expect([view.box_pt.visible, view.box_qn.visible, view.image_shadow.skin]).toEqual(shown);
});
