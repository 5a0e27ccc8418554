/*
 * Shows a record of another player with its album, tutors and artists, out of the JSON that the
 * server sent. The text has to reach setData before onOpen, which reads the parsed sale once. Each
 * part then fills itself and hides what the sale lacks. Stacking comes last, because it goes by
 * which parts are visible.
 */
import { readObject } from '../../core/readJson';
import { TextHelper } from '../../core/text/TextHelper';
import type { Node } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import { showAlbumInfo } from '../../ui/display/composites';
import { getRecordQualitySkinByType } from '../../ui/display/pictures';
import { ArtistHeadSlot } from '../../ui/page/cells/ArtistHeadSlot';
import { RecordIcon } from '../../ui/page/cells/RecordIcon';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

/** What the server tells of a record of another player. */
interface Sale {
  readonly id: number;
  readonly star: number;
  readonly gold_state: number;
  readonly max_sale: number;
  readonly max_state: number;
  readonly vip: number;
  readonly player_name: string;
  /**
   * The three lists may be missing, and each part then falls back to an empty one.
   */
  readonly album_id?: readonly number[];
  readonly tutor?: readonly number[];
  readonly star_list?: readonly { readonly id: number; readonly xing: number }[];
}

const tutors = [0, 1, 2];
const artists = [0, 1, 2, 3, 4];
/** Where the parts below the header begin, and what lies between and below them. */
const TOP = 278;
const GAP = 16;
const BOTTOM = 56;

/** Puts what is visible side by side into the middle of a box. */
function centre(box: Node, nodes: readonly Node[], step: number): void {
  // Hidden nodes take up no place, so the visibility of all nodes must be settled before this
  // runs.
  const shown = nodes.filter(({ visible }) => visible);
  const [first] = shown;
  if (!first) return;
  // Only the first node is measured, so the nodes are taken to be equally wide. With a box of 600,
  // a step of 128 and three nodes of 100, left is (600 - 256 - 100) / 2 = 122. The last node then
  // ends at 478, which leaves 122 on the right as well.
  const left = (box.width - step * (shown.length - 1) - first.width * first.scaleX) / 2;
  for (const [i, node] of shown.entries()) node.x = left + step * i;
}

/** A record that another player is proud of, and who made it. */
export class TargetCpSalePage extends PageBase {
  override readonly viewName = 'RongYuTuiSong_CPXSUI';
  /**
   * Stays empty if the text holds no object, which is why onOpen gives its fields fallbacks.
   */
  private sale: Partial<Sale> = {};

  setData(info: string): void {
    this.sale = readObject(info) ?? {};
  }

  protected override onOpen(): void {
    const { view, sale, scope } = this;
    const icon = new RecordIcon(view.view_cp);
    scope.add(() => icon.clear());
    icon.setData(sale.id ?? 0, sale.star, !!sale.gold_state);
    // This row decides about the header: without it the name, sales, state, VIP mark and player
    // stay blank or hidden, whatever the sale says.
    const row = TemplateStore.getChangpianTempById(sale.id ?? 0);
    const { max_sale = 0, max_state = 0, vip = 0, player_name = '' } = sale;
    view.lab_name.text = row?.name ?? '';
    view.lab_sale.text = row ? `最高销量：${TextHelper.sampleNum(max_sale)}` : '';
    view.img_state.skin = row ? getRecordQualitySkinByType(max_state) : '';
    view.view_vip.visible = !!row;
    view.view_vip.font_lv.value = `${vip}`;
    view.lab_player.text = row ? TextHelper.getPlayerName(player_name) : '';
    this.showAlbum(row?.name ?? '');
    this.showTutors();
    this.showArtists();
    this.stack();
  }

  private showAlbum(record: string): void {
    const { view } = this;
    // Only the first album of the list is shown. A missing or empty list gives id 0.
    const [album = 0] = this.sale.album_id ?? [];
    const row = TemplateStore.getAlbumTempById(album);
    view.box_album.visible = !!row;
    if (!row) return;
    view.lab_record.text = record;
    view.lab_album.text = row.album_name;
    view.lab_introduce.text = row.album_introduce;
    showAlbumInfo(view.view_album, album);
  }

  private showTutors(): void {
    const { view } = this;
    const { tutor = [] } = this.sale;
    view.box_tutor.visible = tutor.length > 0;
    for (const i of tutors) {
      const row = TemplateStore.getDaoshiTempById(tutor[i] ?? 0);
      // Heads keep their index in the list: for [2, 0, 7] the first and third show if 0 has no
      // row, and centring closes the gap.
      view[`box_ds${i}`].visible = !!row;
      view[`img_ds${i}`].skin = row ? `${AssetPath.icon}${row.icon_1}.png` : '';
    }
    const heads = tutors.map((i) => view[`box_ds${i}`]);
    centre(view.box_tutor, heads, 128);
  }

  private showArtists(): void {
    const { view } = this;
    const { star_list = [] } = this.sale;
    for (const i of artists) {
      const slot = new ArtistHeadSlot(view[`view_star${i}`]);
      const artist = star_list[i];
      // Places beyond the end of the list are hidden, and the artists that are left get centred.
      slot.visible = !!artist;
      if (artist) slot.setData(artist.id, 0, -1, false, false, artist.xing);
      // Empty slots are cleared too, so the end of the page need not know which were filled.
      this.scope.add(() => slot.clear());
    }
    const slots = artists.map((i) => view[`view_star${i}`]);
    centre(view.box_star, slots, 106);
  }

  /** Puts the parts that there are below each other, on a sheet that holds them. */
  private stack(): void {
    const { box_album, box_tutor, box_star, box_card, img_sheet } = this.view;
    let y = TOP;
    for (const box of [box_album, box_tutor, box_star]) {
      if (!box.visible) continue;
      box.y = y;
      y += box.height + GAP;
    }
    // After the loop y includes one gap too many, which is taken off here. If only the artists
    // show and their box is 200 high, y is 278 + 200 + 16 = 494 and the sheet 494 - 16 + 56 = 534.
    img_sheet.height = y - GAP + BOTTOM;
    // Centres the card by the height of the sheet, so it needs the new height from the line above.
    box_card.y = (this.view.height - img_sheet.height) / 2;
  }
}
