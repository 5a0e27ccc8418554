import { itemIds } from '../../../content/tables/ids';
import { drawFrom } from '../../../src/features/recruitment/rules/chances';
import {
  costOf,
  isActivityDraw,
  isFreeDraw,
  missingPrice,
  Pool,
  type Purse,
  type Times,
  ticketOf,
} from '../../../src/features/recruitment/rules/costs';
import { artistsOf } from '../../../src/features/recruitment/rules/pools';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { SharedDefs } from '../../../src/objects/SharedDefs';
import { giveDrawn } from '../../game/artists';
import { DAY, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { countOf, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';

const { GLOBAL_ACT_MRCK } = SharedDefs;
const { OPRATE_STAR, OPRATE_STAR_ZHAOMU_SUCCESS } = OprateCode;
const POINTS = 10;
/** The last one of so many draws at once is a sure one. */
const TEN = 10;
/** What comes of a contract: the client takes half of it for a sign that the artist is in the company already. */
const [KNOWN, UNKNOWN] = [0.5, 0.6];
const config = () => TemplateStore.getConfigTempById(1)!;

/** Draws so often, and gives what comes: [item, 1 for somebody new and 0 for others, or a number of things …]. */
function draw(player: Player, pool: number, times: Times, theme: number): number[] {
  const { data } = player;
  const artists = artistsOf(pool, theme, TemplateStore.data);
  const award = Array.from({ length: times }, (_, i) => {
    // The first draw of a company must not be a disappointment.
    const isSure = i === TEN - 1 || (i === 0 && data.GetZhaoMuCount() === 0);
    const { artist, isPart } = drawFrom(artists, Math.random, isSure)!;
    const card = isPart ? artist.contract : itemIds.artist + artist.id;
    const share = countOf(player, itemIds.artist + artist.id) ? KNOWN : UNKNOWN;
    const amount = isPart ? artist.syn_num * share : 1;
    const isNew = giveDrawn(player, card, amount);
    return [card, isPart ? amount : Number(isNew)];
  });
  data.SetZhaoMuCount(data.GetZhaoMuCount() + times);
  data.SetChoukaJiFen(data.GetChoukaJiFen() + POINTS * times);
  count(player, 'drawing', times);
  return award.flat();
}

/** Pays for a draw. Returns whether that was possible. */
function payDraw(player: Player, pool: number, times: Times): boolean {
  const { data } = player;
  const free = {
    freeTime: data.GetChouKaFreeTime(),
    activityDraws: data.GetActChouKaCount(),
    isActivityOpen: world.global.GetActOpenFlag(GLOBAL_ACT_MRCK),
    activityEnd: world.global.GetActOpenTime(GLOBAL_ACT_MRCK),
  };
  const ticket = ticketOf(pool);
  const held = countOf(player, ticket);
  const [money, price] = TemplateStore.getItemTempById(ticket)!.buy_price;
  const purse: Purse = { pool, times, held, price, discount: 1, isFree: isFreeDraw(free, now()) };
  const cost = costOf(purse);
  if (cost.kind === 'diamonds') return pay(player, [money, cost.amount]);
  if (cost.kind === 'tickets') {
    if (held >= times) return pay(player, [ticket, times]);
    return pool === Pool.BASIC && pay(player, [ticket, held, money, missingPrice(purse)]);
  }
  // What the activity gives comes on top of the draw of the day.
  if (free.freeTime > now() && isActivityDraw(free, now())) data.SetActChouKaCount(free.activityDraws + 1);
  else data.SetChouKaFreeTime(now() + DAY);
  return true;
}

on('star_zhaomu', (player, { hd_type: pool, type }) => {
  const { data } = player;
  const isOpen = pool === Pool.BASIC || (pool === Pool.THEMED && data.GetJieQu() >= config().open_pool);
  const times = type === 0 ? 1 : 10;
  if (!isOpen || type > 1 || !payDraw(player, pool, times)) return;
  const award = draw(player, pool, times, data.GetZhuTiChouKaId());
  player.tell(OPRATE_STAR, OPRATE_STAR_ZHAOMU_SUCCESS, JSON.stringify({ type: 0, hd_type: pool, award }));
});

everyDay(({ data }) => data.SetActChouKaCount(0));

// A grown company has tickets for ten draws at once, but not for twenty.
found((player, isGrown) => {
  if (!isGrown) return;
  for (const ticket of [Pool.BASIC, Pool.THEMED, Pool.WISH].map(ticketOf))
    pay(player, [ticket, Math.max(countOf(player, ticket) - 14, 0)]);
});
