/*
 * Draws what belongs to a fan club: a meeting room, a night stage, and smaller pictures such as
 * banners, cards, hearts and light sticks. The two places receive a height and a source of random
 * numbers and use a fixed width of 720. The smaller ones are reached through recipes, and where a
 * path carries a colour number, one shared palette turns it into the colour for that picture. The
 * heart and the light stick are common building blocks, so a change to either shows in places and
 * recipes alike. Later strings in a list are painted over earlier ones.
 */
import { beams, crowd, glow, sparkles } from './backdrops';
import { each, floor, type Place, plant, rect } from './placeParts';
import { Random } from './random';
import type { Canvas, Recipe } from './recipe';
import { icon, round, shade, sticker, vertical } from './svg';

/** The colours that fans wear for their artists. */
const colors = ['#ff5c9c', '#3fa4ff', '#ffb52e', '#9c62f4', '#2fc48d', '#ff7048'];
/**
 * Path numbers start at 1: number 1 gives the first colour, and 7 would wrap round to it. Zero
 * gives index -1 and no colour, so it must not occur.
 */
const colorOf = ({ match }: Canvas) => colors[(Number(match[1]) - 1) % colors.length];

/**
 * The outline runs from y -34 to 30, which is 64 units. The division by 64 in the next function
 * depends on that height.
 */
const heartShape = 'M0 30C-44 -2 -36 -34 -16 -34C-6 -34 0 -26 0 -20C0 -26 6 -34 16 -34C36 -34 44 -2 0 30Z';
/**
 * The size is the heart's height, and x and y are close to its middle. A stroke passed in the
 * extra attributes is scaled along with the shape, so it gets thinner on small hearts.
 */
const heart = (x: number, y: number, size: number, fill: string, extra = '') =>
  `<path transform="translate(${round(x)} ${round(y)}) scale(${round(size / 64)})" d="${heartShape}" fill="${fill}" ${extra}/>`;

/** A light stick, held up at its grip: a heart shines in its glass. */
const lightStick = (x: number, y: number, size: number, color: string, turn: number) => {
  const line = `stroke="${shade(color, -0.45)}" stroke-width="4" stroke-linejoin="round"`;
  // The turn is made about the given point, just above the grip, and not about the middle of the
  // stick. At size 100 the glass reaches 62 above that point and the handle 54 below it, so the
  // whole stick is somewhat taller than its size.
  return `<g transform="translate(${round(x)} ${round(y)}) rotate(${turn}) scale(${round(size / 100)})">${glow(0, -34, 42, color, 0.95)}<rect x="-7.5" y="4" width="15" height="50" rx="6" fill="#fff" ${line}/><rect x="-7.5" y="32" width="15" height="8" fill="${color}"/><circle cy="-30" r="32" fill="#fff" opacity=".45"/><circle cy="-30" r="32" fill="${shade(color, 0.6)}" fill-opacity=".55" ${line}/>${heart(0, -28, 44, color, 'stroke="#fff" stroke-width="5"')}<path d="M-22 -38Q-18 -52 -6 -55" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round"/><path d="M-15 2H15L11 14H-11Z" fill="${color}" ${line}/></g>`;
};

/** A cord across the wall with little flags. */
const bunting = (y: number, sag: number, count: number) => {
  // Follows exactly the same curve as the cord drawn below: a quadratic curve with its control
  // point at 2 * sag hangs down by sag in the middle. Change both together, or the flags leave the
  // cord.
  const at = (i: number) => {
    const part = i / count;
    return [720 * part, y + 4 * sag * part * (1 - part)] as const;
  };
  // Half a step is added so that flags sit in the middle of their sections. With 12 flags the
  // first is at x 30 and the sections are 60 wide; a flag takes 48, so more than 15 would overlap.
  const flag = (i: number) => {
    const [x, top] = at(i + 0.5);
    return `<path d="M${round(x - 24)} ${round(top - 3)}H${round(x + 24)}L${round(x)} ${round(top + 52)}Z" fill="${colors[i % colors.length]}" stroke="#fff" stroke-width="3"/>`;
  };
  return `<path d="M0 ${y}Q360 ${y + 2 * sag} 720 ${y}" fill="none" stroke="#fff6e0" stroke-width="5"/>${each(count, flag)}`;
};

/** A framed photo on the wall. */
const photo = (x: number, y: number, size: number, turn: number, thing: string, color: string) =>
  `<g transform="translate(${x} ${round(y)}) rotate(${turn})">${rect(-size / 2, -size / 2, size, size * 1.2, '#fffaf0', 8, 'stroke="#d9a878" stroke-width="3"')}${rect(-size * 0.42, -size * 0.42, size * 0.84, size * 0.84, [shade(color, 0.55), color], 5)}${icon(thing, 0, 0, size * 0.62)}${heart(0, size * 0.56, size * 0.16, color)}</g>`;

