/*
 * Types out news beside a picture: artists one after the other, or a single promotion. `setData`
 * stores the data, `onOpen` shows the first text, and taps then go through `onCloseTap`. The list
 * of artists also serves as the position in it: a step takes off its head, and an empty list
 * closes the page.
 */
import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import { TemplateStore } from '../../templates/TemplateStore';
import { TypewriterPageBase } from '../../ui/popups/TypewriterPageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

const SIGNED = 0;
const PROMOTED = 2;
/** Texts of the news. */
const SIGNING = 73;
const PROMOTION = 125;

const playerName = () => TextHelper.getPlayerName(app.player.GetName());

/** The news tell of famous artists who have signed, one after the other, or of the company's new district. */
export class NewsNoticePage extends TypewriterPageBase {
  override readonly viewName = 'XinWen_ZZUI';
  protected override _asset = [`${AssetPath.atlas_ui}xinwen.atlas`];
  protected override _isTweenOpen = false;
  private type = -1;
  /** Artists that the player has still to read about. */
  private artists: readonly number[] = [];
  private district = 0;

  /**
   * The shape of `data`, not `type`, picks the field, so a list belongs with `SIGNED` and a number
   * with `PROMOTED`.
   */
  setData(type: number, data: readonly number[] | number): void {
    this.type = type;
    if (typeof data === 'number') this.district = data;
    else this.artists = data;
  }

  protected override onOpen(): void {
    super.onOpen();
    const { box_star } = this.view;
    box_star.visible = this.type === SIGNED || this.type === PROMOTED;
    if (this.type === PROMOTED) this.showDistrict();
    else if (this.type === SIGNED) this.onCloseTap();
  }

  /** Each tap shows the next artist. */
  protected override onCloseTap(): void {
    // With [2, 3], opening shows 2, the first tap shows 3 and the second closes. For a promotion
    // the list is empty, so the first tap closes.
    const [artist, ...rest] = this.artists;
    this.artists = rest;
    if (artist === undefined) this.close();
    else this.showArtist(artist);
  }

  private showArtist(id: number): void {
    const { image_ava, txt_close } = this.view;
    const artist = TemplateStore.getArtistTempById(id);
    const text = TemplateStore.getPhb_goodTempById(SIGNING)?.word;
    image_ava.skin = artist ? `${AssetPath.icon}${artist.icon}.png` : '';
    // The artist on show has already left the list, so what remains tells whether a tap continues
    // or closes.
    txt_close.text = this.artists.length > 0 ? '点击空白处继续' : '点击空白处关闭';
    this.typerTxt(StringUtil.substitute(text, artist?.name ?? '', playerName()));
  }

  private showDistrict(): void {
    const district = TemplateStore.getJiequTempById(this.district);
    const text = TemplateStore.getPhb_goodTempById(PROMOTION)?.word ?? '{0}由于经营有方，成功晋升{1}';
    this.view.image_ava.skin = `${AssetPath.icon}lead_${app.player.GetSex()}.png`;
    this.typerTxt(district ? StringUtil.substitute(text, playerName(), district.name) : '');
  }
}
