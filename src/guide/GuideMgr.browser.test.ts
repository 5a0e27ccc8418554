/*
 * Plays guides through in a game whose clock the tests move with wait. Most tests write a guide
 * into the store with teach, start it with init and initGuid, and then act as the player or the
 * server: they open and close pages, tap, or change the player through tell. What they compare is
 * the number of the step, the lock mask, whether input is free, and the messages sent. The later
 * tests leave guides aside and check chapters, the end of quests and the ways to buildings.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../core/app';
import { Button, type Node } from '../engine';
import { tap } from '../engine/display/testStage';
import type { PointerInput } from '../engine/events/PointerInput';
import { PlayerData } from '../objects/player/PlayerData';
import { TemplateStore } from '../templates/TemplateStore';
import { openGuide } from '../testing/openGuide';
import { loaded } from '../testing/openUi';
import { PageId } from '../ui/registry/PageId';
import type { GuideStep } from './steps/GuideConfig';

const { LOCK_MASK, NPC_TALK_PAGE, SETTING_PAGE, TASK_MAINLINE_PAGE } = PageId;
const LATE = 75;

/** Past the start of the game: the main quest counts. */
function veteran(player: PlayerData): void {
  // With the bits of guides 1 and 2 set, the guide of the current quest gets its turn. The first
  // test leaves them out and gets guide 1 instead.
  player.SetYinDaoBit(1, true);
  player.SetYinDaoBit(2, true);
  player.SetTotalRecord(1);
  player.SetZhuXianId(1);
}

/** Adds a guide and lets a quest ask for it. */
function teach(
  game: Awaited<ReturnType<typeof openGuide>>,
  quest: number,
  id: number,
  ...steps: Partial<GuideStep>[]
) {
  // A step names just what matters to its test. max_step is the number of steps, so with three of
  // them the last is step 2.
  const whole = steps.map((step): GuideStep => ({ page_id: 0, btn: '', ...step }));
  (game.guide.task as Map<number, object>).set(id, { steps: whole, max_step: whole.length });
  // The quest must exist in the templates. Its story is emptied so that no talk of its own mixes
  // with the steps, and this has to happen before the guide looks at the quest.
  Object.assign(TemplateStore.getTaskTempById(quest)!, { yindao: id, guid_type: 0, story: [] });
}

test('the first guide waits until both the player and his data are there', async () => {
  const { guide, root, wait } = await openGuide((player) => player.SetZhuXianId(1));
  // This call alone starts nothing, even after 500 ms. As soon as init has run too, guide 1 begins
  // and locks the input, which is free again once the talk is open.
  guide.initGuid();
  wait(500);
  expect([guide.guid_id, root.general.isOpened(NPC_TALK_PAGE)]).toEqual([0, false]);
  guide.init();
  expect([guide.guid_id, root.mouseEnabled]).toEqual([1, false]);
  wait(500);
  expect([root.general.isOpened(NPC_TALK_PAGE), root.mouseEnabled]).toEqual([true, true]);
});

test('who left between his first artist and the end of that guide is not sent back to its beginning', async () => {
  const { guide, root, sent, tell, wait } = await openGuide((player) => {
    player.SetPlayerBit(PlayerData.BIT_GUIDE_STAR, true);
    player.SetZhuXianId(1);
  });
  guide.init();
  guide.initGuid();
  // The player has his first artist but not the bit of guide 1, so the guide is reported as
  // complete instead of being run.
  expect(sent).toEqual([['complete_yindao', 1, 0, 0]]);
  tell((player) => player.SetYinDaoBit(50, true));
  wait(2000);
  expect(root.general.isOpened(NPC_TALK_PAGE)).toBe(false);
  // What the first recording brings comes with that guide.
  tell(veteran);
  wait(1000);
  expect([guide.is_over, guide.guid_id, root.mouseEnabled]).toEqual([true, 0, true]);
});

