/*
 * Builds one entry for each title template, joined with whether the player has it, wears it and
 * until when, and hands the sorted entries to the list. The list is built on opening and again
 * when the id of the worn title changes.
 */
import { app } from '../../core/app';
import { highestFirst } from '../../core/highestFirst';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { type TitleEntry, TitleRow } from './TitleRow';

/** The titles that a player can wear under his name. */
export class ChangeTitlePage extends PageBase {
  override readonly viewName = 'GeRenXinXi_GHCH1UI';
  protected override _asset = ['gerenxinxi', 'chenghao'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);

  protected override onOpen(): void {
    const player = app.player;
    this.view.list.itemRender = TitleRow;
    this.scope.watch(player, 'TitlesId', this.updateList);
    this.updateList();
  }

  /** The one that is worn first, then the others that the player has. */
  private updateList(): void {
    const player = app.player;
    // Bits and times are kept at id - 1, while the worn id is compared as it is: title 8 reads
    // slot 7.
    const entries = (TemplateStore.data.tb_role_chenghao ?? []).map(
      (temp): TitleEntry => ({
        temp,
        is_get: player.GetTitlesBit(temp.id - 1),
        is_equip: player.GetTitlesId() === temp.id,
        time: player.GetTitlesTime(temp.id - 1),
      }),
    );
    // Worn and owned scores 2, owned 1, the rest 0.
    this.view.list.array = entries.sort(
      highestFirst(({ is_equip, is_get }) => Number(is_equip) + Number(is_get)),
    );
  }
}
