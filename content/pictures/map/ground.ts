/*
 * Paints the whole background of a company map as one SVG. The digit in the file name picks a
 * layout, the layout names its theme, and `region` joins the layers: paving, plots, then the
 * street with the land or water beyond it. Grid plots become map positions through `spot`, and
 * each plot is drawn around its own (0, 0) before `moved` puts it there. Within a layer, farther
 * things are painted before nearer ones, by the order of the loops or by sorting on y. One
 * `random` runs through all layers, so their order also decides which values each gets.
 */
import { layouts } from '../../map/companies';
import {
  carPark,
  isInside,
  isPlot,
  type Layout,
  type Point,
  parkingStrips,
  spot,
  streetLine,
} from '../../map/layout';
import type { Random } from '../random';
import type { Canvas, Recipe } from '../recipe';
import { icon, round, text, vertical } from '../svg';
import { house, moved, tower } from './city';
import { lawn, parks, streetLamp } from './parks';
import { flowers, tree } from './plants';
import { block, edge, onTop, outline, spot as spotOf, tone } from './solid';
import { type Theme, themes } from './themes';

/** Pixels of the picture for each unit of the map. */
const density = 1.5;

/** The ground of a company map: paths, lawns and parks, the street, and the city around. */
function region({ match, random }: Canvas): string {
  const layout = layouts[Number(match[1])];
  const theme = themes[layout.theme];
  const { width, height } = layout;
  // The outer scale lets everything inside work in map units. The tint for the night has to come
  // last so that it covers every layer.
  return `<g transform="scale(${density})">${[
    paving(layout, theme, random),
    ...plotsAround(layout, theme, random),
    street(layout, theme, random),
  ].join('')}${theme.isNight ? dusk(width, height) : ''}</g>`;
}

/** Stones along the slanted lines, some a little darker or lighter than the rest. */
function paving({ width, height, origin }: Layout, { path }: Theme, random: Random): string {
  const size = 26;
  // Lines run from `-reach` to `reach` in both ground directions. With the origin inside the
  // picture, neither coordinate of a visible point exceeds `height + width / 2`, so no corner is
  // left without joints.
  const reach = width + height;
  const count = Math.ceil(reach / size);
  const lines = Array.from({ length: 2 * count }, (_, i) => {
    const at = (i - count) * size;
    return `M${at} ${-reach}V${reach}M${-reach} ${at}H${reach}`;
  }).join('');
  const stones = Array.from({ length: 900 }, () => {
    const [x, y] = [random.range(0, width) - origin.x, random.range(0, height) - origin.y];
    // Turns a point of the picture into ground coordinates and snaps it to its stone: x 100, y 60
    // gives 110 and 10, hence the stone at (104, 0). Flooring keeps negative values on the same
    // grid, with -10 going to -26. Several points may hit one stone; the last tint wins.
    const [a, b] = [Math.floor((y + x / 2) / size) * size, Math.floor((y - x / 2) / size) * size];
    return `<rect x="${a}" y="${b}" width="${size}" height="${size}" fill="${tone(path, random.pick([-0.05, -0.08, 0.25, 0.4]))}"/>`;
  }).join('');
  return `<rect width="${width}" height="${height}" fill="${path}"/>${moved(origin.x, origin.y, onTop([0, 0, 0], `${stones}<path d="${lines}" stroke="${tone(path, -0.13)}" stroke-width="1.200"/>`))}`;
}

/** Every plot, the farthest first: offices stand on bare lawns, the others are parks, and the city lies behind. */
function plotsAround(layout: Layout, theme: Theme, random: Random): string[] {
  const { places, columns, lastRow } = layout;
  // Arrays are compared by identity, so plots are looked up by text: [2, 3] becomes "2,3".
  const keyOf = (plot: readonly number[]) => plot.join();
  const taken = new Map(Object.entries(places).map(([id, plot]) => [keyOf(plot), Number(id)]));
  taken.delete(keyOf(places[carPark]));
  const strips = parkingStrips(layout);
  const parking = strips.flat().map(keyOf);
  const drawn: string[] = [];
  // The counter moves on with each park, and the modulo wraps it: id 2 starts at 6, which among 4
  // designs would take index 2, then 3, then 0.
  let park = layout.id * 3;
  for (let row = -3; row <= lastRow; row++) {
    for (let column = -columns - 2; column <= columns + 2; column++) {
      if (!isPlot(column, row)) continue;
      const { x, y } = spot(layout, column, row);
      const id = taken.get(keyOf([column, row]));
      const isOwn = isInside(layout, column, row);
      const add = (svg: string) => drawn.push(moved(x, y, svg));
      // The order of these tests matters. Rows below 0 are city whatever their column, and parking
      // is tested before the parks because the car park has lost its id and would otherwise pass
      // for a free plot. Taken plots without an entry in `lots` get a plain lawn. Outside the
      // premises, plots are filled only while `row + |column|` is within `lastRow`.
      if (row < 0) add(cityBlock(theme, random, row));
      else if (parking.includes(keyOf([column, row]))) {
        // Only the nearer plot of a pair is found here. The farther one gives -1 and stays empty,
        // because the strip drawn from the nearer plot covers both.
        const strip = strips.findIndex(([, near]) => keyOf(near) === keyOf([column, row]));
        if (strip >= 0) add(parkingStrip(strip === 0, theme, random));
      } else if (isOwn && !id)
        add(lawn(theme, random) + parks[park++ % parks.length](theme, random) + atCorner(theme));
      else if (isOwn) add((lots[id!] ?? lawn)(theme, random));
      else if (row + Math.abs(column) <= lastRow) add(lawn(theme, random) + grownOver(theme, random));
    }
  }
  return drawn;
}

