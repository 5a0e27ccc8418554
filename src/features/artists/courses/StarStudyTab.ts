/*
 * Shows how far an artist is in his course: the next lesson with its book, effect and price, the
 * points gained and the markers around it. `starLearnId` is the number of lessons learned and
 * therefore also the index of the next one. `updataInfo` draws from the star and compares him with
 * `seen`, the state of the last drawing, to decide whether to celebrate, pop the book or slide the
 * markers. It replaces `seen` only at the end, and `leaveStar` empties it so that the next artist
 * causes none of this.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { timer, tween } from '../../../engine';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { getJiequName } from '../../../ui/display/texts';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { PageId } from '../../../ui/registry/PageId';
import { StarPanel } from '../info/StarPanel';
import { ChapterMarkers } from './ChapterMarkers';
import {
  attributeOf,
  bookOf,
  ChapterEffect,
  courseOf,
  effectText,
  type Lesson,
  learnedPoints,
  lessonName,
  lessonsOf,
} from './course';

const SLOTS = [0, 1, 2, 3];
const COSTS = [0, 1];
const AROUND = [-2, -1, 0, 1, 2];
/** The words about the chapter end here. */
const DESC_END = 332;
/** Where the four rows rest, from the attributes down to the cost. */
const rows = [28, 117, 131, 1];

/** What the player saw of the artist before: nothing when he has just come to him. */
const unseen = { learned: 0, position: 0, chapter: 0 };

/** What an artist learns, one lesson after the other. */
export class StarStudyTab extends StarPanel {
  protected readonly box = this.view.box_study;
  protected readonly frame = this.view.box_study_kuang;
  private readonly markers = new ChapterMarkers([
    this.view.view_charpt_0,
    this.view.view_charpt_1,
    this.view.view_charpt_2,
    this.view.view_charpt_3,
    this.view.view_charpt_4,
  ]);
  private costs!: CostItemGrid[];
  private effect!: EffectSprite;
  private fireworks!: FireworksEffect;
  private seen = unseen;
  /**
   * The key in `learn` holds the artist and the number of lessons learned, so it changes with each
   * lesson.
   */
  private readonly learning = this.scope.asking<string>();

