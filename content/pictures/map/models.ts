/*
 * Builds SVG markup for office furnishings by joining strings from the solid helpers. SVG paints
 * later elements over earlier ones, so the order of concatenation stands in for depth: far parts
 * come first, near parts last. Solid parts take a position [a, b, h] and an extent in the slanted
 * room, while many details are written straight in screen pixels, where up is negative y. The
 * equipment table maps names to functions that draw only when called, with its desk_ and screens_
 * entries generated from a list of accent colours. The furniture function instead picks a drawing
 * by place and colours it by level.
 */
import { icon, round } from '../svg';
import { ball, block, drum, edge, onTop, outline, roundShadow, shadow, spot, tone } from './solid';

/**
 * Furniture and equipment. Each stands around (0, 0) and shows its front to the lower left; the map mirrors what looks
 * the other way.
 */

const WOOD = '#d9a066';
/**
 * Colours the casing in monitor and is also the default rim of screen, so the two match there
 * without either being passed on. Another rim given to screen leaves the casing as it is.
 */
const DARK = '#4a4170';
/**
 * Shared by monitor feet, the stems of chair and stool, and the upright of the press, so a change
 * here recolours them together.
 */
const METAL = '#c9cfe2';

/**
 * Lays down a rim, a pane inset by 1.6 on each side, the picture and a faint glare line on top.
 * The picture starts at the pane's corner and is not clipped, so it has to fit into w - 3.2 by h -
 * 3.2: a screen of 22 by 15 leaves 18.8 by 11.8. Both sizes must exceed 3.2, or the pane has no
 * area.
 */
const screen = (w: number, h: number, picture: string, rim = DARK): string =>
  `<rect width="${w}" height="${h}" rx="1.5" fill="${rim}"/><rect x="1.6" y="1.6" width="${w - 3.2}" height="${h - 3.2}" rx="1" fill="#2a3f78"/><g transform="translate(1.6 1.6)">${picture}</g><path d="M3 ${h - 3}L${w * 0.42} 2.500" stroke="#fff" stroke-width="2" opacity="0.22"/>`;

/**
 * Zigzags around y 7 with one point for every 3 units of w. Even points go up and odd ones down,
 * by 1.5 plus a remainder that runs 0, 1, 2, 3, so the heights repeat as 5.5, 9.5, 3.5, 11.5. A w
 * of 18 gives six points and ends at x 16; a w under 3 gives none, and no line shows.
 */
const wave = (w: number, color: string): string =>
  `<path d="M1 7${Array.from({ length: Math.floor(w / 3) }, (_, i) => `L${1 + i * 3} ${7 + (i % 2 ? 1 : -1) * (1.5 + ((i * 5) % 4))}`).join('')}" fill="none" stroke="${color}" stroke-width="1.3" stroke-linejoin="round"/>`;

/** A flat monitor that shows its picture to the lower left. */
const monitor = (a: number, b: number, h: number, wide: number, high: number, picture: string): string =>
  block([a + wide / 2 - 3, b - 1.5, h], [6, 4, 3], METAL) +
  block([a, b, h + 3], [wide, 2.5, high], DARK, { left: screen(wide, high, picture) });

/** The back of a monitor, with a glowing sign. */
const monitorBack = (a: number, b: number, h: number, wide: number, high: number, color: string): string =>
  block([a + wide / 2 - 3, b - 1, h], [6, 4, 3], METAL) +
  block([a, b, h + 3], [wide, 2.5, high], '#ece8f8', {
    left: `<circle cx="${wide / 2}" cy="${high / 2}" r="3.4" fill="${color}"/><path d="M${wide / 2 - 1} ${high / 2 + 1.5}v-4l3 -0.8v4" stroke="#fff" stroke-width="1" fill="none"/>`,
  });

/**
 * Here h is the height of the surface below, not of the mug: 24 on a desk, or 22 on the meeting
 * table, whose top starts at 18 and is 4 thick.
 */
const mug = (a: number, b: number, h: number, color: string): string => drum([a, b, h], 1.9, 4.5, color);

/**
 * The sheet is turned by 8 degrees while its two lines of writing are not, so they have to stay
 * well inside its 9 by 7. Some callers add a little to h, such as 22.5 on a table that ends at 22,
 * to lift the sheet off the surface.
 */
const papers = (a: number, b: number, h: number): string =>
  onTop(
    [a, b, h],
    '<rect width="9" height="7" fill="#fff" stroke="#b8b0cc" stroke-width="0.5" transform="rotate(8)"/><path d="M2 2.500h6M2 4.500h5" stroke="#8f86a8" stroke-width="0.7"/>',
  );

const lamp = (a: number, b: number, h: number, color: string): string => {
  // Only the foot is placed in slanted coordinates. Arm, shade and light are offsets in pixels
  // from this one point, so the whole lamp moves together when a, b or h changes.
  const [x, y] = spot([a, b, h]);
  // The arm ends 4 to the right and 15 above the foot, inside the shade, which is painted after it
  // and hides the joint. The beam comes last at opacity 0.4, so it tints what it covers, and it
  // widens down to y, the level of the surface.
  return `${drum([a, b, h], 2.4, 1.5, color)}<path d="M${round(x)} ${round(y - 1)}l-3 -9l7 -5" fill="none" stroke="${tone(color, -0.3)}" stroke-width="1.6" stroke-linejoin="round"/><path d="M${round(x + 1)} ${round(y - 18)}l7 1l-1 6l-8 -3z" fill="${color}" ${edge(color, 0.9)}/><path d="M${round(x)} ${round(y - 12)}l-4 12h14l-3 -9z" fill="#fff3b0" opacity="0.4"/>`;
};

