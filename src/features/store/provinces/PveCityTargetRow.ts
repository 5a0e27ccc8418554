/*
 * Fills one goal row from the state in app.pveMgr: setData picks the sales box or the boss box,
 * and isCurrent, isDone and isReached decide which labels, pictures and buttons show in it. The
 * progress is read anew and not kept here, so a change appears only with the next setData. A
 * reached goal leads on to the page in target.window for a claim, or to the team page for a fight.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, type Node, timer } from '../../../engine';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { PageId } from '../../../ui/registry/PageId';
import { isConquering } from '../conquest';
import { type CityGoal, Goal } from '../journey';
import { bossPicture, challengeOf, hourlyGain, warning } from './bosses';
import type { CityEntry } from './PveCityHeaderRow';
import type { PveMendianRewardPage } from './PveMendianRewardPage';

const CELLS = 4;
const GUIDE_DELAY = 500;
const heights = { sale: 186, big: 338, small: 248 };

/** Something to do in a city, and the window that shows it. */
export interface TargetNode extends CityGoal {
  readonly window: PveMendianRewardPage;
}

/** A goal of a city: sales to reach, or somebody to beat. */
export class PveCityTargetRow extends ItemViewBase {
  override readonly viewName = 'component.MenDianJingYingT_JLYLUI';
  /**
   * Follows the box that is shown; setData must run before this height is right for a boss.
   */
  view_hight = heights.sale;
  private city!: CityEntry;
  private target!: TargetNode;
  private readonly awards: RewardRow[] = [];

  protected override onCreate(): void {
    const { view, scope } = this;
    const { box_sale, box_boss } = view;
    // The order fixes the indices used below: 0 is the sales box, 1 the big boss box, 2 the small
    // one.
    for (const cells of [box_sale, box_boss.box_big, box_boss.box_small])
      this.awards.push(new RewardRow(cells, 'view_item{0}', 0, CELLS));
    scope.tap(box_sale.btn_get, this.claim);
    scope.tap(box_boss.btn_go, this.fight);
    view.listen(EngineEvent.CLICK, this, this.onTap);
  }

  protected override onDestroy(): void {
    // A guide call may still be waiting, and it would reach into the window after the row is gone.
    timer.clearAll(this);
    for (const awards of this.awards) awards.clear();
    super.onDestroy();
  }

  setData(city: CityEntry, target: TargetNode): void {
    const { view } = this;
    this.city = city;
    this.target = target;
    // Drops the guide call of the goal shown before, whose button may now be hidden.
    timer.clearAll(this);
    view.box_sale.visible = target.kind === Goal.SALES;
    view.box_boss.visible = target.kind === Goal.BOSS;
    this.view_hight = heights.sale;
    if (target.kind === Goal.SALES) this.showSales();
    else if (target.kind === Goal.BOSS) this.showBoss();
  }

  /** The goal that comes next, in the city where the company is. */
  private get isCurrent(): boolean {
    return this.city.is_cur_city && app.pveMgr.cityTargetId === this.target.award.id;
  }
  /**
   * In a city already won every goal counts as done without a look at its bit; in a later city
   * none does, because the bits are read just for the current city.
   */
  private get isDone(): boolean {
    const { city, target } = this;
    return city.is_complete || (city.is_cur_city && app.pveMgr.GetStorePveTargetBit(target.index));
  }
  /**
   * Reaching the demand exactly is enough: with a demand of 1000, sales of 999 give false and 1000
   * give true. Once the goal's bit is set, isDone turns this false again and the button
   * disappears.
   */
  private get isReached(): boolean {
    return this.isCurrent && !this.isDone && app.pveMgr.GetStoreSale() >= this.target.award.sell_demand;
  }
  private get progress(): string {
    const { sampleNum } = TextHelper;
    return `${sampleNum(app.pveMgr.GetStoreSale())}/${sampleNum(this.target.award.sell_demand)}`;
  }

  private showSales(): void {
    const { isCurrent, isDone, isReached, target } = this;
    const { txt_title, txt_pro, image_cur, image_done, image_not, btn_get } = this.view.box_sale;
    txt_title.text = isCurrent ? '当前目标' : `目标${target.index + 1}`;
    image_cur.visible = isCurrent;
    image_done.visible = isDone;
    btn_get.visible = isReached;
    txt_pro.visible = isCurrent && !isReached;
    txt_pro.text = this.progress;
    // Neither done nor next: a later goal of this city, or one of a city still ahead.
    image_not.visible = !isDone && !isCurrent;
    this.awards[0].update(target.award.box_reward);
    if (isReached) this.guideTo(btn_get);
  }

  private showBoss(): void {
    const { isCurrent, isDone, isReached } = this;
    const { award } = this.target;
    const { box_boss: view } = this.view;
    // The big box is for a boss that can be fought or has been beaten. The choice sets the height
    // and the reward cells together, so the three must stay in step.
    const isBig = isDone || isReached;
    view.image_head.skin = bossPicture(award);
    view.txt_name.text = award.boss_name;
    view.txt_force.text = TextHelper.sampleNum(award.boss_show);
    view.txt_rate.text = warning(award);
    view.txt_add.text = hourlyGain(award);
    view.txt_boss_pro.text = isCurrent ? `目标进度：${this.progress}` : '';
    view.image_boss_done.visible = isDone;
    view.btn_go.visible = isReached;
    view.box_big.visible = isBig;
    view.box_small.visible = !isBig;
    this.view_hight = isBig ? heights.big : heights.small;
    // The background is 8 lower than the row: 330 for the big box, 240 for the small one.
    view.image_bg.height = this.view_hight - 8;
    this.awards[isBig ? 1 : 2].update(award.boss_reward_1);
    if (isReached) this.guideTo(view.btn_go);
  }

  private guideTo(button: Node): void {
    if (isConquering()) timer.once(GUIDE_DELAY, this, () => this.target.window.onLoadGuideAssetOver(button));
  }

  /**
   * The claim and fight buttons show only for a reached goal, which is in the current city, so
   * this tip does not get in their way.
   */
  private onTap(): void {
    if (!this.city.is_cur_city) app.showTip('请先完成当前城市目标');
  }

  private claim(): void {
    this.target.window.claim(this.target.index);
  }

  private fight(): void {
    const { award, index, window } = this.target;
    const challenge = challengeOf(award, index);
    app.uiRoot.general.open(PageId.PVE_EDIT_TEAM_PAGE, (page) => page.setData(challenge), null, window.view);
  }
}
