/*
 * Tests the disk pages against a player whose next disk is 90 seconds away. Time is moved by
 * setting the reply time or by letting timers pass, and the requests sent are then counted by
 * name. The shared setup has to run before a page opens, since pages read the player while
 * opening.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import { Protocol } from '../../../net/protocol/Protocol';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { PrivilegePackRow } from '../../items/gifts/PrivilegePackRow';
import { DiskTjPage } from './DiskTjPage';
import { GetRecordPage } from './GetRecordPage';
import { MusicBuyDiskPage } from './MusicBuyDiskPage';

const openDisks = async () => {
  // The handler is a real dispatcher because the list of ways listens on it when a privilege pack
  // is shown. The other two methods do nothing.
  const wxTool = { senMsgToPlatform() {}, TADataInfo() {}, handel: new EventDispatcher() };
  const game = await openFeature({ DiskTjPage, GetRecordPage, MusicBuyDiskPage }, { wxTool });
  const asked = (name: string) => game.sent.filter(([request]) => request === name).length;
  const now = app.sync.serverTimeBys;
  game.tell(({ player }) => {
    player.SetVip(1);
    player.SetDiamond(1000);
    player.SetRecordReplyTime(now + 90);
  });
  return { ...game, asked, now };
};

test('the machine hands out a disk when it is due, and one can be bought', async () => {
  const { open, tell, asked, answer, tips, now } = await openDisks();
  const page = await open(PageId.MUSIC_BUY_DISK);
  const { view } = page;
  expect([view.label_sc.text, view.label_yl.text, view.label_limit.text]).toEqual(['4张', '0张', '限购:0/4']);
  expect(view.label_tips.text).toMatch(/^1分\d+秒后可制造出一张光盘$/);
  // One second overdue is enough for the watching page to request the disk at once, without
  // waiting for its timer.
  tell(({ player }) => player.SetRecordReplyTime(now - 1));
  expect(asked('get_record_card')).toBe(1);
  tell(({ player }) => player.SetRecordReplyCount(4));
  // This covers two ticks of 500 ms. The count of requests must stay at 1, since the machine has
  // reached its limit of 4.
  pass(1100);
  expect([asked('get_record_card'), view.label_tips.text]).toEqual([1, '今日光盘已全部制造完毕']);
  press(view.btn_buy);
  // The second press comes before an answer and must not buy again. The page stays open until the
  // result is in.
  press(view.btn_buy);
  expect([asked('buy_record_card'), page.isOpened]).toEqual([1, true]);
  answer('OPRATE_RECORD_BUY_CARD');
  expect([tips.pop(), page.isOpened]).toEqual(['购买成功！~', false]);
});

test('the list of ways follows what the player has bought and holds', async () => {
  const { open, tell, asked, tips, now } = await openDisks();
  const page = await open(PageId.DISK_TJ);
  // The cells are collected at each call in the order of the ways: the sale is at 0 and the
  // machine at 3.
  const rows = () => page.view.list.cells.map((cell: any) => cell.view);
  expect(rows()[3].lab_content.text).toMatch(/^1分\d+秒后可制造出一张光盘$/);
  tell(({ player }) => player.SetRecordReplyTime(now - 1));
  expect(asked('get_record_card')).toBe(1);
  press(rows()[0].btn_buy1);
  press(rows()[0].btn_buy1);
  expect(asked('buy_record_card')).toBe(1);
  tell(({ player }) => {
    player.SetRecordBuyCount(4);
    // Three disks fill the store. The machine row must say so even though its disk is overdue.
    player.SetDisk(3);
  });
  const [sale, , , machine] = rows();
  expect([sale.btn_buy1.visible, sale.btn_buy.visible, sale.label_limit.text]).toEqual([
    false,
    true,
    '限购:4/4',
  ]);
  expect(machine.lab_content.text).toBe('当前光盘已满，机器停工');
  expect(tips).toEqual([]);
});

test('the privilege of the studio is for sale above the other ways', async () => {
  const { open, tell, now } = await openDisks();
  // The activities have to be answered before the page opens, because it looks for the pack only
  // once, while opening.
  app.network.disptchHanlder(Protocol.MSG_YUNYING_HUODONG_QUERY, { data: '[]' });
  const { view } = await open(PageId.DISK_TJ);
  const row = view.box_root.children.find((node) => node instanceof PrivilegePackRow) as PrivilegePackRow;
  expect([row.view.$name.text, row.view.btn_buy.visible, row.y]).toEqual(['录音棚特权', true, 52]);
  // The list must start below the pack, measured at the pack's reduced scale.
  expect(view.list.y).toBeGreaterThanOrEqual(row.y + row.scaleY * row.view.height);
  // The gift time is kept under number 2, although the page finds the pack at index 1.
  tell(({ player }) => player.SetPrivilegeGiftTime(2, now + HOUR));
  expect([row.view.btn_buy.visible, row.view.box_time.visible]).toEqual([false, true]);
});

test('new records are shown alone or up to three beside each other', async () => {
  const { open } = await openDisks();
  // An array with one id gets the large card, just as a bare number would.
  const one = await open(PageId.GET_RECORD_PAGE, (page) => page.setData([19]));
  expect([one.view.view_cp.label_name.text, one.view.box_cps.visible]).toEqual(['霓虹心跳', false]);
  one.close();
  const some = await open(PageId.GET_RECORD_PAGE, (page) => page.setData([19, 18]));
  const { view_cp_1, view_cp_2, box_cps } = some.view;
  // The third card has no record and is hidden, and the group moves to 364 + 116 = 480.
  expect([view_cp_1.visible, view_cp_2.visible, box_cps.x]).toEqual([true, false, 480]);
});
