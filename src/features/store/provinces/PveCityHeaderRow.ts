import { app } from '../../../core/app';
import { FoldingHead } from './FoldingHead';

/** A city of the province where the company is. */
export interface CityEntry {
  readonly city_id: number;
  readonly name: string;
  readonly is_show: boolean;
  readonly is_cur_city: boolean;
  readonly is_complete: boolean;
}

/** The head of a city in the list of goals. */
export class PveCityHeaderRow extends FoldingHead {
  override readonly viewName = 'component.MenDianJingYingT_JLYL1UI';
  private city: CityEntry | undefined;

  setData(index: number, city: CityEntry): void {
    this.city = city;
    this.show(index, city.name, city.is_show);
  }

  protected override get isLocked(): boolean {
    return !this.city?.is_complete && !this.city?.is_cur_city;
  }

  protected override tellLock(): void {
    app.showTip('通关上一城市后解锁！');
  }
}
