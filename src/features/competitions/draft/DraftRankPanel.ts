/*
 * Fills the ranking tab of the draft. Opening blanks the labels, hides the list and asks for the
 * first hundred places; nothing is drawn until onAnswer runs. The answer fills the list, puts the
 * leader with his figure and daily reward on top, and ends with the player's own place, to which
 * the list scrolls if it is among the hundred.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { timer } from '../../../engine';
import { SharedDefs } from '../../../objects/SharedDefs';
import { TemplateStore } from '../../../templates/TemplateStore';
import { setPlayerAva } from '../../../ui/display/composites';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { askRanking, type Ranking } from '../../../ui/results/askRanking';
import { DraftRankRow, type DraftStanding } from './DraftRankRow';

const { RANK_TYPE_DRAFT } = SharedDefs;
const TOP = 100;
const FIGURE = { x: 62, y: 182 };
const CELLS = 4;
const CELL = 78;
const REWARDS = 301;
const SCROLL = { delay: 500, perPlace: 20 };

/** The best hundred of the draft, and what their places bring. */
export class DraftRankPanel extends TabPanelBase<'JingJiChangUI'> {
  private readonly figure = new ArtistFigure();
  private rewards: RewardRow | undefined;
  private isTopShown = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    // Made at the first opening and kept, so later openings only empty it below.
    this.rewards ??= new RewardRow(view, 'view_reward{0}', 0, CELLS);
    // onClose takes the figure away. Without this reset showTop would return early at the next
    // opening and leave the stage bare.
    this.isTopShown = false;
    view.box_rank.visible = true;
    view.list_rank.visible = false;
    view.list_rank.itemRender = DraftRankRow;
    view.label_lz_num.text = '每日奖励将在23：30后通过邮件陆续发放';
    view.label_top_name.text = view.label_top_force.text = view.txt_zj_top.text = '';
    this.rewards.update([]);
    askRanking(scope, RANK_TYPE_DRAFT, TOP, this.onAnswer);
  }

  protected override onClose(): void {
    this.figure.clear();
    this.figure.removeSelf();
    this.view.box_rank.visible = false;
  }

  override destory(): void {
    super.destory();
    // A panel that was never opened has no reward row yet.
    this.rewards?.clear();
    this.figure.destroy();
  }

  private onAnswer({ entries, place }: Ranking<DraftStanding>): void {
    const { list_rank } = this.view;
    list_rank.visible = true;
    list_rank.array = [...entries];
    this.openEffList(list_rank, 80, 80);
    // With an empty ranking the labels stay blank, as onOpen left them.
    if (entries[0]) this.showTop(entries[0]);
    this.showOwn(place);
  }

  private showTop({ name, force, body, sex }: DraftStanding): void {
    const { view, figure, isTopShown } = this;
    const reward: readonly number[] = TemplateStore.getAllstar_draft_rankTempById(1)?.daily_award ?? [];
    view.label_top_name.text = TextHelper.getPlayerName(name);
    view.label_top_force.text = TextHelper.sampleNum(force);
    this.rewards?.update(reward);
    // Two numbers of the award make one cell. An award of 4 numbers fills 2 of the 4 cells, so the
    // box shrinks to 301 - 78 * 2 = 145; from 8 numbers on it keeps the full 301.
    view.box_reward.width = REWARDS - CELL * Math.max(CELLS - reward.length / 2, 0);
    // Texts and reward follow each answer, but the figure is loaded once per opening.
    if (isTopShown) return;
    this.isTopShown = true;
    if (body) setPlayerAva(view.image_top_ava, figure, body, FIGURE.x, FIGURE.y);
    else {
      view.image_top_ava.skin = '';
      figure.loadSkeleton(
        0,
        FIGURE.x,
        FIGURE.y,
        false,
        ArtistFigure.STAND,
        false,
        sex === 1 ? 'Boy' : 'Girl',
      );
      view.image_top_ava.addChild(figure);
    }
  }

  private showOwn(rank: number): void {
    // Place 100 is still shown as a number, 101 reads "100+", and 0 or less counts as not ranked.
    this.view.txt_zj_top.text = rank <= 0 ? '未上榜' : rank > TOP ? `${TOP}+` : rank;
    if (rank > 0 && rank <= TOP) timer.once(SCROLL.delay, this, this.scrollTo, [rank]);
  }

  private scrollTo(rank: number): void {
    // Places count from 1 and list rows from 0. The time grows with the way: place 30 takes 600
    // ms, place 100 takes 2000.
    this.view.list_rank.tweenTo(rank - 1, SCROLL.perPlace * rank);
  }
}
