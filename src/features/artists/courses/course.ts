import { StringUtil } from '../../../core/text/StringUtil';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getAttrLabel } from '../../../ui/display/texts';

type Artist = Row<'tb_artist'>;
export type Lesson = Row<'tb_learn_add'>;

/** What a whole chapter unlocks: strength in shows or in a line-up, or points for the artist's own attributes. */
export const ChapterEffect = { NONE: 0, SHOWS: 1, LINE_UP: 2, FIRST: 3, SECOND: 4, OTHERS: 5 } as const;
const { SHOWS, LINE_UP, FIRST, SECOND, OTHERS } = ChapterEffect;

const ATTRIBUTES = 5;

/** Lessons count from 1, which leaves the first place of the list empty. */
export const lessonsOf = (chapter: number): Lesson[] =>
  (TemplateStore.getLearnDataById(chapter) ?? []).filter(Boolean);

/** All lessons of an artist in their order. */
export const courseOf = ({ learn }: Artist): Lesson[] => learn.flatMap(lessonsOf);

/** Higher types mean one of the artist's own attributes. */
export const attributeOf = ({ type }: Lesson, { attr_type }: Artist): number =>
  type < ATTRIBUTES ? type : attr_type[type - ATTRIBUTES];

/** The attributes that gain points by what a lesson unlocks. */
export function unlockedAttributes({ learn_open }: Lesson, { attr_type }: Artist): number[] {
  if (learn_open === FIRST) return attr_type.slice(0, 1);
  if (learn_open === SECOND) return attr_type.slice(1, 2);
  return learn_open === OTHERS ? attr_type.slice(2, 4) : [];
}

/** What an artist has gained for each attribute by so many lessons. */
export function learnedPoints(artist: Artist, learned: number): number[] {
  const points = Array<number>(ATTRIBUTES).fill(0);
  for (const lesson of courseOf(artist).slice(0, learned)) {
    points[attributeOf(lesson, artist)] += lesson.learn_add;
    for (const type of unlockedAttributes(lesson, artist)) points[type] += lesson.learn_effect;
  }
  return points;
}

/** By how many per cent the chapters that an artist has finished help him in shows, and in the line-up of a record. */
export const showAdd = (artist: Artist, learned: number): number => chaptersAdd(artist, learned, SHOWS);
export const lineUpAdd = (artist: Artist, learned: number): number => chaptersAdd(artist, learned, LINE_UP);

function chaptersAdd({ learn }: Artist, learned: number, effect: number): number {
  let rest = learned;
  let add = 0;
  for (const lessons of learn.map(lessonsOf)) {
    rest -= lessons.length;
    if (rest < 0) break;
    const last = lessons.at(-1);
    if (last?.learn_open === effect) add += last.learn_effect;
  }
  return add;
}

const nameColumns = ['name', 'name_2', 'name_3', 'name_4'] as const;
/** Singers, dancers and players call the same lesson otherwise. */
export const lessonName = (lesson: Lesson, { identity }: Artist): string => lesson[nameColumns[identity - 1]];

/** What the last lesson of a chapter unlocks, in words. */
export function effectText(lesson: Lesson, artist: Artist): string {
  const { learn_open, learn_effect, describe } = lesson;
  if (learn_open === SHOWS || learn_open === LINE_UP) return StringUtil.substitute(describe, learn_effect);
  const names = unlockedAttributes(lesson, artist).map(getAttrLabel);
  return StringUtil.substitute(describe, names.join('和'), learn_effect);
}

export const bookOf = ({ quality }: Lesson): string => `ui/yiren/tu_shu${quality || 2}.png`;