/**
 * A closed body of 54 by 25 by 24, so whatever stands on it uses h 24 and stays within a from -27
 * to 27 and b from -12 to 13. The left face spans the width, 54 by 24, and the right face the
 * depth, 25 by 24; their drawings must fit those sizes.
 */
const desktop = (color: string, accent: string): string =>
  shadow([-27, -12, 0], [54, 25]) +
  block([-27, -12, 0], [54, 25, 24], color, {
    left: `<rect x="3.500" y="5" width="47" height="16" rx="2" fill="${accent}"/><rect x="6" y="7.500" width="42" height="4" rx="2" fill="#fff" opacity="0.3"/>`,
    right: `<path d="M3 6h19M3 13h19M3 20h19" stroke="${tone(color, -0.45)}" stroke-width="1"/><path d="M10 9.500h5M10 16.500h5" stroke="#fff" stroke-width="1.4"/>`,
  });

const cushion = (
  a: number,
  b: number,
  h: number,
  extent: readonly [number, number, number],
  color: string,
): string => block([a, b, h], extent, color);

/** Legs and seat of a chair; with `back` its rest stands at the far side. */
function chair(color: string, towards: 'front' | 'back'): string {
  // The rest starts at height 15 while the seat fills 12 to 16, so the two overlap by one unit and
  // no gap opens between them. Only b varies, because the rest is the same on either side.
  const rest = (b: number) =>
    block([-9, b, 15], [18, 3, 17], color, {
      left: `<rect x="3" y="3" width="12" height="6" rx="2" fill="#fff" opacity="0.25"/>`,
    });
  // The value of towards decides both where the rest stands and when it is painted. With 'front'
  // it is at b -10, behind the seat, and has to come before it; with 'back' it is at b 8, nearer
  // to the viewer, and has to cover the seat. Swapping the two conditions without the positions
  // would paint the far part over the near one.
  return (
    roundShadow([0, 0, 0], 9) +
    drum([0, 0, 0], 6, 2, '#6a6390') +
    drum([0, 0, 2], 1.8, 10, METAL) +
    (towards === 'front' ? rest(-10) : '') +
    block([-9, -8, 12], [18, 17, 4], tone(color, 0.15)) +
    (towards === 'back' ? rest(8) : '')
  );
}

/**
 * Both cones are placed by share of the height, but only the upper one scales: its radius is 13%
 * of high, capped at 4. A height of 20 gives 2.6 and one of 30 gives 3.9. The lower cone keeps its
 * radius of 5.4, so at height 20 it covers 8.2 to 19 of the face.
 */
const speaker = (a: number, b: number, h: number, high: number, color = DARK): string =>
  block([a, b, h], [15, 13, high], color, {
    left: `<circle cx="7.500" cy="${high * 0.32}" r="${Math.min(4, high * 0.13)}" fill="#8d84b8"/><circle cx="7.500" cy="${high * 0.68}" r="5.4" fill="#8d84b8"/><circle cx="7.500" cy="${high * 0.68}" r="2.4" fill="#f0ecff"/>`,
  });

/**
 * Draws one slider for every 5 units of w, so a desk of 76 gets 15, the last at x 73. The height
 * has to be more than 10: at exactly 10 the remainder below divides by zero and the handles get
 * NaN as their position.
 */
const knobs = (w: number, h: number): string => {
  const colors = ['#ff5f8f', '#ffd34f', '#5fe0a0', '#6fc8ff'];
  return Array.from({ length: Math.floor(w / 5) }, (_, i) => {
    const x = 3 + i * 5;
    // The handle positions only look random: i * 7 modulo h - 10 gives the same picture on each
    // call. With h 13 the handles sit at y 5, 6, 7 and start again, and the lowest ends at 9.2,
    // just above the track's end at 10.
    return `<path d="M${x} 4V${h - 3}" stroke="#17122e" stroke-width="1.2"/><rect x="${x - 1.4}" y="${5 + ((i * 7) % (h - 10))}" width="2.8" height="2.2" rx="0.6" fill="#fff"/><circle cx="${x}" cy="2.400" r="1" fill="${colors[i % 4]}"/>`;
  }).join('');
};

const crate = (a: number, b: number, h: number, color: string): string => {
  // The number of colours is also the number of sleeves. Seven fit the crate: the last one ends at
  // 1.5 + 6 * 2.8 + 1.4 = 19.7 of 22, while an eighth would end at 22.5 and stick out.
  const sleeves = ['#ff7a9c', '#ffd34f', '#6fc8ff', '#8ee0a8', '#c39bff', '#ff9c5a', '#fff'];
  // The crate is a closed box, not a hollow one. The sleeves start at h + 8, below its top at h +
  // 11, and look as if they stood inside only because they are painted after it. They follow in
  // order of growing a, so each nearer sleeve covers part of the one before.
  return (
    block([a, b, h], [22, 16, 11], color, {
      left: `<path d="M0 5.500H22" stroke="${tone(color, -0.4)}" stroke-width="0.9"/><rect x="7" y="2" width="8" height="2.400" rx="1.2" fill="${tone(color, -0.5)}"/>`,
    }) +
    sleeves
      .map((paint, i) => block([a + 1.5 + i * 2.8, b + 2, h + 8], [1.4, 12, 9], paint, { line: 0.5 }))
      .join('')
  );
};

