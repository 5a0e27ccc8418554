/*
 * Lets the player pick one of the offered records, in a normal recording or in a golden challenge.
 * Opening sorts the records and lays out places for them; from then on a record and its place
 * share an index, by which taps, swaps and the guide find them. A change of mode marks the records
 * at once, then sends the places out and back one after another, so that each is redrawn while it
 * is away. A tap either tells why the record is closed, offers another challenge or hands the
 * record on to its details.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { LocalStorageMgr } from '../../../core/platform/LocalStorageMgr';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { EngineEvent, timer } from '../../../engine';
import { RecordQuality } from '../../../objects/qualities';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { SystemId } from '../../../ui/registry/SystemId';
import { UIColor } from '../../../ui/registry/UIColor';
import { isGuided, isOpen, isWanted } from '../../../ui/root/gates';
import { openPage } from '../../../ui/root/openPage';
import type { OfferedRecord } from '../data/choices';
import { AwardPanel } from '../panels/AwardPanel';
import { RhythmGauge } from '../panels/RhythmGauge';
import { pushLesson } from '../tips/pushLesson';
import { OfferedRecordCard, OfferedRecordCell, type OfferPlace } from './OfferedRecordCell';

/** More records stand in a grid, without their details. */
const FEW = 4;
const LINE = 228;
/**
 * Height of the first line by the number of records. The others follow at a distance of LINE, so
 * three records stand at 312, 540 and 768.
 */
const tops: Readonly<Record<number, number>> = { 1: 532, 2: 200, 3: 312, 4: 200 };
/**
 * Milliseconds between one place and the next, on opening and in a swap. With FIRST before them,
 * the fourth place starts at 200 + 3 * 80 = 440.
 */
const STEP = 80;
const FIRST = 200;
/** An old one leaves, is turned into the new one, and that comes. */
const SWAP = { turned: 250, back: 300, whole: 550 };

/**
 * A function, so that the row is looked up at each use and not when the module loads.
 */
const config = () => TemplateStore.getLz_configTempById(1);

/** Which of the offered records shall be made, in a normal recording or in a golden challenge. */
export class MusicRecordSelectPage extends PageBase {
  override readonly viewName = 'LuZhi2_CPXZUI';
  protected override _asset = ['luzhi_cpxz', 'luzhi_tongyong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  private records: readonly OfferedRecord[] = [];
  private places: readonly OfferPlace[] = [];
  private gold = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.btn_close.visible = !isGuided(GuideId.GUID_LUZHI);
    // The VIP lock counts before quality: a locked SSR stands behind an open N.
    this.records = app.musicMgr.getAllMusicRecordInfo().sort(
      highestFirst(
        ({ isVipLock }) => (isVipLock ? 0 : 1),
        ({ quality }) => quality,
      ),
    );
    // Needs the sorted records, because their number decides between lines and grid. Sorting again
    // later would break the indices that the listeners below are given.
    this.places = this.layOut();
    for (const part of [new RhythmGauge(view), new AwardPanel(view)]) scope.add(() => part.end());
    this.places.forEach((place, i) => {
      place.card.listen(EngineEvent.CLICK, this, this.choose, [i]);
      place.setData(this.records[i]);
      place.showTween(FIRST + STEP * i);
      scope.add(() => place.clear());
    });

    // Without a config row the threshold is 0 and the bonus reads 0%.
    const { jinqu_show = 0, gold_add = 0 } = config() ?? {};
    // Must be set before showMode and showRemaining, which both read this visibility for the
    // pictures around the button.
    view.btn_jq.visible = app.player.GetCompanyScale() >= jinqu_show;
    view.label_jqSale.text = `销量+${gold_add}%`;
    // The button also shows while the system is still closed, then with a lock on it.
    view.image_jqLock.visible = view.btn_jq.visible && !this.canGoForGold;
    this.showMode();
    this.showRemaining();
    scope.tap(view.btn_jq, this.changeMode);
    scope.tap(view.image_pjxq, openPage, [PageId.MUSIC_MAX]);
    // Challenges can be used or bought while the page is open, so the numbers follow the player's
    // data.
    scope.watch(app.player, ['RecordGoldCount', 'RecordGoldBuyCount'], this.showRemaining);
    if (this.canGoForGold) pushLesson(LocalStorageMgr.IS_FIRST_JQ);
    this.pointAtGold();
  }

