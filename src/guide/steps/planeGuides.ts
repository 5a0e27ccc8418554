/*
 * Lays out the taps that lead a player through buying a plane, sending one out and improving one,
 * as lists of steps keyed by GuideId. Each list starts from the main quest, which opens
 * PLANE_MAIN_PAGE. The buying and improving lists then open a tab before they tap inside view_shop
 * or view_manage, while the dispatch list goes straight to view_tour. The first two leave their
 * pages again, inner ones first; the last ends on the tap that carries quest_id 118.
 */
import { GuideId } from '../../ui/registry/GuideId';
import { PageId } from '../../ui/registry/PageId';
import type { GuideStep } from './GuideConfig';
import { follow, leave, openTab, read, tap } from './steps';

const { PLANE_DETAIL_PAGE, PLANE_DISPATCH_PAGE, PLANE_GOT_PAGE, PLANE_MAIN_PAGE, PLANE_SHOPING_PAGE } =
  PageId;

/** The first plane, its first flight, and its next level. */
export const planeGuides: Readonly<Record<number, readonly GuideStep[]>> = {
  [GuideId.QUEST_PLANE_BUY]: [
    follow(PLANE_MAIN_PAGE),
    openTab(PLANE_MAIN_PAGE, 2),
    tap(PLANE_MAIN_PAGE, 'view_shop,list_shop,3,view_item_0', PLANE_DETAIL_PAGE),
    tap(PLANE_DETAIL_PAGE, 'btn_buy', PLANE_GOT_PAGE),
    read(PLANE_GOT_PAGE),
    leave(PLANE_DETAIL_PAGE),
    leave(PLANE_MAIN_PAGE),
  ],
  [GuideId.QUEST_PLANE_PAI]: [
    follow(PLANE_MAIN_PAGE),
    // The destinations appear one after the other.
    { ...tap(PLANE_MAIN_PAGE, 'view_tour,view_shop_0'), open_delay: 1600 },
    tap(PLANE_MAIN_PAGE, 'view_tour,view_info,btn_sure'),
    { ...tap(PLANE_MAIN_PAGE, 'view_tour,image_add', PLANE_DISPATCH_PAGE), open_delay: 900 },
    tap(PLANE_DISPATCH_PAGE, 'list,0'),
    leave(PLANE_DISPATCH_PAGE, 'btn_sure'),
    tap(PLANE_MAIN_PAGE, 'view_tour,list,0'),
    tap(PLANE_MAIN_PAGE, 'view_tour,btn_sure', PLANE_SHOPING_PAGE),
    leave(PLANE_SHOPING_PAGE),
    leave(PLANE_MAIN_PAGE),
  ],
  [GuideId.QUEST_PLANE_UP]: [
    follow(PLANE_MAIN_PAGE),
    openTab(PLANE_MAIN_PAGE, 1),
    tap(PLANE_MAIN_PAGE, 'view_manage,list,0'),
    { ...tap(PLANE_MAIN_PAGE, 'view_manage,btn_streng'), open_delay: 900, quest_id: 118 },
  ],
};
