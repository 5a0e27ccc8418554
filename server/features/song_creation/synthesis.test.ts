/*
 * Plays the synthesizer through a test client. The first test takes a stored record and two songs
 * through mixing, singing and selling until the result lies on a shelf. The second sends requests
 * that do not fit and checks that the disks, the record and the empty mix stay as they were. Both
 * empty nine shelves beforehand, since mixing is refused when no shelf is free.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import type { ComposeInfo } from '../../../src/features/song_creation/synthesizer/synthesis';
import { GRASSROOTS } from '../../../src/objects/artists';
import { DAY } from '../../game/clock';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';
import { songsFor } from '../../testing/testSongs';
import { storedAt } from './storedRecords';

const SOLD = 0;

// Only Date is faked, so the client's own timers and promises still run while the second test can
// jump ahead in time.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

const infoOf = ({ data }: Player): ComposeInfo => JSON.parse(data.GetCphcInfo());

test('a record and a song become a mix that is sung, turned and sold, and stands in the library', async () => {
  const client = await enterGrown('mixer');
  const { company } = client;
  const { data } = company;
  for (let shelf = 0; shelf < 9; shelf++) data.SetFaXingRecordBag(shelf, '');
  const [song, other] = songsFor(company, 0);
  const record = storedAt(company, 0)!;
  const disks = data.GetDisk();
  await client.ask('cphc_compound', 0, JSON.stringify([song, 0, other]));
  // A mix is already under way, so this request does nothing: one disk is gone, and place 1 keeps
  // its record.
  await client.ask('cphc_compound', 1, JSON.stringify([song, 0, other]));
  const info = infoOf(company);
  expect(info).toMatchObject({ compound_info: [record.id, song], min_state: 3, max_sale: record.total_sale });
  const mix = TemplateStore.getChangpianTempById(info.id)!;
  expect([mix.compound, mix.label[0]]).toEqual([1, TemplateStore.getChangpianTempById(song)!.label[0]]);
  expect([data.GetDisk(), data.GetCphcRecordList(0), !!data.GetCphcRecordList(1)]).toEqual([
    disks - 1,
    '',
    true,
  ]);
  expect([data.GetFHeChengCpCount(), data.GetCphcCount()]).toEqual([1, 1]);
  // The 0 in the middle place stands for no song and is not remembered as used.
  expect(JSON.parse(data.GetCphcUseMaterialId())).toEqual([song, other]);

  expect(await client.ask('cphc_sale', SOLD)).toEqual([]);
  // The first list names 8 twice and the second has two singers for five places, so neither is
  // taken and the mix stays unsung.
  await client.ask('cphc_record', JSON.stringify([8, 8, 1, 1, 1]), '[2]');
  await client.ask('cphc_record', JSON.stringify([8, 4]), '[2]');
  expect(infoOf(company).star_list).toBeUndefined();
  const singers = [8, 4, GRASSROOTS, GRASSROOTS, 15];
  await client.ask('cphc_record', JSON.stringify(singers), '[2]');
  const sung = infoOf(company);
  expect(sung.star_list).toEqual(singers);
  // The wheel can bring more turns, so there may be more stops than the turns it began with.
  expect(sung.hunyin_data!.length).toBeGreaterThanOrEqual(sung.hunyin_count!);
  // A mix that already has singers ignores another line-up.
  await client.ask('cphc_record', JSON.stringify([15, 4, 1, 1, 1]), '[2]');
  expect(infoOf(company)).toEqual(sung);

  const points = data.GetJieQuJiFen();
  const [result, told] = await client.ask('cphc_sale', SOLD);
  expect([result, told.reward[0]]).toEqual(['OPRATE_CHANGPIAN_HECHENG_SALE_SUCCESS', itemIds.points]);
  expect(told.total_sale).toBeGreaterThanOrEqual(record.total_sale);
  expect([data.GetCphcInfo(), data.GetJieQuJiFen() > points]).toEqual(['', true]);
  expect(JSON.parse(data.GetFaXingRecordBag(0))).toMatchObject({
    id: info.id,
    compound_info: [record.id, song],
    sale: told.total_sale,
    state: sung.max_state,
  });
  expect(await client.ask('cphc_sale', SOLD)).toEqual([]);
});

test('nothing is mixed that does not fit, and nothing is lost by trying', async () => {
  const client = await enterGrown('clumsy');
  const { company } = client;
  const { data } = company;
  for (let shelf = 0; shelf < 9; shelf++) data.SetFaXingRecordBag(shelf, '');
  const [song, other] = songsFor(company, 0);
  const [genre] = TemplateStore.getChangpianTempById(storedAt(company, 0)!.id)!.label;
  const isKin = (id: number) => TemplateStore.getChangpianTempById(id)!.label[0] === genre;
  // A song that the company owns and whose first label is the record's own genre; it is expected
  // to be refused.
  const same = TemplateStore.data.tb_changpian.find(
    ({ id }) => company.music.GetMusicId(id - 1) === id && isKin(id),
  )!.id;
  const missing = TemplateStore.data.tb_changpian.find(({ id }) => !company.music.GetMusicId(id - 1))!.id;
  const before = [data.GetDisk(), data.GetCphcRecordList(0)];
  // This marks the other song as used today, which alone makes it unfit below.
  data.SetCphcUseMaterialId(JSON.stringify([other]));
  // Pairs of a place and a material list: first place empty, too few places, a song twice, a used
  // one, one of the same genre, one not owned, an unknown id, no list at all, and two places
  // without a usable record.
  const wrong: [number, unknown][] = [
    [0, [0, song, 0]],
    [0, [song]],
    [0, [song, song, 0]],
    [0, [other, 0, 0]],
    [0, [same, 0, 0]],
    [0, [missing, 0, 0]],
    [0, [-1, 0, 0]],
    [0, 'none'],
    [19, [song, 0, 0]],
    [200, [song, 0, 0]],
  ];
  for (const [place, materials] of wrong) await client.ask('cphc_compound', place, JSON.stringify(materials));
  expect([data.GetDisk(), data.GetCphcRecordList(0), data.GetCphcInfo()]).toEqual([...before, '']);
  // The record has run out by now, and the daily reset has cleared it together with the used
  // songs.
  vi.setSystemTime(Date.now() + 1000 * DAY);
  await client.ask('cphc_compound', 0, JSON.stringify([song, 0, 0]));
  expect([data.GetCphcInfo(), data.GetCphcRecordList(0), data.GetCphcUseMaterialId()]).toEqual(['', '', '']);
});
