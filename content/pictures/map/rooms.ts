/*
 * Draws an open office room: a floor on a slab, two back walls with things on them and a board
 * with its name. The number in the path picks a `Room`, which holds colours, the kind of floor and
 * ready SVG for both walls. `room` and its helpers draw each face in flat coordinates, and
 * `./solid` turns those into the view. The parts are joined in painting order, so what comes later
 * covers what came before.
 */
import { density, frames, wallHeight as high, plotSide as side } from '../../map/layout';
import type { Canvas, Recipe } from '../recipe';
import { icon, round, text, vertical } from '../svg';
import { block, edge, lit, onLeft, onRight, onTop, outline, type Place, shadow, tone } from './solid';
import {
  chart,
  foam,
  goldRecord,
  hungGuitar,
  mirror,
  neon,
  pane,
  poster,
  shelf,
  stars,
  wallClock,
} from './wallThings';

type Floor = 'planks' | 'tiles' | 'carpet' | 'marble';

/**
 * Measures are in units of the plot, before `density` enlarges the whole. `left` and `right` are
 * finished SVG in the flat coordinates of a wall, with y counted down from its top. Without `rug`
 * the floor stays bare.
 */
interface Room {
  name: string;
  sign: string;
  /** Upper part of the walls, and the panel below. */
  wall: string;
  /**
   * Colours the name board as well.
   */
  panel: string;
  floor: Floor;
  ground: string;
  rug?: string;
  /** What hangs on the wall to the left of the back corner, and to the right of it. */
  left: string;
  right: string;
}

