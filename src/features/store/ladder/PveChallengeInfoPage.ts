/*
 * Shows a celebrity with his rewards and lets the player fill the places against him, one by one
 * through a selector or all at once with the strongest. Both ways change `lineup` and end in
 * showLineup(), which redraws the places and has updateAbility() work out `hp` anew. challenge()
 * then passes lineup and hp to the battle page, so the two must stay in step, place by place.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { readList } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg, getSkinByAttrType } from '../../../ui/display/pictures';
import { getAttrTetByType } from '../../../ui/display/texts';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { ArtistHeadSlot } from '../../../ui/page/cells/ArtistHeadSlot';
import { PageBase } from '../../../ui/page/PageBase';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { StarMgr } from '../../artists/StarMgr';
import { lineupAdd } from '../../competitions/abilities';
import type { Celebrity } from './celebrities';
import { CELEBRITY } from './PveBossChallenge';

const PLACES = [0, 1, 2, 3, 4] as const;
const POLICY = 11;
const FIGURE = 0.55;
const ATTRIBUTE_BADGE = 3;
const SKILLS = 9;
const POP = { ms: 300, step: 80 };
/**
 * Lies outside the places, which start at 0, so that place 0 still counts as a choice.
 */
const NOWHERE = -1;

/** A celebrity and what he brings. The player chooses who steps up to him, by the attribute that counts. */
export class PveChallengeInfoPage extends PageBase {
  override readonly viewName = 'MingRenTiaoZhan_TZXXUI';
  protected override _asset = [`${AssetPath.atlas_ui}mingrentiaozhan.atlas`];

  private celebrity = 0;
  private row: Celebrity | undefined;
  /** An artist for each place, 0 for none, and what he can do here. */
  private lineup: number[] = [];
  /**
   * Has the same order as `lineup`; an empty place counts 0.
   */
  private hp: number[] = [];
  private slots: readonly ArtistHeadSlot[] = [];
  /** The place that the selector has been opened for. */
  private place = NOWHERE;

  setData(celebrity: number): void {
    this.celebrity = celebrity;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const row = TemplateStore.getMrtzTempById(this.celebrity);
    const boss = row && TemplateStore.getArtistTempById(row.boss);
    if (!row || !boss) {
      this.close();
      return;
    }
    this.row = row;
    // The length decides how many places there are, at most five. A row with lineup 3 gives [0, 0,
    // 0], and places 3 and 4 are hidden below.
    this.lineup = Array(Math.min(row.lineup, PLACES.length)).fill(0);
    const badge = new PolicyBadge(view.view_zc);
    badge.init(POLICY, false);
    scope.add(() => badge.clear());
    view.txt_name.text = boss.name;
    view.txt_introduce.text = boss.introduce;
    view.txt_power.text = TextHelper.sampleNum(row.power);
    view.image_type.skin = getArtistIdentifyImg(boss.identity);
    view.image_attr.skin = getSkinByAttrType(row.attribute);
    view.txt_attr.text = getAttrTetByType(row.attribute);
    const figure = view.image_ava.addChild(new ArtistFigure());
    figure.loadSkeleton(boss.id, 0, 0, false, ArtistFigure.STAND, false, '', FIGURE);
    scope.add(() => figure.clear());
    this.initGridView('view_item{0}', 0, PLACES.length);
    this.updateGridView(row.award);
    // A slot is made for all five views, used or not, so the index of a slot is that of its place.
    this.slots = PLACES.map((i) => new ArtistHeadSlot(view[`view_star${i}`]));
    for (const i of PLACES) {
      view[`view_star${i}`].visible = i < this.lineup.length;
      scope.tap(view[`view_star${i}`], this.chooseFor, [i]);
    }
    scope.tap(view.btn_onekey, this.lineUpBest);
    scope.tap(view.btn_challenge, this.challenge);
    // The selector answers through this event and not through a return value, which is why
    // chooseFor() has to remember the place.
    scope.listen(app.starMgr, StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, this.lineUp);
    this.showLineup();
  }

