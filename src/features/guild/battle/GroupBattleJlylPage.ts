/*
 * Lists the rewards of the guild battle, one row for each entry of the rank table, in the table's
 * order.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';
import { GroupBattleRewardRow } from './GroupBattleRewardRow';

/** What each place in the battle brings. */
export class GroupBattleJlylPage extends PageBase {
  override readonly viewName = 'JiTuanZhan_BQJLUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan_shz.atlas`];

  protected override onOpen(): void {
    const { list } = this.view;
    followGuild(this, this.scope);
    list.itemRender = GroupBattleRewardRow;
    // A copy keeps the list from holding the template table itself, and a missing table gives an
    // empty list.
    list.array = [...(TemplateStore.data.tb_jt_fight_rank ?? [])];
    this.openEffList(list);
  }
}
