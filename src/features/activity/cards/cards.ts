import { app } from '../../../core/app';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

const { BIT_BUY_YUE_KA1, BIT_BUY_YUE_KA2, BIT_RECHARGE_YUE_KA1, BIT_RECHARGE_YUE_KA2 } = PlayerData;

export type CardOffer = Row<'tb_yueka1'>;

/** A card that pays every day for a month. `id` is what it has in requests, `price` what it costs in the shop. */
export interface MonthlyCard {
  readonly id: number;
  readonly price: number;
  readonly table: 'tb_yueka1' | 'tb_yueka2';
  readonly kind: 'Silver' | 'Gold';
  readonly bought: number;
  /** Today's reward is taken. */
  readonly taken: number;
}

export const silverCard: MonthlyCard = {
  id: 1,
  price: 8,
  table: 'tb_yueka1',
  kind: 'Silver',
  bought: BIT_BUY_YUE_KA1,
  taken: BIT_RECHARGE_YUE_KA1,
};
const goldCard: MonthlyCard = {
  id: 2,
  price: 9,
  table: 'tb_yueka2',
  kind: 'Gold',
  bought: BIT_BUY_YUE_KA2,
  taken: BIT_RECHARGE_YUE_KA2,
};
export const monthlyCards = [silverCard, goldCard] as const;

export const isBought = ({ bought }: MonthlyCard): boolean => app.player.GetPlayerBit(bought);

/** What a card brings: the offer that was bought, or the first one of its stage. */
export function offerOf(card: MonthlyCard): CardOffer | undefined {
  const { activityMgr } = app;
  const offers = TemplateStore.data[card.table].filter(
    ({ stage }) => stage === activityMgr[`GetAct${card.kind}YueKaGroup`](),
  );
  const bought = activityMgr[`GetAct${card.kind}YueKaId`]();
  return offers[isBought(card) ? (bought + offers.length - 1) % offers.length : 0];
}
