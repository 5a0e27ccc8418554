import { app } from '../../core/app';
import { GuideId } from '../../ui/registry/GuideId';
import { GuidePlace } from '../../ui/registry/GuidePlace';
import { PageId } from '../../ui/registry/PageId';
import type { GuideStep } from './GuideConfig';
import { follow, leave, openTab, read, talk, tap, visit } from './steps';

const {
  BUMEN_MAIN_PAGE,
  COLLECTION_INFO_PAGE,
  COLLECTION_UP_PAGE,
  COLLECTION_UP_RESULT_PAGE,
  COLLECTION_WEAR_PAGE,
  MUSIC_SELECT_MODE,
  OVERSEA_PUBLISH,
  STAFF_APPOINT_PAGE,
  STAFF_MAIN_PAGE,
  STAFF_SEARCH,
  STAFF_UP_PAGE,
  STAR_EQUIP_DETAIL_PAGE,
  STAR_EQUIP_STRENG_PAGE,
  STAR_INFO_PAGE,
  STAR_MAIN_PAGE,
  TUTOR_COLLECTION_PAGE,
  TUTOR_GUIDE_STAR_PAGE,
  TUTOR_INFO_PAGE,
  TUTOR_LIST_PAGE,
  WEAR_SP,
} = PageId;

/** The main quest leads to the first tutor. */
const toTutor: GuideStep[] = [
  follow(TUTOR_LIST_PAGE),
  tap(TUTOR_LIST_PAGE, 'view_tutor,list_tutor,0', TUTOR_INFO_PAGE),
];
const fromTutor: GuideStep[] = [leave(TUTOR_INFO_PAGE), leave(TUTOR_LIST_PAGE)];
const toCollections: GuideStep[] = [
  ...toTutor,
  tap(TUTOR_INFO_PAGE, 'btn_collection', TUTOR_COLLECTION_PAGE),
];
const fromCollections: GuideStep[] = [leave(TUTOR_COLLECTION_PAGE), ...fromTutor];

/** Whether the first tutor wears a collection in his first place. */
const isWorn = () => (app.tutorMgr.getTutorsByQuality(-1)[0]?.getCpList()[0]?.id ?? 0) > 0;

/** A good record is made, and goes one of its ways, unless one waits there already. */
const sendGoodRecord = (done: () => boolean): GuideStep[] => [
  { ...visit(GuidePlace.STUDIO, MUSIC_SELECT_MODE), done },
  leave(MUSIC_SELECT_MODE, 'btn_sure', { done }),
];

/** The main quest leads to the equipment of whoever it is about. */
const toEquipment: GuideStep[] = [
  follow(STAR_MAIN_PAGE),
  tap(STAR_MAIN_PAGE, 'list,suiting', STAR_INFO_PAGE),
  openTab(STAR_INFO_PAGE, 2),
];
const fromEquipment: GuideStep[] = [leave(STAR_INFO_PAGE), leave(STAR_MAIN_PAGE)];

