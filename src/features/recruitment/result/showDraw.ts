/*
 * Turns the result of a draw into a flat award list, opens the result page with it and returns it;
 * a result without text opens nothing and gives an empty list.
 */
import { app } from '../../../core/app';
import type { Node } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { PageId } from '../../../ui/registry/PageId';
import { Pool, ticketOf } from '../rules/costs';

/** Shows what has been drawn, and returns it: [item, count …]. */
export function showDraw({ object, text }: OperationResult, closed?: () => void, prevView?: Node): number[] {
  if (!text) return [];
  const award = readPairs(object.award);
  const pool = object.type === Pool.WISH ? Pool.WISH : object.hd_type;
  // An award of at most one pair counts as a single draw.
  app.uiRoot.general.open(
    PageId.SELECT_CARD_ONE_RESULT,
    (page) => page.setData(pool, award, award.length <= 2, ticketOf(pool)),
    closed,
    prevView,
  );
  return award;
}
