/** A car in a race, and whose it is. */
export interface Entrant {
  /** Empty if the server plays him. */
  readonly guid?: string;
  readonly name: string;
  readonly head: string;
  /** His division. */
  readonly duanwei: number;
  /** The car, its driver and its ability. */
  readonly mount: { readonly id: number; readonly user_id: number; readonly force: number };
}

/** What happens to somebody at his markers; 0 is nothing. */
export const Drama = { NONE: 0, RUSH: 1, SKID: 2, FREEZE: 3 } as const;

/** How a race goes for one of the four: how fast he is, in thousandths, and what waits at his markers. */
export interface Script {
  readonly speed: number;
  readonly buff1?: number;
  readonly buff2?: number;
  readonly buff3?: number;
}

/** From 0 up to 1. */
export type Chance = () => number;

/** A whole number from `a` to `b`. */
const between = (chance: Chance, a: number, b: number): number => Math.floor((b - a + 1) * chance()) + a;

const TYPES = 10;
/** How likely each is to be the next one who gets a script, the strongest first. */
const WEIGHTS = [600, 200, 60, 15];
const STEADY: Script = { speed: 1000 };

/** One of the ten ways in which a race can go. */
export const drawType = (chance: Chance): number => between(chance, 1, TYPES);

export interface Start {
  readonly entrant: Entrant;
  readonly script: Script;
}

/** Gives everybody a script and a lane: the first script is the best, and strong cars are likely to have it. */
export function draw(entrants: readonly Entrant[], scripts: readonly Script[], chance: Chance): Start[] {
  const force = ({ mount }: Entrant) => Math.max(mount.force, 1);
  const left = [...entrants]
    .sort((one, other) => force(other) - force(one))
    .map((entrant, i) => ({ entrant, weight: WEIGHTS[i] ?? 0 }));
  const starts: Start[] = [];
  while (left.length > 0) {
    const weights = left.map(({ entrant, weight }, i) =>
      i + 1 < left.length ? (weight * force(entrant)) / force(left[i + 1].entrant) : weight,
    );
    let number =
      left.length > 1
        ? between(
            chance,
            0,
            weights.reduce((sum, weight) => sum + weight, 0),
          )
        : 0;
    let place = 0;
    while (place < left.length - 1 && number > weights[place]) number -= weights[place++];
    const [{ entrant }] = left.splice(place, 1);
    starts.push({ entrant, script: scripts[starts.length] ?? STEADY });
  }
  for (let rest = starts.length; rest > 0; rest--) {
    const other = Math.floor(chance() * rest);
    [starts[rest - 1], starts[other]] = [starts[other], starts[rest - 1]];
  }
  return starts;
}

// Distances are pixels of the screen: the player's car is where the camera looks.

/** A step of the race, in milliseconds of its own, and how far the base speed leads in ten of them. */
const STEP = 15;
/** How long a step is seen. */
const STEP_TIME = 1000 / 60;
/** After a pause the race goes on, instead of making up for it. */
const LONGEST_PAUSE = 250;
const BASE_SPEED = 18;
export const LENGTH = 10_000;
export const START_Y = 780;
/** Up to here the player's car climbs the screen; then the track runs. */
const CAMERA_Y = 500;
/** The finish line stands so far above the screen. */
export const FINISH_LEAD = 138;
const EASING = 0.5;
const EVENTS = { [Drama.RUSH]: 3000, [Drama.SKID]: 3000, [Drama.FREEZE]: 1000 } as const;
/** How much a rush adds in its first, second and third second, and a skid takes, in per cent. */
const CHANGES = [75, 50, 20];
const MARKERS = { spacing: 3000, last: 3, first: 1000, gone: -10_000 };

/** A car on its way. */
export class Lane {
  readonly cruising: number;
  speed = 0;
  distance = 0;
  carY = START_Y;
  markerY = START_Y;
  /** The event that the next marker shows. */
  markerEvent: number = Drama.NONE;
  /** What is happening to the car. */
  state: number = Drama.NONE;
  /** How long that still takes. */
  private left = 0;
  /** Markers behind it. */
  private passed = 0;

