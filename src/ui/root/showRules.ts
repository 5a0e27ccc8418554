import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../registry/PageId';
import { openPage } from './openPage';

/** Opens the rules of a feature, by their row in the table of texts. */
export function showRules(id: number): void {
  if (TemplateStore.getPhb_goodTempById(id)) openPage(PageId.TONGYONG_TIPS, (page) => page.setDataId(id));
}
