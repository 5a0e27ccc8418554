/*
 * Shows up to two groups of the line-up with their bonus. The map has to arrive through setData
 * before onOpen reads it. onOpen sorts the group ids, wraps both panels in a BondGroupCell and
 * passes artists, bonus and name to those cells that have a group.
 */
import { app } from '../../../core/app';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const HEADS = [0, 1, 2, 3, 4] as const;
const MIDDLE = 520;

/** A group of artists, with those of them who are in the line-up. */
export class BondGroupCell {
  constructor(private readonly view: ViewOf<'LuZhi2_JBXQ#view_1UI'>) {
    for (const i of HEADS) view[`view_head_${i}`].visible = view[`view_head_${i}`].image_mask.visible = false;
  }

  set visible(isVisible: boolean) {
    this.view.visible = isVisible;
  }

  setData(artists: readonly number[], bonus: number, name: string): void {
    const { view } = this;
    for (const i of HEADS) {
      const row = TemplateStore.getArtistTempById(artists[i]);
      view[`view_head_${i}`].visible = !!row;
      if (row) view[`view_head_${i}`].img_head.skin = `${AssetPath.icon}${row.icon_1}.png`;
    }
    view.txt_attr.text = `羁绊加成:\n单艺人属性+${bonus}%`;
    view.txt_name.text = name;
  }
}

/** What members of one group bring when they sing together. */
export class MusicJbPage extends PageBase {
  override readonly viewName = 'LuZhi2_JBXQUI';
  private groups: ReadonlyMap<number, readonly number[]> = new Map();

  /** The artists of the line-up by their group. */
  setData(groups: ReadonlyMap<number, readonly number[]>): void {
    this.groups = groups;
  }

  protected override onOpen(): void {
    const { view, groups } = this;
    // Numbers need their own comparison, as a plain sort compares them as text and would put 10
    // before 9. The keys are copied first, so the caller's map keeps its order.
    const ids = [...groups.keys()].sort((a, b) => a - b);
    [view.view_1, view.view_2].forEach((panel, i) => {
      const cell = new BondGroupCell(panel);
      const group = ids[i];
      // Ids fill the panels in ascending order; a third group would find no panel.
      cell.visible = group !== undefined;
      if (group === undefined) return;
      const { teamMgr } = app;
      // Stored in hundredths of a percent: 1500 is shown as 15%.
      const bonus = teamMgr.getTeamYokeAddById(group) / 100;
      cell.setData(groups.get(group)!, bonus, teamMgr.getTeamById(group)?.name ?? '');
    });
    // A lone group is in the first panel, which moves to the middle.
    if (ids.length === 1) view.view_1.y = MIDDLE;
  }
}
