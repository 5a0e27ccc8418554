/*
 * Draws a phone and what appears on it as a record of skins by picture path. The phone is 120 by
 * 220 with margins 50,50,150,50, so its middle is only 20 by 20; the screen ends 112 above the
 * bottom, well inside the lower margin of 150, and the body below it keeps its shape. The closed
 * and the open call use one arrow, turned by 90 and by -90, so they must keep the same size and
 * colour to look like one control. Colours that come from tones follow the palette, while the
 * written ones do not.
 */
import { ink, tones } from '../palette';
import { byQuality, type Skin, skin, tag, token } from './skin';

/**
 * Puts a light panel of 92 by 92 over a coloured one of 106 by 106, so the colour stays visible as
 * a border of 7. The size of 110 and the radius of 28 are those of the quality frames of tu_pz,
 * and have to change together with them if the pictures are to stay alike.
 */
const frame = (fill: readonly string[], stroke: string): Skin =>
  skin(110, 110, undefined, [
    { draw: 'shape', fill, stroke, width: 4, radius: 28, inset: [2, 2, 2, 2] },
    { draw: 'shape', fill: ['#ffffff', '#f4ecff'], radius: 22, inset: [9, 9, 9, 9] },
  ]);

/** The phone on which artists write, post and call. */
export const phoneSkins: Record<string, Skin> = {
  'ui/haoyou_pyq/phone.png': skin(120, 220, '50,50,150,50', [
    {
      draw: 'shape',
      fill: ['#6b56b8', '#35276e'],
      stroke: '#1f1547',
      width: 4,
      radius: 44,
      inset: [2, 2, 2, 2],
    },
    { draw: 'shape', fill: ['#fff7fb', '#f1ecff'], radius: 32, inset: [14, 14, 112, 14] },
  ]),
  'ui/haoyou_pyq/keys.png': skin(80, 80, '30,30,30,30', [
    {
      draw: 'shape',
      fill: ['#ffffff', '#e6defa'],
      stroke: '#8f7cd0',
      width: 4,
      radius: 26,
      inset: [2, 2, 2, 2],
    },
  ]),
  'ui/haoyou_pyq/choice.png': skin(80, 72, '24,24,24,24', [
    {
      draw: 'shape',
      fill: ['#e2f8c4', '#c6ec98'],
      stroke: '#8dc05a',
      width: 3,
      radius: 22,
      inset: [2, 2, 2, 2],
    },
  ]),
  /** What others say to a post. */
  'ui/haoyou_pyq/replies.png': skin(60, 60, '20,20,20,20', [{ draw: 'shape', fill: '#e9e2fb', radius: 18 }]),
  /** A number of things that are new. */
  'ui/haoyou_pyq/new.png': skin(44, 44, undefined, [
    { draw: 'shape', fill: tones.red.face, stroke: '#ffffff', width: 3, radius: 21, inset: [1, 1, 1, 1] },
  ]),
  ...byQuality('ui/haoyou_pyq/tu_pz{0}.png', (quality) =>
    skin(110, 110, undefined, [{ draw: 'frame', quality, radius: 28, width: 9 }]),
  ),
  'ui/haoyou_pyq/tu_pz_zz.png': frame(tones.pink.face, tones.pink.edge),
  'ui/haoyou_pyq/tu_pyq1_1.png': token('camera-with-flash', 'pink', 104),
  'ui/haoyou_pyq/tu_pyq1_2.png': token('telephone-receiver', 'green', 104),
  'ui/haoyou_pyq/btn_reply.png': token('speech-balloon', 'blue', 60),
  // A call that is closed, and one that is open.
  'ui/haoyou_pyq/tu_fy1.png': skin(56, 56, undefined, [
    { draw: 'glyph', glyph: 'arrow', color: tones.violet.lip, size: 0.6, turn: 90 },
  ]),
  'ui/haoyou_pyq/tu_fy2.png': skin(56, 56, undefined, [
    { draw: 'glyph', glyph: 'arrow', color: tones.violet.lip, size: 0.6, turn: -90 },
  ]),
  'ui/haoyou_pyq/tu_got.png': tag('已领取', 'amber', 132, 54),
  'ui/haoyou/bt_yrhy.png': skin(240, 62, undefined, [
    {
      draw: 'text',
      text: '艺人好友',
      size: 42,
      spacing: 4,
      color: ['#fffbe0', '#ffe16a', '#ff9d2e'],
      edge: ink.outline,
    },
  ]),
};
