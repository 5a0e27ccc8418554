/*
 * Plays through the life of the groups in a real browser view: training, founding, places, levels,
 * names, chests and archives. Each test opens a fresh game through one helper, presses buttons on
 * the pages, and compares the requests that went out. The server is played by hand: the tests
 * write its answer into the player's data, and the pages have to follow. So a request alone
 * changes nothing on screen.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages as pickers } from '../pages';
import { pages } from './pages';

// Band 1 plays pop and hip-hop: it suits the first five of these, the last one not.
const [POP, ROCK] = [1, 2];
const [YE, LUO, MING, AN, DREAM, LEI] = [13, 15, 16, 19, 24, 14];
/**
 * Small numbers make halves and rounding visible. The artist who does not suit the group is by far
 * the strongest, so a missing check of genres would put him first.
 */
const forces = { [YE]: 7, [LUO]: 5, [MING]: 3, [AN]: 2, [DREAM]: 1, [LEI]: 900 };
const [FIRST] = [0];

async function openGroups() {
  // The pickers are registered too, because founding a group and filling a place open the choice
  // of an artist.
  const game = await openFeature(pages, {}, pickers);
  // Both ways out of the groups are replaced, so neither opens anything. The spy on the rewards is
  // handed out for the test of levels to read.
  vi.spyOn(app.uiRoot, 'gotoRechage').mockReturnValue();
  const recharge = vi.spyOn(app.uiRoot.topUnder, 'showReward').mockReturnValue(undefined as never);
  game.tell(({ player, stars }) => {
    // The district sets how many trainees a group has: two at 1, none at 0.
    player.SetJieQu(1);
    player.SetDiamond(1000);
    for (const [id, force] of Object.entries(forces)) {
      // Keys of an object are strings, hence the plus sign. The setters count from 0, so artist 13
      // is written at 12.
      stars.SetStarId(+id - 1, +id);
      stars.SetStarForce(+id - 1, force);
      stars.SetStarTotalFans(+id - 1, 5000);
    }
  });
  // Taking the requests also empties the list, so each call gives only what was sent since the
  // last one. Requests that are not about groups are dropped.
  const requests = () => game.sent.splice(0).filter(([name]) => `${name}`.startsWith('temp_star'));
  // Writes a group straight into the first slot, as if the server had told of it. Each member gets
  // the place of his position in the list, and that place is unlocked; a 0 leaves an open place
  // empty.
  const found = (members: readonly number[], level = 1) =>
    game.tell(({ player, stars }) => {
      player.SetTeamId(FIRST, POP);
      player.SetTeamLv(FIRST, level);
      player.SetTeamName(FIRST, '自家乐团');
      members.forEach((id, place) => {
        player.SetTeamStarId(place, id);
        player.SetTeamPosUnlock(place, true);
        // The artist has to know his group as well, or he would still count as free and train
        // beside himself.
        if (id) stars.SetStarTeamId(id - 1, POP);
      });
    });
  // The data are set while the page opens, since pages read them then; the time passed lets the
  // first frames run.
  const show = async (id: number, ...data: unknown[]) => {
    const page = await game.open<number>(id, (opened) => opened.setData?.(...data));
    pass(64);
    return page.view;
  };
  return { ...game, requests, found, show, rewards: recharge };
}

test('members count whole and trainees half; only those who suit the group and are free can train', async () => {
  const { found, tell } = await openGroups();
  const { teamMgr } = app;
  expect([teamMgr.getTeamAbilityByIndex(FIRST), teamMgr.getTeamYokeAddById(POP)]).toEqual([0, 0]);
  expect([0, 1].map((slot) => teamMgr.checkCreateTeamRed(slot))).toEqual([true, false]);
  // Five would suit, but the district allows two: the strongest, with 7 and 5.
  expect(teamMgr.getTraineIdsById(POP)).toEqual([YE, LUO]);
  found([YE, LUO]);
  // Once these two are members they are no longer free, and the next two move up.
  expect(teamMgr.getTraineIdsById(POP)).toEqual([MING, AN]);
  // Members bring 7 + 5 = 12, the trainees (3 + 2) / 2 = 2.5; 14.5 is rounded down to 14.
  expect(teamMgr.getTeamAbilityByIndex(FIRST)).toBe(7 + 5 + 2);
  expect(teamMgr.getTeamYokeAddById(POP)).toBe(TemplateStore.getTt_lvTempById(1)!.effect[1]);
  tell(({ player }) => player.SetJieQu(0));
  expect([teamMgr.getTraineNum(), teamMgr.getTeamAbilityByIndex(FIRST)]).toEqual([0, 12]);
  expect(teamMgr.getMaxStarIdByStyle(5, 3)).toBe(YE);
});

