/*
 * Shows one outfit within a page: the figure wearing it, its bonus, skill and price, and the state
 * of the button. Two pages with different layouts share the class, so the picture folder and the
 * skill's views are handed in. tryOn loads the figure and show redraws the rest, so a change of
 * items need not reload the skeleton. The functions beside the class send the requests to activate
 * and wear, and draw parts that another page uses too.
 */
import { app } from '../../../core/app';
import type { Label, RichText, ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import type { StarData } from '../StarData';
import { isFirst, type Outfit, OutfitBonus, partsOf, RARE, skillOf } from './outfits';
import { canActivate, costOf, inBag, isActive, isOwned, isWorn } from './ownOutfits';

const CLOTHES_SHOP = 2;
const START = { x: 115, y: 330 };

interface SkillView {
  icon: ViewOf<'kit.TutorSkillUI'>;
  name: Label;
  text: RichText;
}

/** What an outfit does, what it takes, and how it looks on its artist. */
export class OutfitDetails {
  private readonly figure = new ArtistFigure();
  private readonly cost: CostItemGrid;

  constructor(
    private readonly view: ViewOf<'YiGuiUI' | 'RongYuTuiSong_SZXQUI'>,
    private readonly folder: 'yigui' | 'rongyutuisong',
    private readonly skill: SkillView,
  ) {
    // The image serves as a mere holder for the figure, so its own picture is cleared.
    view.image_ava.skin = '';
    view.image_ava.addChild(this.figure);
    this.cost = new CostItemGrid(view.view_item);
  }

  /**
   * The figure and the cost cell are made here, so the page that owns this object has to call this
   * when it closes.
   */
  destroy(): void {
    this.figure.destroy();
    this.cost.destroy();
  }

  tryOn(outfit: Outfit): void {
    const artist = TemplateStore.getArtistTempById(outfit.yiren_id);
    // For an outfit without a bonus the artist's own zoom comes first, if the table has one. Both
    // values are percentages: 90 becomes a scale of 0.9.
    const scale = (outfit.type === OutfitBonus.NONE ? artist?.action_zoom : undefined) ?? outfit.scale;
    const { POSE } = ArtistFigure;
    this.figure.loadSkeleton(
      outfit.yiren_id,
      START.x,
      START.y,
      false,
      POSE,
      true,
      outfit.figure,
      scale / 100,
    );
  }

  show(outfit: Outfit, star: StarData | null): void {
    const { view } = this;
    // Without the artist nothing can be worn, so star may be null and the label then depends on
    // ownership alone.
    const worn = !!star && isWorn(outfit, star);
    const owned = isOwned(outfit);
    view.btn_change.disabled = worn;
    view.btn_change.label = worn ? '穿戴中' : owned ? '更换' : '激 活';
    view.image_get.visible = owned;
    view.image_get.skin = this.picture(isFirst(outfit) ? 'tu_cssz' : 'tu_yhd2');
    view.btn_back.visible = !owned;
    view.txt_effect.text = bonusText(outfit);
    view.image_info_bg.skin = this.picture(outfit.model === RARE ? 'tu_yg2_1' : 'tu_yg2');
    this.showCost(outfit, owned);
    this.showSkill(outfit);
  }

  private picture(name: string): string {
    return `${AssetPath.ui}${this.folder}/${name}.png`;
  }

  private showCost(outfit: Outfit, owned: boolean): void {
    const { view } = this;
    const [part, need] = partsOf(outfit);
    // Some outfits can be had in two ways, as a whole item or from parts. Both a part and a whole
    // item must be named for the view with two prices.
    const hasBoth = !!part && outfit.wupin_id > 0;
    view.box_path.visible = !owned && !hasBoth;
    view.box_path_1.visible = !owned && hasBoth;
    // Both boxes are hidden by now, and an outfit already owned has no price to fill in.
    if (owned) return;
    if (!hasBoth) {
      const [item, count] = costOf(outfit);
      this.cost.setData(item, count);
      return;
    }
    const whole = inBag(outfit.wupin_id);
    const parts = inBag(part);
    view.image_item0.skin = iconOf(outfit.wupin_id);
    view.image_item1.skin = iconOf(part);
    // One whole item is enough, while the parts have to reach their own number.
    showCount(view.txt_item0, whole, 1);
    showCount(view.txt_item1, parts, need);
  }

  private showSkill(outfit: Outfit): void {
    const { view, skill } = this;
    const own = skillOf(outfit);
    // Everything about the skill is hidden together, so nothing of the outfit shown before remains
    // when this one has no skill.
    for (const part of [view.image_skill, view.txt_collect_attr, skill.icon, skill.name, skill.text])
      part.visible = !!own;
    if (!own) return;
    view.txt_collect_attr.text = `解锁技能：${own.name}`;
    // The name stands here once the skill is active; until then the line says which outfit unlocks
    // it. The effect can be read in both cases.
    skill.name.text = isActive(outfit) ? own.name : `获得${outfit.name}后解锁`;
    HtmlTextHelper.setHtmlText(skill.text, `效果:${own.effect}`);
    showSkillPhoto(skill.icon, outfit);
  }
}

export function showSkillPhoto(
  { image_spell, image_black, image_lv, txt_lv }: ViewOf<'kit.TutorSkillUI'>,
  { photo }: Outfit,
): void {
  // The black cover, the level and its text are cleared because an outfit's skill is shown without
  // a level.
  image_spell.skin = `${AssetPath.icon}${photo}.png`;
  image_black.visible = false;
  image_lv.visible = false;
  txt_lv.text = '';
}

/** Makes an outfit the player's own, if he has what it takes. */
export function activate(outfit: Outfit): boolean {
  // Either check is enough: canActivate, or having the items that costOf names. True means that
  // the request has been sent, not that the server has granted it, so ownership changes later.
  if (!canActivate(outfit) && !app.itemMgr.checkItemCount(costOf(outfit))) return false;
  app.network.call_star_clothe_jihuo(outfit.id);
  return true;
}

/** The server knows what an artist came in as 0. */
export const wear = (outfit: Outfit, { starId }: StarData): void =>
  app.network.call_star_clothe_wear(starId, isFirst(outfit) ? 0 : outfit.id);

export const openClothesShop = (): void => {
  app.open(PageId.MUSIC_SHOP, CLOTHES_SHOP);
};

const iconOf = (item: number) => `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png`;

function showCount(label: Label, held: number, need: number): void {
  // Having exactly the needed number is enough: 5/5 is green without an outline, 4/5 is red with
  // an outline of 2.
  const isEnough = held >= need;
  label.text = `${held}/${need}`;
  label.color = isEnough ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
  label.stroke = isEnough ? 0 : 2;
}

function bonusText({ type, add }: Outfit): string {
  if (type === OutfitBonus.NONE) return '无特殊效果';
  // A bonus of 5 reads as 5% for the percent type and as a plain 5 for the other.
  return `全属性增加${add}${type === OutfitBonus.PERCENT ? '%' : ''}`;
}
