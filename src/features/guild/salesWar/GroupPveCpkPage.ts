/*
 * Lists the player's records, previews what the chosen one would add to the guild's goal, and
 * sells it. The list comes from the server: `onRecords` stores it and chooses the first record,
 * and `choose` redraws the cells and moves the preview bar. `sell` sends the choice, clears it and
 * asks for the list again. The goal, the theme and the sales left come from `war` and are read
 * anew at each redraw.
 */
import { app } from '../../../core/app';
import { ratio, whole } from '../../../core/math/rounding';
import { readList } from '../../../core/readJson';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler, type PointerInput, tween } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabel } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { followGuild } from '../followGuild';
import { GroupPveRecordCell, type SalesRecord } from './GroupPveRecordCell';
import { currentGoal, currentTheme, hasReward, salesLeft, showChest } from './war';

const orange = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_CHENG);

/** What a record would bring to the guild today. */
export function worthOf({ id, sale }: Pick<SalesRecord, 'id' | 'sale'>): number {
  // Only the first label of the record is compared with the first song id of the theme. With
  // `sale` 250 and `add` 20 a match gives 250 * 120 / 100 = 300; another genre, or no theme,
  // leaves 250.
  const theme = currentTheme();
  const [genre] = TemplateStore.getChangpianTempById(id)?.label ?? [];
  return whole((sale * (100 + (theme && theme.song_id[0] === genre ? theme.add : 0))) / 100);
}

/** Lets the player sell a record for his guild. */
export class GroupPveCpkPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_CPKUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying.atlas`];
  private records: readonly SalesRecord[] = [];
  /** −1 while nothing can be sold: also until the list is new after a sale. */
  private chosen = -1;
  /**
   * Holds the state of the request for the goal's reward; the operation result reports back to it
   * in `onOpen`.
   */
  private readonly claiming = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope, this.showSales);
    for (const unused of [view.box_star, view.txt_star, view.image_none]) unused.visible = false;
    view.image_worse.visible = true;
    view.image_worse.text = '前往录制更多唱片';
    view.label_tips1.text = '暂无唱片';
    view.label_tips2.visible = false;
    view.label_chat.text = '前往录制~';
    view.btn_add.label = '销 售';
    view.cp_list.itemRender = GroupPveRecordCell;
    view.cp_list.selectEnable = false;
    view.cp_list.mouseHandler = Handler.create(this, this.onRecord);
    view.cp_list.array = [];
    scope.tap(view.btn_get, this.claim);
    scope.tap(view.btn_go, this.record);
    scope.tap(view.label_chat, this.record);
    scope.tap(view.btn_add, this.sell);
    scope.receive(Protocol.MSG_JITUAN_PVE_RECORD_LIST, this.onRecords);
    scope.result('OPRATE_JITUAN_PVE_LV_REWARD', () => this.claiming.answered());
    scope.watch(app.player, 'JtPveCount', this.showCount);
    // The preview bar may still be moving when the page closes, so its tween is ended with the
    // scope.
    scope.add(() => tween.clearAll(view.pro_pre));
    // The receiver is registered above before the list is asked for. What is drawn below needs
    // only data that is already there.
    app.network.call_jituan_pve_record_list('');
    this.showTheme();
    this.showSales();
    this.showCount();
  }

  private showTheme(): void {
    const { view } = this;
    const theme = currentTheme();
    const genre = theme ? getMusicLabel(theme.song_id[0]) : '';
    view.txt_lv.innerHTML = theme ? `今日主题　${`${orange(genre)} 曲风唱片`}` : '今日主题';
    view.txt_label.innerHTML = theme
      ? StringUtil.substitute('销售{0}唱片, 销售额{1}', orange(genre), orange(`+${theme.add}%`))
      : '';
  }

  /**
   * Draws the goal as it stands now. Both bars go to the same value, so a preview that was showing
   * is dropped until a record is chosen again.
   */
  private showSales(): void {
    const { view } = this;
    const state = currentGoal();
    if (!state) return;
    const { goal, isDone, sales, shown } = state;
    const sum = TextHelper.sampleNum(shown);
    view.txt_sale.innerHTML = `总销量:${sum}`;
    view.txt_rate.text = `${sum}/${TextHelper.sampleNum(goal.target)}`;
    // A running tween would go on writing to the bar after the value set here.
    tween.clearAll(view.pro_pre);
    view.pro.value = view.pro_pre.value = isDone ? 1 : ratio(sales, goal.target);
    showChest(view.btn_get, view.ani_get);
  }

  private showCount(): void {
    this.view.txt_limit.text = `剩余次数：${salesLeft()}`;
  }

  // The records.

  private onRecords(_: number, { data }: MessageRecord<'jituan_pve_record_list'>): void {
    const { view } = this;
    this.records = readList<SalesRecord>(data);
    view.box_empty.visible = this.records.length === 0;
    // The first record is chosen at once, so the preview and the sell button work without a tap.
    // An empty list gives −1.
    this.choose(this.records.length > 0 ? 0 : -1);
    this.openEffList(view.cp_list);
  }

  private onRecord({ type }: PointerInput, index: number): void {
    if (type === EngineEvent.CLICK && this.records[index]) this.choose(index);
  }

  /**
   * Takes an index into `records`, or −1 for no choice. The whole array is built again because the
   * mark of the selection is part of each cell's data.
   */
  private choose(index: number): void {
    const { view, records } = this;
    this.chosen = index;
    view.cp_list.array = records.map((record, i) => ({ record, isSelected: i === index }));
    const state = currentGoal();
    const record = records[index];
    // For −1 there is no record, so the marks are cleared but the bar stays where it is.
    if (!state || !record) return;
    const { goal, isDone, sales } = state;
    tween.clearAll(view.pro_pre);
    // The preview starts from the present sales each time, so going from one record to another
    // does not add them up. With 300 sold of 1200 and a record worth 300, the bar runs from 300 to
    // 600.
    view.pro_pre.value = isDone ? 1 : ratio(sales, goal.target);
    if (!isDone)
      tween.to(view.pro_pre, { value: ratio(sales + worthOf(record), goal.target) }, 300, 'sineOut');
  }

  // What the player does.

  private claim(): void {
    if (hasReward()) this.claiming.ask(true, () => app.network.call_jituan_pve_reward());
  }

  /**
   * Leaves for recording: the guild pages are closed along with this one, so that they do not stay
   * open behind it.
   */
  private record(): void {
    const { general } = app.uiRoot;
    app.musicMgr.updateMusicProcess();
    for (const page of [PageId.GROUP_PVE_MAIN_PAGE, PageId.GROUP_MAIN_PAGE]) general.close(page);
    this.close();
  }

  /**
   * The reasons for a refusal are tried in order: no sales left, then no records. If records exist
   * but none is chosen, nothing happens.
   */
  private sell(): void {
    const record = this.records[this.chosen];
    if (salesLeft() <= 0) app.showTip('今日销售次数已用完~');
    else if (this.records.length === 0) app.showTip('还没有可销售的唱片~');
    else if (record) {
      app.network.call_jituan_pve_record(record.code_id);
      // Clearing the choice right after sending makes a second tap find no record, so the same one
      // is not sent twice before the new list arrives.
      this.choose(-1);
      app.network.call_jituan_pve_record_list('');
    }
  }
}
