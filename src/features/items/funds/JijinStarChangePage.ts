/*
 * Offers the other rows of a star fund's grade and sends the player's choice to the server.
 * `setData` shows the one list that fits the kind of fund and fills it with every row but the
 * current one. A click stores the row and rebuilds the list to mark it, and both buttons then work
 * on that stored row. Confirming only sends the request and closes the page; the fund panel
 * redraws itself when the player's fields change.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type List, type PointerInput } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { type FundRow, FundType } from './starFunds';
import { StarFundArtistCell, StarFundCarRow, StarFundStaffRow, StarFundTutorRow } from './targetCells';

const { STAFF, ARTIST, TUTOR, CAR } = FundType;
const INFO = 1;

/** The list and its cells, by the kind of fund. */
const looks = {
  [STAFF]: ['yg_list', StarFundStaffRow],
  [ARTIST]: ['list', StarFundArtistCell],
  [TUTOR]: ['ds_list', StarFundTutorRow],
  [CAR]: ['ds_list', StarFundCarRow],
} as const;
/**
 * Three lists serve four kinds, as tutors and cars share `ds_list`. `setData` hides all three
 * before it shows the right one.
 */
const lists = ['list', 'yg_list', 'ds_list'] as const;

/** Tells about whom a fund can be for. */
const details: Readonly<Record<number, (id: number) => void>> = {
  // The pages for staff, artists and tutors are given the id less one, so 5 goes in as 4, while
  // the car page takes the id unchanged.
  [STAFF]: (id) => void app.open(PageId.STAFF_INFO_PAGE, id - 1, INFO, false),
  [ARTIST]: (id) =>
    void app.uiRoot.topUnder.open(PageId.TUJIAN_YIREN_XQ_PAGE, (page) => page.setData(id - 1)),
  [TUTOR]: (id) => void app.open(PageId.TUJIAN_TUTOR_XQ_PAGE, id - 1),
  [CAR]: (id) => void app.uiRoot.topUnder.open(PageId.CAR_DETAIL, (page) => page.setData(id)),
};

/** Chooses somebody else for a star fund. */
export class JijinStarChangePage extends PageBase {
  override readonly viewName = 'activity.YiRenJiJin_GHYRUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhenrong.atlas`];
  private rows: readonly FundRow[] = [];
  private type: number = ARTIST;
  /**
   * Compared by identity, so it has to be one of the objects in `rows`; undefined until the first
   * click.
   */
  private selected: FundRow | undefined;

  setData(rows: readonly FundRow[] | undefined, shown: FundRow, type: number): void {
    if (!rows) return;
    const { view } = this;
    // Must be set before `this.list` is read below, since that getter finds the list by the type.
    this.type = type;
    this.rows = rows.filter(({ id }) => id !== shown.id);
    for (const name of lists) view[name].visible = false;
    const { list } = this;
    list.visible = true;
    // The cast only satisfies the type checker. At run time the entry of the real type is used, so
    // the type must be one of the keys of `looks`.
    list.itemRender = looks[type as typeof ARTIST][1];
    list.mouseHandler = Handler.create(this, this.onChoice);
    view.box_empty.visible = this.rows.length === 0;
    this.showRows();
  }

  protected override onOpen(): void {
    this.scope.tap(this.view.btn_sure, this.confirm);
    this.scope.tap(this.view.btn_xq, this.showDetails);
  }

  private get list(): List {
    return this.view[looks[this.type as typeof ARTIST][0]];
  }

  private showRows(): void {
    // Wraps the rows in new objects each time, so the list receives the changed mark as new data.
    this.list.array = this.rows.map((row) => ({ row, isSelected: row === this.selected }));
  }

  private onChoice({ type }: PointerInput, index: number): void {
    if (type !== EngineEvent.CLICK) return;
    this.selected = this.rows[index];
    this.showRows();
  }

  private confirm(): void {
    const { selected, type } = this;
    if (!selected) {
      app.showTip('请先选择要更换的内容！');
      return;
    }
    // The row is named by its star type and order, not by its id: the second artist of star type 1
    // goes out as type ARTIST, 1, 1.
    app.network.call_star_jijin_change(type, selected.star_type, selected.order);
    this.close();
  }

  private showDetails(): void {
    if (this.selected) details[this.type](this.selected.star_id);
    else app.showTip('请先选择要查看的内容！');
  }
}
