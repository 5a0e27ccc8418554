import { StringUtil } from '../../../core/base/text/StringUtil';
import { TextHelper } from '../../../core/base/text/TextHelper';
import { escapeMarkup, timer, tween } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { type DraftRecord, draftRecords, rankText, Side } from './records';

const APPEAR = { delay: 200, step: 80, ms: 150 };

class DraftRecordRow extends ItemViewBase {
  override readonly viewName = 'component.JingJiChangT_TZJLUI';

  override set dataSource(record: DraftRecord | null) {
    if (!record) return;
    const { view } = this;
    const { time, type, result, target_name } = record;
    const text = type === Side.ATTACK ? '您攻击了{0}' : '{0}攻击了您';
    view.label_time.text = Sync.getTimeStr(time * 1000);
    view.image_result.skin = `${AssetPath.ui}jingjichang/tu_shengli${result === 1 ? 1 : 2}.png`;
    view.label_desc.innerHTML = StringUtil.substitute(
      text,
      escapeMarkup(TextHelper.getPlayerName(target_name)),
    );
    view.label_rank.innerHTML = rankText(record);
  }
}

/** The last challenges of the player, and of those who have attacked him. */
export class DraftRecordPage extends PageBase {
  override readonly viewName = 'JingJiChang_TZJLUI';

  protected override onOpen(): void {
    const { list, box_empty } = this.view;
    const records = draftRecords();
    list.itemRender = DraftRecordRow;
    list.array = records;
    box_empty.visible = records.length === 0;
    list.cells.forEach((cell, i) => {
      cell.alpha = 0;
      timer.once(APPEAR.delay + APPEAR.step * i, this, () => tween.to(cell, { alpha: 1 }, APPEAR.ms));
    });
  }
}
