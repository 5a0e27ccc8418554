/*
 * Gathers five artists and sends them to fight for a venue that the request leaves open. A single
 * button serves both steps: while a place is empty a tap fills the line-up, and once it is full a
 * tap sends it. VenueLineupSlot reports changes to showLineup(), which renews the force and the
 * label. The OPRATE_BUSINESS result frees the guard that the request has set.
 */
import { app } from '../../../../core/app';
import { PageBase } from '../../../../ui/page/PageBase';
import { abilityText } from '../../lineup/sides';
import { canPerform } from './canPerform';
import { VenueLineupSlot } from './VenueLineupSlot';

const ANY_VENUE = 2;

/** Five artists for whom the server finds a venue. */
export class ShangyeyanchuQuickPage extends PageBase {
  override readonly viewName = 'ShangYeYanChu_KSYCUI';
  private lineup!: VenueLineupSlot;
  /** A second tap would use up another show. */
  private readonly fighting = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    this.lineup = new VenueLineupSlot(scope, view, () => this.showLineup());
    scope.tap(view.btn_sure, this.onSure);
    scope.result('OPRATE_BUSINESS', () => this.fighting.answered());
    this.showLineup();
  }

  private showLineup(): void {
    const { view, lineup } = this;
    view.txt_force.text = abilityText(lineup.force);
    view.btn_sure.label = lineup.isFull ? '寻找场馆' : '一键上阵';
  }

  private onSure(): void {
    const { lineup, fighting } = this;
    if (!lineup.isFull) {
      // fill() returns nothing, so fullness is checked once more: with three ids the tip appears,
      // with five the next tap sends.
      lineup.fill();
      if (!lineup.isFull) app.showTip('快速演出需阵容上满后才可使用！');
    } else if (!fighting.isWaiting && canPerform()) {
      const artists = JSON.stringify(lineup.artists);
      fighting.ask(true, () => app.network.call_business_fight(ANY_VENUE, '', '', artists, '[]'));
    }
  }
}
