/*
 * Runs the challenges of famous songs. Four slots each offer a song, filled once the system is
 * open and drawn anew each day or after a win. A try costs a music note or one of the day's
 * attempts, and its result is drawn by the song's pass rate. A win pays the song's reward and adds
 * its score to a progress through stages, which brings music boxes.
 */
import { itemIds } from '../../../../content/tables/ids';
import { withCounts } from '../../../../src/core/pairs';
import { attemptsOf, isLocked, offersOf } from '../../../../src/features/festival/songs/challenges';
import { OprateCode } from '../../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../../src/objects/player/PlayerData';
import { count, timesDone } from '../../../game/deeds';
import { everyDay } from '../../../game/everyDay';
import { follow } from '../../../game/follow';
import { give, pay } from '../../../game/goods';
import { pick } from '../../../game/luck';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { TemplateStore } from '../../../game/tables';
import { isOpen } from '../../recording/company';
import { keepBox } from './musicBoxes';

const { OPRATE_HQXH, OPRATE_HQXH_MINGQU_SUCCESS, OPRATE_HQXH_MINGQU_FAIL, OPRATE_HQXH_MINGQU_BUY_SUCCESS } =
  OprateCode;
const Type = { BUY: 1, CHALLENGE: 2 } as const;
const SYSTEM = 8;
const SLOTS = [0, 1, 2, 3];
/**
 * Slot 0 offers songs with 3 stars, slot 3 those with 6.
 */
const FIRST_STAR = 3;
const MOST = 255;
const SILVER_CARD_ADD = 20;

declare module '../../../game/Player' {
  interface Memory {
    /** Famous songs that the company has won. */
    songsWon: number;
  }
}

/** Puts another song of the slot's grade on offer, as hard as suits the company. */
function offer({ data }: Player, slot: number): void {
  const { tb_music_challenge: songs, tb_music_weight: weights } = TemplateStore.data;
  const others = songs.filter(
    ({ id, music_star }) => music_star === FIRST_STAR + slot && id !== data.GetYuePuId(slot),
  );
  const song = pick(others);
  // The last row whose upper ability the company's force reaches; a company too weak for any row
  // gets the first.
  const fitting = weights.filter(({ ability }) => ability[1] <= data.GetForce()).at(-1) ?? weights[0];
  data.SetYuePuId(slot, song.id);
  // Takes the fitting level or the one below: 5 gives 5 or 4, while 1 stays 1.
  data.SetYuePuLv(slot, Math.max(fitting.id - Math.floor(Math.random() * 2), 1));
}

follow((player) => {
  const { data } = player;
  if (!isOpen(player, SYSTEM)) return;
  // An id of 0 marks an empty slot, so songs already on offer are left alone.
  for (const slot of SLOTS) if (!data.GetYuePuId(slot)) offer(player, slot);
  if (!data.GetMingQuJinDuId()) data.SetMingQuJinDuId(1);
});

everyDay((player) => {
  const { data } = player;
  // What suits the company today.
  for (const slot of SLOTS) if (data.GetYuePuId(slot)) offer(player, slot);
  data.SetMingQuCount(0);
  data.SetMingQuBuyCount(0);
});

/** Counts the score of a song, and returns the music box that it completes. */
function score({ data }: Player, points: number): number[] {
  const { tb_musci_rate: stages } = TemplateStore.data;
  const stage = TemplateStore.getMusci_rateTempById(data.GetMingQuJinDuId()) ?? stages[0];
  const total = data.GetMingQuExp() + points;
  // What exceeds the stage is carried over: with a rate of 100, a total of 120 completes it and
  // leaves 20. One song completes one stage at most.
  data.SetMingQuExp(total < stage.rate ? total : total - stage.rate);
  if (total < stage.rate) return [];
  // The last stage is not left, so it can be completed again and again.
  data.SetMingQuJinDuId(Math.min(stage.id + 1, stages.length));
  return [stage.box];
}

function buy(player: Player): void {
  const { data } = player;
  const bought = data.GetMingQuBuyCount();
  const limit = TemplateStore.getVipTempById(data.GetVip())?.music_buy ?? 0;
  const price = TemplateStore.getVip_buyTempById(bought + 1)?.buy_mingqu_cost;
  // Without a price for the next purchase nothing is sold, and pay is called only when limit and
  // price allow it.
  if (bought >= limit || !price || !pay(player, price)) return;
  data.SetMingQuBuyCount(bought + 1);
  player.tell(OPRATE_HQXH, OPRATE_HQXH_MINGQU_BUY_SUCCESS);
}

function challenge(player: Player, slot: number): void {
  const { data, memory } = player;
  const song = offersOf(data, player.stores.GetStorePveId()).find(({ index }) => index === slot);
  if (!song || isLocked(data, song)) return;
  // A music note is used first; only a company without one spends an attempt of the day.
  if (!pay(player, [itemIds.musicNote, 1])) {
    if (attemptsOf(data).left <= 0) return;
    data.SetMingQuCount(Math.min(data.GetMingQuCount() + 1, MOST));
  }
  // Whoever sings his first song is heard.
  const isWon = timesDone(player, 'covering') === 0 || Math.random() * 100 < song.passrate;
  // Counted after the draw, because the sure win of the first song depends on a count that is
  // still 0.
  count(player, 'covering');
  // A lost try is spent, but the same song stays on offer.
  if (!isWon) {
    player.tell(OPRATE_HQXH, OPRATE_HQXH_MINGQU_FAIL);
    return;
  }
  const won = memory.songsWon ?? 0;
  memory.songsWon = won + 1;
  // Every second song brings a music box, the better the song.
  const box_id = [...(won % 2 === 0 ? [song.starnum - FIRST_STAR + 1] : []), ...score(player, song.fenshu)];
  for (const box of box_id) keepBox(player, box);
  const card = data.GetPlayerBit(PlayerData.BIT_BUY_YUE_KA1) ? SILVER_CARD_ADD : 0;
  // With the card, counts grow by 20 percent and are rounded down: 30 becomes 36, and 7 becomes 8.
  const award = withCounts(song.reward, (count) => Math.floor((count * (100 + card)) / 100));
  give(player, award);
  offer(player, slot);
  player.tell(OPRATE_HQXH, OPRATE_HQXH_MINGQU_SUCCESS, JSON.stringify({ award, box_id }));
}

on('mingqu_challenge', (player, { type, index }) => {
  if (type === Type.BUY) buy(player);
  else if (type === Type.CHALLENGE) challenge(player, index);
});
