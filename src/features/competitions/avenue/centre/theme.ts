import { app } from '../../../../core/app';
import { TemplateStore } from '../../../../templates/TemplateStore';

/** The attribute that counts today. */
export const todaysTheme = (): number | undefined =>
  TemplateStore.getCarry_debut_themeTempById(app.globalMgr.globalObj.GetCZhuTiId())?.attr_type;
