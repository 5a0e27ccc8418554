/*
 * Builds the backgrounds, marks and lettering of the tutor pages. Two sets are made once per
 * quality by a callback that turns the quality into a skin, and the rest are single pictures with
 * fixed sizes and words.
 */
import { qualities } from '../palette';
import { byQuality, type Skin, skin } from './skin';

/** Pieces of the pages of tutors. */
export const tutorSkins: Record<string, Skin> = {
  /** Behind a tutor in a list: paper that takes on the colour of his quality. */
  ...byQuality('ui/daoshi/tu_pz{0}.png', (quality) => {
    // The paper starts near white and runs into the two field colours, so the quality shows more
    // towards the end. The lower grid margin is 44 against 40 elsewhere, because the sheet's
    // shadow of 5 lies at the bottom.
    const { rim, field, edge } = qualities[quality];
    return skin(160, 160, '40,40,44,40', [
      {
        draw: 'sheet',
        fill: ['#fffdf6', field[0], field[1]],
        frame: rim,
        edge,
        radius: 28,
        width: 6,
        shadow: 5,
      },
    ]);
  }),
  ...byQuality('ui/tongyong/tu_di_ds{0}.png', (quality) =>
    skin(150, 200, '34,34,34,34', [{ draw: 'frame', quality, radius: 26, width: 7 }]),
  ),
  'ui/daoshi/tu_gou1.png': skin(64, 64, undefined, [
    { draw: 'glyph', glyph: 'check', color: '#3dbb52', edge: '#ffffff', size: 0.9 },
  ]),
  'ui/daoshi/tu_cw.png': skin(64, 64, undefined, [
    { draw: 'glyph', glyph: 'close', color: '#f2545b', edge: '#ffffff', size: 0.72 },
  ]),
  'ui/daoshi/bt_xds.png': skin(460, 110, undefined, [
    {
      draw: 'text',
      text: '新导师加入',
      size: 76,
      color: ['#fffbe0', '#ffe16a', '#ff9d2e'],
      edge: '#8c1f5c',
    },
  ]),
  'ui/daoshi/tu_mj.png': skin(300, 76, undefined, [
    {
      draw: 'text',
      text: '已达最高等级',
      size: 40,
      color: ['#fffbe0', '#ffe16a', '#ff9d2e'],
      edge: '#a3320f',
    },
  ]),
};