/** The room where the fans meet: photos, letters and presents, and a wall that is never quite finished. */
export const clubRoom: Place = (h, random) => {
  // Things on the floor are placed from this line and the upper photos from the top edge. The
  // height must exceed 480, or the range for the wall's hearts, 120 to ground - 60, is turned
  // round.
  const ground = h - 300;
  return [
    rect(0, 0, 720, h, ['#f78fb4', '#ffb3a8', '#ffd9b0']),
    each(9, (i) => rect(i * 80 + 16, 0, 40, ground, '#fff', 0, 'opacity=".14"')),
    each(24, () =>
      heart(
        random.range(0, 720),
        random.range(120, ground - 60),
        random.range(14, 26),
        '#fff',
        'opacity=".45"',
      ),
    ),
    glow(360, h * 0.34, 420, '#fff3d0', 0.8),
    bunting(170, 46, 12),
    photo(112, 380, 150, -7, 'microphone', '#ff8ab0'),
    photo(360, 410, 170, 3, 'glowing-star', '#ffb84a'),
    photo(604, 376, 150, 8, 'guitar', '#7ab8ff'),
    photo(80, 660, 130, 5, 'musical-notes', '#b48aff'),
    photo(640, 670, 136, -6, 'headphone', '#6ad0a8'),
    bunting(h * 0.56, 30, 14),
    rect(0, ground - 22, 720, 22, ['#fff6e4', '#f0c8a0']),
    floor(ground, h, ['#f2b47c', '#c87a58'], '#8a4838'),
    `<ellipse cx="360" cy="${ground + 150}" rx="330" ry="86" fill="#ff8fae"/><ellipse cx="360" cy="${ground + 146}" rx="290" ry="68" fill="#ffc4d4"/>`,
    plant(46, ground + 60, 1.1),
    icon('teddy-bear', 610, ground + 10, 190),
    icon('wrapped-gift', 490, ground + 66, 120),
    icon('bouquet', 170, ground + 20, 150),
    icon('love-letter', 300, ground + 110, 84),
    lightStick(560, ground + 150, 110, colors[1], 24),
    lightStick(240, ground + 176, 110, colors[0], -30),
    sparkles(random, 30, 720, ground, 10),
  ].join('');
};

/** A point on the line of a great heart, by its angle. */
const onHeart = (angle: number, x: number, y: number, size: number): [number, number] => [
  x + size * Math.sin(angle) ** 3,
  y -
    (size / 16) *
      (13 * Math.cos(angle) - 5 * Math.cos(2 * angle) - 2 * Math.cos(3 * angle) - Math.cos(4 * angle)),
];

/** A small stage at night that waits for its star. */
export const clubStage: Place = (h, random) => {
  const back = h * 0.43;
  // The outline takes 60 steps of a thirtieth of pi, one full turn, and closes after the last
  // point. The three rows of the crowd come last, each lower, larger and darker than the one
  // before, so that they look nearer.
  return [
    rect(0, 0, 720, h, ['#2a1260', '#6a2a9c', '#d0569c', '#7a2f86']),
    glow(360, back - 130, 400, '#ffb0d0', 0.85),
    `<path d="M${each(
      60,
      (i) =>
        onHeart(i * (Math.PI / 30), 360, back - 190, 220)
          .map(round)
          .join(' ') + (i < 59 ? 'L' : 'Z'),
    )}" fill="#ff86b8" fill-opacity=".3" stroke="#ffe6f2" stroke-width="16" stroke-opacity=".35"/>`,
    each(26, (i) => {
      // The 26 bulbs use the same centre and size as the outline, so they sit on it. Bulb 13 is
      // the tip, 43.75 below the back edge of the stage, where the floor painted afterwards covers
      // it.
      const [x, y] = onHeart(i * (Math.PI / 13), 360, back - 190, 220);
      return `${glow(x, y, 26, '#ffe9a0', 0.9)}<circle cx="${round(x)}" cy="${round(y)}" r="7" fill="#fffbe0"/>`;
    }),
    ...[70, 250, 470, 650].map((x, i) => beams(x, 40, back * 1.1, [colors[i], '#fff'], 3, 0.7)),
    rect(0, back, 720, h - back, ['#e084c8', '#7a3aa8', '#3c1a70']),
    `<ellipse cx="360" cy="${round(back + 62)}" rx="236" ry="46" fill="#5a2a8c"/><ellipse cx="360" cy="${round(back + 48)}" rx="236" ry="46" fill="#ffd6ec"/><ellipse cx="360" cy="${round(back + 48)}" rx="186" ry="32" fill="#fff"/>`,
    sparkles(random, 44, 720, back, 11),
    crowd(random, 720, h * 0.6, 46, '#4a2380'),
    crowd(random, 720, h * 0.68, 56, '#35186a'),
    crowd(random, 720, h * 0.77, 66, '#281050'),
  ].join('');
};

