import type { Row } from '../../../templates/rows';
import { Pool } from './costs';

interface Tables {
  readonly tb_artist: readonly Row<'tb_artist'>[];
  readonly tb_artist_random: readonly Row<'tb_artist_random'>[];
  readonly tb_pumping_activity: readonly Row<'tb_pumping_activity'>[];
}

const THEME = 2;
const ON_OFFER = 4;

/** Everybody whom a pool can bring. The themed one has the artists of its theme. */
export function artistsOf(pool: number, theme: number, tables: Tables): Row<'tb_artist'>[] {
  const artists = tables.tb_artist.filter((artist) => artist?.special_artist === 1);
  const group = tables.tb_pumping_activity.find((row) => row?.id === theme)?.artist_id;
  if (pool !== Pool.THEMED || !group) return artists;
  const members = new Set(
    tables.tb_artist_random.flatMap((row) => (row?.type === group ? [row.random_id] : [])),
  );
  return artists.filter(({ id }) => members.has(id));
}

/** The themes that the player can choose from. */
export const themesOf = ({ tb_pumping_activity }: Pick<Tables, 'tb_pumping_activity'>) =>
  tb_pumping_activity.filter((row) => row?.activity_type === THEME).slice(0, ON_OFFER);
