import { CompanyBuilding } from '../../buildings/CompanyBuilding';
import { SeatState, WorkPoint } from '../../buildings/WorkPoint';
import { AssetFrameAnimation } from '../frames/AssetFrameAnimation';
import { MapPartAvatar } from './MapPartAvatar';

const DOOR_FRAME = 1 / 12;

/** A part that moves. One that belongs to a seat moves while somebody works there. */
export class AnimatedMapPart extends MapPartAvatar {
  readonly animation = new AssetFrameAnimation();
  private seat: WorkPoint | undefined;

  /** Loads the pictures and begins to move. */
  start(): void {
    const { animation, data } = this;
    animation.load(data.skin.replace(/1\.png$/, '{0}.png'));
    animation.loop = true;
    if (data.delta) animation.baseFrameTime = data.delta;
    animation.play();
  }

  /** From now on it moves only while the seat is taken. */
  attach(seat: WorkPoint): void {
    this.seat = seat;
    seat.on(WorkPoint.USER_STATE_CHANGE, this, this.followSeat);
    this.followSeat();
  }

  override update(elapsed: number): void {
    const { animation } = this;
    if (!animation.playing) return;
    animation.update(elapsed);
    this.draw(animation.texture);
  }

  override clear(): void {
    this.seat?.off(WorkPoint.USER_STATE_CHANGE, this, this.followSeat);
    this.animation.clear();
    super.clear();
  }

  private followSeat(): void {
    if (this.seat?.userState === SeatState.IN_USE) this.animation.play();
    else this.animation.stop();
  }
}

/** Opens and closes with the door of the building. */
export class DoorMapPart extends AnimatedMapPart {
  override start(): void {
    super.start();
    const { animation, building } = this;
    animation.loop = false;
    animation.baseFrameTime = DOOR_FRAME;
    building?.on(CompanyBuilding.DOOR_STATE_CHANGGE, this, this.followDoor);
    const isOpen = !!building?.avatarDoorIsOpen;
    animation.gotoAndStop(isOpen ? animation.textures.length : 1);
    this.draw(animation.texture);
  }

  get isOpen(): boolean {
    return !this.animation.isBack;
  }

  override clear(): void {
    this.building?.off(CompanyBuilding.DOOR_STATE_CHANGGE, this, this.followDoor);
    super.clear();
  }

  private followDoor(isOpen: boolean): void {
    this.animation.isBack = !isOpen;
    this.animation.play();
  }
}
