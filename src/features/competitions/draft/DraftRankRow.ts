/*
 * Draws one line of the draft ranking: medal, name, strength and the daily award of that place.
 * The player's own line is marked and plays a looping animation.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { isMe } from '../../../objects/player/isMe';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showMedal } from '../../../ui/display/showMedal';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

/** A place in the draft, and who holds it. */
export interface DraftStanding {
  readonly guid: string;
  readonly rank: number;
  readonly name: string;
  readonly force: number;
  /**
   * Without a body, or with 0, the ranking panel shows a plain boy or girl figure by sex.
   */
  readonly body?: number;
  /** 1 for a man. */
  readonly sex: number;
}

const CELLS = 3;

export class DraftRankRow extends ItemViewBase {
  override readonly viewName = 'component.JingJiChangT_PHBUI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
  }

  override set dataSource(place: DraftStanding | null) {
    // An empty value leaves the row as it was.
    if (!place) return;
    const { view } = this;
    const { guid, rank, name, force } = place;
    const isMine = isMe(guid);
    view.image_mine.visible = isMine;
    // A row may be given another place later, so the animation has to be stopped as well as
    // started.
    if (isMine) view.ani1.play(0, true);
    else view.ani1.stop();
    showMedal(rank, view.image_rank, view.image_bg, view.label_rank);
    view.label_name.text = TextHelper.getPlayerName(name);
    view.label_force.text = TextHelper.sampleNum(force);
    this.updateGridView(TemplateStore.getAllstar_draft_rankTempById(rank)?.daily_award ?? []);
  }
}
