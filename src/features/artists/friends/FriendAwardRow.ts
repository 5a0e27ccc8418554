/*
 * Draws one friendship step for one artist as a list row and asks the server for its gift. The
 * setter works out which of three states holds: taken, ready to take or still out of reach. The
 * tap only sends the request.
 */
import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

interface Gift {
  artist: number;
  step: Row<'tb_opinion'>;
}

/** What a step of a friendship brings. */
export class FriendAwardRow extends ItemViewBase {
  override readonly viewName = 'component.HaoYouT_YQLWUI';
  private gift!: Gift;

  protected override onCreate(): void {
    this.initGridView('grid_{0}', 0, 2);
    this.scope.tap(this.view.btn_get, this.take);
  }

  override set dataSource(gift: Gift) {
    const { label_tips, img_got, btn_get } = this.view;
    const { artist, step } = gift;
    const row = TemplateStore.getArtistTempById(artist);
    const value = app.starMgr.getStarById(artist)?.friendValue ?? 0;
    // Must be stored before isTaken is read below, because that getter works from this field.
    this.gift = gift;
    if (row)
      this.updateGridView([row.contract, step.reward_hetong, ...(step[`reward_${row.quality}`] ?? [])]);
    img_got.visible = this.isTaken;
    btn_get.visible = !this.isTaken && value >= step.opinion;
    label_tips.visible = !this.isTaken && value < step.opinion;
    label_tips.text = `好感度达到${step.opinion}后可领取`;
  }

  private get isTaken(): boolean {
    const { artist, step } = this.gift;
    // Step ids count from 1 and the flags from 0, so step 2 reads flag 1; an artist the player
    // lacks counts as not taken.
    return app.starMgr.getStarById(artist)?.friendAwardFlags[step.id - 1] ?? false;
  }

  private take(): void {
    const { artist, step } = this.gift;
    if (this.isTaken) app.showTip('已领取过奖励~！');
    else app.network.call_star_friend(artist, step.id);
  }
}