/** What stands in the offices, whoever has furnished them. */
export const equipment: Record<string, () => string> = {
  // Work places. Who sits behind the first ones looks at us; whoever uses the others turns his back.
  ...Object.fromEntries(
    Object.entries({
      violet: '#9a7cf0',
      pink: '#ff8fb0',
      blue: '#62b4f5',
      amber: '#ffb84a',
      teal: '#4fc4a8',
      cyan: '#58bcd4',
      green: '#58b880',
    }).flatMap(([name, accent], i) => [
      [
        `desk_${name}`,
        () =>
          desktop(WOOD, accent) +
          monitorBack(-13, 0, 24, 24, 15, accent) +
          [
            mug(18, 4, 24, accent) + papers(-24, 0, 24),
            lamp(20, 0, 24, accent) + papers(-23, 2, 24),
            papers(14, -2, 24) + mug(-21, 5, 24, '#fff'),
          ][i % 3],
      ],
      [
        `screens_${name}`,
        () =>
          desktop('#efe6f6', accent) +
          monitor(-24, -9, 24, 22, 15, wave(18, '#7dffc8')) +
          monitor(
            1,
            -9,
            24,
            22,
            15,
            '<rect x="2" y="6" width="3" height="5" fill="#ffd34f"/><rect x="7" y="3" width="3" height="8" fill="#ff7a9c"/><rect x="12" y="4" width="3" height="7" fill="#7dffc8"/>',
          ) +
          onTop(
            [-12, 3, 24.2],
            `<rect width="17" height="6" rx="1" fill="#fff" stroke="#8d84b8" stroke-width="0.7"/><path d="M2 2h13M2 4h13" stroke="#b8b0d4" stroke-width="0.9" stroke-dasharray="1.6 0.8"/>`,
          ) +
          mug(20, 6, 24, accent),
      ],
    ]),
  ),
  // Shares its colour with chair_back, so the two read as one kind of chair seen from opposite
  // sides.
  chair_front: () => chair('#7d6fd0', 'front'),
  chair_back: () => chair('#7d6fd0', 'back'),
  // The stem ends at 12 and the seat adds 4, which puts the top at 16, level with the seat of a
  // chair.
  stool: () =>
    roundShadow([0, 0, 0], 7) + drum([0, 0, 0], 1.8, 12, METAL) + drum([0, 0, 12], 7, 4, '#ff7a9c'),

  // The recording studio.
  console: () =>
    shadow([-40, -14, 0], [80, 28]) +
    block([-40, -14, 0], [80, 28, 20], '#5a4aa8', {
      left: '<path d="M4 9H76" stroke="#9d8cf0" stroke-width="4" stroke-linecap="round"/><path d="M4 15h72" stroke="#ff7ac0" stroke-width="1.4"/>',
    }) +
    speaker(-39, -14, 20, 20) +
    speaker(24, -14, 20, 20) +
    monitor(
      -19,
      -12,
      20,
      38,
      19,
      `${wave(34, '#7dffc8')}<g transform="translate(0 6)">${wave(34, '#ff8fc0')}</g>`,
    ) +
    `<path d="${outline([-39, -1, 20], [39, -1, 20], [39, 13, 22], [-39, 13, 22])}" fill="#2f2656" ${edge('#5a4aa8')}/>` +
    onTop([-38, 0, 21], knobs(76, 13)),
  // The head is painted over the top of the pole, and the round filter comes last at a fill
  // opacity of 0.35, so the edge of the head stays visible through it.
  microphone: () => {
    // Only x is taken from the projected point. The heights below are written for a floor at y 0,
    // so another spot here would move the stand sideways but not up or down.
    const [x] = spot([0, 0, 0]);
    return `${roundShadow([0, 0, 0], 5)}${drum([0, 0, 0], 5, 2, DARK)}<path d="M${x} -2V-42" stroke="#8d93b0" stroke-width="2"/><path d="M${x} -42l7 3" stroke="#8d93b0" stroke-width="1.600"/><rect x="${x - 4}" y="-55" width="8" height="13" rx="4" fill="#e9edf8" ${edge('#8d93b0')}/><path d="M${x - 4} -51h8M${x - 4} -48h8" stroke="#8d93b0" stroke-width="1"/><circle cx="${x + 9}" cy="-42" r="5.500" fill="#3a3060" fill-opacity="0.35" stroke="#3a3060" stroke-width="1.400"/>`;
  },
  // The body fills b -12 to 0, the keyboard continues from 0 to 12, and two legs of height 17 end
  // right where the keyboard begins. Fourteen steps of 4.14 fill the white strip of 58. Dark keys
  // are centred on the lines between white ones and left out where i % 7 is 2 or 6, which yields
  // the usual groups of two and three: ten dark keys over two octaves.
  piano: () =>
    shadow([-31, -12, 0], [62, 25]) +
    block([-31, -12, 0], [62, 12, 38], '#5c3fa0', {
      left: '<rect x="5" y="5" width="52" height="11" rx="2" fill="#7a5cc4"/><rect x="22" y="3" width="18" height="12" fill="#fff" stroke="#cfc4ea" stroke-width="0.8"/><path d="M24 6h14M24 9h14M24 12h10" stroke="#6a5a9a" stroke-width="0.9"/>',
    }) +
    block([-31, 0, 17], [62, 12, 5], '#4a3288', {
      top: `<rect x="2" y="2" width="58" height="9" fill="#fff"/>${Array.from({ length: 14 }, (_, i) => `<path d="M${2 + (i + 1) * 4.14} 2v9" stroke="#b8b0d0" stroke-width="0.5"/>${i % 7 === 2 || i % 7 === 6 ? '' : `<rect x="${round(4.9 + i * 4.14)}" y="2" width="2.400" height="5.400" fill="#241a48"/>`}`).join('')}`,
    }) +
    block([-30, 7, 0], [4, 4, 17], '#4a3288') +
    block([26, 7, 0], [4, 4, 17], '#4a3288'),
  // Runs from back to front: cymbals on their stands, the two raised drums at negative b, the big
  // upright drum, then the two drums at positive b. The big one is a plain circle in screen
  // pixels, so it faces the viewer squarely instead of following the slant.
  drums: () =>
    roundShadow([0, 0, 0], 22, 0.18) +
    `<path d="M-25 -6V-37M24 -8V-34" stroke="#8d93b0" stroke-width="1.6"/><ellipse cx="-25" cy="-38" rx="12" ry="4.500" fill="#ffd34f" ${edge('#d9a020')}/><ellipse cx="24" cy="-35" rx="11" ry="4" fill="#ffd34f" ${edge('#d9a020')}/>` +
    drum([-10, -10, 14], 7.5, 11, '#ff5f8f') +
    drum([8, -12, 14], 7.5, 11, '#ff5f8f') +
    `<circle cx="0" cy="-12" r="16" fill="#ff5f8f" ${edge('#c83a68')}/><circle cx="0" cy="-12" r="12.500" fill="#fff8ee" stroke="#d8c8e0" stroke-width="1"/>${icon('musical-notes', 0, -12, 16)}` +
    drum([17, 10, 0], 8, 13, '#ff5f8f') +
    drum([-8, 17, 6], 7, 7, '#6fc8ff'),
  // The upper box starts at 30, exactly the height of the lower one, so the two heights have to
  // change together. The stack ends at 52.
  speakers: () => shadow([-8, -7, 0], [16, 14]) + speaker(-7.5, -6.5, 0, 30) + speaker(-7.5, -6.5, 30, 22),
  // The index moves and tilts each guitar: the first stands at (-9, -6) turned by -6 degrees, the
  // second at (8, 2) turned by 2. The second is lower on the screen and therefore nearer, so it is
  // painted later. Each shape is drawn around its own origin, and circles without cx rely on the
  // SVG default of 0.
  guitars: () =>
    shadow([-14, -5, 0], [28, 10], 0.16) +
    ['#ff8a4c', '#5ac8fa']
      .map(
        (color, i) =>
          `<g transform="translate(${-9 + i * 17} ${-6 + i * 8}) rotate(${-6 + i * 8})"><path d="M-1.5 -46H1.5V-18H-1.5Z" fill="#7a4a24"/><path d="M-3 -52H3L2 -45H-2Z" fill="#4a2a18"/><path d="M-6 -22C-11 -20 -9 -13 -8 -11C-13 -7 -12 3 0 3C12 3 13 -7 8 -11C9 -13 11 -20 6 -22C2 -23 -2 -23 -6 -22Z" fill="${color}" ${edge(color)}/><circle cy="-10" r="3.200" fill="${tone(color, -0.55)}"/><path d="M0 -46V-3" stroke="#fff" stroke-width="0.6"/><path d="M-8 3L-10 8M8 3L10 8" stroke="#4a4170" stroke-width="2" stroke-linecap="round"/></g>`,
      )
      .join(''),

  // Public relations.
  backdrop: () =>
    shadow([-30, -3, 0], [60, 6], 0.16) +
    block([-30, -2, 0], [60, 4, 54], '#ffffff', {
      left: `<rect width="60" height="54" fill="#ff9cb8"/>${Array.from({ length: 12 }, (_, i) => icon(i % 2 ? 'musical-note' : 'glowing-star', 8 + (i % 4) * 15, 9 + Math.floor(i / 4) * 18, 11)).join('')}`,
    }),
  // The legs meet at y -30 and the body starts at height 30, so painting the body after them
  // covers the joint. Lens and red light are in screen pixels and have to be moved by hand if the
  // body moves.
  camera: () =>
    roundShadow([0, 0, 0], 9, 0.16) +
    '<path d="M0 -30L-11 2M0 -30L11 2M0 -30L2 6" stroke="#4a4170" stroke-width="2.200" stroke-linecap="round"/>' +
    block([-6, -9, 30], [12, 18, 12], DARK, {
      right: '<rect x="4" y="3" width="9" height="5" rx="1" fill="#8fe6ff"/>',
    }) +
    `<ellipse cx="-16" cy="-33" rx="5" ry="5.500" fill="#2a2248" stroke="#8d93b0" stroke-width="1.400"/><circle cx="-17" cy="-34" r="1.800" fill="#8fd8ff"/>` +
    ball(6, -48, 2, '#ff4f6a'),
  // The white stroke of 4.5 around radius 9.5 reaches from 7.25 to 11.75, so the thin pink circle
  // at 12 hugs its outer edge. The pole is painted first and passes behind the ring.
  ringLight: () =>
    `${roundShadow([0, 0, 0], 7, 0.16)}<path d="M0 -20L-8 2M0 -20L8 2M0 -16V-44" stroke="#6a6390" stroke-width="2" stroke-linecap="round"/><circle cy="-50" r="13" fill="#fff6c8" opacity="0.35"/><circle cy="-50" r="9.500" fill="none" stroke="#fff" stroke-width="4.500"/><circle cy="-50" r="12" fill="none" stroke="#e8a8c0" stroke-width="1"/>`,
  // The sofa function stands further down; as a function declaration it is hoisted, so its place
  // in the module does not matter here.
  sofa_pink: () => sofa('#ff8fb0'),
  sofa_teal: () => sofa('#4fc4a8'),
  sofa_red: () => sofa('#d85a62'),
  sofa_amber: () => sofa('#ffb84a'),

  // Publishing.
  press: () =>
    shadow([-24, -16, 0], [48, 32]) +
    block([-24, -16, 0], [48, 32, 26], '#5fa8ea', {
      left: '<rect x="4" y="5" width="22" height="13" rx="2" fill="#2a3f78"/><path d="M7 12l4 -4l4 5l4 -6l4 4" stroke="#7dffc8" stroke-width="1.400" fill="none"/><circle cx="34" cy="9" r="2.600" fill="#ff5f8f"/><circle cx="41" cy="9" r="2.600" fill="#ffd34f"/><path d="M31 18h13" stroke="#fff" stroke-width="2.400"/>',
    }) +
    drum([-4, 0, 26], 11, 2, '#2a2248') +
    drum([-4, 0, 28], 4, 0.5, '#ff8fb0') +
    block([8, -12, 26], [12, 24, 18], '#dfe8f8') +
    block([-18, -3, 38], [27, 6, 5], '#dfe8f8') +
    drum([-4, 0, 30], 2.5, 9, METAL),
  // Each crate is 22 wide: one covers a from -23 to -1, the other from 1 to 23, which leaves a gap
  // of 2 and together matches the shadow's 46.
  crates: () => shadow([-23, -9, 0], [46, 18], 0.18) + crate(-23, -8, 0, WOOD) + crate(1, -8, 0, '#8ec8f5'),
  // Each row holds position, then extent. The last box starts at height 14, the height of the
  // first, and comes last because it rests on top. The tape is 4 wide and centred by da / 2 - 2 on
  // both the front and the top, so the two strips meet at the edge: a box 17 wide has it from 6.5
  // to 10.5.
  boxes: () =>
    shadow([-16, -14, 0], [32, 28], 0.18) +
    [
      [-16, -14, 0, 17, 15, 14],
      [2, -13, 0, 14, 14, 12],
      [-14, 2, 0, 16, 13, 13],
      [-13, -11, 14, 15, 13, 11],
    ]
      .map(([a, b, h, da, db, dh]) =>
        block([a, b, h], [da, db, dh], '#e0b078', {
          left: `<rect x="${da / 2 - 2}" width="4" height="${dh}" fill="#f6e0b8"/>`,
          top: `<rect x="${da / 2 - 2}" width="4" height="${db}" fill="#f6e0b8"/>`,
        }),
      )
      .join(''),

  // Business.
  meeting: () =>
    roundShadow([0, 0, 0], 24, 0.2) +
    drum([0, 0, 0], 7, 18, '#b87a44') +
    drum([0, 0, 18], 24, 4, '#e8b070') +
    papers(-12, -8, 22.5) +
    papers(6, 2, 22.5) +
    mug(-4, 10, 22, '#ff8fb0') +
    mug(10, -10, 22, '#6fc8ff') +
    icon('potted-plant', 0, -28, 15),
  // The arms of the cross are as long as the dial's diameter, 12, so a new radius needs new end
  // points as well.
  safe: () =>
    shadow([-13, -12, 0], [26, 24]) +
    block([-13, -12, 0], [26, 24, 32], '#8b93b4', {
      left: '<rect x="3" y="3" width="20" height="26" rx="2" fill="#a9b1ce" stroke="#5a6288" stroke-width="1.200"/><circle cx="13" cy="15" r="6" fill="#ffd34f" stroke="#a87410" stroke-width="1.200"/><path d="M13 9V21M7 15H19" stroke="#a87410" stroke-width="1.400"/>',
    }),

  // Reception, practice, personnel, boss, exchange.
  counter: () =>
    shadow([-38, -12, 0], [76, 26]) +
    block([-38, -12, 0], [76, 24, 26], '#f6fbf6', {
      left: '<rect y="16" width="76" height="10" fill="#4cc3a2"/><rect x="5" y="4" width="66" height="8" rx="4" fill="#b5efdc"/>',
      right: '<rect y="16" width="24" height="10" fill="#3a9a80"/>',
    }) +
    block([-40, -13, 26], [80, 27, 3], '#e8b070') +
    monitorBack(-26, -2, 29, 22, 14, '#4cc3a2') +
    drum([8, 2, 29], 4, 3, '#ffd34f') +
    icon('bouquet', 26, -31, 18),
  // Draws three balls and no container. The one lowest on the screen is painted last and overlaps
  // the other two.
  barrel: () =>
    roundShadow([0, 0, 0], 9, 0.18) +
    ball(-9, -8, 8, '#ff9c5a') +
    ball(7, -11, 9, '#6fc8ff') +
    ball(1, -4, 7, '#c39bff'),
  boombox: () =>
    shadow([-16, -6, 0], [32, 13], 0.18) +
    block([-16, -6, 0], [32, 12, 19], '#ff7ac0', {
      left: '<circle cx="8" cy="11" r="5.600" fill="#3a2a55"/><circle cx="24" cy="11" r="5.600" fill="#3a2a55"/><circle cx="8" cy="11" r="2" fill="#ffe27a"/><circle cx="24" cy="11" r="2" fill="#ffe27a"/><rect x="12" y="2.500" width="8" height="4" fill="#8fe6ff"/>',
    }),
  // The cord ends at -58 and the ball's top is at -59, so the two touch without a gap. It hangs in
  // the air and, unlike the pieces on the floor, gets no shadow.
  discoBall: () =>
    `<path d="M0 -74V-58" stroke="#8d93b0" stroke-width="1.200"/>${ball(0, -48, 11, '#c8d4f4')}<path d="M-10 -50H10M-10 -45H10M-6 -57V-39M0 -59V-37M6 -57V-39" stroke="#8fa0d8" stroke-width="0.800"/>`,
  // Three rows at a pitch of 12 start at 3, 15 and 27, and the last drawer ends at 37 of the 38
  // high front. Two columns of 19.5 with spaces of 3 fill the width of 48, so a further row needs
  // a higher body.
  cabinet: () =>
    shadow([-24, -9, 0], [48, 18]) +
    block([-24, -9, 0], [48, 18, 38], '#a8d8e4', {
      left: [0, 1, 2]
        .map(
          (i) =>
            `<rect x="3" y="${3 + i * 12}" width="19.500" height="10" rx="1" fill="#d8f2f8" stroke="#5a9aac" stroke-width="0.800"/><rect x="25.500" y="${3 + i * 12}" width="19.500" height="10" rx="1" fill="#d8f2f8" stroke="#5a9aac" stroke-width="0.800"/><path d="M10 ${8 + i * 12}h6M32 ${8 + i * 12}h6" stroke="#5a9aac" stroke-width="1.600"/>`,
        )
        .join(''),
    }) +
    icon('potted-plant', -8, -48, 18),
  // The lower part is 18 high and the upper one 8, which puts the top at 26. The sheet lies at
  // 26.3, slightly above that surface.
  printer: () =>
    shadow([-12, -10, 0], [24, 20]) +
    block([-12, -10, 0], [24, 20, 18], '#eef2fa', {
      left: '<rect x="3" y="4" width="18" height="10" rx="1" fill="#c8d0e4"/>',
    }) +
    block([-12, -10, 18], [24, 20, 8], '#c8d4ec', {
      left: '<rect x="3" y="2.500" width="9" height="3.500" fill="#58bcd4"/><circle cx="19" cy="4" r="1.400" fill="#5fe0a0"/>',
    }) +
    onTop([-7, -6, 26.3], '<rect width="13" height="10" fill="#fff" stroke="#b8b0cc" stroke-width="0.600"/>'),
  // The plate starts at 25, overhangs the body by 1 on each side and ends at 28, the base of the
  // monitor; the papers lie at 28.3. The handles are strokes only 0.1 long whose round caps turn
  // them into dots, at the centres of the drawers at x 14, 38 and 62.
  bossDesk: () =>
    shadow([-38, -14, 0], [76, 29]) +
    block([-38, -14, 0], [76, 28, 25], '#9a5232', {
      left: '<rect x="5" y="5" width="18" height="16" rx="1.500" fill="#b86a44"/><rect x="29" y="5" width="18" height="16" rx="1.500" fill="#b86a44"/><rect x="53" y="5" width="18" height="16" rx="1.500" fill="#b86a44"/><path d="M14 13h.1M38 13h.1M62 13h.1" stroke="#ffd34f" stroke-width="3.600" stroke-linecap="round"/>',
    }) +
    block([-39, -15, 25], [78, 30, 3], '#c47a4c') +
    monitorBack(-30, 0, 28, 22, 14, '#ffd34f') +
    icon('trophy', 26, -26, 16) +
    papers(4, 2, 28.3),
  // The tall rest is painted before the seat, which overlaps it by one unit in depth. The lowest
  // stud is 32 down from the top of 50, at height 18, so the seat of 14 leaves it visible.
  throne: () =>
    roundShadow([0, 0, 0], 12) +
    block([-13, -12, 0], [26, 5, 50], '#b8343f', {
      left: '<rect x="3" y="3" width="20" height="44" rx="3" fill="#d8525a"/><path d="M13 12h.1M7 22h.1M19 22h.1M13 32h.1" stroke="#ffd34f" stroke-width="3" stroke-linecap="round"/>',
    }) +
    block([-13, -8, 0], [26, 20, 14], '#b8343f') +
    icon('crown', 6, -62, 18),
  // Two monitors of width 23 stand side by side with a gap of 2. Their inner area is 19.8 wide,
  // and both curves end at x 19; the first climbs and the second falls.
  terminal: () =>
    shadow([-26, -10, 0], [52, 20]) +
    block([-26, -10, 0], [52, 20, 22], '#2f6a50', {
      left: '<path d="M4 8h44" stroke="#7dffc8" stroke-width="2"/><path d="M4 14h30" stroke="#ffd34f" stroke-width="2"/>',
    }) +
    monitor(
      -24,
      -8,
      22,
      23,
      17,
      '<path d="M1 11l4 -3l4 2l5 -7l5 2" stroke="#7dffc8" stroke-width="1.600" fill="none"/>',
    ) +
    monitor(
      1,
      -8,
      22,
      23,
      17,
      '<path d="M1 3l4 3l4 -1l5 5l5 1" stroke="#ff7a9c" stroke-width="1.600" fill="none"/>',
    ),
  // The frame's posts are 28 apart and their tops differ by 14, so the beam follows the map's
  // slope of one pixel for every two. The disc itself is a flat circle, not a slanted one.
  gong: () =>
    `${roundShadow([0, 0, 0], 12, 0.18)}<path d="M-14 6V-44M14 -8V-58M-14 -44L14 -58" stroke="#b8343f" stroke-width="4" stroke-linecap="round"/><circle cx="0" cy="-30" r="13" fill="#ffc93c" ${edge('#c98a10')}/><circle cx="0" cy="-30" r="8.500" fill="none" stroke="#c98a10" stroke-width="1.200"/><circle cx="0" cy="-30" r="3" fill="#fff0b0"/>`,
};

