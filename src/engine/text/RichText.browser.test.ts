/*
 * Checks the links and the inline pictures of a marked-up text on a real stage, taking the
 * expected places from the pieces of its own layout.
 */
import { beforeAll, expect, it } from 'vitest';
import { stage } from '../display/Stage';
import { openStage, tap } from '../display/testStage';
import { EngineEvent } from '../events/EngineEvent';
import { RichText } from './RichText';
import { loadGameFont } from './writing/testFont';

beforeAll(async () => {
  await openStage();
  await loadGameFont();
});

it('tells which link was tapped', () => {
  const text = stage.addChild(
    new RichText("前面<a href='event:page|18'>链接</a>后面<a href='event:b'>二</a>"),
  );
  text.fontSize = 40;
  text.position.set(100, 100);
  const links: string[] = [];
  text.listen(EngineEvent.LINK, links, (link: string) => links.push(link));
  // Taps the middle of each piece, 20 pixels below the top of the text. The plain pieces are
  // tapped too and must add nothing to the list.
  for (const piece of text.layout.pieces) tap(100 + piece.x + piece.width / 2, 120);
  expect(links).toEqual(['page|18', 'b']);
  text.innerHTML = '没有链接';
  // Without links the text gives up its click listener and lets the pointer through.
  expect(text.mouseEnabled).toBe(false);
});

it('puts its pictures between its letters, also when the text is laid out anew', () => {
  const text = stage.addChild(new RichText("一<img src='a.png' style='width:30px;height:20px'></img>二"));
  text.fontSize = 30;
  const [image] = text.children;
  expect([image.x, image.width]).toEqual([text.layout.pieces[0].width, 30]);
  text.width = 500;
  text.align = 'right';
  // Setting the text right moves the letters, and the picture has to move along.
  expect(image.x).toBe(text.textX + text.layout.pieces[0].width);
  text.innerHTML = '一';
  expect(text.numChildren).toBe(0);
});
