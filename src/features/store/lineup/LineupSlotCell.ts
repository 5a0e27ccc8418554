/*
 * Draws one place of the line-up in one of three states: taken, open but empty, or closed. The
 * state follows from the artist's id and from the district that the player has reached. A cell may
 * be given other data later, so each state also sets what another one has changed.
 */
import { app } from '../../../core/app';
import { getJiequName } from '../../../ui/display/texts';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { showStarCard } from '../../competitions/selector/LineupStarCell';
import { districtFor } from './places';

const BY_ABILITY = -1;

/** A place in the line-up of the stores, and who has it. */
export class LineupSlotCell extends ItemViewBase {
  override readonly viewName = 'component.ZhenRongT_YRUI';

  protected override onCreate(): void {
    this.view.scaleBoth(0.95);
  }

  override set dataSource({ idx, id }: { idx: number; id: number }) {
    const { view } = this;
    const star = id > 0 ? app.starMgr.getStarById(id) : null;
    const district = districtFor(idx);
    // A place without a district never opens, however far the player has come.
    const isOpen = district !== undefined && app.player.GetJieQu() >= district;
    const isTaken = isOpen && !!star;
    if (star && isTaken) showStarCard(view, star, BY_ABILITY);
    for (const part of [view.image_star, view.image_quality, view.image_type, view.box_Star])
      part.visible = isTaken;
    // Clears what showStarCard may have left from an artist who stood here before.
    if (!isTaken) {
      view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_yr1.png`;
      view.txt_name.text = view.txt_ability.text = '';
      view.box_attr.visible = view.box_tool.visible = false;
      view.image_sel.visible = view.image_sel_1.visible = false;
    }
    view.image_add.visible = isOpen && !isTaken;
    view.image_limit.visible = view.image_lining.visible = !isOpen;
    // A place that has a district names it as the condition; one without is only said to be not
    // open yet.
    if (!isOpen) view.txt_lining.text = district === undefined ? '暂未开放' : `${getJiequName(district)}解锁`;
  }
}
