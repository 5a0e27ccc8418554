/*
 * Runs the ranking tab: choosing a market hides the podium and asks the server, and the answer
 * fills the player's own labels, the three podium places and the list. The chosen market is kept
 * as the tab index, which also picks the rank type to request. Answers arrive by message, not as a
 * return value, so each is matched against the market chosen by then.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { Handler } from '../../../../engine';
import type { MessageRecord } from '../../../../net/protocol/codec';
import { Protocol } from '../../../../net/protocol/Protocol';
import { TabPanelBase } from '../../../../ui/page/TabPanelBase';
import { PageId } from '../../../../ui/registry/PageId';
import { rankTypes, readRanks, SHOWN } from '../MarketStandings';
import { OverseaPodium } from './OverseaPodium';
import { OverseaRankEntry } from './OverseaRankEntry';
import { OverseaRankRow } from './OverseaRankRow';

const FIRST = 1;
const MOST_RANKS = 500;
const LIST_HEIGHT = 415;
const STEPS = 3;

/** Who sells best in each market this week. */
export class OverseaRankPanel extends TabPanelBase<'FaXingHaiWaiUI'> {
  private market = FIRST;
  private podiums: readonly OverseaPodium[] = [];

  private get tab() {
    return this.view.view_tab3;
  }

  protected override onOpen(): void {
    const { tab, scope } = this;
    const { tab_market } = tab;
    tab.visible = true;
    tab.box_rank.visible = false;
    tab.label_myRank.text = '';
    tab.label_mySale.text = '';
    // Must come before selectMarket, which hides these places while the first answer is awaited.
    this.podiums = [tab.view_p1, tab.view_p2, tab.view_p3].map((view) => new OverseaPodium(view));
    tab.list.itemRender = OverseaRankRow;
    this.layout();
    scope.receive(Protocol.SMSG_GET_RANK_INFO_RESULT, this.onGetRankInfo);
    scope.tap(tab.btn_jlyl, () => app.uiRoot.general.open(PageId.OVERSEA_AWARD));
    tab_market.selectedIndex = FIRST;
    tab_market.selectHandler = Handler.create(this, this.selectMarket);
    // Taking the handler off with the scope keeps later tab changes from reaching a closed panel.
    scope.add(() => {
      tab_market.selectHandler = undefined;
    });
    this.selectMarket(FIRST);
    tab.cx.play(0, false);
  }

  protected override onClose(): void {
    this.tab.cx.stop();
    this.tab.visible = false;
  }

  override layout(): void {
    if (this.isTabOpen) this.tab.list.height = LIST_HEIGHT + app.bottom_offsetY;
  }

  private selectMarket(market: number): void {
    this.market = market;
    // The places of the former market would otherwise stand under the new tab until its answer
    // comes.
    for (const podium of this.podiums) podium.visible = false;
    app.network.call_get_rank_info(rankTypes[market], 1, MOST_RANKS);
  }

  private onGetRankInfo(_: number, { typ, data }: MessageRecord<'get_rank_info_result'>): void {
    // The answer for a market that the player has left comes too late.
    if (typ !== rankTypes[this.market]) return;
    const { tab } = this;
    const { rank, my_rank, my_val } = readRanks(data);
    // The own rank is shown only from 1 to SHOWN; 0 or a lower place reads as unranked.
    tab.label_myRank.text = my_rank >= 1 && my_rank <= SHOWN ? my_rank : '未上榜';
    tab.label_mySale.text = `总销量：${TextHelper.sampleNum(my_val)}`;
    if (!rank) return;
    const entries = rank.slice(0, SHOWN).map((seller, i) => new OverseaRankEntry(seller, i + 1));
    // With two sellers the third place has no entry and stays hidden.
    this.podiums.forEach((podium, i) => {
      const entry = entries[i];
      podium.visible = !!entry;
      if (entry) podium.setData(entry.getHeadStr(), entry.rank, 0, entry.getName(), entry.sale);
    });
    // The list has a fixed length, so free places are rows too. With five sellers the first two
    // rows hold ranks 4 and 5 and the rest get undefined.
    tab.list.array = Array.from({ length: SHOWN - STEPS }, (_, i) => entries[STEPS + i]);
    tab.box_rank.visible = true;
  }
}
