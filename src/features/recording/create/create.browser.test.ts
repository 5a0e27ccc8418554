import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { PlayerData } from '../../../objects/player/PlayerData';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { MusicCreatePage } from './MusicCreatePage';

class MusicRecordResultPage extends PageBase {
  override readonly viewName = 'Tips_2UI';
}
class MusicRecordSelectPage extends MusicRecordResultPage {}
/**
 * Keeps what the alert is given, so that a test can run the callback of its button.
 */
class TwoButtonAlertPage extends MusicRecordResultPage {
  readonly setInfo = vi.fn();
}
class MusicWishListPage extends MusicRecordResultPage {
  curSelectID = 0;
}

const [N_SONG, SSR_SONG, OTHER] = [11, 22, 14];

/**
 * `songs` fill the places from 0 on. `prepare` runs last in the same update and can therefore
 * override the defaults, as the wish test does with the VIP level.
 */
async function openCreate(songs: readonly number[], prepare?: (player: PlayerData) => void) {
  const game = await openFeature(
    { MusicCreatePage },
    {},
    { MusicRecordResultPage, MusicRecordSelectPage, TwoButtonAlertPage, MusicWishListPage },
  );
  game.tell(({ player }) => {
    player.SetVip(1);
    // The same number as `FIRST_QUEST` in `StyleRefresh`; with a lower one the refresh controls
    // would be hidden.
    player.SetZhuXianId(19);
    player.SetRecordMusicState(PlayerData.MUSIC_STATE_BREW_RECORD);
    songs.forEach((id, i) => {
      player.SetRecordFixedId(i, id);
    });
    prepare?.(player);
  });
  const page = await game.open(PageId.MUSIC_CREATE);
  pass(1000);
  // Counts the requests of one name sent so far, from the opening of the game on.
  const asked = (name: string) => game.sent.filter(([request]) => request === name).length;
  return { ...game, page, view: page.view, asked };
}

test('each idea has a bubble, and those that only a higher VIP level opens are locked', async () => {
  // Four ideas still fit the row of large bubbles. The fourth lies beyond what VIP 1 opens, so it
  // is shown with a lock.
  const few = await openCreate([N_SONG, SSR_SONG, OTHER, OTHER]);
  const { view_1, view_4 } = few.view;
  expect([few.view.box_cp.visible, view_1.box_lock.visible, view_4.box_lock.visible]).toEqual([
    true,
    false,
    true,
  ]);
  expect(view_4.label_lock.text).toBe('VIP3解锁');
  few.page.close();
  // Five are too many for the large row, so the small bubbles take over: `view_5` to `view_9` are
  // used and `view_10` stays hidden.
  const many = await openCreate([N_SONG, SSR_SONG, OTHER, OTHER, OTHER]);
  expect([many.view.box_cp.visible, many.view.view_9.visible, many.view.view_10.visible]).toEqual([
    false,
    true,
    false,
  ]);
  expect(many.page.getGuideTarget('box_cp')).toBe(many.view.box_cpMore);
});

test('others are drawn once for each tap, and a good idea is not thrown away unasked', async () => {
  const { view, tell, asked, root, page } = await openCreate([N_SONG, OTHER]);
  expect([view.label_price.text, view.label_count.text]).toEqual(['免费', '刷新2/2']);
  press(view.btn_refresh);
  // The button stays disabled until the answer comes, which keeps a second tap from drawing again.
  expect([asked('record_random_style'), view.btn_refresh.disabled]).toEqual([1, true]);
  // The answer brings a new song in the first place and one used draw, which makes the next one
  // cost something.
  tell(({ player }) => {
    player.SetRecordFixedId(0, SSR_SONG);
    player.SetRecordRefreshStyleCount(1);
  });
  // Long enough for the old bubbles to burst, about 708 ms, and for the new ones to come in.
  pass(1600);
  expect([view.label_price.text, view.label_count.text, view.btn_refresh.disabled]).toEqual([
    '20',
    '刷新1/2',
    false,
  ]);
  expect(view.view_1.image_style.skin).toContain('qufeng_1');
  // An unlocked SSR song is on offer now, so this tap opens the question and the number of
  // requests stays at 1.
  press(view.btn_refresh);
  expect(asked('record_random_style')).toBe(1);
  expect(root.general.isOpened(PageId.TWO_BUTTON_ALERT)).toBe(true);
  page.close();
});

test('the songs lead on by themselves, whatever is tapped meanwhile', async () => {
  const { view, tell, asked, root, tap } = await openCreate([N_SONG, OTHER]);
  // Two taps in a row must lead to a single request.
  press(view.btn_go);
  await tap('btn_go');
  expect(asked('record_brew')).toBe(1);
  tell(({ player }) => {
    player.SetRecordRandomInfo(0, JSON.stringify({ id: N_SONG, name: '早安便利店', studio_score: 1000 }));
    player.SetRecordMusicState(PlayerData.MUSIC_STATE_SELECT_MUSIC);
  });
  expect(root.general.isOpened(PageId.MUSIC_RECORD_SELECT)).toBe(false);
  // The tap may fail at this point, which does not matter; what counts is that no second request
  // goes out.
  await tap('btn_go').catch(() => {});
  pass(2600);
  expect(asked('record_brew')).toBe(1);
  const shown = root.general.getPage(PageId.MUSIC_RECORD_RESULT)!;
  // Pages open asynchronously, so the view has to be there before the page can be closed.
  await vi.waitFor(() => expect(shown.view).toBeTruthy());
  shown.close();
  await vi.waitFor(() => expect(root.general.isOpened(PageId.MUSIC_RECORD_SELECT)).toBe(true));
  expect(root.general.isOpened(PageId.MUSIC_CREATE)).toBe(false);
});

test('a wish is chosen, and the list is saved once the server has it', async () => {
  const { view, sent, tell, tips, root, page } = await openCreate([N_SONG], (player) => player.SetVip(3));
  // Nobody has tapped the wish button: the reminder has opened the panel by itself.
  expect(view.box_wish.x).toBe(0);
  press(view.btn_save);
  expect(tips.pop()).toBe('未添加任何唱片！~');
  press(view.view_wish1.image_2);
  const picker = root.general.getPage(PageId.MUSIC_WISH_LIST) as unknown as MusicWishListPage;
  await vi.waitFor(() => expect(picker.view).toBeTruthy());
  // Stands for the player's choice; closing the picker then hands it to the slot.
  picker.curSelectID = SSR_SONG;
  picker.close();
  pass(300);
  expect([view.view_wish1.image_1.visible, view.view_wish1.label_name.text]).toEqual([true, '千山雪']);
  press(view.btn_save);
  const alert = root.general.getPage(PageId.TWO_BUTTON_ALERT) as unknown as TwoButtonAlertPage;
  await vi.waitFor(() => expect(alert.setInfo).toBeCalled());
  // The third argument is the callback of the save button. The alert appears because one wish is
  // fewer than VIP 3 has places for.
  alert.setInfo.mock.calls[0][2]();
  expect(sent.pop()).toEqual(['record_wish', `[${SSR_SONG}]`]);
  // No message of success may appear before the server has confirmed the list, which the next step
  // does.
  expect(tips).toEqual([]);
  tell(({ player }) => player.SetRecordWishList(0, SSR_SONG));
  expect([tips.pop(), view.btn_save.visible, view.view_wish2.label_add.text]).toEqual([
    '创作清单已添加！~',
    false,
    '今日不可变更',
  ]);
  page.close();
  // Closing the page leaves no choices behind in the temporary list.
  expect(app.musicMgr.tempWishList.every(({ id }) => id === 0)).toBe(true);
});
