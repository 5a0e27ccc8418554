import { app } from '../../../core/app';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { decoded } from '../../../core/text/decoded';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../engine';
import { EventType } from '../../../objects/global/timedEvents';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { luzhiInfoByMenDian } from '../../../ui/display/composites';
import { getMusicLabelSkin2, getSkinByAttrType } from '../../../ui/display/pictures';
import { getAttrLabel, getJiequName, getMusicStyle } from '../../../ui/display/texts';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuidePlace } from '../../../ui/registry/GuidePlace';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { UIColor } from '../../../ui/registry/UIColor';
import { isOpen } from '../../../ui/root/gates';
import type { OfferedRecord } from '../data/choices';
import type { RecordStageSlot } from '../data/RecordStageSlot';
import { gates } from '../gates';
import { MusicMgr } from '../MusicMgr';
import { getGoldAdd, getGoldCondition } from '../texts';
import { RecordCoverCell } from './RecordCoverCell';

const { TYPE_LZ, TYPE_YYJ, TYPE_ZJDB } = MusicMgr;
const PUBLISHING_POLICY = 1;
const LONGEST_NAME = 16;
const SEATS = [0, 1, 2, 3, 4] as const;
/** A second tap while the server answers the first. */
const ANSWER = 1000;
/** Where the songs of contests are chosen. */
const contests = [
  PageId.MUSIC_FESTIVAL_MAIN_PAGE,
  PageId.ZHUANJI_DABANG_PAGE,
  PageId.ACTIVITY_YYSD_MAIN_PAGE,
];
const CONTROL_CHARACTERS = /\p{Cc}/u;

/** Shows a song before it is recorded. The player names it here. */
export abstract class RecordDetailsPage extends PageBase {
  abstract override readonly viewName: 'LuZhi2_CPXQ1UI' | 'LuZhi2_CPXQ2UI';
  protected override _asset = ['luzhi_cpxq', 'luzhi_cpxz', 'luzhi1'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  protected record!: OfferedRecord;
  protected mode = TYPE_LZ;
  protected song!: Row<'tb_changpian'>;
  protected cover!: RecordIcon;
  private seats: readonly RecordStageSlot[] = [];
  private cells: RecordCoverCell[] = [];
  private policy!: PolicyBadge;
  private readonly asking = this.scope.asking(undefined, ANSWER);

  setData(record: OfferedRecord, mode = TYPE_LZ): void {
    this.record = record;
    this.mode = mode;
  }

  /** What both views have. */
  protected get shared(): ViewOf<'LuZhi2_CPXQ1UI' | 'LuZhi2_CPXQ2UI'> {
    return this.view;
  }

  protected override init(): void {
    const { shared: view } = this;
    this.cover = new RecordIcon(view.view_cp);
    this.policy = new PolicyBadge(view.view_zc);
    this.cells = SEATS.map((i) => new RecordCoverCell(view[`star${i}`]));
    for (const cell of this.cells) cell.visible = false;
    for (const box of [view.box_condition, view.box_sx]) box.alpha = 0;
    view.box_kslz.visible = false;
  }

  protected override onOpen(): void {
    const { shared: view, scope, record } = this;
    const song = TemplateStore.getChangpianTempById(record.id);
    if (!song) {
      this.close();
      return;
    }
    this.song = song;
    this.seats = app.musicMgr.getRecordPosInfoArr(record.id, record.isGold);
    view.txt_input.text = record.name;
    luzhiInfoByMenDian(view, record.id, record.isGold);
    this.policy.init(PUBLISHING_POLICY, false);
    this.updateInfo();
    this.playPreview();
    if (this.mode !== TYPE_LZ) {
      this.updateYyj();
      scope.watch(app.player, 'Disk', this.updateYyj);
    }
    for (const cell of this.cells) scope.tap(cell.view, this.onClickHead, [cell]);
    scope.tap(view.btn_change, this.rename);
    scope.tap(view.btn_info, this.showRecord);
    scope.tap(view.btn_buy, this.recordContest);
    scope.tap(view.box_kslz_checkBox, this.toggleQuick);
    if (this.mode === TYPE_ZJDB) scope.watch(app.player, 'ActiveQiShu', this.onNewWeek, EventType.ZJDB);
  }

  protected override onClose(): void {
    app.soundMgr.stopAll();
    app.soundMgr.playMusic(SoundMgr.MUSIC_BACKGROUND);
    this.cover.clear();
    this.policy.clear();
    // A contest stays until its song is being recorded: the songs may be others by now.
    const { player, uiRoot } = app;
    const hasBegun =
      player.GetRecordMusicState() !== PlayerData.MUSIC_STATE_REST &&
      player.GetRecordingMusicId() === this.record.id;
    if (this.mode !== TYPE_LZ && hasBegun) for (const page of contests) uiRoot.general.close(page);
  }

  protected updateInfo(): void {
    const { shared: view, record, song } = this;
    const { musicMgr } = app;
    const [genre] = song.label;
    view.box_score.visible = record.baseScore > 0;
    view.label_score.text = TextHelper.sampleNum(record.baseScore);
    view.label_name.text = record.name;
    view.image_type.skin = getMusicLabelSkin2(genre);
    view.label_lv.text = `lv.${app.player.GetRecordStyleLevel(genre - 1)}`;
    view.image_jq.visible = record.isGold;
    view.box_jq.visible = record.isGold;
    view.box_desc.visible = !record.isGold;
    view.label_jq.innerHTML = `金曲挑战：${getGoldAdd()}`;
    view.label_jqTips.innerHTML = getGoldCondition(song);
    view.label_desc.innerHTML = song.tips;
    view.image_pj.visible = gates.isOpenPJ && app.singerMgr.isPjStyle(genre);
    view.image_qd.visible = musicMgr.isWishRecord(record.id);
    this.showSeats();
  }

  private showSeats(): void {
    const { shared: view, seats } = this;
    app.musicMgr.getStarListByRecordID(this.record.id, seats);
    this.cells.forEach((cell, i) => {
      cell.visible = i < seats.length;
      if (seats[i]) cell.setData(seats[i]);
    });
    const labels = [view.label_condition1, view.label_condition2];
    const conditions = app.musicMgr.getLockPosState(seats);
    const marked = (text: string | number) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);
    labels.forEach((label, i) => {
      const [genre, , need] = conditions.slice(3 * i, 3 * i + 3);
      label.visible = genre !== undefined;
      if (label.visible) label.innerHTML = `上阵${marked(need)}个擅长${marked(getMusicStyle(genre))}的艺人`;
    });
    if (conditions.length <= 3) labels[0].centerY = 0;
  }

