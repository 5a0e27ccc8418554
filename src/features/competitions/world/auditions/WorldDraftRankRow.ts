/*
 * Draws one company of a ranking, using the place that the panel has added to its data. The place
 * picks both the medal and the rewards, while the guid decides whether the row is marked as the
 * player's own.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import { isMe } from '../../../../objects/player/isMe';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { showMedal } from '../../../../ui/display/showMedal';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';

/** A company in the ranking of the auditions. */
export interface WorldDraftPlace {
  readonly guid: string;
  readonly name: string;
  /** Its score. */
  readonly rank: number;
  readonly body?: number;
  readonly sex?: number;
}

const CELLS = 3;

export class WorldDraftRankRow extends ItemViewBase {
  override readonly viewName = 'component.JingJiChangT_PHBUI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
  }

  override set dataSource(row: (WorldDraftPlace & { readonly place: number }) | null) {
    if (!row) return;
    const { view } = this;
    const { guid, name, rank, place } = row;
    const isMine = isMe(guid);
    view.image_mine.visible = isMine;
    // The row may have shown the player before, so the animation has to be stopped for another
    // company.
    if (isMine) view.ani1.play(0, true);
    else view.ani1.stop();
    showMedal(place, view.image_rank, view.image_bg, view.label_rank);
    view.label_name.text = TextHelper.getPlayerName(name, true);
    view.label_force.text = TextHelper.sampleNum(rank);
    // Both ends belong to a band: [2, 3] covers places 2 and 3. A place outside the bands gets an
    // empty grid.
    const band = TemplateStore.data.tb_hx_rank?.find(
      ({ rank: [first, last] }) => place >= first && place <= last,
    );
    this.updateGridView(band?.award ?? []);
  }
}
