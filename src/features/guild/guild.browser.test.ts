/*
 * Plays through the guild pages in a running game. A test seats the members with `openGuild`,
 * changes player and guild with `game.tell` as if the server had, and taps parts of the view by
 * their path. It then compares the tips shown and the calls sent, so a refusal is proved by a tip
 * together with a call that is absent. `game.answer` plays the server's reply to a call, and
 * `pass` lets time go on where a page needs it.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { DAY } from '../../core/time';
import { Protocol } from '../../net/protocol/Protocol';
import type { JituanMainData } from '../../objects/guild/JituanMainData';
import { openGame } from '../../testing/openGame';
import { pass } from '../../testing/openUi';
import { PageId } from '../../ui/registry/PageId';
import { pages } from './pages';

/**
 * These are the values stored as a member's post, not places in the list. The elite post, 3,
 * appears only in the test of appointments.
 */
const [MEMBER, CHAIRMAN, VICE] = [0, 1, 2];

/** The game with a guild of these members, by guid and post; the player is number 7. */
async function openGuild(...members: [guid: string, post: number][]) {
  const game = await openGame(pages);
  // Starts with empty storage, so that nothing kept by an earlier test changes what a page shows.
  localStorage.clear();
  game.tell(({ player, guild }) => {
    // Without members the player stays without a guild, as the tests for joining and founding need
    // it.
    if (members.length > 0) player.SetJiTuanGuid('jituanmain.5');
    guild.SetName('星河商会');
    guild.SetJiTuanBuildLv(0, 3);
    for (const [i, [guid, post]] of members.entries()) sit(guild, i, guid, post);
  });
  // The question is never really shown; its second argument, the callback for yes, is called by
  // `confirm` instead. That lets a test change the guild between the question and the answer.
  const alert = vi.spyOn(game.root, 'alert').mockReturnValue();
  /** Says yes to the last question. */
  const confirm = () => alert.mock.lastCall![1]!();
  return { ...game, alert, confirm };
}

function sit(guild: JituanMainData, place: number, guid: string, post: number): void {
  guild.SetMemberGuid(place, guid);
  // The stored name has a prefix before the comma: member 9 is kept as `1_1,9`, yet the questions
  // speak of 9.
  guild.SetMemberName(place, guid && `1_1,${guid}`);
  guild.SetMemberZhiWei(place, post);
}

/**
 * Goes in through the protocol handler with the list as JSON text, the way an answer to the page
 * arrives. Here `typ` is 0, while the ranking test sends 1.
 */
const list = (info: unknown[]) =>
  app.network.disptchHanlder(Protocol.MSG_JITUAN_GET_LIST, { typ: 0, page: 0, info: JSON.stringify(info) });
const entry = (guid: string, more: object = {}) => ({
  guid,
  name: guid,
  ability: 100,
  level: 2,
  dorm_lv: 0,
  total_member: 5,
  icon_id: 1,
  verify: 1,
  ...more,
});

test('guilds are applied to one by one or all together, but for those that are full or have been asked', async () => {
  const game = await openGuild();
  const page = await game.open(PageId.GROUP_JOIN_PAGE);
  // With 10 members `b` is full and must be left out, while `c` with `verify` 0 is applied to like
  // the others.
  list([entry('a'), entry('b', { total_member: 10 }), entry('c', { verify: 0 }), entry('d')]);
  pass(16);
  await game.tap('list.0.btn_apply');
  expect([game.sees('list.0.btn_apply'), game.sees('list.0.label_time')]).toEqual([false, true]);
  await game.tap('btn_all');
  // The second tap finds nobody left to ask and must give a tip instead of a call.
  await game.tap('btn_all');
  expect(game.sent.slice(1)).toEqual([
    ['jituan_apply', 'a'],
    ['jituan_apply', 'c|d'],
  ]);
  expect(game.tips).toEqual(['没有可以申请的商会了~']);
  // After a while it may be asked again.
  const now = app.sync.serverTimeBys;
  // Moves the server time on by 301, after which the button for guild `a` must come back.
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(now + 301);
  pass(1000);
  expect(game.sees('list.0.btn_apply')).toBe(true);
  game.tell(({ player }) => player.SetJiTuanJoinCd(app.sync.serverTimeBys + 1000));
  await game.tap('btn_create');
  expect(game.tips.at(-1)).toBe('加入商会冷却中，无法创建商会');
  expect(page.isOpened).toBe(true);
});

