/*
 * Keeps a shop for each guild that has players. A draw shuffles all goods and lasts until the next
 * refresh hour; offers cuts the list to the room of the building and applies the discount.
 * followGuild publishes the result, and a purchase works the offers out again, so price and limit
 * come from the server's state and not from the message.
 */
import { readObject } from '../../../src/core/readJson';
import { nextHour } from '../../../src/features/items/mall/nextHour';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { JituanMainData } from '../../../src/objects/guild/JituanMainData';
import { now } from '../../game/clock';
import { followGuild, type Guild } from '../../game/Guild';
import { deliver, pay, showReward } from '../../game/goods';
import { shuffled } from '../../game/luck';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { policyOf } from './development';
import { buildingOf, membersOf, placeOf } from './members';

const { JT_BUILD_TYPE_SHOP } = JituanMainData;
const DISCOUNT = 2;
/**
 * Discounts are counted in ten-thousandths: 500 leaves a share of 9500, and a price of 99 becomes
 * 94.05, rounded up to 95.
 */
const WHOLE = 10_000;
const { OPRATE_JITUAN_BUY_SHOP } = OprateCode;

declare module '../../game/Guild' {
  interface GuildMemory {
    /** All goods in the order in which the shop offers them until then, as many as it has room for. */
    goods: number[];
    goodsUntil: number;
  }
}

function drawGoods({ data, memory }: Guild, members: readonly number[]): void {
  const hours = TemplateStore.getJt_configTempById(1)!.jt_shop_refresh;
  memory.goods = shuffled(TemplateStore.data.tb_jt_shop.map(({ id }) => id));
  memory.goodsUntil = nextHour(hours, now());
  // Purchases count per draw, so new goods come with fresh limits.
  for (const place of members) data.SetMemberBuyStop(place, '');
}

function offers(guild: Guild) {
  const shop = buildingOf(guild, JT_BUILD_TYPE_SHOP);
  // A guild whose shop is missing or at level 0 offers nothing.
  const ids = shop?.lv ? (guild.memory.goods ?? []).slice(0, shop.val) : [];
  const share = WHOLE - policyOf(guild, DISCOUNT);
  return ids.flatMap((id) => {
    const row = TemplateStore.getJt_shopTempById(id);
    if (!row) return [];
    const [item, price] = row.cost;
    const [item_id, item_count] = row.item;
    return [{ id, cost: [item, Math.ceil((price * share) / WHOLE)], item_id, item_count, limit: row.limit }];
  });
}

followGuild((guild) => {
  const { data, memory } = guild;
  // Nobody looks into the shops of the guilds that the server plays.
  if (guild.players.size === 0) return;
  // A guild without a stored time counts as expired and draws at once.
  if (!((memory.goodsUntil ?? 0) > now())) drawGoods(guild, membersOf(guild));
  // Built anew on each pass, so a larger shop or a new discount shows without waiting for a draw.
  const goods = JSON.stringify(offers(guild));
  if (goods !== data.GetJiTuanShopInfo()) data.SetJiTuanShopInfo(goods);
});

on('jituan_buy_shop', (player, { id }) => {
  const { guild } = player;
  const refuse = (reason: number) => player.tell(OPRATE_JITUAN_BUY_SHOP, reason);
  if (!guild) return refuse(OprateCode.OPRATE_JITUAN_BUY_SHOP_NOT_JITUAN);
  const { data } = guild;
  const goods = offers(guild).find((one) => one.id === id);
  if (!goods) return refuse(OprateCode.OPRATE_JITUAN_BUY_SHOP_ERROR);
  const place = placeOf(guild, `${player.id}`);
  // Maps the id of an article to how often this member has bought it since the draw.
  const bought = readObject(data.GetMemberBuyStop(place)) ?? {};
  const times = bought[id] ?? 0;
  if (times >= goods.limit) return refuse(OprateCode.OPRATE_JITUAN_BUY_SHOP_NOT_COUNT);
  // Paying comes last among the checks, since nothing after it refuses the purchase.
  if (!pay(player, goods.cost)) return refuse(OprateCode.OPRATE_JITUAN_BUY_SHOP_COST_NOT_ENOUGH);
  data.SetMemberBuyStop(place, JSON.stringify({ ...bought, [id]: times + 1 }));
  const rewards = deliver(player, [goods.item_id, goods.item_count]);
  showReward(player, rewards);
});
