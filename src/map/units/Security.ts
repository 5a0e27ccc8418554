/*
 * Puts the guard on a map, registers him in `map.security`, one at a time, and gives him
 * `ActionSecurity` as the action he falls back to.
 */
import type { CityMap } from '../CityMap';
import type { Action } from './actions/Action';
import { ActionSecurity } from './actions/ActionSecurity';
import { Creature } from './Creature';

const SECURITY_PATROL_SPEED = 60;

/** The guard, who walks his rounds. */
export class Security extends Creature {
  readonly name = '保安';
  readonly assetid = 'baoan';

  constructor() {
    super();
    this.speed = SECURITY_PATROL_SPEED;
  }

  override intoMap(map: CityMap): void {
    if (map.security) throw new Error('security intoMap but security has already created!');
    super.intoMap(map);
    map.security = this;
    // Without a birth point he starts where idle people stand; with neither, he keeps his position
    // and no error is thrown.
    const place = map.getSecurityBornPoint() ?? map.randomHungKeyPoints();
    if (place) this.setPos(place.x, place.y);
  }

  override leaveMap(map: CityMap): void {
    super.leaveMap(map);
    map.security = undefined;
  }

  protected override baseAction(): Action {
    return new ActionSecurity(this);
  }
}
