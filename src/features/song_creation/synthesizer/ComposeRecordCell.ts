/*
 * Shows one stored record and counts down to the end of its storage. Assigning dataSource fills
 * the fixed parts and starts a tick each second; the tick redraws the remaining time, and when
 * none is left it stops itself and asks the list page for new rows. A tap hands the record and its
 * place to the main page, then closes the list.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { DAY } from '../../../core/time';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin, getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { showRecordStars } from '../../../ui/display/stars';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import type { StoredComposeRecord } from '../../recording/rules/storedRecords';

const LEFT = 1;
const AFTER_NAME = 12;

export interface StoredRow {
  readonly record: StoredComposeRecord;
  /** Where it is stored. */
  readonly place: number;
}

/** A record that waits to be mixed. */
export class ComposeRecordCell extends ItemViewBase {
  override readonly viewName = 'component.HeChengQiT_WDCPUI';
  private cover!: RecordIcon;
  private row: StoredRow | undefined;

  protected override onCreate(): void {
    this.cover = new RecordIcon(this.view.view_cp);
    this.scope.add(() => this.cover.clear());
    this.scope.tap(this.view.btn_select, this.choose);
  }

  override set dataSource(row: StoredRow) {
    const { view, cover } = this;
    const { id, name, state, gold_state, total_sale, music_star } = row.record;
    this.row = row;
    cover.setData(id, 0, gold_state === 1);
    view.txt_name.text = name;
    // Without a template or a first label the skin for 0 is taken.
    view.image_type.skin = getMusicLabelSkin(TemplateStore.getChangpianTempById(id)?.label[0] ?? 0);
    view.image_quality.skin = getRecordQualitySkinByType(state);
    view.txt_sale.text = TextHelper.sampleNum(total_sale);
    showRecordStars(view.view_star, music_star, LEFT);
    // The stars follow the end of the name. A long text can be wider than its label, so the
    // smaller width counts: text 150 in a label of 200 puts them 162 right of the name's x.
    view.view_star.x = view.txt_name.x + Math.min(view.txt_name.textWidth, view.txt_name.width) + AFTER_NAME;
    this.scope.everySecond(this.count);
  }

  private count(): void {
    const { view, row } = this;
    const rest = (row?.record.time ?? 0) - app.now;
    if (rest <= 0) {
      timer.clear(this, this.count);
      app.uiRoot.general.getPage(PageId.COMPOSE_RECORD_LIST_PAGE)?.updateList();
      return;
    }
    view.txt_time.text = `存储时间：${Sync.getTimeShortStr2(Math.ceil(rest))}`;
    // A full bar is one DAY, so half a day left gives 0.5.
    view.pro_time.value = rest / DAY;
  }

  private choose(): void {
    const { general } = app.uiRoot;
    if (this.row) general.getPage(PageId.COMPOSE_MAIN_PAGE)?.selectCpCb(this.row.record, this.row.place);
    general.close(PageId.COMPOSE_RECORD_LIST_PAGE);
  }
}
