/*
 * Plays through the policy pages: the tests set the player's data as the server would, press
 * controls, and compare texts, visibility and sent requests. Most start from openPolicies, with a
 * company of scale 6 and 25 diamonds; the last opens the plain list by itself. Where the list page
 * doesn't matter, a test selects a card on the tab and hands it a policy directly.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { DAY } from '../../core/time';
import { openFeature } from '../../testing/openFeature';
import { loaded, pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { TwoButtonAlertPage } from '../../ui/popups/TwoButtonAlertPage';
import { PageId } from '../../ui/registry/PageId';
import { pages } from '../pages';

const now = () => Math.floor(Date.now() / 1000);

/** Policies 1 to 6 are owned, and 1 is in force. */
async function openPolicies(freeIn = 0) {
  const game = await openFeature(pages, {}, { TwoButtonAlertPage });
  game.tell(({ player }) => {
    player.SetCompanyScale(6);
    player.SetDiamond(25);
    // Flags count from 0 and policies from 1, so policy 6 is flag 5.
    for (const id of [1, 2, 3, 4, 5, 6]) player.SetCompanyPolicyId(id - 1, true);
    player.SetCompanyPolicyPos(0, 1);
    // 0 stays 0; other values become a time in seconds that lies so far ahead.
    player.SetCompanyPolicyFreeTime(freeIn && now() + freeIn);
  });
  const page = await game.open(PageId.QIYE_GUIMO_MAIN, (opened) => opened.setData(2));
  pass(100);
  const { view } = page;
  /** Chooses a policy by its place in the list. */
  const choose = async (place: number, row: number) => {
    press(view[`view_policy_${place}`]);
    // The list page has to be loaded before getPage can find it.
    await loaded();
    const list = game.root.general.getPage(PageId.QIYE_POLICY_LIST)!;
    const { btn_check } = list.view.list.getCell(row).view;
    // The row reads the state of the box after a tap, so the box is changed before the press.
    btn_check.selected = !btn_check.selected;
    press(btn_check);
    return list;
  };
  return { ...game, page, view, choose };
}

test('a policy is chosen from a list and counts once it is saved', async () => {
  const { view, choose, sent, tell, tips } = await openPolicies();
  const list = await choose(0, 0);
  // Policy 1 is in force and therefore left out; of the other owned ones only 3 is of the kind
  // that this place takes.
  expect([list.view.txt_num.text, list.view.list.array.map(({ temp }: any) => temp.id)]).toEqual([
    '已选择1/1',
    [3],
  ]);
  // The tab shows the choice at once, though nothing has been sent yet.
  press(list.view.btn_pick);
  expect([view.view_policy_0.txt_name.text, view.lab_cost.text, view.btn_sure.visible]).toEqual([
    '名师带路',
    '免 费',
    true,
  ]);
  press(view.btn_sure);
  // One request carries all five places, with 0 for an empty one.
  expect(sent).toEqual([['company_policy', '[3,0,0,0,0]']]);
  // Once the server's data matches the choice there is nothing left to save, and the free time a
  // day ahead brings up the countdown.
  tell(({ player }) => {
    player.SetCompanyPolicyPos(0, 3);
    player.SetCompanyPolicyFreeTime(now() + DAY);
  });
  expect([view.btn_sure.visible, view.image_tip.visible, view.image_reset.visible]).toEqual([
    false,
    true,
    true,
  ]);
  // At scale 6 the fifth place is still locked, so a tap only brings a tip.
  press(view.view_policy_4);
  expect(tips).toEqual(['尚未解锁']);
});

