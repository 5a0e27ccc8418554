/*
 * Sorts the companies by how far they came and writes them into fixed places: the champion, seven
 * heads with names, and eight bare names. Places for which no company is found keep what they
 * showed before.
 */
import { TextHelper } from '../../../../core/text/TextHelper';
import { HeadNameCell } from '../../../../ui/page/HeadNameCell';
import { Rank, type SingerPlayer } from '../contest';
import { SingerStepPanel } from './SingerStepPanel';

/** Whose heads stand beside the champion's, in this order. */
const podium = [Rank.RANK_2, Rank.RANK_3, Rank.RANK_4, Rank.RANK_8];
const HEADS = 7;
const NAMES = 8;
const NAME_WIDTH = 8;

/** How the evening has ended. */
export class SingerResultPanel extends SingerStepPanel {
  override readonly viewName = 'PingJiang_JGUI';
  private heads: HeadNameCell[] = [];

  protected override onCreate(): void {
    const { view } = this;
    // The view counts its heads from 1, the array from 0: heads[0] is view_head1.
    this.heads = Array.from({ length: HEADS }, (_, i) => new HeadNameCell(view[`view_head${i + 1}`]));
  }

  setData(players: readonly SingerPlayer[]): void {
    const at = (place: number) => players.filter(({ round }) => round === place);
    const [champion] = at(Rank.RANK_1);
    if (champion) {
      this.view.img_head_0.skin = champion.head;
      this.view.lab_player_0.text = TextHelper.getPlayerName(champion.name, false, NAME_WIDTH);
    }
    // A full field gives 1 + 1 + 1 + 4 = 7 companies, just as many as there are heads. The cut
    // keeps a longer list from reaching past the last cell.
    podium
      .flatMap(at)
      .slice(0, HEADS)
      .forEach(({ head, name }, i) => {
        this.heads[i].setData(head, TextHelper.getPlayerName(name, false, NAME_WIDTH));
      });
    // Those who went out among sixteen are eight, for label_name0 to label_name7.
    at(Rank.RANK_16)
      .slice(0, NAMES)
      .forEach(({ name }, i) => {
        this.view[`label_name${i}`].text = TextHelper.getPlayerName(name, false, NAME_WIDTH);
      });
  }
}
