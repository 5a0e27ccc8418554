/*
 * Celebrates either a new group or a higher level, and the presence of `rise` alone decides which.
 * With a rise, the old and new values come from the caller; without one, the bonus is looked up
 * from the current level of the group at `index`. Both ways end with the same fireworks.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { bondOf } from './rules';
import { groupPicture, percent } from './showMember';
import type { LevelUp } from './window/LevelView';

/** A group has been founded, or has risen. */
export class TeamUpPage extends PageBase {
  override readonly viewName = 'TuanTiZhaoShengBan_CGSJUI';
  protected override _asset = [`${AssetPath.atlas_ui}shengji.atlas`];
  private rise: LevelUp | null | undefined;
  /**
   * Read only for a new group, as a rise brings all its values with it.
   */
  private index = 0;

  /** Without a rise the group is new. */
  setData(rise?: LevelUp | null, index = 0): void {
    this.rise = rise;
    this.index = index;
  }

  protected override onOpen(): void {
    const { view, rise } = this;
    view.box_up.visible = !!rise;
    view.box_create.visible = !rise;
    const title = groupPicture(rise ? 'tu_cgsj' : 'tu_cjcg');
    // Both images show the same title, so they are set together.
    view.image_title.skin = view.image_title1.skin = title;
    if (rise) this.showRise(rise);
    else {
      // Goes from the place to the id of its level row, and from there to the row. This needs the
      // player's data to hold the new group already.
      const level = TemplateStore.getTt_lvTempById(app.teamMgr.getTeamLvTempIdByIndex(this.index));
      view.label_desc.text = `录制羁绊加成： +${percent(bondOf(level ?? undefined))}`;
    }
    view.addChild(new FireworksEffect()).Play();
  }

  private showRise({ old_lv, old_attr, new_lv, new_attr }: LevelUp): void {
    const { view } = this;
    view.label_old_lv.text = `Lv.${old_lv}`;
    // The second entry of the attribute list is the value; the first is not shown.
    view.label_old_attr.text = `录制羁绊加成: +${percent(old_attr[1])}`;
    view.label_new_lv.text = `Lv.${new_lv}`;
    view.label_new_attr.text = `录制羁绊加成: +${percent(new_attr[1])}`;
  }
}
