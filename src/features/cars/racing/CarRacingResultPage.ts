/*
 * Shows the place, the points and their change, the car and its driver after a race. The server's
 * answer has to come through `setData` before the page opens; without it the page closes at once.
 * On closing, it may lead on to the tip that the team can rise.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { Sync } from '../../../net/Sync';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { PageBase } from '../../../ui/page/PageBase';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { openPage } from '../../../ui/root/openPage';
import { hasPoints, ownGrade } from './grades';
import { showDriver, showProgress } from './league';

/** How a race has ended, as the server tells it. */
export interface RaceResult {
  /** The place, from 1. */
  readonly rank: number;
  /** The points after it. */
  readonly jifen: number;
  readonly mount: { readonly id: number; readonly user_id: number };
}

const USUAL = 100;

/** The place in a race, and what it has brought. */
export class CarRacingResultPage extends PageBase {
  override readonly viewName = 'QiangCheWei_SCJSUI';
  private result: RaceResult | undefined;

  setData(result: RaceResult): void {
    this.result = result;
  }

  protected override onOpen(): void {
    const { view, scope, result } = this;
    if (!result) {
      this.close();
      return;
    }
    const { rank, jifen, mount } = result;
    const grade = ownGrade();
    // The place picks the column, so place 3 reads `add_integral3`; the cast only satisfies the
    // types. A missing value counts as 0, and without a grade the change is 100.
    const change = grade ? Number(grade[`add_integral${rank}` as 'add_integral1'] ?? 0) : USUAL;
    // Zero is not a gain: it gets no plus sign, no arrow and the red colour.
    const isMore = change > 0;
    view.label_place.text = `第${rank}名`;
    view.label_add.innerHTML = StringUtil.substitute(
      '{0}({1})',
      jifen,
      HtmlUtil.addHtmlColor(
        `${isMore ? '+' : ''}${change}`,
        isMore ? UIColor.COLOR_DARK_GREEN : UIColor.COLOR_COST_RED,
      ),
    );
    view.image_up.visible = isMore;
    // Takes the points from the answer, so that progress and label show the same figure.
    showProgress(view, jifen);
    view.image_car.skin = app.carMgr.getCarSkin(mount.id);
    const figure = new ArtistFigure();
    showDriver(view.image_ava, figure, mount.user_id);
    scope.add(() => figure.destroy());
  }

  protected override onClose(): void {
    const { clientDataRemoteMgr, sync } = app;
    // The tip stays away if the stored time lies within today: 09:00 today hides it, 23:00
    // yesterday is before today's zero hour and does not. A page closed for want of a result shows
    // no tip either.
    const hidden = clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_RACING_TIPS_TIME);
    if (this.result && hasPoints() && hidden < Sync.getDayZeroTime(sync.serverTimeBys))
      openPage(PageId.CAR_RACING_UPGRADE_TIP);
  }
}
