import { app } from '../../core/app';
import type { PageBase } from '../../ui/page/PageBase';
import { GuidePlace } from '../../ui/registry/GuidePlace';

/** There is no room for another record: the player leaves a page to release some. */
export function leadToLibrary(page: PageBase): void {
  const lead = () => {
    page.close();
    app.guideMgr.gotoPage(GuidePlace.RELEASES);
  };
  app.uiRoot.alert('唱片库列表已满,请前往发行！', lead, '立即前往');
}