/** Lamps stand at the front of the parks. */
const atCorner = (theme: Theme): string =>
  moved(-112, 52, streetLamp(theme)) + moved(112, 52, streetLamp(theme));

function cityBlock(theme: Theme, random: Random, row: number): string {
  const { city, walls, light } = theme;
  const places = [
    [0, -58],
    [-84, -12],
    [84, -12],
    [0, 34],
  ];
  // Buildings are listed from back to front, and the rear one gets 26 more. Rows -3 and -2 add
  // another 50, so a rear tower there has 130 to 168 and can pass the 130 at which `tower` sets
  // its top back; in row -1 it stays at 118 or less.
  return (
    lawn(theme, random) +
    places
      .map(([x, y], i) =>
        moved(
          x,
          y,
          city === 'houses'
            ? house(random, walls, light)
            : tower(random, walls, light, random.int(54, 92) + (row < -1 ? 50 : 0) + (i === 0 ? 26 : 0)),
        ),
      )
      .join('')
  );
}

const grownOver = ({ trees, flowers: colors }: Theme, random: Random): string =>
  [
    [0, -30],
    [-70, -4],
    [66, -2],
    [-120, 12],
    [118, 14],
    [-26, 22],
    [34, 30],
    [0, 62],
  ]
    .map(([x, y]) => {
      const [kind, color] = random.pick(trees);
      return tree(x, y, kind, color, random.range(0.8, 1));
    })
    .join('') + flowers(0, 40, 70, 14, colors, random);

const signpost = (name: string, sign: string, color: string): string =>
  `<g transform="translate(-104 34)"><path d="M-30 8V-26M30 22V-12" stroke="#8a5a34" stroke-width="4.500" stroke-linecap="round"/><g transform="matrix(1 0.5 0 1 0 0)"><rect x="-46" y="-48" width="92" height="28" rx="7" fill="${color}" stroke="${tone(color, -0.5)}" stroke-width="2"/><circle cx="-32" cy="-34" r="11" fill="#fff8e4"/>${icon(sign, -32, -34, 16)}${text(name, 10, -34, { size: 17, fill: '#fff', stroke: tone(color, -0.6), strokeWidth: 1.4 })}</g></g>`;

