/*
 * Plays the artists' tab of the phone inside an opened game. openPhone writes threads and
 * friendship into the game's data, opens the page on that tab and hands back helpers bound to it.
 * A test then chooses a contact, taps, or writes the thread again in the server's place, and reads
 * what the same open page shows. Time moves on with pass, so waits must outlast the tweens and
 * timers they cover, and requests that go out gather in sent.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { StarRosterData } from '../../../objects/company/StarRosterData';
import { StarMessage } from '../../../profile/phone/StarMessage';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { SocialMainPage } from '../friends/SocialMainPage';
import { pages } from '../pages';

const { TYPE_CALL, TYPE_MSG, TYPE_FRIEND } = StarMessage;
const { MAX_STAR_INI, STAR_INT_STAR_FRIENDLY_BIT } = StarRosterData;
/**
 * This artist is kept in slot 1, hence ARTIST - 1 wherever the star data is written.
 */
const ARTIST = 2;
const BOSS = '小老板';

/** The phone with threads in its places. The player has one artist. */
async function openPhone(...threads: object[]) {
  const game = await openGame(pages);
  // The thread is spread last, so a test can override star_id or time. create_time falls as the
  // place rises: 100 at place 0, 99 at place 1. Writing to the same place again stands for an
  // update from the server.
  const write = (place: number, thread: object) =>
    game.tell(({ player }) =>
      player.SetFriendMsg(
        place,
        JSON.stringify({
          star_id: ARTIST,
          time: app.sync.serverTimeBys,
          create_time: 100 - place,
          ...thread,
        }),
      ),
    );
  const befriend = (value: number) => game.tell(({ stars }) => stars.SetStarFriendly(ARTIST - 1, value));
  game.tell(({ stars, player }) => {
    stars.SetStarId(ARTIST - 1, ARTIST);
    stars.SetStarName(ARTIST - 1, '林小满');
    player.SetName(BOSS);
  });
  // Set before the page opens, so that a later change has something to be counted from: 10
  // followed by 15 shows as +5.
  befriend(10);
  threads.forEach((thread, i) => {
    write(i, thread);
  });
  const page = await game.open(PageId.SOCIAL_MAIN, (page) => page.setData(SocialMainPage.TAB_YIREN));
  pass(500);
  const phone = page.view.view_yr;
  // Emptied in place, because the tests hold this very array. What went out during opening would
  // otherwise turn up in their expectations.
  game.sent.length = 0;
  // Contact 0 leads to the posts, 1 to the calls and 2 to the artist's thread.
  const choose = async (contact: number) => {
    await game.tap(`view_yr.list.${contact}`);
    pass(100);
  };
  const lines = () => phone.box_lines.children.map((line: any) => line.view);
  return { ...game, page, phone, write, befriend, choose, lines };
}

const textOf = (id: number): string => TemplateStore.getMessageTempById(id)!.content;

test('the player reads a thread, answers it once, and sees the friendship grow', async () => {
  const { phone, choose, lines, tap, sent, write, befriend, page } = await openPhone({
    type: TYPE_MSG,
    next: [1, 2],
  });
  const { view_reply } = phone;
  // The contact previews the last id in next, here message 2, and not the first.
  expect(phone.list.getCell(2).view).toMatchObject({
    txt_name: { text: '林小满' },
    txt_desc: { text: textOf(2) },
    txt_red: { text: '1' },
  });
  await choose(2);
  expect(lines().map(({ box_star }) => box_star.txt_content.text)).toEqual([textOf(1), textOf(2)]);
  await tap('view_reply.box_bar');
  pass(300);
  expect([0, 1, 2].map((i) => view_reply[`box_${i as 0}`].visible)).toEqual([true, true, false]);
  await tap('view_reply.box_1');
  // Tapped again before the thread has changed, this must add nothing to sent.
  await tap('view_reply.box_1');
  expect(sent).toEqual([['star_msg', TYPE_MSG, 0, 4]]);
  expect(view_reply.txt_prompt.text).toBe('当前无法回复信息');

  befriend(15);
  // The answer counts as taken once its id, the 4 that was sent, stands at the end of next.
  write(0, { type: TYPE_MSG, next: [1, 2, 4] });
  expect(lines()[0].box_star.view_head.txt_add).toMatchObject({ text: '+5', visible: true });
  // The change rises for 500 ms and the heart gets its new number only when that ends, so a
  // shorter wait would still find the old one.
  pass(600);
  expect(lines()[0].box_star.view_head.txt_hg.text).toBe('15');
  expect(lines()[2].box_self.txt_content.text).toBe(textOf(4));

  // The first tap leads back to the contacts, the second one closes the window.
  await tap('btn_close');
  expect([page.isOpened, phone.box_main.visible, phone.box_xx.visible]).toEqual([true, true, false]);
  await tap('btn_close');
  expect(page.isOpened).toBe(false);
});

test('an answer that the server does not take can be given again', async () => {
  const { phone, choose, tap } = await openPhone({ type: TYPE_MSG, next: [1, 2] });
  await choose(2);
  await tap('view_reply.box_bar');
  pass(300);
  await tap('view_reply.box_0');
  // The thread is never written again here, so the prompt can only come back through the passing
  // of time.
  pass(5100);
  expect(phone.view_reply.txt_prompt.text).toBe('点击选择回复内容...');
});