test('a quest runs its guide, whatever its number, and then the hand points at the quest', async () => {
  const game = await openGuide(veteran, 'SETTING_PAGE');
  const { guide, hud, root, sent, tell, wait } = game;
  // The step has no tap to wait for: it ends when SETTING_PAGE opens, whoever opens it.
  teach(game, 1, LATE, {
    page_id: PageId.HUD_PAGE,
    btn: 'btn_set',
    open_check: true,
    open_page_id: SETTING_PAGE,
  });
  guide.init();
  guide.initGuid();
  wait(1500);
  expect([guide.guid_id, root.top.isOpened(LOCK_MASK)]).toEqual([LATE, true]);
  root.general.open(SETTING_PAGE);
  wait(100);
  expect([sent.at(-1), root.top.isOpened(LOCK_MASK)]).toEqual([['complete_yindao', LATE, 0, 0], false]);
  root.general.close(SETTING_PAGE);
  // The server's part: the message alone does not set the bit, so the test does it, and then no
  // guide is left.
  tell((player) => player.SetYinDaoBit(LATE, true));
  expect(guide.guid_id).toBe(0);
  // Set up after the guide is over, so the one call it records is the hand that points at the
  // quest.
  const pointAt = vi.spyOn(hud, 'addGuideEffect');
  wait(600);
  expect(pointAt.mock.calls).toEqual([['image_RW']]);
});

test('a step looks for its page anew, however long the one before had to wait', async () => {
  const game = await openGuide(veteran, 'SETTING_PAGE');
  const { guide, root, wait } = game;
  teach(
    game,
    1,
    LATE,
    { page_id: PageId.BEI_BAO, btn: 'btn_close', open_check: true, open_page_id: SETTING_PAGE },
    { page_id: SETTING_PAGE, btn: 'c_list' },
  );
  guide.init();
  guide.initGuid();
  wait(9000);
  // The first step has waited 9 seconds for a page that never opened, and is ended here by hand.
  // If that time counted for the second step as well, it would have given up before its own page
  // comes a second later.
  guide.clearMask();
  wait(1000);
  root.general.open(SETTING_PAGE);
  await loaded();
  wait(400);
  expect(root.top.isOpened(LOCK_MASK)).toBe(true);
});

test('a step waits while something covers its page, and the hand leads back to a page that the player has left', async () => {
  const game = await openGuide(veteran, 'SETTING_PAGE');
  const { guide, hud, root, wait } = game;
  const entry = { page_id: PageId.HUD_PAGE, btn: 'btn_set', open_check: true, open_page_id: SETTING_PAGE };
  teach(game, 1, LATE, entry, { page_id: SETTING_PAGE, btn: 'c_list' });
  guide.init();
  guide.initGuid();
  wait(1500);
  const isMasked = () => root.top.isOpened(LOCK_MASK);
  // A page in either layer hides the mask, and closing it brings the mask back on the same step.
  for (const layer of [root.general, root.topUnder]) {
    layer.open(TASK_MAINLINE_PAGE);
    wait(1000);
    expect(isMasked()).toBe(false);
    layer.close(TASK_MAINLINE_PAGE);
    wait(1500);
    expect(isMasked()).toBe(true);
  }

  // This ends the first step, so the mask that follows belongs to the second, on the page just
  // opened. When that page is closed again, the hand goes back to the quest.
  root.general.open(SETTING_PAGE);
  wait(1000);
  expect(isMasked()).toBe(true);
  const pointAt = vi.spyOn(hud, 'addGuideEffect');
  root.general.close(SETTING_PAGE);
  wait(1000);
  expect(pointAt.mock.calls).toEqual([['image_RW']]);
});

