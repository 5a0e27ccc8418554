/*
 * Presents the songs just written, best quality first, beside the ablest worker of the studio and
 * a remark on the highest score. Everything is laid out once in `onOpen`; a timer then closes the
 * page without any action by the player.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { BuildingId } from '../../../ui/registry/BuildingId';
import { OfferedRecordCell } from './OfferedRecordCell';

const SHOWN_FOR = 2000;
const REMARKS = 97;
const NOBODY = 'yg_ba';
const WIDTH = 720;
/** So many songs stand beside each other, with this room between them. */
const rows = { few: { beside: 3, space: 60 }, many: { beside: 4, space: 20 } };

/** Shows for two seconds which songs the studio has written. */
export class MusicRecordResultPage extends PageBase {
  override readonly viewName = 'LuZhi2_CPCZZSUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi1.atlas`];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    const { box_result, list_show, image_ava, image_desc, txt_desc } = this.view;
    const songs = app.musicMgr.getAllMusicRecordInfo().sort(highestFirst(({ quality }) => quality));
    const { beside, space } = songs.length < 4 ? rows.few : rows.many;
    box_result.alpha = 0;
    tween.to(box_result, { alpha: 1 }, 200);
    list_show.itemRender = OfferedRecordCell;
    list_show.repeatX = beside;
    list_show.spaceX = space;
    list_show.array = songs;
    const inRow = Math.min(songs.length, beside);
    // Can be read only after `array` is set, as the cells come from it. Without songs there is no
    // cell and the width counts as 0.
    const cell = list_show.cells[0]?.width ?? 0;
    // The last song needs no room after it: 2 songs of 200 with 60 between them take 2 * 260 - 60
    // = 460, and so start at (720 - 460) / 2 = 130.
    list_show.width = inRow * (cell + space) - space;
    list_show.x = (WIDTH - list_show.width) / 2;
    image_ava.skin = `${AssetPath.icon}${bestWriter() ?? NOBODY}.png`;
    // The 0 keeps an empty list from giving -Infinity.
    txt_desc.text = remarkOn(Math.max(0, ...songs.map(({ baseScore }) => baseScore)));
    image_desc.scaleBoth(0);
    tween.to(image_desc, { scaleX: 1, scaleY: 1 }, 250, 'backOut', undefined, 300);
    timer.once(SHOWN_FOR, this, this.close);
  }

  protected override onClose(): void {
    // Closing may come while a tween still runs, which would go on changing a node of the closed
    // page.
    for (const node of [this.view.box_result, this.view.image_desc]) tween.clearAll(node);
  }
}

function remarkOn(score: number): string {
  const words = (TemplateStore.getPhb_goodTempById(REMARKS)?.word ?? '').split('|');
  const marks = TemplateStore.getLz_configTempById(1)?.cp_mark ?? [];
  // The number of marks reached picks the word: with marks 60 and 80, a score of 70 reaches one
  // and takes the second word. So there has to be one word more than marks.
  return words[marks.filter((mark) => score >= mark).length] ?? '';
}

/** The picture of the ablest of those who work in the studio. */
function bestWriter(): string | undefined {
  const { staffMgr } = app;
  const jobs = staffMgr.getBuMenJobList(BuildingId.BUILD_LUYIN).map(({ id }) => id);
  const [best] = staffMgr
    .getStaffList()
    .filter(({ job }) => jobs.includes(job))
    .sort(highestFirst(({ temp }) => temp?.ability ?? 0));
  // Undefined when nobody holds a job in the studio; the page then shows `NOBODY`.
  return best?.temp?.icon;
}
