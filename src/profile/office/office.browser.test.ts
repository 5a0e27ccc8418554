/*
 * Opens the office page and plays the server: `tell` writes player data, and the tests look at
 * labels, dots, tips and the messages in `sent`. Every test starts from openOffice, whose player
 * is rich and strong enough, so a test needs to change only what it is about. `sent` and `tips`
 * collect over a whole test, and splice(0) empties `sent` where the next step should see only its
 * own messages. The scale numbers are chosen for the way up they lead to: 11 at once, 15 by a
 * contest, 20 against two bosses, 10 against one, and 35 is the top.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { pages as contests } from '../../features/competitions/draft/pages';
import { openFeature } from '../../testing/openFeature';
import { loaded, pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageClass } from '../../ui/registry/PageClass';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { pages as rewards } from '../../ui/rewards/pages';
import { pages } from '../pages';

/**
 * Numbers of player bits. The two bosses must be neighbours, because isBeaten adds the position of
 * the boss to the first bit.
 */
const [CHEST, FIRST_BOSS, SECOND_BOSS, WON] = [14, 49, 50, 51];

/** The office of a company that has met every condition of its scale. */
async function openOffice(scale: number, tab?: number) {
  const game = await openFeature(pages, {}, rewards);
  // A larger scale would call the player out of his office.
  vi.spyOn(app.qiyeMgr, 'init').mockReturnValue();
  // Generous values, so that a refusal in a test comes from what that test changes. The diamonds
  // are there for the reset.
  game.tell(({ player }) => {
    player.SetCompanyScale(scale);
    player.SetCompanyLv(200);
    player.SetForce(9_000_000);
    player.SetBanknoteBenefit(9_000_000);
    player.SetHistoryMaxSale(900_000_000);
    player.SetDiamond(1000);
  });
  const page = await game.open(PageId.QIYE_GUIMO_MAIN, (opened) => opened.setData(tab));
  pass(100);
  const { view } = page;
  return { ...game, page, view, panel: view.view_guimo };
}

test('the next scale comes at once, after a contest, or after a fight with every boss', async () => {
  const { panel, sent, tips, tell } = await openOffice(11);
  press(panel.btn_up);
  // The second press comes before the server has answered, and must not send the request again.
  press(panel.btn_up);
  expect(sent.splice(0)).toEqual([['company_scale_lv', 0, '', '']]);

  tell(({ player }) => player.SetCompanyScale(15));
  expect([panel.box_pk.visible, panel.box_con.visible, panel.btn_up.label]).toEqual([
    true,
    false,
    '前往挑战',
  ]);
  // The won contest arrives as a bit. It hides the rival and turns the button from the challenge
  // into the rise itself.
  tell(({ player }) => player.SetPlayerBit(WON, true));
  expect([panel.box_pk.visible, panel.btn_up.label]).toEqual([false, '规模提升']);
  press(panel.btn_up);
  expect(sent.splice(0)).toHaveLength(1);

  // WON goes back to false so that the new scale starts undecided, while one of its two bosses is
  // already beaten.
  tell(({ player }) => {
    player.SetCompanyScale(20);
    player.SetPlayerBit(WON, false);
    player.SetPlayerBit(FIRST_BOSS, true);
  });
  const selected = () => [panel.view_boss0.img_sel.visible, panel.view_boss1.img_sel.visible];
  expect(selected()).toEqual([false, true]);
  // Boss 0 is beaten, so the tap is ignored and the mark stays on boss 1.
  press(panel.view_boss0);
  expect(selected()).toEqual([false, true]);
  tell(({ player }) => player.SetPlayerBit(SECOND_BOSS, true));
  // Both bosses are beaten but WON is not set, so the button still leads to a fight. With nobody
  // left to select, it only gives the tip.
  press(panel.btn_up);
  expect([tips, sent]).toEqual([['请先选择要挑战的boss！'], []]);
});

test('a fight with a boss is prepared first, also when the code for that has not come yet', async () => {
  const { panel, sent, root } = await openOffice(20);
  const load = vi.fn(async () => contests);
  // Registers the page before the fight by name only, with a loader for its class, so that the
  // press has to fetch the code first.
  PageClass.init([pages], [{ names: ['DraftFightPrePage'], load }]);
  press(panel.btn_up);
  await loaded();
  // One load, the page open, and no message: the fight itself has not begun.
  expect([load.mock.calls.length, root.general.isOpened(PageId.DRAFT_FIGHT_PRE_PAGE), sent]).toEqual([
    1,
    true,
    [],
  ]);
});

