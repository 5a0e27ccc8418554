/*
 * Shows one cell of the roster, either an artist of the player or the invitation to recruit.
 * `dataSource` decides between the two by `starTemp`, and fills in the artist's pictures, texts,
 * attributes and dot only when there is one. Each half has its own tap: the artist opens the info
 * page with his index, the invitation opens the card selection, both over the main page.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { TextHelper } from '../../../core/text/TextHelper';
import { ArtistQuality } from '../../../objects/qualities';
import { getArtistRateImg, getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import type { StarData } from '../StarData';

const { ui } = AssetPath;
const ATTRIBUTES = 4;
const FIRST_TAB = 0;

/** An artist of the player. The last cell has none: it leads to new ones. */
export class StarRosterItem extends ItemViewBase {
  override readonly viewName = 'component.YiRenT_MXLB2UI';
  private star: StarData | undefined;

  protected override onCreate(): void {
    this.scope.tap(this.view.box_base, this.openInfo);
    this.scope.tap(this.view.btn_go, this.recruit);
  }

  override set dataSource(star: StarData) {
    const { box_go, box_base } = this.view;
    this.star = star;
    box_go.visible = !star.starTemp;
    box_base.visible = !!star.starTemp;
    if (star.starTemp) this.showStar(star, star.starTemp);
  }

  private showStar(star: StarData, { id, quality, identity }: NonNullable<StarData['starTemp']>): void {
    const { view } = this;
    view.image_head.skin = app.starMgr.getStarIcon(id);
    showArtistStars(view.view_stars, star.starXing);
    view.image_rate.skin = getArtistRateImg(quality);
    view.image_quality.skin = `${ui}yiren1/tu_tx2_${quality}.png`;
    view.image_type.skin = `${ui}tongyong/tu_sf${identity}.png`;
    view.txt_ability.text = `能力值:${TextHelper.sampleNum(star.starForce)}`;
    view.txt_name.text = `Lv.${star.starLv} ${star.starAllName}`;
    view.image_0.visible = hasWork(star);
    this.showAttributes(star);
  }

  /** The best ones first. */
  private showAttributes(star: StarData): void {
    const { view } = this;
    const { attr_type, attr_val } = star.starTemp!;
    // `map` makes a new array, so sorting leaves the table row, which other cells and pages may
    // read, in its own order. Values of 10, 30 and 10 put the second type in front.
    const types = attr_type
      .map((type, i) => ({ type, value: attr_val[i] }))
      .sort(highestFirst(({ value }) => value));
    // Boxes without an attribute are hidden, since a reused cell may still show them from the
    // artist before: with three types the fourth one goes.
    for (let i = 0; i < ATTRIBUTES; i++) {
      view[`box_attr${i}`].visible = i < types.length;
      if (i >= types.length) continue;
      view[`img_attr${i}`].skin = getSkinByAttrType(types[i].type);
      view[`txt_attr${i}`].text = star.getAttrByType(types[i].type) ?? '';
    }
  }

  private openInfo(): void {
    const { general, top } = app.uiRoot;
    // `box_base` is visible only for an entry with `starTemp`, so a tap on it finds `star` set.
    const { index } = this.star!;
    // The hand has done its work once the artist is tapped. During a guide the mask is left alone.
    if (!isGuided()) top.close(PageId.LOCK_MASK);
    general.open(PageId.STAR_INFO_PAGE, (page) => page.setData(FIRST_TAB, index), null, mainView());
  }

  private recruit(): void {
    app.uiRoot.general.open(PageId.SELECT_CARD, null, null, mainView());
  }
}

const mainView = () => app.uiRoot.general.getPage(PageId.STAR_MAIN_PAGE)?.view;

/** Whether something can be done for an artist. Common ones count once the player has spent something on them. */
function hasWork(star: StarData): boolean {
  const { starMgr } = app;
  const { id, quality } = star.starTemp!;
  // A quality below `SSR` with nothing spent ends here, whatever the checks below would say. From
  // `SSR` on, one of the five is enough.
  if (quality < ArtistQuality.SSR && !star.starStrengCost) return false;
  return (
    starMgr.canStarStreng(star) ||
    starMgr.canJibanUp(id) ||
    starMgr.checkDressComposeById(id) ||
    starMgr.checkCanZhuanshuCpActive(id) ||
    starMgr.canHelperUpById(id)
  );
}
