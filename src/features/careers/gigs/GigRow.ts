/*
 * Shows an offered gig and takes it for the chosen place. Setting `dataSource` redraws the cell
 * and asks `tonggaoMgr` whether the gig fits the slot: if so there is a button, if not a text with
 * the reason. A tap sends the request and closes the list without waiting for the answer.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { GigCell } from './GigCell';
import { GigRequest, groupOf, type Offer, taskOf } from './gigs';
import { askGigs } from './requests';

/** A gig that is offered for a place of the day. */
export interface OfferedGig extends Offer {
  /** Where it stands among all that are offered. */
  readonly position: number;
  readonly slot: number;
}

export class GigRow extends GigCell {
  private offer: OfferedGig | undefined;

  protected override onCreate(): void {
    super.onCreate();
    // No place stands before the name.
    const { label_type0, label_type1 } = this.view;
    label_type1.x = label_type0.x;
  }

  override set dataSource(offer: OfferedGig | null) {
    this.offer = offer ?? undefined;
    this.clear();
    const task = offer && taskOf(offer.id);
    // An empty row, or an id without a template, leaves the cell cleared.
    if (!task) return;
    const { view, isAccepted } = this;
    const { id, slot, score } = offer;
    this.showTask(task, score, task.award);
    view.label_time.text = `${task.time}小时`;
    view.label_time.color = isAccepted ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    view.box_limit.visible = !isAccepted;
    if (isAccepted) {
      this.showButton('安排通告');
      return;
    }
    // A barred type is named as the reason; whatever else keeps the gig out gets the general text.
    const reason = app.tonggaoMgr.isTypeLimit(slot, id) ? '该通告类型无法安排为{0}' : '该通告无法安排为{0}';
    view.label_limit.text = StringUtil.substitute(reason, groupOf(slot)?.name ?? '');
  }

  private get isAccepted(): boolean {
    const { offer } = this;
    return !!offer && app.tonggaoMgr.isAcceptByIndex(offer.slot, offer.id);
  }

  protected override act(): void {
    if (!this.offer) return;
    if (!this.isAccepted) {
      app.showTip('通告所需时间大于行程时间限制无法安排');
      return;
    }
    // `position` counts from 0, the request from 1: the first offer goes out as 1.
    askGigs(GigRequest.PLACE, this.offer.position + 1);
    app.uiRoot.general.close(PageId.TONGGAO_JQTG_PAGE);
  }
}