test('what is missing for the next scale is told, and nothing is sent', async () => {
  const { panel, sent, tips, tell } = await openOffice(35);
  press(panel.btn_up);
  // There is no scale after 35, so the column for the next one repeats the present one.
  expect(panel.lab_new0.text).toBe(panel.lab_old0.text);
  tell(({ player }) => {
    player.SetCompanyScale(10);
    player.SetCompanyLv(1);
  });
  press(panel.btn_up);
  expect([panel.box_con.visible, panel.box_boss.visible]).toEqual([true, false]);
  tell(({ player }) => {
    player.SetCompanyLv(200);
    player.SetForce(5);
    player.SetPlayerBit(60, true);
  });
  press(panel.btn_up);
  // One tip for each of the three presses: the top scale, a company level of 1 where 27 is needed,
  // and, with the level met, a force of only 5.
  expect(tips).toEqual(['企业规模已达到顶级！', '企业等级达到27可提升', '提升条件不足！']);
  expect(sent).toEqual([]);
});

test('one boss stands in the middle, and a reset costs diamonds', async () => {
  const { panel, sent, tips, tell } = await openOffice(10);
  // One boss uses the first list of places, hence 218, and the second card is hidden.
  expect([panel.view_boss0.x, panel.view_boss1.visible, panel.btn_reset.visible]).toEqual([218, false, true]);
  press(panel.btn_reset);
  expect([sent, tips]).toEqual([[], ['还没有击败任何对手，不用重置~']]);
  tell(({ player }) => player.SetPlayerBit(FIRST_BOSS, true));
  press(panel.btn_reset);
  expect(sent.splice(0)).toEqual([['company_scale_reset']]);
  // One diamond is too few: the price turns red, and the press sends cost_push_gift instead of the
  // reset.
  tell(({ player }) => player.SetDiamond(1));
  expect(panel.lab_reset.color).toBe('#e32121');
  press(panel.btn_reset);
  expect(sent.splice(0).map(([name]) => name)).toEqual(['cost_push_gift']);
  tell(({ player }) => {
    player.SetDiamond(100);
    player.SetPlayerBit(WON, true);
  });
  // There are diamonds enough now, yet a stage that is already won is not reset.
  press(panel.btn_reset);
  expect([sent, tips.at(-1)]).toEqual([[], '对手已全部击败，可以提升规模了~']);
});

test('the chest of the day opens once; then it shows what was in it', async () => {
  const { panel, view, sent, tell } = await openOffice(5);
  expect([panel.wei.isPlaying, view.image_red_0.visible]).toEqual([true, true]);
  press(panel.img_chest);
  expect(sent.splice(0)).toEqual([['jiequ_daily_award']]);
  // The request alone does not open the chest; the bit from the server does. The dot going out
  // also shows that nothing else keeps it lit in this company.
  tell(({ player }) => player.SetPlayerBit(CHEST, true));
  expect([panel.wei.isPlaying, view.image_red_0.visible]).toEqual([false, false]);
  press(panel.img_chest);
  expect([panel.box_preview.visible, sent]).toEqual([true, []]);
  // Just longer than the preview stays open.
  pass(2100);
  expect(panel.box_preview.visible).toBe(false);
});

test('the preview turns like a wheel', async () => {
  const { open } = await openOffice(34);
  const { view } = await open(PageId.QIYE_GUIMO_YULAN);
  // From 34 the presses lead to 35, over the end to 1, and back to 35, so the first and last names
  // are the same.
  const names = [view.btn_right, view.btn_right, view.btn_left].map((button) => {
    press(button);
    return view.lab_name.text;
  });
  expect(names).toEqual(['顶级星际音乐', '起步工作室', '顶级星际音乐']);
});

test('policies wait until their system opens', async () => {
  const { view, closed, page } = await openOffice(5);
  // Makes the system count as not open yet, so that selectHandel refuses the third tab.
  closed.add(SystemId.SYS_QYGM_ZC);
  view.btn_tab.selectedIndex = 2;
  pass(100);
  // Both have to agree: the bar has moved back, and the page never left its first tab.
  expect([view.btn_tab.selectedIndex, page.selectIdx]).toEqual([0, 0]);
});
