/*
 * Draws one assistant of an artist and asks the server to raise his level when the button is
 * tapped. The entry comes in through the `dataSource` setter and is kept for the tap. The level is
 * not stored with it but read from `app.starMgr` each time, so drawing the row again after an
 * update shows the new level, bonus and cost.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import type { StarData } from '../StarData';
import { type Assistant, assistantBonus, levelCost } from './assistants';

const { ui, icon } = AssetPath;

interface Entry {
  assistant: Assistant;
  /** Whom he assists. */
  star: StarData;
}

/** An assistant, whose level the player raises. */
export class StarHelperRow extends ItemViewBase {
  override readonly viewName = 'component.YiRenT_YRZSUI';
  private entry!: Entry;
  /**
   * `raise` keys its requests by artist, place and present level. Repeated taps at one level
   * therefore share a key and send one request, while a level gained makes a new key.
   */
  private readonly raising = this.scope.asking<string>();

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_buy, this.raise);
  }

  override set dataSource(entry: Entry) {
    const { view } = this;
    const { assistant, star } = entry;
    const row = TemplateStore.getArtistTempById(assistant.id);
    // Has to come before `level` and `isThere` are read, since both go through the entry.
    this.entry = entry;
    if (!row) return;
    const { quality, attr_type } = star.starTemp!;
    const { level } = this;
    // Before he begins, the player sees what he would add.
    const shown = Math.max(level, 1);
    view.box_have.visible = !this.isThere;
    view.image_att.skin = getSkinByAttrType(attr_type[assistant.group]);
    view.image_head.skin = app.starMgr.getStarIcon(assistant.id);
    view.image_quality.skin = `${ui}yiren1/tu_tx2_${row.quality}.png`;
    view.txt_name.text = row.name;
    view.txt_title.text = TemplateStore.getStarHelperSort(quality, shown)?.name ?? '';
    view.txt_att.text = `+${TextHelper.sampleNum(assistantBonus(quality, shown, row))}`;
    // The cost belongs to the level after the present one: at level 0 to level 1, which is free,
    // at level 3 to level 4, while the bonus above is still that of level 3.
    this.showCost(levelCost(quality, level + 1, row), row);
  }

  private get level(): number {
    const { assistant, star } = this.entry;
    return app.starMgr.GetStarZhuShouLv(star.index, assistant.place);
  }
  private get isThere(): boolean {
    return app.starMgr.isHaveStarById(this.entry.assistant.id);
  }

  /** Nothing when there is no further level, an empty cost when it is free. */
  private showCost(cost: number[] | undefined, { id }: Row<'tb_artist'>): void {
    const { btn_buy, box_cost, image_max, image_cost, txt_cost } = this.view;
    // An empty array is truthy, so a free level keeps the button and hides only the cost box;
    // `undefined` hides both and shows the maximum.
    const isPaid = !!cost?.length;
    image_max.visible = !cost;
    btn_buy.visible = !!cost;
    box_cost.visible = isPaid;
    btn_buy.label = this.level === 0 ? '激 活' : '升 级';
    if (!cost || !isPaid) return;
    const [item, count] = cost;
    // These are the parts of the assistant himself, not of the artist he helps. If the player does
    // not have him, 0 are held.
    const held = app.starMgr.getStarById(id)?.starDebris ?? 0;
    image_cost.skin = `${icon}${TemplateStore.getItemTempById(item)?.icon}.png`;
    txt_cost.text = count;
    txt_cost.color = held >= count ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private raise(): void {
    const { assistant, star } = this.entry;
    const row = TemplateStore.getArtistTempById(assistant.id);
    const cost = row && levelCost(star.starTemp!.quality, this.level + 1, row);
    // Ownership is checked first, so even the free first level gives only a tip while the
    // assistant is missing.
    if (!this.isThere) app.showTip('尚未获得该艺人');
    else if (cost && app.itemMgr.checkItemCount(cost))
      this.raising.askNext(`${star.starId} ${assistant.place} ${this.level}`, () =>
        app.network.call_star_zhushou_lv(star.starId, assistant.place),
      );
  }
}
