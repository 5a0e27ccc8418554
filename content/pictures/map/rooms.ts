import { roomHalf, wallHeight } from '../../map/layout';
import type { Canvas, Recipe } from '../recipe';
import { hasIcon, icon, round, shade, text, vertical } from '../svg';
import { box, diamond, on, planes } from './iso';

interface Style {
  wall: string;
  floor: string;
  sign: string;
  name: string;
}

/** Rooms and lots by building id. */
const styles: Record<string, Style> = {
  1: { wall: '#9a7cf0', floor: '#cdb6ff', sign: 'studio-microphone', name: '录音室' },
  2: { wall: '#ff8fae', floor: '#ffd3dd', sign: 'megaphone', name: '公关部' },
  3: { wall: '#5fb2f5', floor: '#c8e6ff', sign: 'optical-disk', name: '发行部' },
  4: { wall: '#ffb648', floor: '#ffe6b8', sign: 'briefcase', name: '商务部' },
  5: { wall: '#5cd0b4', floor: '#cdf5e6', sign: 'bellhop-bell', name: '接待处' },
  6: { wall: '#f58ad2', floor: '#ffd6f2', sign: 'ballet-shoes', name: '练习室' },
  7: { wall: '#e8705e', floor: '#ffd9b0', sign: 'crown', name: '老板室' },
  8: { wall: '#7d88a8', floor: '#8e97b4', sign: 'automobile', name: '停车场' },
  9: { wall: '#6cc257', floor: '#a8e07c', sign: 'deciduous-tree', name: '企业之森' },
  10: { wall: '#58b6c9', floor: '#cceef5', sign: 'clipboard', name: '人事部' },
  11: { wall: '#56b97c', floor: '#cdf0d4', sign: 'chart-increasing', name: '证交所' },
  15: { wall: '#7a93c4', floor: '#aab8d4', sign: 'airplane', name: '停机坪' },
};

const styleOf = (id: string): Style => styles[id] ?? styles[5];
const margin = 12;
const side = roomHalf;
const ground = { x: side + margin, y: side / 2 + wallHeight + margin };
const size = [side * 2 + margin * 2, side + wallHeight + margin * 3] as const;

/** An open room: tiled floor and the two back walls, with windows, shelves and the name of the office. */
function room({ match }: Canvas): string {
  const { wall, floor, sign, name } = styleOf(match[1]);
  const { x, y } = ground;
  const back = { x, y: y - side / 2 };
  const tile = side / 6;
  const tiles = Array.from({ length: 36 }, (_, i) =>
    (i + Math.floor(i / 6)) % 2
      ? `<rect x="${(i % 6) * tile}" y="${Math.floor(i / 6) * tile}" width="${tile}" height="${tile}" fill="${shade(floor, -0.07)}"/>`
      : '',
  ).join('');
  const shine = vertical(shade(wall, 0.4), wall);
  const dark = vertical(shade(wall, 0.12), shade(wall, -0.16));
  const edge = `stroke="${shade(wall, -0.5)}" stroke-width="2" stroke-linejoin="round"`;
  const pane = (px: number) =>
    `<rect x="${px}" y="-66" width="34" height="34" rx="3" fill="#bfe9ff" stroke="#fff" stroke-width="4"/><path d="M${px + 17} -66V-32M${px} -49H${px + 34}" stroke="#fff" stroke-width="2.500"/><path d="M${px + 5} -38L${px + 13} -60" stroke="#fff" stroke-width="3" opacity="0.7"/>`.replace(
      '2.500',
      '2.5',
    );
  const board = `<rect x="46" y="-74" width="64" height="42" rx="6" fill="#fffaf0" stroke="${shade(wall, -0.45)}" stroke-width="2.5"/>${icon(sign, 78, -53, 34)}`;
  const plaque = `<rect x="16" y="-76" width="${side - 76}" height="26" rx="8" fill="${shade(wall, -0.42)}"/>${text(name, 16 + (side - 76) / 2, -63, { size: 17, fill: '#fff' })}`;
  return [
    shine.def,
    dark.def,
    diamond(x, y + 12, side + 8, side + 8, `fill="#2a1840" opacity="0.22"`),
    box(x, y + 12, { wide: side, deep: side, high: 12, color: shade(floor, -0.2), line: 2 }),
    on(
      planes.floor(back.x, back.y),
      `<rect width="${side}" height="${side}" fill="${floor}"/>${tiles}<rect x="${side * 0.3}" y="${side * 0.3}" width="${side * 0.44}" height="${side * 0.44}" rx="10" fill="${shade(wall, 0.45)}" stroke="${shade(wall, 0.1)}" stroke-width="3"/>`,
    ),
    on(
      planes.left(x - side, y),
      `<rect y="${-wallHeight}" width="${side}" height="${wallHeight}" fill="${shine.fill}" ${edge}/><rect y="-11" width="${side}" height="11" fill="${shade(wall, -0.3)}" opacity="0.6"/>${plaque}${pane(side - 50)}`,
    ),
    on(
      planes.right(back.x, back.y),
      `<rect y="${-wallHeight}" width="${side}" height="${wallHeight}" fill="${dark.fill}" ${edge}/><rect y="-11" width="${side}" height="11" fill="${shade(wall, -0.4)}" opacity="0.6"/>${pane(8)}${board}`,
    ),
    `<path d="M${x - side} ${y - wallHeight}L${back.x} ${back.y - wallHeight}L${x + side} ${y - wallHeight}" fill="none" stroke="#fff" stroke-width="5" stroke-linejoin="round" stroke-linecap="round"/>`,
  ].join('');
}