// A string is the tip expected for a refused text, an array the call for an accepted one. `#12`
// searches by id 12, `123` without the sign is taken as a name, and `a b` loses its space.
test.each([
  ['', '名称只能为汉字、字母或#+id哦~'],
  ['a b', ['jituan_search', 0, 'ab', '']],
  ['123', ['jituan_search', 0, '123', '']],
  ['#12', ['jituan_search', 12, '', '']],
  ['#0', '#后面+数字id哦~'],
  ['#x', '#后面+数字id哦~'],
  ['<b>', '名称只能为汉字、字母或#+id哦~'],
])('a search for "%s"', async (text, result) => {
  const game = await openGuild();
  const page = await game.open(PageId.GROUP_JOIN_PAGE);
  page.view.input_name.text = text;
  await game.tap('btn_search');
  expect(typeof result === 'string' ? game.tips : game.sent.at(-1)).toEqual(
    typeof result === 'string' ? [result] : result,
  );
});

test('a guild is founded once, with a name that the server can take', async () => {
  const game = await openGuild();
  game.tell(({ player }) => player.SetDiamond(1000));
  const page = await game.open(PageId.GROUP_CREATE_PAGE);
  const write = async (text: string) => {
    page.view.input_name.text = text;
    await game.tap('btn_create');
  };
  // Each of these is refused with a tip of its own, and none may show up among the calls.
  for (const text of ['   ', '%', 'a b']) await write(text);
  expect(game.tips).toEqual([
    '请输入正确商会名称',
    '文字中含非法字符，请重新输入~',
    '名称只能为汉字、字母或数字哦~',
  ]);
  // Logos count from 0 in the view and from 1 in the call, so `image_logo4` is sent as 5.
  await game.tap('image_logo4');
  await game.tap('check_1');
  // Two taps in a row must leave a single call, with the name free of the `&`.
  await write('&夜莺');
  await write('夜莺');
  expect(game.sent).toEqual([['jituan_create', '夜莺', 5, 1]]);
  // A name that is taken keeps the page open for another try; only success closes it and opens the
  // next page.
  game.answer('OPRATE_JITUAN_CREATE_NAME_REPEAT');
  expect([game.tips.at(-1), page.isOpened]).toEqual(['商会名字已被占用了', true]);
  game.answer('OPRATE_JITUAN_CREATE_SUCCESS');
  expect([page.isOpened, app.uiRoot.general.isOpened(PageId.GROUP_CREATE_SUCC_PAGE)]).toEqual([false, true]);
});

test('a member who has left is not mistaken for whoever has taken his place', async () => {
  const game = await openGuild(['7', CHAIRMAN], ['8', MEMBER], ['9', MEMBER]);
  await game.open(PageId.GROUP_SALA_PAGE, (page) => page.setData(1));
  pass(1000);
  const remove = async (row: number) => {
    await game.tap(`list_member.${row}.label_name`);
    await game.tap('btn_kick');
  };
  await game.tap('list_member.0.label_name');
  expect(game.tips).toEqual(['不能操作自己哦']);
  await remove(1);
  // Place 1 changes hands while the question is open. The call names a place and not a guid, so a
  // late yes would remove member 10 and must send nothing.
  game.tell(({ guild }) => sit(guild, 1, '10', MEMBER));
  game.confirm();
  expect(game.sent).toEqual([]);
  // Asked again with member 10 still in his place, the same yes goes through.
  await remove(1);
  game.confirm();
  expect(game.sent).toEqual([['jituan_kick', 1]]);
});

