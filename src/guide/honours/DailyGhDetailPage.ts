/*
 * Shows one honour at a time, with its pictures, description and progress. Given a list of ids,
 * the page works it off by close taps: each takes the next id, and the page closes when none is
 * left. The arrows leave that list alone and move by id within the type of the honour on show.
 * Every change of honour ends in showHonour, which draws from `honour` and `waiting`, so setData
 * has to come before onOpen.
 */
import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/** An honour, or several that the player has just got, one after the other. */
export class DailyGhDetailPage extends PageBase {
  override readonly viewName = 'RenWu_CKUI';
  protected override _asset = ['renwu', 'renwu_hz', 'chenghao'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );

  /**
   * Ids still to come. The one on show has already been taken out, so an empty list means that the
   * next tap closes the page.
   */
  private waiting: number[] = [];
  private honour: Row<'tb_guanghui'> | null = null;

  /** A row of `tb_guanghui`, or the ids of several. */
  setData(honour: Row<'tb_guanghui'> | readonly number[] | null): void {
    // Copied, since onCloseTap shifts ids off this array and the caller's must stay whole.
    if (Array.isArray(honour)) this.waiting = [...honour];
    else this.honour = honour as Row<'tb_guanghui'> | null;
  }

  protected override onOpen(): void {
    const { btn_left, btn_right } = this.view;
    this.scope.tap(btn_left, this.step, [-1]);
    this.scope.tap(btn_right, this.step, [1]);
    this.scope.watch(app.player, 'ShowTimeBit', this.showText);
    // With [1, 2] this shows honour 1 and leaves [2].
    if (this.waiting.length > 0) this.onCloseTap();
    else this.showHonour();
  }

  /** It steps on as long as there is more. */
  protected override onCloseTap(): void {
    const next = this.waiting.shift();
    if (next === undefined) {
      this.close();
      return;
    }
    this.honour = TemplateStore.getGuanghuiTempById(next);
    this.showHonour();
  }

  private step(by: number): void {
    // Without a neighbour the honour on show stays.
    this.honour = this.neighbour(by) ?? this.honour;
    this.showHonour();
  }

  private neighbour(by: number): Row<'tb_guanghui'> | null {
    const { honour } = this;
    // Relies on ids without gaps within a type: from id 5 a step of 1 asks for id 6, and a missing
    // row or one of another type counts as the end.
    const row = honour && TemplateStore.getGuanghuiTempById(honour.id + by);
    return row && row.type === honour.type ? row : null;
  }

  private showHonour(): void {
    const { lab_name, image_icon, image_quality, btn_left, btn_right, txt_close } = this.view;
    txt_close.text = this.waiting.length > 0 ? '点击空白处继续' : '点击空白处关闭';
    btn_left.visible = this.neighbour(-1) !== null;
    btn_right.visible = this.neighbour(1) !== null;
    const { honour } = this;
    if (!honour) return;
    lab_name.text = honour.name;
    image_icon.skin = `${AssetPath.ui}renwu_hz/${honour.picture}.png`;
    image_quality.skin = `${AssetPath.ui}renwu_hz/${honour.base}.png`;
    this.showText();
  }

  private showText(): void {
    const { honour } = this;
    if (!honour) return;
    const player = app.player;
    const text = StringUtil.substitute(honour.describe, honour.target);
    const progress = `(${player.GetShowTimeVal(honour.type)}/${honour.target})`;
    // Bits count from 0 and ids from 1. Until the bit is set, progress such as "(3/10)" follows
    // the text.
    this.view.txt_desc.text = player.GetShowTimeBit(honour.id - 1) ? text : text + progress;
  }
}
