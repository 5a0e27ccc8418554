import { app } from '../../../core/base/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { followGuild } from '../followGuild';
import { GroupActivityRow, type GuildEvent } from './GroupActivityRow';

const RULES = 146;
const events: readonly GuildEvent[] = ['sytp', 'shyx'];

/** What the guild does together: negotiations and banquets. */
export class GroupActivityPage extends PageBase {
  override readonly viewName = 'JiTuanHuoDongUI';
  private stopSliding: (() => void) | undefined;

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope);
    view.list.itemRender = GroupActivityRow;
    scope.tap(view.image_tip, this.showRules);
    scope.watch(app.groupMgr, 'JiTuanHdlTime', this.showEvents);
    scope.watch(
      app.objectMgr.mainPlayerData,
      ['JtCaiQuanCount', 'JtHdlCount', 'JtCaiQuanId', 'PlayerBit'],
      this.showEvents,
    );
    scope.add(() => this.stopSliding?.());
    this.showEvents();
  }

  private showEvents(): void {
    const { list } = this.view;
    this.stopSliding?.();
    list.array = [...events];
    this.stopSliding = slideInCells(list, 200, 80);
  }

  private showRules(): void {
    const word = TemplateStore.getPhb_goodTempById(RULES)?.word;
    if (word) openPage(PageId.TONGYONG_TIPS, (page) => page.setData(word));
  }
}