test('nobody answers while the artist goes on, and the open answers go with the question', async () => {
  const { phone, choose, tap, write } = await openPhone({ type: TYPE_MSG, next: [1] });
  // After message 1 alone there is nothing to answer; adding message 2 opens the choice, and
  // message 3 takes it away again.
  await choose(2);
  expect(phone.view_reply.txt_prompt.text).toBe('当前无法回复信息');
  write(0, { type: TYPE_MSG, next: [1, 2] });
  await tap('view_reply.box_bar');
  expect(phone.box_black.visible).toBe(true);
  write(0, { type: TYPE_MSG, next: [1, 2, 3] });
  expect(phone.box_black.visible).toBe(false);
});

test('a gift is claimed from the thread, below the talk that has ended', async () => {
  // A function, so that the template is looked up after openPhone has opened the game.
  const gift = () => TemplateStore.getOpinionTempById(1)!.message_id;
  const { choose, lines, tap, sent, write, befriend, tell } = await openPhone({ type: TYPE_MSG, next: [7] });
  befriend(60);
  write(0, { type: TYPE_MSG, next: [7, gift()] });
  await choose(2);
  const shown = lines();
  // Two messages make four rows here: the dividers are the second and the last, and the gift
  // stands between them at index 2.
  expect(shown.map(({ box_fjx }) => box_fjx.visible)).toEqual([false, true, false, true]);
  await tap('btn_get');
  expect(sent).toEqual([['star_friend', ARTIST, 1]]);
  // Each artist has a block of MAX_STAR_INI entries, and artist 2 uses the second block. Setting
  // the bit plays the server's confirmation of the claim.
  tell(({ stars }) => stars.SetBit((ARTIST - 1) * MAX_STAR_INI + STAR_INT_STAR_FRIENDLY_BIT, 0, true));
  // These views were taken before the claim, so the row already drawn has to change by itself.
  const { btn_get, image_got } = shown[2].box_award;
  expect([btn_get.visible, image_got.visible]).toEqual([false, true]);
});

test('posts show who says what, and the player sends his own', async () => {
  const { phone, choose, write, tap, sent } = await openPhone({ type: TYPE_FRIEND, next: [1], state: 0 });
  const rows = TemplateStore.data.tb_message;
  const theirs = rows.find((row) => row.type === TYPE_FRIEND && row.photo)!;
  const mine = rows.find((row) => row.type === TYPE_FRIEND && row.touch === 0)!;
  // Replaces the artist's post at place 0 by one of the player's own that is still to be sent.
  write(0, { type: TYPE_FRIEND, star_id: 0, next: [mine.id], state: 0 });
  await choose(0);
  expect(phone.box_posts.children).toHaveLength(0);
  // While the publish box is shown the panel is 680 high; once the post is out it gets 814.
  expect([phone.box_publish.txt_publish.text, phone.panel_pyq.height]).toEqual([mine.content, 680]);
  await tap('btn_publish');
  await tap('btn_publish');
  expect(sent).toEqual([['star_msg', TYPE_FRIEND, 0, 1]]);
  write(0, { type: TYPE_FRIEND, star_id: 0, next: [mine.id, mine.reply[0]] });
  write(1, { type: TYPE_FRIEND, star_id: 13, next: [theirs.id, theirs.reply[0], theirs.next[0]] });
  pass(100);
  expect([phone.box_publish.visible, phone.panel_pyq.height]).toEqual([false, 814]);
  const posts = phone.box_posts.children as any[];
  // Strips the tags, so that only the words of a comment are compared.
  const said = (i: number) =>
    posts[i].comments.map(({ innerHTML }: { innerHTML: string }) => innerHTML.replace(/<[^>]*>/g, ''));
  expect(said(0)).toEqual([`江野回复${BOSS}：${textOf(mine.reply[0])}`]);
  expect(said(1)).toEqual([`江野：${textOf(theirs.reply[0])}`, `${BOSS}：${textOf(theirs.next[0])}`]);
  expect(posts[1].y).toBe(posts[0].rootHeight + 20);

  // A post that is gone takes its row along.
  write(0, { type: 0 });
  // posts is the live list of children, so index 0 is now the row that stood second.
  expect([posts.length, phone.box_posts.children.length, posts[0].view.txt_content.text]).toEqual([
    1,
    1,
    theirs.content,
  ]);
});

test('a call opens line by line and pushes the next one down', async () => {
  const { phone, choose } = await openPhone(
    { type: TYPE_CALL, next: [2, 3, 4, 5], time: 20 },
    { type: TYPE_CALL, next: [18], time: 10 },
  );
  await choose(1);
  const [call, next] = phone.box_calls.children as any[];
  expect([next.y, next.view.txt_name.text]).toEqual([153, '秘书']);
  call.fire('click');
  pass(150);
  // After 150 ms no line has opened yet, so the call still has its closed height of 143.
  expect(call.rootHeight).toBe(143);
  pass(700);
  // Each of the four lines adds 58, so the call grows from 143 to 375 and the next one moves from
  // 153 to 385.
  expect([call.rootHeight, next.y]).toEqual([143 + 4 * 58, 153 + 4 * 58]);
  call.fire('click');
  pass(900);
  expect(next.y).toBe(153);
});
