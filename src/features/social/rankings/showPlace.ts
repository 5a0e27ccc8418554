import { TextHelper } from '../../../core/base/text/TextHelper';
import type { Image, Label, Timeline } from '../../../engine';
import { AssetPath } from '../../../ui/registry/AssetPath';

const PODIUM = 3;

interface PlaceView {
  readonly image_top: Image;
  readonly image_bg: Image;
  readonly image_my: Image;
  readonly txt_rank: Label;
  readonly ani1: Timeline;
}

/** Shows a place in a ranking: medals for the first three, light around the player's own. */
export function showPlace(
  view: PlaceView,
  rank: number,
  isMine: boolean,
  write = TextHelper.sampleNum,
): void {
  const isOnPodium = rank <= PODIUM;
  view.image_top.visible = isOnPodium;
  if (isOnPodium) view.image_top.skin = `${AssetPath.ui}tongyong/tu_top${rank}.png`;
  view.image_bg.skin = `${AssetPath.ui}tongyong/di_6_${isOnPodium ? rank : PODIUM + 1}.png`;
  view.txt_rank.text = isOnPodium ? '' : write(rank);
  view.image_my.visible = isMine;
  if (!isMine) view.ani1.gotoAndStop(0);
  else if (!view.ani1.isPlaying) view.ani1.play();
}
