import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { timer } from '../../engine/time/Timer';
import { PageBase } from '../../ui/page/PageBase';
import { Scope } from '../../ui/page/Scope';
import { AssetPath } from '../../ui/registry/AssetPath';

/** How long the answer of the server is waited for. */
const PATIENCE = 10_000;

/** Offers the player a photo that fits his larger company. */
export class ChangePhotoPage extends PageBase {
  override readonly viewName = 'JuQing_GHZPUI';

  protected override onOpen(): void {
    const { txt_name, txt_desc, img_icon, btn_change } = this.view;
    const player = app.player;
    const offer = app.qiyeMgr.getChangePhotoInfo(player.GetCompanyScale());
    if (!offer) return;
    txt_name.text = TextHelper.getPlayerName(player.GetName());
    txt_desc.text = offer.introduce;
    img_icon.skin = `${AssetPath.icon}${offer.picture_3}.png`;
    this.scope.tap(btn_change, this.change, [offer]);
  }

  private change({ picture, id }: { picture: string; id: number }): void {
    new PhotoChange();
    app.network.call_change_head(`${AssetPath.head}${picture}.jpg`, id);
    this.close();
  }
}

/** Tells of the new photo once the server has it. The page has closed by then. */
class PhotoChange {
  private readonly scope = new Scope<PhotoChange>(this);

  constructor() {
    this.scope.watch(app.player, 'Head', this.succeed);
    timer.once(PATIENCE, this, this.end);
  }

  private succeed(): void {
    app.showTip('更换成功！');
    this.end();
  }

  private end(): void {
    this.scope.end();
  }
}
