import { ArtistQuality } from '../../../src/objects/qualities';
import { itemIds } from '../ids';
import { numbered, table } from '../table';
import { equipment } from './equipment';

const { SSR, SP, UR } = ArtistQuality;
const { diamond, coin, crystal, starStone, tourTicket, worldTicket } = itemIds;

/** Ten stops each; the pieces that a tour brings home lie on another place of the artist. */
const routes = [
  '杭州|南京|上海|青岛|大连|首尔|釜山|大阪|京都|东京',
  '厦门|广州|香港|曼谷|吉隆坡|新加坡|雅加达|珀斯|墨尔本|悉尼',
  '西安|乌鲁木齐|迪拜|开罗|雅典|罗马|米兰|苏黎世|维也纳|巴黎',
  '哈尔滨|莫斯科|赫尔辛基|斯德哥尔摩|奥斯陆|柏林|布拉格|阿姆斯特丹|都柏林|伦敦',
  '温哥华|西雅图|旧金山|洛杉矶|墨西哥城|哈瓦那|迈阿密|芝加哥|多伦多|纽约',
] as const;

const pieceOf = (pos: number, quality: number) =>
  itemIds.equipment + 1 + equipment.findIndex((piece) => piece.pos === pos && piece.quality === quality);

/** What companies can set out for. Each day has another one. */
export const tb_tour_show = table(
  numbered(
    routes.map((show, pos) => ({
      show,
      quality1: SSR,
      quality2: pos === routes.length - 1 ? UR : SP,
      daoju_award1: [pieceOf(pos, SSR), 1, crystal, 10, coin, 3000],
      daoju_award2: [pieceOf(pos, SP), 1, starStone, 8, coin, 10000],
      cost1: [tourTicket, 2],
      cost2: [worldTicket, 5],
      // What can lie in the chest of every third tour.
      show_award: [diamond, 30, 175, 3, 176, 2, crystal, 20, starStone, 6],
    })),
  ),
  { daoju_award1: 'pairs', daoju_award2: 'pairs', cost1: 'pairs', cost2: 'pairs', show_award: 'pairs' },
);
