/*
 * Draws one artist card from an artist id. Picture, quality and background come from the template,
 * so they also exist for artists the company does not have. The own star, if there is one, adds
 * its name and ability and removes the cover.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../../ui/display/pictures';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';

/**
 * Shared with the pages that pop these cards in, so that the animation uses the same scale the
 * cell sets for itself.
 */
export const CARD_SIZE = 0.9;
const NAME_WIDTH = 8;

/** An artist who could belong to a group; those whom the company does not have lie in the dark. */
export class TeamMemberCell extends ItemViewBase {
  override readonly viewName = 'component.TuanTiZhaoShengBanT_TTSJUI';

  protected override onCreate(): void {
    this.view.scaleBoth(CARD_SIZE);
  }

  override set dataSource(id: number) {
    const { view } = this;
    const row = TemplateStore.getArtistTempById(id);
    // Cleared before the template is looked up, so the mark is hidden even for an id without a
    // row.
    view.image_sel_1.visible = false;
    if (!row) return;
    const star = app.starMgr.getStarById(id);
    view.image_limit.visible = !star;
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_yr${row.quality}.png`;
    view.image_star.skin = `${AssetPath.icon}${row.icon}.png`;
    view.image_quality.skin = getArtistRateImg(row.quality);
    // An owned artist goes by the star's own name; the template name steps in when there is no
    // star or that name is empty.
    view.txt_name.text = TextHelper.getLimitStr(star?.starAllName || row.name, NAME_WIDTH);
    view.txt_ability.visible = !!star;
    if (star) view.txt_ability.text = `能力:${TextHelper.sampleNum(star.starForce)}`;
  }
}
