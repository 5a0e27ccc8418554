/*
 * Opens the card with a summary given as JSON and checks its texts, the places of its sections and
 * its buttons.
 */
import { expect, test } from 'vitest';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const artist = (id: number) => ({ id, name: `artist ${id}`, star_lv: 3 });
/**
 * One artist more than the card shows, and no cars, so both the cut and the hidden section are
 * covered.
 */
const summary = {
  guid: '8',
  name: encodeURIComponent('7_1,橙子娱乐'),
  head: 'javascript:alert(1)',
  banknot_speed: 100,
  max_star: [15, 16, 17, 18, 19, 20, 21].map(artist),
  max_tutor: [{ id: 1, name: '姜大师' }],
};

async function openCard(info: object) {
  const game = await openGame(pages);
  // The summary is handed over while the page opens, because it is drawn only then.
  const page = await game.open(PageId.LOOK_INFORMATION, (opened) => opened.setInfo(JSON.stringify(info)));
  return { ...game, page, view: page.view };
}

test('the card shows six artists and lets one apply once', async () => {
  const { view, tap, sent } = await openCard(summary);
  expect([view.lab_name.text, view.lab_xy.text, view.view_head.img_head.skin]).toEqual([
    '橙子娱乐',
    '效益:6000/时',
    '',
  ]);
  // Six artists fill two rows: 30 + 2 * 240 = 510, and the tutors follow at 330 + 510 = 840.
  expect([view.box_toupai.height, view.box_daoshi.y, view.box_car.visible]).toEqual([510, 840, false]);
  await tap('btn_add');
  expect(view.btn_add.disabled).toBe(true);
  expect(sent).toEqual([['apply_friend', '8', '']]);
});

test('a friend can be left, and nobody befriends himself', async () => {
  const { view } = await openCard({ ...summary, is_friend: 1 });
  expect([view.btn_add.visible, view.btn_delete.visible]).toEqual([false, true]);
  // Without music_info the record's name must be empty.
  const own = await openCard({ guid: '' });
  expect(own.view.lab_record.text).toBe('');
});
