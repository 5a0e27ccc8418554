/*
 * Draws a night sky over a hill as one SVG string, from back to front: sky, stars and moon, city,
 * lanterns, hill, stage and blossoms. Places across are fixed, while heights are shares of h or
 * distances from the top of the hill, so the picture fits screens of different height.
 */
import { glow, skyline, sparkles } from './backdrops';
import { each, type Place, rect, shape, WIDTH } from './placeParts';
import { icon, round } from './svg';

/** A paper lantern that carries a wish up into the sky. */
const lantern = (x: number, y: number, size: number, turn: number) =>
  `${glow(x, y + 6 * size, 62 * size, '#ffb85a', 0.8)}<g transform="translate(${round(x)} ${round(y)}) rotate(${turn}) scale(${round(size)})"><path d="M-26 -34Q0 -48 26 -34L20 34H-20Z" fill="#ffb347"/><path d="M-12 -38Q0 -44 12 -38L9 34H-9Z" fill="#ffe08a"/><ellipse cy="34" rx="20" ry="6" fill="#fff6c8"/></g>`;

/** A star that falls to the lower left, with its tail. */
const falling = (x: number, y: number, length: number) =>
  `<path d="M${round(x)} ${round(y)}L${round(x + length)} ${round(y - length * 0.5)}L${round(x + 8)} ${round(y + 10)}Z" fill="#fff6d8" opacity=".75"/>${icon('glowing-star', x, y, length * 0.26)}`;

/**
 * Place across, height as a share of h, size, and turn in degrees. With h = 1000 the second hangs
 * at (160, 470).
 */
const lanterns = [
  [70, 0.3, 0.9, -6],
  [160, 0.47, 0.6, 5],
  [648, 0.56, 1, 7],
  [560, 0.27, 0.55, -4],
  [330, 0.2, 0.45, 3],
  [424, 0.4, 0.4, -5],
  [40, 0.6, 1.1, 6],
  [250, 0.57, 0.4, 2],
] as const;

/** A hill above the city, where wishes rise into a sky full of stars, and a stage of light on it. */
export const wishingNight: Place = (h, random) => {
  const ground = h * 0.6;
  return [
    rect(0, 0, WIDTH, h, ['#140a3c', '#35187c', '#8a3cb4', '#ff8fb4']),
    sparkles(random, 90, WIDTH, h * 0.5, 10),
    glow(590, h * 0.15, 220, '#fff0c0', 0.55),
    `<circle cx="590" cy="${round(h * 0.15)}" r="62" fill="#fff6d8"/><circle cx="572" cy="${round(h * 0.15 - 16)}" r="12" fill="#f2dfae"/><circle cx="612" cy="${round(h * 0.15 + 18)}" r="9" fill="#f2dfae"/>`,
    falling(210, h * 0.16, 190),
    falling(70, h * 0.24, 120),
    `<g opacity=".6">${skyline(random, 740, ground + 30, h * 0.2, '#4a2090', ['#ffe3a0', '#ffb7e0'], 10)}</g>`,
    lanterns.map(([x, y, size, turn]) => lantern(x, h * y, size, turn)).join(''),
    shape(`M0 ${ground + 40}Q200 ${ground - 40} 380 ${ground}T720 ${ground + 16}V${h}H0Z`, [
      '#5a2a9c',
      '#2c1262',
    ]),
    glow(290, ground + 90, 330, '#ffd0f4', 0.7),
    `<ellipse cx="290" cy="${round(ground + 104)}" rx="250" ry="50" fill="#7a3cc0"/><ellipse cx="290" cy="${round(ground + 92)}" rx="250" ry="50" fill="#ffc8ee"/><ellipse cx="290" cy="${round(ground + 92)}" rx="200" ry="36" fill="#fff4fc"/>`,
    each(26, (i) => {
      // Steps of 97 that wrap at the width scatter the blossoms without chance: number 8 gives 776
      // - 720 = 56.
      const x = (i * 97) % WIDTH;
      // Every third one is a star. The remainders keep them 170 to 469 below the ground line and
      // 22 to 43 in size.
      return icon(
        i % 3 ? 'cherry-blossom' : 'glowing-star',
        x,
        ground + 170 + ((i * 61) % 300),
        22 + (i % 4) * 7,
        'opacity=".8"',
      );
    }),
  ].join('');
};
