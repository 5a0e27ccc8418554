/*
 * Draws the music festival's tag, ribbons, news about ranks and bands for places, keyed by image
 * path. In the numbered lists the order of the skins decides their numbers.
 */
import type { ToneName } from '../palette';
import { numbered, type Skin, skin, tag } from './skin';

/**
 * Golden unless told otherwise; only the news of a falling rank passes cool colours and a matching
 * edge.
 */
const words = (text: string, colors = ['#fff7c2', '#ffd23f', '#ff9a2e'], edge = '#a3320f'): Skin =>
  skin(400, 100, undefined, [{ draw: 'text', text, size: 70, color: colors, edge }]);

/**
 * The size is fixed, so the ribbons differ by tone alone.
 */
const ribbon = (tone: ToneName): Skin => skin(320, 84, undefined, [{ draw: 'ribbon', tone }]);

/** A band of places, in the colour of its chest. */
const band = (fill: readonly string[], frame: readonly string[], edge: string): Skin =>
  skin(120, 100, '30,40,34,40', [{ draw: 'sheet', fill, frame, edge, radius: 24, width: 5, shadow: 5 }]);

/**
 * Reordering a list below would put a picture under another's path.
 */
export const festivalSkins: Record<string, Skin> = {
  'ui/yinyuejie/tu_lzz.png': tag('录制中', 'red', 132, 48),
  'ui/yinyuejie/tu_gc8.png': ribbon('blue'),
  'ui/yinyuejie/tu_gc8_1.png': ribbon('pink'),
  ...numbered('ui/yinyuejie/tu_zi{0}.png', [
    words('名次上升'),
    words('荣登榜单'),
    words('名次下降', ['#ffffff', '#d5e2f5', '#9db4d6'], '#3b4b70'),
  ]),
  ...numbered('ui/yinyuejie/tu_jlyl{0}.png', [
    band(['#fff8d8', '#ffe59a'], ['#ffdf7c', '#f5a52e'], '#b0700f'),
    band(['#fff0fb', '#f6cdf2'], ['#f2a8ea', '#c964c8'], '#8a3690'),
    band(['#eef6ff', '#c6e0fb'], ['#a5cdf8', '#5c98e0'], '#2f62a8'),
  ]),
};
