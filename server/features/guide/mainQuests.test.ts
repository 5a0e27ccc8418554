/*
 * Plays the main quests from the start and checks what a company holds when it reaches certain
 * ones. `doQuests` does the playing, up to a given quest or to the end. The company `anna` is
 * shared: the first test takes her through all quests, and the last one goes on from there to see
 * that each kind of achievement and honour can rise. So the last test cannot run without the
 * first.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { PRECIOUS } from '../../../src/features/recruitment/recycling/refunds';
import { ArtistQuality } from '../../../src/objects/qualities';
import { QuestType } from '../../../src/ui/registry/QuestType';
import { piecesOf } from '../../game/equipment';
import { give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';
import { doQuests, perform } from '../../testing/doQuests';
import { piecesOf as collectionsOf } from '../tutors/wearing';

let anna: TestClient;

test('the main quests lead from the first to the last, each with what the company has by then, and then to its sales', async () => {
  anna = await enter('anna');
  const done = await doQuests(anna);
  // The table has gaps, which are dropped before the ids are compared, order included.
  expect(done).toEqual(TemplateStore.data.tb_task.filter(Boolean).map(({ id }) => id));
  expect(anna.data.GetSaleTargetId()).toBe(1);
});

test('whoever is sent to sign another artist has not signed him yet', async () => {
  const SIGNING = 46;
  const ben = await enter('ben');
  await doQuests(ben, SIGNING);
  expect(ben.data.GetZhuXianVal()).toBeLessThan(TemplateStore.getTaskTempById(SIGNING)!.target);
});

test('whoever is sent to recycle has a spare piece, and none that is too good for it', async () => {
  const carl = await enter('carl');
  await doQuests(carl, TemplateStore.data.tb_task.find((row) => row?.type === QuestType.RECYCLING)!.id);
  // Pieces that no artist wears.
  const idle = piecesOf(carl.company).filter(({ artist }) => !artist);
  expect(idle.length).toBeGreaterThan(0);
  // Compared with an empty list, so that a failure shows the pieces that are too good.
  expect(idle.filter(({ row }) => row.equip_quality >= PRECIOUS)).toEqual([]);
});

test('whoever learns about trips reads how well his best record sells', async () => {
  const dora = await enter('dora');
  await doQuests(dora, TemplateStore.data.tb_task.find((row) => row?.type === QuestType.TRIPS)!.id);
  const { music_id, state } = JSON.parse(dora.data.GetTripList(0));
  expect([music_id, state]).toEqual([
    dora.data.GetMaxMusicSaleId(),
    dora.company.music.GetMusicMaxState(music_id - 1),
  ]);
});

/** What a player does beside the quests. */
async function liveOn(): Promise<void> {
  const { company } = anna;
  // Simple equipment has no grades.
  const fine = TemplateStore.data.tb_equip.find(({ equip_quality }) => equip_quality === ArtistQuality.SSR)!;
  give(company, [itemIds.equipment + fine.id, 1, itemIds.starStone, 100]);
  const piece = piecesOf(company).find(({ row }) => row.id === fine.id)!;
  await anna.ask('star_equip_qh', 1, piece.record, '');

  const [collection] = collectionsOf(company);
  give(company, [itemIds.collection + collection.row.id, 1]);
  // Both pieces have the same row, so the copy is told from the first by its record.
  const copy = collectionsOf(company).find(
    ({ row, record }) => row.id === collection.row.id && record !== collection.record,
  );
  await anna.ask('cangpin_jinjie', collection.record, JSON.stringify([copy?.record]));

  company.data.SetDisk(1);
  await anna.ask('zhuanji_dabang', 0, '我们的歌');
  await perform(anna);

  const [REVEAL, KEEP] = [2, 1];
  await anna.ask('c_challenge');
  await anna.ask('c_select_team', '[19,20,21,22,23]', '');
  await anna.ask('c_buff', REVEAL, 1);
  await anna.ask('c_buff', KEEP, 1);
  // Moves the opening into the past, so that the visit has lasted a while without any waiting.
  company.memory.centreOpen! -= 60_000;
  await anna.ask('c_end', 100);

  const [ARTIST, KIND, SEND] = [19, 1, 1];
  await anna.ask('record_event_hype', ARTIST, KIND);
  await anna.ask('gift_friend', '', SEND);
  // Makes the company's day one earlier, so that the request below finds a new day and the daily
  // counters move.
  company.memory.day!--;
  company.data.SetAppraisalFirstCount(1);
  await anna.ask('sync_mstime', 0, 0, 0);
}

test('every kind of achievement and honour rises with what a player does', async () => {
  await liveOn();
  const { data, company } = anna;
  const { tb_achievement_task, tb_guanghui } = TemplateStore.data;
  const kinds = (rows: readonly { type: number }[]) => [...new Set(rows.map(({ type }) => type))];
  // The client knows the sales and the force of the company itself; here their first achievement is claimed.
  const [BEST_SALE, SALES, FORCE] = [4, 5, 7];
  const known = [BEST_SALE, SALES, FORCE];
  // Enough force for the first achievement of that type, whose total is read at the claim.
  company.data.SetForce(1e6);
  for (const type of known)
    await anna.ask('achievement_award', 0, tb_achievement_task.find((row) => row.type === type)!.id);
  // No value is stored for these three types, so their claimed bit is the proof. It is read from
  // the first field, which holds ids up to 160.
  const isMoved = (type: number) =>
    known.includes(type)
      ? data.GetAchievementBit(tb_achievement_task.find((row) => row.type === type)!.id - 1)
      : data.GetAchievementVal(type) > 0;
  // Lists the types that have not moved, so a failure names them.
  expect(kinds(tb_achievement_task).filter((type) => !isMoved(type))).toEqual([]);
  expect(kinds(tb_guanghui).filter((type) => data.GetShowTimeVal(type) === 0)).toEqual([]);
});
