import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { PageId } from '../../registry/PageId';

/** A page, its layer, and what it is told. */
type Target = readonly [layer: 'general' | 'topUnder', page: number, ...told: unknown[]];

const contents = ({ id }: Row<'tb_item'>): Target => ['topUnder', PageId.GIFT_BOX_DETAIL_PAGE, id];
const sources = ({ id }: Row<'tb_item'>, needed: number): Target => [
  'topUnder',
  PageId.ITEM_GET_TUJING,
  id,
  undefined,
  undefined,
  needed,
];

/** A collection item that is got like any other thing. */
const LOOSE_ITEM = 2461;
const INFO_ONLY = 1;

/** What tells about an item, by its type; for all others it is where to get them. */
const targets: Readonly<Record<number, (item: Row<'tb_item'>, needed: number) => Target | undefined>> = {
  2: ({ pos }) => ['topUnder', PageId.TUJIAN_YIREN_XQ_PAGE, pos - 1],
  5: (item, needed) =>
    item.id_drops?.length || item.box_drop?.length ? contents(item) : sources(item, needed),
  6: contents,
  8: ({ pos }) => ['general', PageId.TUJIAN_TUTOR_XQ_PAGE, pos - 1],
  10: (item, needed) =>
    item.id === LOOSE_ITEM
      ? sources(item, needed)
      : ['topUnder', PageId.ITEM_GET_TUJING_CP, item.id, undefined, undefined, needed],
  11: ({ id }) => ['topUnder', PageId.ITEM_GET_TUJING_EQUIP, id],
  15: ({ pos }) => ['general', PageId.TUJIAN_RECORD_XQ_PAGE, pos],
  16: () => undefined,
  17: contents,
  18: contents,
  19: ({ pos }) => ['general', PageId.STAFF_INFO_PAGE, pos - 1, INFO_ONLY, false],
  20: contents,
  21: contents,
  22: contents,
  26: ({ pos, shop_id }) => ['general', PageId.TUJIAN_YIREN_XQ_PAGE, pos - 1, shop_id],
  27: contents,
  28: ({ pos }) => ['topUnder', PageId.CAR_DETAIL, pos],
  30: contents,
  31: contents,
};

/** Opens the page that tells about an item. */
export function openItemPage(item: Row<'tb_item'>, needed = 0): void {
  const target = (targets[item.type] ?? sources)(item, needed);
  if (!target) return;
  const [layer, page, ...told] = target;
  const { topUnder } = app.uiRoot;
  // A reward in which the item was tapped would cover the general layer.
  const place = topUnder.isCovering ? topUnder : app.uiRoot[layer];
  // It may still tell about another item.
  place.close(page);
  place.open<number>(page, (opened) => opened.setData(...told));
}
