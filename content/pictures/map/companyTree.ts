import { density } from '../../map/layout';
import { Random } from '../random';
import type { Recipe } from '../recipe';
import { icon, round, vertical } from '../svg';
import { flowers, tree } from './plants';
import { tone } from './solid';

/** The better the seed, the finer the leaves and the fruit. */
const kinds = [
  { leaf: '#74c75e', fruit: 'red-apple' },
  { leaf: '#4fb89a', fruit: 'tangerine' },
  { leaf: '#ff9fc4', fruit: 'peach' },
] as const;

/** The tree of the company, its foot at (0, 0): a seed, a sprout, a small tree, a large one, and one with fruit. */
export function companyTree(quality: number, stage: number): string {
  const { leaf, fruit } = kinds[(quality - 1) % kinds.length];
  if (stage <= 1)
    return `<ellipse cy="-2" rx="20" ry="9" fill="#8a5a34"/><ellipse cx="-2" cy="-5" rx="14" ry="5" fill="#a87044"/><path d="M0 -6v-9" stroke="#5fb04a" stroke-width="3" stroke-linecap="round"/>`;
  if (stage === 2)
    return `<ellipse cy="-1" rx="18" ry="8" fill="#8a5a34"/>${[-38, 34].map((turn) => `<path d="M0 0C-9 -10 -8 -24 0 -30C8 -24 9 -10 0 0Z" transform="translate(0 -22) rotate(${turn})" fill="${leaf}" stroke="${tone(leaf, -0.5)}" stroke-width="1.6"/>`).join('')}<path d="M0 0V-24" stroke="#5fa04a" stroke-width="4" stroke-linecap="round"/>`;
  const size = stage === 3 ? 1.25 : 2.1;
  const places = [
    [-26, -66],
    [20, -78],
    [2, -112],
    [34, -56],
    [-10, -88],
    [-38, -48],
    [26, -112],
  ];
  return (
    flowers(0, 4, 40, 9, ['#ffffff', '#ffd34f', '#ff9fc4'], new Random(`tree ${quality}`)) +
    tree(0, 0, 'round', leaf, size) +
    (stage > 4 ? places.map(([x, y]) => icon(fruit, round(x), y, 19)).join('') : '')
  );
}

export const treeRecipes: Recipe[] = [
  {
    /** The same tree on its own page. */
    pattern: /^ui\/qiyezhisen\/sz(\d)_(\d)\.png$/,
    size: [480, 600],
    draw: ({ match: [, quality, stage] }) =>
      `<g transform="translate(240 500) scale(${Number(stage) > 2 ? 3.1 : 4})">${companyTree(Number(quality), Number(stage))}</g>`,
    scaled: true,
  },
  {
    /** The hill that it stands on there. */
    pattern: /^ui\/qiyezhisen\/tu_tudi\.png$/,
    size: [720, 220],
    draw: () => {
      // It fades into the lawn before it.
      const grass = vertical('#b6ee8a', '#8fdc78', '#8fdc78/0');
      return `${grass.def}<path d="M0 220C150 60 230 8 360 8S570 60 720 220Z" fill="${grass.fill}"/><path d="M168 84C236 34 296 20 360 20" fill="none" stroke="#d8f8b0" stroke-width="6" stroke-linecap="round" opacity=".6"/>`;
    },
    scaled: true,
  },
  {
    pattern: /^maps\/map_item\/sz(\d)_(\d)\.png$/,
    size: [288 * density, 260 * density],
    draw: ({ match: [, quality, stage] }) =>
      `<g transform="scale(${density}) translate(144 192)">${companyTree(Number(quality), Number(stage))}</g>`,
    rigid: true,
  },
];
