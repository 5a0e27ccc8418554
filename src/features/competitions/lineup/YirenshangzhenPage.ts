/*
 * Edits a lineup for whichever contest `setData` has selected. The entry in `contests` supplies
 * the title, the stored lineup, the best artists and the way to save, while this page decides how
 * strength is counted and which picker call is used. `begin`, `fill` and `put` of the base class
 * hold and draw the lineup, calling back into `abilityText` and `totalText`. Nothing leaves the
 * page until `save`.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { getAttrLabel } from '../../../ui/display/texts';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../../artists/StarData';
import { pickArtist } from '../selector/pickArtist';
import { type Contest, contests } from './contests';
import { LineupPageBase } from './LineupPageBase';

/**
 * Stands in for an attribute number and makes `ability` use the artist's overall force.
 */
const BY_FORCE = -1;
/** The picker hides those who stand in the lineup already. */
const ANYBODY = 11;
const STORE_POLICY = 11;

/** The lineup of any contest, with one to eight places. */
export class YirenshangzhenPage extends LineupPageBase {
  static readonly TYPE_DL = 1;
  static readonly TYPE_XG101 = 2;
  static readonly TYPE_CWTZ = 3;
  static readonly TYPE_DRAFT = 4;

  private contest: Contest = contests[YirenshangzhenPage.TYPE_DRAFT];
  private attribute = BY_FORCE;

  /**
   * Call it before the page opens: `onOpen` reads these values once for the title, the buttons and
   * the number of places. An unknown type keeps the contest already set.
   */
  setData(type: number, count: number, attribute = BY_FORCE): void {
    this.contest = contests[type] ?? this.contest;
    this.count = count;
    this.attribute = attribute;
  }

  protected override onOpen(): void {
    const { view, scope, contest, attribute } = this;
    const { stored, title, button = '确 定', isOfStores } = contest;
    view.image_title.skin = `${AssetPath.ui}${title}.png`;
    view.btn_challenge.label = button;
    view.btn_sure.visible = false;
    view.image_attr.visible = !!isOfStores;
    if (isOfStores) view.image_attr.skin = getSkinByAttrType(attribute);
    scope.tap(view.btn_onekey, this.fillBest);
    scope.tap(view.btn_challenge, this.save);
    // A policy of 0 makes `begin` leave the badge without `init`.
    this.begin(stored?.(app.player) ?? '', isOfStores ? STORE_POLICY : 0);
  }

  private fillBest(): void {
    this.fill(this.contest.best(this.attribute));
  }

  /** With what helps the artist himself, and what all add to each other. */
  private ability(star: StarData, together = 0): number {
    // Both bonuses are per cent and are added before multiplying: 200 with 10 of his own and 5
    // together gives 200 * 115 / 100 = 230. The text under a single artist leaves out `together`,
    // so those texts need not sum to the total.
    const { pveMgr, pvpMgr } = app;
    const add = this.contest.isOfStores ? pveMgr.getPveAdd(star.starId) : pvpMgr.getPvpAdd(star.starId);
    const own = this.attribute === BY_FORCE ? star.starForce : (star.getAttrByType(this.attribute) ?? 0);
    return (own * (100 + add + together)) / 100;
  }

  protected override abilityText(star: StarData): string {
    const value = TextHelper.sampleNum(this.ability(star));
    return this.attribute === BY_FORCE ? `能力：${value}` : `${getAttrLabel(this.attribute)}：${value}`;
  }

  protected override totalText(): string {
    // Where an attribute counts, each fights for himself.
    const together = this.contest.isOfStores ? 0 : app.pvpMgr.stuntAdd(this.lineup);
    // Places that yield no artist drop out here, so an empty lineup totals 0.
    const stars = this.lineup.map((id) => app.starMgr.getStarById(id)).filter((star) => star !== null);
    const total = TextHelper.sampleNum(stars.reduce((sum, star) => sum + this.ability(star, together), 0));
    return this.contest.isOfStores ? `${getAttrLabel(this.attribute)}:${total}` : `能力：${total}`;
  }

  protected override pick(place: number): void {
    const { lineup, attribute, contest } = this;
    pickArtist(
      (picker) => {
        // Only one of the two calls gets `place`; either way `put` receives it and clears the
        // artist's former place if he is chosen again.
        if (contest.hidesPlaced) picker.setData(ANYBODY, 1, lineup, place);
        else picker.setDataAttr(attribute, lineup);
      },
      (artist) => this.put(place, artist),
    );
  }

  private save(): void {
    const { lineup, count, contest } = this;
    // With three places, [15,0,7] counts 2, so the tip appears and the page stays open with
    // nothing sent. Contests without `incomplete` accept gaps.
    if (contest.incomplete && lineup.filter((id) => id > 0).length < count) {
      app.showTip(StringUtil.substitute(contest.incomplete, count));
      return;
    }
    contest.save(JSON.stringify(lineup));
    if (!contest.staysOpen) this.close();
  }
}
