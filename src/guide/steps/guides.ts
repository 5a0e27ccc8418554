import { PageId } from '../../ui/registry/PageId';
import type { GuideStep } from './GuideConfig';
import { GuideId } from './GuideId';

const {
  COMMON_REWARD_PAGE,
  DAILY_TASK_PAGE,
  HUD_PAGE,
  KAICHANG_SELECT_STAR,
  NPC_TALK_PAGE,
  QIYE_GUIMO_MAIN,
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
  // The quest leads to the office of the boss, whose button leads on. The last step waits for what it has brought.
  [GuideId.QUEST_QYGM]: [
    act(TELEPHONE_TALK, { npc_talk: [1] }),
    { page_id: HUD_PAGE, btn: 'image_RW', open_delay: 600, open_check: true, open_page_id: QIYE_GUIMO_MAIN },
    { page_id: QIYE_GUIMO_MAIN, btn: 'view_guimo,btn_up', open_delay: 400, click_delay: 400 },
    { page_id: QIYE_GUIMO_MAIN, btn: 'btn_close', open_delay: 400, close_page_id: QIYE_GUIMO_MAIN },
  ],
};
