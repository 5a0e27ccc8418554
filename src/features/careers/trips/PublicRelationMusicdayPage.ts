/*
 * Shows the festival picture for two seconds and closes itself; the next step is taken on closing,
 * not by the timer. With an event the staff page follows, without one the trip is ended at once.
 * setData has to run before that, because without artists nothing follows.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

const SHOWN_FOR = 2000;
const festival = `${AssetPath.ui}yirendongtai/tu_cj3.jpg`;
const NOBODY = 0;

/** The artists are there. Then somebody of the staff can help, or the trip is over. */
export class PublicRelationMusicdayPage extends PageBase {
  override readonly viewName = 'YiRenDongTai_SJ1UI';
  protected override _asset = [`${AssetPath.atlas_ui}yirendongtai.atlas`, festival];
  private hasEvent = false;
  private artists: readonly number[] | undefined;

  setData(hasEvent: boolean, artists: readonly number[]): void {
    this.hasEvent = hasEvent;
    this.artists = artists;
  }

  protected override onOpen(): void {
    const { view } = this;
    view.img_music.visible = true;
    view.img_special.visible = false;
    view.img_bannel.skin = festival;
    view.lab_buycount.text = '艺人在这次音乐节上的表现十分出彩，粉丝很是满足';
    view.txt_close.text = '';
    timer.once(SHOWN_FOR, this, this.close);
  }

  protected override onClosed(): void {
    const { artists, hasEvent } = this;
    // Whoever leaves the game finds the trip as it is.
    if (!artists || app.uiRoot?.general.isShut !== false) return;
    // The staff page ends the trip itself with the chosen helper. Without an event nobody can
    // help, so the ending is sent from here.
    if (hasEvent) app.uiRoot.general.open(PageId.PUBLIC_RELATION_STAFFSZ);
    else app.network.call_gongguan_trip_end(NOBODY, JSON.stringify(artists));
  }
}
