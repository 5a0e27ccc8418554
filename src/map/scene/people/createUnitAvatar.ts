/*
 * Turns a map unit into the avatar that draws it, choosing by class the avatar type, the kind
 * whose frame set is used and the folder its pictures come from. A unit of no class tested here
 * yields `undefined`, so callers must cope with having no avatar.
 */
import { Boss } from '../../units/Boss';
import { Robot } from '../../units/Robot';
import { Security } from '../../units/Security';
import type { Unit } from '../../units/Unit';
import { Worker } from '../../units/Worker';
import type { SceneLayers } from '../SceneLayers';
import { TalkingAvatar } from './TalkingAvatar';
import { UnitAvatar } from './UnitAvatar';
import { WorkerAvatar } from './WorkerAvatar';

const SECURITY_SCALE = 0.95;

/** The robot says what it wants itself. */
export class RobotAvatar extends TalkingAvatar<Robot> {
  override update(elapsed: number): void {
    // Copied on each update while the speech lasts, so a changed `talkStr` gets through. At 0
    // seconds left nothing is written here.
    if (this.unit.speakRemainTime > 0) this.speakString = this.unit.talkStr;
    super.update(elapsed);
  }
}

/** The picture of whoever walks on the map; none for buildings. */
export function createUnitAvatar(unit: Unit, layers: SceneLayers): UnitAvatar | undefined {
  if (unit instanceof Worker) return new WorkerAvatar(unit, layers);
  if (unit instanceof Security)
    return new UnitAvatar(unit, layers, 'guard', `scene/avatar/worker/${unit.assetid}`, SECURITY_SCALE);
  if (unit instanceof Robot)
    return new RobotAvatar(unit, layers, 'robot', `scene/avatar/other/${unit.asset}`);
  if (unit instanceof Boss) {
    const boss = new UnitAvatar(unit, layers, 'boss', `scene/avatar/other/${unit.asset}`);
    // Whoever taps him wants his office.
    boss.mouseEnabled = false;
    return boss;
  }
  return undefined;
}
