/*
 * Holds two lists of steps that begin with a talk and a visit to PVE_YZ_MQTZ_PAGE. The first taps
 * a song there and reads the three windows that follow; the second fills a slot on PVEMQ_MUSICBX,
 * finishes it and reads what it gives. A page is left only after the windows opened from it are
 * done.
 */
import { GuideId } from '../../ui/registry/GuideId';
import { GuidePlace } from '../../ui/registry/GuidePlace';
import { PageId } from '../../ui/registry/PageId';
import type { GuideStep } from './GuideConfig';
import { leave, read, talk, tap, visit } from './steps';

const {
  COMMON_ITEM_PAGE,
  COMMON_REWARD_PAGE,
  PVE_YZ_MQTZ_PAGE,
  PVE_YZ_TZ_SUCCESS,
  PVEMQ_BXK,
  PVEMQ_HDBX,
  PVEMQ_MUSICBX,
} = PageId;

/**
 * One step object stands in both lists, so a change made to it through one shows in the other.
 */
const toSongs = visit(GuidePlace.SONGS, PVE_YZ_MQTZ_PAGE);

/** The first famous song, and the music box that it brings. */
export const songGuides: Readonly<Record<number, readonly GuideStep[]>> = {
  [GuideId.QUEST_XUNHUI]: [
    talk([214, 215], 200),
    toSongs,
    { ...tap(PVE_YZ_MQTZ_PAGE, 'list,0'), open_delay: 1000 },
    tap(PVE_YZ_MQTZ_PAGE, 'btn_receive', PVE_YZ_TZ_SUCCESS),
    read(PVE_YZ_TZ_SUCCESS),
    read(COMMON_REWARD_PAGE),
    read(PVEMQ_HDBX),
    leave(PVE_YZ_MQTZ_PAGE),
  ],
  [GuideId.QUEST_XUNHUI1]: [
    talk([216, 217], 200),
    toSongs,
    { ...tap(PVE_YZ_MQTZ_PAGE, 'view_bx', PVEMQ_MUSICBX), open_delay: 1000 },
    tap(PVEMQ_MUSICBX, 'view_bx_0,box_empty', PVEMQ_BXK),
    tap(PVEMQ_BXK, 'list,0'),
    leave(PVEMQ_BXK, 'btn_sure'),
    tap(PVEMQ_MUSICBX, 'view_bx_0,btn_finish_free'),
    { ...tap(PVEMQ_MUSICBX, 'view_bx_0,view_reward', COMMON_ITEM_PAGE), open_delay: 1800 },
    read(COMMON_ITEM_PAGE),
    leave(PVEMQ_MUSICBX),
    leave(PVE_YZ_MQTZ_PAGE),
  ],
};
