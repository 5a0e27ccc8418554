import { itemIds } from '../ids';
import { rows, table } from '../table';

const { diamond, coin, file, crystal, starStone } = itemIds;
const QUALITIES = 7;

/** What a part of a contract becomes, by its quality, and what that costs. */
export const tb_artist_recovery = table(
  rows(QUALITIES, (quality) => ({
    cost: [diamond, quality < 5 ? 1 : quality - 3],
    recovery: [file, [1, 1, 2, 6, 15, 40, 100][quality - 1], coin, 20 * quality],
  })),
  { cost: 'pairs', recovery: 'pairs' },
);

/** What a piece of equipment becomes, besides what went into it. */
export const tb_equip_recovery = table(
  rows(QUALITIES, (quality) => ({
    recovery: quality < 4 ? [crystal, 3 * quality] : [crystal, 6 * quality, starStone, 2 ** (quality - 3)],
  })),
  { recovery: 'pairs' },
);

/** Whoever leaves the staff gives back what he has learned, free of charge. */
export const tb_artist_transfer = table(
  rows(QUALITIES, () => ({ staff_cost: [diamond, 0], cost: [] as number[] })),
  { staff_cost: 'pairs', cost: 'pairs' },
);
