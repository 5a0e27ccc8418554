/*
 * Gives the gift pages their pictures by activity type, and two text helpers for time left and for
 * coloured parts. The picture tables are built once, when the module loads, by filling short names
 * into a path pattern.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { ActivityData } from '../../../objects/player/ActivityData';
import { AssetPath } from '../../../ui/registry/AssetPath';

const { ACT_TYPE_MRLB, ACT_TYPE_TQLB, ACT_TYPE_MRCZ } = ActivityData;
const { ACT_TYPE_STAR_LIMIT_GIFT, ACT_TYPE_TUTOR_LIMIT_GIFT, ACT_TYPE_ZY_LIMIT_GIFT } = ActivityData;
const { ACT_TYPE_MOUNT_LIMIT_GIFT, ACT_TYPE_TIAN_TIAN, ACT_TYPE_LEI_JI } = ActivityData;

/** The way to each kind of gifts. */
export const entryPictures: Readonly<Record<number, string>> = picturesOf('libaorukou/tu_rk_{0}.jpg', {
  [ACT_TYPE_MRLB]: 'mrlb',
  [ACT_TYPE_TQLB]: 'tqlb',
  [ACT_TYPE_MRCZ]: 'mrcz',
  [ACT_TYPE_STAR_LIMIT_GIFT]: 'yrlb',
  [ACT_TYPE_TUTOR_LIMIT_GIFT]: 'dslb',
  [ACT_TYPE_ZY_LIMIT_GIFT]: 'zylb',
  [ACT_TYPE_MOUNT_LIMIT_GIFT]: 'zjlb',
  [ACT_TYPE_TIAN_TIAN]: 'czlb',
  [ACT_TYPE_LEI_JI]: 'czlb',
});

/**
 * Only these names are the same in the three sets below; the two payment types differ from set to
 * set, so they are written out there.
 */
const limited = {
  [ACT_TYPE_STAR_LIMIT_GIFT]: 'yrlb',
  [ACT_TYPE_TUTOR_LIMIT_GIFT]: 'dslb',
  [ACT_TYPE_ZY_LIMIT_GIFT]: 'zylb',
  [ACT_TYPE_MOUNT_LIMIT_GIFT]: 'zjlb',
};
export const tabPictures = picturesOf('houtailibao/btn_{0}.png', {
  ...limited,
  [ACT_TYPE_LEI_JI]: 'ljlb',
  [ACT_TYPE_TIAN_TIAN]: 'lxcz',
});
export const bannerPictures = picturesOf('houtailibao/tu_{0}.jpg', {
  ...limited,
  [ACT_TYPE_LEI_JI]: 'ljcz',
  [ACT_TYPE_TIAN_TIAN]: 'mrcz',
});
export const titlePictures = picturesOf('houtailibao/bt_{0}.png', {
  ...limited,
  [ACT_TYPE_LEI_JI]: 'lclb',
  [ACT_TYPE_TIAN_TIAN]: 'lxcz',
});

/**
 * The tables above call this while the module loads, which works because a function declaration is
 * hoisted; a const arrow here would throw. With the first pattern, 'mrlb' becomes
 * 'libaorukou/tu_rk_mrlb.jpg' behind the ui path.
 */
function picturesOf(pattern: string, names: Readonly<Record<number, string>>): Record<number, string> {
  const pictures = Object.entries(names).map(([type, name]) => [
    type,
    AssetPath.ui + StringUtil.substitute(pattern, name),
  ]);
  return Object.fromEntries(pictures);
}

/** How long an activity still runs. */
export function restOf(end: number, format: (seconds: number) => string): string {
  // An end equal to now gives 0 and already counts as over.
  const rest = end - app.now;
  return rest > 0 ? `${format(rest)}后结束` : '活动已结束';
}

/** A part of a text that tells whether something is reached or left. */
export const colored = (text: string, isGood: boolean): string =>
  `<span style='color:${isGood ? '#98ff6f' : '#ff6866'}'>${text}</span>`;
