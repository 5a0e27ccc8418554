/*
 * Shows the player's tutors of one quality and offers to raise all of them together. selectFilter
 * serves the opening and each change of tab, with scrolling and a slide; changes in the data
 * refill the rows through showTutors and start no slide. The answer to the raise button is handled
 * by the page, not here.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, timer } from '../../../engine';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { tutorsOf } from './filter';
import { TutorListCell } from './TutorListCell';

/** Stands for everything that helps tutors, where the player looks for some. */
const TUTOR_GOODS = 5533;
const STEP = 80;

/** The player's tutors by quality, and one button that raises them all. */
export class TutorListPanel extends TabPanelBase<'DaoShi_LB2UI'> {
  /**
   * Does nothing until the first slide has put its own end here, so selectFilter can call it at
   * any time.
   */
  private endSlide = () => {};

  protected override onOpen(): void {
    const { scope } = this;
    const { view_tutor: view } = this.view;
    view.visible = true;
    view.list_tutor.itemRender = TutorListCell;
    view.view_empty.label_tips1.text = '尚无导师';
    view.view_empty.label_tips2.text = '前往获取>>';
    view.btn_oneKey.mouseEnabled = true;
    view.tab_quality.selectedIndex = 0;
    view.tab_quality.selectHandler = Handler.create(this, this.selectFilter);
    scope.tap(view.btn_oneKey, this.raiseAll);
    scope.tap(view.view_empty.label_tips2, this.showWays);
    for (const manager of [app.itemMgr, app.tutorMgr, app.collectionMgr, app.starMgr])
      scope.listen(manager, EngineEvent.CHANGE, this.showTutors);
    this.selectFilter();
  }

  protected override onClose(): void {
    const { view_tutor: view } = this.view;
    this.endSlide();
    view.tab_quality.selectHandler = undefined;
    view.visible = false;
  }

  private selectFilter(): void {
    const { list_tutor } = this.view.view_tutor;
    // A slide that is still running has to end before its cells get other rows.
    this.endSlide();
    list_tutor.scrollTo(0);
    this.showTutors();
    this.endSlide = slideInCells(list_tutor, 100, STEP);
  }

  private showTutors(): void {
    const { list_tutor, tab_quality, view_empty } = this.view.view_tutor;
    const type = tab_quality.selectedIndex;
    // If a tab shows the tutors at places 0 and 4, their rows get index 0 and 1.
    const rows = tutorsOf(type).map((tutor, index) => ({ tutor, index, type }));
    view_empty.visible = rows.length === 0;
    list_tutor.array = rows;
  }

  private raiseAll(): void {
    const { btn_oneKey } = this.view.view_tutor;
    // A guideStarId of 0 means no artist. This return comes before the lock, so the button stays
    // usable.
    if (!app.tutorMgr.tutors.some(({ guideStarId }) => guideStarId)) {
      app.showTip('只可升级有指导艺人的导师~');
      return;
    }
    app.tutorMgr.checkOneKeyUp();
    // A second tap within 500 ms does nothing.
    btn_oneKey.mouseEnabled = false;
    timer.once(500, this, () => {
      btn_oneKey.mouseEnabled = true;
    });
  }

  private showWays(): void {
    app.open(PageId.PROP_GET_WAY, TUTOR_GOODS);
  }
}