test('the player is led to a building once, never dark behind a page that opens by itself, and then only shown the way', async () => {
  const game = await openGuide(veteran, 'SETTING_PAGE');
  const { guide, hud, root, wait } = game;
  const STORES = 12;
  // This step has a building instead of a page, and the page that would end it is never opened
  // here, so the guide stays on it throughout.
  teach(game, 1, LATE, { move_type: STORES, open_check: true, open_page_id: PageId.PVE_ENTER_MAP });
  guide.init();
  guide.initGuid();
  const isMasked = () => root.top.isOpened(LOCK_MASK);
  wait(3000);
  expect([isMasked(), guide.isLeading]).toEqual([true, true]);
  // Nobody tapped for this page. The mask has to go while it is open, and after it closes the
  // player is not led a second time: in 9 seconds there is one hint by the hand and no mask.
  root.general.open(SETTING_PAGE);
  wait(6000);
  expect(isMasked()).toBe(false);
  const pointAt = vi.spyOn(hud, 'addGuideEffect');
  root.general.close(SETTING_PAGE);
  wait(9000);
  expect([isMasked(), pointAt.mock.calls]).toEqual([false, [['image_RW']]]);
});

test('a step that belongs to a quest is over with it, while the page is still open', async () => {
  const game = await openGuide(veteran, 'SETTING_PAGE');
  const { guide, root, tell, wait } = game;
  // The second step is there so that the guide goes on and its step can be read as 1. The first
  // one is tied to quest 1 and ends when the quest's value reaches its target, with SETTING_PAGE
  // still open.
  teach(game, 1, LATE, { page_id: SETTING_PAGE, btn: 'c_list', quest_id: 1 }, { page_id: SETTING_PAGE });
  guide.init();
  guide.initGuid();
  root.general.open(SETTING_PAGE);
  wait(1500);
  expect([guide.guid_id, guide.guid_step]).toEqual([LATE, 0]);
  tell((player) => player.SetZhuXianVal(TemplateStore.getTaskTempById(1)!.target));
  expect([guide.guid_step, root.general.isOpened(SETTING_PAGE)]).toEqual([1, true]);
});

test('a tap on its control ends a step, also if the control keeps the tap to itself, and a second one does not count', async () => {
  const game = await openGuide(veteran, 'SETTING_PAGE');
  const { guide, root, wait } = game;
  const at = (btn: string) => ({ page_id: SETTING_PAGE, btn });
  teach(game, 1, LATE, at('btn_one'), at('btn_two'), at('btn_three'));
  guide.init();
  guide.initGuid();
  const { view } = root.general.open(SETTING_PAGE)!;
  await loaded();
  // The buttons stop the tap, so it does not travel on to their parents; the step has to end all
  // the same.
  const heard = vi.fn((event: PointerInput) => event.stopPropagation());
  for (const [i, name] of ['btn_one', 'btn_two'].entries()) {
    const button = Object.assign(view.addChild(new Button()), { name, x: 100 + 200 * i, y: 300 });
    button.setSize(100, 100);
    button.listen('click', null, heard);
  }
  wait(1500);
  // The middle of the first button, worked out before the taps. The buttons start at 100 and 300
  // and are 100 wide, so this point touches only one of them.
  const { x, y } = (view.getChildByName('btn_one') as Node).localToGlobal({ x: 50, y: 50 });
  tap(x, y);
  // Follows without any time between. If it counted, the guide would stand at step 2 and not at 1.
  tap(x, y);
  expect(heard).toHaveBeenCalled();
  wait(1500);
  expect([guide.guid_step, root.top.isOpened(LOCK_MASK)]).toEqual([1, true]);
});

