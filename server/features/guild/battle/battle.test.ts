/*
 * Checks the guild battle from its timetable to its awards. The first tests call `phaseAt` and
 * `battleOf` directly with made-up input, the later ones send requests as members and read the
 * guild's data. Phases depend only on the time, so a faked clock is moved by `goTo`, in minutes
 * after the beginning of a battle's cycle. A cycle lasts 240 minutes: line-ups until 90, the
 * fights from 150 to 210, then a rest.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MINUTE } from '../../../game/clock';
import { forceOf } from '../../../game/fight';
import type { TestClient } from '../../../game/TestClient';
import { enterGrown } from '../../../game/testServer';
import { strongest } from '../../competitions/contenders';
import { describe } from '../../social/people';
import { guildsOf } from '../companies';
import { release, welcome } from '../marks';
import { placeOf, seat } from '../members';
import { battleOf, type Team } from './bracket';
import { entriesOf, lineUpOf, registeredIn, slotsOf } from './lineUps';
import { phaseAt } from './phases';

/** A battle begins. */
const START = 14_400 * 120_000;

/**
 * The game counts in seconds and `setSystemTime` in milliseconds, hence the factor.
 */
const goTo = (minutes: number) => vi.setSystemTime((START + minutes * MINUTE) * 1000);

beforeEach(() => {
  // Only the date is faked. Real timers keep running, so that waiting for the server's answers
  // still works.
  vi.useFakeTimers({ toFake: ['Date'] });
  goTo(0);
});
afterEach(() => vi.useRealTimers());

test('every battle has its line-ups, which close an hour before it, its results, and a rest', () => {
  const told = [0, 89, 90, 149, 150, 209, 210, 239, 240].map((minute) => {
    const { battle, state, end, isOpen } = phaseAt(START + minute * MINUTE);
    // `START` is 120,000 cycles of 14,400 seconds, so this subtraction numbers the battles from 0.
    // Minute 240 already belongs to battle 1, whose first phase ends at 240 + 150 = 390.
    return [battle - 120_000, state, (end - START) / MINUTE, isOpen];
  });
  expect(told).toEqual([
    [0, 1, 150, true],
    [0, 1, 150, true],
    [0, 1, 150, false],
    [0, 1, 150, false],
    [0, 2, 210, false],
    [0, 2, 210, false],
    [0, 0, 240, false],
    [0, 0, 240, false],
    [1, 1, 390, true],
  ]);
});

/**
 * Each force becomes one fighter with an id from 1 on, and the sum is the total: four times 10
 * gives 40.
 */
const team = (guid: string, ...forces: number[]): Team => ({
  ...{ guid, name: guid, icon_id: 1, level: 1 },
  total_hp: forces.reduce((sum, force) => sum + force, 0),
  fighters: forces.map((force, i) => ({ id: i + 1, name: '', stars: 1, force })),
});

test('the strongest meet in the end; whoever has won three times makes room', () => {
  const teams = ['a', 'b', 'c', 'd', 'e', 'f', 'g', 'h'].map((guid, i) => team(guid, 80 - 10 * i));
  const { places, rounds, stages } = battleOf(teams);
  expect(places.map(({ guid }) => guid).join('')).toBe('abcdefgh');
  // Those who lose in the first stage stay at 1 and those of the second at 2. The loser of the
  // final has 4 and the winner 5.
  expect(Object.fromEntries(rounds)).toEqual({ a: 5, b: 4, c: 2, d: 2, e: 1, f: 1, g: 1, h: 1 });
  expect(stages.map(({ length }) => length)).toEqual([4, 2, 1]);
  // One strong artist alone beats three, and then the fourth has nobody left to fight.
  const final = battleOf([team('few', 100), team('many', 10, 10, 10, 10)]);
  // The order of the fights decides and not the total, for 100 is more than 40 and still loses.
  expect(final.places[0].guid).toBe('many');
});

test('a battle without guilds, and one with only one, ends by itself', () => {
  expect(battleOf([]).places).toEqual([]);
  // A lone team gets the winner's 5 without a fight.
  const { places, rounds } = battleOf([team('a', 5)]);
  expect([places.length, rounds.get('a')]).toEqual([1, 5]);
});

const ownEntries = ({ company: { guild, id } }: TestClient) => entriesOf(guild!, placeOf(guild!, `${id}`));