test('who may do what follows from the post', async () => {
  // The player sits at place 1 as a vice-chairman, below the chairman and beside another vice.
  const game = await openGuild(['8', CHAIRMAN], ['7', VICE], ['9', VICE], ['10', MEMBER]);
  const page = await game.open(PageId.GROUP_SALA_PAGE, (one) => one.setData(1));
  pass(1000);
  const { view } = page;
  expect([view.btn_apply.visible, view.btn_impeach.visible, view.label_post.text]).toEqual([
    true,
    true,
    '我的职位：副会长',
  ]);
  await game.tap('list_member.2.label_name');
  expect(game.sees('btn_appoint')).toBe(false);
  await game.tap('btn_kick');
  expect(game.tips).toEqual(['您无法移除副会长及以上职务的成员哦~']);
  // Three days offline are short of the fifteen that an impeachment takes.
  game.tell(({ guild }) => guild.SetMemberOfflineTm(0, app.sync.serverTimeBys - 3 * DAY));
  await game.tap('btn_impeach');
  expect(game.tips.at(-1)).toBe('只有当会长15天未上线才可发起弹劾哦');
  for (const refusal of ['OPRATE_JITUAN_EXIT_FIGHT', 'OPRATE_JITUAN_KICK_FIGHT'] as const)
    game.answer(refusal);
  expect(game.tips.slice(-2)).toEqual(['商会战中不可操作~', '商会战中不可操作~']);
  // A plain member only looks at others.
  game.tell(({ guild }) => guild.SetMemberZhiWei(1, MEMBER));
  expect(view.btn_apply.visible).toBe(false);
  await game.tap('list_member.0.label_name');
  expect(game.sent).toEqual([['query_player_info', '8', 0, 0, 0, 0]]);
  game.tell(({ player }) => player.SetJiTuanGuid(''));
  pass(16);
  expect(page.isOpened).toBe(false);
});

test('a chairman who is alone can end the guild, but not when somebody joins while he thinks', async () => {
  const game = await openGuild(['7', CHAIRMAN]);
  const page = await game.open(PageId.GROUP_SALA_PAGE, (one) => one.setData(1));
  pass(1000);
  expect(page.view.btn_quit.label).toBe('解散');
  await game.tap('btn_quit');
  // A second member arrives between question and yes, so the chairman is no longer alone and the
  // guild must not end.
  game.tell(({ guild }) => sit(guild, 1, '8', MEMBER));
  game.confirm();
  expect([game.tips, game.sent]).toEqual([['会长不能辞职哦'], []]);
});

// `choice` is the number of the button, `post` the value that is sent. Undefined marks a refusal:
// both vice posts are filled, and member 9 already is a plain member.
test.each([
  [1, '是否将商会移交给9？', 1],
  [2, '已经有两个副会长了哦~', undefined],
  [3, '是否将9任命为精英？', 3],
  [4, '已经是成员了哦~', undefined],
])('a member is appointed to post %d', async (choice, words, post) => {
  // Member 9 sits at place 3, the number that goes to `setData` and comes back in the call.
  const game = await openGuild(['7', CHAIRMAN], ['8', VICE], ['10', VICE], ['9', MEMBER]);
  await game.open(PageId.GROUP_COMMIT_PAGE, (page) => page.setData(3));
  pass(500);
  await game.tap(`view_post${choice}`);
  await game.tap('btn_sure');
  if (post === undefined) {
    expect([game.tips, game.sent]).toEqual([[words], []]);
    return;
  }
  expect(game.alert.mock.lastCall![0]).toBe(words);
  game.confirm();
  expect(game.sent).toEqual([['jituan_edit_zhi_wei', 3, post]]);
});

