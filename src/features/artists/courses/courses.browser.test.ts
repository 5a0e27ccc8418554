/*
 * Checks the course rules and the page that shows them, with real templates and the real page.
 * openCourses sets up artists, items and money, opens the page and returns helpers that read the
 * view and play the server's part. A test then changes the lesson count with learn, lets time
 * pass, and compares what is shown or has been sent. The count has to be set through learn, since
 * a press here only leads to a request.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import { courseOf, learnedPoints } from './course';

const ARTIST = 15;
const PLACE = ARTIST - 1;
const COURSES = 4;

/**
 * Items are given in either case, so isRich = false leaves money as the one thing that is lacking.
 */
async function openCourses(learned: number, isRich = true) {
  const game = await openFeature(pages);
  const learn = (lessons: number) => game.tell(({ stars }) => stars.SetStarCoursesId(PLACE, lessons));
  game.tell(({ stars, items, player }) => {
    for (const id of [ARTIST, 5]) stars.SetStarId(id - 1, id);
    player.SetJieQu(9);
    player.SetDollar(isRich ? 1e6 : 0);
    [100, 101, 102].forEach((item, i) => {
      items.SetEntry(1000 + i, item);
      items.SetItemCount(1000 + i, 99);
    });
  });
  learn(learned);
  const page = await game.open(PageId.STAR_INFO_PAGE, (opened) => opened.setData(COURSES, PLACE));
  pass(1000);
  const { view } = page;
  const asked = () => game.sent.filter(([name]) => name === 'star_courses_lv').length;
  // A hidden place gives false instead of its number, so one list checks both visibility and text.
  const numbers = () =>
    [0, 1, 2, 3, 4].map((i) => view[`view_charpt_${i}`].visible && view[`view_charpt_${i}`].txt_num.text);
  return { ...game, view, learn, asked, numbers };
}

test('lessons count for the attributes that they name, chapters for those that they unlock', async () => {
  await openCourses(0);
  const artist = TemplateStore.getArtistTempById(ARTIST)!;
  expect(artist.attr_type).toEqual([0, 3, 1, 2]);
  // The third lesson gives its own 20 to attribute 1. It also ends the chapter, which unlocks 60
  // for the first of attr_type, attribute 0: 10 + 60 = 70.
  expect([2, 3].map((lessons) => learnedPoints(artist, lessons))).toEqual([
    [10, 0, 0, 15, 0],
    [70, 20, 0, 15, 0],
  ]);
});

test('the row shows the lessons of the chapter around the next one', async () => {
  const { view, numbers, learn } = await openCourses(3);
  // The next lesson stands in the middle place. After three lessons the first chapter is complete,
  // so that is lesson 1 of chapter 2, with nothing to its left.
  expect([numbers(), view.font_study.value]).toEqual([[false, false, '1', '2', '3'], '2']);
  learn(4);
  pass(320);
  expect(numbers()).toEqual([false, '1', '2', '3', '4']);
});

test('a finished chapter is told once', async () => {
  const { view, root, learn, tell } = await openCourses(2);
  const told = () => root.general.getPage(PageId.STAR_STUDY_COMPLETE);
  expect(view.txt_study_desc.text).toBe('声线+60(学习后解锁)');
  expect(told()).toBeUndefined();
  learn(3);
  await loaded();
  expect([told()?.view.txt_attr0.text, told()?.view.box_attr1.visible]).toEqual(['+60', false]);
  told()!.close();
  // An update that leaves the lesson count alone must not open the page again.
  tell(({ stars }) => stars.SetStarEnergy(PLACE, 5));
  await loaded();
  expect(told()).toBeUndefined();
});

test('a lesson is asked for once, if the player can pay and there is one', async () => {
  const { view, asked, learn, tell } = await openCourses(1, false);
  press(view.btn_study);
  pass(320);
  expect(asked()).toBe(0);
  tell(({ player }) => player.SetDollar(1e6));
  press(view.btn_study);
  // No new lesson count arrives between the two presses, so the second one must not send another
  // request.
  press(view.btn_study);
  expect(asked()).toBe(1);
  learn(courseOf(TemplateStore.getArtistTempById(ARTIST)!).length);
  pass(320);
  press(view.btn_study);
  expect([asked(), view.box_study_max.visible, view.box_study_cost.visible]).toEqual([1, true, false]);
});
