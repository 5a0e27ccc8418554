/*
 * Shows the artist who is lent to the guild, with his time and income, or an empty box if there is
 * none. showRent() reads the player's StarRentInfo and keeps the result in rent; showTime() works
 * out time and income from it every second. Calling the artist back only sends a request: the page
 * changes when StarRentInfo does.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg, getSkinByAttrType } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { openPage } from '../../../ui/root/openPage';
import { showRules } from '../../../ui/root/showRules';
import { followGuild } from '../followGuild';
import { earned, hourlyIncome, isAtLimit, type Rent, timeOut } from './income';

const RULES = 161;
const PLACES = [0, 1, 2, 3] as const;
const figurePlace = { x: 90, y: 250 } as const;

/** The artist whom the player lends to his guild, and what he earns there. */
export class GroupZujiePage extends PageBase {
  override readonly viewName = 'JiTuanYiRenZuJieUI';
  protected override _isTweenOpen = false;
  protected override _asset = [`${AssetPath.atlas_ui}jituan_yrzj.atlas`];
  private readonly artist = new ArtistFigure();
  /**
   * Undefined while nobody is lent; showTime() and callBack() then do nothing.
   */
  private rent: Rent | undefined;

  protected override onOpen(): void {
    const { view, scope } = this;
    // The income depends on the level of the guild, so showTime is handed over here besides
    // running every second.
    followGuild(this, scope, this.showTime);
    view.image_ava.addChild(this.artist);
    scope.add(() => this.artist.clear());
    scope.watch(app.player, 'StarRentInfo', this.showRent);
    scope.tap(view.btn_add, openPage, [PageId.GROUP_ZUJIE_SELECT]);
    scope.tap(view.btn_end, this.callBack);
    scope.tap(view.btn_tips, showRules, [RULES]);
    this.showRent();
    scope.everySecond(this.showTime);
  }

  private showRent(): void {
    const { view } = this;
    const rent = readObject(app.player.GetStarRentInfo()) as Rent | undefined;
    // Missing data and an id of 0 both mean that nobody is lent.
    const isOut = !!rent?.id;
    this.rent = isOut ? rent : undefined;
    view.box_star.visible = view.box_info.visible = view.btn_end.visible = isOut;
    view.box_empty.visible = view.btn_add.visible = !isOut;
    // Must come before the return below, or the figure of an artist who was called back would
    // stay.
    this.artist.clear();
    if (!isOut) return;
    this.showArtist(rent.id);
    this.showTime();
  }

  /** He may have left the company since. */
  private showArtist(id: number): void {
    const { view } = this;
    const row = TemplateStore.getArtistTempById(id);
    // If he is gone, force, level and attributes show 0, and the name comes from the template.
    const star = app.starMgr.getStarById(id);
    const { x, y } = figurePlace;
    if (row) this.artist.loadSkeleton(id, x, y);
    view.label_force.text = TextHelper.sampleNum(star?.starForce ?? 0);
    view.label_name.text = row ? `lv${star?.starLv ?? 0} ${star?.starName || row.name}` : '';
    view.image_star.skin = row ? `${AssetPath.icon}${row.icon}.png` : '';
    view.image_quality.skin = row ? getArtistRateImg(row.quality) : '';
    for (const i of PLACES) {
      const type = row?.attr_type[i];
      const [image, label, plate] = [view[`image_attr${i}`], view[`label_attr${i}`], view[`box_attr${i}`]];
      // An artist with fewer than four attributes leaves the remaining plates hidden.
      plate.visible = type !== undefined;
      if (type === undefined) continue;
      image.skin = getSkinByAttrType(type);
      label.text = TextHelper.sampleNum(star?.getAttrByType(type) ?? 0);
    }
  }

  private showTime(): void {
    const { rent, view } = this;
    if (!rent) return;
    const now = app.now;
    const row = TemplateStore.getArtistTempById(rent.id);
    // The guild's bonus is a percentage: a profit of 40 with 10 more gives 44 an hour. An unknown
    // artist earns 0.
    const perHour = row ? hourlyIncome(row, app.groupMgr.GetLevel()) : 0;
    const limit = isAtLimit(rent, now) ? HtmlUtil.addHtmlColor('(已达时间上限)', UIColor.COLOR_RED) : '';
    // The time stops growing at the limit, and the red note is added from then on.
    view.label_time.innerHTML = `${Sync.getTimeShortStr5(timeOut(rent, now))}${limit}`;
    // Only full hours count, together with those in count: 2.5 hours out, a count of 2 and 50 an
    // hour give (2 + 2) * 50 = 200. The time above moves each second, this number by the hour.
    view.label_income.text = TextHelper.sampleNum(earned(rent, perHour, now));
  }

  private callBack(): void {
    if (this.rent) app.network.call_over_star_rent(this.rent.id);
  }
}
