import { rows, table } from '../table';

/** The genres that count in the guild battle, by its season. */
export const tb_gwzb_yiren = table(
  rows(8, (id) => ({ type: [id, (id % 8) + 1] })),
  { type: 'tb_record_genre' },
);
