import { app } from '../../core/app';
import { pairsOf } from '../../core/pairs';
import { readPairs } from '../../net/protocol/OperationResult';
import { PageId } from '../registry/PageId';

/** The count that stands for a whole photo; anything else are pieces. */
const WHOLE = -1;
/** From this many values on the pieces need a larger page, which shows the money too. */
const MANY = 36;

/** What pieces that the player had already have become: a thing, its count, and the number of pieces. */
function readChange(list: unknown): number[] {
  const numbers = Array.isArray(list) ? list.flat() : [];
  return numbers.length >= 2 && numbers.every(Number.isFinite) ? numbers : [];
}

/** Shows what photos a trip has brought, one page after the other. */
export async function showGetPhoto(result: Record<string, unknown>): Promise<void> {
  const { general, topUnder } = app.uiRoot;
  const [photos, award] = [result.photo_award, result.award].map(readPairs);
  const money_award = readChange(result.money_award);
  const photo_award: number[] = [];
  for (const [photo, piece] of pairsOf(photos)) {
    if (piece === WHOLE) await general.openAndWait(PageId.XIANG_CHE_GET, (page) => page.setData(photo, true));
    else photo_award.push(photo, piece);
  }
  if (photo_award.length >= MANY)
    await general.openAndWait(PageId.GET_XC_DEBRIS_PAGE2, (page) =>
      page.setData({ photo_award, money_award }),
    );
  else if (photo_award.length > 0)
    await general.openAndWait(PageId.GET_XC_DEBRIS_PAGE, (page) => page.setData(photo_award));
  if (money_award.length > 0)
    await general.openAndWait(PageId.GET_XC_DEBRIS_CHANGE_PAGE, (page) => page.setData(money_award));
  if (award.length > 0) topUnder.showReward(award);
}
