import { TemplateStore } from '../../templates/TemplateStore';
import { AssetPath } from '../registry/AssetPath';

/** The emblem of a guild by its number. */
export function guildLogo(id: number): string {
  const icon = TemplateStore.getJt_iconTempById(id)?.icon;
  return icon ? `${AssetPath.ui}groupIcon/${icon}.png` : `${AssetPath.ui}jituan/tu_zy.png`;
}
