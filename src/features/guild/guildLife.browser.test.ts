/*
 * Plays the guild pages in an opened game, from what the model holds to what is sent. A test
 * begins with openGuild, sets up the player and the guild through game.tell, opens a page and
 * usually lets its entrance pass before it reads cells or taps them by their path. What the taps
 * led to is then read from labels, from game.sent and from game.tips. Both of these gather entries
 * through a whole test, so later expectations count the earlier ones too.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { HOUR } from '../../core/time';
import { openGame } from '../../testing/openGame';
import { pass } from '../../testing/openUi';
import { PageId } from '../../ui/registry/PageId';
import type { GroupBuildRow } from './buildings/GroupBuildRow';
import type { GroupPolicyRow } from './buildings/GroupPolicyRow';
import type { GroupDailyTaskRow } from './chests/GroupDailyTaskRow';
import type { GroupPacketCard } from './packets/GroupPacketCard';
import { pages } from './pages';
import type { GroupInvestRow } from './shop/GroupInvestRow';
import type { GroupSkillRow } from './skills/GroupSkillRow';

const [MEMBER, CHAIRMAN] = [0, 1];
/**
 * These index the building levels, and also the rows of list_build: row 1 on the policy page is
 * the dormitory.
 */
const [HALL, DORMITORY, SCIENCE] = [0, 1, 2];
const SLIDE = 2000;

/** A guild of level 3 in which the player, number 7, has a post. */
async function openGuild(post = CHAIRMAN) {
  const game = await openGame(pages);
  game.tell(({ player, guild }) => {
    player.SetJiTuanGuid('jituanmain.5');
    player.SetVip(3);
    guild.SetMemberGuid(0, '7');
    guild.SetMemberName(0, '1_1,7');
    guild.SetMemberZhiWei(0, post);
    // The dormitory is left out on purpose: the first test needs it without a level, so that the
    // hall is blocked and the first stone is still to be laid.
    for (const building of [HALL, SCIENCE]) guild.SetJiTuanBuildLv(building, 3);
  });
  return game;
}

test('the next step of a building is paid once, and only by those who lead', async () => {
  const game = await openGuild();
  game.tell(({ guild }) => guild.SetFund(5000));
  const page = await game.open(PageId.GROUP_BUILD_POLICY_PAGE);
  pass(SLIDE);
  const row = (i: number) => (page.view.list_build.getCell(i) as GroupBuildRow).view;
  // The hall waits for the dormitory, of which the first stone costs nothing.
  expect([row(0).label_need.text, row(0).btn_up.visible]).toEqual(['需要商会宿舍达Lv.2', false]);
  expect([row(1).label_cost.text, row(1).btn_up.label, row(1).image_lock.visible]).toEqual([
    '本次免费',
    '建 设',
    true,
  ]);
  // The second tap comes before any answer, so it must not send again: one entry in game.sent for
  // two taps.
  await game.tap('list_build.1.btn_up');
  await game.tap('list_build.1.btn_up');
  expect(game.sent).toEqual([['jituan_buid', 1]]);
  // The new level stands for the server's answer; after it the same button may send once more,
  // which makes two.
  game.tell(({ guild }) => guild.SetJiTuanBuildLv(DORMITORY, 1));
  await game.tap('list_build.1.btn_up');
  // As a plain member the player gets the tip, and the count of requests stays at two.
  game.tell(({ guild }) => guild.SetMemberZhiWei(0, MEMBER));
  await game.tap('list_build.1.btn_up');
  expect([game.sent.length, game.tips]).toEqual([2, ['会长或者副会长可操作']]);
});

test('policies are published where they can be, and the overview leads there', async () => {
  const game = await openGuild();
  game.tell(({ guild }) => guild.SetPolicyFlag(2, true));
  const overview = await game.open(PageId.GROUP_ZHENGCE);
  pass(SLIDE);
  const state = (i: number) => {
    const { view } = overview.view.list.getCell(i) as GroupPolicyRow;
    return [view.label_name.text, view.image_state.visible, view.btn_go.visible, view.label_state.text];
  };
  // A different part is compared of each row: name and published mark of the first, the way to
  // publishing of the second, the level that the third waits for.
  expect([state(0).slice(0, 2), state(1).slice(0, 3), state(2)[3]]).toEqual([
    ['内部折扣', true],
    ['投资补贴', false, true],
    '集团4级解锁',
  ]);
  // The go button replaces the overview by the page that has list_policy, so the next path can be
  // found only after this tap.
  await game.tap('list.1.btn_go');
  pass(SLIDE);
  expect(overview.isOpened).toBe(false);
  await game.tap('list_policy.0.btn_up');
  expect(game.sent).toEqual([['jituan_policy', 1]]);
});