test('the hand leaves a control that is hidden, for what is possible there, and leads out once the quest is done', async () => {
  const game = await openGuide(veteran, 'SETTING_PAGE');
  const { guide, root, tell, wait } = game;
  const at = (btn: string) => ({ page_id: SETTING_PAGE, btn });
  const out = { ...at('btn_close'), close_page_id: SETTING_PAGE };
  // The way out is step 3, the one that closes the page.
  teach(game, 1, LATE, at('btn_one'), at('btn_two'), at('btn_three'), out);
  guide.init();
  guide.initGuid();
  const { view } = root.general.open(SETTING_PAGE)!;
  await loaded();
  const [one, two] = ['btn_one', 'btn_two', 'btn_three', 'btn_close'].map((name) => {
    const button = Object.assign(view.addChild(new Button()), { name });
    button.setSize(100, 100);
    return button;
  });
  const isMasked = () => root.top.isOpened(LOCK_MASK);
  wait(1500);
  expect([guide.guid_step, isMasked()]).toEqual([0, true]);
  // The mask leaves the hidden button at once, while the step stays 0 for the moment. Within the
  // next 4 seconds the guide also passes the disabled second button and settles on step 2, the
  // first that can be tapped.
  one.visible = false;
  two.disabled = true;
  wait(500);
  expect([guide.guid_step, isMasked()]).toEqual([0, false]);
  wait(4000);
  expect([guide.guid_step, isMasked()]).toEqual([2, true]);
  // Starts again from the front, so that the jump to step 3 comes from the finished quest and not
  // from the search before.
  guide.skipTo(0);
  tell((player) => player.SetZhuXianVal(TemplateStore.getTaskTempById(1)!.target));
  expect(guide.guid_step).toBe(3);
});

test('a step with nothing left to do is passed, and the hand leads back to where the way was left', async () => {
  const game = await openGuide(veteran, 'SETTING_PAGE', 'BEI_BAO');
  const { guide, root, wait } = game;
  // Read through a function each time the step is checked, so the test can change the answer on
  // the way.
  let isDone = true;
  teach(
    game,
    1,
    LATE,
    { page_id: SETTING_PAGE, btn: 'c_list', open_check: true, open_page_id: PageId.BEI_BAO },
    { page_id: PageId.BEI_BAO, btn: 'c_list', done: () => isDone },
    { page_id: PageId.BEI_BAO, btn: 'c_list' },
  );
  guide.init();
  guide.initGuid();
  root.general.open(SETTING_PAGE);
  wait(1500);
  // Ends step 0. Step 1 has nothing left to do and is passed, which makes it step 2.
  root.general.open(PageId.BEI_BAO);
  wait(1000);
  expect(guide.guid_step).toBe(2);
  // From here on step 1 would no longer be passed, so a return to an earlier step can be told from
  // a move forward.
  isDone = false;
  // However long something else is shown: what follows it has its own time to come.
  root.general.open(TASK_MAINLINE_PAGE);
  root.general.close(PageId.BEI_BAO);
  wait(4000);
  root.general.close(TASK_MAINLINE_PAGE);
  wait(1500);
  // The 4 seconds behind the other page do not count: 1.5 seconds after it closes the guide still
  // waits for BEI_BAO. After 6 more it goes back to step 0, which leads there from the page that
  // is still open.
  expect(guide.guid_step).toBe(2);
  wait(6000);
  expect([guide.guid_step, root.top.isOpened(LOCK_MASK)]).toEqual([0, true]);
});

test('what a step was about to show is dropped when the player is faster', async () => {
  const game = await openGuide(veteran);
  const { guide, root, wait } = game;
  const action = {
    open_page_id: NPC_TALK_PAGE,
    close_page_id: NPC_TALK_PAGE,
    npc_talk: [1],
    open_delay: 800,
  };
  teach(game, 1, LATE, action, { page_id: PageId.HUD_PAGE, btn: '', quest_id: 1 });
  guide.init();
  guide.initGuid();
  wait(600);
  expect(root.mouseEnabled).toBe(false);
  // The talk has not come yet and the input is locked for it. Ending the step now must cancel the
  // talk and also free the input, or the player could do nothing in step 1.
  guide.clearMask();
  wait(1500);
  expect([guide.guid_step, root.general.isOpened(NPC_TALK_PAGE), root.mouseEnabled]).toEqual([
    1,
    false,
    true,
  ]);
});

