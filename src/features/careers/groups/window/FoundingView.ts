/*
 * Fills the list of groups offered at one place and fades the surrounding parts in when that place
 * is newly opened. `typesFor` ranks the groups of the template table afresh on each `show`, and
 * `TeamTypeRow` draws them. `clear` stops whatever `enter` has started.
 */
import { app } from '../../../../core/app';
import { highestFirst } from '../../../../core/highestFirst';
import { tween, type ViewOf } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { popIn } from '../../../../ui/page/services/popIn';
import { type TeamType, TeamTypeRow } from './TeamTypeRow';

const TIME = 300;

/** The groups that can be founded at an empty place. */
export class FoundingView {
  /**
   * Does nothing until `enter` puts the function returned by `popIn` here, so `clear` can run
   * first.
   */
  private endGrowth = () => {};

  constructor(private readonly view: ViewOf<'TuanTiZhaoShengBanUI'>) {
    view.list_team_type.itemRender = TeamTypeRow;
    view.list_team_type.selectEnable = false;
  }

  show(index: number, isNew: boolean): void {
    const { view } = this;
    view.box_create.visible = true;
    view.list_team_type.array = typesFor(index);
    if (isNew) this.enter();
  }

  clear(): void {
    this.endGrowth();
    for (const part of this.parts) tween.clearAll(part);
  }

  private get parts() {
    const { image_team_type, image_ms, box_tip } = this.view;
    return [image_team_type, image_ms, box_tip];
  }

  private enter(): void {
    this.clear();
    // The parts start at 0, 100 and 200 ms, so the last is fully visible after 500 ms.
    this.parts.forEach((part, i) => {
      part.alpha = 0;
      tween.to(part, { alpha: 1 }, TIME, 'sineOut', undefined, 100 * i);
    });
    this.endGrowth = popIn(this.view.list_team_type);
  }
}

/** Those that the company can still found come first, and of them the one with the best artists. */
function typesFor(index: number): TeamType[] {
  const { teamMgr } = app;
  const worth = new Map(
    TemplateStore.data.tb_tt_group.map(({ id }) => [
      id,
      teamMgr.getTraineById(id).reduce((sum, { starForce }) => sum + starForce, 0),
    ]),
  );
  // With worths 9 (founded), 4 and 6 the order is 6, 4, 9, and only the 6 gets the flag.
  return [...worth.keys()]
    .sort(
      highestFirst(
        (id) => (teamMgr.getTeamById(id) ? 0 : 1),
        (id) => worth.get(id)!,
      ),
    )
    .map((id, i) => ({ id, index, flag: i === 0 }));
}
