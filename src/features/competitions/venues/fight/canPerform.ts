import { app } from '../../../../core/app';

/** Whether the player can fight for a venue now; if not, he is told why. */
export function canPerform(): boolean {
  const { pvpMgr } = app;
  if (pvpMgr.syycChances.left <= 0) app.showTip('争夺次数不足');
  else if (!pvpMgr.isSyycHavePos) app.showTip('空闲演出位置不足，请确定后重试！');
  else return true;
  return false;
}