  private playPreview(): void {
    const { music } = this.song;
    if (music) app.soundMgr.playMusicUrl(`${AssetPath.cp_music}${music}.mp3`);
  }

  /** Tells for a moment what a place needs. */
  private onClickHead({ posInfo }: RecordCoverCell): void {
    const { box_condition, box_sx } = this.shared;
    if (!posInfo) return;
    const [shown, other] = posInfo.isNeedLock ? [box_condition, box_sx] : [box_sx, box_condition];
    for (const i of [0, 1] as const) {
      const type = posInfo.attrArr[i];
      this.shared[`image_sx${i}`].skin = getSkinByAttrType(type);
      this.shared[`label_sx${i}`].text = getAttrLabel(type);
    }
    for (const box of [shown, other]) tween.clearAll(box);
    other.alpha = 0;
    shown.alpha = 1;
    tween.to(shown, { alpha: 0 }, 300, undefined, undefined, 1500);
  }

  private showRecord(): void {
    app.uiRoot.general.open(
      PageId.TUJIAN_RECORD_XQ_PAGE,
      (page) => page.setData(this.record.id),
      null,
      this.view,
    );
  }

  private rename(): void {
    if (this.mode === TYPE_YYJ) app.showTip('活动曲目名称无法修改');
    else this.shared.txt_input.focus = true;
  }

  // Contests: the song costs a disk or nothing, and the stage can be left out.

