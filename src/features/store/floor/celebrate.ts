import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageId } from '../../../ui/registry/PageId';

const MAP = 1;

/** What follows when a city is won, page by page; for a province also its end and the map with the next one. */
export async function celebrate(won: { province: number; isProvinceWon: boolean }): Promise<void> {
  const { uiRoot, pveMgr } = app;
  const { general } = uiRoot;
  general.close(PageId.PVE_MENDIAN_REWARD);
  general.close(PageId.PVE_MENDIAN_CPK);
  if (won.isProvinceWon) {
    await general.openAndWait(PageId.PVE_PROVINCE_COMPLETE, (page) => page.setData(won.province));
    const [photo] = TemplateStore.getMdjy_provinceTempById(won.province)?.province_award ?? [];
    if (photo) await general.openAndWait(PageId.XIANG_CHE_GET, (page) => page.setData(photo));
    if (pveMgr.isComplete) return;
    const map = { p_id: pveMgr.proviceId, is_complete: true, pve_id: pveMgr.pveId };
    await general.openAndWait(PageId.PVE_MENDIAN_MAP, (page) => page.setData(MAP, map));
  }
  const city = TemplateStore.getMdjy_detailsTempById(pveMgr.cityId);
  if (city) await general.openAndWait(PageId.PVE_CITY_XUANCHUAN, (page) => page.setData(city));
}
