/*
 * Shows the player's standing in today's show in two parts, his records and the bracket preview.
 * onOpen fills in placeholders and then asks the server for the ranking; the answer reaches
 * onRanks as GET_RANK_DATA, which redraws reward, rank, records and area from singerMgr and picks
 * the part to show. The reward row and the bracket are made anew at each opening, and the scope
 * clears them.
 */
import { app } from '../../../../../core/app';
import { HtmlUtil } from '../../../../../core/text/HtmlUtil';
import { TextHelper } from '../../../../../core/text/TextHelper';
import { Handler, tween } from '../../../../../engine';
import { TemplateStore } from '../../../../../templates/TemplateStore';
import { showJieQu } from '../../../../../ui/display/composites';
import { HtmlTextHelper } from '../../../../../ui/display/HtmlTextHelper';
import { RewardRow } from '../../../../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../../../../ui/page/TabPanelBase';
import { AssetPath } from '../../../../../ui/registry/AssetPath';
import { PageId } from '../../../../../ui/registry/PageId';
import { UIColor } from '../../../../../ui/registry/UIColor';
import { SingerMgr } from '../../SingerMgr';
import { areaNames, ownArea } from '../areas';
import { untilAward } from '../untilAward';
import { BracketPreview } from './BracketPreview';
import { entrySlots, isInShow, rewardOf } from './entrySlots';
import { SingerRecordSlot } from './SingerRecordSlot';

const [RECORDS, BRACKET] = [0, 1];
const REWARD_CELLS = 5;
const CELL = 56;

/** The player in the show of today: his records, his place, what that would bring, and whom he would meet. */
export class SingerEntryPanel extends TabPanelBase<'PingJiang_YYDJSUI'> {
  private reward!: RewardRow;
  private bracket!: BracketPreview;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_pj.visible = true;
    this.reward = new RewardRow(view, 'view_grid{0}', 1, REWARD_CELLS);
    this.bracket = new BracketPreview(view);
    scope.add(() => this.reward.clear());
    scope.add(() => this.bracket.clear());
    this.greet();
    this.showArea();

