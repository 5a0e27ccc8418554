/*
 * Shows what the next star of a tutor brings and costs, and asks the server for it. The price is
 * worked out anew from the tutor and the bag for every drawing and every tap, and the one choice
 * the page remembers is how many universal parts the player has agreed to use. A change of items
 * redraws the cost, while a change of tutors redraws the stars, attributes and skills as well.
 * Agreeing to universal parts and raising are separate steps: the first tap may just fill the
 * slot, and the next one sends.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showArtistStars } from '../../../ui/display/stars';
import { CostItemGrid } from '../../../ui/page/cells/CostItemGrid';
import { openItemPage } from '../../../ui/page/cells/openItemPage';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SkillListView } from '../../publishing/catalogue/people/SkillListView';
import { AttributePanel } from '../AttributePanel';
import { showPortrait } from '../display';
import { mostStars } from '../growth';
import { missingParts, type StarPrice, starPrice } from '../starPrice';
import type { Tutor } from '../Tutor';

const FLASH = 695;
/** The server may offer a gift to whoever lacks parts. */
const STAR_GIFT = 15;
/** Where the materials stand: one alone, or both beside each other. */
const places = { alone: 284, left: 214, right: 354 };
/** Where the stars stand before the arrow, and without one. */
const stars = { before: 114, alone: 259 };

/** Takes a tutor to his next star. Parts that fit all tutors can make up for those of his own that are missing. */
export class TutorStarupPage extends PageBase {
  override readonly viewName = 'DaoShi_DSSXUI';
  protected override _asset = ['daoshi', 'xiangqing'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  private tutor: Tutor | null = null;
  private skills!: SkillListView;
  private attributes!: AttributePanel;
  private own!: CostItemGrid;
  private spare!: CostItemGrid;
  /** Universal parts that the player wants to use. */
  private universal = 0;
  /**
   * The key is the number of stars he has when the player asks, so a further request for the same
   * star is held back for a while, and one for the next star is not.
   */
  private readonly raising = this.scope.asking<number>();

  setData(id: number): void {
    this.tutor = app.tutorMgr.getTutorById(id);
  }

  protected override onOpen(): void {
    const { scope, tutor, view } = this;
    if (!tutor) {
      this.close();
      return;
    }
    this.skills = new SkillListView(view.view_skill, view.view_skill_info);
    this.attributes = new AttributePanel(view, FLASH);
    this.own = new CostItemGrid(view.view_cost);
    this.spare = new CostItemGrid(view.view_wn);
    // The click of the cell itself is removed, because a tap on box_wn is handled by tapUniversal,
    // which may offer parts first.
    this.spare.clearClick();
    this.universal = 0;
    scope.add(() => {
      for (const part of [this.attributes, this.own, this.spare]) part.destroy();
      this.skills.clear();
    });
    // Parts can arrive while the page is open, for instance from a gift, and then the cost alone
    // has to be drawn again.
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showCost);
    scope.listen(app.tutorMgr, EngineEvent.CHANGE, this.refresh);
    scope.tap(view.btn_up, this.raise);
    scope.tap(view.box_wn, this.tapUniversal);
    showPortrait(view, tutor);
    view.txt_max.text = `(最高星级：${mostStars(tutor.quality)})`;
    view.txt_desc.text = tutor.temp?.tips ?? '';
    this.refresh();
  }

  /** The player agrees to use so many universal parts. */
  setWnspNum(count: number): void {
    this.universal = count;
    this.showCost();
  }

  private refresh(): void {
    const { view } = this;
    const tutor = this.tutor!;
    const hasNext = !!starPrice(tutor);
    view.txt_name.text = TextHelper.getPlayerName(tutor.name);
    view.txt_ability.text = TextHelper.sampleNum(tutor.force);
    this.attributes.show(tutor);
    this.skills.setData(tutor.skills, tutor.skills_lv);
    showArtistStars(view.view_stars, tutor.stars, false, true);
    view.view_stars.x = hasNext ? stars.before : stars.alone;
    for (const part of [view.image_arrow, view.view_next, view.box_cost, view.btn_up]) part.visible = hasNext;
    view.image_max.visible = !hasNext;
    // Level and study stay as they are and the stars go up by one, so the gains are those of the
    // star alone. At the last star an empty list hides them.
    this.attributes.showGains(
      hasNext ? tutor.getAddAttr(tutor.lv, tutor.szLv, tutor.stars + 1) : [],
      hasNext,
    );
    if (!hasNext) return;
    showArtistStars(view.view_next, tutor.stars + 1, false, true);
    this.showCost();
  }

