/*
 * Shows what a devouring would bring and has the server carry it out once the player confirms. The
 * plan comes ready-made through `setData`. Confirming may first raise a question about precious
 * food, then the request goes out and the page waits. It goes on to the result only when a change
 * shows that a worn collection has grown.
 */
import { app } from '../../../../core/app';
import { EngineEvent } from '../../../../engine';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { askBeforeFeast } from '../askBeforeFeast';
import { CollectionDevourRow } from './CollectionDevourRow';
import { CollectionSetRow } from './CollectionSetRow';
import type { UpResult } from './CollectionUpResultPage';
import type { DevourPlan } from './plan';

/**
 * Tells the server to carry the plan out; with 0 in its place the same call only asks for one.
 */
const DO = 1;

/** Lets all that a tutor wears devour what lies idle, after the player has seen what that brings. */
export class CollectionOnekeyPage extends PageBase {
  override readonly viewName = 'DaoShi_TSQRUI';
  protected override _asset = [`${AssetPath.atlas_ui}daoshi.atlas`];
  private tutorId = 0;
  private plan: DevourPlan = { arr_cp: [], arr_cost: [], offered: [] };
  private result!: UpResult;
  /** The collections as they were: one of them must have grown. */
  private readonly asking = this.scope.asking<readonly string[]>();

  setData(tutorId: number, plan: DevourPlan): void {
    this.tutorId = tutorId;
    this.plan = plan;
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    const { arr_cp, arr_cost } = this.plan;
    const sum = (values: number[]) => values.reduce((all, value) => all + value, 0);
    // The sums are taken on opening, because `old` is the live collection and would give the grown
    // values later. An empty plan gives type -1 and sums of 0.
    this.result = {
      attrType: arr_cp[0]?.old.attrType ?? -1,
      old_attr: sum(arr_cp.map(({ old }) => old.getCurAttr())),
      new_attr: sum(arr_cp.map(({ old, new: { lv, jieji } }) => old.getCurAttr(lv, jieji))),
    };
    view.list.itemRender = CollectionSetRow;
    view.list.array = arr_cp;
    view.list_cost.itemRender = CollectionDevourRow;
    view.list_cost.array = arr_cost;
    scope.tap(view.btn_sure, this.confirm);
    scope.listen(app.collectionMgr, EngineEvent.CHANGE, this.onChange);
  }

  private confirm(): void {
    const { arr_cost } = this.plan;
    if (arr_cost.length === 0) {
      app.showTip('暂无可进行提升的藏品哦');
      return;
    }
    const food = arr_cost.filter(({ isBaby }) => !isBaby).map(({ index }) => index);
    askBeforeFeast(food, () => this.devour());
  }

  private devour(): void {
    // The question may be confirmed after this page has closed; then nothing is sent.
    if (!this.isOpened) return;
    const offered = new Set(this.plan.offered);
    // Only what was offered and still lies idle is sent. If 2 and 3 were offered and 4 has come
    // since, the request names 2 and 3.
    const idle = app.collectionMgr.cpListUnWear.flatMap(({ index }) => (offered.has(index) ? [index] : []));
    this.asking.ask(this.states, () => app.network.call_cangpin_fast(this.tutorId, JSON.stringify(idle), DO));
  }

  private get states(): string[] {
    // Level and stage make up the state, so a gain in experience alone does not count as growth.
    return this.plan.arr_cp.map(({ old: { lv, stage } }) => `${lv} ${stage}`);
  }

  private onChange(): void {
    const now = this.states;
    // Changes to other collections arrive here too, and the page keeps waiting through them.
    if (!this.asking.answered((before) => before.some((state, i) => state !== now[i]))) return;
    app.open(PageId.COLLECTION_UP_RESULT_PAGE, this.result);
    this.close();
  }
}
