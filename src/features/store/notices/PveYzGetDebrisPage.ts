/*
 * Plays the opening of a chest and then tells what was in it. setData stores the contents, and
 * onOpen shows the closed chest and the photo and schedules the rest on the page's scope.
 * Depending on the contents, the last step either uncovers the new piece and names its bonus, or
 * shows the money given for a piece already owned.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { type Node, tween } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

const { ui, icon } = AssetPath;
/** Where the glow lies on a chest, by its quality. */
const heights = [-260, -260, -254, -294, -296, -327];
const GLOW = 2.5;
const NAME_WIDTH = 14;
/**
 * Milliseconds from the opening of the page. The story starts at 2000, shortly before the close
 * button appears at 2133.
 */
const [OPEN, CLOSE_AFTER, STORY] = [533, 2133, 2000];
/** The layouts of photos by their number of pieces, and what a new piece looks like. */
const layouts: Readonly<Record<number, keyof typeof EffectTable>> = {
  3: 'EFFECT_XC_DEBRIS1',
  4: 'EFFECT_XC_DEBRIS2',
  6: 'EFFECT_XC_DEBRIS3',
  8: 'EFFECT_XC_DEBRIS4',
};

/** A chest with a piece of a photo, or with money in place of one that the player has. */
export class PveYzGetDebrisPage extends PageBase {
  override readonly viewName = 'T_HDXCUI';
  private fragment = 0;
  /**
   * The item's id and its amount. If this is empty, no piece was turned into money.
   */
  private money: readonly number[] = [];
  /**
   * Only the second entry is used: the index of the new piece, counted from 0.
   */
  private piece: readonly number[] = [];
  private quality = 2;
  private glow: EffectSprite | undefined;

  setData(fragment: number, money: readonly number[] = [], photo: readonly number[] = [], quality = 2): void {
    this.fragment = fragment;
    this.money = money;
    this.piece = photo;
    this.quality = quality;
  }

  protected override onOpen(): void {
    const { view, quality } = this;
    view.image_box.skin = `${ui}baoxiang/tu_bx${quality}.png`;
    this.glow = view.box_eff.addChild(new EffectSprite(EffectTable.EFFECT_REWARD, true));
    this.glow.blendMode = 'add';
    this.glow.setScale(GLOW);
    // Qualities count from 1, so quality 3 takes -254. One outside the table falls back to the
    // first height.
    this.glow.y = heights[quality - 1] ?? heights[0];
    // The close button stays hidden until letGo, and the two boxes until the story fades one of
    // them in.
    view.btn_close.visible = view.box_attr.visible = view.box_money.visible = false;
    view.ani_open.play(0, false);
    this.scope.play([
      [OPEN, this.openChest],
      [CLOSE_AFTER, this.letGo],
    ]);
    const photo = TemplateStore.getAlbum_fragmentTempById(this.fragment);
    view.box_photo.visible = !!photo;
    if (photo) this.showPhoto(photo);
  }

  private openChest(): void {
    this.view.image_box.skin = `${ui}baoxiang/tu_bx${this.quality}_1.png`;
    this.glow?.play(true);
    app.soundMgr.playSound(SoundMgr.SOUND_6);
  }
  private letGo(): void {
    this.view.btn_close.visible = true;
  }

  private showPhoto(photo: Row<'tb_album_fragment'>): void {
    const { view_photo: card } = this.view;
    const rank = photo.quality + 1;
    card.img_pic.skin = `${ui}xiangpian/${photo.picture}.jpg`;
    card.img_quality.skin = getArtistRateImg(rank);
    card.img_badge.skin = `${ui}xiangpian/tu_cc${rank}.png`;
    card.lab_name.text = TextHelper.getLimitStr(photo.name, NAME_WIDTH);
    card.img_new.visible = card.box_lock.visible = false;
    // A missing index becomes -1, which means that there is no new piece to uncover.
    const [, found = -1] = this.piece;
    // Money wins over a piece: if both are given, the photo is shown without masks and only the
    // money is told.
    const isNew = this.money.length === 0 && found >= 0;
    for (const count of [3, 4, 6, 8] as const)
      card[`box_mask${count}`].visible = isNew && count === photo.suipian;
    if (this.money.length > 0) this.scope.play([[STORY, this.tellMoney]]);
    else if (isNew) {
      // The pieces before the new one are already uncovered. If piece 2 of 4 is new, masks 2 and 3
      // are visible at first, and reveal then fades out mask 2.
      for (let i = 0; i < photo.suipian; i++) card[`image_mask_${photo.suipian}_${i}`].visible = i >= found;
      this.scope.play([[STORY, () => this.reveal(photo, found)]]);
    }
  }

  /** The player has the piece already. */
  private tellMoney(): void {
    const { view, money } = this;
    view.image_money.skin = `${icon}${TemplateStore.getItemTempById(money[0])?.icon}.png`;
    view.txt_money.text = `已获得碎片转化为     ${money[1]}`;
    this.fadeIn(view.box_money, 200);
  }

  /**
   * Fades out the mask over the new piece, plays the effect that belongs to this number of pieces,
   * and shows the bonus.
   */
  private reveal({ suipian, up, type_add }: Row<'tb_album_fragment'>, found: number): void {
    const { view } = this;
    const cover: Node | undefined = view.view_photo[`image_mask_${suipian}_${found}`];
    // A photo without a mask for this piece gets neither effect nor bonus text.
    if (!cover) return;
    tween.to(cover, { alpha: 0 }, 500, 'sineOut');
    const effect = view.view_photo.box_eff.addChild(
      new EffectSprite(EffectTable[layouts[suipian]] as never, true),
    );
    // The middle of the mask, moved by 20 and 18: a mask at x 100 that is 60 wide puts the effect
    // at 100 - 20 + 30 = 110.
    effect.position.set(cover.x - 20 + cover.width / 2, cover.y - 18 + cover.height / 2);
    effect.play();
    const own = up[found] ?? 0;
    // The bonus of all pieces up to this one. With `up` at 5, 5, 10 and piece 2 new, the text
    // reads 20(+10); for piece 0 it is just +5, as there is nothing before it to add.
    const sum = up.slice(0, found + 1).reduce((total, value) => total + value, 0);
    const added = HtmlUtil.addHtmlColor(`+${own}`, UIColor.COLOR_GREEN);
    const value = sum > own ? `${sum}(${added})` : added;
    view.txt_attr.innerHTML = StringUtil.substitute(app.tujianMgr.getAttrDesByType(type_add), value);
    this.fadeIn(view.box_attr, 500);
  }

  /**
   * The node is made transparent before the tween, so that it does not flash up at full strength.
   */
  private fadeIn(node: Node, ms: number): void {
    node.visible = true;
    node.alpha = 0;
    tween.to(node, { alpha: 1 }, ms, 'sineOut');
  }
}