/** Fans from behind, with their sticks in one colour. */
function seaOfLights(canvas: Canvas): string {
  const { width, height } = canvas;
  const color = colorOf(canvas);
  // The seed is fixed and does not use the number in the path, so the crowd does not depend on the
  // colour chosen.
  const random = new Random('fans');
  const lights = [color, shade(color, 0.3), shade(color, 0.6)];
  // The big sticks stand between the second and third rows, so the nearer fans cover their grips.
  // Their turns come from the index and stay between -22 and 21 degrees: the first four are -22,
  // 15, 8 and 1.
  return [
    glow(width / 2, height / 2, height / 2, color, 0.6),
    crowd(random, width, 96, 30, '#6a3a9c', lights),
    crowd(random, width, 150, 42, '#4a2380', lights),
    each(8, (i) => lightStick(28 + i * 95, 104 + (i % 2) * 26, 84, color, ((i * 37) % 44) - 22)),
    crowd(random, width, 228, 54, '#331566', lights),
    crowd(random, width, 310, 62, '#281050', lights),
  ].join('');
}

/** Cloth with a wavy hem and hearts at both ends, for a name in its middle. */
function banner(canvas: Canvas): string {
  const { width, height } = canvas;
  const color = colorOf(canvas);
  const cloth = vertical(shade(color, 0.25), color, shade(color, -0.22));
  const [top, hem] = [14, height - 16];
  // Fits a whole number of waves to the cloth: a width of 680 gives 8 waves of 80 each. Below a
  // width of 45 the count would be 0 and the step infinite.
  const waves = Math.round(width / 90);
  const step = (width - 40) / waves;
  // Runs from right to left, because the outline has just come down the right side. The last wave
  // ends at x 20, where the closing line goes straight up to the start.
  const lower = each(
    waves,
    (i) =>
      `Q${round(width - 20 - step * (i + 0.5))} ${hem + (i % 2 ? -13 : 13)} ${round(width - 20 - step * (i + 1))} ${hem}`,
  );
  const pole = (x: number) =>
    `${rect(x - 7, 2, 14, height - 4, ['#fff3c8', '#e0a040'], 7, 'stroke="#8a4f16" stroke-width="2.5"')}<circle cx="${x}" cy="9" r="9" fill="#ffe27a" stroke="#8a4f16" stroke-width="2.5"/>`;
  // The poles come last to cover the side edges of the cloth, which lie at x 20 and width - 20.
  return [
    cloth.def,
    `<path d="M20 ${top}H${width - 20}V${hem}${lower}Z" fill="${cloth.fill}" stroke="${shade(color, -0.5)}" stroke-width="4" stroke-linejoin="round"/>`,
    `<path d="M26 ${top + 10}H${width - 26}M26 ${hem - 16}H${width - 26}" stroke="#fff" stroke-width="3" stroke-dasharray="12 9" opacity=".7"/>`,
    heart(58, height / 2, 38, '#fff'),
    heart(width - 58, height / 2, 38, '#fff'),
    pole(18),
    pole(width - 18),
  ].join('');
}

/** A card whose left end has the colour of the fans. */
function memberCard(canvas: Canvas): string {
  const { width, height } = canvas;
  const color = colorOf(canvas);
  const face = vertical(shade(color, 0.35), color);
  const paper = vertical('#fffdf7', '#fff1dc');
  const edge = 176;
  // The darker card underneath ends 6 units lower than the face, and that strip looks like its
  // thickness. The clip keeps the coloured end and the big heart inside the rounded corners, while
  // the border is drawn after the clipped group so that its outer half is not cut off.
  return [
    paper.def,
    face.def,
    `<clipPath id="card"><rect x="3" y="3" width="${width - 6}" height="${height - 12}" rx="24"/></clipPath>`,
    `<rect x="3" y="8" width="${width - 6}" height="${height - 11}" rx="24" fill="${shade(color, -0.35)}"/>`,
    `<g clip-path="url(#card)"><rect width="${width}" height="${height}" fill="${paper.fill}"/><path d="M0 0H${edge}Q${edge + 34} ${height * 0.3} ${edge} ${height * 0.55}T${edge + 8} ${height}H0Z" fill="${face.fill}"/>`,
    each(4, (i) =>
      heart(24 + ((i * 61) % 150), 24 + ((i * 47) % 120), 22 + 6 * (i % 3), '#fff', 'opacity=".35"'),
    ),
    heart(width - 52, height - 42, 130, shade(color, 0.7), 'opacity=".5" '),
    '</g>',
    `<rect x="3" y="3" width="${width - 6}" height="${height - 12}" rx="24" fill="none" stroke="${shade(color, 0.1)}" stroke-width="4"/>`,
  ].join('');
}

