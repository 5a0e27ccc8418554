import { app } from '../../core/app';
import { type Node, stage, timer, tween } from '../../engine';
import { PageId } from '../../ui/registry/PageId';
import { PageState, UIEvent } from '../../ui/registry/UIEvent';
import type { PageLayer } from '../../ui/root/PageLayer';
import { HudPart } from '../HudPart';

/** The groups at the edges: where each is at home, and to which side it leaves the screen. */
const groups = {
  box_top: { x: 0, y: 0, leaves: [0, -1] },
  box_bottom: { x: 0, y: 1158, leaves: [0, 1] },
  box_right: { x: 557, y: 846, leaves: [1, 0] },
  box_left: { x: 236, y: 105, leaves: [1, 0] },
  box_Chat: { x: 6, y: 1069, leaves: [-1, 0] },
  image_RW: { x: 160, y: 1002, leaves: [-1, 0] },
  box_left_bottom: { x: 9, y: 783, leaves: [-1, 0] },
} as const;

type Group = keyof typeof groups;
const names = Object.keys(groups) as Group[];
/** On taller screens these go with the top, all others with the foot. */
const atTop: readonly Group[] = ['box_top', 'box_left'];
/** These have more than one reason to be away. */
const special: readonly Group[] = ['image_RW', 'box_left'];

const SLIDE = 400;
/** Pages that come one after the other keep their pictures. */
const PURGE_AFTER = 5500;

/** What lies around the city. It leaves the screen while a page of the general layer is open. */
export class Edges extends HudPart {
  /** Whether the edges are on the screen. */
  private _is_show = true;
  /** All parts of the screen as they lie on each other. */
  private order: readonly Node[] = [];

  get isShown(): boolean {
    return this._is_show;
  }

  override open(): void {
    this.order = [...this.view.children] as Node[];
    this.scope.listen(app.uiRoot, UIEvent.PAGE_OPEN_CLOSE, this.showVisible);
    // What is away just now is destroyed with all the rest.
    this.scope.add(() => {
      for (const node of this.order) this.attach(node, true);
    });
  }

  /** Puts all groups where they belong on this screen. */
  override layout(): void {
    for (const name of names) {
      const group = this.view[name];
      tween.clearAll(group);
      const { x, y } = this.placeOf(name);
      group.position.set(x, y);
    }
  }

  /** A page has opened or closed somewhere. */
  showVisible(_layer: PageLayer, pageId: number, state: number): void {
    const hasPage = app.uiRoot.general.isHavePage;
    if (hasPage === this._is_show) {
      this._is_show = !hasPage;
      timer.clear(this, this.endVisible);
      if (hasPage) {
        timer.once(SLIDE, this, this.endVisible);
        stage.frameRate = 'fast';
      } else this.endVisible();
      for (const name of names) tween.to(this.view[name], this.placeOf(name), SLIDE, 'sineOut');
    }
    if (state !== PageState.CLOSED || hasPage) return;
    if (pageId === PageId.COMMON_REWARD_PAGE) this.hud.quest.showQuestGuid();
    timer.once(PURGE_AFTER, this, this.purge);
  }

  /** What cannot be seen is not drawn. */
  endVisible(): void {
    for (const name of names) if (!special.includes(name)) this.attach(this.view[name], this._is_show);
    this.arrange();
    if (this._is_show) this.hud.onReturn();
    else this.hud.clearGuideEffect();
    this.hud.quest.showQuestGuid();
  }

  /** The quest is away when there is none, the activities outside of the company. */
  arrange(): void {
    const { image_RW, box_left } = this.view;
    this.attach(image_RW, this._is_show && !this.hud.quest.mainQuestEnd);
    this.attach(box_left, this._is_show && this.hud.areas._isScene);
  }

  private attach(node: Node, isWanted: boolean): void {
    const { view, order } = this;
    if (isWanted === (node.parent !== null)) return;
    if (!isWanted) node.removeSelf();
    else {
      const above = order.slice(order.indexOf(node) + 1).find(({ parent }) => parent === view);
      view.addChildAt(node, above ? view.getChildIndex(above) : view.numChildren);
    }
  }

  private placeOf(name: Group): { x: number; y: number } {
    const { x, y, leaves } = groups[name];
    const { width, height } = this.view[name];
    const [across, down] = this._is_show ? [0, 0] : leaves;
    const shift = atTop.includes(name) ? -app.top_offsetY : app.bottom_offsetY;
    return { x: x + across * width, y: y + shift + down * height };
  }

  private purge(): void {
    const { general, topUnder } = app.uiRoot;
    if (general.isHavePage) return;
    stage.frameRate = 'mouse';
    if (!topUnder.isOpened(PageId.COMMON_REWARD_PAGE)) app.localStorageMgr.deleteBigCache();
  }
}
