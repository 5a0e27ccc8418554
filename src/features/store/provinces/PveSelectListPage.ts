import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { tween } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { PveProvinceCell } from './PveProvinceCell';

type Province = Row<'tb_mdjy_province'>;

/** Recommended to players of whom nobody knows where they live. */
const POPULAR = 2;
const SLIDE = { cells: 8, from: -600, delay: 200, step: 50, ms: 300 };

/** The company chooses the province of its first store. */
export class PveSelectListPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_XZUI';
  protected override _asset = ['mendianjingying', 'shichangzhanling_dt'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  private hot = 0;

  /** The province that comes first and is recommended. */
  get sirst_id(): number {
    return this.hot;
  }

  protected override onOpen(): void {
    const { list0 } = this.view;
    list0.itemRender = PveProvinceCell;
    list0.selectEnable = false;
    this.scope.watch(app.pveMgr, 'StoreProvinceId', this.begin);
    const provinces = offeredProvinces();
    const home = app.loginInfo.local_ip ? app.province : '';
    const own = provinces.filter(({ name }) => home.includes(name)).at(-1);
    const first = own ?? provinces.find(({ id }) => id === POPULAR);
    this.hot = first?.id ?? 0;
    list0.array = first ? [first, ...provinces.filter((one) => one !== first)] : provinces;
    this.slideIn();
  }

  private slideIn(): void {
    const { cells, from, delay, step, ms } = SLIDE;
    for (const [i, cell] of this.view.list0.cells.slice(0, cells).entries()) {
      const { view } = cell as PveProvinceCell;
      view.x = from;
      tween.to(view, { x: 0 }, ms, 'sineOut', undefined, delay + step * i);
      this.scope.add(() => tween.clearAll(view));
    }
  }

  /** The server has opened the first store. */
  private begin(): void {
    const { pveMgr, clientDataRemoteMgr, uiRoot } = app;
    const slot = ClientData.CLIENTDATA_FIRST_PVE_ID;
    if (pveMgr.proviceId <= 0) return;
    // The order of all provinces begins here, so the stores must not open without it.
    if (clientDataRemoteMgr.getIntFieldData(slot) === 0)
      clientDataRemoteMgr.setIntFieldData(slot, pveMgr.proviceId);
    uiRoot.general.open(PageId.PVE_ENTER_MAP);
    this.close();
  }
}

/** All that come before the row of those who have won the whole country. */
function offeredProvinces(): Province[] {
  const rows: readonly Province[] = TemplateStore.data.tb_mdjy_province ?? [];
  const end = rows.findIndex(({ last }) => last === 1);
  return rows.slice(0, end < 0 ? rows.length : end);
}
