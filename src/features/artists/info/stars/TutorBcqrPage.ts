/*
 * Works out how many universal parts would fill the gap for a tutor or an artist, asks the player,
 * and hands the amount to whoever opened the question. setData must run first, since onOpen
 * computes the amount from it and confirm sends that same number.
 */
import { app } from '../../../../core/app';
import { ClientData } from '../../../../core/platform/ClientData';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { PageBase } from '../../../../ui/page/PageBase';
import { PageId } from '../../../../ui/registry/PageId';
import { StarMgr } from '../../StarMgr';
import { fill, starCost, stepOf } from '../../starUp';

const { CLIENTDATA_STAR_SUIPIAN_TIME, CLIENTDATA_TUTOR_SUIPIAN_TIME } = ClientData;

/** Asks whether universal parts shall make up for what is missing for a star. A tick ends that for the day. */
export class TutorBcqrPage extends PageBase {
  override readonly viewName = 'Tips_1UI';
  private isTutor = false;
  private who = 0;
  private amount = 0;

  setData(isTutor: boolean, id: number): void {
    this.isTutor = isTutor;
    this.who = id;
  }

  protected override onOpen(): void {
    const { lb_content, label_limit, checkBox, btn_sure, btn_next, btn_receive } = this.view;
    btn_next.visible = false;
    btn_receive.visible = false;
    checkBox.visible = true;
    // The view may still carry an earlier tick, which onClose would store as consent.
    checkBox.selected = false;
    label_limit.visible = true;
    label_limit.text = '勾选后今日将不再弹出该提示';
    // Puts the box 50 left of where the centred text begins: at x 100, width 300 and text width
    // 200 that is 100 + 50 - 50 = 100.
    checkBox.x = label_limit.x + (label_limit.width - label_limit.textWidth) / 2 - 50;
    this.scope.tap(btn_sure, this.confirm);
    const [item, amount] = this.isTutor ? tutorParts(this.who) : artistParts(this.who);
    this.amount = amount;
    const name = TemplateStore.getItemTempById(item)?.name;
    const whom = this.isTutor ? '导师' : '艺人';
    lb_content.innerHTML = name ? `确定要使用${amount}个【${name}】补齐${whom}升星材料吗？` : '';
  }

  protected override onClose(): void {
    // The tick counts however the page is closed, even without pressing the confirm button.
    if (!this.view.checkBox.selected) return;
    const slot = this.isTutor ? CLIENTDATA_TUTOR_SUIPIAN_TIME : CLIENTDATA_STAR_SUIPIAN_TIME;
    app.clientDataRemoteMgr.setIntFieldData(slot, app.now);
  }

  private confirm(): void {
    const { starMgr, uiRoot } = app;
    // A tutor's page is called directly if it exists. For an artist the outer array is the
    // argument list and the inner one the value that StarUpTab unpacks.
    if (this.isTutor) uiRoot.general.getPage(PageId.TUTOR_STARUP_PAGE)?.setWnspNum(this.amount);
    else starMgr.event(StarMgr.EVENT_STAR_WNSP, [[this.amount]]);
    this.close();
  }
}

type Parts = readonly [item: number, amount: number];

function artistParts(id: number): Parts {
  const star = app.starMgr.getStarById(id);
  // Item 0 is meant to find no name, which leaves the question empty.
  if (!star || !stepOf(star, 1)) return [0, 0];
  const cost = starCost(star);
  return [cost.universal, fill(cost)];
}

function tutorParts(id: number): Parts {
  const tutor = app.tutorMgr.getTutorById(id);
  const row = tutor && TemplateStore.getDaoshi_starSort(tutor.stars, tutor.quality);
  if (!tutor?.temp || !row) return [0, 0];
  const { itemMgr } = app;
  const { fragment_id, compose_item } = tutor.temp;
  // Never below 0 when there is more than enough. A cost of 20 with 15 owned lacks 5, so a stock
  // of 8 gives 5 and a stock of 3 gives 3.
  const lack = Math.max(row.cost - itemMgr.getMaterialCount(fragment_id), 0);
  return [compose_item, Math.min(itemMgr.getMaterialCount(compose_item), lack)];
}
