import { numbered, table } from '../table';

/** What the award show gives its prizes for. */
const prizes = [
  '年度金曲奖',
  '最佳新人奖',
  '最佳专辑奖',
  '最佳作曲奖',
  '最佳作词奖',
  '最佳人气奖',
  '最佳团队奖',
];

export const tb_prize_theme = table(numbered(prizes.map((name) => ({ name }))));
