/*
 * Draws the pictures of collected treasures and of the cabinet that holds them, as SVG strings.
 * The number in a picture's path picks a row of the collections table, and that row decides the
 * icon, the cushion, the change of hue and the shine. Pieces are joined from back to front, so the
 * order in each list is the order of painting. Gradients come as a pair: the def has to be part of
 * the output for the fill to refer to it.
 */
import { collections } from '../tables/people/collections';
import { glory, spark } from './gear';
import type { Recipe } from './recipe';
import { icon, radial, round, sticker, vertical } from './svg';

/** Velvet by attribute: light, face, deep. */
const velvets = [
  ['#8fc7ff', '#3f7fe0', '#23479c'],
  ['#ffa7c4', '#e0457f', '#8f1f52'],
  ['#c9a6ff', '#8450dc', '#4b2796'],
  ['#9be8b0', '#2fa56c', '#156044'],
  ['#ffb199', '#dc4a44', '#8a1f2c'],
] as const;
/**
 * Light, face and dark edge. The cushion's cord and tassels and the cabinet's inner rim take their
 * gold from here.
 */
const gold = ['#fff0b0', '#f5b93a', '#a3650f'] as const;

/** A pillow with a golden cord and tassels, 128 wide. */
function cushion(attribute: number): string {
  // The attribute is used directly as an index, so it has to lie from 0 to 4; there is no fallback
  // colour.
  const [light, face, deep] = velvets[attribute];
  const cloth = vertical(light, face, deep);
  // Drawn around its own origin, then turned and moved. The two calls mirror each other about x =
  // 64, at 64 - 45 and 64 + 45.
  const tassel = (x: number, y: number, turn: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M-3 3L-6 15H6L3 3Z" fill="${gold[1]}" stroke="${gold[2]}" stroke-width="1.5"/><circle r="4.6" fill="${gold[0]}" stroke="${gold[2]}" stroke-width="1.5"/></g>`;
  // The tassels come before the pillow, which hides their upper ends. The same outline is then
  // stroked twice, wide and dark below, narrow and dashed above, which gives the twisted cord. The
  // dark ellipse comes last, as the dent under the treasure.
  return [
    cloth.def,
    tassel(19, 94, 40),
    tassel(109, 94, -40),
    `<path d="M20 92Q64 79 108 92Q114 102 106 113Q64 121 22 113Q14 102 20 92Z" fill="${cloth.fill}" stroke="${gold[2]}" stroke-width="5"/>`,
    `<path d="M20 92Q64 79 108 92Q114 102 106 113Q64 121 22 113Q14 102 20 92Z" fill="none" stroke="${gold[1]}" stroke-width="2.6" stroke-dasharray="5 2.4"/>`,
    `<path d="M31 95Q64 87 97 95" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity=".45"/>`,
    `<ellipse cx="64" cy="96" rx="29" ry="6" fill="${deep}" opacity=".55"/>`,
  ].join('');
}

/** A treasure on its cushion. The finest ones shine; what is only good to be fed to others lies there as it is. */
const treasure: Recipe = {
  pattern: /^ui\/icon\/cangpin_(\d+)\.png$/,
  size: [160, 160],
  draw({ match, width, height }) {
    // Numbers in paths start at 1 and table rows at 0. Numbers beyond the table begin again at its
    // first row.
    const { picture, star, attribute, place, turn } =
      collections[(Number(match[1]) - 1) % collections.length];
    const side = Math.min(width, height);
    // Everything inside the group is laid out in a square of 128; a side of 160 gives a scale of
    // 1.25.
    const scale = round(side / 128);
    // With a cushion the piece is smaller and higher, so that it rests on the velvet; without one
    // it fills the middle.
    const piece = place ? icon(picture, 64, 50, 84) : icon(picture, 64, 62, 94);
    const colored = turn
      ? `<filter id="turn"><feColorMatrix type="hueRotate" values="${turn}"/></filter><g filter="url(#turn)">${piece}</g>`
      : piece;
    const drawn = `<g transform="scale(${scale})">${place ? cushion(attribute) : ''}${colored}</g>`;
    const isFine = star === 5 || star === 6;
    // The rim is added outside the scaled group, so its width is in final pixels: 160 * 0.018 =
    // 2.88.
    const shown = sticker(drawn, '#ffffff', side, side * 0.018);
    return (isFine ? glory(star, side) : '') + shown + (isFine || Number(match[1]) === 1 ? spark(side) : '');
  },
};

/** A cabinet of dark wood with velvet behind four lit places. */
const cabinet: Recipe = {
  pattern: /^ui\/daoshi\/tu_cpg\.jpg$/,
  size: [652, 516],
  draw({ width, height }) {
    const wood = vertical('#a4613a', '#7a3f27', '#522518');
    const velvet = radial('#7a4bb8', '#4c2a86', '#2c1658');
    const board = vertical('#d99a5c', '#99562f');
    const light = vertical('#fff3c4/0.6', '#ffe9a0/0.16', '#ffe9a0/0');
    // The 60 is two outer rims and one gap, 20 each. At 652 by 516 a place is 296 wide and 228
    // high.
    const [w, h, rim] = [(width - 60) / 2, (height - 60) / 2, 20];
    const places = [0, 1, 2, 3].map((i) => {
      // The remainder gives the column and the quotient the row. Place 3 starts at x = 20 + 316 =
      // 336 and ends at 632, which leaves the right rim of 20.
      const x = rim + (i % 2) * (w + 20);
      const y = rim + Math.floor(i / 2) * (h + 20);
      const middle = x + w / 2;
      return [
        `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="16" fill="${velvet.fill}" stroke="#2b1009" stroke-width="5"/>`,
        `<path d="M${middle - 26} ${y + 4}H${middle + 26}L${middle + 116} ${y + h - 22}H${middle - 116}Z" fill="${light.fill}"/>`,
        `<rect x="${middle - 30}" y="${y}" width="60" height="9" rx="4" fill="#ffe9a0"/>`,
        `<rect x="${x + 3}" y="${y + h - 26}" width="${w - 6}" height="24" rx="8" fill="${board.fill}"/>`,
        `<path d="M${x + 12} ${y + h - 22}H${x + w - 12}" stroke="#ffd9a0" stroke-width="3" opacity=".8"/>`,
      ].join('');
    });
    return [
      ...[wood, velvet, board, light].map(({ def }) => def),
      `<rect width="${width}" height="${height}" fill="${wood.fill}"/>`,
      `<rect x="7" y="7" width="${width - 14}" height="${height - 14}" rx="18" fill="none" stroke="${gold[1]}" stroke-width="3"/>`,
      ...places,
    ].join('');
  },
};

export const collectionRecipes: Recipe[] = [treasure, cabinet];
