import type { Row } from '../../../src/templates/rows';
import { deliver, pay, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { sellFor } from '../../game/sellers';
import { type Held, inPeriod, isHeld } from './held';

type Pack = Row<'tb_zdzmlb'> | Row<'tb_hy_djlb'>;

/**
 * Sells the packs of an event for things or for money. The client means them by their place in the period; `bought`
 * counts them.
 */
export function sellPacks(
  event: Held,
  packs: readonly Pack[],
  request: 'acs_zdzm' | 'acs_djzy_libao',
  bought: 'ActiveZdzmCount' | 'ActiveDjzyLiBaoByte',
): void {
  /** The pack at a place, if the player can still have it. */
  const packAt = (player: Player, place: number): Pack | undefined => {
    const pack = inPeriod(player, event, packs)[place];
    const isLeft = pack && isHeld(player, event) && player.data[`Get${bought}`](place) < pack.limit;
    return isLeft ? pack : undefined;
  };
  const countPack = ({ data }: Player, place: number) =>
    data[`Set${bought}`](place, data[`Get${bought}`](place) + 1);

  on(request, (player, { id }) => {
    const pack = packAt(player, id - 1);
    if (!pack || pack.recharge_id || !pay(player, pack.cost)) return;
    countPack(player, id - 1);
    reward(player, pack.reward);
  });

  sellFor(new Set(packs.flatMap(({ recharge_id }) => recharge_id || [])), (player, extra, price) => {
    const place = Number(extra) - 1;
    const pack = packAt(player, place);
    if (pack?.recharge_id !== price) return undefined;
    return () => {
      countPack(player, place);
      return deliver(player, pack.reward);
    };
  });
}
