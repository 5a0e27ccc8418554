/*
 * Lets the player leaf through presales and venues and pay for one of both together. onOpen fills
 * the two lists, connects the arrows and shows the first entries. A turn in either list changes
 * its index, redraws its panel and calls updateCost, which prices the current pair, keeps the
 * result in cost and colours it by what the player holds. start tests that same cost and sends the
 * ids of the chosen rows.
 */
import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg, getItemIcon } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { releasePrice } from '../rules/releasePrice';

const { ui, icon } = AssetPath;
type Presale = Row<'tb_lz_meiti'>;
type Venue = Row<'tb_fans_venue'>;

const grades = ['普通方案', '高级方案', '顶级方案'];
const NAME_WIDTH = 12;
/** Where the costs begin when there is one, and when there are two. */
const COST_X = [130, 59];

/** At the festival the player plans presale and venue at once, and the stage is left out. */
export class MusicFestivelQmkgPlanPage extends PageBase {
  override readonly viewName = 'YinYueJie_FASZUI';
  private presales: readonly Presale[] = [];
  private venues: readonly Venue[] = [];
  private presale = 0;
  private venue = 0;
  private cost: number[] = [];

  protected override onOpen(): void {
    const { scope, view } = this;
    const { view_ys, view_cg } = view;
    const vip = app.player.GetVip();
    const { tb_lz_meiti = [], tb_fans_venue = [] } = TemplateStore.data;
    // Empty places in the table are dropped, so that turning does not stop at one.
    this.presales = tb_lz_meiti.filter(Boolean);
    // The first venue is for everybody.
    this.venues = tb_fans_venue.filter(Boolean).filter(({ limit }, i) => !i || limit <= vip);
    for (const { image_select } of [view_ys, view_cg]) image_select.visible = false;
    scope.tap(view_ys.btn_left, this.turnPresale, [-1]);
    scope.tap(view_ys.btn_right, this.turnPresale, [1]);
    scope.tap(view_cg.btn_left, this.turnVenue, [-1]);
    scope.tap(view_cg.btn_right, this.turnVenue, [1]);
    scope.tap(view.btn_lz, this.start);
    // The amounts are white or red by what is held, so a change of money has to redraw them while
    // the page is open.
    scope.watch(app.player, 'Dollar', this.updateCost);
    // A step of 0 draws the current entry. Both lists must be filled by now, because this first
    // call already prices presale and venue together.
    this.turnPresale(0);
    this.turnVenue(0);
  }

  private turnPresale(step: number): void {
    const { view_ys } = this.view;
    const { presales } = this;
    // Adding the length keeps a step to the left from going below 0: with three presales, 0 - 1 +
    // 3 gives 2, the last one. The list needs at least one row.
    this.presale = (this.presale + step + presales.length) % presales.length;
    const { id, name, photo, quality, describe, sales_add } = presales[this.presale];
    view_ys.label_title.text = '预售方案';
    view_ys.image_ys.skin = `${ui}yinyuejie/${photo}.jpg`;
    view_ys.image_quality.skin = getArtistRateImg(quality);
    view_ys.label_name.text = TextHelper.getLimitStr(name, NAME_WIDTH);
    // The grade goes by the id of the row, not by its place in the list: id 1 is the first grade,
    // and an id above 3 leaves the label empty.
    view_ys.label_plan.text = grades[id - 1] ?? '';
    view_ys.label_desc.text = StringUtil.substitute(describe, `${sales_add}%`);
    this.updateCost();
  }

  private turnVenue(step: number): void {
    const { view_cg } = this.view;
    const { venues } = this;
    // The length is that of the list after the VIP filter, so the circle closes sooner for a
    // player with fewer venues: with two, a step right from 1 gives 0.
    this.venue = (this.venue + step + venues.length) % venues.length;
    const { id, name, describe } = venues[this.venue];
    view_cg.label_title.text = '场馆方案';
    view_cg.image_quality.visible = false;
    view_cg.image_cg.skin = `${ui}yinyuejie/tu_jz${id}.png`;
    view_cg.label_name.text = TextHelper.getLimitStr(name, NAME_WIDTH);
    view_cg.label_plan.text = grades[id - 1] ?? '';
    view_cg.label_desc.text = describe;
    this.updateCost();
  }

  /** What both plans take beside the disk. */
  private updateCost(): void {
    const { view, presales, venues } = this;
    const cost = MathUtil.clearUpReward(
      releasePrice({ media: presales[this.presale], venue: venues[this.venue] }),
    );
    this.cost = cost;
    // The cost is a flat list of item and amount by turns, so four numbers are two costs. The view
    // has room for two.
    const count = Math.min(cost.length / 2, COST_X.length);
    view.box_ewxh.visible = count > 0;
    // One cost puts the box at 130, two put it at 59.
    if (count) view.box_cost.x = COST_X[count - 1];
    for (const i of [0, 1] as const) {
      // For i = 1 the slice begins at position 2, so the second pair is read.
      const [item, amount] = cost.slice(2 * i);
      view[`box_cost${i}`].visible = i < count;
      // An unused box is hidden by now, and there is no item to look up for it.
      if (i >= count) continue;
      const isHeld = app.itemMgr.getMaterialCount(item) >= amount;
      view[`img_cost${i}`].skin = `${icon}${getItemIcon(item)}.png`;
      view[`lab_cost${i}`].text = TextHelper.sampleNum(amount);
      view[`lab_cost${i}`].color = isHeld ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
    }
  }

  private start(): void {
    const { cost, presales, venues } = this;
    // Free plans skip the check. Otherwise the whole cost is tested, not just the part that fits
    // on the page, and a failed test leaves the page open.
    if (cost.length && !app.itemMgr.checkItemCount(cost)) return;
    // Ids are sent, since a position in the filtered list of venues depends on the VIP level.
    app.musicMgr.YyjSkipRecord(presales[this.presale].id, venues[this.venue].id);
    this.close();
  }
}
