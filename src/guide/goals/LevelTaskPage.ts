import { app } from '../../core/base/app';
import { StringUtil } from '../../core/base/text/StringUtil';
import { timer, tween } from '../../engine';
import { readList } from '../../features/readJson';
import type { MessageRecord } from '../../net/protocol/codec';
import { OprateCode } from '../../net/protocol/OprateCode';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { LevelTaskRow } from './LevelTaskRow';
import { listLevelTasks } from './levelTasks';

const OUTSIDE = -720;
/** What the page follows from: slots, and how many of them. */
const sources = [
  [PlayerData.PLAYERDATA_INT_PLAYER_UINT163, 1],
  [PlayerData.PLAYERDATA_INT_COMPANY_LV, 1],
  [PlayerData.PLAYERDATA_INT_JIE_QU_TASK_ID, 6],
  [PlayerData.PLAYERDATA_INT_JIE_QU_TASK_VAL, 3],
  [PlayerData.PLAYERDATA_INT_JIE_QU_TASK_COUNT, 3],
] as const;

/** The company level, and what brings points for it. */
export class LevelTaskPage extends PageBase {
  override readonly viewName = 'RenWu_JQUI';
  protected override _asset = ['renwu', 'xitongkaiqi'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  /** The company level at the last claim. */
  private level = 0;

  protected override onOpen(): void {
    const player = app.objectMgr.mainPlayerData;
    const { list_task, img_jf } = this.view;
    this.level = player.GetCompanyLv();
    list_task.itemRender = LevelTaskRow;
    for (const [slot, count] of sources)
      this.scope.watchRange(player, slot, slot + count - 1, this.updateLater);
    this.scope.tap(img_jf, this.showIncome);
    this.update();
  }

  private showIncome(): void {
    app.uiRoot.general.open(PageId.HUD_XIAOYI_GET_PAGE);
  }

  private updateLater(): void {
    timer.callLater(this, this.update);
  }

  private update(): void {
    const player = app.objectMgr.mainPlayerData;
    const { lab_lv, pro, label_jd, list_task } = this.view;
    const level = TemplateStore.getLvTempById(player.GetCompanyLv());
    if (level) {
      const points = player.GetJieQuJiFen();
      lab_lv.text = StringUtil.substitute('Lv.{0}/{1}', level.id, level.upper);
      pro.value = level.integral ? Math.min(points / level.integral, 1) : 0;
      label_jd.text = StringUtil.substitute('{0}/{1}', points, level.integral);
    }
    list_task.array = listLevelTasks();
    list_task.cells.forEach((cell, i) => {
      tween.clearAll(cell);
      cell.x = OUTSIDE;
      tween.to(cell, { x: 0 }, 300, 'sineOut', undefined, 150 + 80 * i);
    });
  }

  protected override onOptHandler(_opcode: number, result: MessageRecord<'operation_failed'>): void {
    const { type, reason, data } = result;
    const isClaim = type === OprateCode.OPRATE_ZHUXIAN && reason === OprateCode.OPRATE_ZHUXIAN_JIEQU_SUCCESS;
    if (!isClaim || !data) return;
    const before = this.level;
    this.level = app.objectMgr.mainPlayerData.GetCompanyLv();
    const { level } = this;
    app.uiRoot.topUnder.showReward(readList(data), null, true, () => {
      if (level > before) app.uiRoot.checkJieQu(false);
    });
  }
}
