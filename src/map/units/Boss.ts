/*
 * Puts the boss on a map at the point and in the direction that the map gives, and registers him
 * in `map.boss`, which holds one boss at a time until he leaves.
 */
import { PlayerData } from '../../objects/player/PlayerData';
import type { CityMap } from '../CityMap';
import { AvatarAction } from './AvatarAction';
import { Creature } from './Creature';

/** The player himself, at his desk. */
export class Boss extends Creature {
  readonly name = '老板';
  readonly asset: string;
  override pose: number = AvatarAction.SIT;

  constructor(sex: number) {
    super();
    this.asset = sex === PlayerData.SEX_MAN ? 'man' : 'woman';
  }

  override intoMap(map: CityMap): void {
    if (map.boss) throw new Error('boss intoMap, but robot has exist');
    const place = map.getBossPoint();
    if (!place) throw new Error(`map ${map.id} has no place for the boss`);
    // Both checks come first, so a refused boss has not joined the map.
    super.intoMap(map);
    map.boss = this;
    this.setPos(place.x, place.y);
    this.toward = map.getBossDirection();
  }

  override leaveMap(map: CityMap): void {
    super.leaveMap(map);
    map.boss = undefined;
  }
}
