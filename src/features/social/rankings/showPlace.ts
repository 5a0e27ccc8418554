import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, Label, Timeline } from '../../../engine';
import { showMedal } from '../../../ui/display/showMedal';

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
  showMedal(rank, view.image_top, view.image_bg, view.txt_rank, write(rank));
  view.image_my.visible = isMine;
  if (!isMine) view.ani1.gotoAndStop(0);
  else if (!view.ani1.isPlaying) view.ani1.play();
}
