import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

export type Celebrity = Row<'tb_mrtz'>;

const CARDS = 3;
/** The cards for one, two and three of them, from below: the way leads upwards. */
const places = [[], [1], [0, 2], [0, 1, 2]] as const;

export interface Ladder {
  /** Whoever stands on the cards, with the card of each: the lower, the middle or the upper one. */
  readonly cards: readonly (readonly [card: number, row: Celebrity])[];
  /** The one who gives the city its name and its picture. */
  readonly current: Celebrity;
  /** The next one is the last of his city. */
  readonly isLast: boolean;
}

/** Who is shown to a player who has beaten the celebrities up to `beaten` and whose stores have come to `city`. */
export function ladderAt(beaten: number, city: number): Ladder | undefined {
  const rows: readonly Celebrity[] = TemplateStore.data.tb_mrtz ?? [];
  const next = beaten + 1;
  const current = rows[Math.min(next, rows.length) - 1];
  if (!current) return undefined;
  if (current.city > city) return { cards: [[places[1][0], current]], current, isLast: false };
  const own = rows.filter((row) => row.city === current.city);
  const place = Math.max(
    own.findIndex(({ id }) => id === next),
    0,
  );
  const first = place - (place % CARDS);
  const group = own.slice(first, first + CARDS);
  return {
    cards: group.map((row, i) => [places[group.length][i], row]),
    current,
    isLast: own.at(-1)?.id === next,
  };
}
