/*
 * Shows one place in the state it is in: locked, waiting for a level, free, fillable or filled.
 * `show` works everything out anew from the tutor, so it can be called after each change.
 */
import { app } from '../../../../core/app';
import type { ViewOf } from '../../../../engine';
import type { Tutor } from '../../Tutor';
import { showCollection } from '../show';

const NUMERALS = ['壹', '贰', '叁', '肆', '伍'];

/** A place of a tutor for collections. */
export class PlaceView {
  constructor(
    readonly view: ViewOf<'DaoShi_DSCP2UI'>['view_cp0'],
    private readonly place: number,
  ) {
    view.txt_num.text = NUMERALS[place];
  }

  show(tutor: Tutor): void {
    const { view, place } = this;
    // A limit of 0 means that the tutor has no such place at all; otherwise it is the level that
    // opens it.
    const limit = tutor.getCpLimitByPos(place);
    const isOpen = tutor.isPlaceOpen(place);
    const worn = tutor.getCpList()[place];
    const isWorn = isOpen && worn.id > 0;
    const canFill = isOpen && !isWorn && app.tutorMgr.getCpWearState(tutor.index, place);
    view.box_lock.visible = limit === 0;
    view.box_limit.visible = limit > 0 && !isOpen;
    view.txt_limit.text = `导师等级\n${limit}级解锁`;
    view.box_add.visible = canFill;
    // The numeral stands wherever nothing is worn or offered, also behind the level that is still
    // needed.
    view.box_num.visible = limit > 0 && !isWorn && !canFill;
    view.box_item.visible = isWorn;
    if (isWorn) showCollection(view.view_cp, worn.temp, worn.lv, worn.stage);
    this.showMark(isWorn && canGrow(worn.index));
  }

  private showMark(isShown: boolean): void {
    const { image_up, ani_up } = this.view;
    // Without this check each refresh would start the running animation over.
    if (image_up.visible === isShown && ani_up.isPlaying === isShown) return;
    image_up.visible = isShown;
    if (isShown) ani_up.play(0, true);
    else ani_up.stop();
  }
}

const canGrow = (record: number): boolean =>
  app.collectionMgr.getUpLevelStateByIndex(record) || app.collectionMgr.getUpStageStateByIndex(record);