  // The cost.

  private showCost(): void {
    const price = starPrice(this.tutor!);
    if (!price) return;
    const { view } = this;
    // With 20 needed, 5 owned and 25 universal parts, 15 are missing and can be filled.
    const missing = missingParts(price);
    const canFill = missing > 0 && price.spare > 0;
    // An earlier choice is cut down to what is missing and to what the player has. It falls back
    // to 0 once his own parts suffice or no universal ones are left.
    this.universal = canFill ? Math.min(this.universal, missing, price.spare) : 0;
    const isFilled = this.universal > 0;
    // Once universal parts fill the gap, a tutor with no parts of his own needs no cell for them,
    // and the universal cell moves to the middle.
    const hasOwn = !isFilled || price.own > 0;
    this.own.visible = hasOwn;
    // Beside universal parts the cell asks for just as many as the player owns. With 5 of 20 it
    // reads as a need of 5, and the other slot shows the remaining 15.
    this.own.setData(price.item, isFilled ? price.own : price.need);
    view.box_wn.visible = canFill;
    view.txt_wn.visible = canFill && !isFilled;
    view.view_cost.x = canFill ? places.left : places.alone;
    view.box_wn.x = hasOwn ? places.right : places.alone;
    if (isFilled) this.spare.setData(price.universal, missing);
    else this.showEmptySlot();
    view.view_wn.img_add.visible = !isFilled;
  }

  private showEmptySlot(): void {
    this.spare.clear();
    this.spare.itemID = 0;
    this.view.view_wn.image_item.visible = false;
  }

  /**
   * There are three outcomes: too few parts of both kinds lead to a tip and a gift call, a gap
   * without an agreed filling leads to the offer, and anything else to the request. If nothing is
   * missing, the first two conditions fail and the request goes out directly.
   */
  private raise(): void {
    const tutor = this.tutor!;
    const price = starPrice(tutor);
    if (!price) return;
    const missing = missingParts(price);
    if (price.spare < missing) {
      app.showTip('材料不足！');
      // A need of 20 with 5 of his own and 5 universal parts leaves 15 missing against 5 and ends
      // here.
      app.network.call_cost_push_gift(STAR_GIFT, tutor.id, 0, '');
    } else if (missing > 0 && this.universal === 0) this.offerParts(price, true);
    else if (this.raising.askNext(tutor.stars, () => app.network.call_tutor_star_level(tutor.id)))
      this.setWnspNum(0);
  }

  private tapUniversal(): void {
    const price = starPrice(this.tutor!);
    const row = price && TemplateStore.getItemTempById(price.universal);
    if (!price || !row) return;
    // A tap on the empty slot offers the parts, while a tap on the filled one opens the page of
    // the item with the missing count.
    if (missingParts(price) > 0 && this.universal === 0) this.offerParts(price, false);
    else openItemPage(row, missingParts(price));
  }

  /** Takes universal parts. The player is asked, unless he wants that no more today. */
  private offerParts(price: StarPrice, tells: boolean): void {
    const { sync, clientDataRemoteMgr, uiRoot } = app;
    const asked = clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_TUTOR_SUIPIAN_TIME);
    // The stored time counts for the day on which it was set. If it lies before the start of the
    // server's present day, the player is asked again.
    if (asked < Sync.getDayZeroTime(sync.serverTimeBys)) {
      const { id } = this.tutor!;
      // The tap ends here without filling anything. Parts are taken once the player agrees on the
      // page that opens.
      uiRoot.general.open(PageId.TUTOR_BCQR_PAGE, (page) => page.setData(true, id), null, this.view);
      return;
    }
    const name = TemplateStore.getItemTempById(price.universal)?.name ?? '';
    if (tells) app.showTip(`导师合同不足，将自动使用${name}作为升级材料`);
    this.setWnspNum(missingParts(price));
  }
}