/** Open plots: the lawn of the tree, the car park, the airfield. */
function lot({ match }: Canvas): string {
  const { wall, floor, name } = styleOf(match[1]);
  const { x, y } = ground;
  const marks: Record<string, string> = {
    8:
      [0, 1, 2, 3, 4]
        .map(
          (i) =>
            `<path d="M${14 + i * 32} 12V${side * 0.44}M${14 + i * 32} ${side * 0.58}V${side - 12}" stroke="#fff" stroke-width="4"/>`,
        )
        .join('') + text('P', side / 2, side / 2, { size: 22, fill: '#ffe27a' }),
    9: `<circle cx="${side / 2}" cy="${side / 2}" r="44" fill="#8a5a34"/><circle cx="${side / 2}" cy="${side / 2}" r="37" fill="#a87044"/>`,
    15: `<path d="M${side / 2} 10V${side - 10}" stroke="#fff" stroke-width="5" stroke-dasharray="16 12"/><circle cx="${side / 2}" cy="${side / 2}" r="40" fill="none" stroke="#ffe27a" stroke-width="6"/>`,
  };
  const post = (px: number, py: number) =>
    `<path d="M${px} ${py}V${py - 16}" stroke="#fff" stroke-width="5" stroke-linecap="round"/>`;
  const rail = (px: number, py: number, toX: number, toY: number) =>
    `<path d="M${px} ${py - 9}L${toX} ${toY - 9}" stroke="#fff" stroke-width="3.5"/>${Array.from({ length: 8 }, (_, i) => post(px + ((toX - px) * i) / 7, py + ((toY - py) * i) / 7)).join('')}`;
  return [
    box(x, y + 10, { wide: side, deep: side, high: 10, color: shade(floor, -0.12), line: 2 }),
    on(
      planes.floor(x, y - side / 2),
      `<rect width="${side}" height="${side}" fill="${floor}"/><rect x="5" y="5" width="${side - 10}" height="${side - 10}" fill="none" stroke="${shade(wall, 0.25)}" stroke-width="4"/>${marks[match[1]] ?? ''}`,
    ),
    rail(x - side, y, x, y - side / 2),
    rail(x, y - side / 2, x + side, y),
    `<g transform="translate(${x - side * 0.62} ${y + side * 0.1})"><path d="M0 6V-24" stroke="#8a5a34" stroke-width="5"/><rect x="-40" y="-48" width="80" height="27" rx="7" fill="#b87a44" stroke="#6a4020" stroke-width="2.5"/>${text(name, 0, -34, { size: 16, fill: '#fff8e0' })}</g>`,
  ].join('');
}

