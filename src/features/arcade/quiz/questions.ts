import type { Row } from '../../../templates/rows';

type Config = Pick<Row<'tb_game_config'>, 'number_questions'>;
type Rival = Pick<Row<'tb_dt_reward'>, 'robot_answer' | 'robot_answer_time' | 'reward1'>;
type Known = Pick<Row<'tb_item_bank'>, 'item_id' | 'choose' | 'answer'>;
type Random = () => number;

/** A song that plays, with three names to choose from, and what the rival will do. */
export interface QuizQuestion {
  readonly round: number;
  /** In the round, from 1. */
  readonly index: number;
  readonly maxIndex: number;
  readonly cpID: number;
  readonly selectArr: readonly string[];
  readonly answerIndex: number;
  readonly awards: readonly number[];
  /** Seconds after the question was shown. */
  readonly robotTime: number;
  readonly robotSelectIndex: number;
}

/** A rival, handed from page to page. */
export interface QuizRivalInfo {
  readonly round: number;
  readonly robot_id: number;
  readonly robot_name: string;
}

const ROBOTS = 8;
const CHANCES = 101;

/** A whole number from one to another, both included. */
export const between = (random: Random, least: number, most: number): number =>
  least + Math.floor(random() * (most - least + 1));

export function shuffled<T>(random: Random, list: readonly T[]): T[] {
  const rest = [...list];
  return list.map(() => rest.splice(Math.floor(random() * rest.length), 1)[0]);
}

/** All questions of a game, by round. None comes twice. */
export function prepare(
  { number_questions }: Config,
  rivals: readonly Rival[],
  bank: readonly Known[],
  random: Random = Math.random,
): QuizQuestion[][] {
  const drawn = shuffled(random, bank);
  return number_questions.slice(0, rivals.length).map((count, i) => {
    const { robot_answer, robot_answer_time, reward1 } = rivals[i];
    const places = Array.from({ length: count }, (_, place) => place);
    const known = shuffled(random, places).slice(0, between(random, robot_answer[0], robot_answer[1]));
    const [earliest, latest] = robot_answer_time;
    return drawn.splice(0, count).map(({ item_id, choose, answer }, place): QuizQuestion => {
      const answers = choose.split('|');
      const selectArr = shuffled(random, answers);
      const answerIndex = selectArr.indexOf(answers[answer - 1]);
      return {
        round: i + 1,
        index: place + 1,
        maxIndex: count,
        cpID: item_id,
        selectArr,
        answerIndex,
        awards: reward1,
        robotTime: earliest + (latest - earliest) * random(),
        robotSelectIndex: known.includes(place)
          ? answerIndex
          : another(random, answerIndex, selectArr.length),
      };
    });
  });
}

/** One of the other places. */
export const another = (random: Random, place: number, places: number): number =>
  (place + between(random, 1, Math.max(places - 1, 1))) % places;

export function drawRival(
  round: number,
  names: readonly Pick<Row<'tb_name'>, 'family_name' | 'name_male'>[],
  random: Random = Math.random,
): QuizRivalInfo {
  const name = names[Math.floor(random() * names.length)];
  return {
    round,
    robot_id: between(random, 1, ROBOTS),
    robot_name: name ? name.family_name + name.name_male : '',
  };
}

/** How many rivals somebody beats who lets the server play: each is tried, also after a lost one. */
export const drawBeaten = (
  rivals: readonly Pick<Row<'tb_dt_reward'>, 'skip'>[],
  random: Random = Math.random,
): number => rivals.filter(({ skip }) => between(random, 1, CHANCES) <= skip).length;
