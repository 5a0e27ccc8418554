/*
 * Switches between a list of the player's artists and the details of one of them. `index` decides
 * which: -1 stands for the list, another value for an artist in `stars`, and `refresh` draws
 * whichever applies. Choosing a row, browsing, going back and changes of artists or items end in
 * `refresh`; browsing puts it between two tweens. A request for the next title is marked in
 * `question` and settled by the server's result in `onTitle`.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, Handler, type Node, timer, tween } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import type { StarData } from '../../artists/StarData';
import { type PrestigeKind, StarPrestigeRow } from './StarPrestigeRow';
import { NAME_WIDTH, StarTitleRow } from './StarTitleRow';
import { effectOf, prestigeTypes, type Title, titleAfter, titlePicture } from './titles';

const NOBODY = -1;
const FIGURE = 0.52;
const SLIDE = 200;
const WIDTH = 720;

/** The artists with their titles, and how each gets the next one. */
export class StarTitlePanel extends TabPanelBase<'YiRenDongTaiUI'> {
  private stars: readonly StarData[] = [];
  private index = NOBODY;
  /**
   * Made once and kept through closings; `onClose` only empties it and `destory` ends it.
   */
  private readonly figure = new ArtistFigure();
  private shownArtist = 0;
  private isSliding = false;
  private readonly question = this.scope.asking();

  private get own() {
    return this.view.view_nick;
  }
  private get star(): StarData | undefined {
    return this.stars[this.index];
  }

  /** Whether an artist is shown, and not the list. */
  get isDetail(): boolean {
    return this.index !== NOBODY;
  }

  protected override onOpen(): void {
    const { own, scope } = this;
    own.visible = true;
    this.stars = app.starMgr.starList;
    own.list_star.itemRender = StarTitleRow;
    own.list.itemRender = StarPrestigeRow;
    own.list_star.selectEnable = true;
    own.list_star.selectHandler = Handler.create(this, this.selectHandler);
    own.image_Avatar.skin = '';
    own.image_Avatar.addChild(this.figure);
    scope.result('OPRATE_GONGGUAN_TITLE', this.onTitle);
    for (const source of [app.starMgr, app.itemMgr]) scope.listen(source, EngineEvent.CHANGE, this.refresh);
    scope.tap(own.btn_pre, this.browse, [-1]);
    scope.tap(own.btn_nex, this.browse, [1]);
    scope.tap(own.btn_equip_streng, this.takeTitle);
    // Also resets the sliding, so each opening starts from the list with `box_1` in place.
    this.onGoBack();
  }

  protected override onClose(): void {
    this.figure.clear();
    // With the figure emptied this must go back to 0, or the same artist would not be loaded again
    // at the next opening.
    this.shownArtist = 0;
    this.index = NOBODY;
    this.own.visible = false;
  }

  override destory(): void {
    super.destory();
    this.figure.destroy();
  }

  /** Shows the list again. */
  onGoBack(): void {
    this.index = NOBODY;
    // A pending `slideIn` would otherwise still redraw and move the box after the return to the
    // list.
    this.stopSliding();
    this.refresh();
  }

  selectHandler(index: number): void {
    // Clearing the selection below can call this with -1, which must not undo the choice.
    if (index < 0) return;
    this.index = index;
    // Nothing stays selected, so the same artist can be chosen again after going back.
    this.own.list_star.selectedIndex = NOBODY;
    this.refresh();
  }

  private refresh(): void {
    const { own, star } = this;
    own.box_0.visible = !star;
    own.box_1.visible = !!star;
    if (star) this.showStar(star);
    else own.list_star.array = [...this.stars];
  }

  // One artist.

  private showStar(star: StarData): void {
    const { own } = this;
    // `refresh` runs on every change of artists or items, so the skeleton is loaded only when the
    // artist differs.
    if (this.shownArtist !== star.starId) {
      this.shownArtist = star.starId;
      const { width, height } = own.image_Avatar;
      this.figure.clear();
      const { STAND } = ArtistFigure;
      // The figure is placed at the middle of the lower edge of the picture.
      this.figure.loadSkeleton(star.starId, width / 2, height, false, STAND, true, '', FIGURE);
    }
    own.image_quality.skin = getArtistRateImg(star.starTemp?.quality ?? 0);
    showArtistStars(own.view_star, star.starXing);
    own.label_name.text = `lv.${star.starLv} ${TextHelper.getLimitStr(star.starName, NAME_WIDTH)}`;
    const title = TemplateStore.getStar_titleTempById(star.titleId);
    if (title) this.showTitle(star, title);
  }

