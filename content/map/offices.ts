/** A place on a floor: along the right wall, and along the left one, from the corner between them. */
type Place = readonly [a: number, b: number];

export interface Thing {
  name: string;
  at: Place;
  /** It looks to the lower right instead of the lower left. */
  isTurned?: boolean;
  /** It stands there before the office opens. */
  isFixed?: boolean;
}

/** Where somebody works, sits or stands. */
export interface Seat {
  at: Place;
  /** 0 to the lower right, 1 to the lower left, 2 and 3 away from us. */
  toward: number;
  action: number;
  /** Which place of the aisle leads here. */
  from: number;
}

export interface Office {
  things: readonly Thing[];
  seats: readonly Seat[];
  /** The way in, from the front corner on. */
  aisle: readonly Place[];
  /** How many of the places for furniture it has. */
  slots: number;
}

/** The poses of the game: 3 works with both hands, 4 talks, 5 sings, 6 plays, 7 writes. */
const pose = { sit: 2, work: 3, talk: 4, sing: 5, play: 6, write: 7 };

const thing = (name: string, a: number, b: number, isTurned = false): Thing => ({
  name,
  at: [a, b],
  isTurned,
});
const seat = (a: number, b: number, toward: number, action: number, from: number): Seat => ({
  at: [a, b],
  toward,
  action,
  from,
});
/** A desk between us and whoever sits behind it. */
const desk = (color: string, a: number, b: number): Thing[] => [
  thing('chair_front', a, b - 4),
  thing(`desk_${color}`, a, b + 23),
];
/** Screens that somebody looks at who turns his back to us. */
const screens = (color: string, a: number, b: number): Thing[] => [
  thing(`screens_${color}`, a, b - 26),
  thing('chair_back', a, b + 4),
];

/** So many places hold what the player has set up; the others are furnished when the office opens. */
export const CHOSEN_PLACES = 5;

/** What stands at a place, counted from 1: in each office the same kinds come in another order. */
export const furnitureAt = (office: number, place: number): number =>
  place > CHOSEN_PLACES ? place : 1 + ((place - 1 + 2 * (office - 1)) % CHOSEN_PLACES);

/** Along the right wall, along the left one, and one at the right corner. */
export const furniturePlaces: readonly (readonly [a: number, b: number, isTurned: boolean])[] = [
  [24, 18, false],
  [70, 17, false],
  [114, 18, false],
  [158, 16, false],
  [16, 66, true],
  [18, 108, true],
  [18, 150, true],
  [186, 54, false],
];

/** The offices of the company by building id. */
export const offices: Record<number, Office> = {
  1: {
    things: [
      thing('console', 96, 56),
      thing('chair_back', 96, 94),
      thing('microphone', 166, 126),
      ...desk('violet', 58, 118),
      thing('drums', 128, 170),
      thing('guitars', 34, 184),
      thing('speakers', 184, 92),
    ],
    seats: [
      seat(96, 90, 3, pose.work, 2),
      seat(160, 116, 1, pose.sing, 1),
      seat(58, 118, 1, pose.write, 2),
      seat(126, 148, 1, pose.play, 1),
    ],
    aisle: [
      [184, 176],
      [172, 142],
      [128, 108],
    ],
    slots: 8,
  },
  2: {
    things: [
      ...desk('pink', 64, 62),
      ...screens('pink', 132, 82),
      thing('sofa_pink', 60, 136),
      thing('ringLight', 26, 182),
      thing('camera', 104, 184),
      ...desk('pink', 160, 124),
    ],
    seats: [
      seat(64, 62, 1, pose.talk, 2),
      seat(132, 80, 3, pose.work, 2),
      seat(160, 124, 1, pose.work, 2),
      seat(100, 146, 1, pose.talk, 1),
    ],
    aisle: [
      [186, 190],
      [126, 166],
      [112, 112],
    ],
    slots: 8,
  },
  3: {
    things: [
      thing('press', 66, 58),
      ...screens('blue', 138, 84),
      ...desk('blue', 60, 128),
      thing('crates', 176, 116, true),
      thing('boxes', 136, 168),
    ],
    seats: [
      seat(138, 82, 3, pose.work, 1),
      seat(60, 128, 1, pose.work, 2),
      seat(66, 90, 3, pose.work, 2),
      seat(122, 146, 0, pose.talk, 2),
    ],
    aisle: [
      [182, 176],
      [150, 130],
      [104, 112],
    ],
    slots: 8,
  },
  4: {
    things: [
      thing('meeting', 98, 100),
      thing('stool', 98, 64),
      thing('stool', 62, 100),
      thing('stool', 98, 138),
      thing('stool', 136, 100),
      thing('safe', 182, 100, true),
      thing('sofa_amber', 56, 168),
      thing('cabinet', 160, 160),
    ],
    seats: [
      seat(98, 64, 1, pose.talk, 2),
      seat(62, 100, 0, pose.work, 2),
      seat(98, 136, 3, pose.work, 1),
      seat(136, 100, 2, pose.work, 1),
    ],
    aisle: [
      [190, 184],
      [126, 136],
      [70, 134],
    ],
    slots: 8,
  },
  5: {
    things: [
      thing('chair_front', 84, 50),
      thing('counter', 84, 78),
      thing('sofa_teal', 60, 152),
      thing('sofa_teal', 160, 66, true),
      thing('f1_2', 24, 24),
      thing('f1_4', 180, 22),
      thing('f1_3', 22, 184),
      thing('f3_2', 150, 18),
    ],
    seats: [],
    aisle: [
      [184, 184],
      [126, 126],
    ],
    slots: 0,
  },
  6: {
    things: [
      thing('piano', 52, 56),
      thing('discoBall', 104, 104),
      thing('boombox', 150, 40),
      thing('barrel', 40, 168),
      thing('speakers', 182, 40),
      thing('speakers', 26, 110),
      thing('f1_4', 182, 96),
    ],
    seats: [],
    aisle: [
      [180, 180],
      [110, 110],
    ],
    slots: 0,
  },
  7: {
    things: [
      thing('throne', 92, 62),
      thing('bossDesk', 92, 100),
      thing('safe', 178, 34),
      thing('sofa_red', 52, 162),
      thing('f1_5', 24, 24),
      thing('f6_5', 136, 22),
      thing('f8_5', 20, 104, true),
      thing('f1_5', 182, 100),
    ],
    seats: [seat(92, 70, 1, pose.sit, 1)],
    aisle: [
      [184, 184],
      [150, 88],
    ],
    slots: 0,
  },
  10: {
    things: [
      ...screens('cyan', 70, 76),
      thing('cabinet', 130, 20),
      thing('cabinet', 18, 128, true),
      ...desk('cyan', 130, 106),
      thing('printer', 180, 74),
      thing('sofa_teal', 70, 166),
      thing('f1_3', 182, 22),
    ],
    seats: [],
    aisle: [
      [184, 184],
      [120, 150],
    ],
    slots: 0,
  },
  11: {
    things: [
      thing('terminal', 66, 72),
      thing('terminal', 132, 72),
      thing('terminal', 66, 130),
      thing('terminal', 132, 130),
      thing('gong', 172, 172),
    ],
    seats: [],
    aisle: [
      [184, 190],
      [100, 106],
    ],
    slots: 4,
  },
};
