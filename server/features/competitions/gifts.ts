/*
 * Gives a gift for each kind of game once the day's count reaches `times_num` of its table row,
 * either on request or by letter when the day ends. Both ways go through `isDue` and set the same
 * player bit, so a gift taken by hand is not posted as well. The daily reset clears the bits.
 */
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { endDay, everyDay } from '../../game/everyDay';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { postUnclaimed } from '../../game/post';
import { TemplateStore } from '../../game/tables';

// Whoever has played something often enough on a day gets a gift.

const { BIT_SYYC_TIMES_REWARD: SHOWS, BIT_QMXX_TIMES_REWARD: DRAFTS } = PlayerData;

/** By the numbers that the client names. */
const games = {
  1: {
    name: '商业演出',
    bit: SHOWS,
    done: ({ data }: Player) => data.GetBusinessFightCount(),
    // A function, so that the table is read when a gift is checked and not while this module
    // loads.
    row: () => TemplateStore.getBusiness_fight_configTempById(1)!,
  },
  2: {
    name: '全民选秀',
    bit: DRAFTS,
    done: ({ data }: Player) => data.GetDailyDraftFightCount(),
    row: () => TemplateStore.getTimes_rewardTempById(1)!,
  },
};

type Game = (typeof games)[keyof typeof games];

const isDue = (player: Player, { bit, done, row }: Game): boolean =>
  !player.data.GetPlayerBit(bit) && done(player) >= row().times_num;

on('gwzb_times_reward', (player, { type }) => {
  // The cast checks nothing: an unknown number gives undefined, which the next line turns away.
  const game: Game | undefined = games[type as keyof typeof games];
  if (!game || !isDue(player, game)) return;
  player.data.SetPlayerBit(game.bit, true);
  reward(player, game.row().times_reward);
});

endDay((player) => {
  const missed = Object.values(games).filter((game) => isDue(player, game));
  return () => {
    for (const { name, bit, row } of missed) {
      player.data.SetPlayerBit(bit, true);
      postUnclaimed(player, name, [row().times_reward]);
    }
  };
});

everyDay(({ data }) => {
  data.SetPlayerBit(SHOWS, false);
  data.SetPlayerBit(DRAFTS, false);
});
