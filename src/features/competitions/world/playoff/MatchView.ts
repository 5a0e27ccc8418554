/*
 * Fills one match panel with the picture, name and force of both sides, marks the player's own
 * side, and plays the entrance, the meeting and the stamp of the result. setData must come first:
 * it stores the match, stops old tweens and puts everything in its resting place, and the three
 * show methods animate from there. The stored match is also what query hands to the watch
 * callback, so a tap on the button and the automatic playback ask for a fight in the same way.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../../engine';
import type { Scope } from '../../../../ui/page/Scope';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { DraftMatchPair } from '../DraftMatch';

const NAME_WIDTH = 20;
/** Where the player's mark stands: over the first side, or the second. */
const MARKS = [253, 379];
const ENTRANCE = { x: 4, left: -675, right: 685, ms: 250 };
const SIDES = [
  { x: 2, from: -108 },
  { x: 328, from: 438 },
];
const MEETING = 150;
const STAMP = { from: 1.5, to: 0.7 };

/** Two companies that meet, and who has won. It ends with its scope. */
export class MatchView {
  match: DraftMatchPair | undefined;

  constructor(
    private readonly view: ViewOf<'component.DingLiuZhiZhanT_DLZZ2UI'>,
    scope: Scope<object>,
    private readonly watch: (match: DraftMatchPair) => void,
  ) {
    scope.tap(view.btn_cha, () => this.check());
    scope.add(() => this.clear());
  }

  setData(match: DraftMatchPair, hasWinner: boolean): void {
    const { view } = this;
    const sides = [match.player1, match.player2];
    // Gives -1 when the player is in neither side; then no label turns orange and the mark is
    // hidden.
    const own = sides.findIndex((side) => side.isMainPlayer());
    // Stored before showWinner runs, because that method reads the winner from the field.
    this.match = match;
    this.clear();
    sides.forEach(({ head, name, force }, i) => {
      const { head: picture, name: label, power } = this.partsOf(i);
      picture.img_head.skin = head;
      label.text = TextHelper.getPlayerName(name, true, NAME_WIDTH);
      power.text = `战力:${TextHelper.sampleNum(force)}`;
      label.color = power.color = i === own ? UIColor.COLOR_ORANGE : UIColor.COLOR_WHITE;
    });
    view.box_self.visible = own >= 0;
    if (own >= 0) view.box_self.x = MARKS[own];
    // A winner of 0 counts as undecided, so the versus picture stays even when the caller expects
    // a result.
    this.showWinner(hasWinner && match.winner > 0);
  }

  show(isFromLeft: boolean): void {
    const { box_root } = this.view;
    tween.clearAll(box_root);
    box_root.x = isFromLeft ? ENTRANCE.left : ENTRANCE.right;
    tween.to(box_root, { x: ENTRANCE.x }, ENTRANCE.ms, 'sineOut');
  }

  /** Both run together. */
  showBattle(): void {
    SIDES.forEach(({ x, from }, i) => {
      const { side } = this.partsOf(i);
      side.x = from;
      tween.to(side, { x }, MEETING, 'sineOut');
    });
  }

  showResult(): void {
    this.showWinner(true);
    SIDES.forEach((_, i) => {
      const { state } = this.partsOf(i);
      state.scaleBoth(STAMP.from);
      tween.to(state, { scaleX: STAMP.to, scaleY: STAMP.to }, MEETING, 'backOut');
    });
  }

  query(): void {
    // Skips the check for running playback, since the playback itself comes this way.
    if (this.match) this.watch(this.match);
  }

  private check(): void {
    if (app.dingliuMgr.autoPlaying) app.showTip('正在自动播放比赛中...');
    else this.query();
  }

  private showWinner(isKnown: boolean): void {
    const { image_vs, btn_cha } = this.view;
    image_vs.visible = !isKnown;
    btn_cha.visible = isKnown;
    SIDES.forEach((_, i) => {
      const { state, ground } = this.partsOf(i);
      // Sides count from 0 but winners from 1: winner 2 gives the side at index 1 the "jj" picture
      // and greys the other.
      const isWinner = this.match?.winner === i + 1;
      state.visible = isKnown;
      state.skin = `${AssetPath.ui}dingliuzhizhan_js/tu_${isWinner ? 'jj' : 'tt'}.png`;
      ground.gray = isKnown && !isWinner;
    });
  }

  private partsOf(i: number) {
    const { view } = this;
    const n = i + 1;
    return {
      side: view[`box_player${n}`],
      head: view[`view_head${n}`],
      name: view[`label_name${n}`],
      power: view[`label_jf${n}`],
      state: view[`image_state${n}`],
      ground: view[`image_bg${n}`],
    };
  }

  /** Everything stands at its place. */
  private clear(): void {
    const { box_root } = this.view;
    tween.clearAll(box_root);
    box_root.x = ENTRANCE.x;
    SIDES.forEach(({ x }, i) => {
      const { side, state } = this.partsOf(i);
      // A tween left running would move a reused panel away from the places set below.
      tween.clearAll(side);
      tween.clearAll(state);
      side.x = x;
      state.scaleBoth(STAMP.to);
    });
  }
}
