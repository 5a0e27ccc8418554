/*
 * Tells how a fight of the auditions ended and leads the player on from there. setData must run
 * before opening, or the page closes at once. Opening draws both sides, their scores and the
 * player's new place, and after a defeat shows the box with ways to become stronger. The close
 * button and those ways both go through goOn, which deals with the rewards before moving on.
 */
import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { headOf, headPicture } from '../../../../ui/display/headPicture';
import { PageBase } from '../../../../ui/page/PageBase';
import { rewardThen } from '../../../../ui/page/services/rewardThen';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { openGuild, openPage } from '../../../../ui/root/openPage';

interface Side {
  readonly guid?: string;
  readonly name: string;
  readonly head: string;
}

/** How a fight of the auditions has ended. A `rank` is a score, a `top` a place; 0 is none. */
export interface AuditionResult {
  /** 1 if the player has won. */
  readonly result: number;
  readonly my_old_rank: number;
  readonly my_new_rank: number;
  readonly target_old_rank: number;
  readonly target_new_rank: number;
  readonly old_top: number;
  readonly new_top: number;
  readonly reward?: readonly number[];
  readonly fightData: { readonly my_info: Side; readonly target_info: Side };
}

/** A place that stands for none. */
const BEYOND = 999;

/**
 * The sign follows the scores, not the result of the fight: 1200 to 1185 gives -15 in red. An
 * unchanged score counts as higher and gives +0.
 */
function scoreText(before: number, after: number): string {
  const isHigher = after >= before;
  const change = `${isHigher ? '+' : '-'}${TextHelper.sampleNum(Math.abs(after - before))}`;
  const color = isHigher ? UIColor.COLOR_DARK_GREEN : UIColor.COLOR_COST_RED;
  return `积分:${TextHelper.sampleNum(after)}<br>${HtmlUtil.addHtmlColor(change, color)}`;
}

/** What makes the company stronger, by the numbers of the buttons. */
const ways: readonly (() => void)[] = [
  () => openPage(PageId.STAR_MAIN_PAGE),
  () => openPage(PageId.SELECT_CARD),
  () => openPage(PageId.TUTOR_LIST_PAGE),
  openGuild,
];

/** How a fight of the auditions has ended. */
export class DingliuDraftResultPage extends PageBase {
  override readonly viewName = 'DingLiuZhiZhan_JSUI';
  protected override _asset = ['dingliuzhizhan', 'shengji'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private result: AuditionResult | undefined;
  private isLeaving = false;

  setData(result: AuditionResult): void {
    this.result = result;
  }

  protected override onOpen(): void {
    const { view, scope, result } = this;
    if (!result) {
      this.close();
      return;
    }
    const { my_info, target_info } = result.fightData;
    const isWon = result.result === 1;
    this.showSide('my', my_info.name, headPicture(my_info.head), isWon);
    // The opponent's picture is looked up with his guid, the player's own by its head alone. The
    // last argument is reversed, so one side wins and the other is greyed.
    this.showSide('enemy', target_info.name, headOf(target_info.guid, target_info.head), !isWon);
    view.txt_score_my.innerHTML = scoreText(result.my_old_rank, result.my_new_rank);
    view.txt_score_enemy.innerHTML = scoreText(result.target_old_rank, result.target_new_rank);
    view.box_light.visible = isWon;
    view.box_streng.visible = !isWon;
    // Only a defeat replaces these pictures; after a win they stay as the view has them.
    if (!isWon) {
      view.image_title.skin = `${AssetPath.ui}shengji/tu_shibai.png`;
      view.image_di.skin = `${AssetPath.ui}shengji/tu_di0_1.png`;
    }
    this.showPlace(result);
    ways.forEach((way, i) => {
      // The buttons count from 1 and the ways from 0, so btn_1 takes the first way. The way is
      // passed on as the argument of leave.
      scope.tap(view[`btn_${i + 1}`], this.leave, [way]);
    });
  }

  /** The rewards come first, and the auditions after them. */
  protected override onCloseTap(): void {
    this.goOn(() => {
      openPage(app.dingliuMgr.mainPage);
      this.close();
    });
  }

  private showSide(side: 'my' | 'enemy', name: string, head: string, isWinner: boolean): void {
    const { view } = this;
    view[`txt_name_${side}`].text = TextHelper.getPlayerName(name, true);
    view[`image_head_${side}`].skin = head;
    view[`image_state_${side}`].skin = `${AssetPath.ui}dingliuzhizhan/tu_${isWinner ? 'sl' : 'sb'}.png`;
    view[`box_${side}`].gray = !isWinner;
  }

  private showPlace({ old_top, new_top }: AuditionResult): void {
    const { txt_top, txt_change, image_arrow } = this.view;
    // Places improve downwards, so a positive change is a rise: from 12 to 9 gives 3 and the arrow
    // up. Without an earlier place 999 is used, so entering at 40 gives 959.
    const change = (old_top || BEYOND) - new_top;
    // Without a new place there is nothing to compare, so the number and the arrow are hidden, as
    // they are when the place hasn't changed.
    const hasMoved = new_top > 0 && change !== 0;
    txt_top.text = new_top > 0 ? `当前排名：${new_top}` : '当前排名：未上榜';
    txt_change.visible = image_arrow.visible = hasMoved;
    txt_change.text = Math.abs(change);
    image_arrow.skin = `${AssetPath.ui}dingliuzhizhan/tu_${change > 0 ? 'up' : 'down'}.png`;
  }

  private goOn(next: () => void): void {
    if (this.isLeaving) return;
    // Set before the rewards are shown, so that a second tap in the meantime can't show them again
    // or lead to a second page.
    this.isLeaving = true;
    rewardThen(this.result?.reward ?? [], next);
  }

  private leave(way: () => void): void {
    this.goOn(() => {
      // closeAll comes first, because after the way it could close the page that has just been
      // opened.
      app.uiRoot.general.closeAll();
      way();
    });
  }
}
