/*
 * Opens one collection by its record and sets up two tabs over the same view, one for levels and
 * one for stages. setData has to come before opening, because onOpen reads the record and the tab
 * once. Red dots on the tab buttons are checked on opening and again whenever the tutors or the
 * collections change.
 */
import { app } from '../../../../core/app';
import { HOUR } from '../../../../core/time';
import { EngineEvent } from '../../../../engine';
import { TabbedPageBase } from '../../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { CollectionAdvancePanel } from './CollectionAdvancePanel';
import { CollectionLevelUpPanel } from './CollectionLevelUpPanel';

/** Strengthens a collection that a tutor wears. */
export class CollectionUpPage extends TabbedPageBase {
  static readonly TAB_SJ = 0;
  static readonly TAB_JJ = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'DaoShi_CPSJUI';
  protected override _asset = [`${AssetPath.atlas_ui}daoshi.atlas`];
  private tab = CollectionUpPage.TAB_SJ;
  private record = 0;
  private dots: number[] = [];

  /** Who wears it, and where, changes nothing here. */
  setData(tab = CollectionUpPage.TAB_SJ, record = 0, _tutor = 0, _place = 0): void {
    this.tab = tab;
    this.record = record;
  }

  protected override onOpen(): void {
    const { scope, view, record } = this;
    const { collectionMgr, tutorMgr } = app;
    const one = collectionMgr.getCpByIndex(record);
    // Both panels read the collection as soon as they open, so a record without one, or without a
    // template, ends here before they are built.
    if (!one?.temp) {
      this.close();
      return;
    }
    this.addTabPage(CollectionUpPage.TAB_SJ, new CollectionLevelUpPanel(view, one));
    this.addTabPage(CollectionUpPage.TAB_JJ, new CollectionAdvancePanel(view, one));
    // The order is that of the tabs: check 0 belongs to item0, the level tab, and check 1 to
    // item1.
    const checks = [
      () => collectionMgr.getUpLevelStateByIndex(record),
      () => collectionMgr.getUpStageStateByIndex(record),
    ];
    this.dots = checks.map((check, i) => {
      const button = view.btn_tab[`item${i}`];
      return app.redPoint.addCheckInfo(this, button, this, check, { x: button.width - 24, y: -15 }, HOUR);
    });
    for (const manager of [tutorMgr, collectionMgr])
      scope.listen(manager, EngineEvent.CHANGE, this.updateDots);
    // The panels must have been added by now, since this selects the first tab.
    this.useTabs(view.btn_tab, this.tab);
    this.updateDots();
  }

  protected override selectHandel(tab: number): void {
    ButtonTween.BtnTween(this.view.btn_tab[`item${tab}`]);
    this.selectTab(tab);
  }

  private updateDots(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }
}
