/*
 * Draws the pictures of guild life: policies, lessons, investments, stamps, titles and red
 * packets. The recipes near the end match a path and call a draw function, which uses the captured
 * number or word to find its row in a table and returns SVG markup. Numbers in names start at 1
 * and the rows at 0, hence the repeated subtraction. The tables also supply the names in
 * lifePictures, so tables, patterns and names have to change together. An investment has three
 * pictures, which share one row through investmentOf.
 */
import { heading } from '../interface';
import type { Canvas, Recipe } from '../recipe';
import { icon, radial, round, shade, star, text, vertical } from '../svg';

// What a guild publishes, teaches and shares.

const sparkle = (x: number, y: number, size: number, color = '#fff') =>
  `<path d="${star(x, y, size, 0.3, 4)}" fill="${color}"/>`;

/** Sign and colour of the seal under each policy. */
const policies = [
  ['chart-increasing', '#f07a1e'],
  ['label', '#2f9e6a'],
  ['spiral-calendar', '#2f76e0'],
  ['microphone', '#d03a8a'],
  ['red-envelope', '#d8402c'],
] as const;

/** A decree on parchment, with ribbon and seal. */
function policy({ match }: Canvas): string {
  const [sign, color] = policies[Number(match[1]) - 1];
  const paper = vertical('#fffaf0', '#ffe9bf', '#f4cd8c');
  const roll = vertical('#ffe3ae', '#dca455', '#b87a32');
  const edge = 'stroke="#5a3414" stroke-width="2.500" stroke-linejoin="round"';
  // The roll comes after the paper and hides its upper edge at y 18. In the same way the star of
  // the seal covers the place where its ribbon begins.
  return [
    paper.def,
    roll.def,
    `<path d="M16 18H104V100Q60 110 16 100Z" fill="${paper.fill}" ${edge}/>`,
    '<path d="M28 88H66M28 78H54" stroke="#c99a5a" stroke-width="3" stroke-linecap="round" opacity="0.6"/>',
    `<rect x="8" y="8" width="104" height="17" rx="8.500" fill="${roll.fill}" ${edge}/>`,
    `<path d="M18 12.500H96" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity="0.6"/>`,
    icon(sign, 60, 53, 50),
    `<path d="M80 92L74 116L85 109L96 116L92 92Z" fill="${shade(color, -0.25)}" ${edge}/>`,
    `<path d="${star(86, 88, 17, 0.86, 12)}" fill="${color}" ${edge}/>`,
    `<path d="${star(86, 88, 8)}" fill="#fff3b0"/>`,
  ].join('');
}

/** Sign and colours of each lesson. */
const skills = [
  ['studio-microphone', '#ffb0c8', '#e0407c'],
  ['ballet-shoes', '#d4b4ff', '#7a48d8'],
  ['memo', '#a8e4ff', '#2f76e0'],
  ['headphone', '#b0f0c8', '#239a6a'],
  ['lipstick', '#ffc8e8', '#c83a9a'],
  ['handshake', '#ffdc98', '#e08a1c'],
  ['glowing-star', '#b8b0ff', '#4a3ac0'],
] as const;

/**
 * Starts at the top corner and goes clockwise in steps of 60 degrees around 60, 60: for r = 54 the
 * first point is 60 6 and the second about 106.77 33. The shadow uses 54 and the rim of a badge
 * 52, so the shadow reaches into the badge's outline, which is 5 wide.
 */
const hexagon = (r: number) =>
  `M${[0, 1, 2, 3, 4, 5].map((i) => `${round(60 + r * Math.sin((i * Math.PI) / 3))} ${round(60 - r * Math.cos((i * Math.PI) / 3))}`).join('L')}Z`;

/** Lies over a lesson that the player has not begun. */
const shadow = () => `<path d="${hexagon(54)}" fill="#150824"/>`;

/** A lesson in a badge with six corners. */
function skill({ match }: Canvas): string {
  const [sign, light, dark] = skills[Number(match[1]) - 1];
  const rim = vertical('#fff6cc', '#ffc94a', '#c87c1c');
  const field = radial(light, dark);
  return [
    rim.def,
    field.def,
    `<path d="${hexagon(52)}" fill="${rim.fill}" stroke="#5a3414" stroke-width="5" stroke-linejoin="round"/>`,
    `<path d="${hexagon(43)}" fill="${field.fill}" stroke="#fff" stroke-opacity="0.5" stroke-width="3" stroke-linejoin="round"/>`,
    icon(sign, 60, 60, 58),
    sparkle(92, 34, 8),
    sparkle(30, 84, 6),
  ].join('');
}

/** The colours, the name and the things of each investment. */
const investments = [
  { colors: ['#fff2d0', '#ffd890', '#f7b860'], name: '普通投资', things: ['coin', 'coin', 'money-bag'] },
  {
    colors: ['#e6f2ff', '#b4d8ff', '#80b4f4'],
    name: '高级投资',
    things: ['gem-stone', 'gem-stone', 'briefcase'],
  },
  { colors: ['#ffe6f4', '#ffb4dc', '#e088d8'], name: '豪华投资', things: ['gem-stone', 'crown', 'bank'] },
] as const;

