/*
 * Plays a survey of three questions in a test game, through refused input up to the thanks, and
 * checks that a player of level 1 gets no page.
 */
import { expect, test } from 'vitest';
import { openGuide } from '../../testing/openGuide';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';

const { INVESTIGATE_PAGE, INVESTIGATE_RESULT_PAGE } = PageId;

test('answers are sent once all are given, and thanked for when the server has them', async () => {
  const game = await openGuide((player) => player.SetCompanyLv(5));
  const { root } = game;
  const page = await game.open(INVESTIGATE_PAGE);
  const { view } = page as { view: any };
  const next = () => {
    press(view.btn_nex);
    // Longer than the two halves of a slide, 300 ms, so the next question is in place.
    game.wait(400);
  };
  const choose = (option: number) => press(view[`box_click${option}`]);
  choose(1);
  // The first question takes one option, so this replaces option 1.
  choose(2);
  next();
  choose(1);
  // Option 5 asks for words; without them the next step is refused.
  choose(5);
  next();
  expect(game.tips).toEqual(['请填写您的答案或选择其他选项~']);
  view.txt_input.text = 'a dog';
  next();
  expect(view.label_bar.text).toBe('66%');
  // Cannot be read, so the panel stays on the third question.
  view.txt_input1.text = '100%';
  next();
  expect(game.tips.at(-1)).toBe('文字中含非法字符，请重新输入~');
  view.txt_input1.text = 'more music';
  next();
  const [[name, id, json]] = game.sent;
  expect([name, id, JSON.parse(json as string)]).toEqual([
    'wen_juan',
    1,
    [
      { id: 1, check_box: [0, 2, 0, 0, 0], text: '' },
      { id: 2, check_box: [1, 0, 0, 0, 5], text: 'adog' },
      { id: 3, check_box: [0, 0, 0, 0, 0], text: 'moremusic' },
    ],
  ]);
  expect([view.btn_nex.visible, root.general.isOpened(INVESTIGATE_RESULT_PAGE)]).toEqual([false, false]);
  // The thanks wait for this bit, not for the sending.
  game.tell((player) => player.SetWenJuanBit(1, true));
  expect(root.general.isOpened(INVESTIGATE_RESULT_PAGE)).toBe(true);
});

test('without anything to ask the page does not open', async () => {
  const game = await openGuide((player) => player.SetCompanyLv(1));
  const page = await game.open(INVESTIGATE_PAGE);
  game.wait(16);
  expect(page.isOpened).toBe(false);
});
