/*
 * Builds the picture as one string of SVG, painted back to front: wall, beams, glow, floor,
 * curtains, and the sparkles last so that they lie on top.
 */
import { beams, glow, sparkles } from './backdrops';
import { each, type Place, rect, shape } from './placeParts';

/** The stage behind the great doors, dark but for its stars. */
export const drawHall: Place = (h, random) => {
  const floor = h * 0.76;
  // The folds slant to the side: at i = 3 one spans 92 to 126 at the top but 44 to 72 below, and
  // ends 24 higher than the first.
  const curtain = each(4, (i) =>
    shape(
      `M${i * 34 - 10} 0H${i * 34 + 24}L${i * 20 + 12} ${floor + 34 - i * 8}Q${i * 20 - 2} ${floor + 50 - i * 8} ${i * 20 - 16} ${floor + 34 - i * 8}Z`,
      i % 2 ? ['#7a2a8c', '#3c1050'] : ['#5c1c74', '#2a0a3c'],
    ),
  );
  return [
    rect(0, 0, 720, h, ['#150830', '#2c1262', '#5c2496', '#3a1060']),
    beams(360, -60, h * 0.95, ['#b88aff', '#7ab8ff', '#ff9ad8'], 9, 1.2),
    glow(360, h * 0.42, 420, '#c98aff', 0.55),
    rect(0, floor, 720, h - floor, ['#8a3fb4', '#2c0f54']),
    `<ellipse cx="360" cy="${floor + 60}" rx="330" ry="52" fill="#e0b0ff" opacity=".45"/><ellipse cx="360" cy="${floor + 56}" rx="230" ry="32" fill="#fff" opacity=".35"/>`,
    curtain,
    `<g transform="translate(720 0) scale(-1 1)">${curtain}</g>`,
    sparkles(random, 80, 720, h, 9),
  ].join('');
};
