import { app } from '../../core/app';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { showTutorCard } from '../competitions/selector/LineupTutorCell';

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

export class TutorPickRow extends ItemViewBase {
  override readonly viewName = 'component.ZhenRongT_DSUI';

  override set dataSource({ id, isSelected, isPlaced, isBarred, attribute }: TutorPick) {
    const { view } = this;
    const tutor = app.tutorMgr.getTutorById(id);
    view.visible = !!tutor;
    if (!tutor) return;
    showTutorCard(view, tutor, attribute, `能力：${Math.floor(tutor.force)}`);
    view.image_lining.visible = isPlaced || isBarred;
    view.label_black_desc.text = isBarred ? '限制出场' : '已上阵';
    view.image_sel.visible = isSelected;
  }
}
