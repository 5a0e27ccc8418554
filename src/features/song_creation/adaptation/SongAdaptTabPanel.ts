import { TabPanelBase } from '../../../ui/page/TabPanelBase';

/** Adapting single attributes of a song, which the game does not offer: its tab cannot be chosen. */
export class SongAdaptTabPanel extends TabPanelBase<'GeQuGaiBianUI'> {
  protected override onOpen(): void {
    this.view.box_1.visible = true;
  }
  protected override onClose(): void {
    this.view.box_1.visible = false;
  }
}
