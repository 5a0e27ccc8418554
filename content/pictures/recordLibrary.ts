/*
 * Draws a room with records on both walls as one SVG scene. The width is fixed at 720, while the
 * floor, the shelves and the framed records follow the given height. `recordLibrary` works out the
 * floor line first and hands its random stream to each shelf in turn, so the order of the shelves
 * decides their colours.
 */
import { glow, sparkles } from './backdrops';
import { each, floor, type Place, plant, rect, shape } from './placeParts';
import type { Random } from './random';
import { icon, round, shade } from './svg';

const sleeves = ['#ff7fa8', '#8f7bff', '#5fc3f0', '#ffc04d', '#6fd6a4', '#ff9a6c', '#d36be0', '#f4e4ff'];

/** A board full of records, some of which lean. */
const shelf = (random: Random, x: number, y: number, width: number, height: number) => {
  // Each spine is 11 wide in a step of 13, with 8 pixels free at both ends. A shelf of 196 holds
  // 13 of them.
  const count = Math.floor((width - 16) / 13);
  const spines = each(count, (i) => {
    const color = random.pick(sleeves);
    const own = height - 22 - random.int(0, 14);
    // Only every ninth spine leans, so a shelf of 13 has one, at index 8. It turns around a point
    // at its foot and so stays on the board.
    const turn = i % 9 === 8 ? -7 : 0;
    return `<rect x="${x + 8 + i * 13}" y="${round(y + height - 10 - own)}" width="11" height="${own}" rx="2" fill="${color}" stroke="${shade(color, -0.4)}" stroke-width="1.5" transform="rotate(${turn} ${x + 12 + i * 13} ${round(y + height - 10)})"/>`;
  });
  // The board comes last and its top edge lies where the spines end, so it hides the lower corner
  // of the leaning one.
  return [
    rect(x, y, width, height, ['#3a1c52', '#5a2d6c']),
    spines,
    rect(x - 4, y + height - 10, width + 8, 14, ['#f0b070', '#a85f3a'], 4),
  ].join('');
};

/** A gold record in its frame. */
const award = (x: number, y: number, disc: string) =>
  `${glow(x, y, 120, '#fff0b8', 0.5)}${rect(x - 62, y - 62, 124, 124, ['#fff6dc', '#f0c896'], 10)}${rect(x - 52, y - 52, 104, 104, '#4a2468', 6)}<circle cx="${x}" cy="${round(y)}" r="44" fill="${disc}" stroke="${shade(disc, -0.3)}" stroke-width="3"/><circle cx="${x}" cy="${round(y)}" r="32" fill="none" stroke="#fff" stroke-width="2" opacity=".5"/><circle cx="${x}" cy="${round(y)}" r="15" fill="#ff6f9f"/><circle cx="${x}" cy="${round(y)}" r="4" fill="#fff"/>`;

/** Shelves of records up to the ceiling, and a corner to listen to them. */
export const recordLibrary: Place = (h, random) => {
  const ground = h * 0.74;
  const top = 96;
  const rows = 6;
  // The 20 pixels stay free between the lowest shelf and the floor. A height of 1280 puts the
  // floor at about 947 and makes each row about 138.5 high.
  const row = (ground - top - 20) / rows;
  // The cord ends 34 above the lower edge of the shade, inside its curve, so the shade drawn over
  // it hides the end.
  const lamp = (x: number) =>
    `<path d="M${x} 0V${top - 34}" stroke="#2a1746" stroke-width="4"/>${shape(`M${x - 40} ${top}C${x - 36} ${top - 50} ${x + 36} ${top - 50} ${x + 40} ${top}Z`, ['#ffd27a', '#e8843c'])}${glow(x, top + 14, 170, '#fff0b8', 0.75)}`;
  // The shelves leave the middle from 206 to 514 free, and the frames, from 234 to 486, fit
  // between them. The rug follows the floor and comes before the table, whose legs end on it.
  return [
    rect(0, 0, 720, h, ['#4a2a78', '#8a4a9c', '#e08a9c', '#ffc79a']),
    each(
      rows,
      (i) => shelf(random, 10, top + i * row, 196, row) + shelf(random, 514, top + i * row, 196, row),
    ),
    ...(
      [
        [296, 0.17, '#ffd54a'],
        [424, 0.17, '#e8eefc'],
        [296, 0.28, '#ffb27a'],
        [424, 0.28, '#ffd54a'],
      ] as const
    ).map(([x, part, disc]) => award(x, h * part + 20, disc)),
    lamp(160),
    lamp(560),
    floor(ground, h, ['#e8a07a', '#94486c'], '#6c2a54'),
    `<ellipse cx="360" cy="${round(ground + 96)}" rx="300" ry="62" fill="#6c3aa8"/><ellipse cx="360" cy="${round(ground + 88)}" rx="292" ry="58" fill="#a86be0"/><ellipse cx="360" cy="${round(ground + 88)}" rx="230" ry="42" fill="#c79af0"/>`,
    rect(250, ground - 60, 220, 24, ['#ffd9a0', '#c47a4a'], 10),
    rect(270, ground - 38, 18, 120, ['#c47a4a', '#7a3c2a']),
    rect(432, ground - 38, 18, 120, ['#c47a4a', '#7a3c2a']),
    icon('radio', 360, ground - 104, 104),
    icon('headphone', 128, ground + 120, 96),
    plant(650, ground + 130, 1.1),
    sparkles(random, 24, 720, ground, 10),
  ].join('');
};
