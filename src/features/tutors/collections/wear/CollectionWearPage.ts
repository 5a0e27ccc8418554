/*
 * Lists the collections that fit one place of one tutor and keeps that list current. setData
 * stores only ids, and showChoices looks the tutor up again on each run, so changes from either
 * manager and taps on the two checks lead to fresh rows. Opening and the checks also replay the
 * slide of the cells, while a manager's change replaces the rows without it.
 */
import { app } from '../../../../core/app';
import { EngineEvent } from '../../../../engine';
import { PageBase } from '../../../../ui/page/PageBase';
import { slideInCells } from '../../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { initEmpty, showSources } from '../sources';
import { CollectionWearCell, type WearChoice } from './CollectionWearCell';

const STEP = 80;

/** The collections that a tutor could wear in one of his places, the worn one first. */
export class CollectionWearPage extends PageBase {
  override readonly viewName = 'DaoShi_DSCPUI';
  protected override _asset = [`${AssetPath.atlas_ui}daoshi.atlas`];
  private tutorId = 0;
  private place = 0;
  private endSlide = () => {};

  setData(tutorId: number, place = 0): void {
    this.tutorId = tutorId;
    this.place = place;
  }

  protected override init(): void {
    const { list, btn_check, btn_check2, view_empty } = this.view;
    list.itemRender = CollectionWearCell;
    btn_check.selected = true;
    btn_check2.selected = true;
    initEmpty(view_empty);
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    scope.tap(view.btn_check, this.showAnew);
    scope.tap(view.btn_check2, this.showAnew);
    scope.tap(view.view_empty.label_tips2, showSources);
    for (const manager of [app.tutorMgr, app.collectionMgr])
      scope.listen(manager, EngineEvent.CHANGE, this.showChoices);
    // Wrapped in a function so that the field is read when the scope ends; passing its present
    // value would keep the empty starting function and leave the latest slide running.
    scope.add(() => this.endSlide());
    this.showAnew();
  }

  private showAnew(): void {
    // The old slide ends before the rows change, and the new one starts after them, as it works on
    // the list just filled.
    this.endSlide();
    this.showChoices();
    this.endSlide = slideInCells(this.view.list, STEP, STEP);
  }

  private showChoices(): void {
    const { view, place } = this;
    const tutor = app.tutorMgr.getTutorById(this.tutorId);
    if (!tutor) {
      this.close();
      return;
    }
    const { btn_check, btn_check2 } = view;
    const fitting = app.collectionMgr.getCpListWear(tutor, place, btn_check.selected, btn_check2.selected);
    const worn = tutor.getCpList()[place];
    // The worn one moves to the front only if the checks let it through: with b worn, [a, b, c]
    // becomes [b, a, c]. Otherwise the order stays as it came.
    const sorted = fitting.includes(worn) ? [worn, ...fitting.filter((one) => one !== worn)] : fitting;
    view.view_empty.visible = sorted.length === 0;
    view.list.array = sorted.map((cp): WearChoice => ({ tutor, cp, pos: place }));
  }
}
