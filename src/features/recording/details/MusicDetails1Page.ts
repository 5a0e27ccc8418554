/*
 * Shows a song tied to one artist, on top of the common details page, and leads the player to what
 * he still lacks for it. Each update works out that lack from the owner and his outfits, then
 * picks the look, the bonus and the button from it. The lack is stored, so a later tap on the
 * button acts on the state last shown. Changes to the outfits run the update again.
 */
import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { showRecordStars } from '../../../ui/display/stars';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { RecordDetailsPage } from './RecordDetailsPage';

const { ui, icon } = AssetPath;

/** What the company still lacks for the owner of a song: himself, an outfit of either kind, or nothing. */
const Lack = { ARTIST: 0, OUTFIT: 1, RARE_OUTFIT: 2, NOTHING: 3 } as const;
type Lack = (typeof Lack)[keyof typeof Lack];

/**
 * Indexed by the Lack codes 0 to 3, so the order here must follow theirs. The last has no button
 * skin, since the button is hidden when nothing is missing.
 */
const looks = [
  { paper: 'tu_cpxq1', outline: '#c5276a', button: 'btn_qyyr' },
  { paper: 'tu_cpxq2', outline: '#036083', button: 'btn_fzdh' },
  { paper: 'tu_cpxq3', outline: '#6e1f90', button: 'btn_fzdh' },
  { paper: 'tu_cpxq4', outline: '#3d43c9', button: '' },
];
const ways = {
  owner: { label: '专属录制', skin: 'btn_2', color: '#b0464d' },
  anybody: { label: '普通录制', skin: 'btn_2_1', color: '#7652c8' },
};

const outfitOf = (id: number) => TemplateStore.getClotheTempById(id);

/** A song that was written for one artist. */
export class MusicDetails1Page extends RecordDetailsPage {
  override readonly viewName = 'LuZhi2_CPXQ1UI';
  private lack: Lack = Lack.NOTHING;

  protected override onOpen(): void {
    super.onOpen();
    // The base page closes itself and sets no song when the template has no such row; the getters
    // below would then read from undefined.
    if (!this.song) return;
    const { scope, view } = this;
    const player = app.player;
    // A guest owner gives the button the owner's label, but skin and colour follow ownership
    // alone, so a guest's button keeps the ordinary look.
    const way = this.isOwned || this.isGuest ? ways.owner : ways.anybody;
    const look = this.isOwned ? ways.owner : ways.anybody;
    view.btn_lz2.label = way.label;
    view.btn_lz2.skin = `${ui}tongyong/${look.skin}.png`;
    view.btn_lz2.labelColors = look.color;
    scope.tap(view.btn_lz2, this.startRecord);
    scope.tap(view.btn_hd, this.getMissing);
    scope.watch(player, ['StarClotheBit', 'ClothShopNum'], this.updateInfo);
  }

  private get isOwned(): boolean {
    return app.starMgr.isHaveStarById(this.song.only_stars);
  }
  /** The owner helps out with this recording, whether the company has him or not. */
  private get isGuest(): boolean {
    return TemplateStore.getLuzhi_openTempById(this.record.guide_id)?.npc === this.song.only_stars;
  }

  protected override updateInfo(): void {
    super.updateInfo();
    const { id, starLv, isGold } = this.record;
    this.cover.setData(id, 0, isGold);
    showRecordStars(this.view.view_star, starLv, 1);
    const artist = TemplateStore.getArtistTempById(this.song.only_stars);
    this.view.box_zs.visible = !!artist;
    if (artist) this.showOwner(artist);
  }

  private showOwner(artist: Row<'tb_artist'>): void {
    const { view } = this;
    const [lack, outfit] = this.getSpecialState(artist);
    const { paper, outline, button } = looks[lack];
    const { only_stars_val } = this.song;
    this.lack = lack;
    const worn = artist.clothe.filter((id) => app.player.GetStarClotheBit(id));
    // With nothing missing, the skills of all outfits held are summed: a base of 20 with outfits
    // of 5 and 10 shows +35%. Otherwise only the missing outfit counts, as a look at what it would
    // add, and a missing artist adds 0.
    const bonus =
      lack === Lack.NOTHING
        ? worn.reduce((sum, id) => sum + (outfitOf(id)?.skill ?? 0), 0)
        : (outfit?.skill ?? 0);
    view.image_zsBg.skin = `${ui}luzhi_cpxq/${paper}.jpg`;
    view.image_zsHead.skin = `${icon}${outfit?.icon ?? artist.icon}.png`;
    view.image_zsQuality.skin = getArtistRateImg(artist.quality);
    view.label_zsName.text = lack === Lack.NOTHING ? `${artist.name}专属唱片` : (outfit?.name ?? artist.name);
    view.label_zsName.strokeColor = outline;
    view.label_zsAdd.text = `+${only_stars_val + bonus}%`;
    view.box_zsStarTips.visible = lack !== Lack.ARTIST;
    view.btn_hd.visible = lack !== Lack.NOTHING;
    if (button) view.btn_hd.skin = `${ui}luzhi_cpxq/${button}.png`;
  }

  /**
   * The order of the checks matters: a guest owner counts as complete before ownership or outfits
   * are looked at. After that the first outfit not held, in the order of the artist's list,
   * decides, and those with a model other than 1 or 2 are passed over.
   */
  private getSpecialState({ clothe }: Row<'tb_artist'>): [lack: Lack, outfit?: Row<'tb_clothe'>] {
    if (this.isGuest) return [Lack.NOTHING];
    if (!this.isOwned) return [Lack.ARTIST];
    const player = app.player;
    const missing = clothe
      .filter((id) => !player.GetStarClotheBit(id))
      .map(outfitOf)
      .find((row) => row?.model === 1 || row?.model === 2);
    return missing ? [missing.model === 1 ? Lack.OUTFIT : Lack.RARE_OUTFIT, missing] : [Lack.NOTHING];
  }

  private getMissing(): void {
    const { starMgr, uiRoot } = app;
    const { only_stars } = this.song;
    if (this.lack === Lack.NOTHING) return;
    if (this.lack === Lack.ARTIST) {
      const contract = TemplateStore.getArtistTempById(only_stars)?.contract_1 ?? 0;
      starMgr.goGetStarPage(only_stars);
      // Opened above the artist's page, with his contract item, or 0 when he has no row.
      uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(contract));
    } else app.open(PageId.STAR_DRESS_PAGE, starMgr.getStarById(only_stars)!);
  }

  protected override updateYyj(): void {
    super.updateYyj();
    this.view.box_btnInfo.visible = false;
  }
}
