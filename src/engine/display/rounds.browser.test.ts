/*
 * Looks for leaks by building pages, letting them run for a few frames and destroying them while
 * their animations are under way. What the engine, the renderer and the document hold is counted
 * after some first rounds and again after a hundred more, and both counts must be equal.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { FrameClip } from '../animation/FrameClip';
import { Timeline } from '../animation/Timeline';
import { EngineEvent } from '../events/EngineEvent';
import { loader } from '../load/Loader';
import { textures } from '../load/textures';
import { Label } from '../text/Label';
import { RichText } from '../text/RichText';
import { TextInput } from '../text/TextInput';
import { textPictures } from '../text/writing/TextPictures';
import { clock } from '../time/Clock';
import { timer } from '../time/Timer';
import { tween } from '../time/Tween';
import { Image } from './Image';
import { Box } from './Node';
import { Sprite } from './Sprite';
import { stage } from './Stage';
import { colorTexture, openStage, tap } from './testStage';

beforeAll(() => openStage());

const picture = colorTexture([['#ff0000', '#00ff00']]);

/** A page with one of everything, as a player sees it for a moment. */
function page(number: number): Box {
  // The timeline track below names its target `button`, which is this property of the page.
  const view = Object.assign(new Box(), { button: new Image() });
  view.button.texture = picture;
  view.button.sizeGrid = '2,2,2,2';
  view.button.gray = true;
  view.button.listen(EngineEvent.CLICK, view, view.removeSelf);
  const drawing = new Sprite();
  drawing.graphics.drawPie(50, 50, 40, 0, 270, '#ffffff');
  const mask = drawing.addChild(new Sprite());
  mask.graphics.drawRect(0, 0, 50, 50, 0);
  drawing.mask = mask;
  const frozen = new Box();
  frozen.addChild(new Label(`第${number}页`));
  frozen.cacheAs = 'bitmap';
  const clip = new FrameClip();
  clip.textures = [picture, picture];
  clip.play();
  const input = new TextInput();
  view.addChild(
    view.button,
    drawing,
    frozen,
    clip,
    input,
    new RichText(`<img src='missing${number % 2}.png'/><a href='event:x'>${number}</a>`),
    Object.assign(new Image(), { skin: 'missing.png', centerX: 0 }),
  );
  const tracks = [
    {
      target: 'button',
      property: 'y',
      keys: [
        [0, 0],
        [9, 90],
      ] as [number, number][],
    },
  ];
  stage.addChild(view);
  new Timeline({ fps: 24, length: 9, tracks }, view).play();
  // The tween takes 1000 while a page lives through three steps of 16, so the page is destroyed
  // long before the tween ends.
  tween.to(view.button, { x: 100 }, 1000);
  input.focus = true;
  return view;
}

function counts() {
  const { renderer } = stage;
  return {
    children: stage.numChildren,
    listeners: stage.listening + textures.waiting,
    timers: timer.size,
    tweens: tween.size,
    texts: textPictures(renderer).size,
    textures: renderer.texture.managedTextures.length,
    elements: document.querySelectorAll('*').length,
  };
}

it('a hundred pages come and go and leave everything as it was', () => {
  clock.manual();
  // The loader does nothing here, so the missing pictures never arrive, and a page that is
  // destroyed still waiting for them would show up in `textures.waiting`.
  vi.spyOn(loader, 'load').mockReturnValue();
  const live = (round: number) => {
    const view = page(round % 10);
    for (let frame = 0; frame < 3; frame++) {
      clock.step(16);
      stage.frame();
    }
    // The button stays near the top left, at most at x 100 and y 90, so this tap misses it and the
    // page is removed by `destroy`, not by its click listener.
    tap(700, 1200);
    view.destroy();
    // One more step and frame let work that was put off until then finish before anything is
    // counted.
    clock.step(16);
    stage.frame();
  };
  // Whatever the first pages create once and keep is already in `before`, so the comparison shows
  // only what grows with further pages. Both names of missing pictures occur in these five rounds.
  for (let round = 0; round < 5; round++) live(round);
  const before = counts();
  for (let round = 5; round < 105; round++) live(round);
  expect(counts()).toEqual(before);
  // Text pictures of other tests may still be there.
  expect(before).toMatchObject({ children: 0, timers: 0, tweens: 0 });
});
