/*
 * Lists the player's artists with an extra entry for recruiting at the end, and points a hand at
 * the one the main quest needs. The list is filled anew when artists change. The hand is looked
 * for half a second after opening and again when the info page closes.
 */
import { app } from '../../../core/app';
import { EngineEvent, timer } from '../../../engine';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { PageState, UIEvent } from '../../../ui/registry/UIEvent';
import { isGuided } from '../../../ui/root/gates';
import { questWork, suitsQuest } from '../questWork';
import { StarData } from '../StarData';
import { StarRosterItem } from './StarRosterItem';

/** Guides that lead to the player's first artist. */
const firstArtistGuides: readonly number[] = [GuideId.QUEST_YIREN_SHENGXING, GuideId.QUEST_YIREN_SHENGXING2];
const STEP = 80;
/** So many artists are seen on every phone. */
const SEEN = 5;

/** The artists of the player, and the way to more of them. */
export class StarRosterTab extends TabPanelBase<'YiRen_MXLBUI'> {
  protected override onOpen(): void {
    const { box_star, list } = this.view;
    box_star.visible = true;
    list.itemRender = StarRosterItem;
    this.scope.listen(app.starMgr, EngineEvent.CHANGE, this.showStars);
    this.scope.listen(app.uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.onPage);
    this.showStars();
    // Comes after `showStars`, because the cells that slide in must be filled first.
    this.scope.add(slideInCells(list, 0, STEP));
    timer.once(500, this, this.pointAtWork);
  }

  protected override onClose(): void {
    this.view.box_star.visible = false;
    if (!isGuided()) app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  private showStars(): void {
    const stars = app.starMgr.starList;
    const first = app.player.GetFirstStarId();
    if (first !== 0 && isGuided(...firstArtistGuides))
      stars.sort((a, b) => Number(b.starId === first) - Number(a.starId === first));
    this.view.list.array = [...stars, new StarData(-1)];
  }

  private onPage(_layer: unknown, pageId: number, state: number): void {
    if (pageId === PageId.STAR_INFO_PAGE && state === PageState.CLOSED) this.pointAtWork();
  }

  /** Shows with whom the main quest is done, wherever he stands. A guide does the pointing itself. */
  private pointAtWork(): void {
    const { list, visible } = this.view;
    const { top } = app.uiRoot;
    if (!visible) return;
    const isLed = isGuided();
    const i = (list.array as StarData[]).findIndex((star) => (isLed ? suitsQuest(star) : questWork(star)));
    // Indexes 0 to 4 are in sight anyway; from 5 on the list scrolls, also during a guide, which
    // needs the cell on screen to point at it.
    if (i >= SEEN) list.scrollTo(i);
    // No hand without a match, none beside a guide, and none over a mask that is already open.
    if (i < 0 || isLed || top.getPage(PageId.LOCK_MASK)) return;
    top.open(PageId.LOCK_MASK, (mask) => mask.setData(list.getCell(i), false, false));
  }
}
