import { timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const TIME = 3000;

/** Papers are looked through for somebody who fits. */
export class StaffSearchPage extends PageBase {
  override readonly viewName = 'YuanGong_CZJLUI';
  protected override _asset = [`${AssetPath.atlas_ui}yuangong.atlas`];
  protected override _isTweenOpen = false;

  /** Who looks for somebody, and how able they are. */
  setData(_interviewers: readonly number[] | null, _ability: number): void {}

  protected override onOpen(): void {
    this.view.fdj.play();
    timer.once(TIME, this, this.close);
  }

  protected override onClose(): void {
    this.view.fdj.gotoAndStop(0);
  }
}
