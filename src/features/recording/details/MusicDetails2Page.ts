import { RecordDetailsPage } from './RecordDetailsPage';

const DESCRIPTION_Y = 50;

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
    // What is told of the song takes the room of its name.
    this.view.box_change_name.visible = false;
    for (const box of [this.view.box_desc, this.view.box_jq]) box.y = DESCRIPTION_Y;
  }
}
