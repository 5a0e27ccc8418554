/*
 * Draws the signs that lie over the map: bubbles, boards, status icons and short effects. Recipes
 * read a name or a frame number from the path and work out the picture from it. Bubbles share one
 * shape, and those at the tree are moved within a larger picture. The list at the end takes its
 * names from `tips` and from fixed frame counts, so it has to change along with the patterns.
 */
import { density, treeAside } from '../../map/layout';
import { glow } from '../backdrops';
import type { Canvas, Recipe } from '../recipe';
import { icon, round, star, text, vertical } from '../svg';
import { planePictures } from './plane';
import { tree } from './plants';

/** Icons that float over buildings when something can be done there. */
const tips: Record<string, string> = {
  bx2: 'red-exclamation-mark',
  bx3: 'studio-microphone',
  bx4: 'wrapped-gift',
  bx5: 'hammer-and-wrench',
  bx6: 'up-arrow',
  bx7: 'control-knobs',
  bx8: 'optical-disk',
  bx9: 'globe-showing-asia-australia',
  bx10: 'handshake',
  bx11: 'coin',
  bx12: 'luggage',
  bx13: 'party-popper',
  djbz: 'seedling',
  djcz: 'red-apple',
  djjs: 'droplet',
  djlq: 'wrapped-gift',
  djpq: 'airplane-departure',
};

/** A white bubble whose tip points down. */
function bubble(sign: string, { width, height }: Pick<Canvas, 'width' | 'height'>): string {
  const w = Math.min(width, height * 0.9);
  const face = vertical('#ffffff', '#ffeccb');
  // At 132 by 152 the radius is 58.08 and the centre lies at 64.68, so the ball ends near 123 and
  // the tip reaches 150.
  const [x, r] = [width / 2, w * 0.44];
  const y = r + w * 0.05;
  // The order matters: tip, ball, then a cream line that covers the outline between them, so that
  // both read as one shape, and the icon on top.
  return `${face.def}<path d="M${round(x - r * 0.42)} ${round(y + r * 0.84)}L${x} ${height - 2}L${round(x + r * 0.42)} ${round(y + r * 0.84)}Z" fill="#ffeccb" stroke="#e08a2e" stroke-width="4" stroke-linejoin="round"/><circle cx="${x}" cy="${y}" r="${round(r)}" fill="${face.fill}" stroke="#e08a2e" stroke-width="4"/><path d="M${round(x - r * 0.36)} ${round(y + r * 0.82)}H${round(x + r * 0.36)}" stroke="#ffeccb" stroke-width="7"/>${icon(sign, x, y, r * 1.3)}`;
}

/**
 * Rises from 0 to 1 at half of `count` and falls back to 0 at its end: 3 of 9 gives 0.87.
 */
const pulse = (frame: string, count: number) => Math.sin((Number(frame) / count) * Math.PI);

const bubbleSize = [132, 152] as const;
/**
 * Signs hang around the middle that the map tells. Those of the tree are drawn so far from there, which takes twice that
 * room: at the tree, and the drop, which hangs lower, above it like the others.
 */
const aside = 2 * density * treeAside;
const lift = 2 * density * (160 - treeAside);

function asideBubble(name: string, y: number): string {
  const [width, height] = bubbleSize;
  return `<g transform="translate(${aside} ${y})">${bubble(tips[name], { width, height })}</g>`;
}

/**
 * The first three patterns overlap: `build_djjs.png` fits all of them. The narrow ones stand first
 * for a lookup that takes the first match.
 */
