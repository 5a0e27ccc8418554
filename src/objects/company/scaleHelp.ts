import { totalOf } from '../../core/pairs';
import { TemplateStore } from '../../templates/TemplateStore';

/** What the scale of a company adds to the work of its departments: the kinds that its row tells of. */
export const Help = { SALES: 1, RELEASES: 2, FANS: 3, COINS: 4 } as const;

export function scaleHelp(scale: number, kind: number): number {
  return totalOf(TemplateStore.getQiyeTempById(scale)?.add_describe, kind);
}