    scope.tap(view.box_reward, this.openPage, [PageId.SINGER_AWARD]);
    scope.tap(view.image_zu, this.openPage, [PageId.SINGER_MATCH_AREA]);
    scope.tap(view.btn_prev, this.turnBy, [-1]);
    scope.tap(view.btn_next, this.turnBy, [1]);
    // Listens before the request below goes out, so the answer cannot be missed.
    scope.listen(app.singerMgr, SingerMgr.GET_RANK_DATA, this.onRanks);
    // The last argument keeps the handler for later choices of a tab, not just the first.
    view.tab_glm.selectHandler = Handler.create(this, this.showPart, undefined, false);
    view.tab_glm.selectedIndex = RECORDS;
    // Called directly too, so the boxes are right even if the tab already stood at this index and
    // its handler did not run.
    this.showPart(RECORDS);
    this.bracket.turnTo(0, true);
    app.network.call_pingjiang_ranks('');
    scope.everySecond(this.tick);
  }

  protected override onClose(): void {
    tween.clearAll(this.view.img_cur_area);
    this.view.box_pj.visible = false;
  }

  /** What is known before the server answers. */
  private greet(): void {
    const { view } = this;
    const { genre_sell_add = 0 } = TemplateStore.getLz_configTempById(1) ?? {};
    const more = HtmlUtil.addHtmlColor(`+${genre_sell_add}%`, UIColor.COLOR_ORANGE);
    HtmlTextHelper.setHtmlText(view.label_tips2, `限定唱片计入总销量时${more}`);
    view.lab_rank.text = '排名：--';
    view.lab_sale.text = '今日销量：0';
    view.lab_slot.text = `0/${SingerMgr.MAX_MUSIC_RECORD_COUNT}`;
    // Hidden until showRecords fills them, as setData makes a slot visible again.
    for (const slot of this.slots) slot.visible = false;
    showJieQu(view.img_cur_area, app.player.GetJieQu());
    // Shrunk to nothing here; onRanks lets it grow to full size.
    view.img_cur_area.scaleBoth(0);
  }

  private showArea(): void {
    const { lab_range, image_zu, image_zuBg } = this.view;
    const area = ownArea();
    image_zu.visible = !!area;
    lab_range.text = area ? `范围：${areaNames(area)}` : '';
    if (!area) return;
    image_zu.skin = `${AssetPath.ui}pingjiang2/tu_sqm${area.id}.png`;
    image_zuBg.skin = `${AssetPath.ui}pingjiang2/tu_sq${area.id}.jpg`;
  }

  private tick(): void {
    this.view.lab_time.text = untilAward();
  }

  private onRanks(): void {
    const { view } = this;
    const { myRank, saleRankArr } = app.singerMgr;
    this.showReward(myRank);
    view.lab_rank.text = myRank > 0 ? `排名：${myRank}` : '未上榜';
    this.showRecords();
    this.showArea();
    tween.to(view.img_cur_area, { scaleX: 1, scaleY: 1 }, 300, 'backOut');
    // Without a ranking there is nobody to pair, so the bracket and the chosen part stay as they
    // are; rank, reward and records are already drawn by now.
    if (saleRankArr.length === 0) {
      app.showTip('评奖数据异常！');
      return;
    }
    const own = this.bracket.show(saleRankArr);
    // Whoever is among the first 32 is taken to his own page of the bracket; the others are sent
    // to their records.
    if (isInShow(myRank)) this.bracket.turnTo(own, true);
    view.tab_glm.selectedIndex = isInShow(myRank) ? BRACKET : RECORDS;
  }

  private showReward(rank: number): void {
    const { lab_pool, box_grid } = this.view;
    const lists = app.singerMgr.getPjAwardArr(app.player.GetJieQu());
    // rewardOf gives an index from 0 to 6: rank 6 gets 4, rank 20 gets 6, and so does a player
    // outside the show. A district without rewards ends in an empty list and a width of 0.
    const list = lists?.[rewardOf(rank)] ?? [];
    lab_pool.text = isInShow(rank) ? '排名奖励预览' : '前32名可得奖励';
    this.reward.update(list);
    // The list alternates item and count, so six numbers make three cells, 168 wide; beyond five
    // cells the width stops growing.
    box_grid.width = CELL * Math.min(list.length / 2, REWARD_CELLS);
  }

  private showRecords(): void {
    const { view } = this;
    const { singerMgr } = app;
    const records = entrySlots(singerMgr.myMisicRecords, {
      shown: SingerMgr.SHOW_MUSIC_RECORD_COUNT,
      limited: SingerMgr.ZD_MUSIC_RECORD_COUNT,
      genres: singerMgr.getPjStyleArr(),
      lastGenres: singerMgr.getPjStyleArr2(),
    });
    const { slots } = this;
    // Records and slot views are matched by position. There are five views, so
    // SHOW_MUSIC_RECORD_COUNT must not exceed that.
    for (const [i, record] of records.entries()) new SingerRecordSlot(slots[i]).setData(record);
    // An id above 0 marks a place that holds a record; empty places still count in the total.
    const count = records.filter(({ id }) => id > 0).length;
    const sale = records.reduce((sum, record) => sum + record.sale, 0);
    view.lab_slot.text = `${count}/${records.length}`;
    view.lab_sale.text = `今日销量：${TextHelper.sampleNum(sale)}`;
  }

  private get slots() {
    const { view_cp1, view_cp2, view_cp3, view_cp4, view_cp5 } = this.view;
    return [view_cp1, view_cp2, view_cp3, view_cp4, view_cp5];
  }

  private showPart(part: number): void {
    this.view.box_zp.visible = part === RECORDS;
    this.view.box_fz.visible = part === BRACKET;
  }

  private turnBy(pages: number): void {
    this.bracket.turnBy(pages);
  }

  private openPage(page: number): void {
    app.uiRoot.general.open(page);
  }
}
