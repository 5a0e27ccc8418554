import { app } from '../../../core/app';
import { GRASSROOTS } from '../../../objects/artists';
import { ArtistHeadSlot } from '../../../ui/page/cells/ArtistHeadSlot';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const places = [0, 1, 2, 3, 4] as const;

/** Shows who will sing where the player has chosen nobody, and begins when he agrees. */
export class ComposeTipsPage extends PageBase {
  override readonly viewName = 'LuZhi2_tipsUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi1.atlas`];
  private stars: readonly number[] = [];
  private readonly request = this.scope.asking();

  setData(slots: readonly { readonly star: number }[]): void {
    this.stars = slots.map(({ star }) => star || GRASSROOTS);
  }

  protected override onOpen(): void {
    const { view, stars, scope } = this;
    for (const i of places) {
      const head = new ArtistHeadSlot(view[`view_${i + 1}`]);
      head.visible = i < stars.length;
      if (stars[i]) head.setData(stars[i]);
      scope.add(() => head.clear());
    }
    scope.tap(view.btn_sure, this.confirm);
  }

  /** The page stays until the line-up is on the stage. */
  private confirm(): void {
    this.request.ask(true, () => app.network.call_cphc_record(JSON.stringify(this.stars), '[2]'));
  }
}
