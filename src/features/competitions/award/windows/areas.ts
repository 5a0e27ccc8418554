import { app } from '../../../../core/app';
import { TemplateStore } from '../../../../templates/TemplateStore';
import type { SingerArea } from '../contest';

/** The number of the player's contest area, 0 if his district has none. */
export function ownAreaId(): number {
  const { singerMgr } = app;
  const district =
    TemplateStore.getJiequTempById(singerMgr.myJieQu) ??
    TemplateStore.getJiequTempById(app.player.GetCompanyScale());
  return district?.paihangbang_area ?? 0;
}

export const ownArea = (): SingerArea | undefined =>
  app.singerMgr.getPjAreaArr().find(({ id }) => id === ownAreaId());

/** From the smallest companies to the largest. */
export function areaNames({ compScaleArr }: SingerArea): string {
  const nameOf = (district = 0) => TemplateStore.getJiequTempById(district)?.name ?? '';
  return `${nameOf(compScaleArr[0])} - ${nameOf(compScaleArr.at(-1))}`;
}
