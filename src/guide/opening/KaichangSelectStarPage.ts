/*
 * Presents up to four artists from init row 1 as cards, shows the selected one on stage, and sends
 * the choice to the server. `select` is the one place that changes the selection; it locks
 * `choose` until `showGenres` runs after the entrance. `confirm` sends the artist but leaves the
 * page open; it closes once the watched `PlayerBit` changes and the guide bit is set.
 */
import { app } from '../../core/app';
import { type Node, timer, tween } from '../../engine';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../ui/display/pictures';
import { ArtistFigure } from '../../ui/effects/ArtistFigure';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

const FIGURE = { x: 140, y: 370, scale: 1.6 };
/** Nobody is chosen while the one before still comes in. */
const ENTRANCE = 400;
const ONLY_GENRE = 310;
const FIRST_GENRE = 208;

const kaichang = (picture: string, kind = 'png') => `${AssetPath.ui}kaichang/${picture}.${kind}`;

/** The player chooses the first artist of his company. */
export class KaichangSelectStarPage extends PageBase {
  override readonly viewName = 'KaiChang_XZMXUI';
  protected override _asset = [`${AssetPath.atlas_ui}kaichang.atlas`, kaichang('tu_wutai', 'jpg')];
  protected override _isTweenOpen = false;

  /**
   * Without row 1 the offer is empty and the cards stay hidden.
   */
  private readonly offer: readonly number[] = TemplateStore.getInitTempById(1)?.star ?? [];
  private selected = -1;
  private isEntering = false;
  private artist!: ArtistFigure;

  protected override onOpen(): void {
    const { image_ava, btn_go } = this.view;
    const player = app.player;
    this.artist = image_ava.addChild(new ArtistFigure());
    this.cards.forEach((card, i) => {
      card.visible = false;
      if (i >= this.offer.length) return;
      card.btn.skin = kaichang(`btn_${i + 1}`);
      this.scope.tap(card, this.choose, [i]);
      // The cards appear at 100, 150, 200 and 250 ms. They share caller and method, so the
      // trailing `false` has to keep the earlier calls pending.
      timer.once(100 + 50 * i, this, this.showCard, [card], false);
    });
    this.scope.tap(btn_go, this.confirm);
    this.scope.watch(player, 'PlayerBit', this.checkDone);
    this.select(0);
  }

  private get cards() {
    const { star0, star1, star2, star3 } = this.view;
    return [star0, star1, star2, star3];
  }

  private showCard(card: Node): void {
    card.visible = true;
    card.scaleBoth(0);
    tween.to(card, { scaleX: 1, scaleY: 1 }, 300, 'sineOut');
  }

  private choose(index: number): void {
    if (!this.isEntering && index !== this.selected) this.select(index);
  }

  private select(index: number): void {
    const artist = TemplateStore.getArtistTempById(this.offer[index]);
    // An unknown artist leaves the selection and the lock as they were.
    if (!artist) return;
    const { view } = this;
    this.selected = index;
    this.isEntering = true;
    this.cards.forEach(({ btn, ani1 }, i) => {
      btn.selected = i === index;
      if (btn.selected) ani1.play();
      else ani1.gotoAndStop(0);
    });
    // The pictures count from 1: index 2 takes `tu_mz3` and `tu_bq3_1` to `tu_bq3_4`.
    view.image_name.skin = kaichang(`tu_mz${index + 1}`);
    for (const i of [0, 1, 2, 3] as const)
      view[`image_label_${i}`].skin = kaichang(`tu_bq${index + 1}_${i + 1}`);
    view.image_type.skin = getArtistIdentifyImg(artist.identity);
    // Hidden until the entrance is over, so the genres of the artist before do not stand beside
    // the new one.
    for (const box of [view.box_qf_0, view.box_qf_1]) box.visible = false;
    const { x, y, scale } = FIGURE;
    this.artist.loadSkeleton(artist.id, x, y, false, ArtistFigure.POSE, true, '', scale);
    view.ani_in.play(0, false);
    timer.once(ENTRANCE, this, this.showGenres, [artist.best]);
  }

  private showGenres(genres: readonly number[]): void {
    this.isEntering = false;
    const boxes = [this.view.box_qf_0, this.view.box_qf_1];
    const shown = genres.slice(0, boxes.length);
    // A single genre stands at 310; with two, the first stands at 208 and the second keeps its
    // place from the view.
    boxes[0].x = shown.length === 1 ? ONLY_GENRE : FIRST_GENRE;
    shown.forEach((genre, i) => {
      boxes[i].visible = true;
      boxes[i].img_icon.skin = `${AssetPath.icon}qufeng_${genre}.jpg`;
    });
  }

  private get isDone(): boolean {
    return app.player.GetPlayerBit(PlayerData.BIT_GUIDE_STAR);
  }

  private checkDone(): void {
    if (this.isDone) this.close();
  }

  private confirm(): void {
    // With `selected` still at -1 this is undefined, and the player is asked to choose first.
    const artist = this.offer[this.selected];
    if (!artist) app.showTip('请先选择艺人！');
    else if (this.isDone) this.close();
    else app.network.call_yindao_star(artist);
  }
}
