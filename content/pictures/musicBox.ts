/*
 * Paints one tall scene, 720 units wide and h high, by joining layers from the back to the front:
 * sky, arched lid, gears, staff and notes, floor, rings and drum. Heights are mostly parts of h,
 * while widths are fixed, so the scene stretches downward only. The random source is used first
 * for the stars in the lid and then for the sparkles, so changing the number of stars changes the
 * sparkles too.
 */
import { glow, sparkles } from './backdrops';
import { each, floor, type Place, rect, shape } from './placeParts';
import { icon, round, shade, star } from './svg';

/** A wheel of the works, with as many teeth as fit. */
const gear = (x: number, y: number, r: number, color: string): string => {
  // One tooth for about 7 units of radius keeps their spacing alike on small and large wheels: 13
  // teeth at radius 92, 8 at radius 56.
  const teeth = Math.round(r / 7);
  // A tooth reaches from 1.14 r inward to 0.84 r. Its root lies under the disc, which is painted
  // later, so no gap shows at the rim.
  const tooth = (i: number) =>
    `<rect x="${-r * 0.09}" y="${-r * 1.14}" width="${r * 0.18}" height="${r * 0.3}" rx="${r * 0.04}" transform="rotate(${(360 * i) / teeth})"/>`;
  const edge = shade(color, -0.45);
  return `<g transform="translate(${x} ${round(y)})" fill="${color}" stroke="${edge}" stroke-width="3">${each(teeth, tooth)}<circle r="${r}"/><circle r="${r * 0.72}" fill="${shade(color, 0.22)}"/>${each(5, (i) => `<circle cy="${-r * 0.44}" r="${r * 0.17}" fill="${shade(color, -0.3)}" transform="rotate(${72 * i})"/>`)}<circle r="${r * 0.16}" fill="#fff3c8"/></g>`;
};

/** The inside of a music box at night: its works turn, and notes rise from the drum. */
export const musicBox: Place = (h, random) => {
  const ground = h * 0.66;
  // Five lines run from beyond the left edge to beyond the right. Their distance is 15 at the left
  // end but 17 at the right, so the staff fans out a little.
  const staff = (y: number) =>
    each(
      5,
      (i) =>
        `<path d="M-20 ${round(y + 15 * i)}C180 ${round(y - 110 + 13 * i)} 420 ${round(y + 130 + 15 * i)} 740 ${round(y - 60 + 17 * i)}" fill="none" stroke="#ffe9b8" stroke-width="2.5" opacity=".4"/>`,
    );
  // Fifteen columns stand 54 apart, with odd rows moved by 26 to stagger them. Rows lie from h -
  // 200 to h - 68, within the drum that starts at h - 226.
  const pins = each(15, (i) =>
    each(
      4,
      (k) =>
        `<circle cx="${round(-20 + i * 54 + (k % 2) * 26)}" cy="${round(h - 200 + k * 44)}" r="7" fill="#fff1b8" stroke="#a3620f" stroke-width="2"/>`,
    ),
  );
  // Order matters here. The inner arch covers the outer one except for a frame 22 units wide, the
  // floor hides the foot of the lid, and the pins must follow the drum or it would cover them.
  return [
    rect(0, 0, 720, h, ['#25164f', '#4a2a96', '#a04ab8', '#f08aa8']),
    // The lid is a window to the night.
    shape(
      `M110 ${ground}V${h * 0.3}A250 250 0 0 1 610 ${h * 0.3}V${ground}Z`,
      ['#ffe6a0', '#c9812e'],
      'stroke="#6a3a10" stroke-width="4"',
    ),
    shape(`M132 ${ground}V${h * 0.3}A228 228 0 0 1 588 ${h * 0.3}V${ground}Z`, [
      '#1a1452',
      '#3f3aa8',
      '#a06ad8',
      '#ffb0c0',
    ]),
    glow(470, h * 0.24, 150, '#fff6d0', 0.9),
    `<circle cx="470" cy="${round(h * 0.24)}" r="52" fill="#fff6d8"/><circle cx="452" cy="${round(h * 0.235)}" r="44" fill="#cfd0f8" opacity=".35"/>`,
    each(
      26,
      () =>
        `<path d="${star(random.int(160, 560), random.int(Math.round(h * 0.17), Math.round(h * 0.5)), random.int(4, 9), 0.24, 4)}" fill="#fff" opacity=".85"/>`,
    ),
    gear(46, h * 0.2, 92, '#e0a04a'),
    gear(20, h * 0.335, 62, '#c97a5a'),
    gear(690, h * 0.3, 104, '#d9924a'),
    gear(656, h * 0.17, 56, '#f0c060'),
    staff(h * 0.36),
    ...(
      [
        [96, 0.37],
        [232, 0.355],
        [530, 0.42],
        [640, 0.385],
      ] as const
    ).map(([x, part]) => icon('musical-note', x, h * part, 62)),
    floor(ground, h, ['#7a3a9c', '#40206c'], '#2a1450'),
    glow(360, ground + 60, 380, '#ffd9f0', 0.7),
    `<ellipse cx="360" cy="${round(ground + 84)}" rx="284" ry="66" fill="#a8620f"/><ellipse cx="360" cy="${round(ground + 66)}" rx="284" ry="66" fill="#ffd06a" stroke="#a8620f" stroke-width="3"/><ellipse cx="360" cy="${round(ground + 66)}" rx="232" ry="50" fill="#ff9ac0"/><ellipse cx="360" cy="${round(ground + 66)}" rx="170" ry="34" fill="#ffc9dc"/>`,
    // The drum that plays the tune.
    rect(-10, h - 226, 740, 236, ['#ffdf8a', '#e09a3a', '#8f4f16'], 20),
    pins,
    sparkles(random, 30, 720, ground, 11),
  ].join('');
};
