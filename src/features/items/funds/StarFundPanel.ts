/*
 * Shows one kind of star fund, either as an offer to buy or as a reward to claim day by day.
 * Opening dresses the shared view for the kind, reads the rows of both grades and then picks the
 * gold tab, which causes the first drawing. `redraw` finds the chosen row and stores it, and the
 * buttons act on that row. Buying, claiming and changing only send requests or open pages; the
 * panel follows once the watched player fields change. Closing has to leave the view ready for the
 * panel of another kind.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { Handler, timer, type View, type ViewOf } from '../../../engine';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { buyForMoney } from '../../../ui/root/buyForMoney';
import { FundPanel } from './FundPanel';
import { fundLooks, fundPictures, headNames, lightOf } from './fundLooks';
import {
  chosenRow,
  dayToClaim,
  FUND_DAYS,
  type FundRow,
  FundType,
  fundRows,
  GOLD,
  type Grade,
  isFundBought,
  RED,
  rewardOfDay,
  targetOf,
} from './starFunds';

const INFO_Y = 663;
/**
 * A grade is also an index into `lists`, the tabs of `btn_tap` and the head names, so these two
 * must stay 0 and 1.
 */
const grades = [GOLD, RED] as const;
const cells = [0, 1, 2] as const;
/**
 * The values that `heads` can have in `fundLooks`; they end the names of the boxes, as in
 * `box_ssr1`.
 */
const kinds = [1, 2, 4] as const;
/** The artist stands there, larger than in other places. */
const FIGURE = { x: 161, y: 495, scale: 0.74 };
const REBUILD_DELAY = 1000;
const LIGHTS_DELAY = 200;

/** A fund that pays for 14 days. The funds of all kinds share one view. */
export class StarFundPanel extends FundPanel<'activity.YiRenJiJinUI'> {
  private lists: readonly [gold: FundRow[], red: FundRow[]] = [[], []];
  private grade: Grade = GOLD;
  /**
   * The chosen row of the current grade, set by `redraw`; undefined if the grade has none, in
   * which case the buttons do nothing.
   */
  private row: FundRow | undefined;
  /**
   * The day that `take` asks for, counted from 1; 0 means that nothing can be claimed.
   */
  private day = 0;
  private all: readonly ItemTipGrid[] = [];
  private ofDay: ItemTipGrid | undefined;
  private figure: ArtistFigure | undefined;
  private glow: EffectSprite | undefined;

  constructor(
    view: ViewOf<'activity.YiRenJiJinUI'>,
    hall: View,
    private readonly type: number = FundType.ARTIST,
  ) {
    super(view, hall);
  }

  override layout(): void {
    super.layout();
    // Counted from the constant and not from the present y, so repeated layouts do not add up.
    this.view.box_info.y = INFO_Y + app.bottom_offsetY;
  }

  protected override onOpen(): void {
    const { view, scope, type } = this;
    const player = app.player;
    // Without an issue there are no rows to show. The panel closes before it has made any cells,
    // which is why `onClose` must cope with missing ones.
    if (player.JiJinQiShu(type) === 0) {
      this.close();
      return;
    }
    super.onOpen();
    this.dress();
    // The cells have to exist before the first drawing, because `showOffer` and `showClaim` fill
    // them.
    this.all = cells.map((i) => new ItemTipGrid(view[`all_grid${i}`].grid, true, true));
    this.ofDay = new ItemTipGrid(view.day_grid0.grid, true, true);
    this.readRows();
    scope.watch(
      player,
      ['JiJinQiShu', 'StaffJiJinQiShu', 'TutorJiJinQiShu', 'MountJiJinQiShu'],
      this.rebuildSoon,
    );
    // Holds the fields of all four kinds and both grades, so a change in another kind also redraws
    // this panel, which is harmless as `redraw` starts from the current state.
    scope.watch(
      player,
      [
        'JiJinOrderIdGold',
        'JiJinOrderIdRed',
        'StaffJiJinOrderId',
        'GjStaffJiJinOrderId',
        'TutorJiJinOrderId',
        'GjTutorJiJinOrderId',
        'MountJiJinOrderId',
        'GjMountJiJinOrderId',
        'JiJinBuyTime',
      ],
      this.redraw,
    );
    // A claimed day changes neither the row nor its target, so only the claim part is drawn again.
    scope.watch(player, 'JiJinAwardBit', this.showClaimed);
    scope.tap(view.btn_buy, this.buy);
    scope.tap(view.btn_get, this.take);
    scope.tap(view.btn_change, this.change);
    scope.tap(view.btn_yl, this.preview);
    view.btn_tap.selectHandler = Handler.create(this, this.selectGrade);
    // Set after the handler and after the rows are read: this choice runs `selectGrade`, and
    // nothing else here draws the panel.
    view.btn_tap.selectedIndex = GOLD;
    this.setTime(player.JiJinEndTime(type), '');
    timer.once(LIGHTS_DELAY, this, this.light);
  }

