/*
 * Lets the player pick an artist and a kind of headline, and pays for it with media heat. The two
 * choices are independent: stepping through the kinds redraws effect and price, and the chooser
 * returns an artist through a callback. The button checks both and sends one request. A change of
 * `MediaHeat` redraws the price, so its colour follows what the company can afford.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getItemIcon } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';

/** Spends the company's heat in the media on a headline about one of its artists. */
export class MusicReduChaozuoPage extends PageBase {
  override readonly viewName = 'LuZhi2_RDCZUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi3.atlas`];
  /**
   * Id of the chosen artist; 0 means that nobody is chosen yet.
   */
  private artist = 0;
  /** The kind of headline: a row of the table, from 0. */
  private kind = 0;

  protected override onOpen(): void {
    const { view, scope } = this;
    // Everything in the head is hidden first, and `showArtist` then turns on just the parts that
    // it uses.
    for (const part of view.view_head.box_view.children) part.visible = false;
    scope.tap(view.view_head, this.chooseArtist);
    scope.tap(view.btn_pre, this.step, [-1]);
    scope.tap(view.btn_nex, this.step, [1]);
    scope.tap(view.btn_sure, this.hype);
    scope.watch(app.player, 'MediaHeat', this.showKind);
    this.showKind();
    this.showArtist();
  }

  private get kinds(): readonly Row<'tb_event_hype'>[] {
    return TemplateStore.data.tb_event_hype ?? [];
  }

  private step(by: number): void {
    // Stays within the table: with three rows, a step on from 2 remains 2. An empty table gives
    // -1, for which `showKind` finds no row and disables the button.
    this.kind = Math.min(Math.max(this.kind + by, 0), this.kinds.length - 1);
    this.showKind();
  }

  private showKind(): void {
    const { view, kind, kinds } = this;
    const row = kinds[kind];
    view.btn_pre.disabled = kind <= 0;
    view.btn_nex.disabled = kind >= kinds.length - 1;
    view.btn_sure.disabled = !row;
    if (!row) return;
    // The price is a pair of item and amount. Only the amount is compared with the heat, and
    // having exactly that much is enough.
    const [item, cost] = row.cost;
    const heat = app.player.GetMediaHeat();
    view.label_effect.text = `+${row.add_str}%`;
    view.image_cost.skin = `${AssetPath.icon}${getItemIcon(item)}.png`;
    view.label_cost.text = `${TextHelper.sampleNum(heat)}/${TextHelper.sampleNum(cost)}`;
    view.label_cost.color = heat >= cost ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  private showArtist(): void {
    const { view_head } = this.view;
    const star = this.artist ? app.starMgr.getStarById(this.artist) : null;
    const row = star?.starTemp;
    view_head.image_frame.visible = true;
    view_head.image_add.visible = !row;
    view_head.image_add.position.set(28, 22);
    for (const part of [view_head.image_head, view_head.view_stars, view_head.lab_name]) part.visible = !!row;
    if (!row) return;
    view_head.image_head.skin = `${AssetPath.icon}${row.icon}.png`;
    view_head.lab_name.text = row.name;
    showArtistStars(view_head.view_stars, star!.starXing);
  }

  private chooseArtist(): void {
    const choice = { data: app.starMgr.starList, starIds: [], pos: 0 };
    const take = (artist: number) => {
      this.artist = artist;
      // The choice is kept in any case, but drawn only while this page is open.
      if (this.isOpened) this.showArtist();
    };
    app.open(
      PageId.TONGGAO_SELECT_STAR_PAGE,
      choice,
      PageId.MUSIC_REDU_CHAOZUO_PAGE,
      false,
      '',
      -1,
      take,
      false,
      false,
    );
  }

  private hype(): void {
    const { artist, kind, kinds } = this;
    // The artist is checked before the heat, so a player who lacks both is told about the artist
    // first.
    if (!artist) app.showTip('还没选择炒作艺人~');
    else if (app.player.GetMediaHeat() < kinds[kind].cost[1]) app.showTip('媒体热度不足！~');
    else {
      // Kinds count from 0 here and from 1 in the request, so the first row is sent as 1. The page
      // closes without waiting for an answer.
      app.network.call_record_event_hype(artist, kind + 1);
      this.close();
    }
  }
}