test('a group is founded once its first member and a readable name are there', async () => {
  const { show, tap, tell, answer, requests, tips, sees, root } = await openGroups();
  const main = await show(PageId.TEAM_MIAN_PAGE);
  expect([main.box_create.visible, main.box_info.visible]).toEqual([true, false]);
  // The one with the best free artists comes first.
  expect(main.list_team_type.array.map(({ id }: { id: number }) => id)[0]).toBe(ROCK);
  const view = await show(PageId.TEAM_CREATE_PAGE, FIRST, POP);
  press(view.btn_create);
  expect(tips.pop()).toBe('选择一个团体成员吧！');
  press(view.view_member.box_view);
  await loaded();
  await tap('btn_use');
  // Spaces at the ends would be trimmed; the one in the middle reaches the check of the name and
  // fails it.
  view.input_name.text = '星 夜';
  press(view.btn_create);
  expect([tips.pop(), requests()]).toEqual(['名称只能为汉字、字母或数字哦~', []]);
  view.input_name.text = '自家乐团';
  // The second press comes before any answer and must not send again.
  for (let i = 0; i < 2; i++) press(view.btn_create);
  expect(requests()).toEqual([['temp_star_creation', YE, POP, 1, '自家乐团']]);
  // The refusal puts the proposed name back into the field.
  answer('OPRATE_TEAM_STAR_NAME');
  expect(view.input_name.text).not.toBe('自家乐团');
  // Another change of the groups is no foundation.
  app.teamMgr.updateTeam();
  expect(root.general.isOpened(PageId.TEAM_CREATE_PAGE)).toBe(true);
  tell(({ player }) => {
    player.SetTeamId(FIRST, POP);
    player.SetTeamLv(FIRST, 1);
    // The name holds markup, so that the news have something to escape.
    player.SetTeamName(FIRST, '<b>星</b>');
  });
  await loaded();
  pass(64);
  expect(root.general.isOpened(PageId.TEAM_CREATE_PAGE)).toBe(false);
  expect(sees('box_create')).toBe(true);
  // The news only come after the celebration has been closed.
  root.general.close(PageId.TEAM_UP_PAGE);
  await loaded();
  const news = root.general.getPage(PageId.TEAM_PHONE_TIP_PAGE)!.view;
  expect(news.btn_close.visible).toBe(false);
  // Long enough for the second of reading and the 300 ms of fading.
  pass(1400);
  expect(news.btn_close.visible).toBe(true);
});

test('places are bought and filled; what is asked for is asked once', async () => {
  const { show, found, tell, requests, tap } = await openGroups();
  found([YE]);
  const view = await show(PageId.TEAM_MIAN_PAGE);
  const second = view.view_member1;
  expect([second.box_cost.visible, second.box_add.visible, second.label_cost.text]).toEqual([
    true,
    false,
    '50',
  ]);
  for (let i = 0; i < 2; i++) press(second.btn_buy);
  // Places are sent counting from 1: the second one, view_member1, is 2.
  expect(requests()).toEqual([['temp_star_unlock', POP, 2]]);
  tell(({ player }) => player.SetTeamPosUnlock(1, true));
  expect([second.btn_buy.visible, second.box_add.visible]).toEqual([false, true]);
  press(second.box_view);
  await loaded();
  // The strongest stands beside already, and could change his place.
  await tap('list.1');
  await tap('btn_use');
  expect(requests()).toEqual([['temp_star_join', LUO, POP, 2]]);
  // Ten diamonds do not pay for the fourth place, so its button sends nothing.
  tell(({ player }) => player.SetDiamond(10));
  press(view.view_member3.btn_buy);
  expect(requests()).toEqual([]);
});

test('a rise over several levels shows where the group really is, and all that it has brought', async () => {
  const { show, found, tell, requests, tips, root, rewards } = await openGroups();
  found([YE]);
  const view = await show(PageId.TEAM_MIAN_PAGE);
  press(view.btn_up);
  expect([tips.pop(), requests()]).toEqual(['团体能力值不足~', []]);
  // Enough to leave the levels 1, 2 and 3 in one go, but not 4, so the target shown is level 4.
  tell(({ stars }) => stars.SetStarForce(YE - 1, 13_000));
  expect([view.label_cur_lv.text, view.label_nex_lv.text]).toEqual(['Lv.1', 'Lv.4']);
  press(view.btn_up);
  // The request names the group and not the level; how far it rises comes with the answer.
  expect(requests()).toEqual([['temp_star_lv', POP]]);
  tell(({ player }) => player.SetTeamLv(FIRST, 4));
  await loaded();
  const popup = root.general.getPage(PageId.TEAM_UP_PAGE)!.view;
  expect([popup.label_old_lv.text, popup.label_new_attr.text]).toEqual(['Lv.1', '录制羁绊加成: +12.50%']);
  root.general.close(PageId.TEAM_UP_PAGE);
  // The rows of levels 2 to 4. What level 1 brought belongs to an earlier time and is not counted
  // again.
  const rows = TemplateStore.data.tb_tt_lv.slice(1, 4);
  // The three rewards arrive as one sum instead of three entries.
  expect(rewards.mock.calls[0][0]![1]).toBe(rows.reduce((sum, { reward }) => sum + reward[1], 0));
  // At level 10 no strength leads further: the button gives way to the sign of the last level, and
  // the red mark stays off.
  tell(({ player, stars }) => {
    player.SetTeamLv(FIRST, 10);
    stars.SetStarForce(YE - 1, 1e7);
  });
  expect([view.btn_up.visible, view.box_max.visible, app.teamMgr.checkTeamUpRed(FIRST)]).toEqual([
    false,
    true,
    false,
  ]);
});

