import { app } from '../../../core/base/app';
import { EngineEvent, Handler, type PointerInput, timer } from '../../../engine';
import { PageBase } from '../../../ui/page/PageBase';
import { popIn } from '../../../ui/page/services/popIn';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../../artists/StarData';
import { followGuild } from '../followGuild';
import { GroupBattlePickRow } from './GroupBattlePickRow';

const SIZE = 0.9;

/** Lets the player choose an artist for a place of his line-up. Whoever has opened it reads the choice afterwards. */
export class GroupBattleGrzrPoolPage extends PageBase {
  override readonly viewName = 'JiTuanZhan_CZYRUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan_shz.atlas`];
  /** The place, from 0 on. */
  index = -1;
  curSelect: StarData | null = null;
  isSaveClose = false;
  private lineup: readonly number[] = [];
  private stars: readonly StarData[] = [];
  private endPop: (() => void) | undefined;

  setData(place: number, lineup: readonly number[]): void {
    this.index = place;
    this.lineup = lineup;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope);
    if (this.index < 0) {
      this.close();
      return;
    }
    view.list.itemRender = GroupBattlePickRow;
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
    const pool = app.starMgr.getGroupBattleStarPool();
    for (const star of pool) star.isSZ = this.lineup.includes(star.starId);
    this.stars = pool.filter(({ isSZ }) => !isSZ || !view.check_0.selected);
    view.box_empty.visible = this.stars.length === 0;
    this.choose(null);
    this.endPop = popIn(view.list, SIZE);
    timer.callLater(this, this.chooseFirst);
  }

  private chooseFirst(): void {
    this.choose(this.stars[0] ?? null);
  }

  private onStar({ type }: PointerInput, index: number): void {
    if (type === EngineEvent.CLICK && this.stars[index]) this.choose(this.stars[index]);
  }

  private choose(star: StarData | null): void {
    this.curSelect = star;
    this.view.list.array = this.stars.map((one) => ({ star: one, isSelected: one === star }));
  }

  private confirm(): void {
    const { curSelect, lineup, index } = this;
    if (!curSelect) app.showTip('请选择一名艺人！~');
    else if (lineup[index] === curSelect.starId) app.showTip('该艺人已在此位置上阵！~');
    else {
      this.isSaveClose = true;
      this.close();
    }
  }
}
