import { itemIds } from '../../../content/tables/ids';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { EventType } from '../../../src/objects/global/timedEvents';
import { found } from '../../game/found';
import { give, pay, reward } from '../../game/goods';
import { pick } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { hold, inPeriod, inTurn, isHeld } from './held';
import { sellPacks } from './packs';

const { DJZY } = EventType;
const POINTS = 36;
/** The points that a play brings. */
const POINTS_PER_PLAY = 10;
const MOST_PLAYS = 10;
/** Packs of a lower type can be had anew every day. */
const ONCE = 2;
/** Things of this quality are told to everybody, so many of them. */
const [RARE, TOLD] = [6, 10];
const { tb_hy_dj, tb_hy_djshop, tb_hy_djlb } = TemplateStore.data;

found(({ data }, isGrown) => {
  if (isGrown) data.SetActiveDjzy35(20);
});

hold(DJZY, inTurn(DJZY, Math.max(...tb_hy_dj.map(({ group }) => group))), (player, isNew) => {
  const { data } = player;
  inPeriod(player, DJZY, tb_hy_djlb).forEach(({ type }, place) => {
    if (isNew || type < ONCE) data.SetActiveDjzyLiBaoByte(place, 0);
  });
  if (isNew)
    inPeriod(player, DJZY, tb_hy_djshop).forEach((_, place) => void data.SetActiveDjzyShopByte(place, 0));
});

// Plays.

/** The last rare wins of all players, the newest first. */
function tell({ data }: Player, item_id: number): void {
  const { global } = world;
  for (let place = TOLD - 1; place > 0; place--)
    global.SetDjZhiYePaoMaDeng(place, global.GetDjZhiYePaoMaDeng(place - 1));
  global.SetDjZhiYePaoMaDeng(0, JSON.stringify({ item_id, name: data.GetName() }));
}

on('acs_djzy', (player, { count }) => {
  const prizes = inPeriod(player, DJZY, tb_hy_dj);
  const [item, price] = TemplateStore.getHy_configTempById(1)!.dj_cost;
  if (!isHeld(player, DJZY) || ![1, MOST_PLAYS].includes(count) || !pay(player, [item, price * count]))
    return;
  const won = Array.from({ length: count }, () => pick(prizes).award);
  for (const [thing] of won) if (TemplateStore.getItemTempById(thing)!.quality >= RARE) tell(player, thing);
  const list = [...won.flat(), POINTS, POINTS_PER_PLAY * count];
  give(player, list);
  player.tell(OprateCode.OPRATE_HUODONG, OprateCode.OPRATE_HUODONG_DJ_SUCCESS, JSON.stringify(list));
});

// What is sold: the client means it by its place in the period.

on('acs_djzy_shop', (player, { id }) => {
  const { data } = player;
  const place = id - 1;
  const row = inPeriod(player, DJZY, tb_hy_djshop)[place];
  if (!row || !isHeld(player, DJZY)) return;
  const bought = data.GetActiveDjzyShopByte(place);
  if (bought >= row.limit_times || !pay(player, row.cost)) return;
  data.SetActiveDjzyShopByte(place, bought + 1);
  reward(player, row.award);
});

sellPacks(DJZY, tb_hy_djlb, 'acs_djzy_libao', 'ActiveDjzyLiBaoByte');

// The first players find that others have been there.
[
  { item_id: itemIds.goldenTicket, name: '林小满' },
  { item_id: 1, name: '江野' },
].forEach((win, place) => void world.global.SetDjZhiYePaoMaDeng(place, JSON.stringify(win)));
