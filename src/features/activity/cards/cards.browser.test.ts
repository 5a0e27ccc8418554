/*
 * Runs the card page in a real game with a bought silver card and an unbought gold one, and checks
 * its labels, its buttons and the requests they send.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const { BIT_BUY_YUE_KA1, BIT_RECHARGE_YUE_KA1 } = PlayerData;

test('a card brings the artist it was bought with, and pays once a day until it ends', async () => {
  const game = await openGame(pages);
  const nameOf = (offer: number) => {
    const item = TemplateStore.getItemTempById(TemplateStore.data.tb_yueka1[offer].show_star);
    return TemplateStore.getArtistTempById(item!.pos)?.name;
  };
  game.tell(({ player, activity }) => {
    player.SetPlayerBit(BIT_BUY_YUE_KA1, true);
    activity.SetActSilverYueKaGroup(1);
    activity.SetActGoldYueKaGroup(1);
    // Bought id 4 means index 3 among the offers of stage 1: with four of them, (4 + 4 - 1) % 4 =
    // 3, hence nameOf(3) below.
    activity.SetActSilverYueKaId(4);
    activity.SetActYuekaSilverTime(Math.floor(app.now) + 90);
  });
  const { view } = await game.open(PageId.ACTIVITY_YK_PAGE);
  // The end is 90 seconds ahead and the page adds one, so 91 seconds show; gold has no end time
  // and stays empty.
  expect([view.lab_name_0.text, view.lab_time0.text, view.lab_time1.text]).toEqual([
    nameOf(3),
    '剩余时间：1分31秒',
    '',
  ]);
  await game.tap('btn_get_0');
  game.tell(({ player }) => player.SetPlayerBit(BIT_RECHARGE_YUE_KA1, true));
  expect(view.btn_get_0.disabled).toBe(true);
  await game.tap('btn_1');
  // Gold is not bought, so its first offer, id 1, goes out with the card's price id 9.
  expect(game.sent).toEqual([
    ['yueka_award', 1],
    ['recharge', 9, '1'],
  ]);
});