/** Two plots in one, drawn around the nearer of them, with places for two cars and some green. */
function parkingStrip(isUpper: boolean, theme: Theme, random: Random): string {
  // The surface is 200 by 462 and starts at (-100, -362), so it covers the nearer plot, -100 to
  // 100, and runs back over the farther one. Cars and islands are measured from that corner, which
  // is why the islands subtract 100 and 362.
  const long = 462;
  const [a, cars] = isUpper ? [153, [69, 233]] : [45, [223, 396]];
  const color = theme.isNight ? '#7a74b4' : '#b4b6cc';
  const paint = tone(color, 0.75);
  const place = (b: number) =>
    `<path d="M${a - 46} ${b - 38}H${a + 46}M${a - 46} ${b + 38}H${a + 46}" stroke="${paint}" stroke-width="4" stroke-linecap="round"/><circle cx="${a}" cy="${b}" r="24" fill="${tone(color, -0.1)}"/>${text('P', a, b, { size: 34, fill: paint })}`;
  const lane = isUpper ? 62 : 140;
  const islands = isUpper
    ? [
        [14, 18, 24, 268],
        [96, 300, 90, 140],
      ]
    : [
        [14, 22, 90, 130],
        [164, 180, 22, 260],
      ];
  const island = ([ia, ib, da, db]: number[]) =>
    block([ia - 100, ib - 362, 0], [da, db, 4], theme.curb, {
      top: `<rect x="3" y="3" width="${da - 6}" height="${db - 6}" rx="3" fill="${theme.lawn}"/>`,
    });
  // Trees stand about 56 apart, centred in equal shares of the island: a length of 140 gives 3, at
  // 23.3, 70 and 116.7. Islands narrower than 40 get bushes. Positions are kept apart from the
  // drawing so that the trees of both islands can be sorted together.
  const trees = islands.flatMap(([ia, ib, da, db]) => {
    const count = Math.round(db / 56);
    return Array.from({ length: count }, (_, i) => {
      const [x, y] = spotOf([ia - 100 + da / 2, ib - 362 + ((i + 0.5) * db) / count, 4]);
      const [kind, leaf] = random.pick(theme.trees);
      return { x, y, svg: da < 40 ? tree(0, 0, 'bush', leaf, 0.8) : tree(0, 0, kind, leaf, 0.86) };
    });
  });
  return (
    `<path d="${outline([-106, -368, 0], [106, -368, 0], [106, 106, 0], [-106, 106, 0])}" fill="${theme.curb}" ${edge(theme.curb, 1.2)}/>` +
    onTop(
      [-100, -362, 0],
      `<rect width="200" height="${long}" rx="6" fill="${color}"/>${cars.map(place).join('')}<path d="M${lane} 24V${long - 60}" stroke="${paint}" stroke-width="4" stroke-dasharray="20 16"/><path d="M${lane - 11} ${long - 58}h22l-11 22z" fill="${paint}"/>`,
    ) +
    islands.map(island).join('') +
    trees
      .sort((one, other) => one.y - other.y)
      .map(({ x, y, svg }) => moved(x, y, svg))
      .join('') +
    (isUpper ? signpost('停车场', 'automobile', '#7a6ad8') : '')
  );
}

/** Plots of the company without a room. */
const lots: Record<number, (theme: Theme, random: Random) => string> = {
  9: (theme, random) =>
    lawn(theme, random) +
    `<ellipse cy="6" rx="92" ry="46" fill="${tone(theme.path, 0.2)}" ${edge(theme.path)}/><ellipse cy="4" rx="74" ry="37" fill="#b98252" ${edge('#8a5a34')}/><ellipse cx="-4" cy="2" rx="60" ry="28" fill="#cf9a66"/>` +
    flowers(-116, 12, 20, 9, theme.flowers, random) +
    flowers(116, 12, 20, 9, theme.flowers, random) +
    signpost('企业之森', 'deciduous-tree', '#5fb04a'),
  15: (theme) => {
    const color = theme.isNight ? '#7f79ba' : '#b2b8d2';
    const paint = tone(color, 0.75);
    const lights = [18, 59, 100, 141, 182]
      .map((at) => `M${at} 8h.1M${at} 192h.1M8 ${at}v.1M192 ${at}v.1`)
      .join('');
    // The surface is laid at height 2, the top of a block that starts at -4 and is 6 tall.
    return (
      block([-106, -106, -4], [212, 212, 6], theme.curb) +
      onTop(
        [-100, -100, 2],
        `<rect width="200" height="200" rx="6" fill="${color}"/><rect x="16" y="16" width="168" height="168" rx="4" fill="none" stroke="${paint}" stroke-width="3"/><circle cx="100" cy="100" r="66" fill="${tone(color, -0.08)}" stroke="#ffd86a" stroke-width="5"/><path d="M100 40V160M40 100H160" stroke="${paint}" stroke-width="4" stroke-dasharray="12 9"/><path d="${lights}" stroke="${theme.isNight ? '#7dffe0' : '#ff8f6a'}" stroke-width="7" stroke-linecap="round"/>`,
      ) +
      signpost('停机坪', 'airplane', '#5f8fd8')
    );
  },
};

/** The street that runs around the front of the premises, and what lies behind it. */
function street(layout: Layout, theme: Theme, random: Random): string {
  const { height } = layout;
  const along = (down: number) => streetLine(layout, down);
  const path = (points: Point[]) =>
    points.map(({ x, y }, i) => `${i ? 'L' : 'M'}${round(x)} ${round(y)}`).join('');
  // Each area fills everything from its line down past the foot of the picture, so a later one
  // must start lower and leaves only a strip of the one before. The curb from 34 is covered from
  // 37, which leaves a dark rim of 3.
  const below = (down: number) => `${path(along(down))}V${height + 60}H-90Z`;
  const { street: color, curb } = theme;
  return [
    `<path d="${below(34)}" fill="${tone(curb, -0.2)}"/><path d="${below(37)}" fill="${curb}"/>`,
    `<path d="${below(52)}" fill="${tone(color, -0.3)}"/><path d="${below(55)}" fill="${color}"/>`,
    `<path d="${path(along(60))}" fill="none" stroke="#fff" stroke-width="2.400" opacity="0.7"/>`,
    `<path d="${path(along(104))}" fill="none" stroke="#ffe9a0" stroke-width="4" stroke-dasharray="26 18"/>`,
    `<path d="${path(along(148))}" fill="none" stroke="#fff" stroke-width="2.400" opacity="0.7"/>`,
    beyondStreet(layout, theme, random, below),
  ].join('');
}

