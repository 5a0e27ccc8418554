/*
 * Shows one record, plays its song and offers either a purchase or a list of sources. setData only
 * stores the id, which onOpen and the getters read, so it has to be set before the page opens. A
 * change of the watched player values reruns showWay alone, while a change of the records goes to
 * onRecords. That either refreshes the page or, when the record has just become the player's,
 * replaces it with the page that celebrates it.
 */
import { app } from '../../../../core/app';
import { SoundMgr } from '../../../../core/assets/SoundMgr';
import { TextHelper } from '../../../../core/text/TextHelper';
import { EngineEvent } from '../../../../engine';
import type { Row } from '../../../../templates/rows';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getItemIcon, getMusicLabelSkin2 } from '../../../../ui/display/pictures';
import { showRecordStars } from '../../../../ui/display/stars';
import { RecordIcon } from '../../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { RecordSections } from './RecordSections';

const SEATS = [0, 1, 2, 3, 4] as const;
const NAME_WIDTH = 16;

/** A record of the catalogue, whose song plays meanwhile. The player buys it here, or learns where to get it. */
export class TujianRecordXqPage extends PageBase {
  override readonly viewName = 'XiangQing_CPUI';
  protected override _asset = [`${AssetPath.atlas_ui}xiangqing.atlas`];
  protected override _isTweenOpen = false;

  private record = 0;
  /**
   * Starts as true, so that a change arriving before refresh has read a record leads to another
   * refresh and not to a celebration.
   */
  private wasOwned = true;
  private cover!: RecordIcon;
  private sections!: RecordSections;

  setData(record: number): void {
    this.record = record;
  }

  protected override init(): void {
    this.cover = new RecordIcon(this.view.view_record);
    this.sections = new RecordSections(this.view);
  }

  protected override onOpen(): void {
    const { view, scope, record, sections } = this;
    scope.watch(app.player, ['Diamond', 'ChangPianJuan'], this.showWay);
    scope.listen(app.musicRecordMgr, EngineEvent.CHANGE, this.onRecords);
    scope.tap(view.btn_gain, this.showSources);
    scope.tap(view.btn_buy, this.buy);
    for (const i of SEATS) scope.tap(view[`view_need_star${i}`], () => sections.explainPlace(i));
    this.refresh();
    sections.slideIn();
    const { clientDataRemoteMgr, musicRecordMgr } = app;
    // The state is kept under the id less one: record 7 is marked under 6. An owned record that is
    // marked already is not written again.
    if (musicRecordMgr.isGetRecordById(record) && !clientDataRemoteMgr.getNewRecordState(record - 1))
      clientDataRemoteMgr.setNewRecordState(record - 1);
  }

  /**
   * The song has to stop before the background music starts; the other way round, stopAll would
   * silence both.
   */
  protected override onClose(): void {
    app.soundMgr.stopAll();
    app.soundMgr.playMusic(SoundMgr.MUSIC_BACKGROUND);
    this.cover.clear();
    this.sections.end();
  }

  private get song(): Row<'tb_changpian'> | null {
    return TemplateStore.getChangpianTempById(this.record);
  }
  /**
   * Null as soon as the song has no row, since the item is found through the song's type.
   */
  private get item(): Row<'tb_item'> | null {
    return this.song && TemplateStore.getItemTempById(this.song.type);
  }

  private refresh(): void {
    const { view, song } = this;
    const record = app.musicRecordMgr.getRecordById(this.record);
    view.btn_up.visible = false;
    // Runs before the early return, so that the buttons are set even if the song or the record is
    // absent.
    this.showWay();
    if (!song || !record) return;
    if (song.music) app.soundMgr.playMusicUrl(`${AssetPath.cp_music}${song.music}.mp3`);
    // Remembered at each refresh, because onRecords can tell a new record only by comparing the
    // state before the change with the one after it.
    this.wasOwned = record.is_lock2;
    const [genre] = song.label;
    this.cover.setData(this.record);
    showRecordStars(view.view_star, record.starLv, 1);
    // Just the part before the first bar is shown: "A|B" gives "A".
    view.txt_name.text = TextHelper.getLimitStr(song.name.split('|')[0], NAME_WIDTH);
    view.image_style.skin = getMusicLabelSkin2(genre);
    view.label_lv.text = `lv.${app.player.GetRecordStyleLevel(genre - 1)}`;
    this.sections.show(record, song);
  }

  /** How the player can come to the record. */
  private showWay(): void {
    const { btn_buy, btn_gain, label_cost, image_cost } = this.view;
    const { item } = this;
    // False without an item, which hides both buttons; their handlers rely on this when they take
    // the item as given.
    const isMissing = !!item && !app.musicRecordMgr.isGetRecordById(this.record);
    const [money, price] = item?.buy_price ?? [];
    // A price alone is not enough: a record whose first source is set shows btn_gain even if it
    // has one. An empty buy_price leaves money undefined, so the record counts as not sold.
    const isSold = isMissing && !!money && !item.come[0];
    btn_buy.visible = isSold;
    btn_gain.visible = isMissing && !isSold;
    if (!isSold) return;
    label_cost.text = TextHelper.sampleNum(price);
    label_cost.color = app.itemMgr.getMaterialCount(money) >= price ? '#ffffff' : UIColor.COLOR_RED;
    image_cost.skin = `${AssetPath.icon}${getItemIcon(money)}.png`;
  }

  private onRecords(): void {
    const { record, wasOwned } = this;
    const { musicRecordMgr, uiRoot } = app;
    if (wasOwned || !musicRecordMgr.isGetRecordById(record)) {
      this.refresh();
      return;
    }
    const forget = () => {
      musicRecordMgr.ids = [];
    };
    uiRoot.general.open(PageId.TUJIAN_GET_RECORD_PAGE, (page) => page.setData([record]), forget);
    this.close();
  }

  private showSources(): void {
    const { id } = this.item!;
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(id));
  }

  /**
   * Nothing changes on the page here. The bought record arrives as a change of the records, and
   * onRecords takes over from there.
   */
  private buy(): void {
    const { id, buy_price } = this.item!;
    if (app.itemMgr.checkItemCount(buy_price)) app.network.call_buy_music(id);
  }
}
