import { layouts } from '../../map/companies';
import { type Layout, roadsOf, type Season, spot } from '../../map/layout';
import type { Random } from '../random';
import type { Canvas, Recipe } from '../recipe';
import { icon, shade, vertical } from '../svg';
import { box, diamond, windows } from './iso';
import { trees } from './rooms';

const seasons: Record<
  Season,
  { grass: [string, string, string]; patches: [string, string]; blades: string; leaves: number[] }
> = {
  spring: {
    grass: ['#a9e08a', '#8fd47a', '#7cc96e'],
    patches: ['#b8ea98', '#84cc70'],
    blades: '#5fae55',
    leaves: [0, 1, 2],
  },
  summer: {
    grass: ['#8fdc9a', '#6fcf8a', '#57bf80'],
    patches: ['#a4e8ac', '#62c480'],
    blades: '#3f9f68',
    leaves: [0, 1, 1],
  },
  autumn: {
    grass: ['#ecd987', '#dcc46a', '#cfb159'],
    patches: ['#f4e49c', '#d2b65c'],
    blades: '#b08f3c',
    leaves: [3, 3, 0],
  },
  winter: {
    grass: ['#f2f8ff', '#dfeafa', '#cbdcf2'],
    patches: ['#ffffff', '#d4e2f4'],
    blades: '#b4c8e4',
    leaves: [4, 4, 1],
  },
};

const towerColors = ['#8f7af0', '#ff9ab8', '#6fb8f5', '#ffc46a', '#7ed0b8', '#c7a4f5'];

function tower(x: number, y: number, high: number, random: Random): string {
  const color = random.pick(towerColors);
  const [wide, deep] = [random.int(84, 120), random.int(84, 120)];
  const lit = () =>
    random.chance(0.75) ? random.pick(['#e8f7ff', '#cdeeff', '#fff3c8']) : shade(color, -0.4);
  const top = box(x, y - high, { wide: wide * 0.45, deep: deep * 0.45, high: 14, color: shade(color, 0.25) });
  return `${diamond(x + 16, y + 8, wide + 26, deep + 20, 'fill="#2a4a3a" opacity="0.22"')}${box(x, y, { wide, deep, high, color, leftFace: windows(wide, high, 11, lit), rightFace: windows(deep, high, 11, lit) })}${top}`;
}

/** Draws a tree in one of the season's colours. */
type Tree = (x: number, y: number, scale: number) => string;

/** Green squares between the streets: a pond, a fountain, a meadow, a small stage. */
const parks: ((x: number, y: number, tree: Tree, random: Random) => string)[] = [
  (x, y, tree) =>
    `<ellipse cx="${x}" cy="${y}" rx="86" ry="42" fill="#e9dca8"/><ellipse cx="${x}" cy="${y}" rx="78" ry="36" fill="#58b8ee"/><ellipse cx="${x - 8}" cy="${y - 5}" rx="56" ry="22" fill="#8ad8fa"/><path d="M${x - 40} ${y}q10 -5 20 0t20 0" stroke="#fff" stroke-width="3" fill="none" opacity="0.8"/>${icon('duck', x + 22, y - 8, 26)}${icon('lotus', x - 34, y + 12, 22)}${tree(x - 96, y + 6, 0.9)}${tree(x + 98, y + 2, 0.8)}`,
  (x, y) =>
    `${diamond(x, y, 120, 120, 'fill="#f0dfc0" stroke="#cdb48a" stroke-width="3"')}<ellipse cx="${x}" cy="${y}" rx="54" ry="27" fill="#c9b8a0"/><ellipse cx="${x}" cy="${y - 6}" rx="48" ry="22" fill="#62c0f0"/><path d="M${x - 5} ${y - 6}V${y - 40}H${x + 5}V${y - 6}Z" fill="#d8c8b0"/><ellipse cx="${x}" cy="${y - 40}" rx="20" ry="8" fill="#8ad8fa" stroke="#d8c8b0" stroke-width="4"/><path d="M${x} ${y - 42}C${x - 4} ${y - 74} ${x - 34} ${y - 60} ${x - 34} ${y - 22}M${x} ${y - 42}C${x + 4} ${y - 74} ${x + 34} ${y - 60} ${x + 34} ${y - 22}M${x} ${y - 42}V${y - 76}" fill="none" stroke="#d8f4ff" stroke-width="5" stroke-linecap="round"/>`,
  (x, y, tree, random) =>
    Array.from({ length: 16 }, () =>
      icon(
        random.pick(['tulip', 'sunflower', 'blossom', 'hibiscus', 'herb']),
        x + random.range(-88, 88),
        y + random.range(-30, 30),
        19,
      ),
    ).join('') +
    tree(x, y - 24, 1.15) +
    tree(x - 60, y + 10, 0.85) +
    tree(x + 62, y + 12, 0.95),
  (x, y) =>
    `${box(x, y + 10, { wide: 120, deep: 90, high: 14, color: '#b58cf0', leftFace: '<path d="M6 8H114" stroke="#ffe27a" stroke-width="4" stroke-dasharray="1 9" stroke-linecap="round"/>', rightFace: '<path d="M6 8H84" stroke="#ffe27a" stroke-width="4" stroke-dasharray="1 9" stroke-linecap="round"/>' })}${box(x - 52, y - 26, { wide: 18, deep: 18, high: 40, color: '#4a4078' })}${box(x + 52, y - 20, { wide: 18, deep: 18, high: 40, color: '#4a4078' })}${icon('studio-microphone', x, y - 26, 46)}`,
];

