import { app } from '../../../core/app';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { PageId } from '../../../ui/registry/PageId';

const playing = [PageId.PARK_RESPOND_RIVAL, PageId.PARK_RESPOND_RESULT, PageId.PARK_RESPOND_PAGE];

/** Shows what the beaten rivals have brought, and goes on after it. */
export function showBeaten(beaten: number, award: readonly number[], then?: () => void): void {
  const desc = `本次游戏累积击败${beaten}个对手`;
  app.uiRoot.general.open(PageId.PARK_RESULT_PAGE, (page) => page.setData({ desc, award }), then);
}

/** Back to where the next quiz begins. Nothing of this one stays open, whatever the server has answered. */
export function leaveQuiz(result?: OperationResult): void {
  const { general } = app.uiRoot;
  for (const page of playing) general.close(page);
  const openMain = () => void general.open(PageId.PARK_RESPOND_MAIN_PAGE);
  const { reward, win, round = 1 } = result?.object ?? {};
  const award = readPairs(reward);
  if (award.length > 0) showBeaten(win ? round : round - 1, award, openMain);
  else openMain();
}
