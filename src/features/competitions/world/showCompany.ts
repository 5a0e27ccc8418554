import type { Image } from '../../../engine';
import { setPlayerAva } from '../../../ui/display/composites';
import type { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { AssetPath } from '../../../ui/registry/AssetPath';

const MAN = 1;

/** What a company looks like: the figure that it has chosen, or the picture of its boss. */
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
  figure.clear();
  figure.removeSelf();
  picture.skin = `${AssetPath.icon}lead_${sex === MAN ? 1 : 2}.png`;
}
