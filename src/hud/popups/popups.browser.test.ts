/*
 * Opens three of the popups in a real HUD, presses their buttons and looks at the labels, the
 * visible boxes and the calls that would go to the server. The helper open replaces the writing
 * end of the network by a recorder, so each test can compare the names and fields of what was
 * sent.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { HOUR } from '../../core/time';
import { EventDispatcher } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { NOW, openHud } from '../../testing/openHud';
import { press } from '../../testing/press';
import type { PageOf } from '../../ui/registry/PageClass';
import { PageId } from '../../ui/registry/PageId';

/**
 * Stands in for the manager that the HUD and the level page ask. It knows texts for kinds 5 and 6
 * only; the second is the income, which the page multiplies by 60.
 */
const qiyeMgr = {
  handel: new EventDispatcher(),
  updateJiFenRed: () => false,
  isHavePolicy: () => false,
  qiyeAddSting: (kind: number) => ({ 5: '属性：+{0}', 6: '效益：+{0}/时' })[kind] ?? '',
};

async function open<Id extends number>(
  id: Id,
  fill?: (page: PageOf<Id>) => void,
  options: Parameters<typeof openHud>[0] = {},
) {
  // The managers are merged apart from the other options, so a test can add its own without losing
  // this one.
  const game = await openHud({ ...options, managers: { qiyeMgr, ...options?.managers } });
  const sent: unknown[][] = [];
  // Notes the readable name of the call in front of its fields, and nothing leaves the test.
  vi.spyOn(app.network as any, 'write').mockImplementation((...[opcode, fields]) => {
    sent.push([app.network.getFuncName(opcode as number), ...(fields as unknown[])]);
  });
  const page = await game.open(id, fill);
  return { ...game, page, view: page.view as PageOf<Id>['view'], sent };
}

test('the income of an absence flies to the money bar, however the page is closed', async () => {
  const begin = (player: any) => {
    player.SetOffLineTime(NOW - HOUR / 2);
    player.SetBanknoteBenefit(20);
    player.SetVip(1);
  };
  const { root, view } = await open(PageId.OFFLINE_PROFIT_PAGE, undefined, { begin });
  const show = vi.spyOn(root.topUnder, 'showReward').mockReturnValue();
  // Half an hour brings 600, so the benefit of 20 counts by the minute: 20 × 60 × 0.5.
  expect([view.label_offline_time.text, view.label_profit.text]).toEqual(['离线时间：30分', '600']);
  // This is the button that leads to a higher VIP level, not the plain closing one; the reward has
  // to appear all the same.
  press(view.btn_1);
  expect(show).toHaveBeenCalledWith([19, 600], null, true, null, false);
});

test('a larger company: the player allows it, and reads what it has brought', async () => {
  const { page, view, sent, tell } = await open(PageId.STAGE_LEVELUP_PAGE, undefined, {
    begin: (player) => player.SetCompanyScale(2),
  });
  expect([view.box_go.visible, view.box_info.visible]).toEqual([true, false]);
  press(view.btn_up);
  // The scale is still 2, so the second press must not send another request.
  press(view.btn_up);
  expect(sent).toEqual([['company_scale_lv', 0, '', '']]);

  const [old, now] = [2, 3].map((scale) => TemplateStore.getQiyeTempById(scale)!);
  // Changes the rows in the store itself, so that the page reads these numbers and the test does
  // not hang on the real tables.
  Object.assign(old, { add_show: [5, 10, 6, 25] });
  Object.assign(now, { add_show: [5, 12, 6, 30], award: [1, 60, 2, 2000] });
  // The new scale has to arrive first, as updataInfo reads it from the player and takes the row
  // below it for the old values.
  tell((player) => player.SetCompanyScale(3));
  page.updataInfo();
  const { txt_old0, txt_new0, txt_old1, txt_new1, txt_old2, view_item0, view_item2 } = view;
  expect([txt_old0, txt_new0, txt_old1, txt_new1, txt_old2].map(({ text }) => text)).toEqual([
    '属性：+10',
    '属性：+12',
    '效益：+1500/时',
    '效益：+1800/时',
    '',
  ]);
  // Two bonuses leave 30 pixels of height, half of it above them; two items fill two cells, and
  // the third is hidden.
  expect([txt_new0.y, view_item0.x, view_item2.visible]).toEqual([67 + 15, 126 + (367 - 184) / 2, false]);
});

test('an answer to one of the staff goes to the server with his question', async () => {
  const { root, view, sent } = await open(PageId.WORKER_EVENT, (page) => page.setData(2, 3, 1));
  const { describe, content } = TemplateStore.getHud_outputTempById(2)!;
  expect([view.label_desc.text, `${view.btn_1.label}|${view.btn_2.label}`]).toEqual([describe, content]);
  press(view.btn_2);
  // The fields are the event, the second answer and the worker; department 1 is not among them.
  expect(sent).toEqual([['staff_fuli', 2, 2, 3]]);
  expect(root.general.isOpened(PageId.WORKER_EVENT)).toBe(false);
});