/**
 * Works for all three kinds of path, since the number is the first group in each: tu_tz2_1.png
 * gives index 1, the second row.
 */
const investmentOf = ({ match }: Canvas) => investments[Number(match[1]) - 1];

/** What is put in. */
function stake(canvas: Canvas): string {
  const { things, colors } = investmentOf(canvas);
  // The order in things matters: two small items, then the main one. The main one is painted
  // first, so that the small ones lie in front of its lower corners.
  const [left, right, main] = things;
  const glow = radial(`${colors[0]}/0.95`, `${colors[0]}/0`);
  return [
    glow.def,
    `<circle cx="90" cy="80" r="78" fill="${glow.fill}"/>`,
    icon(main, 92, 70, 112),
    icon(left, 40, 116, 56),
    icon(right, 144, 116, 52),
    sparkle(34, 40, 12),
    sparkle(150, 28, 9),
  ].join('');
}

/** The card behind it, with rays from the left. */
function card(canvas: Canvas): string {
  const { width: w, height: h } = canvas;
  const { colors } = investmentOf(canvas);
  const face = vertical(...colors);
  // An id counts for the whole document in which the markup stands, so the number keeps the clip
  // paths of the three cards apart.
  const id = `cut${canvas.match[1]}`;
  const rays = Array.from({ length: 12 }, (_, i) => {
    // Twelve rays, one every 30 degrees and each 15 degrees wide: i = 1 runs from 30 to 45
    // degrees. They are as long as the card is wide, 680, while its far corners are about 594 from
    // the centre at 100, 130. So the rays reach past every edge and the clip path trims them.
    const [from, to] = [i / 6, (i + 0.5) / 6].map((part) => part * Math.PI);
    const at = (angle: number) => `${round(100 + w * Math.cos(angle))} ${round(h / 2 + w * Math.sin(angle))}`;
    return `M100 ${h / 2}L${at(from)}L${at(to)}Z`;
  }).join('');
  // The dark plate ends at h - 3 and the clipped face at h - 7, so 4 units of the plate show below
  // as the thickness of the card. The white frame is inset by 4.5 and 3 wide, which puts its outer
  // side exactly on the edge of the face at 3.
  return `${face.def}<clipPath id="${id}"><rect x="3" y="3" width="${w - 6}" height="${h - 10}" rx="24"/></clipPath><rect x="3" y="8" width="${w - 6}" height="${h - 11}" rx="24" fill="${shade(colors[2], -0.45)}"/><g clip-path="url(#${id})"><rect width="${w}" height="${h}" fill="${face.fill}"/><path d="${rays}" fill="#fff" opacity="0.28"/></g><rect x="4.500" y="4.500" width="${w - 9}" height="${h - 13}" rx="22.500" fill="none" stroke="#fff" stroke-width="3" opacity="0.85"/>`;
}

/**
 * The keys are the words that the tu_ pattern captures, so a new stamp needs its key in that
 * pattern too.
 */
const stamps: Readonly<Record<string, readonly [words: string, color: string]>> = {
  ymj: ['已满级', '#e0652a'],
  yfb: ['已发布', '#2f9e5a'],
  ylq: ['已领取', '#8a6cc0'],
};

/** Words as if stamped on paper. */
function stamp({ match, width: w, height: h }: Canvas): string {
  const [words, color] = stamps[match[1]];
  // The smaller limit wins, by height or by width per character. On 150 by 88 with three
  // characters these are 38.72 and 38, so the width decides; a fourth character would shrink the
  // words to 28.5.
  const size = Math.min(h * 0.44, (w * 0.76) / words.length);
  return `<g transform="rotate(-8 ${w / 2} ${h / 2})"><rect x="9" y="${round(h * 0.18)}" width="${w - 18}" height="${round(h * 0.64)}" rx="12" fill="#fffaf0" fill-opacity="0.75" stroke="${color}" stroke-width="4"/><rect x="15" y="${round(h * 0.18 + 6)}" width="${w - 30}" height="${round(h * 0.64 - 12)}" rx="7" fill="none" stroke="${color}" stroke-width="1.500"/>${text(words, w / 2, h / 2, { size, fill: color })}</g>`;
}

const RED = ['#ff7a5c', '#e83a34', '#b81c2c'] as const;
const GOLD = '#ffd976';

const blossoms = (spots: readonly (readonly [x: number, y: number, size: number])[]) =>
  spots
    .map(([x, y, size]) => `<path d="${star(x, y, size, 0.62, 5)}" fill="${GOLD}" opacity="0.28"/>`)
    .join('');

