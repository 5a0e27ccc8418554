/*
 * Keeps one order of goods for each destination as JSON text, and sends planes to fetch them. A
 * flight writes the plane into the order and the destination and times into the plane; the reward
 * needs both and then frees both. An order whose `plane_id` is 0 is free, and a plane whose map is
 * 0 is at home. Requests count destinations from 1, while the stored orders count from 0.
 */
import { itemIds } from '../../../content/tables/ids';
import { MathUtil } from '../../../src/core/math/MathUtil';
import { withCounts } from '../../../src/core/pairs';
import {
  DESTINATIONS,
  flightsOf,
  isReachable,
  type PlaneOrder,
  readOrder,
} from '../../../src/features/planes/flightRules';
import { privilegesOf } from '../../../src/features/planes/growth';
import type { PlaneRecord } from '../../../src/features/planes/PlaneRecord';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { MINUTE, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { pay, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { planeOf } from './hangar';

const { OPRATE_PANEL, OPRATE_PANEL_TRANSPORT } = OprateCode;
const GOODS = 6;
/** A merchant has up to so many times what is usual. */
const MOST = 3;
const LUCKY_DIAMONDS = 50;
/** The privileges of planes, by their numbers. */
const [TAILWIND, SERVICE, ROOM, LUCK] = [1, 2, 3, 4];

const config = () => TemplateStore.getTjp_configTempById(1)!;
/**
 * The first figure of the privilege's effect, or 0 for a plane that does not have it, so callers
 * can reckon with it in any case.
 */
const percentOf = (plane: PlaneRecord, privilege: number): number =>
  privilegesOf(plane).find((row) => row?.number === privilege)?.effect[0] ?? 0;

const orderAt = ({ planes }: Player, place: number): PlaneOrder | undefined =>
  readOrder(planes.GetPlaneMall(place));

/** Other goods for a destination, and nobody on the way there. */
function restock({ planes }: Player, place: number): void {
  const { reward_show: items, reward_num: counts } = TemplateStore.getTjp_mapTempById(place + 1)!;
  const goods = Array.from({ length: GOODS }, (_, i) => {
    // Each of them once, the others by chance.
    const kind = i < items.length ? i : MathUtil.randomRange(0, items.length - 1);
    // Items and counts belong together by their index. A usual count of 10 becomes 10, 20 or 30.
    return { reward: [items[kind], counts[kind] * MathUtil.randomRange(1, MOST)] as const };
  });
  const order: PlaneOrder = { pos: place, plane_id: 0, item_list: goods };
  planes.SetPlaneMall(place, JSON.stringify(order));
}

// An order on which a plane is under way stays, because its goods are still to be paid out. A
// place that has no order yet gets its first one here.
everyDay((player) => {
  player.data.SetPlaneFlight(0);
  player.data.SetBuyPlaneFlight(0);
  for (let place = 0; place < DESTINATIONS; place++)
    if (!orderAt(player, place)?.plane_id) restock(player, place);
});

on('aircraft_mall_refresh', (player, { map }) => {
  const order = orderAt(player, map - 1);
  // Paying comes last, so that a refused request costs nothing.
  if (!order || order.plane_id || !isOpen(player, map) || !pay(player, config().renovate_cost)) return;
  restock(player, map - 1);
});

function isOpen({ data }: Player, map: number): boolean {
  const row = TemplateStore.getTjp_mapTempById(map);
  return !!row && isReachable(data, row);
}

on('aircraft_transport', (player, { id, map, matters }) => {
  const { data, planes } = player;
  const plane = planeOf(player, id);
  const row = TemplateStore.getTjp_mapTempById(map);
  const order = orderAt(player, map - 1);
  // Everything is checked before the first write, so a refusal leaves plane, order and count of
  // flights as they were.
  if (!plane?.temp || plane.map || !row || !order || order.plane_id || !isOpen(player, map)) return;
  // An empty list lets any plane fly there.
  if (row.have_load.length > 0 && !row.have_load.includes(id)) return;
  const chosen = [...new Set(readIds(matters))];
  // Places count from 1, and one that does not exist simply drops out. With six goods, [1,7] gives
  // one item for two places, and the shorter list is refused below.
  const goods = chosen.flatMap((place) => order.item_list[place - 1] ?? []);
  if (!goods.length || goods.length < chosen.length || goods.length > plane.temp.have_load) return;
  if (flightsOf(data).left <= 0) return;

  // The order keeps just the chosen goods, as the reward is reckoned from it later.
  const text = JSON.stringify({ ...order, plane_id: id, item_list: goods });
  const time = now();
  data.SetPlaneFlight(data.GetPlaneFlight() + 1);
  planes.SetPlaneMall(map - 1, text);
  planes.SetPlaneMapId(plane.index, map);
  planes.SetPlaneStartTime(plane.index, time);
  // A flight of 30 minutes with a tailwind of 10 percent takes 27.
  planes.SetPlaneEndTime(
    plane.index,
    time + Math.round((row.time * MINUTE * (100 - percentOf(plane, TAILWIND))) / 100),
  );
  count(player, 'flying');
  player.tell(OPRATE_PANEL, OPRATE_PANEL_TRANSPORT, text);
});

on('aircraft_accelerate', (player, { id }) => {
  const plane = planeOf(player, id);
  if (!plane?.map || plane.endTime <= now() || !pay(player, config().tjp_speed_money)) return;
  player.planes.SetPlaneEndTime(plane.index, now());
});

on('aircraft_reward', (player, { map }) => {
  const order = orderAt(player, map - 1);
  const plane = planeOf(player, order?.plane_id ?? 0);
  // After the reward the new order has plane 0, which `planeOf` never finds, so a second request
  // ends here.
  if (!order || !plane || plane.endTime > now()) return;
  // Adds the percentage and rounds down: 10 with 25 percent more are 12.
  const more = (list: readonly number[], privilege: number) =>
    withCounts(list, (count) => Math.floor((count * (100 + percentOf(plane, privilege))) / 100));
  // The roll starts at 1, so a plane without this privilege is never lucky.
  const isLucky = MathUtil.randomRange(1, 100) <= percentOf(plane, LUCK);
  const rewards = [
    ...more(
      order.item_list.flatMap((entry) => entry.reward),
      ROOM,
    ),
    ...more(TemplateStore.getTjp_mapTempById(map)!.extra_reward, SERVICE),
    ...(isLucky ? [itemIds.diamond, LUCKY_DIAMONDS] : []),
  ];
  player.planes.SetPlaneMapId(plane.index, 0);
  restock(player, map - 1);
  reward(player, rewards);
});
