import { app } from '../../../../core/base/app';
import { highestFirst } from '../../../../core/base/highestFirst';
import { readObject } from '../../../../core/base/readJson';
import { HtmlUtil } from '../../../../core/base/text/HtmlUtil';
import { StringUtil } from '../../../../core/base/text/StringUtil';
import { TextHelper } from '../../../../core/base/text/TextHelper';
import { escapeMarkup, timer } from '../../../../engine';
import { Sync } from '../../../../net/Sync';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';

const RECORDS = Array.from({ length: 10 }, (_, i) => i);
const APPEAR = { delay: 200, step: 80 };
const ATTACK = 1;

/** A fight of the auditions, told from the player's side. A `rank` is a score, a `top` a place. */
interface AuditionRecord {
  readonly time: number;
  /** 1 if the player has won. */
  readonly result: number;
  readonly fight_type: number;
  readonly target_name: string;
  readonly old_rank: number;
  readonly new_rank: number;
  readonly old_top: number;
  readonly new_top: number;
}

function outcomeText({ result, old_rank, new_rank, old_top, new_top }: AuditionRecord): string {
  const change = `${result === 1 ? '+' : '-'}${Math.abs(new_rank - old_rank)}`;
  const place = new_top > 0 ? `第${new_top}` : '未上榜';
  const isGood = old_top === 0 || (new_top > 0 && new_top <= old_top);
  const color = isGood ? UIColor.COLOR_DARK_GREEN : UIColor.COLOR_COST_RED;
  const told = HtmlUtil.addHtmlColor(`(${change})&nbsp;&nbsp;当前排名${place}`, color);
  return `${StringUtil.substitute('积分：{0}', new_rank)}${told}`;
}

class WorldDraftRecordRow extends ItemViewBase {
  override readonly viewName = 'component.JingJiChangT_TZJLUI';

  override set dataSource(record: AuditionRecord | null) {
    if (!record) return;
    const { view } = this;
    const { time, result, fight_type, target_name } = record;
    const name = escapeMarkup(TextHelper.getPlayerName(target_name));
    const text = fight_type === ATTACK ? '您挑战了{0}' : '{0}挑战了您';
    view.label_time.text = Sync.getTimeStr(time * 1000);
    view.image_result.skin = `${AssetPath.ui}jingjichang/tu_shengli${result === 1 ? 1 : 2}.png`;
    view.label_desc.innerHTML = StringUtil.substitute(
      text,
      HtmlUtil.addHtmlColor(name, UIColor.COLOR_DARK_GREEN),
    );
    view.label_rank.innerHTML = outcomeText(record);
  }
}

/** The last fights of the auditions, also those that others have begun. */
export class DingliuDraftRecordPage extends PageBase {
  override readonly viewName = 'JingJiChang_TZJLUI';

  protected override onOpen(): void {
    const { list, box_empty } = this.view;
    const player = app.objectMgr.mainPlayerData;
    const records = RECORDS.map(
      (i) => readObject(player.GetWorldDraftFightInfo(i)) as AuditionRecord | undefined,
    )
      .filter((record) => record !== undefined)
      .sort(highestFirst(({ time }) => time));
    list.itemRender = WorldDraftRecordRow;
    list.array = records;
    box_empty.visible = records.length === 0;
    list.cells.forEach((cell, i) => {
      cell.visible = false;
      timer.once(APPEAR.delay + APPEAR.step * i, this, () => {
        cell.visible = true;
      });
    });
  }
}
