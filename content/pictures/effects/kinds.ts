/*
 * Draws a single frame of an animated effect as a string of SVG, chosen by the name of its kind.
 * The drawings keep no state between frames: a picture follows from the size, the colour, the time
 * `t` and the numbers drawn from `random`. The caller seeds `random` with the effect's name, so
 * the frames of one effect get the same numbers in the same order. The count and order of draws
 * must therefore not depend on `t`, or sparks would jump about from frame to frame.
 */
import { beams, glow } from '../backdrops';
import type { Random } from '../random';
import { icon, radial, round, shade, star, text, vertical } from '../svg';

/** One frame of an effect. */
export interface Frame {
  width: number;
  height: number;
  /** How far the effect has come, from 0 to 1; a loop never reaches 1. */
  t: number;
  color: string;
  /**
   * The letters to show for `words`, but the direction for `arrows`, where 'down' points down and
   * anything else up. `countdown` puts its own in place of it.
   */
  words: string;
  /** Side of the square in the middle that the effect lies around, where that is known. */
  around?: number;
  /** The same for every frame of an effect. */
  random: Random;
}

type Kind = (frame: Frame) => string;

const turn = Math.PI * 2;
/**
 * Swings from 0 up to 1 and back once while `t` grows by 1, so wave(0.25) is 0.5. A loop closes
 * without a jump if `t` is multiplied by a whole number; a random number added to it only shifts
 * the phase.
 */
const wave = (t: number) => (1 - Math.cos(t * turn)) / 2;
const clamp = (value: number) => Math.max(0, Math.min(1, value));
/** Comes in quickly, settles with a little swing. */
const pop = (t: number) => 1 - 2 ** (-9 * t) * Math.cos(t * 9);

/**
 * Leaves out sparks too small or too faint to see, such as those at the bottom of their wave.
 * Callers may pass an opacity above 1, which SVG treats as 1.
 */
const spark = (x: number, y: number, r: number, color = '#ffffff', opacity = 1) =>
  r < 0.4 || opacity < 0.02
    ? ''
    : `<path d="${star(x, y, r, 0.2, 4)}" fill="${color}" opacity="${round(opacity)}"/>`;

/**
 * The line lies half inside and half outside of `r`, so the ring reaches out to r + line / 2.
 */
const ring = (x: number, y: number, r: number, line: number, color: string, opacity: number) =>
  `<circle cx="${x}" cy="${y}" r="${round(r)}" fill="none" stroke="${color}" stroke-width="${round(line)}" opacity="${round(opacity)}"/>`;

/**
 * Draws `count` wedges from the middle out to `r`. The gradient that fades them is laid over the
 * whole circle by a mask, so the wedges share one fade.
 */
function rays(
  x: number,
  y: number,
  r: number,
  count: number,
  angle: number,
  color: string,
  opacity: number,
): string {
  let d = '';
  for (let i = 0; i < count; i++) {
    const at = angle + (i / count) * turn;
    // A wedge fills 44% of its share of the circle: with 12 rays that is 13.2 of 30 degrees.
    const half = (turn / count) * 0.22;
    const corner = (a: number) => `${round(x + Math.cos(a) * r)} ${round(y + Math.sin(a) * r)}`;
    d += `M${x} ${y}L${corner(at - half)}L${corner(at + half)}Z`;
  }
  const paint = radial(`${color}/0.95`, `${color}/0.4`, `${color}/0`);
  // A mask lets through by brightness, so its gradient is a copy under the id `ray` with the
  // colour exchanged for white; a dark colour would otherwise dim the rays. The ids do not vary
  // between calls of the same count, and `halo` draws just one set per picture.
  return `${paint.def}<g opacity="${round(opacity)}"><path d="${d}" fill="${color}" fill-opacity="0"/><mask id="m${count}"><circle cx="${x}" cy="${y}" r="${r}" fill="url(#ray)"/></mask></g>${paint.def.replace(/id="\w+"/, 'id="ray"').replaceAll(color, '#ffffff')}<path d="${d}" fill="${color}" opacity="${round(opacity * 0.85)}" mask="url(#m${count})"/>`;
}

