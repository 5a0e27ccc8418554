/*
 * Asks for the first hundred of the avenue ranking and slides their rows in. The page opens in its
 * empty state, and just an answer with at least one taken place replaces it. The player's own line
 * is filled from the same answer, so it stays blank when they are not in it.
 */
import { isMe } from '../../../objects/player/isMe';
import { SharedDefs } from '../../../objects/SharedDefs';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { askRanking, type Ranking, takenPlaces } from '../../../ui/results/askRanking';
import { type AvenuePlace, AvenueRankRow } from './AvenueRankRow';

const { RANK_TYPE_AOS } = SharedDefs;
const TOP = 100;
const SLIDE = { delay: 200, step: 80 };

/** Who has come furthest on the star avenue. */
export class AvenueRankPage extends PageBase {
  override readonly viewName = 'XingGuangDaDao_PHBUI';
  protected override _asset = [`${AssetPath.atlas_ui}xingguangdadao.atlas`];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list.itemRender = AvenueRankRow;
    view.list.array = [];
    view.box_empty.visible = true;
    view.label_tips2.text = '快去挑战吧';
    view.txt_my.text = '';
    askRanking(scope, RANK_TYPE_AOS, TOP, this.onAnswer);
  }

  private onAnswer({ entries }: Ranking<AvenuePlace>): void {
    const { view } = this;
    const places = takenPlaces(entries);
    if (places.length > 0) {
      view.box_empty.visible = false;
      view.list.array = [...places];
      this.scope.add(slideInCells(view.list, SLIDE.delay, SLIDE.step));
    }
    const own = places.find(({ guid }) => isMe(guid));
    // The answer can hold an own place behind the hundredth: rank 100 is shown as a number, rank
    // 101 gets the text for not being listed.
    if (own) view.txt_my.text = own.rank > TOP ? '暂未进入榜单，请在努力一下哦' : `当前排名:${own.rank}`;
  }
}
