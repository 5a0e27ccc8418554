/*
 * Gives its owner a random pose about every 40 updates, since each update takes 0.2 off a timer of
 * 8 whatever the real delta, and never ends itself.
 */
import { MathUtil } from '../../../core/math/MathUtil';
import { AvatarAction } from '../AvatarAction';
import { ACTION_INTERVAL, Action } from './Action';

const CHANGE_ACTION_TIME = 8;

/** Does another trick every now and then. */
export class ActionRobot extends Action {
  private timer = CHANGE_ACTION_TIME;

  override update(): boolean {
    this.timer -= ACTION_INTERVAL;
    if (this.timer > 0) return false;
    this.timer = CHANGE_ACTION_TIME;
    this.owner.pose = MathUtil.randomRange(AvatarAction.WORKING, AvatarAction.WORKING2);
    return false;
  }
}
