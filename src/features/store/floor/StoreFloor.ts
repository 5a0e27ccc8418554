import { app } from '../../../core/app';
import type { Sprite } from '../../../engine';
import { clock } from '../../../engine/time/Clock';
import { SceneCamera } from '../../../map/camera/SceneCamera';
import { type Dice, PveCustomer } from './PveCustomer';
import { DOOR, EXIT, isAt, ROOM } from './room';

/** The floor lives on by 15 ms each time when two frames of a smooth screen have passed, however many were drawn. */
const STEP = 15;
const TWO_FRAMES = 1000 / 30;
/** A floor that nobody has seen for a while does not make up for all of it. */
const LONGEST_PAUSE = 500;
/** Whoever is further down than this stands before the lower shelves. */
const LOWER_SHELVES = 500;
const SORT_EVERY = 1000;

const [FIRST, WITH_FLYER, NEXT] = [500, 1500, 5000];
/** Flyers bring more people than the store is made for. */
const CROWD = 10;

/** The customers of the store that is shown. */
export class StoreFloor {
  readonly customers: PveCustomer[] = [];
  /** The shelves that hold a record. */
  shelves: readonly number[] = [];
  /** Those who have a flyer and still come, by the name of their pictures. */
  guests: string[] = [];
  /** The street where flyers are handed out is open: its people come later. */
  isStreetOpen = false;
  private room = 0;
  private isNewest = false;
  private wait = FIRST;
  private time = clock.now;
  private sorted = Number.NEGATIVE_INFINITY;
  private readonly camera = new SceneCamera();

  constructor(
    private readonly bottom: Sprite,
    private readonly top: Sprite,
    private readonly dice: Dice = Math.random,
  ) {
    this.camera.setSize(ROOM.width, ROOM.height);
    this.camera.setMapSize(ROOM.width, ROOM.height);
    this.camera.focusPos = { x: 0, y: 0 };
  }

  /** Another store: everybody in the last one is gone. */
  enter(room: number, isNewest: boolean): void {
    this.clear();
    this.room = room;
    this.isNewest = isNewest;
    this.wait = FIRST;
    if (isNewest) this.invite();
  }

  /** Those who have got a flyer come into the newest store. */
  invite(): void {
    const { mendian_yuangong } = app.pveMgr;
    if (!this.isNewest || mendian_yuangong.length === 0) return;
    this.guests.push(...mendian_yuangong.splice(0));
    this.wait = WITH_FLYER;
  }

  /** A frame of the screen. */
  update(): void {
    const elapsed = Math.min(clock.now - this.time, LONGEST_PAUSE);
    this.time = clock.now;
    this.step((elapsed / TWO_FRAMES) * STEP);
  }

  step(ms: number): void {
    const { camera, bottom, top, customers } = this;
    camera.update();
    bottom.graphics.clear();
    top.graphics.clear();
    if (clock.now - this.sorted >= SORT_EVERY) {
      this.sorted = clock.now;
      customers.sort(byDepth);
    }
    for (let i = 0; i < customers.length; i++) {
      const customer = customers[i];
      customer.updata(ms, customer.ava.y >= LOWER_SHELVES ? top : bottom, this.shelves);
      if (!isAt(customer.ava, EXIT)) continue;
      customer.clear();
      customers.splice(i--, 1);
    }
    if (this.wait < 0) this.welcome();
    this.wait -= ms;
  }

  clear(): void {
    for (const customer of this.customers.splice(0)) customer.clear();
    this.bottom.graphics.clear();
    this.top.graphics.clear();
  }

  private welcome(): void {
    const { guests, customers, shelves, room, dice, camera } = this;
    const hasGuests = guests.length > 0 && this.isNewest && !this.isStreetOpen;
    this.wait = hasGuests ? WITH_FLYER : NEXT;
    if (shelves.length === 0 || customers.length >= room + (hasGuests ? CROWD : 0)) return;
    const { GUKE_ASSET } = app.pveMgr;
    const asset = hasGuests ? guests.shift()! : GUKE_ASSET[Math.floor(dice() * GUKE_ASSET.length)];
    customers.push(new PveCustomer(asset, camera, ...DOOR, hasGuests, dice));
  }
}

const byDepth = (a: PveCustomer, b: PveCustomer) => a.ava.y - b.ava.y || b.ava.x - a.ava.x;