test('members send their artists until the line-ups close, and only those who lead place them', async () => {
  const anna = await enterGrown('anna');
  const { company } = anna;
  const guild = company.guild!;
  // An artist is owned if the place for his id holds that very id.
  const owned = [2, 3, 4, 5, 6, 7, 8, 9, 10].filter((id) => company.stars.GetStarId(id - 1) === id);
  const [one, two] = owned;
  // One artist twice, an id she does not have, no text at all, and a list that is too short. None
  // of them may leave a trace.
  const refused = [`${one},${one},0,`, `${one},999,0,`, '', `${one},`];
  for (const text of refused) await anna.ask('jituan_fight_shangzhen', text);
  expect(ownEntries(anna).map(({ id }) => id)).toEqual([0, 0, 0]);
  // Three entries, each ended by a comma; a 0 leaves its entry empty.
  await anna.ask('jituan_fight_shangzhen', `${one},0,${two},`);
  expect(ownEntries(anna).map(({ id, slot }) => [id, slot])).toEqual([
    [one, 0],
    [0, 0],
    [two, 0],
  ]);
  const [placed] = registeredIn(guild).filter(({ slot }) => slot > 0);
  await anna.ask('jituan_kick', placed.member);
  // The stored total has to be recounted when a member with a placed artist is put out.
  expect(guild.data.GetTotalFightSale()).toBe(forceOf(lineUpOf(guild)));
  // An arrangement is a row of pairs, member and artist, one pair for each slot.
  const mine = (id: number) => `${company.id},${id},`;
  const arrange = async (text: string) => (await anna.ask('jituan_fight_buzhen', text))[0];
  expect(await arrange(mine(one) + mine(one))).toBe('OPRATE_JITUAN_FIGHT_BZ_FAILURE');
  // The artist is Anna's, so he cannot be placed in the name of another member.
  expect(await arrange(`robot1,${one},`)).toBe('OPRATE_JITUAN_FIGHT_BZ_FAILURE');
  // The first pair is empty and the second holds the artist; with `slotsOf - 2` empty pairs after
  // them, every slot is covered. He therefore stands in slot 2, which is checked further down.
  expect(await arrange(`,,${mine(two)}${',,'.repeat(slotsOf(guild) - 2)}`)).toBe(
    'OPRATE_JITUAN_FIGHT_BZ_SUCCESS',
  );
  expect(lineUpOf(guild).map(({ id, stars }) => [id, stars])).toEqual([
    [two, company.stars.GetStarStars(two - 1)],
  ]);
  // Whoever stays keeps his place, whoever goes leaves it.
  await anna.ask('jituan_fight_shangzhen', `${two},${one},0,`);
  expect(ownEntries(anna).map(({ slot }) => slot)).toEqual([2, 0, 0]);
  // Between minutes 90 and 150 nobody can be sent or withdrawn, but those already sent can still
  // be placed.
  goTo(100);
  await anna.ask('jituan_fight_shangzhen', '0,0,0,');
  expect(ownEntries(anna)[0].id).toBe(two);
  expect(await arrange(mine(one))).toBe('OPRATE_JITUAN_FIGHT_BZ_SUCCESS');
  // The fights begin at 150, and from then on the line-up is fixed.
  goTo(150);
  expect(await arrange(mine(two))).toBe('OPRATE_JITUAN_FIGHT_BZ_FAILURE');
});

test('a chairman whom the server plays places whoever is sent, and each is as able as he is by then', async () => {
  const hugo = await enterGrown('hugo');
  const { company } = hugo;
  release(company.guild!, company);
  // The test has no step in which somebody accepts Hugo, so it needs a guild that does not check
  // applicants.
  const guild = guildsOf(company.sid).find(({ data }) => data.GetVerify() === 0)!;
  await hugo.ask('jituan_apply', guild.guid);
  const [best] = strongest(company, 1);
  // Sets the force first and then reads it back through the line-up. The stored total has to agree
  // with the line-up both times.
  const forceWith = async (force: number) => {
    company.stars.SetStarForce(best - 1, force);
    await hugo.ask('jituan_fight_shangzhen', `${best},0,0,`);
    const [first] = lineUpOf(guild);
    expect([first.id, guild.data.GetTotalFightSale()]).toEqual([best, forceOf(lineUpOf(guild))]);
    return first.force;
  };
  const force = await forceWith(100_000);
  // Nobody can be sent any more, but they still learn.
  goTo(100);
  // The request inside is refused at this hour, so the doubled force can only come from the artist
  // himself.
  expect(await forceWith(200_000)).toBe(2 * force);
});

