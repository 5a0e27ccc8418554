/*
 * Draws one place of the guild's line-up, with its artist or empty. GroupBattlePanel builds the
 * slots and handles the taps, so this item only displays what it is given.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { GroupFightStar } from '../records/GroupMember';

/** A place in the line-up, from 1 on, and who stands there. */
export interface GroupBattleSlotData {
  readonly index: number;
  readonly starInfo: GroupFightStar | null;
  readonly mayArrange: boolean;
}

export class GroupBattleSlotItem extends ItemViewBase {
  override readonly viewName = 'component.JiTuanZhanT_2UI';

  override set dataSource(slot: GroupBattleSlotData | null) {
    if (!slot) return;
    const { view } = this;
    const { index, starInfo, mayArrange } = slot;
    // An empty place has no template row either, which gives it the background for quality 0.
    const row = starInfo && TemplateStore.getArtistTempById(starInfo.starID);
    view.label_index.text = `${index}`;
    view.box_star.visible = !!starInfo;
    // Offered only on an empty place and only to those who may arrange, the same right that the
    // panel checks on a tap.
    view.image_add.visible = !starInfo && mayArrange;
    view.image_bg.skin = `${AssetPath.ui}jituan_shz/tu_yrpz_${row?.quality ?? 0}.png`;
    // The lines above run for an empty place too, so a slot whose artist has left hides box_star
    // and gets its background back.
    if (!starInfo) return;
    view.label_name.text = starInfo.playerName;
    view.label_force.text = `能力：${TextHelper.sampleNum(starInfo.force)}`;
    view.image_type.skin = getArtistIdentifyImg(row?.identity ?? 0);
    view.image_star.skin = row ? `${AssetPath.icon}${row.icon}.png` : '';
  }
}
