/*
 * Ties each timed event to its banner picture, its page and the condition for its red dot. The
 * hall makes one banner for each entry and stacks them in list order, so moving an entry moves its
 * banner. Nothing is stored here: the conditions read the current state at each call.
 */
import { app } from '../../../core/app';
import { EventType, gameEvent, isRunning } from '../../../objects/global/timedEvents';
import { PageId } from '../../../ui/registry/PageId';
import { hasContestReward } from '../contests/contests';
import { hasDjPlay } from '../djNight/djNight';
import { hasWish, hasWishPresent } from '../wish/due';
import { hasSkinGift } from './skinGift';

/** Where a timed event takes place. */
export interface EventPage {
  readonly type: number;
  /** Its banner in the hall. */
  readonly picture: string;
  readonly page: number;
  /** Something calls the player there. */
  readonly isDue?: () => boolean;
  /** It can be entered as soon as it is announced. */
  readonly isAlwaysOpen?: boolean;
}

/**
 * The place is the index of the game's state and doesn't follow the list order: the entries below
 * use 1, 0 and 2.
 */
const game = (type: number, picture: string, page: number, place: number): EventPage => ({
  type,
  picture,
  page,
  // The state counts only while this game is the current one.
  isDue: () => gameEvent() === type && app.player.getGameCenterState(place)[0] > 0,
  isAlwaysOpen: true,
});

/** In the order in which they stand in the hall. */
export const eventPages: readonly EventPage[] = [
  {
    type: EventType.XYZM,
    picture: 'tu_xyzm',
    page: PageId.ACTIVITY_XYZM_MAIN_PAGE,
    // An announced event shows no dot, even if a wish is at hand.
    isDue: () => isRunning(EventType.XYZM) && (hasWish() || hasWishPresent()),
  },
  { type: EventType.PFLB, picture: 'tu_pflb', page: PageId.ACTIVITY_SKIN_GIFT_PAGE, isDue: hasSkinGift },
  { type: EventType.KSZD, picture: 'tu_kszd', page: PageId.ACTIVITY_KSZD_PAGE, isDue: hasContestReward },
  { type: EventType.DJZY, picture: 'tu_djzy', page: PageId.ACTIVITY_DJZY_MAIN_PAGE, isDue: hasDjPlay },
  {
    type: EventType.ZJDB,
    picture: 'tu_zjdb',
    page: PageId.ZHUANJI_DABANG_PAGE,
    isDue: () => app.activityMgr.getZhuanJiDaBangState() || app.activityMgr.getZhuanJiDaBangTask(),
  },
  game(EventType.YXZX_BY, 'tu_sjc', PageId.GAME_CENTER_MAIN, 1),
  game(EventType.YXZX_CGW, 'tu_cgw', PageId.PARK_RESPOND_MAIN_PAGE, 0),
  game(EventType.YXZX_MF, 'tu_yddr', PageId.GRID_GAME_MAIN, 2),
];

/**
 * An entry without a condition yields undefined, which becomes false.
 */
export const isEventDue = ({ isDue }: EventPage): boolean => !!isDue?.();
export const isAnyEventDue = (): boolean => eventPages.some(isEventDue);