/**
 * The parts add up to the full 56 of width: two arms of 8 and two cushions of 20. In depth the
 * back takes 8 and the cushions 17, together the 25 of the arms. A change to one part has to be
 * balanced by the others.
 */
function sofa(color: string): string {
  // Back and left arm come first, then the cushions in front of them. The right arm is nearer than
  // the cushions and has to cover their ends, and the toy comes last because it sits on top.
  return (
    shadow([-28, -12, 0], [56, 25]) +
    block([-28, -12, 4], [56, 8, 28], color) +
    block([-28, -12, 4], [8, 25, 18], color) +
    cushion(-20, -4, 4, [20, 17, 11], tone(color, 0.2)) +
    cushion(0, -4, 4, [20, 17, 11], tone(color, 0.2)) +
    block([20, -12, 4], [8, 25, 18], color) +
    icon('teddy-bear', 2, -16, 15)
  );
}

/** The looks of the five grades: wood, youth, ocean, fantasy, gold. */
const grades = [
  { body: '#cf9a62', trim: '#f0d0a0', accent: '#8ccf7a' },
  { body: '#86d39a', trim: '#fff3c0', accent: '#ff8fb0' },
  { body: '#5fb0f2', trim: '#dff3ff', accent: '#ffffff' },
  { body: '#a77cf0', trim: '#f6dcff', accent: '#ff8fe0' },
  { body: '#ffc043', trim: '#fff5cc', accent: '#ff6f7a' },
] as const;
/**
 * Because the list is declared as const, this is a union of the exact entries, not an object of
 * plain strings.
 */
