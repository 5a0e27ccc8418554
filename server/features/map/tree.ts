/*
 * Runs a company's tree through planting, watering and picking, with the request's type choosing
 * the step. The stage is held in the player's data: quality above 0 means a tree, experience up to
 * 100 its growth, and the tree time stays 0 until it is ripe. These steps return silently when
 * their conditions are not met, and the watering count starts again daily.
 */
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { DAY, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { countOf, give, pay, showReward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { answerInvitation } from '../guild/trees';

const { BIT_PICKING_FRUIT } = PlayerData;
const SEED = 744;
const RIPE = 100;
const WATERING = 20;
const QUALITIES = 3;
/** Seconds that the ripe fruit hangs. */
const HARVEST = DAY;
const PLANT = 0;
const TEND = 1;
const PICK = 2;
const INVITE = 3;

function hasTree({ data }: Player): boolean {
  const end = data.GetTreeTime();
  // An end of 0 means still growing; once a real end has passed, the place counts as empty and can
  // be planted again.
  return data.GetTreeQuality() > 0 && (end === 0 || end > now());
}

const tree: Record<number, (player: Player) => void> = {
  [PLANT](player) {
    if (hasTree(player) || countOf(player, SEED) === 0) return;
    pay(player, [SEED, 1]);
    const { data } = player;
    data.SetTreeExp(0);
    data.SetTreeTime(0);
    data.SetTreeQuality(1 + Math.floor(Math.random() * QUALITIES));
    data.SetPlayerBit(BIT_PICKING_FRUIT, false);
    count(player, 'planting');
  },
  [TEND](player) {
    const { data } = player;
    // Without a row in the table the limit is 0 and watering is refused.
    const limit = TemplateStore.getTree_configTempById(1)?.water_time_1 ?? 0;
    if (!hasTree(player) || data.GetTreeExp() >= RIPE || data.GetTreeNurse() >= limit) return;
    data.SetTreeNurse(data.GetTreeNurse() + 1);
    data.SetTreeExp(Math.min(data.GetTreeExp() + WATERING, RIPE));
    // Reached just once per tree, as a ripe one is not watered: 60 becomes 80, then 100, and the
    // harvest time starts.
    if (data.GetTreeExp() === RIPE) data.SetTreeTime(now() + HARVEST);
    count(player, 'watering');
  },
  [PICK](player) {
    const { data } = player;
    if (!hasTree(player) || data.GetTreeExp() < RIPE || data.GetPlayerBit(BIT_PICKING_FRUIT)) return;
    const stages = TemplateStore.data.tb_tree.filter(({ quality }) => quality === data.GetTreeQuality());
    // The picked tree stays until its time ends; this bit keeps its fruit from being given twice.
    data.SetPlayerBit(BIT_PICKING_FRUIT, true);
    const reward = stages.at(-1)?.pluck_reward_1 ?? [];
    give(player, reward);
    showReward(player, reward);
  },
  [INVITE]: answerInvitation,
};

on('planting_tree', (player, { type }) => tree[type]?.(player));

everyDay(({ data }) => data.SetTreeNurse(0));

found(({ data }, isGrown) => {
  if (!isGrown) return;
  data.SetTreeQuality(2);
  data.SetTreeExp(60);
});
