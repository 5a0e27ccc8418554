/*
 * Drives the real chat window in a browser and checks what it shows and what it sends. Each test
 * opens a fresh game through openChat, feeds lines into ChatMgr or types into the field, lets game
 * time pass and compares the rows, the hints and the calls sent. The server clock is faked, so
 * waits between texts take no real time.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { AppConfig } from '../../../core/platform/AppConfig';
import { EngineEvent, stage, timer } from '../../../engine';
import { pass } from '../../../engine/testing/pass';
import { Protocol } from '../../../net/protocol/Protocol';
import { Sync } from '../../../net/Sync';
import { ChatMessage } from '../../../objects/global/ChatMessage';
import { openGame } from '../../../testing/openGame';
import { chatText } from '../../../ui/display/chatText';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import type { ChatLineView } from './ChatLineView';

/**
 * A fixed server time in seconds, from which the times of the lines are counted.
 */
const NOW = 1_800_000_000;

/** Lines as the server replicates them: of one channel, a second apart. */
const lines = (count: number, values: Partial<ChatMessage> = {}) =>
  Array.from({ length: count }, (_, i) =>
    new ChatMessage().init({
      guid: '9',
      name: '1_1,Bob',
      type: 2,
      content: `line ${i}`,
      time: NOW + i,
      ...values,
    }),
  );

/**
 * Guild and lines are set before the page opens, so its first drawing already has them. An empty
 * guild means that the player has none.
 */
async function openChat(local: ChatMessage[] = [], guild = 'jituan.1') {
  const game = await openGame(pages);
  let now = NOW;
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockImplementation(() => now);
  game.tell(({ player }) => player.SetJiTuanGuid(guild));
  app.chatMgr.updataChat(local, []);
  const page = await game.open(PageId.CHAT);
  // Longer than the 300 ms after which the page chooses its first tab; before that no tab is
  // selected by the page.
  pass(400);
  const { view } = page;
  return {
    ...game,
    page,
    view,
    // Each row has three boxes, for own lines, those of others and notices; the visible one holds
    // the text.
    shown: () =>
      (view.box_panel.children as ChatLineView[]).map(({ view: { box_self, box_other, box_notice } }) => {
        return [box_self, box_other, box_notice].find(({ visible }) => visible)!.txt_content.innerHTML;
      }),
    hear(said: ChatMessage[]) {
      // Fires the event for new lines alone, without storing them in ChatMgr.
      app.chatMgr.updataSigleChat(said);
      pass(32);
    },
    async write(text: string) {
      view.txt_input.text = text;
      await game.tap('btn_send');
    },
    wait(seconds: number) {
      // The server clock and the game timers are separate: the first decides how long is left, and
      // the second lets the countdown be drawn again.
      now += seconds;
      pass(1000);
    },
  };
}

test('the window shows the newest thirty lines, with the last one in view', async () => {
  const { shown, hear, view } = await openChat(lines(45));
  expect([shown().length, shown()[0], shown()[29]]).toEqual([30, 'line 15', 'line 44']);
  const { panel_chat } = view;
  expect(panel_chat.maxScroll).toBeGreaterThan(1000);
  expect(panel_chat.scrollValue).toBe(panel_chat.maxScroll);
  // One line belongs to the open server channel and two to channel 2. Just the first is added, so
  // a single old line, 15, drops out.
  hear([...lines(1, { content: 'new' }), ...lines(2, { chat_select: 2 })]);
  expect([shown().length, shown()[0], shown()[29]]).toEqual([30, 'line 16', 'new']);
  // A burst far beyond the limit must still leave thirty rows and the view at the end.
  hear(lines(10_000));
  expect([shown().length, shown()[29]]).toEqual([30, 'line 9999']);
  expect(panel_chat.scrollValue).toBe(panel_chat.maxScroll);
});

test('above a line stands when it was said, and the day unless that is today', async () => {
  // Both lines show a time because they lie 22 hours apart; the older one also needs its day.
  const [yesterday, today] = [24, 2].map((hours) => lines(1, { time: NOW - 3600 * hours })[0]);
  const { view } = await openChat([yesterday, today]);
  const times = (view.box_panel.children as ChatLineView[]).map((line) => line.view.txt_time.text);
  expect(times).toEqual([
    Sync.getTimeStr2((NOW - 3600 * 24) * 1000),
    Sync.getTimeStr3((NOW - 3600 * 2) * 1000),
  ]);
});

test('of markup only colours, styles and links are kept', () => {
  // Pairs of what comes in and what is shown. An image is turned into plain text, a link that
  // isn't an event loses its target, and attributes such as size or onclick are dropped.
  const texts: [string, string][] = [
    ["<a href='event:page|50'>here</a>", "<a href='event:page|50'>here</a>"],
    ["<font color='#ff0000' size='900'>red</font>", "<font color='#ff0000'>red</font>"],
    [
      "<img src='ui/icon/item_1.png' width='9999'>",
      '&lt;img src=&apos;ui/icon/item_1.png&apos; width=&apos;9999&apos;&gt;',
    ],
    ["<a href='javascript:alert(1)'>x</a>", '<a>x</a>'],
    ['&lt;b&gt; 1 < 2 <b onclick="x">!</b>', '&lt;b&gt; 1 &lt; 2 <b>!</b>'],
    ['one\n\n\nline', 'one line'],
  ];
  expect(texts.map(([text]) => chatText(text))).toEqual(texts.map(([, shown]) => shown));
});

