/*
 * Turns an artist's course into one row for each chapter, built once in `onOpen` from the artist
 * that `setData` must have set before.
 */
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import type { StarData } from '../StarData';
import { lessonsOf } from './course';
import { type Chapter, LearnDetailRow } from './LearnDetailRow';

const STEP = 80;

/** What the chapters of an artist's course unlock. */
export class StarLearnDetailPage extends PageBase {
  override readonly viewName = 'YiRen_KCSXUI';
  private star!: StarData;

  setData(star: StarData): void {
    this.star = star;
  }

  protected override onOpen(): void {
    const { list } = this.view;
    const { starTemp: artist, starLearnId } = this.star;
    let lessons = 0;
    list.itemRender = LearnDetailRow;
    list.array = artist!.learn.map((chapter, i): Chapter => {
      const own = lessonsOf(chapter);
      // Counts the lessons up to the end of this chapter. With two chapters of 5 lessons and 7
      // learned, the first is active (5 <= 7) and the second is not (10 > 7).
      lessons += own.length;
      return { artist: artist!, lesson: own.at(-1)!, isActive: lessons <= starLearnId, number: i + 1 };
    });
    this.scope.add(slideInCells(list, 0, STEP));
  }
}
