/*
 * Lays out the heads in one scrolling box and sends the chosen one to the server. Each section
 * takes the y at which the one before it ended, so the order of the calls is the order on the
 * page. A tap on a cell moves only the mark and the preview. The request goes out with the button,
 * and the tip of success waits until the player's head has changed.
 */
import { app } from '../../core/app';
import type { Box } from '../../engine';
import { HeadType } from '../../objects/HeadType';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { setPlayerAva } from '../../ui/display/composites';
import { ArtistFigure } from '../../ui/effects/ArtistFigure';
import { TabPanelBase } from '../../ui/page/TabPanelBase';
import { HeadCell } from './HeadCell';
import { isCurrent, isOwned, missingText, pictureOf } from './heads';

const COLUMNS = 5;
const LEFT = 30;
const STEP_X = 116;
const STEP_Y = 100;
/** Below the heading of a section, and above that of the next one. */
const BELOW_HEADING = 60;
const ABOVE_HEADING = 95;

/** All heads in three sections, and a look at the one that is chosen. */
export class HeadGridPanel extends TabPanelBase<'GeRenXinXi_GGTXUI'> {
  private cells: HeadCell[] = [];
  /**
   * Id of the marked head, at first the worn one; 0 as long as no row matches what the player
   * wears.
   */
  private selected = 0;
  /** What the player has tapped; nothing is sent before that. */
  private picked: Row<'tb_head'> | undefined;
  private figure: ArtistFigure | undefined;

  protected override onOpen(): void {
    const { btn_use } = this.view;
    const player = app.player;
    this.scope.tap(btn_use, this.use);
    this.scope.watch(player, 'Head', this.onChanged);
    this.updateUI();
  }

  /**
   * Cells are built anew on each opening, so the old ones are destroyed and forgotten. The figure
   * is only cleared, because setAva uses it again.
   */
  protected override onClose(): void {
    for (const cell of this.cells) cell.destroy();
    this.cells = [];
    this.figure?.clear();
  }

  private updateUI(): void {
    const { box_0, box_1, box_2, box_list, panel_list } = this.view;
    const rows = TemplateStore.data.tb_head ?? [];
    const of = (type: number) => rows.filter((row) => row.type === type);
    let y = this.showSection(box_2, of(HeadType.OUTFIT), 0);
    // Two types share this section, with the plain heads first.
    y = this.showSection(box_0, [...of(HeadType.PLAIN), ...of(HeadType.SCALE)], y);
    y = this.showSection(box_1, of(HeadType.ARTIST), y);
    box_list.height = y;
    panel_list.scrollTo(0);
    this.setAva();
  }

  /** Returns where the next section begins. */
  private showSection(heading: Box, rows: readonly Row<'tb_head'>[], y: number): number {
    heading.y = y;
    const top = y + BELOW_HEADING;
    rows.forEach((row, i) => {
      const select = isCurrent(row);
      if (select) this.selected = row.id;
      const cell = new HeadCell({ temp: row, isGet: isOwned(row), select });
      // Index 7 lands in column 2 of the second row: x = 30 + 116 * 2 = 262, y = top + 100.
      cell.position.set(LEFT + STEP_X * (i % COLUMNS), top + STEP_Y * Math.floor(i / COLUMNS));
      this.view.box_list.addChild(cell);
      this.scope.tap(cell, this.choose, [cell]);
      this.cells.push(cell);
    });
    // Seven heads from y = 0 fill two rows and end at 60 + 100 + 95 = 255. An empty section keeps
    // the room of one row and ends at 155.
    return top + STEP_Y * Math.max(Math.ceil(rows.length / COLUMNS) - 1, 0) + ABOVE_HEADING;
  }

  private setAva(): void {
    const { image_ava } = this.view;
    image_ava.visible = true;
    if (!this.figure) {
      this.figure = new ArtistFigure();
      this.figure.scaleBoth(0.9);
      image_ava.skin = '';
    }
    if (this.selected) setPlayerAva(image_ava, this.figure, this.selected, 80, 245);
  }

  private choose(cell: HeadCell): void {
    const { temp, isGet } = cell.entry;
    // The worn head is already selected, so tapping it first leaves picked undefined and the
    // button still asks for a choice.
    if (temp.id === this.selected) return;
    // A locked head explains itself and leaves the selection and the preview as they were.
    if (!isGet) {
      app.showTip(missingText(temp));
      return;
    }
    this.picked = temp;
    this.selected = temp.id;
    for (const other of this.cells) other.select = other === cell;
    this.setAva();
  }

  private use(): void {
    const { picked } = this;
    if (picked) app.network.call_change_head(pictureOf(picked), picked.id);
    else app.showTip('请先选择新的头像~');
  }

  private onChanged(): void {
    app.showTip('修改头像成功');
  }
}
