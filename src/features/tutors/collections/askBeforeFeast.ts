import { app } from '../../../core/app';
import { PRECIOUS } from './growth';

/** Feeds collections to others; if there are precious ones among them, only after the player has thought about it. */
export function askBeforeFeast(records: readonly number[], feed: () => void): void {
  const isPrecious = records.some((record) => {
    const one = app.collectionMgr.getCpByIndex(record);
    return one?.id > 0 && one.star >= PRECIOUS;
  });
  if (isPrecious)
    app.uiRoot.alertTwo('吞噬藏品中存在高品质藏品，是否继续吞噬？', '继 续', feed, '再想想', null);
  else feed();
}