test('skills go as far as the science building allows, and add up', async () => {
  const game = await openGuild();
  // Skill 0 stands at 3, as high as the science building from openGuild. Its next step would be 4,
  // hence the demand for level 4 and no study button; skill 1 has no level yet and can still be
  // studied.
  game.tell(({ player }) => {
    player.SetJiTuanSkillLv(0, 3);
    player.SetJiTuanSkillLv(5, 2);
    player.SetJiTuanGongXian(100);
  });
  const page = await game.open(PageId.GROUP_SKILL_PAGE);
  pass(SLIDE);
  const row = (i: number) => (page.view.list.getCell(i) as GroupSkillRow).view;
  expect([page.view.label_attr0.text, page.view.label_attr1.text]).toEqual(['120', '30']);
  expect([row(0).label_need.text, row(0).btn_study.visible]).toEqual(['需要研究院达Lv.4', false]);
  await game.tap('list.1.btn_study');
  await game.tap('list.1.btn_study');
  expect(game.sent).toEqual([['jituan_study', 1]]);
});

test('investments stop at the number of the day; the best one takes a ticket, or diamonds', async () => {
  const game = await openGuild();
  // The mock answers 1 for whatever item is asked about, so the best investment shows a price of
  // one ticket.
  const tickets = vi.spyOn(app.itemMgr, 'getItemCount').mockReturnValue(1);
  game.tell(({ player, guild }) => {
    player.SetDiamond(150);
    player.SetJiTuanGongXianCount(1);
    guild.SetPolicyFlag(1, true);
  });
  const page = await game.open(PageId.GROUP_INVEST_PAGE);
  pass(SLIDE);
  const cost = () => (page.view.list.getCell(2) as GroupInvestRow).view.label_cost.text;
  expect([page.view.label_count.text, cost()]).toEqual(['今日剩余次数:1/2次', '1']);
  tickets.mockReturnValue(0);
  // Changing the mock's answer notifies nobody. The diamonds therefore change as well, from 150 to
  // 151, before the label is read again and shows the price in diamonds.
  game.tell(({ player }) => player.SetDiamond(151));
  expect(cost()).toBe('150');
  await game.tap('list.2.btn_go');
  expect(game.sent).toEqual([['jituan_donate', 3]]);
  // Replaced so that the call is only recorded and the real method does not run.
  const ways = vi.spyOn(game.root, 'gotoRechage').mockReturnValue();
  await game.tap('list.0.btn_go');
  // pop takes the last request off game.sent, so the donation alone is left there for the count of
  // 1 below.
  expect([ways.mock.calls, game.sent.pop()![0]]).toEqual([[[2, 5000]], 'cost_push_gift']);
  // Two of two are used up now: the tap brings the tip and adds no request.
  game.tell(({ player }) => player.SetJiTuanGongXianCount(2));
  await game.tap('list.2.btn_go');
  expect([game.sent.length, game.tips]).toEqual([1, ['投资次数已达上限']]);
  game.tell(({ player }) => player.SetJiTuanGuid(''));
  pass(16);
  expect(page.isOpened).toBe(false);
});

/**
 * Builds the text of one red packet as the guild record holds it. The shares 30, 70 and 70 add up
 * to item_num, 170, and whatever is given in more replaces the defaults, since it is spread last.
 */
const packet = (index: number, more: object = {}) =>
  JSON.stringify({
    index,
    start_time: 1,
    end_time: 9e9,
    own_info: { guid: '8', name: '1_1,甲', head: '' },
    list: [],
    reward: [
      [1, 30],
      [1, 70],
      [1, 70],
    ],
    item_id: 1,
    item_num: 170,
    desc: '恭喜',
    type: 0,
    ...more,
  });

