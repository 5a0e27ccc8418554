/*
 * Shows one company with its record for the semi-final and, if the result is known, stamps it as
 * winner or loser. setData first clears what an earlier call left running, fills the card in a
 * neutral state, and only then queues the stamp and the greying.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import { tween } from '../../../../engine';
import { RecordIcon } from '../../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { SingerPlayer } from '../contest';

const NAME_WIDTH = 8;
/** Records are played in the order of the rounds. */
const SEMI_FINAL = 3;

/** A company of a semi-final with the record that it plays. */
export class SingerResultItem extends ItemViewBase {
  override readonly viewName: 'component.PingJiangT_JSUI' | 'component.PingJiangT_JS2UI' =
    'component.PingJiangT_JSUI';
  private icon!: RecordIcon;

  protected override onCreate(): void {
    this.icon = new RecordIcon(this.view.view_cp);
  }

  setData(player: SingerPlayer, hasResult = false): void {
    const { box_info, img_head, label_name, view_cp, label_sale, image_state } = this.view;
    // Index 3 is the fourth of the five records, since rounds count from 0.
    const { id, sale, compound_info } = player.records[SEMI_FINAL];
    // Without this, a stamp still pending for the previous company could land on the new one.
    this.clear();
    img_head.skin = player.head;
    label_name.text = TextHelper.getPlayerName(player.name, false, NAME_WIDTH);
    label_name.color = player.isMain() ? UIColor.COLOR_ORANGE : UIColor.COLOR_WHITE;
    view_cp.visible = id > 0;
    if (id) this.icon.setData(id, 0, false, false, compound_info);
    label_sale.text = id ? TextHelper.sampleNum(sale) : '0';
    // A reused card may still carry the stamp and the grey of its last result.
    image_state.visible = box_info.gray = false;
    if (!hasResult) return;
    image_state.skin = `${AssetPath.ui}pingjiang_tongyong/tu_${player.isWinner ? 'jj' : 'tt'}.png`;
    this.scope.play([
      [500, this.showState],
      [
        650,
        () => {
          box_info.gray = !player.isWinner;
        },
      ],
    ]);
  }

  clear(): void {
    this.scope.end();
    // This tween is started directly and not registered with the scope, so ending the scope alone
    // would leave it running.
    tween.clearAll(this.view.image_state);
  }

  private showState(): void {
    const { image_state } = this.view;
    image_state.visible = true;
    // Starts at one and a half times its size and settles to normal in 250 ms.
    image_state.scaleBoth(1.5);
    tween.to(image_state, { scaleX: 1, scaleY: 1 }, 250, 'backOut');
  }
}

/** The same, for whoever stands below. */
export class SingerResultItem2 extends SingerResultItem {
  override readonly viewName = 'component.PingJiangT_JS2UI';
}
