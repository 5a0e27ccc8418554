import type { EventDispatcher, Node } from '../../engine';

/** Questions that are answered with yes or no. */
type Checks<Name extends string> = Record<Name, () => boolean>;

/**
 * What the game asks of managers that it does not have yet. Each is missing at the application until its maker stands
 * in the table; then only what it still lacks is written here.
 */
export interface Unbuilt {
  activityMgr: Checks<'getQuanMinKGeState'> & {
    readonly huodongdatingRed: boolean;
    /** A free disk waits. */
    readonly canGetDisk: boolean;
  };
  planeMgr: EventDispatcher & Checks<'checkDisPatchState' | 'checkRewardState'> & { getScenePlane(): number };
  zhengjiaohuiMgr: Checks<
    'checkSHRewardRed' | 'checkSHUpRed' | 'isAccomplishFirst' | 'showEmpower' | 'showOpen'
  > & {
    /** The value of the listed company that the next reward shows, and how it has changed. */
    val: number;
    diff: number;
    /** What the listed company gains by an event, 0 if it is not listed. */
    getValChangeByType(kind: number, place?: number): number;
    /** What its level adds to something, as a fraction. */
    getEffadd(kind: number): number;
    /** Fills a widget. Without a value it shows the current one. */
    showListeUI(view: Node, change: number, value?: number): void;
  };
}

/** What somebody has written, for the player to read. */
export interface ChatLine {
  type: number;
  chat_select: number;
  name: string;
  content: string;
}
