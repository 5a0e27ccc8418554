/*
 * Draws a stadium at night as one SVG string, from back to front: sky, three curved stands with
 * coloured lights, truss and beams, globe, stage and two rows of crowd. The stands, lights and
 * stage edge are all placed from the ground line, and their curves are worked out separately, so a
 * change to one needs the same change in the others.
 */
import { beams, crowd, glow, sparkles } from './backdrops';
import { each, type Place, rect, shape, WIDTH } from './placeParts';
import { truss } from './stage';
import { round } from './svg';

/** The world as a globe of lights, which turns over the stage. */
function globe(x: number, y: number, r: number): string {
  // Widths of the meridians as shares of the radius.
  const lines = [0.25, 0.6, 0.88];
  // Drawn for a globe of radius 1 around the origin, then scaled by r.
  const land = [
    'M-.62 -.52C-.4 -.74 -.06 -.7 -.02 -.5C.02 -.32 -.2 -.3 -.26 -.14C-.3 .02 -.46 -.02 -.56 -.16C-.7 -.26 -.74 -.4 -.62 -.52Z',
    'M-.34 .1C-.2 .02 .02 .1 0 .28C-.02 .46 -.16 .52 -.18 .72C-.3 .74 -.36 .5 -.38 .36C-.42 .24 -.42 .16 -.34 .1Z',
    'M.2 -.6C.42 -.74 .7 -.5 .78 -.26C.8 -.08 .62 -.12 .52 0C.4 .1 .3 -.04 .22 -.14C.1 -.28 .08 -.5 .2 -.6Z',
    'M.3 .18C.44 .1 .62 .2 .58 .38C.52 .58 .36 .6 .32 .44C.28 .34 .22 .26 .3 .18Z',
  ];
  // The 0.87 is half the width of a circle at half its radius in height, the root of 0.75, so
  // those lines end on the rim. The golden ring shows only its lower half and so seems to pass
  // behind.
  return [
    glow(x, y, r * 1.7, '#7ad8ff', 0.7),
    shape(`M${x - r} ${y}A${r} ${r} 0 1 0 ${x + r} ${y}A${r} ${r} 0 1 0 ${x - r} ${y}Z`, [
      '#8fe8ff',
      '#3a8cf0',
      '#2a3cb4',
    ]),
    `<g transform="translate(${x} ${y}) scale(${r})">${land
      .map((path) => `<path d="${path}" fill="#c8ffd8" opacity=".9"/>`)
      .join('')}</g>`,
    `<g fill="none" stroke="#fff" stroke-width="3" opacity=".45">${lines
      .map((part) => `<ellipse cx="${x}" cy="${y}" rx="${round(r * part)}" ry="${r}"/>`)
      .join(
        '',
      )}<path d="M${x - r} ${y}H${x + r}M${x - r * 0.87} ${y - r / 2}H${x + r * 0.87}M${x - r * 0.87} ${y + r / 2}H${x + r * 0.87}"/></g>`,
    `<g transform="rotate(-18 ${x} ${y})"><path d="M${x - r * 1.42} ${y}A${r * 1.42} ${r * 0.36} 0 0 0 ${x + r * 1.42} ${y}" fill="none" stroke="#ffd23f" stroke-width="14" stroke-linecap="round"/><path d="M${x - r * 1.42} ${y}A${r * 1.42} ${r * 0.36} 0 0 0 ${x + r * 1.42} ${y}" fill="none" stroke="#fff6c8" stroke-width="4" stroke-linecap="round"/></g>`,
  ].join('');
}

/** Where companies of all servers meet: a stadium at night, under a globe of lights. */
export const worldStage: Place = (h, random) => {
  const ground = round(h * 0.6);
  const flags = ['#ff5a7a', '#ffd23f', '#5ae0a0', '#5ab0ff', '#c88aff'];
  return [
    rect(0, 0, WIDTH, h, ['#0c1250', '#2a2394', '#5a35c0', '#a84ad0']),
    sparkles(random, 60, WIDTH, h * 0.55, 10),
    each(3, (i) => {
      // Stands are 66 apart and 60 high, which leaves a gap of 6.
      const y = ground - 190 + i * 66;
      return `<path d="M-20 ${y}Q360 ${y + 110} 740 ${y}V${y + 60}Q360 ${y + 170} -20 ${y + 60}Z" fill="${['#3a2a9c', '#33248a', '#2c1e78'][i]}"/>`;
    }),
    each(66, (i) => {
      const [x, row] = [(i * 113) % 720, i % 3];
      // A curve whose control point hangs 110 lower sinks by half of that, 55, in the middle; the
      // lights sink by 55 at x = 360 too, and so follow their stand.
      const y = ground - 168 + row * 66 + 110 * (1 - ((x - 360) / 380) ** 2) * 0.5;
      return `<circle cx="${x}" cy="${round(y)}" r="7" fill="${flags[i % 5]}" opacity=".85"/>`;
    }),
    truss(-10, 130, 730, 130, 30),
    [60, 230, 490, 660]
      .map((x, i) => beams(x, 156, ground * 1.02, [['#8fe0ff', '#ff9ae0'][i % 2], '#ffffff'], 3, 0.6))
      .join(''),
    globe(360, round(h * 0.31), 190),
    shape(`M-20 ${ground + 40}Q360 ${ground - 30} 740 ${ground + 40}V${h}H-20Z`, [
      '#8a6af4',
      '#4a35c0',
      '#1e1670',
    ]),
    `<ellipse cx="360" cy="${ground + 90}" rx="300" ry="62" fill="#fff" opacity=".22"/>`,
    each(
      13,
      (i) =>
        `<circle cx="${i * 60}" cy="${round(ground + 46 - 56 * (1 - ((i * 60 - 360) / 380) ** 2))}" r="8" fill="#fff6c8"/>`,
    ),
    crowd(random, WIDTH, h - 190, 50, '#2a1e80'),
    crowd(random, WIDTH, h - 110, 66, '#110a48'),
  ].join('');
};