/** A red packet: its flap is down, or stands open over the paper with the shares. */
function packet({ match, width: w, height: h }: Canvas): string {
  const isOpen = match[1] === '2';
  const face = vertical(...RED);
  const flap = vertical('#ff9a74', '#f0503e');
  const edge = 'stroke="#7a1020" stroke-width="4" stroke-linejoin="round"';
  // The open packet starts lower to leave room for the raised flap. The body's height is reckoned
  // from top, so both forms end at h - 6.
  const top = isOpen ? 90 : 4;
  // The open flap has its foot 26 below the upper edge of the body and peaks at about y 21. The
  // closed one hangs down to 45% of the height, 378 of 840, halfway between its sides at 0.34 and
  // its control point at 0.56.
  const fold = isOpen
    ? `<path d="M14 ${top + 26}Q${w / 2} -74 ${w - 14} ${top + 26}Z" fill="${flap.fill}" ${edge}/>`
    : `<path d="M4 30Q4 4 30 4H${w - 30}Q${w - 4} 4 ${w - 4} 30V${h * 0.34}Q${w / 2} ${h * 0.56} 4 ${h * 0.34}Z" fill="${flap.fill}" ${edge}/><path d="M12 ${h * 0.33}Q${w / 2} ${h * 0.535} ${w - 12} ${h * 0.33}" fill="none" stroke="${GOLD}" stroke-width="5"/>`;
  // The flap has two places in the order: when open it goes before the body, which hides its foot,
  // and when closed it goes after the body and lies over it.
  return [
    face.def,
    flap.def,
    isOpen ? fold : '',
    `<rect x="4" y="${top}" width="${w - 8}" height="${h - top - 6}" rx="28" fill="${face.fill}" ${edge}/>`,
    blossoms([
      [70, h - 90, 44],
      [w - 70, h - 150, 58],
      [w - 130, h - 50, 30],
      [60, h - 210, 26],
    ]),
    isOpen ? '' : fold,
    `<rect x="14" y="${top + 10}" width="${w - 28}" height="${h - top - 26}" rx="20" fill="none" stroke="${GOLD}" stroke-width="3" opacity="0.65"/>`,
  ].join('');
}

/** The coin that opens a packet. */
function coin({ width: w }: Canvas): string {
  // Everything follows from the width, so the canvas has to be square. At 170 the shadow ends at
  // 88 + 80 = 168, just inside.
  const r = w / 2;
  const rim = vertical('#fff3b4', '#ffbe38', '#c47a14');
  const face = vertical('#ffe9a0', '#ffc74e');
  return `${rim.def}${face.def}<circle cx="${r}" cy="${r + 3}" r="${r - 5}" fill="#7a1020" opacity="0.5"/><circle cx="${r}" cy="${r}" r="${r - 5}" fill="${rim.fill}" stroke="#7a3a0a" stroke-width="4"/><circle cx="${r}" cy="${r}" r="${r - 19}" fill="${face.fill}" stroke="#c47a14" stroke-width="3"/>${text('开', r, r - 2, { size: w * 0.44, fill: '#b4301c', stroke: '#fff6d0', strokeWidth: 4 })}`;
}

const titles: Readonly<Record<string, string>> = { jtjs: '商会建设', jtzc: '商会政策' };
const folder = 'ui\\/jituan\\/';
/**
 * The name is regular expression source, so groups and ranges in it work. The anchor at the end
 * keeps tu_tz([1-3]) from taking tu_tz1_1.png, which has its own recipe, and so the order of these
 * recipes does not decide between them.
 */
const of = (name: string) => new RegExp(`^${folder}${name}\\.png$`);

export const lifeRecipes: Recipe[] = [
  { pattern: of('tu_zc([1-5])'), size: [120, 120], draw: policy, scaled: true },
  { pattern: of('tu_jn([1-7])'), size: [120, 120], draw: skill, scaled: true },
  { pattern: of('tu_jn0'), size: [120, 120], draw: shadow, scaled: true },
  { pattern: of('tu_tz([1-3])'), size: [180, 160], draw: stake, scaled: true },
  { pattern: of('tu_tz([1-3])_1'), size: [680, 260], draw: card },
  {
    pattern: of('tu_tz([1-3])_2'),
    size: [220, 60],
    // The title is looked up when the picture is drawn, from the same row that colours the card.
    draw: (canvas) => heading(investmentOf(canvas).name, true, canvas),
  },
  { pattern: of('tu_(ymj|yfb|ylq)'), size: [150, 88], draw: stamp },
  { pattern: of('bt_(jtjs|jtzc)'), size: [300, 84], draw: (c) => heading(titles[c.match[1]], true, c) },
  { pattern: of('packet_([12])'), size: [612, 840], draw: packet },
  { pattern: of('packet_coin'), size: [170, 170], draw: coin },
];

/** What the game puts together from numbers. */
export const lifePictures = [
  ...policies.map((_, i) => `ui/jituan/tu_zc${i + 1}.png`),
  ...skills.map((_, i) => `ui/jituan/tu_jn${i + 1}.png`),
  ...investments.flatMap((_, i) => ['', '_1', '_2'].map((part) => `ui/jituan/tu_tz${i + 1}${part}.png`)),
  ...Object.keys(titles).map((name) => `ui/jituan/bt_${name}.png`),
  ...Object.keys(stamps).map((name) => `ui/jituan/tu_${name}.png`),
];
