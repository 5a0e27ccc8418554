/*
 * Runs labels on a real stage in the browser and compares what they measure, paint and keep in
 * memory. The stage and the font are opened once, and the tests add their labels to that one stage
 * through a shared helper. Layout tests read sizes and pieces directly, since lines are made on
 * demand, while painting is judged by single pixels. Tests on shared pictures or the graphics card
 * run a frame first, because those change with what a frame shows, and they compare with a count
 * taken before.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { stage } from '../display/Stage';
import { colorsAt, loseGraphics, openStage } from '../display/testStage';
import { Label } from './Label';
import { textPictures } from './writing/TextPictures';
import { loadGameFont } from './writing/testFont';

const BACK = '1b1030';
/** A letter that fills its whole square. */
const BLOCK = '█';

beforeAll(async () => {
  await openStage();
  await loadGameFont();
});

/**
 * The given values are assigned last, so they win over the white 40 pixel default. The assignment
 * goes through the setters of the label, as it would in the game.
 */
function label(text: string, values: Partial<Label> = {}): Label {
  return Object.assign(stage.addChild(new Label(text)), { fontSize: 40, color: '#ffffff' }, values);
}

it('is as large as its text, or places the text in its own size', () => {
  const own = label('艺人');
  const { textWidth, textHeight } = own;
  expect([own.width, own.height]).toEqual([textWidth, textHeight]);
  // The order is top, right, bottom, left: the width gains 2 + 4 = 6 and the height 1 + 3 = 4.
  own.padding = '1,2,3,4';
  expect([own.width, own.height]).toEqual([textWidth + 6, textHeight + 4]);

  const placed = label('艺人', {
    width: 300,
    height: 200,
    align: 'right',
    valign: 'bottom',
    padding: '0,10,10,0',
  });
  // The right padding of 10 moves the far edge from 300 to 290, the bottom padding from 200 to
  // 190.
  expect([placed.textX, placed.textY]).toEqual([290 - textWidth, 190 - textHeight]);
  // Centring uses the room inside the padding, 290 by 190, so the middle is at 145 and 95 and not
  // at 150 and 100.
  placed.align = 'center';
  placed.valign = 'middle';
  expect([placed.textX, placed.textY]).toEqual([145 - textWidth / 2, 95 - textHeight / 2]);
});

it('keeps its middle when its text gets longer', () => {
  const text = label('1', { centerX: 0, anchorX: 0.5 });
  text.text = '12345678';
  // The pivot has to follow the new width, or the longer text would grow to the right only.
  expect(text.pivotX).toBe(text.textWidth / 2);
  expect(text.x).toBe(stage.width / 2);
});

it('moves no letter while a text is written', () => {
  const whole = '今日销量排名第一呢';
  // The nine letters need two lines at this width. Without the letters still to come, the first
  // line would be centred anew with each one.
  const text = label('', { width: 8.5 * 40, height: 200, wordWrap: true, align: 'center', valign: 'middle' });
  const places = (count: number) => {
    text.write(whole.slice(0, count), whole.slice(count));
    // The letters to come are laid out as a transparent run, which takes up room but does not
    // count as seen.
    const seen = text.layout.pieces.filter(({ style }) => style.color !== 'transparent');
    return seen.map(({ text: letters, x, top }) => [letters[0], text.textX + x, text.textY + top]);
  };
  const [first, second] = places(whole.length);
  // The second line begins with the eighth letter, so up to seven letters only the start of the
  // first line is seen.
  for (let count = 1; count < whole.length; count++)
    expect(places(count)).toEqual(count > 7 ? [first, second] : [first]);
});

it('writes its outline around the letters', () => {
  // Half of the stroke can be seen, 6 pixels around a letter that starts at 100: x = 96 is
  // outline, 104 is letter and 90 is background.
  label(BLOCK, { x: 100, y: 100, stroke: 12, strokeColor: '#ff0000' });
  // A hidden label without a stroke gives the width of the bare letter and paints nothing over the
  // one that is looked at.
  const { textWidth } = label(BLOCK, { visible: false });
  expect(colorsAt([96, 124], [104, 124], [100 + textWidth + 4, 124], [90, 124])).toEqual([
    'ff0000',
    'ffffff',
    'ff0000',
    BACK,
  ]);
});

