/*
 * Tests the equipment of artists: wearing, advancing, strengthening, the choice of a suitable
 * piece, and the quests that lead to it. Pieces are put into the company directly and then named
 * in requests by their record number. The force of an artist shows whether the effect of a piece
 * came or went with it.
 */
import { expect, test } from 'vitest';
import { addPiece, pieceAt, piecesOf, wornBy } from '../../game/equipment';
import { countOf, give } from '../../game/goods';
import { enterGrown, enter as enterNew } from '../../game/testServer';

const [FIRST, SECOND] = [2, 5];
/** Microphones of R and SR, and shoes. */
const [MIC, RARE_MIC, SHOES] = [2, 3, 8];
/** For singers, dancers and players. */
const SSR_MICS = [4, 31, 32];
const [CRYSTAL, STAR_STONE] = [105, 109];
const Request = { LEVEL: 0, GRADE: 1, PLAN: 2, CARRY_OUT: 3, CLOSED: 4, WEAR: 5 };
const [ON, OFF] = [0, 1];

async function enter(name: string) {
  const client = await enterGrown(name);
  const { company } = client;
  // Gives the record numbers in the artist's four places, with 0 for an empty one.
  const worn = (artist: number) => wornBy(company, artist).map((piece) => piece?.record ?? 0);
  return { ...client, client, company, worn, artist: (id: number) => company.stars.GetStarForce(id - 1) };
}

test('a piece goes from artist to artist, and what it adds goes with it', async () => {
  const { client, company, worn, artist } = await enter('anna');
  const [mic, other] = [addPiece(company, MIC), addPiece(company, RARE_MIC, 10)];
  const before = [artist(FIRST), artist(SECOND)];
  await client.ask('star_equip_wear', ON, mic, FIRST);
  expect([worn(FIRST), artist(FIRST) > before[0]]).toEqual([[mic, 0, 0, 0], true]);
  // A piece has one wearer at a time: giving it to the second artist empties the first one's place
  // and takes his force back to where it was.
  await client.ask('star_equip_wear', ON, mic, SECOND);
  expect([worn(FIRST), worn(SECOND), artist(FIRST)]).toEqual([[0, 0, 0, 0], [mic, 0, 0, 0], before[0]]);
  await client.ask('star_equip_wear', ON, other, SECOND);
  // Both are microphones and share a place, so the new one pushes the old one out, which then
  // belongs to nobody.
  expect([pieceAt(company, mic)?.artist, pieceAt(company, other)?.artist]).toEqual([0, SECOND]);
  // Nobody takes off what somebody else wears, and nothing is worn that does not exist.
  await client.ask('star_equip_wear', OFF, other, FIRST);
  await client.ask('star_equip_wear', ON, 900, SECOND);
  expect(worn(SECOND)).toEqual([other, 0, 0, 0]);
  await client.ask('star_equip_wear', OFF, other, SECOND);
  expect([worn(SECOND), artist(SECOND)]).toEqual([[0, 0, 0, 0], before[1]]);
});

test('an advance consumes only idle pieces of the same kind, each once', async () => {
  const { client, company } = await enter('ben');
  // The piece starts at grade 2; the twin is of the same kind and the shoes are not.
  const [piece, twin, shoes] = [
    addPiece(company, RARE_MIC, 1, 2),
    addPiece(company, RARE_MIC),
    addPiece(company, SHOES),
  ];
  const grade = () => pieceAt(company, piece)?.grade;
  // An empty list, an unreadable one, a piece of another kind and the piece itself must all leave
  // the grade alone.
  for (const list of ['', 'x', JSON.stringify([shoes]), JSON.stringify([piece])])
    await client.ask('star_equip_qh', Request.GRADE, piece, list);
  expect(grade()).toBe(2);
  const stones = countOf(company, STAR_STONE);
  await client.ask('star_equip_qh', Request.GRADE, piece, JSON.stringify([twin]));
  // The twin is used up, and the step from grade 2 to 3 also costs 6 stones.
  expect([grade(), pieceAt(company, twin), stones - countOf(company, STAR_STONE)]).toEqual([3, undefined, 6]);
});

test('all pieces are strengthened for what the player was shown, or not at all', async () => {
  const { client, company } = await enter('carl');
  await client.ask('star_equip_qh', Request.WEAR, FIRST, '');
  const before = wornBy(company, FIRST).map((piece) => piece!.level);
  const crystals = countOf(company, CRYSTAL);
  // Asking for the plan works out levels and costs but changes no piece; carrying it out is a
  // request of its own.
  const [name, plan] = (await client.ask('star_equip_qh', Request.PLAN, FIRST, '')) as [string, any];
  expect([name, Object.keys(plan.dj_lv).length]).toEqual(['OPRATE_STAR_EQUIP_ALL_QH', 4]);
  expect(wornBy(company, FIRST).map((piece) => piece!.level)).toEqual(before);
  give(company, [CRYSTAL, 500]);
  const done = await client.ask('star_equip_qh', Request.CARRY_OUT, FIRST, '');
  expect(done?.[0]).toBe('OPRATE_STAR_EQUIP_ALL_QH_SUCCESS');
  // The costs alternate between item and amount, so the amount stands right after the item.
  const spent = plan.all_cost[plan.all_cost.indexOf(CRYSTAL) + 1];
  expect([spent > 0, countOf(company, CRYSTAL)]).toEqual([true, crystals + 500 - spent]);
  // The plan lists levels by the row of the piece, and the second number is the level after
  // strengthening.
  for (const piece of wornBy(company, FIRST)) expect(piece!.level).toBe(plan.dj_lv[piece!.row.id][1]);
  // Once the plan is carried out and closed, another attempt finds none and must cost nothing.
  await client.ask('star_equip_qh', Request.CLOSED, FIRST, '');
  await client.ask('star_equip_qh', Request.CARRY_OUT, FIRST, '');
  expect(countOf(company, CRYSTAL)).toBe(crystals + 500 - spent);
  expect(piecesOf(company).length).toBeGreaterThan(60);
});

test('of equal pieces an artist is given the one that suits him', async () => {
  const eve = await enterNew('eve');
  const dancer = 4;
  await eve.ask('yindao_star', dancer);
  // Takes the record of the second microphone, the one for dancers, out of three that differ in
  // whom they suit.
  const [, suiting] = SSR_MICS.map((id) => addPiece(eve.company, id));
  await eve.ask('star_equip_qh', Request.WEAR, dancer, '');
  // Empty places drop out of the list, so what remains is the one piece that was chosen.
  expect(wornBy(eve.company, dancer).flatMap((piece) => piece?.record ?? [])).toEqual([suiting]);
});

test('a new company is given its first piece by a quest, and the next quest counts who wears it', async () => {
  const dora = await enterNew('dora');
  const { company } = dora;
  const { data, stars } = company;
  const artist = 4;
  await dora.ask('yindao_star', artist);
  const [training, wearing] = [15, 16];
  data.SetZhuXianId(training);
  // Two artists at level 10 let the training quest be completed.
  for (const id of [artist, SECOND]) {
    stars.SetStarId(id - 1, id);
    stars.SetStarLv(id - 1, 10);
  }
  company.update();
  await dora.ask('complete_zhuxian', training);
  const [piece] = piecesOf(company);
  // The next quest starts at 0, since the piece just given is not worn yet.
  expect([data.GetZhuXianId(), data.GetZhuXianVal(), piece?.row.id]).toEqual([wearing, 0, MIC]);
  await dora.ask('star_equip_wear', ON, piece.record, artist);
  expect(data.GetZhuXianVal()).toBe(1);
});
