/*
 * Turns the record of a map part into the avatar that draws it. The type picks the class, an
 * animated part is started once it is built, and a marked part of a building is then tied to the
 * seat with the same index.
 */
import { loge } from '../../../core/log';
import type { CompanyBuilding } from '../../buildings/CompanyBuilding';
import type { MapPart } from '../../config/mapRecords';
import type { TiledGrid } from '../../path/TiledGrid';
import type { SceneLayers } from '../SceneLayers';
import { AnimatedMapPart, DoorMapPart } from './AnimatedMapPart';
import { MapPartAvatar, PartType } from './MapPartAvatar';

/**
 * Types not listed here, such as STILL and NOTICE_BOARD, fall back to the plain `MapPartAvatar`.
 */
const classes: Record<number, typeof MapPartAvatar> = {
  [PartType.ANIMATED]: AnimatedMapPart,
  [PartType.DOOR]: DoorMapPart,
};

/** The picture of a part, already moving if it is one that moves. */
export function createMapPart(
  building: CompanyBuilding | undefined,
  data: MapPart,
  layers: SceneLayers,
  grid: TiledGrid | undefined,
): MapPartAvatar {
  const part = new (classes[data.type] ?? MapPartAvatar)(building, data, layers, grid);
  if (part instanceof AnimatedMapPart) part.start();
  // The highest bit, which is a sign to signed operations.
  if (building && data.eff_type0 >>> 31 === 1) attachToSeat(part, building);
  return part;
}

/**
 * -2147483648 and 2147483648 both pass the test for the mark, while 5 does not. A missing seat or
 * a part that is not animated is logged, and the part stays where it is.
 */
function attachToSeat(part: MapPartAvatar, building: CompanyBuilding): void {
  const seat = building.workPoint.get(part.data.index);
  if (seat && part instanceof AnimatedMapPart) part.attach(seat);
  else loge('a part of the map cannot move with its seat:', building.id, part.data.index);
}
