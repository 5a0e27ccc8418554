import { itemIds } from '../ids';
import { artists } from '../people/artists';
import { numbered, table } from '../table';

const {
  coin,
  disk,
  diamond,
  pen,
  ink,
  fineInk,
  tourTicket,
  worldTicket,
  invitation,
  banknote,
  goldenTicket,
} = itemIds;
const [LOW, HIGH] = [1, 2];
const [LOWER_ROPE, UPPER_ROPE] = [1, 2];

type Prize = readonly [item: number, count: number];

/** Contracts of the best artists ride along too: players shoot for their favourites. */
const contracts = (quality: number, count: number): Prize[] =>
  artists.flatMap(([, rank], i) =>
    rank === quality ? [[itemIds.artistContract + i + 1, count] as const] : [],
  );

const common: readonly Prize[] = [
  [banknote, 1500],
  [disk, 2],
  [ink, 2],
  [tourTicket, 1],
  [itemIds.lyrics, 1],
  [itemIds.melody, 1],
  [pen, 3],
  [invitation, 1],
  [itemIds.score, 1],
];
const rare: readonly Prize[] = [
  [pen, 5],
  [itemIds.certificate, 3],
  [coin, 3000],
  [fineInk, 1],
  [worldTicket, 1],
  [itemIds.harmony, 1],
  [goldenTicket, 1],
  ...contracts(5, 1),
  [diamond, 10],
  [itemIds.tape, 1],
  ...contracts(6, 1),
];

const ropes = (game_type: number, times: number) =>
  [common, rare].flatMap((prizes, i) =>
    prizes.map(([reward_goods, count]) => ({
      game_type,
      reward_goods,
      reward_type: [LOWER_ROPE, UPPER_ROPE][i],
      count: count * times,
    })),
  );

/** What hangs on the ropes of the shooting gallery, and how much of it a hit brings. */
export const tb_game_reward = table(numbered([...ropes(LOW, 1), ...ropes(HIGH, 2)]), {
  reward_goods: 'tb_item',
});

const targets: readonly (readonly [points: number, reward: readonly number[]])[] = [
  [100, [coin, 1000]],
  [300, [disk, 3, pen, 3]],
  [600, [diamond, 10, coin, 2000]],
  [1000, [goldenTicket, 1, pen, 5]],
  [1500, [diamond, 20, itemIds.training + 4, 3, coin, 5000]],
  [2200, [itemIds.box + 3, 1, diamond, 30]],
];

/** Points to reach in one game, and what each target adds to the winnings. */
export const tb_jifen_reward = table(
  numbered(
    [LOW, HIGH].flatMap((jifen_type) =>
      targets.map(([points, reward]) => ({ jifen_type, grade_need: points * jifen_type, reward })),
    ),
  ),
  { reward: 'pairs' },
);

/** What the best of a day get. */
export const tb_jifen_rank = table(
  numbered([
    { rank_min: 1, rank_max: 1, rank_reward: [diamond, 200, goldenTicket, 3] },
    { rank_min: 2, rank_max: 3, rank_reward: [diamond, 120, goldenTicket, 2] },
    { rank_min: 4, rank_max: 10, rank_reward: [diamond, 80, goldenTicket, 1] },
    { rank_min: 11, rank_max: 50, rank_reward: [diamond, 40] },
  ]),
  { rank_reward: 'pairs' },
);
