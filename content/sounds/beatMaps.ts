import { recordedScore, recordedSong } from './music';

const CLICK = 0;
const HOLD = 1;
const DOUBLE = 2;

/** What a map is made of. */
interface Plan {
  clicks: number;
  doubles: number;
  /** How long each is held, in their order. */
  holds: readonly number[];
  /** The least time between two notes, which somewhere is just that. */
  gap: number;
  /** The map ends with a hold at this time. */
  lastHold?: number;
  /** So many notes may be struck with one finger while another holds. */
  busy?: number;
}

/** For each genre from 1. All times are in milliseconds; who holds a note lets go a little before the beat. */
const plans: readonly Plan[] = [
  { clicks: 41, doubles: 9, holds: [3551, 5000, 3602], gap: 465, lastHold: 55205, busy: 3 },
  { clicks: 15, doubles: 6, holds: [3052, 4105, 3260, 3380], gap: 948 },
  { clicks: 32, doubles: 2, holds: Array(8).fill(2100), gap: 549 },
  { clicks: 31, doubles: 4, holds: [1800, 1800, 1850, 2000, 1850, 1800, 1900], gap: 450 },
  { clicks: 26, doubles: 3, holds: [2653, 2817, 2700, 2817], gap: 784 },
  { clicks: 38, doubles: 19, holds: [3369, 6508, 3900], gap: 334, busy: 8 },
  { clicks: 46, doubles: 9, holds: [1684, 3287, 1750, 1700], gap: 166, busy: 2 },
  { clicks: 19, doubles: 4, holds: [3086, 3137, 3100, 3086, 3120], gap: 850 },
];

/** Where the middle of a note may be. */
const area = { left: 110, right: 610, top: 135, bottom: 965 };
/** Between these times the map begins and ends. */
const BEGIN = [2150, 3600] as const;
const END = [54_050, 59_300] as const;
/** How long a note can be seen before its time, and after. */
const AHEAD = 2000;
const BEHIND = 1300;

interface Onset {
  at: number;
  ms: number;
  /** 0 on the first beat of a bar, 4 on the last sixteenth. */
  weight: number;
}

export interface BeatNote {
  at: number;
  type: number;
  group: number;
  index: number;
  hold: number;
  places: number[];
}

/** The map of a genre, every note of which is one of the song's own. */
export function beatMap(genre: number): BeatNote[] {
  const plan = plans[genre - 1];
  const { beat } = recordedSong(genre);
  const onsets = onsetsOf(genre).filter(({ at }) => at >= BEGIN[0] && at <= END[1]);
  const held = chooseHolds(onsets, plan);
  const struck = chooseStrikes(onsets, held, plan);
  const doubles = new Set(spread(struck.filter(isStrong(struck, beat)), plan.doubles));
  const notes = [
    ...struck.map((onset) => ({ at: onset.at, type: doubles.has(onset) ? DOUBLE : CLICK, hold: 0 })),
    ...held.map(({ at }, i) => ({ at, type: HOLD, hold: plan.holds[i] })),
  ].sort((a, b) => a.at - b.at);
  return place(number(notes, beat), genre);
}

/** When the tune has a note. */
function onsetsOf(genre: number): Onset[] {
  const { beat, start = 0 } = recordedSong(genre);
  const onsets = new Map<number, Onset>();
  for (const { part, at, ms } of recordedScore(genre).notes) {
    const place = Math.round((4 * (at - start)) / beat) & 15;
    const weight = place === 0 ? 0 : place === 8 ? 1 : place % 4 === 0 ? 2 : place % 2 === 0 ? 3 : 4;
    if (part === 'lead') onsets.set(Math.round(at), { at: Math.round(at), ms, weight });
  }
  return [...onsets.values()];
}

/** Long notes of the tune, spread over the song. */
function chooseHolds(onsets: Onset[], { holds, lastHold, gap }: Plan): Onset[] {
  const chosen: Onset[] = [];
  const end = lastHold ?? 51_000;
  holds.forEach((hold, i) => {
    const wanted =
      lastHold && i === holds.length - 1 ? lastHold : 6000 + ((end - 6000) * (i + 0.4)) / holds.length;
    const before = chosen.at(-1);
    const free = before ? before.at + holds[i - 1] + 2 * gap : 0;
    const cost = ({ at, ms }: Onset) => Math.abs(at - wanted) - 2 * Math.min(ms, hold);
    const possible = onsets.filter(
      ({ at }) => at >= free && (!lastHold || at === lastHold || at + hold < lastHold),
    );
    chosen.push(possible.reduce((best, onset) => (cost(onset) < cost(best) ? onset : best)));
  });
  return chosen;
}

