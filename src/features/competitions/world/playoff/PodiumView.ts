/*
 * Fills one place of the podium with a company's name, force, rank pictures and figure. One figure
 * serves the view for its whole life, and the owner has to call destroy to release it.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import type { ViewOf } from '../../../../engine';
import { ArtistFigure } from '../../../../ui/effects/ArtistFigure';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { DraftRankEntry } from '../DraftMatch';
import { showCompany } from '../showCompany';

const NAME_WIDTH = 10;

/** One of the three best. */
export class PodiumView {
  private readonly figure = new ArtistFigure();

  constructor(private readonly view: ViewOf<'DingLiuZhiZhan_PlayoffUI'>['view_result']['view_rank1']) {
    // Hidden until show is called, so a place without an entry stays empty when fewer than three
    // companies are ranked.
    view.visible = false;
  }

  show({ rank, player }: DraftRankEntry): void {
    const { view, figure } = this;
    const { txt_name, txt_force, image_ava, image_top, image_taizi } = view;
    view.visible = true;
    txt_name.text = TextHelper.getPlayerName(player.name, true, NAME_WIDTH);
    txt_force.text = `阵容能力：${TextHelper.sampleNum(player.force)}`;
    txt_name.color = txt_force.color = player.isMainPlayer() ? UIColor.COLOR_ORANGE : UIColor.COLOR_WHITE;
    image_top.skin = `${AssetPath.ui}tongyong/tu_top${rank}.png`;
    image_taizi.skin = `${AssetPath.ui}tongyong/tu_taizi${rank}.png`;
    // The figure's anchor is the middle of the picture's lower edge: half the width, full height.
    showCompany(image_ava, figure, player, image_ava.width / 2, image_ava.height);
  }

  destroy(): void {
    this.figure.destroy();
  }
}
