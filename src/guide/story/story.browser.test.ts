/*
 * Runs the story pages in a game opened anew before each test, presses their controls, moves time
 * on with game.wait and checks what shows and what is still open. The waits of 250, 6100 and 11000
 * ms lie just past the limits of 200, 6000 and 10000 ms in the pages, so they have to move along
 * with those limits. The call test also needs row 6 of the talk table to lead to three lines.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { TemplateStore } from '../../templates/TemplateStore';
import { openGuide } from '../../testing/openGuide';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';

const { CHANGE_PHOTO, MANHUA_PAGE, TELEPHONE_TALK, ZHANG_JIE_PAGE } = PageId;
let game: Awaited<ReturnType<typeof openGuide>>;
beforeEach(async () => {
  game = await openGuide();
});

test('a call can be refused, or taken: only then taps lead through what is said', async () => {
  const closed = vi.fn();
  const call = () => game.open(TELEPHONE_TALK, (page) => page.setData(6, 1), closed);
  press((await call()).view.btn_refuse);
  expect(closed).toHaveBeenCalledTimes(1);

  const page = await call();
  const { view } = page;
  for (let i = 0; i < 3; i++) press(view.box_1);
  expect([view.box_talk.visible, page.isOpened]).toEqual([false, true]);
  press(view.btn_accept1);
  const lines = TemplateStore.getTalkTempById(6)!.next as number[];
  // Each line gets two presses: the first completes the text, which is then compared, and the
  // second goes on. After the third line that second press finds no further row, so the page ends
  // up closed.
  const heard = lines.map((id) => {
    press(view.box_1);
    const text = TemplateStore.getTalkTempById(id)!.content;
    const shown = [view.lab_typer.text, view.lab_typer1.text].includes(text);
    press(view.box_1);
    return shown;
  });
  expect([heard, page.isOpened]).toEqual([[true, true, true], false]);
});

test('a phone without a row does not ring', async () => {
  const page = await game.open(TELEPHONE_TALK, (phone) => phone.setData(999));
  game.wait(16);
  expect(page.isOpened).toBe(false);
});

test('a comic fills up with panels and goes after the last one', async () => {
  const page = await game.open(MANHUA_PAGE, (comic) => comic.setData(['a', 'b', 'c', 'd', 'e'], 0));
  const { view } = page;
  const seen = () => [view.img_0, view.img_1, view.img_2, view.img_3].filter(({ visible }) => visible).length;
  const counts = [seen()];
  for (let i = 0; i < 4; i++) {
    game.wait(250);
    press(view.btn_click);
    // This press follows the one before without a wait, so it falls within the tap gap and must
    // not bring another panel.
    press(view.btn_click);
    counts.push(seen());
  }
  // The fifth panel starts a new set, so the count drops from 4 to 1.
  expect(counts).toEqual([1, 2, 3, 4, 1]);
  game.wait(250);
  press(view.btn_click);
  expect(page.isOpened).toBe(false);
});

test('the banner of a chapter goes by itself, even if its pictures never come', async () => {
  const page = await game.open(ZHANG_JIE_PAGE, (banner) => banner.setData(1));
  game.wait(6100);
  expect(page.isOpened).toBe(false);
});

test('the new photo is told of once the server has it', async () => {
  const photo = { id: 3, picture: 'head_3', picture_3: 'lead_3', introduce: 'Hi' };
  // This has to be in place before the page opens, because onOpen asks qiyeMgr for the offer.
  Object.assign(app, { qiyeMgr: { getChangePhotoInfo: () => photo, updateJiFenRed: () => false } });
  const offer = async () => press((await game.open(CHANGE_PHOTO)).view.btn_change);
  await offer();
  expect(game.sent).toEqual([['change_head', 'ui/q_head/head_3.jpg', 3]]);
  expect(game.tips).toEqual([]);
  game.tell((player) => player.SetHead('ui/q_head/head_3.jpg'));
  expect(game.tips).toEqual(['更换成功！']);
  await offer();
  // By now the wait for the server has run out and the watch has ended, so the later change of
  // head adds no second tip.
  game.wait(11_000);
  game.tell((player) => player.SetHead('ui/q_head/head_4.jpg'));
  expect(game.tips).toHaveLength(1);
});
