/*
 * Draws a tall SVG scene of two lit platforms on either side of a lightning bolt, with rays, lamps
 * and a crowd in front. Its fixed positions are shifted by one offset taken from the height, so
 * the scene stays centred on taller and shorter screens. The pieces are joined in paint order, and
 * later ones cover earlier ones.
 */
import { beams, crowd, glow, sparkles } from './backdrops';
import { each, type Place, rect, shape, WIDTH } from './placeParts';
import { truss } from './stage';
import { icon, round } from './svg';

/** A round platform with lamps along its edge. */
const platform = (x: number, y: number, [light, main, deep]: readonly [string, string, string]) =>
  [
    glow(x, y - 40, 260, light, 0.7),
    shape(`M${x - 190} ${y}A190 46 0 0 0 ${x + 190} ${y}V${y + 30}A190 46 0 0 1 ${x - 190} ${y + 30}Z`, [
      main,
      deep,
    ]),
    `<ellipse cx="${x}" cy="${y}" rx="190" ry="46" fill="${main}" stroke="${light}" stroke-width="5"/>`,
    `<ellipse cx="${x}" cy="${y - 3}" rx="142" ry="30" fill="#fff" opacity=".5"/>`,
    each(11, (i) => {
      // The half step keeps the eleven lamps between about 8 and 172 degrees, where the sine is
      // positive, so they sit on the front edge alone.
      const angle = (Math.PI * (i + 0.5)) / 11;
      return `<circle cx="${round(x + 190 * Math.cos(angle))}" cy="${round(y + 16 + 46 * Math.sin(angle))}" r="6" fill="#fff6c8"/>`;
    }),
  ].join('');

/** Two stages that face each other, with lightning between them. */
export const arena: Place = (h, random) => {
  // Half of what the height differs from 1600: 0 at 1600, and -160 at 1280, where everything moves
  // up.
  const top = (h - 1600) / 2;
  const middle = top + 777;
  // The bolt climbs to the right and zigzags by 24. At a height of 1600 it runs from y 865.6 at x
  // -20 to y 688.4 at x 740.
  const bolt = [-20, 100, 180, 300, 372, 500, 560, 740].map(
    (x, i) => `${x} ${round(middle + (360 - x) * 0.17 + (i % 2 ? -24 : 24))}`,
  );
  const line = bolt.join('L');
  // Twenty steps of 0.314 make a full turn, and each ray fills 0.14 of its step.
  const rays = (color: string) =>
    each(20, (i) => {
      const corner = (turn: number) =>
        `${round(360 + Math.cos(turn) * 1200)} ${round(middle + Math.sin(turn) * 1200)}`;
      return `<path d="M360 ${middle}L${corner(i * 0.314)}L${corner(i * 0.314 + 0.14)}Z" fill="${color}" opacity=".1"/>`;
    });
  return [
    rect(0, 0, WIDTH, h, ['#2a0a4a', '#7a1a7c', '#e03a7c', '#ff8a6a', '#ffb07a']),
    shape(`M${line}V${h}H-20Z`, ['#8fe0ff', '#4a9af8', '#2f5ad8', '#22309c', '#140f4a']),
    rays('#ffffff'),
    truss(-10, top + 60, 730, top + 60, 30),
    [90, 270, 450, 630]
      .map((x, i) => beams(x, top + 80, 640, [['#ff8ad8', '#ffe27a'][i % 2], '#ffffff'], 3, 0.6))
      .join(''),
    icon('musical-score', 596, top + 640, 150, 'opacity=".16"'),
    icon('musical-notes', 130, top + 980, 170, 'opacity=".2"'),
    platform(146, top + 680, ['#ffd0ea', '#d8347c', '#6a1250']),
    platform(574, top + 1046, ['#d0f0ff', '#3a7cf0', '#1a2c8a']),
    `<path d="M${line}" fill="none" stroke="#fff6c0" stroke-width="30" stroke-linejoin="round" opacity=".4"/>`,
    `<path d="M${line}" fill="none" stroke="#ffffff" stroke-width="11" stroke-linejoin="round"/>`,
    glow(360, middle, 190, '#fff6c0', 0.75),
    sparkles(random, 44, WIDTH, h * 0.86, 11),
    crowd(random, WIDTH, h - 210 - top * 0.4, 46, '#2b2f8c'),
    crowd(random, WIDTH, h - 130 - top * 0.4, 62, '#120b40'),
  ].join('');
};
