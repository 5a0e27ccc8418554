/*
 * Runs the record page in a browser against the real templates and checks two things: the way from
 * purchase to celebration, and which sections show for which record. Songs are picked from the
 * templates by their properties and not by fixed ids, so the expectations are computed from the
 * same rows.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { openFeature } from '../../../../testing/openFeature';
import { loaded } from '../../../../testing/openUi';
import { PageId } from '../../../../ui/registry/PageId';
import { TujianGetRecordPage } from '../albums/TujianGetRecordPage';
import { singleSongs } from '../collection';
import { TujianRecordXqPage } from './TujianRecordXqPage';

/**
 * With getNewRecordState answering true, opening an owned record writes no state, so the stub
 * needs no setter.
 */
const open = () =>
  openFeature(
    { TujianRecordXqPage, TujianGetRecordPage },
    { clientDataRemoteMgr: { getNewPolicyState: () => true, getNewRecordState: () => true } },
  );

test('a record is bought for its price and celebrated as soon as it is there', async () => {
  const { tell, open: openPage, tap, sees, sent, root } = await open();
  const song = TemplateStore.data.tb_changpian.find(
    ({ type }) => TemplateStore.getItemTempById(type)!.buy_price.length > 0,
  )!;
  const [, price] = TemplateStore.getItemTempById(song.type)!.buy_price;
  await openPage(PageId.TUJIAN_RECORD_XQ_PAGE, (page) => page.setData(song.id));
  // Gives exactly the price, the smallest amount that can pay for it.
  tell(({ player }) => player.SetChangPianJuan(price));
  await tap('btn_buy');
  expect(sent.at(-1)).toEqual(['buy_music', song.type]);
  // Plays the part of the server: the record appears in the slot of its id less one. The open page
  // hears of it and closes itself.
  tell(({ music }) => music.SetMusicId(song.id - 1, song.id));
  expect(root.general.isOpened(PageId.TUJIAN_RECORD_XQ_PAGE)).toBe(false);
  await loaded();
  expect(['view_record0', 'view_record1'].map(sees)).toEqual([true, false]);
  // Leads back to the record page, where an owned record has neither of the two buttons.
  await tap('view_record0');
  expect(['txt_name', 'btn_buy', 'btn_gain'].map(sees)).toEqual([true, false, false]);
});

test('there is a section only for what the record has', async () => {
  const { tell, open: openPage, root } = await open();
  const show = async (id: number) => {
    // Closes the page of the previous call first, so that the next one opens afresh with its own
    // id.
    root.general.close(PageId.TUJIAN_RECORD_XQ_PAGE);
    const { view } = await openPage(PageId.TUJIAN_RECORD_XQ_PAGE, (page) => page.setData(id));
    return view;
  };
  const single = singleSongs().find((id) => !TemplateStore.getChangpianTempById(id)!.only_stars)!;
  const first = await show(single);
  const places = TemplateStore.getChangpianTempById(single)!.star_number;
  expect([first.box_0, first.box_1, first.box_3, first.box_6].some(({ visible }) => visible)).toBe(false);
  // Hidden sections take no room, so box_2 moves up to 11. Places stand in rows of two: five
  // places make three rows, which puts box_4 at 11 + 100 + 324 = 435.
  expect([first.box_2.y, first.box_4.y]).toEqual([11, 11 + 100 + 108 * Math.ceil(places / 2)]);

  const [song] = TemplateStore.getAlbumTempById(1)!.contain_record;
  tell(({ music }) => {
    music.SetMusicId(song - 1, song);
    music.SetMusicMaxSale(song - 1, 5);
  });
  const { box_0, box_3, box_6, label_exp, progress_exp } = await show(song);
  expect([box_0, box_3, box_6].every(({ visible }) => visible)).toBe(true);
  expect([label_exp.text, progress_exp.value]).toEqual(['Max', 1]);
});