test('only one policy can be selected, and none is not enough', async () => {
  const { choose, tips } = await openPolicies();
  const list = await choose(1, 0);
  const row = (i: number) => list.view.list.getCell(i).view.btn_check;
  row(1).selected = true;
  press(row(1));
  // checkSel has cleared the entry of the first row and refreshed the list, which takes the tick
  // out of its box.
  expect([row(0).selected, row(1).selected, list.view.txt_num.text]).toEqual([false, true, '已选择1/1']);
  row(1).selected = false;
  press(row(1));
  // With nothing selected, pick shows a tip and returns before it closes the page.
  press(list.view.btn_pick);
  expect([tips, list.isOpened, list.view.txt_num.text]).toEqual([['请选择要添加的政策'], true, '已选择0/1']);
});

test('before its time a change costs diamonds for each place', async () => {
  const { view, page, sent, player, tell } = await openPolicies(DAY);
  const tab = page.curTab as any;
  const put = (place: number, policy: number) => {
    // setPolicyIds acts on the selected card, so this has to come first.
    tab.selected = tab.cards[place];
    tab.setPolicyIds(policy);
  };
  put(0, 3);
  expect([view.lab_cost.text, view.lab_cost.color]).toEqual(['20', '#ffffff']);
  put(1, 2);
  // Two changed places at 20 each make 40, more than the 25 diamonds at hand, so the price turns
  // red.
  expect([view.lab_cost.text, view.lab_cost.color]).toEqual(['40', '#e32121']);
  press(view.btn_sure);
  // As the diamonds don't suffice, no change of policies is sent.
  expect(sent.map(([name]) => name)).toEqual(['cost_push_gift']);
  // He has bought some.
  tell((server) => server.player.SetDiamond(40));
  // 40 diamonds cover the price exactly, which is enough.
  press(view.btn_sure);
  expect(sent.at(-1)).toEqual(['company_policy', '[3,2,0,0,0]']);
  // Putting back what is in force, 1 and nothing, leaves no change to save. The server has
  // confirmed none of the earlier choices.
  put(0, 1);
  put(1, 0);
  expect([view.btn_sure.visible, player.GetCompanyPolicyPos(0)]).toEqual([false, 1]);
});

test('the countdown follows the clock of the server and ends in a free change', async () => {
  const { view, page } = await openPolicies(100);
  const tab = page.curTab as any;
  tab.selected = tab.cards[0];
  tab.setPolicyIds(3);
  const clock = vi.spyOn(app.sync, 'serverTimeBys', 'get');
  const end = app.objectMgr.mainPlayerData.GetCompanyPolicyFreeTime();
  // 3661 seconds are one hour, one minute and one second.
  clock.mockReturnValue(end - 3661);
  pass(1100);
  expect(view.txt_reset_time.text).toBe('01:01:01后可免费更换');
  // At the very second of the end the change is free already.
  clock.mockReturnValue(end);
  pass(1100);
  expect([view.image_reset.visible, view.lab_cost.text]).toEqual([false, '免 费']);
});

test('whoever leaves with unsaved changes is asked once', async () => {
  const { page, root, sent } = await openPolicies();
  const tab = page.curTab as any;
  tab.selected = tab.cards[0];
  tab.setPolicyIds(3);
  page.close();
  await loaded();
  const question = root.general.getPage(PageId.TWO_BUTTON_ALERT)!.view;
  press(question.btn_1);
  expect(sent).toEqual([['company_policy', '[3,0,0,0,0]']]);
});

test('new policies have been seen when their list closes', async () => {
  const game = await openFeature(pages);
  // Flag 1 belongs to policy 2.
  game.tell(({ player }) => player.SetCompanyPolicyId(1, true));
  vi.spyOn(app.clientDataRemoteMgr, 'getNewPolicyState').mockReturnValue(false);
  const page = await game.open(PageId.QIYE_POLICY_PRE);
  const [first, second] = page.view.list.array as { temp: { id: number } }[];
  // Ownership outweighs the id: 2 is owned and stands before 1.
  expect([first.temp.id, second.temp.id]).toEqual([2, 1]);
  page.close();
  // Policy 1 counts as new too, but isn't owned and so stays unmarked.
  expect(vi.mocked(app.clientDataRemoteMgr.setNewPolicyState).mock.calls).toEqual([[2]]);
});