test('applicants come as they apply, and leave the list as the server names them; the way to join is sent once, at the end', async () => {
  const game = await openGuild(['7', CHAIRMAN]);
  game.tell(({ guild }) => guild.SetVerify(1));
  const page = await game.open(PageId.GROUP_APPLY_LIST_PAGE);
  const info = JSON.stringify(
    ['21', '22'].map((guid) => ({ guid, name: guid, ability: 1, vip: 1, sex: 1, head: '' })),
  );
  app.network.disptchHanlder(Protocol.MSG_JITUAN_GET_APPLY_LIST, { info });
  pass(1000);
  // A new count makes the page ask for the list again; so does the fall to 0 further down.
  game.tell(({ guild }) => guild.SetApplyCount(3));
  await game.tap('list.1.btn_agree');
  // The answer refuses the applicant but names him, so 22 leaves the list and one entry stays.
  game.answer('OPRATE_JITUAN_AGREE_APPLY_HAS_JITUAN', '22');
  expect([page.view.list.array.length, game.tips]).toEqual([1, ['已经加入别的商会了']]);
  // Another leader has decided on the rest.
  game.tell(({ guild }) => guild.SetApplyCount(0));
  pass(100);
  // Ticking the box sends nothing yet; `jituan_verify` stands last among the calls because it goes
  // out on closing.
  await game.tap('check_0');
  page.close();
  expect(game.sent.slice(1)).toEqual([
    ['jituan_get_apply_list', ''],
    ['jituan_agree_apply', '22', 1],
    ['jituan_get_apply_list', ''],
    ['jituan_verify', 0],
  ]);
});

test('the village shows a notice once, and leads out when the player is removed', async () => {
  const game = await openGuild(['7', CHAIRMAN], ['8', MEMBER]);
  game.tell(({ guild }) => guild.SetNotice('你好'));
  const isRead = () => !app.uiRoot.general.isOpened(PageId.GROUP_NOTICE_PAGE);
  const page = await game.open(PageId.GROUP_MAIN_PAGE);
  pass(500);
  expect([isRead(), page.view.label_member.text]).toEqual([false, '成员：2/10']);
  await game.tap('btn_sure');
  page.close();
  // Opening the village a second time with the same notice must not bring the notice page up
  // again.
  const again = await game.open(PageId.GROUP_MAIN_PAGE);
  expect(isRead()).toBe(true);
  await game.tap('box_build4.btn_go');
  expect(game.tips).toEqual(['商店等级达到一级解锁~']);
  game.tell(({ player }) => player.SetJiTuanGuid(''));
  pass(16);
  expect([again.isOpened, app.uiRoot.general.isOpened(PageId.GROUP_JOIN_PAGE), game.tips.at(-1)]).toEqual([
    false,
    true,
    '您已被移出商会',
  ]);
});

test('the ranking knows the own guild by its whole guid, and bears an empty answer', async () => {
  const game = await openGuild(['7', CHAIRMAN]);
  const page = await game.open(PageId.GROUP_RANK_PAGE);
  const rank = (info: unknown[]) =>
    app.network.disptchHanlder(Protocol.MSG_JITUAN_GET_LIST, { typ: 1, page: 0, info: JSON.stringify(info) });
  // An empty list must still give a text for the own rank.
  rank([]);
  expect(page.view.label_rank.text).toBe('您的商会排名：未上榜');
  // `jituanmain.55` begins with the own guid `jituanmain.5`, so a comparison by beginning would
  // give rank 1 instead of 2. The second entry has no `duty`, which leaves its stand vacant.
  rank([entry('jituanmain.55', { duty: [{ zhiwei: 1, sex: 1, name: '甲' }] }), entry('jituanmain.5')]);
  expect([page.view.label_rank.text, page.view.view_player0.label_name.text]).toEqual([
    '您的商会排名：2',
    '甲',
  ]);
  expect(page.view.view_player1.label_name.text).toBe('虚位以待');
});

test('the guild gets another name for its price', async () => {
  const game = await openGuild(['7', CHAIRMAN]);
  game.tell(({ player }) => player.SetDiamond(500));
  const page = await game.open(PageId.GROUP_RENAME_PAGE);
  const write = async (text: string) => {
    page.view.lb_content.text = text;
    await game.tap('btn_sure');
  };
  // Spaces at the ends are cut before the comparison, so this counts as the present name and costs
  // no call.
  await write(' 星河商会 ');
  await write(' 新名 ');
  game.answer('OPRATE_JITUAN_RENAME_REPEAT');
  expect([game.tips, game.sent]).toEqual([
    ['名字与原来一样哦', '商会名字已被占用了'],
    [['jituan_rename', '新名']],
  ]);
  await write('另名');
  // The new name arriving in the guild is what tells the page of success and closes it.
  game.tell(({ guild }) => guild.SetName('另名'));
  expect([game.tips.at(-1), page.isOpened]).toEqual(['修改成功', false]);
});
