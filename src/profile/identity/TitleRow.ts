/*
 * Shows one title in a list row and lets the player wear it or take it off. The list hands over an
 * entry through dataSource, which stores it and redraws the row from it. The buttons are bound
 * once and read the stored entry when tapped, so they act on the title shown at that moment. The
 * time left is worked out afresh on each reading.
 */
import { app } from '../../core/app';
import { pairsOf } from '../../core/pairs';
import { Sync } from '../../net/Sync';
import type { Row } from '../../templates/rows';
import { getSkinByAttrType } from '../../ui/display/pictures';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { AssetPath } from '../../ui/registry/AssetPath';

export interface TitleEntry {
  temp: Row<'tb_role_chenghao'>;
  is_get: boolean;
  is_equip: boolean;
  /** Server seconds at which it ends, if its kind does. */
  time: number;
}

/**
 * The view has three boxes for bonuses; further pairs of a title are not shown.
 */
const BONUSES = [0, 1, 2];
const ENDS = 1;
const WEAR = 0;
const TAKE_OFF = 1;

/** A title with what it adds, to be worn, taken off or earned. */
export class TitleRow extends ItemViewBase {
  override readonly viewName = 'component.GeRenXinXiT_GHCHUI';
  /**
   * Empty until dataSource is first set; the drawing and both buttons rely on it.
   */
  private entry!: TitleEntry;
  /** Another title comes under the finger with each change. */
  private readonly changing = this.scope.redrawing(0);

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_up, this.wear);
    this.scope.tap(this.view.btn_down, this.takeOff);
  }

  override set dataSource(entry: TitleEntry) {
    this.entry = entry;
    this.updataInfo();
  }

  /** Seconds until the title ends; none for one that stays. */
  private get rest(): number | undefined {
    const { time, temp } = this.entry;
    // Negative once the title has ended: half a second past the end gives -1.
    return temp.time_type === ENDS ? Math.floor(time - app.now) : undefined;
  }

  private updataInfo(): void {
    const { view } = this;
    const { temp, is_get, is_equip } = this.entry;
    const bonuses = pairsOf(temp.add_attr);
    const { rest = 0 } = this;
    view.img_ch.skin = `${AssetPath.ui}chenghao/${temp.picture}.png`;
    for (const i of BONUSES) {
      // Boxes beyond the bonuses are hidden, as the row may have shown a title with more of them.
      view[`box_${i}`].visible = i < bonuses.length;
      if (i >= bonuses.length) continue;
      const [type, value] = bonuses[i];
      view[`img_${i}`].skin = getSkinByAttrType(type);
      view[`lab_${i}`].text = `+${value}`;
    }
    view.btn_up.visible = is_get && !is_equip;
    view.btn_down.visible = is_get && is_equip;
    view.box_hq.visible = !is_get;
    view.txt_tj.text = temp.word;
    // Titles that stay and those that have ended both leave the text empty.
    view.txt_time.text = rest > 0 ? `${Sync.getTimeShortStr8(rest)}后失效` : '';
  }

  private wear(): void {
    const { rest = 0 } = this;
    // The default of 0 lets a title without an end pass. The time is tested at the tap, since the
    // row may have been drawn before the title ended.
    if (rest < 0) app.showTip('称号已失效！');
    else this.change(WEAR);
  }

  private takeOff(): void {
    this.change(TAKE_OFF);
  }

  private change(what: number): void {
    // The id is read when the callback runs, not when it is handed over.
    this.changing.ask(true, () => app.network.call_titles_opt(what, this.entry.temp.id));
  }
}
