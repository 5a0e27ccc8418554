/*
 * Ties each kind of draw to its picture, the system that unlocks it, its page and the check for
 * its red dot. The rows look their entry up by key.
 */
import { app } from '../../../core/app';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';

export interface DrawWay {
  readonly picture: string;
  readonly system: number;
  readonly page: number;
  /** Whether something waits there. */
  readonly isDue: () => boolean;
}

/** The guide leads to the first one. */
export const ways = {
  cjxt: {
    picture: 'tu_yrrk',
    system: SystemId.SYS_EXPLORE,
    page: PageId.SELECT_CARD,
    // As a function this reads the player whenever a row asks, not once at loading.
    isDue: () => app.player.checkSelectCardRed(),
  },
  hqxy: {
    picture: 'tu_zbrk',
    system: SystemId.SYS_XHYC,
    page: PageId.SELECT_XHYC_PAGE,
    isDue: () => app.pveMgr.getTourState(),
  },
  dstx: {
    picture: 'tu_dsrk',
    system: SystemId.SYS_DSTX,
    page: PageId.SELECT_TUTOR_PAGE,
    isDue: () => app.tonggaoMgr.checkTanXunRed(),
  },
} satisfies Record<string, DrawWay>;

export type DrawKind = keyof typeof ways;
/**
 * String keys keep the order they are written in, so moving an entry above moves its row.
 */
export const kinds = Object.keys(ways) as DrawKind[];
