/*
 * Reads the current mix from the player and fills the page with its cover, stars, old sales and
 * labels, all in onOpen. The fireworks start before the data is checked, so they play even when
 * there is no mix to show. What is created here is handed to the scope, which clears it in the
 * end.
 */
import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { showRecordStars } from '../../../ui/display/stars';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { recordTitle } from '../../publishing/recordTitle';
import { readCompose } from './synthesis';

const NAME_WIDTH = 24;
/** By the grades that the new record gains. */
const qualities = [
  ['良好', UIColor.COLOR_GREEN],
  ['优秀', UIColor.COLOR_ORANGE],
  ['完美', UIColor.COLOR_RED],
] as const;

/** Presents the record that has just been made of two. */
export class ComposeCreatePage extends PageBase {
  override readonly viewName = 'HeChengQi_CGUI';
  protected override _asset = [`${AssetPath.atlas_ui}hechengqi.atlas`];

  protected override onOpen(): void {
    const { view, scope } = this;
    const fireworks = view.addChild(new FireworksEffect());
    scope.add(() => fireworks.clear());
    fireworks.Play();
    const info = readCompose(app.player.GetCphcInfo());
    const song = info && TemplateStore.getChangpianTempById(info.id);
    // Without a readable mix or its song, the fields keep what the view was built with.
    if (!info || !song) return;
    const cover = new RecordIcon(view.view_cp);
    scope.add(() => cover.clear());
    cover.setData(info.id, 0, info.gold_state === 1, false, info.compound_info);
    showRecordStars(view.view_cp.view_star, info.music_star);
    view.txt_name.innerHTML = recordTitle(info.name, NAME_WIDTH);
    view.txt_sale.text = `原作销量：${TextHelper.sampleNum(info.max_sale)}`;
    view.txt_effect.text = song.song_heat;
    // The gain is held between 0 and 2 to fit the table: grades 3 and 4 give 1 and the orange
    // word, while a gain of 4 still takes the last row.
    const [name, color] = qualities[Math.min(Math.max(info.max_state - info.min_state, 0), 2)];
    view.txt_quality.innerHTML = `新唱片质量：${HtmlUtil.addHtmlColor(name, color)}`;
    for (const [i, tag] of [view.image_type_0, view.image_type_1].entries()) {
      // A song with one label shows the first tag and hides the second.
      tag.visible = i < song.label.length;
      tag.skin = getMusicLabelSkin(song.label[i]);
    }
  }
}