function beyondStreet(layout: Layout, theme: Theme, random: Random, below: (down: number) => string): string {
  const { width, height, lastRow } = layout;
  const corner = spot(layout, 0, lastRow + 1);
  // The edge is lowest at the corner and rises by half the distance on both sides: 200 units to
  // the left it is 100 higher.
  const edgeY = (x: number) => corner.y - Math.abs(x - corner.x) / 2;
  const paint = vertical(theme.water[1], theme.water[0]);
  const ground = theme.beyond === 'sea' ? '#fbe6b4' : theme.lawn;
  const shore = theme.beyond === 'gardens' ? 9999 : 250;
  const drawn = [
    `<path d="${below(153)}" fill="${tone(theme.curb, -0.25)}"/><path d="${below(156)}" fill="${theme.curb}"/><path d="${below(176)}" fill="${ground}"/>`,
  ];
  if (shore < 9999) {
    drawn.push(
      paint.def,
      `<path d="${below(shore - 12)}" fill="${theme.beyond === 'sea' ? '#fff6dc' : tone(theme.curb, -0.12)}"/><path d="${below(shore)}" fill="${paint.fill}"/><path d="${below(shore + 12)}" fill="none" stroke="#fff" stroke-width="3" opacity="0.6"/>`,
    );
    for (let i = 0; i < 46; i++) {
      const x = random.range(0, width);
      const y = random.range(edgeY(x) + shore + 26, height);
      // Near the corner the water can start below the picture, which turns the bounds around. With
      // the edge at 900 and `height` 1100 they are 1176 and 1100, and a y of 1110 is dropped as it
      // is not beyond 1170. Fewer than 46 waves may remain.
      if (y > edgeY(x) + shore + 20)
        drawn.push(
          `<path d="M${round(x)} ${round(y)}q7 -4 14 0t14 0" fill="none" stroke="#fff" stroke-width="2.200" stroke-linecap="round" opacity="0.6"/>`,
        );
    }
  }
  const things: { x: number; y: number; svg: string }[] = [];
  for (let x = -20; x < width + 40; x += 62) {
    const y = edgeY(x) + 214;
    const [kind, color] = random.pick(theme.trees);
    things.push({ x, y, svg: tree(0, 0, kind, color, random.range(0.8, 1)) });
    if (theme.beyond !== 'gardens') continue;
    for (let row = 0; row < 4; row++) {
      // Rows behind the first trees are 118 apart, and houses and trees alternate like a
      // chequerboard, since the rounded `x / 62` counts the columns from 0.
      const hy = y + 92 + row * 118;
      if (hy < height + 90)
        things.push({
          x: x + 24,
          y: hy,
          svg:
            (Math.round(x / 62) + row) % 2
              ? house(random, theme.walls, theme.light)
              : tree(0, 0, kind, color, 1),
        });
    }
  }
  if (theme.beyond !== 'gardens') {
    // Boats lie 400 below the edge, 150 past the shore at 250.
    for (const [x, sign] of [
      [0.1, 'sailboat'],
      [0.24, 'canoe'],
      [0.82, 'sailboat'],
      [0.93, 'speedboat'],
    ] as const)
      things.push({
        x: width * x,
        y: edgeY(width * x) + 400,
        svg: `<ellipse cx="0" cy="20" rx="34" ry="9" fill="#fff" opacity="0.4"/>${icon(sign, 0, 0, 62)}`,
      });
  }
  return (
    drawn.join('') +
    things
      .sort((one, other) => one.y - other.y)
      .map(({ x, y, svg }) => moved(x, y, svg))
      .join('')
  );
}

const dusk = (width: number, height: number): string => {
  const sky = vertical('#ff9ad8/0.16', '#5a3fb0/0.1', '#2a1f80/0.2');
  return `${sky.def}<rect width="${width}" height="${height}" fill="${sky.fill}"/>`;
};

export const groundRecipes: Recipe[] = [
  {
    pattern: /^scene\/maps\/region_map_bgg(\d)\.jpg$/,
    // Uses the same factor as the scale in `region`, so the drawing fills the picture exactly: a
    // map of 2000 by 1200 becomes 3000 by 1800 pixels.
    size: ([, id]) => {
      const { width, height } = layouts[Number(id)] ?? layouts[0];
      return [width * density, height * density];
    },
    draw: region,
    rigid: true,
  },
];
