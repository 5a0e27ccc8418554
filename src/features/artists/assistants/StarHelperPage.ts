/*
 * Lists the assistants of one artist and sums up, for each of the two groups, what they add to him
 * at their present levels. `setData` has to hand over the artist before the page opens, because
 * `onOpen` reads him at once. From then on a `CHANGE` of the star manager makes `updateInfo` count
 * the totals again and refresh the rows, which ask the same manager for their levels.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { showRules } from '../../../ui/root/showRules';
import type { StarData } from '../StarData';
import { assistantBonus, assistantsOf } from './assistants';
import { StarHelperRow } from './StarHelperRow';

const RULES = 186;
const GROUPS = [0, 1];
const STEP = 80;

/** Who assists an artist. Each group of assistants raises another attribute. */
export class StarHelperPage extends PageBase {
  override readonly viewName = 'YiRen_YRZSUI';
  protected override _asset = [`${AssetPath.atlas_ui}yiren1.atlas`];
  private star!: StarData;

  setData(star: StarData): void {
    this.star = star;
  }

  protected override onOpen(): void {
    const { view, scope, star } = this;
    const assistants = assistantsOf(star.starTemp!);
    view.list.itemRender = StarHelperRow;
    // The entries hold no level: a row looks it up when it is drawn, so refreshing the list is
    // enough after an update.
    view.list.array = assistants.map((assistant) => ({ assistant, star }));
    view.box_empty.visible = assistants.length === 0;
    scope.add(slideInCells(view.list, 0, STEP));
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.updateInfo);
    scope.tap(view.image_tip, showRules, [RULES]);
    this.showTotals();
  }

  private updateInfo(): void {
    this.showTotals();
    this.view.list.refresh();
  }

  private showTotals(): void {
    const { view, star } = this;
    const { attr_type, quality } = star.starTemp!;
    const totals = GROUPS.map(() => 0);
    for (const { id, place, group } of assistantsOf(star.starTemp!)) {
      const row = TemplateStore.getArtistTempById(id);
      const level = app.starMgr.GetStarZhuShouLv(star.index, place);
      // Level 0 adds nothing here, although the row already shows the bonus of level 1. `place`
      // runs through both groups and finds the level, while `group` only picks the sum.
      if (row && level > 0) totals[group] += assistantBonus(quality, level, row);
    }
    for (const group of GROUPS) {
      view[`image_att${group}`].skin = getSkinByAttrType(attr_type[group]);
      view[`txt_att${group}`].text = `+${TextHelper.sampleNum(totals[group])}`;
    }
  }
}
