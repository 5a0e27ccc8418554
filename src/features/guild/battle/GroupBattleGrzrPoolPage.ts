/*
 * Supplies the artists for the common pool page and checks the choice. The opener calls setData
 * first; without it index stays -1 and the page closes on opening. After a valid choice confirm
 * sets isSaveClose and closes, and the opener reads index and curSelect from the page.
 */
import { app } from '../../../core/app';
import type { StarData } from '../../artists/StarData';
import { BattlePoolPage } from './BattlePoolPage';
import { GroupBattlePickRow } from './GroupBattlePickRow';

/** Lets the player choose an artist for a place of his line-up. Whoever has opened it reads the choice afterwards. */
export class GroupBattleGrzrPoolPage extends BattlePoolPage<StarData> {
  override readonly viewName = 'JiTuanZhan_CZYRUI';
  protected readonly row = GroupBattlePickRow;
  /** The place, from 0 on. */
  index = -1;
  /**
   * Tells a confirmed choice from a page that was merely closed, since curSelect may be set in
   * both cases.
   */
  isSaveClose = false;
  private lineup: readonly number[] = [];

  get curSelect(): StarData | null {
    return this.chosen ?? null;
  }

  setData(place: number, lineup: readonly number[]): void {
    this.index = place;
    this.lineup = lineup;
  }

  protected get hasPlace(): boolean {
    return this.index >= 0;
  }

  protected pool(isAll: boolean): readonly StarData[] {
    const pool = app.starMgr.getGroupBattleStarPool();
    // The mark is written on the artists themselves, so it is renewed for the whole pool on each
    // call.
    for (const star of pool) star.isSZ = this.lineup.includes(star.starId);
    return pool.filter(({ isSZ }) => !isSZ || isAll);
  }

  protected confirm(): void {
    const { chosen, lineup, index } = this;
    if (!chosen) app.showTip('请选择一名艺人！~');
    else if (lineup[index] === chosen.starId) app.showTip('该艺人已在此位置上阵！~');
    else {
      // An artist from another place gets this far as well; the opener then frees his old place.
      this.isSaveClose = true;
      this.close();
    }
  }
}