/** The ground of a company map: grass, streets, the city around. */
function region({ match, random }: Canvas): string {
  const layout = layouts[Number(match[1])] ?? layouts[0];
  const { width, height } = layout;
  const grass = vertical(...seasons[layout.season].grass);
  return [
    grass.def,
    `<rect width="${width}" height="${height}" fill="${grass.fill}"/>`,
    lawn(layout, random),
    streets(layout),
    surroundings(layout, random),
  ].join('');
}

function lawn({ width, height, season }: Layout, random: Random): string {
  const { patches: shades, blades: line } = seasons[season];
  const patches = Array.from(
    { length: 60 },
    () =>
      `<ellipse cx="${random.int(0, width)}" cy="${random.int(0, height)}" rx="${random.int(30, 90)}" ry="${random.int(12, 34)}" fill="${random.pick(shades)}" opacity="0.45"/>`,
  );
  const blades = Array.from(
    { length: 420 },
    () => `M${random.int(0, width)} ${random.int(0, height)}l3 -7l3 7`,
  );
  return `${patches.join('')}<path d="${blades.join('')}" fill="none" stroke="${line}" stroke-width="1.6" opacity="0.55"/>`;
}

/** Streets run on beyond the map, so that it looks like part of a city. */
function streets(layout: Layout): string {
  const [first, last] = layout.roadRows;
  const wider: Layout = {
    ...layout,
    plots: [],
    roadColumns: layout.roadColumns + 2,
    roadRows: [first - 2, last + 3],
  };
  const { nodes } = roadsOf(wider);
  const lines = nodes
    .flatMap((node) =>
      node.next
        .filter((other) => other.y > node.y)
        .map((other) => `M${node.x} ${node.y}L${other.x} ${other.y}`),
    )
    .join('');
  const draw = (color: string, line: number, extra = '') =>
    `<path d="${lines}" stroke="${color}" stroke-width="${line}" fill="none" stroke-linecap="round" ${extra}/>`;
  const crossings = nodes.map(({ x, y }) => diamond(x, y, 46, 46, 'fill="#8d93b3"')).join('');
  return (
    draw(seasons[layout.season].blades, 74) +
    draw('#f3e7cf', 66) +
    draw('#d9c8a6', 58) +
    draw('#8d93b3', 48) +
    crossings +
    draw('#ffffff', 3, 'stroke-dasharray="14 14" opacity="0.85"')
  );
}

function surroundings(layout: Layout, random: Random): string {
  const taken = new Set(layout.plots.map(({ column, row }) => `${column},${row}`));
  let drawn = '';
  const tree: Tree = (x, y, scale) => trees(x, y, scale, random.pick(seasons[layout.season].leaves));
  let park = 0;
  for (let row = -6; spot(layout, 0, row).y < layout.height + 160; row++) {
    for (let column = -4; column <= 4; column++) {
      if ((row + column) % 2 || taken.has(`${column},${row}`)) continue;
      const { x, y } = spot(layout, column, row);
      if (x < -160 || x > layout.width + 160) continue;
      const behind = row < 0;
      if (behind)
        drawn += [
          [0, -34],
          [-58, 4],
          [58, 4],
        ]
          .map(([dx, dy]) => tower(x + dx * 1.05, y + dy, random.int(70, 190), random))
          .join('');
      else if (Math.abs(column) > 2)
        drawn += tree(x, y, 1.3) + tree(x - 46, y + 18, 1) + tree(x + 50, y + 16, 1.1);
      else {
        park += random.int(1, parks.length - 1);
        drawn += parks[park % parks.length](x, y, tree, random);
      }
    }
  }
  return drawn + streetTrees(layout, tree);
}

/** Small trees and lamps beside the streets. */
function streetTrees(layout: Layout, tree: Tree): string {
  const { crossings } = roadsOf({ ...layout, plots: [] });
  return crossings
    .flatMap(({ x, y }) => [
      { y: y - 34, svg: tree(x, y - 34, 0.55) },
      {
        y: y + 42,
        svg: `<g transform="translate(${x} ${y + 42})"><path d="M0 0V-34" stroke="#4a4a72" stroke-width="4" stroke-linecap="round"/><circle cy="-37" r="7" fill="#fff3b8" stroke="#4a4a72" stroke-width="2"/></g>`,
      },
    ])
    .sort((a, b) => a.y - b.y)
    .map(({ svg }) => svg)
    .join('');
}

export const groundRecipes: Recipe[] = [
  {
    pattern: /^scene\/maps\/region_map_bgg(\d)\.jpg$/,
    size: ([, id]) => [layouts[Number(id)]?.width ?? 1420, layouts[Number(id)]?.height ?? 1580],
    draw: region,
    rigid: true,
  },
];