test('the first name is free, and only another name counts as success', async () => {
  const { show, found, tell, requests, tips, root } = await openGroups();
  found([YE]);
  const main = await show(PageId.TEAM_MIAN_PAGE);
  press(main.btn_change_name);
  await loaded();
  const view = root.general.getPage(PageId.TEAM_CHANGE_NAME_PAGE)!.view;
  expect(view.lb_content.text).toBe('自家乐团');
  expect([view.txt_num.text, view.img_zuanshi.visible]).toEqual(['本次免费', false]);
  view.lb_content.text = '野火';
  press(view.btn_sure);
  expect(requests()).toEqual([['temp_star_name', POP, '野火']]);
  // A change that leaves the old name in place must not close the page.
  app.teamMgr.updateTeam();
  expect(root.general.isOpened(PageId.TEAM_CHANGE_NAME_PAGE)).toBe(true);
  tell(({ player }) => {
    player.SetTeamName(FIRST, '野火');
    // This bit marks the free name as used; the page then asks for 50.
    player.SetPlayerBit(PlayerData.BIT_TEAM_NAME0, true);
  });
  expect([tips.pop(), root.general.isOpened(PageId.TEAM_CHANGE_NAME_PAGE)]).toEqual(['改名成功', false]);
  const again = await show(PageId.TEAM_CHANGE_NAME_PAGE, FIRST);
  expect(again.txt_num.text).toBe('50');
});

test('chests open with enough artists, and show what is in them before and after', async () => {
  const { show, found, tell, requests, root } = await openGroups();
  found([YE]);
  const main = await show(PageId.TEAM_MIAN_PAGE);
  press(main.btn_collect);
  await loaded();
  pass(64);
  const view = root.general.getPage(PageId.TEAM_COLLECT_PAGE)!.view;
  const [owned, all] = app.teamMgr.getCollected(POP);
  // Six artists are owned, but one does not suit the group and is not counted. The share is
  // rounded down to a whole per cent.
  expect([owned, view.label_jd.text]).toEqual([5, `${Math.floor((100 * owned) / all)}`]);
  expect(view.list_member.array.slice(0, 5)).toEqual(
    [DREAM, LUO, MING, AN, YE].sort((a, b) => rank(b) - rank(a)),
  );
  press(view.view_award0);
  expect(requests()).toEqual([['temp_star_collect_jindu', 1, POP]]);
  // From here the chest is taken, so a press on it only shows what was inside.
  tell(({ player }) => player.SetTeamStarNumCollect(0, true));
  press(view.view_award0);
  expect([requests(), view.preview0.visible, view.preview0.image_bg.width]).toEqual([[], true, 99]);
  press(view.view_award4);
  // The last chest uses the other preview, and opening it hides the first.
  expect([view.preview0.visible, view.preview1.visible]).toEqual([false, true]);
  // A preview goes away by itself after a while.
  pass(2100);
  expect(view.preview1.visible).toBe(false);
});
/**
 * Quality comes first: a million for each step outweighs any force here, at most 900, so force
 * decides only between equals. The tests run after the whole module has been read, so they can use
 * this from above.
 */
const rank = (id: number) =>
  1e6 * TemplateStore.getArtistTempById(id)!.quality + forces[id as keyof typeof forces];

test('a complete archive can be activated and then adds to the group', async () => {
  const { show, found, tell, requests } = await openGroups();
  // One more artist joins the company before the page opens, at 11 for id 12.
  tell(({ stars }) => stars.SetStarId(11, 12));
  found([YE]);
  const view = await show(PageId.TEAM_COLLECT_PAGE, 1, FIRST);
  const { id, add } = TemplateStore.data.tb_tt_interpersonal.find(({ name }) => name === '同一个节拍')!;
  // The archive that can be activated stands at the top of the list.
  expect(view.list_relation.array[0]).toBe(id);
  const row = view.list_relation.cells[0].view;
  for (let i = 0; i < 2; i++) press(row.btn_active);
  expect(requests()).toEqual([['temp_star_collect', id]]);
  expect(app.teamMgr.checkTeamRelationRed(FIRST)).toBe(true);
  tell(({ player }) => player.SetTeamArchiveCollect(id - 1, true));
  expect([row.btn_active.visible, app.teamMgr.checkTeamRelationRed(FIRST)]).toEqual([false, false]);
  // The bonus is a flat list of attributes and values; the second pair, at 2 and 3, is what this
  // archive adds.
  expect(app.teamMgr.getAddAttrByIndex(FIRST).slice(2, 4)).toEqual(add);
});
