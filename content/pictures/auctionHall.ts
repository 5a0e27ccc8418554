/*
 * Draws an auction room as one SVG string: a wall with framed pictures, a chandelier, curtains at
 * both sides and a carpeted stage. Most heights are shares of the given height, while widths are
 * fixed for a picture 720 wide. The helpers return finished fragments, and the list in the main
 * function stacks them from the wall to the foreground.
 */
import { beams, glow, sparkles } from './backdrops';
import { each, floor, type Place, rect, shape } from './placeParts';
import { icon, round, shade } from './svg';

/** A picture in a golden frame on the wall. */
const frame = (x: number, y: number, w: number, h: number, picture: string, color: string) =>
  [
    rect(
      x - 9,
      y - 9,
      w + 18,
      h + 18,
      ['#fff0b0', '#e8a63c', '#a8641c'],
      8,
      'stroke="#5a1c2c" stroke-width="3"',
    ),
    rect(x, y, w, h, [shade(color, 0.35), color], 3),
    icon(picture, x + w / 2, y + h / 2, Math.min(w, h) * 0.74, 'opacity=".85"'),
  ].join('');

/**
 * Drawn around its own origin and then moved and scaled as a whole. The chain reaches 400 units
 * up, which at a scale of 0.8 is 320, so from y 120 it runs out of the top of the picture. The
 * five candles stand 67 apart, with feet at heights that follow the curved arms.
 */
const chandelier = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${round(y)}) scale(${size})">${glow(0, 30, 230, '#ffe9b0', 0.75)}<path d="M0 -400V-40" stroke="#8a4a1c" stroke-width="7"/><path d="M0 -46V34M0 34C-60 70 -120 40 -132 -6M0 34C60 70 120 40 132 -6M0 34C-30 60 -62 40 -68 6M0 34C30 60 62 40 68 6" fill="none" stroke="#ffc53a" stroke-width="9" stroke-linecap="round"/>${each(
    5,
    (i) => {
      const [cx, cy] = [(i - 2) * 67, [-14, 0, -24, 0, -14][i]];
      return `<path d="M${cx - 7} ${cy}V${cy - 30}H${cx + 7}V${cy}Z" fill="#fff7e0"/><path d="M${cx} ${cy - 58}C${cx + 14} ${cy - 40} ${cx + 8} ${cy - 30} ${cx} ${cy - 30}C${cx - 8} ${cy - 30} ${cx - 14} ${cy - 40} ${cx} ${cy - 58}Z" fill="#ffd84a"/>`;
    },
  )}<circle cy="52" r="12" fill="#fff3c4"/></g>`;

/** Red curtains, golden frames and a stage: where rare things find new owners. */
export const auctionHall: Place = (h, random) => {
  // Where the wall meets the floor, 848 for a height of 1600. The panelling, carpet and curtains
  // are all placed from it.
  const ground = h * 0.53;
  // Folds are 34 wide but 30 apart at the top, and 30 wide but 22 apart below, so they overlap and
  // gather towards the side. Each ends 3.5 percent higher than the one before: the first at 848,
  // the fifth at about 729.
  const curtain = each(5, (i) =>
    shape(
      `M${i * 30 - 14} 0H${i * 30 + 20}L${i * 22 + 8} ${ground * (1 - i * 0.035)}H${i * 22 - 22}Z`,
      i % 2 ? ['#e0385c', '#8f1440'] : ['#b81f4c', '#6f0f38'],
    ),
  );
  // The curtain string is used twice, and the second time x becomes 720 - x. Both copies come
  // after the wall, frames and chandelier, because they have to hang in front of them.
  return [
    rect(0, 0, 720, h, ['#5a1440', '#8a2450', '#b8465a', '#d9784f']),
    each(8, (i) => rect(i * 96 - 18, 0, 50, ground, '#ffe0b0', 0, 'opacity=".07"')),
    rect(0, ground - 120, 720, 120, ['#8a3f30', '#5f2430']),
    each(6, (i) => rect(i * 126 - 6, ground - 100, 104, 80, ['#a8543a', '#7a3434'], 8)),
    rect(0, ground - 130, 720, 14, ['#ffd98a', '#c47a30'], 4),
    frame(150, h * 0.2, 108, 132, 'violin', '#5f7ad8'),
    frame(462, h * 0.2, 108, 132, 'saxophone', '#3f9f8c'),
    frame(286, h * 0.165, 148, 112, 'musical-score', '#c86a9c'),
    ...[120, 360, 600].map((x) => beams(x, -40, h * 0.66, ['#fff0c0', '#ffd27a'], 2, 0.5)),
    glow(360, h * 0.36, 330, '#ffe9b0', 0.7),
    chandelier(360, h * 0.075, 0.8),
    curtain,
    `<g transform="translate(720 0) scale(-1 1)">${curtain}</g>`,
    floor(ground, h, ['#c4703c', '#8a3f3c', '#4f1c3c'], '#4a1830'),
    `<ellipse cx="360" cy="${round(ground + 46)}" rx="330" ry="62" fill="#7a1238"/><ellipse cx="360" cy="${round(ground + 38)}" rx="326" ry="58" fill="#d8345c"/><ellipse cx="360" cy="${round(ground + 38)}" rx="282" ry="44" fill="none" stroke="#ffd45a" stroke-width="5"/>`,
    shape(`M250 ${ground + 90}H470L620 ${h}H100Z`, ['#b81f4c', '#5f0f38']),
    `<path d="M262 ${round(ground + 92)}L120 ${h}M458 ${round(ground + 92)}L600 ${h}" stroke="#ffc95a" stroke-width="7"/>`,
    sparkles(random, 30, 720, ground, 11),
  ].join('');
};
