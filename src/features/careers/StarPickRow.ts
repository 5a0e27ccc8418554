import { app } from '../../core/app';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { PageId } from '../../ui/registry/PageId';
import { showStarCard } from '../competitions/selector/LineupStarCell';

/** An artist who can be chosen, and what the marks of his row depend on. */
export interface StarPick {
  readonly id: number;
  readonly isSelected: boolean;
  readonly starIds: readonly number[];
  readonly context: number;
  /** The attribute that counts, −1 for the ability. */
  readonly attribute: number;
  readonly other: readonly number[];
}

/** The places of a group; the first two are those of its leads. */
const PLACES = 8;

export class StarPickRow extends ItemViewBase {
  override readonly viewName = 'component.ZhenRongT_YRUI';

  protected override onCreate(): void {
    this.view.scaleBoth(0.9);
  }

  override set dataSource(pick: StarPick) {
    const { view } = this;
    const { id, attribute, starIds } = pick;
    const star = app.starMgr.getStarById(id);
    const row = star?.starTemp;
    const isPlaced = starIds.includes(id);
    view.visible = !!row;
    if (!row) return;
    showStarCard(view, star, attribute);
    view.image_lining.visible = isPlaced;
    if (isPlaced) view.txt_lining.text = placeOf(pick);
    view.image_sel_1.visible = pick.isSelected;
  }
}

function placeOf({ id, context, other }: StarPick): string {
  if (context !== PageId.TEAM_MIAN_PAGE) return '已上阵';
  const { player } = app;
  const isLead = [0, 1].some((place) => player.GetTeamStarId(PLACES * (other[0] ?? 0) + place) === id);
  return isLead ? '已是C位成员' : '已是普通成员';
}
