/*
 * Shows one album photo, either as a gain or as a preview of a photo that could be got. setData()
 * stores the photo id and the mode, and onOpen() uses both, so setData() has to come first.
 * onOpen() builds the effects, binds the button and the photo bits of the player to their
 * handlers, and draws the card. draw() reads its row from the templates and the ownership from the
 * player, so it can run again whenever the bits change. In the gain mode, a one-time talk about
 * photos may follow.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { ClientData } from '../../../core/platform/ClientData';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { getAttrDesByType } from '../../../ui/display/texts';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';

const ALBUM = 1;
/** What the player hears about photos when he gets the first one. */
const FIRST_TALKS = [112, 113];
/** Parts of the card that only photos in pieces need. */
const unused = [
  'box_mask3',
  'box_mask4',
  'box_mask6',
  'box_mask8',
  'box_lock',
  'img_new',
  'img_badge',
] as const;

/** A photo of a region and what it helps, when the company gets it or could get it. */
export class XiangCheGetPage extends PageBase {
  override readonly viewName = 'T_HDXPUI';
  protected override _asset = ['huodexiangpian', 'xiangpian'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private photo = 0;
  private isNew = true;

  setData(photo: number, isObtained = true): void {
    this.photo = photo;
    this.isNew = isObtained;
  }

  protected override onOpen(): void {
    const { view, scope, isNew } = this;
    view.image_title.visible = isNew;
    view.txt_attr1.visible = false;
    for (const box of [view.box_eff0, view.box_eff1]) {
      const effect = box.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH, true));
      // Both boxes get an effect, but only the one in box_eff0 is played here. The scope holds the
      // destruction of each.
      if (box === view.box_eff0) effect.play();
      scope.add(() => effect.destroy());
    }
    scope.tap(view.btn_go, this.openAlbum);
    scope.watch(app.player, 'AllPhotosBit', this.draw);
    this.draw();
    if (isNew) this.talk();
  }

  private draw(): void {
    const { view, photo, isNew } = this;
    const row = TemplateStore.getAlbum_fragmentTempById(photo);
    // Photo ids start at 1 and their bits at 0, so photo 1 reads bit 0.
    const isOwned = app.player.GetAllPhotosBit(photo - 1);
    // This is set before the row is looked up, so the button is right even for an id without a
    // row.
    view.btn_go.visible = isNew && isOwned;
    if (!row) return;
    const card = view.view_photo;
    for (const part of unused) card[part].visible = false;
    view.txt_province.text = row.province;
    view.txt_desc.text = row.describe;
    card.lab_name.text = row.name;
    card.img_pic.skin = `${AssetPath.ui}xiangpian/${row.picture}.jpg`;
    card.img_quality.skin = getArtistRateImg(row.quality + 1);
    // The card shows one total for the whole list: an `up` of [5, 10] gives 15, which reads as "
    // +15" after the name of the attribute.
    const sum = row.up.reduce((all: number, one: number) => all + one, 0);
    const [sign, amount] = [' +', `${sum}`].map((text) =>
      HtmlUtil.addHtmlColor(text, UIColor.COLOR_DARK_GREEN),
    );
    view.txt_attr0.innerHTML = StringUtil.substitute(getAttrDesByType(row.type_add), sign, amount);
    view.txt_attr0.gray = !isOwned;
  }

  private openAlbum(): void {
    app.open(PageId.QIYE_GUIMO_MAIN, ALBUM);
  }

  private talk(): void {
    const { clientDataRemoteMgr } = app;
    if (clientDataRemoteMgr.getCommonBit(ClientData.GUID_XIANG_PIAN)) return;
    // The bit is set before the talk opens, so the next photo finds it set and returns early.
    clientDataRemoteMgr.setCommonBit(ClientData.GUID_XIANG_PIAN);
    app.open(PageId.NPC_TALK_PAGE, FIRST_TALKS);
  }
}
