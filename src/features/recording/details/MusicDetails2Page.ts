import { MusicMgr } from '../MusicMgr';
import { RecordDetailsPage } from './RecordDetailsPage';

/** A song that any artist may sing. */
export class MusicDetails2Page extends RecordDetailsPage {
  override readonly viewName = 'LuZhi2_CPXQ2UI';

  protected override onOpen(): void {
    super.onOpen();
    this.scope.tap(this.view.btn_lz, this.startRecord);
  }

  protected override updateInfo(): void {
    super.updateInfo();
    const { id, starLv, isGold } = this.record;
    this.cover.setData(id, starLv, isGold);
  }

  protected override updateYyj(): void {
    super.updateYyj();
    this.view.btn_lz.visible = false;
    this.view.box_change_name.visible = this.mode === MusicMgr.TYPE_LZ;
  }
}
