/*
 * Shows one tutor of a plan with his level before and after, and with the gain in each attribute
 * that the plan would bring. Everything is written again whenever the row gets other data.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { cardOf, showPortrait } from '../display';

/** How far a tutor would come: his level before and after, and what he will have studied. */
export interface PlannedTutor {
  id: number;
  lv: number;
  new_lv: number;
  new_shenzao: number;
}

export class OneKeyTutorRow extends ItemViewBase {
  override readonly viewName = 'component.DaoShiT_YJSJUI';

  override set dataSource({ id, lv, new_lv, new_shenzao }: PlannedTutor) {
    const { view } = this;
    const tutor = app.tutorMgr.getTutorById(id);
    // This is set both ways, so a row that was hidden for an unknown id shows again once it gets a
    // known one.
    view.visible = !!tutor;
    if (!tutor) return;
    view.image_bg.skin = cardOf(tutor.quality);
    showPortrait(view, tutor);
    view.txt_lv0.text = `LV.${lv}`;
    view.txt_lv1.text = `LV.${new_lv}`;
    // The place in the list of gains is the type of the attribute, and it also picks the picture
    // and the label, as in txt_attr0 for type 0.
    tutor.getAddAttr(new_lv, new_shenzao).forEach((gain, type) => {
      view[`image_attr${type}`].skin = getSkinByAttrType(type);
      view[`txt_attr${type}`].text = `+${TextHelper.sampleNum(gain)}`;
    });
  }
}
