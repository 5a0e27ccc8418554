/*
 * Supplies the stage half of the feeding dialog: the copies on offer, the length of a stage and
 * the request that goes out. The base class drives it, reading the getters on every redraw,
 * passing taps to the choice and calling feed after the player has confirmed. The getters read the
 * collection and the manager afresh, so a redraw picks up whatever has changed.
 */
import { app } from '../../../../core/app';
import type { ViewOf } from '../../../../engine';
import { getSkinByAttrType } from '../../../../ui/display/pictures';
import type { CollectionItem } from '../CollectionItem';
import { lastStage, stageGate } from '../growth';
import { showStages } from '../show';
import { CopyChoice, type Target } from './choices';
import { FeedingPanel } from './FeedingPanel';
import { weakestFirst } from './weakestFirst';

/** Feeds copies of itself to a collection, for its next stages. */
export class CollectionAdvancePanel extends FeedingPanel {
  /**
   * Field initialisers run after super(), so this.one is already set here. The const district
   * stands at the end of the module, which works because it is read when a panel is built.
   */
  protected readonly choice = new CopyChoice(this.one, district);
  protected readonly scale = { last: lastStage(), need: (stage: number) => this.one.getJjExp(stage) };
  protected readonly texts = { tip: '藏品升阶需消耗同名藏品', nothingChosen: '尚未选择材料无法升阶' };
  protected readonly gift = 14;
  protected readonly babies = 0;

  constructor(view: ViewOf<'DaoShi_CPSJUI'>, one: CollectionItem) {
    super(view, one, 'jj');
  }

  protected get now(): Target {
    return { grade: this.one.stage, exp: this.one.stageExp };
  }
  protected get materials(): CollectionItem[] {
    const { collectionMgr } = app;
    return weakestFirst(collectionMgr.getCpListById(this.one.id, collectionMgr.cpListUnWear));
  }
  protected get couldGrow(): boolean {
    const { one } = this;
    // At stage 0 this is false, so an empty list then reports no shortage to the server.
    return one.stage > 0 && !one.isMaxStage() && district() >= stageGate(one.stage);
  }
  protected valueAt(stage: number): number {
    return this.one.getCurAttr(0, stage);
  }

  protected showGrade(stage: number, isMore: boolean): void {
    const { box_new, view_old, view_new, image_new_jj, txt_new_jj } = this.view;
    showStages(view_old, this.one.stage);
    box_new.visible = isMore;
    showStages(view_new, stage);
    image_new_jj.skin = getSkinByAttrType(this.one.attrType);
    txt_new_jj.text = `+${this.valueAt(stage)}`;
  }

  protected feed(records: string): void {
    app.network.call_cangpin_jinjie(this.one.index, records);
  }
}

const district = (): number => app.player.GetJieQu();
