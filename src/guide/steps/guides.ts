import { GuideId } from '../../ui/registry/GuideId';
import { PageId } from '../../ui/registry/PageId';
import type { GuideStep } from './GuideConfig';

const {
  COMMON_REWARD_PAGE,
  DAILY_TASK_PAGE,
  HUD_PAGE,
  KAICHANG_SELECT_STAR,
  NPC_TALK_PAGE,
  QIYE_GUIMO_MAIN,
  QIYE_POLICY_LIST,
  SELECT_RESULT_STAR,
  TELEPHONE_TALK,
} = PageId;

/** Does something, and is complete when the page that it opens has closed. */
const act = (open_page_id: number, rest: Partial<GuideStep> = {}): GuideStep => ({
  page_id: 0,
  btn: '',
  open_page_id,
  close_page_id: open_page_id,
  ...rest,
});

/** Lines of `tb_guide_msg`. */
const talk = (npc_talk: readonly number[], click_delay = 50): GuideStep =>
  act(NPC_TALK_PAGE, { npc_talk, is_lock: false, click_delay });

/** Something to tap in the window of the tasks, once the last reward has been seen. */
const task = (btn: string): GuideStep => ({
  page_id: DAILY_TASK_PAGE,
  btn,
  open_delay: 400,
  check_page: COMMON_REWARD_PAGE,
});

/** The main quest leads to the office of the boss. */
const toOffice: GuideStep = {
  page_id: HUD_PAGE,
  btn: 'image_RW',
  is_Circle: 1,
  open_delay: 600,
  open_check: true,
  open_page_id: QIYE_GUIMO_MAIN,
};

/** Something to tap there. */
const office = (btn: string, rest: Partial<GuideStep> = {}): GuideStep => ({
  page_id: QIYE_GUIMO_MAIN,
  btn,
  open_delay: 400,
  ...rest,
});

/** The steps of each guide. A main quest names the guide that leads through it. */
export const guides: Readonly<Record<number, readonly GuideStep[]>> = {
  [GuideId.GUID_CREAT]: [
    talk([1, 2, 3, 4]),
    act(KAICHANG_SELECT_STAR, { close_page_id: SELECT_RESULT_STAR, is_lock: false, click_delay: 50 }),
    talk([5, 6]),
  ],
  // The window of the tasks leads from one of the last three steps to another, wherever the player is.
  [GuideId.QUEST_TASKS]: [
    talk([16, 17], 200),
    { page_id: HUD_PAGE, btn: 'btn_hqxhs', open_delay: 600, open_check: true, open_page_id: DAILY_TASK_PAGE },
    task('panel_list,row0,btn_get'),
    task('view_award0'),
    { ...task('btn_close'), close_page_id: DAILY_TASK_PAGE, click_delay: 200 },
  ],
  // The buttons of the office lead on. The last step waits for what the new scale has brought.
  [GuideId.QUEST_QYGM]: [
    act(TELEPHONE_TALK, { npc_talk: [1] }),
    toOffice,
    office('view_guimo,btn_up', { click_delay: 400 }),
    office('btn_close', { close_page_id: QIYE_GUIMO_MAIN }),
  ],
  [GuideId.QUEST_QYGM_ZC]: [
    talk([12, 15]),
    toOffice,
    office('btn_tab,2'),
    office('view_policy_0', { open_check: true, open_page_id: QIYE_POLICY_LIST }),
    { page_id: QIYE_POLICY_LIST, btn: 'list,0,btn_check', open_delay: 600 },
    { page_id: QIYE_POLICY_LIST, btn: 'btn_pick', close_page_id: QIYE_POLICY_LIST },
    office('btn_sure'),
    office('btn_close', { close_page_id: QIYE_GUIMO_MAIN }),
  ],
};
