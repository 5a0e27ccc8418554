/*
 * Congratulates the player on a new plane and tells what it adds to the artists. The kind is set
 * by setData before onOpen looks it up, and an unknown one closes the page.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { levelBonus } from '../growth';
import { planeAssets, planePicture } from '../showPlane';

/** Whoever has it comes back to the airport. */
const LEADING_HOME = 1;

/** The company has a new plane. */
export class PlaneGotPage extends PageBase {
  override readonly viewName = 'TingJiPing_GXHDUI';
  protected override _asset = planeAssets;
  private kind = 0;

  /** A row of `tb_tjp_plan`, also as a text. */
  setData(kind: number | string): void {
    // The shop panel passes the text of the server's reply, so the id is turned into a number
    // before the lookup.
    this.kind = Number(kind);
  }

  protected override onOpen(): void {
    const { view } = this;
    const temp = TemplateStore.getTjp_planTempById(this.kind);
    if (!temp) {
      this.close();
      return;
    }
    view.txt_name.text = `恭喜老板喜提${temp.name}`;
    // Counts the level bonus alone, since a plane at grade 0 has no star bonus.
    view.txt_attr.text = `艺人全属性+${levelBonus({ temp, lv: 1, grade: 0 })}`;
    view.image_plane.skin = planePicture(temp);
    view.ani1.play(0, false);
  }

  protected override onClosed(): void {
    const player = app.player;
    if (player?.GetAircraftId() === LEADING_HOME) app.uiRoot.general.open(PageId.PLANE_MAIN_PAGE);
  }
}
