import { app } from '../../../../core/base/app';
import { TextHelper } from '../../../../core/base/text/TextHelper';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';

/** A company in the ranking of the auditions. */
export interface WorldDraftPlace {
  readonly guid: string;
  readonly name: string;
  /** Its score. */
  readonly rank: number;
  readonly body?: number;
  readonly sex?: number;
}

const PODIUM = 3;
const CELLS = 3;

export class WorldDraftRankRow extends ItemViewBase {
  override readonly viewName = 'component.JingJiChangT_PHBUI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
  }

  override set dataSource(row: (WorldDraftPlace & { readonly place: number }) | null) {
    if (!row) return;
    const { view } = this;
    const { guid, name, rank, place } = row;
    const isOnPodium = place <= PODIUM;
    const isMine = guid.replace(/^playerdata\./, '') === app.objectMgr.mainPlayerData.getGuid();
    view.image_mine.visible = isMine;
    if (isMine) view.ani1.play(0, true);
    else view.ani1.stop();
    view.image_rank.visible = isOnPodium;
    if (isOnPodium) view.image_rank.skin = `${AssetPath.ui}tongyong/tu_top${place}.png`;
    view.image_bg.skin = `${AssetPath.ui}tongyong/di_6_${isOnPodium ? place : PODIUM + 1}.png`;
    view.label_rank.text = isOnPodium ? '' : place;
    view.label_name.text = TextHelper.getPlayerName(name, true);
    view.label_force.text = TextHelper.sampleNum(rank);
    const band = TemplateStore.data.tb_hx_rank?.find(
      ({ rank: [first, last] }) => place >= first && place <= last,
    );
    this.updateGridView(band?.award ?? []);
  }
}
