import { PageId } from '../../ui/registry/PageId';
import type { GuideStep } from './GuideConfig';
import { GuideId } from './GuideId';

const { NPC_TALK_PAGE, KAICHANG_SELECT_STAR, SELECT_RESULT_STAR } = PageId;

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

/** The steps of each guide. A main quest names the guide that leads through it. */
export const guides: Readonly<Record<number, readonly GuideStep[]>> = {
  [GuideId.GUID_CREAT]: [
    talk([1, 2, 3, 4]),
    act(KAICHANG_SELECT_STAR, { close_page_id: SELECT_RESULT_STAR, is_lock: false, click_delay: 50 }),
    talk([5, 6]),
  ],
};
