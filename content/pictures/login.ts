/*
 * Draws the night concert behind the login and loading pages, and the lettered logo that goes with
 * it. Both use fixed coordinates, 720 by 1560 for the scene and 520 by 240 for the logo, and their
 * recipes are marked as scaled. Small helpers return pieces of markup for the wheel, the signs and
 * the confetti, and concertNight stacks them from the sky to the crowd. Its random pieces share
 * one source, so the order of the calls also decides which values each piece gets.
 */
import { beams, crowd, glow, skyline, sparkles } from './backdrops';
import type { Random } from './random';
import type { Canvas, Recipe } from './recipe';
import { drawStage, performer } from './stage';
import { icon, round, star, text, vertical } from './svg';

function ferrisWheel(x: number, y: number, r: number): string {
  // Twelve cabins, 30 degrees apart, starting on the right and going clockwise because y grows
  // downward. Twelve divides evenly by the three colours, so no two neighbours match, even where
  // the circle closes.
  const cabins = Array.from({ length: 12 }, (_, i) => {
    const angle = (i / 12) * Math.PI * 2;
    const [cx, cy] = [x + Math.cos(angle) * r, y + Math.sin(angle) * r];
    const color = ['#ff7ac8', '#7ae0ff', '#ffd86a'][i % 3];
    return `<path d="M${x} ${y}L${round(cx)} ${round(cy)}" stroke="#d9b8ff" stroke-width="2.5" opacity="0.75"/>${glow(cx, cy, 17, color, 0.8)}<circle cx="${round(cx)}" cy="${round(cy)}" r="8" fill="${color}"/>`;
  });
  // The spokes come with the cabins, so the hub has to be drawn after them to cover the point
  // where they meet. The legs end 1.4 radii below the hub, clear of the wheel.
  return `<path d="M${x} ${y}L${x - r * 0.5} ${y + r * 1.4}M${x} ${y}L${x + r * 0.5} ${y + r * 1.4}" stroke="#6b46c0" stroke-width="9"/><circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="#f0d8ff" stroke-width="4"/><circle cx="${x}" cy="${y}" r="${r * 0.86}" fill="none" stroke="#a97ae8" stroke-width="2"/>${cabins.join('')}<circle cx="${x}" cy="${y}" r="11" fill="#ffe08a"/>`;
}

/**
 * The inner markup is placed as it is, not moved into the sign, so the caller has to give it
 * coordinates of the whole scene. For the sign at 520, 640 with 130 by 66 the middle is 585, 673,
 * where "LIVE" is set.
 */
function neonSign(x: number, y: number, w: number, h: number, color: string, inner: string): string {
  return `${glow(x + w / 2, y + h / 2, Math.max(w, h) * 0.95, color, 0.55)}<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="10" fill="#1d0f45" stroke="${color}" stroke-width="4"/><rect x="${x + 6}" y="${y + 6}" width="${w - 12}" height="${h - 12}" rx="6" fill="none" stroke="#fff" stroke-opacity="0.6" stroke-width="1.5"/>${inner}`;
}

function confetti(random: Random, count: number, width: number, top: number, bottom: number): string {
  return Array.from({ length: count }, () => {
    const [x, y] = [random.range(0, width), random.range(top, bottom)];
    const color = random.pick(['#ff7ac8', '#7ae0ff', '#ffd86a', '#a8ff9a', '#ffffff']);
    // Each piece turns about its own corner. Using the same rounded x and y for the rectangle and
    // the rotation keeps it in place.
    return `<rect x="${round(x)}" y="${round(y)}" width="${round(random.range(5, 10))}" height="${round(random.range(3, 6))}" rx="1" fill="${color}" opacity="${round(random.range(0.6, 1))}" transform="rotate(${random.int(0, 180)} ${round(x)} ${round(y)})"/>`;
  }).join('');
}

