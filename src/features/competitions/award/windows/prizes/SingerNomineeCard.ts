/*
 * Fills one card of the award view with a nominee: company, artist, record and sales. A card
 * starts hidden, becomes visible through setData and is hidden again by clear, which has to come
 * between two prizes because setData ignores an empty place. The draw uses isWinner and isSelect,
 * and show makes the card pop up.
 */
import { TextHelper } from '../../../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../../../engine';
import { isMe } from '../../../../../objects/player/isMe';
import { HtmlTextHelper } from '../../../../../ui/display/HtmlTextHelper';
import { headOf } from '../../../../../ui/display/headPicture';
import { RecordIcon } from '../../../../../ui/page/cells/RecordIcon';
import { AssetPath } from '../../../../../ui/registry/AssetPath';
import { recordTitle } from '../../../../publishing/recordTitle';
import type { AwardNominee } from './nominees';

const [NAME_WIDTH, RECORD_WIDTH] = [16, 8];
/** Where the company stands above its artist, from the middle. */
const ABOVE = -26;

/** Shows a company that is put forward for a prize. */
export class SingerNomineeCard {
  private nominee: AwardNominee | undefined;
  private readonly record: RecordIcon;

  constructor(private readonly view: ViewOf<'PingJiang_YYDJSUI'>['view_win']) {
    this.record = new RecordIcon(view.view_cp);
    view.box_root.visible = false;
  }

  get isWinner(): boolean {
    return this.nominee?.isWinner ?? false;
  }

  setData(nominee: AwardNominee | undefined): void {
    // Returns without touching the view, so a nominee set earlier would stay if clear() had not
    // been called.
    if (!nominee) return;
    const { view } = this;
    const { guid, name, head, starName, cpID, cpName, cpSale, compound_info } = nominee;
    this.nominee = nominee;
    const isMine = isMe(guid);
    view.box_root.visible = true;
    view.image_select.visible = false;
    view.image_bg.skin = `${AssetPath.ui}pingjiang1/${isMine ? 'tu_tm1_2' : 'tu_tm1'}.png`;
    view.img_head.skin = headOf(guid, head);
    view.label_name.text = TextHelper.getPlayerName(name, false, NAME_WIDTH);
    view.label_starName.visible = starName !== '';
    view.label_starName.text = `入围艺人：${starName}`;
    // Without an artist the name stands in the middle; with one it moves up by 26 to leave room
    // for the second line.
    view.label_name.centerY = starName === '' ? 0 : ABOVE;
    this.record.setData(cpID, 0, false, false, compound_info);
    HtmlTextHelper.setHtmlText(view.label_cpName, recordTitle(cpName, RECORD_WIDTH));
    view.label_sale.text = TextHelper.sampleNum(cpSale);
  }

  set isSelect(value: boolean) {
    // The light also passes over empty places, where nothing may light up.
    this.view.image_select.visible = value && !!this.nominee;
  }

  show(delay: number): void {
    const { box_root } = this.view;
    box_root.scaleBoth(0);
    tween.to(box_root, { scaleX: 1, scaleY: 1 }, 300, 'backOut', undefined, delay);
  }

  clear(): void {
    const { box_root } = this.view;
    // The tween goes first, as it would otherwise keep changing the scale. Setting the scale to 1
    // then undoes a pop-up that was cut short, so the next nominee appears at full size.
    tween.clearAll(box_root);
    box_root.scaleBoth(1);
    box_root.visible = false;
    this.nominee = undefined;
    this.record.clear();
  }
}