/** Only when it is drawn: gradients count their names from the start of a picture. */
const rooms: Record<string, () => Room> = {
  1: () => ({
    name: '录音室',
    sign: 'studio-microphone',
    wall: '#a58bf5',
    panel: '#6d55c9',
    floor: 'planks',
    ground: '#e2b27c',
    rug: '#8a6be8',
    left:
      foam(10, 12, 7, 4, '#7c66d6') +
      goldRecord(96, 14) +
      goldRecord(122, 14, 20, '#e4e8f4') +
      hungGuitar(166, 12, '#ff8a4c') +
      hungGuitar(184, 12, '#5ac8fa'),
    right: neon(44, 26, 'ON AIR', '#ff4f8b') + foam(86, 12, 9, 4, '#7c66d6'),
  }),
  2: () => ({
    name: '公关部',
    sign: 'megaphone',
    wall: '#ffb3c6',
    panel: '#f47a9c',
    floor: 'tiles',
    ground: '#ffe9ee',
    rug: '#ff9cb8',
    left:
      poster(12, 10, 30, 40, '#ff7aa8', 'glowing-star') +
      poster(50, 10, 30, 40, '#7ac8ff', 'camera') +
      pane(96, 10, 46, 36) +
      stars(172, 22, '#fff3a8'),
    right:
      pane(16, 10, 46, 36) +
      shelf(78, 34, 62, ['newspaper', 'camera-with-flash', 'bouquet']) +
      wallClock(166, 24),
  }),
  3: () => ({
    name: '市场部',
    sign: 'optical-disk',
    wall: '#9fd4fb',
    panel: '#4f9fe6',
    floor: 'planks',
    ground: '#f0d4a8',
    rug: '#5fb2f5',
    left:
      [0, 1, 2].map((i) => goldRecord(14 + i * 28, 12, 22, ['#ffc93c', '#e4e8f4', '#ff9c5a'][i])).join('') +
      pane(112, 10, 46, 36),
    right: chart(16, 10, 58, 38, true) + pane(94, 10, 46, 36) + wallClock(170, 24),
  }),
  4: () => ({
    name: '商务部',
    sign: 'briefcase',
    wall: '#ffdc9a',
    panel: '#e89a3c',
    floor: 'carpet',
    ground: '#f5d9a8',
    rug: '#ffb648',
    left: pane(14, 10, 46, 36) + pane(72, 10, 46, 36) + poster(140, 10, 30, 40, '#ffb648', 'money-bag'),
    right:
      chart(14, 9, 66, 42) + shelf(100, 34, 62, ['trophy', 'globe-showing-asia-australia', 'sports-medal']),
  }),
  5: () => ({
    name: '接待处',
    sign: 'bellhop-bell',
    wall: '#b5efdc',
    panel: '#4cc3a2',
    floor: 'marble',
    ground: '#f4fbf4',
    rug: '#6fdcbc',
    left: pane(14, 10, 46, 36) + pane(72, 10, 46, 36) + wallClock(150, 26, 10),
    right: neon(58, 28, 'MUSIC', '#1fae86', 18) + stars(108, 22, '#ffe27a') + pane(136, 10, 46, 36),
  }),
  6: () => ({
    name: '练习室',
    sign: 'ballet-shoes',
    wall: '#ffc0e8',
    panel: '#e87cc4',
    floor: 'planks',
    ground: '#f6d6a8',
    left:
      mirror(10, 8, 170, 52) +
      '<path d="M6 46H184" stroke="#c07a3c" stroke-width="3.6" stroke-linecap="round"/>',
    right:
      poster(16, 10, 30, 40, '#c77af0', 'woman-dancing') +
      pane(64, 10, 46, 36) +
      neon(154, 28, 'DANCE', '#c84fe0', 14),
  }),
  7: () => ({
    name: '老板室',
    sign: 'crown',
    wall: '#d96a5c',
    panel: '#8f3f3a',
    floor: 'planks',
    ground: '#c98a58',
    rug: '#b8343f',
    left:
      shelf(14, 30, 70, ['trophy', 'crown', 'trophy'], 17) +
      goldRecord(100, 12, 24) +
      goldRecord(132, 12, 24) +
      goldRecord(164, 12, 24),
    right: pane(14, 8, 66, 42, '#ffe9b8') + pane(96, 8, 66, 42, '#ffe9b8'),
  }),
  // Numbers 8 and 9 have no entry, and `room` draws number 5 for them.
  10: () => ({
    name: '人事部',
    sign: 'clipboard',
    wall: '#a8e4ee',
    panel: '#4fb0c6',
    floor: 'tiles',
    ground: '#eefafc',
    rug: '#8ad4e4',
    left:
      pane(14, 10, 46, 36) + poster(78, 10, 30, 40, '#4fb0c6', 'busts-in-silhouette') + wallClock(140, 26),
    right: chart(14, 10, 58, 38) + shelf(92, 34, 64, ['books', 'card-index', 'potted-plant']),
  }),
  11: () => ({
    name: '证交所',
    sign: 'chart-increasing',
    wall: '#8fd8a8',
    panel: '#3f9a68',
    floor: 'marble',
    ground: '#f2f8ee',
    rug: '#56b97c',
    left: chart(12, 8, 76, 46, true) + chart(100, 8, 76, 46, true),
    right: chart(14, 8, 84, 46, true) + neon(146, 28, 'STOCK', '#2fae64', 15),
  }),
};

