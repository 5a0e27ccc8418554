import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { MountData } from '../../../objects/company/MountData';
import { ItemData } from '../../../objects/player/ItemData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { affordable } from '../../../ui/root/affordable';
import type { Car } from '../Car';

/** The first place of the garage stays empty: number 0 stands for no car. */
const PLACES = MountData.MAX_MOUNT - 1;
const MOST_AT_ONCE = 10;

/** Whether an item stands in the garage and not in a bag. */
export const isCarItem = (item: number): boolean =>
  TemplateStore.getItemTempById(item)?.type === ItemData.ITEM_TYPE_CAR;

/** The strongest first. */
export const byStrength = (cars: readonly Car[]): Car[] =>
  [...cars].sort(
    highestFirst(({ force, temp }) => 100 * force + 10 * (temp?.quality ?? 0) + (temp?.grade ?? 0)),
  );

export const freePlaces = (): number => PLACES - app.carMgr.cars.length;
export const isGarageFull = (): boolean => freePlaces() <= 0;
/** Whether another car has a place. If not, the player reads it. */
export function hasRoom(): boolean {
  if (isGarageFull()) app.showTip('车库已满~');
  return !isGarageFull();
}

/** What the next level takes; nothing at the last one. */
export const riseOf = ({ lv, temp }: Car): Row<'tb_car_lv'> | null =>
  temp && lv < temp.level_limit ? TemplateStore.getCar_lvTempById(lv) : null;

export function canRise(car: Car): boolean {
  const step = riseOf(car);
  return !!step && app.player.GetCompanyLv() >= step.level_limit && affordable(step.car_cost);
}

/** What the next level of a part takes. */
export const refitOf = (car: Car, part: number): Row<'tb_car_refit'> | null =>
  TemplateStore.getCar_refitTempById(car.getRefitLv(part) + 1);

export const canRefit = (car: Car): boolean =>
  !!car.temp?.refit.some((part) => {
    const step = refitOf(car, part);
    return !!step && affordable(step.refit_cost);
  });

/** Cars that can be made of others. */
export const makeable = (quality?: number): Row<'tb_car'>[] =>
  (TemplateStore.data.tb_car ?? [])
    .filter((row) => row.synthesis === 1 && (quality === undefined || row.quality === quality))
    .sort(highestFirst((row) => 10 * row.quality + row.grade));

/** How many of a kind can be made at once. */
export function mostToMake({ synthesis_item }: Row<'tb_car'>): number {
  const room = Math.min(freePlaces(), MOST_AT_ONCE);
  let count = 0;
  while (count < room && app.itemMgr.checkItemCount(synthesis_item, count + 1, false, false)) count++;
  return count;
}

export const driverName = ({ owner_id }: Car): string =>
  (owner_id && app.starMgr.getStarById(owner_id)?.starName) || '暂无车主';

export const levelText = ({ lv, temp }: Car): string => `LV.${lv}/${temp?.level_limit ?? 0}`;
