/*
 * Draws one artist in the list from which a place on the stage is filled, and lets the player put
 * him there. Assigning `dataSource` fills the view from the artist, the place and the page, then
 * resets the selection. Selecting the cell either tells the player why this artist cannot be taken
 * or brings up the button. A press on it hands the artist on as an event of `app.musicMgr`; the
 * cell changes no place itself, but marks its own data as on stage and draws itself again.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import {
  getArtistRateImg,
  getMusicLabelSkin2,
  getSkinByAttrType,
  getStarTypeIcon,
} from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import type { StarData } from '../../artists/StarData';
import { gates } from '../gates';
import { MusicMgr } from '../MusicMgr';
import { type Candidate, EXTRA, genreMatch, timesLeft } from './Lineup';
import type { MusicStarSelectPage } from './MusicStarSelectPage';

const { ui } = AssetPath;
const WIDTH = 219;
const HEIGHT = 246;
/** Where the mark of the genre stands: above that of the type, or in its place. */
const GENRE_Y = { withType: 122, alone: 163 };
/**
 * The label of an artist on stage rests in the middle and moves up when the button needs that
 * spot.
 */
const ON_STAGE_Y = { above: 141, middle: 90 };

/** What a cell shows: an artist, and the place that he could take. */
export interface StarSelectData extends Candidate {
  index: number;
  cpID: number;
  cpTemp: MusicStarSelectPage['cpTemp'];
  page: MusicStarSelectPage;
}

/** An artist who could take the chosen place. */
export class StarSelectCell extends ItemViewBase {
  override readonly viewName = 'component.LuZhi2T_MXXZ2UI';
  private data!: StarSelectData;

  constructor() {
    super();
    this.setSize(WIDTH, HEIGHT);
  }

  protected override onCreate(): void {
    const { view } = this;
    // It grows from its middle.
    view.anchorX = 0.5;
    view.anchorY = 0.5;
    // With the anchor in the middle the position must be the middle as well, or the view would
    // hang half outside the 219 by 246 cell.
    view.position.set(WIDTH / 2, HEIGHT / 2);
    for (const button of this.buttons) this.scope.tap(button, this.use);
    view.box_yyj.visible = false;
    view.box_market.visible = false;
  }

  get star(): StarData {
    return this.data.star;
  }
  get starID(): number {
    return this.star.starId;
  }

  private get buttons() {
    const { btn_Use, btn_luzhi0, btn_luzhi1 } = this.view;
    return [btn_Use, btn_luzhi0, btn_luzhi1];
  }

  override set dataSource(data: StarSelectData) {
    this.data = data;
    const { view } = this;
    const { star, page } = data;
    const { starTemp, starXing, index, isSign } = star;
    const quality = starTemp?.quality ?? 0;
    const tutor = TemplateStore.getDaoshiTempById(star.guideTutorId);
    view.image_zs.visible = page.isSpecialStar(star.starId);
    // `||` rather than `??`, so that an empty name also falls back to the one in the template.
    view.label_Name.text = app.starMgr.GetStarName(index) || (starTemp?.name ?? '');
    view.image_ds.visible = !!tutor;
    if (tutor) view.image_ds.skin = `${ui}luzhi1/tu_ds${tutor.stars}.png`;
    showArtistStars(view.box_Star, starXing);
    view.box_Star.visible = starXing > 0;
    view.box_Star.x = 20;
    view.image_bg.skin = `${ui}tongyong/tu_di_yr${quality}.png`;
    view.image_quality.skin = getArtistRateImg(quality);
    view.image_Star.skin = app.starMgr.getStarIcon(star.starId);
    this.showGenre();
    this.showValues();
    for (const button of this.buttons) button.label = isSign ? '录制' : '获取';
    // Clears what a selection under earlier data may have left behind: running tweens, a visible
    // button, the dark cover.
    this.isSelect = false;
    this.showContest();
  }

  private showGenre(): void {
    const { view } = this;
    const { star, index, page } = this.data;
    const { isOpenStarType, isOpenQFQH } = gates;
    const { posStyle } = page.posInfoArr[index];
    // Three cases follow from this: a clash gets its own picture and red numbers, 'neither' greys
    // the picture of the genre, and anything else shows that picture in colour.
    const match = genreMatch(star, posStyle, page.posInfoArr);
    view.image_starType.visible = isOpenStarType;
    view.image_starType.skin = getStarTypeIcon(star.starTemp?.style ?? 0);
    view.image_style.visible = isOpenQFQH;
    view.image_style.y = isOpenStarType ? GENRE_Y.withType : GENRE_Y.alone;
    view.image_style.gray = match === 'neither';
    view.image_style.skin = match === 'clashes' ? `${ui}luzhi1/tu_hc.png` : getMusicLabelSkin2(posStyle);
    const color = match === 'clashes' ? UIColor.COLOR_RED : UIColor.COLOR_WHITE;
    for (const label of [view.label_Attr1, view.label_Attr2]) label.color = color;
  }

