import type { MountData } from '../../../objects/company/MountData';
import type { Row } from '../../../templates/rows';

const PLACES = [1, 2, 3, 4];

/** A hall of the showroom, which shows four cars. */
export class ShowroomHall {
  /** Its places, counted from 1 through all halls. */
  readonly pos: readonly number[];

  constructor(
    private readonly cars: MountData,
    readonly temp: Row<'tb_parking'>,
  ) {
    this.pos = PLACES.map((place) => PLACES.length * (temp.id - 1) + place);
  }

  get id(): number {
    return this.temp.id;
  }
  /** Nobody has rented it yet. */
  get lock(): boolean {
    return this.id > this.cars.GetShowRoomId();
  }
  /** The garage numbers of the cars that it shows, 0 for an empty place. */
  get carIndex(): readonly number[] {
    return this.pos.map((place) => (this.lock ? 0 : this.cars.GetShowRoomMountIndex(place)));
  }
}
