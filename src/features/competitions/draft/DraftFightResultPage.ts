/*
 * Shows victory or defeat with the rewards and, after a defeat, three ways to become stronger.
 * setData stores the result and onOpen lays out the page from it once, choosing pictures, sound
 * and heights by whether the fight was won and whether there are rewards. After a defeat the
 * functions in hints decide which of the three ways gets a red dot, in the order of the pictures
 * that lead there.
 */
import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { readList } from '../../../core/readJson';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { openPage } from '../../../ui/root/openPage';
import { editLineup } from './chances';

/** How a fight has ended. */
export interface FightResult {
  /** Item, count, item, count … */
  readonly reward: readonly number[];
  /** 1 for a victory. */
  readonly win: number;
  readonly rank?: number;
}

const CELLS = 4;
const REWARDS = { x: 84, step: 50 };
/** Where things stand when there is no reward. */
const alone = { strengthen: 495, rank: 35, rankSize: 32 };
const LINEUP = 5;

/** Whether anything can be done for those who stand in the lineup, for its tutor, and for the lineup itself. */
const hints = [
  () => {
    // Empty places hold 0, for which no artist is found, so they do not count.
    const lineup = readList<number>(app.player.GetDraftStarList());
    return lineup.some((id) => {
      const star = app.starMgr.getStarById(id);
      return !!star && app.starMgr.canStarStreng(star);
    });
  },
  () => {
    // Without a tutor the id falls back to 0, and the dot stays off unless a tutor is found under
    // it.
    const [id = 0] = readList<number>(app.player.GetDraftTutorList());
    const tutor = app.tutorMgr.getTutorById(id);
    return !!tutor && app.tutorMgr.getCpUpStateByIndex(tutor.index);
  },
  () => {
    const lineup = readList<number>(app.player.GetDraftStarList());
    // Kept as text, because it is compared with the text that getTutorSortByForce returns. The dot
    // is lit if one of the five strongest is not in the lineup, if the tutor is not the strongest
    // one, or if no tutor is set.
    const tutors = app.player.GetDraftTutorList();
    const best = readList<number>(app.starMgr.getStarSortByForce(LINEUP));
    return (
      best.some((id) => !lineup.includes(id)) ||
      tutors !== app.tutorMgr.getTutorSortByForce(1) ||
      !readList(tutors)[0]
    );
  },
];

/** How a fight has ended. Whoever has lost is shown how to become stronger. */
export class DraftFightResultPage extends PageBase {
  override readonly viewName = 'JingJiChang_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}shengji.atlas`];
  private result: FightResult | undefined;

  setData(result: FightResult): void {
    this.result = result;
  }

  protected override onOpen(): void {
    const { view, scope, result } = this;
    if (!result) {
      this.close();
      return;
    }
    const { reward, win, rank = 0 } = result;
    const isWon = win === 1;
    const hasRewards = reward.length > 0;
    const title = isWon ? ['tu_shengli', 'tu_di0'] : ['tu_shibai', 'tu_di0_1'];
    view.ani1.play(0, false);
    app.soundMgr.playSound(isWon ? SoundMgr.SOUND_42 : SoundMgr.SOUND_25);
    [view.image_title, view.image_title_bg].forEach((picture, i) => {
      picture.skin = `${AssetPath.ui}shengji/${title[i]}.png`;
    });
    view.image_guang.visible = isWon;
    // The tall background is needed just when rewards and advice stand below each other, which is
    // after a defeat with rewards.
    view.image_bg.height = !isWon && hasRewards ? 502 : 333;
    // A rank of 0, also the default for a missing one, hides the line even after a victory.
    view.label_rank.visible = isWon && rank > 0;
    view.label_rank.text = `排名上升至${rank}名`;
    view.box_win.visible = hasRewards;
    view.box_streng.visible = !isWon;
    // The rewards leave a gap when they are hidden, so the advice and the rank move to positions
    // of their own.
    if (!hasRewards) {
      view.box_streng.y = alone.strengthen;
      view.label_rank.y = alone.rank;
      view.label_rank.fontSize = alone.rankSize;
    }
    this.initGridView('grid{0}', 0, CELLS);
    this.updateGridView(reward);
    // Centres the filled cells: each missing one shifts the box by 50. The list holds two numbers
    // for each item, so a length of 4 means two items and an x of 84 + 50 * 2 = 184. Four or more
    // items stay at 84.
    view.box_reward.x = REWARDS.x + REWARDS.step * (CELLS - Math.min(CELLS, reward.length / 2));
    scope.tap(view.img_0, this.lead, [PageId.STAR_MAIN_PAGE]);
    scope.tap(view.img_1, this.lead, [PageId.TUTOR_LIST_PAGE]);
    scope.tap(view.img_2, this.changeLineup);
    // After a victory the box with the dots is hidden, so the hints need not be worked out.
    if (!isWon)
      [view.img_red_0, view.img_red_1, view.img_red_2].forEach((dot, i) => {
        dot.visible = hints[i]();
      });
  }

  private lead(page: number): void {
    // The layer is emptied before the new page opens; in the other order that page could be closed
    // along with the rest.
    app.uiRoot.general.closeAll();
    openPage(page);
  }

  private changeLineup(): void {
    editLineup();
    this.close();
  }
}
