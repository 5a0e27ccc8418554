import { PageBase } from '../ui/page/PageBase';

/** The base of pages that stand for others in a test: it keeps what the page was told. */
export class Told extends PageBase {
  override readonly viewName = 'LaoBanShi_XinUI';
  told: unknown[] = [];
  setData(...told: unknown[]): void {
    this.told = told;
  }
}

/** What the page with this ID was told, undefined while it is not open. */
export const toldTo = (layer: { getPage(id: number): unknown }, id: number): unknown[] | undefined =>
  (layer.getPage(id) as Told | undefined)?.told;