  protected override onClose(): void {
    const { view } = this;
    for (const cell of [...this.all, this.ofDay]) cell?.destroy();
    this.figure?.destroy();
    // The glow ends with the scope.
    this.figure = this.ofDay = this.glow = undefined;
    this.all = [];
    // The handler goes before the index is reset, so the closing panel does not react. The index
    // of -1 makes GOLD a real change for whichever panel opens next.
    view.btn_tap.selectHandler = undefined;
    view.btn_tap.selectedIndex = -1;
    this.grade = GOLD;
    super.onClose();
  }

  /** The pictures of this kind of fund. */
  private dress(): void {
    const { view, type } = this;
    const look = fundLooks[type];
    // Every stage and head box is set, shown or hidden, because the view may still wear the look
    // of another kind.
    for (const { stage } of Object.values(fundLooks)) view[stage].visible = stage === look.stage;
    for (const kind of kinds)
      for (const name of ['ssr', 'sp'] as const) view[`box_${name}${kind}`].visible = kind === look.heads;
    for (const grade of grades) view.btn_tap[`item${grade}`].skin = fundPictures.tab(type, grade);
    view.img_back.skin = fundPictures.ground(type);
    view.img_fl.skin = fundPictures.label(type);
    view.txt_change.text = look.change;
  }

  private light(): void {
    const { view } = this;
    for (const { source, x, y, place, scale = 1, isMirrored, isAdded } of fundLooks[this.type].lights) {
      const effect = this.shine(new EffectSprite(lightOf(source)), x, y);
      if (isMirrored) effect.setScale(-1);
      effect.scale.set(scale);
      if (isAdded) effect.blendMode = 'add';
      // Lights with equal places end up in reverse: the four of STAFF all go in at 1, each pushing
      // the earlier ones up, so the last one listed lies lowest.
      view.addChildAt(effect, place ?? view.children.length - 1);
    }
    view.box_info.addChild(this.shine(new EffectSprite(lightOf('yrjj_conmom')), -83, -45));
  }

  private shine(effect: EffectSprite, x: number, y: number): EffectSprite {
    effect.position.set(x, y);
    effect.play(true);
    // Ties the effect to the scope, so the callers need not destroy it; they only have to add it
    // to a parent.
    this.scope.add(() => effect.destroy());
    return effect;
  }

  private readRows(): void {
    this.lists = [fundRows(this.type, GOLD), fundRows(this.type, RED)];
  }

  /** The other fields of a new issue come a moment later. */
  private rebuildSoon(): void {
    timer.once(REBUILD_DELAY, this, this.rebuild);
  }
  private rebuild(): void {
    this.readRows();
    this.redraw();
  }

  private selectGrade(index: number): void {
    // An index of -1 stands for no tab and has neither a button nor rows.
    if (index < 0) return;
    ButtonTween.BtnTween(this.view.btn_tap.items[index]);
    this.grade = index as Grade;
    this.redraw();
  }

  private redraw(): void {
    // Sets the parts common to both states first, then lets `showClaim` or `showOffer` fill in the
    // rest. `this.row` is stored on the way, before anything can be pressed for the new grade.
    const { view, type, grade, lists } = this;
    this.showHeads();
    const row = chosenRow(lists[grade], type, grade);
    const isBought = !!row && isFundBought(row);
    this.row = row;
    view.img_sp.skin = fundPictures.title(type, grade);
    view.box_all_reward.visible = view.btn_buy.visible = view.font_cost.visible = !!row && !isBought;
    view.box_day.visible = view.box_day_reward.visible = isBought;
    view.btn_get.visible = false;
    // Somebody else can be chosen only before the purchase, and only if the grade has more than
    // one row.
    view.btn_change.visible = !isBought && lists[grade].length > 1;
    HtmlTextHelper.setHtmlText(view.txt_desc, '');
    if (!row) return;
    if (isBought) this.showClaim(row);
    else this.showOffer(row);
    this.glowOnOffer(!isBought);
    this.showTarget(row);
  }

  private showHeads(): void {
    const names = headNames[fundLooks[this.type].heads];
    for (const grade of grades) {
      const row = chosenRow(this.lists[grade], this.type, grade);
      this.view[names[grade]].skin = (row && targetOf(row)?.picture) ?? '';
    }
  }

