/*
 * Lets the player pick one of up to five artists for the theme of the day, or a normal challenge
 * without an artist. On opening, the artists of the theme are put in order and the first owned one
 * is selected; each tap then redraws the details from `selected`. Confirming only sends the
 * request, and the page closes when the player's data shows that a choice was made. `artists` and
 * `slots` share their positions, with the normal slot behind the artists.
 */
import { app } from '../../../core/app';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { PageBase } from '../../../ui/page/PageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { ToggleTip } from '../../../ui/page/tools/ToggleTip';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { askForDay, hasChosen, helpOf, themeRow } from '../festivalDay';

const { ui, atlas_ui } = AssetPath;
const ARTISTS = 5;
/** The slot without an artist. */
const NORMAL = ARTISTS;
const TIP_TIME = 4000;

/** What the two kinds of challenges are called, and the picture behind it. */
const kinds = {
  normal: { picture: 'tu_gc8', name: '普通挑战', style: '曲风' },
  exclusive: { picture: 'tu_gc8_1', name: '专属挑战', style: '擅长' },
} as const;

/** The player chooses an artist for the theme of the day, or does without. */
export class MusicFestivalThemePage extends PageBase {
  override readonly viewName = 'YinYueJie_ZSTZUI';
  protected override _asset = [`${atlas_ui}yinyuejie.atlas`];
  protected override _isTweenOpen = false;
  /** Those whom the company has come first. */
  private artists: readonly number[] = [];
  private selected = NORMAL;
  private covers: RecordIcon[] = [];
  private readonly choosing = this.scope.asking();

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    const stars: readonly number[] = themeRow()?.star ?? [];
    // Sorts a copy, as the list belongs to the templates. Artists of equal standing keep the order
    // of the table.
    this.artists = [...stars].sort((a, b) => Number(isOwned(b)) - Number(isOwned(a))).slice(0, ARTISTS);
    // Owned artists stand in front, so if the first is not owned, none is.
    this.selected = isOwned(this.artists[0]) ? 0 : NORMAL;
    this.covers = this.coverPlaces.map((place) => new RecordIcon(place));
    const tip = new ToggleTip(view.image_tip, view.box_tip, TIP_TIME);
    scope.add(() => tip.clear());
    this.slots.forEach((slot, i) => {
      scope.tap(slot, this.select, [i]);
    });
    scope.tap(view.btn_star, this.choose);
    scope.tap(view.btn_normal, this.choose);
    // The artist and the choice come with one update.
    scope.watch(player, ['QuanMinKGeStarId', 'PlayerBit'], this.onChosen);
    this.showTheme();
    this.showSelection();
  }

  protected override onClose(): void {
    for (const cover of this.covers) cover.clear();
  }

  private get slots() {
    const { view_star0, view_star1, view_star2, view_star3, view_star4, view_star5 } = this.view;
    return [view_star0, view_star1, view_star2, view_star3, view_star4, view_star5];
  }
  private get coverPlaces() {
    const { view_cp0, view_cp1, view_cp2, view_cp3, view_cp4, view_cp5 } = this.view;
    return [view_cp0, view_cp1, view_cp2, view_cp3, view_cp4, view_cp5];
  }

  private showTheme(): void {
    const { view } = this;
    const { name = '', show_qufeng: genres = [] } = themeRow() ?? {};
    view.label_title.text = name;
    [view.img_type0, view.img_type1].forEach((image, i) => {
      image.visible = i < genres.length;
      image.skin = getMusicLabelSkin(genres[i]);
    });
    // Leaves out the normal slot; artist slots that the theme does not fill are hidden.
    this.slots.slice(0, ARTISTS).forEach((slot, i) => {
      const artist = this.artists[i];
      slot.visible = !!artist;
      if (!artist) return;
      slot.img_head.skin = app.starMgr.getStarIcon_1(artist);
      slot.img_cover.visible = !isOwned(artist);
    });
  }

  private select(slot: number): void {
    // An artist who is not owned cannot be selected, while the normal slot can always be.
    if (slot === this.selected || (slot !== NORMAL && !isOwned(this.artists[slot]))) return;
    this.selected = slot;
    this.showSelection();
  }

  private showSelection(): void {
    const { view, selected } = this;
    // The normal slot lies past the end of `artists`, so it gives undefined here, and that picks
    // the normal kind below.
    const artist = this.artists[selected];
    const kind = artist ? kinds.exclusive : kinds.normal;
    const { album, bonus } = artist ? helpOf(artist) : { album: [], bonus: 0 };
    const slot = this.slots[selected];
    const { x, y } = ButtonTween.placeOf(slot);
    // Centres the frame on the slot, even if it is larger: a frame of 220 on a slot of 200 starts
    // 10 to the left.
    view.img_sel.position.set(
      x + (slot.width - view.img_sel.width) / 2,
      y + (slot.height - view.img_sel.height) / 2,
    );
    view.box_star.visible = view.btn_star.visible = !!artist;
    view.box_empty.visible = view.btn_normal.visible = !artist;
    view.img_name.skin = `${ui}yinyuejie/${kind.picture}.png`;
    view.label_kind.text = kind.name;
    view.label_style.text = kind.style;
    view.label_add.text = `音乐节唱片初始评分+${bonus}%`;
    view.box_album.visible = album.length > 0;
    view.label_alone.visible = album.length === 0;
    if (artist) view.img_ava.skin = app.starMgr.getStarIcon(artist);
    // Places without a song are hidden, and songs beyond the last place are not shown.
    this.coverPlaces.forEach((place, i) => {
      const song = album[i];
      place.visible = song !== undefined;
      if (!song) return;
      const record = app.musicRecordMgr.getRecordById(song);
      this.covers[i].setData(song, record?.starLv, false, !record?.is_lock2);
    });
  }

  private choose(): void {
    // 0 tells the server that no artist was chosen.
    const artist = this.artists[this.selected] ?? 0;
    this.choosing.ask(true, () => app.network.call_quanming_k_ge_star(artist));
  }

  private onChosen(): void {
    // The watched data can change for other reasons, so the page closes only if the choice has
    // really been made.
    if (!hasChosen()) return;
    askForDay();
    this.close();
  }
}

/**
 * Stands below the class that uses it, which works because the methods run only after the module
 * has loaded.
 */
const isOwned = (artist: number): boolean => app.starMgr.isHaveStarById(artist);