/** The other notes: strong beats first, none closer than the gap. */
function chooseStrikes(
  onsets: Onset[],
  held: Onset[],
  { clicks, doubles, holds, gap, busy = 0 }: Plan,
): Onset[] {
  const chosen: Onset[] = [];
  let inside = 0;
  const holdAt = (time: number) => held.findIndex(({ at }, i) => time > at && time < at + holds[i] + gap);
  const fits = ({ at }: Onset) =>
    [...chosen, ...held].every((other) => Math.abs(other.at - at) >= gap) &&
    (holdAt(at) < 0 || inside < busy);
  const take = (onset: Onset) => {
    if (holdAt(onset.at) >= 0) inside++;
    chosen.push(onset);
  };
  const takeBetween = ([from, to]: readonly [number, number]) => {
    const open = onsets.filter((onset) => onset.at >= from && onset.at <= to && fits(onset));
    take(open.sort(byWeight)[0]);
  };
  takeBetween(BEGIN);
  if (held.at(-1)!.at < END[0]) takeBetween(END);
  // Some pairs are as close as they may be.
  const pairs = onsets.flatMap((first) => {
    const second = onsets.find(({ at }) => at === first.at + gap);
    return second && holdAt(first.at) < 0 && holdAt(second.at) < 0 ? [[first, second]] : [];
  });
  for (const pair of spread(pairs, 3)) if (pair.every(fits)) pair.forEach(take);
  const rest = [...onsets].sort(byWeight);
  for (const weight of [0, 1, 2, 3, 4]) {
    const open = rest.filter((onset) => onset.weight === weight && !chosen.includes(onset) && fits(onset));
    const missing = clicks + doubles - chosen.length;
    for (const onset of spread(open, missing)) if (fits(onset)) take(onset);
    // Those that were left out by the even choice.
    for (const onset of open)
      if (chosen.length < clicks + doubles && !chosen.includes(onset) && fits(onset)) take(onset);
  }
  return chosen.sort((a, b) => a.at - b.at);
}

const byWeight = (a: Onset, b: Onset) => a.weight - b.weight || a.at - b.at;

/** So many of a list, evenly. */
function spread<T>(list: T[], count: number): T[] {
  if (count >= list.length) return list;
  return Array.from({ length: count }, (_, i) => list[Math.floor(((i + 0.5) * list.length) / count)]);
}

/** Two fingers at once need some time before and after. */
const isStrong = (all: Onset[], beat: number) => (onset: Onset) =>
  onset.weight < 3 && all.every(({ at }) => at === onset.at || Math.abs(at - onset.at) >= 0.7 * beat);

type Timed = Pick<BeatNote, 'at' | 'type' | 'hold'>;
type Numbered = Omit<BeatNote, 'places'>;

/** Notes that follow each other closely are a run of one colour. */
function number(notes: Timed[], beat: number): Numbered[] {
  let [group, index] = [0, 0];
  return notes.map((note, i) => {
    const pause = i ? note.at - notes[i - 1].at - notes[i - 1].hold : Number.POSITIVE_INFINITY;
    if (index >= 8 || pause > 2.5 * beat || (index >= 4 && pause > 1.4 * beat)) {
      group = (group % 4) + 1;
      index = 0;
    }
    return { ...note, group, index: ++index };
  });
}

type Point = readonly [x: number, y: number];
const distance = ([x, y]: Point, [u, v]: Point) => Math.hypot(x - u, y - v);

/** Leads the eye from note to note in a bow, past all that can still be seen. */
function place(notes: Numbered[], seed: number): BeatNote[] {
  const shown: { until: number; point: Point }[] = [];
  let point: Point = [360, 420];
  let heading = seed;
  let group = 0;
  const turns = Array.from({ length: 24 }, (_, i) => (i % 2 ? -1 : 1) * Math.ceil(i / 2) * (Math.PI / 12));
  return notes.map((note) => {
    const isDouble = note.type === DOUBLE;
    const half = isDouble ? 130 + 30 * (note.index % 4) : 0;
    const room = note.type === HOLD ? 225 : 195;
    const bow = (note.group % 2 ? 1 : -1) * 0.45;
    if (note.group !== group) heading += 2.4;
    group = note.group;
    const others = shown.filter(({ until }) => until > note.at - AHEAD).map((other) => other.point);
    const space = (at: Point) =>
      Math.min(
        ...[-half, half].flatMap((by) => others.map((other) => distance([at[0] + by, at[1]], other))),
        1000,
      );
    let best: { at: Point; value: number } | undefined;
    const consider = (at: Point, cost: number) => {
      const [x, y] = at;
      if (x - half < area.left || x + half > area.right || y < area.top || y > area.bottom) return;
      const value = 4 * Math.min(space(at), room) - cost;
      if (!best || value > best.value) best = { at, value };
    };
    for (const step of [205, 235, 270, 320])
      for (const turn of turns) {
        const angle = heading + bow + turn;
        const at = [point[0] + step * Math.cos(angle), point[1] + step * Math.sin(angle)].map(Math.round);
        consider([at[0], at[1]], 12 * Math.abs(turn) + 0.12 * step);
      }
    // Where it is crowded, anywhere.
    for (let x = area.left; x <= area.right; x += 25)
      for (let y = area.top; y <= area.bottom; y += 25) consider([x, y], 60 + 0.05 * distance([x, y], point));
    const { at } = best!;
    heading = Math.atan2(at[1] - point[1], at[0] - point[0]);
    point = at;
    const until = note.at + note.hold + BEHIND;
    const places = isDouble ? [at[0] - half, at[1], at[0] + half, at[1]] : [...at];
    for (let i = 0; i < places.length; i += 2) shown.push({ until, point: [places[i], places[i + 1]] });
    return { ...note, places };
  });
}

/** What the game gets: for each genre the notes in a row. Each is six values, the last a list of places. */
export default Object.fromEntries(
  plans.map((_, i) => [
    i + 1,
    beatMap(i + 1).flatMap(({ at, type, group, index, hold, places }) => [
      at,
      type,
      group,
      index,
      hold,
      places,
    ]),
  ]),
);