  protected override onClose(): void {
    app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  /** Whether the player goes for gold. */
  get isGold(): boolean {
    return this.gold;
  }
  /**
   * Swaps the whole page to the other mode, even if it is the present one. It doesn't ask whether
   * the gold system is open; changeMode does that for the button.
   */
  set isGold(isGold: boolean) {
    this.gold = isGold;
    this.showMode();
    const { btn_jq } = this.view;
    // Stays off until the last place is back, so that a second tap can't start a swap in the
    // middle of this one.
    btn_jq.disabled = true;
    // The records change before their places do, so a tap during the swap is already judged by the
    // new mode.
    for (const record of this.records) record.isGold = isGold;
    this.places.forEach((place, i) => {
      place.hideTween(STEP * i);
      // Waits until the place has moved out, then fills it and lets it start back 300 - 250 = 50
      // ms later. The place is the owner of the timer, so its own clear() also cancels a swap that
      // is under way.
      timer.once(STEP * i + SWAP.turned, place, () => {
        place.setData(this.records[i]);
        place.showTween(SWAP.back - SWAP.turned);
      });
    });
    // The last place starts latest: with two records the button returns after 80 + 550 = 630 ms,
    // with six after 950.
    timer.once(STEP * (this.records.length - 1) + SWAP.whole, this, () => {
      btn_jq.disabled = false;
      this.pointAtGold();
    });
  }

  /** Shows the way to the golden challenge that the main quest wants, if there is a record good enough. */
  private pointAtGold(): void {
    // The old hint goes first, since after a swap it may belong on another node or nowhere.
    this.clearGuideEffect();
    // Open records come first by quality, so this finds the best one that is allowed.
    const place = this.records.findIndex(
      ({ quality, isVipLock }) => quality >= RecordQuality.SR && !isVipLock,
    );
    if (place < 0 || !this.canGoForGold || !isWanted(QuestType.GOLD)) return;
    // In normal mode the hint leads to the button, and after the switch to the record itself.
    this.onLoadGuideAssetOver(this.gold ? this.places[place].card : this.view.btn_jq);
  }

  private get canGoForGold(): boolean {
    return isOpen(SystemId.SYS_GOLD);
  }

  /** A few records have lines of their own, many stand in a grid. */
  private layOut(): OfferPlace[] {
    // The view has both layouts ready. One box is hidden, and in the other the cells beyond the
    // number of records.
    const { view } = this;
    const count = this.records.length;
    const isFew = count <= FEW;
    view.box_cp.visible = isFew;
    view.box_cpMore.visible = !isFew;
    if (!isFew) {
      const cards = ([1, 2, 3, 4, 5, 6] as const).map((i) => view[`view_cp${i}`]);
      cards.forEach((card, i) => {
        card.visible = i < count;
      });
      return cards.slice(0, count).map((card) => new OfferedRecordCard(card));
    }
    const lines = ([1, 2, 3, 4] as const).map((i) => view[`view_${i}`]);
    lines.forEach((line, i) => {
      line.visible = i < count;
      line.y = tops[count] + LINE * i;
    });
    return lines.slice(0, count).map((line) => new OfferedRecordCell(line));
  }

  private showMode(): void {
    const { view, gold } = this;
    view.btn_jq.skin = `ui/luzhi_cpxz/btn_${gold ? 'ptlz' : 'jqtz'}.png`;
    view.image_title.skin = `ui/luzhi_cpxz/tu_tzbt${gold ? 2 : 1}.png`;
    // Depends on the button's visibility, as does the count in showRemaining.
    view.image_jqSale.visible = !gold && view.btn_jq.visible;
    view.label_jqTips.visible = view.box_tips.visible = gold;
    this.showRemaining();
  }

  private showRemaining(): void {
    const { view, gold } = this;
    const left = app.player.getRemainGoldCount();
    view.image_jqCount.visible = view.btn_jq.visible && this.canGoForGold && !gold && left > 0;
    view.label_jqCount.text = `${left}/${config()?.gold_time ?? 0}`;
    view.label_tips.innerHTML = `今日还可挑战${HtmlUtil.addHtmlColor(left, UIColor.COLOR_GREEN)}次(录制难度增加)`;
    // The text has to be set before it is measured. The box then takes its width from the label,
    // because the number in it can grow or shrink.
    view.label_tips.width = view.label_tips.textWidth;
    view.box_tips.width = view.label_tips.width + 41;
    view.box_tips.centerX = 0;
  }

  private changeMode(): void {
    // The button can be tapped while it shows its lock, so the system is checked here again.
    if (!app.guideMgr.getSysopen(SystemId.SYS_GOLD, true)) return;
    this.isGold = !this.gold;
  }

  private choose(place: number): void {
    const record = this.records[place];
    // Runs before the checks, so a refused tap is answered too.
    ButtonTween.BtnTweenThree(this.places[place].pressed);
    // The order decides which reason is given when several apply: quality, then VIP level, then
    // challenges left. Only a record in gold mode needs a challenge.
    if (record.isLock) app.showTip('只有SR以上的唱片才可挑战！');
    else if (record.isVipLock) app.showTip(`VIP${record.unLockVip}开启！~`);
    else if (record.isGold && app.player.getRemainGoldCount() <= 0) this.offerChallenge();
    else app.musicMgr.openRecordDetail(record);
  }

  private offerChallenge(): void {
    // A VIP level without a row allows no purchase, and the tip appears at once.
    const limit = TemplateStore.getVipTempById(app.player.GetVip())?.gold_record ?? 0;
    if (app.player.GetRecordGoldBuyCount() >= limit) app.showTip('今日金曲挑战次数已用完！~');
    else app.uiRoot.general.open(PageId.MUSIC_BUY_GOLD);
  }
}
