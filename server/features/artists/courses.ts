/*
 * Teaches an artist the next lesson of his course, once the learning limit is met and the cost is
 * paid.
 */
import { courseOf } from '../../../src/features/artists/courses/course';
import { updateArtist } from '../../game/artists';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import { artistOf } from './artistOf';

/** The next lesson of an artist. */
on('star_courses_lv', (player, { star_id }) => {
  const row = artistOf(player, star_id);
  if (!row) return;
  const { stars, data } = player;
  const learned = stars.GetStarCoursesId(star_id - 1);
  // The number of lessons learned is also the index of the next; past the last one nothing is
  // found.
  const lesson = courseOf(row)[learned];
  if (!lesson || data.GetJieQu() < lesson.learn_limit || !pay(player, lesson.learn_cost)) return;
  stars.SetStarCoursesId(star_id - 1, learned + 1);
  updateArtist(player, star_id);
});
