import { app } from '../../core/app';
import type { TabbedPageBase } from '../../ui/page/TabbedPageBase';
import { PageId } from '../../ui/registry/PageId';
import type { GuideStep } from './GuideConfig';

/** Does something, and is complete when the page that it opens has closed. */
export const act = (open_page_id: number, rest: Partial<GuideStep> = {}): GuideStep => ({
  page_id: 0,
  btn: '',
  open_page_id,
  close_page_id: open_page_id,
  ...rest,
});

/** Lines of `tb_guide_msg`. */
export const talk = (npc_talk: readonly number[], click_delay = 50): GuideStep =>
  act(PageId.NPC_TALK_PAGE, { npc_talk, is_lock: false, click_delay });

/** Something that is over once the player has closed it. */
export const read = (page_id: number, btn = '', rest: Partial<GuideStep> = {}): GuideStep => ({
  page_id,
  btn,
  close_page_id: page_id,
  is_lock: false,
  click_delay: 200,
  ...rest,
});

/** The main quest leads to a page. */
export const follow = (open_page_id: number): GuideStep => ({
  page_id: PageId.HUD_PAGE,
  btn: 'image_RW',
  is_Circle: 1,
  open_delay: 400,
  open_check: true,
  open_page_id,
});

/** A place to which the player is led, where he opens a page. */
export const visit = (move_type: number, open_page_id: number): GuideStep => ({
  page_id: 0,
  btn: '',
  move_type,
  open_check: true,
  open_page_id,
});

/** A control that leads to another page, or that only wants to be tapped. */
export const tap = (page_id: number, btn: string, open_page_id?: number): GuideStep => ({
  page_id,
  btn,
  is_Circle: 1,
  open_delay: 500,
  ...(open_page_id === undefined ? {} : { open_check: true, open_page_id }),
});

/** A tab of a window, which may be open already. */
export const openTab = (page_id: number, tab: number): GuideStep => ({
  ...tap(page_id, `btn_tab,${tab}`),
  done: () => (app.uiRoot.general.getPage(page_id) as TabbedPageBase | undefined)?.selectIdx === tab,
});

export const isThere = (page_id: number): boolean => app.uiRoot.general.isOpened(page_id);

/** The way out of a page: its close button, or another one that closes it too. */
export const leave = (page_id: number, btn = 'btn_close', rest: Partial<GuideStep> = {}): GuideStep => ({
  page_id,
  btn,
  open_delay: 300,
  close_page_id: page_id,
  // The player may have left it together with another one.
  ...(btn === 'btn_close' ? { done: () => !isThere(page_id) } : {}),
  ...rest,
});
