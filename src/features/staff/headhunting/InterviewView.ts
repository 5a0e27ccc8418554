/*
 * Runs the employ view before a search has begun: seats for interviewers, their summed ability on
 * a bar, and up to three visitors who could come. initUIOne works out how many seats are open, and
 * the visitors and seats are then drawn from that number. A tap on a free seat stores its index
 * and opens the picker, whose answer comes back through SZStaffUI and leads to a redraw of seats
 * and bar. Visitors own effects, so they are cleared before new ones are made and again at the
 * end.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer, type ViewOf } from '../../../engine';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showJieQu } from '../../../ui/display/composites';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getArtistQualityIcon } from '../../../ui/display/pictures';
import { getStrQualityByType } from '../../../ui/display/texts';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { INTERVIEWERS, seatsAt } from '../recruiting';
import { StaffTask } from '../staffRows';
import { StaffVisitor } from './StaffVisitor';
import { ablest, staffTop } from './showcase';

/**
 * Full length of the bar when the config has no third standard or a zero there, so that nothing is
 * divided by zero.
 */
const WHOLE = 5000;
const TIP_TIME = 2000;
const VISITORS = 3;
const VISITOR_WIDTH = 236;
const INFO = 1;

/** Before somebody is wanted: who interviews, what that is good for, and who could come. */
export class InterviewView {
  /** The ids of the interviewers, 0 for an empty seat. */
  list: number[] = Array(INTERVIEWERS).fill(0);
  /**
   * Rebuilt from the list at each redraw of the seats, so changing it by hand does not last.
   */
  ability = 0;
  /**
   * Stays -1 until a free seat is tapped; SZStaffUI stores no answer before that.
   */
  private selected = -1;
  private seats = 0;
  private shown: number[] = [];
  private visitors: StaffVisitor[] = [];

  constructor(
    private readonly view: ViewOf<'YuanGongUI'>['view_employ'],
    private readonly config: Row<'tb_staff_config'>,
  ) {}

  initUIOne(): void {
    const { view, config } = this;
    const scale = app.player.GetCompanyScale();
    const isFree = !app.player.GetPlayerBit(PlayerData.BIT_ONE_STAFF_TASK);
    // Must be set before staffUI and SZStaffUI, which both read it.
    this.seats = seatsAt(scale, config);
    showJieQu(view.view_dw, scale);
    view.btn_zm.visible = isFree;
    view.btn_zm_cost.visible = view.box_zm_cost.visible = !isFree;
    this.updateCost();
    this.staffUI();
    this.SZStaffUI();
  }

  updateCost(): void {
    showPrice(this.view.img_cost, this.view.lab_cost, this.config.lt_cost);
  }

  /** The seats. An answer of the staff picker fills the one that was tapped. */
  SZStaffUI(answer?: number): void {
    if (answer && this.selected >= 0) this.list[this.selected] = answer;
    this.list.forEach((id, i) => {
      const seat = this.seatAt(i);
      // A seat already filled in the player's record wins over the local pick; the list counts
      // only where the record gives 0.
      const row = TemplateStore.getStaffTempById(app.player.GetStaffRecruitShangZhen(i) || id);
      const isOpen = i < this.seats;
      seat.image_mask.visible = !isOpen;
      seat.img_head.visible = isOpen && !!row;
      seat.img_add.visible = isOpen && !row;
      if (row) seat.img_head.skin = `${AssetPath.icon}${row.head}.png`;
    });
    this.progressUI();
  }

  /** What the interviewers can do together, and from where on that helps. */
  private progressUI(): void {
    const { view, config } = this;
    const { standard, quality_add } = config;
    const most = standard[2] || WHOLE;
    // Ids count from 1 and places from 0, so an empty seat has to be dropped first or it would ask
    // for place -1.
    this.ability = this.list
      .filter((id) => id > 0)
      .reduce((sum, id) => sum + app.staffMgr.getStaffAbilityByIndex(id - 1), 0);
    // The bar stops at full, while the text below still gives the true sum.
    view.pro.value = Math.min(this.ability / most, 1);
    view.lab_pro.text = `${TextHelper.sampleNum(this.ability)}/${TextHelper.sampleNum(most)}`;
    for (let i = 0; i < 3; i++) {
      const mark = view[`box_jd_${i}`];
      // quality_add is a flat run of pairs, quality then percent: four numbers make two marks, and
      // the third is hidden.
      mark.visible = i < quality_add.length / 2;
      if (!mark.visible) continue;
      // Marks snap to tenths of the bar. A standard of 1200 out of 5000 gives 2.4, rounds to 2 and
      // stands at 0.2 of the width.
      const part = Math.round((10 * standard[i]) / most) / 10;
      mark.x = view.pro.x + view.pro.width * part - mark.width / 2;
      view[`img_jd_quality_${i}`].skin = getArtistQualityIcon(quality_add[2 * i]);
      view[`lab_jd_${i}`].text = `+${quality_add[2 * i + 1]}%`;
    }
  }

