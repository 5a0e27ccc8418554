/*
 * Draws one chapter as a line of text: what its last lesson unlocks, marked as active or with the
 * lesson that must be learned first.
 */
import type { Row } from '../../../templates/rows';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { effectText, type Lesson, lessonName } from './course';

export interface Chapter {
  artist: Row<'tb_artist'>;
  /** Its last lesson, which unlocks the effect. */
  lesson: Lesson;
  isActive: boolean;
  number: number;
}

/** What a chapter unlocks. */
export class LearnDetailRow extends ItemViewBase {
  override readonly viewName = 'component.YiRenT_KCSXUI';

  override set dataSource({ artist, lesson, isActive, number }: Chapter) {
    const { txt_id, txt_desc_0, txt_desc_1, box_lock } = this.view;
    const effect = effectText(lesson, artist);
    txt_id.text = number;
    // Both texts are filled each time and only their visibility differs, so a cell given another
    // chapter keeps nothing old.
    txt_desc_0.visible = isActive;
    txt_desc_0.text = `${effect}(已激活)`;
    box_lock.visible = !isActive;
    txt_desc_1.text = `${effect}(学习${lessonName(lesson, artist)}后激活)`;
  }
}
