/*
 * Lets the player put together a mix: a stored record, then a song for each place that the
 * record's row asks for. The other pages report their choices through selectCpCb and
 * selectMatriCp, and each choice redraws what depends on it, the record resetting the songs.
 * compose checks for a running mix, the daily count, the record's time and the first song before
 * it hands over to the music manager. Once the player's data holds a mix, goOn leads to it and
 * closes this page, so both main actions try it first.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { LocalStorageMgr } from '../../../core/platform/LocalStorageMgr';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { EngineEvent, type Node, tween } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import {
  getArtistRateImg,
  getMusicLabelSkin,
  getRecordQualitySkinByType,
} from '../../../ui/display/pictures';
import { coverOf } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { showRules } from '../../../ui/root/showRules';
import {
  neededGrade,
  readStored,
  STORED,
  type StoredComposeRecord,
} from '../../recording/rules/storedRecords';
import { pushLesson } from '../../recording/tips/pushLesson';
import { MaterialView } from './MaterialView';
import { goOnWith } from './steps';
import { bonusOf, composeRow, placeMaterial, readCompose } from './synthesis';

const RULES = 158;
const LAST_VIP = 16;
const MATERIALS_HINT = 12;
/** Some records take three materials, others four. */
const blocks = [3, 4] as const;

const marked = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);
/**
 * Undefined for a level without a row, which the callers treat as unknown and not as zero.
 */
const mixesADay = (vip: number) => TemplateStore.getVipTempById(vip)?.hcq_time;

/** The synthesizer: the player chooses a stored record and the songs that go into its mix. */
export class ComposeMainPage extends PageBase {
  override readonly viewName = 'HeChengQiUI';
  protected override _asset = [`${AssetPath.atlas_ui}hechengqi.atlas`];
  protected override _isTweenOpen = false;

