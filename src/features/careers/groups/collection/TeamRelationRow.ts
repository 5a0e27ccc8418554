/*
 * Shows one entry of the relation list: its name, the attribute it adds, up to four heads, and
 * either a button to activate it or a picture of its state. The id given as data source drives all
 * of this, and is kept so that a press can look the row up again and ask the server. The button
 * does not change the row itself: what is shown follows the player's data the next time an id is
 * set.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../../ui/display/pictures';
import { getAttrTetByType } from '../../../../ui/display/texts';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { groupPicture, showHead } from '../showMember';

const HEADS = [0, 1, 2, 3];
const NAME_WIDTH = 16;

/** Artists who know each other, and what that is good for. */
export class TeamRelationRow extends ItemViewBase {
  override readonly viewName = 'component.TuanTiZhaoShengBanT_TTSJ1UI';
  private readonly activating = this.scope.asking();
  private id = 0;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_active, this.activate);
  }

  override set dataSource(id: number) {
    const { view } = this;
    const row = TemplateStore.getTt_interpersonalTempById(id);
    // Another id frees the row for a new request. The same id set again leaves a pending one
    // alone, so a second press sends nothing.
    if (id !== this.id) this.activating.answered();
    this.id = id;
    if (!row) return;
    const [attribute, value] = row.add;
    view.txt_name.text = TextHelper.getLimitStr(row.name, NAME_WIDTH);
    view.image_attr.skin = getSkinByAttrType(attribute);
    view.txt_attr.text = `${getAttrTetByType(attribute)}:+${TextHelper.sampleNum(value)}`;
    for (const i of HEADS) {
      view[`box_star_${i}`].visible = i < row.star_id.length;
      view[`view_star_${i}`].visible = false;
      if (row.star_id[i]) showHead(view[`view_head_${i}`], row.star_id[i]);
    }
    // Ids count from 1 and the flags from 0: entry 5 is flag 4.
    const isActive = app.player.GetTeamArchiveCollect(id - 1);
    view.btn_active.visible = app.teamMgr.isComplete(row);
    view.image_max.visible = !view.btn_active.visible;
    view.image_max.skin = groupPicture(isActive ? 'tu_yjh' : 'tu_wjh');
  }

  private activate(): void {
    const row = TemplateStore.getTt_interpersonalTempById(this.id);
    if (row && app.teamMgr.isComplete(row))
      this.activating.ask(true, () => app.network.call_temp_star_collect(row.id));
  }
}