const floors: Record<Floor, (color: string) => string> = {
  // Joints start at (i * 37) % 60 and repeat every 70: board 0 has them at 0, 70 and 140, board 1
  // at 37, 107 and 177, so that they do not line up. The tints repeat every four boards.
  planks: (color) => {
    const wide = side / 14;
    return Array.from({ length: 14 }, (_, i) => {
      const joints = [0, 1, 2].map(
        (n) => `M${round(((i * 37) % 60) + n * 70)} ${round(i * wide)}v${round(wide)}`,
      );
      return `<rect y="${round(i * wide)}" width="${side}" height="${round(wide)}" fill="${tone(color, [0, 0.1, -0.05, 0.05][i % 4])}"/><path d="${joints.join('')}M0 ${round(i * wide)}h${side}" stroke="${tone(color, -0.2)}" stroke-width="0.9"/>`;
    }).join('');
  },
  // Only the darker half of the 64 tiles is drawn; the ground shows between them. Adding the row,
  // i >> 3, shifts the pattern: tile 7 ends row 0 dark, and tile 8, as 8 + 1, starts row 1 dark.
  // Without it the tiles would form stripes.
  tiles: (color) => {
    const size = side / 8;
    return Array.from({ length: 64 }, (_, i) =>
      (i + (i >> 3)) % 2
        ? `<rect x="${(i % 8) * size}" y="${(i >> 3) * size}" width="${size}" height="${size}" fill="${tone(color, -0.09)}"/>`
        : '',
    ).join('');
  },
  // Steps of 47 and 83, wrapped at the side, scatter the threads without chance, so the carpet
  // looks the same each time.
  carpet: (color) =>
    `<rect x="7" y="7" width="${side - 14}" height="${side - 14}" fill="none" stroke="${tone(color, -0.12)}" stroke-width="3"/><path d="${Array.from({ length: 90 }, (_, i) => `M${(i * 47) % side} ${(i * 83) % side}h3`).join('')}" stroke="${tone(color, -0.1)}" stroke-width="1.4"/>`,
  marble: (color) => {
    const lines = [1, 2, 3, 4]
      .map((i) => `M${(i * side) / 5} 0V${side}M0 ${(i * side) / 5}H${side}`)
      .join('');
    return `<path d="${lines}" stroke="${tone(color, -0.16)}" stroke-width="1.2"/><path d="M10 60q30 -20 50 6t60 -10M90 150q20 -26 54 -8t40 -16" stroke="${tone(color, -0.1)}" stroke-width="1.4" fill="none"/>`;
  },
};

const slab = 10;
/**
 * The walls stand outside of the floor, from -7 to 0, and take nothing from the plot.
 */
const thick = 7;

/** An open room, its two back walls towards the street behind. */
function room({ match }: Canvas): string {
  const style = (rooms[match[1]] ?? rooms[5])();
  const { floor, ground, rug, wall, panel } = style;
  const floorLight = vertical('#ffffff/0.22', '#ffffff/0');
  const corner = vertical('#2c1a52/0.2', '#2c1a52/0');
  const sun = (x: number) => `<path d="M${x} 12h34l44 92h-34z" fill="#fffbe0" opacity="0.26"/>`;
  // The slab comes before the floor that is laid on its top. The matrix swaps x and y and so puts
  // the same dark strip along the second wall. On marble the rug is round: its radius of 46 is
  // half of its side of 92.
  return [
    shadow([0, 0, -slab], [side, side], 0.3),
    block([0, 0, -slab], [side, side, slab], tone(ground, -0.12), { line: 1.4 }),
    onTop(
      [0, 0, 0],
      `<rect width="${side}" height="${side}" fill="${ground}"/>${floors[floor](ground)}${
        rug
          ? `<rect x="58" y="62" width="92" height="92" rx="${floor === 'marble' ? 46 : 8}" fill="${rug}" opacity="0.85"/><rect x="64" y="68" width="80" height="80" rx="${floor === 'marble' ? 40 : 5}" fill="none" stroke="${tone(rug, 0.5)}" stroke-width="2.4"/>`
          : ''
      }${floorLight.def}${sun(20)}${sun(74)}${corner.def}<rect width="${side}" height="16" fill="${corner.fill}"/><g transform="matrix(0 1 1 0 0 0)"><rect width="${side}" height="16" fill="${corner.fill}"/></g>`,
    ),
    wallOf(style, wall, panel),
    nameBoard(style),
  ].join('');
}

/**
 * Draws both walls, their cut ends and the cap. The wall to the left of the corner faces right, so
 * `left` goes through `onRight`, and `right` through `onLeft`. The face of the left wall starts at
 * its front end, that of the right wall at the back corner.
 */