it('keeps its outline in a filter and in a bitmap', () => {
  const outlined = { x: 100, y: 100, stroke: 12, strokeColor: '#ff0000' };
  const text = label(BLOCK, { ...outlined, gray: true });
  // Pure red becomes the mean of its three channels, 255 / 3 = 85, which is 55 in hexadecimal. The
  // point lies 4 pixels outside the letter, so bounds without the outline would cut it off.
  expect(colorsAt([96, 124])).toEqual(['555555']);
  text.gray = false;
  text.cacheAs = 'bitmap';
  expect(colorsAt([96, 124])).toEqual(['ff0000']);
});

it('is shortened or made smaller where it does not fit', () => {
  const text = '恭喜您获得了新人奖';
  const short = label(text, { width: 200, overflow: 'ellipsis' });
  expect(short.layout.pieces.map((piece) => piece.text).join('')).toMatch(/^恭喜.*…$/);
  const small = label(text, { width: 250, overflow: 'shrink' });
  for (const one of [short, small]) expect(one.textWidth).toBeLessThanOrEqual(one.width);
  // Shrinking keeps the whole text in one piece, where the ellipsis drops letters.
  expect(small.layout.pieces[0].text).toBe(text);
  const lines = label(text, { width: 120, height: 100, wordWrap: true, overflow: 'ellipsis' });
  expect(lines.textHeight).toBeLessThanOrEqual(100);
});

it('shares the picture of equal texts and gives it back', () => {
  const pictures = textPictures(stage.renderer);
  const before = pictures.size;
  const [one, two] = [label('同样'), label('同样')];
  stage.frame();
  expect(pictures.size).toBe(before + 1);
  one.text = '别的';
  stage.frame();
  // The second label still uses the old picture, so the new text adds one instead of replacing
  // one.
  expect(pictures.size).toBe(before + 2);
  // An empty text and a destroyed label both give up their pictures, and the count falls back to
  // where it began.
  two.text = '';
  one.destroy();
  stage.frame();
  expect(pictures.size).toBe(before);
});

it('writes nothing while it cannot be seen', () => {
  const pictures = textPictures(stage.renderer);
  const before = pictures.size;
  const text = label('看不见', { visible: false });
  stage.frame();
  text.text = '还是看不见';
  stage.frame();
  expect(pictures.size).toBe(before);
  text.visible = true;
  stage.frame();
  expect(pictures.size).toBe(before + 1);
});

it('frees the graphics card some time after nobody shows it, and comes back from being hidden', () => {
  const shown = label(BLOCK, { x: 100, y: 100 });
  const gone = label('一去不返');
  stage.frame();
  shown.visible = false;
  gone.destroy();
  stage.frame();
  const { gc, texture } = stage.renderer;
  // The list can have empty places, which must not count as textures.
  const held = () => texture.managedTextures.filter(Boolean).length;
  const before = held();
  // Moving the clock ten minutes ahead makes whatever was not drawn lately look idle to the
  // collector, with no waiting.
  const later = performance.now() + 10 * 60_000;
  vi.spyOn(performance, 'now').mockReturnValue(later);
  gc.run();
  expect(held()).toBeLessThan(before);
  shown.visible = true;
  expect(colorsAt([110, 124])).toEqual(['ffffff']);
});

it('leaves filters what they draw into', () => {
  const gray = label(BLOCK, { x: 100, y: 100, color: '#ff0000', gray: true });
  expect(colorsAt([110, 124])).toEqual(['555555']);
  const gone = label(BLOCK, { color: '#00ff00' });
  stage.frame();
  // Hidden during the collection, the gray label has to draw through its filter again afterwards.
  gray.visible = false;
  gone.destroy();
  const later = performance.now() + 10 * 60_000;
  vi.spyOn(performance, 'now').mockReturnValue(later);
  stage.renderer.gc.run();
  gray.visible = true;
  expect(colorsAt([110, 124])).toEqual(['555555']);
});

it('comes back after the graphics card has lost everything', async () => {
  label(BLOCK, { x: 100, y: 100 });
  // Painting once before the loss makes sure that there is something on the graphics card to lose.
  expect(colorsAt([110, 124])).toEqual(['ffffff']);
  await loseGraphics();
  expect(colorsAt([110, 124])).toEqual(['ffffff']);
});
