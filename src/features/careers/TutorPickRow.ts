import { app } from '../../core/base/app';
import { StringUtil } from '../../core/base/text/StringUtil';
import { TextHelper } from '../../core/base/text/TextHelper';
import { getArtistRateImg, getSkinByAttrType } from '../../ui/display/pictures';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/** A tutor who can be chosen, and what the marks on his card depend on. */
export interface TutorPick {
  readonly id: number;
  readonly isSelected: boolean;
  readonly isPlaced: boolean;
  /** The judge of the gigs keeps him out. */
  readonly isBarred: boolean;
  /** The attribute that counts, −1 for the ability. */
  readonly attribute: number;
}

const NAME_WIDTH = 8;

export class TutorPickRow extends ItemViewBase {
  override readonly viewName = 'component.ZhenRongT_DSUI';

  override set dataSource({ id, isSelected, isPlaced, isBarred, attribute }: TutorPick) {
    const { view } = this;
    const tutor = app.tutorMgr.getTutorById(id);
    view.visible = !!tutor;
    if (!tutor) return;
    const { quality, name, major_attr, force } = tutor;
    view.image_add.visible = view.image_red.visible = false;
    view.image_bg.skin = `${AssetPath.ui}tongyong/tu_di_ds${quality}.png`;
    view.image_quality.skin = getArtistRateImg(quality);
    view.image_tutor.skin = `${AssetPath.icon}${tutor.row?.icon}.png`;
    view.image_major_attr.skin = getSkinByAttrType(major_attr);
    view.txt_name.text = TextHelper.getLimitStr(TextHelper.getPlayerName(name), NAME_WIDTH);
    view.txt_ability.visible = attribute < 0;
    view.box_attr.visible = attribute >= 0;
    view.txt_ability.text = StringUtil.substitute('能力：{0}', Math.floor(force));
    view.image_attr.skin = getSkinByAttrType(attribute);
    view.txt_attr.text = TextHelper.sampleNum(tutor.getAttrByType(attribute));
    view.image_lining.visible = isPlaced || isBarred;
    view.label_black_desc.text = isBarred ? '限制出场' : '已上阵';
    view.image_sel.visible = isSelected;
  }
}
