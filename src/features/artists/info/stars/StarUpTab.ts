/*
 * Shows what an artist's next star gives and costs, and asks the server for it. updataInfo
 * repaints the whole tab and ends in updateItem, which also runs alone when items change or
 * universal parts are chosen. A tap on the button goes to clickUp, which leads to missing
 * material, has offerParts fill the gap, or sends the request; the answer arrives in onRaised. The
 * chosen amount in `universal` belongs to one artist and one star, so it is cleared when he is
 * left and when a request goes out.
 */
import { app } from '../../../../core/app';
import { EffectTable } from '../../../../core/assets/EffectTable';
import { ClientData } from '../../../../core/platform/ClientData';
import { TextHelper } from '../../../../core/text/TextHelper';
import { EngineEvent, type PointerInput, timer } from '../../../../engine';
import type { OperationResult } from '../../../../net/protocol/OperationResult';
import { Sync } from '../../../../net/Sync';
import { ArtistQuality } from '../../../../objects/qualities';
import type { Row } from '../../../../templates/rows';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getSkinByAttrType } from '../../../../ui/display/pictures';
import { showArtistStars } from '../../../../ui/display/stars';
import { getJiequName } from '../../../../ui/display/texts';
import { EffectSprite } from '../../../../ui/effects/EffectSprite';
import { CostItemGrid } from '../../../../ui/page/cells/CostItemGrid';
import { openItemPage } from '../../../../ui/page/cells/openItemPage';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import type { StarData } from '../../StarData';
import { StarMgr } from '../../StarMgr';
import { Award, fill, ladderOf, raisedSkill, shortfall, starCost, stepOf } from '../../starUp';
import { StarPanel } from '../StarPanel';
import { StarSkillItem } from '../StarSkillItem';
import { showSkillIcon } from '../showSkillIcon';
import { showSingleSkill } from './showSingleSkill';

const SLOTS = [0, 1, 2, 3];
const chests = { full: 'ui/yiren/tu_jdbx1.png', empty: 'ui/yiren/tu_jdbx2.png' };
/** Where the universal parts stand: beside the material, or in its place when there is none. */
const PARTS = { beside: 150, instead: 40 };
/**
 * The frame around the chosen skill moves by one step a slot: slot 2 puts it at 89 + 144 * 2 =
 * 377.
 */
const SELECTED = { x: 89, step: 144 };

/** Takes an artist to his next star. */
export class StarUpTab extends StarPanel {
  protected readonly box = this.view.box_upgrade;
  protected readonly frame = this.view.box_upgrade_kuang;
  protected override readonly frameY = 468;
  /**
   * Made in onOpen and destroyed in onClose, as are the effect and the cost, so these three are
   * usable only between the two.
   */
  private skill!: StarSkillItem;
  private effect!: EffectSprite;
  private cost!: CostItemGrid;
  /** Universal parts that the player wants to use. */
  private universal = 0;
  /** The stars that had been rewarded when the artist was shown. */
  private rewarded = 0;
  /**
   * clickUp keys each request by artist id and present star, such as "15 4". The key changes once
   * the star has risen or another artist is shown.
   */
  private readonly raising = this.scope.asking<string>();
  /** Whom the last request was for, and what had been rewarded of him. */
  private asked: { star: StarData; rewarded: number } | undefined;

