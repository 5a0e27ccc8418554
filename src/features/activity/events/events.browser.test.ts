import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { EventType } from '../../../objects/global/timedEvents';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const { PFLB, DJZY, XYZM, YXZX_CGW } = EventType;

/** The hall on a day with some events: each runs, or begins in an hour. */
async function openHall(events: readonly (readonly [type: number, isAnnounced?: boolean])[]) {
  const game = await openGame(pages);
  const now = app.sync.serverTimeBys;
  app.activityMgr.updateYYSDData = () => {};
  app.activityMgr.yysdList = events.map(([type, isAnnounced], i) => ({
    type,
    parameter: 1,
    khd_opentime: isAnnounced ? now - HOUR : 0,
    start_time: isAnnounced ? now + HOUR : now - HOUR,
    end_time: now + (4 + i) * HOUR,
  }));
  return game;
}

test('banners stand without gaps in their own order, and lead to events that have begun', async () => {
  const game = await openHall([[YXZX_CGW], [DJZY], [XYZM, true]]);
  const { view } = await game.open(PageId.ACTIVITY_YYSD_MAIN_PAGE);
  pass(2000);
  const banners = (): any[] => (view.panel as any).content.children;
  const shown = () => banners().map(({ type, x, y }) => [type, x, y]);
  expect(shown()).toEqual([
    [XYZM, 19, 0],
    [DJZY, 14, 437],
    [YXZX_CGW, 14, 729],
  ]);
  await game.tap('label_time');
  expect(game.tips).toEqual(['59分后开启']);
  const [, night] = banners();
  expect([night.view.lab_jiesuo.text, night.view.img_red.visible]).toEqual(['04时59分后结束', false]);
  game.tell(({ player }) => player.SetActiveDjzy35(1));
  expect(night.view.img_red.visible).toBe(true);
  await game.tap('04时59分后结束');
  expect(game.root.general.isOpened(PageId.ACTIVITY_DJZY_MAIN_PAGE)).toBe(true);
  app.activityMgr.yysdList = [];
  app.activityMgr.event('ACTIVITY_YYSD_CHANGED');
  expect(shown()).toEqual([]);
});

test('an outfit is bought, then taken once', async () => {
  const game = await openHall([[PFLB]]);
  const buy = vi.spyOn(app.wxTool, 'gotoRecharge').mockReturnValue();
  const { view } = await game.open(PageId.ACTIVITY_SKIN_GIFT_PAGE);
  expect([view.label_skin_name.text, view.view_item2.visible, view.btn_get.visible]).toEqual([
    '银河歌姬',
    true,
    false,
  ]);
  const outfit = TemplateStore.getHy_pifuTempById(1)!.pf_id;
  game.tell(({ player }) => player.SetStarClotheBit(outfit, true));
  await game.tap('btn_buy');
  expect([game.tips.splice(0), buy.mock.calls]).toEqual([['您已经获得过该皮肤了哦~'], []]);
  game.tell(({ player }) => player.SetStarClotheBit(outfit, false));
  await game.tap('btn_buy');
  expect(buy).toHaveBeenCalledWith(115, 1);
  game.tell(({ player }) => player.SetActivePiFuBit(0, true));
  expect([view.box_buy.visible, app.activityMgr.checkYYSDRed()]).toEqual([false, true]);
  await game.tap('btn_get');
  expect(game.sent.at(-1)).toEqual(['acs_pflb']);
  game.tell(({ player }) => player.SetActivePiFuBit(1, true));
  await game.tap('btn_get');
  expect([game.tips, app.activityMgr.checkYYSDRed()]).toEqual([['已领取~'], false]);
});

test('an event that has not begun is not shown', async () => {
  const game = await openHall([[PFLB, true]]);
  await game.open(PageId.ACTIVITY_SKIN_GIFT_PAGE);
  pass(20);
  expect([game.tips, game.sees('box_buy')]).toEqual([['活动未开启~'], false]);
});
