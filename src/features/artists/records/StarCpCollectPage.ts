/*
 * Lists the records tied to one artist and the share of them that is active. setData has to run
 * before the page opens, since onOpen builds the list from the star. After that, changes of the
 * artists redraw rows and progress, while changes of the records also announce the newly acquired
 * ones.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { EngineEvent } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import type { StarData } from '../StarData';
import { type ExclusiveRecord, ExclusiveRecordRow, isActive, isOwned } from './ExclusiveRecordRow';

const OPEN = '#bea8ff';
const STEP = 80;

/** The records that make an artist stronger. */
export class StarCpCollectPage extends PageBase {
  override readonly viewName = 'YiRen_ZSCPUI';
  private star!: StarData;
  private records: readonly ExclusiveRecord[] = [];
  /** Those that the company had when the page last looked. */
  private owned = new Set<ExclusiveRecord>();

  setData(star: StarData): void {
    this.star = star;
  }

  protected override onOpen(): void {
    const { view, scope, star } = this;
    // Inactive records come first, owned ones leading among them, then the higher id. The order is
    // set once per opening, so a record activated meanwhile keeps its row.
    this.records = star
      .starTemp!.only_collect.map((cpId, idx) => ({ star, cpId, idx }))
      .sort(
        highestFirst(
          (record) => Number(!isActive(record)),
          (record) => Number(isOwned(record)),
          ({ cpId }) => cpId,
        ),
      );
    this.owned = new Set(this.records.filter(isOwned));
    view.list.itemRender = ExclusiveRecordRow;
    view.list.array = this.records;
    view.box_empty.visible = this.records.length === 0;
    scope.add(slideInCells(view.list, 0, STEP));
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.showProgress);
    scope.listen(app.musicRecordMgr, EngineEvent.CHANGE, this.onRecords);
    this.showProgress();
  }

  private showProgress(): void {
    const { pro_jd, txt_jd, txt_desc, list } = this.view;
    const { length } = this.records;
    const active = this.records.filter(isActive).length;
    const ratio = length ? active / length : 0;
    pro_jd.value = ratio;
    // Rounds down to one decimal: 1 of 3 gives 333 / 10, shown as 33.3%.
    txt_jd.text = `${Math.floor(1000 * ratio) / 10}%`;
    txt_desc.color = active === length ? UIColor.COLOR_GREEN : OPEN;
    list.refresh();
  }

  /** A record that the player waited for has come. */
  private onRecords(): void {
    const come = this.records.filter((record) => isOwned(record) && !this.owned.has(record));
    // Noted at once, so that a later change of the same record does not announce it again. The set
    // compares objects, which holds because the records are built once per opening.
    for (const record of come) this.owned.add(record);
    this.showProgress();
    if (come.length === 0) return;
    const ids = come.map(({ cpId }) => cpId);
    app.open(PageId.TUJIAN_GET_RECORD_PAGE, ids);
  }
}
