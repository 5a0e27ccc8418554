import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Announces a song for the rhythm game. */
export class MusicJzShowPage extends PageBase {
  override readonly viewName = 'LuZhi2_LZ4UI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi_cpcz.atlas`];
}