  private chooseFor(place: number): void {
    this.place = place;
    app.uiRoot.general.open(
      PageId.PVE_EDIT_SEL_STAR_PAGE,
      (page) => page.setDataAttr(this.row!.attribute, this.lineup),
      () => {
        // Once the place is forgotten, a confirmation that was not meant for this page changes
        // nothing in lineUp().
        this.place = NOWHERE;
      },
    );
  }

  /** Nobody stands in two places. */
  private lineUp(chosen: string): void {
    const [id] = readList<number>(chosen);
    if (!id || this.place === NOWHERE) return;
    // Somebody who already has a place moves: with [7, 0, 9], choosing 9 for place 0 gives [9, 0,
    // 0]. The old place is emptied before the new one is filled, so choosing him again for the
    // same place keeps him there.
    const before = this.lineup.indexOf(id);
    if (before >= 0) this.lineup[before] = 0;
    this.lineup[this.place] = id;
    this.showLineup();
    this.showHelp([id]);
  }

  private lineUpBest(): void {
    const { lineup } = this;
    // Ranks by own force plus the attribute that counts here. The bonus of a lineup is left out,
    // since it depends on who is chosen; updateAbility() adds it afterwards.
    const worth = new Map(
      app.starMgr.starList.map((star) => [
        star.starId,
        star.starForce + (star.getAttrByType(this.row!.attribute) ?? 0),
      ]),
    );
    const best = app.starMgr.starList.sort(highestFirst(({ starId }) => worth.get(starId) ?? 0));
    if (best.length === 0) {
      app.showTip('暂无可上阵艺人~');
      return;
    }
    // Replaces the whole lineup at its old length. With two artists for three places the last one
    // stays 0, and challenge() will refuse it.
    this.lineup = lineup.map((_, i) => best[i]?.starId ?? 0);
    this.showLineup();
    this.showHelp(this.lineup);
  }

  private showLineup(): void {
    for (const [i, id] of this.lineup.entries()) {
      const view = this.view[`view_star${i}`];
      this.slots[i].setData(id || null, id ? ATTRIBUTE_BADGE : 0);
      view.image_add.visible = !id;
      // A pop from the last drawing may still run, and it would disturb the new one. Filled places
      // then grow from 0, place 2 starting after 160 ms.
      tween.clearAll(view.box_view);
      if (!id) continue;
      view.box_view.scaleBoth(0);
      tween.to(view.box_view, { scaleX: 1, scaleY: 1 }, POP.ms, 'sineOut', undefined, POP.step * i);
    }
    this.updateAbility();
  }

  private updateAbility(): void {
    const { pveMgr, starMgr } = app;
    // One change can alter the bonus for everybody, so all places are worked out again and not
    // just the new one.
    const together = lineupAdd(this.lineup);
    this.hp = this.lineup.map((id) => {
      const star = id > 0 && starMgr.getStarById(id);
      return star ? pveMgr.getPveStarForce(id, together) + (star.getAttrByType(this.row!.attribute) ?? 0) : 0;
    });
    const ability = TextHelper.sampleNum(this.hp.reduce((sum, hp) => sum + hp, 0));
    this.view.txt_ability.text = `能力：${ability}`;
  }

  /** Tells of the skills that help in this fight. */
  private showHelp(artists: readonly number[]): void {
    // lineUpBest() can hand over empty places as 0, which are dropped before their skills are
    // asked for.
    const helpers = artists.filter((id) => id > 0 && app.pveMgr.getStarPveSkillAdd(id) > 0);
    if (helpers.length > 0) app.open(PageId.SKILL_ADD_EFF, helpers, SKILLS);
  }

  private challenge(): void {
    const { row, lineup, hp } = this;
    // A place left empty holds 0, so the fight starts with a full lineup or not at all.
    if (lineup.includes(0)) {
      app.showTip('上阵人员不足~');
      return;
    }
    // The fight uses power_boss, while the page shows `power`. level_id is what the battle page
    // reports the result under.
    const boss = {
      boss_artist: [row!.boss, row!.power_boss] as const,
      boss_sex: 0,
      boss_name: TemplateStore.getArtistTempById(row!.boss)?.name ?? '',
      ds_list: '[]',
      ds_score: 0,
      level_id: row!.id,
    };
    app.open(PageId.PVE_BOSS_BATTLE_PAGE, lineup, boss, hp, CELEBRITY);
    this.close();
  }
}
