import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';

const BETTER = 1;

/** A store can use the record that has just been made. */
export class MusicMdPage extends PageBase {
  override readonly viewName = 'LuZhi_CF_MDTZUI';
  private kind = 0;

  /** 1 if the record has become better than it sells in its store, 2 if it is in none. */
  setData(kind: number): void {
    this.kind = kind;
  }

  protected override onOpen(): void {
    const { view, scope, kind } = this;
    view.txt_desc.text = kind === BETTER ? '录制了更高销量的唱片' : '有新的唱片可以放置';
    scope.tap(view.btn_sure, this.visitStores);
  }

  private visitStores(): void {
    app.pveMgr.openPve();
    this.close();
  }
}