function wallOf({ left, right }: Room, wall: string, panel: string): string {
  // Both walls follow one light: the right one fades from bright to the plain colour, the left one
  // is dimmer and gets a darker panel.
  const bright = vertical(tone(wall, 0.34), wall);
  const dim = vertical(tone(wall, 0.14), tone(wall, -0.12));
  const lower = 16;
  // Things come last and may hang over the panel. The line at the foot is 3 thick and centred 1.5
  // above the edge, so all of it stays on the wall.
  const face = (paint: string, low: string, things: string) =>
    `<rect width="${side}" height="${high}" fill="${paint}"/><rect y="${high - lower}" width="${side}" height="${lower}" fill="${low}"/><path d="M0 ${high - lower}H${side}" stroke="#fff" stroke-width="1.6" opacity="0.7"/><path d="M0 ${high - 1.5}H${side}" stroke="${tone(low, -0.3)}" stroke-width="3"/>${things}`;
  const cap = tone(wall, 0.75);
  const rim = edge(wall, 1.3);
  // The ends reach down to the bottom of the slab, as the walls stand beside it and not on it.
  const end = (a: Place, b: Place, c: Place, d: Place, paint: string) =>
    `<path d="${outline(a, b, c, d)}" fill="${paint}" ${rim}/>`;
  // The cap is one outline around both walls, so no seam shows at the corner. It comes last to
  // cover the upper edges of the faces and ends.
  return [
    bright.def,
    dim.def,
    onRight([0, side, high], face(dim.fill, tone(panel, -0.12), left)),
    onLeft([0, 0, high], face(bright.fill, panel, right)),
    end([-thick, side, high], [0, side, high], [0, side, -slab], [-thick, side, -slab], tone(wall, lit.left)),
    end(
      [side, 0, high],
      [side, -thick, high],
      [side, -thick, -slab],
      [side, 0, -slab],
      tone(wall, lit.right),
    ),
    `<path d="${outline([-thick, side, high], [-thick, -thick, high], [side, -thick, high], [side, 0, high], [0, 0, high], [0, side, high])}" fill="${cap}" ${rim}/>`,
  ].join('');
}

/** The name of the office stands on its wall, so that it is read from afar. */
function nameBoard({ name, sign, panel }: Room): string {
  const paint = vertical(tone(panel, 0.12), tone(panel, -0.25));
  const [wide, tall] = [112, 30];
  // The board starts 35 above the wall's top and is 30 tall, which leaves a gap of 5. The posts
  // run from 30 to 37, so they reach 2 below that top. Half of `thick` sets the board in the
  // middle of the wall.
  return (
    paint.def +
    onRight(
      [-thick / 2, 164, high + tall + 5],
      `<path d="M14 ${tall}v7M${wide - 14} ${tall}v7" stroke="${tone(panel, -0.45)}" stroke-width="4"/><rect width="${wide}" height="${tall}" rx="8" fill="${paint.fill}" stroke="${tone(panel, -0.5)}" stroke-width="2"/><rect x="3" y="3" width="${wide - 6}" height="${tall / 2 - 3}" rx="5" fill="#fff" opacity="0.18"/><circle cx="17" cy="${tall / 2}" r="12" fill="#fff8e4"/>${icon(sign, 17, tall / 2, 18)}${text(name, 68, tall / 2, { size: 21, fill: '#fff', stroke: tone(panel, -0.6), strokeWidth: 1.6, spacing: 1 })}`,
    )
  );
}

export const roomRecipes: Recipe[] = [
  {
    pattern: /^maps\/build_item\/room_(\d+)\.png$/,
    size: frames.room.size,
    // The shift stands before the scale, so `foot` counts in pixels of the picture and is not
    // enlarged by `density`.
    draw: (canvas) =>
      `<g transform="translate(${frames.room.foot.join(' ')}) scale(${density})">${room(canvas)}</g>`,
    rigid: true,
  },
];
