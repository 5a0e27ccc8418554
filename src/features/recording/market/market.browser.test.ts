/*
 * Opens the two market pages in a real page environment, presses their controls as a player would
 * and checks what the views show and what is sent. The first test follows a headline from no news,
 * through the tap that unseals it, to news that changes under an open page. The second walks
 * through choosing an artist and a level until the request leaves. Server data enters through
 * tell, and both tests start from openMarket.
 */
import { expect, test } from 'vitest';
import { openFeature } from '../../../testing/openFeature';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { TonggaoSelectStarPage } from '../../careers/TonggaoSelectStarPage';
import { MusicMarketPage } from './MusicMarketPage';
import { MusicReduChaozuoPage } from './MusicReduChaozuoPage';

const openMarket = () =>
  openFeature({ MusicMarketPage, MusicReduChaozuoPage }, {}, { TonggaoSelectStarPage });
/**
 * Builds the event list as JSON text with one event in it. Fields given in more win, so news({
 * star_id: 0 }) keeps des_id 211.
 */
const news = (more: object) =>
  JSON.stringify([{ id: 1, des_id: 211, star_id: 15, effect: 10, style: 0, ...more }]);

test('a new headline is sealed until it is tapped, and open from then on', async () => {
  const { open, tell, player } = await openMarket();
  player.guid = 'playerdata.71';
  const none = await open(PageId.MUSIC_MARKET_PAGE);
  expect([none.view.box_info.visible, none.view.image_open.visible]).toEqual([false, false]);
  none.close();
  // The id falls between 212 and 217, so the stored mark reads something like 214|15.
  tell(({ player }) => player.SetRecordEventList(news({ des_id: 212 + Math.floor(Math.random() * 6) })));
  const first = await open(PageId.MUSIC_MARKET_PAGE);
  expect(first.view.box_info.visible).toBe(false);
  press(first.view.image_open);
  expect([first.view.box_info.visible, first.view.label_content.innerHTML]).toEqual([
    true,
    '洛依依录制属性+10%',
  ]);
  first.close();
  const again = await open(PageId.MUSIC_MARKET_PAGE);
  expect([again.view.box_info.visible, again.view.image_open.visible]).toEqual([true, false]);
  // The page stays open from here on, so its texts must follow the data without a new opening.
  tell(({ player }) => player.SetRecordEventList(news({ id: 7, effect: 20, star_id: 0, style: 5 })));
  expect(again.view.label_content.innerHTML).toBe('流行曲风唱片销量+20%');
  expect(again.view.image_genre.skin).toContain('qufeng_5');
  tell(({ player }) => player.SetRecordEventList(news({ star_id: 999 })));
  expect(again.view.label_starNews.text).toContain('未知明星');
});

test('an artist is talked about for as much heat as it costs', async () => {
  const { open, tell, tips, sent, root } = await openMarket();
  tell(({ stars, player }) => {
    // Star ids count from 1 and their slots from 0, so star 15 goes to slot 14.
    for (const [id, force] of [
      [5, 100],
      [15, 900],
    ]) {
      stars.SetStarId(id - 1, id);
      stars.SetStarForce(id - 1, force);
      stars.SetStarStars(id - 1, 2);
    }
    player.SetMediaHeat(800);
  });
  const page = await open(PageId.MUSIC_REDU_CHAOZUO_PAGE);
  const { view } = page;
  press(view.btn_sure);
  expect(tips.pop()).toBe('还没选择炒作艺人~');
  press(view.view_head);
  const picker = root.general.getPage(PageId.TONGGAO_SELECT_STAR_PAGE)!;
  // The list of the picker fills some time after opening, so the button must wait until both stars
  // are there.
  await expect.poll(() => picker.view?.list.array.length).toBe(2);
  press(picker.view.btn_use);
  expect([picker.isOpened, view.view_head.lab_name.text]).toEqual([false, '洛依依']);
  // Two steps up reach the end, where 1800 is asked and 800 is there. One step back the press goes
  // through, and the request carries 2.
  press(view.btn_nex);
  press(view.btn_nex);
  expect([view.btn_nex.disabled, view.label_cost.text]).toEqual([true, '800/1800']);
  press(view.btn_sure);
  expect(tips.pop()).toBe('媒体热度不足！~');
  press(view.btn_pre);
  press(view.btn_sure);
  expect([sent.pop(), page.isOpened]).toEqual([['record_event_hype', 15, 2], false]);
});
