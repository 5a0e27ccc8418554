/*
 * Checks the cells on a real stage, with the sample game's rows behind them. The tests read the
 * state of the view's controls, and use taps, events and player updates to set the cells going.
 * Several refill one grid, so they also check that nothing of the earlier item remains.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { ByteArray } from '../../../core/ByteArray';
import { createView, EventDispatcher, isNode, stage } from '../../../engine';
import { tap } from '../../../engine/display/testStage';
import { PlayerData } from '../../../objects/player/PlayerData';
import { ChangeLog } from '../../../objects/sync/ChangeLog';
import { SyncEvent } from '../../../objects/sync/SyncEvent';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openUi } from '../../../testing/openUi';
import { useSampleGame } from '../../../testing/sampleGame';
import { PageId } from '../../registry/PageId';
import { ArtistHeadSlot } from './ArtistHeadSlot';
import { BagItemGrid } from './BagItemGrid';
import { CostItemGrid } from './CostItemGrid';
import { ItemGrid } from './ItemGrid';
import { ItemTipGrid } from './ItemTipGrid';
import { RecordIcon } from './RecordIcon';
import { RecordSaleCard } from './RecordSaleCard';

/**
 * A plain item: it has no glow, its count is written in full, and a tap leads to where it can be
 * got.
 */
const NOTEBOOK = 100;

beforeAll(useSampleGame);

beforeEach(async () => {
  await openUi();
});

/**
 * The cell lies on the stage, so that a tap at a point of the stage can reach it.
 */
const cell = () => stage.addChild(createView('component.T_wpk2UI'));
/**
 * Takes the first row that fits. The list may have gaps, hence the optional access, and without a
 * match reading the id throws.
 */
const idOf = (type: number, quality?: number) =>
  TemplateStore.tb_item_copy.find((row) => row?.type === type && (!quality || row.quality === quality))!.id;

/** The server changes the player. */
function change(update: (player: PlayerData) => void): void {
  const server = new PlayerData();
  server.changeLog = new ChangeLog();
  update(server);
  const stream = new ByteArray();
  server.WriteTo(SyncEvent.OBJ_OPT_UPDATE, stream);
  // Writing leaves the position at the end, and the main player has to read the same bytes from
  // the start.
  stream.position = 0;
  app.objectMgr.mainPlayerData.ReadFrom(SyncEvent.OBJ_OPT_UPDATE, stream);
}

// Income of 2.5 is rounded down to 2 and multiplied by 60. The id 999999 has no row, yet its count
// still appears.
test.each([
  ['income by the hour', 6, 2.5, '120'],
  ['money in short', 1, 150000, '15万'],
  ['anything else in full', NOTEBOOK, 150000, '150000'],
  ['a thing without a row', 999999, 3, '3'],
])('a count: %s', (_, item, count, text) => {
  const grid = new ItemGrid(cell());
  grid.setData(item, count);
  expect([grid.viewUI.label_count.text, grid.viewUI.label_count.visible]).toEqual([text, true]);
  // Without a count the default of 0 hides the label that was visible just before.
  grid.setData(item);
  expect(grid.viewUI.label_count.visible).toBe(false);
});

test('rare things glow, pieces of records never do', () => {
  const grid = new ItemGrid(cell());
  // One grid takes all the items in turn, so a 0 after a 2 also proves that the old glows are
  // gone.
  const glows = (item: number | Row<'tb_item'>) => {
    grid.setData(item);
    return grid.viewUI.box_eff.numChildren;
  };
  const record = TemplateStore.tb_item_copy.find((row) => row?.type === 15 && row.quality === 6)!;
  // Quality 7 would give two glows, so the 0 expected here comes from the type alone.
  const piece = { ...record, type: 23, quality: 7 };
  // The record tells, not its item.
  expect([{ ...record, quality: 1 }, piece, idOf(11, 5), idOf(11, 2), NOTEBOOK].map(glows)).toEqual([
    2, 0, 1, 0, 0,
  ]);
  // The notebook does not glow by itself, so the single glow is that of the activity.
  const festive = new ItemGrid(cell(), true, true);
  festive.setData(NOTEBOOK);
  expect(festive.viewUI.box_eff.numChildren).toBe(1);
});

test('a tap tells about the item, or does what the page wants and nothing else', () => {
  const told: unknown[] = [];
  // In place of opening a page, this fills a dummy at once and notes the page number with all that
  // it was told.
  const open = (page: number, fill: (page: object) => void) =>
    fill({ setData: (...data: unknown[]) => told.push([page, ...data]) });
  vi.spyOn(app.uiRoot.topUnder, 'open').mockImplementation(open as any);
  vi.spyOn(app.uiRoot.general, 'open').mockImplementation(open as any);
  const below = vi.fn();
  stage.listen('click', null, below);
  const grid = new ItemTipGrid(cell());
  tap(40, 40);
  // An empty cell lets the tap through: nothing is told, and the listener on the stage hears it
  // once.
  expect([told, below.mock.calls.length]).toEqual([[], 1]);
  for (const item of [NOTEBOOK, idOf(2), 120, 122, idOf(26)]) {
    grid.setData(item);
    tap(40, 40);
  }
  const dress = TemplateStore.getItemTempById(idOf(26))!;
  expect(told).toEqual([
    [PageId.ITEM_GET_TUJING, NOTEBOOK, undefined, undefined, 0],
    [PageId.TUJIAN_YIREN_XQ_PAGE, 0],
    [PageId.GIFT_BOX_DETAIL_PAGE, 120],
    [PageId.GIFT_BOX_DETAIL_PAGE, 122],
    [PageId.TUJIAN_YIREN_XQ_PAGE, dress.pos - 1, dress.shop_id],
  ]);
  // This grid's count defaults to 1, where a plain ItemGrid takes 0 and hides it.
  expect([grid.curCount, grid.viewUI.label_count.text]).toEqual([1, '1']);
  grid.setData(NOTEBOOK, 1, false, false, () => told.push('done'));
  tap(40, 40);
  // Five pages and the action make six entries. The stage still counts one tap, as each tap on a
  // filled cell was stopped there.
  expect([told.length, told.at(-1), below.mock.calls.length]).toEqual([6, 'done', 1]);
});

