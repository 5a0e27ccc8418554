/*
 * Fills a scrolling panel with rows for one of two tabs, taking its data from the entry of
 * `previews` that `setData` picked. `setData` has to come before `onOpen`, which reads the kind,
 * the hidden tab and the first tab from it. From then on each choice of a tab goes through
 * `showTab`, which rebuilds the panel from scratch.
 */
import { Handler } from '../../../engine';
import { PageBase } from '../../page/PageBase';
import { ButtonTween } from '../../page/tools/ButtonTween';
import { AssetPath } from '../../registry/AssetPath';
import { CurrentStageRewardCard } from './CurrentStageRewardCard';
import { RewardStageRow } from './RewardStageRow';
import { Preview, previews } from './stageRewards';

const STAGES = 0;
const CHESTS = 1;
const GAP = 20;

/** Shows what a feature gives at the player's stage and at the next one: its rewards, and its chests. */
export class CommonRewardshowPage extends PageBase {
  override readonly viewName = 'T_JLYLUI';
  protected override _asset = ['jiangliyulan', 'baoxiang'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  private kind: number = Preview.MQTZ;
  private hasStages = true;
  private first = STAGES;

  /** One of `Preview`. Karaoke has no stages: it can begin with the chests, and show nothing else. */
  setData(kind: number, showStages = true, beginWithChests = true): void {
    this.kind = kind;
    // The other kinds ignore both flags and begin with the stages.
    if (kind !== Preview.QMKG) return;
    this.hasStages = showStages;
    if (beginWithChests) this.first = CHESTS;
  }

  protected override onOpen(): void {
    const { btn_tab: tabs, panel } = this.view;
    panel.hideScrollBar = true;
    panel.elasticDistance = 100;
    if (!this.hasStages) {
      tabs.item0.visible = false;
      tabs.item1.x = tabs.item0.x;
    }
    tabs.selectHandler = Handler.create(this, this.showTab);
    // Selecting the index that is already set would not count as a change, so the handler might
    // stay silent; the tab is then drawn directly.
    if (tabs.selectedIndex === this.first) this.showTab(this.first);
    else tabs.selectedIndex = this.first;
  }

  private showTab(tab: number): void {
    const { btn_tab: tabs, panel } = this.view;
    const { stages, chests } = previews[this.kind];
    ButtonTween.BtnTween(tabs.items[tab]);
    // The old rows are destroyed, not just taken out, because new ones are built for every tab.
    for (const child of panel.removeChildren()) child.destroy();
    const rows =
      tab === STAGES
        ? stages().map((stage) => filled(new RewardStageRow(), stage))
        : chests().map((chest) => filled(new CurrentStageRewardCard(), chest));
    let y = 0;
    for (const row of rows) {
      row.y = y;
      // Rows set their own height while being filled, so they must be filled before they are
      // stacked: a first row of 283 puts the second at 303.
      y += row.height + GAP;
      panel.addChild(row);
    }
    panel.scrollTo(0);
  }
}

function filled<Data, Row extends { setData(data: Data): void }>(row: Row, data: Data): Row {
  row.setData(data);
  return row;
}