test('a new quest ends the guide of the one before, and the last one leaves none', async () => {
  const game = await openGuide(veteran);
  const { guide, sent, tell, wait } = game;
  teach(game, 1, LATE, { page_id: PageId.HUD_PAGE, btn: '' });
  Object.assign(TemplateStore.getTaskTempById(3)!, { yindao: 0 });
  guide.init();
  guide.initGuid();
  wait(600);
  // Quest 3 has no guide. The one of quest 1 is reported as complete although its step was never
  // done, and none takes its place.
  tell((player) => player.SetZhuXianId(3));
  expect([sent.at(-1), guide.guid_id]).toEqual([['complete_yindao', LATE, 0, 0], 0]);
  teach(game, 4, 76, { page_id: PageId.HUD_PAGE, btn: '' });
  tell((player) => player.SetZhuXianId(4));
  expect(guide.guid_id).toBe(76);
  tell((player) => player.SetZhuXianId(999));
  expect(guide.guid_id).toBe(0);
});

test('the talk of a new quest waits until the player has seen his new level', async () => {
  const game = await openGuide(veteran, 'QIYE_LEVEL_UP');
  const { guide, root, wait } = game;
  teach(game, 1, LATE, { open_page_id: NPC_TALK_PAGE, close_page_id: NPC_TALK_PAGE, npc_talk: [1] });
  guide.init();
  guide.initGuid();
  // Opened before the talk has come. The input must be free meanwhile, since the player has to
  // close this page himself; the talk follows within 500 ms.
  root.general.open(PageId.QIYE_LEVEL_UP);
  wait(2000);
  expect([root.general.isOpened(NPC_TALK_PAGE), root.mouseEnabled]).toEqual([false, true]);
  root.general.close(PageId.QIYE_LEVEL_UP);
  wait(500);
  expect(root.general.isOpened(NPC_TALK_PAGE)).toBe(true);
});

test('a chapter comes before its quest, and goes on without its banner', async () => {
  const { guide, root, tell, wait } = await openGuide(veteran);
  guide.init();
  guide.initGuid();
  // Quest 2 opens a chapter, and its guide, 133, is held back with guid_id at 0 until the chapter
  // page has closed by itself.
  tell((player) => player.SetZhuXianId(2));
  expect([guide.is_show_zhangjie, guide.guid_id]).toEqual([true, 0]);
  expect(root.general.isOpened(PageId.ZHANG_JIE_PAGE)).toBe(true);
  wait(6500);
  // Lets callbacks of promises that are already settled run before the check.
  await Promise.resolve();
  expect([root.general.isOpened(PageId.ZHANG_JIE_PAGE), guide.is_show_zhangjie, guide.guid_id]).toEqual([
    false,
    false,
    133,
  ]);
});

test('the end of a quest is told once, before its reward', async () => {
  const game = await openGuide(veteran);
  const { guide, root, tell } = game;
  Object.assign(TemplateStore.getTaskTempById(3)!, { guid_type: 1, story: [1], yindao: 0 });
  guide.init();
  guide.initGuid();
  tell((player) => player.SetZhuXianId(3));
  expect(guide.checkQuestComplete()).toBe(false);
  tell((player) => player.SetZhuXianVal(2));
  // The order in the array matters: questComplete is read first, then the first check tells the
  // end and returns true, and the second finds it told.
  expect([guide.questComplete, guide.checkQuestComplete(), guide.checkQuestComplete()]).toEqual([
    true,
    true,
    false,
  ]);
  expect(root.general.isOpened(NPC_TALK_PAGE)).toBe(true);
});

