/*
 * Draws the guild's meeting hall as SVG text, 720 wide, from back to front. Door, banners and
 * chandelier keep fixed distances from the top, while floor, carpet and plants follow the given
 * height through ground.
 */
import { glow } from '../backdrops';
import { each, floor, type Place, plant, rect, shape, WIDTH } from '../placeParts';
import { icon } from '../svg';

/**
 * x is the middle. The cloth hangs to 440 at both corners but only to 400 in the centre, which
 * cuts the notch.
 */
const banner = (x: number, color: string, dark: string, sign: string) =>
  [
    rect(x - 64, 96, 128, 14, ['#ffe08f', '#c9862e'], 7),
    shape(
      `M${x - 54} 108H${x + 54}V440L${x} 400L${x - 54} 440Z`,
      [color, dark],
      'stroke="#ffd98a" stroke-width="6"',
    ),
    `<circle cx="${x}" cy="226" r="40" fill="#fff" opacity=".22"/>`,
    icon(sign, x, 226, 62),
  ].join('');

/**
 * x is the middle of the shaft. The foot begins 36 above the ground and reaches 4 below it, so it
 * covers the seam with the floor.
 */
const column = (x: number, ground: number) =>
  [
    rect(x - 34, 40, 68, ground - 40, ['#fff4dc', '#f0cf9c']),
    each(3, (i) => rect(x - 22 + i * 18, 76, 7, ground - 116, '#d9ac72', 3, 'opacity=".55"')),
    rect(x - 46, 30, 92, 30, ['#ffe9b8', '#d99a4a'], 8),
    rect(x - 48, ground - 36, 96, 40, ['#ffe0a8', '#c98a42'], 8),
  ].join('');

/** Where the guild meets: banners between columns, a chandelier, and a carpet to the seats of its leaders. */
export const assembly: Place = (h) => {
  // The floor is always 300 deep; extra height goes to the wall.
  const ground = h - 300;
  // The columns come before the floor and the carpet after it, so each part stands on what it
  // should.
  return [
    rect(0, 0, WIDTH, h, ['#4a2a8c', '#7a48b8', '#c46ab0']),
    each(9, (i) => rect(i * 90 - 20, 0, 44, ground, '#fff', 0, 'opacity=".05"')),
    rect(0, 0, WIDTH, 36, ['#ffd98a', '#b87432']),
    shape(
      `M250 ${ground}V620A110 120 0 0 1 470 620V${ground}Z`,
      ['#ffe9b0', '#ffb87a'],
      'stroke="#ffd98a" stroke-width="12"',
    ),
    glow(360, 700, 260, '#fff6d0', 0.85),
    banner(180, '#ff6d9c', '#b92d66', 'crown'),
    banner(540, '#5fb4ff', '#2a52c4', 'musical-notes'),
    column(40, ground),
    column(680, ground),
    floor(ground, h, ['#f0b878', '#b0683e'], '#8a4a2a'),
    shape(`M290 ${ground}H430L560 ${h}H160Z`, ['#f0506a', '#b82448']),
    shape(`M302 ${ground}H312L204 ${h}H178ZM408 ${ground}H418L542 ${h}H516Z`, '#ffd36a'),
    `<path d="M360 0V180" stroke="#8a5a2a" stroke-width="6"/>`,
    shape('M250 200Q360 260 470 200L450 222Q360 282 270 222Z', ['#ffe08f', '#d08a2e']),
    each(5, (i) => {
      const x = 262 + i * 49;
      // Half a sine wave lets the candles follow the sagging ring: the outer ones sit at 196, the
      // middle one 28 lower at 224.
      const y = 196 + Math.sin((i / 4) * Math.PI) * 28;
      return `${glow(x, y - 22, 60, '#fff0b0', 0.9)}<rect x="${x - 5}" y="${y - 20}" width="10" height="24" rx="3" fill="#fffbe6"/><ellipse cx="${x}" cy="${y - 28}" rx="6" ry="10" fill="#ffb02e"/>`;
    }),
    plant(108, ground + 40, 1),
    plant(612, ground + 40, 1),
  ].join('');
};
