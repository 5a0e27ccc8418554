/*
 * Lists the artists who won fans by a sale, in up to five rows, and fits the frame to their
 * number. setData only stores its input, so it has to run before onOpen, which does all the
 * drawing. The venue is shown for a recording alone. Who gets a row is decided by winners, and a
 * FansGainCounter animates each row.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { MusicFansData } from '../../recording/data/choices';
import { FansGainCounter } from './FansGainCounter';

const RECORDING = 0;
const rows = [1, 2, 3, 4, 5] as const;
const ROW_HEIGHT = 104;
const FRAME_HEIGHT = 300;

/** How many fans everybody has won by a sale. */
export class MusicFansPage extends PageBase {
  override readonly viewName = 'LuZhi2_FSZJUI';
  protected override _asset = ['luzhi_xs', 'luzhi_tongyong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private type = RECORDING;
  private fans: MusicFansData = { add_fans: [], fans_id: 1, posInfo: [] };

  /** 0 after a recording, 1 after a release abroad. */
  setData(type: number, fans: MusicFansData): void {
    this.type = type;
    this.fans = fans;
  }

  protected override onOpen(): void {
    const { view, fans, scope } = this;
    const isRecording = this.type === RECORDING;
    view.box_info.visible = isRecording;
    if (isRecording) this.showVenue();
    view.label_eff.text = TextHelper.sampleNum(fans.build_sale ?? 0);
    // The getter builds its list anew on each read, so it is read once here.
    const { winners } = this;
    rows.forEach((i, k) => {
      const counter = new FansGainCounter(view[`view_${i}`]);
      scope.add(() => counter.clear());
      // Rows without a winner stay hidden, as the counter hides its view when it is made.
      if (winners[k]) counter.setData(...winners[k]);
    });
    // Winners beyond the fifth have no row and add no height. Two winners give 2 * 104 = 208 for
    // the rows and 508 for the frame.
    const count = Math.min(winners.length, rows.length);
    view.box_head.height = count * ROW_HEIGHT;
    view.image_bg.height = FRAME_HEIGHT + view.box_head.height;
    view.box_1.height = view.image_bg.height;
    if (!isRecording) view.box_1.centerY = 0;
  }

  private showVenue(): void {
    const { view } = this;
    const { fans_id, fans_lv = 1 } = this.fans;
    view.image_build.skin = `${AssetPath.ui}luzhi_tongyong/tu_jz${fans_id}.png`;
    view.image_title.skin = `${AssetPath.ui}luzhi_xs/tu_wt${fans_id}.png`;
    view.image_Title.skin = `${AssetPath.ui}luzhi_xs/tu_fsrq${fans_lv}.png`;
  }

  /** The company's own artists, without the one that the guide has lent: [artist, fans before, added]. */
  private get winners(): [number, number, number][] {
    const { add_fans, posInfo } = this.fans;
    const guide = readObject(app.player.GetRecordInfo())?.guide_id ?? 0;
    const lent = TemplateStore.getLuzhi_openTempById(guide)?.npc;
    // add_fans holds two numbers for each place in posInfo. With posInfo [15, 20] and add_fans
    // [900, 50, 700, 80] the result is [15, 900, 50] and [20, 700, 80].
    const all = posInfo.map((artist, i): [number, number, number] => [
      artist,
      add_fans[2 * i] ?? 0,
      add_fans[2 * i + 1] ?? 0,
    ]);
    return all
      .slice(0, Math.floor(add_fans.length / 2))
      .filter(([artist]) => artist !== lent && app.starMgr.isHaveStarById(artist));
  }
}
