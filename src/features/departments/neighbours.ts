import { app } from '../../core/base/app';

/** What the pages of the departments ask of managers that the game does not have yet. */
interface Neighbours {
  businessMgr: {
    /** The brand that the player has found; without a district (`jiequ`) there is none. */
    readonly brand: { readonly jiequ: number } | null;
    checkHudRed(): boolean;
    checkClickRed(): boolean;
    isJoinAuction(): boolean;
  };
  faxingMgr: {
    /** Whether finished releases have something to collect, and whether a record can be released. */
    readonly isHaveCanGet: boolean;
    readonly isCanFaxing: boolean;
    getOverseaRed(): boolean;
  };
  musicMgr: {
    readonly isCanLuZhi: boolean;
    /** Opens the page that the recording has come to. */
    updateMusicProcess(): void;
    /** Whether records can be composed. With `tip` the player reads why not. */
    checkComposeState(tip?: boolean): boolean;
  };
  musicRecordMgr: { checkRecompositionRed(): boolean };
  pubrelMgr: { checktravelInvest_Red(): boolean; checkStarTitleRedHud(): boolean };
}

export const neighbours = (): Partial<Neighbours> => app as Partial<Neighbours>;
