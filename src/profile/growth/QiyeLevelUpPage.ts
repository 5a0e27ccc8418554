/*
 * Announces a new company level, either as a plain step or as a move to another district, together
 * with its reward. `setData` chooses the form; `onOpen` fills in the boxes from the rows of the
 * new level and the one before, and `stack` then fits the sheet around those that are visible.
 * `showReward` keeps the record numbers found in the reward in `records`, and `onClosed` uses them
 * to show the record pages once this page is gone.
 */
import { app } from '../../core/app';
import { pairsOf } from '../../core/pairs';
import { StringUtil } from '../../core/text/StringUtil';
import { type Node, timer } from '../../engine';
import { ItemData } from '../../objects/player/ItemData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { FireworksEffect } from '../../ui/effects/FireworksEffect';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';

const CELLS = 3;
const CELL_STEP = 116;
const places = [0, 1];
const bonuses = ['', '销量加成：{0}%', '艺人等级上限：{0}', '导师等级上限：{0}'];
const GAP = 16;
const BOTTOM = 60;

/** The company has reached another level, or with it another district. */
export class QiyeLevelUpPage extends PageBase {
  override readonly viewName = 'GeRenXinXi_QYSJUI';
  protected override _asset = [`${AssetPath.atlas_ui}xitongkaiqi.atlas`];
  private isDistrict = false;
  private records: readonly number[] = [];

  /** Whether the level lies in another district than the one before. */
  setData(isDistrict: boolean): void {
    this.isDistrict = isDistrict;
  }

  protected override onOpen(): void {
    const { view } = this;
    const level = app.player.GetCompanyLv();
    const [now, before] = [TemplateStore.getLvTempById(level), TemplateStore.getLvTempById(level - 1)];
    // Both rows are needed for the comparison; if either is missing, all three boxes stay hidden.
    const isFilled = !!now && !!before;
    view.box_0.visible = isFilled && !this.isDistrict;
    view.box_1.visible = isFilled && this.isDistrict;
    view.box_reward.visible = isFilled;
    if (isFilled) {
      view.txt_lv0.text = `企业等级：LV${before.id}`;
      view.txt_lv1.text = `企业等级：LV${now.id}`;
      if (this.isDistrict) this.showDistrict(now, before);
      // The reward is stored with the level that has been left: on reaching 11, the row of level
      // 10 is read.
      this.showReward(before.reward ?? []);
    }
    // Has to come after the boxes are shown or hidden, as the layout depends on their visibility.
    this.stack();
    const fireworks = view.addChild(new FireworksEffect());
    timer.once(200, this, () => fireworks.Play());
  }

  /** The records of the reward come on pages of their own: first the new ones. */
  protected override onClosed(): void {
    const { musicRecordMgr } = app;
    const { top } = app.uiRoot;
    const isRepeated = (record: number) => musicRecordMgr.checkRepeatRecord(record) ?? false;
    const show = (pageId: number, records: readonly number[], next?: () => void) => {
      // An empty list opens no page but goes straight on, so a reward with nothing but repeated
      // records still reaches the second page.
      if (records.length > 0) top.open<number>(pageId, (page) => page.setData(records), next);
      else next?.();
    };
    const fresh = this.records.filter((record) => !isRepeated(record));
    show(PageId.GET_RECORD_PAGE, fresh, () =>
      show(PageId.GET_REPEAT_RECORD_PAGE, this.records.filter(isRepeated)),
    );
  }

  private showDistrict(now: Row<'tb_lv'>, before: Row<'tb_lv'>): void {
    const { view } = this;
    const [old, fresh] = [pairsOf(before.lv_show), pairsOf(now.lv_show)];
    const systems = app.qiyeMgr.haveUnLock(app.player.GetJieQu());
    view.clip_lv.value = `${now.upper}`;
    view.box_lock.visible = systems.length > 0;
    for (const i of places) {
      // A missing pair counts as kind 0, whose text is empty, so its line stays blank.
      const [kind, value] = old[i] ?? [0, 0];
      const text = bonuses[kind] ?? '';
      view[`txt_old${i}`].text = StringUtil.substitute(text, value);
      // Old and new values are matched by position, for example 60 and 80 for the artists' limit.
      // Without a counterpart the old value is repeated.
      view[`txt_new${i}`].text = StringUtil.substitute(text, fresh[i]?.[1] ?? value);
      // There is room for two systems; further ones in the list are not shown, and an unused place
      // is hidden.
      const system = TemplateStore.getOpenTempById(systems[i] ?? 0);
      view[`img_${i}`].visible = !!system;
      view[`txt_system${i}`].visible = !!system;
      if (!system) continue;
      view[`img_${i}`].skin = `${AssetPath.ui}xitongkaiqi/${system.icon}.png`;
      view[`txt_system${i}`].text = system.name;
    }
  }

  private showReward(reward: readonly number[]): void {
    const { view } = this;
    // Items without a template are dropped here, so they count neither as records nor for the
    // centring below.
    const items = pairsOf(reward).flatMap(([item]) => TemplateStore.getItemTempById(item) ?? []);
    // For a record item, `pos` holds the number of the record: item 2003 stands for record 3.
    this.records = items.filter(({ type }) => type === ItemData.ITEM_TYPE_RECORD).map(({ pos }) => pos);
    this.initGridView('grid{0}', 0, CELLS, true);
    this.updateGridView(reward);
    const count = Math.min(items.length, CELLS);
    const { width, scaleX } = view.grid0;
    // Centres the row: the first cell's left edge to the last one's right edge spans (count - 1)
    // steps plus one scaled cell. With a box of 600 and cells of 100 at scale 1, three cells start
    // at (600 - 232 - 100) / 2 = 134.
    const left = (view.box_reward.width - (count - 1) * CELL_STEP - width * scaleX) / 2;
    for (let i = 0; i < count; i++) view[`grid${i}`].x = left + CELL_STEP * i;
  }

  /** The sheet is as tall as what stands on it. */
  private stack(): void {
    const { box_0, box_1, box_lock, box_reward, box_card, img_sheet } = this.view;
    const isTall = box_1.visible && box_lock.visible;
    // With no systems to show, the district box counts just down to one gap above `box_lock`, so
    // no empty space is left for it.
    const heightOf = (box: Node) => (box === box_1 && !isTall ? box_lock.y - GAP : box.height);
    // The stack starts at the place of `box_0` even when that box is hidden, so the district form
    // begins at the same height.
    let { y } = box_0;
    for (const box of [box_0, box_1, box_reward]) {
      if (!box.visible) continue;
      box.y = y;
      y += heightOf(box) + GAP;
    }
    // Takes back the gap added after the last box and puts the bottom margin in its stead.
    img_sheet.height = y - GAP + BOTTOM;
    box_card.y = (this.view.height - img_sheet.height) / 2;
  }
}
