import { PlayerData } from '../../../src/objects/player/PlayerData';
import { everyDay } from '../../game/everyDay';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

// Whoever has played something often enough on a day gets a gift.

const { BIT_SYYC_TIMES_REWARD: SHOWS, BIT_QMXX_TIMES_REWARD: DRAFTS } = PlayerData;

/** By the numbers that the client names. */
const games = {
  1: {
    bit: SHOWS,
    done: ({ data }: Player) => data.GetBusinessFightCount(),
    row: () => TemplateStore.getBusiness_fight_configTempById(1)!,
  },
  2: {
    bit: DRAFTS,
    done: ({ data }: Player) => data.GetDailyDraftFightCount(),
    row: () => TemplateStore.getTimes_rewardTempById(1)!,
  },
};

on('gwzb_times_reward', (player, { type }) => {
  const game = games[type as keyof typeof games];
  if (!game || player.data.GetPlayerBit(game.bit) || game.done(player) < game.row().times_num) return;
  player.data.SetPlayerBit(game.bit, true);
  reward(player, game.row().times_reward);
});

everyDay(({ data }) => {
  data.SetPlayerBit(SHOWS, false);
  data.SetPlayerBit(DRAFTS, false);
});
