import { GuideId } from '../../ui/registry/GuideId';
import { GuidePlace } from '../../ui/registry/GuidePlace';
import { PageId } from '../../ui/registry/PageId';
import type { GuideStep } from './GuideConfig';
import { leave, talk, tap, visit } from './steps';

const {
  PVE_EDIT_SEL_STAR_PAGE,
  PVE_ENTER_MAP,
  PVE_MENDIAN_CP_INFO,
  PVE_MENDIAN_REWARD,
  PVE_MENDIAN_XUANCHUAN,
} = PageId;

const toStores = visit(GuidePlace.STORES, PVE_ENTER_MAP);
/** Something to tap in the store; its page takes a while to come in. */
const store = (btn: string, page?: number): GuideStep => ({
  ...tap(PVE_ENTER_MAP, btn, page),
  open_delay: 900,
});
const home = leave(PVE_ENTER_MAP, 'btn_close', { open_delay: 1200 });

/** A shelf gets better until its quest is done. */
const improve = (quest: number, line: number): GuideStep[] => [
  talk([line], 200),
  toStores,
  store('box_slots,suiting', PVE_MENDIAN_CP_INFO),
  { ...tap(PVE_MENDIAN_CP_INFO, 'btn_up'), quest_id: quest },
  leave(PVE_MENDIAN_CP_INFO, 'btn_close', { open_delay: 800 }),
  home,
];

/** The first days of the record stores. */
export const storeGuides: Readonly<Record<number, readonly GuideStep[]>> = {
  [GuideId.QUEST_MEN_DIAN1]: [
    talk([60, 61], 200),
    toStores,
    { ...store('view_1,box_buy'), quest_id: 29 },
    home,
  ],
  // From here on the goals of the city show the way.
  [GuideId.QUEST_MEN_DIAN2]: [
    talk([67, 68], 200),
    toStores,
    store('btn_get', PVE_MENDIAN_REWARD),
    { page_id: PVE_MENDIAN_REWARD, btn: '', close_page_id: PVE_MENDIAN_REWARD, is_lock: false },
  ],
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
  // The street shows somebody who could have a flyer.
  [GuideId.QUEST_MEN_DIAN4]: [
    talk([65], 200),
    toStores,
    store('btn_xc', PVE_MENDIAN_XUANCHUAN),
    talk([66], 800),
    { page_id: PVE_MENDIAN_XUANCHUAN, btn: '', quest_id: 47 },
    leave(PVE_MENDIAN_XUANCHUAN, 'btn_close', { open_delay: 1500 }),
    home,
  ],
  [GuideId.QUEST_MEN_DIAN5]: improve(43, 62),
  [GuideId.QUEST_MENDIAN_UP1]: improve(49, 69),
  [GuideId.QUEST_MENDIAN_UP2]: improve(51, 70),
  [GuideId.QUEST_MENDIAN_UP3]: improve(123, 71),
};
