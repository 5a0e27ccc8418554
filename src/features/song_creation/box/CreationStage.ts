/*
 * Draws the middle of the music box: a record or a treasure box, with its fragments placed around
 * it. The owner calls show for each entry, which picks the picture and then lays out the fragment
 * cards, noting along the way the first one that is short. The fields fragments and missing are
 * thus as fresh as the last show. A bubble with the contents of a treasure box can be opened on
 * top and closes by itself, and end stops all timers and tweens.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer, tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { itemTypes } from '../../../ui/page/cells/ItemGridBase';
import { coverOf } from '../../../ui/page/cells/RecordIcon';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { fragmentsOf, RECORD } from '../creationRules';
import type { CreationEntry } from './entries';

type FragmentView = ViewOf<'GeQuChuangZuoUI'>['view0'];

/** Where the fragments stand, by how many kinds there are. */
const places: readonly (readonly (readonly [x: number, y: number])[])[] = [
  [],
  [[323, 114]],
  [
    [323, 114],
    [432, 114],
  ],
  [
    [83, 295],
    [323, 114],
    [549, 295],
  ],
  [
    [83, 391],
    [151, 152],
    [483, 152],
    [553, 391],
  ],
  [
    [83, 391],
    [101, 212],
    [313, 71],
    [525, 212],
    [553, 391],
  ],
  [
    [63, 396],
    [65, 233],
    [213, 114],
    [432, 114],
    [576, 233],
    [588, 396],
  ],
];
/**
 * Must match both the view0 to view5 of the view and the last entry of places, which is looked up
 * by the number of kinds.
 */
export const MAX_FRAGMENTS = 6;
/** The middle, from where they fly out. */
const MIDDLE = [326, 308] as const;
const APPEAR = 300;
const BUBBLE_STAYS = 2000;

/** The middle of the music box: what is created, and its fragments around it. */
export class CreationStage {
  private readonly light = new EffectSprite(EffectTable.EFFECT_SHANGZHEN);
  private readonly rewards: RewardRow;
  /** All fragments that it takes, and whether they are there. */
  fragments: readonly number[] = [];
  /** The first that is not there, -1 with all of them. */
  missing = -1;

  get isComplete(): boolean {
    // Also true for an entry without fragments and before the first show, since missing is -1
    // then.
    return this.missing < 0;
  }

  constructor(private readonly view: ViewOf<'GeQuChuangZuoUI'>) {
    const { light } = this;
    light.position.set(204, 448);
    light.setScale(1.5);
    light.blendMode = 'add';
    view.box_light.addChild(light);
    this.rewards = new RewardRow(view, 'grid{0}', 0, 4);
  }

  end(): void {
    const { view } = this;
    // Timers and tweens go first, so that none of them reaches the view after the stage has ended.
    timer.clearAll(this);
    for (const node of [view.box_cp, view.box_item, view.box_bx, ...this.fragmentViews]) tween.clearAll(node);
    this.light.destroy();
    this.rewards.clear();
  }

  private get fragmentViews(): FragmentView[] {
    return Array.from({ length: MAX_FRAGMENTS }, (_, i) => this.view[`view${i}`]);
  }

  /** Draws what a place holds; `isNew` lets it appear. */
  show(entry: CreationEntry, isNew: boolean): void {
    const { view } = this;
    const isRecord = entry.type === RECORD;
    view.box_cp.visible = isRecord;
    view.box_item.visible = view.btn_bx.visible = !isRecord;
    if (isNew) {
      // The bubble tells of the entry that was there before, so it must not stay over the new one.
      this.hideReward();
      this.light.play();
      const box = isRecord ? view.box_cp : view.box_item;
      // An earlier fade of the same box would otherwise go on changing alpha beside the new one.
      tween.clearAll(box);
      box.alpha = 0;
      tween.to(box, { alpha: 1 }, APPEAR, 'sineOut');
    }
    // The frames are numbered from one above the quality: quality 2 takes pzk_yr3.
    view.image_cp_quality.skin = `${AssetPath.ui}tongyong/pzk_yr${entry.quality + 1}.png`;
    if (isRecord) this.showRecord(entry.id);
    else this.showBox(entry);
    // An entry without a row is drawn with no fragments, which hides all the cards.
    this.showFragments(fragmentsOf(entry.id, entry.type) ?? [], isNew);
  }

