/*
 * Plays the choice of artists for a song in a browser, from the tap on a place to the message that
 * is sent. `openStage` prepares the player and his artists, opens the page and returns helpers
 * that seat an artist and read the stage and the list. Time does not run by itself in these steps:
 * `pass` moves it on, so each movement needs enough of it before the next tap. The tests cover
 * moving an artist, filling up with extras, empty places, the owner of a song, a guest and a tap
 * during a movement.
 */
import { expect, test } from 'vitest';
import { StarRosterData } from '../../../objects/company/StarRosterData';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { MusicStarSelectPage } from './MusicStarSelectPage';

const { MAX_STAR_INI, STAR_INT_STAR_ATTR } = StarRosterData;

/** Asks whether places may stay empty; here the player agrees by closing it. */
class MusicTipsPage extends PageBase {
  override readonly viewName = 'Tips_2UI';
  starIds: number[] | undefined;
  setData(slots: readonly { star: { starId: number } | null }[]): void {
    // A place without an artist counts as 1, the id that also stands for an extra on the stage.
    this.starIds = slots.map(({ star }) => star?.starId ?? 1);
  }
}

const DANCER = 4;
const PLAYER = 3;
const BOTH = 13;
/** Two places: for a dancer and for a player. */
const SMALL_SONG = 11;
/** Five places, the first for a dancer, and an owner who sings. */
const OWN_SONG = 2;
const OWNER = 16;

/**
 * Level 20 stands for an experienced player. Tests pass a lower level, or a record `info`, where
 * the page should behave differently.
 */
async function openStage(artists: readonly number[], song = SMALL_SONG, info: object = {}, level = 20) {
  const game = await openFeature({ MusicStarSelectPage, MusicTipsPage });
  for (const system of [SystemId.SYS_YRLX, SystemId.SYS_SCDC, SystemId.SYS_TL]) game.closed.add(system);
  // The state must be complete before the page opens, because the owner or a guest may already
  // stand on the stage when it appears.
  game.tell(({ player, stars }) => {
    player.SetRecordMusicState(PlayerData.MUSIC_STATE_SELECT_STAR);
    player.SetRecordingMusicId(song);
    player.SetRecordInfo(JSON.stringify(info));
    player.SetCompanyLv(level);
    player.SetCompanyScale(1);
    for (const id of artists) {
      stars.SetStarId(id - 1, id);
      stars.SetStarName(id - 1, TemplateStore.getArtistTempById(id)!.name);
      // Gives an artist the same value for all five attributes, 100 times his id: 400 for the
      // dancer, 1300 for the one who does both.
      for (let type = 0; type < 5; type++)
        stars.SetFloat((id - 1) * MAX_STAR_INI + STAR_INT_STAR_ATTR + type, 100 * id);
    }
  });
  const page = await game.open(PageId.MUSIC_STAR_SELECT);
  pass(1000);
  const { view } = page;
  // A function and not a stored value, since the list is different for each place.
  const listed = () => view.list_Star.array.map(({ star }) => star.starId);
  return {
    ...game,
    page,
    view,
    listed,
    stage: () => page.posInfoArr.map(({ star }) => star?.starId ?? 0),
    /** Taps a place, an artist in the list, and the button on him. */
    async seat(place: number, artist: number) {
      // `place` counts from 0, but the names of the nodes count from 1.
      await game.tap(`box_Star${place + 1}`);
      pass(1000);
      // The row can be looked up only now, after the tap on the place has filled the list.
      const row = listed().indexOf(artist);
      await game.tap(`list_Star.${row}`);
      // The button needs 250 ms to appear, a delay of 100 and a growth of 150, so 400 ms are
      // enough to tap it.
      pass(400);
      await game.tap(`list_Star.${row}.btn_Use`);
      pass(1000);
    },
  };
}

