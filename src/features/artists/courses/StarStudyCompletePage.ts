/*
 * Announces what a finished chapter has unlocked. `setData` must supply the lesson and the artist
 * before the page opens; `onOpen` then chooses by `learn_open` between a sentence with a
 * percentage and attribute icons, which `showAttributes` arranges.
 */
import type { Row } from '../../../templates/rows';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { bookOf, ChapterEffect, type Lesson, lessonName, unlockedAttributes } from './course';

const { NONE, SHOWS, LINE_UP } = ChapterEffect;
const BOXES = [0, 1];
/** Where the first attribute and the words behind stand, by how many there are. */
const places = { single: { attribute: 100, words: 280 }, pair: { attribute: 0, words: 382 } };

/** An artist has learned a whole chapter. */
export class StarStudyCompletePage extends PageBase {
  override readonly viewName = 'YiRen_XXWCUI';
  private lesson!: Lesson;
  private artist!: Row<'tb_artist'>;

  setData(lesson: Lesson, artist: Row<'tb_artist'>): void {
    this.lesson = lesson;
    this.artist = artist;
  }

  protected override onOpen(): void {
    const { view, lesson, artist } = this;
    const { learn_open, learn_effect } = lesson;
    view.ani1.play(0, false);
    // The animation has started by now, but without an effect there is nothing to fill in.
    if (learn_open === NONE) return;
    const isText = learn_open === SHOWS || learn_open === LINE_UP;
    view.image_book.skin = bookOf(lesson);
    view.txt_title.text = lessonName(lesson, artist);
    view.box_desc.visible = isText;
    view.box_attr.visible = !isText;
    if (isText) {
      // `isText` admits only two kinds, so whatever is not `SHOWS` here is `LINE_UP`.
      const gain = learn_open === SHOWS ? '商业演出与全民选秀能力' : '录制上阵属性值';
      view.txt_desc.text = `${gain}+${learn_effect}%`;
    } else this.showAttributes(unlockedAttributes(lesson, artist));
  }

  private showAttributes(types: readonly number[]): void {
    const { view, lesson } = this;
    // A single attribute stands at 100 with the words at 280; a second one moves the first to 0
    // and the words to 382.
    const place = types.length > 1 ? places.pair : places.single;
    for (const i of BOXES) {
      view[`box_attr${i}`].visible = i < types.length;
      if (i >= types.length) continue;
      view[`image_attr${i}`].skin = getSkinByAttrType(types[i]);
      // Each attribute shows the full `learn_effect`; a pair does not share it.
      view[`txt_attr${i}`].text = `+${lesson.learn_effect}`;
    }
    view.box_attr0.x = place.attribute;
    view.txt_unlock.x = place.words;
  }
}
