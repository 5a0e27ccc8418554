/*
 * Lists the company's fan clubs and offers to found another. fill rebuilds everything from
 * app.starMgr, once on opening and again at each change event. A tap on a club swaps this page for
 * the club's own page; the create button opens the artist picker, whose choice comes back as an
 * event to onChosen and leads on to the founding page.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import type { StarData } from '../../artists/StarData';
import { StarMgr } from '../../artists/StarMgr';
import { showRules } from './clubLook';
import { FanClubRow } from './FanClubRow';

const FOUNDERS = 14;
const heads = [0, 1, 2, 3];

/** The fan clubs of the company. Another artist can get one from here. */
export class PubHyhMainPage extends PageBase {
  override readonly viewName = 'HouYuanHui_HYHUI';
  protected override _asset = [`${AssetPath.atlas_ui}houyuanhui.atlas`];
  protected override _isTweenOpen = false;
  private clubs: readonly StarData[] = [];
  /** Other pages let the player choose artists too, and everybody hears of it. */
  private isChoosing = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    // Without the template row the hint names level 0.
    const level = TemplateStore.getDevelop_configTempById(1)?.hyh_open ?? 0;
    this.initMoneyView();
    view.txt_limit_lv.text = `艺人等级高于${level}级后可创建后援会`;
    view.view_empty.label_tips2.text = '去创建一个后援会吧~';
    view.list.itemRender = FanClubRow;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onClub);
    scope.tap(view.btn_create, this.choose);
    scope.tap(view.btn_tips, showRules);
    scope.listen(app.starMgr, EngineEvent.CHANGE, this.fill);
    scope.listen(app.starMgr, StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, this.onChosen);
    this.fill();
    this.addWeakGuide(QuestType.FAN_CLUBS, false, 'btn_create');
    this.updateTask();
  }

  /**
   * List and empty notice exclude each other, and so do the founders' box and its substitute
   * picture. The dot shows while somebody could found a club and the player has not yet looked.
   */
  private fill(): void {
    const { view } = this;
    const { starListSortByHyh, starListCanCreateHyh: founders, hyhCreateCheckState } = app.starMgr;
    this.clubs = starListSortByHyh;
    view.list.array = this.clubs;
    view.list.visible = this.clubs.length > 0;
    view.view_empty.visible = this.clubs.length === 0;
    view.box_can.visible = founders.length > 0;
    view.image_non.visible = founders.length === 0;
    view.img_red0.visible = founders.length > 0 && !hyhCreateCheckState;
    for (const i of heads) {
      const head = view[`view_head_${i}`];
      // Up to four founders are pictured: with two of them, heads 0 and 1 are shown and 2 and 3
      // hidden.
      head.visible = i < founders.length;
      if (founders[i]) head.img_head.skin = app.starMgr.getStarIcon_1(founders[i].starId);
    }
  }

  private onClub({ type }: PointerInput, position: number): void {
    // The mouse handler hears of other pointer events too, so anything but a click on a filled row
    // is dropped.
    if (type !== EngineEvent.CLICK || !this.clubs[position]) return;
    // The position counts in starListSortByHyh, the list that the club page reads when it opens.
    app.open(PageId.PUB_HYH_PUB_PAGE, position);
    this.close();
  }

  /**
   * Opening the picker counts as having looked, so the dot goes out at once. isChoosing is set
   * before the picker opens and reset by done, which bounds the time in which onChosen listens.
   */
  private choose(): void {
    const done = () => {
      this.isChoosing = false;
    };
    this.view.img_red0.visible = false;
    app.starMgr.HyhCreateCheckState = true;
    this.isChoosing = true;
    app.uiRoot.general.open(PageId.PVE_EDIT_SEL_STAR_PAGE, (page) => page.setData(FOUNDERS, 1), done);
  }

  private onChosen(chosen: string): void {
    // When the choice was made for another page, the list is empty, id stays undefined and nothing
    // opens. Otherwise the first id counts.
    const [id] = this.isChoosing ? readList<number>(chosen) : [];
    const star = id ? app.starMgr.getStarById(id) : null;
    if (star) app.open(PageId.PUB_HYH_CREATE_PAGE, star);
  }
}
