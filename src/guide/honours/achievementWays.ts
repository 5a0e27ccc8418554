/*
 * Maps the category of an achievement to the way that leads the player to where it is made. The
 * ways are built once, when the module loads, and categories with the same destination can share
 * one object. From 0 to 33 each category stands either in the map or in `withoutWay`, so a new one
 * needs a place in one of them.
 */
import { BuildingId } from '../../ui/registry/BuildingId';
import { GuidePlace } from '../../ui/registry/GuidePlace';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { openStores } from '../../ui/root/openPage';
import { lead, page, place, type Way } from '../ways';

/**
 * Shared by categories 8 to 11: a change here moves all four.
 */
const artists = page(PageId.STAR_MAIN_PAGE, [SystemId.SYS_STAR]);
/**
 * Serves categories 12 to 16, and names no system, unlike its two neighbours.
 */
const tutors = page(PageId.TUTOR_LIST_PAGE);
/**
 * Serves categories 30 and 31.
 */
const avenue = page(PageId.AVENUE_XG101_PAGE, [SystemId.SYS_AVENUE]);

/** Categories that rise by themselves: nothing leads there. */
export const withoutWay: readonly number[] = [0, 7, 18, 19, 20, 21];

/** Where an achievement is made, by its category. */
export const achievementWays: Readonly<Record<number, Way>> = {
  1: page(PageId.PLAYER_INFO_PAGE),
  2: page(PageId.SELECT_CARD, [SystemId.SYS_EXPLORE]),
  3: place(GuidePlace.STUDIO),
  4: place(GuidePlace.STUDIO),
  5: place(GuidePlace.STUDIO),
  6: lead(openStores),
  8: artists,
  9: artists,
  10: artists,
  11: artists,
  12: tutors,
  13: tutors,
  14: tutors,
  15: tutors,
  16: tutors,
  17: place(GuidePlace.STUDIO),
  22: page(PageId.STAFF_MAIN_PAGE, [SystemId.SYS_FANGKE]),
  23: page(PageId.TONGGAO_PAGE, [SystemId.SYS_YRTG]),
  24: page(PageId.PVE_YZ_MQTZ_PAGE, [SystemId.SYS_XUNHUI]),
  25: page(PageId.SELECT_XHYC_PAGE, [SystemId.SYS_XHYC]),
  26: page(PageId.DRAFT_MAIN_PAGE, [SystemId.SYS_DRAFT]),
  27: page(PageId.SHANGYEYANCHU_MAIN_PAGE, [SystemId.SYS_SHANGYEYANCHU]),
  28: page(PageId.MUSIC_FESTIVAL_MAIN_PAGE, [SystemId.SYS_FESTIVAL]),
  29: page(PageId.ZHUANJI_DABANG_PAGE),
  30: avenue,
  31: avenue,
  32: page(PageId.PUB_HYH_MAIN_PAGE, [SystemId.SYS_GONGGUAN]),
  33: page<number>(PageId.BUMEN_MAIN_PAGE, [], (department) => department.setData(BuildingId.BUILD_LUYIN)),
};
