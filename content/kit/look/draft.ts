/*
 * Supplies the images of the draft: titles, plates for names, round stages, the words for a won or
 * lost fight, and ribbons. Most come from builders that differ only by text or tone; the stage is
 * computed, with its lamps placed along an ellipse.
 */
import { type ToneName, tones } from '../palette';
import { title } from './artists';
import { numbered, type Skin, skin } from './skin';

/** Where a name stands below its figure. */
const plate = (tone: ToneName): Skin =>
  skin(224, 140, '40,40,40,40', [
    { draw: 'shadow', inset: [12, 6, 0, 6], opacity: 0.5, blur: 3, radius: 26 },
    { draw: 'plate', tone, radius: 26, lip: 8, inset: [1, 2, 5, 2] },
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#fff6c8',
      width: 3,
      radius: 20,
      inset: [8, 9, 18, 9],
      alpha: 0.8,
    },
  ]);

/** A round stage with lamps along its edge, for one. */
export const platform = (tone: ToneName): Skin => {
  // The first face shade starts the top, the second ends it and starts the side, and edge ends the
  // side.
  const { face, edge } = tones[tone];
  // Nine lamps, listed from the right end to the left.
  const lamps = Array.from({ length: 9 }, (_, i) => {
    // The added half centres each lamp in its ninth of the half circle: 10°, 30° and so on up to
    // 170°. No lamp lands on the very end.
    const angle = (Math.PI * (i + 0.5)) / 9;
    // The sine stays positive, so lamps sit on the front side only. The first lands at 226, 55,
    // the middle one at 120, 78, and the last at 14, 55.
    const [x, y] = [120 + 108 * Math.cos(angle), 50 + 28 * Math.sin(angle)].map(Math.round);
    // Two half arcs make the circle, because an SVG arc that ends where it starts draws nothing.
    return { draw: 'path', path: `M${x - 5} ${y}a5 5 0 1 0 10 0a5 5 0 1 0 -10 0Z`, fill: '#fff6c8' } as const;
  });
  // Side, top, white floor, then lamps: in the middle the side runs from 68 to 88, so the lamp at
  // 78 would vanish if the side came later.
  return skin(240, 96, undefined, [
    { draw: 'path', path: 'M8 38A112 30 0 0 0 232 38V56A112 32 0 0 1 8 56Z', fill: [face[1], edge] },
    {
      draw: 'path',
      path: 'M8 38A112 30 0 0 1 232 38A112 30 0 0 1 8 38Z',
      fill: [face[0], face[1]],
      stroke: '#fff6c8',
      width: 3,
    },
    { draw: 'path', path: 'M42 37A78 18 0 0 1 198 37A78 18 0 0 1 42 37Z', fill: '#ffffff' },
    ...lamps,
  ]);
};

/**
 * Lettering for a fight's end, without rim or ground.
 */
const outcome = (text: string, color: readonly string[], edge: string): Skin =>
  skin(120, 56, undefined, [{ draw: 'text', text, size: 42, spacing: 4, color, edge }]);

/** The draft of the whole country, and the gifts for whoever plays much. */
export const draftSkins: Record<string, Skin> = {
  'ui/jingjichang/bt_qmxx.png': title('全民选秀', 300, 70),
  'ui/jingjichang/bt_phb.png': title('排行榜', 300, 70),
  'ui/jingjichang/bt_sd.png': title('选秀商店', 300, 70),
  'ui/jingjichang/bt_xxzr.png': title('选秀阵容', 300, 70),
  'ui/xingguangdadao/bt_szzr.png': title('上阵艺人', 300, 70),
  ...numbered('ui/jingjichang/tu_rdi{0}.png', (['pink', 'blue', 'violet'] as const).map(plate), 3),
  ...numbered('ui/jingjichang/tu_tai{0}.png', (['blue', 'pink', 'violet'] as const).map(platform)),
  'ui/jingjichang/tu_shengli1.png': outcome('胜利', ['#fffbe0', '#ffd23f', '#ff8a1e'], '#8c1f3c'),
  'ui/jingjichang/tu_shengli2.png': outcome('失败', ['#ffffff', '#a8b4d0'], '#34406e'),
  'ui/shengji/tu_di0.png': skin(560, 150, undefined, [{ draw: 'ribbon', tone: 'pink' }]),
  'ui/shengji/tu_di0_1.png': skin(560, 150, undefined, [{ draw: 'ribbon', tone: 'blue' }]),
  'ui/wanfalibao/bt_yclb.png': title('演出礼包', 300, 70),
  'ui/wanfalibao/bt_xxlb.png': title('选秀礼包', 300, 70),
  'ui/wanfalibao/bt_dwlb.png': title('段位礼包', 300, 70),
  'ui/wanfalibao/bt_zllb.png': title('占领礼包', 300, 70),
};
