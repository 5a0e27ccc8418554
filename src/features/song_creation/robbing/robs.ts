import { app } from '../../../core/app';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { PageId } from '../../../ui/registry/PageId';
import { ROB_TICKET } from '../creationRules';

/** The number of robberies among the fights. */
const ROBBERY = 2;

const used = (): number => app.player.GetCurGqczFightCount();

export const robsLeft = (): number => Math.max(app.gequMgr.zhengduoMax - used(), 0);
export const robsLeftText = (): string => `今日剩余次数：${robsLeft()}/${app.gequMgr.zhengduoMax}`;
export const robTickets = (): number => app.itemMgr.getMaterialCount(ROB_TICKET);

/** A single robbery, or a revenge, is played. */
export const showRobbery = ({ object }: OperationResult): void =>
  void app.open(PageId.SHANGYEYANCHU_BATTLE_PAGE, object, ROBBERY);