/** A concert under the night sky of the city; the lower third stays quiet for buttons. */
function concertNight({ random }: Canvas): string {
  // Naming the last colour twice keeps the lowest stretch of the sky even instead of fading on to
  // the end.
  const sky = vertical('#120a3a', '#2c1473', '#6a24a8', '#d548a8', '#ff8f8f', '#ffc98a', '#ffc98a');
  // Begins fully transparent. It is laid over the crowd from 1150 to 1560 and darkens toward the
  // bottom, which is what keeps that part quiet.
  const ground = vertical('#1a0f42/0', '#1a0f42/0.75', '#120a30');
  const lawn = vertical('#8a35b8', '#4a2090', '#1d0f4a');
  const moon = vertical('#fffbe6', '#ffdfa8');
  // Built before the list below, so the stars take the first random values.
  const stars = Array.from(
    { length: 90 },
    () =>
      `<circle cx="${round(random.range(0, 720))}" cy="${round(random.range(0, 560))}" r="${round(random.range(0.7, 2.2))}" fill="#fff" opacity="${round(random.range(0.4, 1))}"/>`,
  );
  const cloud = (x: number, y: number, s: number, opacity: number) =>
    `<path transform="translate(${x} ${y}) scale(${s})" d="M-90 20C-120 20 -118 -12 -86 -10C-84 -40 -40 -46 -28 -22C-10 -46 36 -40 36 -12C60 -26 92 -8 82 14C100 20 90 24 78 22Z" fill="#ffb8ec" opacity="${opacity}"/>`;
  // Strictly back to front. The wheel stands between the two skylines, so the nearer one can cover
  // its legs. The lawn starts at 955 and hides the foot of that skyline at 960. Performers follow
  // the stage, and the rows of the crowd grow larger and darker as they come closer: 42, 56 and
  // 76.
  return [
    sky.def,
    ground.def,
    moon.def,
    `<rect width="720" height="1560" fill="${sky.fill}"/>`,
    ...stars,
    sparkles(random, 14, 720, 480, 11),
    glow(570, 190, 210, '#ffe6b0', 0.55),
    `<circle cx="570" cy="190" r="68" fill="${moon.fill}"/><circle cx="548" cy="172" r="11" fill="#f6cf94" opacity="0.6"/><circle cx="590" cy="214" r="16" fill="#f6cf94" opacity="0.5"/><circle cx="594" cy="160" r="7" fill="#f6cf94" opacity="0.5"/>`,
    cloud(600, 262, 1, 0.5),
    cloud(140, 330, 1.25, 0.32),
    cloud(420, 420, 0.8, 0.28),
    beams(150, 900, -1000, ['#ff9ae0', '#8fe6ff'], 3, 0.85),
    beams(570, 900, -1000, ['#ffe08a', '#b79bff'], 3, 0.85),
    skyline(random, 740, 900, 300, '#7a3cb8', ['#ffd9a0', '#ffb0dc'], 4),
    ferrisWheel(112, 700, 92),
    skyline(random, 740, 960, 350, '#3d1f86', ['#ffe9a8', '#8fe6ff', '#ff9ad8'], 6),
    neonSign(520, 640, 130, 66, '#ff5fb0', text('LIVE', 585, 673, { size: 38, fill: '#ffd6ee', spacing: 3 })),
    neonSign(232, 690, 62, 100, '#5fe0ff', icon('microphone', 263, 740, 50)),
    neonSign(640, 770, 56, 56, '#ffd257', icon('headphone', 668, 798, 38)),
    `${lawn.def}<rect y="955" width="720" height="605" fill="${lawn.fill}"/>`,
    `<g transform="translate(60 770)">${drawStage(random)}</g>`,
    performer('star_4', 'dance', 190, 1108, 0.32),
    performer('star_6', 'cheer', 532, 1108, 0.32),
    performer('lead_1', 'wave', 292, 1122, 0.4),
    performer('lead_2', 'sing', 420, 1122, 0.4),
    confetti(random, 90, 720, 560, 1180),
    glow(360, 1190, 420, '#ff7ac8', 0.4),
    crowd(random, 720, 1218, 42, '#4a2796'),
    crowd(random, 720, 1282, 56, '#2f1870'),
    crowd(random, 720, 1372, 76, '#1d0f4a'),
    `<rect y="1150" width="720" height="410" fill="${ground.fill}"/>`,
  ].join('');
}

/** Pictures of the login and loading pages. */
export const loginRecipes: Recipe[] = [
  { pattern: /\/tu_beijing\w*\.jpg$/, size: [720, 1560], scaled: true, draw: concertNight },
  {
    pattern: /\/tu_(?:logo|mingzi|biaoti)\w*\.png$/,
    size: [520, 240],
    scaled: true,
    // Takes nothing from the canvas: the same logo comes out each time, laid out around 260, half
    // of the recipe's width.
    draw: () => {
      const face = vertical('#fffbd0', '#ffdc4a', '#ff9a2e');
      const words = '音乐公司';
      // One pass of the same words; only colour, outline and vertical shift differ, so the passes
      // line up exactly.
      const letters = (fill: string, stroke: string, width: number, dy: number) =>
        text(words, 260, 128 + dy, { size: 112, fill, stroke, strokeWidth: width, spacing: 4 });
      // Three passes from widest to narrowest: a dark one 8 lower as a shadow, a white one, then
      // the golden face. Strokes of 12 and 6 reach 6 and 3 beyond the letters, so a white border
      // of 3 stays visible. In another order the wider strokes would cover the face.
      return `${face.def}${glow(260, 120, 250, '#ff7ac8', 0.5)}${letters('#4a1a80', '#4a1a80', 19, 8)}${letters('#fff', '#ffffff', 12, 0)}${letters(face.fill, '#c2410f', 6, 0)}${icon('headphone', 62, 52, 72)}${icon('musical-notes', 464, 52, 62)}<path d="${star(260, 30, 20)}" fill="#fff27a" stroke="#c2410f" stroke-width="4" stroke-linejoin="round"/>`;
    },
  },
];
