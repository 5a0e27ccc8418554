/*
 * Lists the places of the player, or the shows of another company, and sells longer leases for the
 * player's own. The type decides the source: own places are read through updataInfo() on opening
 * and after each change of MyBusinessInfo, while another's venues come in through setData(). Both
 * ways end in showInfo(), which redraws title, income, list and prices. The selection is shared by
 * the list and lease(), and is kept as a slot's index, not as a row number.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { EngineEvent, Handler, type PointerInput } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { PageBase } from '../../../../ui/page/PageBase';
import { showPrice } from '../../../../ui/popups/purchase/showPrice';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { openPage } from '../../../../ui/root/openPage';
import type { Venue } from '../Venue';
import { MyVenueCell } from './MyVenueCell';
import { incomeOf, Owner, ownSlots, type ShowSlot, slotsOfOther } from './slots';

const LEASES = [1, 2] as const;
type Lease = (typeof LEASES)[number];

/** How often a lease has been bought today. */
const usesOf = (k: Lease) => (k === 1 ? app.player.GetBusinessAddTime1() : app.player.GetBusinessAddTime2());
const leaseRow = (k: Lease) => TemplateStore.getBusiness_addtimeTempById(k);

/** Where the company performs, and how to perform longer; or where another company does. */
export class ShangyeyanchuMyVenuePage extends PageBase {
  override readonly viewName = 'ShangYeYanChu_WDYCCGUI';
  private type: number = Owner.PLAYER;
  private slots: readonly ShowSlot[] = [];
  /** The server's number of the chosen place: the list may change its order. */
  private selected = -1;
  /** A second tap would pay again. */
  private readonly leasing = this.scope.asking();

  setData(venues: readonly Venue[], type: number): void {
    this.type = type;
    this.selected = -1;
    this.slots = slotsOfOther(venues);
    // Before opening, the data is only stored; onOpen() draws it then.
    if (this.isOpened) this.showInfo();
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = MyVenueCell;
    // The list's own selection is off because the page keeps the choice itself and passes it to
    // the cells as isSelected.
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onSlot);
    for (const k of LEASES) scope.tap(view[`btn_buy${k}`], this.lease, [k]);
    scope.tap(view.btn_record, () => openPage(PageId.SHANGYEYANCHU_MY_RECORD));
    scope.watch(app.player, 'MyBusinessInfo', this.updataInfo);
    scope.watch(app.player, ['BusinessAddTime1', 'BusinessAddTime2'], this.onLeased);
    scope.watch(app.player, 'Diamond', this.updataBuy);
    if (this.type === Owner.PLAYER) this.updataInfo();
    else this.showInfo();
  }

  private updataInfo(): void {
    // The watch also fires while another company is shown; without this check the player's own
    // places would replace that list.
    if (this.type !== Owner.PLAYER) return;
    this.slots = ownSlots();
    this.showInfo();
  }

  private showInfo(): void {
    const { view, slots, type } = this;
    // A venue with keep_award[1] of 50 and a buff_count of 200, with syycAdd at 10, gives 50 *
    // 1200 * 110 / 100000 = 66 a minute.
    const income = incomeOf(slots);
    view.image_title.skin = `${AssetPath.ui}shangyeyanchu1/bt_${type === Owner.OTHER ? 't' : 'w'}dyccg.png`;
    view.txt_all.text = income > 0 ? `总收益：${TextHelper.sampleNum(income)}/分钟` : '';
    this.showSlots();
    this.updataBuy();
  }

  private showSlots(): void {
    // New row objects are built each time, so every cell learns whether it is still the chosen
    // one.
    this.view.list.array = this.slots.map((slot) => ({ slot, isSelected: slot.index === this.selected }));
  }

  private updataBuy(): void {
    const { view } = this;
    for (const k of LEASES) {
      const row = leaseRow(k);
      if (!row) continue;
      const { name, describe, buy_limit, cost } = row;
      view[`txt_name${k}`].text = name;
      view[`txt_desc${k}`].innerHTML = describe;
      // With a buy_limit of 3 and one use, 2 is shown.
      view[`txt_count${k}`].text = `剩余次数：${buy_limit - usesOf(k)}`;
      showPrice(view[`image_cost${k}`], view[`txt_cost${k}`], cost);
      view[`btn_buy${k}`].disabled = this.type === Owner.OTHER;
    }
  }

  private onSlot({ type }: PointerInput, i: number): void {
    const slot = this.slots[i];
    // The handler gets other pointer events besides clicks. A click past the last slot or on the
    // chosen one changes nothing.
    if (type !== EngineEvent.CLICK || !slot || slot.index === this.selected) return;
    this.selected = slot.index;
    this.showSlots();
  }

  private lease(k: Lease): void {
    const row = leaseRow(k);
    // Looked up by index because own shows are sorted to the front: row 0 may hold the place with
    // index 3. While selected is -1 nothing is found.
    const slot = this.slots.find(({ index }) => index === this.selected);
    if (!row || this.leasing.isWaiting) return;
    // Covers both no choice and a chosen place without a show, whose info_flag is 0.
    if (!slot?.info_flag) app.showTip('请先选择要租赁的场馆！');
    else if (usesOf(k) >= row.buy_limit) app.showTip('剩余次数不足！');
    else if (app.itemMgr.checkItemCount(row.cost))
      this.leasing.ask(true, () => app.network.call_business_add_time(slot.index, k));
  }

  private onLeased(): void {
    // A change in either count of leases serves as the answer that lets the next purchase through.
    this.leasing.answered();
    this.updataBuy();
  }
}