  private showRecord(id: number): void {
    const { view } = this;
    const row = TemplateStore.getChangpianTempById(id);
    view.image_cp_icon.skin = row ? coverOf(row) : '';
    view.txt_cp_name.text = row?.name ?? '';
    view.img_zs.visible = !!row?.only_stars;
  }

  private showBox({ id, quality }: CreationEntry): void {
    const { view } = this;
    view.image_bx.skin = `${AssetPath.ui}baoxiang/tu_bx${quality + 1}.png`;
    view.txt_cp_name.text = TemplateStore.getGqcz_boxTempById(id)?.name ?? '';
  }

  private showFragments(fragments: readonly number[], isNew: boolean): void {
    // Items and counts alternate, so [50, 2, 51, 1] makes two kinds.
    const kinds = Math.min(fragments.length / 2, MAX_FRAGMENTS);
    this.fragments = fragments;
    // Set back before the cards are gone through, or a gap of the entry before would remain.
    this.missing = -1;
    this.fragmentViews.forEach((card, i) => {
      card.visible = i < kinds;
      if (i >= kinds) return;
      const isThere = this.showFragment(card, fragments[2 * i], fragments[2 * i + 1]);
      // Only the first gap is kept, but the loop goes on because the other cards still have to be
      // drawn.
      if (!isThere && this.missing < 0) this.missing = i;
      const [x, y] = places[kinds][i];
      // Needed for a plain redraw too: a card still flying out would leave the place it is given
      // below.
      tween.clearAll(card);
      if (isNew) {
        card.position.set(...MIDDLE);
        tween.to(card, { x, y }, APPEAR, 'backOut');
      } else card.position.set(x, y);
    });
  }

  private showFragment(card: FragmentView, item: number, need: number): boolean {
    const row = TemplateStore.getItemTempById(item);
    // For a part of a record, pos is the id of the song, whose cover is then shown with the item's
    // icon as a small picture on it.
    const song = row?.type === itemTypes.recordPart ? TemplateStore.getChangpianTempById(row.pos) : null;
    const icon = row ? `${AssetPath.icon}${row.icon}.png` : '';
    const held = app.itemMgr.getMaterialCount(item);
    card.image_add.visible = card.image_sp.visible = false;
    card.view_cp.visible = !!song;
    card.image_icon.skin = song ? '' : icon;
    if (song) {
      card.view_cp.img_head.skin = coverOf(song);
      card.view_cp.image_sui.skin = icon;
    }
    card.txt_num.text = `${TextHelper.sampleNum(held)}/${need}`;
    card.txt_num.color = held >= need ? '#ffffff' : UIColor.COLOR_RED;
    // Having exactly as many as needed is enough, as in getCanHeCheng of the manager.
    return held >= need;
  }

  /** Tells for a moment what is in a treasure box. */
  showReward({ id }: CreationEntry): void {
    const { view } = this;
    const award = TemplateStore.getGqcz_boxTempById(id)?.award ?? [];
    const kinds = award.length / 2;
    // A second tap while the bubble is open neither restarts its growth nor lengthens its stay.
    if (view.box_bx.visible || !kinds) return;
    this.rewards.update(award);
    // Both are centred in a width of 362. With two kinds the grid starts at (362 - 182) / 2 = 90,
    // and the 220 wide back at 71.
    view.box_grid.x = (362 - 91 * kinds) / 2;
    view.image_grid_back.width = 110 * kinds;
    view.image_grid_back.x = (362 - view.image_grid_back.width) / 2;
    view.box_bx.visible = true;
    view.box_bx.scaleBoth(0);
    tween.to(view.box_bx, { scaleX: 1, scaleY: 1 }, APPEAR, 'sineOut');
    // The time runs from the start of the growth, so the bubble is at full size for about 1700 ms.
    timer.once(BUBBLE_STAYS, this, this.hideReward);
  }

  hideReward(): void {
    // If the bubble is hidden early, its timer has to go as well, or it would close the next
    // bubble too soon.
    timer.clear(this, this.hideReward);
    tween.clearAll(this.view.box_bx);
    this.view.box_bx.visible = false;
  }
}
