/*
 * Lists the rewards of the player's district place by place and keeps the time label current with
 * untilAward. The rewards are read once on opening; only the label is refreshed later.
 */
import { app } from '../../../../core/app';
import { timer } from '../../../../engine';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { SingerAwardRow } from './SingerAwardRow';
import { untilAward } from './untilAward';

/** What each place of the show is worth in the player's district. */
export class SingerAwardPage extends PageBase {
  override readonly viewName = 'PingJiang_JLYLUI';
  protected override _asset = ['pingjiang2', 'pingjiang_tongyong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );

  protected override onOpen(): void {
    const { list_reward, image_star1, image_star2 } = this.view;
    const lists = app.singerMgr.getPjAwardArr(app.player.GetJieQu()) ?? [];
    image_star1.visible = image_star2.visible = false;
    list_reward.itemRender = SingerAwardRow;
    // The index becomes the place, counted from 0 as SingerAwardRow expects; without rewards the
    // list is empty.
    list_reward.array = lists.map((reward, place) => ({ place, reward }));
    this.openEffList(list_reward);
    timer.loop(500, this, this.tick);
    // Fills the label at once, ahead of the loop's first run half a second later.
    this.tick();
  }

  private tick(): void {
    this.view.lab_time.text = untilAward();
  }
}
