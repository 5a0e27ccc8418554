/*
 * Lists the kinds of planes two to a row and redraws them when planes, items or money change, so
 * that prices and ownership stay current. A successful purchase opens the page for the new plane
 * with the text of the reply.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import { PlaneShopRow } from './PlaneShopRow';

/** The plane that the guide buys stands here. */
const GUIDE_ROW = 3;

/** All kinds of planes, those to buy first. */
export class PlaneShopPanel extends InsertedPanel<'TingJiPing_SCUI'> {
  protected override onOpen(): void {
    super.onOpen();
    const { view, scope } = this;
    view.list_shop.itemRender = PlaneShopRow;
    view.list_shop.scrollTo(0);
    scope.listen(app.planeMgr, EngineEvent.CHANGE, this.update);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.update);
    scope.watch(app.player, ['Diamond', 'Banknote'], this.update);
    scope.result('OPRATE_PANEL_ADD', ({ text }) => app.open(PageId.PLANE_GOT_PAGE, text));
    this.update();
    // The rows have to be filled by update first, or there would be nothing to scroll to.
    if (isGuided(GuideId.QUEST_PLANE_BUY)) view.list_shop.scrollTo(GUIDE_ROW);
  }

  private update(): void {
    // Sorts a copy, as sort would otherwise reorder the shared table. Kinds not owned count 1 and
    // come before owned ones with 0; within both groups the higher quality leads.
    const kinds = [...(TemplateStore.data.tb_tjp_plan ?? [])].sort(
      highestFirst(
        ({ id }) => Number(!app.planeMgr.getPlaneById(id)),
        ({ quality }) => quality,
      ),
    );
    // Five kinds make ceil(5 / 2) = 3 rows, the last with a single plane.
    this.view.list_shop.array = Array.from({ length: Math.ceil(kinds.length / 2) }, (_, i) =>
      kinds.slice(2 * i, 2 * i + 2),
    );
  }
}
