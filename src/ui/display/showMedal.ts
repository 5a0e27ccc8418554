import type { Image, Label } from '../../engine';
import { AssetPath } from '../registry/AssetPath';

const PODIUM = 3;

/** Shows a place in a ranking: the first three have medals and plates of their own. */
export function showMedal(
  place: number,
  medal: Image,
  plate: Image,
  label: Label,
  text: string | number = place,
): void {
  const isOnPodium = place <= PODIUM;
  medal.visible = isOnPodium;
  if (isOnPodium) medal.skin = `${AssetPath.ui}tongyong/tu_top${place}.png`;
  plate.skin = `${AssetPath.ui}tongyong/di_6_${Math.min(place, PODIUM + 1)}.png`;
  label.text = isOnPodium ? '' : `${text}`;
}
