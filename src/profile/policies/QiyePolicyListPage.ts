import { app } from '../../core/app';
import { PageId } from '../../ui/registry/PageId';
import { CompanyPolicyPanel } from './CompanyPolicyPanel';
import { PolicyListRow } from './PolicyListRow';
import { allPolicies, isOwned, listed } from './policies';
import { QiyePolicyPrePage } from './QiyePolicyPrePage';

const LIMIT = 1;

/** The policies that fit into a place of the boss office. */
export class QiyePolicyListPage extends QiyePolicyPrePage {
  protected override readonly row = PolicyListRow;

  /** The policies that are in place, and the kind that the chosen place takes. */
  setData(held: readonly number[], kind: number): void {
    const fitting = allPolicies().filter(({ id, type }) => type === kind && !held.includes(id));
    const owned = fitting.filter(isOwned);
    this.entries = listed(owned.length > 0 ? owned : fitting);
  }

  private get selected() {
    return this.entries.filter(({ selected }) => selected);
  }

  /** Selects one policy and no other. */
  checkSel(policy: number): boolean {
    for (const entry of this.entries) entry.selected = entry.temp.id === policy;
    this.refreshList();
    return true;
  }

  override updateCount(): void {
    this.view.txt_num.text = `已选择${this.selected.length}/${LIMIT}`;
  }

  refreshList(): void {
    this.view.list.refresh();
  }

  protected override pick(): void {
    const [chosen] = this.selected;
    if (!chosen) {
      app.showTip('请选择要添加的政策');
      return;
    }
    const tab = app.uiRoot.general.getPage(PageId.QIYE_GUIMO_MAIN)?.curTab;
    if (tab instanceof CompanyPolicyPanel) tab.setPolicyIds(chosen.temp.id);
    this.close();
  }
}
