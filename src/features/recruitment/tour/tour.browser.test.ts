/*
 * Plays the server for the tour page and checks what the page sends, what it shows and in which
 * order. The tests begin with openTours, which fills the bag, picks the offer and opens the page;
 * then they press buttons, change the player through tell, or reply through answer. The pages a
 * tour leads to are replaced by Other, which keeps what it was told for comparison.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { ItemData } from '../../../objects/player/ItemData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import { isTourDue } from './offer';

const OFFER = 2;

/** Stands for the pages that the tour leads to. */
class Other extends PageBase {
  override readonly viewName = 'Tips_1UI';
  /**
   * Holds the arguments of the latest call, whichever of the two setters received them.
   */
  told: unknown[] = [];
  setData(...told: unknown[]): void {
    this.told = told;
  }
  setMusicData(...told: unknown[]): void {
    this.told = told;
  }
}

async function openTours(tickets: number) {
  const game = await openFeature(pages, {}, { CommonItemPage: Other, ItemTipsSyPage: Other });
  const rewards = vi.spyOn(game.root.topUnder, 'showReward').mockReturnValue();
  const offer = TemplateStore.getTour_showTempById(OFFER)!;
  game.tell(({ items, player }) => {
    // Entry and count must share one place, or the bag would not hold `tickets` pieces of the
    // second tour's ticket.
    const place = ItemData.BAG_TYPE_CAILIAO * 1000;
    items.SetEntry(place, offer.cost2[0]);
    items.SetItemCount(place, tickets);
    player.SetTourId(OFFER);
    // Far beyond the number of stops, so stopOf falls back to the last one, which the first test
    // expects as `at(-1)`.
    player.SetTourCount(99);
  });
  const page = await game.open(PageId.SELECT_XHYC_PAGE);
  pass(1000, 50);
  const { view } = page;
  // Taking the messages out of the list makes each call report just what was sent since the call
  // before.
  const asked = () => game.sent.splice(0).filter(([name]) => name === 'tour_go');
  return { ...game, offer, view, asked, rewards };
}

test('a tour is paid once; its chest opens before the rest is shown', async () => {
  const { view, asked, answer, rewards, root, offer, tell } = await openTours(5);
  expect([view.txt_travel_1.text, view.txt_cost_1.text]).toEqual([
    `巡演地点：${offer.show.split('|').at(-1)}`,
    '5/5',
  ]);
  // The second press comes before any answer and must not send another request.
  for (let i = 0; i < 2; i++) press(view.btn_travel_1);
  expect(asked()).toEqual([['tour_go', 2]]);
  answer('OPRATE_TOUR_AWARD_SUCCESS', { base_award: [2, 100], bx_award: [1, 30] });
  const chest = root.general.getPage(PageId.COMMON_ITEM_PAGE) as unknown as Other;
  // The chest has been told its content, while the list of shown rewards is still empty: the base
  // award waits until the chest is closed.
  expect([chest.told, rewards.mock.calls]).toEqual([[0, [1, 30], 6], []]);
  chest.close();
  pass(500, 50);
  expect(rewards.mock.lastCall![0]).toEqual([2, 100]);
  // Another day, another offer.
  tell(({ player }) => {
    player.SetTourId(OFFER + 1);
    player.SetTourCount(0);
  });
  // With a count of 0, stopOf picks the first stop of the new offer.
  expect(view.txt_travel_0.text).toBe('巡演地点：西安');
  // Without `bx_award` no chest stands in between, so the reward is shown at once.
  answer('OPRATE_TOUR_AWARD_SUCCESS', { base_award: [2, 7] });
  expect(rewards.mock.lastCall![0]).toEqual([2, 7]);
});

test('missing tickets are for sale; without an offer nothing happens', async () => {
  const { view, asked, root, offer, tell } = await openTours(2);
  expect(isTourDue()).toBe(false);
  press(view.btn_travel_1);
  const sale = root.general.getPage(PageId.ITEM_TIPS_SY) as unknown as Other;
  // Five tickets are needed and two are held, so nothing is sent and the sale is told of the
  // missing 3.
  expect([asked(), sale.told[0], sale.told[3]]).toEqual([[], offer.cost2[0], 3]);
  sale.close();
  tell(({ player }) => player.SetTourId(0));
  press(view.btn_travel_0);
  press(view.box_baoxiang);
  expect([asked(), view.box_empty.visible, view.box_reward_info.visible]).toEqual([[], true, false]);
  expect(app.objectMgr.mainPlayerData.GetTourId()).toBe(0);
});
