/*
 * Lists the music boxes that the player holds and sends the chosen kind for one place to the
 * server. `setdata` names the place, a click sets `chosen`, and the button sends both and closes
 * the page.
 */
import { app } from '../../../../core/app';
import { EngineEvent, Handler } from '../../../../engine';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { heldBoxes } from '../musicBoxes';
import { type ChestPick, ChestPickRow } from './ChestPickRow';

/** The player chooses a music box for an empty place. */
export class PvemqBxkPage extends PageBase {
  override readonly viewName = 'HuanQiuXHS_BXKUI';
  protected override _asset = [`${AssetPath.atlas_ui}huanqiuxunhuisai.atlas`];
  private place = 0;
  /** The kind that is chosen, 0 for none. */
  private chosen = 0;

  setdata(place: number): void {
    this.place = place;
  }

  protected override onOpen(): void {
    const { list, btn_sure } = this.view;
    list.itemRender = ChestPickRow;
    list.selectEnable = false;
    list.mouseHandler = Handler.create(this, this.choose, undefined, false);
    this.scope.tap(btn_sure, this.confirm);
    this.showBoxes();
  }

  private showBoxes(): void {
    // The best boxes come first. heldBoxes builds a new array on each call, so sorting in place
    // leaves the templates alone.
    const boxes = heldBoxes(app.player).sort((a, b) => b.data.star - a.data.star);
    this.view.view_empty.visible = boxes.length === 0;
    this.view.list.array = boxes.map((box): ChestPick => ({ ...box, isselect: box.data.id === this.chosen }));
  }

  private choose({ type }: { readonly type: string }, i: number): void {
    const pick: ChestPick = this.view.list.array[i];
    // Events other than a click arrive here too. A click on the chosen row changes nothing, so the
    // list is not built again.
    if (type !== EngineEvent.CLICK || pick.data.id === this.chosen) return;
    this.chosen = pick.data.id;
    this.showBoxes();
  }

  private confirm(): void {
    app.network.call_mingqu_add_box(this.chosen, this.place);
    this.close();
  }
}
