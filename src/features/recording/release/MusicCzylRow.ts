/*
 * Draws one level of the music box, with its bonuses and whether the player has reached it.
 */
import { app } from '../../../core/app';
import { RecordQuality } from '../../../objects/qualities';
import type { Row } from '../../../templates/rows';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

/**
 * The colour of levels that the player has yet to reach.
 */
const AHEAD = '#a47df4';

/** A level of the music box. */
export class MusicCzylRow extends ItemViewBase {
  override readonly viewName = 'component.LuZhi2T_CZYLUI';

  override set dataSource({ id, show, up, progress_2 }: Row<'tb_yyh_lv'>) {
    const { view } = this;
    // `up` holds one bonus for each quality, and qualities count from 1.
    const [ssr, sp] = [up[RecordQuality.SSR - 1], up[RecordQuality.SP - 1]];
    const isReached = app.player.GetMusicBoxLevelId() >= id;
    view.label_lv.text = `LV.${show}`;
    view.label_lv.color = isReached ? UIColor.COLOR_DARK_GREEN : AHEAD;
    view.label_count.text = progress_2;
    // Two bonuses need the wide box. With ssr 3 and sp 0 `box_1` shows +3%; with 3 and 1 `box_2`
    // shows +3% and +1%.
    view.box_2.visible = ssr > 0 && sp > 0;
    view.box_1.visible = !view.box_2.visible;
    view.label_ssr1.text = `+${sp ? 0 : ssr}%`;
    view.label_ssr2.text = `+${ssr}%`;
    view.label_sp2.text = `+${sp}%`;
    view.image_p.skin = `${AssetPath.ui}bumen_tips/tu_dian${isReached ? 2 : 1}.png`;
  }
}
