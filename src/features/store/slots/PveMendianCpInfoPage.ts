/*
 * Shows the record on one shelf with its sales, the genre or star bonus, and the price and gain of
 * the next shelf level. The request from `setData` only names the shelf; its state is looked up
 * anew for each use. Taps send a request to the server or open the choice of another record, and
 * the display follows when the store or item manager reports a change and `refresh` runs. The
 * sales last shown are remembered, so that a rise can be counted up.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { whole } from '../../../core/math/rounding';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, timer } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { showRecordStars } from '../../../ui/display/stars';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { UIColor } from '../../../ui/registry/UIColor';
import { isWanted } from '../../../ui/root/gates';
import { showStars } from '../floor/showShelf';
import { PveMgr } from '../PveMgr';
import type { StoreSlot } from '../stores';
import { aboutGenre, percent } from './bonusTexts';
import type { PveSlotRequest } from './PveSlotRequest';

/**
 * The main quest that opens the change of records: it must be done or be the current one.
 */
const CHANGE_QUEST = 32;
/**
 * In milliseconds, split into 20 steps of 40 by `countOn`.
 */
const COUNT_TIME = 800;
const STAR = 32;

/** The record on a shelf, what helps it there, and the next level of the shelf. */
export class PveMendianCpInfoPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_XSXQUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying.atlas`];

  private request: PveSlotRequest | undefined;
  /**
   * The sales last shown, -1 before the first display, so that opening the page does not count up
   * from nothing.
   */
  private sale = -1;
  private record: RecordIcon | undefined;
  /**
   * The level that has been asked for. `rise` hands it over together with the message, and
   * `onChange` settles it once the shelf has reached it.
   */
  private readonly rising = this.scope.asking<number>();

  setData(request: PveSlotRequest): void {
    this.request = request;
  }

  /**
   * Undefined for an empty shelf as well as for a missing store or request, so callers need a
   * single check. It is not kept in a field, because the server can change the shelf while the
   * page is open.
   */
  private get shelf(): StoreSlot | undefined {
    const { request } = this;
    const slot = request && app.pveMgr.getMendDianInfoById(request.mendian_id)?.info[request.postion];
    return slot?.musicId ? slot : undefined;
  }

  /**
   * Tests only the record that `getMaxRecord` gives. Without a request it asks for store 0 and
   * shelf 0.
   */
  private get hasBetter(): boolean {
    const { pveMgr, musicRecordMgr } = app;
    const { mendian_id = 0, postion = 0 } = this.request ?? {};
    const best = musicRecordMgr.getMaxRecord();
    return !!best && pveMgr.isMenDianCpCanChange(pveMgr.getMendDianInfoById(mendian_id), postion, best.id);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    // Must exist before `refresh`, which skips the icon when there is none.
    this.record = new RecordIcon(view.view_cp);
    scope.tap(view.btn_up, this.rise);
    scope.tap(view.btn_change, this.change);
    scope.listen(app.pveMgr, PveMgr.CHANGED, this.onChange);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.onChange);
    this.refresh();
    if (isWanted(QuestType.CITIES) && this.hasBetter) this.addGuideEffect('btn_change');
  }

  private onChange(): void {
    const { shelf: slot } = this;
    // A change of items may arrive before the new level does. If level 4 was asked for and the
    // shelf is still at 3, the request stays open; at 4 or above it is answered.
    if (slot) this.rising.answered((level) => slot.storeLv >= level);
    this.refresh();
  }

  private refresh(): void {
    const { view, shelf: slot } = this;
    // A shelf that has become empty leaves the last display as it was.
    if (!slot) return;
    const { musicId, musicStars, musicSale } = slot;
    const temp = TemplateStore.getChangpianTempById(musicId);
    view.txt_name.text = temp?.name ?? '';
    view.image_label.skin = getMusicLabelSkin(temp?.label[0] ?? 0);
    this.record?.setData(musicId);
    showRecordStars(view.view_star, musicStars);
    this.showBonus(slot, temp?.label[0] ?? 0);
    this.showLevel(slot);
    // Only a rise above sales already shown is animated. The first display and a fall are written
    // at once, and equal sales touch nothing, so a change of items does not disturb a running
    // count.
    if (this.sale >= 0 && musicSale > this.sale) this.countUp(this.sale, musicSale);
    else if (musicSale !== this.sale) view.txt_sale.innerHTML = TextHelper.sampleNum(musicSale);
    // Set after the comparison, which needs the old value.
    this.sale = musicSale;
  }

  private showBonus({ postion_temp, musicStars }: StoreSlot, genre: number): void {
    const { view } = this;
    const { add, limit, star_number, star_add } = postion_temp;
    // The genre goes first: stars are shown only on a shelf without a genre bonus. With neither,
    // `image_none` appears.
    const hasStars = add <= 0 && star_number > 0;
    view.image_slot_label.visible = add > 0;
    view.image_none.visible = add <= 0 && !hasStars;
    view.txt_add.visible = add > 0 || hasStars;
    showStars(view, hasStars ? star_number : 0, musicStars, 200, STAR);
    // The text moves right to make room for the stars and gets narrower by as much: 216 + 324 and
    // 114 + 426 both end at 540.
    view.txt_add.x = hasStars ? 216 : 114;
    view.txt_add.width = hasStars ? 324 : 426;
    if (add > 0) {
      view.image_slot_label.skin = getMusicLabelSkin(limit);
      view.image_slot_label.gray = genre !== limit;
      view.txt_add.innerHTML =
        genre === limit ? aboutGenre('放置了{0}曲风唱片，总销量+{1}', limit, add) : '曲风加成：(未达成)';
    } else if (hasStars) {
      // Stars beyond the limit bring nothing. With a limit of 5 and 2 per cent for each, a record
      // with 7 stars shows 5 and 10 per cent, as `shelfBonus` counts them.
      const counted = Math.min(musicStars, star_number);
      view.txt_add.innerHTML = `满足${counted}颗星总销量+${percent(counted * star_add)}`;
    }
  }

  private showLevel({ storeLv, musicId, musicSale, index }: StoreSlot): void {
    const { view } = this;
    const { pveMgr } = app;
    // Only reached with a slot, and a slot is only found through a request.
    const store = this.request!.mendian_id;
    // Level rows count shelves from 1, `index` counts from 0, hence the 1 that is added. A level
    // without a row adds 0.
    const addAt = (level: number) => pveMgr.getStoreLvInfo(store, index + 1, level)?.add ?? 0;
    const text = (level: number) => `销量加成：${addAt(level)}%`;
    const isMost = storeLv >= pveMgr.getStoreMaxLv(store, index + 1);
    view.txt_lv0.innerHTML = `LV.${storeLv}`;
    view.txt_lv_add0.innerHTML = text(storeLv);
    view.image_max.visible = isMost;
    view.box_next.visible = view.box_cost.visible = view.btn_up.visible = !isMost;
    // Cleared before the return, so that the gain of the last step does not stay on a shelf at its
    // highest level.
    view.txt_gain.innerHTML = '';
    if (isMost) return;
    const next = storeLv + 1;
    view.txt_lv1.innerHTML = `LV.${next}`;
    view.txt_lv_add1.innerHTML = text(next);
    // The sales at the next level less the present ones: 1250 against 1200 shows +50. No gain
    // leaves the text empty.
    const gain = pveMgr.getSaleByPos(pveMgr.getMendDianInfoById(store), index, musicId, next) - musicSale;
    if (gain > 0)
      view.txt_gain.innerHTML = `<span style='color:${UIColor.COLOR_DARK_GREEN}'>+${TextHelper.sampleNum(gain)}</span>`;
    showPrice(view.image_cost, view.txt_cost, pveMgr.getStoreLvInfo(store, index + 1, next)?.cost ?? [0, 0]);
  }

  /** The figure runs from the old sales to the new ones. */
  private countUp(from: number, to: number): void {
    const { view } = this;
    const glow = view.box_eff.addChild(new EffectSprite(EffectTable.EFFECT_MD_CHANGE, true));
    // Each rise adds a new effect to the box, so it has to remove itself when it has played.
    glow.listenOnce(EngineEvent.COMPLETE, glow, () => glow.destroy());
    glow.play();
    this.countOn({ part: 0 }, from, to);
  }

  private countOn(run: { part: number }, from: number, to: number): void {
    // `run` is one object handed from step to step, which is how the progress survives between
    // timer calls. From 1000 to 1200 the first step shows 1010. The limit of 1 keeps rounding
    // errors from running past `to` and ends the chain.
    run.part = Math.min(run.part + 1 / 20, 1);
    this.view.txt_sale.innerHTML = TextHelper.sampleNum(whole(from + (to - from) * run.part));
    if (run.part < 1) timer.once(COUNT_TIME / 20, this, this.countOn, [run, from, to]);
  }

  private rise(): void {
    const { shelf: slot, request } = this;
    if (!slot || !request) return;
    const { mendian_id: store, postion } = request;
    const next = slot.storeLv + 1;
    // No price means there is no next level, and the tap does nothing.
    const cost = app.pveMgr.getStoreLvInfo(store, postion + 1, next)?.cost;
    if (!cost) return;
    // `cost` holds the material and then the amount. It is checked before asking, so a lack of
    // material leaves no request open.
    if (app.itemMgr.getMaterialCount(cost[0]) < cost[1]) app.showTip('当前材料不足，进行门店宣传可获得材料~');
    else this.rising.ask(next, () => app.network.call_store_music_lv(store, postion));
  }

  private change(): void {
    const { request } = this;
    const player = app.player;
    if (!player.GetZhuXianBit(CHANGE_QUEST) && player.GetZhuXianId() !== CHANGE_QUEST) {
      app.showTip('完成主线任务开启哦！');
      return;
    }
    // The same request goes on to the page of choice, which then works on the same shelf.
    if (request) app.open(PageId.PVE_MENDIAN_CPK, request);
    this.close();
  }
}
