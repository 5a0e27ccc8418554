/*
 * Shows the song, points, longest run of hits and reward of a finished game. setData must come
 * before onOpen, which reads what it stored. Rewards whose item is not in the tables drop out in
 * GridResultRewardCell.read, and label_none appears when nothing is left.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GridResultRewardCell } from './GridRewardCell';
import { songOf } from './score';

const [COLUMNS, CELL, SPACE] = [5, 81, 10];

/** What a game on the grid has come to, and what it brings. */
export class GridGameResultPage extends PageBase {
  override readonly viewName = 'JieZouDaShi_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}jiezoudashi.atlas`];
  private game: readonly [record: number, points: number, combo: number] = [0, 0, 0];
  private reward: readonly number[] = [];

  setData(record: number, points: number, combo: number, reward: readonly number[]): void {
    this.game = [record, points, combo];
    this.reward = reward;
  }

  protected override onOpen(): void {
    const { clip_score, clip_combo, image_cp, list, label_none } = this.view;
    const [record, points, combo] = this.game;
    const rewards = GridResultRewardCell.read(app.itemMgr.dealPack(this.reward));
    const row = songOf(record);
    clip_score.value = `${Math.floor(points)}`;
    clip_combo.value = `${combo}`;
    image_cp.skin = row ? `${AssetPath.icon}${row.icon}.jpg` : '';
    label_none.visible = rewards.length === 0;
    list.itemRender = GridResultRewardCell;
    if (rewards.length <= COLUMNS) {
      // A single row is centred where the list stood, so the middle is taken before the width
      // changes. Three rewards take 81 * 3 + 10 * 2 = 263; more than five leave the list as it is.
      const middle = list.x + list.width / 2;
      list.width = CELL * rewards.length + SPACE * Math.max(rewards.length - 1, 0);
      list.x = middle - list.width / 2;
    }
    list.array = rewards;
  }
}
