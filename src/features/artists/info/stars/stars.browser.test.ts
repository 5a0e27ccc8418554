/*
 * Plays through the star tab and its popups with real templates and a replaced store for the daily
 * consent. openStars gives one artist a chosen stock of his own material and of universal parts,
 * opens his page and returns helpers to tap and to count requests. Server behaviour is imitated in
 * two halves: `tell` changes the data and `answer` delivers the result, so a test decides which
 * comes first.
 */
import { expect, test, vi } from 'vitest';
import { ClientData } from '../../../../core/platform/ClientData';
import { EventDispatcher } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { openFeature } from '../../../../testing/openFeature';
import { loaded, pass } from '../../../../testing/openUi';
import { press } from '../../../../testing/press';
import { pages as popups } from '../../../../ui/popups/pages';
import { PageId } from '../../../../ui/registry/PageId';
import { pages } from '../../pages';
import { Award } from '../../starUp';
import type { XingUpRewardRow } from './XingUpRewardRow';

const ARTIST = 15;
const PLACE = ARTIST - 1;
/** Parts that stand in for those of any artist of this quality. */
const UNIVERSAL = 176;
/** What the first star of this artist costs. */
const NEED = 20;

async function openStars(own: number, spare: number, prepare?: () => void) {
  // Stands for the remote store. An unset slot reads 0, which is older than any day, so the
  // question appears until a test ticks the box.
  const marks = new Map<number, number>();
  const clientDataRemoteMgr = Object.assign(new EventDispatcher(), {
    getIntFieldData: (slot: number) => marks.get(slot) ?? 0,
    setIntFieldData: (slot: number, value: number) => void marks.set(slot, value),
  });
  // The popups are registered as well, since the tests read the question and the award from them.
  const game = await openFeature(pages, { clientDataRemoteMgr }, popups);
  // Runs before any data is told, so that changed templates are in place when the artists are
  // filled in.
  prepare?.();
  game.tell(({ stars, items, player }) => {
    // The second artist gives the next and previous buttons somewhere to go.
    for (const [id, force] of [
      [ARTIST, 3000],
      [5, 100],
    ]) {
      stars.SetStarId(id - 1, id);
      stars.SetStarLv(id - 1, 12);
      stars.SetStarForce(id - 1, force);
    }
    stars.SetStarSuiPian(PLACE, own);
    // Without spare parts the entry gets id 0 as well as count 0.
    items.SetEntry(1000, spare ? UNIVERSAL : 0);
    items.SetItemCount(1000, spare);
    player.SetJieQu(1);
  });
  const page = await game.open(PageId.STAR_INFO_PAGE, (opened) => opened.setData(3, PLACE));
  pass(1000);
  // Counts only requests for a star, so other messages do not disturb the tests.
  const asked = () => game.sent.filter(([name]) => name === 'star_stars').length;
  const tap = (name: 'btn_upgrade' | 'box_zl_wn') => {
    press(page.view[name]);
    // Lets time run on between taps, then waits for pages that the tap may have begun to load.
    pass(320);
    return loaded();
  };
  return { ...game, page, view: page.view, asked, marks, tap };
}

test('with all the material a star is asked for once, whoever taps how fast', async () => {
  const { view, asked, tap } = await openStars(NEED, 0);
  expect([view.txt_upgrade_next_0.text, view.box_zl_wn.visible]).toEqual(['+75', false]);
  // Pressed without the pause that `tap` adds, so the next tap follows at once.
  press(view.btn_upgrade);
  for (let i = 0; i < 2; i++) await tap('btn_upgrade');
  expect(asked()).toBe(1);
});

test('universal parts make up for the rest after the player has agreed, on that day without a question', async () => {
  const { view, asked, marks, root, tap } = await openStars(NEED - 5, 8);
  expect([view.box_zl_wn.visible, view.image_zl_black.visible]).toEqual([true, true]);
  await tap('btn_upgrade');
  const question = root.general.getPage(PageId.TUTOR_BCQR_PAGE)!;
  // 15 of 20 are owned, so 5 of the 8 parts are asked for.
  expect(question.view.lb_content.innerHTML).toContain('确定要使用5个【');
  question.view.checkBox.selected = true;
  press(question.view.btn_sure);
  expect(marks.get(ClientData.CLIENTDATA_STAR_SUIPIAN_TIME)).toBeDefined();
  // Agreeing only fills the slot; the request needs another tap on the button.
  expect([view.label_zl_count.text, view.label_zl_count.color, asked()]).toEqual(['8/5', '#00FF00', 0]);
  await tap('btn_upgrade');
  // After sending, the choice is cleared and the dark slot is back.
  expect([asked(), view.image_zl_black.visible]).toEqual([1, true]);
});

