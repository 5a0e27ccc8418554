import { app } from '../../../core/app';
import type { Image, Label } from '../../../engine';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { Tutor } from '../Tutor';

const { ui, icon } = AssetPath;
const marks = { fits: `${ui}daoshi/tu_gou1.png`, misses: `${ui}daoshi/tu_cw.png` };

/**
 * Shows whom a tutor guides, and whether that artist sings what the tutor teaches. Returns by how many per cent he
 * helps, or nothing when he guides nobody.
 */
export function showGuided(
  view: { image_head?: Image; image_state: Image; txt_guide: Label },
  { id, guideStarId }: Tutor,
  head = view.image_head,
): number | undefined {
  const artist = guideStarId ? app.starMgr.getStarById(guideStarId)?.starTemp : null;
  const bonus = guideStarId ? app.tutorMgr.getStyleAdd(id, guideStarId) : 0;
  if (head) head.skin = artist ? `${icon}${artist.icon_1}.png` : `${ui}tongyong/tu_jia1.png`;
  view.txt_guide.text = artist ? '指导艺人' : '暂无指导艺人';
  view.image_state.visible = guideStarId !== 0;
  view.image_state.skin = bonus > 0 ? marks.fits : marks.misses;
  return artist ? bonus : undefined;
}
