import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const SHOWN = 3;
/** How far each missing record moves the others to the middle. */
const ASIDE = 88;
/** Where the only item stands. */
const MIDDLE = 143;

/** Shows records that the player had already, and what they have become. */
export class GetRepeatRecordPage extends PageBase {
  override readonly viewName = 'T_HDCP2UI';
  protected override _isTweenOpen = false;
  private songs: readonly number[] = [];

  setData(songs: readonly number[]): void {
    this.songs = songs.slice(0, SHOWN);
  }

  protected override onOpen(): void {
    const { view, songs } = this;
    view.ani1.play(0, false);
    view.box_records.x = ASIDE * (SHOWN - songs.length);
    for (const i of [0, 1, 2] as const) {
      const song = songs[i];
      view[`view_record${i}`].visible = song !== undefined;
      view[`label_name${i}`].text = TemplateStore.getChangpianTempById(song)?.name ?? '';
      if (song !== undefined) new RecordIcon(view[`view_record${i}`]).setData(song);
    }
    const items = becomes(songs);
    view.box_item_0.x = items.length > 1 ? 0 : MIDDLE;
    for (const i of [0, 1] as const) {
      const [item, count] = items[i] ?? [];
      view[`box_item_${i}`].visible = item !== undefined;
      if (item === undefined) continue;
      view[`image_icon_${i}`].skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png`;
      view[`txt_count_${i}`].text = `X${TextHelper.sampleNum(count)}`;
    }
  }
}

/** The items that come for songs, by their qualities, in the order of their ids. */
function becomes(songs: readonly number[]): [item: number, count: number][] {
  const { transform } = TemplateStore.getChangpian_configTempById(1)!;
  const counts = new Map<number, number>();
  for (const song of songs) {
    const place = 2 * ((TemplateStore.getChangpianTempById(song)?.quality ?? 0) - 1);
    if (place < 0) continue;
    counts.set(transform[place], (counts.get(transform[place]) ?? 0) + transform[place + 1]);
  }
  return [...counts].sort(([a], [b]) => a - b);
}
