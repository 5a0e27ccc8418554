import { app } from '../../../../core/app';
import { readPairs } from '../../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { PageId } from '../../../../ui/registry/PageId';
import type { MusicFansData, RecordResultData } from '../../../recording/data/choices';
import type { Standing } from '../MarketStandings';
import type { OverseaBagSlot } from '../OverseaBagSlot';

/** What the client keeps of a release until the server tells how it went: the record is gone from the bag by then. */
export interface SentRecord {
  readonly slot: OverseaBagSlot;
  readonly standing: Standing;
  /** The company's points and its level. */
  readonly points: number;
  readonly level: number;
}

const RELEASE = 1;

/** The result of a release as the page of results shows it. */
function resultAbroad(data: Record<string, any>, { points, level }: SentRecord): RecordResultData {
  // With a new level the points begin anew.
  const isRisen = app.player.GetCompanyLv() > level;
  return {
    type: RELEASE,
    cpID: data.id,
    cpTemp: TemplateStore.getChangpianTempById(data.id),
    name: `${data.name ?? ''}`,
    posInfo: Array.isArray(data.star_list) ? data.star_list : [],
    reward: readPairs(data.reward),
    jifen: data.jifen ?? 0,
    old_jifen: isRisen ? 0 : points,
    gener_exp: data.gener_exp ?? 0,
    state: data.state ?? 0,
    total_sale: data.sale ?? 0,
    cpExp: data.cpExp ?? 0,
  };
}

/** Shows how a record is received abroad: the show, what it brings, its new fans, and its part of the market. */
export async function showSale(data: Record<string, any>, sent: SentRecord): Promise<void> {
  const { general } = app.uiRoot;
  const { slot, standing } = sent;
  const result = resultAbroad(data, sent);
  const fans: MusicFansData = { fans_id: 1, add_fans: readPairs(data.add_fans), posInfo: result.posInfo };
  await general.openAndWait(PageId.OVERSEA_SHOW, (page) => page.setData(slot, result));
  const closed = general.openAndWait(PageId.MUSIC_RESULT, (page) => page.setData(result));
  if (fans.add_fans.some((added, i) => i % 2 === 1 && added > 0)) app.open(PageId.MUSIC_FANS, RELEASE, fans);
  await closed;
  const { sellers, sale } = standing;
  if (sellers?.length)
    await general.openAndWait(PageId.OVERSEA_MARKET_FX, (page) =>
      page.setData(sellers, result.total_sale, slot.marketID, sale),
    );
  app.uiRoot.checkJieQu();
}
