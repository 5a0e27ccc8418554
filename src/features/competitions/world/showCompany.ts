import type { Image } from '../../../engine';
import { setPlayerAva } from '../../../ui/display/composites';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';

const MAN = 1;
/** Figures stand on their places, not in front of them. */
const INWARD = 20;

/** What a company looks like: the figure that it has chosen, or that of its boss. */
export function showCompany(
  picture: Image,
  figure: ArtistFigure,
  { body = 0, sex = MAN }: { readonly body?: number; readonly sex?: number },
  x: number,
  y: number,
): void {
  if (body) {
    setPlayerAva(picture, figure, body, x, y);
    return;
  }
  picture.skin = '';
  figure.loadSkeleton(0, x, y - INWARD, false, ArtistFigure.STAND, true, sex === MAN ? 'Boy' : 'Girl');
  picture.addChild(figure);
}
