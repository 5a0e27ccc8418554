/*
 * Shows one score target with its reward and lets the player claim it. The list sets `dataSource`,
 * which keeps the row and draws everything from it and from the player's fields; a tap later reads
 * the kept row again.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Row } from '../../../templates/rows';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

const CELLS = 3;

export class WorldDraftTargetAwardRow extends ItemViewBase {
  override readonly viewName = 'component.DingLiuZhiZhanT_JFJLUI';
  private row: Row<'tb_targetaward'> | undefined;

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
    this.scope.tap(this.view.btn_get, this.claim);
  }

  override set dataSource(row: Row<'tb_targetaward'> | null) {
    // Null leaves the row as it was drawn last.
    if (!row) return;
    // Must come before `isReached` is read below, as that getter compares with the kept row and
    // would otherwise judge the previous target.
    this.row = row;
    const { view, isReached } = this;
    const { id, target, icon, word, award } = row;
    // Bits count from 0 and ids from 1, so target 1 is found in bit 0.
    const isTaken = app.player.GetWorldDraftAwardBit(id - 1);
    // Shortened for the texts only. Whether the target is reached is decided on the full numbers.
    const [best, wanted] = [app.player.GetWorldDraftMaxRank(), target].map(TextHelper.sampleNum);
    view.image_icon.skin = `${AssetPath.ui}dingliuzhizhan/${icon}.png`;
    view.txt_title.text = StringUtil.substitute(word, wanted);
    view.txt_pro.text = `${best}/${wanted}`;
    view.txt_pro.color = isReached ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    view.btn_get.visible = !isTaken;
    view.btn_get.disabled = !isReached;
    view.image_got.visible = isTaken;
    this.updateGridView(award);
  }

  private get isReached(): boolean {
    return !!this.row && app.player.GetWorldDraftMaxRank() >= this.row.target;
  }

  private claim(): void {
    if (this.isReached) app.network.call_world_draft_award(this.row!.id);
    else app.showTip('条件未满足');
  }
}
