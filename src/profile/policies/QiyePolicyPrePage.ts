/*
 * Lists policies for reading and marks the player's own ones as seen on closing. Subclasses reuse
 * the page by replacing the entries, the class of the rows, the count and what the button does.
 */
import type { Row } from '../../templates/rows';
import { PageBase } from '../../ui/page/PageBase';
import { slideInCells } from '../../ui/page/services/slideInCells';
import { QiyeMgr } from '../company/QiyeMgr';
import { PolicyPreRow } from './PolicyPreRow';
import { allPolicies, listed, markSeen, type PolicyEntry } from './policies';

const ELASTIC = 100;
const BY_SCALE = 1;

/**
 * Scale conditions beyond the highest company level can't be met: if MAX_LV were 8, open [1, 9]
 * would be left out.
 */
const canCome = ({ open: [by, scale] }: Row<'tb_qiye_policy'>) => by !== BY_SCALE || scale <= QiyeMgr.MAX_LV;

/** Every policy that a company can get. */
export class QiyePolicyPrePage extends PageBase {
  override readonly viewName = 'LaoBanShi_XZZCUI';
  protected readonly row: new () => PolicyPreRow = PolicyPreRow;
  protected entries: readonly PolicyEntry[] = [];

  protected override init(): void {
    this.entries = listed(allPolicies().filter(canCome));
  }

  protected override onOpen(): void {
    const { list, btn_pick } = this.view;
    list.itemRender = this.row;
    list.elasticDistance = ELASTIC;
    list.array = this.entries;
    this.scope.add(slideInCells(list, 200, 80));
    this.scope.tap(btn_pick, this.pick);
    this.updateCount();
  }

  protected override onClose(): void {
    // Rows ask for novelty whenever they are drawn, so marking earlier would take the sign away
    // while the list is open.
    markSeen(this.entries);
  }

  updateCount(): void {
    this.view.txt_num.text = '';
  }

  protected pick(): void {
    this.close();
  }
}
