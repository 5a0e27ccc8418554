/*
 * Checks how a cell builds its view, shows an offer in it and gives it up again. A small scene map
 * takes the place of the real scenes: `Gift` has the controls that an offer fills, and three
 * `Cell` views for its rewards. `Gift` the class shows that scene and counts how often its view is
 * made. It serves alone, in the place of another node and as the cell of a list.
 */
import { beforeEach, expect, test } from 'vitest';
import { Box, List, type SceneMap, sceneMap, stage } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { openUi } from '../../testing/openUi';
import { ItemViewBase } from './ItemViewBase';

const named = (type: string, name: string, props = {}) => ({ type, name, props });

beforeEach(async () => {
  // Scenes and the item table are set before the UI opens. The cells lie 90 apart and are 80 wide,
  // on which the centring below depends.
  sceneMap.set({
    Gift: {
      type: 'View',
      props: { width: 300, height: 100 },
      children: [
        named('Image', '$icon'),
        named('Image', '$moneyType'),
        named('Button', '$price', { width: 100, height: 40 }),
        named('Label', '$name'),
        named('Label', '$limit'),
        named('Image', '$empty'),
        {
          ...named('Box', '$boxGrid', { y: 50, height: 50 }),
          children: [0, 1, 2].map((i) => ({
            ...named('View', `$grid${i}`, { x: 90 * i }),
            scene: 'Cell',
          })),
        },
      ],
    },
    Cell: {
      type: 'View',
      props: { width: 80, height: 80 },
      children: [named('Image', 'image_item'), named('Image', 'img_quality'), named('Label', 'label_count')],
    },
  } as unknown as SceneMap);
  // Rows are found by item id, so index 0 stays empty and the rewards below use id 1.
  TemplateStore.tb_item_copy = [undefined, { id: 1, icon: 'item_1', quality: 3 }] as any;
  await openUi();
});

class Gift extends ItemViewBase {
  override readonly viewName: string = 'GiftUI';
  made = 0;
  protected override onCreate() {
    this.made++;
  }
  /**
   * A list hands its row over here; the number is shown as a limit, which also needs the view.
   */
  override set dataSource(limit: number) {
    this.updateGiftView({ limit });
  }
}

const gift = () => stage.addChild(new Gift()) as Gift & { view: any };

// Bought 4 times with a limit of 3, the last offer must read 0 left, not -1, and lose its price
// button.
test.each([
  ['free', { price: 0 }, ['领取', true, false]],
  ['for real money', { price: 30 }, ['￥30', true, false]],
  ['for diamonds', { price: 30, moneyType: 1 }, ['30', true, true]],
  ['sold out', { price: 30, limit: 3, count: 4 }, ['￥30', false, false]],
])('an offer %s', (_, offer, expected) => {
  const cell = gift();
  cell.updateGiftView(offer);
  const { $price, $moneyType, $empty, $limit } = cell.view;
  expect([$price.label, $price.visible, $moneyType.visible]).toEqual(expected);
  if ('limit' in offer) expect([$limit.text, $empty.visible]).toEqual(['限购0次', true]);
});

test('the rewards of an offer stand in the middle', () => {
  const offer = gift();
  // Two rewards in three cells: the second ends at 90 + 80 = 170, and centred in 300 the box
  // begins at (300 - 170) / 2 = 65.
  offer.updateGiftView({ rewards: [1, 5, 1, 6], limit: 10, count: 3 }, 3, true, true);
  const { $boxGrid, $grid1, $grid2, $limit } = offer.view;
  expect([$grid1.label_count.text, $grid2.visible, $boxGrid.width, $boxGrid.x]).toEqual([
    '6',
    false,
    170,
    65,
  ]);
  expect($limit.text).toBe('限购：3/10');
  offer.clearGiftView();
  expect([$limit.text, $grid1.label_count.text]).toEqual(['', '']);
});

test('a cell makes its view once, and can take the place of a node', () => {
  const box = stage.addChild(new Box());
  const place = box.addChild(new Box());
  place.position.set(30, 40);
  // A later sibling, so that index 0 proves the cell went in at the place of the node and not at
  // the end.
  box.addChild(new Box());
  const cell = new Gift();
  cell.init(place);
  expect([box.getChildIndex(cell), cell.x, cell.y, place.visible, cell.made]).toEqual([0, 30, 40, false, 1]);
  cell.destroy();
  // Reading `view` after the end must not build a new one, so the count stays at 1.
  expect([cell.view, cell.made]).toEqual([undefined, 1]);

  const list = stage.addChild(new List<number>());
  list.setSize(300, 250);
  list.itemRender = Gift;
  list.array = [1, 2, 3, 4, 5, 6, 7, 8];
  const cells = list.cells as unknown as Gift[];
  // Eight rows share four cells in a height of 250, and the first cell made its view once although
  // it was both filled and added.
  expect([cells[0].made, cells.length]).toEqual([1, 4]);
});
