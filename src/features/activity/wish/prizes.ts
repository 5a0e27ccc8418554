import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

export type Prize = Row<'tb_zdzm'>;
type Artist = Row<'tb_artist'>;

/** Stands for the wished artist in person. */
const WISHED = 0;
const THOUSAND = 1000;

/** Who can be wished for in a period. */
export const wishesOf = (period: number): Row<'tb_zdzmyr'> | undefined =>
  TemplateStore.data.tb_zdzmyr.find(({ type }) => type === period);

/** At how many draws an artist comes for sure; 0 if nobody can wish for him now. */
export function sureAfter(period: number, artist: number): number {
  const wishes = wishesOf(period);
  return wishes?.must_times[wishes.star.indexOf(artist)] ?? 0;
}

/** In how many of a thousand draws a prize comes to whoever wishes for an artist of a quality. */
export const chanceOf = (prize: Prize, quality: number): number => prize[`show${quality}_probability`] ?? 0;

/** What a prize is for whoever wishes for an artist: item and count. */
export function prizeFor({ house_6: [item, count] }: Prize, artist: Artist): [item: number, count: number] {
  return [item === WISHED ? artist.contract_1 : item, count];
}

/** Draws by the chances that the preview tells; `random` gives numbers from 0 to 1. */
export function drawPrize(quality: number, random: () => number): Prize {
  const prizes = TemplateStore.data.tb_zdzm;
  let point = random() * THOUSAND;
  for (const prize of prizes) {
    point -= chanceOf(prize, quality);
    if (point < 0) return prize;
  }
  return prizes[prizes.length - 1];
}
