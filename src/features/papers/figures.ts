/*
 * Writes the figures that both papers share into the labels of a view. The report may lack any
 * key, so showFigures and showRise read their plain numbers through numberIn, where a gap counts
 * as 0. The two pages call showFigures and fill in their own ranks themselves.
 */
import { TextHelper } from '../../core/text/TextHelper';
import type { Image, Label } from '../../engine';

type Labels =
  | 'txt_chaopiao'
  | 'txt_yinyuebi'
  | 'txt_xy0'
  | 'txt_xy1'
  | 'txt_xy_add'
  | 'txt_nl0'
  | 'txt_nl1'
  | 'txt_nl_add'
  | 'txt_record';
type Arrows = 'image_xy_up' | 'image_nl_up';

/** What both papers tell of the company. */
export type FiguresView = Record<Labels, Label> & Record<Arrows, Image>;

/** What the server has written; anything may be missing. */
export type Report = Readonly<Record<string, any>>;

/**
 * A missing key gives NaN, and || turns that into 0.
 */
export const numberIn = (report: Report, key: string): number => Number(report[key]) || 0;
const short = (report: Report, key: string) => TextHelper.sampleNum(numberIn(report, key));

export function showFigures(view: FiguresView, report: Report): void {
  view.txt_chaopiao.text = short(report, 'chaopiao');
  view.txt_yinyuebi.text = short(report, 'yinyuebi');
  view.txt_xy0.text = `${short(report, 'xiaoyi_min')}/小时`;
  view.txt_xy1.text = `${short(report, 'xiaoyi_max')}/小时`;
  view.txt_nl0.text = short(report, 'force_min');
  view.txt_nl1.text = short(report, 'force_max');
  showRise(view.txt_xy_add, view.image_xy_up, report, 'xiaoyi');
  showRise(view.txt_nl_add, view.image_nl_up, report, 'force');
  // Without the empty object a report that has no record would throw here.
  const { name, sale } = report.record ?? {};
  view.txt_record.text = name && sale ? `${name}(${TextHelper.sampleNum(sale)})` : '未录制唱片';
}

function showRise(label: Label, arrow: Image, report: Report, key: string): void {
  // From 500 to 800 gives 300 and is shown; from 700 to 600 gives -100, so label and arrow stay
  // hidden.
  const rise = numberIn(report, `${key}_max`) - numberIn(report, `${key}_min`);
  label.visible = arrow.visible = rise > 0;
  label.text = TextHelper.sampleNum(rise);
}
