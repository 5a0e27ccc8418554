/*
 * Pairs up a flat list of numbers and shows each pair as a reward cell, with a winning look or,
 * for an empty list, a losing one. setData has to come before onOpen, which reads the pairs once.
 */
import { app } from '../../../core/app';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { robsLeftText } from '../robbing/robs';

type Won = readonly [item: number, count: number];

export class OnekeyRewardCell extends ItemViewBase {
  override readonly viewName = 'component.T_wpk2UI';
  private grid: ItemTipGrid | undefined;

  override set dataSource([item, count]: Won) {
    // The grid is made with the first data and kept, so a cell that gets other data does not build
    // a second one.
    this.grid ??= new ItemTipGrid(this.view);
    this.grid.setData(item, count);
  }
}

const CELLS = 5;
const [EDGE, CELL] = [21, 94];

/** What has been robbed for a place of the music box. */
export class GequCreateOnekeyResultPage extends PageBase {
  override readonly viewName = 'GeQuChuangZuo_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}shengji.atlas`];
  private won: readonly Won[] = [];
  private readonly fireworks = new FireworksEffect();

  setData(rewards: readonly number[]): void {
    // [7, 2, 9, 1] becomes [[7, 2], [9, 1]]. A stray last number is dropped, because Array.from
    // cuts a length of 1.5 down to 1.
    this.won = Array.from(
      { length: rewards.length / 2 },
      (_, i): Won => [rewards[2 * i], rewards[2 * i + 1]],
    );
  }

  protected override onOpen(): void {
    const { view, won, fireworks } = this;
    view.box_robResult.visible = false;
    view.list.itemRender = OnekeyRewardCell;
    view.list.array = won;
    const isWon = won.length > 0;
    view.label_nothing.visible = !isWon;
    view.image_light.visible = isWon;
    view.image_title1.skin = `${AssetPath.ui}shengji/${isWon ? 'tu_shengli' : 'tu_shibai'}.png`;
    // Two rewards give 21 + 94 * 2 = 209. From five on the box keeps its own width.
    if (won.length < CELLS) view.box_reward.width = EDGE + CELL * won.length;
    this.scope.watch(app.player, ['CurGqczFightCount', 'GqczFightBuyCount'], this.showCount);
    this.showCount();
    if (!isWon) return;
    view.addChild(fireworks);
    fireworks.Play();
  }

  protected override onClose(): void {
    this.fireworks.clear();
  }

  private showCount(): void {
    this.view.txt_rank.text = robsLeftText();
  }
}