test('an artist takes a place, counts for the record, and leaves the place where he stood before', async () => {
  const { view, seat, stage, sent, tap } = await openStage([DANCER, PLAYER, BOTH]);
  await seat(0, BOTH);
  const ability = view.clip_force.value;
  expect([stage(), Number(ability) > 0, view.box_Star1.label_name.text]).toEqual([[BOTH, 0], true, '叶知秋']);
  await seat(1, BOTH);
  // The same artist cannot hold two places: taking the second has emptied the first, which shows
  // its button for adding again.
  expect([stage(), view.box_Star1.btn_add.visible]).toEqual([[0, BOTH], true]);
  await seat(0, DANCER);
  await tap('btn_start');
  // Somebody who taps twice records once.
  await tap('btn_start');
  // The ids go out in the order of the places, and the second tap has added no second message.
  expect(sent).toEqual([['record_select_star', `[${DANCER},${BOTH}]`, 0, 0]]);
});

test('extras fill the places for which nobody is left', async () => {
  const { seat, stage, tips, listed, tap } = await openStage([BOTH]);
  await seat(0, BOTH);
  // The only artist is seated, so the second place gets the extra, whose id is 1, without a tap.
  expect(stage()).toEqual([BOTH, 1]);
  expect(tips).toEqual(['其他位置没有可以上阵的艺人，已自动填充草根艺人！']);
  await tap('box_Star2');
  // The artist on the first place is still offered for the second, next to the extra.
  expect(listed()).toEqual([BOTH, 1]);
});

test('a place may stay empty only when an experienced player agrees', async () => {
  // At level 3 the page refuses with a tip and sends nothing.
  const young = await openStage([DANCER, PLAYER], SMALL_SONG, {}, 3);
  await young.seat(0, DANCER);
  await young.tap('btn_start');
  expect([young.tips, young.sent]).toEqual([['请上阵艺人！~'], []]);
  const old = await openStage([DANCER, PLAYER]);
  await old.seat(0, DANCER);
  await old.tap('btn_start');
  old.root.general.close(PageId.MUSIC_TIPS);
  // The answer to the closed page arrives through a promise, so its callbacks need a turn before
  // time moves on.
  await Promise.resolve();
  pass(16);
  expect(old.sent).toEqual([['record_select_star', `[${DANCER},1]`, 0, 0]]);
});

test('the owner of a song stands on the first place and nowhere else', async () => {
  const { stage, tap, listed, view, tips } = await openStage([DANCER, OWNER], OWN_SONG);
  // Nobody was tapped: the page has seated the owner by itself while opening.
  expect(stage()).toEqual([OWNER, 0, 0, 0, 0]);
  await tap('box_Star1');
  pass(1000);
  await tap('list_Star.0');
  expect([listed()[0], tips]).toEqual([OWNER, ['明星已经在舞台上啦！~']]);
  await tap('box_Star5');
  pass(1000);
  // For the fifth place the owner is missing from the list, although he is among the player's
  // artists.
  expect([listed(), view.label_id.text]).toEqual([[DANCER], '不限']);
});

test('a guest keeps his place', async () => {
  const { stage, tap, tips, page } = await openStage([DANCER, PLAYER], SMALL_SONG, { guide_id: 1 });
  const { npc, position } = TemplateStore.getLuzhi_openTempById(1)!;
  // `position` counts from 1, hence the comparison with 1 and 2 instead of the indexes.
  expect(stage()).toEqual([1, 2].map((place) => (place === position ? npc : 0)));
  await tap(`box_Star${position}`);
  expect([tips, page.isOpenList]).toEqual([['剧情艺人不可更换！~'], false]);
});

test('a tap while the list moves waits until it has come to rest', async () => {
  const { page, tap, view } = await openStage([DANCER, PLAYER]);
  await tap('box_Star1');
  page.view.box_black.fire('click');
  // The list is still sliding in, so the tap is remembered and not carried out yet.
  expect(page.isOpenList).toBe(true);
  pass(600);
  expect(page.isOpenList).toBe(false);
  pass(600);
  // The second 600 ms let the list slide out; only then is the place deselected and the start
  // button back.
  expect([page.curIndex, view.box_star.visible, view.box_start.visible]).toEqual([-1, false, true]);
});
