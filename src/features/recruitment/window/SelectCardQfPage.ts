/*
 * Offers up to three themes other than the present one and asks the server to switch to the chosen
 * one for a price. showOffer fills the slots and starts the countdown; when that reaches zero,
 * countDown calls showOffer again, which reads the theme and the end time afresh. The choice is
 * kept as a slot, and confirm looks up its theme in `offer`.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { themesOf } from '../rules/pools';

const SLOTS = [0, 1, 2] as const;
const FIRST_THEME = 1;

/** Another theme for the themed pool, in place of the one of today. */
export class SelectCardQfPage extends PageBase {
  override readonly viewName = 'ChouKa_QFXZUI';
  protected override _asset = [`${AssetPath.atlas_ui}chouka.atlas`];
  /** The theme of each slot. */
  private offer: number[] = [];
  /**
   * An index into `offer`, not the id of a theme; it stays the same when the offer is rebuilt.
   */
  private chosen = 0;
  /** Seconds of the server. */
  private endTime = 0;

  protected override onOpen(): void {
    const { view, scope } = this;
    for (const slot of SLOTS) scope.tap(view[`image_type_${slot}`], this.choose, [slot]);
    scope.tap(view.btn_sure, this.confirm);
    scope.watch(app.player, 'Diamond', this.showCost);
    this.choose(0);
    this.showOffer();
  }

  private get cost(): readonly number[] {
    return TemplateStore.getConfigTempById(1)?.switch_cost ?? [];
  }

  private showOffer(): void {
    const { view } = this;
    const player = app.player;
    // An id of 0 means that no theme is set, and the first one then counts as current.
    const current = player.GetZhuTiChouKaId() || FIRST_THEME;
    const others = themesOf(TemplateStore.data).filter(({ id }) => id !== current);
    // With themes 1 to 4 and 2 as the current one, this gives [1, 3, 4]. With fewer others the
    // list is shorter: the spare slots are hidden, and confirm finds no theme for them.
    this.offer = others.slice(0, SLOTS.length).map(({ id }) => id);
    for (const slot of SLOTS) {
      const row = others[slot];
      view[`image_type_${slot}`].visible = !!row;
      if (row) view[`image_type_${slot}`].skin = `${AssetPath.ui}chouka/${row.banner}.jpg`;
    }
    view.txt_type.text = TemplateStore.getPumping_activityTempById(current)?.name ?? '';
    this.showCost();
    this.endTime = player.GetZhuTiChouKaEndTime();
    // This method also runs from countDown, so the old countdown is removed before another is
    // started.
    timer.clear(this, this.countDown);
    // Once the end has passed there is nothing to count. Starting anyway would reach zero at each
    // tick and rebuild the offer each time.
    if (this.endTime <= app.now) return;
    this.scope.everySecond(this.countDown);
  }

  private showCost(): void {
    const { lab_cost } = this.view;
    const price = this.cost[1] ?? 0;
    const isShort = price > app.player.GetDiamond();
    lab_cost.text = TextHelper.sampleNum(price);
    lab_cost.color = isShort ? UIColor.COLOR_COST_RED : UIColor.COLOR_WHITE;
  }

  private countDown(): void {
    // A part of a second counts: with none left the offer would be built anew without end.
    const rest = Math.max(Math.ceil(this.endTime - app.now), 0);
    this.view.txt_time.text = `下次刷新：${Sync.getTimeShortStr8(rest)}`;
    if (rest === 0) this.showOffer();
  }

  private choose(slot: number): void {
    this.chosen = slot;
    for (const other of SLOTS) this.view[`image_sel_${other}`].visible = other === slot;
  }

  private confirm(): void {
    const theme = this.offer[this.chosen];
    // Stops at an empty slot, at a missing price, and when the player cannot pay; the page then
    // stays open for another choice.
    if (!theme || this.cost.length === 0 || !app.itemMgr.checkItemCount(this.cost)) return;
    app.network.call_star_zhaomu_zhuti(theme);
    this.close();
  }
}
