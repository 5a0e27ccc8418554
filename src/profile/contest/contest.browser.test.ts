/*
 * Runs both contest pages in a browser, from the comparison and its fee to the duels and their
 * result. `enter` opens the feature with a player at scale 15, and the tests then feed server
 * answers or payloads to the pages. `pass` moves the time on, so each step of the show can be
 * checked between its timers.
 */
import { expect, test } from 'vitest';
import { openFeature } from '../../testing/openFeature';
import { pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageBase } from '../../ui/page/PageBase';
import { PageId } from '../../ui/registry/PageId';
import { pages } from '../pages';

/**
 * Keeps whatever it is given, so that a test can read what the duels hand over.
 */
class ShangyeyanchuBattleResultPage extends PageBase {
  override readonly viewName = 'LaoBanShi_XinUI';
  result: any;
  setData(result: object): void {
    this.result = result;
  }
}

async function enter() {
  const game = await openFeature(pages, {}, { ShangyeyanchuBattleResultPage });
  game.tell(({ player }) => {
    player.SetCompanyScale(15);
    // High enough to exceed the rival's force, which makes the rate 100%.
    player.SetForce(10_000_000);
    player.SetDiamond(100);
  });
  return game;
}

const duel = (type: number, result = 1) => ({ type, id: 0, my_val: 5, target_val: 4, result });

test('values of both sides share a bar, and the fee is paid before anything is asked', async () => {
  const { open, sent, tell, answer, root } = await enter();
  const page = await open(PageId.QIYE_NENGLI_PK);
  const { view } = page;
  // The player has no value of this kind yet, so the rival's bar fills the whole 586.
  expect([view.txt_rate.text, view.view1.image0.width, view.view1.image1.width]).toEqual(['100%', 0, 586]);
  for (let i = 0; i < 2; i++) press(view.btn_go);
  // `splice(0)` also empties the list, so the next check sees just what was sent after the
  // diamonds were gone.
  expect(sent.splice(0)).toEqual([['company_scale_lv', 0, '', '']]);
  tell(({ player }) => player.SetDiamond(0));
  press(view.btn_go);
  expect(sent.map(([name]) => name)).toEqual(['cost_push_gift']);
  answer('OPRATE_COMPANY_SCALE_FORCE_FIGHT', '{"result":1,"fight_info":[]}');
  expect([page.isOpened, root.general.isOpened(PageId.QIYE_NENGLI_BATTLE)]).toEqual([false, true]);
});

test('equal halves stand for two values of nothing', async () => {
  const { open, player } = await enter();
  // At this scale no target is found, so both values are 0 and the bar is split into 293 and 293.
  player.SetCompanyScale(99);
  const { view } = await open(PageId.QIYE_NENGLI_PK);
  expect([view.view1.image0.width, view.view1.image1.width]).toEqual([293, 293]);
});

test('the duels follow each other, and the result follows the last, however few there are', async () => {
  const { open, root } = await enter();
  const payload = JSON.stringify({ result: 1, fight_info: [duel(1), duel(2, 0)] });
  const page = await open(PageId.QIYE_NENGLI_BATTLE, (opened) => opened.setData(payload));
  const { view } = page;
  const flags = () =>
    [view.win0, view.t_win0, view.win1].map(
      ({ image_flag }) => image_flag.visible && image_flag.skin.slice(-5, -4),
    );
  // Just past the 500 ms pause: the first duel is on show but not yet marked.
  pass(520);
  expect([view.box_yiren.visible, flags()]).toEqual([true, [false, false, false]]);
  // Now at 2370 ms, beyond the first mark at 2300, when the second duel has already taken the
  // stage.
  pass(1850);
  expect([view.box_ds.visible, flags()]).toEqual([true, ['1', '2', false]]);
  // At 4220 ms the second duel is over too, its end being due at 4100.
  pass(1850);
  const { result } = root.topUnder.getPage(PageId.SHANGYEYANCHU_BATTLE_RESULT) as any;
  expect([page.isOpened, result.type, result.is_qiye, result.t_name]).toEqual([false, 1, true, '远方娱乐']);
});

test('whoever leaves during the duels sees no result', async () => {
  const { open, root } = await enter();
  const payload = JSON.stringify({ result: 1, fight_info: [duel(1)] });
  const page = await open(PageId.QIYE_NENGLI_BATTLE, (opened) => opened.setData(payload));
  // Falls between the start of the duel at 500 ms and its clash at 1500; the 5000 ms that follow
  // would be ample for the result to appear.
  pass(1000);
  page.close();
  pass(5000);
  expect(root.topUnder.isHavePage).toBe(false);
});
