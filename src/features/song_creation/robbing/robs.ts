import { app } from '../../../core/base/app';
import { StringUtil } from '../../../core/base/text/StringUtil';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { ROB_TICKET } from '../creationRules';

/** The number of robberies among the fights. */
const ROBBERY = 2;

const used = (): number => app.objectMgr.mainPlayerData.GetCurGqczFightCount();

export const robsLeft = (): number => Math.max(app.gequMgr.zhengduoMax - used(), 0);
export const robsLeftText = (): string =>
  StringUtil.substitute('今日剩余次数：{0}/{1}', robsLeft(), app.gequMgr.zhengduoMax);
export const robTickets = (): number => app.itemMgr.getMaterialCount(ROB_TICKET);

/** A single robbery, or a revenge, is played. */
export const showRobbery = ({ object }: OperationResult): void =>
  openPage(PageId.SHANGYEYANCHU_BATTLE_PAGE, (page) => page.setData(object, ROBBERY));
