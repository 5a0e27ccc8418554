/*
 * Presents new records as a centred row of one to three covers with names, under fireworks.
 * `setData` has to run before opening, which shows the places that have a record and hides the
 * rest. A tap on a cover opens the detail page of its record.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { FireworksEffect } from '../../../../ui/effects/FireworksEffect';
import { RecordIcon } from '../../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';

const PLACES = [0, 1, 2] as const;
/** How far each missing record moves the others to the middle. */
const ASIDE = 116;
const NAME_WIDTH = 14;

/** Celebrates up to three new records. */
export class TujianGetRecordPage extends PageBase {
  override readonly viewName = 'TuJian_HDQMUI';
  protected override _asset = [`${AssetPath.atlas_ui}tujian.atlas`];
  private records: readonly number[] = [];
  private covers: readonly RecordIcon[] = [];
  private readonly fireworks = new FireworksEffect();

  setData(records: readonly number[]): void {
    // Further records are dropped without notice. The slice is also a copy, so later changes to
    // the caller's array do not reach the page.
    this.records = records.slice(0, PLACES.length);
  }

  protected override init(): void {
    const { view } = this;
    view.addChild(this.fireworks);
    this.covers = PLACES.map((i) => new RecordIcon(view[`view_record${i}`]));
  }

  protected override onOpen(): void {
    const { view, scope, records, covers } = this;
    this.fireworks.Play();
    view.ani1.play(0, false);
    view.box_zj_reward.visible = false;
    view.box_record.visible = true;
    // Three records leave the row at 0, two move it by 116 and one by 232.
    view.box_record.x = ASIDE * (PLACES.length - records.length);
    view.label_record_tip.visible = false;
    for (const i of PLACES) {
      // The index may lie beyond the end of the list, so the type admits undefined. Comparing with
      // undefined below keeps the test about presence, not about the value of the id.
      const record: number | undefined = records[i];
      const card = view[`view_record${i}`];
      const name = view[`label_name${i}`];
      card.visible = record !== undefined;
      name.visible = card.visible;
      if (record === undefined) continue;
      covers[i].setData(record);
      name.text = TextHelper.getLimitStr(TemplateStore.getChangpianTempById(record)?.name, NAME_WIDTH);
      // The id is bound to its card here, so the handler need not know which place was tapped.
      scope.tap(card, this.showDetail, [record]);
    }
  }

  protected override onClose(): void {
    this.fireworks.clear();
    // Clears the three covers alike, including those that stayed empty this time.
    for (const cover of this.covers) cover.clear();
  }

  private showDetail(record: number): void {
    app.open(PageId.TUJIAN_RECORD_XQ_PAGE, record);
  }
}
