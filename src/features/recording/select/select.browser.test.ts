/*
 * Runs the selection page in a browser against a game with prepared player data, and checks order,
 * modes, purchases and the grid by what the views show. Each test opens the page through
 * openSelect, which also lets the opening tweens run out. After a change of mode a test has to
 * pass enough time for the swap before it looks at the places.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { PlayerData } from '../../../objects/player/PlayerData';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { MusicRecordSelectPage } from './MusicRecordSelectPage';

/**
 * Stand in for the pages that a tap can open, so that the tests need only see that they open and
 * what they are given.
 */
class MusicBuyGoldPage extends PageBase {
  override readonly viewName = 'Tips_2UI';
}
class MusicDetails2Page extends MusicBuyGoldPage {
  readonly setData = vi.fn();
}
class MusicTsPage extends MusicDetails2Page {}

/**
 * Song ids by quality. The VIP lock comes from the place in the offer and not from the song: SSR
 * is closed in fourth place, but free in first.
 */
const [N_SONG, SR_SONG, SSR_SONG] = [11, 18, 22];

async function openSelect(songs: readonly number[], prepare?: (player: PlayerData) => void) {
  const game = await openFeature(
    { MusicRecordSelectPage },
    {},
    { MusicBuyGoldPage, MusicDetails2Page, MusicTsPage },
  );
  // The key that the page hands to pushLesson on opening.
  app.localStorageMgr.setItem('IS_FIRST_JQ', 1);
  game.tell(({ player }) => {
    player.SetVip(1);
    player.SetCompanyScale(5);
    player.SetRecordMusicState(PlayerData.MUSIC_STATE_SELECT_MUSIC);
    songs.forEach((id, i) => {
      player.SetRecordRandomInfo(i, JSON.stringify({ id, name: `歌${id}`, studio_score: 123456.7 }));
    });
    prepare?.(player);
  });
  const page = await game.open(PageId.MUSIC_RECORD_SELECT);
  // The fourth line starts at 440 ms and moves for 250, so all lines stand still by then.
  pass(1000);
  return { ...game, page, view: page.view };
}

test('the best songs come first, and those of a higher VIP level last', async () => {
  const { view, tips } = await openSelect([N_SONG, SR_SONG, N_SONG, SSR_SONG]);
  const lines = [view.view_1, view.view_2, view.view_3, view.view_4];
  // The locked song goes last although its quality is the highest.
  expect(lines.map(({ label_name }) => label_name.text)).toEqual(['歌18', '歌11', '歌11', '歌22']);
  // Four lines begin at 200 and are 228 apart. An x of 5 means that they have come in from
  // outside.
  expect(lines.map(({ x, y }) => [x, y])).toEqual([200, 428, 656, 884].map((y) => [5, y]));
  expect([view.view_1.label_score.text, view.view_4.image_black.visible]).toEqual(['12.3万', true]);
  press(view.view_4);
  expect(tips).toEqual(['VIP3开启！~']);
});

test('a golden challenge locks simple songs until the player goes back', async () => {
  const { view, page, tips, root } = await openSelect([SSR_SONG, N_SONG]);
  press(view.btn_jq);
  expect(view.btn_jq.disabled).toBe(true);
  // Two records need 80 + 550 = 630 ms until the button works again.
  pass(900);
  const { view_1, view_2 } = view;
  expect([view.btn_jq.disabled, view_1.box_jq.visible, view_2.image_black.visible]).toEqual([
    false,
    true,
    true,
  ]);
  press(view_2);
  expect(tips).toEqual(['只有SR以上的唱片才可挑战！']);
  press(view_1);
  const details = root.general.getPage(PageId.MUSIC_DETAILS2) as unknown as MusicDetails2Page;
  // The details get their record some time after the tap, so the test has to wait for the call.
  await vi.waitFor(() =>
    expect(details.setData.mock.calls[0][0]).toMatchObject({ id: SSR_SONG, isGold: true }),
  );
  // Set directly, since the setter does the same swap as the button.
  page.isGold = false;
  pass(900);
  expect([view_1.box_jq.visible, view_2.image_black.visible, view_1.x]).toEqual([false, false, 5]);
});

test('without a challenge left another one is for sale, as often as the VIP level allows', async () => {
  const { view, page, tell, tips, root } = await openSelect([SSR_SONG]);
  page.isGold = true;
  pass(900);
  // Three used challenges leave none. The page is already open, so the new number also proves that
  // it watches the player.
  tell(({ player }) => player.SetRecordGoldCount(3));
  expect(view.label_tips.innerHTML).toContain('>0<');
  press(view.view_1);
  expect(root.general.isOpened(PageId.MUSIC_BUY_GOLD)).toBe(true);
  // One more was bought and used, so again none is left, and VIP level 1 allows no second
  // purchase.
  tell(({ player }) => {
    player.SetRecordGoldBuyCount(1);
    player.SetRecordGoldCount(4);
  });
  press(view.view_1);
  expect(tips).toEqual(['今日金曲挑战次数已用完！~']);
});

test('more than four songs stand in a grid, and gold waits for its system', async () => {
  const { view, closed, page } = await openSelect([N_SONG, N_SONG, N_SONG, N_SONG, N_SONG, N_SONG]);
  expect([view.box_cp.visible, view.view_cp6.visible, view.view_cp6.label_vip.text]).toEqual([
    false,
    true,
    'VIP9开启',
  ]);
  // Closed only after the page has opened, so the tap reaches the check in changeMode and has to
  // be refused there.
  closed.add(SystemId.SYS_GOLD);
  press(view.btn_jq);
  expect(page.isGold).toBe(false);
});
