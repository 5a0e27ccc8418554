/*
 * Shows the day's ranking, the player's own place and the reward that goes with it. Opening asks
 * for the ranking; the answer fills the list, or brings a greeting figure if nobody is placed, and
 * then initUI draws the own part. The reward record lives as text on app.player, so claiming only
 * sends a request, and the change of that field shows what was received and redraws.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { timer, tween, type ViewOf } from '../../../engine';
import { readPairs } from '../../../net/protocol/OperationResult';
import { SharedDefs } from '../../../objects/SharedDefs';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { askRanking, type Ranking, takenPlaces } from '../../../ui/results/askRanking';
import { isPlaced, isWaiting, type RankRecord, rankReward } from './rankReward';
import { type ShootingRank, ShootingRankRow } from './ShootingRankRow';

const PLACES = 50;
const [SCROLL_AFTER, SCROLL] = [1500, 500];
/** The own row stands in the middle of those that can be seen. */
const ABOVE = 4;
const [POP_AFTER, POP] = [200, 200];
const GREETER = 1;
const { RANK_TYPE_DABA } = SharedDefs;

/** The best shots of the day, and what their places bring. */
export class ShootingRankPanel extends InsertedPanel<'YouXiZhongXinUI'> {
  private cells: readonly ItemTipGrid[] = [];
  private ranks: readonly ShootingRank[] = [];
  /**
   * Counted from 1; 0 as long as no place is known.
   */
  private ownPlace = 0;
  private isShown = false;
  /**
   * The is_get last seen, against which onUpdate recognises a reward that has just been taken.
   */
  private taken = 0;
  private figure: ArtistFigure | undefined;
  private readonly claiming = this.scope.asking();

  constructor(view: ViewOf<'YouXiZhongXinUI'>) {
    super(view, view, view.box_Rank);
  }

  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    view.list_rank.visible = view.box_myInfo.visible = view.box_tips.visible = false;
    view.list_rank.itemRender = ShootingRankRow;
    this.cells = [view.img_award_0, view.img_award_1].map((cell) => new ItemTipGrid(cell));
    for (const cell of this.cells) cell.visible = false;
    this.ranks = [];
    this.ownPlace = 0;
    this.isShown = false;
    // Remembered before the field is watched, so a reward taken earlier is not shown as new.
    this.taken = this.record?.is_get ?? 0;
    scope.watch(app.player, 'YxzxRankReward', this.onUpdate);
    scope.tap(view.btn_receive, this.claim);
    askRanking(scope, RANK_TYPE_DABA, PLACES, this.onGameCenterRank);
  }

  protected override onClose(): void {
    for (const cell of this.cells) cell.destroy();
    this.figure?.destroy();
    this.figure = undefined;
    super.onClose();
  }

  /**
   * Parsed anew at each use, so it follows the player's field. Missing numbers become 0, and
   * without a readable record it is undefined.
   */
  private get record(): RankRecord | undefined {
    const record = readObject(app.player.GetYxzxRankReward());
    return record && { tm: record.tm ?? 0, is_get: record.is_get ?? 0, reward: readPairs(record.reward) };
  }

  private onGameCenterRank({ entries, place }: Ranking<ShootingRank>): void {
    const { view } = this;
    this.ranks = takenPlaces(entries);
    view.box_myInfo.visible = true;
    view.list_rank.visible = this.ranks.length > 0;
    view.box_tips.visible = this.ranks.length === 0;
    if (this.ranks.length > 0) this.showRanks(place);
    else this.greet();
    // Comes last, since it reads the ranks and the own place set above.
    this.initUI();
  }

  private showRanks(own: number): void {
    const { list_rank: list } = this.view;
    this.ownPlace = own;
    list.array = this.ranks.map((entry, i) => ({ ...entry, place: i + 1, isOwn: i + 1 === own }));
    // The opening effect and the scrolling run once for each opening of the tab.
    if (this.isShown) return;
    this.isShown = true;
    this.openEffList(list, 80, 80);
    // Own place 12 scrolls to index 8; places up to 4, and 0 for none, stay at the top.
    timer.once(SCROLL_AFTER, this, () => list.tweenTo(Math.max(own - ABOVE, 0), SCROLL));
  }

  private greet(): void {
    const { box_tips: box, img_star: place } = this.view;
    box.scaleBoth(0);
    tween.to(box, { scaleX: 1, scaleY: 1 }, POP, 'sineOut', undefined, POP_AFTER);
    place.skin = '';
    // The figure is loaded once and kept until the tab closes.
    if (this.figure) return;
    this.figure = new ArtistFigure();
    this.figure.mouseEnabled = false;
    box.addChild(this.figure);
    const { STAND } = ArtistFigure;
    this.figure.loadSkeleton(GREETER, place.x + 100, place.y + 200, false, STAND, false, '', 0.5);
  }

  private initUI(): void {
    const { view, ownPlace: place, cells } = this;
    const now = app.now;
    view.lb_myRankNum.text = place > 0 ? `${place}` : '未上榜';
    view.box_my_score.visible = isPlaced(place);
    // Place 0 looks up index -1, finds nothing and so shows 0 points.
    view.lb_maxScore.text = `最高分：${this.ranks[place - 1]?.val ?? 0}`;
    const { title, state, reward } = rankReward(this.record, place, TemplateStore.data.tb_jifen_rank, now);
    view.lb_title_award.text = title;
    view.btn_receive.visible = state === 'waiting';
    view.img_ylq.visible = state === 'taken';
    view.lb_title_lq.visible = state === 'own';
    if (!reward) return;
    cells.forEach((cell, i) => {
      // The reward is a flat row of items and counts. For [a, 2, b, 5] the second cell starts at
      // index 2 and takes b and 5; a cell beyond the end is hidden.
      const [item, count] = reward.slice(2 * i);
      cell.visible = !!item;
      // A reward that is merely possible is passed with a count of 0.
      if (item) cell.setData(item, state === 'possible' ? 0 : count, true);
    });
  }

  private claim(): void {
    const { record } = this;
    // Tested again at the tap, because the record or the time may have changed since the button
    // was shown.
    if (record && isWaiting(record, app.now))
      this.claiming.ask(true, () => app.network.call_shooting_rank_get_reward());
  }

  /** Also a new day changes the record, which then waits. */
  private onUpdate(): void {
    const { record, taken } = this;
    this.taken = record?.is_get ?? 0;
    // Shown only when is_get turns from 0 to set. A new day's record turns it back to 0 and shows
    // nothing.
    if (record && !taken && record.is_get) app.uiRoot.topUnder.showReward(record.reward);
    this.initUI();
  }
}
