/** What a draw needs to know of an artist. */
export interface Candidate {
  readonly id: number;
  readonly quality: number;
}

/** Somebody comes in person, or only with half of a contract. */
export interface Draw<Artist extends Candidate = Candidate> {
  readonly artist: Artist;
  readonly isPart: boolean;
}

/** Of a hundred draws so many bring an artist of a quality, the rarest first. */
const shares: readonly (readonly [quality: number, share: number])[] = [
  [6, 1.5],
  [5, 6],
  [4, 22.5],
  [3, 40],
];
const WHOLE = 100;
const ranks: Readonly<Record<number, string>> = { 3: 'R', 4: 'SR', 5: 'SSR', 6: 'SP' };
const IN_PERSON = shares.reduce((sum, [, share]) => sum + share, 0);
/** A sure draw brings an artist of this quality or above. */
const SURE = 4;

/**
 * The chances of those qualities that a pool has, in per cent: where one is missing, the others share its part. The
 * preview tells them, and the server draws by them.
 */
export function chancesOf(pool: readonly Candidate[], isSure = false): Map<number, number> {
  const there = shares.filter(
    ([quality]) => (!isSure || quality >= SURE) && pool.some((artist) => artist.quality === quality),
  );
  const sum = there.reduce((total, [, share]) => total + share, 0);
  return new Map(there.map(([quality, share]) => [quality, ((isSure ? WHOLE : IN_PERSON) * share) / sum]));
}

/** Draws from a pool; `random` gives numbers from 0 to 1. A pool without anybody gives nothing. */
export function drawFrom<Artist extends Candidate>(
  pool: readonly Artist[],
  random: () => number,
  isSure = false,
): Draw<Artist> | undefined {
  const chances = chancesOf(pool, isSure);
  // A theme may have nobody so rare.
  if (isSure && chances.size === 0) return drawFrom(pool, random);
  if (chances.size === 0) return undefined;
  const isPart = !isSure && random() * WHOLE >= IN_PERSON;
  const sum = [...chances.values()].reduce((total, chance) => total + chance, 0);
  const quality = qualityAt(chances, random() * sum);
  const equals = pool.filter((artist) => artist.quality === quality);
  return { artist: equals[Math.floor(random() * equals.length)], isPart };
}

/** The quality on which a point of the whole range falls. */
function qualityAt(chances: ReadonlyMap<number, number>, point: number): number {
  let last = 0;
  let end = 0;
  for (const [quality, chance] of chances) {
    last = quality;
    end += chance;
    if (point < end) break;
  }
  return last;
}

export const drawRules = {
  /** Whether artists of a quality can be drawn at all. */
  isDrawn: (quality: number) => shares.some(([drawn]) => drawn === quality),
  describe(pool: readonly Candidate[]): string {
    const chances = [...chancesOf(pool)].map(
      ([quality, chance]) => `${ranks[quality]} ${Math.round(100 * chance) / 100}%`,
    );
    return `每次招募遇见艺人的概率：\n${chances.join('，')}\n其余为艺人资料。`;
  },
};
