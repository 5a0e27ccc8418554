/*
 * Turns a skin, which holds states made of layers, into the text of an SVG picture. Each state is
 * drawn at the origin, its layers in list order so that later ones lie over earlier ones, and is
 * then moved down to its own place. A layer is first cut down to its inset, then goes to the
 * painter that its `draw` names, and the painter answers with plain markup. Painters keep nothing
 * from call to call; what they share is the supply of names for clips, masks and filters, which is
 * reset once before each drawing.
 */
import { icon as emoji, round as r, shade, star, sticker, text } from '../pictures/svg';
import { glyphs } from './look/glyphs';
import {
  type Area,
  box,
  definition,
  down,
  frame,
  glow,
  gradient,
  name,
  paint,
  painted,
  path,
  record,
  resetShapeNames,
  rim,
  rounded,
  soft,
  sparkle,
  within,
} from './look/shapes';
import type { Layer, Skin } from './look/skin';
import { qualities, tones } from './palette';

/**
 * `Extract` narrows the layer to the one kind, so that a painter sees just the options of its own
 * `draw`.
 */
type Draw<Kind extends Layer['draw']> = (layer: Extract<Layer, { draw: Kind }>, area: Area) => string;

/** The whole picture of a skin: its states one below the other. */
export function skinSvg(skin: Skin): string {
  // The size is that of all states together, not of a single one.
  const [width, height] = skin.size;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawSkin(skin)}</svg>`;
}

/** The same without the enclosing element, for a drawing that has its own. */
export function drawSkin(skin: Skin): string {
  // This has to come before the first layer and not between states: ids must differ within one SVG
  // document, and all states end up in the same one.
  resetShapeNames();
  const [w, whole] = skin.size;
  // A size of [100, 240] with three states gives each a height of 80, at offsets 0, 80 and 160.
  // Without states the result is an empty string.
  const h = whole / skin.states.length;
  return skin.states
    .map((layers, i) => {
      const drawn = layers.map((layer) => drawLayer(layer, { x: 0, y: 0, w, h })).join('');
      // The first state has an offset of 0 and needs no group around it.
      return i ? `<g transform="translate(0 ${i * h})">${drawn}</g>` : drawn;
    })
    .join('');
}

function drawLayer(layer: Layer, whole: Area): string {
  // Insets go clockwise from the top. In a state of 100 by 80, [4, 6, 10, 8] leaves an area at 8,
  // 4 that is 86 wide and 66 high.
  const [top, right, bottom, left] = layer.inset ?? [0, 0, 0, 0];
  const area = { x: left, y: top, w: whole.w - left - right, h: whole.h - top - bottom };
  // TypeScript can't tell that the painter found by `layer.draw` fits this very layer, hence the
  // cast. The mapped type of `painters` keeps the pairs right.
  const svg = (painters[layer.draw] as Draw<any>)(layer, area);
  // Compared with undefined, so that an alpha of 0 still counts and hides the layer.
  return layer.alpha === undefined ? svg : `<g opacity="${layer.alpha}">${svg}</g>`;
}

/**
 * The mapped type asks for one painter per kind of layer: a new kind in `Layer` doesn't compile
 * until it has its painter here.
 */
const painters: { [Kind in Layer['draw']]: Draw<Kind> } = {
  /** A raised piece of candy: buttons, ribbons, badges. */
  plate({ tone, radius, lip = 8, pressed = false, gloss = true }, { x, y, w, h }) {
    // Two things are called lip: the option is a height, the one of the tone is a colour and goes
    // by `side` here.
    const { face, lip: side, edge } = tones[tone];
    // Corners can't be rounder than half the shorter side; without a radius the ends become half
    // circles when the plate is wider than high.
    const round = Math.min(radius ?? h / 2, h / 2, w / 2);
    // A pressed plate sinks but keeps 3 of its lip. With h 80 and lip 8 the top spans 3 to 69 at
    // rest and 8 to 74 when pressed, while the side ends at 77 in both cases, so the foot of the
    // button stays put.
    const sunk = pressed ? lip - 3 : 0;
    const top = { x: x + 3, y: y + 3 + sunk, w: w - 6, h: h - 6 - lip };
    const { x: fx, y: fy, w: fw, h: fh } = top;
    const inner = Math.max(round - 3, 1);
    const shine = fh * 0.42;
    return [
      box({ x, y: y + sunk, w, h: h - sunk }, round, edge),
      box(
        { x: x + 3, y: fy + lip / 2, w: fw, h: h - 3 - (fy - y) - lip / 2 },
        inner,
        down(shade(side, 0.12), side),
      ),
      box(top, inner, pressed ? down(face[2], face[1], face[1]) : down(face[0], face[1], face[2])),
      rim(top, inner, pressed ? 0.35 : 0.75),
      gloss &&
        box(
          { x: fx + inner * 0.3, y: fy + 4, w: fw - inner * 0.6, h: shine },
          Math.min(inner * 0.8, shine / 2),
          down('#fff/.5', '#fff/.08'),
        ),
      gloss && box({ x: fx + inner * 0.6, y: fy + fh - 7, w: fw - inner * 1.2, h: 3 }, 1.5, '#fff', 0.22),
      gloss && !pressed && fh > 30 && sparkle(fx + inner * 0.42, fy + inner * 0.42, Math.max(inner * 0.3, 5)),
    ]
      .filter(Boolean)
      .join('');
  },

  /** Pressed into the paper: lists, inputs, tracks. */
  well({ fill, edge, radius = 20, depth = 5 }, { x, y, w, h }) {
    // The hole ends 1.5 above the white box that is drawn first, which leaves a thin light line
    // along the lower edge.
    const hole = { x, y, w, h: h - 1.5 };
    // The inner shade is a blurred outline, larger than the hole and clipped to it, so that just
    // its inward part remains. It reaches much further out at the bottom than at the top, which
    // makes the shade fall from above.
    const clip = name();
    const blur = name();
    return [
      box({ x, y: y + 1.5, w, h: h - 1.5 }, radius, '#fff', 0.65),
      box(hole, radius, down(...fill)),
      `<clipPath id="${clip}">${box(hole, radius, '#000')}</clipPath>`,
      `<filter id="${blur}" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur stdDeviation="${depth * 0.7}"/></filter>`,
      `<g clip-path="url(#${clip})"><g filter="url(#${blur})">${frame({ x: x - 4, y: y - 4 + depth * 0.3, w: w + 8, h: h + 14 }, radius + 4, edge, depth + 5, 0.7)}</g></g>`,
    ].join('');
  },

  /** A sheet of paper in a coloured frame, with a soft shadow below. */
  sheet({ fill, frame: colors, edge, radius = 36, width = 7, grooves = false, shadow = 8 }, { x, y, w, h }) {
    // Corners inside the frame are smaller by its width, so that both curves run in parallel: 36
    // and 7 give 29. The radius has to exceed the width by more than 1.5, as the page takes that
    // much off again.
    const inner = radius - width;
    // The paper gives up the height of the shadow, so that the shadow finds its place within the
    // area. A shadow of 0 drops that layer and lets the paper fill the whole height.
    const whole = { x, y, w, h: h - shadow };
    const page = within(whole, width);
    const clip = name();
    return [
      shadow &&
        soft({ x: x + 2, y: y + shadow, w: w - 4, h: h - shadow - 2 }, radius, '#2a1046', 0.4, shadow * 0.45),
      box(whole, radius, edge),
      box(within(whole, 2), radius - 2, down(...colors)),
      frame(within(whole, 3.5), radius - 3, down('#fff/.95', '#fff/.25'), 1.6),
      box(page, inner, edge, 0.55),
      box(within(page, 1.5), inner - 1.5, down(...fill)),
      grooves &&
        `<clipPath id="${clip}">${box(within(page, 1.5), inner - 1.5, '#000')}</clipPath><g clip-path="url(#${clip})" fill="none" stroke="${colors[colors.length - 1]}">${record(page.x + page.w, page.y + page.h, 92)}${record(page.x, page.y, 74)}</g>`,
    ]
      .filter(Boolean)
      .join('');
  },

  /** A ribbon with folded ends, for titles. */
  ribbon({ tone }, { x, y, w, h }) {
    const { face, lip, edge } = tones[tone];
    // The band leaves 16 of the height to the ends that hang out below it. A tail shows 46 beside
    // the band and runs another 22 behind it.
    const [band, tail, fold] = [h - 16, 46, 22];
    const end = (side: 1 | -1) => {
      // Distances count inward from the outer edge of the given side, so one outline serves both
      // ends. With x 0 and w 400, a distance of 2 means 398 on the right and 2 on the left.
      const at = (dx: number, py: number) => `${r(side > 0 ? x + w - dx : x + dx)} ${r(py)}`;
      const bottom = y + h - 2;
      // The fourth number pair of this outline is the notch, 20 inward and halfway down the tail.
      // The inner part up to `tail + fold` is covered later by the band, so the ends must be drawn
      // first.
      const notch = `M${at(tail + fold, y + 22)}L${at(2, y + 22)}L${at(20, (y + 22 + bottom) / 2)}L${at(2, bottom)}L${at(tail + fold, bottom)}Z`;
      return [
        path(notch, down(face[2], lip), `stroke="${edge}" stroke-width="3" stroke-linejoin="round"`),
        path(
          `M${at(18, y + 29)}L${at(tail, y + 29)}M${at(18, bottom - 7)}L${at(tail, bottom - 7)}`,
          'none',
          'stroke="#ffe3a1" stroke-width="2.5" stroke-linecap="round" opacity=".7"',
        ),
        path(`M${at(tail, y + band)}L${at(tail + fold, y + band)}L${at(tail + fold, bottom)}Z`, edge),
      ].join('');
    };
    // Both tails come off the width, so a ribbon has to be wider than 92 to have a band at all.
    const front = { x: x + tail, y, w: w - tail * 2, h: band };
    const { x: bx, w: bw } = front;
    return [
      soft({ ...front, y: y + 8 }, 14, '#2a1046', 0.35, 4),
      end(1),
      end(-1),
      box(front, 16, edge),
      box(within(front, 3), 13, down(face[0], face[1], face[2])),
      box({ x: bx + 9, y: y + 6, w: bw - 18, h: band * 0.36 }, 9, down('#fff/.55', '#fff/.1')),
      box({ x: bx + 14, y: y + band - 12, w: bw - 28, h: 2.5 }, 1.2, '#ffe7a8', 0.95),
      rim(within(front, 3), 13, 0.8),
      sparkle(bx + 14, y + 14, 7),
    ].join('');
  },

  /** The frame of an item or a person, by quality. */
  frame({ quality, hollow = false, radius = 18, width = 6 }, area) {
    const { x, y, w, h } = area;
    // `rim` is also the name of an imported function, so the colours get another one here.
    const { rim: colors, field, edge } = qualities[quality];
    // One more than the plain difference: radius 18 and width 6 give 13.
    const inner = radius - width + 1;
    const inside = within(area, width);
    /** So far from both edges the middle of the ring turns. */
    const corner = radius * 0.3 + width * 0.35;
    // Two outlines in one path: with the even-odd rule the space within the inner one stays empty.
    // That is how a hollow frame lets the picture behind it show through.
    const ring = `M${rounded(within(area, 1.5), radius - 1)}M${rounded(inside, inner)}`;
    return [
      !hollow && box(within(area, 1), radius, edge),
      !hollow && box(inside, inner, glow(field[0], field[1])),
      !hollow &&
        box({ ...within(inside, 3), h: inside.h * 0.4 }, Math.max(inner - 3, 3), down('#fff/.55', '#fff/0')),
      path(ring, down(...colors), `fill-rule="evenodd" stroke="${edge}" stroke-width="2"`),
      path(
        `M${r(x + radius)} ${r(y + 4.5)}H${r(x + w - radius)}`,
        'none',
        'stroke="#fff" stroke-width="2.5" stroke-linecap="round" opacity=".85"',
      ),
      !hollow && radius < w / 3 && quality >= 5 && sparkle(x + w - radius + 4, y + radius - 5, 6),
      radius < w / 3 && quality >= 6 && path(star(x + corner, y + h - corner, 7), '#fff', 'opacity=".9"'),
    ]
      .filter(Boolean)
      .join('');
  },

  shape({ fill, radius = 0, stroke, width = 2 }, area) {
    // Half of a stroke lies outside its path. The box shrinks by that half, so a stroke of 4 on
    // 100 by 40 goes round a box of 96 by 36 and stays within the area.
    const half = stroke ? width / 2 : 0;
    const line = stroke ? `stroke="${stroke}" stroke-width="${width}"` : '';
    return box(within(area, half), radius, painted(fill), 1, line);
  },

  shadow({ color = '#2a1046', opacity = 0.35, blur = 4, radius = 20 }, area) {
    return soft(area, radius, color, opacity, blur);
  },

  /** A light that fades to its rim, behind treasures and chosen things. */
  light({ color }, area) {
    // An opacity is appended to the colour, which therefore has to come without one of its own.
    return box(area, Math.max(area.w, area.h), glow(`${color}/.95`, `${color}/0`));
  },

  /** Beams from the middle, for moments of joy. */
  rays({ color, count }, { x, y, w, h }) {
    // The shorter side decides the reach, so the beams form a circle in the middle of an oblong
    // area.
    const [cx, cy, far] = [x + w / 2, y + h / 2, Math.min(w, h) / 2];
    const mask = name();
    const beam = (i: number) => {
      // A beam fills the first half of its share of the circle. With a count of 12 each share has
      // 30 degrees: beam 1 goes from 30 to 45 and leaves a gap up to 60.
      const [from, to] = [i, i + 0.5].map((part) => (part / count) * Math.PI * 2);
      const at = (angle: number) => `${r(cx + Math.cos(angle) * far)} ${r(cy + Math.sin(angle) * far)}`;
      return `M${r(cx)} ${r(cy)}L${at(from)}L${at(to)}Z`;
    };
    const beams = path(Array.from({ length: count }, (_, i) => beam(i)).join(''), color);
    // In a mask, brightness and opacity decide how much shows. White that thins out to nothing
    // makes all beams fade together towards the rim, while they keep a single flat colour.
    const fade = glow('#fff/.9', '#fff/.45', '#fff/0');
    return `${definition(fade)}<mask id="${mask}"><circle cx="${cx}" cy="${cy}" r="${far}" fill="${paint(fade)}"/></mask><g mask="url(#${mask})">${beams}</g>`;
  },

  letters({ letters, size, color, edge }, { x, y, w, h }) {
    // Each letter stands in the middle of an equal field, whatever its own width: three letters
    // across 300 have their centres at 50, 150 and 250.
    const field = w / letters.length;
    const fill = down(...color);
    const sign = (char: string, i: number) =>
      text(char, x + field * (i + 0.5), y + h / 2, {
        size,
        fill: paint(fill),
        stroke: edge,
        strokeWidth: size * 0.09,
      });
    // The fill is defined once, ahead of the letters that refer to it.
    return definition(fill) + Array.from(letters, sign).join('');
  },

  band({ fill, line }, area) {
    const { x, y, w, h } = area;
    // The outer colours have an opacity of 0, so the band and its two lines melt away at the left
    // and right ends.
    const across = (...colors: string[]) => gradient('linearGradient', colors);
    const edge = across(`${line}/0`, `${line}/.9`, `${line}/0`);
    return [
      box(area, 0, across(`${fill}/0`, `${fill}/.86`, `${fill}/.92`, `${fill}/.86`, `${fill}/0`)),
      box({ x: x + w * 0.1, y, w: w * 0.8, h: 2.5 }, 0, edge),
      box({ x: x + w * 0.1, y: y + h - 2.5, w: w * 0.8, h: 2.5 }, 0, edge),
    ].join('');
  },

  /** A vinyl record with a shine across its grooves. */
  record({ label }, { x, y, w, h }) {
    // One unit stays free around the disc. The other radii are shares of `size`, so the record
    // keeps its proportions.
    const [cx, cy, size] = [x + w / 2, y + h / 2, Math.min(w, h) / 2 - 1];
    const ring = (part: number, extra: string) =>
      `<circle cx="${r(cx)}" cy="${r(cy)}" r="${r(size * part)}" ${extra}/>`;
    // The constant 0.4 keeps grooves visible on small records: a size of 50 gives a stroke of 1.1,
    // a size of 10 still 0.54.
    const grooves = [0.9, 0.8, 0.7, 0.6, 0.5].map((part) =>
      ring(part, `fill="none" stroke="#6a5a8a" stroke-width="${r(size * 0.014 + 0.4)}" opacity=".6"`),
    );
    const at = (angle: number) =>
      `${r(cx + Math.cos(angle) * size * 0.95)} ${r(cy + Math.sin(angle) * size * 0.95)}`;
    // A wedge of 0.45 radians, about 26 degrees. The two that are drawn start at -2.5 and 0.6,
    // nearly opposite each other; the label is painted after them and hides where they meet.
    const shine = (angle: number) =>
      `M${r(cx)} ${r(cy)}L${at(angle)}A${r(size * 0.95)} ${r(size * 0.95)} 0 0 1 ${at(angle + 0.45)}Z`;
    const face = down(...tones[label].face);
    return [
      ring(1, 'fill="#150d24"'),
      ring(0.96, 'fill="#2b2140"'),
      ...grooves,
      path(shine(-2.5) + shine(0.6), '#fff', 'opacity=".16"'),
      definition(face),
      ring(0.36, `fill="${paint(face)}" stroke="#fff" stroke-width="${r(size * 0.03)}"`),
      ring(0.07, 'fill="#fff"'),
    ].join('');
  },

  star({ tone, hollow = false }, { x, y, w, h }) {
    const { face, lip, edge } = tones[tone];
    const [cx, cy, size] = [x + w / 2, y + h / 2 + h * 0.03, Math.min(w, h) / 2 - 2];
    // Strokes with round joins soften the points, and half of their width adds to the star. The
    // edge thus reaches 0.84 + 0.17 of the size, which the smaller factors below allow for.
    const join = (color: string, width: number) =>
      `stroke="${color}" stroke-width="${r(width)}" stroke-linejoin="round"`;
    // An empty place for a star is one faint dark shape, without any colour of the tone.
    if (hollow) return path(star(cx, cy, size * 0.84), '#000', `${join('#000', size * 0.2)} opacity=".28"`);
    return [
      path(star(cx, cy + size * 0.05, size * 0.84), edge, join(edge, size * 0.34)),
      path(star(cx, cy + size * 0.05, size * 0.82), lip, join(lip, size * 0.14)),
      path(
        star(cx, cy - size * 0.03, size * 0.8),
        down(face[0], face[1], face[2]),
        join(face[1], size * 0.1),
      ),
      path(star(cx - size * 0.04, cy - size * 0.14, size * 0.42), '#fff', 'opacity=".45"'),
    ].join('');
  },

  /** A drawn sign such as a cross or an arrow. */
  glyph({ glyph, color = '#fff', edge, size = 0.5, turn = 0, dy = 0 }, { x, y, w, h }) {
    // Glyphs are drawn on a field of 24 by 24. A size of 0.5 in a square of 96 gives a scale of 2,
    // so the field becomes 48 wide.
    const scale = (Math.min(w, h) * size) / 24;
    // SVG applies these from right to left: the middle of the glyph goes to the origin, is scaled
    // and turned there, and moves to its place last. In another order the glyph would swing around
    // a corner.
    const place = `translate(${r(x + w / 2)} ${r(y + h / 2 + dy)}) rotate(${turn}) scale(${r(scale)}) translate(-12 -12)`;
    const { d, solid } = glyphs[glyph];
    // An open glyph consists of its stroke alone and must not be filled. Widths are in units of
    // the glyph and grow with its scale.
    const draw = (paint: string, width: number) =>
      path(
        d,
        solid ? paint : 'none',
        `stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`,
      );
    // The edge is the same drawing with a stroke wider by 4, put underneath, so 2 units of it show
    // on either side.
    const base = solid ? 1.5 : 4;
    return `<g transform="${place}">${edge ? draw(edge, base + 4) : ''}${draw(color, base)}</g>`;
  },

  picture({ picture, size = 0.8, dx = 0, dy = 0, turn = 0, rim: outline }, { x, y, w, h }) {
    const side = Math.min(w, h) * size;
    // The shift belongs to the centre, so a turn goes around the moved picture and not around the
    // middle of the area.
    const [cx, cy] = [x + w / 2 + dx, y + h / 2 + dy];
    const drawn = `<g transform="rotate(${turn} ${r(cx)} ${r(cy)})">${emoji(picture, cx, cy, side)}</g>`;
    return outline ? sticker(drawn, outline, side) : drawn;
  },

  text(
    { text: words, size, color = '#fff', edge, rim: outer, dx = 0, dy = 0, spacing = 0, turn = 0 },
    { x, y, w, h },
  ) {
    const [cx, cy] = [x + w / 2 + dx, y + h / 2 + dy];
    const fill = painted(color);
    // Letter spacing also follows the last letter and would push centred words to the left by half
    // of it; a spacing of 10 is made up for by 5. Within this function `paint` is a plain value
    // and hides the imported one.
    const write = (paint: string, stroke?: string, strokeWidth?: number) =>
      text(words, cx + spacing / 2, cy, { size, fill: paint, stroke, strokeWidth, spacing });
    // From the widest to the narrowest, or the outer strokes would cover the inner ones. At size
    // 40 with a rim they measure 6.8, 4.4 and 3.6. A rim needs an edge as well, since the second
    // line is filled with it.
    const lines = [
      outer && write(outer, outer, size * 0.17),
      outer && `<g transform="translate(0 ${r(size * 0.05)})">${write(edge!, edge, size * 0.11)}</g>`,
      write(paint(fill), edge, size * (outer ? 0.09 : 0.125)),
    ];
    return `${definition(fill)}<g transform="rotate(${turn} ${r(cx)} ${r(cy)})">${lines.filter(Boolean).join('')}</g>`;
  },

  path({ path: d, fill = 'none', stroke, width = 3 }, { x, y }) {
    // The path keeps its own units and isn't fitted to the area: just the upper left corner
    // counts, and width and height have no effect.
    const line = stroke
      ? `stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`
      : '';
    return `<g transform="translate(${x} ${y})">${path(d, painted(fill), line)}</g>`;
  },
};
