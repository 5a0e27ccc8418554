/*
 * Presents one artist on a stage: fill puts his data, figure and gift record into the view, and
 * play then runs the light and the entrance. The same object can be filled again for the next
 * artist. The delayed steps of play are registered with this object as their owner, which lets
 * stop cancel them together; end stops them too and then releases the figure and the light.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { type Timeline, timer, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg, getArtistRateImg, getMusicLabelSkin } from '../../../ui/display/pictures';
import { ArtistFigure } from '../../../ui/effects/ArtistFigure';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';

type RevealView = ViewOf<'ChouKa_DCUI'>['box_star_1'];

/** The spotlight finds the stage first. */
const DARKNESS = 1000;
const STYLE = { width: 132, middle: 330 };

/** An artist steps into the light, with what there is to know about him. */
export class ArtistReveal {
  private readonly performer = new ArtistFigure();
  private readonly light = new EffectSprite(EffectTable.EFFECT_EXPLORE_SPOT);
  private record: RecordIcon | undefined;

  constructor(private readonly view: RevealView) {
    const { image_icon, box_star } = view;
    image_icon.skin = '';
    image_icon.addChild(this.performer);
    this.light.scaleBoth(2);
    this.light.blendMode = 'add';
    box_star.addChild(this.light);
  }

  private get entrance(): Timeline {
    return this.view.jinchang;
  }

  fill(id: number, isFirst: boolean): void {
    const { view, performer } = this;
    view.image_first.visible = isFirst;
    view.txt_desc.visible = !isFirst;
    view.txt_desc.text = '已拥有该艺人，将自动转化为资料';
    this.showRecord(id);
    const artist = TemplateStore.getArtistTempById(id);
    // Cleared before the check for a missing row, so an unknown id doesn't leave the previous
    // figure standing.
    performer.clear();
    if (!artist) return;
    view.txt_name.text = artist.name;
    view.txt_introduce.text = artist.introduce;
    view.image_type.skin = getArtistIdentifyImg(artist.identity);
    view.image_quality.skin = getArtistRateImg(artist.quality);
    [view.image_style0, view.image_style1].forEach((image, i) => {
      image.visible = i < artist.best.length;
      image.skin = image.visible ? getMusicLabelSkin(artist.best[i]) : '';
    });
    // One style puts the box at 330 - (132 - 12) / 2 = 270, two put it at 330 - (264 - 12) / 2 =
    // 204. The cap of 2 matches the two images; further styles aren't shown.
    view.box_style.x = STYLE.middle - (STYLE.width * Math.min(artist.best.length, 2) - 12) / 2;
    const { width, height } = view.image_icon;
    performer.loadSkeleton(artist.id, width / 2, height, false, ArtistFigure.STAND);
  }

  /** Lets the artist come in; at once if the player is in a hurry. `done` follows when he stands there. */
  play(isAtOnce = false, done?: () => void): void {
    const { entrance, performer } = this;
    // Without this, a comeIn still pending from an earlier play would restart the entrance in the
    // middle of the new one.
    this.stop();
    this.light.play();
    performer.action = ArtistFigure.STAND;
    performer.action = ArtistFigure.POSE;
    if (isAtOnce) {
      entrance.gotoAndStop(entrance.count);
      done?.();
      return;
    }
    entrance.gotoAndStop(0);
    timer.once(DARKNESS, this, this.comeIn);
    // With an entrance of 1500 ms, done comes after 2500 ms. A stop before that cancels it, and
    // done is then not called.
    if (done) timer.once(DARKNESS + entrance.duration, this, done);
  }

  /** Nobody comes in any more. */
  stop(): void {
    timer.clearAll(this);
    this.entrance.stop();
  }

  end(): void {
    this.stop();
    this.performer.clear();
    this.light.destroy();
    this.record?.clear();
  }

  private comeIn(): void {
    this.entrance.play(0, false);
  }

  private showRecord(id: number): void {
    const { box_record, view_record, label_record_name, label_record_desc } = this.view;
    const item = TemplateStore.getArtistTempById(id)?.record_reward;
    const isGift = app.musicRecordMgr.checkGiftStarRecord(id);
    // The record is found in two steps: the artist's record_reward names an item, and the pos of
    // that item names the row. Without a gift, or if a step finds nothing, the box is hidden.
    const row =
      isGift && item && TemplateStore.getChangpianTempById(TemplateStore.getItemTempById(item)?.pos ?? 0);
    box_record.visible = !!row;
    if (!row) return;
    this.record ??= new RecordIcon(view_record);
    this.record.setData(row.id);
    label_record_name.text = row.name;
    label_record_desc.text = row.tips;
  }
}
