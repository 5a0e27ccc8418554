import { app } from '../../../../core/base/app';
import { PageId } from '../../../../ui/registry/PageId';

/** Their row in the table of texts. */
const RULES = 170;

export function showRules(): void {
  app.uiRoot.general.open(PageId.TONGYONG_TIPS, (page) => page.setDataId(RULES));
}
