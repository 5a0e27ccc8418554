import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { albumOf } from '../../recording/records/albums';

/** What a company has of an album: the stars of its songs, how many of them, and how many there are. */
export interface Collected {
  stars: number;
  owned: number;
  all: number;
}

const STARS = 1;

/** Whether an album can leave its grade. From the last one it never does, and before the first it has none. */
export function canRise(album: number, grade: number, { stars, owned, all }: Collected): boolean {
  const row = TemplateStore.getAlbumTempById(album) as Record<string, readonly number[] | undefined> | null;
  const conditions = row?.[`promote_${grade}`];
  if (!conditions) return false;
  const share = (100 * owned) / all;
  return conditions.every((kind, i) => i % 2 === 1 || (kind === STARS ? stars : share) >= conditions[i + 1]);
}

let singles: readonly number[] = [];
let known: readonly unknown[] = [];

/** The songs that can be collected and are on no album. Tables stay as they are for as long as the game runs. */
export function singleSongs(): readonly number[] {
  const { tb_changpian = [], tb_album } = TemplateStore.data;
  if (known[0] !== tb_changpian || known[1] !== tb_album) {
    known = [tb_changpian, tb_album];
    singles = tb_changpian.filter(isSingle).map(({ id }) => id);
  }
  return singles;
}

const isSingle = ({ id, attr, compound, is_boom, show }: Row<'tb_changpian'>): boolean =>
  attr.length > 0 && !compound && !is_boom && show !== 1 && albumOf(id) === 0;

/** The reward for singles that comes after so many others, if the company has enough of them. */
export function dueReward(taken: number, owned: number): Row<'tb_danqu'> | null {
  const next = TemplateStore.getDanquTempById(taken + 1);
  return next && owned >= next.shouji ? next : null;
}
