/*
 * Checks the page of the main quest in a sample game, and the destinations of some quest types
 * with stubs for the managers that they ask. Each test starts with a new game at quest 3, where
 * gotoQuest is replaced so that nothing travels. The last test goes through the sample data
 * instead, and looks for a destination for each quest type, and for the guides, pages and controls
 * that are named there.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { TemplateStore } from '../../templates/TemplateStore';
import { openGuide } from '../../testing/openGuide';
import { press } from '../../testing/press';
import { createPageView } from '../../ui/page/createPageView';
import { findTarget } from '../../ui/page/services/GuidePointer';
import { PageClass, type PageTable } from '../../ui/registry/PageClass';
import { PageId } from '../../ui/registry/PageId';
import { guides } from '../steps/guides';
import { destinations } from './destinations';

const { LOCK_MASK, TASK_MAINLINE_PAGE } = PageId;
let game: Awaited<ReturnType<typeof openGuide>>;
beforeEach(async () => {
  game = await openGuide((player) => player.SetZhuXianId(3));
  vi.spyOn(game.guide, 'gotoQuest').mockReturnValue();
});

test('the page of the main quest leads to it until it is fulfilled, and then to its reward', async () => {
  const { guide, root, sent, tell } = game;
  const page = await game.open(TASK_MAINLINE_PAGE);
  const { view } = page;
  const state = () => [view.btn_go.visible, view.btn_get.visible];
  expect([view.txt_target.text, state()]).toEqual(['企业规模提升到2级', [true, false]]);
  // The mask stands for a guide that points at the button; the redraw after the next change has to
  // close it.
  root.top.open(LOCK_MASK, (mask) => mask.setData(view.btn_go));
  // Quest 3 asks for scale 2, so a progress of 2 is enough to swap the buttons.
  tell((player) => player.SetZhuXianVal(2));
  expect([state(), root.top.isOpened(LOCK_MASK), guide.questComplete]).toEqual([[false, true], false, true]);
  press(view.btn_get);
  // Until the server answers, nothing asks him to claim it again.
  expect([sent, page.isOpened, guide.questComplete]).toEqual([[['complete_zhuxian', 3]], false, false]);
});

test('without a quest the page goes', async () => {
  const page = await game.open(TASK_MAINLINE_PAGE);
  // No quest is found for 999, and the change of the id alone makes the open page close itself.
  game.tell((player) => player.SetZhuXianId(999));
  expect(page.isOpened).toBe(false);
});

test('a quest leads first to what it takes: a larger company, or a good or a better record', () => {
  const [FORCE, SALES] = [1, 3];
  // Returns the place that a type passes to go. The row of quest 3 only fills the parameter: the
  // four types asked below do not read it.
  const lead = (type: number, managers: object) => {
    Object.assign(app, managers);
    const go = vi.fn();
    destinations[type](TemplateStore.getTaskTempById(3)!, go);
    return go.mock.lastCall?.[0];
  };
  const grow = (missing?: [kind: number, value: number]) =>
    lead(67, { qiyeMgr: { missing, qiyeContextSting: () => '' } });
  // Force leads to the artists (1) and sales to the studio (3). With nothing missing the kind is
  // 0, which has no entry in the table, so the office (36) remains.
  expect([grow([FORCE, 800]), grow([SALES, 12_000]), grow()]).toEqual([1, 3, 36]);
  const sell = (...overseaBagList: object[]) => lead(113, { faxingMgr: { overseaBagList } });
  expect([sell(), sell({})]).toEqual([3, 35]);
  const mix = (canMix: boolean) => lead(95, { musicMgr: { checkComposeState: () => canMix } });
  expect([mix(false), mix(true)]).toEqual([3, 33]);
  // The stub has no canGetTargetReward, which counts as false, so the better record alone decides.
  const conquer = (hasBetter: boolean) =>
    lead(79, { pveMgr: { mendianIdList: [], canOptCPJByMenDianInfo: () => hasBetter } });
  expect([conquer(false), conquer(true)]).toEqual([3, 12]);
});

test('quests and guides of the sample game lead to what there is', async () => {
  const tables = import.meta.glob<PageTable>('../../**/pages.ts', { import: 'pages' });
  // The page classes must be registered before getPageClass is asked for them below.
  PageClass.init(await Promise.all(Object.values(tables).map((load) => load())));
  for (const { type, yindao } of TemplateStore.data.tb_task.filter(Boolean)) {
    expect(destinations).toHaveProperty(`${type}`);
    if (yindao) expect(guides).toHaveProperty(`${yindao}`);
  }
  for (const step of Object.values(guides).flat()) {
    for (const id of [step.page_id, step.open_page_id, step.close_page_id, step.check_page])
      if (id) expect(PageClass.getPageClass(id), `page ${id}`).toBeDefined();
    if (!step.page_id || !step.btn) continue;
    const Page = PageClass.getPageClass(step.page_id) as new () => { viewName: string };
    // What a list holds comes with its data, and what tells of a destination with a tap. Pages know what suits a quest.
    const path = `${step.btn}`.replace(/,(\d+|row\d*|view_info|suiting)(,.*)?$/, '');
    // The path is cut at the first part that depends on data: "list,2,btn" is looked up as "list".
    expect(findTarget(createPageView(new Page().viewName)!, path), path).toBeDefined();
  }
});