test('all red packets are opened at once, but no more ordinary ones than are left today', async () => {
  const game = await openGuild();
  game.tell(({ player, guild }) => {
    // With 4 already counted, one ordinary packet is left for today. Of 11 and 12, both of type 0,
    // only the first is taken; 13 has type 1 and is not held to that number.
    player.SetJtGrabCount(4);
    [packet(11), packet(12), packet(13, { type: 1 })].forEach((text, i) => {
      guild.SetJiTuanRedPackeInfo(i, text);
    });
  });
  const page = await game.open(PageId.GROUP_PACKET_LIST_PAGE);
  pass(SLIDE);
  await game.tap('btn_sure');
  expect(game.sent).toEqual([['jituan_grab_red_envelope', '[11,13]']]);
  const members = ['7', '8', '9'].map((guid) => ({ guid, name: guid, head: '' }));
  // Slot 0 is overwritten with the same packet, now taken by three. The player, 7, is first in the
  // list and so has the first share, 30.
  game.tell(({ guild }) => guild.SetJiTuanRedPackeInfo(0, packet(11, { list: members })));
  pass(SLIDE);
  // The panel may hold cards that are not in use, so the one on show is found by isActive and not
  // by its position.
  const cards = page.view.panel_hb.getChildAt(0).children as (GroupPacketCard & { isActive?: boolean })[];
  const card = cards.find(({ isActive }) => isActive)!;
  expect([card.view.txt_count.text, card.view.txt_remain.text]).toEqual(['30', '已领取:3/3']);
  // The first of the two largest shares is the best.
  expect(card.view.list_detail.array.map(({ isBest }: { isBest: boolean }) => isBest)).toEqual([
    false,
    true,
    false,
  ]);
});

test('a guild whose places are taken says so, and nothing is sent', async () => {
  const game = await openGuild();
  vi.spyOn(app.itemMgr, 'getItemCount').mockReturnValue(1);
  game.tell(({ guild, stars }) => {
    stars.SetStarId(14, 15);
    // Fifty packets and twenty rentals fill both lists. Item and artist are at hand, so a full
    // list is all that can stop the two taps.
    for (let i = 0; i < 50; i++) guild.SetJiTuanRedPackeInfo(i, packet(i + 1));
    for (let i = 0; i < 20; i++) guild.SetJiTuanStarRentInfo(i, JSON.stringify({ id: 4, player_guid: '8' }));
  });
  await game.open(PageId.GROUP_PACKET_SEND_PAGE);
  pass(SLIDE);
  await game.tap('list_packet.0.btn_send');
  // The first page has to go before the next one opens, so that the following path is looked up on
  // the right page.
  game.root.general.closeAll();
  await game.open(PageId.GROUP_ZUJIE_SELECT);
  pass(SLIDE);
  await game.tap('list.0.btn_go');
  expect([game.sent, game.tips]).toEqual([[], ['红包列表已满~', '租借列表已满~']]);
});

test('a lent artist earns until the limit, and comes home when he is called', async () => {
  const game = await openGuild();
  const page = await game.open(PageId.GROUP_ZUJIE);
  expect([page.view.btn_add.visible, page.view.btn_end.visible]).toEqual([true, false]);
  const now = app.sync.serverTimeBys;
  // Sets the start of the loan that many hours before now; a negative number puts it in the
  // future.
  const rent = (hours: number) =>
    game.tell(({ player }) => {
      player.SetStarRentInfo(JSON.stringify({ id: 15, time: Math.floor(now - HOUR * hours), count: 1 }));
    });
  // A start two hours ahead must show zero seconds, not a negative time.
  rent(-2);
  expect(page.view.label_time.innerHTML).toBe('0秒');
  // 99 hours are far beyond the limit, so the time shown stops at one day and the remark on the
  // limit appears.
  rent(99);
  expect(page.view.label_time.innerHTML).toContain('1天0秒');
  expect(page.view.label_time.innerHTML).toContain('(已达时间上限)');
  await game.tap('btn_end');
  expect(game.sent).toEqual([['over_star_rent', 15]]);
});

test('the chest of the day opens once the guild has done enough for it', async () => {
  const game = await openGuild();
  game.tell(({ player, guild }) => {
    // Progress 9 is more than the task asks for, and the row must still show (1/1).
    player.SetJtDailyTaskVal(2, 9);
    guild.SetJtDailyTask(10);
  });
  const page = await game.open(PageId.GROUP_HYBX);
  pass(SLIDE);
  const { view } = page;
  expect((view.list.getCell(0) as GroupDailyTaskRow).view.label_desc.innerHTML).toContain('(1/1)');
  await game.tap('view_box');
  // At 10 the guild has not done enough: the tap shows what is in the chest and sends nothing. At
  // 20 the same tap claims it.
  expect([game.sent, view.box_preview.visible]).toEqual([[], true]);
  await game.tap('box_click');
  await game.tap('list.0.btn_get');
  game.tell(({ guild }) => guild.SetJtDailyTask(20));
  await game.tap('view_box');
  expect(game.sent).toEqual([
    ['jituan_daily', 2, 0],
    ['jituan_daily', 1, 1],
  ]);
  game.tell(({ player }) => {
    for (const id of [1, 2, 3, 4]) player.SetJtDailyTaskReward(id, true);
  });
  expect(view.view_box.image_box.skin).toContain('tu_bx6_1.png');
});
