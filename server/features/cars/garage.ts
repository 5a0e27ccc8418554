import { MountData } from '../../../src/objects/company/MountData';
import type { Row } from '../../../src/templates/rows';
import { found } from '../../game/found';
import { keep } from '../../game/goods';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const CAR = 28;
/** Whoever drives or shows no car has number 0. */
const FIRST = 1;
const ATTRIBUTES = 5;

const slots = Array.from({ length: MountData.MAX_MOUNT - FIRST }, (_, i) => i + FIRST);
const slotsOf = ({ cars }: Player, id: number): number[] =>
  slots.filter((slot) => cars.GetMountId(slot) === id);

function park({ cars }: Player, slot: number, { id, attr, attr_var }: Row<'tb_car'>): void {
  cars.SetMountId(slot, id);
  cars.SetMountLv(slot, 1);
  for (const type of attr) cars.SetMountAttr(slot, type, attr_var);
  cars.SetMountForce(slot, attr.length * attr_var);
}

function scrap({ cars }: Player, slot: number): void {
  cars.SetMountId(slot, 0);
  cars.SetMountLv(slot, 0);
  cars.SetMountForce(slot, 0);
  for (let type = 0; type < ATTRIBUTES; type++) cars.SetMountAttr(slot, type, 0);
}

/** Cars stand in the garage, each at a place of its own. Those that go are the weakest that nobody needs. */
keep(CAR, {
  count: (player, { pos }) => slotsOf(player, pos).length,
  add(player, { pos }, count) {
    const row = TemplateStore.getCarTempById(pos);
    const { cars } = player;
    if (!row) return;
    for (const slot of slotsOf(player, 0).slice(0, Math.max(count, 0))) park(player, slot, row);
    if (count >= 0) return;
    const isFree = (slot: number) => !cars.GetMountUserId(slot) && !cars.GetMountShowRoomPos(slot);
    const owned = slotsOf(player, pos).sort(
      (one, other) =>
        Number(isFree(other)) - Number(isFree(one)) || cars.GetMountForce(one) - cars.GetMountForce(other),
    );
    for (const slot of owned.slice(0, -count)) scrap(player, slot);
  },
});

/** A grown company has driven a few. */
found((player, isGrown) => {
  if (isGrown) [1, 3, 5].forEach((id, i) => park(player, FIRST + i, TemplateStore.getCarTempById(id)!));
});
