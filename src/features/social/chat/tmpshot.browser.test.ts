/*
 * Takes two pictures of the chat window, with its lines and with the face panel open, and writes
 * them to disk. It compares nothing, so it fails only when a step throws.
 */
import { commands } from 'vitest/browser';
import { test } from 'vitest';
import { app } from '../../../core/base/app';
import { stage } from '../../../engine';
import { pass } from '../../../engine/testing/pass';
import { paint } from '../../../engine/testing/painting';
import { loaded } from '../../../testing/openUi';
import { ChatMessage } from '../../../objects/global/ChatMessage';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

test('shot', async () => {
  const game = await openGame(pages);
  const now = Math.floor(app.sync.serverTimeBys);
  // Times lie 500 seconds back and a second apart, in the order of the numbers.
  const say = (i: number, v: Partial<ChatMessage>) =>
    new ChatMessage().init({ guid: '9', name: '9_1,小糖果', type: 2, sex: 2, time: now - 500 + i, head: 'ui%2Fq_head%2Fhead_2.jpg', ...v });
  // Covers a notice with links, a title with a face, escaped markup, fifty characters without a
  // blank, a very short line, and a long word that has to be broken.
  app.chatMgr.updataChat([
    say(0, { guid: 'system', type: 1, content: "新公司 <a href='event:guid|7'>晚风</a> 开业啦！开业礼物可以在<a href='event:page|50'>音乐商城</a>里挑选。" }),
    say(1, { content: '你好😀[微笑]', titleId: 2, viplv: 5 }),
    say(2, { guid: '7', content: "&lt;a href=&apos;event:page|5&apos;&gt;点我&lt;/a&gt;&lt;b&gt;粗&lt;/b&gt;", titleId: 3, viplv: 12 }),
    say(3, { content: '哈'.repeat(50) }),
    say(4, { guid: '7', content: '好' }),
    say(5, { guid: '7', content: 'Hello '.repeat(3) + 'x'.repeat(40) }),
  ], []);
  await game.open(PageId.CHAT);
  // Passes the page's delayed start; time and loading then alternate, so that what is requested
  // late is there too.
  pass(400);
  await loaded();
  pass(600);
  await loaded();
  paint(true);
  const save = async (name: string) => {
    stage.frame();
    // Copied straight after the frame, since a WebGL canvas may lose its contents once the browser
    // has shown them.
    const copy = document.createElement('canvas');
    copy.width = stage.canvas.width; copy.height = stage.canvas.height;
    copy.getContext('2d')!.drawImage(stage.canvas, 0, 0);
    // The file holds the data URL as text, with its prefix, and not the bytes of a PNG.
    await commands.writeFile(`/work/main/build/shots/${name}.b64`, copy.toDataURL('image/png'));
  };
  await save('lines');
  await game.tap('btn_face');
  pass(900);
  await loaded();
  paint(true);
  await save('face');
});