/** A place on the edge of a rounded box, `part` of the way round. */
function onEdge(part: number, x: number, y: number, w: number, h: number): [number, number] {
  // The double remainder brings any part into 0 to 1, also a negative one: -0.1 becomes 0.9. The
  // way then runs clockwise from the top left corner. On a square of side 82, part 0.3 is 98.4
  // along, which is 16.4 down the right side.
  let way = (((part % 1) + 1) % 1) * 2 * (w + h);
  if (way < w) return [x + way, y];
  way -= w;
  if (way < h) return [x + w, y + way];
  way -= h;
  return way < w ? [x + w - way, y + h] : [x, y + h - (way - w)];
}

export const kinds = {
  /** Light that runs round the edge of a cell or card. */
  frame: ({ width, height, t, color, around, random }) => {
    // Without `around`, the box is inset by a fifth of the shorter side, which leaves that much
    // room for the shine.
    const edge = around ? around * 0.2 : Math.min(width, height) * 0.2;
    const [w, h] = around ? [around, around] : [width - edge * 2, height - edge * 2];
    const [left, top] = [(width - w) / 2, (height - h) / 2];
    // What shines further out would be cut off straight.
    const room = Math.min(left, top);
    // For a box of 172 in a picture of 197 the room is 12.5, which brings the shine down from 34.4
    // to 20.
    const shine = Math.min(edge, room * 1.6);
    const box = (grow: number, line: number, paint: string, opacity: number) =>
      `<rect x="${round(left - grow)}" y="${round(top - grow)}" width="${round(w + grow * 2)}" height="${round(h + grow * 2)}" rx="${round(edge * 0.5 + grow)}" fill="none" stroke="${paint}" stroke-width="${round(line)}" opacity="${round(opacity)}"/>`;
    // Outline i grows by 2.5i and its line is 5 + 4i wide, so it reaches 2.5 + 4.5i beyond the
    // box. Those that would pass the edge of the picture are dropped: with a room of 12.5 the
    // first three stay, reaching 2.5, 7 and 11.5.
    let drawn =
      [0, 1, 2, 3]
        .filter((i) => 2.5 + i * 4.5 < room)
        .map((i) => box(i * 2.5, 5 + i * 4, color, (0.3 - i * 0.06) * (0.7 + 0.3 * wave(t))))
        .join('') + box(0, 3, shade(color, 0.6), 0.9);
    // Two lights run half a round each, so at the end of the loop each has come to where the other
    // started, and the last frame leads into the first.
    for (const start of [0, 0.5]) {
      for (let i = 0; i < 9; i++) {
        // The white head at i = 0 is followed by eight coloured glows, each 0.014 of the way
        // further back, smaller and fainter.
        const [x, y] = onEdge(t * 0.5 + start - i * 0.014, left, top, w, h);
        drawn += glow(x, y, shine * (0.62 - i * 0.05), i ? color : '#ffffff', 0.9 - i * 0.09);
      }
    }
    for (let i = 0; i < 7; i++) {
      const [x, y] = onEdge(random.next(), left, top, w, h);
      drawn += spark(
        x + random.range(-5, 5),
        y + random.range(-5, 5),
        shine * 0.42 * wave(t + random.next()),
      );
    }
    return drawn;
  },
  /** A band of light that wipes over a button or a cell. */
  sweep: ({ width, height, t, around }) => {
    const [w, h] = around ? [around, around] : [width * 0.72, height * 0.68];
    const [left, top] = [(width - w) / 2, (height - h) / 2];
    const [band, lean] = [w * 0.3, h * 0.5];
    // The middle of the band goes from two band widths left of the box to two right of it. It
    // arrives at about t = 0.87, and the frames after that stand still.
    const x = left - band * 2 + (w + band * 4) * clamp(t * 1.15);
    // The top is shifted right and the bottom left by half the height, so the strip leans at 45
    // degrees whatever the size of the box.
    const strip = (half: number, opacity: number) =>
      `<path d="M${round(x - half + lean)} ${round(top)}H${round(x + half + lean)}L${round(x + half - lean)} ${round(top + h)}H${round(x - half - lean)}Z" fill="#fff" opacity="${opacity}"/>`;
    return `<clipPath id="c"><rect x="${round(left)}" y="${round(top)}" width="${round(w)}" height="${round(h)}" rx="${round(Math.min(w, h) * 0.18)}"/></clipPath><g clip-path="url(#c)">${strip(band, 0.12)}${strip(band * 0.6, 0.18)}${strip(band * 0.25, 0.3)}</g>`;
  },
  /** A flash that throws off rings and sparks. */
  burst: ({ width, height, t, color, random }) => {
    const [x, y, size] = [width / 2, height / 2, Math.min(width, height) / 2];
    // Fast at first and slow at the end: at t = 0.5 the rings and sparks have already gone 0.875
    // of their way.
    const out = 1 - (1 - t) ** 3;
    let drawn =
      glow(x, y, size * (0.3 + 0.5 * out), shade(color, 0.5), 0.95 * (1 - t) ** 1.5) +
      ring(x, y, size * 0.85 * out, size * 0.13 * (1 - t) + 0.5, color, 1 - t);
    drawn += ring(x, y, size * 0.6 * out, size * 0.07 * (1 - t) + 0.5, '#ffffff', 1 - t);
    for (let i = 0; i < 16; i++) {
      const angle = (i / 16) * turn + random.range(-0.15, 0.15);
      // The draws are the same in each frame, so a spark keeps its angle and its reach and flies
      // out in a straight line.
      const far = size * random.range(0.55, 0.95) * out;
      drawn += spark(
        x + Math.cos(angle) * far,
        y + Math.sin(angle) * far,
        size * random.range(0.07, 0.17) * (1 - t * 0.8),
        i % 3 ? shade(color, 0.4) : '#ffffff',
        1.2 - t,
      );
    }
    return drawn;
  },
  /** Rockets that rise and open into stars of many colours. */
  fireworks: ({ width, height, t, random }) => {
    let drawn = '';
    for (const [i, color] of ['#ff7ac8', '#ffd84a', '#6fe0ff', '#b58cff', '#8cf08a'].entries()) {
      const [x, y] = [
        width * (0.2 + 0.15 * i + random.range(-0.04, 0.04)),
        height * random.range(0.22, 0.55),
      ];
      // The rockets open at 0, 0.37, 0.24, 0.11 and 0.48. With a life of 0.5 the last one is over
      // at 0.98, before the effect ends.
      const start = (i * 0.37) % 0.5;
      // Below 0 the rocket still rises, from 0 to 1 its stars fly, and above 1 it is gone. Its
      // place is drawn from `random` before these cases part, so that the later rockets get the
      // same numbers in every frame.
      const life = (t - start) / 0.5;
      const count = 18;
      if (life < 0) {
        // The climb starts at a life of -0.4, which is a fifth of the whole effect before the
        // rocket opens.
        const rise = clamp(1 + life * 2.5);
        if (rise > 0) drawn += glow(x, height - (height - y) * rise, width * 0.02, '#ffffff', 0.9);
        continue;
      }
      if (life > 1) continue;
      const out = 1 - (1 - life) ** 2.6;
      drawn += glow(x, y, width * 0.2 * out, color, 0.55 * (1 - life));
      for (let k = 0; k < count; k++) {
        const angle = (k / count) * turn;
        // Odd stars fly further than even ones, which makes two rings. They sink with the square
        // of `life`, and the tail sinks less than the tip, so the streaks bend downwards.
        const far = width * (k % 2 ? 0.2 : 0.13) * out;
        const [px, py] = [x + Math.cos(angle) * far, y + Math.sin(angle) * far + height * 0.06 * life * life];
        const [tx, ty] = [
          x + Math.cos(angle) * far * 0.72,
          y + Math.sin(angle) * far * 0.72 + height * 0.04 * life * life,
        ];
        drawn += `<path d="M${round(tx)} ${round(ty)}L${round(px)} ${round(py)}" stroke="${color}" stroke-width="${round(width * 0.008 * (1.2 - life))}" stroke-linecap="round" opacity="${round(1.1 - life)}"/>`;
        drawn += spark(px, py, width * 0.02 * (1.3 - life), k % 3 ? '#ffffff' : color, 1.1 - life);
      }
    }
    return drawn;
  },
  /** Letters that jump in, shine and fade. */
  words: ({ width, height, t, color, words, random }) => {
    // The jump is over at t = 0.45, and the letters hold full strength until t = 0.8, when `fade`
    // begins.
    const scale = 0.35 + 0.65 * pop(clamp(t * 2.2));
    const fade = clamp((1 - t) * 5 + 0.001);
    // The height sets the limit for short words, the width for long ones. PERFECT in 320 by 130
    // could be 67.6 high but gets 400 / 6.44, about 62. Chinese characters count as wider than
    // Latin letters, and 2.6 is the least width reckoned with.
    const size = Math.min(
      height * 0.52,
      (width * 1.25) / Math.max(2.6, /[一-龥]/.test(words) ? words.length * 1.35 : words.length * 0.92),
    );
    const face = vertical('#ffffff', shade(color, 0.45), color);
    const sparks = Array.from({ length: 10 }, () =>
      spark(
        width * random.range(0.06, 0.94),
        height * random.range(0.12, 0.88),
        height * 0.1 * wave(t * 1.3 + random.next()),
      ),
    );
    // The glow is drawn as a circle around height 0, then flattened to the proportions of the
    // picture and moved to its middle.
    const shine = `<g transform="translate(0 ${height / 2}) scale(1 ${round(height / width)})">${glow(width / 2, 0, width * 0.48, color, 0.5 * fade)}</g>`;
    // The dark letters go first, a little lower and with a thicker outline, as a shadow under the
    // bright ones. The tilt starts at -3.9 degrees and is gone once the scale reaches 1.
    return `${face.def}${shine}<g transform="translate(${width / 2} ${height / 2}) scale(${round(scale)}) rotate(${round(-6 * (1 - scale))})" opacity="${round(fade)}">${text(words, 0, size * 0.04, { size, fill: shade(color, -0.5), stroke: shade(color, -0.5), strokeWidth: size * 0.13 })}${text(words, 0, 0, { size, fill: face.fill, stroke: shade(color, -0.45), strokeWidth: size * 0.08 })}</g>${sparks.join('')}`;
  },
  /** Stage lights that swing. */
  lights: ({ width, height, t, color }) => {
    // The width cancels out in `lamp`, so the outer lamps swing 4.8 degrees to either side,
    // against each other, and the middle one 2.88. The sine ends where it began, which closes the
    // loop.
    const swing = Math.sin(t * turn) * width * 0.12;
    const lamp = (x: number, paint: string, way: number) =>
      `<g transform="rotate(${round((swing * way * 40) / width)} ${x} 0)">${beams(x, 0, height, [paint, '#ffffff'], 3, 0.5)}</g>`;
    return (
      lamp(width * 0.22, color, 1) +
      lamp(width * 0.78, shade(color, 0.3), -1) +
      lamp(width * 0.5, '#ffe9a8', 0.6)
    );
  },
  /** Bars that dance to the music. */
  bars: ({ width, height, t, color, random }) => {
    // Bars are about 16 wide, but there are at least 7: a width of 240 gives 15 of them.
    const count = Math.max(7, Math.round(width / 16));
    const step = width / count;
    const face = vertical('#ffffff', shade(color, 0.35), color);
    let drawn = face.def;
    for (let i = 0; i < count; i++) {
      // The speed has to be a whole number so that each bar ends the loop at the height where it
      // began. Heights stay between 0.15 and 0.95 of the picture.
      const high = height * (0.15 + 0.8 * wave(t * random.int(1, 3) + random.next()) * random.range(0.5, 1));
      drawn += `<rect x="${round(i * step + step * 0.16)}" y="${round(height - high)}" width="${round(step * 0.68)}" height="${round(high)}" rx="${round(step * 0.24)}" fill="${face.fill}" opacity="0.92"/>`;
    }
    return drawn;
  },
  /** Coins and notes that rain down. */
  rain: ({ width, height, t, color, random }) => {
    let drawn = '';
    for (let i = 0; i < 16; i++) {
      // Each piece starts at its own point of the fall and begins again at the top after the
      // bottom. It travels from one size above the picture to one size below and fades over the
      // last fifth, which hides the leap.
      const fall = (t + random.next()) % 1;
      const [x, size] = [
        width * random.range(0.05, 0.95),
        Math.min(width, height) * random.range(0.09, 0.16),
      ];
      drawn += `<g transform="translate(${round(x)} ${round(-size + (height + size * 2) * fall)}) rotate(${round(random.range(-40, 40) + fall * 180 * random.pick([-1, 1]))})" opacity="${round(clamp((1 - fall) * 5))}">${icon(i % 3 ? 'coin' : 'dollar-banknote', 0, 0, size)}</g>`;
    }
    return drawn + glow(width / 2, height / 2, Math.min(width, height) / 2, color, 0.2);
  },
  // Three layers of five flames, from the full colour at the back to a low, pale core in front.
  fire: ({ width, height, t, color, random }) => {
    let drawn = glow(width / 2, height * 0.75, width * 0.5, color, 0.55);
    for (const [scale, paint] of [
      [1, color],
      [0.72, shade(color, 0.35)],
      [0.42, '#fff6c0'],
    ] as const) {
      for (let i = 0; i < 5; i++) {
        const x = width * (0.2 + 0.15 * i);
        // The flames in the middle are the tallest, those at the sides reach 0.68 of that. Odd
        // ones flicker twice per loop and even ones once, so both close it.
        const high =
          height *
          scale *
          (0.45 + 0.35 * wave(t * (1 + (i % 2)) + random.next())) *
          (1 - Math.abs(i - 2) * 0.16);
        const w = width * 0.13 * (0.6 + scale * 0.5);
        const lean = Math.sin((t + i * 0.3) * turn) * w * 0.6;
        drawn += `<path d="M${round(x - w)} ${height * 0.96}C${round(x - w * 1.3)} ${round(height * 0.96 - high * 0.5)} ${round(x + lean - w * 0.3)} ${round(height * 0.96 - high * 0.6)} ${round(x + lean)} ${round(height * 0.96 - high)}C${round(x + lean + w * 0.4)} ${round(height * 0.96 - high * 0.6)} ${round(x + w * 1.3)} ${round(height * 0.96 - high * 0.5)} ${round(x + w)} ${height * 0.96}Z" fill="${paint}" opacity="0.85"/>`;
      }
    }
    return drawn;
  },
  /** Rings that spread where a finger should tap. */
  /** A ring closes upon a note, is there at the best moment, and fades. */
  closing: ({ width, height, t, color }) => {
    const [x, y, best] = [width / 2, height / 2, 0.82];
    const inner = width * 0.3;
    // Falls to 0 at t = 0.82 and stays there: in a picture 210 wide the ring shrinks from 100.8 to
    // 63. From then on `after` rises to 1 and takes the white line to nothing and the coloured one
    // to 0.2.
    const left = Math.max(1 - t / best, 0);
    const after = Math.max((t - best) / (1 - best), 0);
    return [
      ring(x, y, inner + left * width * 0.18, 9, color, 1 - 0.8 * after),
      ring(x, y, inner + left * width * 0.18, 3, '#ffffff', 0.9 * (1 - after)),
    ].join('');
  },
  // Two rings spread half a loop apart. A ring has faded out by the time it starts again in the
  // middle, so the leap back does not show.
  ripple: ({ width, height, t, color }) => {
    const [x, y, size] = [width / 2, height / 2, Math.min(width, height) / 2];
    return (
      [0, 0.5]
        .map((shift) => {
          const part = (t + shift) % 1;
          return ring(x, y, size * (0.2 + 0.72 * part), size * 0.12 * (1 - part) + 1, color, 1 - part);
        })
        .join('') + glow(x, y, size * 0.4, '#ffffff', 0.8 - 0.3 * wave(t))
    );
  },
  /** Two arms of light that whirl round a page that is renewed. */
  swirl: ({ width, height, t, color }) => {
    const [x, y, size] = [width / 2, height / 2, Math.min(width, height) / 2];
    let drawn = glow(x, y, size * 0.8, color, 0.6 * (1 - t));
    for (let arm = 0; arm < 2; arm++) {
      for (let i = 0; i < 14; i++) {
        // The arms lie opposite each other and make 1.4 turns. Each step of i lies 0.13 radians
        // behind the last and forms the tail.
        const angle = t * turn * 1.4 + arm * Math.PI - i * 0.13;
        const far = size * (0.3 + 0.5 * t) * (1 - i * 0.012);
        drawn += glow(
          x + Math.cos(angle) * far,
          y + Math.sin(angle) * far * 0.85,
          size * 0.15 * (1 - i / 15),
          i < 3 ? '#ffffff' : color,
          clamp(1.4 - t * 1.3) * (1 - i / 16),
        );
      }
    }
    return drawn;
  },
  // Stars with fixed places that swell and shrink, each at its own phase of the wave, so some
  // shine while others are out.
  twinkle: ({ width, height, t, color, random }) => {
    const size = Math.min(width, height);
    return Array.from({ length: 12 }, (_, i) => {
      const [x, y, r] = [
        width * random.range(0.08, 0.92),
        height * random.range(0.1, 0.9),
        size * random.range(0.08, 0.18),
      ];
      const now = wave(t + random.next());
      return (
        glow(x, y, r * now, i % 2 ? color : '#ffffff', 0.5 * now) +
        spark(x, y, r * now, i % 2 ? shade(color, 0.5) : '#ffffff', now)
      );
    }).join('');
  },
  /** A column of light in which somebody or something appears. */
  pillar: ({ width, height, t, color, random }) => {
    // Opens and closes again by about t = 0.91, and the power of 0.6 makes it widen quickly.
    // Without the limit of 1 the sine would turn negative near the end, and a negative number to a
    // broken power is NaN.
    const wide = width * 0.34 * Math.sin(Math.min(1, t * 1.1) * Math.PI) ** 0.6;
    const paint = vertical(`${color}/0`, `${shade(color, 0.5)}/0.75`, '#ffffff/0.95');
    const column = (w: number, opacity: number) =>
      `<path d="M${round(width / 2 - w * 0.8)} 0H${round(width / 2 + w * 0.8)}L${round(width / 2 + w)} ${height * 0.9}H${round(width / 2 - w)}Z" fill="${paint.fill}" opacity="${opacity}"/>`;
    let drawn = paint.def + column(wide, 0.5) + column(wide * 0.55, 0.7);
    drawn += `<ellipse cx="${width / 2}" cy="${height * 0.9}" rx="${round(width * 0.46 * clamp(t * 3))}" ry="${round(height * 0.06 * clamp(t * 3))}" fill="${shade(color, 0.55)}" opacity="${round(1 - t)}"/>`;
    for (let i = 0; i < 14; i++) {
      const rise = (t * 0.8 + random.next()) % 1;
      drawn += spark(
        width * (0.5 + random.range(-0.36, 0.36)),
        height * (0.92 - rise * 0.85),
        width * random.range(0.02, 0.05),
        i % 2 ? '#ffffff' : shade(color, 0.5),
        clamp((1 - t) * 3) * (1 - rise),
      );
    }
    return drawn;
  },
  /** Rays that turn behind a prize. */
  halo: ({ width, height, t, color, random }) => {
    // Over one loop the 12 rays turn by just a twelfth of the circle, the distance from one ray to
    // the next, so the first frame fits on the last.
    const [x, y, size] = [width / 2, height / 2, Math.min(width, height) / 2];
    return (
      rays(x, y, size * 0.98, 12, (t * turn) / 12, shade(color, 0.35), 0.85) +
      glow(x, y, size * (0.6 + 0.06 * wave(t)), '#ffffff', 0.75) +
      Array.from({ length: 8 }, () =>
        spark(
          x + size * random.range(-0.8, 0.8),
          y + size * random.range(-0.8, 0.8),
          size * 0.1 * wave(t + random.next()),
        ),
      ).join('')
    );
  },
  // Three arrows follow each other a third of a loop apart. Their opacity is 0 at both ends of the
  // way, which hides the leap back to the start.
  arrows: ({ width, height, t, color, words }) => {
    const up = words !== 'down';
    const face = vertical('#ffffff', shade(color, 0.3), color);
    const arrow = (x: number, part: number, size: number) => {
      const y = up ? height * (0.95 - part * 0.8) : height * (0.15 + part * 0.8);
      const tip = up ? -1 : 1;
      return `<path d="M${x} ${round(y + tip * size)}L${x + size} ${round(y)}H${x + size * 0.45}V${round(y - tip * size * 0.8)}H${x - size * 0.45}V${round(y)}H${x - size}Z" fill="${face.fill}" stroke="${shade(color, -0.4)}" stroke-width="${size * 0.14}" stroke-linejoin="round" opacity="${round(Math.sin(part * Math.PI))}"/>`;
    };
    const size = Math.min(width * 0.13, height * 0.16);
    return face.def + [0.2, 0.5, 0.8].map((x, i) => arrow(width * x, (t + i * 0.33) % 1, size)).join('');
  },
  frost: ({ width, height, t, random }) => {
    // The crystals have grown out by about t = 0.42, and the whole picture fades during the last
    // quarter.
    const grow = clamp(t * 2.4);
    let drawn = glow(width / 2, height / 2, width * 0.5, '#bfeaff', 0.7 * grow);
    for (let i = 0; i < 12; i++) {
      const angle = (i / 12) * turn + random.range(-0.2, 0.2);
      const far = Math.min(width, height) * random.range(0.28, 0.46) * grow;
      const [x, y] = [width / 2, height / 2];
      // The two back corners of a shard lie at 0.3 of its length, half a radian to either side of
      // its tip.
      const side = (a: number) =>
        `${round(x + Math.cos(angle + a) * far * 0.3)} ${round(y + Math.sin(angle + a) * far * 0.3)}`;
      drawn += `<path d="M${side(-0.5)}L${round(x + Math.cos(angle) * far)} ${round(y + Math.sin(angle) * far)}L${side(0.5)}Z" fill="${i % 2 ? '#e8f8ff' : '#9fdcff'}" stroke="#5fa8e0" stroke-width="1.5" opacity="0.9"/>`;
    }
    return `<g opacity="${round(clamp((1 - t) * 4))}">${drawn}</g>`;
  },
  /** A cloud that puffs up and thins out. */
  puff: ({ width, height, t, color, random }) => {
    const size = Math.min(width, height);
    return Array.from({ length: 11 }, () => {
      const angle = random.range(0, turn);
      // The circles drift out as `t` grows, while their radius goes from 0.6 to 1.3 of its base
      // and their opacity down to 0.
      const far = size * 0.34 * random.next() * (0.3 + t);
      return `<circle cx="${round(width / 2 + Math.cos(angle) * far)}" cy="${round(height / 2 + Math.sin(angle) * far)}" r="${round(size * random.range(0.08, 0.17) * (0.6 + t * 0.7))}" fill="${random.chance(0.5) ? '#ffffff' : color}" opacity="${round((1 - t) * 0.85)}"/>`;
    }).join('');
  },
  /** Flames behind a car, by how hard it drives. */
  jet: ({ width, height, t, color, random }) => {
    // The flame starts at the right edge and points left, 0.72 to 0.92 of the width long. It
    // flickers twice per loop, and the paler flames inside are the same shape by a smaller share.
    const long = width * (0.72 + 0.2 * wave(t * 2));
    const flame = (share: number, paint: string) =>
      `<path d="M${width} ${round(height / 2 - height * 0.26 * share)}Q${round(width - long * share * 0.6)} ${round(height / 2 - height * 0.3 * share)} ${round(width - long * share)} ${round(height / 2 + Math.sin(t * turn * 2) * 4)}Q${round(width - long * share * 0.6)} ${round(height / 2 + height * 0.3 * share)} ${width} ${round(height / 2 + height * 0.26 * share)}Z" fill="${paint}" opacity="0.85"/>`;
    return (
      flame(1, color) +
      flame(0.7, shade(color, 0.5)) +
      flame(0.4, '#ffffff') +
      Array.from({ length: 5 }, () =>
        spark(width * random.next(), height * random.range(0.2, 0.8), height * 0.1 * wave(t + random.next())),
      ).join('')
    );
  },
  /** Three, two, one, and off. */
  countdown: (frame): string => {
    const words = ['3', '2', '1', 'GO!'];
    // The 0.001 keeps t = 1 on the last word instead of one past the end of the list. At t = 0.5
    // the third word, '1', is just starting.
    const now = Math.min(frame.t * words.length, words.length - 0.001);
    const part = Math.floor(now);
    // The time of a word stops short of 0.8, where `words` begins to fade, so it stands at full
    // strength until the next one. As `kinds` refers to itself here, the return type is written
    // out; it could not be inferred.
    return kinds.words({ ...frame, t: (now - part) * 0.8, words: words[part] });
  },
} satisfies Record<string, Kind>;

/**
 * A drawing added to `kinds` adds its name here, since `satisfies` checks the entries without
 * widening their keys to string.
 */
export type KindName = keyof typeof kinds;
