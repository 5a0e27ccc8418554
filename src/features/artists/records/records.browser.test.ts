/*
 * Follows one record on the open page from sale to activation: the purchase, its arrival, a change
 * of its stars and the activation bit. State from the server is played in through tell, and sent
 * holds the requests that the presses caused.
 */
import { expect, test, vi } from 'vitest';
import { openFeature } from '../../../testing/openFeature';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { StarCpCollectPage } from './StarCpCollectPage';

const ARTIST = 15;
const PLACE = ARTIST - 1;
/** His own song, which is sold for tickets. */
const OWN = 1;

test('a record that has been bought is told once, and can be activated', async () => {
  const { starMgr, open, tell, sent, root } = await openFeature({ StarCpCollectPage });
  const star = () => starMgr.getStarById(ARTIST)!;
  tell(({ stars, player }) => {
    stars.SetStarId(PLACE, ARTIST);
    player.SetChangPianJuan(50);
  });
  const page = await open(PageId.STAR_CP_COLLECT_PAGE, (opened) => opened.setData(star()));
  const told = vi.spyOn(root.general, 'open');
  // The page sorts its records, so the row has to be looked up by id.
  const place = page.view.list.array.findIndex(({ cpId }) => cpId === OWN);
  const row = page.view.list.getCell(place).view;
  expect([row.btn_buy.visible, row.label_price.text, page.view.txt_jd.text]).toEqual([true, '50', '0%']);
  press(row.btn_buy);
  tell(({ music }) => music.SetMusicId(OWN - 1, OWN));
  // Changes a record that is already owned, which must not open the announcement a second time.
  tell(({ music }) => music.SetMusicStar(OWN - 1, 2));
  expect(told.mock.calls.map(([id]) => id)).toEqual([PageId.TUJIAN_GET_RECORD_PAGE]);
  press(row.btn_active);
  expect(sent.slice(-2)).toEqual([
    ['buy_music', 2000 + OWN],
    ['star_music_exclusive', ARTIST, 0],
  ]);
  // One active record out of four makes 25%.
  tell(({ stars }) => stars.SetStarExclusiveBit(PLACE, 0, true));
  expect([row.image_got.visible, row.btn_active.visible, page.view.txt_jd.text]).toEqual([
    true,
    false,
    '25%',
  ]);
});
