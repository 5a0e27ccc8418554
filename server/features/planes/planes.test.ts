/*
 * Plays through buying, raising and flying planes as a client would, and reads the results from
 * the server's own company. A refused request is recognised by its empty answer or by data that
 * stay the same. The flights use grown companies, which own planes of the kinds 1, 4 and 6 from
 * the start.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { readOrder } from '../../../src/features/planes/flightRules';
import { now } from '../../game/clock';
import { countOf, give } from '../../game/goods';
import { enter, enterGrown } from '../../game/testServer';

const { banknote, diamond, planePart } = itemIds;

test('planes are bought once, raised with parts, and help every artist', async () => {
  const pilot = await enter('pilot');
  const { company } = pilot;
  const { planes, data } = company;
  await pilot.ask('yindao_star', 4);
  const force = data.GetForce();
  data.SetBanknote(0);
  // Without money the plane is refused. After the gift below it is sold once, and the third
  // request fails because the company has it already.
  expect(await pilot.ask('aircraft_buy', 1, 0)).toEqual([]);
  give(company, [banknote, 20_000]);
  expect(await pilot.ask('aircraft_buy', 1, 0)).toEqual(['OPRATE_PANEL_ADD', 1]);
  expect(await pilot.ask('aircraft_buy', 1, 0)).toEqual([]);
  expect([planes.GetPlaneId(0), planes.GetPlaneId(1), data.GetForce() > force]).toEqual([1, 0, true]);

  // A level costs parts, and there are none yet.
  await pilot.ask('aircraft_level', 1);
  expect(planes.GetPlaneLv(0)).toBe(1);
  give(company, [planePart, 1000]);
  // No star is due at level 1, so this must change nothing.
  await pilot.ask('aircraft_star', 1);
  // Six levels would lead from 1 to 7, but the plane has to stop at 5.
  for (let i = 0; i < 6; i++) await pilot.ask('aircraft_level', 1);
  // A star is due now, and after that the company is too small.
  expect([planes.GetPlaneLv(0), planes.GetPlaneStar(0)]).toEqual([5, 0]);
  await pilot.ask('aircraft_star', 1);
  // The star is there now, so what holds the plane at level 5 this time is the level of the
  // company.
  await pilot.ask('aircraft_level', 1);
  expect([planes.GetPlaneLv(0), planes.GetPlaneStar(0)]).toEqual([5, 1]);
});

test('a plane takes only what it can carry, and brings it home once', async () => {
  const courier = await enterGrown('courier');
  const { company } = courier;
  const { planes, data } = company;
  const order = () => readOrder(planes.GetPlaneMall(0))!;
  const goods = order().item_list;
  expect(goods).toHaveLength(6);
  // Too much, something twice, nothing, what is not there, a plane that nobody has, a place that is shut.
  for (const [plane, map, matters] of [
    [1, 1, '[1,2,3]'],
    [1, 1, '[]'],
    [1, 1, '[0]'],
    [1, 1, '[7]'],
    [1, 1, '{"a":1}'],
    [9, 1, '[1]'],
    [1, 8, '[1]'],
    [1, 4, '[1]'],
  ] as const)
    expect(await courier.ask('aircraft_transport', plane, map, matters)).toEqual([]);
  // None of the refused requests may use up a flight of the day.
  expect(data.GetPlaneFlight()).toBe(0);

  // The places count from 1, so 2 and 5 are `goods[1]` and `goods[4]`.
  const [result, sent] = await courier.ask('aircraft_transport', 1, 1, '[2,5]');
  expect([result, sent.plane_id, sent.item_list]).toEqual([
    'OPRATE_PANEL_TRANSPORT',
    1,
    [goods[1], goods[4]],
  ]);
  expect([planes.GetPlaneMapId(0), planes.GetPlaneEndTime(0) - planes.GetPlaneStartTime(0)]).toEqual([
    1, 1800,
  ]);
  // The plane is under way and cannot take a second order, nor can its goods be had before it
  // lands.
  expect(await courier.ask('aircraft_transport', 1, 2, '[1]')).toEqual([]);
  expect(await courier.ask('aircraft_reward', 1)).toEqual([]);

  const diamonds = countOf(company, diamond);
  await courier.ask('aircraft_accelerate', 1);
  // The plane has landed by the first request, so the second must not cost another 30 diamonds.
  await courier.ask('aircraft_accelerate', 1);
  expect([diamonds - countOf(company, diamond), planes.GetPlaneEndTime(0) <= now()]).toEqual([30, true]);

  const parts = countOf(company, planePart);
  // First come the goods of the order, then what the destination itself adds, here 10 parts.
  expect(await courier.ask('aircraft_reward', 1)).toEqual([
    'OPRATE_ITEM_USE_SUCCESS',
    [...goods[1].reward, ...goods[4].reward, planePart, 10],
  ]);
  // The order has been replaced and the plane is free, so there is nothing left to fetch.
  expect(await courier.ask('aircraft_reward', 1)).toEqual([]);
  expect([countOf(company, planePart) - parts, planes.GetPlaneMapId(0), order().plane_id]).toEqual([
    10, 0, 0,
  ]);
});

test('flights are limited by the day, and more can be bought', async () => {
  const traveller = await enterGrown('traveller');
  const { company } = traveller;
  const { data } = company;
  const fly = (plane: number, map: number) => traveller.ask('aircraft_transport', plane, map, '[1]');
  for (const [plane, map] of [
    [1, 1],
    [4, 2],
    [6, 3],
  ])
    await fly(plane, map);
  expect(data.GetPlaneFlight()).toBe(3);
  await traveller.ask('aircraft_accelerate', 1);
  await traveller.ask('aircraft_reward', 1);
  // Plane and destination are free again, so it is the limit of the day that refuses this flight.
  expect(await fly(1, 1)).toEqual([]);
  await traveller.ask('buy_add_timer', 13, 0);
  expect(data.GetBuyPlaneFlight()).toBe(1);
  expect((await fly(1, 1))[0]).toBe('OPRATE_PANEL_TRANSPORT');

  const text = company.planes.GetPlaneMall(4);
  await traveller.ask('aircraft_mall_refresh', 5);
  // Refused, because a plane is on its way to destination 1. There is no destination 0 at all.
  await traveller.ask('aircraft_mall_refresh', 1);
  await traveller.ask('aircraft_mall_refresh', 0);
  expect(company.planes.GetPlaneMall(4)).not.toBe(text);
  // A refresh would have set the plane of this order to 0.
  expect(readOrder(company.planes.GetPlaneMall(0))?.plane_id).toBe(1);
});
