/*
 * Provides the two words that tell how a fight ended, each as lettering without a ground.
 */
import { type Skin, skin } from './skin';

/**
 * Victory passes three colours and defeat two, so color has no fixed length.
 */
const badge = (text: string, color: readonly string[], edge: string): Skin =>
  skin(120, 56, undefined, [{ draw: 'text', text, size: 42, spacing: 4, color, edge }]);

/** The fights for fragments, and what comes of them. */
export const creationSkins: Record<string, Skin> = {
  'ui/gequchuangzuo/tu_shengli1.png': badge('胜利', ['#fffbe0', '#ffd23f', '#ff8a1e'], '#8c1f3c'),
  'ui/gequchuangzuo/tu_shengli2.png': badge('失败', ['#ffffff', '#a8b4d0'], '#34406e'),
};
