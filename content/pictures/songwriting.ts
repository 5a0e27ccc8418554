/*
 * Draws the word signs of songwriting: ribbons, tilted stamps and two headings. The group that a
 * pattern catches is the key into tags or stamps, and the pair of words and colour found there is
 * spread into tag or stamp, followed by the canvas.
 */
import { heading } from './interface';
import type { Canvas, Recipe } from './recipe';
import { round, shade, text, vertical } from './svg';

/** A word on a ribbon. */
const tag = (words: string, color: string, { width, height }: Canvas): string => {
  const face = vertical(shade(color, 0.25), color);
  // The tighter limit wins: at 86 by 40 two characters get min(24.8, 34.4) = 24.8, while a longer
  // word shrinks to fit the width.
  const size = Math.min(height * 0.62, (width * 0.8) / words.length);
  return `${face.def}<path d="M2 4H${width - 2}L${width - 12} ${height / 2}L${width - 2} ${height - 4}H2Z" fill="${face.fill}" stroke="${shade(color, -0.45)}" stroke-width="3" stroke-linejoin="round"/>${text(words, width * 0.47, height / 2, { size, fill: '#fff', stroke: shade(color, -0.5), strokeWidth: size * 0.1 })}`;
};

/** A word as if stamped on a sleeve. */
const stamp = (words: string, color: string, { width, height }: Canvas): string => {
  // At 150 by 80 the width decides: three characters get 111 / 3 = 37, four get 27.75.
  const size = Math.min(height * 0.5, (width * 0.74) / words.length);
  return `<g transform="rotate(-9 ${width / 2} ${height / 2})"><rect x="8" y="${round(height * 0.16)}" width="${width - 16}" height="${round(height * 0.68)}" rx="10" fill="#2a1450" fill-opacity=".55" stroke="${color}" stroke-width="4"/>${text(words, width / 2, height / 2, { size, fill: color, stroke: '#2a1450', strokeWidth: size * 0.1 })}</g>`;
};

const tags: Record<string, [words: string, color: string]> = {
  zs: ['专属', '#ff6d9c'],
  tj: ['推荐', '#ff9a2e'],
};
const stamps: Record<string, [words: string, color: string]> = {
  ywc: ['已创作', '#ffe27a'],
  max: ['最高评级', '#ffe27a'],
  mj: ['改编满级', '#ffe27a'],
  whd: ['未获得', '#d9ccff'],
};

/** What songs are created and adapted with. */
export const songwritingRecipes: Recipe[] = [
  {
    pattern: /^ui\/gequ(?:chuangzuo|gaibian)\/tu_(zs|tj)\.png$/,
    size: [86, 40],
    // The alternatives in the pattern have to be keys of tags, since spreading undefined throws.
    draw: (c) => tag(...tags[c.match[1]], c),
  },
  {
    pattern: /^ui\/(?:gequ(?:chuangzuo|gaibian)|changpianjia)\/tu_(ywc|max|mj|whd)\.png$/,
    size: [150, 80],
    draw: (c) => stamp(...stamps[c.match[1]], c),
  },
  {
    pattern: /^ui\/gequgaibian\/bt_gqgb\.png$/,
    size: [300, 84],
    draw: (c) => heading('歌曲改编', true, c),
  },
  {
    pattern: /^ui\/gequgaibian\/bt_cg\.png$/,
    size: [440, 110],
    draw: (c) => heading('改编成功', true, c),
  },
];
