import { highestFirst } from '../../../core/highestFirst';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Somebody who can speak for a record abroad: a tutor, or an artist with his force. */
export class OverseaSpokesman {
  constructor(
    readonly id: number,
    readonly name: string,
    readonly quality: number,
    readonly force = 0,
    readonly isTutor = false,
  ) {}

  get temp(): Row<'tb_daoshi'> | Row<'tb_artist'> | null {
    return this.isTutor ? TemplateStore.getDaoshiTempById(this.id) : TemplateStore.getArtistTempById(this.id);
  }
  get icon(): string {
    return `${AssetPath.icon}${this.temp?.icon}.png`;
  }
}

/** The better known first, and the stronger of two who are as well known. */
const sortSpokeMan = highestFirst<OverseaSpokesman>(
  ({ quality }) => quality,
  ({ force }) => force,
);

/** The candidates that stored data name, the best first. */
export function getSpokeManArr({ daoshi_info, star_info }: Record<string, any>): OverseaSpokesman[] {
  const tutor = daoshi_info?.max;
  const artists = [star_info?.max, star_info?.min].filter(Boolean);
  return [
    ...(tutor ? [new OverseaSpokesman(tutor.tutor_id, tutor.tutor_name, tutor.tutor_quality, 0, true)] : []),
    ...artists.map(
      ({ star_id, star_name, star_quality, star_force }) =>
        new OverseaSpokesman(star_id, star_name, star_quality, star_force),
    ),
  ].sort(sortSpokeMan);
}