  constructor(
    readonly entrant: Entrant,
    private readonly script: Script,
  ) {
    this.cruising = (script.speed / 1000) * BASE_SPEED;
  }

  private eventAt(marker: number): number {
    return this.script[`buff${marker}` as 'buff1'] ?? Drama.NONE;
  }

  accelerate(): void {
    const { cruising, left } = this;
    if (left <= 0) this.state = Drama.NONE;
    if (this.state === Drama.NONE) {
      const missing = cruising - this.speed;
      this.speed += Math.sign(missing) * Math.min(Math.abs(missing), EASING);
      return;
    }
    const change = CHANGES[Math.floor(3 - left / 1000)] ?? 0;
    if (this.state === Drama.FREEZE) this.speed = 0;
    else this.speed = (cruising * (100 + (this.state === Drama.RUSH ? change : -change))) / 100;
    this.left -= STEP;
  }

  /** How far a step leads. */
  get stride(): number {
    return (STEP * this.speed) / 10;
  }

  /** The car is at its marker: what happens there ends everything before. */
  pass(chance: Chance): void {
    const { passed } = this;
    const event = passed > 0 ? this.eventAt(passed) : Drama.NONE;
    this.state = event;
    this.left = EVENTS[event as 1] ?? 0;
    this.markerEvent = Drama.NONE;
    if (passed >= MARKERS.last) {
      this.markerY = MARKERS.gone;
      return;
    }
    const gap = Math.max(MARKERS.spacing * passed - this.distance, 0);
    const first = passed === 0 ? MARKERS.first : 0;
    this.passed++;
    this.markerY = between(chance, 0, -MARKERS.spacing) - gap - first;
    this.markerEvent = this.eventAt(this.passed);
  }
}

/**
 * A race of four cars. It goes on by steps of the same length, so that chance alone decides it, and not how fast a
 * device draws.
 */
export class Race {
  readonly lanes: readonly Lane[];
  /** How far the track has moved just now. */
  scroll = 0;
  finishY = -FINISH_LEAD;
  isFinishNear = false;
  isOver = false;
  /** The player's, from 1; it counts once the race is over. */
  place = 4;
  private originY = START_Y;
  private due = 0;

  constructor(
    starts: readonly Start[],
    private readonly own: number,
    private readonly chance: Chance,
  ) {
    this.lanes = starts.map(({ entrant, script }) => new Lane(entrant, script));
  }

  /** Goes on by a time, as many steps as fit best: frames that come a little early or late still show one each. */
  advance(ms: number): void {
    this.due += Math.min(ms, LONGEST_PAUSE);
    let scroll = 0;
    for (let steps = Math.round(this.due / STEP_TIME); steps > 0 && !this.isOver; steps--) {
      this.due -= STEP_TIME;
      this.step();
      scroll += this.scroll;
    }
    this.scroll = scroll;
  }

  step(): void {
    const { lanes, own } = this;
    const player = lanes[own];
    for (const lane of lanes) lane.accelerate();
    const stride = player.stride;
    const distance = player.distance + stride;
    this.isOver = distance >= LENGTH;
    const climbs = player.carY > CAMERA_Y;
    this.scroll = climbs ? 0 : stride;
    if (climbs) this.originY -= stride;
    this.isFinishNear = distance > LENGTH - this.originY - FINISH_LEAD;
    if (this.isFinishNear) this.finishY += stride;
    let ahead = 0;
    for (const lane of lanes) {
      lane.distance += lane.stride;
      const lead = lane === player ? 0 : lane.distance - distance;
      if (lead > 0) ahead++;
      lane.markerY += stride;
      lane.carY = this.originY - lead;
      if (lane.markerY >= lane.carY) lane.pass(this.chance);
    }
    if (this.isOver) this.place = ahead + 1;
  }
}
