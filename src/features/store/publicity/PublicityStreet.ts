/*
 * Runs the passers-by on the street before a store. The owner calls update() once a frame: it lets
 * a new person in at intervals, redraws the layer, moves everybody, and removes those who have
 * reached the door or left at a side. stop() and goOn() freeze and resume the scene, invite()
 * sends one person to the door, and clear() empties the street. The list `people` is shared with
 * the page, which looks in it for somebody to point at.
 */
import { app } from '../../../core/app';
import type { Sprite } from '../../../engine';
import { clock } from '../../../engine/time/Clock';
import { SceneCamera } from '../../../map/camera/SceneCamera';
import { Creature } from '../../../map/units/Creature';
import type { Dice } from '../floor/PveCustomer';
import { PveCustomerAvatar } from '../floor/PveCustomerAvatar';
import { isAt } from '../floor/room';

const STREET = { width: 694, height: 832 } as const;
/** The door of the store. */
const DOOR = [510, 536] as const;
/** Where passers-by come from and go to, and where they are gone. */
const FROM = { left: -55, right: 755 } as const;
const TO = { left: -70, right: 770 } as const;
/**
 * These bounds lie between FROM and TO. Somebody who enters at -55 is still inside -65 and is not
 * removed at once, while a walk towards -70 surely crosses the bound.
 */
const GONE = { left: -65, right: 765 } as const;
const WAYS = { from: 600, to: 762 } as const;
const SPEED = 150;
const [FIRST, NEXT] = [500, 1500];
const STEP = 15;
const THINKS = 600;
const folder = 'ui/mendianjingying_xc/';

/** The people who pass by a store. */
export class PublicityStreet {
  readonly people: PveCustomerAvatar[] = [];
  /** Nobody else comes. */
  isQuiet = false;
  private isStopped = false;
  private next = clock.now + FIRST;
  private readonly camera = new SceneCamera();

  constructor(
    private readonly layer: Sprite,
    private readonly dice: Dice = Math.random,
  ) {
    this.camera.setSize(STREET.width, STREET.height);
    this.camera.setMapSize(STREET.width, STREET.height);
    this.camera.focusPos = { x: 0, y: 0 };
  }

  /** A frame of the screen. */
  update(): void {
    if (clock.now >= this.next) {
      // The next arrival is set even when nobody may come, so a long stop lets these turns lapse
      // and no crowd follows it.
      this.next = clock.now + NEXT;
      if (!this.isStopped && !this.isQuiet) this.welcome();
    }
    if (this.isStopped) return;
    this.camera.update();
    this.layer.graphics.clear();
    // The loop runs over a copy, because people are taken out of the list on the way.
    for (const person of [...this.people]) {
      person.update(STEP, this.layer);
      if (!isAt(person, DOOR) && person.x > GONE.left && person.x < GONE.right) continue;
      person.clear();
      this.people.splice(this.people.indexOf(person), 1);
    }
  }

  /** Everybody stands still until the street goes on. */
  stop(): void {
    this.isStopped = true;
  }
  goOn(): void {
    this.isStopped = false;
    for (const person of this.people) person.rest();
  }

  at(x: number, y: number): PveCustomerAvatar | undefined {
    return this.people.find((person) => person.hitTest(x, y));
  }

  /** Somebody reads his flyer, likes it, and goes into the store. */
  invite(person: PveCustomerAvatar): void {
    person.delayGo(THINKS, ...DOOR);
    person.setHead([`${folder}tu_qp2.png`, `${folder}tu_qp1.png`]);
  }

  clear(): void {
    for (const person of this.people.splice(0)) person.clear();
    this.layer.graphics.clear();
  }

  private welcome(): void {
    const { dice, people, camera } = this;
    const { GUKE_ASSET } = app.pveMgr;
    const isFromRight = dice() < 0.5;
    // Both ends are included: a dice of 0 gives 600, 0.5 gives 600 + 81 = 681, and values just
    // below 1 give 762.
    const y = WAYS.from + Math.floor(dice() * (WAYS.to - WAYS.from + 1));
    const creature = new Creature();
    creature.speed = SPEED;
    creature.setPos(isFromRight ? FROM.right : FROM.left, y);
    creature.moveToPath([isFromRight ? TO.left : TO.right, y]);
    const person = new PveCustomerAvatar(
      creature,
      GUKE_ASSET[Math.floor(dice() * GUKE_ASSET.length)],
      camera,
    );
    person.mouseEnabled = true;
    people.push(person);
    // Sorting by y makes update() go through people from the smallest y to the largest. at()
    // searches in the same order, so of two who overlap it finds the one with the smaller y.
    people.sort((one, other) => one.y - other.y);
  }
}
