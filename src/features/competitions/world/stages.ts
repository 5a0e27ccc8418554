import { SharedDefs } from '../../../objects/SharedDefs';

const { WORLD_DRAFT_STATE_AUDITIONS: AUDITIONS, WORLD_DRAFT_STATE_END: END } = SharedDefs;
const FINAL = 4;

const rounds = ['16强', '8强', '4强'].flatMap((round) => [`${round}准备`, `${round}争夺`]);
const names = ['海选阶段', ...rounds, '半决赛准备', '半决赛', '决赛准备', '决赛', '展示阶段'];

export const nameOf = (stage: number): string | undefined => names[stage];

/** The round of the knock-out, which counts from 0; -1 in the auditions. The final lasts until the season ends. */
export const roundOf = (stage: number): number => Math.min(Math.ceil(stage / 2) - 1, FINAL);

/** Whether companies meet just now. */
export const isFight = (stage: number): boolean => stage !== AUDITIONS && stage < END && stage % 2 === 0;

/** Whether the matches of the round are decided. */
export const showsWinners = (stage: number): boolean => isFight(stage) || stage === END;