type Grade = (typeof grades)[number];

/**
 * Fans nine leaves out from one base point at (x, y), painted from left to right, so each overlaps
 * the one before it.
 */
const leaves = (x: number, y: number, size: number, color: string): string =>
  Array.from({ length: 9 }, (_, i) => {
    // Degrees away from upright: -80 for the first leaf, 0 for the fifth, 80 for the last.
    const turn = -80 + i * 20;
    // The cosine peaks at the middle leaf, which gets the full size, and falls to about -1 at the
    // ends, which get about half. A size of 33 gives about 33 in the middle and 16.5 outside.
    const long = size * (0.75 + 0.25 * Math.cos((i - 4) * 0.8));
    // A leaf is drawn upright from the origin. SVG applies the rotation before the translation, so
    // it turns around its base and not around the corner of the drawing. The shade cycles through
    // -0.16, -0.04, 0.08 and 0.2, which keeps neighbours apart.
    return `<path d="M0 0C${-size * 0.24} ${-long * 0.5} ${-size * 0.12} ${-long} 0 ${-long}C${size * 0.12} ${-long} ${size * 0.24} ${-long * 0.5} 0 0Z" transform="translate(${x} ${y}) rotate(${turn})" fill="${tone(color, ((i * 5) % 4) * 0.12 - 0.16)}" ${edge(color, 0.8)}/>`;
  }).join('');

