/*
 * Tests the artist window and its tabs by pressing buttons in the opened view and by telling the
 * stores new data. Each test begins with openInfo, which sets up two artists and opens the window
 * on the stronger one. Animations and locks move on through pass, so the order of press, tell and
 * pass is part of what is tested.
 */
import { expect, test, vi } from 'vitest';
import { timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { StarInfoPage } from './StarInfoPage';
import type { StarSkillItem } from './StarSkillItem';

/**
 * A plain view whose setData merely records its calls, which is enough for a page that the tests
 * just open and close. The classes are handed over by shorthand, so their names are also the keys.
 */
class StarDressPage extends PageBase {
  override readonly viewName = 'Tips_2UI';
  readonly setData = vi.fn();
}
class CarUpPage extends StarDressPage {}

const FIRST = 15;
/** Two artists; the second is the weaker one. */
async function openInfo(tab = 0, prepare?: (game: Awaited<ReturnType<typeof openFeature>>) => void) {
  const game = await openFeature({ StarInfoPage }, {}, { StarDressPage, CarUpPage });
  game.tell(({ stars }) => {
    for (const [id, force] of [
      [FIRST, 3000],
      [5, 700],
    ]) {
      // The stores count from 0 and the ids from 1: artist 15 sits at 14 and artist 5 at 4, which
      // are the values that page.index takes.
      stars.SetStarId(id - 1, id);
      stars.SetStarLv(id - 1, 12);
      stars.SetStarName(id - 1, `艺人${id}`);
      stars.SetStarForce(id - 1, force);
      stars.SetStarStars(id - 1, 1);
      stars.SetStarSkillLv(id - 1, 0, 2);
    }
  });
  // Runs after the two artists are set and before the window opens, so a test can override their
  // data, close a system or alter a template in time for the first drawing.
  prepare?.(game);
  const page = await game.open(PageId.STAR_INFO_PAGE, (opened) => opened.setData(tab, FIRST - 1));
  pass(32);
  const { view } = page;
  return { ...game, page, view };
}

test('the force rolls up, jumps to that of the next artist and shows when it has risen', async () => {
  const { view, tell } = await openInfo();
  pass(64);
  // Just 96 ms have passed since the opening, so the number is still rolling and only its range
  // can be checked.
  expect(Number(view.txt_ability.text)).toBeGreaterThan(0);
  expect(Number(view.txt_ability.text)).toBeLessThan(3000);
  pass(3000);
  expect([view.txt_ability.text, view.view_arrow.visible]).toEqual(['3000', false]);
  press(view.btn_next_base);
  pass(64);
  expect([view.txt_name.text, view.txt_ability.text, view.view_arrow.visible]).toEqual([
    'Lv.12 艺人5',
    '700',
    false,
  ]);
  // A rise for the artist on show lights the arrow at once, whereas the swipe above went straight
  // to 700 without it. The fall to 800 is checked after its roll has ended.
  tell(({ stars }) => stars.SetStarForce(4, 900));
  expect(view.view_arrow.visible).toBe(true);
  pass(2100);
  expect([view.txt_ability.text, view.view_arrow.visible]).toEqual(['900', false]);
  tell(({ stars }) => stars.SetStarForce(4, 800));
  pass(2000);
  expect([view.txt_ability.text, view.view_arrow.visible]).toEqual(['800', false]);
});

test('swipes go round, and a second tap within the move does not count', async () => {
  const { view, page } = await openInfo();
  press(view.btn_prv_base);
  // This press falls within the 300 ms lock. With two artists a second step back would return to
  // 14, so index 4 proves that it was dropped; the 320 ms below outlast the lock.
  press(view.btn_prv_base);
  expect(page.index).toBe(4);
  pass(320);
  press(view.btn_prv_base);
  expect(page.index).toBe(FIRST - 1);
});

test('a closed tab leaves the window as it is', async () => {
  const { view, page, closed } = await openInfo();
  closed.add(SystemId.SYS_YRSP);
  view.btn_tab.selectedIndex = 2;
  pass(32);
  expect([view.btn_tab.selectedIndex, page.selectIdx, view.box_base.visible]).toEqual([0, 0, true]);
});

test('only rare artists have records, outfits and assistants of their own', async () => {
  const { view } = await openInfo();
  const shown = () => [view.btn_kezhi.visible, view.btn_dress.visible, view.btn_helper.visible];
  expect(shown()).toEqual([true, true, true]);
  press(view.btn_next_base);
  expect(shown()).toEqual([false, false, false]);
});

test('the wardrobe takes the place of the window, which comes back with the same artist', async () => {
  const { view, root } = await openInfo();
  press(view.btn_dress);
  await loaded();
  expect(root.general.isOpened(PageId.STAR_INFO_PAGE)).toBe(false);
  root.general.close(PageId.STAR_DRESS_PAGE);
  await loaded();
  // The page is fetched anew, because the window was closed in between and has to have kept its
  // place.
  expect(root.general.getPage(PageId.STAR_INFO_PAGE)!.index).toBe(FIRST - 1);
});

test('while a car is upgraded the window shows the coins for it', async () => {
  const { view, root, tell } = await openInfo();
  tell(({ player, stars }) => {
    // The two amounts differ so that the label tells which currency it shows.
    player.SetDiamond(5);
    player.SetGaiZhuangBi(77);
    stars.SetStarMountIndex(FIRST - 1, 3);
  });
  const money = () => [view.box_yyb.visible, view.label_diamond.text];
  press(view.btn_car);
  await loaded();
  expect(money()).toEqual([false, '77']);
  root.general.close(PageId.CAR_UP_PAGE);
  // No waiting here: the usual money has to be back as soon as the car page closes.
  expect(money()).toEqual([true, '5']);
});

test('sections move up where there are no cars yet', async () => {
  const { view } = await openInfo(0, ({ closed }) => closed.add(SystemId.SYS_CAR));
  expect([view.box_5.visible, view.btn_car.visible, view.box_1.y]).toEqual([false, false, 421]);
  expect([0, 1, 2, 3].map((i) => view[`txt_base_attr_${i}`].text)).toEqual(['声线', '音准', '舞蹈', '创作']);
});

test('a skill tells what it does at each level and which star raises it', async () => {
  const { view, tell } = await openInfo();
  const { skill } = TemplateStore.getArtistTempById(FIRST)!;
  press(view.view_spell_0);
  const { view: detail } = view.box_base.children.at(-1) as StarSkillItem;
  const colors = () => [0, 1, 2, 3].map((i) => detail[`txt_spell_detail_desc_${i}`].color);
  expect(detail.txt_skill_name.text).toBe(TemplateStore.getArtist_skillTempById(skill[0])!.name);
  // Skill level 2 highlights the second line, at position level - 1; without a preview no line is
  // green.
  expect(colors()).toEqual(['#7a94cc', '#ecaa1b', '#7a94cc', '#7a94cc']);
  expect([detail.txt_unlock.text, detail.box_skill_unlock.visible]).toEqual(['升级)', true]);
  press(view.view_spell_1);
  expect(detail.txt_unlock.text).toBe('解锁)');
  tell(({ stars }) => stars.SetStarSkillLv(FIRST - 1, 1, 10));
  press(view.view_spell_1);
  expect(detail.box_skill_unlock.visible).toBe(false);
  press(view.btn_next_base);
  expect(view.box_base.children.at(-1)!.visible).toBe(false);
});

test('an artist with a single skill reads what it does at once, also while it is locked', async () => {
  const { view } = await openInfo(0, ({ tell }) => {
    const row = TemplateStore.getArtistTempById(FIRST)!;
    row.skill = row.skill.slice(0, 1);
    tell(({ stars }) => stars.SetStarSkillLv(FIRST - 1, 0, 0));
  });
  expect([view.box_skill_single.visible, view.view_skill_single.image_black.visible]).toEqual([true, true]);
  expect(view.txt_skil_desc.innerHTML).toContain('2%');
});

test('the window and its tabs leave nothing behind', async () => {
  const { page, open, starMgr, itemMgr, player } = await openInfo();
  const visit = (opened: StarInfoPage) => {
    const { view } = opened;
    for (const tab of [1, 3, 0]) {
      view.btn_tab.selectedIndex = tab;
      // Long enough for the rows to land: the slowest of StarTrainTab need 250 + 300 + 250 = 800
      // ms.
      pass(900);
      press(view.btn_next_base);
      pass(200);
    }
    opened.close();
    pass(32);
    const sources = [starMgr, itemMgr, player] as unknown as { listeners: { size: number } }[];
    const listeners = sources.map((source) => source.listeners.size);
    return [timer.size, tween.size, ...listeners];
  };
  const left = visit(page);
  const again = await open(PageId.STAR_INFO_PAGE, (opened) => opened.setData(0, FIRST - 1));
  pass(32);
  // Compares two visits instead of expecting zero, since the game around the window may keep
  // timers and listeners of its own. Whatever a visit left behind each time would add up and make
  // the second counts higher than the first.
  expect(visit(again)).toEqual(left);
});