  /** Whom the player could get. */
  private staffUI(): void {
    this.clear();
    this.shown = staffTop(this.config, this.seats);
    // Centres a short row. Two visitors leave 236 / 2 = 118 free on the left, so they stand at x
    // 128 and 364.
    const left = (VISITOR_WIDTH * (VISITORS - this.shown.length)) / 2;
    for (let i = 0; i < VISITORS; i++) {
      const place = this.view[`view_staff_${i}`];
      // A slot past the end of the list asks for id 0 and is hidden if that yields no row.
      const row = TemplateStore.getStaffTempById(this.shown[i] ?? 0);
      place.visible = !!row;
      place.x = 10 + left + VISITOR_WIDTH * i;
      if (row) this.visitors.push(new StaffVisitor(place, row));
    }
  }

  // What the player does.

  onSeat(i: number): void {
    if (i >= this.seats) app.showTip('暂未解锁哟~');
    else if (app.player.GetStaffRecruitShangZhen(i) !== 0) app.showTip('已上阵员工了哟~');
    else {
      // Remembered before the picker opens, because the answer carries only an id and not the
      // seat.
      this.selected = i;
      app.open(PageId.PVE_STAFF_EDIT, null, StaffTask.ANY, this.list);
    }
  }

  onKeyFun(): void {
    const best = ablest().slice(0, this.seats);
    // Replaces the whole list, hand-made picks too. With two open seats the two ablest come first
    // and any further entry becomes 0.
    this.list = this.list.map((_, i) => best[i]?.staff.id ?? 0);
    if (best.length > 0) this.SZStaffUI();
    else app.showTip('没有可上阵的员工哟~');
  }

  onVisitor(i: number): void {
    const id = this.shown[i];
    // The info page takes a place counted from 0, hence the minus one; a slot with nobody in it
    // opens nothing.
    if (id) app.open(PageId.STAFF_INFO_PAGE, id - 1, INFO, false);
  }

  /** What somebody gains from a mark on. */
  setTipData(i: number): void {
    const { view, config } = this;
    const mark = view[`box_jd_${i}`];
    const needed = HtmlUtil.addHtmlColor(TextHelper.sampleNum(config.standard[i]), UIColor.COLOR_ORANGE);
    // The pair of mark i starts at 2 * i, so mark 1 reads entries 2 and 3.
    const [quality, chance] = config.quality_add.slice(2 * i);
    HtmlTextHelper.setHtmlText(
      view.lab_tip,
      `能力达到${needed}后招募到${getStrQualityByType(quality)}品质员工概率+${chance}%`,
    );
    const { box_tip } = view;
    // Centred on the mark, then kept between 10 and a right edge of 710. A box 300 wide at a mark
    // centred on 50 would start at -100 and is moved to 10.
    box_tip.x = Math.min(Math.max(mark.x + mark.width / 2 - box_tip.width / 2, 10), 710 - box_tip.width);
    box_tip.visible = true;
    ButtonTween.openBox(box_tip);
  }

  /** The first mark explains itself for a moment. */
  greet(): void {
    this.setTipData(0);
    timer.once(TIP_TIME, this, this.hideTip);
  }
  hideTip(): void {
    this.view.box_tip.visible = false;
  }

  clear(): void {
    for (const visitor of this.visitors) visitor.clear();
    this.visitors = [];
  }

  end(): void {
    // Drops a pending hideTip, which would otherwise still touch the view after the end.
    timer.clearAll(this);
    this.clear();
  }

  private seatAt(i: number) {
    return this.view[`view_ms_${i}`];
  }
}