test('a line goes out as the player meant it, and the next one has to wait', async () => {
  const { sent, tips, write, wait, page, open, view } = await openChat();
  await write('a&b&c%20d');
  // Type 2 is the server channel. The text sent differs from the one typed: one "&" is gone and
  // "%20" has become a space.
  expect(sent).toEqual([['chat_send', 2, 'ab&c d']]);
  expect([view.txt_input.visible, view.txt_cd.text]).toEqual([false, '还剩 5 秒可发言']);
  wait(3);
  expect(view.txt_cd.text).toBe('还剩 2 秒可发言');
  // The field is hidden during the wait, so this neither goes out nor remains in the field
  // afterwards.
  await write('too soon');
  wait(2);
  expect([view.txt_input.visible, view.txt_input.text, sent.length]).toEqual([true, '', 1]);
  // Four texts that are refused, each with its own hint: empty, blank, with a bare "%", and with
  // six faces. The count of sent calls stays at 1.
  for (const text of ['', '  ', '100%', '[微笑]'.repeat(6)]) await write(text);
  expect([sent.length, tips]).toEqual([
    1,
    ['请输入聊天文字~', '请输入聊天文字~', '文字中含非法字符，请重新输入~', '表情太多了哦~'],
  ]);
  view.txt_input.focus = true;
  // The arrow brings back the last text in the form in which it was sent.
  stage.fire(EngineEvent.KEY_DOWN, new KeyboardEvent('keydown', { key: 'ArrowUp' }));
  expect(view.txt_input.text).toBe('ab&c d');
  // A window that he opens anew does not keep him waiting.
  await write('later');
  // Closed while the wait for "later" is still running.
  page.close();
  const again = await open(PageId.CHAT);
  pass(400);
  expect([again.view.txt_input.visible, again.view.txt_cd.text]).toEqual([true, '']);
});

test('each tab has its own lines; without a guild its tab is gone', async () => {
  const game = await openChat(lines(2), '');
  const { view, shown, sent, sees } = game;
  // The award show takes the place of the guild, and the private chats follow it.
  expect([sees('商 会'), view.btn_tab.item3.x, view.btn_tab.item2.x]).toEqual([false, 216, 361]);
  await game.tap('评 奖');
  expect([sent, shown(), sees('btn_send')]).toEqual([[['get_pingjiang_chat', '']], [], false]);
  await game.tap('本 服');
  const remark = { guid: 'x', name: 'Eva', type: 7, sex: 1, content: 'bravo', time: NOW, head: '', vip: 0 };
  // The answer arrives while the server tab is open, so it must not disturb the lines there.
  app.network.disptchHanlder(Protocol.MSG_GET_PINGJIANG_CHAT, { data: JSON.stringify([remark]) });
  expect(shown()).toEqual(['line 0', 'line 1']);
  await game.tap('评 奖');
  // The lines kept from that answer are shown without a second request.
  expect([shown(), sent.length]).toEqual([['bravo'], 1]);
  await game.tap('私 聊');
  expect([sees('btn_send'), sees('box_empty')]).toEqual([false, true]);
});

test('whoever is removed from his guild talks to the others from then on', async () => {
  const { tap, tell, write, sent, sees } = await openChat();
  await tap('商 会');
  // Losing the guild selects the server tab, so the text goes out with type 2 rather than to the
  // guild.
  tell(({ player }) => player.SetJiTuanGuid(''));
  await write('hello');
  expect([sees('商 会'), sent]).toEqual([false, [['chat_send', 2, 'hello']]]);
});

test('what was said while the line was lost is shown afterwards', async () => {
  const { shown } = await openChat(lines(1));
  // The stored lines change without the event that names the new ones, so the page has to redraw
  // the channel by itself.
  app.chatMgr.updataChat(lines(3), []);
  pass(32);
  expect(shown()).toEqual(['line 0', 'line 1', 'line 2']);
});

test('links lead to players, things and those pages that players may open', async () => {
  const { sent, root } = await openChat();
  const opened = vi.spyOn(root.general, 'open').mockReturnValue(undefined);
  // Every system counts as open except 35, the one named in one of the links below.
  vi.spyOn(app.guideMgr, 'getSysopen').mockImplementation((system) => system !== 35);
  const targets =
    'guid|7 star|7|12 guid| guid nonsense|1 toString|1 page|17 page|17|0|35 page|17|0|36 page|5 page|9999 page|x';
  for (const target of targets.split(' ')) app.chatMgr.chatLink(target);
  expect(sent).toEqual([
    ['query_player_info', '7', 0, 0, 0, 0],
    ['query_player_info', '7', 1, 12, 0, 0],
  ]);
  // Page 17 opens for the plain link and for the one with system 36. The link with system 35 and
  // the pages 5, 9999 and "x" open nothing.
  expect(opened.mock.calls.map(([page]) => page)).toEqual([17, 17]);
});

test('a text with "@" is an order in debug builds alone', async () => {
  const { sent, write, wait, page } = await openChat();
  vi.spyOn(AppConfig, 'isDebug', 'get').mockReturnValue(false);
  await write('@ui 50');
  // The first text went out as chat and started a wait of five seconds; the orders after it start
  // none.
  wait(5);
  vi.spyOn(AppConfig, 'isDebug', 'get').mockReturnValue(true);
  await write('anna@home');
  await write('@scale -3');
  // A scale that isn't above zero leaves the normal speed, and this order keeps the chat open.
  expect([timer.scale, page.isOpened]).toEqual([1, true]);
  await write('@binlog');
  expect(page.isOpened).toBe(false);
  expect(sent).toEqual([
    ['chat_send', 2, '@ui 50'],
    ['gm_command', 'anna@home'],
    ['get_binlog_data', ''],
  ]);
});
