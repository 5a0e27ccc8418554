import type { SceneCamera } from './SceneCamera';

/** A finger that moves less than this far on the map has tapped. */
const TAP_RANGE = 5;

/** Moves the map with the finger. Points are those of the stage; `scale` is how much larger it shows the map. */
export class CameraDrag {
  isActive = false;
  private pressX = 0;
  private pressY = 0;
  private focusX = 0;
  private focusY = 0;

  constructor(private readonly camera: SceneCamera) {}

  /** Begins at what can be seen, even if an earlier drag has left the focus outside of the map. */
  press(x: number, y: number): void {
    const { camera } = this;
    const { focusPos } = camera;
    if (!focusPos) return;
    focusPos.x = camera.getCellXByScene(camera.width / 2);
    focusPos.y = camera.getCellYByScene(camera.height / 2);
    this.focusX = focusPos.x;
    this.focusY = focusPos.y;
    this.pressX = x;
    this.pressY = y;
    this.isActive = true;
  }

  move(x: number, y: number, scale: number): void {
    const { focusPos } = this.camera;
    if (!this.isActive || !focusPos) return;
    focusPos.x = this.focusX - (x - this.pressX) / scale;
    focusPos.y = this.focusY - (y - this.pressY) / scale;
  }

  /** Lets the map go where it is, as when a second finger comes. */
  stop(): void {
    this.isActive = false;
  }

  /** Ends the drag and says whether it was a tap. */
  release(): boolean {
    const { focusPos } = this.camera;
    const isTap =
      this.isActive &&
      !!focusPos &&
      Math.hypot(focusPos.x - this.focusX, focusPos.y - this.focusY) <= TAP_RANGE;
    this.stop();
    return isTap;
  }
}