  private showValues(): void {
    const { view, starID } = this;
    const { index, cpTemp, value1, value2 } = this.data;
    view.label_cg.visible = starID === EXTRA;
    view.box_Attr.visible = starID !== EXTRA;
    // `attr` holds two entries side by side for a place: place 0 reads entries 0 and 1, place 2
    // reads 4 and 5.
    view.image_Attr1.skin = getSkinByAttrType(cpTemp.attr[2 * index]);
    view.image_Attr2.skin = getSkinByAttrType(cpTemp.attr[2 * index + 1]);
    view.label_Attr1.text = TextHelper.sampleNum(value1);
    view.label_Attr2.text = TextHelper.sampleNum(value2);
  }

  /** At the national karaoke an artist sings only so many times. */
  private showContest(): void {
    const { label_count, box_yyj, label_limit, label_yylyp, btn_luzhi0 } = this.view;
    const isContest = app.player.GetQuanMinKGeState() > 0;
    label_count.visible = isContest;
    box_yyj.visible = isContest && this.timesLeft <= 0;
    if (!isContest) return;
    // Infinity is never `<= 0`, so an artist without a limit is not blocked above, and here he
    // reads as unlimited instead of showing a number.
    label_count.text = `剩余次数：${Number.isFinite(this.timesLeft) ? this.timesLeft : '无限制'}`;
    if (!box_yyj.visible) return;
    label_limit.text = '无参与次数';
    btn_luzhi0.visible = false;
    label_yylyp.visible = false;
  }

  private get timesLeft(): number {
    return timesLeft(this.star);
  }

  /** The player has tapped this one, or another. */
  set isSelect(isSelected: boolean) {
    // Goes back to the resting state first, whichever way the selection changes, and builds on it
    // only afterwards. If the tweens were not cleared, a button still growing from an earlier tap
    // would keep changing under the new state.
    const { box_root, btn_Use, label_OnStage, image_Black } = this.view;
    const { isOnStage, page } = this.data;
    if (isSelected) ButtonTween.BtnTween(box_root);
    for (const button of this.buttons) button.visible = false;
    tween.clearAll(btn_Use);
    tween.clearAll(image_Black);
    label_OnStage.visible = isOnStage;
    label_OnStage.y = ON_STAGE_Y.middle;
    image_Black.alpha = isOnStage ? 1 : 0;
    if (!isSelected) return;
    // Standing on stage does not rule an artist out by itself. He is refused only if one of these
    // two questions to the page says so; otherwise he is offered like the rest, which is how he
    // can move from one place to another.
    if (isOnStage && page.isSelf(this.starID)) app.showTip('明星已经在舞台上啦！~');
    else if (isOnStage && page.isSpecialStar(this.starID)) app.showTip('专属明星无法更换！~');
    else this.offer();
  }

  private offer(): void {
    const { btn_Use, label_OnStage, image_Black } = this.view;
    // For an artist on stage the cover is dark already, so only the label makes way. For others
    // the cover fades in over 150 ms.
    if (this.data.isOnStage) label_OnStage.y = ON_STAGE_Y.above;
    else tween.to(image_Black, { alpha: 1 }, 150);
    btn_Use.visible = true;
    btn_Use.scaleBoth(0);
    // Waits 100 ms and then grows for 150 ms, so the button has its final scale of 0.8 about 250
    // ms after the tap.
    tween.to(btn_Use, { scaleX: 0.8, scaleY: 0.8 }, 150, 'backOut', undefined, 100);
  }

  private use(): void {
    // The times left are read anew at the press and not taken from what was drawn earlier.
    const isContest = app.player.GetQuanMinKGeState() > 0;
    if (isContest && this.timesLeft <= 0) {
      app.showTip('该艺人今日已无法再参与K歌活动');
      return;
    }
    app.musicMgr.event(MusicMgr.MUSIC_ADD_STAR, this.star);
    // Must be set before the selection is dropped, because the setter reads it to show the label
    // and to keep the cover dark.
    this.data.isOnStage = true;
    this.isSelect = false;
  }
}
