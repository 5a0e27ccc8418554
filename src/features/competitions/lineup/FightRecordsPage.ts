/*
 * Shows a list of past fights and fades its rows in one after another. A subclass supplies the
 * data through `records()`, which is read once on opening, so later fights do not appear until the
 * page opens again. The list hands each record to a row through `dataSource`, and the row turns it
 * into texts and pictures.
 */
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { escapeMarkup, timer, tween } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

const APPEAR = { delay: 200, step: 80, ms: 150 };

/** A fight as it has ended, told from the player's side. */
export interface FightRecord {
  /**
   * In seconds; the row multiplies it by 1000 before formatting.
   */
  readonly time: number;
  readonly isWon: boolean;
  /** Who has fought, with a place for the name of the other. */
  readonly text: string;
  readonly rival: string;
  /** What it has changed. */
  readonly outcome: string;
}

class FightRecordRow extends ItemViewBase {
  override readonly viewName = 'component.JingJiChangT_TZJLUI';

  override set dataSource(record: FightRecord | null) {
    if (!record) return;
    const { view } = this;
    const { time, isWon, text, rival, outcome } = record;
    // The name ends up in `innerHTML`, so it is escaped first and coloured afterwards; the other
    // way round the colour tags would be escaped too.
    const name = escapeMarkup(TextHelper.getPlayerName(rival));
    view.label_time.text = Sync.getTimeStr(time * 1000);
    view.image_result.skin = `${AssetPath.ui}jingjichang/tu_shengli${isWon ? 1 : 2}.png`;
    view.label_desc.innerHTML = StringUtil.substitute(
      text,
      HtmlUtil.addHtmlColor(name, UIColor.COLOR_DARK_GREEN),
    );
    view.label_rank.innerHTML = outcome;
  }
}

/** The last fights of the player, also those that others have begun. */
export abstract class FightRecordsPage extends PageBase {
  override readonly viewName = 'JingJiChang_TZJLUI';

  protected abstract records(): readonly FightRecord[];

  protected override onOpen(): void {
    const { list, box_empty } = this.view;
    const records = this.records();
    list.itemRender = FightRecordRow;
    list.array = [...records];
    box_empty.visible = records.length === 0;
    list.cells.forEach((cell, i) => {
      cell.alpha = 0;
      // Row 0 starts after 200 ms, row 3 after 200 + 80 * 3 = 440 ms, and is fully visible about
      // 150 ms later.
      timer.once(APPEAR.delay + APPEAR.step * i, this, () => tween.to(cell, { alpha: 1 }, APPEAR.ms));
    });
  }
}
