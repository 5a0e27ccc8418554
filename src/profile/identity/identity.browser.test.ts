/*
 * Plays through the pages for heads, titles and names as a player would. Each test sets the
 * player's data with tell, opens a page, presses its parts and compares the tips shown with the
 * requests sent. The server's side is played by a later tell or by answer, so a request and its
 * success are tested as separate steps.
 */
import { expect, test } from 'vitest';
import type { List, Node } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { openFeature } from '../../testing/openFeature';
import { pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';
import { pages } from '../pages';

/**
 * Searches by template id. Children without an entry, such as the headings, are passed over.
 */
const find = (node: Node, id: number): any => node.children.find((child: any) => child.entry?.temp.id === id);

test('a head can be chosen by whoever has earned it', async () => {
  const game = await openFeature(pages);
  game.tell(({ player, stars }) => {
    // Encoded, because isCurrent decodes the text before it looks for the picture.
    player.SetHead(encodeURIComponent('ui/q_head/lead_1.jpg'));
    // With this artist head 11 can be chosen, while head 12 stays locked.
    stars.SetStarId(1, 2);
  });
  const page = await game.open(PageId.CHANGE_HEAD);
  const { view } = page;
  pass(300);
  const heads = view.box_list;
  expect(find(heads, 1).entry.select).toBe(true);
  // Not before something has been chosen, and nothing that the player lacks.
  press(view.btn_use);
  // Head 3 asks for a larger company and head 12 for an artist; each press adds a tip and sends
  // nothing.
  press(find(heads, 3));
  press(find(heads, 12));
  expect([game.tips, game.sent]).toEqual([
    ['请先选择新的头像~', '企业规模达到知名工作室获得', '未获得相应明星'],
    [],
  ]);
  press(find(heads, 11));
  press(view.btn_use);
  expect(game.sent).toEqual([['change_head', 'ui/q_head/star_2.jpg', 11]]);
  // The request alone brings no tip; only the changed head does.
  game.tell(({ player }) => player.SetHead(encodeURIComponent('ui/q_head/star_2.jpg')));
  expect([game.tips.at(-1), view.view_player.img_head.skin]).toEqual([
    '修改头像成功',
    'ui/q_head/star_2.jpg',
  ]);
});

test('titles come in the order of their use, and one that has ended cannot be worn', async () => {
  const game = await openFeature(pages);
  // Changes the template row itself, so that the time set for title 8 below counts as its end.
  TemplateStore.getRole_chenghaoTempById(8)!.time_type = 1;
  const now = Date.now() / 1000;
  game.tell(({ player }) => {
    for (const id of [2, 6, 8]) player.SetTitlesBit(id - 1, true);
    // Slots are id - 1: slot 5 is title 6, which ended ten seconds ago, and slot 7 is title 8.
    player.SetTitlesTime(5, now - 10);
    // 90,000 seconds are one day and one hour. The extra minute keeps the text from dropping to
    // the hour below while the test runs.
    player.SetTitlesTime(7, now + 90_060);
    player.SetTitlesId(8);
  });
  const page = await game.open(PageId.CHANGE_TITLE_PAGE);
  const list = page.view.list as List;
  // The worn title leads, the owned 2 and 6 follow, and the rest keep the order of the templates.
  expect(list.array.map(({ temp }) => temp.id)).toEqual([8, 2, 6, 1, 3, 4, 5, 7]);
  const row = (i: number) => list.getCell(i).view;
  expect([row(0).txt_time.text, row(1).txt_time.text, row(2).txt_time.text]).toEqual([
    '1天01时后失效',
    '',
    '',
  ]);
  // Title 6 has ended and gives just the tip. Title 2 is then worn with 0 and title 8 taken off
  // with 1.
  press(row(2).btn_up);
  press(row(1).btn_up);
  press(row(0).btn_down);
  expect([game.tips, game.sent]).toEqual([
    ['称号已失效！'],
    [
      ['titles_opt', 0, 2],
      ['titles_opt', 1, 8],
    ],
  ]);
});

/**
 * Opens the page for a player with 100 diamonds; changed decides whether his free name is used up.
 */
async function openNames(changed = false) {
  const game = await openFeature(pages);
  game.tell(({ player }) => {
    player.SetName(encodeURIComponent('x_1,旧名'));
    player.SetPlayerBit(2, changed);
    player.SetDiamond(100);
  });
  const page = await game.open(PageId.PLAYER_CHANGE_INFO);
  const { view } = page;
  const save = (name: string) => {
    // The page takes the name as touched only after a focus, so setting the text alone would not
    // be enough.
    view.txt_name.fire('focus');
    view.txt_name.text = name;
    press(changed ? view.btn_cost : view.btn_sure);
    // Emptying both lists makes each call return its own tips and requests only.
    return [game.tips.splice(0), game.sent.splice(0)];
  };
  return { ...game, page, view, save };
}

test('a name is tested before it is sent', async () => {
  const { view, save, sent, tips } = await openNames();
  // Pressed without a focus: neither name nor sex is touched, so the tip asks for a name.
  press(view.btn_sure);
  expect([sent, tips.splice(0)]).toEqual([[], ['请输入正确的公司名']]);
  expect(save('a b')).toEqual([['名称只能为汉字、字母或数字哦~'], []]);
  expect(save('50%')).toEqual([['文字中含非法字符，请重新输入~'], []]);
  expect(save('旧名')).toEqual([['当前已经使用此名字了'], []]);
  expect(save('')).toEqual([['请输入正确的公司名'], []]);
  expect(save('%E6%96%B0')).toEqual([[], [['change_name', '新']]]);
});

test('a refused name leaves the page open, also beside a new sex, and one tip tells of a new one', async () => {
  const { answer, tips, tell, page, view, save } = await openNames();
  press(view.btn_check_2);
  save('新名');
  // The sex is confirmed while the name is unanswered, which must not close the page.
  tell(({ player }) => player.SetPlayerBit(3, true));
  answer('OPRATE_PLAYER_NAME_SAME_NAME');
  // An unrelated flag, sent after the refusal, must change nothing either.
  tell(({ player }) => player.SetPlayerBit(14, true));
  expect([tips.splice(0), page.isOpened]).toEqual([['当前名称已被占用~'], true]);
  // Bit and name arrive together, as after a first change, and still only one tip may appear.
  tell(({ player }) => {
    player.SetPlayerBit(2, true);
    player.SetName('x_1,new');
  });
  expect([tips, page.isOpened]).toEqual([['修改姓名成功'], false]);
});

test('one sex is ticked from the first tap on, even beside a name that is unfit', async () => {
  const { view, save } = await openNames();
  const ticked = () => [view.btn_check_1.selected, view.btn_check_2.selected];
  view.txt_name.text = 'a b';
  press(view.btn_check_2);
  expect(ticked()).toEqual([false, true]);
  // The second press on the same box must not clear it.
  press(view.btn_check_2);
  expect(ticked()).toEqual([false, true]);
  view.txt_name.text = '';
  press(view.btn_check_1);
  expect(ticked()).toEqual([true, false]);
  // The sex goes out before the name, with 1 for the first box.
  expect(save('新名')[1]).toEqual([
    ['change_sex', 1],
    ['change_name', '新名'],
  ]);
});

test('another name costs diamonds', async () => {
  const { save, root, view } = await openNames(true);
  // 100 diamonds are less than the cost of 200, so the number is red.
  expect([view.btn_sure.visible, view.lb_cost.text, view.lb_cost.color]).toEqual([false, '200', '#ff6866']);
  // Instead of a new name, a request for a gift offer goes out and another page opens.
  const sent = save('新名')[1] as unknown[][];
  expect([sent.map(([name]) => name), root.general.isHavePage]).toEqual([['cost_push_gift'], true]);
});
