import { itemIds } from '../../../content/tables/ids';
import { HOUR, now } from '../../game/clock';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { give, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

declare module '../../game/Player' {
  interface Memory {
    /** Up to when the showroom has paid, in seconds. */
    showroomTime: number;
  }
}

const PLACES = 4;
/** Who can rent a hall, by `limit`. */
const requirements: Readonly<Record<number, (player: Player) => number>> = {
  1: ({ data }) => data.GetJieQu(),
  2: ({ data }) => data.GetVip(),
  3: ({ cars }) => cars.GetMountDuanWei(),
};

const isOpen = ({ cars }: Player, place: number): boolean =>
  place >= 1 && place <= PLACES * cars.GetShowRoomId();

/** What all halls earn in an hour. */
function incomeOf({ cars }: Player): number {
  let sum = 0;
  for (let id = 1; id <= cars.GetShowRoomId(); id++) {
    const hall = TemplateStore.getParkingTempById(id);
    if (!hall) continue;
    sum += hall.basics;
    for (let place = PLACES * (id - 1) + 1; place <= PLACES * id; place++) {
      const car = TemplateStore.getCarTempById(cars.GetMountId(cars.GetShowRoomMountIndex(place)));
      sum += Math.floor(((car?.profit[1] ?? 0) * hall.multiple) / 100);
    }
  }
  return sum;
}

export const shownCars = (cars: Player['cars']): number => {
  let count = 0;
  for (let place = 1; place <= PLACES * cars.GetShowRoomId(); place++)
    if (cars.GetShowRoomMountIndex(place)) count++;
  return count;
};

function clear({ cars }: Player, place: number): void {
  const slot = cars.GetShowRoomMountIndex(place);
  if (slot) cars.SetMountShowRoomPos(slot, 0);
  cars.SetShowRoomMountIndex(place, 0);
}

function show(player: Player, slot: number, place: number): void {
  const { cars } = player;
  const former = cars.GetMountShowRoomPos(slot);
  if (former) clear(player, former);
  clear(player, place);
  cars.SetShowRoomMountIndex(place, slot);
  cars.SetMountShowRoomPos(slot, place);
}

on('mount_show', (player, { index, pos }) => {
  if (isOpen(player, pos) && player.cars.GetMountId(index)) show(player, index, pos);
});
on('mount_getback', (player, { pos }) => {
  if (isOpen(player, pos)) clear(player, pos);
});

on('mount_buy_showroom', (player) => {
  const { cars } = player;
  const next = TemplateStore.getParkingTempById(cars.GetShowRoomId() + 1);
  if (!next || (requirements[next.limit]?.(player) ?? 0) < (next.limit ? next.limit_val : 0)) return;
  if (pay(player, next.open_cost)) cars.SetShowRoomId(next.id);
});

/** The first hall belongs to the company; a grown one shows two cars there. */
found((player, isGrown) => {
  player.cars.SetShowRoomId(1);
  if (isGrown) for (const slot of [1, 2]) show(player, slot, slot);
});

/** The halls earn by the hour, also while the player is away. */
follow((player) => {
  const { memory } = player;
  const time = now();
  // Later than now it is only if the clock was set back.
  memory.showroomTime = Math.min(memory.showroomTime ?? time, time);
  const hours = Math.floor((time - memory.showroomTime) / HOUR);
  if (hours <= 0) return;
  memory.showroomTime += hours * HOUR;
  give(player, [itemIds.carCoin, hours * incomeOf(player)]);
});