  protected override onOpen(): void {
    const { view, scope } = this;
    // The cells, the effect and the fireworks are made before `super.onOpen()`, so that they exist
    // should it already draw the artist: `showCost` needs the cells and `celebrate` the fireworks.
    this.costs = [view.view_study_cost_0, view.view_study_cost_1].map((cell) => new CostItemGrid(cell));
    this.effect = view.box_study_kuang.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH));
    this.effect.blendMode = 'add';
    this.effect.scaleBoth(1.7);
    this.effect.position.set(-40, 80);
    this.fireworks = new FireworksEffect();
    this.seen = unseen;
    super.onOpen();
    scope.tap(view.btn_study, this.learn);
    scope.tap(view.btn_learn_attr, this.showEffects);
  }

  protected override onClose(): void {
    this.fireworks.clear();
    this.effect.destroy();
    for (const cost of this.costs) cost.destroy();
    // The markers and the book are parts of the view and not made in `onOpen`, so they are not
    // destroyed; only their movements are stopped.
    this.markers.rest();
    tween.clearAll(this.view.image_book);
    super.onClose();
  }

  protected override leaveStar(): void {
    // A slide may still be waiting to fill in its numbers, which would then be drawn for an artist
    // who has been left.
    timer.clear(this, this.fillMarkers);
    this.seen = unseen;
  }

  protected override enterRows(delay: number): void {
    // The rows come in 150 apart: with a delay of 0 they start at 0, 150, 300 and 450, and the
    // book pops at 100.
    rows.forEach((x, i) => {
      this.enter(this.view[`box_study_act_${i}`], -720, x, delay + 150 * i);
    });
    this.popBook(delay + 100);
  }

  protected override onChange(): void {
    super.onChange();
    this.effect.play();
  }

  private get course(): Lesson[] {
    return courseOf(this.star.starTemp!);
  }
  /**
   * `undefined` when the whole course is learned, which puts the maximum in place of the cost.
   */
  private get next(): Lesson | undefined {
    return this.course[this.star.starLearnId];
  }

  protected updataInfo(): void {
    const { star, view, course, next, seen } = this;
    const { starLearnId: learned } = star;
    // Stays on the last lesson when the course is finished: 30 of 30 learned gives 29. An empty
    // course gives -1, hence no lesson, and the drawing ends early below.
    const position = Math.min(learned, course.length - 1);
    const lesson = course[position];
    this.figures.show(star.starId);
    showArtistStars(view.view_base_stars, star.starXing);
    view.box_study_cost.visible = !!next;
    view.box_study_max.visible = !next;
    this.showPoints();
    this.showCost(next?.learn_cost ?? []);
    for (const row of [view.box_study_act_1, view.box_study_act_2]) row.visible = !!lesson;
    if (!lesson) return;

    view.font_study.value = 1 + this.finishedChapters();
    // The lesson that was next at the last drawing is the one just learned: going from 4 to 5 it
    // is `course[4]`. This has to happen before `seen` is replaced.
    this.celebrate(course[seen.learned]);
    if (seen.chapter !== 0 && seen.chapter !== lesson.learn_id) this.popBook();
    this.showLesson(lesson);
    // Drops the timer of an earlier slide, which would otherwise put the markers to rest in the
    // middle of a new one.
    timer.clear(this, this.fillMarkers);
    // The markers slide with their old numbers and get the new ones when they arrive, as `fill`
    // also puts them back in their places. A seen position of 0 counts as nothing seen, and the
    // numbers are filled in at once.
    if (seen.position !== 0 && seen.position !== position) {
      this.markers.slide();
      timer.once(ChapterMarkers.SLIDE, this, this.fillMarkers);
    } else this.fillMarkers();
    this.seen = { learned, position, chapter: lesson.learn_id };
  }

  /**
   * Takes the lessons of one chapter after another off those learned and counts the chapters that
   * are fully covered. With two chapters of 5 and 7 learned, 2 and then -3 remain, so one is
   * finished. The order matters, as `rest` carries over.
   */
  private finishedChapters(): number {
    let rest = this.star.starLearnId;
    return this.star.starTemp!.learn.filter((chapter) => {
      rest -= lessonsOf(chapter).length;
      return rest >= 0;
    }).length;
  }

  private showPoints(): void {
    const { view } = this;
    const { starTemp, starLearnId } = this.star;
    const points = learnedPoints(starTemp!, starLearnId);
    for (const i of SLOTS) {
      const type = starTemp!.attr_type[i];
      const isThere = type !== undefined;
      view[`image_study_attr_${i}`].skin = isThere ? getSkinByAttrType(type) : '';
      // `points` is indexed by the type of the attribute, not by the slot. Slots beyond the
      // artist's attributes are emptied.
      view[`txt_study_attr_${i}`].text = isThere ? `+${points[type]}` : '';
    }
  }

  private showCost(cost: readonly number[]): void {
    for (const i of COSTS) {
      // The cost is a flat list of item and count, so the cells start reading at 0 and 2. A
      // missing pair gives no item and hides its cell; an empty cost hides both.
      const [item, count] = cost.slice(2 * i);
      this.costs[i].visible = !!item;
      if (item) this.costs[i].setData(item, count);
    }
  }

  private showLesson(lesson: Lesson): void {
    const { view } = this;
    const artist = this.star.starTemp!;
    view.image_book.skin = bookOf(lesson);
    view.txt_study_name.text = lessonName(lesson, artist);
    view.image_study_attr.skin = getSkinByAttrType(attributeOf(lesson, artist));
    view.txt_study_attr.text = `+${lesson.learn_add}`;
    // The effect is that of the chapter's last lesson, whichever lesson is shown.
    view.txt_study_desc.text = `${effectText(lessonsOf(lesson.learn_id).at(-1)!, artist)}(学习后解锁)`;
    // Needs the text to be set first, since its width decides the place: a width of 200 gives 132.
    view.box_study_desc.x = DESC_END - view.txt_study_desc.textWidth;
  }

  /** The lessons around the next one, as far as they belong to its chapter. */
  private fillMarkers(): void {
    const { course } = this;
    const position = Math.min(this.star.starLearnId, course.length - 1);
    const chapter = course[position]?.learn_id;
    // Steps outside the course give `undefined`, as -2 and -1 do at position 0. Lessons of a
    // neighbouring chapter are dropped below, and their markers stay hidden too.
    const around = AROUND.map((step) => course[position + step]);
    this.markers.fill(
      around.map((lesson) => (lesson?.learn_id === chapter ? lesson?.learn_number : undefined)),
    );
  }

  private popBook(delay = 0): void {
    const { image_book } = this.view;
    // Ends a pop that is still running, so that two do not work on the same scale. The book is
    // invisible at scale 0 until the delay is over.
    tween.clearAll(image_book);
    image_book.scaleBoth(0);
    tween.to(image_book, { scaleX: 1, scaleY: 1 }, 350, 'elasticOut', undefined, delay);
  }

  /** The lesson that was next before has been learned. */
  private celebrate(lesson: Lesson | undefined): void {
    const { star, seen } = this;
    // With nothing seen yet `learned` is 0, so merely coming to an artist with finished lessons is
    // not celebrated.
    const isNew = seen.learned !== 0 && star.starLearnId !== seen.learned;
    if (!isNew || !lesson || lesson.learn_open === ChapterEffect.NONE) return;
    app.open(PageId.STAR_STUDY_COMPLETE, lesson, star.starTemp!);
    this.fireworks.Play();
  }

  private learn(): void {
    const { next, star } = this;
    // From here the checks go on to the player's `GetJieQu` and then the materials; a request is
    // sent only when they are passed.
    if (!next || !this.accepts()) return;
    if (app.player.GetJieQu() < next.learn_limit)
      app.showTip(`达到${getJiequName(next.learn_limit)}可继续学习~`);
    else if (app.itemMgr.checkItemCount(next.learn_cost))
      this.learning.askNext(`${star.starId} ${star.starLearnId}`, () =>
        app.network.call_star_courses_lv(star.starId),
      );
  }

  private showEffects(): void {
    const { star } = this;
    app.open(PageId.STAR_LEARN_DETAIL_PAGE, star);
  }
}
