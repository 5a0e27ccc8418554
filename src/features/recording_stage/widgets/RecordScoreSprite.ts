/*
 * Writes one record, its score and its sale into a view that the caller owns. The type decides at
 * construction which of the two boxes shows, and in setData whether the record's tips are written
 * or the sale starts again from 0. The score controls stay hidden until the first setScore.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** The record that is sold, with what people think of it and how often it went. */
export class RecordScoreSprite {
  static readonly TYPE_1 = 1;
  static readonly TYPE_2 = 2;

  private lastScore: number | undefined;

  constructor(
    private readonly view: ViewOf<'kit.SaleInfoUI'>,
    private readonly type: number,
  ) {
    const { box_1, box_2, label_sale, view_up, view_down, box_pf } = view;
    box_1.visible = type === RecordScoreSprite.TYPE_1;
    box_2.visible = type === RecordScoreSprite.TYPE_2;
    label_sale.text = '';
    for (const control of [view_up, view_down, box_pf]) control.visible = false;
  }

  setData(record: number, name: string): void {
    const { view } = this;
    const row = TemplateStore.getChangpianTempById(record);
    view.label_name.text = name;
    view.image_cp.skin = row ? `${AssetPath.icon}${row.icon}.jpg` : '';
    view.image_style.skin = row ? getMusicLabelSkin(row.label[0]) : '';
    // The other type gets a sale of 0 here, so setSale must follow setData or its number is lost.
    if (this.type === RecordScoreSprite.TYPE_1) view.label_desc.text = row?.tips ?? '';
    else this.setSale(0);
  }

  /** An arrow tells whether people think better or worse of it than before. */
  setScore(score: number): void {
    // The first score is compared with itself, so neither arrow shows. After 70, a 75 shows
    // view_up, and another 75 hides both.
    const { view, lastScore = score } = this;
    view.box_pf.visible = true;
    view.view_up.visible = score > lastScore;
    view.view_down.visible = score < lastScore;
    view.label_pf1.text = `${score}`;
    view.pf.play(0, false);
    this.lastScore = score;
  }

  setSale(sale: number): void {
    this.view.label_sale.text = TextHelper.sampleNum(sale);
  }
}
