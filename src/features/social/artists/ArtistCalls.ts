/*
 * Fills the call list on opening with a new row for each call, and destroys the rows on closing. A
 * row that changes its height fires CHANGE, and onUpdatePos then stacks them all again, so the
 * rows below follow a row while it unfolds.
 */
import { app } from '../../../core/app';
import { EngineEvent, type ViewOf } from '../../../engine';
import { StarMessage } from '../../../profile/phone/StarMessage';
import { ArtistCallRow } from './ArtistCallRow';

const GAP = 10;

/** The calls of the past, the latest first. */
export class ArtistCalls {
  private rows: ArtistCallRow[] = [];

  constructor(private readonly view: ViewOf<'kit.ArtistFriendsUI'>) {}

  openStarCall(): void {
    const { box_dh, box_calls, panel_dh } = this.view;
    box_dh.visible = true;
    this.rows = app.player.getStarMsgArr(StarMessage.TYPE_CALL).map((call) => {
      const row = box_calls.addChild(new ArtistCallRow());
      row.setData(call);
      row.listen(EngineEvent.CHANGE, this, this.onUpdatePos);
      return row;
    });
    this.onUpdatePos();
    panel_dh.scrollTo(0);
  }

  closeStarCall(): void {
    this.view.box_dh.visible = false;
    for (const row of this.rows) row.destroy();
    this.rows = [];
  }

  /**
   * Two shut rows of 143 stand at 0 and 153 and make the box 306 high, as a gap follows the last
   * one too.
   */
  private onUpdatePos(): void {
    let y = 0;
    for (const row of this.rows) {
      row.y = y;
      y += row.rootHeight + GAP;
    }
    this.view.box_calls.height = y;
  }
}
