import { app } from '../../core/base/app';
import type { EventDispatcher } from '../../engine';

/** Another member of the player's guild. */
export interface GroupMember {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  /** 1 for a man. */
  readonly sex: number;
  readonly vip: number;
  /** His company tree as a JSON text, empty if he has none. */
  readonly treeInfo: string;
}

/** What the pages of the premises ask of managers that may be missing. */
interface Neighbours {
  /** Fires `CHANGE` when anything about the members changes. */
  groupMgr: EventDispatcher & { readonly allMember: readonly GroupMember[] };
  guideMgr: { readonly guid_id?: number; readonly guid_step?: number; clearMask?(): void };
}

export const neighbours = () => app as unknown as Partial<Neighbours>;

/** Whether a guide runs, at a step if one is given. */
export function isGuided(guide: number, step?: number): boolean {
  const { guideMgr } = neighbours();
  return guideMgr?.guid_id === guide && (step === undefined || guideMgr.guid_step === step);
}

export const showTip = (text: string): void => void app.uiRoot.topUnder.showTip(text);
