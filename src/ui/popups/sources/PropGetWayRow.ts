import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { GuidePlace } from '../../registry/GuidePlace';
import { ItemGetWayRow } from './ItemGetWayRow';
import { Way } from './itemWays';

const BUY = 1;
const GO = 2;

/** Leads to where a kind of items comes from; some ways only lead to a recharge. */
export class PropGetWayRow extends ItemGetWayRow {
  protected override updateUI(row: Row<'tb_tujing'> | null): void {
    super.updateUI(row);
    this.view.btn_go.visible = row?.type === GO;
    this.view.btn_buy.visible = row?.type === BUY;
  }

  /** The player is led to the studio, where he has to begin himself. */
  protected override onGo(): void {
    if (this.entry.way === Way.WAY_RECORD) app.guideMgr.gotoPage?.(GuidePlace.STUDIO);
    else super.onGo();
  }
}