/** Guides to equipment, the staff, the tutors, and the ways of good records. */
export const peopleGuides: Readonly<Record<number, readonly GuideStep[]>> = {
  // The list closes itself when something has been put on.
  [GuideId.QUEST_YIREN_EQUIP]: [
    talk([36, 37], 200),
    ...toEquipment,
    { ...tap(STAR_INFO_PAGE, 'box_equip,suiting', WEAR_SP), open_delay: 900 },
    { ...tap(WEAR_SP, 'list,0,btn_use'), quest_id: 16 },
    ...fromEquipment,
  ],
  // The window closes itself when the piece is strong enough.
  [GuideId.QUEST_YIREN_EQUIP_QH]: [
    talk([38], 200),
    ...toEquipment,
    { ...tap(STAR_INFO_PAGE, 'box_equip,suiting', STAR_EQUIP_DETAIL_PAGE), open_delay: 900 },
    tap(STAR_EQUIP_DETAIL_PAGE, 'btn_streng', STAR_EQUIP_STRENG_PAGE),
    leave(STAR_EQUIP_STRENG_PAGE, 'btn_jie', { quest_id: 17 }),
    ...fromEquipment,
  ],
  // The first tap on the row shows its button.
  [GuideId.QUEST_STAFF_SZ]: [
    talk([18, 19], 200),
    follow(BUMEN_MAIN_PAGE),
    tap(BUMEN_MAIN_PAGE, 'view_yg_0', STAFF_APPOINT_PAGE),
    tap(STAFF_APPOINT_PAGE, 'list_staff,0'),
    { ...tap(STAFF_APPOINT_PAGE, 'list_staff,0,btn_use'), quest_id: 37 },
    leave(STAFF_APPOINT_PAGE, 'txt_close'),
    leave(BUMEN_MAIN_PAGE),
  ],
  // The window closes itself when the level is reached.
  [GuideId.QUEST_STAFF_UP]: [
    talk([20], 200),
    follow(STAFF_MAIN_PAGE),
    tap(STAFF_MAIN_PAGE, 'list_staff,0', STAFF_UP_PAGE),
    leave(STAFF_UP_PAGE, 'btn_up', { quest_id: 41 }),
    leave(STAFF_MAIN_PAGE),
  ],
  // The papers of whoever is found are shown first.
  [GuideId.QUEST_STAFF_LT]: [
    talk([21, 22], 200),
    follow(STAFF_MAIN_PAGE),
    openTab(STAFF_MAIN_PAGE, 1),
    tap(STAFF_MAIN_PAGE, 'view_employ,btn_onekey'),
    { ...tap(STAFF_MAIN_PAGE, 'view_employ,btn_zm', STAFF_SEARCH), quest_id: 42 },
    tap(STAFF_MAIN_PAGE, 'view_employ,btn_zs'),
    leave(STAFF_MAIN_PAGE),
  ],
  [GuideId.QUEST_DAOSHI]: [
    talk([23, 24], 200),
    ...toTutor,
    { ...tap(TUTOR_INFO_PAGE, 'btn_jinXiu'), quest_id: 65 },
    ...fromTutor,
  ],
  [GuideId.QUEST_EQUIP_TUTOR]: [
    talk([25], 200),
    ...toTutor,
    tap(TUTOR_INFO_PAGE, 'view_starHead', TUTOR_GUIDE_STAR_PAGE),
    tap(TUTOR_GUIDE_STAR_PAGE, 'list,0'),
    leave(TUTOR_GUIDE_STAR_PAGE, 'btn_use', { quest_id: 66 }),
    ...fromTutor,
  ],
  [GuideId.QUEST_DAOSHI_CP]: [
    talk([26, 27], 200),
    ...toCollections,
    tap(TUTOR_COLLECTION_PAGE, 'view_cp0', COLLECTION_WEAR_PAGE),
    { ...tap(COLLECTION_WEAR_PAGE, 'list,0,btn_replace'), quest_id: 68 },
    leave(COLLECTION_WEAR_PAGE),
    ...fromCollections,
  ],
  // A collection that has been taken off is put on again.
  [GuideId.QUEST_DAOSHI_CP_UP]: [
    talk([28], 200),
    ...toCollections,
    { ...tap(TUTOR_COLLECTION_PAGE, 'view_cp0', COLLECTION_WEAR_PAGE), done: isWorn },
    { ...tap(COLLECTION_WEAR_PAGE, 'list,0,btn_replace'), done: isWorn },
    leave(COLLECTION_WEAR_PAGE),
    tap(TUTOR_COLLECTION_PAGE, 'view_cp0', COLLECTION_INFO_PAGE),
    tap(COLLECTION_INFO_PAGE, 'btn_streng', COLLECTION_UP_PAGE),
    tap(COLLECTION_UP_PAGE, 'btn_sj_yjxz'),
    tap(COLLECTION_UP_PAGE, 'btn_sj_use', COLLECTION_UP_RESULT_PAGE),
    read(COLLECTION_UP_RESULT_PAGE),
    leave(COLLECTION_UP_PAGE),
    ...fromCollections,
  ],
  [GuideId.QUEST_HWFX]: [
    talk([29, 30], 200),
    ...sendGoodRecord(() => app.faxingMgr.overseaBagList.length > 0),
    talk([31], 200),
    visit(GuidePlace.OVERSEAS, OVERSEA_PUBLISH),
  ],
  [GuideId.QUEST_YYHCQ]: [talk([32, 35], 200), ...sendGoodRecord(() => app.musicMgr.checkComposeState())],
};
