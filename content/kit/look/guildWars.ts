/*
 * Supplies the cards, emblem seats and result words of the guild battles, keyed by image path. The
 * card numbered 0 is a plain well, and byQuality adds framed ones of the same 150 × 200 size and
 * borders. They are spread in after it, so a generated key equal to the first would replace it.
 */
import { ink, type ToneName, tones } from '../palette';
import { byQuality, type Skin, skin } from './skin';

/** A round place for the emblem of a guild. */
const seat = (tone: ToneName): Skin =>
  skin(150, 150, undefined, [
    { draw: 'shadow', inset: [10, 6, 0, 6], opacity: 0.5, blur: 3, radius: 75 },
    { draw: 'plate', tone, radius: 75, lip: 8, inset: [2, 2, 6, 2], gloss: false },
    { draw: 'shape', fill: tones[tone].edge, radius: 60, inset: [14, 14, 22, 14], alpha: 0.35 },
    { draw: 'shape', fill: 'none', stroke: '#fff6c8', width: 4, radius: 62, inset: [9, 9, 17, 9] },
  ]);

/**
 * Victory and defeat share size, spacing and outer rim, and differ just in the word, its gradient
 * and its edge colour.
 */
const outcome = (text: string, color: readonly string[], edge: string): Skin =>
  skin(380, 150, undefined, [
    { draw: 'text', text, size: 92, spacing: 12, color, edge, rim: ink.outline, dy: -6 },
  ]);

/** The battle between guilds, and their sales war. */
export const guildWarSkins: Record<string, Skin> = {
  'ui/jituan_shz/tu_yrpz_0.png': skin(150, 200, '34,34,34,34', [
    { draw: 'well', fill: ['#3c2a78', '#5a3f9e'], edge: '#c9b4ff', radius: 26 },
  ]),
  ...byQuality('ui/jituan_shz/tu_yrpz_{0}.png', (quality) =>
    skin(150, 200, '34,34,34,34', [{ draw: 'frame', quality, radius: 26, width: 7 }]),
  ),
  'ui/jituan_shzlc/tu_lc2_1.png': seat('orange'),
  'ui/jituan_shzlc/tu_lc2_2.png': seat('violet'),
  'ui/jituan_shzlc/tu_lc2_3.png': seat('amber'),
  'ui/jiesuan/tu_sl.png': outcome('胜利', ['#fffbe0', '#ffe16a', '#ff9d2e'], '#a8243a'),
  'ui/jiesuan/tu_sb.png': outcome('失败', ['#ffffff', '#c4d2f0', '#7f92c4'], '#34406e'),
  'ui/jituan_xsz/tu_disc.png': skin(400, 400, undefined, [{ draw: 'record', label: 'pink' }]),
};
