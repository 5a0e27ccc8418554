/*
 * Shows two rankings in one list: single records by sales, and companies by total sales with the
 * player's own place below. Choosing a tab sets the layout and sends the request; the matching
 * receiver sorts the answer, numbers the rows and passes them to show. Each receiver first checks
 * the selected tab, because both stay registered while the panel is open. For the companies, the
 * list then scrolls to the player's row.
 */
import { app } from '../../../../../core/app';
import { readList, readObject } from '../../../../../core/readJson';
import { TextHelper } from '../../../../../core/text/TextHelper';
import { Handler, timer, type ViewOf } from '../../../../../engine';
import type { MessageRecord } from '../../../../../net/protocol/codec';
import { Protocol } from '../../../../../net/protocol/Protocol';
import { isMe } from '../../../../../objects/player/isMe';
import { headOf } from '../../../../../ui/display/headPicture';
import { TabPanelBase } from '../../../../../ui/page/TabPanelBase';
import { SingerRankInfo } from '../../contest';
import { SingerRankRow } from './SingerRankRow';

const [TAB_DQ, TAB_PM] = [0, 1];
/** Below the lists: the tabs of the window, and above them the player's own place. */
const [WITHOUT_OWN, WITH_OWN] = [146, 238];
const SLIDE_STEP = 80;
/** The list first shows who leads, and then goes to the player. */
const [GO_AFTER, GO_TIME] = [800, 800];

/** The best records and the best companies of the day. */
export class SingerRankPanel extends TabPanelBase<'PingJiang_YYDJSUI'> {
  static readonly TAB_DQ = TAB_DQ;
  static readonly TAB_PM = TAB_PM;

  constructor(
    view: ViewOf<'PingJiang_YYDJSUI'>,
    private readonly page: { readonly childTab: number },
  ) {
    super(view);
    this.view.list_rank.itemRender = SingerRankRow;
    // The last argument keeps the handler alive after its first call; a handler used only once
    // would miss later tab changes.
    this.view.tab_rank.selectHandler = Handler.create(this, this.select, undefined, false);
  }

  protected override onOpen(): void {
    const { view, scope, page } = this;
    view.box_pm.visible = true;
    view.list_rank.array = [];
    view.box_empty.visible = false;
    scope.receive(Protocol.MSG_GET_SINGLE_RANK, this.onRecords);
    scope.receive(Protocol.MSG_PINGJIANG_RANKS, this.onSales);
    // Comes last because changing the index runs select, which sends the request, and the
    // receivers must be in place by then. A negative childTab falls back to the company ranking.
    view.tab_rank.selectedIndex = page.childTab >= 0 ? page.childTab : TAB_PM;
  }

  protected override onClose(): void {
    this.view.box_pm.visible = false;
    // So that the next opening asks for the ranking again.
    this.view.tab_rank.selectedIndex = -1;
  }

  private select(tab: number): void {
    // onClose sets the index to -1, which must not send a request.
    if (tab < 0) return;
    const { view } = this;
    const isSales = tab === TAB_PM;
    view.box_general_title.visible = !isSales;
    view.box_player_rank_title.visible = view.box_my.visible = isSales;
    view.list_rank.bottom = isSales ? WITH_OWN : WITHOUT_OWN;
    if (isSales) app.network.call_pingjiang_ranks('');
    else app.network.call_get_single_rank('');
  }

  private onRecords(_opcode: number, { data }: MessageRecord<'get_single_rank'>): void {
    // The player may have changed tabs before the answer came; its rows would then land under the
    // wrong title.
    if (!data || this.view.tab_rank.selectedIndex !== TAB_DQ) return;
    const rows = readList<any>(data)
      .sort((a, b) => (b.sale ?? 0) - (a.sale ?? 0))
      .map((sent, i) => {
        const row = rowOf(sent, i, SingerRankRow.TYPE_DQ);
        row.cpName = `${sent.music_name ?? ''}`;
        row.cpID = sent.id ?? 0;
        row.cpSale = sent.sale ?? 0;
        row.compound_info = sent.compound_info ?? null;
        return row;
      });
    this.show(rows);
  }

  /** Other pages ask for the same: the answer may come while the records are shown. */
  private onSales(_opcode: number, { data }: MessageRecord<'pingjiang_ranks'>): void {
    const { view } = this;
    if (view.tab_rank.selectedIndex !== TAB_PM) return;
    // Reset before the data is looked at, so a player who is missing from the new ranking does not
    // keep the place of an earlier one.
    view.label_my_rank.text = '未上榜';
    view.label_my_sale.text = '总销量：0';
    const ranks = readObject(data)?.ranks;
    if (!data) return;
    const rows = (Array.isArray(ranks) ? [...ranks] : [])
      .sort((a, b) => (b.total_sale ?? 0) - (a.total_sale ?? 0))
      .map((sent, i) => {
        const row = rowOf(sent, i, SingerRankRow.TYPE_XL);
        row.totalSale = sent.total_sale ?? 0;
        return row;
      });
    this.show(rows);
    // The place comes from the sorted rows and not from a field of the answer, so the label and
    // the list agree.
    const own = rows.find(({ isMine }) => isMine);
    if (!own) return;
    view.label_my_rank.text = `${own.index}`;
    view.label_my_sale.text = `总销量：${TextHelper.sampleNum(own.totalSale)}`;
    timer.once(GO_AFTER, this, this.goTo, [own.index]);
  }

  private show(rows: SingerRankInfo[]): void {
    const { list_rank, box_empty } = this.view;
    // A scroll still pending from the previous rows would move the new list to a place that no
    // longer fits.
    timer.clear(this, this.goTo);
    list_rank.array = rows;
    box_empty.visible = rows.length === 0;
    list_rank.scrollTo(0);
    if (rows.length > 0) this.openEffList(list_rank, 0, SLIDE_STEP);
  }

  /** Brings the player's row near the top, below the two before it. */
  private goTo(place: number): void {
    const SHOWN_BEFORE = 3;
    // Places count from 1 and list positions from 0: place 12 scrolls to position 9, which holds
    // place 10, so places 10 and 11 stand above the player. The first three places need no
    // scrolling.
    if (place > SHOWN_BEFORE) this.view.list_rank.tweenTo(place - SHOWN_BEFORE, GO_TIME);
  }
}

/**
 * Fills what both rankings share; the callers add the sales and record fields. It has to be given
 * the index after sorting, since the place is i + 1.
 */
function rowOf(sent: any, i: number, type: number): SingerRankInfo {
  const row = new SingerRankInfo();
  const guid = `${sent.guid ?? ''}`;
  row.type = type;
  row.index = i + 1;
  row.name = `${sent.name ?? ''}`;
  row.head = headOf(guid, `${sent.head ?? ''}`);
  row.starLv = sent.music_star ?? 0;
  row.isMine = isMe(guid);
  row.isGold = sent.gold_state === 1;
  return row;
}
