/*
 * Fills a list with the rows from achievementLevels and lets its first ten cells slide in from the
 * left, one after the other.
 */
import { timer, tween } from '../../engine';
import { PageBase } from '../../ui/page/PageBase';
import { AchievementRewardRow } from './AchievementRewardRow';
import { achievementLevels } from './achievements';

const SLIDING = 10;
const OUTSIDE = -720;

/** What all levels of the achievements bring. */
export class DailyCjRewardPrePage extends PageBase {
  override readonly viewName = 'RenWu_CJJLYLUI';

  setData(_level?: number): void {}

  protected override onOpen(): void {
    const { list } = this.view;
    list.itemRender = AchievementRewardRow;
    list.array = achievementLevels();
    list.cells.slice(0, SLIDING).forEach((cell, i) => {
      cell.visible = false;
      cell.x = OUTSIDE;
      const show = () => {
        cell.visible = true;
        tween.to(cell, { x: 0 }, 300, 'sineOut');
      };
      // Starts lie 80 ms apart: the first cell at 0, the tenth at 720. With slides of 300 ms, up
      // to four cells move at once.
      timer.once(80 * i, this, show, [], false);
    });
  }
}
