/*
 * Plays a guild whose offers change while the rental page is open, and follows one choice from the
 * tap to the message. The offers reach `groupMgr` as a byte stream of changes, so reading them is
 * tested along with the page.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { ByteArray } from '../../../core/ByteArray';
import { JituanMainData } from '../../../objects/guild/JituanMainData';
import { ChangeLog } from '../../../objects/sync/ChangeLog';
import { SyncEvent } from '../../../objects/sync/SyncEvent';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { MusicStarRentPage } from './MusicStarRentPage';

const attr = [0, 10, 1, 20, 2, 30, 3, 40, 4, 50];
/**
 * `force` equals the id, so the ability on the page tells which artist is shown.
 */
const offerOf = (id: number, owner: string) =>
  JSON.stringify({ id, lv: 40, name: 'x', stars: 2, force: id, attr, player_guid: owner, head: '' });

test('an artist of another member helps out, and stays chosen while the guild changes', async () => {
  const game = await openFeature({ MusicStarRentPage });
  const guild = new JituanMainData();
  guild.changeLog = new ChangeLog();
  const tellGuild = (offers: Record<number, string>) => {
    for (const [slot, offer] of Object.entries(offers)) guild.SetJiTuanStarRentInfo(+slot, offer);
    const stream = new ByteArray();
    guild.WriteTo(SyncEvent.OBJ_OPT_UPDATE, stream);
    // Cleared after writing, so that the next stream carries only what changes from then on. The
    // stream goes back to its start before it is read.
    guild.changeLog!.clear();
    stream.position = 0;
    app.groupMgr.ReadFrom(SyncEvent.OBJ_OPT_UPDATE, stream);
  };
  // The player's own offer at place 0 must not appear, which leaves places 4 and 6 as rows 0 and
  // 1.
  tellGuild({
    0: offerOf(9, game.player.guid),
    4: offerOf(15, 'playerdata.8'),
    6: offerOf(17, 'playerdata.9'),
  });
  const { view } = await game.open(PageId.MUSIC_STAR_RENT_PAGE, (page) => page.setData([2, 1], 1));
  pass(1000);
  expect(view.list_star.array.map(({ info }) => info.id)).toEqual([15, 17]);
  await game.tap('btn_start');
  expect(game.tips).toEqual(['还没有选择助阵艺人哦~']);
  await game.tap('list_star.1');
  expect(view.label_ability.text).toBe('能力：17');
  tellGuild({ 6: offerOf(20, 'playerdata.9') });
  expect(view.label_ability.text).toBe('能力：20');
  await game.tap('btn_start');
  // The first tap on the button sent nothing. Row 1 is place 6, sent as 7.
  expect(game.sent).toEqual([['record_select_star', '[2,1]', 1, 7]]);
});
