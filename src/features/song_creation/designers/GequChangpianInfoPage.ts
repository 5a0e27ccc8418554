/*
 * Shows one record with its genre, its text and a row for each fragment with the held and needed
 * amounts. The caller gives the record id through setData before opening, and onOpen turns the
 * record's flat fragment list into objects for the rows.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin2 } from '../../../ui/display/pictures';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

interface Fragment {
  readonly item: number;
  readonly needed: number;
  readonly held: number;
}

/** A fragment, and how much of it there is. */
export class FragmentCountRow extends ItemViewBase {
  override readonly viewName = 'component.GeQuChuangZuoT_CZJG2UI';
  private grid: ItemTipGrid | undefined;

  protected override onCreate(): void {
    // The grid belongs to the row and is made once. Later data only fill it anew.
    this.grid = new ItemTipGrid(this.view.grid);
  }

  override set dataSource({ item, needed, held }: Fragment) {
    const { view } = this;
    const row = TemplateStore.getItemTempById(item);
    this.grid?.setData(row, 0);
    view.txt_name.text = row?.name ?? '';
    view.txt_count.text = `${held}/${needed}`;
  }
}

/** A record that can be created: its genre, what it is about, and the fragments that make it. */
export class GequChangpianInfoPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_CZJD2UI';
  protected override _asset = [`${AssetPath.atlas_ui}gequchuangzuo.atlas`];
  private record = 0;

  setData(record: number): void {
    this.record = record;
  }

  protected override onOpen(): void {
    const { view, record } = this;
    const row = TemplateStore.getChangpianTempById(record);
    // An unknown record, such as the initial 0 if no row has it, leaves the page as it was laid
    // out.
    if (!row) return;
    // Only the first label counts as the genre, with 1 if there is none. Genres start at 1 but the
    // style level is asked for from 0, hence genre - 1 below.
    const [genre = 1] = row.label;
    new RecordIcon(view.view_cp).setData(record);
    view.txt_cp_name.text = `《${row.name}》`;
    view.image_style.skin = getMusicLabelSkin2(genre);
    view.label_lv.text = `lv.${app.player.GetRecordStyleLevel(genre - 1)}`;
    view.txt_desc.text = row.tips;
    const { pos_info } = row;
    view.list_item.itemRender = FragmentCountRow;
    // The list alternates item and count, so half its length is the number of rows. From [11, 5,
    // 12, 3] the second row takes slice(2) and gets item 12, needed 3.
    view.list_item.array = Array.from({ length: pos_info.length / 2 }, (_, i): Fragment => {
      const [item, needed] = pos_info.slice(2 * i);
      return { item, needed, held: app.itemMgr.getMaterialCount(item) };
    });
  }
}
