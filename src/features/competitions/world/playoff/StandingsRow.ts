/*
 * Draws one row of the standings whenever the list assigns an entry, and sets the player's own row
 * apart by colour, mark and a looping animation.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { DraftRankEntry } from '../DraftMatch';

const NAME_WIDTH = 10;

/** A place below the podium. */
export class StandingsRow extends ItemViewBase {
  override readonly viewName = 'component.DingLiuZhiZhanT_DLZZ3UI';

  override set dataSource(entry: DraftRankEntry | null) {
    // Without an entry the row keeps what it last showed.
    if (!entry) return;
    const { txt_rank, txt_name, txt_force, image_bg, image_self, ani1 } = this.view;
    const { rank, player } = entry;
    const isMine = player.isMainPlayer();
    image_bg.skin = `${AssetPath.ui}tongyong/di_6_4.png`;
    txt_rank.text = rank;
    txt_name.text = TextHelper.getPlayerName(player.name, true, NAME_WIDTH);
    txt_force.text = `阵容能力：${TextHelper.sampleNum(player.force)}`;
    txt_name.color = txt_force.color = isMine ? UIColor.COLOR_ORANGE : UIColor.COLOR_WHITE;
    image_self.visible = isMine;
    // Both branches are needed: a row that gets another company's entry must stop the animation it
    // was playing for the player.
    if (isMine) ani1.play(0, true);
    else ani1.stop();
  }
}