/** The stamp below the papers of a new club. */
function seal({ width, height }: Canvas): string {
  // The radius leaves 8 units at the sides for the thick ring: at width 200 it is 92, and half the
  // line of 9 brings it to 96.5.
  const [x, y, r] = [width / 2, height / 2, width / 2 - 8];
  const ring = (radius: number, line: number) =>
    `<circle cx="${x}" cy="${y}" r="${round(radius)}" fill="none" stroke="#e8304c" stroke-width="${line}"/>`;
  return `<g transform="rotate(-14 ${x} ${y})"><circle cx="${x}" cy="${y}" r="${r}" fill="#fff4f4" opacity=".9"/>${ring(r, 9)}${ring(r * 0.82, 3)}${heart(x, y - r * 0.34, r * 0.62, '#e8304c')}<text x="${x}" y="${y + r * 0.42}" font-size="${round(r * 0.46)}" text-anchor="middle" fill="#e8304c">成 立</text></g>`;
}

const grounds = ['#7ad0a0', '#7ab8ff', '#b48aff', '#ffb84a', '#ff7f7f'];

export const fanClubRecipes: Recipe[] = [
  { pattern: /^ui\/houyuanhui\/tu_hai(\d)\.png$/, size: [720, 380], draw: seaOfLights },
  { pattern: /^ui\/houyuanhui\/tu_hengfu(\d)\.png$/, size: [680, 124], draw: banner, rigid: true },
  { pattern: /^ui\/houyuanhui\/tu_huiyuan(\d)\.png$/, size: [684, 176], draw: memberCard, rigid: true },
  { pattern: /^ui\/houyuanhui\/tu_yinzhang\.png$/, size: [200, 200], draw: seal },
  {
    pattern: /^ui\/houyuanhui\/tu_xin(\d)\.png$/,
    size: [56, 56],
    // The shape reaches further above its origin than below it, so it is moved down by 2. At 56
    // wide the scale is 0.7 and the stroke of 5 becomes 3.5.
    draw: (canvas) =>
      heart(
        canvas.width / 2,
        canvas.height / 2 + 2,
        canvas.width * 0.8,
        colorOf(canvas),
        'stroke="#fff" stroke-width="5" stroke-linejoin="round"',
      ),
  },
  {
    pattern: /^ui\/houyuanhui\/tu_yingyuanbang(\d)\.png$/,
    size: [90, 150],
    // At 90 by 150 the size is 105 and the grip point is at y 90, so the stick reaches from about
    // 25 to 147 and fits in the box.
    draw: (canvas) =>
      lightStick(canvas.width / 2, canvas.height * 0.6, canvas.height * 0.7, colorOf(canvas), 0),
  },
  {
    // Where a club travels to.
    pattern: /^ui\/gongguan\/xc_([a-z-]+)\.png$/,
    size: [120, 120],
    // The part of the file name after "xc_" is itself the icon's name, so xc_castle.png asks for
    // "castle"; a new destination needs no entry here. The ground colour comes from the canvas's
    // random source and not from the name directly.
    draw: ({ match, width, height, random }) => {
      const ground = random.pick(grounds);
      const side = Math.min(width, height);
      return `${rect(4, 4, width - 8, height - 8, [shade(ground, 0.55), ground], 18)}${glow(width / 2, height * 0.45, side * 0.5, '#fff', 0.75)}${sticker(icon(match[1], width / 2, height / 2, side * 0.66), '#fff', side * 0.66)}`;
    },
  },
];

/** Pictures that the game chooses by the colour of an artist. */
export const fanClubPictures = ['tu_hai', 'tu_hengfu', 'tu_huiyuan', 'tu_xin', 'tu_yingyuanbang'].flatMap(
  (name) => colors.map((_, i) => `ui/houyuanhui/${name}${i + 1}.png`),
);
