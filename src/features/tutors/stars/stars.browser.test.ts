/*
 * Plays the ways to a new star of a tutor: with his own parts, with universal ones, with too few,
 * and with no star left to reach. openStars takes the counts of both kinds and his present stars,
 * and puts them into the game before the page opens. The pages of the artists are loaded too. The
 * last test starts from the answer of the server and checks that the window of tutors opens the
 * result page.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../../content/tables/ids';
import { ClientData } from '../../../core/platform/ClientData';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages as artistPages } from '../../artists/pages';
import { openTutors } from '../testTutors';

const TUTOR = 3;
/** What the first star of this tutor takes. */
const NEED = 20;

async function openStars(own: number, spare: number, stars = 1) {
  const game = await openTutors({ [TUTOR]: { debris: own, stars } }, artistPages);
  game.tell(({ items }) => {
    // Without universal parts the entry is set to 0, so the bag holds no such item at all.
    items.SetEntry(1000, spare ? itemIds.tutorContract : 0);
    items.SetItemCount(1000, spare);
  });
  const { view } = await game.open(PageId.TUTOR_STARUP_PAGE, (page) => page.setData(TUTOR));
  pass(500);
  return { ...game, view };
}

test('with enough parts of his own a star is asked for at once', async () => {
  const { view, sent, tap } = await openStars(NEED, 5);
  // Nothing is missing at 20 of 20, so the 5 universal parts are not offered. Both taps concern
  // the same star, and one message goes out.
  expect([view.view_cost.label_count.text, view.box_wn.visible]).toEqual(['20/20', false]);
  await tap('btn_up');
  await tap('btn_up');
  expect(sent).toEqual([['tutor_star_level', TUTOR]]);
});

test('universal parts make up for the rest once the player has agreed, on that day without a question', async () => {
  const { view, sent, tap, tips, marks, root } = await openStars(0, 25);
  const { image_item, img_add } = view.view_wn;
  expect([image_item.visible, img_add.visible, view.txt_wn.visible]).toEqual([false, true, true]);
  await tap('btn_up');
  const question = root.general.getPage(PageId.TUTOR_BCQR_PAGE)!;
  expect(question.view.lb_content.innerHTML).toContain('确定要使用20个【万能聘书】');
  question.view.checkBox.selected = true;
  await tap('btn_sure');
  expect(marks.get(ClientData.CLIENTDATA_TUTOR_SUIPIAN_TIME)).toBeDefined();
  // With none of his own the first cell disappears, and the other shows 25 universal parts against
  // the 20 missing. Agreeing alone has sent nothing yet.
  expect([view.view_cost.visible, view.view_wn.label_count.text, sent]).toEqual([false, '25/20', []]);
  expect(img_add.visible).toBe(false);
  // The first tap sends and clears the slot. The second finds it empty and fills it again with a
  // tip instead of the question, because the player ticked the box. After the pause the third tap
  // can send once more.
  await tap('btn_up');
  await tap('btn_up');
  expect([sent.length, tips]).toEqual([1, ['导师合同不足，将自动使用万能聘书作为升级材料']]);
  // The server has kept silent.
  pass(3000);
  await tap('btn_up');
  expect(sent.length).toBe(2);
});

test('too few parts of either kind ask for nothing', async () => {
  // Both kinds together make 10 of the 20 needed, so a tip and the gift call are the whole answer.
  const { sent, tap, tips } = await openStars(5, 5);
  await tap('btn_up');
  expect([sent, tips]).toEqual([[['cost_push_gift', 15, TUTOR, 0, '']], ['材料不足！']]);
});

test('with all his stars there is nothing left to ask for', async () => {
  // Five stars are the most this tutor can have, so even 500 parts leave no price, no button and
  // no gains.
  const { view, sees } = await openStars(500, 5, 5);
  expect([view.image_max.visible, sees('btn_up'), sees('view_next'), sees('txt_add0')]).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('the window of tutors celebrates a new star, whatever tab it shows', async () => {
  const { open, answer, root } = await openTutors({ [TUTOR]: { stars: 2 } });
  // The page opens on a tab other than the first, which must not keep it from hearing the answer.
  await open(PageId.TUTOR_LIST_PAGE, (page) => page.setData(1));
  answer('OPRATE_TUTOR_STAR', { id: TUTOR, lv: 2, attrs: [0, 500], add_attrs: [0, 12, 1, 0] });
  const { view } = root.general.getPage(PageId.TUTOR_STARUP_RESULT_PAGE)!;
  await open(PageId.TUTOR_STARUP_RESULT_PAGE);
  expect([view.txt_attr0.text, view.txt_add0.text]).toEqual(['500', '+12']);
});