/** Furniture that the player sets up, by the place it stands in. */
const furnishings: ((grade: Grade, level: number) => string)[] = [
  // Plants.
  ({ body, trim, accent }, level) =>
    roundShadow([0, 0, 0], 10) +
    drum([0, 0, 0], 7, 14, body, 1.3) +
    drum([0, 0, 14], 9, 2.5, trim) +
    leaves(0, -17, 30 + level * 3, ['#58b05a', '#4fb884', '#3fae9a', '#58a870', '#63b84a'][level - 1]) +
    (level > 1
      ? ball(-9, -34, 4, accent) + ball(8, -39, 4, accent) + ball(1, -28 - level * 4, 4, accent)
      : ''),
  // Pictures and sound.
  ({ body, trim }, level) =>
    shadow([-19, -9, 0], [38, 18]) +
    block([-19, -9, 0], [38, 18, 14], body, {
      left: `<rect x="3" y="3" width="15" height="8" rx="1" fill="${trim}"/><rect x="20" y="3" width="15" height="8" rx="1" fill="${trim}"/>`,
    }) +
    monitor(
      -15,
      -5,
      14,
      30,
      19 + level,
      `<rect width="27" height="${16 + level}" fill="#7ac0ff"/><circle cx="13" cy="${8 + level / 2}" r="6" fill="#ffe27a"/><path d="M0 ${16 + level}l9 -8l6 5l5 -4l7 7z" fill="#5fb86a"/>`,
    ) +
    (level > 2 ? speaker(-20, 2, 14, 13, tone(body, -0.4)) : ''),
  // Tea and sweets.
  ({ body, trim, accent }, level) =>
    shadow([-17, -10, 0], [34, 20]) +
    block([-17, -10, 0], [34, 20, 20], body, {
      left: `<rect x="3" y="4" width="28" height="12" rx="2" fill="${trim}"/>${icon('hot-beverage', 17, 9.5, 11)}`,
    }) +
    block([-15, -8, 20], [13, 12, 15], '#5a4a78', {
      left: `<rect x="2.500" y="2.500" width="8" height="4" fill="#8fe6ff"/><path d="M6.500 8v4" stroke="#c8a070" stroke-width="2"/>`,
    }) +
    drum([10, 0, 20], 6, 2, trim) +
    icon(['doughnut', 'cupcake', 'shortcake', 'bubble-tea', 'birthday-cake'][level - 1], 10, -31, 16) +
    (level > 3
      ? `<path d="${outline([-18, -11, 46], [18, -11, 46], [18, 11, 42], [-18, 11, 42])}" fill="${accent}" ${edge(accent)}/><path d="M-28 -40V-14M0 -30V-8" stroke="${tone(body, -0.3)}" stroke-width="1.600"/>`
      : ''),
  // An instrument.
  ({ body, trim, accent }, level) =>
    shadow([-20, -8, 0], [40, 16]) +
    block([-20, -8, 0], [40, 9, 30], body, {
      left: `<rect x="4" y="4" width="32" height="9" rx="1.500" fill="${tone(body, 0.3)}"/>`,
    }) +
    block([-20, 1, 14], [40, 8, 4], tone(body, -0.15), {
      top: `<rect x="1.500" y="1" width="37" height="6.500" fill="#fff"/><path d="${Array.from({ length: 9 }, (_, i) => `M${4 + i * 3.9} 1v4`).join('')}" stroke="#241a48" stroke-width="1.600"/>`,
    }) +
    block([-19, 5, 0], [3, 3, 14], body) +
    block([16, 5, 0], [3, 3, 14], body) +
    (level > 2 ? drum([-8, -3, 30], 3, 7, accent) + icon('rose', -6, -43, 11) : '') +
    (level > 4 ? icon('sparkles', 12, -36, 12) : trim && ''),
  // Books.
  ({ body, trim }, level) => {
    // Six colours serve eight books per shelf, so the index wraps. Adding row * 2 and level to it
    // shifts the sequence between shelves and between levels.
    const paints = ['#ff7a9c', '#ffd34f', '#6fc8ff', '#8ee0a8', '#c39bff', '#ff9c5a'];
    // Levels 1 and 2 have two shelves, higher ones three.
    const rows = level > 2 ? 3 : 2;
    // Gives 38 for two shelves and 54 for three. The ornament on top is placed from this value
    // too, so it rises with the case.
    const high = 6 + rows * 16;
    return (
      shadow([-18, -7, 0], [36, 14]) +
      block([-18, -7, 0], [36, 14, high], body, {
        left: Array.from({ length: rows }, (_, row) => {
          // Each shelf takes 16: an opening of 13 and a board of 3. They start at 3, 19 and 35.
          const y = 3 + row * 16;
          // The same remainder, 0 to 3, is added to a book's top and taken from its height, so its
          // foot is at y + 13 whatever its size. A book with remainder 3 starts at y + 5 and is 8
          // high. The last one ends at x 32.6, within the opening's edge at 33.5.
          return `<rect x="2.500" y="${y}" width="31" height="13" fill="${tone(body, -0.5)}"/>${Array.from({ length: 8 }, (_, i) => `<rect x="${3.5 + i * 3.7}" y="${y + 2 + ((i * 3 + row) % 4)}" width="3.200" height="${11 - ((i * 3 + row) % 4)}" fill="${paints[(i + row * 2 + level) % 6]}"/>`).join('')}`;
        }).join(''),
      }) +
      icon(
        ['globe-showing-asia-australia', 'potted-plant', 'telescope', 'crystal-ball', 'crown'][level - 1],
        0,
        -high - 6,
        15,
      ) +
      (trim && '')
    );
  },
  // Honours.
  ({ body, trim }, level) =>
    shadow([-15, -9, 0], [30, 18]) +
    block([-15, -9, 0], [30, 18, 17], body, {
      left: `<rect x="4" y="4" width="22" height="9" rx="1.500" fill="${trim}"/>${icon('star', 15, 8.5, 8)}`,
    }) +
    `<path d="${outline([-14, -8, 17], [14, -8, 17], [14, -8, 45], [-14, -8, 45])}" fill="#e4f6ff" opacity="0.7"/>` +
    icon(
      ['sports-medal', '3rd-place-medal', '2nd-place-medal', '1st-place-medal', 'trophy'][level - 1],
      0,
      -29,
      21 + level,
    ) +
    `<path d="${outline([-14, 8, 17], [14, 8, 17], [14, 8, 45], [-14, 8, 45])}" fill="#dff3ff" opacity="0.28" stroke="#fff" stroke-width="1"/><path d="${outline([14, 8, 17], [14, -8, 17], [14, -8, 45], [14, 8, 45])}" fill="#b8dcf4" opacity="0.3" stroke="#fff" stroke-width="1"/><path d="${outline([-14, -8, 45], [14, -8, 45], [14, 8, 45], [-14, 8, 45])}" fill="${body}" ${edge(body)}/>`,
  // Toys.
  ({ body, trim, accent }, level) =>
    shadow([-12, -10, 0], [24, 20]) +
    block([-12, -10, 0], [24, 20, 20], body, {
      left: `<rect x="4" y="8" width="10" height="8" rx="1" fill="${tone(body, -0.5)}"/><circle cx="19" cy="11" r="1.800" fill="${accent}"/>`,
    }) +
    `<path d="${outline([-12, 10, 20], [12, 10, 20], [12, 10, 43], [-12, 10, 43])}" fill="#d8f2ff"/><path d="${outline([12, 10, 20], [12, -10, 20], [12, -10, 43], [12, 10, 43])}" fill="#a8d4f0"/>` +
    icon(['teddy-bear', 'rabbit-face', 'panda', 'unicorn', 'dragon-face'][level - 1], -9, -28, 14) +
    icon('wrapped-gift', 10, -26, 11) +
    `<path d="M-8 -50V-40" stroke="#6a6390" stroke-width="1.500"/>` +
    block([-13, -11, 43], [26, 22, 7], body, {
      left: `<path d="M3 3.500h20" stroke="${trim}" stroke-width="3" stroke-dasharray="2.400 2" />`,
    }),
  // Collection.
  ({ body, trim }, level) =>
    roundShadow([0, 0, 0], 10) +
    drum([0, 0, 0], 9, 4, body) +
    drum([0, 0, 4], 6, 14, tone(body, 0.15)) +
    drum([0, 0, 18], 9, 3, body) +
    `<ellipse cx="0" cy="-37" rx="14" ry="16" fill="#e8f8ff" opacity="0.5" stroke="#fff" stroke-width="1.200"/>` +
    icon(['amphora', 'musical-score', 'gem-stone', 'crown', 'crown'][level - 1], 0, -34, 17) +
    `<path d="M-8 -45Q-4 -51 3 -51" stroke="#fff" stroke-width="2" fill="none" stroke-linecap="round"/>` +
    (level > 4 ? icon('sparkles', 11, -50, 11) : trim && ''),
];

/**
 * Places count from 1 and wrap after the eight drawings, so place 9 is a plant again. Place 0
 * would look up index -1 and fail on calling undefined. The level is clamped to 1 to 5, so 0 acts
 * as 1 and 9 as 5, and the clamped value goes to the drawing as well, whose lists are read at
 * level - 1. Both arguments must be whole numbers, because a fraction finds no entry.
 */
export const furniture = (place: number, level: number): string =>
  furnishings[(place - 1) % furnishings.length](
    grades[Math.min(Math.max(level, 1), 5) - 1],
    Math.min(Math.max(level, 1), 5),
  );
