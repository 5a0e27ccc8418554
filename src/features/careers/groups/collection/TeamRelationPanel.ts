/*
 * Lists the archives of a group and the sum of what the active ones add. Each change of
 * `TeamArchiveCollect` sorts the list again, slides the rows in and updates the totals. The totals
 * shown last are remembered, so that a spark plays only on a number that has grown.
 */
import { app } from '../../../../core/app';
import { EffectTable } from '../../../../core/assets/EffectTable';
import { highestFirst } from '../../../../core/highestFirst';
import { StringUtil } from '../../../../core/text/StringUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import type { ViewOf } from '../../../../engine';
import { getAttrDesByType } from '../../../../ui/display/texts';
import { EffectSprite } from '../../../../ui/effects/EffectSprite';
import { slideInCells } from '../../../../ui/page/services/slideInCells';
import { TabPanelBase } from '../../../../ui/page/TabPanelBase';
import { archivesOf } from '../rules';
import { TeamRelationRow } from './TeamRelationRow';

/**
 * The view has two slots for totals, and these are their numbers.
 */
const TOTALS = [0, 1];
const DELAY = 150;
const STEP = 80;

/** Who of a group knows each other, and what all of that adds to it. */
export class TeamRelationPanel extends TabPanelBase<'TuanTiZhaoShengBan_TTSJUI'> {
  private sparks: readonly EffectSprite[] = [];
  private totals: number[] = [];
  /**
   * Does nothing until the first slide begins, so `refresh` and `onClose` can call it without a
   * check.
   */
  private endSlide = () => {};

  constructor(
    view: ViewOf<'TuanTiZhaoShengBan_TTSJUI'>,
    private readonly index: number,
  ) {
    super(view);
    this.view.list_relation.itemRender = TeamRelationRow;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_relation.visible = true;
    // Starting from 0 makes every positive total spark when the panel opens.
    this.totals = TOTALS.map(() => 0);
    this.sparks = TOTALS.map((i) => {
      const label = view[`label_attr${i}`];
      const spark: EffectSprite = label.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH, true));
      // Centred on the label as wide as it is at opening.
      spark.position.set(label.width / 2, label.height / 2);
      spark.blendMode = 'add';
      return spark;
    });
    scope.watch(app.player, 'TeamArchiveCollect', this.refresh);
    this.refresh();
  }

  protected override onClose(): void {
    this.endSlide();
    // The sparks hang on labels of the page's view and are made anew at each opening, so without
    // this the old ones would remain there.
    for (const spark of this.sparks) spark.destroy();
    this.view.box_relation.visible = false;
  }

  private refresh(): void {
    const { view, index } = this;
    const team = app.teamMgr.getTeamByIndex(index);
    if (!team?.id) return;
    const player = app.player;
    // Ends the slide still running before the list gets new rows, as two quick changes can follow
    // each other.
    this.endSlide();
    // Archives that wait to be activated come first, then the active ones, then those still
    // lacking artists. Within each of these the higher id leads. The rows receive only ids.
    view.list_relation.array = archivesOf(team.id)
      .sort(
        highestFirst(
          (row) => (app.teamMgr.isComplete(row) ? 1 : 0),
          ({ id }) => (player.GetTeamArchiveCollect(id - 1) ? 1 : 0),
          ({ id }) => id,
        ),
      )
      .map(({ id }) => id);
    this.endSlide = slideInCells(view.list_relation, DELAY, STEP);
    this.showTotals();
  }

  private showTotals(): void {
    const { view } = this;
    const bonus = app.teamMgr.getAddAttrByIndex(this.index);
    for (const i of TOTALS) {
      // The bonus is a flat list of attribute and value in turn: slot 1 takes entries 2 and 3.
      // With a single attribute that slice is empty, `type` is undefined and the slot is hidden.
      const [type, total] = bonus.slice(2 * i, 2 * i + 2);
      const isThere = type !== undefined;
      view[`image_attr${i}`].visible = view[`label_attr${i}`].visible = isThere;
      if (!isThere) continue;
      view[`image_attr${i}`].skin = app.carMgr.getAttrSkinByType(type);
      view[`label_attr${i}`].text = StringUtil.substitute(
        getAttrDesByType(type),
        ':',
        TextHelper.sampleNum(total),
      );
      // Compared before the new value is stored: going from 120 to 150 plays the spark, while an
      // unchanged total stays quiet.
      if (total > this.totals[i]) this.sparks[i].play();
      this.totals[i] = total;
    }
  }
}