test('the fights can be watched, and the place of the guild is rewarded once', async () => {
  const ben = await enterGrown('ben');
  const { guild, data, id } = ben.company;
  expect(await ben.ask('jituan_fight_award')).toEqual([]);
  // Five minutes into the fights of the following cycle. The request before this one came while no
  // award was due.
  goTo(240 + 155);
  await ben.ask('buy_add_timer', 2, 0);
  expect(guild!.data.IsMemberFightSee(placeOf(guild!, `${id}`))).toBe(true);
  const ask = async (type: number) => {
    ben.call('jituan_fight_rank', type, '');
    return JSON.parse((await ben.next('jituan_fight_rank')).data);
  };
  const { my_rank } = await ask(0);
  expect(my_rank).toBeGreaterThan(0);
  const { round_list, ranks } = await ask(1);
  // The guild may stand on either side of its pair, so both are searched.
  const own = round_list[0].find((pair: any) => [pair.jituan1.guid, pair.jituan2.guid].includes(guild!.guid));
  ben.call('jituan_fight_info', 1, own.jituan1.guid, own.jituan2.guid, '');
  const { fightData, result } = JSON.parse((await ben.next('jituan_fight_info')).result);
  const isFirst = fightData.my_info.guid === guild!.guid;
  // A result of 1 means that the first side won. The comparison is therefore true exactly when
  // Ben's guild won, and a guild that won its first fight has a round above 1.
  expect((result === 1) === isFirst).toBe(ranks[guild!.guid].round > 1);
  const before = data.GetJiTuanGongXian();
  expect((await ben.ask('jituan_fight_award'))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  expect(data.GetJiTuanGongXian()).toBeGreaterThan(before);
  expect(await ben.ask('jituan_fight_award')).toEqual([]);
  // The next battle begins anew.
  goTo(481);
  await ben.ask('jituan_fight_award');
  // The mark of the last award must be gone, and asking while line-ups are open must not set it
  // again.
  expect(guild!.data.IsMemberFightAward(placeOf(guild!, `${id}`))).toBe(false);
});

test('whoever has sent artists but not taken his award finds one letter, however long he was away', async () => {
  const [carl, dora, emil] = [await enterGrown('carl'), await enterGrown('dora'), await enterGrown('emil')];
  // Emil sends nobody, so he shows that no letter comes without taking part.
  for (const player of [carl, dora])
    await player.ask('jituan_fight_shangzhen', `${strongest(player.company, 3)},`);
  goTo(155);
  await dora.ask('jituan_fight_award');
  const letters = async (minutes: number) => {
    goTo(minutes);
    await carl.ask('ping_pong');
    return [carl, dora, emil].map(({ company: { mails } }) => {
      const titles = Array.from({ length: 30 }, (_, i) => mails.GetMailTitle(i));
      return titles.filter((title) => title === '商会战奖励').length;
    });
  };
  // Nothing is posted while the fights go on. The letter comes after minute 210, and a later look
  // in the same rest adds no second one. Dora gets none, having taken her award herself.
  expect([await letters(160), await letters(215), await letters(239)]).toEqual([
    [0, 0, 0],
    [1, 0, 0],
    [1, 0, 0],
  ]);
  // Several battles have passed, yet Carl gets only one more letter, and Dora her first, since
  // this time she did not ask.
  expect(await letters(5 * 240)).toEqual([2, 1, 0]);
});

test('whoever is put out of his guild while he is away still gets his award', async () => {
  const [fred, gina] = [await enterGrown('fred'), await enterGrown('gina')];
  const { company } = gina;
  const guild = fred.company.guild!;
  // Moves Gina from her own guild into Fred's without an application; `seat` returns the place by
  // which he can put her out later.
  release(company.guild!, company);
  const place = seat(guild, describe(company));
  welcome(guild, company);
  await gina.ask('jituan_fight_shangzhen', `${strongest(company, 3)},`);
  gina.close();
  // She has to be gone before the clock moves, or she would not count as away when the battle
  // ends.
  await gina.closed();
  // The fights ended at 210, so her award is already due when she is put out.
  goTo(215);
  await fred.ask('jituan_kick', place);
  const titles = Array.from({ length: 30 }, (_, i) => company.mails.GetMailTitle(i));
  expect([company.guild, titles.includes('商会战奖励')]).toEqual([undefined, true]);
});
