import { EffectTable } from '../../../core/assets/EffectTable';
import type { Node } from '../../../engine';
import { EffectSprite } from '../../../ui/effects/EffectSprite';

export const POSE = 'pose';
export const STAND = 'stand';
const FIRST_FRAMES = { [POSE]: 10001, [STAND]: 20001 };

/** One of the staff: he strikes a pose and then stands there. Other effects play as they always do. */
export class StaffSpineEffect extends EffectSprite {
  private action = STAND;

  constructor(value = EffectTable.STAFF_UI) {
    super(value);
  }

  override play(loop = false, reverse = false, action = STAND, asset = ''): void {
    const isStaff = this._value.type === 'staff';
    if (isStaff) {
      if (asset) this._data = `yuangong/${asset}`;
      this.take(action);
    }
    super.play(isStaff ? action !== POSE : loop, reverse);
  }

  /** Stands in the place of a figure, at its own distance from it. */
  standIn(place: Node, x: number, y: number, asset: string, scale = 1): void {
    this.position.set(x, y);
    this.scale.set(scale);
    place.addChild(this);
    this.play(false, false, POSE, asset);
  }

  private take(action: string): void {
    this.action = action;
    this._start = FIRST_FRAMES[action === POSE ? POSE : STAND];
  }

  protected override finish(): void {
    if (this.action !== POSE || !this.isPlaying) {
      super.finish();
      return;
    }
    this.take(STAND);
    this.loops = true;
    this.show(this.frames());
  }
}
