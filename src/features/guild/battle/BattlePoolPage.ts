import { EngineEvent, Handler, type PointerInput, timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { popIn } from '../../../ui/page/services/popIn';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';

const SIZE = 0.9;

/** Artists of whom one is chosen for a place in the battle. Those who have one already may be left out. */
export abstract class BattlePoolPage<Star> extends PageBase {
  abstract override readonly viewName: 'JiTuanZhan_MDGLUI' | 'JiTuanZhan_CZYRUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan_shz.atlas`];
  protected chosen: Star | undefined;
  private stars: readonly Star[] = [];
  private endPop: (() => void) | undefined;

  /** Without a place the page has been opened by mistake. */
  protected abstract readonly hasPlace: boolean;
  protected abstract readonly row: new () => object;
  protected abstract pool(isAll: boolean): readonly Star[];
  protected abstract confirm(): void;

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope);
    if (!this.hasPlace) {
      this.close();
      return;
    }
    view.list.itemRender = this.row as typeof view.list.itemRender;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onStar);
    view.check_0.selected = true;
    scope.tap(view.box_check, this.toggle);
    scope.tap(view.btn_sure, this.confirm);
    scope.add(() => this.endPop?.());
    this.showStars();
  }

  private toggle(): void {
    const { check_0 } = this.view;
    check_0.selected = !check_0.selected;
    this.showStars();
  }

  private showStars(): void {
    const { view } = this;
    this.endPop?.();
    this.stars = this.pool(!view.check_0.selected);
    view.box_empty.visible = this.stars.length === 0;
    this.choose(undefined);
    this.endPop = popIn(view.list, SIZE);
    timer.callLater(this, this.chooseFirst);
  }

  private chooseFirst(): void {
    this.choose(this.stars[0]);
  }

  private onStar({ type }: PointerInput, index: number): void {
    if (type === EngineEvent.CLICK && this.stars[index]) this.choose(this.stars[index]);
  }

  protected choose(star: Star | undefined): void {
    this.chosen = star;
    this.view.list.array = this.stars.map((one) => ({ star: one, isSelected: one === star }));
  }
}
