/*
 * Opens three of the tips pages with chosen player data and checks what they show and send. Time
 * is moved on by hand with pass, so timers and tweens can be tested at exact moments. The expected
 * numbers come partly from the template tables, partly from the layout constants of the pages.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { MusicBuyGoldPage } from './MusicBuyGoldPage';
import { MusicSzTipsPage } from './MusicSzTipsPage';
import { MusicTargetPage } from './MusicTargetPage';

const openTips = () => openFeature({ MusicBuyGoldPage, MusicSzTipsPage, MusicTargetPage });
const SONG = 18;

test('the bar runs to the next level and on from there, and stays full at the last one', async () => {
  const { open, tell } = await openTips();
  const [first, second] = TemplateStore.data.tb_shulian;
  // Puts level and experience of the song into the player's data. The lists count from 0, so song
  // 18 is at position 17.
  const know = (level: number, exp: number) =>
    tell(({ music }) => {
      music.SetMusicId(SONG - 1, SONG);
      music.SetMusicSkilledLv(SONG - 1, level);
      music.SetMusicSkilledExp(SONG - 1, exp);
    });
  const show = (gained: number) =>
    open(PageId.MUSIC_TARGET, (page) => page.setData(TemplateStore.getChangpianTempById(SONG), gained));
  // Level 0 stands for a song not sung yet: the page shows it as level 1, but with no bonus.
  know(0, 0);
  const fresh = await show(3);
  expect([fresh.view.label_sl.text, fresh.view.label_tips.text]).toEqual([
    '唱片熟练程度:Lv.1',
    '熟练度加成:唱片分数+0%',
  ]);
  fresh.close();
  // One short of the first step: 3 gained fill it with 1 and carry 2 over, which is the 2 expected
  // further down.
  know(1, first.music - 1);
  const rising = await show(3);
  expect([rising.view.label_exp.text, rising.view.view_up.visible]).toEqual([
    `${first.music - 1}/${first.music}`,
    false,
  ]);
  // Long enough for the whole run: 300 to begin, 300 to fill the bar and 300 for the rest make
  // 900.
  pass(1200);
  const { view } = rising;
  expect([view.label_sl.text, view.label_exp.text, view.view_up.visible]).toEqual([
    '唱片熟练程度:Lv.2',
    `2/${second.music}`,
    true,
  ]);
  rising.close();
  // Levels count from 1 and positions from 0, hence the + 1. If no row has a need of 0, findIndex
  // gives -1, the sum is 0, and 999 is used in its place.
  know(TemplateStore.data.tb_shulian.findIndex(({ music }) => music <= 0) + 1 || 999, 0);
  const full = await show(3);
  pass(1200);
  expect([full.view.label_exp.text, full.view.progress_exp.value]).toEqual(['MAX', 1]);
});

test('who is seated next takes over the hint, which goes by itself', async () => {
  const { open, tell } = await openTips();
  tell(({ stars }) => stars.SetStarId(14, 15));
  // No skill, but three artists of type 1, which is enough for two lines.
  const page = await open(PageId.MUSIC_SZ_TIPS, (hint) => hint.setData(15, 0, 1, 3));
  expect([page.view.box_type1.visible, page.view.box_type2.visible]).toEqual([true, true]);
  pass(1000);
  page.setData(15, 0, 0, 0);
  // With nothing to tell, the height is just the top margin of 15.
  expect([page.view.box_type1.visible, page.view.image_bg.height]).toEqual([false, 15]);
  pass(1000);
  // 2000 have passed since the first call but 1000 since the second, so the page is open because
  // the 1500 began anew. The next 600 bring it to 1600.
  expect(page.isOpened).toBe(true);
  pass(600);
  expect(page.isOpened).toBe(false);
});

test('another golden challenge is paid once, and told when it is there', async () => {
  const { open, tell, sent, tips } = await openTips();
  tell(({ player }) => {
    player.SetVip(1);
    player.SetDiamond(1000);
  });
  const page = await open(PageId.MUSIC_BUY_GOLD);
  expect([page.view.label_desc.text, page.view.label_price.text]).toEqual(['限购：0/1', '50']);
  press(page.view.btn_buy);
  // The order is sent and the page closed, but no tip appears yet: success is told when the new
  // count arrives.
  expect([sent.pop(), tips, page.isOpened]).toEqual([['buy_add_timer', 9, 0], [], false]);
  tell(({ player }) => player.SetRecordGoldBuyCount(1));
  expect(tips).toEqual(['购买成功！~']);
  // Opened anew, the page reads a count of 1 against a limit of 1 and refuses.
  const again = await open(PageId.MUSIC_BUY_GOLD);
  press(again.view.btn_buy);
  expect(tips.pop()).toBe('今日购买次数已用完！~');
});
