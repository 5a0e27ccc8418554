import { PlayerData } from '../../../objects/player/PlayerData';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';

const { BM_TYPE_LYP, BM_TYPE_GGB, BM_TYPE_FXB, BM_TYPE_TGB } = PlayerData;
const { SYS_GONGGUAN, SYS_GONGGUAN_CJ, SYS_GONGGUAN_DT, SYS_TUIGUANG } = SystemId;

/** The departments in their order. */
export const types: readonly number[] = [BM_TYPE_LYP, BM_TYPE_GGB, BM_TYPE_FXB, BM_TYPE_TGB];

/** Some departments are told of only when one of their systems is open. */
const systems: Readonly<Record<number, readonly number[]>> = {
  [BM_TYPE_GGB]: [SYS_GONGGUAN, SYS_GONGGUAN_CJ, SYS_GONGGUAN_DT],
  [BM_TYPE_TGB]: [SYS_TUIGUANG],
};

export const isKnown = (type: number): boolean => systems[type]?.some((system) => isOpen(system)) ?? true;
