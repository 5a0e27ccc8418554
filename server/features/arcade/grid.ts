import { rewardOf, targetOf } from '../../../src/features/arcade/grid/score';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { give } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { ParkGame, startPlay } from './today';

declare module '../../game/Player' {
  interface Memory {
    /** The difficulty of the game on the grid that goes on, from 1. */
    gridGame: number;
  }
}

const { OPRATE_YXZX, OPRATE_YXZX_END_JZDS } = OprateCode;
const DIFFICULTIES = 3;
/** More than this part of its points no game can bring. */
const MOST = 1.3;

on('game_jzds_start', (player, { type }) => {
  if (type >= 1 && type <= DIFFICULTIES && startPlay(player, ParkGame.grid)) player.memory.gridGame = type;
});

/** The best target that was reached pays. */
on('game_jzds_end', (player, { type, score }) => {
  const { jz_fraction = 0 } = TemplateStore.getGame_configTempById(1) ?? {};
  if (!type || player.memory.gridGame !== type || score > MOST * jz_fraction) return;
  player.memory.gridGame = 0;
  const reward = rewardOf(targetOf(score) - 1, type - 1);
  give(player, reward);
  player.tell(OPRATE_YXZX, OPRATE_YXZX_END_JZDS, JSON.stringify({ reward }));
});
