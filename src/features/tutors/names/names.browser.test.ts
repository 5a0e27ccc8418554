/*
 * Checks how a tutor gets another name, both on the rename page itself and from the page that
 * welcomes him. openRename sets the bit that decides between a free name and a paid one before the
 * page opens, and its rename helper types a name and confirms it. Answers of the server are played
 * with answer for a refusal and with engage for a success.
 */
import { expect, test } from 'vitest';
import { TutorData } from '../../../objects/company/TutorData';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { openTutors } from '../testTutors';

const TUTOR = 3;

async function openRename(isPaid = false) {
  const game = await openTutors({ [TUTOR]: { name: '杜若' } });
  game.tell(({ tutors }) => tutors.SetTutorBit(TUTOR - 1, TutorData.TUTOR_BIT_RENAME, isPaid));
  const page = await game.open(PageId.TUTOR_CHANGE_NAME_PAGE, (opened) => opened.setData(TUTOR));
  const rename = async (name: string) => {
    page.view.lb_content.text = name;
    await game.tap('btn_sure');
  };
  return { ...game, page, rename };
}

test('only a fit new name is sent, and only that name ends the page', async () => {
  const { page, rename, tips, sent, engage, answer } = await openRename();
  expect(page.view.txt_num.text).toBe('本次免费');
  // The first name equals the present one and the second contains a space. Both end in a tip, and
  // just the third reaches the server.
  for (const name of ['杜若', '杜 若', '若若']) await rename(name);
  expect(tips.splice(0)).toEqual(['名称与原来一致', '名称只能为汉字、字母或数字哦~']);
  expect(sent).toEqual([['tutor_rename', TUTOR, '若若']]);
  // A change of tutor 4 must not be taken for the answer to the renaming of tutor 3.
  engage({ 4: {} });
  expect(tips).toEqual([]);
  answer('OPRATE_STAR_NAME_FUCK_PINGBI');
  // A refusal puts the old name back into the field and leaves the page open for another try.
  expect([page.view.lb_content.text, tips.splice(0)]).toEqual(['杜若', ['名字中包含敏感文字']]);
  await rename('杜若君');
  engage({ [TUTOR]: { name: '杜若君' } });
  expect(tips).toEqual(['改名成功']);
  pass(1100);
  expect(page.isOpened).toBe(false);
});

test('another name later costs diamonds, and is proposed if the player has no idea', async () => {
  const { page, rename, sent, tap } = await openRename(true);
  expect(page.view.txt_num.text).toBe('100');
  await tap('btn_romdon');
  const proposed = page.view.lb_content.text;
  await tap('btn_romdon');
  // Neither proposal may be the name he already has, and two taps in a row must not propose the
  // same one.
  expect([proposed, page.view.lb_content.text]).not.toContain('杜若');
  expect(page.view.lb_content.text).not.toBe(proposed);
  await rename('若若');
  expect(sent.map(([name]) => name)).not.toContain('tutor_rename');
});

test('a new tutor is welcomed, and can be named at once', async () => {
  const { open, tap, sees, root, engage } = await openTutors({ [TUTOR]: { name: '杜若' } });
  const page = await open(
    PageId.GET_NEW_TUTOR_PAGE,
    (opened) => opened.setData(TUTOR - 1, false),
    'topUnder',
  );
  pass(1000);
  expect([sees('btn_close'), page.view.box_yhd.visible, page.view.txt_max.text]).toEqual([
    false,
    true,
    '最高星级：5',
  ]);
  await tap('box_name');
  expect(root.topUnder.getPage(PageId.TUTOR_CHANGE_NAME_PAGE)!.view.lb_content.text).toBe('杜若');
  engage({ [TUTOR]: { name: '若若' } });
  // With the 1000 from before, 2500 have now passed, beyond the 2000 after which the close button
  // appears.
  pass(1500);
  expect([page.view.txt_name.text, page.view.btn_close.visible]).toEqual(['若若', true]);
});
