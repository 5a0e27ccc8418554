/*
 * Shows one artist with name, genres and, where there is one, a gift record, while the entrance
 * plays. `setData` names the artist and has to come before opening. After 1000 ms `comeIn` starts
 * the `jinchang` animation, its stop sets `isShown`, and only then does a tap close the page.
 */
import { app } from '../../core/base/app';
import { EffectTable } from '../../core/base/assets/EffectTable';
import { EngineEvent, timer } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { DisplayHelper } from '../../ui/display/DisplayHelper';
import { ArtistFigure } from '../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { RecordIcon } from '../../ui/page/cells/RecordIcon';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

const ENTRANCE = 1000;

/** An artist whom the player has just got steps into the light. */
export class SelectResultStarPage extends PageBase {
  override readonly viewName = 'ChouKa_DC2UI';
  protected override _asset = [`${AssetPath.atlas_ui}chouka.atlas`, `${AssetPath.ui}chouka/tu_bj.jpg`];
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;

  private artist = 0;
  private isFirst = true;
  /** The artist has come in: a tap leads on. */
  private isShown = false;
  private performer: ArtistFigure | undefined;

  /**
   * `isFirst` chooses between the picture for a new artist and the note that one already owned is
   * converted.
   */
  setData(artist: number, isFirst = true): void {
    this.artist = artist;
    this.isFirst = isFirst;
  }

  protected override onOpen(): void {
    const { image_first, txt_desc, box_star, box_star_1, jinchang } = this.view;
    this.showArtist();
    this.showRecord();
    image_first.visible = this.isFirst;
    txt_desc.visible = !this.isFirst;
    txt_desc.text = '已拥有该艺人，将自动转化为资料';

    const light = box_star.addChild(new EffectSprite(EffectTable.EFFECT_EXPLORE_SPOT));
    light.scaleBoth(2);
    light.blendMode = 'add';
    light.play();
    // Held at the start until `comeIn`. The listener is added after this call, so it waits for a
    // later stop, the one that ends the entrance.
    jinchang.gotoAndStop(0);
    jinchang.once(EngineEvent.STOPPED, this, this.allowClose);
    timer.once(ENTRANCE, this, this.comeIn);
    box_star_1.listen(EngineEvent.CLICK, this, this.onTap);
  }

  protected override onClose(): void {
    this.performer?.clear();
  }

  private showArtist(): void {
    const artist = TemplateStore.getArtistTempById(this.artist);
    // Without a row the texts stay as they are and `performer` stays undefined, which `onClose`
    // allows for.
    if (!artist) return;
    const { view } = this;
    view.txt_name.text = artist.name;
    view.txt_introduce.text = artist.introduce;
    view.image_type.skin = DisplayHelper.getArtistIdentifyImg(artist.identity);
    view.image_quality.skin = DisplayHelper.getArtistRateImg(artist.quality);
    // There are two places for genres; an artist with one genre leaves the second picture hidden.
    [view.image_style0, view.image_style1].forEach((image, i) => {
      image.visible = i < artist.best.length;
      image.skin = image.visible ? DisplayHelper.getMusicLabelSkin(artist.best[i]) : '';
    });
    view.image_icon.skin = '';
    this.performer = view.image_icon.addChild(new ArtistFigure());
    const { width, height } = view.image_icon;
    // The figure is placed at the middle of the lower edge of the icon.
    this.performer.loadSkeleton(artist.id, width / 2, height, false, ArtistFigure.POSE);
  }

  private showRecord(): void {
    const { box_record, view_record, label_record_name, label_record_desc } = this.view;
    const item = TemplateStore.getArtistTempById(this.artist)?.record_reward;
    const isGift = app.musicRecordMgr.checkGiftStarRecord(this.artist) ?? false;
    // The record is found in two steps: `record_reward` gives an item, and the item's `pos` gives
    // the record. Without the gift flag, or with a link missing, the box is hidden.
    const record =
      isGift && item && TemplateStore.getChangpianTempById(TemplateStore.getItemTempById(item)?.pos ?? 0);
    box_record.visible = !!record;
    if (!record) return;
    new RecordIcon(view_record).setData(record.id);
    label_record_name.text = record.name;
    label_record_desc.text = record.tips;
  }

  private comeIn(): void {
    this.view.jinchang.play(0, false);
  }

  private allowClose(): void {
    this.isShown = true;
  }

  private onTap(): void {
    if (this.isShown) this.close();
  }
}
