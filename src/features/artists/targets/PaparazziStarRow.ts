/*
 * Draws one artist in the list of possible targets. The list hands each row a Target, and the
 * setter redraws everything from it, so nothing is carried over from the artist shown before. An
 * artist whom the player has shows his strength, and one whom he lacks shows the progress of his
 * contract.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const { ui, icon } = AssetPath;
const SIZE = 0.9;

export interface Target {
  row: Row<'tb_artist'>;
  isChosen: boolean;
  /** Only one artist can be chosen. */
  isSingle: boolean;
}

/** An artist whom the paparazzi could follow, whether the player has him or not. */
export class PaparazziStarRow extends ItemViewBase {
  override readonly viewName = 'component.RenWuT_YWYRUI';

  protected override onCreate(): void {
    this.view.scaleBoth(SIZE);
  }

  override set dataSource({ row, isChosen, isSingle }: Target) {
    const { view } = this;
    const star = app.starMgr.getStarById(row.id);
    // Two marks stand for being chosen, one for a single choice and one for several, so at most
    // one of them is visible.
    view.image_sel_1.visible = isChosen && isSingle;
    view.image_sel.visible = isChosen && !isSingle;
    view.image_bg.skin = `${ui}tongyong/tu_di_yr${row.quality}.png`;
    view.image_type.skin = getArtistIdentifyImg(row.identity);
    view.image_head.skin = app.starMgr.getStarIcon(row.id);
    // Without a record in the roster the name comes from the template.
    view.txt_name.text = TextHelper.getPlayerName(star?.starAllName ?? row.name);
    view.txt_ability.visible = !!star;
    view.box_tool.visible = !star;
    if (star) view.txt_ability.text = `能力:${TextHelper.sampleNum(star.starForce)}`;
    else this.showParts(row);
  }

  /** How much of his contract the player has. */
  private showParts({ id, contract, syn_num }: Row<'tb_artist'>): void {
    const { lab_jd, pro, img_ht } = this.view;
    // Slots of the roster count from 0 and artists from 1, hence id - 1.
    const held = app.starMgr.GetStarSuiPian(id - 1);
    lab_jd.text = `${TextHelper.sampleNum(held)}/${TextHelper.sampleNum(syn_num)}`;
    // The bar takes a share, not a count: 15 parts of 60 give 0.25.
    pro.value = held / syn_num;
    img_ht.skin = `${icon}${TemplateStore.getItemTempById(contract)?.icon}.png`;
  }
}
