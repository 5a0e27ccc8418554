import { app } from '../../../core/app';
import type { ViewOf } from '../../../engine';
import { PageId } from '../../../ui/registry/PageId';

/** Stands for all collections, to ask where they come from. */
const ANY_COLLECTION = 5533;

/** Prepares what a page shows while the player has no collections for it. */
export function initEmpty({ label_tips1, label_tips2 }: ViewOf<'DaoShi_DSCPUI'>['view_empty']): void {
  label_tips1.text = '尚无藏品';
  label_tips2.text = '前往获取>>';
}

export function showSources(): void {
  app.open(PageId.PROP_GET_WAY, ANY_COLLECTION);
}
