/*
 * Puts the robot on a map at the point the map gives and registers it in `map.robot`, which must
 * be empty on entry and is emptied on leaving.
 */
import type { CityMap } from '../CityMap';
import { AvatarAction } from './AvatarAction';
import type { Action } from './actions/Action';
import { ActionRobot } from './actions/ActionRobot';
import { Creature } from './Creature';

/** Does its tricks at its place. */
export class Robot extends Creature {
  readonly name = '机器人';
  readonly asset = 'robot';
  override pose: number = AvatarAction.WORKING;

  override intoMap(map: CityMap): void {
    if (map.robot) throw new Error('robot intoMap, but robot has exist');
    const place = map.getRobotPoint();
    if (!place) throw new Error(`map ${map.id} has no place for the robot`);
    super.intoMap(map);
    map.robot = this;
    this.setPos(place.x, place.y);
  }

  override leaveMap(map: CityMap): void {
    super.leaveMap(map);
    map.robot = undefined;
  }

  protected override baseAction(): Action {
    // Reached from `super.intoMap` through `resetAction`, so the action is built before
    // `map.robot` and the position are set.
    return new ActionRobot(this);
  }
}