  protected updateYyj(): void {
    const { shared: view, mode } = this;
    const hasDisk = app.player.GetDisk() >= 1;
    const disk = TemplateStore.getItemTempById(itemIds.ITEM_DISK);
    view.txt_input.mouseEnabled = mode !== TYPE_YYJ;
    view.btn_change.visible = mode !== TYPE_YYJ;
    view.box_kslz.visible = true;
    view.checkBox_kslz.mouseEnabled = false;
    view.checkBox_kslz.selected = app.musicMgr.yyj_state;
    view.image_cost.skin = `${AssetPath.icon}${disk?.icon}.png`;
    view.label_cost.text = mode === TYPE_ZJDB ? '免费' : '1';
    view.label_cost.color = hasDisk ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
    view.box_kslz_checkBox.visible = mode === TYPE_YYJ;
  }

  private toggleQuick(): void {
    const { checkBox_kslz } = this.shared;
    const { open_kslz = 0 } = TemplateStore.getOpen_configTempById(1) ?? {};
    if (!checkBox_kslz.selected && app.player.GetJieQu() < open_kslz) {
      app.showTip(`达到${getJiequName(open_kslz)}后可开启`);
      return;
    }
    checkBox_kslz.selected = !checkBox_kslz.selected;
    app.musicMgr.yyj_state = checkBox_kslz.selected;
  }

  private recordContest(): void {
    if (app.player.GetDisk() < 1 && this.mode !== TYPE_ZJDB) app.musicMgr.checkBuyDisk();
    else this.startRecord();
  }

  // The start.

  protected startRecord(): void {
    const { record, mode, asking } = this;
    if (asking.isWaiting) return;
    if (!app.faxingMgr.isCanLuZhi) {
      app.showTip('唱片库列表已满,请前往发行！');
      return;
    }
    const name = this.readName();
    if (name === undefined) return;
    if (mode === TYPE_LZ)
      asking.ask(true, () => app.network.call_record_select_mucic(record.index, name, Number(record.isGold)));
    else if (this.checkContest()) asking.ask(true, () => this.enterContest(name));
  }

  /** The name of the song as the player has written it; he is told what is wrong with it. */
  private readName(): string | undefined {
    const { txt_input } = this.shared;
    const written = txt_input.text;
    if (!StringUtil.trim(written)) app.showTip('歌曲名字不能为空！');
    else if (written.length > LONGEST_NAME) app.showTip('唱片名字长度过长！');
    else {
      const name = decode(written);
      if (name !== undefined) return name;
      app.showTip('唱片名字含有非法字符请检查！');
      txt_input.text = '';
    }
    return undefined;
  }

  private checkContest(): boolean {
    const { musicMgr, uiRoot, faxingMgr, guideMgr } = app;
    const { general } = uiRoot;
    const pending = musicMgr.getRecordOptData();
    // The way of the record before it comes first, as in the studio.
    if (pending) app.open(PageId.MUSIC_SELECT_MODE, pending.name, pending.state);
    else if (app.player.GetRecordMusicState() !== PlayerData.MUSIC_STATE_REST)
      app.showTip('尚有未完成录制的曲目，请确认后再试');
    else if (app.businessMgr.isMaxContract())
      uiRoot.alert(
        '当前商务部存储的商务合同已达上限， 请先前往商务部进行商务合作后再进行录制操作~',
        () => {
          general.open(PageId.BUSINESS_MAIN_PAGE);
          general.close(PageId.MUSIC_FESTIVAL_MAIN_PAGE);
        },
        '立即前往',
      );
    else if (!faxingMgr.isCanLuZhi2 && isOpen(SystemId.SYS_HWFX)) {
      app.showTip('海外发行列表已满,请前往发行！');
      guideMgr.gotoPage(GuidePlace.OVERSEAS);
      general.close(PageId.MUSIC_FESTIVAL_MAIN_PAGE);
      this.close();
    } else if (this.mode === TYPE_YYJ && app.player.GetDisk() < 1) musicMgr.checkBuyDisk(this.mode);
    else return true;
    return false;
  }

  private enterContest(name: string): void {
    const { mode, record } = this;
    if (mode === TYPE_YYJ) app.network.call_quanming_k_ge(record.id, name);
    else app.network.call_zhuanji_dabang(record.index, name);
  }

  /** The album chart sings another album. */
  private onNewWeek(): void {
    app.showTip('请重新打开该界面');
    this.close();
  }
}

/** None for a text that cannot be decoded, or that holds what nobody can read. */
function decode(text: string): string | undefined {
  const name = decoded(text);
  return name !== undefined && CONTROL_CHARACTERS.test(name) ? undefined : name;
}