export const signRecipes: Recipe[] = [
  {
    pattern: /^maps\/part\/build_(djjs)\.png$/,
    size: [bubbleSize[0] + aside, bubbleSize[1] + lift],
    // Left at the top of a picture that is `lift` higher, the bubble sits half of `lift` above the
    // middle.
    draw: ({ match: [, name] }) => asideBubble(name, 0),
  },
  {
    pattern: /^maps\/part\/build_(dj\w\w)\.png$/,
    size: [bubbleSize[0] + aside, bubbleSize[1] + aside],
    // Moved by the whole of `aside` both ways, the bubble sits half of it to the right of the
    // middle and below.
    draw: ({ match: [, name] }) => asideBubble(name, aside),
  },
  {
    pattern: /^maps\/part\/(?:build|tu)_(bx\d+|dj\w\w)\.png$/,
    size: bubbleSize,
    draw: (c) => bubble(tips[c.match[1]] ?? 'red-exclamation-mark', c),
  },
  {
    /** The board behind the time that is left for picking, which the game writes to the right. */
    pattern: /^maps\/part\/build_djcz2\.png$/,
    size: [204, 80],
    // Only the fill is translucent; the border stays solid.
    draw: ({ width, height }) =>
      `<rect x="2" y="2" width="${width - 4}" height="${height - 4}" rx="18" fill="#4a2f7a" fill-opacity="0.88" stroke="#ffe9b8" stroke-width="3"/>${icon('alarm-clock', 44, height / 2, 50)}${text('采摘时间', 137, 24, { size: 19, fill: '#ffe9b8' })}`,
  },
  {
    pattern: /^maps\/part\/build_jsz\.png$/,
    size: [142 * density, 87 * density],
    // The drawing is laid out on 142 by 87, so its scale must be the same `density` that the size
    // uses.
    draw: () =>
      `<g transform="scale(${density})"><rect x="6" y="26" width="130" height="54" rx="14" fill="#ffc53a" stroke="#8a4f06" stroke-width="4"/><path d="M22 28l-12 20M46 28L18 78M72 28L44 78M98 28L70 78M124 28L96 78M132 54l-12 24" stroke="#4a3450" stroke-width="9" opacity="0.85"/><rect x="20" y="38" width="102" height="30" rx="8" fill="#fff6dc"/>${text('建设中', 71, 53, { size: 23, fill: '#7a3f08' })}${icon('construction', 71, 16, 32)}</g>`,
  },
  {
    /** As near to the tree's place as a picture of this size reaches. */
    pattern: /^maps\/part\/build_wjs\.png$/,
    size: [115 * density, 145 * density],
    // The foot at 119 and the scale of 1.15 put the top of the crown near 37 and that of the trunk
    // near 89, so the lock at 74 lies on the leaves.
    draw: () =>
      `<g transform="scale(${density})">${tree(80, 119, 'round', '#6fa894', 1.15)}${icon('locked', 80, 74, 40)}</g>`,
  },
  {
    pattern: /^maps\/part\/Floor_Function_on\.png$/,
    size: [60, 48],
    draw: ({ width, height }) =>
      `<rect x="2" y="2" width="${width - 4}" height="${height - 4}" rx="16" fill="#fffdf6" stroke="#6a4a8a" stroke-width="3"/>`,
    rigid: true,
  },
  {
    pattern: /^maps\/part\/Floor_Function_on_1\.png$/,
    size: [24, 18],
    // The line is open at the top, so no border closes the arrow where it meets a box above.
    draw: () =>
      '<path d="M2 0L12 16L22 0Z" fill="#fffdf6"/><path d="M2 0L12 16L22 0" fill="none" stroke="#6a4a8a" stroke-width="3" stroke-linejoin="round"/>',
    rigid: true,
  },
  {
    pattern: /^maps\/part\/status_icon_(\w+?)_(\d)\.png$/,
    size: [80, 80],
    // Odd frames sit 3 lower and are larger, 68.8 against 62.4. A kind without an entry, such as
    // 160, shows a light bulb.
    draw: ({ match: [, kind, frame], width, height }) =>
      icon(
        { fire: 'fire', sleep: 'zzz', 170: 'wrapped-gift' }[kind] ?? 'light-bulb',
        width / 2,
        height / 2 + (Number(frame) % 2) * 3,
        width * (0.78 + 0.08 * (Number(frame) % 2)),
      ),
  },
  {
    /** Light that runs over a thing when it is set up. */
    pattern: /^maps\/part\/anim_star\/build_xx(\d+)\.png$/,
    size: [140, 140],
    draw: ({ match, width }) => {
      // Frame 9 brings this to about 0; the 0.5 added below keeps the stars from shrinking to
      // nothing.
      const now = pulse(match[1], 9);
      return (
        glow(width / 2, width / 2, width * 0.46 * now, '#ffe08a', 0.7) +
        [0, 1, 2, 3, 4]
          .map(
            (i) =>
              `<path d="${star(width * (0.2 + ((i * 37) % 60) / 100), width * (0.2 + ((i * 53) % 60) / 100), width * 0.11 * now + 0.5, 0.22, 4)}" fill="#fff"/>`,
          )
          .join('')
      );
    },
  },
  {
    /** Dust and tools while a building opens. */
    pattern: /^maps\/part\/anim_build\/build_js(\d+)\.png$/,
    size: [320, 260],
    draw: ({ match, width, height, random }) => {
      // Runs from 1/12 to 1. Its root drives the dust: at frame 3, t is 0.25 and the puffs are
      // already half of the way out.
      const t = Number(match[1]) / 12;
      // Steps of 2.4 radians, close to the golden angle, keep the puffs from forming rows. Their
      // radius falls to about 0 at t = 1, so the dust is gone in the last frame.
      const puffs = Array.from(
        { length: 16 },
        (_, i) =>
          `<circle cx="${round(width * (0.5 + 0.42 * Math.cos(i * 2.4) * Math.sqrt(t)))}" cy="${round(height * (0.62 + 0.28 * Math.sin(i * 2.4) * Math.sqrt(t)))}" r="${round(30 * Math.sin(Math.PI * Math.min(1, t * 0.96 + 0.04)) * random.range(0.6, 1.1))}" fill="${i % 2 ? '#fff7e6' : '#e8d4b0'}" opacity="0.88"/>`,
      );
      // The hammer swings up to 40 sideways and is largest at half time; the 1 keeps its size
      // above 0 at the end. The stars grow while they fade to 0.2.
      return (
        puffs.join('') +
        icon('hammer', width / 2 + 40 * Math.sin(t * 12), height * 0.4, 84 * Math.sin(Math.PI * t) + 1) +
        `<path d="${star(width * 0.3, height * 0.3, 26 * t, 0.3, 4)}${star(width * 0.74, height * 0.26, 32 * t, 0.3, 4)}" fill="#ffe27a" opacity="${round(1 - t * 0.8)}"/>`
      );
    },
  },
];

/** Pictures over the map that its layout does not name. */
export const signPictures = [
  ...planePictures,
  ...Object.keys(tips).map((name) => `maps/part/${/^dj(?:lq|pq)/.test(name) ? 'tu' : 'build'}_${name}.png`),
  ...[
    'build_djcz2',
    'build_jsz',
    'build_wjs',
    'Floor_Function_on',
    'Floor_Function_on_1',
    'status_icon_170_1',
  ].map((name) => `maps/part/${name}.png`),
  ...['160', 'fire', 'sleep'].flatMap((kind) =>
    [1, 2, 3, 4].map((frame) => `maps/part/status_icon_${kind}_${frame}.png`),
  ),
  ...Array.from({ length: 9 }, (_, i) => `maps/part/anim_star/build_xx${i + 1}.png`),
  ...Array.from({ length: 12 }, (_, i) => `maps/part/anim_build/build_js${i + 1}.png`),
];