const levelColors = ['#b9a58c', '#7fc46a', '#5aa4f0', '#a678f0', '#ffb636'];

const furnitureThings = [
  ['potted-plant', 'sunflower', 'bouquet', 'tulip', 'rose'],
  ['radio', 'television', 'desktop-computer', 'film-projector', 'mirror-ball'],
  ['teapot', 'hot-beverage', 'bubble-tea', 'cocktail-glass', 'birthday-cake'],
  ['guitar', 'violin', 'saxophone', 'trumpet', 'accordion'],
  ['books', 'framed-picture', 'globe-showing-asia-australia', 'telescope', 'crystal-ball'],
  ['sports-medal', '3rd-place-medal', '2nd-place-medal', '1st-place-medal', 'trophy'],
  ['teddy-bear', 'joystick', 'long-drum', 'musical-keyboard', 'crown'],
  ['package', 'mantelpiece-clock', 'amphora', 'japanese-dolls', 'gem-stone'],
];

/** A stand with a thing on it; a better level has a finer stand. */
function furniture({ match }: Canvas): string {
  const level = Math.min(5, Math.max(1, Number(match[2])));
  const color = levelColors[level - 1];
  const list = furnitureThings[(Number(match[1]) - 1) % 8];
  const name = hasIcon(list[level - 1]) ? list[level - 1] : list[0];
  const trim = `<rect y="4" width="34" height="4" fill="${shade(color, 0.5)}"/>`;
  return `<ellipse cx="36" cy="68" rx="32" ry="13" fill="#2a1840" opacity="0.2"/>${box(36, 66, { wide: 34, deep: 34, high: 18, color, leftFace: trim, rightFace: trim })}${icon(name, 36, 28, 42)}`;
}

/** A desk with a screen, seen from the front; whoever works there sits behind it. */
function desk({ match }: Canvas): string {
  const { wall, sign } = styleOf(match[1]);
  const color = '#e8b878';
  return [
    `<ellipse cx="48" cy="64" rx="44" ry="17" fill="#2a1840" opacity="0.2"/>`,
    box(48, 62, {
      wide: 56,
      deep: 32,
      high: 24,
      color,
      leftFace: `<rect x="6" y="6" width="44" height="12" rx="2" fill="${shade(wall, 0.15)}"/>`,
      rightFace: `<rect x="5" y="5" width="22" height="14" rx="2" fill="${shade(color, -0.35)}"/>`,
    }),
    box(46, 38, {
      wide: 26,
      deep: 4,
      high: 18,
      color: '#4a4468',
      leftFace: `<rect x="2.5" y="2.5" width="21" height="12" rx="1.5" fill="#8fe6ff"/>`,
    }),
    icon(sign, 70, 34, 17),
  ].join('');
}

export const roomRecipes: Recipe[] = [
  { pattern: /^maps\/part\/room_(\d+)\.png$/, size, draw: room, scaled: true },
  { pattern: /^maps\/part\/lot_(\d+)\.png$/, size, draw: lot, scaled: true },
  { pattern: /^maps\/part\/f(\d)_(\d)\.png$/, size: [72, 84], draw: furniture, scaled: true },
  { pattern: /^maps\/part\/desk_(\d+)\.png$/, size: [96, 84], draw: desk, scaled: true },
];

export const trees = (x: number, y: number, scale: number, kind = 0): string => {
  const leaf = ['#5fbf4f', '#3fa868', '#ff9fc0', '#ffa63c', '#e4f0fc'][kind % 5];
  return `<g transform="translate(${round(x)} ${round(y)}) scale(${round(scale)})"><ellipse cy="2" rx="26" ry="9" fill="#1c4a2a" opacity="0.25"/><path d="M-5 2L-3 -24H3L5 2Z" fill="#8a5a34"/><circle cx="-13" cy="-32" r="16" fill="${shade(leaf, -0.12)}"/><circle cx="13" cy="-31" r="15" fill="${shade(leaf, -0.18)}"/><circle cy="-46" r="20" fill="${leaf}"/><path d="M-12 -52A16 16 0 0 1 2 -62" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" opacity="0.5"/></g>`;
};
