/*
 * Measures the time of one frame of a scrolling list against a frame of plain sprites in about the
 * same number. Both sides build their scene once and hand the benchmark a function that moves it
 * by 12 and renders.
 */
import { Container, Sprite } from 'pixi.js';
import { bench, describe } from 'vitest';
import { Image } from '../../display/Image';
import { Box } from '../../display/Node';
import { stage } from '../../display/Stage';
import { colorTexture, openStage } from '../../display/testStage';
import { Label } from '../../text/Label';
import { List } from './List';

await openStage();
const texture = colorTexture([['#ffffff', '#eeeeee']], 20);
const { gl } = stage.renderer;
// With empty GL calls the time is that of the scripts, not of the graphics card.
for (const call of ['drawElements', 'drawArrays', 'bufferData', 'bufferSubData', 'clear'] as const)
  gl[call] = () => {};

class Cell extends Box {
  private readonly count = new Label();

  constructor() {
    super();
    this.setSize(100, 100);
    for (let i = 0; i < 6; i++) {
      const image = this.addChild(new Image());
      image.texture = texture;
      image.x = i * 10;
    }
    this.addChild(this.count);
  }

  override set dataSource(value: number) {
    // The remainder keeps the texts to 100 different ones.
    this.count.text = value % 100;
  }
}

function scrolling(): () => void {
  const list = stage.addChild(new List<number>());
  list.setSize(600, 800);
  list.itemRender = Cell;
  list.array = Array.from({ length: 10_000 }, (_, i) => i);
  return () => {
    // 10,000 cells at 6 in a row are 1667 rows, 166,700 high, so the wrap at 100,000 comes before
    // the end.
    list.scrollValue = (list.scrollValue + 12) % 100_000;
    stage.renderer.render(stage);
  };
}

/** What the screen shows at any moment, as plain sprites that all move. */
function baseline(): () => void {
  const root = new Container();
  const content = root.addChild(new Container());
  // 9 rows of 6 cells are 54, each with 6 images and a label: 378 sprites.
  for (let i = 0; i < 54 * 7; i++) content.addChild(new Sprite(texture)).position.set((i % 60) * 10, i * 2);
  return () => {
    content.y = (content.y + 12) % 100;
    stage.renderer.render(root);
  };
}

describe('a frame of scrolling through 10,000 cells', () => {
  bench('378 moving sprites of PixiJS', baseline());
  bench('the list', scrolling());
});