test('too few parts of either kind lead to where there are more', async () => {
  const { view, asked, root, tap } = await openStars(NEED - 5, 3);
  // The way to more material ends in this call, which is caught here so that no further page
  // opens.
  const lead = vi.spyOn(root, 'gotoRechage').mockReturnValue(undefined as never);
  await tap('btn_upgrade');
  expect([lead.mock.calls.length, asked()]).toEqual([1, 0]);
  // 3 parts do not cover the gap of 5, yet they can still be chosen from the slot, and the label
  // turns red.
  await tap('box_zl_wn');
  press(root.general.getPage(PageId.TUTOR_BCQR_PAGE)!.view.btn_sure);
  expect([view.label_zl_count.text, view.label_zl_count.color]).toEqual(['3/5', '#FF0000']);
});

test('a star shows what it has brought once, for the artist who was asked for', async () => {
  const { view, tell, answer, root, tap } = await openStars(500, 0);
  tell(({ stars }) => {
    stars.SetStarStars(PLACE, 4);
    stars.SetStarStarsReward(PLACE, 4);
  });
  pass(320);
  // High enough that the limit of the next star does not stop the request.
  tell(({ player }) => player.SetJieQu(9));
  // Going away and coming back makes the tab note star 4 as rewarded; without that, its note would
  // still be from before the change.
  press(view.btn_next_base);
  pass(400);
  press(view.btn_prv_base);
  pass(400);
  await tap('btn_upgrade');
  // The data arrives before the result here, so no later change would show the cost again.
  tell(({ stars }) => {
    stars.SetStarStars(PLACE, 5);
    stars.SetStarStarsReward(PLACE, 5);
  });
  answer('OPRATE_STAR_STARS_SUCCESS', '{"lv":5}');
  await loaded();
  const popup = root.general.getPage(PageId.STAR_XING_UP_UNLOCK_PAGE)!;
  expect([popup.view.view_item.visible, popup.view.box_cp.visible]).toEqual([true, false]);
  // Gives the tab the frame after which it brings the hidden cost row back.
  pass(32);
  expect(view.box_upgrade_act_2.visible).toBe(true);
});

test('at the top of the ladder there is nothing left to ask for', async () => {
  const { view, tell, asked, tap } = await openStars(500, 5);
  // Star 10 has no step after it, so even a full stock must not lead to a request.
  tell(({ stars }) => stars.SetStarStars(PLACE, 10));
  expect([
    view.box_upgrade_max.visible,
    view.box_upgrade_item.visible,
    view.box_upgrade_info.visible,
  ]).toEqual([true, false, false]);
  await tap('btn_upgrade');
  expect(asked()).toBe(0);
});

test('an only skill tells what the next star that raises it will add', async () => {
  const { view, tell } = await openStars(0, 0, () => {
    const row = TemplateStore.getArtistTempById(ARTIST)!;
    // Cut to one skill, the artist is shown in the layout for a single skill.
    row.skill = row.skill.slice(0, 1);
  });
  tell(({ stars }) => {
    // At star 2 the skill is next raised later than star 3, so the stars of that step are shown
    // too.
    stars.SetStarStars(PLACE, 2);
    stars.SetStarSkillLv(PLACE, 0, 2);
  });
  expect([view.box_upgrade_pre.visible, view.txt_upgrade_skill_lv.text]).toEqual([true, '（Lv.2 +1）']);
  // Level 2 gives 4% now, and the bracket holds the full value of level 3, not the difference of
  // 2%.
  expect(view.txt_upgrade_skill_desc.innerHTML).toMatch(/4%.*\(\+ 6%\)/);
});

test('the rewards of the ladder are listed with those that the artist has brought', async () => {
  const { starMgr, open, tell } = await openStars(0, 0, () => {
    // Turns the award of star 8 into an outfit, so that the list has all three kinds.
    TemplateStore.getStarUpgradeTemp(ARTIST, 8)!.award_type = Award.OUTFIT;
  });
  // Rewarded up to star 5, so only the first row is marked as taken.
  tell(({ stars }) => stars.SetStarStarsReward(PLACE, 5));
  const page = await open(PageId.STAR_XING_UP_REWARD_PAGE, (opened) =>
    opened.setData(starMgr.getStarById(ARTIST)!),
  );
  const rows = (page.view.list.cells as readonly XingUpRewardRow[]).map((cell) => cell.view);
  expect(
    rows.map((row) => [
      row.image_complete.visible,
      row.view_item0.visible,
      row.txt_desc.visible,
      row.view_cp.visible,
    ]),
  ).toEqual([
    [true, true, false, false],
    [false, false, true, false],
    [false, false, false, true],
  ]);
});
