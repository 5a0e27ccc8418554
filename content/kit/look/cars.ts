/*
 * Builds the images for racing cars as a record from image path to skin: badges and strips of
 * digits by grade, plates for entrants, a tag and some titles. One row of three colours feeds both
 * the badge and the digits of a grade, so the two stay matched. The record is put together once,
 * when the module loads.
 */
import { title } from './artists';
import { digitSheet, type Skin, skin, tag } from './skin';

/**
 * The order inside a row is light, main, dark, and badge and digits read it by position. A row's
 * index plus one becomes the number in two paths: the first gives tu_scdj1.png and clip_scdj1.png.
 * A row put in the middle would renumber those after it.
 */
const badges = [
  ['#e8ecf4', '#a9b4cb', '#6f7c98'],
  ['#c8f2a8', '#5fc05c', '#36823f'],
  ['#bfe4ff', '#4597f3', '#2560b4'],
  ['#ffeaa0', '#ffa52e', '#b8670c'],
  ['#ffc8ea', '#ea5cc4', '#a02482'],
];

/** The badges of racing teams by their grade, and the digits on them. */
const badge = ([light, main, dark]: readonly string[]): Skin =>
  skin(120, 120, undefined, [
    { draw: 'star', tone: 'night' },
    {
      draw: 'shape',
      fill: [light, main, dark],
      stroke: '#ffffff',
      width: 5,
      radius: 46,
      inset: [14, 14, 14, 14],
    },
    { draw: 'picture', picture: 'racing-car', size: 0.5 },
  ]);
/**
 * Takes only the dark colour, as the edge of white to cream digits. The width grows by 32 for each
 * entry of digitSheet, so the room per digit stays the same when the sheet changes.
 */
const digits = ([, , dark]: readonly string[]): Skin =>
  skin(32 * digitSheet.length, 44, undefined, [
    { draw: 'letters', letters: digitSheet, size: 36, color: ['#ffffff', '#fff0b8'], edge: dark },
  ]);

/** Behind somebody who races; the player shines. */
const entrant = (tone: 'violet' | 'orange'): Skin =>
  skin(172, 140, '40,40,40,40', [
    { draw: 'shadow', inset: [12, 6, 0, 6], opacity: 0.5, blur: 3, radius: 26 },
    { draw: 'plate', tone, radius: 26, lip: 8, inset: [1, 2, 5, 2] },
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#fff6c8',
      width: 3,
      radius: 20,
      inset: [8, 9, 18, 9],
      alpha: 0.7,
    },
  ]);

/**
 * Each row of badges yields two pairs here, so five rows make ten entries.
 */
export const carSkins: Record<string, Skin> = {
  ...Object.fromEntries(
    badges.flatMap((colors, i) => [
      [`ui/qiangchewei_scwf/tu_scdj${i + 1}.png`, badge(colors)],
      [`ui/qiangchewei_scwf/clip_scdj${i + 1}.png`, digits(colors)],
    ]),
  ),
  'ui/qiangchewei_scwf/tu_di4.png': entrant('violet'),
  'ui/qiangchewei_scwf/tu_di5.png': entrant('orange'),
  'ui/qiangchewei_scwf/tu_zdbx2.png': entrant('violet'),
  'ui/qiangchewei_scwf/tu_zdbx3.png': entrant('orange'),
  'ui/qiangchewei_scwf/tu_dq.png': tag('当前', 'green', 104, 40),
  'ui/qiangchewei/tu_xzj.png': title('获得新座驾', 420, 100),
  'ui/qiangchewei/tu_max.png': title('已满级', 240, 70),
  'ui/qiangchewei/bt_ck.png': title('车 库', 240, 72),
  'ui/qiangchewei/bt_zzcj.png': title('制造车间', 320, 72),
  'ui/qiangchewei/bt_4ssc.png': title('4S商城', 300, 72),
};