  private showOffer({ show_reward1: reward, pay }: FundRow): void {
    const { view } = this;
    this.all.forEach((cell, i) => {
      const place = view[`all_grid${i}`];
      // Cell i shows the pair at 2i and 2i + 1 and is hidden if that pair is missing. A reward of
      // four numbers fills cells 0 and 1, as 1 and 3 are below 4, and hides cell 2, as 5 is not.
      place.visible = 2 * i + 1 < reward.length;
      place.img_title.skin = fundPictures.caption(i === 0 ? 'ljhd' : 'ljkd');
      cell.setData(reward[2 * i], reward[2 * i + 1], true);
    });
    // Capped at the length of the fund: on day 5 the text promises 5 days, on day 16 it would
    // promise 14.
    const days = HtmlUtil.addHtmlColor(Math.min(this.today, FUND_DAYS), UIColor.COLOR_ORANGE);
    const text = `购后可连领14天奖励，当前可立即领取${days}天`;
    HtmlTextHelper.setHtmlText(view.txt_desc, text);
    view.font_cost.value = `¥${pay}`;
  }

  private glowOnOffer(isOffered: boolean): void {
    if (!isOffered) {
      this.glow?.clear();
      return;
    }
    // Made at the first offer and kept until the panel closes. Later redraws start it again only
    // if it has stopped, so a running glow does not jump back.
    if (!this.glow) {
      this.glow = this.shine(new EffectSprite(EffectTable.EFFECT_ACT_BTN0), -42, -17);
      this.view.btn_buy.addChildAt(this.glow, 0);
    } else if (!this.glow.isPlaying) this.glow.play(true);
  }

  private showClaimed(): void {
    if (this.row && isFundBought(this.row)) this.showClaim(this.row);
  }

  /** The day whose reward can be claimed, or the one that is over. */
  private showClaim(row: FundRow): void {
    const { view, today, ofDay } = this;
    // 0 means that nothing waits. If all is claimed on day 5, the panel falls back to `today`,
    // showing day 5 and its reward with the button disabled.
    this.day = dayToClaim(row, today);
    const isWaiting = this.day > 0;
    const [item, count] = rewardOfDay(row, this.day || today) ?? [];
    view.btn_get.visible = true;
    view.btn_buy.visible = false;
    view.btn_get.disabled = !isWaiting;
    view.clip_day.value = `${this.day || today}`;
    view.day_grid0.img_title.skin = fundPictures.caption('jrjl');
    ofDay?.setData(item, count, true);
    // Up to day 13 the text says that more can be claimed after midnight; from day 14 on it says
    // that the issue ends then.
    const later =
      today < FUND_DAYS ? '当前奖励已领取，24点重置后可继续领取' : '当前奖励已领取，24点后本期基金结束';
    HtmlTextHelper.setHtmlText(view.txt_desc, isWaiting ? '' : later);
  }

  private showTarget(row: FundRow): void {
    const { view } = this;
    const target = targetOf(row);
    view.txt_name.text = target?.name ?? '';
    if (row.type === FundType.STAFF) view.img_yg.skin = fundPictures.staff(row.star_id);
    else if (row.type === FundType.TUTOR) view.img_ds.skin = fundPictures.tutor(row.star_id);
    else if (row.type === FundType.CAR) view.img_car.skin = target?.picture ?? '';
    else {
      const { x, y, scale } = FIGURE;
      // One figure is made at the first artist and then loaded anew for each other one, until the
      // panel closes.
      this.figure ??= view.img_star.addChild(new ArtistFigure());
      this.figure.loadSkeleton(row.star_id, x, y, false, ArtistFigure.POSE, true, '', scale);
    }
  }

  private get today(): number {
    return app.activityMgr.curDay(this.type);
  }

  // What the player does.

  private buy(): void {
    const { row, type } = this;
    if (!row || isFundBought(row)) return;
    // Who asks for a tab finds the fund there even when its time is over.
    if (app.player.JiJinEndTime(type) <= app.now) app.showTip('活动已结束~');
    else buyForMoney(row.recharge_id, row.id);
  }

  private take(): void {
    // Asks for one day at a time. `day` moves on only when the award bits change and `showClaimed`
    // works it out again.
    if (this.row && this.day > 0) app.network.call_star_jijin_award(this.row.id, this.day);
  }

  private preview(): void {
    const { row } = this;
    if (row) app.open(PageId.JIJIN_STAR_REWARD_YULAN, row);
  }

  private change(): void {
    // The whole list goes along, the current row included; the page itself leaves that row out.
    const { row, lists, grade, type } = this;
    if (row) app.open(PageId.JIJIN_STAR_CHANGE, lists[grade], row, type);
  }
}
