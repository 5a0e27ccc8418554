/*
 * Lets the player pay for the next extension of a department and shows what it will bring. A press
 * goes through extend, which checks the limits and the price and sends a request; the window
 * itself changes when the player's BuildExtendLv does, through onExtended. Both ways read the
 * current row anew, so no copy of it can go stale. What is remembered is the number of stars last
 * shown, by which a new star is noticed.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { extensionOf } from '../../../objects/company/extensionOf';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showArtistStars } from '../../../ui/display/stars';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { UIColor } from '../../../ui/registry/UIColor';
import { isGuided } from '../../../ui/root/gates';
import { departments } from '../departments';
import { costOf, isExtensionWanted, isLast, isStarStep } from '../extensions';
import { showExtension } from './showExtension';

/** Guides that go on elsewhere as soon as the player extends a department. */
const leaving: readonly number[] = [
  GuideId.QUEST_BUMEN_BUILD,
  GuideId.QUEST_BUMEN_BUILD2,
  GuideId.QUEST_BUMEN_BUILD3,
  GuideId.QUEST_GONGGUAN_BUILD,
];
/** The guide to the business department is content with this extension. */
const GUIDED_EXTENSION = 4;

/** Extends a department step by step: each one brings something, and some of them a star. */
export class BumenBuildPage extends PageBase {
  override readonly viewName = 'BuMen_BMKJUI';
  protected override _asset = [`${AssetPath.atlas_ui}bumen.atlas`];
  private type: number = PlayerData.BM_TYPE_LYP;
  private cost: CostItemGrid | undefined;
  private glows: readonly EffectSprite[] = [];
  /** Those that the player has seen here, 0 before the first. */
  private stars = 0;
  /**
   * Remembers for which extension a request has gone out, so that a second press on the same row
   * does not send another.
   */
  private readonly extending = this.scope.asking<number>();

  setData(type: number): void {
    this.type = type;
  }

  /**
   * The type has to be set before this, as the name, the price and the guide are all taken from it
   * here.
   */
  protected override onOpen(): void {
    const { view, scope, type } = this;
    const { name, icon } = departments[type];
    view.txt_name.text = name;
    view.image_icon.skin = icon;
    this.cost = new CostItemGrid(view.view_cost);
    // One glow lies in the middle of each of the two boxes, of which updataInfo shows one at most.
    // Both are played after an extension, so it does not matter which box is visible then.
    this.glows = [view.view_pro, view.view_star].map((box) => {
      const glow = box.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH_DS, true));
      glow.position.set(box.width / 2, box.height / 2);
      glow.blendMode = 'add';
      return glow;
    });
    scope.tap(view.btn_build, this.extend);
    scope.watch(app.player, 'BuildExtendLv', this.onExtended);
    this.updataInfo();
    if (isExtensionWanted(type)) this.addWeakGuide(QuestType.EXTENSION, false, 'btn_build');
    this.updateTask();
  }

  /**
   * The price cell and the glows are made in each onOpen, so they are destroyed here with the
   * page.
   */
  protected override onClose(): void {
    this.cost?.destroy();
    for (const glow of this.glows) glow.destroy();
  }

  updataInfo(): void {
    const { view, type } = this;
    // The second row is the one that the player would reach next, and it is null after the last
    // extension.
    const [row, next] = [extensionOf(type), extensionOf(type, 1)];
    view.view_pro.visible = false;
    view.view_star.visible = false;
    if (!row) return;
    const [item, count] = costOf(type, row);
    view.txt_full.visible = isLast(row);
    view.view_cost.visible = !isLast(row);
    view.txt_add0.text = '';
    view.txt_add1.text = '';
    showArtistStars(view.view_stars, row.star, false, true);
    this.cost?.setData(item, count);
    if (isStarStep(row)) this.showStarStep(row, next);
    else this.showProgress(row, next);
    // Set last, for the next onExtended to compare with.
    this.stars = row.star;
  }

  private showProgress(row: Row<'tb_bumen_build'>, next: Row<'tb_bumen_build'> | null): void {
    const { view_pro: box } = this.view;
    box.visible = true;
    if (!next) return;
    showExtension(box, this.type, row, next);
    box.txt_add.text = `(+${next.proportion - row.proportion}%)`;
    // The bars take shares from 0 to 1, while the row counts in percent: a proportion of 40 fills
    // pro0 to 0.4, and pro1 shows where the next extension would end.
    box.pro0.value = row.proportion / 100;
    box.pro1.value = next.proportion / 100;
    box.txt_pro.text = `${row.proportion}%`;
  }

  private showStarStep(row: Row<'tb_bumen_build'>, next: Row<'tb_bumen_build'> | null): void {
    const { view_star: box } = this.view;
    // Without a next row there are no stars to compare, so the box stays hidden.
    box.visible = !!next;
    if (!next) return;
    showExtension(box, this.type, row, next);
    showArtistStars(box.view_stars0, row.star, false, true);
    showArtistStars(box.view_stars1, next.star, false, true);
  }

  private onExtended(): void {
    // The stars are read before updataInfo, which overwrites them with those of the new row. The
    // other way round both numbers would be equal and no star would ever be celebrated.
    const { type, stars } = this;
    this.updataInfo();
    const row = extensionOf(type);
    if (!row) return;
    for (const glow of this.glows) glow.play();
    app.soundMgr.playSound(SoundMgr.SOUND_7);
    if (row.star !== stars) app.open(PageId.BUMEN_BUILD_SUCCESS, type);
    if (isGuided(GuideId.QUEST_SWB_BUILD) && row.id >= GUIDED_EXTENSION) this.close();
  }

  private extend(): void {
    const { type } = this;
    const row = extensionOf(type);
    if (!row) return;
    // The refusals that money cannot change come first, so a player who is at the limit is not
    // sent to look for the price.
    const refusal = refuse(row);
    if (refusal) app.showTip(refusal);
    else if (app.itemMgr.checkItemCount(costOf(type, row))) {
      // The row id is the key of the request: once the extension has risen, the id is another one
      // and the next press may ask again.
      this.extending.askNext(row.id, () => app.network.call_build_extend_level(type));
      // Reached after the request alone; a refused press keeps the window open, even under a
      // guide.
      if (isGuided(...leaving)) this.close();
    }
  }
}

/** Why a department cannot be extended now, whatever the player pays. */
function refuse(row: Row<'tb_bumen_build'>): string {
  // An empty answer means that nothing stands in the way. A scale equal to the limit is enough, so
  // with a limit of 3 a company of scale 2 is told the name of scale 3.
  if (isLast(row)) return '当前扩建已满级！';
  if (app.player.GetCompanyScale() >= row.limit) return '';
  const scale = TemplateStore.getQiyeTempById(row.limit)?.name ?? '';
  return `达到${HtmlUtil.addHtmlColor(scale, UIColor.COLOR_ORANGE)}可继续扩建！`;
}
