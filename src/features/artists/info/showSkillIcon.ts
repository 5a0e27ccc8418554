import type { ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Shows a skill with its level; 0 is a skill that is locked, no level one that has none. */
export function showSkillIcon(
  { image_spell, image_black, img_pz, image_lv, txt_lv }: ViewOf<'kit.TutorSkillUI'>,
  row: Row<'tb_artist_skill'> | null | undefined,
  level?: number,
): void {
  image_spell.skin = row ? `${AssetPath.icon}${row.icon}.png` : '';
  img_pz.skin = row ? `${AssetPath.ui}tongyong/tu_jnk${row.quality}.png` : '';
  image_black.visible = level === 0;
  image_lv.visible = !!level;
  txt_lv.text = level || '';
}
