/*
 * Drives the shooting gallery through test clients, and at the end the turns that the park's games
 * take. The tests compare the answers with the points, bullets, play counters and goods on the
 * server's side of the same company. An empty answer stands for a request that was turned down.
 */
import { expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { DAY, now } from '../../game/clock';
import { countOf, give, pay } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';
import { openPark } from './testPark';

const { diamond, artistContract } = itemIds;
const config = TemplateStore.getGame_configTempById(1)!;
const [QUIZ, SHOOTING, GRID] = [0, 1, 2];
const FREEZE = 92;

/**
 * Opening the park for game 1 puts the server's opening 3 days back (2 * 1 + 1), the first day of
 * the gallery. On another game's day a join would be turned down.
 */
async function enterGallery(name: string): Promise<TestClient> {
  const player = await enterGrown(name);
  await player.ask('sync_mstime', 0, 0, 0);
  openPark(player.company, SHOOTING);
  return player;
}

test('a game is paid with a play, and its hits with bullets', async () => {
  const shooter = await enterGallery('shooter');
  const { company } = shooter;
  const { data } = company;
  expect(await shooter.ask('shooting_fire', 1)).toEqual([]);
  expect(await shooter.ask('shooting_join_game', 1)).toEqual(['OPRATE_YXZX_PLAY_SUCCESS', '']);
  expect(await shooter.ask('shooting_join_game', 1)).toEqual([]);
  expect([data.GetGameCenterCount(SHOOTING), data.GetYxzxBullet()]).toEqual([1, config.star_bullet]);

  // This request is answered by a message of its own name instead of an operation, so the helper
  // waits for that message and reads its JSON.
  const touch = async (oid: number, rate = 3) => {
    shooter.call('shooting_fire_at', 1, rate, `${oid}`);
    return JSON.parse((await shooter.next('shooting_fire_at')).data);
  };
  // At rate 3 a hit needs a number below 3 / 5, and a double score one below 0.1. So 0.2 makes a
  // plain hit.
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.2);
  // One shot costs 3 bullets and allows two touches. One touch is still left after the hit, so the
  // same prize fails below because it is already won.
  await shooter.ask('shooting_fire', 3);
  const hit = await touch(5);
  const { reward_goods, count } = TemplateStore.getGame_rewardTempById(1)!;
  expect(hit).toMatchObject({ oid: 5, isHit: true, crit: 1, hit_rewards: [reward_goods, count] });
  expect([data.GetYxzxScore(), data.GetYxzxBullet()]).toEqual([hit.jifen, config.star_bullet - 3]);
  // The same prize again, a rate that was not fired, and one that no cannon has.
  for (const [oid, rate] of [
    [5, 3],
    [6, 1],
    [7, 200],
  ] as const)
    await shooter.ask('shooting_fire_at', 1, rate, `${oid}`);
  await shooter.ask('shooting_fire', 200);
  expect([data.GetYxzxScore(), data.GetYxzxBullet()]).toEqual([hit.jifen, config.star_bullet - 3]);
  luck.mockRestore();

  const before = countOf(company, reward_goods);
  const [result, list] = await shooter.ask('shooting_out_game');
  expect([result, list.slice(0, 2)]).toEqual(['OPRATE_YXZX_OUT_SUCCESS', [reward_goods, count]]);
  expect(countOf(company, reward_goods)).toBe(before + count);
  expect(await shooter.ask('shooting_out_game')).toEqual([]);
});

test('bullets and help cost what the table says, and only during a game', async () => {
  const buyer = await enterGallery('buyer');
  const { company } = buyer;
  const { data } = company;
  // Exactly one freeze item is left, so the first pause is paid with it and the diamonds stay as
  // they were.
  pay(company, [FREEZE, countOf(company, FREEZE)]);
  give(company, [diamond, 1000, FREEZE, 1]);
  const held = countOf(company, diamond);
  expect(await buyer.ask('shooting_pause_game')).toEqual([]);
  await buyer.ask('shooting_join_game', 1);
  expect(await buyer.ask('shooting_pause_game')).toEqual(['OPRATE_YXZX_BUY_BINGDONG_SUCCESS', '']);
  // The first pause still runs. Were this one accepted, it would cost diamonds, as the item is
  // gone.
  expect(await buyer.ask('shooting_pause_game')).toEqual([]);
  expect([countOf(company, FREEZE), countOf(company, diamond), data.GetYxzxPause()]).toEqual([0, held, 1]);
  // Asks one time more than the table allows; the last purchase must change nothing.
  for (let time = 0; time <= config.buy_times; time++) await buyer.ask('shooting_buy_bullet', 2);
  await buyer.ask('shooting_buy_bullet', 3);
  // The list holds pairs of bullets and price, and offer 2 is the second pair.
  const [, , bullets, price] = config.buy_bullet;
  expect(data.GetYxzxBullet()).toBe(config.star_bullet + config.buy_times * bullets);
  expect(countOf(company, diamond)).toBe(held - config.buy_times * price);
});

test('the server plays for five favourites, whose contracts come first', async () => {
  const idler = await enterGallery('idler');
  const { company } = idler;
  const favourites = [15, 16, 17, 18, 20];
  const play = (bullets: number, artists: number[]) =>
    idler.ask('buyu_fast_game', bullets, JSON.stringify(artists));
  // Four artists are too few, and the five of the next request do not have five prizes between
  // them.
  expect(await play(config.star_bullet, favourites.slice(1))).toEqual([]);
  expect(await play(config.star_bullet, [1, 2, 3, 4, 5])).toEqual([]);
  // One bullet more than the free ones does not make a whole batch.
  expect(await play(config.star_bullet + 1, favourites)).toEqual([]);
  expect(await play(60_000, favourites)).toEqual([]);
  // None of the refused requests may have used up the play.
  expect(company.data.GetGameCenterCount(SHOOTING)).toBe(0);
  const [result, list] = await play(config.star_bullet, favourites);
  expect([result, list[0], company.data.GetGameCenterCount(SHOOTING)]).toEqual([
    'OPRATE_YXZX_OUT_SUCCESS',
    artistContract + 15,
    1,
  ]);
});

test('each game of the park is open for two days, also for whoever has used it up', async () => {
  const { company } = await enterGrown('visitor');
  const { data, config } = company;
  const opening = config.GetOpenTime();
  // The plays of the day's game are used up before the second update, which must not move the park
  // on to another game. The current type counts from 1, hence the subtraction.
  const games = [1, 2, 3, 4, 5, 6, 7].map((day) => {
    config.SetOpenTime(now() - day * DAY);
    company.update();
    data.SetGameCenterCount(data.GetCurGameType() - 1, 3);
    company.update();
    return data.GetCurGameType() - 1;
  });
  config.SetOpenTime(opening);
  expect(games).toEqual([QUIZ, QUIZ, SHOOTING, SHOOTING, GRID, GRID, QUIZ]);
});
