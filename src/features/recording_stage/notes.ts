import { MathUtil } from '../../core/math/MathUtil';
import { host } from '../../engine/platform/host';
import { TemplateStore } from '../../templates/TemplateStore';
import type { MusicRecordData } from '../recording/data/MusicRecordData';

/** How long a part of the song lasts before its game. */
export const STAGE_TIME = 2000;
const LATEST = 500;

/** One note that an artist throws to the score. */
export class StarScoreNote {
  isRun = false;

  constructor(
    readonly score: number,
    /** What is left of the stage when it is thrown. */
    readonly time: number,
    /** The place of the artist. */
    readonly pos: number,
  ) {}
}

/** How often an artist is chosen, by quality; better ones more often. */
function shares(qualities: readonly number[], weights: readonly number[]): number[] {
  const found = qualities.map((quality) => weights[quality - 3] ?? 0);
  const sum = found.reduce((all, weight) => all + weight, 0);
  return found.map((weight) => (sum > 0 ? weight / sum : 1 / found.length));
}

/**
 * Divides what a stage brings among the notes that are thrown in it. `places` are those of the artists by quality;
 * `limits` the fewest and the most notes for each quality of the record.
 */
export function planNotes(
  budget: number,
  quality: number,
  places: ReadonlyMap<number, readonly number[]>,
  limits: readonly number[],
  weights: readonly number[],
): StarScoreNote[] {
  const qualities = [...places.keys()].sort((a, b) => a - b);
  const [least, most] = limits.slice(2 * (quality - 1));
  const count = MathUtil.randomRange(least ?? 0, most ?? 0);
  if (!qualities.length || count <= 0) return [];
  const parts = shares(qualities, weights);
  const sizes = Array.from({ length: count }, () => host.random());
  const sum = sizes.reduce((all, size) => all + size, 0);
  const step = STAGE_TIME / count;

  const drawPlace = (): number => {
    let left = host.random();
    const found = parts.findIndex((part) => {
      if (part >= left) return true;
      left -= part;
      return false;
    });
    const group = places.get(qualities[found < 0 ? qualities.length - 1 : found])!;
    return group[MathUtil.randomRange(0, group.length - 1)];
  };
  return sizes.map((size, i) => {
    const time = LATEST + i * step + MathUtil.randomRange(0, Math.floor(step));
    return new StarScoreNote(sum > 0 ? (budget * size) / sum : budget / count, time, drawPlace());
  });
}

/** The notes of every part of a song, by who stands on the stage. */
export function planConcert({ posInfo, stageScore, cpTemp }: MusicRecordData): StarScoreNote[][] {
  const { luzhi_show1 = [], luzhi_show2 = [] } = TemplateStore.getConfigTempById(1) ?? {};
  const groups = new Map<number, number[]>();
  posInfo.forEach((artist, place) => {
    const quality = TemplateStore.getArtistTempById(artist)?.quality;
    if (quality !== undefined) groups.set(quality, [...(groups.get(quality) ?? []), place]);
  });
  return stageScore.map((budget) =>
    planNotes(budget, cpTemp?.quality ?? 1, groups, luzhi_show1, luzhi_show2),
  );
}
