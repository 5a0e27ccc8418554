/*
 * Runs a prize game about a chosen artist, from the choice through the start and a bought
 * multiplier to the payout. The board is stored as JSON in the player's data and links the steps:
 * start refuses while one is there, and end clears it before it gives anything. The multiplier and
 * the counters of played games are kept beside it and go back to their base every day.
 */
import { itemIds } from '../../../content/tables/ids';
import { smallPrizes, strategyChests } from '../../../content/tables/store/strategy';
import {
  CHEST,
  gamesFor,
  multiplied,
  multiplierPrices,
  readPrizes,
  targetsAfter,
  vipForMore,
} from '../../../src/features/store/strategy/board';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { give, pay } from '../../game/goods';
import { pick, shuffled } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { isPrivileged } from '../items/gifts/privileges';
import { findPieces } from '../profile/photos';

const { OPRATE_PVE, OPRATE_PVE_GONGLUE_RESULT } = OprateCode;
const [CHOOSE, START, MULTIPLY, END] = [0, 1, 2, 3];
const [SMALL, LARGE] = [1, 4];
const SMALL_PRIZES = 4;
const COUNTERS = 100;
/** Pieces of photos in each chest, and what one is worth that the company has already. */
const [PIECES, PIECE_WORTH] = [3, 500];
/** The privilege that is sold for this game, and what it brings. */
const [STRATEGY, TRIPLE] = [1, 3];

const config = () => TemplateStore.getSczl_configTempById(1)!;

/** The contract of the artist and a chest in large, and a few things in small. */
function drawBoard(artist: number): number[][] {
  const quality = TemplateStore.getArtistTempById(artist)?.quality ?? 3;
  // Quality 3 and below take the first chest, each step above it the next one, and the last chest
  // serves for whatever lies beyond the list.
  const chest = strategyChests[Math.min(Math.max(quality - 3, 0), strategyChests.length - 1)];
  const small = shuffled(smallPrizes).slice(0, SMALL_PRIZES);
  // Each row is item, count and size. Small counts grow with quality: 5 of a thing become 15 at
  // quality 5, and stay 5 at quality 3 or less.
  return [
    [itemIds.artistContract + artist, 2, LARGE],
    [chest, 1, LARGE],
    ...small.map(([item, count]) => [item, count * Math.max(quality - 2, 1), SMALL]),
  ];
}

function start(player: Player): void {
  const { data } = player;
  const artist = data.GetStarGongLueID();
  // The position in the list of targets also selects the counter of games with this artist; -1
  // means that he is no target.
  const place = targetsAfter(data.GetMingRenTzId()).indexOf(artist);
  const { mxgl_time, mxgl_yiren_time } = config();
  // One game can count as several. With a limit of 3 and one bought, a total of 4 still passes and
  // 5 does not.
  const used = data.GetStarGongLueCount() + gamesFor(artist);
  if (place < 0 || data.GetStarGongLueReward() || used > mxgl_time + data.GetStarGongLueBuyCount()) return;
  if (data.GetStarGongLueUseCount(place) >= mxgl_yiren_time) return;
  data.SetStarGongLueCount(used);
  data.SetStarGongLueUseCount(place, data.GetStarGongLueUseCount(place) + 1);
  data.SetStarGongLueRewardId(pick(TemplateStore.data.tb_mxgl).id);
  data.SetStarGongLueReward(JSON.stringify(drawBoard(artist)));
}

function multiply(player: Player, times: number): void {
  const { data } = player;
  const now = data.GetStarGongLueDoubleCount();
  const steps = multiplierPrices(data.GetStarGongLueID());
  // The negated form also refuses NaN, which Number gives for a text that is no number.
  if (!(times > now && times <= steps.length) || (times > 2 && data.GetVip() < vipForMore())) return;
  // Only the steps not yet taken are charged: going from 1 to 3 costs the second and third price
  // together.
  const price = steps.slice(now, times).reduce((sum, step) => sum + step, 0);
  if (pay(player, [itemIds.diamond, price])) data.SetStarGongLueDoubleCount(times);
}

/** Gives what has been found. Without a report the game has been given up. */
function end(player: Player, report: string): void {
  const { data } = player;
  const prizes = readPrizes(data.GetStarGongLueReward());
  if (prizes.length === 0) return;
  const found = readIds(report).map((number) => prizes[number - 1]);
  // The report counts prizes from 1. An unknown number yields undefined and a repeated one the
  // same object, and either refuses the whole report while the board stays.
  if (found.includes(undefined!) || new Set(found).size < found.length) return;
  // Cleared ahead of the payout, so one board pays once. An empty report stops right after this,
  // with nothing given.
  data.SetStarGongLueReward('');
  if (!report) return;
  // A chest turns into its fixed drop, which the multiplier does not touch; other prizes are
  // multiplied.
  const award = found.flatMap((prize) => {
    const row = TemplateStore.getItemTempById(prize.item);
    return row?.type === CHEST
      ? row.box_drop
      : [prize.item, multiplied(prize, data.GetStarGongLueDoubleCount())];
  });
  give(player, award);
  const chests = found.filter(({ item }) => TemplateStore.getItemTempById(item)?.type === CHEST).length;
  const { pieces: photo_award, twice } = findPieces(player, chests * PIECES);
  // Two pieces that the company had already bring 1000 coins. The third entry is their number,
  // meant for the report alone, so it is cut off before the coins are given.
  const money_award = twice > 0 ? [itemIds.coin, PIECE_WORTH * twice, twice] : [];
  give(player, money_award.slice(0, 2));
  const result = JSON.stringify({ photo_award, money_award, award });
  player.tell(OPRATE_PVE, OPRATE_PVE_GONGLUE_RESULT, result);
}

on('star_gonglue', (player, { type, data: text }) => {
  const { data } = player;
  if (type === CHOOSE) {
    if (targetsAfter(data.GetMingRenTzId()).includes(Number(text))) data.SetStarGongLueID(Number(text));
  } else if (type === START) start(player);
  else if (type === MULTIPLY) multiply(player, Number(text));
  else if (type === END) end(player, text);
});

found(({ data }) => data.SetStarGongLueDoubleCount(1));

// Whoever has the privilege gets everything three times.
follow((player) => {
  const { data } = player;
  // The comparison keeps a bought multiplier above three from being lowered.
  if (data.GetStarGongLueDoubleCount() < TRIPLE && isPrivileged(player, STRATEGY))
    data.SetStarGongLueDoubleCount(TRIPLE);
});

everyDay(({ data }) => {
  data.SetStarGongLueCount(0);
  data.SetStarGongLueDoubleCount(1);
  // These counters belong to positions in the list of targets, not to artists.
  for (let i = 0; i < COUNTERS; i++) data.SetStarGongLueUseCount(i, 0);
});
