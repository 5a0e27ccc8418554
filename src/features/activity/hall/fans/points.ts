import { app } from '../../../../core/app';
import { whole } from '../../../../core/math/rounding';
import { SharedDefs } from '../../../../objects/SharedDefs';
import { TemplateStore } from '../../../../templates/TemplateStore';

/** What turns the wheel, and what it brings. */
export const assessment = () => TemplateStore.getFskhTempById(1);
export const isAssessing = (): boolean => app.globalMgr.globalObj.GetActOpenFlag(SharedDefs.GLOBAL_ACT_FSKH);

/** A part of the way to the next turn, in whole per cent; more than all of it counts as all. */
export const percent = (part: number): string => `${whole(100 * Math.min(part, 1))}%`;

/** How much of the way to the next turn is done. */
export const progress = (): number =>
  app.player.GetTaskFskhExp() / (assessment()?.bxjf ?? Number.POSITIVE_INFINITY);
