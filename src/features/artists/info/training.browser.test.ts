/*
 * Checks training and advancing an artist by opening the real page on prepared game state,
 * pressing its buttons and looking at the messages sent and the texts shown. The tests start from
 * `openTraining`, which prepares two artists, opens the page on the stronger one and hands back
 * the view together with `trained`. State changes go through `tell`, server replies through
 * `answer`, and time moves on with `pass`, so each expectation holds for a chosen moment.
 */
import { expect, test } from 'vitest';
import { EngineEvent, stage, type ViewOf } from '../../../engine';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { AbilityUpPage } from '../../../ui/rewards/AbilityUpPage';
import { StarInfoPage } from './StarInfoPage';
import { StarJinxiuPage } from './StarJinxiuPage';

const [SSR, SR] = [15, 9];

/** An artist of level 17, whose stage ends at 20, and a weaker one. */
async function openTraining() {
  const game = await openFeature({ StarInfoPage, StarJinxiuPage, AbilityUpPage });
  game.tell(({ stars, player }) => {
    for (const [id, force] of [
      [SSR, 3000],
      [SR, 700],
    ]) {
      // Artists are stored by index, which is one less than their id: artist 15 lives at 14.
      stars.SetStarId(id - 1, id);
      stars.SetStarLv(id - 1, 17);
      stars.SetStarForce(id - 1, force);
    }
    player.SetDollar(1e6);
    player.SetJieQu(1);
  });
  const page = await game.open(PageId.STAR_INFO_PAGE, (opened) => opened.setData(1, SSR - 1));
  pass(1000);
  // A sent message is an array with its name in front. The name is cut off, so `[[1, SSR]]` stands
  // for a single message with the values 1 and 15.
  const trained = () => game.sent.filter(([name]) => name === 'star_xunlian').map(([, ...values]) => values);
  return { ...game, page, view: page.view, trained };
}

test('ten times are no more than the levels that the stage has left', async () => {
  const { view, trained, tell } = await openTraining();
  // From level 17 to 20 there are three levels, at 1700, 1800 and 1900, so the button offers three
  // times for 5400.
  expect([view.btn_ten.label, view.txt_train_cost.text, view.btm_ten_cost.text]).toEqual([
    '训练3次',
    '1700',
    `${1700 + 1800 + 1900}`,
  ]);
  press(view.btn_ten);
  // The second press follows with no time in between and must not send a second message.
  press(view.btn_ten);
  expect(trained()).toEqual([[1, SSR]]);
  tell(({ player }) => player.SetDollar(100));
  pass(200);
  press(view.btn_train);
  expect(trained()).toHaveLength(1);
});

test('at the limit only another stage helps, which needs a district and materials', async () => {
  const { view, trained, tell, tips, sent } = await openTraining();
  tell(({ stars }) => {
    stars.SetStarLv(SSR - 1, 40);
    stars.SetStarStage(SSR - 1, 1);
  });
  expect([view.box_train_base.visible, view.box_jinxiu_base.visible]).toEqual([false, true]);
  expect([view.txt_jx_lv_new.text, view.txt_jinxiu_desc.text, view.txt_jinxiu_add_0.text]).toEqual([
    'Lv.2',
    '艺人等级上限+20',
    '+75',
  ]);
  press(view.btn_train);
  pass(200);
  press(view.btn_jinxiu);
  expect([trained(), tips.length, tips[0]]).toEqual([[], 1, expect.stringContaining('可继续进阶')]);
  tell(({ player }) => player.SetJieQu(2));
  pass(200);
  press(view.btn_jinxiu);
  expect(sent.map(([name]) => name)).not.toContain('star_jinxiu');
});

type StarView = ViewOf<'YiRen_XXUI'>;

test.each([
  ['the finger leaves', (view: StarView) => view.btn_train.fire(EngineEvent.MOUSE_OUT)],
  ['it is released elsewhere', (view: StarView) => view.fire(EngineEvent.MOUSE_UP)],
  ['the player goes to another window', () => stage.fire(EngineEvent.BLUR)],
])('a long press trains on until %s', async (_, end) => {
  const { view, trained, root } = await openTraining();
  view.btn_train.fire(EngineEvent.MOUSE_DOWN);
  pass(990);
  // After 990 of holding nothing is sent yet; by 1510 in all, at least three messages must have
  // gone out.
  expect(trained()).toEqual([]);
  pass(150);
  // Each level makes the company stronger, which is celebrated.
  root.topUnder.showAbility(1, 2);
  pass(370);
  expect(trained().length).toBeGreaterThanOrEqual(3);
  end(view);
  const { length } = trained();
  pass(1000);
  expect(trained()).toHaveLength(length);
});

test('a result belongs to the artist who was asked for, whoever is shown by then', async () => {
  const { view, answer, root, tell } = await openTraining();
  press(view.btn_train);
  pass(200);
  answer('OPRATE_STAR_SHENGJI_SUCCESS', '{"lv":18}');
  expect(view.txt_add_lv.text).toBe('LV+1');
  tell(({ stars }) => stars.SetStarLv(SSR - 1, 20));
  press(view.btn_next_base);
  pass(400);
  // Artist 15 stands at level 20 by now, so three remaining levels can only belong to artist 9,
  // still at 17.
  expect(view.btn_ten.label).toBe('训练3次');
  answer('OPRATE_STAR_JINXIU_SUCCESS', '{"lv":1}');
  await loaded();
  const popup = root.general.getPage(PageId.STAR_JINXIU_PAGE)!;
  expect(popup.view.txt_attr_new_0.text).toBe(`声线+${15 * 19 + 75}`);
  expect(popup.view.btn_close.mouseEnabled).toBe(false);
  pass(900);
  expect(popup.view.btn_close.mouseEnabled).toBe(true);
});