  protected override onOpen(): void {
    const { scope, view } = this;
    this.skill = view.box_upgrade.addChild(new StarSkillItem());
    this.skill.position.set(50, 500);
    this.effect = view.box_upgrade_kuang.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH));
    this.effect.blendMode = 'add';
    this.effect.scaleBoth(1.7);
    this.effect.position.set(-30, 180);
    this.cost = new CostItemGrid(view.view_upgrade_item);
    this.universal = 0;
    // The children have to exist before this call, since the overridden hooks use them: onChange
    // plays the effect and updateItem fills the cost. The star is read only afterwards.
    super.onOpen();
    this.rewarded = this.star.maxStarsXing;
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateItem);
    scope.listen(app.starMgr, StarMgr.EVENT_STAR_WNSP, this.setWnspNum);
    scope.result('OPRATE_STAR_STARS_SUCCESS', this.onRaised);
    scope.result('OPRATE_STAR_STARS_FAIL', ({ sentence }) => app.showTip(sentence));
    // A click that bubbles up to the box closes the skill detail, which is why the handlers for
    // skills and buttons stop theirs.
    scope.listen(view.box_upgrade, EngineEvent.CLICK, this.hideSkill);
    scope.tap(view.btn_upgrade, this.clickUp);
    scope.tap(view.box_zl_wn, this.clickWnsp);
    for (const slot of SLOTS) scope.tap(view[`view_upgrade_skill_${slot}`], this.showSkill, [slot]);
  }

  protected override onClose(): void {
    const { view } = this;
    this.skill.destroy();
    this.effect.destroy();
    this.cost.destroy();
    // showReward may have turned these two on, so they are turned off by hand when the tab closes.
    view.box_upgrade_info.visible = false;
    view.box_xingUp_tip.visible = false;
    super.onClose();
  }

  /**
   * Parts chosen for one artist must not count towards the cost of the next.
   */
  protected override leaveStar(): void {
    this.hideSkill();
    this.universal = 0;
  }

  /**
   * Lets the three rows enter 150 apart. The rewarded star is noted anew here, because celebrate
   * compares a result with the state at the time this artist came into view.
   */
  protected override enterRows(delay: number): void {
    const { box_upgrade_act_0, box_upgrade_act_1, box_upgrade_act_2 } = this.view;
    this.rewarded = this.star.maxStarsXing;
    this.enter(box_upgrade_act_0, -720, 1, delay);
    this.enter(box_upgrade_act_1, -720, 10, delay + 150);
    this.enter(box_upgrade_act_2, -720, -1, delay + 300);
  }

  protected override onChange(): void {
    super.onChange();
    this.effect.play();
  }

  protected updataInfo(): void {
    const { star, view } = this;
    // Without a row for the present star nothing below can be filled, so the player gets a tip and
    // the view stays as it was.
    const step = stepOf(star);
    if (!step) {
      app.showTip('没有当前星级配置...');
      return;
    }
    // Null at the top of the ladder; the second stars, the arrow and the gains to come are then
    // hidden.
    const next = stepOf(star, 1);
    this.figures.show(star.starId);
    showArtistStars(view.view_base_stars, star.starXing);
    showArtistStars(view.view_upgrade_star_0, star.starXing);
    view.view_upgrade_star_1.visible = !!next;
    view.image_upgrade_next.visible = !!next;
    if (next) showArtistStars(view.view_upgrade_star_1, next.star);
    this.showReward(star);
    this.showAttributes(star, step, next);
    this.showSkills(star, next);
    this.updateItem();
  }

  /** The next thing that a star brings. */
  private showReward(star: StarData): void {
    const { view } = this;
    const isRare = star.starTemp!.quality >= ArtistQuality.SSR;
    // Takes the first match, so the ladder has to be in ascending order: at star 3 with awards at
    // 5 and 8 it finds 5.
    const ahead = ladderOf(star.starId).find(
      (step) => step.star > star.starXing && step.award_type !== Award.NONE,
    );
    // A rare artist keeps the chest even when nothing lies ahead, but then it is the empty one and
    // the text beside it is hidden.
    view.box_xingUp_tip.visible = isRare;
    view.box_upgrade_info.visible = isRare && !!ahead;
    view.image_xingUp_tip.visible = !!ahead;
    view.image_xingUp_box.skin = ahead ? chests.full : chests.empty;
    if (!ahead) return;
    showArtistStars(view.view_xingUp_star, ahead.star);
    view.label_pro.text = rewardText(ahead);
  }

  private showAttributes(star: StarData, step: Row<'tb_star'>, next: Row<'tb_star'> | null): void {
    const { view } = this;
    const { attr_type } = star.starTemp!;
    for (const i of SLOTS) {
      const box = view[`box_upgrade_attr_${i}`];
      box.visible = i < attr_type.length;
      if (!box.visible) continue;
      // Even slots form the left column and odd ones the right. With no next value to show, both
      // columns move right by 94: 16 becomes 110 and 344 becomes 438.
      const right = i % 2;
      if (next) box.x = right ? 344 : 16;
      else box.x = right ? 438 : 110;
      view[`image_upgrade_attr_${i}`].skin = getSkinByAttrType(attr_type[i]);
      view[`txt_upgrade_attr_${i}`].text = gainAt(step, i);
      view[`box_upgrade_up_${i}`].visible = !!next;
      if (next) view[`txt_upgrade_next_${i}`].text = gainAt(next, i);
    }
  }

  private showSkills(star: StarData, next: Row<'tb_star'> | null): void {
    const { view } = this;
    const { skill: skills } = star.starTemp!;
    const isSingle = skills.length === 1;
    view.box_upgrade_single.visible = isSingle;
    view.box_upgrade_more.visible = !isSingle;
    // showSingleSkill runs only for an artist with one skill, and its false hides the whole row.
    view.box_upgrade_act_1.visible = !isSingle || showSingleSkill(view, star);
    if (isSingle) return;
    // Skills count from 1 here and slots from 0, so a raised skill 2 marks slot 1.
    const [raised] = raisedSkill(next);
    for (const slot of SLOTS) {
      const icon = view[`view_upgrade_skill_${slot}`];
      const isThere = slot < skills.length;
      icon.visible = isThere;
      view[`view_upgrade_skill_up_${slot}`].visible = isThere && raised === slot + 1;
      if (isThere)
        showSkillIcon(icon, TemplateStore.getArtist_skillTempById(skills[slot]), star.starSpellLv[slot]);
    }
    // Each skill short of four moves the row by 72, half the step between icons, which keeps it
    // centred: four skills give -8, three give 64.
    view.box_upgrade_more.x = 72 * (SLOTS.length - skills.length) - 8;
  }

  private showSkill(slot: number, event: PointerInput): void {
    const { star, view } = this;
    const [raised] = raisedSkill(stepOf(star, 1));
    // Otherwise the click would go on to the box, whose listener would hide the detail again at
    // once.
    event.stopPropagation();
    this.skill.visible = true;
    this.skill.setData(star.starTemp!.skill[slot], star.starSpellLv[slot], star.starId, raised === slot + 1);
    view.image_upgrade_sel.visible = true;
    view.image_upgrade_sel.x = SELECTED.x + SELECTED.step * slot;
  }

  private hideSkill(): void {
    this.skill.visible = false;
    this.view.image_upgrade_sel.visible = false;
  }

  // The cost.

  setWnspNum([count]: readonly number[]): void {
    // The count is taken as it comes; updateItem cuts it to what can really be filled.
    this.universal = count;
    this.updateItem();
  }

  /**
   * Shows the cost of the next star, or the notice that there is none. With 15 of 20 materials and
   * 8 universal parts, the grid first asks for 20 beside a dark slot. Once 5 parts are chosen, the
   * grid asks for 15 and the slot reads 8/5.
   */
  private updateItem(): void {
    const { star, view } = this;
    const isOut = !stepOf(star, 1);
    // celebrate hides this row after a success, and this brings it back.
    view.box_upgrade_act_2.visible = true;
    view.box_upgrade_max.visible = isOut;
    view.box_upgrade_item.visible = !isOut;
    if (isOut) return;
    const cost = starCost(star);
    const { material, need, own, spare } = cost;
    const canFill = shortfall(cost) > 0 && spare > 0;
    // Recomputed at each call, so the choice shrinks with the stock and falls to 0 when the
    // material suffices or no parts are left.
    this.universal = canFill ? Math.min(this.universal, fill(cost)) : 0;
    const isFilled = this.universal > 0;
    view.box_zl_wn.visible = canFill;
    view.label_zl_wn.visible = canFill && !isFilled;
    // With none of the material owned the grid is hidden, and the parts move from 150 to 40 to
    // take its place.
    view.box_zl_wn.x = isFilled && own === 0 ? PARTS.instead : PARTS.beside;
    this.cost.visible = !isFilled || own > 0;
    // Once parts cover the gap, only the owned amount is asked of the material, so the two cells
    // together make up the cost.
    this.cost.setData(material, isFilled ? own : need);
    if (canFill) this.showParts(cost.universal, spare, shortfall(cost), isFilled);
  }

  /**
   * Until parts are chosen only the dark slot shows. Afterwards the label sets the stock against
   * the gap: 8/5 is green, 3/5 is red.
   */
  private showParts(item: number, spare: number, lack: number, isFilled: boolean): void {
    const { image_zl_icon, image_zl_quality, image_zl_black, label_zl_count } = this.view;
    const row = TemplateStore.getItemTempById(item);
    for (const part of [image_zl_icon, image_zl_quality, label_zl_count]) part.visible = isFilled;
    image_zl_black.visible = !isFilled;
    if (!isFilled || !row) return;
    image_zl_icon.skin = `${AssetPath.icon}${row.icon}.png`;
    image_zl_quality.skin = `${AssetPath.ui}tongyong/pzk_${row.quality}.png`;
    label_zl_count.text = `${TextHelper.sampleNum(spare)}/${TextHelper.sampleNum(lack)}`;
    label_zl_count.color = spare >= lack ? '#00FF00' : '#FF0000';
  }

  // Requests.

  private clickUp(event: PointerInput): void {
    event.stopPropagation();
    if (!this.accepts()) return;
    this.hideSkill();
    const { star } = this;
    const next = stepOf(star, 1);
    if (!next) return;
    // The limit belongs to the next star, not the present one, and is tested before any material
    // is looked at.
    if (app.player.GetJieQu() < next.limit) {
      app.showTip(`达到${getJiequName(next.limit)}可继续升星~`);
      return;
    }
    const cost = starCost(star);
    const lack = shortfall(cost);
    // The order matters. Owning 15 of 20, a stock of 3 cannot close the gap of 5 and leads to the
    // missing material; a stock of 8 can, but has to be chosen first. Only with no gap, or with
    // parts chosen, does the request go out.
    if (cost.spare < lack) app.itemMgr.checkItemCount([cost.material, cost.need]);
    else if (lack > 0 && this.universal === 0) this.offerParts(true);
    else if (
      this.raising.askNext(`${star.starId} ${star.starXing}`, () =>
        app.network.call_star_stars(star.starId, ''),
      )
    ) {
      // Noted only when the request was accepted. The result may come after the player has moved
      // on, so the artist and his rewarded star are kept from now.
      this.asked = { star, rewarded: this.rewarded };
      this.universal = 0;
      this.updateItem();
    }
  }

  private clickWnsp(event: PointerInput): void {
    event.stopPropagation();
    if (!this.accepts()) return;
    this.hideSkill();
    const { star } = this;
    if (!stepOf(star, 1)) return;
    const cost = starCost(star);
    const row = TemplateStore.getItemTempById(cost.universal);
    // The first tap chooses parts, even if they close only some of the gap; once they are chosen,
    // a tap opens the page of the item.
    if (shortfall(cost) > 0 && this.universal === 0) this.offerParts(false);
    else if (row) openItemPage(row, shortfall(cost));
  }

  /** Takes universal parts. The player is asked, unless he wants that no more today. */
  private offerParts(tells: boolean): void {
    const { star } = this;
    const { sync, clientDataRemoteMgr } = app;
    const asked = clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_STAR_SUIPIAN_TIME);
    // The mark holds the time of the last consent, so one from before the start of the server's
    // day means that the player is asked again. The popup then returns the amount through
    // EVENT_STAR_WNSP.
    if (asked < Sync.getDayZeroTime(sync.serverTimeBys)) {
      app.open(PageId.TUTOR_BCQR_PAGE, false, star.starId);
      return;
    }
    const cost = starCost(star);
    const name = TemplateStore.getItemTempById(cost.universal)?.name ?? '';
    if (tells) app.showTip(`艺人资料不足，将自动使用${name}作为升星材料`);
    this.setWnspNum([fill(cost)]);
  }

  /**
   * The result names the star reached but is matched to the artist through `asked`; with no
   * request noted it is ignored.
   */
  private onRaised({ object: { lv: stars } }: OperationResult): void {
    if (typeof stars === 'number' && this.asked) this.celebrate(this.asked, stars);
  }

  /** The player may look at another artist by now. */
  private celebrate({ star, rewarded }: { star: StarData; rewarded: number }, stars: number): void {
    const step = TemplateStore.getStarUpgradeTemp(star.starId, stars);
    // Opens the popup only for a star above the rewarded one: from 4 to 5 it opens, but reaching 5
    // again after a reward at 5 does not.
    if (step?.award_type && stars > rewarded) {
      const [id, num] = step.award;
      const unlocked = { name: star.starAllName, id, num, type: step.award_type, star: stars };
      app.open(PageId.STAR_XING_UP_UNLOCK_PAGE, unlocked);
      timer.once(1000, this, this.takeRewarded);
    }
    // The cost belongs to the artist on screen, so a result for another one leaves it alone.
    if (star === this.star) {
      this.view.box_upgrade_act_2.visible = false;
      // The star has come before its result: nothing else would bring the cost back.
      if (star.starXing >= stars) timer.frameOnce(1, this, this.updateItem);
    }
  }

  private takeRewarded(): void {
    this.rewarded = this.star.maxStarsXing;
  }
}

/**
 * A step without attributes, or without one for this slot, reads as +0.
 */
const gainAt = (step: Row<'tb_star'>, slot: number): string =>
  `+${TextHelper.sampleNum(step.add_attr?.[slot] ?? 0)}`;

/**
 * Types other than outfit and record are read as a pair of item id and count, giving the name
 * followed by "*5" for five.
 */
function rewardText({ award_type, award }: Row<'tb_star'>): string {
  if (award_type === Award.OUTFIT) return '解锁限定皮肤购买资格';
  if (award_type === Award.RECORD) return '解锁艺人专属唱片';
  return `${TemplateStore.getItemTempById(award[0])?.name ?? ''}*${award[1]}`;
}