test('a cost is green or red as the player can pay it, and follows what he has until its page is gone', () => {
  // The player owns as many of item 2 as he has dollars, and 3 of anything else. The last two
  // members are there because drawing a template asks whether the item is a limited offer.
  const itemMgr = Object.assign(new EventDispatcher(), {
    getMaterialCount: (item: number) => (item === 2 ? app.objectMgr.mainPlayerData.GetDollar() : 3),
    getItemByEntry: () => undefined,
    thbx_ids: [],
  });
  // This must come before the grid is made, since its init subscribes to the manager that app
  // holds at that moment.
  Object.assign(app, { itemMgr });
  const view = cell();
  const grid = new CostItemGrid(view);
  const shown = () => [view.label_count.text, view.label_count.color, view.img_black.visible];
  grid.setData(NOTEBOOK, 5);
  expect(shown()).toEqual(['3/5', '#FF0000', true]);
  grid.setData(2, 200000);
  // Item 2 is money, so only the price is written, without the owned part.
  expect(shown()).toEqual(['20万', '#FF0000', true]);
  change((player) => player.SetDollar(200000));
  // The grid was not filled again: the player's change alone turned it green, and 200000 of 200000
  // is enough.
  expect(shown()).toEqual(['20万', '#00FF00', false]);
  // Only the view is destroyed, not the grid, so the grid has to end its subscriptions by itself.
  view.destroy();
  change((player) => player.SetDollar(1));
  expect(itemMgr.hasListener('change')).toBe(false);
});

test('a place in a bag is followed, one at a time', () => {
  const place = (oid: number) => {
    const events = new EventDispatcher();
    // The methods are bound because the grid calls them on the place, which is not the dispatcher.
    const __on = events.on.bind(events) as any;
    return { oid, count: 1, events, __on, __off: events.off.bind(events) as any };
  };
  const [first, second] = [place(NOTEBOOK), place(101)];
  const grid = new BagItemGrid(cell());
  grid.setData(first);
  grid.setData(second);
  second.count = 9;
  // A new count alone changes nothing on screen; the cell reads it when the event comes.
  second.events.event('ITEM_CHANGED');
  // Taking the second place has to end the listening to the first.
  expect([grid.viewUI.label_count.text, first.events.hasListener('ITEM_CHANGED')]).toEqual(['9', false]);
  grid.viewUI.destroy();
  expect(second.events.hasListener('ITEM_CHANGED')).toBe(false);
});

test('an artist shows stars, name and badge; an empty place its frame and the badge that is wanted', () => {
  const view = stage.addChild(createView('component.T_wpk1UI'));
  const slot = new ArtistHeadSlot(view);
  // Lists the view's own controls whose visible flag is set, without asking whether a parent is
  // hidden.
  const seen = () =>
    Object.entries(view).flatMap(([name, part]) =>
      isNode(part) && part.name === name && part.visible ? name : [],
    );
  slot.setData(15, 3, -1, true, true, 7);
  expect(seen()).toEqual([
    'box_view',
    'image_frame',
    'image_head',
    'image_type',
    'view_stars',
    'lab_name',
    'view_up',
  ]);
  expect(view.image_frame.skin).toBe('ui/tongyong/wpk_1_5.png');
  // Coming after a full slot, the empty call shows that head, name, stars and badge are hidden
  // again.
  slot.setData();
  expect(seen()).toEqual(['box_view', 'image_frame']);
  slot.setData(0, 2, 3);
  expect([seen().includes('image_type'), view.image_type.skin]).toEqual([true, 'ui/tongyong/tu_sf_3.png']);
});

test('a record, or two that make a new one', () => {
  const view = stage.addChild(createView('component.T_wpk_cpUI'));
  const icon = new RecordIcon(view);
  const shown = () => [view.box_head.visible, view.box_compose.visible, view.img_quality.skin];
  icon.setData(1, 0, true, true);
  expect(shown()).toEqual([true, false, 'ui/tongyong/pzk_cp5.png']);
  // Record 0 gives no frame, while the two covers come from the pair.
  icon.setData(0, 0, false, false, [1, 2]);
  expect(shown()).toEqual([false, true, '']);
  icon.setData(0, 0, false, false, [1, 999]);
  expect(shown()).toEqual([false, false, '']);
});

test('a record tells only what it is asked for', () => {
  const view = stage.addChild(createView('kit.RecordCardUI'));
  const card = new RecordSaleCard(view);
  const { box_other, box_sale, box_head, image_zs, label_vip } = view;
  const shown = () => [box_other, box_sale, box_head, image_zs, label_vip].map(({ visible }) => visible);
  // The second call shows a head for this same record, so here it is hidden only because nobody
  // asked for it.
  card.setData(1);
  expect(shown()).toEqual([false, false, false, false, false]);
  card.setData(1, 3, false, 123456, true, 3, true);
  expect(shown()).toEqual([true, true, true, true, true]);
  expect(view.label_sale.text).toBe('销量:12.3万');
});