  private showTitle(star: StarData, title: Title): void {
    const { own } = this;
    const next = titleAfter(title);
    const canRise = app.pubrelMgr.isShowTitle(star.starId);
    own.image_ch.skin = titlePicture(title);
    own.txt_desc.text = effectOf(title);
    own.box_up.visible = canRise;
    own.box_info.visible = !canRise;
    // Whoever has the highest title sees what he has done for it.
    const asked = next ? title : TemplateStore.getStar_titleTempById(title.id - 1);
    // A missing row asks for 0, which any count from 0 up meets. If 12 is the highest title, the
    // numbers come from row 11.
    const fans = condition('粉丝群体：{0}人', star.allFans, asked?.fans ?? 0);
    const club = condition('后援会等级：{0}级', star.coreLv, asked?.hyh_level ?? 0);
    // `box_info` is hidden in this case, so its parts are left as they are.
    if (canRise && next) {
      own.image_old_ch.skin = titlePicture(title);
      own.label_old_desc0.text = effectOf(title);
      own.image_new_ch.skin = titlePicture(next);
      own.label_new_desc0.text = effectOf(next);
      own.image_unlock.visible = app.pubrelMgr.isTitle(star.starId);
      own.box_lock.visible = !own.image_unlock.visible;
      write(own.label_title_limit0, fans);
      write(own.label_title_limit1, club);
      return;
    }
    own.box_next_title.visible = !!next;
    own.image_max_lv.visible = !next;
    if (next) {
      own.image_next_title.skin = titlePicture(next);
      own.label_next_eff.text = effectOf(next);
    }
    write(own.label_limit0, fans);
    write(own.label_limit1, club);
    own.list.array = prestigeTypes().map((type): PrestigeKind => ({ artist: star.starId, type }));
  }

  private browse(by: number): void {
    const { stars, own } = this;
    if (!this.star || this.isSliding) return;
    this.isSliding = true;
    // Adding the length keeps the index from going negative: back from 0 among 3 artists gives (0
    // - 1 + 3) % 3 = 2.
    this.index = (this.index + by + stars.length) % stars.length;
    // Going forward, the box leaves towards -720. After the same 200 ms `slideIn` redraws it, puts
    // it at 720 and brings it back to 0, so the new artist enters from the other side.
    tween.to(own.box_1, { x: -by * WIDTH }, SLIDE, 'sineIn');
    timer.once(SLIDE, this, this.slideIn, [by]);
  }

  private slideIn(by: number): void {
    const { box_1 } = this.own;
    this.isSliding = false;
    this.refresh();
    box_1.x = by * WIDTH;
    tween.to(box_1, { x: 0 }, SLIDE, 'sineOut');
  }

  private stopSliding(): void {
    this.isSliding = false;
    timer.clear(this, this.slideIn);
    tween.clearAll(this.own.box_1);
    this.own.box_1.x = 0;
  }

  // The next title.

  private takeTitle(): void {
    const { star } = this;
    if (!star) return;
    if (app.pubrelMgr.isTitle(star.starId))
      this.question.ask(true, () => app.network.call_star_title(star.starId));
    else app.showTip('获取条件未达成');
  }

  private onTitle({ text }: OperationResult): void {
    this.question.answered();
    // Text that is no number gives NaN, which fails the test below, so no page opens.
    const title = Math.trunc(Number(text));
    if (this.star && title > 0) app.open(PageId.PUBLIC_RELATION_TITLE_UP, title);
  }
}

/** What is there and what is asked for, in the colour of what that means. */
function condition(pattern: string, held: number, needed: number): string {
  const numbers = `${TextHelper.sampleNum(held)}/${TextHelper.sampleNum(needed)}`;
  // Holding exactly what is needed counts as met: 5/5 is dark green, 4/5 has the colour of a cost
  // not covered.
  const color = held >= needed ? UIColor.COLOR_DARK_GREEN : UIColor.COLOR_COST_RED;
  return StringUtil.substitute(pattern, HtmlUtil.addHtmlColor(numbers, color));
}

/**
 * `void` drops the setter's result, so callers get nothing back.
 */
const write = (line: Node, text: string): void => void HtmlTextHelper.setHtmlText(line, text);
