/*
 * Shows a card of one player's company, filled from a JSON summary. setInfo only stores the parsed
 * summary and onOpen draws it once, so the text has to be set before the page opens. Player,
 * record and sections are then drawn from that same object, and the two buttons send its guid back
 * to the server to ask for a friendship or to end one.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer } from '../../../engine';
import { isMe } from '../../../objects/player/isMe';
import { fillRows } from '../../../profile/info/fillRows';
import { PlayerTopStarItem, type TopArtist } from '../../../profile/info/PlayerTopStarItem';
import { PlayerTopTutorItem, type TopTutor } from '../../../profile/info/PlayerTopTutorItem';
import { headPicture } from '../../../ui/display/headPicture';
import { getArtistRateImg, getChengHaoSkin } from '../../../ui/display/pictures';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const MAN = 1;
const [ARTISTS, TUTORS] = [6, 3];
const CARS = [0, 1, 2] as const;
/**
 * The numbers of the four grade labels, not the indexes of the counts.
 */
const GRADES = [1, 2, 3, 4] as const;
/** Where the sections begin, and the first row of each. */
const [FIRST, TOP] = [330, 30];
/** So long the other one is left in peace. */
const AGAIN = 30_000;

/**
 * The shape of the parsed JSON. The page holds it as Partial, so whoever reads a field here must
 * give a fallback for a missing one.
 */
interface Summary {
  guid: string;
  name: string;
  head: string;
  sex: number;
  playerId: number;
  titles: number;
  force: number;
  lv: number;
  banknot_speed: number;
  first_times: number;
  music_info: { id: number; name: string; sale: number; music_star: number };
  record_qualitys: number[];
  is_friend: number;
  max_star: TopArtist[];
  max_tutor: TopTutor[];
  car_info: { id: number; quality: number }[];
}

/** What another player shows of his company. */
export class LookInformationPage extends PageBase {
  override readonly viewName = 'ChaKanXinXiUI';
  private info: Partial<Summary> = {};

  /** The text comes from the other player's server record. */
  setInfo(text: string, _type = 0): void {
    // When no object can be read, the card opens with its fallbacks instead of failing.
    this.info = readObject(text) ?? {};
  }

  protected override onOpen(): void {
    this.scope.tap(this.view.btn_add, this.apply);
    this.scope.tap(this.view.btn_delete, this.askToDelete);
    this.showPlayer();
    this.showRecord();
    this.showSections();
  }

  private showPlayer(): void {
    const { view, info } = this;
    const { guid = '', is_friend, record_qualitys = [] } = info;
    // The default turns a missing number into 0 before it is formatted.
    const short = (value = 0) => TextHelper.sampleNum(value);
    const isOwn = isMe(guid);
    view.view_head.img_head.skin = headPicture(info.head ?? '');
    view.view_head.label_name.text = '';
    view.img_sex.skin = `${AssetPath.ui}tongyong/${info.sex === MAN ? 'tu_nan' : 'tu_nv'}.png`;
    view.img_ch.skin = getChengHaoSkin(info.titles ?? 0);
    view.lab_name.text = TextHelper.getPlayerName(info.name ?? '');
    view.lab_id.text = `ID:${info.playerId ?? ''}`;
    view.lab_ability.text = short(info.force);
    view.lab_lv.text = `企业等级:${info.lv ?? 0}`;
    // The speed is multiplied by 60 to give the hourly figure: 100 becomes 6000.
    view.lab_xy.text = `效益:${short(60 * (info.banknot_speed ?? 0))}/时`;
    view.lab_num.text = `${short(info.first_times)}个`;
    // The counts lie one index above the label's number: lab_pf1 reads entry 2 and lab_pf4 reads
    // entry 5.
    for (const i of GRADES) view[`lab_pf${i}`].text = short(record_qualitys[i + 1]);
    // Asking is offered only to strangers, so neither a friend nor the player himself gets this
    // button.
    view.btn_add.visible = !is_friend && !isOwn;
    view.btn_delete.visible = !!is_friend;
  }

  private showRecord(): void {
    const { view_cp, lab_record, lab_number } = this.view;
    const { music_info } = this.info;
    new RecordIcon(view_cp).setData(music_info?.id ?? 0, music_info?.music_star);
    lab_record.text = music_info?.name ?? '';
    // Without a record the number stays empty, so that it does not read as zero sales.
    lab_number.text = music_info ? TextHelper.sampleNum(music_info.sale) : '';
  }

  /** One below the other; who has none leaves no gap. */
  private showSections(): void {
    const { scope, view, info } = this;
    const { max_star = [], max_tutor = [], car_info = [] } = info;
    // Cut before the rows are built, so a longer list cannot make the section higher.
    const artists = max_star.slice(0, ARTISTS).map((artist) => new PlayerTopStarItem(artist));
    const tutors = max_tutor.slice(0, TUTORS).map((tutor) => new PlayerTopTutorItem(tutor));
    fillRows(scope, view.box_toupai, artists, { starts: [190, 90, -10], stepX: 200, stepY: 240, top: TOP });
    fillRows(scope, view.box_daoshi, tutors, { starts: [220, 150, 60], stepX: 160, stepY: 158, top: TOP });
    // Must come before the loop below, which reads the visibility that is set here.
    this.showCars(car_info);
    // Hidden boxes do not move y on. With artists 510 high the tutors begin at 330 + 510 = 840;
    // without artists they begin at 330.
    let y = FIRST;
    for (const box of [view.box_toupai, view.box_daoshi, view.box_car]) {
      if (!box.visible) continue;
      box.y = y;
      y += box.height;
    }
    view.panel_info.scrollTo(0);
  }

  private showCars(cars: Summary['car_info']): void {
    const { view } = this;
    // One car stands at 204, two at 97 and 301, three at 0, 204 and 408. More than three count as
    // three, and none gives index -1, which falls back to 0.
    const start = [204, 97, 0][Math.min(cars.length, CARS.length) - 1] ?? 0;
    view.box_car.visible = cars.length > 0;
    for (const i of CARS) {
      const slot = view[`box_car${i}`];
      slot.visible = i < cars.length;
      // Leaves before cars[i] is read, since there is no entry for this slot.
      if (!slot.visible) continue;
      slot.x = start + 204 * i;
      slot.img_car.skin = app.carMgr.getCarSkin(cars[i].id);
      slot.img_quality.skin = getArtistRateImg(cars[i].quality);
    }
  }

  private apply(): void {
    const { btn_add } = this.view;
    app.network.call_apply_friend(this.info.guid ?? '', '');
    // Disabled right after the request, without waiting for an answer, and released by the timer
    // after 30 seconds.
    btn_add.disabled = true;
    timer.once(AGAIN, this, () => {
      btn_add.disabled = false;
    });
  }

  /**
   * Nothing is sent until the player confirms. The page then closes at once, so it never has to
   * redraw its buttons for the ended friendship.
   */
  private askToDelete(): void {
    app.uiRoot.alert(
      '友谊的小船要翻了吗?',
      () => {
        app.network.call_del_friend(this.info.guid ?? '');
        this.close();
      },
      '确 定',
    );
  }
}
