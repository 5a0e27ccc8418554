/*
 * Draws what offered gigs and filled places have in common: poster, quality, score, rewards and a
 * single button. A subclass calls `clear` first, then `showTask` and, if something can be done,
 * `showButton`; a tap on the button ends in its own `act`.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import type { Row } from '../../../templates/rows';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { groupOf } from './gigs';

const REWARDS = 2;

/** A place of the day, as "上午行程1". */
export function placeName(slot: number): string {
  const group = groupOf(slot);
  // Counts from 1 within the group: if `pos` is [2, 3], slot 3 gets the number 2. A slot without a
  // group gets an empty text.
  return group ? `${group.name}${group.pos.indexOf(slot) + 1}` : '';
}

/** A gig on its poster, with a button for what can be done about it. */
export abstract class GigCell extends ItemViewBase {
  override readonly viewName = 'component.TongGaoT_2UI';

  protected override onCreate(): void {
    this.initGridView('view{0}', 0, REWARDS);
    this.scope.tap(this.view.btn_0, this.act);
  }

  protected abstract act(): void;

  protected clear(): void {
    const { view } = this;
    const { btn_0, box_tip, box_limit, box_limit2, box_force, image_quality, image_ywc } = view;
    // A list hands new data to cells already in use, so parts shown for an earlier gig would
    // otherwise stay.
    for (const part of [btn_0, box_tip, box_limit, box_limit2, box_force, image_quality, image_ywc])
      part.visible = false;
    view.label_type0.text = view.label_type1.text = view.label_time.text = '';
    this.updateGridView([]);
  }

  protected showTask(task: Row<'tb_Announcement_task'>, score: number, reward: readonly number[]): void {
    const { view } = this;
    view.image_bg.skin = `${AssetPath.ui}tonggao/${task.posters}.jpg`;
    view.image_quality.visible = view.box_force.visible = true;
    view.image_quality.skin = getArtistRateImg(task.quality);
    view.label_type1.text = task.name;
    view.label_force.text = TextHelper.sampleNum(score);
    // Item and amount alternate, so two reward cells take the first four numbers.
    this.updateGridView(reward.slice(0, 2 * REWARDS));
  }

  protected showButton(label: string): void {
    const { btn_0 } = this.view;
    btn_0.visible = true;
    btn_0.label = label;
  }
}
