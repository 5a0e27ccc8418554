/*
 * Opens two pages of the opening in a game that is set up anew for each test, advances its time by
 * hand, and checks what the player sees and what is sent to the server.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { openGuide } from '../../testing/openGuide';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';

const { KAICHANG_SELECT_STAR, NPC_TALK_PAGE } = PageId;
let game: Awaited<ReturnType<typeof openGuide>>;
beforeEach(async () => {
  game = await openGuide();
});

test('a talk goes on tap by tap on the side of who speaks, and ends at a line that is missing', async () => {
  const closed = vi.fn();
  Object.assign(TemplateStore.getGuide_msgTempById(3)!, { chat: 2 });
  const page = await game.open(NPC_TALK_PAGE, (talk) => talk.setData([1, 2, 3, 99999, 1]), closed);
  const { view } = page;
  const seen = () => [view.box_left.visible, view.box_right.visible];
  const [first, second] = [1, 2].map((id) => TemplateStore.getGuide_msgTempById(id)!.content);
  expect([seen(), view.box_close1.visible]).toEqual([[false, true], false]);
  game.wait(800);
  expect(view.box_close1.visible).toBe(true);
  press(view.box_close1);
  expect(view.lab_typer1.text).toBe(first);
  press(view.box_close1);
  // Long enough to type the second line in full, at 40 ms a character with two to spare.
  game.wait(40 * (second.length + 2));
  expect([seen(), view.lab_typer.text]).toEqual([[true, false], second]);
  press(view.box_close1);
  expect([seen(), closed.mock.calls.length]).toEqual([[false, false], 0]);
  // 99999 has no row, so the talk closes here and the last 1 is not reached.
  press(view.box_close1);
  expect(closed).toHaveBeenCalledTimes(1);

  await game.open(NPC_TALK_PAGE, (talk) => talk.setData([]), closed);
  game.wait(16);
  expect(closed).toHaveBeenCalledTimes(2);
});

test('the first artist is one of those on offer, and is chosen once', async () => {
  const page = await game.open(KAICHANG_SELECT_STAR);
  const { view } = page;
  const offer = TemplateStore.getInitTempById(1)!.star;
  // Still within the 400 ms entrance: the tap on `star2` is ignored and the first artist is sent.
  // After 500 ms more the same tap counts.
  game.wait(100);
  press(view.star2);
  press(view.btn_go);
  game.wait(500);
  press(view.star2);
  press(view.btn_go);
  expect(game.sent).toEqual([
    ['yindao_star', offer[0]],
    ['yindao_star', offer[2]],
  ]);
  game.tell((player) => player.SetPlayerBit(PlayerData.BIT_GUIDE_STAR, true));
  expect(page.isOpened).toBe(false);
});
