/*
 * Shows the two sides of a finished match and marks the winner. setData keeps the sides in order
 * and turns the result into the winner's index; opening then draws side 0 and side 1 into the
 * parts of the view with the same numbers. Without setData there are no sides, and the page closes
 * at once.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';

interface Side {
  readonly name: string;
  /** The path of a picture. */
  readonly head: string;
  readonly force: number;
}

/** Who has won a match of the knock-out. */
export class DingliuDraftJsResultPage extends PageBase {
  override readonly viewName = 'DingLiuZhiZhan_JSJSUI';
  protected override _asset = [`${AssetPath.atlas_ui}dingliuzhizhan.atlas`];
  private sides: readonly Side[] = [];
  private winner = 0;

  /** `result` is 1 if the first side has won. */
  setData(
    name1: string,
    head1: string,
    force1: number,
    name2: string,
    head2: string,
    force2: number,
    result: number,
  ): void {
    this.sides = [
      { name: name1, head: head1, force: force1 },
      { name: name2, head: head2, force: force2 },
    ];
    // There is no draw: a result other than 1 makes the second side, index 1, the winner.
    this.winner = result === 1 ? 0 : 1;
  }

  protected override onOpen(): void {
    const { view, sides, winner } = this;
    if (sides.length === 0) {
      this.close();
      return;
    }
    sides.forEach(({ name, head, force }, i) => {
      view[`image_head${i}`].skin = head;
      view[`txt_name${i}`].text = TextHelper.getPlayerName(name, true);
      view[`txt_force${i}`].text = TextHelper.sampleNum(force);
      view[`image_state${i}`].skin = `${AssetPath.ui}dingliuzhizhan/tu_${i === winner ? 'sl' : 'sb'}.png`;
      // The loser turns grey. The value is set for both sides, so an earlier match leaves no
      // trace.
      view[`image_bg${i}`].gray = i !== winner;
    });
    view.txt_title.text = `恭喜${TextHelper.getPlayerName(sides[winner].name)}胜出`;
  }
}
