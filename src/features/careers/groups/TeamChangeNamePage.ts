/*
 * Fills the shared rename dialog with what is particular to a group: texts, current name, price,
 * proposals and the request to the server. The place given to `setData` decides whose name is
 * shown, what it costs and which group is sent, so it has to be set before those members are read.
 */
import { app } from '../../../core/app';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RenamePageBase, renameTexts } from '../../../ui/popups/RenamePageBase';
import { TeamMgr } from './TeamMgr';

/** Gives a group another name, the first time for nothing. */
export class TeamChangeNamePage extends RenamePageBase {
  protected override readonly kind = '团体\n改名';
  protected override readonly refusal = 'OPRATE_TEAM_STAR_NAME';
  protected override readonly texts = {
    ...renameTexts,
    empty: renameTexts.letters,
    refused: renameTexts.illegal,
  };
  private index = 0;

  setData(index: number): void {
    this.index = index;
  }

  protected override get currentName(): string {
    return app.teamMgr.getTeamByIndex(this.index)?.name ?? '';
  }
  protected override get price(): readonly number[] {
    // Each place has its own bit, counted up from `BIT_TEAM_NAME0`, so the free rename is spent
    // for each place separately. While the bit is unset the price is the empty list.
    const isPaid = app.player.GetPlayerBit(PlayerData.BIT_TEAM_NAME0 + this.index);
    return (isPaid && TemplateStore.getTt_configTempById(1)?.rename) || [];
  }
  protected override get proposals(): readonly string[] {
    return TemplateStore.data.tb_tt_name.map(({ name }) => name);
  }

  protected override onOpen(): void {
    super.onOpen();
    this.scope.listen(app.teamMgr.handel, TeamMgr.CHANGED, this.onChange);
  }

  protected override send(name: string): void {
    // The server gets the id of the group, not the index of its place.
    app.network.call_temp_star_name(app.teamMgr.getTeamByIndex(this.index)?.id ?? 0, name);
  }
}
