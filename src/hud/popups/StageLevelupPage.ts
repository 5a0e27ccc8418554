/*
 * Serves two moments of the same event: first it asks the player to let the company grow, then it
 * lists bonuses, items and gained value of the new scale. The flag from setData chooses which of
 * the two boxes onOpen shows, so it has to be set before. The tap only sends the request;
 * updataInfo switches to the second box and reads everything afresh from the player and the
 * templates, so it can run again whenever the listed value changes.
 */
import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { showJieQu } from '../../ui/display/composites';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';

const BONUSES = 3;
/** The income is kept by the minute and shown by the hour. */
const INCOME = 6;
const CELLS = 4;
/** Distances and widths of the rows that stand in the middle of their boxes. */
const line = { top: 67, room: 92, height: 31 };
/**
 * The same for the item cells, measured across instead of down.
 */
const cell = { left: 126, room: 367, width: 92 };
/** What the listed company gains when its scale rises. */
const SCALE_RISE = 2;

/** The company becomes larger: the player allows it, or reads what it has brought. */
export class StageLevelupPage extends PageBase {
  override readonly viewName = 'DuanWeiTiShengUI';
  protected override _asset = ['shengji', 'duanweitisheng'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  /** The company has become larger already. */
  private isAnnouncement = false;
  /**
   * Kept from the last showReward so that onClose can let these icons fly.
   */
  private reward: readonly number[] = [];
  /**
   * Remembers the scale for which the request went out, so a second tap at the same scale sends
   * nothing.
   */
  private readonly rising = this.scope.asking<number>();

  setData(isAnnouncement = false): void {
    this.isAnnouncement = isAnnouncement;
  }

  protected override onOpen(): void {
    const { box_go, box_info, box_value, btn_up } = this.view;
    // Has to come before the watch below, whose handler looks at box_info.visible to decide
    // whether there is anything to refresh.
    for (const box of [box_go, box_info, box_value]) box.visible = false;
    this.initGridView('view_item{0}', 0, CELLS, true);
    this.scope.watch(app.player, 'ListedValue', this.onListedValue);
    this.scope.tap(btn_up, this.rise);
    if (this.isAnnouncement) this.updataInfo();
    else box_go.visible = true;
  }

  protected override onClose(): void {
    // Only an announcement lets the icons fly; a page opened with the question closes without
    // them.
    if (this.isAnnouncement) app.uiRoot.topUnder.flyIcon(this.reward);
  }

  /** Shows what the present scale brings. */
  updataInfo(): void {
    const { box_go, box_info, view_dw } = this.view;
    box_go.visible = false;
    box_info.visible = true;
    const scale = app.player.GetCompanyScale();
    const row = TemplateStore.getQiyeTempById(scale);
    if (!row) return;
    showJieQu(view_dw, scale);
    // The lowest scale has no row beneath it; it is compared with itself, and both columns read
    // the same.
    this.showBonuses(TemplateStore.getQiyeTempById(scale - 1) ?? row, row);
    this.showReward(row.award);
    this.showValue();
  }

  private rise(): void {
    this.rising.askNext(app.player.GetCompanyScale(), () => app.network.call_company_scale_lv(0, '', ''));
  }

  private onListedValue(): void {
    if (this.view.box_info.visible) this.updataInfo();
  }

  /**
   * The list add_show is flat: kind and value take turns. Kinds come from the new row alone and
   * the old value is read at the same place, so both rows must name their bonuses in the same
   * order. An old row that is too short counts as 0.
   */
  private showBonuses(old: Row<'tb_qiye'>, now: Row<'tb_qiye'>): void {
    const { view } = this;
    const count = Math.min(now.add_show.length / 2, BONUSES);
    // Two bonuses take 62 of the 92 pixels, so the first line stands at 67 + 15 = 82 and the
    // second at 113.
    const top = line.top + (line.room - line.height * count) / 2;
    for (let i = 0; i < BONUSES; i++) {
      // Past the end of the list this is undefined, which blanks the label instead of leaving an
      // earlier text in it.
      const kind: number | undefined = now.add_show[2 * i];
      const write = ({ add_show }: Row<'tb_qiye'>) =>
        kind === undefined ? '' : bonusText(kind, add_show[2 * i + 1]);
      for (const [label, text] of [
        [view[`txt_old${i}`], write(old)],
        [view[`txt_new${i}`], write(now)],
      ] as const) {
        label.text = text;
        label.y = top + line.height * i;
      }
    }
  }

  private showReward(reward: readonly number[]): void {
    this.reward = reward;
    this.updateGridView(reward);
    const { view } = this;
    const count = Math.min(reward.length / 2, CELLS);
    // Two items take 184 of 367 pixels: the first cell begins at 126 + 91.5 = 217.5, the second at
    // 309.5.
    const left = cell.left + (cell.room - cell.width * count) / 2;
    for (let i = 0; i < CELLS; i++) view[`view_item${i}`].x = left + cell.width * i;
  }

  /** A listed company gains value. */
  private showValue(): void {
    const { box_value, box_record, box_reward } = this.view;
    const { zhengjiaohuiMgr } = app;
    const gain = zhengjiaohuiMgr.getValChangeByType(SCALE_RISE);
    box_value.visible = gain > 0;
    // Without a gain the two boxes below keep their places.
    if (gain <= 0) return;
    box_record.y = 315;
    box_reward.y = 590;
    zhengjiaohuiMgr.showListeUI(box_value, gain);
  }
}

function bonusText(kind: number, value = 0): string {
  // An income of 30 by the minute reads as 1800 by the hour; other kinds are shown as they are.
  const amount = TextHelper.sampleNum(kind === INCOME ? value * 60 : value);
  return StringUtil.substitute(app.qiyeMgr.qiyeAddSting(kind), amount);
}
