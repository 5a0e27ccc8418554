/*
 * Shows a list of records with one marked, and leaves the confirmed position in `selectIndex` for
 * whoever opened the page. A click just moves the mark; closing without the button leaves -1,
 * which the opener takes as no choice.
 */
import { EngineEvent, Handler, type PointerInput } from '../../../../engine';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import type { OverseaBagSlot } from '../OverseaBagSlot';
import { OverseaRecordItem } from './OverseaRecordItem';
import { RecordPickRow } from './RecordPickRow';

/** Lets the player pick one of the records that wait. */
export class MusicRecordList2Page extends PageBase {
  /** To mix it, or to sell it. */
  static readonly TYPE_HC = 0;
  static readonly TYPE_FX = 1;

  override readonly viewName = 'LuZhi_CPLBUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi_cf.atlas`];

  /** The position that the player has confirmed, -1 for none. */
  selectIndex = -1;
  private selected = -1;
  private items: readonly OverseaRecordItem[] = [];

  static itemOf({ cpID, cpName, sale, isGold, pjState, endTime, star }: OverseaBagSlot): OverseaRecordItem {
    // Some names differ: `pjState` of the slot becomes `state` of the item.
    const item = new OverseaRecordItem(cpID);
    return Object.assign(item, { name: cpName, sale, isGold, state: pjState, endTime, star });
  }

  setData(mode: number, items: readonly OverseaRecordItem[], position: number): void {
    const { view } = this;
    this.items = items;
    view.box_empty.visible = items.length === 0;
    view.btn_sure.label = mode === MusicRecordList2Page.TYPE_HC ? '合成' : '发行';
    this.select(position);
  }

  protected override onOpen(): void {
    const { list, btn_sure } = this.view;
    list.itemRender = RecordPickRow;
    // The rows carry `isSelected` themselves, so the list's own selection stays off.
    list.selectEnable = false;
    list.mouseHandler = Handler.create(this, this.onRow);
    this.scope.tap(btn_sure, this.confirm);
  }

  private onRow({ type }: PointerInput, position: number): void {
    if (type === EngineEvent.CLICK) this.select(position);
  }

  private select(position: number): void {
    this.selected = position;
    // A new array is built for each choice so that the rows get their new mark; -1 marks none.
    this.view.list.array = this.items.map((item, i) => ({ item, isSelected: i === position }));
  }

  private confirm(): void {
    // Set before closing, because the opener reads it when the page closes.
    this.selectIndex = this.selected;
    this.close();
  }
}
