import { app } from '../../core/app';
import { pairsOf } from '../../core/pairs';
import { ItemData } from '../../objects/player/ItemData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../registry/PageId';

const chests: readonly number[] = [16, 17];
/** Tells the chest page that a frame stands behind each count. */
const WITH_FRAMES = 1;

/** Shows what the player has got: an artist comes before the rest, and what lay in a chest comes out of one. */
export function clearItem(list: readonly number[]): void {
  const { topUnder } = app.uiRoot;
  for (const [id, count] of pairsOf(list)) {
    const item = TemplateStore.getItemTempById(id);
    if (item?.type === ItemData.ITEM_TYPE_STAR) {
      topUnder
        .openAndWait(PageId.SELECT_RESULT_STAR, (page) => page.setData(item.pos, count > 0))
        .then(() => topUnder.showReward(list, null, false));
      return;
    }
    if (item && chests.includes(item.type)) {
      const content = withFrames(list);
      app.open(PageId.COMMON_ITEM_PAGE, 0, content, item.quality, WITH_FRAMES);
      return;
    }
  }
  topUnder.showReward(list);
}

function withFrames(list: readonly number[]): number[] {
  return pairsOf(list).flatMap(([id, count]) => [id, count, frameOf(TemplateStore.getItemTempById(id))]);
}

/** The frame of a thing, as the chest page counts it. */
function frameOf(item: Row<'tb_item'> | null): number {
  if (item?.type === ItemData.ITEM_TYPE_EQUIP) return item.quality - 2;
  const record =
    item?.type === ItemData.ITEM_TYPE_RECORD ? TemplateStore.getChangpianTempById(item.pos) : null;
  return record ? record.quality + 1 : (item?.quality ?? 0);
}
