import { loge } from '../core/log';
import { CityMap } from './CityMap';
import type { MapConf } from './config/mapRecords';
import { prepareMap } from './config/prepareMap';
import type { MapFile } from './config/readMapFile';
import { MapObject } from './MapObject';
import type { Unit } from './units/Unit';

/** The premises of another player's company have ids from here on. */
const OTHER_MAPS = 0xfa0000;
const COMPANY_MAPS = [0, 1, 2, 3];

/** The company maps, one for each size of the company. One of them is shown; taps on it are told from here. */
export class MapManager extends MapObject {
  static readonly GOTO = 'GOTO';
  static readonly EVENT_ALL_MAP_COMPLETE = 'MapManager.EVENT_ALL_MAP_COMPLETE';

  curMap: CityMap | undefined;
  private readonly maps = COMPANY_MAPS.map((id) => new CityMap(id, this));
  private confs: readonly MapConf[] | undefined;

  static GetOtherMapID(index: number): number {
    return OTHER_MAPS + index;
  }

  static GetOriginalMapID(id: number): number {
    return (id << 16) >> 16;
  }

  get isConfLoaded(): boolean {
    return this.confs !== undefined;
  }

  /** Takes the records of all maps. Each map reads its own with its next update. */
  initMapConf({ tb_map }: MapFile): void {
    this.confs = tb_map.map(prepareMap);
    for (const map of this.maps) map.reload();
    this.event(MapManager.EVENT_ALL_MAP_COMPLETE);
  }

  getMapConf(id: number): MapConf | undefined {
    return this.confs?.find((conf) => conf.id === id);
  }

  getMap(id: number): CityMap | undefined {
    return this.maps.find((map) => map.id === id);
  }

  /** Makes a map the current one and lets all others rest. */
  goto(id: number): void {
    const next = this.getMap(id);
    if (!next) {
      loge('MapManager.goto map no find id:', id);
      return;
    }
    this.curMap = next;
    this.event(MapManager.GOTO, next);
    for (const map of this.maps) map.isBlur = map !== next;
  }

  override update(): void {
    for (const map of this.maps) map.update();
  }

  /** Puts a unit on its map. False if it cannot be there. */
  addUnit(unit: Unit): boolean {
    const map = this.getMap(unit.mapId);
    if (!map) loge('MapManager.addUnit map no find id:', unit.mapId);
    return !!map?.addUnit(unit);
  }

  delUnit(unit: Unit): void {
    this.getMap(unit.mapId)?.delUnit(unit);
  }
}
