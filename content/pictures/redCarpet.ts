/*
 * Draws a place outdoors in the evening: a lit photo wall at half the height, a red carpet that
 * widens towards the viewer, and a roped barrier on both sides. Positions follow from the given
 * height through the ground line, while the horizontal ones are fixed for a width of 720. One side
 * of the barrier is computed and then mirrored, so the two always match. The layers run from the
 * sky to the camera flashes, which lie on top.
 */
import { beams, crowd, glow, skyline, sparkles } from './backdrops';
import { each, type Place, rect, shape, WIDTH } from './placeParts';
import { icon, round, shade } from './svg';

/** A golden post of the barrier, which gets larger towards the viewer. */
const post = (x: number, y: number, size: number) =>
  `<g transform="translate(${round(x)} ${round(y)}) scale(${round(size)})"><ellipse rx="26" ry="7" fill="#5a1c44" opacity=".5"/><path d="M-7 0V-104H7V0Z" fill="#f0a83c"/><path d="M-7 0V-104H-2V0Z" fill="#ffe9a8"/><ellipse rx="20" ry="6" cy="-2" fill="#c47a22"/><circle cy="-112" r="13" fill="#ffd45a"/><circle cx="-4" cy="-116" r="4" fill="#fff8d8"/></g>`;

/**
 * Four signs repeated over the wall; the pattern below is worked out for this count.
 */
const signs = ['musical-notes', 'glowing-star', 'microphone', 'sparkling-heart'];

/** The wall that everybody is photographed in front of, and the carpet that leads there. */
export const redCarpet: Place = (h, random) => {
  const ground = h * 0.5;
  const wall = { x: 110, y: ground - 330, w: 500, h: 330 };
  const steps = [0, 1, 2, 3];
  /** Where the barrier stands, from far to near, on the left side. */
  const at = (i: number): [x: number, y: number, size: number] => {
    // The exponent pushes the posts together in the distance: t is 0, about 0.17, about 0.52 and
    // 1.
    const t = (i / 3) ** 1.6;
    // The first post stands at x = 228 in size 0.6, the last at -22 in size 2.1, partly outside
    // the picture, with its foot 96 above the lower edge.
    return [228 - 250 * t, ground + 34 + (h - ground - 130) * t, 0.6 + 1.5 * t];
  };
  const rope = steps
    .slice(1)
    .map((i) => {
      // Each rope hangs between a post and the one before it, fixed at 96 of the post's own units,
      // just below the ball. The control point lies lower, which makes it sag.
      const [[x1, y1, s1], [x2, y2, s2]] = [at(i - 1), at(i)];
      return `<path d="M${round(x1)} ${round(y1 - 96 * s1)}Q${round((x1 + x2) / 2 - 4)} ${round((y1 + y2) / 2 - 30 * s2)} ${round(x2)} ${round(y2 - 96 * s2)}" fill="none" stroke="#8f1440" stroke-width="${round(11 * s2)}" stroke-linecap="round"/>`;
    })
    .join('');
  // Posts follow the ropes so that they cover their ends.
  const barrier = rope + steps.map((i) => post(...at(i))).join('');
  const flash = (x: number, y: number, r: number) =>
    `${glow(x, y, r * 2.6, '#ffffff', 0.9)}<path d="M${round(x - r)} ${round(y)}L${round(x)} ${round(y - 4)}L${round(x + r)} ${round(y)}L${round(x)} ${round(y + 4)}ZM${round(x)} ${round(y - r)}L${round(x + 4)} ${round(y)}L${round(x)} ${round(y + r)}L${round(x - 4)} ${round(y)}Z" fill="#fff"/>`;
  // In the grid of five by four signs, adding the row to the index keeps equal signs apart;
  // without it a step down and to the left would be 4 and repeat the sign along diagonals. The
  // carpet comes after both crowds and runs past the lower corners, from -40 to 760. Mirroring
  // maps x to 720 - x, so the far post at 228 gets its partner at 492, each 24 from the carpet.
  return [
    rect(0, 0, WIDTH, h, ['#24125c', '#5a2a9c', '#b0489c', '#ff8f86']),
    sparkles(random, 40, WIDTH, h * 0.3, 8),
    `<g opacity=".55">${skyline(random, 740, ground, Math.min(430, h * 0.3), '#4a2488', ['#ffe3a0', '#ffb7e0'], 9)}</g>`,
    ...[60, 660].map((x) => beams(x, -60, h * 0.62, ['#ffe9b0', '#ff9ae0'], 3, 0.9)),
    rect(wall.x - 14, wall.y - 16, wall.w + 28, wall.h + 16, ['#ffe59a', '#d98a2e'], 10),
    rect(wall.x, wall.y, wall.w, wall.h, ['#fff6fb', '#ffd3e8'], 4),
    each(20, (i) =>
      icon(
        signs[(i + Math.floor(i / 5)) % signs.length],
        wall.x + 54 + (i % 5) * 98,
        wall.y + 50 + Math.floor(i / 5) * 78,
        50,
        'opacity=".75"',
      ),
    ),
    each(
      6,
      (i) =>
        `${glow(wall.x + 20 + i * 92, wall.y - 18, 54, '#fff3c4', 0.95)}<circle cx="${wall.x + 20 + i * 92}" cy="${round(wall.y - 18)}" r="10" fill="#fff"/>`,
    ),
    rect(0, ground, WIDTH, h - ground, ['#6a3a86', '#3c1c5c', '#28103f']),
    crowd(random, 150, ground + 40, 30, shade('#4a2468', -0.2)),
    `<g transform="translate(570 0)">${crowd(random, 150, ground + 40, 30, shade('#4a2468', -0.2))}</g>`,
    shape(`M252 ${ground}H468L760 ${h}H-40Z`, ['#ff5a7c', '#d8284f', '#9c1440']),
    shape(`M330 ${ground}H390L470 ${h}H250Z`, ['#fff/.3', '#fff/.06']),
    `<path d="M252 ${round(ground)}L-40 ${h}M468 ${round(ground)}L760 ${h}" stroke="#ffd45a" stroke-width="6"/>`,
    barrier,
    `<g transform="translate(720 0) scale(-1 1)">${barrier}</g>`,
    flash(52, ground + 4, 30),
    flash(120, ground - 40, 20),
    flash(648, ground - 22, 34),
    flash(700, ground + 34, 20),
  ].join('');
};
