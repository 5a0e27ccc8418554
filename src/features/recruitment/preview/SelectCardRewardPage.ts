/*
 * Builds the list of artists in a pool, one title with its chance for each quality and the cells
 * in rows of three beneath it. A running y carries the height used so far from one group to the
 * next. The pool must be set before the page opens, because onOpen reads it once.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { createPageView } from '../../../ui/page/createPageView';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { chancesOf } from '../rules/chances';
import { Pool } from '../rules/costs';
import { artistsOf } from '../rules/pools';
import { CardRewardCell } from './CardRewardCell';

const BASIC_RULES = 41;
/**
 * The order here is the order on screen from top to bottom.
 */
const QUALITIES = [6, 5, 4, 3];
const COLUMNS = 3;
const CELL = { width: 194, height: 246, left: 8 };
const TITLE = 76;

/** Everybody whom a pool can bring, the rarest first. */
export class SelectCardRewardPage extends PageBase {
  override readonly viewName = 'ChouKa_JLYLUI';
  protected override _asset = [`${AssetPath.atlas_ui}chouka.atlas`];
  private pool: number = Pool.BASIC;

  setData(pool: number): void {
    this.pool = pool;
  }

  protected override onOpen(): void {
    this.scope.tap(this.view.img_tishi, this.showRules);
    this.showArtists();
  }

  private get theme(): number {
    return app.player.GetZhuTiChouKaId();
  }

  private showArtists(): void {
    const { panel_list: panel } = this.view;
    const { data } = TemplateStore;
    const artists = artistsOf(this.pool, this.theme, data);
    const chances = chancesOf(artists);
    let y = 0;
    for (const quality of QUALITIES) {
      // Ranks below one that nobody has are not looked for.
      if (!data.tb_artist.some((row) => row?.special_artist === 1 && row.quality === quality)) break;
      const title = createPageView('component.ChouKaT_JLYL2UI');
      // The pictures are numbered one below the quality, so 6 takes tu_pzk5.
      title.img_title.skin = `${AssetPath.ui}chouka/tu_pzk${quality - 1}.png`;
      const chance = chances.get(quality);
      // Rounds to two decimals: 1.234 becomes 123.4, then 123, then 1.23. Without a chance the
      // text stays empty.
      title.txt_chance.text = chance ? `概率${Math.round(100 * chance) / 100}%` : '';
      title.y = y;
      panel.addChild(title);
      y += TITLE;
      const equals = artists.filter((artist) => artist.quality === quality);
      equals.forEach((artist, i) => {
        const cell = new CardRewardCell();
        // The fifth cell has i = 4, which is column 1 and row 1: x = 8 + 194 = 202, and 246 below
        // the start of the group.
        cell.position.set(CELL.left + CELL.width * (i % COLUMNS), y + CELL.height * Math.floor(i / COLUMNS));
        cell.dataSource = artist;
        panel.addChild(cell);
      });
      // A started row counts in full: 7 artists take 3 rows, 738 in all. An empty group adds
      // nothing below its title.
      y += CELL.height * Math.ceil(equals.length / COLUMNS);
    }
    panel.refresh();
  }

  private showRules(): void {
    const theme = this.pool === Pool.THEMED ? TemplateStore.getPumping_activityTempById(this.theme) : null;
    const rules = TemplateStore.getPhb_goodTempById(
      this.pool === Pool.THEMED ? (theme?.rule ?? 0) : BASIC_RULES,
    );
    if (rules) app.open(PageId.TONGYONG_TIPS, rules.word);
  }
}
