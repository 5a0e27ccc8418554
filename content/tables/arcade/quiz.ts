import { itemIds } from '../ids';
import { songs } from '../records/songs';
import { numbered, rows, table } from '../table';

const { coin, diamond, pen, recordTicket } = itemIds;

/** By round: how many answers the rival knows, when he gives them, and what beating him brings. */
const rivals = [
  { robot_answer: [0, 1], robot_answer_time: [5, 9], reward1: [coin, 1000, pen, 2], skip: 95 },
  { robot_answer: [1, 2], robot_answer_time: [4.5, 8], reward1: [coin, 1500, pen, 3], skip: 75 },
  { robot_answer: [1, 3], robot_answer_time: [4, 7], reward1: [coin, 2000, recordTicket, 5], skip: 55 },
  { robot_answer: [2, 4], robot_answer_time: [3, 6], reward1: [pen, 5, diamond, 10], skip: 35 },
  { robot_answer: [3, 5], robot_answer_time: [2.5, 5], reward1: [diamond, 30, recordTicket, 10], skip: 20 },
];
export const tb_dt_reward = table(numbered(rivals), { reward1: 'pairs' });

const CHOICES = 3;
const genreOf = (song: number) => songs[song][2];

/** Two songs of other genres: each genre has its own sound, so that everybody can hear which one plays. */
function others(song: number): number[] {
  const found: number[] = [];
  for (let step = 5; found.length < CHOICES - 1; step += 7) {
    const other = (song + step) % songs.length;
    if (![song, ...found].some((one) => genreOf(one) === genreOf(other))) found.push(other);
  }
  return found;
}

export const tb_item_bank = table(
  rows(songs.length, (id) => {
    const song = id - 1;
    const choices = others(song);
    const place = id % CHOICES;
    choices.splice(place, 0, song);
    return { item_id: id, choose: choices.map((one) => songs[one][0]).join('|'), answer: place + 1 };
  }),
  { item_id: 'tb_changpian' },
);
