import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { give, sum } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { ParkGame, startPlay } from './today';

declare module '../../game/Player' {
  interface Memory {
    /** A quiz has been started and not yet ended. */
    isGuessing: boolean;
  }
}

const { OPRATE_YXZX, OPRATE_YXZX_START_TNWZ, OPRATE_YXZX_END_TNWZ } = OprateCode;
const { tb_dt_reward } = TemplateStore.data;
const FIRST_ROUND = 1;

on('game_tnwz_start', (player) => {
  if (!startPlay(player, ParkGame.quiz)) return;
  player.memory.isGuessing = true;
  player.tell(OPRATE_YXZX, OPRATE_YXZX_START_TNWZ, JSON.stringify({ round: FIRST_ROUND }));
});

/** Every rival who was beaten pays; the one of a lost round was not. */
on('game_tnwz_end', (player, { win, round }) => {
  if (!player.memory.isGuessing || win > 1 || round > tb_dt_reward.length) return;
  player.memory.isGuessing = false;
  const beaten = win ? round : round - 1;
  const reward = sum(tb_dt_reward.filter(({ id }) => id <= beaten).flatMap(({ reward1 }) => reward1)).flat();
  give(player, reward);
  player.tell(OPRATE_YXZX, OPRATE_YXZX_END_TNWZ, JSON.stringify({ reward, win, round }));
});
