/*
 * Fills its view once, on opening, with the progress towards the next turn of the wheel, the turns
 * that are left and two ways to earn more. Each way carries a closure that leads there; FansWayRow
 * runs it on a tap. Later changes of the player's data do not reach an open page.
 */
import { app } from '../../../../core/app';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { GuidePlace } from '../../../../ui/registry/GuidePlace';
import { FansWayRow } from './FansWayRow';
import { percent, progress } from './points';

/** What brings the next turn of the wheel nearer. */
export class FansWayPage extends PageBase {
  override readonly viewName = 'activity.HuoDongDaTing_FSKHUI';
  protected override _asset = ['meiriqiandao', 'huoqulujing'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );

  protected override onOpen(): void {
    const { progress_exp, label_exp, txt_lv0, list_way } = this.view;
    progress_exp.value = progress();
    label_exp.text = percent(progress());
    txt_lv0.text = `剩余次数：${app.player.GetTaskFskhCount()}`;
    list_way.itemRender = FansWayRow;
    list_way.array = [
      { title: '录制', content: '录制唱片并进行销售', go: () => app.guideMgr.gotoPage(GuidePlace.STUDIO) },
      { title: '门店经营', content: '门店经营玩法达成销量目标', go: () => app.pveMgr.openPve() },
    ];
  }
}
