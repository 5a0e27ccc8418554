/*
 * Turns short lists of tones, qualities and texts into the pictures of player profiles: head
 * frames, title plates, medals and grounds. The lists are mapped to skins and then named by
 * numbered or byQuality, so a place in a list matters as much as its content.
 */
import { type Quality, qualities, type ToneName, tones } from '../palette';
import { byQuality, numbered, type Skin, skin } from './skin';

/** The name of a title on a plate, which is also read where it stands small before the name of a player. */
const title = (text: string, tone: ToneName): Skin =>
  skin(150, 50, undefined, [
    { draw: 'plate', tone, radius: 24, lip: 5, inset: [1, 1, 1, 1] },
    { draw: 'text', text, size: 29, dy: -3, edge: tones[tone].edge },
  ]);

/**
 * The order gives the pictures their numbers, so new titles belong at the end; one put in the
 * middle would shift the names of those after it.
 */
const titles: readonly [string, ToneName][] = [
  ['初出茅庐', 'green'],
  ['小有名气', 'green'],
  ['金牌经纪', 'blue'],
  ['造星专家', 'violet'],
  ['音乐教父', 'orange'],
  ['榜首常客', 'pink'],
  ['商界精英', 'blue'],
  ['传奇老板', 'red'],
];

/**
 * Two pages use this same object under their own paths, so a change here reaches both.
 */
const cross: Skin = skin(64, 64, undefined, [
  { draw: 'glyph', glyph: 'close', color: '#f2545b', edge: '#ffffff', size: 0.72 },
]);

/** Medals by rank, and what they are for. */
const medals: readonly ToneName[] = ['sand', 'blue', 'amber', 'red'];
/**
 * Has no plate of its own, only a white rim that sets the picture off from whatever lies behind
 * it.
 */
const honour = (picture: string): Skin =>
  skin(100, 100, undefined, [{ draw: 'picture', picture, size: 0.92, rim: '#ffffff' }]);

/** A ground in the colours of a quality. */
const ground = ({ rim, field, edge }: (typeof qualities)[Quality]): Skin =>
  skin(120, 140, '30,30,36,30', [
    { draw: 'sheet', fill: field, frame: rim, edge, radius: 20, width: 4, shadow: 4 },
  ]);

/** Around the head of a player. */
const frames: readonly Quality[] = [2, 3, 4, 5, 7];

/**
 * Head frames are numbered by their place in the list and not by quality: the fifth one has
 * quality 7, since 6 is left out. ch_0 is written before the numbered titles, so a title that got
 * the same path would replace it.
 */
export const profileSkins: Record<string, Skin> = {
  ...numbered(
    'ui/touxiangxiugai/tu_txk{0}.png',
    frames.map((quality) =>
      skin(110, 110, undefined, [{ draw: 'frame', quality, hollow: true, radius: 24, width: 9 }]),
    ),
  ),
  'ui/chenghao/ch_0.png': title('暂无称号', 'gray'),
  ...numbered(
    'ui/chenghao/ch_{0}.png',
    titles.map(([text, tone]) => title(text, tone)),
  ),
  'ui/gerenxinxi/tu_cw.png': cross,
  'ui/laobanshi/tu_cw.png': cross,
  ...byQuality('ui/gerenxinxi/tu_yrdi{0}.png', (quality) => ground(qualities[quality])),
  ...numbered(
    'ui/renwu_hz/tu_di{0}.png',
    medals.map((tone) =>
      skin(140, 140, undefined, [
        { draw: 'plate', tone, radius: 66, lip: 9, inset: [4, 4, 4, 4] },
        { draw: 'shape', fill: '#ffffff', radius: 50, alpha: 0.35, inset: [18, 20, 26, 20] },
      ]),
    ),
  ),
  'ui/renwu_hz/tu_changpian.png': honour('optical-disk'),
  'ui/renwu_hz/tu_yiren.png': honour('microphone'),
  'ui/renwu_hz/tu_xiaoliang.png': honour('chart-increasing'),
  'ui/renwu_hz/tu_jiangbei.png': honour('trophy'),
  'ui/renwu_hz/tu_diqiu.png': honour('globe-showing-asia-australia'),
  'ui/renwu_hz/tu_liwu.png': honour('wrapped-gift'),
};
