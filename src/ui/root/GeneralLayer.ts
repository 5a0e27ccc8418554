import { app } from '../../core/app';
import { EngineEvent, type Node } from '../../engine';
import { PageClass, type PageOf } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import { SOON } from './openPage';
import { PageLayer } from './PageLayer';

/** Pages that stay closed until the player has reached their system, with the number of the system. */
const systems: Readonly<Record<number, number>> = {
  [PageId.TUTOR_LIST_PAGE]: 58,
  [PageId.PVE_ENTER_MAP]: 60,
  [PageId.PVE_MENDIAN_XUANCHUAN]: 61,
  [PageId.SOCIAL_MAIN]: 64,
  [PageId.PVEMQ_MUSICBX]: 66,
  [PageId.GROUP_INVEST_PAGE]: 67,
  [PageId.GROUP_SKILL_PAGE]: 68,
  [PageId.GROUP_TALK]: 69,
  [PageId.PVE_MINGRENTIAOZHAN]: 27,
  [PageId.PVE_STAR_STRATE_PAGE]: 59,
};

/** They show what the player has got. On a slow line more may come before he has seen it: that is shown after it. */
const inTurn: readonly number[] = [PageId.COMMON_ITEM_PAGE, PageId.SELECT_CARD_ONE_RESULT];

/** Holds the pages of the features and most popups. An ID without a page promises one. */
export class GeneralLayer extends PageLayer {
  override open<Id extends number>(
    pageId: Id,
    onOpened?: ((page: PageOf<Id>) => void) | null,
    onClosed?: ((page: PageOf<Id>) => void) | null,
    prevView?: Node | null,
    forceNew = false,
  ): PageOf<Id> | undefined {
    const system = systems[pageId];
    if (system !== undefined && !app.guideMgr.getSysopen(system)) return undefined;
    const held = inTurn.includes(pageId) && !forceNew ? this.getPage(pageId) : undefined;
    held?.listenOnce(EngineEvent.CLOSE, null, () => this.open(pageId, onOpened, onClosed, prevView));
    const isMissing = !PageClass.getPageClass(pageId) && !PageClass.isComing(pageId);
    if (isMissing && !this.isShut) app.showTip(SOON);
    return super.open(pageId, onOpened, onClosed, prevView, forceNew);
  }
}
