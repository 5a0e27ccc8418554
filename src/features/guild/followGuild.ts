import { app } from '../../core/app';
import { EngineEvent } from '../../engine';
import type { Scope } from '../../ui/page/Scope';
import { GroupMgr } from './GroupMgr';

/** Runs the method whenever something about the guild changes, and when the whole guild arrives anew. */
export function watchGuild<Owner extends object>(
  scope: Scope<Owner>,
  method: (this: Owner, ...changed: any[]) => unknown,
): void {
  scope.listen(app.groupMgr, EngineEvent.CHANGE, method);
  scope.listen(app.groupMgr, GroupMgr.GROUP_INFO_CHANGE, method);
}

/**
 * For every page of the guild, in its `onOpen`: `followGuild(this, this.scope, this.refresh)`. It closes the page as soon
 * as the player has no guild. What the page shows must bear with an empty guild until then.
 */
export function followGuild<Page extends { close(): void }>(
  page: Page,
  scope: Scope<Page>,
  refresh?: (this: Page, ...changed: any[]) => unknown,
): void {
  const player = app.player;
  const check = () => {
    if (!player.GetJiTuanGuid()) page.close();
  };
  scope.watch(player, 'JiTuanGuid', check);
  if (refresh) watchGuild(scope, refresh);
  check();
}