  private record: StoredComposeRecord | undefined;
  /** Where it is stored, -1 without one, and what the server wrote there. */
  private place = -1;
  /**
   * Kept to tell a change in the chosen place from changes elsewhere in the list.
   */
  private text = '';
  private needs: Row<'tb_changpian_compound'> | undefined;
  /** A song for each place, 0 where there is none yet. */
  private materials: number[] = [];
  /**
   * The place whose song is being chosen, -1 when none is. Set by chooseMaterial, read by
   * selectMatriCp.
   */
  private filling = -1;
  private slots: MaterialView[][] = [];

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initMoneyView();
    // Slots for both sizes are made at once, view_type_3_0 to view_type_3_2 and view_type_4_0 to
    // view_type_4_3. showMaterials later picks the row that fits.
    this.slots = blocks.map((count) =>
      Array.from({ length: count }, (_, i) => {
        const slot = view[`view_type_${count}_${i}`];
        const material = new MaterialView(slot);
        // Both rows pass the index within their own row, which is also the index into materials.
        scope.tap(slot, this.chooseMaterial, [i]);
        scope.add(() => material.clear());
        return material;
      }),
    );
    for (const control of [view.image_add, view.box_cp_info, view.btn_delect])
      scope.tap(control, this.changeRecord);
    // The two buttons can share one action, because compose opens the record list while no record
    // is chosen.
    for (const button of [view.btn_add, view.btn_compose]) scope.tap(button, this.compose);
    scope.tap(view.btn_tips, showRules, [RULES]);
    scope.watch(app.player, ['FHeChengCpCount', 'Vip'], this.showTimes);
    scope.watch(app.player, 'Disk', this.showCost);
    // As soon as the server's data holds a mix, this leaves the page.
    scope.watch(app.player, 'CphcInfo', this.goOn);
    scope.watch(app.player, 'CphcRecordList', this.updateRecord);
    this.showTimes();
    this.showCost();
    this.preselect();
    this.slideIn();
    if (this.isBusy) this.remind();
    else this.introduce();
  }

  // What the other pages choose.

  /** A stored record and its place. */
  selectCpCb(record: StoredComposeRecord | undefined, place: number): void {
    this.record = record;
    this.place = record ? place : -1;
    this.text = record ? app.player.GetCphcRecordList(place) : '';
    this.showRecord();
  }

  /** A song for the place that is being filled. It leaves the one that it had. */
  selectMatriCp(song: number): void {
    // A song is dropped when no place waits for one, for instance after a new record has reset the
    // places.
    if (this.filling < 0 || this.materials[this.filling] === song) return;
    this.materials = placeMaterial(this.materials, this.filling, song);
    this.showMaterials();
  }

  // The record.

  private get isBusy(): boolean {
    return !!readCompose(app.player.GetCphcInfo());
  }

  /** The record that is lost first, if there is one that sells well enough. */
  private preselect(): void {
    const needed = neededGrade(app.player.GetCphcCount());
    // Nothing found leaves undefined and -1, and selecting that clears the page.
    let [best, place]: [StoredComposeRecord | undefined, number] = [undefined, -1];
    for (let i = 0; i < STORED; i++) {
      const record = readStored(app.player.GetCphcRecordList(i), app.now);
      // Skips what cannot be read, what is graded too low and what lasts longer than the best so
      // far. Times 500, 300, 300 choose the third, since an equal time replaces the earlier find.
      if (!record || record.state < needed || (best && record.time > best.time)) continue;
      [best, place] = [record, i];
    }
    this.selectCpCb(best, place);
  }

  /** Whatever happens to other records, the chosen songs stay. */
  private updateRecord(): void {
    // The list may change because a mix has begun, and then goOn takes the player away.
    if (this.isBusy) return;
    const text = this.place < 0 ? '' : app.player.GetCphcRecordList(this.place);
    // The same text means the same record, so redrawing would just throw away the songs.
    if (text && text === this.text) return;
    const record = readStored(text, app.now);
    // Another record in the same place is taken over with empty places for its songs. If none can
    // be read there, the search starts again.
    if (record) this.selectCpCb(record, this.place);
    else this.preselect();
  }

  private showRecord(): void {
    const { view, record } = this;
    const song = record && TemplateStore.getChangpianTempById(record.id);
    for (const part of [view.box_info_image, view.btn_delect, view.box_cp_info, view.box_eff])
      part.visible = !!record;
    // These parts invite a choice and stand exactly when the ones above are hidden.
    for (const part of [view.btn_add, view.txt_empty, view.box_require, view.image_add])
      part.visible = !record;
    view.image_require.skin = getRecordQualitySkinByType(neededGrade(app.player.GetCphcCount()));
    view.image_type_0.visible = !!song;
    if (record && song) {
      view.txt_desc.text = record.name;
      view.img_head.skin = coverOf(song);
      view.image_quality.skin = getArtistRateImg(song.quality + 1);
      view.image_style.skin = view.image_type_0.skin = getMusicLabelSkin(song.label[0]);
      view.image_grade.skin = getRecordQualitySkinByType(record.state);
    }
    this.needs = record && composeRow(record);
    // One zero for each demanded quality: three demands give [0, 0, 0]. Without a row the list is
    // empty and neither block of slots shows.
    this.materials = (this.needs?.limit_quality ?? []).map(() => 0);
    this.filling = -1;
    this.showMaterials();
  }

  private changeRecord(): void {
    // hasTimes tells the player the reason itself, so nothing more is said here.
    if (this.goOn() || !this.hasTimes()) return;
    app.uiRoot.general.open(PageId.COMPOSE_RECORD_LIST_PAGE);
  }

  // The materials.

  private showMaterials(): void {
    const { view, materials, needs } = this;
    view.box_type_3.visible = materials.length === 3;
    view.box_type_4.visible = materials.length === 4;
    // The length picks the block. An empty list matches none, so needs is surely there when a slot
    // asks for it below.
    const slots = this.slots.find(({ length }) => length === materials.length) ?? [];
    slots.forEach((slot, i) => {
      if (materials[i]) slot.showSong(materials[i]);
      else slot.showNeed(needs!.limit_quality[i], needs!.limit_stars[i]);
    });
    // The genre picture follows the first place alone; the others do not affect it.
    const [first] = materials;
    view.image_type_1.visible = !!first;
    if (first)
      view.image_type_1.skin = getMusicLabelSkin(TemplateStore.getChangpianTempById(first)?.label[0] ?? 0);
    // An empty place adds its 0 without asking for a bonus: bonuses of 5 and 3 beside an empty
    // place read +8%.
    view.txt_add.text = `+${materials.reduce((sum, song) => sum + (song && bonusOf(song)), 0)}%`;
  }

  private chooseMaterial(place: number): void {
    const { record, needs } = this;
    if (!record || !needs) {
      app.showTip('请先选择要合成的唱片');
      return;
    }
    // Has to be set before the page opens, as selectMatriCp puts the chosen song here.
    this.filling = place;
    const [genre] = TemplateStore.getChangpianTempById(record.id)?.label ?? [];
    const filter = { quality: needs.limit_quality[place], type: 2, val: needs.limit_stars[place] } as const;
    app.open(PageId.COMPOSE_SEL_RECORD_PAGE, filter, genre);
  }

  // The mix.

  private compose(): void {
    if (this.goOn() || !this.hasTimes()) return;
    // Its time may have run out while the player was choosing.
    if (this.record && this.record.time <= app.now) this.preselect();
    if (!this.record || !this.needs) app.uiRoot.general.open(PageId.COMPOSE_RECORD_LIST_PAGE);
    else if (!this.materials[0]) {
      // The first place is the one that is demanded here. Later empty ones go on to checkCompose
      // as zeros, as in [18, 0, 33].
      app.showTip('未设置曲风结果卡~');
      this.chooseMaterial(0);
    } else app.musicMgr.checkCompose(this.place, JSON.stringify(this.materials));
  }

  /** A mix that has begun goes on elsewhere. Tells whether there is one. */
  private goOn(): boolean {
    const info = readCompose(app.player.GetCphcInfo());
    if (!info) return false;
    goOnWith(info);
    this.close();
    // The callers stop on true, since the page is already closed.
    return true;
  }

  private remind(): void {
    const text = '当前还有未制作完成的作品，请先制作完当前作品再合成新的唱片~';
    app.uiRoot.alert(text, () => void this.goOn(), '确定', null, false);
  }

  // How often.

  /** Whether the player may mix another record today. If not, he reads what would help. */
  private hasTimes(): boolean {
    const vip = app.player.GetVip();
    const most = mixesADay(vip);
    // Without a row for the level the answer is no, and no tip is shown.
    if (most === undefined) return false;
    if (app.player.GetFHeChengCpCount() < most) return true;
    // Takes the first row in table order that is above the player's level, within LAST_VIP, and
    // grants more mixes.
    const better = TemplateStore.data.tb_vip?.find(
      ({ id, hcq_time }) => id > vip && id <= LAST_VIP && hcq_time > most,
    );
    if (!better) {
      app.showTip('当前购买次数不足');
      return false;
    }
    // Names the gain and not the new total: 5 mixes in place of 3 are offered as 2 more.
    const text = StringUtil.substitute(
      '提升至{0}，可额外获得{1}合成次数！',
      marked(`VIP${better.id}`),
      marked(`${better.hcq_time - most}次`),
    );
    // Still false after the offer: a higher level counts when the player tries again.
    app.uiRoot.alert(text, () => void app.uiRoot.general.open(PageId.VIP_PAGE), '提升');
    return false;
  }

  private showTimes(): void {
    const most = mixesADay(app.player.GetVip());
    if (most === undefined) return;
    const text = `今日可合成：${app.player.GetFHeChengCpCount()}/${most}`;
    this.view.txt_times.text = text;
  }

  private showCost(): void {
    this.view.txt_cost.text = `${app.player.GetDisk()}/1`;
  }

  // Help.

  /** A lesson for each device, and a hint for each player. */
  private introduce(): void {
    if (!pushLesson(LocalStorageMgr.IS_FIRST_HCQ)) return;
    // The hint waits until the lesson is closed. If that page is not there, nothing is hooked up
    // and no hint follows.
    app.uiRoot.general.getPage(PageId.MUSIC_TS)?.listenOnce(EngineEvent.CLOSE, this, this.showHint);
  }

  private showHint(): void {
    const { clientDataRemoteMgr: seen, uiRoot } = app;
    // The player may have left during the lesson, and then there is no box to point at.
    if (!this.view || seen.getCommonBit(ClientData.GUID_FIRST_HC)) return;
    uiRoot.top.open(PageId.LOCK_MASK, (mask) =>
      mask.setData(this.view.box_act_1, true, false, MATERIALS_HINT),
    );
    seen.setCommonBit(ClientData.GUID_FIRST_HC, true);
  }

  private slideIn(): void {
    const { box_act_0, box_act_1, box_act_2 } = this.view;
    const slide = (box: Node, from: number, to: number, delay: number) => {
      box.y = from;
      box.alpha = 0;
      tween.to(box, { y: to, alpha: 1 }, 250, 'sineOut', undefined, delay);
      // A page that closes early must not leave tweens moving its boxes.
      this.scope.add(() => tween.clearAll(box));
    };
    // The boxes start 200 apart and take 250 each, so the last comes to rest after 650. The first
    // two slide down by 300 and 200, the third up by 200.
    slide(box_act_0, -214, 86, 0);
    slide(box_act_1, 379, 579, 200);
    slide(box_act_2, 1114, 914, 400);
  }
}
