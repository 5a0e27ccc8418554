import type { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';

// The music boxes that famous songs bring. The server asks the same rules.

export const PLACES = [0, 1, 2, 3];
/** What a bonus is good for, by its `type`. Others concern the server alone. */
const Bonus = { HALF_PRICE: 2, LOWER_PRICE: 3 } as const;

/** A place where a music box opens. */
export interface ChestSlot {
  readonly bxId: number;
  readonly bx_endtime: number;
  readonly pos: number;
  readonly bxtemp: Row<'tb_musci_box'> | null;
  /** It is open. */
  readonly isget: boolean;
  /** It is the one that opens; the others wait. */
  readonly now: boolean;
}

/** The places of a company at a time, in seconds of the server. One box opens after the other. */
export function chestSlots(player: PlayerData, time: number): ChestSlot[] {
  const slots = PLACES.map((pos) => {
    const [bxId, bx_endtime] = [player.GetMingQuBoxPosId(pos), player.GetMingQuBoxPosTime(pos)];
    const bxtemp = TemplateStore.getMusci_boxTempById(bxId);
    return { bxId, bx_endtime, pos, bxtemp, isget: bxId > 0 && bx_endtime <= time };
  });
  const [next] = slots
    .filter(({ bxId, isget }) => bxId > 0 && !isget)
    .sort((a, b) => a.bx_endtime - b.bx_endtime);
  return slots.map((slot) => ({ ...slot, now: slot === next }));
}

/** Diamonds that open a music box at once. Half a diamond is not paid, but shown to whoever asks for the price. */
export function bxQuickCost(player: PlayerData, star: number): number {
  const price = TemplateStore.getMusic_configTempById(1)?.music_fast_cost[star - 1] ?? 0;
  const bonus = TemplateStore.getMusci_buffTempById(player.GetMingQuBoxBuff());
  if (bonus?.type === Bonus.HALF_PRICE) return price / 2;
  return bonus?.type === Bonus.LOWER_PRICE ? Math.max(price - bonus.number, 0) : price;
}

/** The music boxes that wait for a place. */
export const heldBoxes = (player: PlayerData): { data: Row<'tb_musci_box'>; count: number }[] =>
  TemplateStore.data.tb_musci_box
    .map((data) => ({ data, count: player.GetMingQuBoxCount(data.id - 1) }))
    .filter(({ count }) => count > 0);

/** The chance of a second piece that some blessings bring, in per cent. */
export const chanceOf = (blessings: number): number =>
  (blessings * (TemplateStore.getMusic_configTempById(1)?.help_add ?? 0)) / 100;

export const boxPicture = (row: Pick<Row<'tb_musci_box'>, 'icon'> | null | undefined): string =>
  `${AssetPath.ui}huanqiuxunhuisai_bx/${row?.icon ?? 'tu_bbx1'}.png`;
