/*
 * Lists the two guild events and builds the list again, sliding in, whenever a field that may
 * change a row is told. The rows work out their own red dots when they are given their event, so
 * refreshing the list is what brings the dots up to date.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { showRules } from '../../../ui/root/showRules';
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
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.watch(app.groupMgr, 'JiTuanHdlTime', this.showEvents);
    scope.watch(app.player, ['JtCaiQuanCount', 'JtHdlCount', 'JtCaiQuanId', 'PlayerBit'], this.showEvents);
    scope.add(() => this.stopSliding?.());
    this.showEvents();
  }

  private showEvents(): void {
    const { list } = this.view;
    // A slide still running would go on moving cells of the list that is replaced next.
    this.stopSliding?.();
    list.array = [...events];
    this.stopSliding = slideInCells(list, 200, 80);
  }
}
