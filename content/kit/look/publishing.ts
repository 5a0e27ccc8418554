/*
 * Draws the pages on which records are released: tickets, shelf places, posters and headlines. The
 * functions take colours or a tone and stack translucent white over them for gloss, so those
 * layers must come after the colour they lighten. A colour such as '#ffffff/.5' carries its own
 * opacity after the slash.
 */
import { type ToneName, tones } from '../palette';
import { gold, numbered, paper, type Skin, skin, token } from './skin';

/** A way to release a record, printed like a ticket. */
const ticket = (tone: ToneName, isGrand: boolean): Skin => {
  // A grand ticket gets rays and a plain one gets soft light, in the same place in the stack,
  // below the gloss. The rays have an inset of -20 at the top and 20 at the bottom, which keeps
  // their height at 220 but moves their centre up by 20.
  const { face, lip, edge } = tones[tone];
  return skin(336, 220, undefined, [
    { draw: 'shadow', inset: [10, 8, 0, 8], opacity: 0.45, blur: 4, radius: 28 },
    { draw: 'shape', fill: edge, radius: 28, inset: [2, 2, 8, 2] },
    { draw: 'shape', fill: [face[0], face[1], lip], radius: 24, inset: [6, 6, 12, 6] },
    ...(isGrand
      ? ([{ draw: 'rays', color: '#fff6c0', count: 12, inset: [-20, 60, 20, 60], alpha: 0.55 }] as const)
      : ([{ draw: 'light', color: '#ffffff', inset: [10, 70, 40, 70], alpha: 0.5 }] as const)),
    { draw: 'shape', fill: ['#ffffff/.5', '#ffffff/0'], radius: 20, inset: [10, 12, 130, 12] },
    { draw: 'shape', fill: 'none', stroke: '#ffffff/.7', width: 2.5, radius: 22, inset: [9, 9, 15, 9] },
  ]);
};

/** A place on the shelf of the library. */
const sleeve = (rim: readonly string[], edge: string, fill: readonly string[]): Skin =>
  skin(164, 204, undefined, [
    { draw: 'sheet', fill, frame: rim, edge, radius: 22, width: 6, shadow: 6 },
    { draw: 'shape', fill: ['#ffffff/.4', '#ffffff/0'], radius: 14, inset: [9, 10, 150, 10] },
  ]);

/** An idea of the staff, as a poster. */
const poster = (tone: ToneName): Skin => {
  // The coloured field ends at 690 - 420 = 270 from the top and leaves the paper below it free.
  // The rays end at 690 - 430 = 260, so they stay 10 short of the field's lower end.
  const { face, lip, edge } = tones[tone];
  return skin(334, 690, undefined, [
    { draw: 'sheet', fill: paper, frame: gold, edge, radius: 32, width: 7, shadow: 8 },
    { draw: 'shape', fill: [face[0], face[1], lip], radius: 24, inset: [9, 9, 420, 9] },
    { draw: 'rays', color: '#ffffff', count: 16, inset: [-20, 10, 430, 10], alpha: 0.4 },
  ]);
};

/**
 * The width of 440 suits four characters, which take about 4 * 76 + 3 * 6 = 322.
 */
const headline = (text: string, color: readonly string[], edge: string): Skin =>
  skin(440, 110, undefined, [{ draw: 'text', text, size: 76, spacing: 6, color, edge, rim: '#fff3d0' }]);

/**
 * The selection border tu_xuan is 352 by 236, 16 more than a ticket both ways, so it has to grow
 * along with ticket. Its plate and its check share one inset, which leaves 52 by 50 in a corner;
 * if only one is moved, the check slips off the plate.
 */
export const publishingSkins: Record<string, Skin> = {
  'ui/faxingbu/tu_fx.png': ticket('blue', false),
  'ui/faxingbu/tu_fx2.png': ticket('pink', true),
  'ui/faxingbu/tu_xuan.png': skin(352, 236, undefined, [
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#ffe27a',
      width: 16,
      radius: 34,
      inset: [2, 2, 8, 2],
      alpha: 0.45,
    },
    { draw: 'shape', fill: 'none', stroke: '#fff6c0', width: 7, radius: 32, inset: [6, 6, 12, 6] },
    { draw: 'plate', tone: 'green', radius: 24, lip: 5, inset: [0, 0, 186, 300] },
    { draw: 'glyph', glyph: 'check', size: 0.6, edge: tones.green.edge, dy: -2, inset: [0, 0, 186, 300] },
  ]),
  'ui/faxingbu/tu_zjjd3.png': sleeve(['#fff3dc', '#e0b884'], '#8a5a2c', ['#fff8ea', '#f3dcb8']),
  'ui/faxingbu/tu_zjjd3_1.png': sleeve(['#ffe98f', '#ff9a2e'], '#a8480c', ['#fffbe6', '#ffdf8f']),
  ...numbered('ui/faxingbu/tu_qd{0}.png', [
    token('headphone', 'violet', 120),
    token('optical-disk', 'orange', 120),
    token('globe-showing-asia-australia', 'green', 120),
  ]),
  'ui/faxingbu/tu_lg1.png': poster('violet'),
  'ui/faxingbu/tu_lg2.png': poster('green'),
  'ui/faxingbu/tu_cg1.png': headline('执行顺利', ['#ffffff', '#a8dcff', '#4b97ff'], '#1c3585'),
  'ui/faxingbu/tu_cg2.png': headline('巨大成功', ['#fffbe0', '#ffe16a', '#ff8a1e'], '#8c1f3c'),
};
