/*
 * Draws one group of the founding list and answers a tap on it. The list hands in a `TeamType`
 * through `dataSource`, which is kept because `choose` needs its id and place later. A group the
 * company already has shows its lock and answers with a tip; another one opens the page for
 * creating it.
 */
import { app } from '../../../../core/app';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { showGenres } from '../../../../ui/display/composites';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { PageId } from '../../../../ui/registry/PageId';
import { groupPicture, showHead } from '../showMember';

/** A group that can be founded at one of the company's places. */
export interface TeamType {
  readonly id: number;
  readonly index: number;
  /** The one for which the company has the best artists. */
  readonly flag: boolean;
}

export class TeamTypeRow extends ItemViewBase {
  override readonly viewName = 'component.TuanTiZhaoShengBanT_TUI';
  private type: TeamType = { id: 0, index: 0, flag: false };

  protected override onCreate(): void {
    this.scope.tap(this.view.box_view, this.choose);
  }

  override set dataSource(type: TeamType) {
    // Stored first, since `isFounded` reads the id from here.
    this.type = type;
    const { view } = this;
    // Without a template row the genres are empty and the picture is left alone.
    const { type: genres = [], photo_1 = '' } = TemplateStore.getTt_groupTempById(type.id) ?? {};
    const isFounded = this.isFounded;
    view.box_lock.visible = isFounded;
    view.view_head.visible = !isFounded;
    view.image_flag.visible = type.flag;
    if (photo_1) view.image_icon.skin = groupPicture(photo_1, 'jpg');
    showGenres(view, genres);
    if (!isFounded) showHead(view.view_head, app.teamMgr.getMaxStarIdByStyle(genres[0], genres[1]));
  }

  private get isFounded(): boolean {
    return app.teamMgr.getTeamById(this.type.id) !== null;
  }

  private choose(): void {
    const { id, index } = this.type;
    // Looked up again at the tap, as the group may have been founded since the row was drawn.
    if (this.isFounded) app.showTip('这种类型的团体已经有了哦~');
    else app.open(PageId.TEAM_CREATE_PAGE, index, id);
  }
}
