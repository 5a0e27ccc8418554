/*
 * Collects the pictures of the artist, shop and record pages under their file names, building most
 * of them from small helpers fed with short lists. The card background is read from widgetSkins
 * while this module loads, so the widgets must be ready before it. The places list feeds both the
 * pale slots and the full tokens, which keeps attribute and picture in the same order in both
 * series. On the gold record each groove is a square whose radius is half its side, hence a
 * circle: an inset of 24 leaves 204 and gets radius 102. Insets of 24 and 48 are dark, 36 and 60
 * light.
 */
import { ink, type ToneName, tones } from '../palette';
import { byQuality, numbered, type Skin, skin, tag, token } from './skin';
import { widgetSkins } from './widgets';

/** The title of a page whose tabs change it. */
export const title = (text: string, width: number, height: number): Skin =>
  skin(width, height, undefined, [
    {
      draw: 'text',
      text,
      size: height * 0.62,
      spacing: 4,
      color: ['#fffbe0', '#ffe16a', '#ff9d2e'],
      edge: ink.outline,
    },
  ]);

/** What can be worn for each attribute, pale as long as the place is empty. */
const places = ['radio', 'carousel-horse', 'notebook', 'headphone', 'microphone'];
/**
 * Handed straight to map, which also passes the index and the array. They are ignored now, but a
 * second parameter added here would silently receive the index.
 */
const empty = (picture: string): Skin =>
  skin(92, 92, undefined, [{ draw: 'picture', picture, size: 0.8, alpha: 0.4 }]);

/**
 * Read with quality - 1, so qualities count from 1: quality 5 gives 'SSR'. The first two share the
 * letter N and differ only in the tone of their tag.
 */
const ranks = ['N', 'N', 'R', 'SR', 'SSR', 'SP', 'UR'];
/**
 * Goes in step with the ranks above, entry by entry: quality 5 takes 'amber' here. Both lists need
 * a new entry when a quality is added, or the tag gets an undefined text or tone.
 */
const rankTones: readonly ToneName[] = ['gray', 'green', 'blue', 'violet', 'amber', 'red', 'pink'];

/** Stamped over goods that cannot be bought any more. */
const stamp = (text: string, color: string): Skin =>
  skin(120, 96, undefined, [
    {
      draw: 'shape',
      fill: '#ffffff',
      stroke: color,
      width: 5,
      radius: 16,
      inset: [22, 4, 22, 4],
      alpha: 0.92,
    },
    { draw: 'text', text, size: 30, color, turn: -4 },
  ]);

/** A disc of gold with its grooves. */
const goldRecord = skin(252, 252, undefined, [
  { draw: 'shadow', inset: [16, 10, 0, 10], opacity: 0.5, blur: 4, radius: 116 },
  {
    draw: 'shape',
    fill: ['#fff3b0', '#ffcf3f', '#f59a1e', '#ffe27a'],
    stroke: '#a85f08',
    width: 5,
    radius: 120,
    inset: [6, 6, 6, 6],
  },
  ...[24, 36, 48, 60].map((side) => ({
    draw: 'shape' as const,
    fill: 'none',
    stroke: side % 24 ? '#fff6cf' : '#c47a12',
    width: 2,
    radius: 126 - side,
    inset: [side, side, side, side] as const,
    alpha: 0.7,
  })),
  {
    draw: 'shape',
    fill: tones.pink.face,
    stroke: tones.pink.edge,
    width: 4,
    radius: 48,
    inset: [78, 78, 78, 78],
  },
  { draw: 'star', tone: 'amber', inset: [96, 96, 96, 96] },
]);

/** Pieces of the pages of artists, of the shop and of the record shelf. */
export const artistSkins: Record<string, Skin> = {
  'ui/yiren1/bt_yiren.png': title('艺 人', 220, 62),
  'ui/yiren1/bt_tujian.png': title('图 鉴', 220, 62),
  'ui/vip2/bt_vip.png': title('VIP特权', 280, 80),
  'ui/vip2/bt_cz.png': title('充 值', 280, 80),
  ...numbered('ui/yiren/tu_zb{0}.png', places.map(empty)),
  'ui/yiren/bt_xzzb.png': title('选择装备', 250, 62),
  'ui/huishou/bt_xzzb.png': title('选择装备', 250, 62),
  'ui/yiren/tu_qhmj.png': tag('已强化至满级', 'amber', 300, 76),
  'ui/yiren/tu_sjmj.png': tag('已升至最高阶', 'amber', 300, 76),
  'ui/yiren/tu_yr1.png': widgetSkins['ui/tongyong/card.png'],
  'ui/huishou/tu_yr1.png': widgetSkins['ui/tongyong/card.png'],
  ...numbered(
    'ui/xuanzejiangli/tu_zb{0}.png',
    places.map((picture) => token(picture, 'violet', 76)),
  ),
  ...numbered(
    'ui/xuanzejiangli/tu_sz{0}.png',
    ['一', '二', '三', '四'].map((number) => tag(number, 'violet', 76, 76)),
  ),
  ...byQuality('ui/yiren/tu_pzk{0}.png', (quality) =>
    tag(ranks[quality - 1], rankTones[quality - 1], 70, 44),
  ),
  ...byQuality('ui/yiren1/tu_tx2_{0}.png', (quality) =>
    skin(148, 148, undefined, [{ draw: 'frame', quality, radius: 24, width: 7 }]),
  ),
  ...numbered(
    'ui/yiren_kezhi/tu_kz_{0}.png',
    (
      [
        ['microphone', 'pink'],
        ['mirror-ball', 'blue'],
        ['guitar', 'green'],
      ] as const
    ).map(([picture, tone]) => token(picture, tone, 100)),
  ),
  ...numbered(
    'ui/yiren/tu_ckmz{0}.png',
    (['gray', 'violet'] as const).map((tone) =>
      skin(92, 92, undefined, [
        { draw: 'plate', tone, radius: 45, lip: 6, inset: [1, 1, 1, 1], gloss: false },
      ]),
    ),
  ),
  'ui/yinyueshangcheng/tu_ysq.png': stamp('已售罄', '#8d879c'),
  'ui/yinyueshangcheng/tu_yhd.png': stamp('已获得', '#3fa02c'),
  'ui/changpianjia/tu_jinpan.png': goldRecord,
  'ui/changpianjia/tu_wsl.png': tag('未收录', 'gray', 100, 36),
};
