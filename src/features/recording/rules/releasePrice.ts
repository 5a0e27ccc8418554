import { app } from '../../../core/app';
import { totalOf, withCounts } from '../../../core/pairs';
import { PolicyKind } from '../../../objects/company/policyKinds';
import { TemplateStore } from '../../../templates/TemplateStore';

/** A plan for the presale, or a venue. One price is taken first by whoever has it. */
interface Offer {
  readonly id: number;
  readonly cost_first: readonly number[];
  readonly cost: readonly number[];
}

export interface Payer {
  readonly vip: number;
  policyAdd(kind: number): number;
  countOf(item: number): number;
}

const player: Payer = {
  get vip() {
    return app.player.GetVip();
  },
  policyAdd: (kind) => app.qiyeMgr.getPolicyAdd(kind),
  countOf: (item) => app.itemMgr.getMaterialCount(item),
};

/** Some VIP levels have the second of each kind for nothing. */
const PRIVILEGED = 2;

/** What a plan and a venue cost together, as [item, count …]: nothing when they are free. */
export function releasePrice({ media, venue }: { media?: Offer; venue?: Offer }, payer = player): number[] {
  const { luzhi_yushou, luzhi_changguan } = TemplateStore.getVipTempById(payer.vip) ?? {};
  const share = 100 - payer.policyAdd(PolicyKind.RELEASE_COSTS);
  const reduced = (price: readonly number[]) =>
    withCounts(price, (count) => Math.ceil((count * share) / 100));
  const total: number[] = [];
  for (const [offer, isFree] of [[media, luzhi_yushou] as const, [venue, luzhi_changguan] as const]) {
    if (!offer || (offer.id === PRIVILEGED && isFree === 1)) continue;
    const [first, other] = [reduced(offer.cost_first), reduced(offer.cost)];
    const [item, count] = first;
    const hasFirst = first.length > 0 && payer.countOf(item) >= count + totalOf(total, item);
    total.push(...(hasFirst || !other.length ? first : other));
  }
  return total;
}
