import { GuideId } from '../../ui/registry/GuideId';
import { PageId } from '../../ui/registry/PageId';
import type { GuideStep } from './GuideConfig';
import { leave, talk, tap } from './steps';

const {
  COMMON_REWARD_PAGE,
  PVE_EDIT_SEL_STAR_PAGE,
  PVE_ENTER_MAP,
  PVE_MENDIAN_CP_INFO,
  PVE_MENDIAN_REWARD,
  PVE_MENDIAN_XUANCHUAN,
} = PageId;

/** In the park. */
const STORES = 12;
const toStores: GuideStep = {
  page_id: 0,
  btn: '',
  move_type: STORES,
  open_check: true,
  open_page_id: PVE_ENTER_MAP,
};
/** Something to tap in the store; its page takes a while to come in. */
const store = (btn: string, page?: number): GuideStep => ({
  ...tap(PVE_ENTER_MAP, btn, page),
  open_delay: 900,
});
const home = leave(PVE_ENTER_MAP, 'btn_close', { open_delay: 1200, check_page: COMMON_REWARD_PAGE });

/** A shelf gets better until its quest is done, or until its page says that it is good enough. */
const improve = (line: number, shelf: number, rest: Partial<GuideStep> = {}): GuideStep[] => [
  talk([line], 200),
  toStores,
  store(`view_${shelf},image_cp`, PVE_MENDIAN_CP_INFO),
  { ...tap(PVE_MENDIAN_CP_INFO, 'btn_up'), close_page_id: PVE_MENDIAN_CP_INFO, ...rest },
];

/** The first days of the record stores. */
export const storeGuides: Readonly<Record<number, readonly GuideStep[]>> = {
  // The store says itself that a shelf has been bought.
  [GuideId.QUEST_MEN_DIAN1]: [talk([60, 61], 200), toStores, store('view_1,box_buy'), home],
  // From here on the goals of the city show the way.
  [GuideId.QUEST_MEN_DIAN2]: [
    talk([67, 68], 200),
    toStores,
    store('btn_get', PVE_MENDIAN_REWARD),
    { page_id: PVE_MENDIAN_REWARD, btn: '', close_page_id: PVE_MENDIAN_REWARD, is_lock: false },
  ],
  // The list says itself that an artist has been chosen.
  [GuideId.QUEST_MEN_DIAN3]: [
    talk([63, 64], 200),
    toStores,
    store('btn_xc', PVE_MENDIAN_XUANCHUAN),
    tap(PVE_MENDIAN_XUANCHUAN, 'view0', PVE_EDIT_SEL_STAR_PAGE),
    tap(PVE_EDIT_SEL_STAR_PAGE, 'list,0'),
    { ...tap(PVE_EDIT_SEL_STAR_PAGE, 'btn_use'), close_page_id: PVE_EDIT_SEL_STAR_PAGE },
    leave(PVE_MENDIAN_XUANCHUAN, 'btn_close', { open_delay: 1500 }),
    home,
  ],
  // The street shows somebody who could have a flyer, and says when enough of them have been given.
  [GuideId.QUEST_MEN_DIAN4]: [
    talk([65], 200),
    toStores,
    store('btn_xc', PVE_MENDIAN_XUANCHUAN),
    talk([66], 800),
    { page_id: PVE_MENDIAN_XUANCHUAN, btn: '' },
    leave(PVE_MENDIAN_XUANCHUAN, 'btn_close', { open_delay: 1500 }),
    home,
  ],
  [GuideId.QUEST_MEN_DIAN5]: [
    ...improve(62, 0, { quest_id: 43 }),
    leave(PVE_MENDIAN_CP_INFO, 'btn_close', { open_delay: 800 }),
    home,
  ],
  [GuideId.QUEST_MENDIAN_UP1]: [...improve(69, 0), home],
  [GuideId.QUEST_MENDIAN_UP2]: [...improve(70, 1), home],
  [GuideId.QUEST_MENDIAN_UP3]: [...improve(71, 2), home],
};
