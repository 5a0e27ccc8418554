import { itemIds } from '../ids';
import { numbered, table } from '../table';

const {
  diamond,
  coin,
  disk,
  pen,
  training,
  crystal,
  starStone,
  tutorNotes,
  tutorContract,
  artistContract,
  ticket,
  goldenTicket,
} = itemIds;

type Pair = readonly [item: number, count: number];

/** What a week of signing in brings; each one after it brings more. */
const week: readonly Pair[] = [
  [coin, 3000],
  [training, 10],
  [disk, 2],
  [crystal, 2],
  [pen, 10],
  [diamond, 30],
  [ticket, 1],
];
/** Days that bring something rare instead. */
const highlights: Readonly<Record<number, Pair>> = {
  7: [artistContract + 6, 2],
  14: [ticket, 5],
  21: [tutorContract, 3],
  28: [starStone, 5],
  29: [tutorNotes, 30],
  30: [goldenTicket, 3],
};

const DAYS = 30;
type Day = `reward_${number}`;

const month = Object.fromEntries(
  Array.from({ length: DAYS }, (_, i) => {
    const [item, count] = week[i % week.length];
    const grown = count + Math.floor((count * Math.floor(i / week.length)) / 2);
    return [`reward_${i + 1}`, [...(highlights[i + 1] ?? [item, grown])]];
  }),
) as Record<Day, number[]>;

/** The presents of the monthly sign-in, by the number of the cycle. */
export const tb_everyday_sign = table(
  numbered([month]),
  Object.fromEntries(Object.keys(month).map((day) => [day, 'pairs'])) as Record<Day, 'pairs'>,
);

/** What turns the wheel of the fans, and what lies on its slots. */
export const tb_fskh = table(
  numbered([
    {
      bxjf: 100,
      reward: [
        ...[diamond, 50, coin, 8000, ticket, 1, crystal, 5],
        ...[diamond, 200, disk, 5, training + 1, 20, pen, 20],
      ],
    },
  ]),
  { reward: 'pairs' },
);
