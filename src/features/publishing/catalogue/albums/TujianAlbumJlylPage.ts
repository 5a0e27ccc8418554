/*
 * Lists the reward for a complete album, an optional extra chance for songs of one quality, and
 * whether the reward has been taken. The album id from `setData` is read on opening.
 */
import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getStrQualityByType } from '../../../../ui/display/texts';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';

const marked = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);

/** What all songs of an album bring together. */
export class TujianAlbumJlylPage extends PageBase {
  override readonly viewName = 'TuJian_QMSJUI';
  protected override _asset = [`${AssetPath.atlas_ui}tujian.atlas`];
  private album = 0;

  setData(album: number): void {
    this.album = album;
  }

  protected override onOpen(): void {
    const { view, album } = this;
    const { collect_reward1: reward = [], collect_reward2: chance = [] } =
      TemplateStore.getAlbumTempById(album) ?? {};
    // An unknown album and one without a reward end the same way. The return is needed because
    // closing does not stop this method, and the grid would still be filled.
    if (!reward.length) {
      app.showTip('没有奖励数据');
      this.close();
      return;
    }
    this.initGridView('view_{0}', 0, 2);
    this.updateGridView(reward);
    view.box_ewjl.visible = chance.length > 0;
    // The second reward is a pair of quality and added percent. When it is empty the box is hidden
    // and its text is left alone.
    const [quality, add] = chance;
    if (chance.length)
      view.label_desc.innerHTML = `额外奖励：${marked(`${getStrQualityByType(quality)}曲目`)}刷新概率${marked(`+${add}%`)}`;
    view.image_ylq.visible = app.player.GetAlbumRewadFlag(album);
  }
}