test('the way to a building names what to show there, and forgets it when the tap leads elsewhere', async () => {
  const { guide, root, tapped, wait } = await openGuide(veteran, 'BUMEN_MAIN_PAGE');
  root.general.open(TASK_MAINLINE_PAGE);
  guide.gotoPage(3);
  expect([root.general.isOpened(TASK_MAINLINE_PAGE), root.mouseEnabled]).toEqual([false, false]);
  wait(60);
  // The way to place 3 ends in a tap on building 1, and the target names the controls to show
  // inside it.
  expect([tapped.mock.calls, guide.hud_pk_target]).toEqual([[[1]], 'view_luzhi,btn_faxing']);
  // The page of the building opens in time, so the target is kept. For place 4 no page opens
  // within 1100 ms, and the target is emptied.
  root.general.open(PageId.BUMEN_MAIN_PAGE);
  wait(1100);
  expect(guide.hud_pk_target).toBe('view_luzhi,btn_faxing');
  // The department that is open makes room for the next one.
  guide.gotoPage(4);
  expect(root.general.isOpened(PageId.BUMEN_MAIN_PAGE)).toBe(false);
  wait(1100);
  expect(guide.hud_pk_target).toBe('');
});

test('a control in another area is pointed at when the clouds have gone', async () => {
  const { guide, hud, wait } = await openGuide(veteran);
  const pointed: [string, number][] = [];
  let time = 0;
  hud.addGuideEffect = (path) => void pointed.push([path, time]);
  const go = (place: number) => {
    guide.gotoPage(place);
    // Moves the clock by 10 ms until the hand has pointed, and gives up at 2 seconds. Times are
    // rounded to the nearest 50, so 180 and 220 both read as 200.
    for (time = 0; pointed.length === 0 && time < 2000; time += 10) wait(10);
    return pointed.splice(0).map(([path, ms]) => [path, Math.round(ms / 50) * 50]);
  };
  // The order is part of the test, since each way starts where the one before ended: btn_star
  // takes 200 ms at first, but 1200 ms when the view comes back from place 19.
  expect([go(1), go(12), go(19), go(1), go(42)].flat()).toEqual([
    ['btn_star', 200],
    ['btn_scb', 900],
    ['btn_pvp', 200],
    ['btn_star', 1200],
    ['btm_friend', 600],
  ]);
});

test('quests lead to their places, the first ones about artists in the dark', async () => {
  const { guide, root, tips, tell, wait } = await openGuide(veteran);
  guide.is_over = true;
  const goTo = (type: number, id: number, extra = 0) => {
    Object.assign(TemplateStore.getTaskTempById(id)!, { type, extra });
    tell((player) => player.SetZhuXianId(id));
    guide.gotoQuest();
    wait(700);
  };
  // Quests 3 and 4 get the same type, yet only quest 3 is shown in the dark.
  goTo(2, 3);
  expect(root.top.isOpened(LOCK_MASK)).toBe(true);
  goTo(2, 4);
  expect(root.top.isOpened(LOCK_MASK)).toBe(false);
  // Holds for one call, the next one.
  vi.spyOn(guide, 'getSysopen').mockReturnValueOnce(true);
  goTo(63, 5);
  expect(root.general.getPage(PageId.DAILY_TASK_PAGE)?.selectIdx).toBe(2);

  Object.assign(TemplateStore.getTaskTempById(5)!, { type: 4, target: 5, shuoming: '升级{0}次' });
  // Of the values 0, 1 and 5 with a target of 5, only 1 gives a tip: nothing is done at 0, and all
  // of it at 5. The markup is taken out before the texts are compared.
  for (const value of [0, 1, 5]) {
    tell((player) => player.SetZhuXianVal(value));
    guide.showQuestTips(5);
  }
  expect(tips.map((tip) => tip?.replaceAll(/<[^>]+>/g, ''))).toEqual(['升级1/5次']);
});

test('a guide that ends in the middle leaves the input free', async () => {
  const { guide, root } = await openGuide((player) => player.SetZhuXianId(1));
  guide.init();
  guide.initGuid();
  expect([root.mouseEnabled, app.mainScene.mouseEnabled]).toEqual([false, false]);
  // No time has passed, so guide 1 still holds both locks, on the root and on the main scene. Both
  // must be released here, because no later step will do it.
  guide.dispose();
  expect([root.mouseEnabled, app.mainScene.mouseEnabled]).toEqual([true, true]);
});
