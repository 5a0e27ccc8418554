/*
 * Shows one past call as a head that a tap folds open and shut. setData turns the ids of the
 * thread into lines that lie hidden behind the head, and turn slides them out or back. Meanwhile a
 * tween drives rootHeight, whose setter fires CHANGE, so that whoever stacks the rows can move the
 * others along.
 */
import { EngineEvent, type Node, tween } from '../../../engine';
import type { StarMessage } from '../../../profile/phone/StarMessage';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getNameSlice } from '../../../ui/display/texts';
import { createPageView } from '../../../ui/page/createPageView';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { FriendshipValueView } from './FriendshipValueView';
import { callerOf } from './phoneSpeakers';

/**
 * Height of a shut row, and also the y at which the first line comes to rest.
 */
const CLOSED = 143;
const LETTERS = 22;
/** Each line more takes so much longer; the first one goes the furthest. */
const [EACH, EARLIER, HEIGHT_EACH] = [100, 80, 20];

/** A call of the past. A tap lets its lines come out from behind it. Fires `CHANGE` with each change of its height. */
export class ArtistCallRow extends ItemViewBase {
  override readonly viewName = 'component.HaoYouT_YRHY_THJL2UI';
  /** By the place in the thread, which may have ids that nobody knows. */
  private lines: (Node | undefined)[] = [];
  private opened = false;
  private room = CLOSED;

  protected override onCreate(): void {
    this.listen(EngineEvent.CLICK, this, this.turn);
  }

  get isOpen(): boolean {
    return this.opened;
  }

  get rootHeight(): number {
    return this.room;
  }
  set rootHeight(height: number) {
    this.room = height;
    this.fire(EngineEvent.CHANGE);
  }

  setData({ nextArr }: StarMessage): void {
    const { view_head, txt_name } = this.view;
    const rows = nextArr.map((id) => TemplateStore.getTalkTempById(id));
    const caller = rows[0] && callerOf(rows[0]);
    txt_name.text = caller?.name ?? '';
    caller?.show?.(new FriendshipValueView(this.scope, view_head));
    // An unknown id leaves undefined in its place, so the timing in turn still goes by the place
    // in the thread. Index 0 puts each line behind what the row already holds.
    this.lines = rows.map((row) => {
      if (!row) return undefined;
      const line = createPageView('component.HaoYouT_YRHY_THJL3UI');
      line.txt_content.text = getNameSlice(row.content, LETTERS);
      return this.addChildAt(line, 0);
    });
    this.rootHeight = CLOSED;
  }

  private turn(): void {
    const { image_arrow } = this.view;
    const count = this.lines.length;
    ButtonTween.BtnTween(image_arrow);
    this.opened = !this.opened;
    image_arrow.skin = `ui/haoyou_pyq/tu_fy${this.opened ? 2 : 1}.png`;
    tween.clearAll(this);
    let end = CLOSED;
    this.lines.forEach((line, i) => {
      if (!line) return;
      // With three lines the durations are 300, 220 and 140. Opening waits as long again, so the
      // last line starts first; shutting waits 0, 80 and 160, so all arrive together after 300.
      const ms = EACH * count - EARLIER * i;
      tween.clearAll(line);
      tween.to(line, { y: this.opened ? end : 0 }, ms, 'sineOut', undefined, this.opened ? ms : EARLIER * i);
      if (this.opened) end += line.height;
    });
    const ms = HEIGHT_EACH * count + EARLIER;
    // With three lines the height takes 140 after a delay of 140 to open, in step with the last
    // line, and 140 after 160 to shut, ending with the lines at 300. Without lines the delay would
    // be negative, hence Math.max.
    const delay = this.opened ? ms : Math.max(EARLIER * (count - 1), 0);
    tween.to(this, { rootHeight: end }, ms, 'linear', undefined, delay);
    this.fire(EngineEvent.CHANGE);
  }
}
