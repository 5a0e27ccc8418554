/*
 * Supplies the level half of the feeding dialog, where idle collections and babies both count as
 * food. The base class reads the getters on every redraw, lets the choice work out the level that
 * is reached and passes records and babies to feed. The preview starts from the level and
 * experience that the collection has now.
 */
import { app } from '../../../../core/app';
import type { ViewOf } from '../../../../engine';
import type { CollectionItem } from '../CollectionItem';
import { lastLevel, levelGate } from '../growth';
import { LevelChoice, type Target } from './choices';
import { FeedingPanel } from './FeedingPanel';
import { weakestFirst } from './weakestFirst';

/** Feeds anything that lies idle to a collection, for its next levels. */
export class CollectionLevelUpPanel extends FeedingPanel {
  /**
   * A tap brings just a record, so the choice looks the collection up through this function to
   * learn what it is worth.
   */
  protected readonly choice = new LevelChoice(
    this.one,
    (record) => app.collectionMgr.getCpByIndex(record),
    district,
  );
  protected readonly scale = { last: lastLevel(), need: (level: number) => this.one.getSjExp(level) };
  protected readonly texts = {
    tip: '请选择作为作为升级材料的藏品',
    nothingChosen: '尚未选择需要消耗的材料',
  };
  protected readonly gift = 13;

  constructor(view: ViewOf<'DaoShi_CPSJUI'>, one: CollectionItem) {
    super(view, one, 'sj');
  }

  protected get now(): Target {
    return { grade: this.one.lv, exp: this.one.exp };
  }
  protected get materials(): CollectionItem[] {
    return weakestFirst(app.collectionMgr.cpListUnWear);
  }
  protected get babies(): number {
    return app.collectionMgr.GetCangPinBaby();
  }
  protected get couldGrow(): boolean {
    // With a gate of 2 at the present level and a player in district 1 this is false, and an empty
    // list reports no shortage.
    return !this.one.isMaxLv() && district() >= levelGate(this.one.lv);
  }
  protected valueAt(level: number): number {
    return this.one.getCurAttr(level);
  }

  protected showGrade(level: number, isMore: boolean): void {
    const { txt_lv, txt_newlv, txt_new_sj, image_arrow_sj } = this.view;
    for (const part of [txt_newlv, txt_new_sj, image_arrow_sj]) part.visible = isMore;
    txt_lv.text = `LV:${this.one.lv}`;
    txt_newlv.text = `LV:${level}`;
    txt_new_sj.text = `+${this.valueAt(level)}`;
  }

  protected feed(records: string, babies: number): void {
    app.network.call_cangpin_lvup(this.one.index, records, babies);
  }
}

const district = (): number => app.player.GetJieQu();
